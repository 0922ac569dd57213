using System.Collections;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>
/// Tells that a stage's technical or ultimate battles have opened. When there are several, the player may see all of them in one list.
/// </summary>
public class QorOpenRank6NoticePopUp : MapNotice
{
    const int TechnicalTitle = 740000000, UltimateTitle = 760000000;

    /// <summary>More rows than these don't fit into the window.</summary>
    const int RowsInView = 3;

    public PositionTween ListSlide;

    public Label Title, Text;

    /// <summary>The way on when there is one notice; on and to the list when there are more.</summary>
    public SceneObject OnlyButton, NextButton, SkipButton;

    public Panel SkipListPanel;
    public BoxCollider ScrollCollider;
    public DraggablePanel DraggablePanel;
    public SceneObject SkipListRoot;

    /// <summary>A row: a card with a label.</summary>
    public Template SkipListObjectPrefab;

    readonly List<SceneObject> SkipScrList = [];
    bool isTecnical, isSkipList;

    internal bool IsTurning => IsMoving || ListSlide.Enabled;

    protected override PositionTween Front => isSkipList ? ListSlide : tPosition;

    List<int> Opened => isTecnical ? Map.TechnicalBattleOoenNoticeList : sManager.UltimateBattleOoenNoticeList;

    public void EnabledOpenRank6NoticePopUp()
    {
        SetShown(true);
        SkipListPanel.Enabled = ScrollCollider.Enabled = true;
        // The player may have scrolled it when it was open before.
        DraggablePanel.ResetPosition();
        SkipListPanel.ClipRange = new(0, 20, 550, 390);
        SkipListRoot.Transform.LocalPosition = new(0, 0, -100);
    }

    public void DisabledOpenRank6NoticePopUp() => SetShown(false);

    public void SetText(int id, bool _isTecnical)
    {
        (isTecnical, isSkipList) = (_isTecnical, false);
        Title.Text = Tables.GetText(isTecnical ? TechnicalTitle : UltimateTitle);
        Text.Text = TextOf(id);
        EnableSkipButton(Opened.Count > 1);
        // After a change of device there can be too many opened stages to announce each.
        if (Opened.Count >= RowsInView)
            StartRoutine(OpenList());
        else
            tPosition.Play();
    }

    /// <summary>All are told at once.</summary>
    public bool IsSkipList() => isSkipList;

    void EnableSkipButton(bool enable)
    {
        OnlyButton.SetActive(!enable);
        NextButton.SetActive(enable);
        SkipButton.SetActive(enable);
    }

    public void TapOKButton()
    {
        if (!IsTurning)
            GoOn();
    }

    public void TapSkipButton()
    {
        if (!IsTurning)
            StartRoutine(OpenList());
    }

    public void TapSkipListOkButton()
    {
        if (!IsTurning)
            StartRoutine(CloseList());
    }

    public override void GoBack(TapBackButtonType type)
    {
        if (isSkipList)
            TapSkipListOkButton();
        else
            TapOKButton();
    }

    string TextOf(int stage)
    {
        var row = isTecnical && !Rules.IsEventStage(stage) ? stage * 100 + 1 : stage;
        return Tables.GetTableData("stagedatas") is { } stages && stages.ContainsId(row)
            ? Tables.GetText(stages.GetIntFromId(row, isTecnical ? "open_rank6_text" : "open_rank11_text"))
            : "";
    }

    void GoOn()
    {
        if (isTecnical)
            Map.CloseRankNotice();
        else
            Ways.startCloseRank11();
    }

    IEnumerator OpenList()
    {
        isSkipList = true;
        Map.SetWaitTapBackKey();
        yield return SlideOut(tPosition);
        foreach (var stage in Opened)
        {
            var row = Instantiate(SkipListObjectPrefab, SkipListRoot.Transform)!.At(-25, 150 - SkipScrList.Count * 120, -50);
            row.GetBelow<Label>()!.Text = TextOf(stage);
            row.GetBelow<DragContents>()?.Panel = DraggablePanel;
            SkipScrList.Add(row);
        }
        ScrollCollider.Enabled = DraggablePanel.Enabled = SkipScrList.Count > RowsInView;
        ListSlide.Play();
    }

    IEnumerator CloseList()
    {
        Map.SetWaitTapBackKey();
        yield return SlideOut(ListSlide);
        foreach (var row in SkipScrList)
            Destroy(row);
        SkipScrList.Clear();
        GoOn();
    }

    static IEnumerator SlideOut(PositionTween slide)
    {
        slide.Play(forward: false);
        while (slide.Enabled)
            yield return null;
    }
}

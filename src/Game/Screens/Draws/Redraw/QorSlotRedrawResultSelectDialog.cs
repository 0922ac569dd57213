using System.Collections;

namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>The rolls of a redraw, each on a line of its own, side by side. The player keeps one of them, or rings for another.</summary>
public class QorSlotRedrawResultSelectDialog : SlidingDialog
{
    const int RollOf = 2015163, TimeLeft = 2015164, TimeOver = 2015165;

    public QorSlotScene2 slotScene2;

    public PageStrip Pages;
    public PageDots Dots;
    public Label Heading;

    /// <summary>Says that nothing belongs to the player yet, and how long there is a choice.</summary>
    public Label Ribbon;

    public PriceButton RedrawButton;
    public Template mainFramePrefab, ItemPreviewPrafab;

    internal List<List<QorItemGetInfo>> slotItemList = [];

    QorSlotScene2ItemPreView? ItemPreViewScr;
    SceneObject? messageObj;
    string messageName = "";
    int slotIdd;

    readonly List<QorSlotRedrawResultSelectFrameManager> mainFrameManagers = [];

    /// <summary>The player has decided.</summary>
    bool isRedrawFinish;

    public int SlotId => slotIdd;

    protected override void CreationStep()
    {
        base.CreationStep();
        Pages.Turned = page => Tell();
    }

    /// <summary>Called before the first result.</summary>
    public void Init()
    {
        slotItemList = [];
        Clear();
    }

    public void AddList(List<QorItemGetInfo> roll)
    {
        if (roll.Count > 0)
            slotItemList.Add(roll);
    }

    /// <summary>Callback for the player's decision.</summary>
    public void SetMessage(SceneObject obj, string message) => (messageObj, messageName) = (obj, message);

    /// <summary>Adds new results, and shows the latest one.</summary>
    public void Setup(int slotId)
    {
        slotIdd = slotId;
        StartRoutine(nameof(HangUp), HangUp());
    }

    public void ShowDialog()
    {
        if (!Open())
            return;
        isRedrawFinish = false;
        RedrawButton.Show(1, QorSlotScene2.GetSlotRedrawTicketNum(slotIdd));
        Tell();
    }

    /// <param name="isFinish">The player has decided; otherwise another roll follows.</param>
    public void CloseDialog(bool isFinish)
    {
        isRedrawFinish = isFinish;
        Close();
    }

    /// <summary>
    /// Called by the back key: closes the preview. The choice can't be left without a roll, so it asks whether to keep the one in view.
    /// </summary>
    public void GoBack()
    {
        if (ItemPreViewScr != null)
            ItemPreViewScr.TapBackButton();
        else
            TapSlotRedrawSelectDecide();
    }

    public void TapItemInfoButton(int itemId)
    {
        if (CanTap && ItemPreViewScr == null)
            ItemPreViewScr = QorSlotScene2ItemPreView.Open(ItemPreviewPrafab, Object, QorSlotScene2ItemPreView.SCENE_TYPE.SLOT_REDRAW, [itemId]);
    }

    public void TapSlotRedrawLineup()
    {
        if (TakesTap())
            slotScene2.DrawRedrawSlotLineup(slotIdd);
    }

    public void TapSlotRedrawSelectDecide()
    {
        if (TakesTap())
            slotScene2.TapSlotRedrawSelectDecide(Pages.Page);
    }

    public void TapSlotRedrawSelectRedraw()
    {
        if (TakesTap())
            slotScene2.TapSlotRedrawSelectRedraw();
    }

    protected override void Closed()
    {
        if (!isRedrawFinish)
            return;
        Clear();
        if (messageName != "")
            messageObj.Alive()?.Send(messageName);
    }

    IEnumerator HangUp()
    {
        var known = mainFrameManagers.Count;
        for (var roll = known; roll < slotItemList.Count; roll++)
        {
            var line = Instantiate(mainFramePrefab, Pages.Strip.Transform).Get<QorSlotRedrawResultSelectFrameManager>()!;
            line.RedrawDialog = this;
            line.Transform.LocalPosition = new(Pages.Width * roll, 0, 0);
            line.SetItemIcon(slotItemList[roll]);
            mainFrameManagers.Add(line);
            yield return null;
        }
        // A further roll is seen to join the others.
        Pages.Show(slotItemList.Count, known > 0 ? known - 1 : slotItemList.Count - 1);
        ShowDialog();
        while (isMoving)
            yield return null;
        if (Pages.Page < slotItemList.Count - 1)
            Pages.Turn(slotItemList.Count - 1 - Pages.Page);
    }

    bool TakesTap()
    {
        if (!CanTap)
            return false;
        RestButtons();
        return true;
    }

    void Clear()
    {
        foreach (var line in mainFrameManagers)
            Destroy(line.Object);
        mainFrameManagers.Clear();
    }

    void Tell()
    {
        Dots.Show(Pages.Count, Pages.Page);
        Heading.Text = Tables.GetText(RollOf).Replace("%d1", $"{Pages.Page + 1}").Replace("%d2", $"{Pages.Count}");
        // Begun ones included.
        var minutes = (Math.Max(Run.SlotData.SlotRedrawEnd - Clock.Unix, 0) + 59) / 60;
        Ribbon.Text = minutes == 0 ? Tables.GetText(TimeOver)
            : Tables.GetText(TimeLeft).Replace("%d1", $"{minutes / 60}").Replace("%d2", $"{minutes % 60}");
    }
}

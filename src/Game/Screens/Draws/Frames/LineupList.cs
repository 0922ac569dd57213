namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>
/// All that a bell can give, with the chance of each thing and of each group of things. It slides in by itself, with a dark of its own.
/// </summary>
public abstract class LineupList : SlidingDialog
{
    const int NoChance = 4000052, Percent = 2003032;

    public RowList List;
    public RoomTabs Tabs;

    /// <summary>Chances of companions, their growth items, recipes, and all others.</summary>
    public Label[] NormalProbability = [];

    /// <summary>Holds them.</summary>
    public SceneObject ProbabilityList;

    /// <summary>Explains them.</summary>
    public SceneObject InfoButton;

    public Template ItemPreviewPrafab;

    readonly List<SlotLineupData> SlotLineupDataList = [];

    QorSlotScene2ItemPreView? ItemPreViewScr;

    /// <summary>A draw that gives each thing once has no chances to tell.</summary>
    bool isNewGold;

    /// <summary>From the moment it begins to slide in until it begins to slide out.</summary>
    internal bool IsOpen => isShowMove;

    /// <summary>Text with remarks about the chances.</summary>
    protected abstract int Notes { get; }

    protected override void CreationStep()
    {
        base.CreationStep();
        List.Make = place =>
        {
            if (TakeRow()?.Get<LineupRow>() is not { } row)
                return null;
            row.UpdateSlotLineupInfoMenu(SlotLineupDataList[place], this, !isNewGold);
            return row;
        };
        List.Recycle = GiveBack;
    }

    /// <summary>Two places, so that a player can add them up.</summary>
    internal static string ChanceText(float percent) =>
        percent > 0 ? Tables.GetText(Percent).Replace("%d", $"{percent:0.00}") : Tables.GetText(NoChance);

    /// <summary>Closes the innermost open part, then the list: the back button, and the back key while <see cref="IsOpen"/>.</summary>
    public void GoBack()
    {
        if (ItemPreViewScr.Alive() is { } preview)
            preview.TapBackButton();
        else if (CanTap)
            Close();
    }

    public void TapInfoMenu(int itemID)
    {
        if (CanTap && ItemPreViewScr == null)
            ItemPreViewScr = QorSlotScene2ItemPreView.Open(ItemPreviewPrafab, Object, QorSlotScene2ItemPreView.SCENE_TYPE.SLOT_LINEUP, [itemID]);
    }

    public void TapInfoButton()
    {
        if (CanTap)
            QorKaiTokuDialogManager.Instance.InitTextPanel(Tables.GetText(Notes), null);
    }

    protected bool Open(bool isNewGoldSlot)
    {
        if (!Open())
            return false;
        isNewGold = isNewGoldSlot;
        ProbabilityList.SetActive(!isNewGold);
        InfoButton.SetActive(!isNewGold);
        return true;
    }

    protected void ShowSums(List<SlotLineupData> sums)
    {
        for (var group = 0; group < NormalProbability.Length; group++)
            NormalProbability[group].Text = ChanceText(sums.ElementAtOrDefault(group)?.Normal ?? 0);
    }

    protected void ShowRows(IEnumerable<SlotLineupData> rows)
    {
        SlotLineupDataList.Clear();
        SlotLineupDataList.AddRange(rows);
        SlotLineupDataList.Sort(LineupOrder.CompareSlotLineupData);
        List.Show(SlotLineupDataList.Count, fromTop: true);
    }

    protected override void Closed() => List.Clear();

    private protected abstract SceneObject? TakeRow();

    private protected abstract void GiveBack(SceneObject row);
}

namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>The line-up of a bell.</summary>
public class QorSlotLineupInfo : LineupList
{
    const int MissingText = 2095679;

    /// <summary>Of a bell that gives each thing once: how many are left. It stands in the place of the chances.</summary>
    public Label Missing;

    List<SlotLineupData> BaseSlotLineupDataList = [];

    /// <summary>Tabs that filter the list.</summary>
    public enum ListButtonType
    {
        All = 0,
        NotPossessed = 1,
        Max = 2,
    }

    protected override int Notes => 2015080;

    /// <param name="_categorydata">The sums of the four groups.</param>
    /// <param name="_isNewGoldSlot">Gives each thing once: no chances are told.</param>
    public void DrawSlotLineupInfo(List<SlotLineupData> _data, List<SlotLineupData> _categorydata, bool _isNewGoldSlot)
    {
        if (!Open(_isNewGoldSlot))
            return;
        BaseSlotLineupDataList = _data;
        ShowSums(_categorydata);
        Missing.Text = _isNewGoldSlot && GetNotPossessedList().Count() is > 0 and var left
            ? Tables.GetText(MissingText).Replace("%d", left.ToString()) : "";
        UpdateListButton(ListButtonType.All);
    }

    public void TapTab(SceneObject tab)
    {
        if (CanTap)
            UpdateListButton((ListButtonType)Tabs.IndexOf(tab));
    }

    /// <summary>Items that the player doesn't have.</summary>
    IEnumerable<SlotLineupData> GetNotPossessedList() => BaseSlotLineupDataList.Where(thing => User.GetItemNumInfo(thing.ItemID) <= 0);

    void UpdateListButton(ListButtonType type)
    {
        Tabs.Show((int)type);
        ShowRows(type == ListButtonType.All ? BaseSlotLineupDataList : GetNotPossessedList());
    }

    private protected override SceneObject? TakeRow() => QorSlotLineupInfoMenuPoolManager.Instance.CreateSlotLineupInfoMenu();

    private protected override void GiveBack(SceneObject row) => QorSlotLineupInfoMenuPoolManager.Instance.Alive()?.RecycleSlotLineupInfoMenu(row);
}

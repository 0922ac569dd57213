namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>All that one draw can give, with the chances of each thing and of each group of things.</summary>
public abstract class LineupList : Component
{
    public RowList List;

    /// <summary>By group: companions, what lets them grow, recipes, all the rest.</summary>
    public Label[] GroupChances = [];

    internal List<SlotLineupData> BaseSlotLineupDataList = [];
    internal List<SlotLineupData> SlotLineupDataList = [];
    internal List<SlotLineupData> SlotLineupCategoryDataList = [];

    /// <summary>Gives its rows back.</summary>
    public void RecycleSlotLineupInfoMenu() => List.Clear();
}

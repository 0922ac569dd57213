namespace Vantoria.Game.Screens.Upgrade;

// What the card tells about the thing.
public partial class QorItemUpGrade
{
    const int MissingText = 2095880, ReachedText = 2095881;

    public SmithsAnvil Forge;

    public Label ItemName;
    public ValueChange Level;

    /// <summary>What the thing does, and what it would do.</summary>
    public Label Param, NextParam;

    public GrowthGauge Growth;

    internal override string Missing(int reached) => Tables.GetText(reached < Choice.Needed ? MissingText : ReachedText)
        .Replace("%p0", $"{User.GetItemLevel(SelectItemID) + 1}").Replace("%p1", $"{Choice.Needed - reached:N0}");

    protected override void ShowChoice()
    {
        base.ShowChoice();
        ShowGrowth(Growth, Choice.Gauge);
        Point.Text = Missing(Choice.Gauge);
    }

    void ShowThing()
    {
        var owned = User.GetItemInfo(SelectItemID)!;
        ItemName.Text = Tables.GetItemNameFromID(SelectItemID);
        Level.Show(owned.itemLevel, owned.itemLevel + 1);
        var next = new QorInventoryInfo(SelectItemID, owned.itemLevel + 1, 1, 0, 0, 0);
        var facts = ThingFacts.Of(SelectItemID, owned, hasGauge: true).Zip(ThingFacts.Of(SelectItemID, next, hasGauge: true));
        (Param.Text, NextParam.Text) = facts.FirstOrDefault(fact => fact.First != fact.Second);
        ShowGrowth(Growth, Choice.Gauge, atOnce: true);
        if (Run.ItemUpGradeCostOff)
            Rules.SetCostOffPopUp(SelectItemID, CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
    }
}

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>One thing or one pet gets materials. Above them stands what it is, and what it would be.</summary>
public abstract class ImprovementPanel : MaterialPanel
{
    public Label ItemName;
    public ValueChange Level;

    /// <summary>What it does, and what it would do.</summary>
    public Label Param, NextParam;

    public GrowthGauge Growth;

    internal int SelectItemID { get; private protected set; }

    protected override void ShowChoice()
    {
        base.ShowChoice();
        ShowGrowth(Growth, Target!.Gauge);
        Point.Text = Missing(Target.Gauge);
    }

    /// <summary>The first value that would be another one at a higher level.</summary>
    protected void Compare(QorInventoryInfo owned, int level)
    {
        ItemName.Text = Tables.GetItemNameFromID(SelectItemID);
        var next = new QorInventoryInfo(SelectItemID, level, 1, 0, 0, 0);
        var facts = ThingFacts.Of(SelectItemID, owned, hasGauge: true).Zip(ThingFacts.Of(SelectItemID, next, hasGauge: true));
        (Param.Text, NextParam.Text) = facts.FirstOrDefault(fact => fact.First != fact.Second);
    }
}

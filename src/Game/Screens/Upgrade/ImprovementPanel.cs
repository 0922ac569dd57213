namespace Vantoria.Game.Screens.Upgrade;

/// <summary>Upgrades one item or one pet with materials, and shows its values before and after.</summary>
public abstract class ImprovementPanel : MaterialPanel
{
    public Label ItemName;
    public ValueChange Level;

    /// <summary>The present effect, and that of the next level.</summary>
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

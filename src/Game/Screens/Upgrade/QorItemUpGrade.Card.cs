/*
 * Fills the anvil's card for the selected thing: its level beside the next one, the values of
 * both, the growth bar and any price cut.
 */
namespace Vantoria.Game.Screens.Upgrade;

// What the card tells about the thing.
public partial class QorItemUpGrade
{
    const int MissingText = 2095880, ReachedText = 2095881;

    public SmithsAnvil Forge;

    /// <summary>
    /// With 500 needed and 380 reached, %p1 becomes 120; from 500 on the other text is taken.
    /// </summary>
    internal override string Missing(int reached) => Tables.GetText(reached < Choice.Needed ? MissingText : ReachedText)
        .Replace("%p0", $"{User.GetItemLevel(SelectItemID) + 1}").Replace("%p1", $"{Choice.Needed - reached:N0}");

    void ShowThing()
    {
        var owned = User.GetItemInfo(SelectItemID)!;
        Level.Show(owned.itemLevel, owned.itemLevel + 1);
        Compare(owned, owned.itemLevel + 1);
        ShowGrowth(Growth, Choice.Gauge, atOnce: true);
        if (Run.ItemUpGradeCostOff)
            Rules.SetCostOffPopUp(SelectItemID, CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
    }
}

namespace Vantoria.Game.Data.Player;

/// <summary>Sorts pages by the order in the tables, then by category. Nothing uses it yet.</summary>
public class QorItemCategorySortAscendingOrderClass : IComparer<QorCategorySortClass?>
{
    public int Compare(QorCategorySortClass? x, QorCategorySortClass? y) => x == null || y == null
        ? (x != null).CompareTo(y != null)
        : (x.SortID, x.Category).CompareTo((y.SortID, y.Category));
}

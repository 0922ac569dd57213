namespace Vantoria.Game.Data.Player;

/// <summary>Items from the rarest to the plainest. Missing ones go first all the same.</summary>
public class QorItemSortDescendingOrderClass : IComparer<QorItemClass?>
{
    public int Compare(QorItemClass? x, QorItemClass? y) => x == null || y == null
        ? (x != null).CompareTo(y != null)
        : (y.Rank, y.SortID).CompareTo((x.Rank, x.SortID));
}

namespace Vantoria.Game.Data.Player;

/// <summary>Items from the plainest to the rarest.</summary>
public class QorItemSortAscendingOrderClass : IComparer<QorItemClass?>
{
    public int Compare(QorItemClass? x, QorItemClass? y) => x == null || y == null
        ? (x != null).CompareTo(y != null)
        : (x.Rank, x.SortID).CompareTo((y.Rank, y.SortID));
}

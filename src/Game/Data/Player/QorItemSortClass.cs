namespace Vantoria.Game.Data.Player;

/// <summary>One item of a list that is sorted by the tables' sort numbers, highest first.</summary>
public class QorItemSortClass : ItemEntry, IComparable<QorItemSortClass>
{
    public int CompareTo(QorItemSortClass? other) => other == null ? 1 : other.SortID.CompareTo(SortID);
}

namespace Vantoria.Game.Features.Party;

/// <summary>One item of a list that is sorted by the tables' sort numbers, highest first.</summary>
public class QorItemSortClass : IComparable<QorItemSortClass>
{
    public int itemId;
    public int itemLevel;
    public int itemNum;
    public int itemExp;

    /// <summary>Needed at this level.</summary>
    public int itemMaxExp;

    public int itemMaster;
    public int SortID;
    public int Category;
    public int Rank;

    public int CompareTo(QorItemSortClass? other) => other == null ? 1 : other.SortID.CompareTo(SortID);
}

namespace Vantoria.Game.Data.Player;

/// <summary>An owned item in a list. Each screen fills what it needs.</summary>
public class QorItemClass : ItemEntry
{
    public int Category;
    public int Rank;

    // Effects of dresses and accessories; 0 for none.
    public int DressType, DressType2, DressSubType;

    public int Power;
    public long SellValue;

    // How many the player has chosen to sell, or to use up.
    public int SellNum, UseNum;

    /// <summary>Worth as material.</summary>
    public int Point;

    /// <summary>Worth in the point exchange.</summary>
    public int QZ;

    /// <summary>In the order that the player has chosen for the list. Missing items go first.</summary>
    public static int Compare(QorItemClass? x, QorItemClass? y) =>
        x == null || y == null ? (x != null).CompareTo(y != null) : QorSortMain.CompareItem(x, y);

    /// <summary>What is worth most as material goes first.</summary>
    public static int PointCompare(QorItemClass? x, QorItemClass? y) =>
        x == null || y == null ? (x != null).CompareTo(y != null) : QorSortMain.ItemUpGradePointSort(x, y);
}

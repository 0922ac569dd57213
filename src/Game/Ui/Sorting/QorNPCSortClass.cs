namespace Vantoria.Game.Ui.Sorting;

/// <summary>A member in a list that is sorted and filtered.</summary>
public class QorNPCSortClass
{
    /// <summary>The usual order.</summary>
    public int Sort;

    public int LV;

    /// <summary>Level of the evolved form.</summary>
    public int tLV;

    /// <summary>The level that counts in the order by level.</summary>
    public int sLV;

    public int ID;
    public int JobID;
    public int Atk;
    public int Weapon;

    // The orders under the filters for a kind of stage.
    public int LapsSortID, TreasureBoxSortID, BossSortID;

    /// <summary>The place in the party.</summary>
    public int isSelect;

    public virtual int CompareTo(object? obj) => obj == null ? 1 : Sort.CompareTo(((QorNPCSortClass)obj).Sort);

    /// <summary>Compares by the order that the player has chosen for the list. Missing members go first.</summary>
    public static int Compare(QorNPCSortClass? x, QorNPCSortClass? y) =>
        x == null || y == null ? (x != null).CompareTo(y != null) : QorMemberSortMain.CompareItem(x, y);
}

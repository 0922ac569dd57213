namespace Vantoria.Game.Data.Player;

/// <summary>A cleared achievement that waits to be announced.</summary>
public class QorAcievementSalariesClass
{
    public int AcievementID;

    /// <summary>The first item.</summary>
    public int ItemID;

    public int SortID;

    /// <summary>The item is a member of which the player owns all copies that count.</summary>
    public bool Plus10;

    /// <summary>Like <see cref="Plus10"/>, for the next achievement.</summary>
    public bool NextPlus10;
}

/// <summary>The order in which achievements are announced.</summary>
public class QorAcievementSalariesSortAscendingOrderClass : IComparer<QorAcievementSalariesClass>
{
    public int Compare(QorAcievementSalariesClass? x, QorAcievementSalariesClass? y) =>
        x is null || y is null
            ? (x is null ? 0 : 1) - (y is null ? 0 : 1)
            : (x.SortID, x.AcievementID).CompareTo((y.SortID, y.AcievementID));
}

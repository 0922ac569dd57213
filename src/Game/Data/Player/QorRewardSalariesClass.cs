namespace Vantoria.Game.Data.Player;

/// <summary>A cleared reward that waits to be announced.</summary>
public class QorRewardSalariesClass
{
    public int RewardID;

    /// <summary>The first item.</summary>
    public int ItemID;

    public int SortID;

    /// <summary>The item is a member of which the player owns all copies that count.</summary>
    public bool Plus10;
}

/// <summary>The order in which rewards are announced.</summary>
public class QorRewardSalariesSortAscendingOrderClass : IComparer<QorRewardSalariesClass>
{
    public int Compare(QorRewardSalariesClass? x, QorRewardSalariesClass? y) =>
        x is null || y is null
            ? (x is null ? 0 : 1) - (y is null ? 0 : 1)
            : (x.SortID, x.RewardID).CompareTo((y.SortID, y.RewardID));
}

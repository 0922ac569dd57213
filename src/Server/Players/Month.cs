namespace Vantoria.Server.Players;

/// <summary>Values that are reset each month.</summary>
internal sealed class Month
{
    /// <summary>Days of the login calendar already collected, as bits.</summary>
    public int Calendar { get; set; }
    public int PointTrades { get; set; }
    public int Wins { get; set; }
    public SortedDictionary<int, int> PrizesTaken { get; set; } = [];

    /// <summary>Those for honey have numbers of their own.</summary>
    public SortedDictionary<int, int> HoneyPrizesTaken { get; set; } = [];
}

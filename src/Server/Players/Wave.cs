namespace Vantoria.Server.Players;

/// <summary>What waits in one wave, and what its coins and experience are worth.</summary>
internal sealed class Wave
{
    /// <summary>Worth of one ball; that of the first wave counts for the whole battle.</summary>
    public int Experience { get; set; }
    public int CoinPrice { get; set; }

    /// <summary>1 a small coin, 2 a big one.</summary>
    public int[] Coins { get; set; } = [];
    public int Tiaras { get; set; }
    public int Tickets { get; set; }
    public List<Foe> Foes { get; set; } = [];
}

namespace Vantoria.Server.Players;

/// <summary>Enemies and coins of one wave, and the values of its coins and experience.</summary>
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

namespace Vantoria.Server.Players;

/// <summary>What a player has done altogether, for feats that count it.</summary>
internal sealed class Tally
{
    public long Kicks { get; set; }

    /// <summary>Coins won in battles.</summary>
    public long Coins { get; set; }

    public long GoldenBoxes { get; set; }
    public long Searches { get; set; }
    public long Spins { get; set; }
}

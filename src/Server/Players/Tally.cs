namespace Vantoria.Server.Players;

/// <summary>Counts of the player's actions, for achievements.</summary>
internal sealed class Tally
{
    public long Kicks { get; set; }

    /// <summary>Coins won in battles.</summary>
    public long Coins { get; set; }

    public long GoldenBoxes { get; set; }
    public long Searches { get; set; }
    public long Spins { get; set; }

    /// <summary>Battles that others have won with this player's companion, and of how many of them he has heard.</summary>
    public int Helps { get; set; }
    public int HelpsTold { get; set; }
}

namespace Vantoria.Server.Players;

/// <summary>The luck of a coin flipper in one battle.</summary>
internal sealed class Gamble
{
    /// <summary>One digit for each draw.</summary>
    public string Results { get; set; } = "";

    /// <summary>Drops in golden boxes.</summary>
    public int[] Boxes { get; set; } = [];
    public int Coin { get; set; }
}

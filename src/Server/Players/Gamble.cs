namespace Vantoria.Server.Players;

/// <summary>The luck of a coin flipper in one battle.</summary>
internal sealed class Gamble
{
    /// <summary>One digit for each draw.</summary>
    public string Results { get; set; } = "";

    /// <summary>Things of each draw that wins. Battles planned by older servers name none: it was the highest number for all.</summary>
    public int ThingsOfDraw { get; set; } = 10;

    /// <summary>Drops in golden boxes.</summary>
    public int[] Boxes { get; set; } = [];

    /// <summary>Those that are won in the extra wave.</summary>
    public int[] ExtraBoxes { get; set; } = [];
    public int Coin { get; set; }
}

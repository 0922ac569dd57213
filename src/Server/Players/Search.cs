namespace Vantoria.Server.Players;

/// <summary>A pet that is on its way.</summary>
internal sealed class Search
{
    public int Token { get; set; }
    public int Pet { get; set; }
    public int Map { get; set; }

    /// <summary>-1 none.</summary>
    public int Aid { get; set; }
    public int Duration { get; set; }
    public DateTime End { get; set; }

    /// <summary>Numbers of the decks that lost this pet because it may not come back.</summary>
    public List<int> Decks { get; set; } = [];
}

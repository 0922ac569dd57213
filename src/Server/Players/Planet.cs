namespace Vantoria.Server.Players;

/// <summary>Honey of one planet, and the bonus stage that it opens.</summary>
internal sealed class Planet
{
    public int Honey { get; set; }
    public int Openings { get; set; }
    public DateTime OpenUntil { get; set; }
    public int Tries { get; set; }
}

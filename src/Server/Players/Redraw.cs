namespace Vantoria.Server.Players;

/// <summary>Rolls of which the player may keep one.</summary>
internal sealed class Redraw
{
    public int Token { get; set; }
    public int Bell { get; set; }
    public DateTime Until { get; set; }
    public List<int[]> Rolls { get; set; } = [];
}

namespace Vantoria.Server.Players;

/// <summary>The player's hits on the last giant.</summary>
internal sealed class GiantHunt
{
    /// <summary>Counted in weeks.</summary>
    public int Visit { get; set; }
    public int Blows { get; set; }
}

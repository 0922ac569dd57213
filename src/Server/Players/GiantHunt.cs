namespace Vantoria.Server.Players;

/// <summary>What a player has done against the last giant that he struck.</summary>
internal sealed class GiantHunt
{
    /// <summary>Counted in weeks.</summary>
    public int Visit { get; set; }
    public int Blows { get; set; }
}

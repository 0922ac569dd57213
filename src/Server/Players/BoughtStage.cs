namespace Vantoria.Server.Players;

/// <summary>A coin stage that the player has opened for a while.</summary>
internal sealed class BoughtStage
{
    public DateTime Until { get; set; }

    /// <summary>Seconds left after a stop, for the same day.</summary>
    public int Left { get; set; }
}

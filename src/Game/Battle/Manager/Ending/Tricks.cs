namespace Vantoria.Game.Battle.Manager;

/// <summary>What the player has tried in this battle: whoever loses is told of the rest.</summary>
[Passing]
internal sealed class Tricks
{
    /// <summary>Flat kicks that came back from something in front of all foes.</summary>
    public int KicksSentBack { get; set; }

    public bool HitsWeakSpots { get; set; }

    /// <summary>A skill was started in flight.</summary>
    public bool Taps { get; set; }

    /// <summary>A member has got hit points back.</summary>
    public bool Heals { get; set; }

    /// <param name="isTakenUp">Nobody knows what was tried before: it counts as done.</param>
    public void Begin(bool isTakenUp) => (HitsWeakSpots, Taps, Heals, KicksSentBack) = (isTakenUp, isTakenUp, isTakenUp, 0);
}

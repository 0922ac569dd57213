using Vantoria.Content.World.Beyond;

namespace Vantoria.Content.World;

/// <summary>The planets behind the isles, each of which is made in a file of its own.</summary>
internal static class Planets
{
    /// <summary>The light honey of the first planet, which players owned before there were others.</summary>
    public const int Honey = 1030003;

    /// <summary>Place of a feat among those of its stage.</summary>
    public const int ThroughCell = 2;

    /// <summary>First text id of a money box's countdown: one more knock, two more, and so on.</summary>
    public const int KnockTexts = 770001000;

    /// <summary>In the order in which they open.</summary>
    public static readonly PlanetSpot[] Ring =
    [
        HoneycombMoon.Spot, OrchardBelow.Spot, LongYarn.Spot, ButtonQuarry.Spot, LanternBurrow.Spot, TideMarble.Spot,
    ];

    /// <summary>Those with stages. The game looks for the first stage of a planet at 101, and for its bonus stage at 501.</summary>
    public static readonly PlanetDef[] All =
    [
        .. ((PlanetDef?[])[HoneycombMoon.World, OrchardBelow.World, LongYarn.World, ButtonQuarry.World, LanternBurrow.World, TideMarble.World])
            .OfType<PlanetDef>(),
    ];

    /// <summary>Those on which players land.</summary>
    public static PlanetDef[] Open { get; } = [.. All.Where(planet => !planet.IsBeingBuilt)];

    /// <summary>On the ring, from 1.</summary>
    public static int PlaceOf(PlanetDef planet) => Array.IndexOf(Ring, planet.Spot) + 1;

    /// <summary>Null for a place on the isles.</summary>
    public static PlanetDef? Of(int area) => Array.Find(All, planet => planet.Area.Id == area);
}

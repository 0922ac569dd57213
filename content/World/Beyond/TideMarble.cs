using Vantoria.Content.Art.Toys;

namespace Vantoria.Content.World.Beyond;

/// <summary>A glass ball half full of sea, with the tide for a clock. One asks there when to throw.</summary>
internal static class TideMarble
{
    public static readonly PlanetSpot Spot = new(300106, ("Tide Marble", "潮のビー玉"), 0x7AA8C8, PlanetToys.Tides, ("the Undertow", "引き波"));

    public static class Foes
    {
        public static readonly EnemyDef[] All = [];
    }

    /// <summary>Null as long as nothing of it can be played.</summary>
    public static readonly PlanetDef? World = null;
}

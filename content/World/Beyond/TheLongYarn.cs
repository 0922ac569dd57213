using Vantoria.Content.Art.Toys;

namespace Vantoria.Content.World.Beyond;

/// <summary>Hills wound of one thread, under a sky of loose ends. One asks there which thread holds it.</summary>
internal static class TheLongYarn
{
    public static readonly PlanetSpot Spot = new(300103, ("The Long Yarn", "長い毛糸"), 0xC88A9E, PlanetToys.Yarn, ("the Great Knot", "大結び目"));

    public static class Foes
    {
        public static readonly EnemyDef[] All = [];
    }

    /// <summary>Null as long as nothing of it can be played.</summary>
    public static readonly PlanetDef? World = null;
}

namespace Vantoria.Content.World.Beyond;

/// <summary>A warm dark hill with a light in each window. One asks there what one will see next.</summary>
internal static class LanternBurrow
{
    public static readonly PlanetSpot Spot = new(300105, ("Lantern Burrow", "灯の巣穴"), 0xC8A47A, null, ("the Last Light", "最後の灯"));

    public static class Foes
    {
        public static readonly EnemyDef[] All = [];
    }

    /// <summary>Null as long as nothing of it can be played.</summary>
    public static readonly PlanetDef? World = null;
}

namespace Vantoria.Content.World.Beyond;

/// <summary>Terraces of giant buttons in chalky light. One asks there what it weighs.</summary>
internal static class ButtonQuarry
{
    public static readonly PlanetSpot Spot = new(300104, ("Button Quarry", "ボタンの石切り場"), 0xA89AC8, null, ("the Lost Button", "なくしたボタン"));

    public static class Foes
    {
        public static readonly EnemyDef[] All = [];
    }

    /// <summary>Null as long as nothing of it can be played.</summary>
    public static readonly PlanetDef? World = null;
}

namespace Vantoria.Content.Art.Toys;

// Enemies of the Tide Marble.
internal static partial class FoeTricks
{
    static Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> Tides => new()
    {
    };
}

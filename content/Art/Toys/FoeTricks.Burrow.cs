namespace Vantoria.Content.Art.Toys;

// Enemies of the Lantern Burrow.
internal static partial class FoeTricks
{
    static Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> Burrow => new()
    {
    };
}

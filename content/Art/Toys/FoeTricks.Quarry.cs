namespace Vantoria.Content.Art.Toys;

// Enemies of the Button Quarry.
internal static partial class FoeTricks
{
    static Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> Quarry => new()
    {
    };
}

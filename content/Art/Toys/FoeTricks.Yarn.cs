namespace Vantoria.Content.Art.Toys;

// Enemies of the Long Yarn.
internal static partial class FoeTricks
{
    static Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> Yarn => new()
    {
    };
}

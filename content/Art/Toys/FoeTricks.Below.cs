/*
 * Maps two prefab names to setups for their controllers, each handed to Is with one controller
 * type; Below builds a new dictionary at every read.
 */
using Vantoria.Content.Skills;

namespace Vantoria.Content.Art.Toys;

// Enemies of the orchard below.
internal static partial class FoeTricks
{
    static Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> Below => new()
    {
        ["P_PearDrop"] = Is<QorSSSAlienEnemyBattleController>(sweet => Sweet(sweet, 2)),
        ["P_WindfallGiant"] = Is<FruitfulEnemy>(giant =>
            (giant.ShakesSkillNames, giant.EatsSkillName) = (TrickSkills.ShakesFruit, CommonSkills.Foes + ":EatsFruit")),
    };
}

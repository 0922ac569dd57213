using Vantoria.Content.Skills;

namespace Vantoria.Content.Art.Toys;

// Rare foes, lesser bosses and chests.
internal static partial class FoeTricks
{
    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> sought = new()
    {
        // One kick has many blows, and each may be the one that scares it off.
        ["P_Pennymoth"] = Is<QorEnemyBattleController2>(moth =>
        {
            (moth.runawayRate, moth.runawaySkillName) = (3, CommonSkills.Foes + ":WalksOff");
            (moth.isMoveEnemy, moth.endY, moth.moveSpeed) = (true, .6f, 24);
        }),
        ["P_SeaChest"] = Is<QorClashEnemyBattleController>(HasShell),
    };
}

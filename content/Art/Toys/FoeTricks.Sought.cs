/*
 * Sets up foes that run off, wound-up bosses, a reviving straw man and locked chests. Add finds an
 * entry by model name, and Is runs the common setup before the trick, so a trick may overwrite
 * what that set. IsWoundUp and Opens also serve foes of other tables.
 */
using Vantoria.Content.Skills;

namespace Vantoria.Content.Art.Toys;

// Rare foes, lesser bosses and chests.
internal static partial class FoeTricks
{
    /// <summary>
    /// Add asks this table after most others, so a name that also stands in an earlier one never
    /// gets its trick from here.
    /// </summary>
    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> sought = new()
    {
        ["P_Pennymoth"] = Is<FleetingEnemyBattleController>(moth =>
        {
            RunsOff(moth);
            (moth.isMoveEnemy, moth.endY, moth.moveSpeed) = (true, .6f, 20);
        }),
        ["P_Goldpip"] = Is<FleetingEnemyBattleController>(RunsOff),
        ["P_TinMinnow"] = Is<FleetingEnemyBattleController>(fish =>
        {
            // It circles, where the moth above goes up and down to endY; so it sets a radius and
            // no endY.
            RunsOff(fish);
            (fish.isMoveEnemy, fish.moveEnemyType, fish.rotateRadius, fish.moveSpeed) = (true, MoveEnemyType.Rotate, .5f, 1);
        }),
        ["P_GlazeMouse"] = Is<FleetingEnemyBattleController>(RunsOff),
        // Each blow pulls off one of the ropes of all the ships that it holds.
        ["P_OldBollard"] = Is<QorEnemyBattleController2>(pile => IsWoundUp(pile, 3)),
        // It puffs before anybody has moved.
        ["P_BellowsJack"] = Is<QorEnemyBattleController2>(bellows => Opens(bellows, CommonSkills.Foes + ":FirstPuff")),
        ["P_Strawjack"] = Is<QorRevivalEnemyBattleController>(straw =>
        {
            // One entry for each of the 15 ranks, all alike: it gets up once, with a value of 50,
            // whatever the rank.
            straw.m_StatusRankDatas = [.. Enumerable.Range(1, Ranks).Select(_ => new QorRevivalEnemyBattleController.StatusRankData { RevivalCount = 1, RevivalValue = 50 })];
            straw.m_ReviveController.m_RevivalSkillName = Rises;
            straw.m_ReviveController.m_SpriteRevivalType = QorReviveController.SpriteRevivalTypes.Common;
        }),
        ["P_SeaChest"] = Is<LockedChestBattleController>(HasShell),
        ["P_CiderCrate"] = Is<LockedChestBattleController>(HasShell),
        ["P_PadlockClam"] = Is<LockedChestBattleController>(HasShell),
        ["P_KilnSafe"] = Is<LockedChestBattleController>(HasShell),
    };

    /// <summary>Each blow takes off one of its turns of wool or rope, and it has more of them at later ranks.</summary>
    static void IsWoundUp(QorEnemyBattleController2 foe, int turns)
    {
        // The shield data only names the skills; how many turns there are comes from the attacher
        // below, so a foe needs both.
        foe.Object.With<QorBehemothShieldData>(wool =>
            (wool.m_ShieldSkillName, wool.m_BreakShieldSkillName) = (CommonSkills.Foes + ":Muffled", CommonSkills.Foes + ":QuiltTears"));
        foe.Object.With<QorLevelBuffAttacher>(wool =>
        {
            (wool.attachBuff, wool.levelType, wool.enableResume) = (BuffType.BehemothShield, QorLevelBuffAttacher.LevelType.StageRank, true);
            // Whole-number division adds a turn every third rank: with turns = 3, ranks 0 to 2
            // give 3, ranks 3 to 5 give 4, and the last, 12 to 14, give 7.
            wool.levelSettings = [.. Enumerable.Range(0, Ranks)
                .Select(rank => new QorLevelBuffAttacher.LevelSetting { buffCount = turns + rank / 3, buffPower = 1, buffLevel = 1 })];
        });
    }

    /// <summary>It strikes before the party's first shot.</summary>
    static void Opens(QorEnemyBattleController2 foe, string skill) =>
        foe.Object.With<QorLeadAttackSkillData>(first => first.m_LeadAttackSkillName = skill);

    /// <summary>
    /// Fits Is as it stands, for foes that do nothing else; those that also move call it first.
    /// </summary>
    static void RunsOff(FleetingEnemyBattleController rare) => rare.runawaySkillName = CommonSkills.Foes + ":WalksOff";
}

/*
 * Sets up the foes of the temporary isles, from a snail that needs only its class to a troupe with
 * a whole stage routine. Is adds the controller, runs the common setup and then the entry's trick.
 * The potling and the scarf borrow HasShell and IsWoundUp from other parts of the class.
 */
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Skills;
using Vantoria.Engine.Tweens;
using Vantoria.Game.Battle.Families.CupboardTheatre;

namespace Vantoria.Content.Art.Toys;

// Enemies of the temporary isles.
internal static partial class FoeTricks
{
    /// <summary>
    /// An entry with empty brackets has no trick, but it still matters: without it Add would use
    /// the plain controller. The scarf starts at 2 loops and reaches 2 + 14 / 3 = 6 at the last
    /// rank.
    /// </summary>
    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> visiting = new()
    {
        ["P_PoleSnail"] = Is<QorPuripuriPoleEnemyBattleController2>(),
        ["P_TeaLeaf"] = Is<QorTeaLeafCatEnemyBattleController>(),
        ["P_Haggler"] = Is<QorStepGutsEnemyBattleController>(bag =>
        {
            // The same two steps, pause and skills as P_Stairling has; only running off is its
            // own.
            bag.GutsHpRate = [66, 33];
            bag.MutekiTime = .4f;
            bag.MutekiStartSkillName = Hop;
            bag.MutekiDamageSkillName = Clink;
            // Now and then a blow offends it: one kick has many.
            (bag.runawayRate, bag.runawaySkillName) = (1, CommonSkills.Foes + ":WalksOff");
        }),
        ["P_Potling"] = Is<QorClashEnemyBattleController>(HasShell),
        // Each blow pulls off one of its loops, and it grows new ones with the rank of the stage.
        ["P_EndlessScarf"] = Is<QorEnemyBattleController2>(scarf => IsWoundUp(scarf, 2)),
        ["P_Buzz"] = Is<QorQbeeEnemyBattleController>(bee =>
        {
            bee.DeadSerifuSkillName = VisitorSkills.Of("Curtain");
            bee.ExDeadCharacterOffsetX = 4;
        }),
        [Hush.Troupe] = Is<QorClaraDollsEnemyBattleController>(costume =>
        {
            // Later on they get up again for an encore.
            costume.m_StatusRankDatas = [.. Enumerable.Range(1, 15)
                .Select(level => new QorRevivalEnemyBattleController.StatusRankData { RevivalCount = level / 6, RevivalValue = 25 })];
            // The counts above come from whole-number division: levels 1 to 5 give 0, 6 to 11 give
            // 1 and 12 to 15 give 2, so the encore starts at level 6.
            costume.m_ReviveController.m_RevivalSkillName = Rises;
            costume.m_ReviveController.m_SpriteRevivalType = QorReviveController.SpriteRevivalTypes.Common;
            costume.normalSkillNames = [VisitorSkills.Of("Slaps")];
            (costume.m_IdleMotionNameA, costume.m_IdleMotionNameB) = ("idle", "step");
            (costume.m_LeadEnterSkillNameA, costume.m_LeadEnterSkillNameB) = (VisitorSkills.Of("ComesOn"), VisitorSkills.Of("Bows"));
            (costume.m_StartLeadEnterLocalPositionZ, costume.m_TimeFromEnterToLand, costume.m_TimeRunForLeadEnter) = (10, .1f, .9f);
            (costume.m_JumpStartSkillName, costume.m_WaitTimeForAutoCameraToAllCharacter) = (VisitorSkills.Of("Exits"), .1f);
            (costume.m_DropStartSkillNameA, costume.m_DropStartSkillNameB) = (VisitorSkills.Of("Tumbles"), VisitorSkills.Of("Flutters"));
            // Distance and time belong together: 4.4 in .5 is a mean speed of 8.8, and changing
            // one alone changes the pace of the fall.
            costume.m_DropDistance = 4.4f;
            costume.m_DropTime = .5f;
            // The lower bound comes first, then the upper.
            costume.m_DropRotationSpeedMinMax = [300, 520];
            costume.m_TeleportFadeTime = .15f;
            (costume.m_AttackStartSkillNameA, costume.m_AttackStartSkillNameB) = (VisitorSkills.Of("Sweeps"), VisitorSkills.Of("Swishes"));
            costume.m_AttackCount = 2;
            costume.m_AttackDistanceToTarget = 3.2f;
            // Three of them dash one after another, twice each.
            costume.m_AttackSpeed = 20;
            // Slow at both ends and fastest midway, so a dash neither starts nor stops with a
            // jerk.
            costume.m_AttackMoveEaseType = EaseType.easeInOutSine;
            costume.m_AvatarModelOffsetX = 2;
            // Made anew for each costume, so changing one selector leaves the others alone.
            costume.m_SkillTargetSelector = new() { areaWidth = 30, targetSelectMode = QorSkillTargetSelector.TargetSelectMode.PerfectRandom };
        }),
    };
}

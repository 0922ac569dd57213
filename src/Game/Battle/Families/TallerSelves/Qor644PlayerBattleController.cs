/*
 * Fires one skill per attack, its name taken from one of two sets. Taps and normal turns both end
 * in Go, which checks the stage and lets GetSkillName pick by switchResult, companion state and
 * the side of the target. NotifyShotRouletetResult stores the choice in switchResult, and
 * battleChangeMode hands it on to the switch on the screen. With the special weapon the choice has
 * no effect on the skill name.
 */
using ShotUIType = Vantoria.Game.Battle.Hud.Aiming.QorBattleShotUIManager.ShotUIType;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Magpie Royal: The player chooses between two sets of skills; with its own weapon it needs one set only, and finds more.</summary>
public partial class Qor644PlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>By skill level, for foes ahead and behind; each for the player and for party members.</summary>
    public string[] firstRouletteSkillNames = [], firstRouletteSkillNamesLeft = [];
    public string[] firstRouletteNpcSkillNames = [], firstRouletteNpcSkillNamesLeft = [];
    public string[] secondRouletteSkillNames = [], secondRouletteSkillNamesLeft = [];
    public string[] secondRouletteNpcSkillNames = [], secondRouletteNpcSkillNamesLeft = [];

    /// <summary>The set that was chosen last.</summary>
    [Lasts("swResult")]
    ShotRouletteResult switchResult;

    /// <summary>
    /// Null without a battle, a living UI manager or this switch, so callers need the null check.
    /// </summary>
    static SkillSwitch? Switch => Battle?.battleShotUIManager.Alive()?.GetBattleShotGUI<SkillSwitch>(ShotUIType.SkillSwitch2);

    public override void GoTapSkill(int index) => Go(index);

    public override void GoNormalSkill(int index, bool isMain) => Go(index);

    public string GetSkillName(int index, bool isNpc)
    {
        // Must come before the side is worked out, which reads isTargetPos and targetPos.
        SearchingTarget();
        var isLeft = isTargetPos && Transform.Position.Z > targetPos.Z;
        // The weapon's two lists stand for sides here, not for tap and turn: attack names for
        // left, tap names for right. At Z 5 with the target at Z 2 it is left; equal Z or no
        // target counts as right.
        if (IsEquippedSpecialWeapon())
            return isLeft ? SpecialWeaponData!.GetAttackSKillName(index) : SpecialWeaponData!.GetTapSKillName(index);
        // A result other than Normal or Good, such as Excellent, gets the empty list.
        return ByLevel((switchResult, isNpc, isLeft) switch
        {
            (ShotRouletteResult.Normal, false, false) => firstRouletteSkillNames,
            (ShotRouletteResult.Normal, false, true) => firstRouletteSkillNamesLeft,
            (ShotRouletteResult.Normal, true, false) => firstRouletteNpcSkillNames,
            (ShotRouletteResult.Normal, true, true) => firstRouletteNpcSkillNamesLeft,
            (ShotRouletteResult.Good, false, false) => secondRouletteSkillNames,
            (ShotRouletteResult.Good, false, true) => secondRouletteSkillNamesLeft,
            (ShotRouletteResult.Good, true, false) => secondRouletteNpcSkillNames,
            (ShotRouletteResult.Good, true, true) => secondRouletteNpcSkillNamesLeft,
            _ => [],
        }, index);
    }

    public override void GoDeadSkill()
    {
        QorThiefPlayerBattleController2.RemoveMarksOf(this);
        base.GoDeadSkill();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode.IsBeaten())
            QorThiefPlayerBattleController2.RemoveMarksOf(this);
        // Passed on at each mode change, after the base class has handled it.
        if (!IsEquippedSpecialWeapon())
            Switch?.Follow(this, switchResult);
    }

    public override void NotifyShotRouletetResult(ShotRouletteResult result)
    {
        base.NotifyShotRouletetResult(result);
        switchResult = result;
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        // A preview draws the set at random instead of keeping the last choice.
        switchResult = (ShotRouletteResult)Rand.Range(0, 2);
    }

    public override void NotifyBattleRetry()
    {
        // Reset before the base call, so that whatever runs in there already finds the first set.
        switchResult = ShotRouletteResult.Normal;
        base.NotifyBattleRetry();
    }

    public override void NotifyBattleDestroy()
    {
        switchResult = ShotRouletteResult.Normal;
        base.NotifyBattleDestroy();
    }

    void Go(int index)
    {
        // Comparing with false also stops the attack when Battle is null.
        if (Battle?.CheckStageOut(Transform.Position) == false)
            goSkill(GetSkillName(index, IsCompanion), true, false);
    }
}

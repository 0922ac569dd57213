/*
 * Lets the unit's own weapon replace its skills one by one. Each override asks the weapon for a
 * name through NameOf, and falls back to the base when the weapon is not equipped or its name is
 * empty. Most overrides go through Go, which plays the skill and reports whether it did, so
 * exactly one of the two skills starts. Tap and normal skills only return a name, and the idle
 * pose sets an animation instead of a skill.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.Trades;

// Skills with the weapon that is made for the unit. Where the weapon names none, the unit's own skill is used.
public partial class QorEvolvedPlayerBattleController
{
    /// <summary>
    /// Null from NameOf, and not an empty string, is what lets the ?? reach the base name.
    /// </summary>
    public override string GetTapSKillName(int index) => NameOf(weapon => weapon.GetTapSKillName(index)) ?? base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) => NameOf(weapon => weapon.GetAttackSKillName(index)) ?? base.GetNormalSkillName(index);

    /// <summary>
    /// The pattern for the overrides below: the base runs only if Go returns false, otherwise two
    /// skills would start for one event.
    /// </summary>
    public override void GoHitSkill()
    {
        if (!Go(static weapon => weapon.hitSkillName))
            base.GoHitSkill();
    }

    public override void GoForwardStepSkill()
    {
        if (!Go(static weapon => weapon.forwardStepSkillName))
            base.GoForwardStepSkill();
    }

    public override void GoBackStepSkill()
    {
        if (!Go(static weapon => weapon.backStepSkillName))
            base.GoBackStepSkill();
    }

    public override void GoRunningSkill()
    {
        if (!Go(static weapon => weapon.runningSkillName))
            base.GoRunningSkill();
    }

    public override void GoShotSkill()
    {
        if (!Go(static weapon => weapon.shotSkillName))
            base.GoShotSkill();
    }

    public override void GoStageWinSkill()
    {
        if (!Go(static weapon => weapon.stageWinSkillName))
            base.GoStageWinSkill();
    }

    public override void GoNormalDamageSkill()
    {
        // Damage skills are not started as the main skill, unlike the others here.
        if (!Go(static weapon => weapon.normalDamageSkillName, isMain: false))
            base.GoNormalDamageSkill();
    }

    public override void GoWeakDamageSkill()
    {
        if (!Go(static weapon => weapon.weakDamageSkillName, isMain: false))
            base.GoWeakDamageSkill();
    }

    public override void GoDeadSkill()
    {
        if (!Go(static weapon => weapon.deadSkillName))
            base.GoDeadSkill();
    }

    /// <summary>
    /// Shares deadSkillName with GoDeadSkill; the two differ only in the base method that takes
    /// over when the weapon names none.
    /// </summary>
    public override void GoBattleRecoveryDeadSkill()
    {
        if (!Go(static weapon => weapon.deadSkillName))
            base.GoBattleRecoveryDeadSkill();
    }

    public override void GoEnterSkill()
    {
        if (!Go(static weapon => weapon.enterSkillName))
            base.GoEnterSkill();
    }

    public override void GoWinSkill()
    {
        if (!Go(static weapon => weapon.winSkillName))
            base.GoWinSkill();
    }

    public override void GoLoseSkill()
    {
        if (!Go(static weapon => weapon.loseSkillName))
            base.GoLoseSkill();
    }

    public override void GoIdleSkill()
    {
        // The weapon gives the name of an animation here, so it goes to the avatar as the base
        // animation. Without an avatar nothing happens, and the base idle skill is not played
        // either.
        if (NameOf(static weapon => weapon.idleAnimationName) is { } clip)
            GetAvatar()?.SetBaseAnimation(clip);
        else
            base.GoIdleSkill();
    }

    /// <summary>A party member, and not the player with the same job.</summary>
    protected bool IsCompanion => isNpc || CheckFeature(UnitFeature.Npc);

    /// <summary>Plays a skill and waits until the next one may follow.</summary>
    protected IEnumerator SkillIgnition(string? skillName)
    {
        // If no skill object comes back, or it has no QorSkill2, the routine ends at once without
        // a wait.
        if (goSkill(skillName, true, false).Alive()?.Get<QorSkill2>() is { } skill)
            yield return WaitForSeconds(skill.intervalTime);
    }

    /// <summary>Null without the weapon, and when it names none.</summary>
    protected string? NameOf(Func<QorEvolvedPlayerSpecialWeaponData, string> skill) =>
        IsEquippedSpecialWeapon() && skill(SpecialWeaponData!) is { Length: > 0 } name ? name : null;

    /// <summary>
    /// The selector is called only when the weapon is equipped, so it may read the weapon's fields
    /// without a null check.
    /// </summary>
    bool Go(Func<QorEvolvedPlayerSpecialWeaponData, string> skill, bool isMain = true)
    {
        if (NameOf(skill) is not { } name)
            return false;
        // True means that goSkill was called with the weapon's name; what goSkill returned is not
        // looked at.
        goSkill(name, isMain, false);
        return true;
    }
}

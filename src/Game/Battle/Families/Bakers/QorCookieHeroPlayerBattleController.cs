using System.Collections;

namespace Vantoria.Game.Battle.Families.Bakers;

/// <summary>Crumb: While his crumbs lie on the stage, he strikes back for each friend that is hit. His attacks end on solid ground.</summary>
public partial class QorCookieHeroPlayerBattleController : QorHeroPlayerBattleController
{
    public SafeJump Home = new();

    /// <summary>Nothing harms him until he stands there.</summary>
    public bool mutekiUse = true;

    /// <summary>He strikes back.</summary>
    bool counterBool { get; set; }

    public override void GoTapSkill(int index)
    {
        if (!Begin(VadiroAttackType.TapSkill, index))
            return;
        base.GoTapSkill(index);
        Attack.Play(EndSafely());
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (!Begin(VadiroAttackType.NormalSkill, index))
            return;
        base.GoNormalSkill(index, isMain);
        Attack.Play(EndSafely());
    }

    /// <summary>A unit with his crumbs is about to be struck.</summary>
    /// <returns>The blow goes nowhere: only he himself is gone when it comes.</returns>
    public override bool NotifyCounterBuff(QorAddDamageData addDamage, QorBattleController2? bt)
    {
        var assailant = addDamage.TopAssailantBc.Alive();
        if (IsBuff(EffectGroups.Shields) != BuffType.None && !IsEnabledBehemothShield()
            || IsBuff(EffectGroups.Bonds) != BuffType.None
            || assailant != null && (assailant.myUnitType is not (UnitType.Enemy or UnitType.Supporter) || !assailant.IsRunning())
            || !IsRunning() || nowMode != CharaMode.Standby || isComeback)
        {
            return false;
        }
        if (!counterBool)
        {
            counterBool = true;
            Attack.Play(StrikeBack(assailant));
        }
        return bt == this;
    }

    /// <summary>The blow that struck a friend may reach him, too: that must not break off his answer.</summary>
    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        counterBool ? "" : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (!nowMode.IsBeaten())
            return;
        RemoveCounterBuff();
        Attack.End();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () =>
        {
            counterBool = false;
            SetMuteki(false);
        };
    }

    bool Begin(VadiroAttackType type, int index)
    {
        if (counterBool || isComeback)
            return false;
        Attack.End();
        StartVadiroAttack(type, index);
        (vadiroAttackType, vadiroAttackSkillIndex) = (type, index);
        return true;
    }

    IEnumerator EndSafely()
    {
        SetMuteki(mutekiUse);
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
        yield return Home.Leave(this);
    }

    IEnumerator StrikeBack(QorBattleController2? assailant)
    {
        var before = GetDirMode();
        ResetDirLockTime();
        SetDirMode(assailant == null ? DirMode.TargetEnemy : assailant.Transform.Position.Z < Transform.Position.Z ? DirMode.Left : DirMode.Right,
            true);
        if (assailant != null)
            SetEnemyTargetData(assailant.GetID());
        // Not of his last attack: there is none yet in a new wave, or after a crash.
        if (goSkill(ByLevel(otherSkillNames ?? [], skillLevel - 1), true, false)?.Get<QorSkill2>() is { } answer)
        {
            answer.SetSkillTargetId(GetEnemyTargetID());
            yield return EndSafely();
        }
        SetDirMode(before, false);
    }

    /// <summary>There is no wait for a unit that can't strike back.</summary>
    void RemoveCounterBuff()
    {
        foreach (var friend in Battle?.playerUnits ?? [])
        {
            if (friend.Alive()?.GetBuff(BuffType.CounterShield) is not { } crumbs || !crumbs.sourceCharaIDList.Remove(GetID()))
                continue;
            crumbs.repeatCount = crumbs.sourceCharaIDList.Count;
            if (crumbs.repeatCount > 0)
                continue;
            crumbs.ClearIdleSkill();
            friend.buffStatus.Remove(crumbs);
        }
    }
}

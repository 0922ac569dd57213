using System.Collections;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Papers around a unit. They tear one by one, and each one that tears reflects the hit. Does nothing before <see cref="Wrap"/>.</summary>
sealed class PaperRing : UnitPart
{
    /// <summary>Assumed for assailants whose defence is unknown.</summary>
    const float UnknownDefence = 1_000_000_000;

    QorOnmyoujiSystem2 papers = null!;
    [Passing]
    bool isFilled, isPassed, isSweet, isTearing, yieldsToSweets;

    public bool IsWrapped => papers != null;

    int Level => Unit is QorPlayerBattleController2 member ? member.skillLevel : QorDynamicStatusManager.Instance.Alive()?.SelectStageLV ?? 1;

    internal override string? DamageSkill =>
        IsWrapped && !isPassed && Unit.GetBuff(BuffType.SuperOnmyouji) != null && papers.buffDamageSkillName != ""
            ? papers.buffDamageSkillName : null;

    /// <param name="yieldsToSweets">A hit that a shield of sweets takes doesn't wear the papers.</param>
    public void Wrap(QorOnmyoujiSystem2 around, bool yieldsToSweets = false)
    {
        (papers, this.yieldsToSweets) = (around, yieldsToSweets);
        Unit.OnChangedCharaMode.Add(Fill);
        Unit.OnRecovery.Add(Recover);
    }

    internal override void HitBegins(in QorAddDamageData hit)
    {
        // These attacks ignore the papers.
        isPassed = hit.AttackFeature == AttackFeature.InvalidSuperOnmyouji;
        isSweet = yieldsToSweets && Unit.IsEnabledSweetsShield();
    }

    internal override void HitEnds(QorDamageData answer, in QorAddDamageData hit, bool isPercent)
    {
        if (!IsWrapped || isSweet || answer.NotifyBlockType is NotifyBlockType.Hit or NotifyBlockType.Dodge or NotifyBlockType.UnitFeature
            || Unit.GetBuff(BuffType.SuperOnmyouji) is not { } buff)
        {
            return;
        }
        var before = buff.repeatCount;
        papers.ofudaAddDamage(hit, Unit, Level, isPercent);
        if (buff.repeatCount < before)
        {
            isTearing = true;
            if (!hit.InvalidReflect)
                Unit.ReflectDamage(hit.TopAssailantBc, MathF.Floor(hit.Atk), true);
            if (Unit.GetBuff(BuffType.DamageReflect) != null)
                Unit.React(papers.reflectDamageSkillName, isMain: false);
            isTearing = false;
        }
        if (buff.repeatCount < 1)
            Unit.DeleteSkillBuff([BuffType.DamageReflect, BuffType.SuperOnmyouji], false);
        ShowWear();
    }

    /// <summary>Only a paper that tears reflects damage, and the assailant's defence reduces it.</summary>
    internal override bool Reflects(ref QorBattleController2? assailant, ref float damage)
    {
        if (!IsWrapped)
            return true;
        // Enemies would also throw back what passes their papers.
        if (!isTearing)
            return false;
        Unit.ValidateAssailantBC(ref assailant);
        if (!Unit.EnableReflectDamage(assailant))
            return false;
        var rate = Unit.GetDamageReflectRate(assailant);
        var strength = papers.ReflectPowerRate.ElementAtOrDefault(Level - 1) * rate * damage;
        var defence = assailant!.GetDefPower() is >= 0 and var known ? known : UnknownDefence;
        // The unit multiplies by its rate again.
        damage = strength > 0 ? strength * strength / (strength + defence) / Math.Max(rate, float.Epsilon) : 0;
        return damage > 0;
    }

    /// <summary>Starts an attack of the unit; when it is over, some papers are back.</summary>
    public void Attack(string? skill, bool isMain)
    {
        var attack = Unit.GoDirectSkill(skill, isMain, false).Alive()?.Get<QorSkill2>();
        Unit.StopRoutine(nameof(WrapAgain));
        Unit.StartRoutine(nameof(WrapAgain), WrapAgain(attack.Alive()?.endTime ?? 0));
    }

    void Fill(CharaMode left)
    {
        if (isFilled || Unit.nowMode != CharaMode.Enter)
            return;
        isFilled = true;
        papers.RestoreOfuda(Unit, Level);
        papers.RestartOfudaHp(Unit, Level);
    }

    void Recover(string key)
    {
        isFilled = true;
        ShowWear();
    }

    IEnumerator WrapAgain(float seconds)
    {
        yield return Unit.WaitForSeconds(seconds);
        if (Unit.IsRunning())
            papers.RestoreOfuda(Unit, papers.attackRestoreCount, Level);
    }

    void ShowWear()
    {
        var most = papers.ofudaMaxHitPoint.ElementAtOrDefault(Level - 1);
        var left = papers.ofudaNowHitPoint;
        if (Unit.Object.Active)
            Unit.StartRoutine(papers.ofudaHpAnimation(left <= most / 4 ? 2 : left <= most / 2 ? 1 : 0));
    }
}

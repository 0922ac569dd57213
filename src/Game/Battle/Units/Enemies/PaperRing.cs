using System.Collections;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Papers around an enemy. They tear one by one, and each one that tears throws the hit back.</summary>
sealed class PaperRing(QorBattleController2 owner, QorOnmyoujiSystem2 papers)
{
    /// <summary>Against units that no defence is known of.</summary>
    const float UnknownDefence = 1_000_000_000;

    bool isFilled, isPassed;

    static int StageLevel => QorDynamicStatusManager.Instance.Alive()?.SelectStageLV ?? 1;

    public void OnMode()
    {
        if (isFilled || owner.nowMode != CharaMode.Enter)
            return;
        isFilled = true;
        papers.RestoreOfuda(owner, StageLevel);
        papers.RestartOfudaHp(owner, StageLevel);
    }

    /// <summary>Some attacks go through them.</summary>
    public void Before(in QorAddDamageData hit) => isPassed = hit.AttackFeature == AttackFeature.InvalidSuperOnmyouji;

    public QorDamageData After(QorDamageData result, in QorAddDamageData hit, bool isPercent)
    {
        if (result.NotifyBlockType is NotifyBlockType.Hit or NotifyBlockType.Dodge or NotifyBlockType.UnitFeature
            || owner.GetBuff(BuffType.SuperOnmyouji) is not { } buff)
        {
            return result;
        }
        var before = buff.repeatCount;
        papers.ofudaAddDamage(hit, owner, StageLevel, isPercent);
        if (buff.repeatCount < before)
        {
            if (!hit.InvalidReflect)
                owner.ReflectDamage(hit.TopAssailantBc, MathF.Floor(hit.Atk), true);
            if (owner.GetBuff(BuffType.DamageReflect) != null)
                owner.GoDirectSkill(papers.reflectDamageSkillName, false, false);
        }
        if (buff.repeatCount < 1)
            owner.DeleteSkillBuff([BuffType.DamageReflect, BuffType.SuperOnmyouji], false);
        ShowWear();
        return result;
    }

    /// <summary>Null: as without papers.</summary>
    public string? DamageSkill() =>
        !isPassed && owner.GetBuff(BuffType.SuperOnmyouji) != null && papers.buffDamageSkillName != "" ? papers.buffDamageSkillName : null;

    /// <summary>What comes back of a hit on a paper; 0 for nothing.</summary>
    public float ThrownBack(ref QorBattleController2? assailant, float damage)
    {
        owner.ValidateAssailantBC(ref assailant);
        if (!owner.EnableReflectDamage(assailant))
            return 0;
        var rate = owner.GetDamageReflectRate(assailant);
        var strength = papers.ReflectPowerRate.ElementAtOrDefault(StageLevel - 1) * rate * damage;
        var defence = assailant!.GetDefPower() is >= 0 and var known ? known : UnknownDefence;
        // The enemy itself multiplies by its rate again.
        return strength > 0 ? strength * strength / (strength + defence) / Math.Max(rate, float.Epsilon) : 0;
    }

    public void Recovery(string key)
    {
        isFilled = true;
        papers.Recovery(key);
        ShowWear();
    }

    /// <summary>After its attack.</summary>
    public IEnumerator WrapAgain()
    {
        var patience = new Patience();
        while (owner.IsSkillInterval() && patience.With(owner))
            yield return null;
        if (owner.IsRunning())
            papers.RestoreOfuda(owner, papers.attackRestoreCount, StageLevel);
    }

    void ShowWear()
    {
        var most = papers.ofudaMaxHitPoint.ElementAtOrDefault(StageLevel - 1);
        var left = papers.ofudaNowHitPoint;
        if (owner.Object.Active)
            owner.StartRoutine(papers.ofudaHpAnimation(left <= most / 4 ? 2 : left <= most / 2 ? 1 : 0));
    }
}

using System.Collections;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Papers around a unit. They tear one by one, and each one that tears throws the hit back.</summary>
sealed class PaperRing : Component
{
    /// <summary>Against units that no defence is known of.</summary>
    const float UnknownDefence = 1_000_000_000;

    QorBattleController2 owner = null!;
    QorOnmyoujiSystem2 papers = null!;
    bool isFilled, isPassed;

    int Level => owner is QorPlayerBattleController2 member ? member.skillLevel : QorDynamicStatusManager.Instance.Alive()?.SelectStageLV ?? 1;

    public static PaperRing Around(QorBattleController2 owner, QorOnmyoujiSystem2 papers)
    {
        var ring = owner.Object.Add<PaperRing>();
        (ring.owner, ring.papers) = (owner, papers);
        owner.OnChangedCharaMode.Add(ring.Fill);
        owner.OnRecovery.Add(ring.Recover);
        return ring;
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
        papers.ofudaAddDamage(hit, owner, Level, isPercent);
        if (buff.repeatCount < before)
        {
            if (!hit.InvalidReflect)
                owner.ReflectDamage(hit.TopAssailantBc, MathF.Floor(hit.Atk), true);
            if (owner.GetBuff(BuffType.DamageReflect) != null)
                owner.React(papers.reflectDamageSkillName, isMain: false);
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
        var strength = papers.ReflectPowerRate.ElementAtOrDefault(Level - 1) * rate * damage;
        var defence = assailant!.GetDefPower() is >= 0 and var known ? known : UnknownDefence;
        // The enemy itself multiplies by its rate again.
        return strength > 0 ? strength * strength / (strength + defence) / Math.Max(rate, float.Epsilon) : 0;
    }

    /// <summary>When its attack is over, some papers are back.</summary>
    public void Attack(string? skill, bool isMain)
    {
        var attack = owner.GoDirectSkill(skill, isMain, false).Alive()?.Get<QorSkill2>();
        StopRoutine(nameof(WrapAgain));
        StartRoutine(nameof(WrapAgain), WrapAgain(attack.Alive()?.endTime ?? 0));
    }

    void Fill(CharaMode left)
    {
        if (isFilled || owner.nowMode != CharaMode.Enter)
            return;
        isFilled = true;
        papers.RestoreOfuda(owner, Level);
        papers.RestartOfudaHp(owner, Level);
    }

    void Recover(string key)
    {
        isFilled = true;
        ShowWear();
    }

    IEnumerator WrapAgain(float seconds)
    {
        yield return owner.WaitForSeconds(seconds);
        if (owner.IsRunning())
            papers.RestoreOfuda(owner, papers.attackRestoreCount, Level);
    }

    void ShowWear()
    {
        var most = papers.ofudaMaxHitPoint.ElementAtOrDefault(Level - 1);
        var left = papers.ofudaNowHitPoint;
        if (owner.Object.Active)
            StartRoutine(papers.ofudaHpAnimation(left <= most / 4 ? 2 : left <= most / 2 ? 1 : 0));
    }
}

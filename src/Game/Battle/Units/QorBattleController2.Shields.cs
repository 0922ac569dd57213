/*
 * Lowers or absorbs damage through barriers, shields and protection from the party. Gimmicks enter
 * and leave through the Add and Remove methods, which keep the barriers that Protect consults.
 * Protect passes the damage through each layer in turn, and the layers share Cut, which applies a
 * factor and keeps the result at 1 or more. The energy field and the Behemoth shield stand apart:
 * they live in buffs and count down by repeatCount.
 */
namespace Vantoria.Game.Battle.Units;

/// <summary>Barriers, shields and other protection that reduce or absorb a hit.</summary>
public partial class QorBattleController2
{
    /// <summary>Barriers around the unit.</summary>
    List<QorMagicBarrierGimmick> enterMagicBarriers = [];

    QorFairyBarrierGimmick? enterFairyBarrier;

    public void AddMagicBarrier(QorMagicBarrierGimmick? barrier)
    {
        // Keeps null and duplicates out, so that one Remove is enough to forget a barrier.
        if (barrier != null && !enterMagicBarriers.Contains(barrier))
            enterMagicBarriers.Add(barrier);
    }

    /// <summary>Forgets a barrier that the unit has left, or that is destroyed.</summary>
    public void RemoveMagicBarrier(QorMagicBarrierGimmick? barrier) => enterMagicBarriers.Remove(barrier!);

    /// <summary>Only the first barrier guards the unit.</summary>
    public void AddFairyBarrier(QorFairyBarrierGimmick? barrier) => enterFairyBarrier = enterFairyBarrier.Alive() ?? barrier;

    public void RemoveFairyBarrier(QorFairyBarrierGimmick? barrier)
    {
        // Leaving another fairy barrier must not take away the one that guards the unit.
        if (ReferenceEquals(enterFairyBarrier, barrier))
            enterFairyBarrier = null;
    }

    public bool IsInMagicBarrier() => enterMagicBarriers.Count > 0;

    /// <summary>The strongest.</summary>
    QorMagicBarrierGimmick? GetUseMagicBarrier()
    {
        QorMagicBarrierGimmick? strongest = null;
        foreach (var barrier in enterMagicBarriers)
        {
            // Rates are not added up, and on a tie the barrier entered first stays.
            if (strongest == null || barrier.damageCutRate > strongest.damageCutRate)
                strongest = barrier;
        }
        return strongest;
    }

    /// <summary>Percent.</summary>
    float MagicBarrierDamageCutRate() => GetUseMagicBarrier()?.damageCutRate ?? 0;

    /// <summary>
    /// The rate is a percentage taken off: 30 gives a factor of 0.7 and turns 200 into 140.
    /// </summary>
    float GetMagicBarrierDamage(float baseDamage, QorAddDamageData addDamageData) =>
        Cut(baseDamage, 1 - MagicBarrierDamageCutRate() / 100, addDamageData);

    /// <summary>
    /// Here damageReduction is the share that remains, not the share cut; without a living barrier
    /// it is 1.
    /// </summary>
    float GetFairyBarrierDamage(float baseDamage, QorAddDamageData addDamageData) =>
        Cut(baseDamage, enterFairyBarrier.Alive()?.damageReduction ?? 1, addDamageData);

    float GetCriticalDamageCut(float baseDamage, QorAddDamageData addDamageData)
    {
        if (addDamageData.CriticalData?.IsCriticalAttack() != true)
            return baseDamage;
        // Limits the field itself, not a copy. Above 100 the factor would turn negative; at
        // exactly 100 Cut still leaves 1.
        criticalDamageCutPowerRate = Math.Min(criticalDamageCutPowerRate, 100);
        return Cut(baseDamage, 1 - criticalDamageCutPowerRate / 100, addDamageData);
    }

    float GetRedRidingHoodProtectDamage(float baseDamage, float totalProtectEffectRate, QorAddDamageData addDamageData) =>
        Cut(baseDamage, 1 - totalProtectEffectRate, addDamageData);

    public bool IsEnabledBehemothShield() => GetBuff(BuffType.BehemothShield) is { repeatCount: > 0 };

    public virtual int GetOwnBehemothShield() => GetCharacterComponent<ShieldStackComponent>()?.Most ?? 0;

    /// <summary>Empty without such a shield.</summary>
    string? GetBehemothShieldSkillName()
    {
        if (GetBuff(BuffType.BehemothShield) is not { repeatCount: > 0 } shield)
            return "";
        // The last repeat means that this hit breaks the shield, so the breaking skill is named
        // before the count goes down.
        var breaks = shield.repeatCount == 1;
        if (BehemothShieldData.Alive() is { } own)
            return breaks ? own.m_BreakShieldSkillName : own.m_ShieldSkillName;
        return breaks ? shield.buffBreakSkillName : shield.buffDamageSkillName;
    }

    public virtual bool IsEnabledATField() => false;

    /// <summary>True when an energy field absorbs the hit. A hit stronger than the field wears it down.</summary>
    bool IsSuccessATFieldBuff(float damageValue, QorBattleController2? assailant)
    {
        // An ATField goes before an ATFieldEva. The latter gives no protection from an Eva unit
        // whose neutralizing is not disabled.
        if ((GetBuff(BuffType.ATField) ?? GetBuff(BuffType.ATFieldEva)) is not { repeatCount: > 0 } field
            || field.buffType == BuffType.ATFieldEva && assailant is QorEvaPlayerBattleController { disabledATFieldNeutralize: false })
        {
            return false;
        }

        // With a BuffValue of 500, a hit of 500 costs nothing and one of 501 costs a repeat. Both
        // are absorbed, even when the last repeat goes.
        var breaks = damageValue > field.BuffValue;
        if (breaks && --field.repeatCount <= 0)
        {
            // The idle skill is stopped while the field is still at hand, before it leaves the
            // list.
            field.StopIdleSkill();
            buffStatus.Remove(field);
        }
        if (ATFieldData.Alive() is { } own)
            goSkill(breaks ? own.m_BreakShieldSkillName : own.m_ShieldSkillName, own.m_IsShieldSkillMain, false);
        return true;
    }

    public virtual bool IsEnabledSweetsShield() => false;

    public virtual bool IsSuccessSweetsShield(float damageValue) => false;

    /// <summary>No protection takes a hit away altogether; of an instant death it leaves the least.</summary>
    static float Cut(float damage, float factor, in QorAddDamageData hit) =>
        damage == 0 ? 0 : hit.AttackFeature == AttackFeature.InstantDeath ? 1 : Math.Max(damage * factor, 1);

    /// <summary>Reduces damage by all that stands between a hit and the unit, from the outside to the inside.</summary>
    /// <param name="partyProtection">Share that a member of the party takes off; null where none can.</param>
    float Protect(float damage, float? partyProtection, in QorAddDamageData hit)
    {
        // Each layer works on what the one before left: 200 becomes 140 behind a 30 percent magic
        // barrier, 70 behind a fairy barrier of 0.5, and 56 with a party share of 0.2.
        if (IsInMagicBarrier())
            damage = GetMagicBarrierDamage(damage, hit);
        // The fairy barrier helps enemies only, and not against reflected damage, the unit's own
        // hits or an assailant who stands inside the barrier too.
        if (myUnitType == UnitType.Enemy && !hit.ReflectDamage && enterFairyBarrier.Alive() is { } fairy
            && !ReferenceEquals(hit.TopAssailantBc, this) && !fairy.IsInBattleController(hit.TopAssailantBc))
        {
            damage = GetFairyBarrierDamage(damage, hit);
        }
        if (isCriticalDamageCut)
            damage = GetCriticalDamageCut(damage, hit);
        return partyProtection is { } rate ? GetRedRidingHoodProtectDamage(damage, rate, hit) : damage;
    }

    float? RedRidingHoodProtection(in QorAddDamageData hit)
    {
        const int StageWithout = 3;
        var battle = QorBattleManager.Instance;
        // Null makes Protect skip this layer. A share of 0 does not: Cut still runs and lifts a
        // damage between 0 and 1 to 1.
        if (myUnitType != UnitType.Player || hit.PercentType != PercentDamageType.NotPercent
            || QorDataTableManager.Instance.GetIntFromLabel("stagedatas", battle.nowStageID, "suddenly_tecnical_flg") == StageWithout)
        {
            return null;
        }

        // One belongs to the party and one to a friend.
        QorDouwaRedRidingHoodPlayerBattleController? own = null, friend = null;
        foreach (var unit in battle.playerUnits)
        {
            if (unit.Alive() is QorDouwaRedRidingHoodPlayerBattleController { charaNpcFlag: false, charaJob: (int)Job.RedRidingHood } hood)
            {
                if (hood.IsFriend())
                    friend = hood;
                else
                    own = hood;
            }
        }
        // Both rates are percentages and add up: 10 and 15 give 0.25. A protector who is missing
        // or out of battle counts as 0.
        return (RateOf(own) + RateOf(friend)) * 0.01f;

        static float RateOf(QorDouwaRedRidingHoodPlayerBattleController? hood) =>
            hood != null && hood.IsBattle() ? hood.GetRedRidingHoodProtectEffectRate() : 0;
    }
}

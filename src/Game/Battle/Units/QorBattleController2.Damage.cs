using EffectTypes = Vantoria.Game.Data.BattleRecord.QorDeckEffectData.EffectTypes;

namespace Vantoria.Game.Battle.Units;

/// <summary>Calculates the damage of a hit: dodging, attack against defence, and all factors.</summary>
public partial class QorBattleController2
{
    /// <summary>A hit does up to this share more than attack leaves of defence.</summary>
    const float Spread = 0.0625f;

    /// <summary>A unit without any defence takes at most this share more.</summary>
    const float MostSoftness = 0.5f;

    /// <summary>Job whose hits find no weakness that an effect makes, but always do some damage.</summary>
    const int JobWithLeastDamage = 612;

    /// <summary>Invincible.</summary>
    internal bool mutekiFlag;

    public virtual QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        TellHitBegins(addDamageData);
        return TellHitEnds(TakeHit(addDamageData), addDamageData, isPercent: false);
    }

    QorDamageData TakeHit(QorAddDamageData hit)
    {
        if (IsRefused(hit, out var refusal))
            return refusal;
        if (hit.ReflectDamage)
            hit.UseBlock = false;
        if (hit.UseBlock && CheckBlock(GetDefBlockPower()))
            return Evade(NotifyBlockType.Dodge, hit);
        if (hit.UseBlock && hit.AtkHitRitu < Chance.Sure && Rand.Range(0, Chance.Sure) > hit.AtkHitRitu)
            return Evade(NotifyBlockType.Hit, hit);

        BreakAttributes(ref hit);
        TellDamageTriggers(hit);
        var (damage, attributeDamage, look) = WorkOut(ref hit);

        // A shield of sweets and an energy field take the hit themselves.
        var isNullified = IsMutekiBuff() && !IsEnabledSweetsShield() && !IsEnabledATField() && !IsEnabletSuperOnmyouji(hit);
        if (isNullified)
            damage = attributeDamage = 0;
        var allowReflect = hit.TopAssailantBc != null && !hit.ReflectDamage && !hit.InvalidReflect;
        var answer = execDamage(damage, attributeDamage, true, BuffType.None, allowReflect, look, hit, 0);
        if (!isNullified)
            return answer;
        QorBattleManager.Instance.ShowBlock(hit.Hitpos);
        return QorDamageData.Refused(NotifyBlockType.MutekiBuff);
    }

    public virtual void SetMuteki(bool sw) => mutekiFlag = sw;

    /// <summary>Whether the unit's blow on a weak point has left its enemy with a single hit point.</summary>
    public virtual void NotifyRuleBreaker(bool succeeded) { }

    public bool IsMuteki() => mutekiFlag;

    public virtual float GetUltimateAttackPower(AttributeType attr, QorBattleController2? targetBc, AttributeType targetAttr) => 1;

    /// <summary>Asked of the attacking unit.</summary>
    public virtual float AdjustWeakDamageRate(bool isWeakDamage, float weakDamageRate) =>
        isWeakDamage && QorBattleManager.Instance.Alive() is { } battle
            ? weakDamageRate * battle.GetDeckEffectRate(EffectTypes.WeakDamage, this) : weakDamageRate;

    /// <summary>The party's protection against strong enemies. Asked of the struck unit.</summary>
    public virtual float AdjustsPowerfulEnemyDamageReate(QorBattleController2? battleController, float Damage) =>
        PowerfulEnemyReduction(battleController) is > 0 and var rate && Damage != 0 ? Math.Max(Damage - rate * Damage, 1) : Damage;

    public virtual float AdjustsPowerfulEnemyAttributeDamageReate(QorBattleController2? battleController, float AttributeDamage) =>
        PowerfulEnemyReduction(battleController) is > 0 and var rate ? AttributeDamage - rate * AttributeDamage : AttributeDamage;

    /// <summary>True for the unit's own features, and for immunities through effects.</summary>
    public bool CheckFeature(UnitFeature feature) => feature switch
    {
        UnitFeature.None => true,
        UnitFeature.InvalidInstantDeath when GetInvalidInstantDeathBuff() is not null => true,
        UnitFeature.InvalidBadStatus when GetBuff(BuffType.InvalidBadStatus) is not null => true,
        _ => (unitFeature & feature) != 0,
    };

    bool CheckAttackFeature(AttackFeature attackFeature, AttackFeature checkAttackFeature) => (attackFeature & checkAttackFeature) != 0;

    /// <summary>An instant death that the unit is immune to.</summary>
    bool CheckBlockAttackFeature(AttackFeature attackFeature) =>
        CheckAttackFeature(attackFeature, AttackFeature.InstantDeath) && CheckFeature(UnitFeature.InvalidInstantDeath);

    bool CheckBlock(int blockRitu) => GetBuff(BuffType.AvoidanceUp) is not null || Chance.Happens(blockRitu);

    public bool CheckCritical(int criticalRitu, out float ciriticalPower)
    {
        var isCritical = Chance.Happens(criticalRitu);
        ciriticalPower = isCritical ? QorDynamicStatusManager.Instance.battleCriticalDamageRitu : 1;
        return isCritical;
    }

    public QorBuff2? GetInvalidInstantDeathBuff()
    {
        foreach (var buff in buffStatus)
        {
            if (buff.buffType is BuffType.InvalidBadStatus or BuffType.InvalidInstantDeath)
                return buff;
        }
        return null;
    }

    /// <summary>The hit goes through the protection that the unit has.</summary>
    bool IsEnabletSuperOnmyouji(QorAddDamageData addDamageData) =>
        addDamageData.AttackFeature == AttackFeature.InvalidSuperOnmyouji && GetBuff(BuffType.SuperOnmyouji) is not null;

    bool IsInvalidForceWeaknessBuff(QorBattleController2? battleController) =>
        battleController == null || battleController.charaJob == JobWithLeastDamage;

    /// <summary>Factor of a critical hit, for units that reduce those.</summary>
    public float GetReduceDamageRate(QorAddDamageData addDamageData) =>
        ReduceCriticalData.Alive() is { } own && addDamageData.TopAssailantBc.Alive() is { } assailant && !assailant.IsIgnoreReduceCritical()
            ? own.GetReduceRate(addDamageData.CriticalData)
            : 1;

    /// <summary>The unit's own critical hits are not reduced.</summary>
    protected virtual bool IsIgnoreReduceCritical() => ReduceCriticalData.Alive()?.ignoreReduceCritical == true;

    public bool IsReduceCritical() => ReduceCriticalData.Alive() is { reduceCriticalType: not QorReduceCriticalData.ReduceCriticalTypes.None };

    /// <summary>A hit wears the effect down.</summary>
    public void DamageSkillBuff(BuffType buffType)
    {
        var change = GetBuff(buffType) is { } buff ? WearDown(buff) : QorBuff2.BuffChangeState.None;
        NotifyChangeBuff(change is QorBuff2.BuffChangeState.End or QorBuff2.BuffChangeState.Break);
    }

    /// <summary>The damage of a hit that lands, and how much of it attributes make.</summary>
    (float Damage, float ByAttribute, QorBattleDamageGUI.AnimeType Look) WorkOut(ref QorAddDamageData hit)
    {
        var assailant = hit.TopAssailantBc.Alive();
        var critical = hit.CriticalData ??= QorCriticalData.Ordinary;
        var criticalFactor = critical.GetAttackUpPower();
        var reduceCriticalRate = GetReduceDamageRate(hit);
        var spread = Rand.Value * Spread;

        // Attributes count as defence, and only at the highest ranks also beside it.
        var ignoresDefence = IgnoresDefence(critical);
        var isColourless = HasNewAttribute(hit) || ignoresDefence && QorBattleManager.Instance.nowRankType != BattleRankType.Ultimate;
        var attributePoint = isColourless ? 0 : getAtkAttributePoint(hit.AtkAttribute, GetDefAttribute());
        var defence = ignoresDefence ? 0 : GetDefPower() * hit.ShareOfMoment;
        var power = LeftOfDefence(hit.Atk, defence, ignoresDefence ? 0 : hit.Atk * attributePoint * 0.01f);
        power = ChangeByEffects(hit.ReflectDamage ? power : power + (power * spread + 1), critical, defence);
        power = ReduceByBuff(Math.Max(power * reduceCriticalRate, 1));
        if (assailant != null)
            power = ReduceByAttribute(power, hit);

        hit.WeakRitu = WeakRateOf(hit, assailant);
        var forcedFactor = QorBattleManager.Instance.GetAssailantForcedAttributeRate(hit.AtkAttribute, GetDefAttribute(),
            GetBuff(BuffType.AttributeBreak) is not null, out var forcedPoint);
        var newFactor = NewAttributeFactor(hit, assailant, ref forcedFactor, ref forcedPoint, out var newPoint);
        var withoutAttributes = power * hit.WeakRitu * criticalFactor;
        var withoutNewAttribute = withoutAttributes * UltimateFactor(hit, assailant) * DeckFactor(hit, assailant) * forcedFactor;
        var damage = withoutNewAttribute * newFactor;

        // Reflected damage can't kill an undamaged unit.
        if (hit.ReflectDamage && damage > GetMaxHp() && GetHpPercent() >= 1)
            damage = GetMaxHp() - 1;
        var heartBreak = TakeHeartBreak(assailant);
        GoThroughRevivals(ref hit, assailant, isHeartBroken: heartBreak != null);
        var least = LeastDamage(hit, assailant, criticalFactor, heartBreak ?? 1);
        damage = Math.Max(damage * (heartBreak ?? 1), least);

        float? plain = newPoint != 0 ? withoutNewAttribute
            : forcedPoint != 0 ? withoutAttributes
            : attributePoint != 0 ? PlainPower(hit.Atk, defence, spread, reduceCriticalRate) * hit.WeakRitu * criticalFactor * CuteFactor(assailant)
            : null;
        var attributeDamage = plain is { } other ? damage - Math.Max(least, other) : 0;
        if (hit.BuffMetaData == BuffType.None)
        {
            damage = AdjustsPowerfulEnemyDamageReate(assailant, damage);
            attributeDamage = AdjustsPowerfulEnemyAttributeDamageReate(assailant, attributeDamage);
        }
        return (damage, attributeDamage, LookOf(attributePoint, forcedPoint, newPoint));
    }

    static bool IsStrong(QorCriticalData critical) => critical.type is QorCriticalData.Type.OverCritical or QorCriticalData.Type.SuperCritical;

    /// <summary>Attack power that is left after the defence; a defence below zero blocks all of it.</summary>
    static float LeftOfDefence(float attack, float defence, float ofAttribute) => defence < 0 ? 0 : Math.Max(attack - (defence + ofAttribute), 0);

    /// <summary>Damage without attributes.</summary>
    static float PlainPower(float attack, float defence, float spread, float reduceCriticalRate)
    {
        var power = LeftOfDefence(attack, defence, 0);
        return Math.Max((power + power * spread + 1) * reduceCriticalRate, 1);
    }

    static QorBattleDamageGUI.AnimeType LookOf(int attributePoint, int forcedPoint, int newPoint) =>
        attributePoint < 0 || forcedPoint > 0 || newPoint > 0 ? QorBattleDamageGUI.AnimeType.Good
        : attributePoint > 0 || forcedPoint < 0 || newPoint < 0 ? QorBattleDamageGUI.AnimeType.Bad
        : QorBattleDamageGUI.AnimeType.None;

    /// <summary>Hits of all kinds that do not reach the unit.</summary>
    protected bool IsRefused(in QorAddDamageData hit, out QorDamageData answer)
    {
        if (hit.TopAssailantBc.Alive() is { } assailant && QorBattleManager.Instance.IsInvalidatedDamageByAutoNPC(assailant))
        {
            NotifyInvalidatedDamageByWaitingAutoNPC(assailant);
            answer = QorDamageData.Refused(NotifyBlockType.InvalidatedDamageByAutoNPC);
            return true;
        }

        if (hpPower <= 0)
        {
            answer = QorDamageData.Refused(NotifyBlockType.AlreadyDied);
            return true;
        }

        if (!CheckBlockAttackFeature(hit.AttackFeature))
        {
            answer = default;
            return false;
        }

        if (hit.AttackFeature == AttackFeature.InstantDeath && GetInvalidInstantDeathBuff() is { } immunity)
            goSkill(immunity.buffInvalidSkillName, false, false);
        answer = Evade(NotifyBlockType.UnitFeature, hit);
        return true;
    }

    QorDamageData Evade(NotifyBlockType reason, in QorAddDamageData hit)
    {
        NotifyBlock(reason, hit.Hitpos);
        return QorDamageData.Refused(reason);
    }

    /// <summary>Members of the party that wait for any hit on an enemy.</summary>
    void TellDamageTriggers(in QorAddDamageData hit)
    {
        if (myUnitType != UnitType.Enemy)
            return;
        var party = QorBattleManager.Instance.playerUnits;
        for (var i = 0; i < party.Count; i++)
        {
            if (party[i].Alive() is { } unit && unit.GetBuff(BuffType.DamageTrigger) is not null)
                unit.NotifyDamageTriggerBuff(hit, this);
        }
    }

    bool IgnoresDefence(QorCriticalData critical) =>
        isZeroDef || critical.IsPenetrationAttack() && (IsStrong(critical) || !CheckFeature(UnitFeature.Chromium));

    float WeakRateOf(in QorAddDamageData hit, QorBattleController2? assailant)
    {
        var (isWeak, rate) = (hit.Weak, hit.WeakRitu);
        if (isWeak && GetBuff(BuffType.WeaknessDamageUp) is { } up)
            rate += up.buffValue;
        if (GetBuff(BuffType.ForceWeakness) is { } forced && !IsInvalidForceWeaknessBuff(assailant))
            (isWeak, rate) = (true, forced.BuffValue);
        return assailant.Alive()?.AdjustWeakDamageRate(isWeak, rate) ?? rate;
    }

    /// <summary>Factor of attributes at the ultimate rank, which follow the rules of its score.</summary>
    float UltimateFactor(in QorAddDamageData hit, QorBattleController2? assailant)
    {
        var battle = QorBattleManager.Instance;
        if (battle.nowRankType != BattleRankType.Ultimate || battle.IsForcedAttributeBattle()
            || battle.IsNewAttributeBattle() || HasNewAttribute(hit))
            return 1;
        if (assailant != null)
            return assailant.GetUltimateAttackPower(hit.AtkAttribute, this, GetDefAttribute());
        return GetBuff(BuffType.AttributeBreak) is null
            ? 1
            : QorDynamicStatusManager.Instance.BattleData.ultimateInfo.GetAttributeAttackPower(true, hit.AtkAttribute, GetDefAttribute(), true);
    }

    /// <summary>Factor from bonuses of the attacking party.</summary>
    float DeckFactor(in QorAddDamageData hit, QorBattleController2? assailant)
    {
        var battle = QorBattleManager.Instance;
        float factor = 1;
        var isOfNewAttribute = battle.IsNewAttributeBattle()
            && hit.NewAttributeData is { IsNewAttributeMulti: false } light && light.NewAttributeType != battle.NewAttributeTypeNone;
        if (!isOfNewAttribute && battle.IsAttributeBattle() && hit.AtkAttribute is not (AttributeType.None or AttributeType.Multi))
        {
            if (hit.AtkAttribute == GetBadAttribute())
                factor = battle.GetDeckEffectRate(EffectTypes.PositiveAttributeDamage, assailant);
            else if (hit.AtkAttribute == GetGoodAttribute())
                factor = battle.GetDeckEffectRate(EffectTypes.NegativeAttributeDamage, assailant);
        }
        return factor * CuteFactor(assailant);
    }

    float CuteFactor(QorBattleController2? assailant) =>
        CheckFeature(UnitFeature.Flying) ? 1 : QorBattleManager.Instance.GetDeckEffectRate(EffectTypes.CuteIsJustice, assailant);

    /// <summary>A hard shell lets next to nothing through; some effects make the unit softer.</summary>
    float ChangeByEffects(float power, QorCriticalData critical, float defence)
    {
        // Both sides have so little defence that nobody would notice when only some of that is gone,
        if (myUnitType is UnitType.Enemy or UnitType.Player)
            power *= 1 + Math.Min(1 - DefenceLeft(), MostSoftness);
        // or when a companion has more of it.
        if (myUnitType == UnitType.Player)
            power /= GetBuffDefencePowerUpRate();
        if (CheckFeature(UnitFeature.Chromium) && !IsStrong(critical))
            power = 1;
        if (defence < 1 && GetBuff(BuffType.PursuitUpDamage) is { } pursuit)
            power = Math.Max(power * (pursuit.PursuitUpDamageRate() + 1), 1);
        if (GetBuff(BuffType.Hypnosis) is { } hypnosis)
            power = Math.Max(power * (hypnosis.HypnosisDamageRate() + 1), 1);
        return power;
    }

    float ReduceByBuff(float damage) => GetBuff(BuffType.ReduceDamage) is { } buff ? Math.Max(damage * buff.GetReduceDamageRate(), 1) : damage;

    /// <summary>How many times as much a unit with a broken heart takes. The hit wears that effect down; null without it.</summary>
    float? TakeHeartBreak(QorBattleController2? assailant)
    {
        if (IsNip(assailant) || GetBuff(BuffType.HeartBreak) is not { } heartBreak)
            return null;
        var times = heartBreak.BuffValue;
        DamageSkillBuff(BuffType.HeartBreak);
        return times;
    }

    /// <summary>Pets are the first to strike in each turn, and do next to nothing: what waits for a blow waits for one of the party.</summary>
    protected static bool IsNip(QorBattleController2? assailant) => assailant.Alive()?.myUnitType == UnitType.Pet;

    static float LeastDamage(in QorAddDamageData hit, QorBattleController2? assailant, float criticalFactor, float heartBreak)
    {
        if (hit.OverwriteMinDamage is { } wanted)
            return Math.Max(wanted, 1);
        var least = Math.Max(heartBreak, 1);
        return assailant.Alive()?.charaJob == JobWithLeastDamage ? least * criticalFactor * 2 : least;
    }

    /// <summary>Some effects of both sides let the damage go on in the unit's next lives.</summary>
    void GoThroughRevivals(ref QorAddDamageData hit, QorBattleController2? assailant, bool isHeartBroken)
    {
        const int RevivalsOfHeartBreak = 2;
        if (isHeartBroken)
            GoThroughRevivals(ref hit, RevivalsOfHeartBreak);
        if (GetBuff(BuffType.ResurrectionPenetrate) is { } penetrate)
            GoThroughRevivals(ref hit, (int)penetrate.BuffValue);
        if (assailant.Alive()?.GetBuff(BuffType.PenetrateUp) is { } penetrateUp)
            GoThroughRevivals(ref hit, (int)penetrateUp.BuffValue);
        StopAtIronHeart(ref hit);
    }

    static void GoThroughRevivals(ref QorAddDamageData hit, int more)
    {
        hit.NonStopRevival = true;
        hit.NonStopRevivalLimitCount += more;
    }

    /// <summary>Limits a hit to the present life where an enemy's lives must be taken one by one.</summary>
    void StopAtIronHeart(ref QorAddDamageData hit)
    {
        if (!hit.NonStopRevival || GetReviveController() is not { isIronHeartEnemy: true } lives || lives.GetIronHeartAfter())
            return;

        var limit = lives.GetIronHeartNow() ? 0 : Math.Max(lives.GetLimitIronHeartStart(hit.NonStopRevivalLimitCount), 0);
        (hit.NonStopRevival, hit.NonStopRevivalLimitCount) = (limit > 0, limit);
    }

    float PowerfulEnemyReduction(QorBattleController2? assailant) =>
        assailant != null && assailant.IsBoss() && QorBattleManager.Instance.Alive() is { } battle
            ? battle.GetDeckEffectHighRate(EffectTypes.PowerfulEnemyDamageReduction, this) : 0;
}

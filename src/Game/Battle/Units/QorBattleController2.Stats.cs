namespace Vantoria.Game.Battle.Units;

/// <summary>A unit's strength, and its healing.</summary>
public partial class QorBattleController2
{
    const float friendHeroConnectAtkPowerRate = 3;
    const float nofriendHeroConnectAtkPowerRate = 1.5f;

    public void SetStatus(int setLevel, float setHp, float setAtk, float setDef, float partsHp1, float partsHp2, float partsHp3) =>
        SetStatus(setLevel, setHp, setAtk, setDef, partsHp1, partsHp2, partsHp3, 0);

    /// <param name="reflectValue">For units that reflect damage.</param>
    public virtual void SetStatus(int setLevel, float setHp, float setAtk, float setDef, float partsHp1, float partsHp2,
        float partsHp3, int reflectValue)
    {
        level = setLevel;
        hpMaxPower = setHp;
        hpPower = isHPOverwritten ? overwriteHP : setHp;
        atkPower = setAtk;
        defPower = setDef;
        SetHp(partsStatus1, partsHp1);
        SetHp(partsStatus2, partsHp2);
        SetHp(partsStatus3, partsHp3);

        static void SetHp(QorPartsStatusData2? parts, float hp)
        {
            if (parts is not null)
                parts.hpMaxPower = parts.hpPower = hp;
        }
    }

    /// <summary>The next status begins with these hit points.</summary>
    public void OverwriteNowHP(float nowHP)
    {
        if (nowHP >= 0)
            (overwriteHP, isHPOverwritten) = (nowHP, true);
    }

    /// <param name="reduceReflectDamage">In parts of 10000.</param>
    public void SetBuff(int hpBuff, int atkBuff, int defBuff, int reduceReflectDamage)
    {
        bonuses = bonuses with { Clothes = new(hpBuff, atkBuff, defBuff) };
        hpPower = hpMaxPower + hpBuff;
        mReduceReflectDamageValue = reduceReflectDamage >= Chance.Sure ? 0 : 1 - reduceReflectDamage / (float)Chance.Sure;
    }

    /// <param name="reduceReflectDamage">A factor.</param>
    public void CopyBuff(float hpBuff, float atkBuff, float defBuff, float reduceReflectDamage)
    {
        bonuses = bonuses with { Clothes = new(hpBuff, atkBuff, defBuff) };
        mReduceReflectDamageValue = reduceReflectDamage;
        if (hpBuff > 0)
            hpPower = hpMaxPower + hpBuff;
    }

    /// <summary>The unit gains, or loses, as many hit points as its maximum does.</summary>
    public void SetPowerUp(float hpPow, float atkPow, float defPow)
    {
        var before = GetMaxHp();
        bonuses = bonuses with { Growth = new(hpPow, atkPow, defPow) };
        var now = GetMaxHp();
        hpPower = Math.Max(Math.Min(hpPower + now - before, now), 0);
    }

    public void SetLeaderSkillBuff(float atk, float hp) => bonuses = bonuses with { LeaderSkill = new(hp, atk) };

    /// <summary>Raises the hit points to the new maximum; must be called only once.</summary>
    public void SetLeaderSkillBuff() => hpPower *= bonuses.LeaderSkill.Hp;

    public void SetFriendBonusBuff(float atk, float hp) => bonuses = bonuses with { FriendBonus = new(hp, atk) };

    /// <summary>Raises the hit points to the new maximum; must be called only once.</summary>
    public void SetFriendBonusBuff() => hpPower *= bonuses.FriendBonus.Hp;

    /// <summary>The hit points grow with their maximum.</summary>
    internal void SetDeckEffect(float hp)
    {
        hpPower *= hp / bonuses.PartyHp;
        bonuses = bonuses with { PartyHp = hp };
    }

    public virtual float GetAtkPower()
    {
        var power = atkPower;
        if (changedState && changeType is ChangeStateType.AttackUp or ChangeStateType.AttackUpAll)
            power *= changeValue * 0.01f;
        var oneMore = CheckFeature(UnitFeature.OneMoreAttack) ? QorBattleManager.Instance.oneMoreAttackPowerRate : 1;
        return (power * GetBuffAttackPowerUpRate() + bonuses.Clothes.Attack) * GetatkPowerUp()
            * Left(GetBuffAtkDownRate() + GetBuffAtkDownOneTurnRate() + GetBuffAtkDownUnlimitOneTurnRate())
            * oneMore * bonuses.LeaderSkill.Attack * bonuses.FriendBonus.Attack * GetComponentAttackRate();
    }

    public float GetDefPower()
    {
        // A defence below zero marks a unit that takes almost no damage; effects don't change that.
        if (defPower < 0)
            return defPower;

        var power = defPower + bonuses.Clothes.Defence;
        if (changedState && changeType is ChangeStateType.DefUp or ChangeStateType.DefUpAll)
            power = defPower * changeValue * 0.01f + bonuses.Clothes.Defence;
        foreach (var buff in buffStatus)
            power += buff.GetDefPower();
        return power * bonuses.Growth.Defence * DefenceLeft() * GetBuffDefencePowerUpRate();
    }

    /// <summary>Share that effects have left of the defence.</summary>
    float DefenceLeft() =>
        Left(GetBuffDefDownRate() + GetBuffDefDownOneTurnRate() + GetBuffPursuitZeroDefenceRate() + GetBuffDefDownUnlimitOneTurnRate()) * LeftByFaint();

    public float GetMaxHp() => bonuses.MaxHpOf(hpMaxPower);

    /// <summary>0 to 1.</summary>
    public float GetHpPercent()
    {
        // Effects that raise the most hit points round: without this nobody would count as unhurt after them.
        const float whole = .999999f;
        return GetMaxHp() is > 0 and var max ? hpPower / max is var share && share >= whole ? 1 : share : 0;
    }

    /// <summary>True when the unit has so few hit points that it changes its state.</summary>
    public bool IsChangeState()
    {
        if (changeType != ChangeStateType.None && changePoint >= 1)
        {
            var share = GetReviveController()?.GetHpPercentIncludedRevival(this) ?? GetHpPercent();
            changedState = hpPower > 0 && MathF.Floor(share * 100) < changePoint;
        }
        return changedState;
    }

    public float GetatkPowerUp() => bonuses.Growth.Attack * GetDressDonutPowerUpRate();

    public virtual float GetHeroConnectAtkUpRate() => !isHeroConnectOn || charaNpcFlag || !IsPlayer() ? 1
        : QorBattleManager.Instance.GetFriendBattleController() != null ? friendHeroConnectAtkPowerRate
        : nofriendHeroConnectAtkPowerRate;

    public virtual float GetDressDonutPowerUpRate() => 1;

    public virtual float GetAtkHitPower() => GetBuff(BuffType.Darkness) is { } darkness ? hitRituPower * darkness.BuffValue : hitRituPower;

    /// <summary>Hit rate, of 10000.</summary>
    public virtual int GetAtkHitRitu() => (int)(GetAtkHitPower() * Chance.Sure);

    float GetBuffAttackPowerUpRate()
    {
        float rate = 1;
        foreach (var buff in buffStatus)
            rate *= buff.GetAtkUpPower();
        return rate;
    }

    float GetBuffDefencePowerUpRate()
    {
        float rate = 1;
        foreach (var buff in buffStatus)
            rate *= buff.GetDefUpPower();
        return rate;
    }

    int GetBuffAtkDownRate() => (int)(GetBuff(BuffType.AttackDown)?.GetAtkDownRate() ?? 0);

    int GetBuffAtkDownOneTurnRate() => (int)(GetBuff(BuffType.AttackDownOneTurn)?.GetAtkDownOneTurnRate() ?? 0);

    int GetBuffAtkDownUnlimitOneTurnRate() => (int)(GetBuff(BuffType.AttackDownUnlimitOneTurn)?.GetAtkDownUnlimitOneTurnRate() ?? 0);

    int GetBuffDefDownRate() => (int)(GetBuff(BuffType.DefenceDown)?.GetDefDownRate() ?? 0);

    int GetBuffDefDownOneTurnRate() => (int)(GetBuff(BuffType.DefenceDownOneTurn)?.GetDefDownOneTurnRate() ?? 0);

    public int GetBuffPursuitZeroDefenceRate() => (int)(GetBuff(BuffType.PursuitZeroDefence)?.GetBuffPursuitZeroDefenceRate() ?? 0);

    int GetBuffDefDownUnlimitOneTurnRate() => (int)(GetBuff(BuffType.DefenceDownUnlimitOneTurn)?.GetDefDownUnlimitOneTurnRate() ?? 0);

    public float GetHpBuffPower() => bonuses.Clothes.Hp;

    public float GetatkBuffPower() => bonuses.Clothes.Attack;

    public float GetDefBuffPower() => bonuses.Clothes.Defence;

    public float GetReduceReflectDamageValue() => mReduceReflectDamageValue;

    public float GetAtkFriendBonusBuffPower() => bonuses.FriendBonus.Attack;

    public float GetHpFriendBonusBuffPower() => bonuses.FriendBonus.Hp;

    /// <param name="recoveryRitu">Share of all hit points.</param>
    public virtual void HpRecovery(int useid, float recoveryRitu, Vector3 hitpos, QorCriticalData? criticalData)
    {
        if (hpPower <= 0 || IsCalled())
            return;
        NotifyRecoveryHP(useid, Heal(GetMaxHp() * recoveryRitu, hitpos, criticalData));
    }

    /// <summary>A unit that is being brought back takes this kind of healing too.</summary>
    public virtual void HpRecoveryValue(int useid, float recoveryValue, Vector3 hitpos, QorCriticalData? criticalData)
    {
        if (hpPower <= 0 && nowMode != CharaMode.Resurrection || IsCalled())
            return;
        Heal(recoveryValue, hitpos, criticalData);
        NotifyRecoveryHP(useid, recoveryValue);
    }

    /// <summary>Called by the princess for one attack: it belongs to no party, in its ball or out of it.</summary>
    internal bool IsCalled() => IsPrincessOrderUnit() || IsPrincessOrderUnitBall();

    public bool IsPrincessOrderUnit() => ModelName() is QorPrincessBattleController2.PlayerPrincessOrderUnitAvatarName
        or QorPrincessBattleController2.FriendPrincessOrderUnitAvatarName;

    public bool IsPrincessOrderUnitBall() =>
        ModelName() is QorPrincessBattleController2.PlayerPrincessOrderUnitBallAvatarName
            or QorPrincessBattleController2.FriendPrincessOrderUnitBallAvatarName;

    /// <summary>Remaining share after a loss in percent.</summary>
    static float Left(int percent) => Math.Max(1 - percent * 0.01f, 0);

    string? ModelName() => myAvatar.Alive()?.Object.Name;

    /// <summary>The defence is reduced by the first unit that caused the faint and can still be a target.</summary>
    float LeftByFaint()
    {
        if (GetBuff(BuffType.Faint) is not { } faint)
            return 1;
        foreach (var id in faint.sourceCharaIDList)
        {
            if (QorBattleManager.Instance.IsSearchedTargetUnitId(id) && UnitOf(id) is { } source)
                return Math.Clamp(1 - source.faintDefenseRate / (float)Chance.Sure, 0, 1);
        }
        return 1;
    }

    float Heal(float amount, Vector3 hitpos, QorCriticalData? criticalData)
    {
        var max = GetMaxHp();
        var healed = Math.Max((criticalData?.GetAttackUpPower() ?? 1) * amount, 0);
        var gained = Math.Min(max - hpPower, healed);
        hpPower = Math.Min(hpPower + healed, max);
        QorBattleManager.Instance.NotifyRecovery(this, healed, gained, hitpos, criticalData);
        return healed;
    }
}

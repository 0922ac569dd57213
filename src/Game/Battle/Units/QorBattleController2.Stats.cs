namespace Vantoria.Game.Battle.Units;

/// <summary>How strong a unit is, and what heals it.</summary>
public partial class QorBattleController2
{
    const float friendHeroConnectAtkPowerRate = 3;
    const float nofriendHeroConnectAtkPowerRate = 1.5f;

    public void SetStatus(int setLevel, float setHp, float setAtk, float setDef, float partsHp1, float partsHp2, float partsHp3) =>
        SetStatus(setLevel, setHp, setAtk, setDef, partsHp1, partsHp2, partsHp3, 0);

    public virtual void SetStatus(int setLevel, float setHp, float setAtk, float setDef, float partsHp1, float partsHp2, float partsHp3,
        int reflectValue) => throw new NotImplementedException();

    public void OverwriteNowHP(float nowHP) => throw new NotImplementedException();

    public void SetBuff(int hpBuff, int atkBuff, int defBuff, int reduceReflectDamage) => throw new NotImplementedException();

    public void CopyBuff(float hpBuff, float atkBuff, float defBuff, float reduceReflectDamage)
    {
        (hpBuffPower, atkBuffPower, defBuffPower, mReduceReflectDamageValue) = (hpBuff, atkBuff, defBuff, reduceReflectDamage);
        if (hpBuff > 0)
            hpPower = hpMaxPower + hpBuff;
    }

    public void SetPowerUp(float hpPow, float atkPow, float defPow) => throw new NotImplementedException();

    public void SetLeaderSkillBuff(float atk, float hp) => throw new NotImplementedException();

    public void SetLeaderSkillBuff() => throw new NotImplementedException();

    public void SetFriendBonusBuff(float atk, float hp) => throw new NotImplementedException();

    public void SetFriendBonusBuff() => throw new NotImplementedException();

    public virtual float GetAtkPower() => throw new NotImplementedException();

    public float GetDefPower() => throw new NotImplementedException();

    public float GetMaxHp() => throw new NotImplementedException();

    public float GetHpPercent() => throw new NotImplementedException();

    public bool IsChangeState() => throw new NotImplementedException();

    public float GetatkPowerUp() => throw new NotImplementedException();

    public virtual float GetHeroConnectAtkUpRate() => throw new NotImplementedException();

    public virtual float GetDressDonutPowerUpRate() => 1;

    public virtual float GetAtkHitPower() => throw new NotImplementedException();

    /// <summary>Of 10000.</summary>
    public virtual int GetAtkHitRitu() => (int)(GetAtkHitPower() * 10000);

    public float GetBuffAttackPowerUpRate() => throw new NotImplementedException();

    public float GetBuffDefencePowerUpRate() => throw new NotImplementedException();

    public int GetBuffAtkDownRate() => throw new NotImplementedException();

    public int GetBuffAtkDownOneTurnRate() => throw new NotImplementedException();

    public int GetBuffAtkDownUnlimitOneTurnRate() => throw new NotImplementedException();

    public int GetBuffDefDownRate() => throw new NotImplementedException();

    public int GetBuffDefDownOneTurnRate() => throw new NotImplementedException();

    public int GetBuffPursuitZeroDefenceRate() => throw new NotImplementedException();

    public int GetBuffDefDownUnlimitOneTurnRate() => throw new NotImplementedException();

    public float GetHpBuffPower() => hpBuffPower;

    public float GetatkBuffPower() => atkBuffPower;

    public float GetDefBuffPower() => defBuffPower;

    public float GetReduceReflectDamageValue() => mReduceReflectDamageValue;

    public float GetAtkFriendBonusBuffPower() => atkFriendBonusBuffPower;

    public float GetHpFriendBonusBuffPower() => hpFriendBonusBuffPower;

    public virtual void HpRecovery(int useid, float recoveryRitu, Vector3 hitpos, QorCriticalData? criticalData) => throw new NotImplementedException();

    public virtual void HpRecoveryValue(int useid, float recoveryValue, Vector3 hitpos, QorCriticalData? criticalData) =>
        throw new NotImplementedException();

    public bool IsPrincessOrderUnit() => throw new NotImplementedException();

    public bool IsPrincessOrderUnitBall() => throw new NotImplementedException();
}

namespace Vantoria.Game.Battle.Units;

/// <summary>Good and bad effects that lie on a unit for some turns.</summary>
public partial class QorBattleController2
{
    public void SetSkillBuff(BuffType buffType, QorBuff2.RestTurnTypes restTurnType, int buffCount, float buffPower, int buffLevel,
        string? buffIdleSkillName, string? buffInvalidSkillName, string? buffBreakSkillName, string? buffDamageSkillName, string? buffAttackSkillName,
        string? buffTurnEndSkillName, int sourceID, AttributeType attribute, NewAttributeType newAttribute) => throw new NotImplementedException();

    /// <summary>Whether the unit takes effects of this type.</summary>
    public virtual bool CheckAddBuff(BuffType bufftype) => true;

    public NotifyBlockType CheckBlockBuff(BuffType buffType) => throw new NotImplementedException();

    public bool CheckBadStatusBlock(BuffType buffType) => throw new NotImplementedException();

    /// <summary>The first that is active.</summary>
    public virtual BuffType IsBuff(BuffType[] buffTypes) => throw new NotImplementedException();

    public QorBuff2? GetBuff(BuffType buffType) => throw new NotImplementedException();

    public bool GetBuffLevel(BuffType buffType, out int level) => throw new NotImplementedException();

    public bool GetBuffValue(BuffType buffType, out float value) => throw new NotImplementedException();

    public bool GetBuffCount(BuffType buffType, out int count) => throw new NotImplementedException();

    public bool IsBuff2ndAttack() => throw new NotImplementedException();

    public BuffType CheckColorBuff() => throw new NotImplementedException();

    public bool IsMutekiBuff() => throw new NotImplementedException();

    public bool IsNotActionDeBuff() => throw new NotImplementedException();

    public float GetResistBuffRate(BuffType buffType) => throw new NotImplementedException();

    public virtual bool CheckOneMoreAttack() => throw new NotImplementedException();

    public void GroupTurnEndAllSkillBuff() => throw new NotImplementedException();

    public virtual void DecrementAllSkillBuff() => throw new NotImplementedException();

    public void GroupTurnEndDeadSkillBuff() => throw new NotImplementedException();

    public virtual void DecrementDeadSkillBuff() => throw new NotImplementedException();

    public void DecrementBuffWhenAttack() => throw new NotImplementedException();

    public void DecrementBuffWhenShot() => throw new NotImplementedException();

    public bool DeleteSkillBuff(QorBuff2? buff, bool isShow) => throw new NotImplementedException();

    public bool DeleteSkillBuff(BuffType buffType, bool isShow) => throw new NotImplementedException();

    public virtual bool DeleteSkillBuff(BuffType[] buffTypes, bool isShow) => throw new NotImplementedException();

    public void ResetSkillBuffAtContinue() => throw new NotImplementedException();

    public void AbsoluteResetAllSkillBuff() => throw new NotImplementedException();

    public void CopySkillBuff(QorBattleController2? bc, bool startBuffSkill) => throw new NotImplementedException();

    public void RestartSkillBuff(bool instant) => throw new NotImplementedException();

    /// <summary>The effects that show buffs while the unit waits.</summary>
    public void RestartSkillBuffIdle() { }

    public void RestartSkillBuffReStart() => throw new NotImplementedException();

    public void StopSkillBuffIdle() { }

    public void DebugDispSkillBuff() { }
}

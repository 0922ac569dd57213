namespace Vantoria.Game.Battle.Units;

// How an effect comes to a unit, and how further ones of its type are merged into it.
public partial class QorBuff2
{
    public void CreateBuff(BuffType btype, RestTurnTypes restTurnType, int count, float buffPower, int level, string? idleSkillName, string? runSkillName,
        string? breakSkillName, string? damageSkillName, string? attackSkillName, string? turnEndSkillName, QorSkillManager2? sm, int sourceID,
        AttributeType attribute, NewAttributeType newAttribute) => throw new NotImplementedException();

    /// <summary>Merges a new effect into this one; false when it is of another type.</summary>
    public bool CheckRepeat(BuffType btype, RestTurnTypes restTurnType, int count, float buffPower, int level, QorSkillManager2? sm, int sourceID,
        AttributeType attribute, NewAttributeType newAttribute, string? idleSkillAssetName, string? turnEndSkillAssetName) => throw new NotImplementedException();

    public int GetAdjustmentRestTurn(BuffType buffType, RestTurnTypes restTurnType, float buffValue) => throw new NotImplementedException();

    public void CopyBuff(QorBuff2 copybuff, bool startBuffSkill, QorSkillManager2? sm) => throw new NotImplementedException();

    public void SetInitReduceAttributeValue(float value, AttributeType attribute, NewAttributeType newAttribute) => throw new NotImplementedException();

    public string? GetUniqueIdleEffectSkillName(string? idleSkillName) => throw new NotImplementedException();

    public void Resume(string key) => throw new NotImplementedException();

    public void Recovery(string key) => throw new NotImplementedException();
}

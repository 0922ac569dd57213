namespace Vantoria.Game.Battle.Units.Effects;

// How an effect comes to a unit, and how further ones of its type are merged into it.
public partial class QorBuff2
{
    public void CreateBuff(BuffType btype, RestTurnTypes restTurnType, int count, float buffPower, int level,
        string? idleSkillName, string? runSkillName,
        string? breakSkillName, string? damageSkillName, string? attackSkillName, string? turnEndSkillName, QorSkillManager2? sm, int sourceID,
        AttributeType attribute, NewAttributeType newAttribute)
    {
        buffType = btype;
        priority = Data.prioritys;
        buffValue = buffPower;
        this.restTurnType = restTurnType;
        restTurn = GetAdjustmentRestTurn(btype, restTurnType, GetBuffValue());
        repeatCount = count;
        buffLevel = level;
        buffIdleSkillAssetName = GetUniqueIdleEffectSkillName(idleSkillName);
        buffInvalidSkillName = runSkillName;
        buffBreakSkillName = breakSkillName;
        buffDamageSkillName = damageSkillName;
        buffAttackSkillName = attackSkillName;
        buffTurnEndSkillName = turnEndSkillName;
        sourceCharaIDList.Add(sourceID);
        buffAttribute = attribute;
        buffNewAttribute = newAttribute;
        GoIdleSkill(sm);
    }

    /// <summary>Merges a new effect into this one; false when it is of another type.</summary>
    public bool CheckRepeat(BuffType btype, RestTurnTypes restTurnType, int count, float buffPower, int level, QorSkillManager2? sm, int sourceID,
        AttributeType attribute, NewAttributeType newAttribute, string? idleSkillAssetName, string? turnEndSkillAssetName)
    {
        if (buffType != btype)
            return false;

        repeatCount = Math.Min(Data.maxRepeats, repeatCount + RepeatsFrom(sourceID, count));
        var turns = GetAdjustmentRestTurn(btype, restTurnType, buffPower);
        restTurn = (TurnStacking)Data.restTurnsType switch
        {
            TurnStacking.Replace => turns,
            TurnStacking.Add => restTurn + turns,
            _ => restTurn,
        };
        // As with a new one, what is left of this turn does not count. A bad one still does, or it could hold a friend for good.
        if (Data is { restTurnsType: (int)TurnStacking.Replace, buffFeature: > 0 })
            decrementTurn = 0;
        var raised = MergeValue(buffPower);
        SetInitReduceAttributeValue(buffPower, attribute, newAttribute);
        if (Data.buffValueMaxLmit > 0)
            SetBuffValue(Math.Min(GetBuffValue(), Data.buffValueMaxLmit));

        switch (buffType)
        {
            case BuffType.AccumAttackUp or BuffType.AccumDefenceUp:
                buffLevel = Math.Max(buffLevel, level);
                break;
            case BuffType.ResurrectionPenetrate:
                buffIdleSkillAssetName = GetUniqueIdleEffectSkillName(idleSkillAssetName);
                ReStartIdleSkill(sm);
                break;
            case BuffType.IronHeartDamage:
                if (raised)
                    buffTurnEndSkillName = turnEndSkillAssetName;
                break;
            default:
                buffLevel = level;
                break;
        }
        return true;
    }

    int GetAdjustmentRestTurn(BuffType buffType, RestTurnTypes restTurnType, float buffValue) =>
        restTurnType == RestTurnTypes.OverwrittenWithBuffPower ? (int)buffValue : DataOf(buffType).restTurns;

    /// <summary>For another form of the same unit. Whoever gave the effect also answers for that one.</summary>
    public void CopyBuff(QorBuff2 copybuff, bool startBuffSkill, QorSkillManager2? sm)
    {
        buffType = copybuff.buffType;
        priority = copybuff.priority;
        restTurn = copybuff.restTurn;
        decrementTurn = copybuff.decrementTurn;
        repeatCount = copybuff.repeatCount;
        buffValue = copybuff.buffValue;
        buffLevel = copybuff.buffLevel;
        buffIdleSkillAssetName = copybuff.buffIdleSkillAssetName;
        buffInvalidSkillName = copybuff.buffInvalidSkillName;
        buffBreakSkillName = copybuff.buffBreakSkillName;
        buffDamageSkillName = copybuff.buffDamageSkillName;
        buffAttackSkillName = copybuff.buffAttackSkillName;
        buffTurnEndSkillName = copybuff.buffTurnEndSkillName;
        buffAttribute = copybuff.buffAttribute;
        buffNewAttribute = copybuff.buffNewAttribute;
        sourceCharaIDList.AddRange(copybuff.sourceCharaIDList);
        if (startBuffSkill)
            GoIdleSkill(sm);
    }

    /// <summary>A protection against one attribute turns to another one with the strength given for that.</summary>
    void SetInitReduceAttributeValue(float value, AttributeType attribute, NewAttributeType newAttribute)
    {
        if (buffType != BuffType.ReduceAttribute)
            return;

        if (attribute != AttributeType.None && attribute != buffAttribute)
            (buffValue, buffAttribute, buffNewAttribute) = (value, attribute, NewAttributeType.None);
        if (newAttribute != NewAttributeType.None && newAttribute != buffNewAttribute)
            (buffValue, buffAttribute, buffNewAttribute) = (value, AttributeType.None, newAttribute);
    }

    /// <summary>The effect of attacks that go on after a revival shows its strength by its colour.</summary>
    string? GetUniqueIdleEffectSkillName(string? idleSkillName)
    {
        const int RP_BuffIdleLowValue = 2;
        const int RP_BuffIdleHighValue = 4;
        return buffType != BuffType.ResurrectionPenetrate ? idleSkillName : idleSkillName + (int)buffValue switch
        {
            <= RP_BuffIdleLowValue => "Blue",
            <= RP_BuffIdleHighValue => "Yellow",
            _ => "Red",
        };
    }

    /// <summary>A unit that may give only so many repeats fills them up when it gives the effect again.</summary>
    int RepeatsFrom(int source, int count)
    {
        var limit = Data.maxRepeatsPerHead;
        if (limit <= 0)
            return count;
        if (sourceCharaIDList.Contains(source))
            return Math.Max(limit - count, 0);

        sourceCharaIDList.Add(source);
        return Math.Min(count, limit);
    }

    /// <summary>True when a stronger effect has replaced a weaker one.</summary>
    bool MergeValue(float power)
    {
        var now = GetBuffValue();
        switch ((ValueStacking)Data.buffValueTypes)
        {
            case ValueStacking.Replace:
                SetBuffValue(power);
                break;
            case ValueStacking.Add:
                SetBuffValue(now + power);
                break;
            case ValueStacking.Multiply:
                SetBuffValue(now * power);
                break;
            case ValueStacking.Highest when power > now:
                SetBuffValue(power);
                return true;
            case ValueStacking.Lowest when power < now:
                SetBuffValue(power);
                break;
        }
        return false;
    }
}

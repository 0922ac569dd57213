namespace Vantoria.Game.Battle.Units;

/// <summary>Advantages and disadvantages of attributes in the damage of a hit.</summary>
public partial class QorBattleController2
{
    /// <summary>The attribute that beats the unit's.</summary>
    public AttributeType GetBadAttribute() => QorBattleManager.Instance == null ? AttributeType.None : attributeType switch
    {
        AttributeType.Goo => AttributeType.Par,
        AttributeType.Choki => AttributeType.Goo,
        AttributeType.Par => AttributeType.Choki,
        _ => AttributeType.None,
    };

    /// <summary>The attribute that the unit's beats.</summary>
    public AttributeType GetGoodAttribute() => QorBattleManager.Instance == null ? AttributeType.None : Beaten(attributeType);

    /// <summary>Percent of the attack that defence gains by the attributes; less than 0 for a strong attack.</summary>
    int getAtkAttributePoint(AttributeType atk, AttributeType def)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle || battle.IsForcedAttributeBattle() || !battle.IsAttributeBattle())
            return 0;
        // A broken colour that is washed out, too, leaves none that beats it: the attack is strong all the same.
        if (atk is AttributeType.None or AttributeType.Multi)
            return GetBuff(BuffType.AttributeBreak) is not null ? battle.AttributeGoodPoint : 0;
        if (def is AttributeType.None or AttributeType.Multi)
            return 0;
        return Beaten(atk) == def ? battle.AttributeGoodPoint : Beaten(def) == atk ? battle.AttributeBadPoint : 0;
    }

    /// <summary>Makes light and dark hits strong against any attribute.</summary>
    void SetBadNewAttribute(QorNewAttributeData? newAttributeData)
    {
        if (newAttributeData is { NewAttributeType: not 0 })
            (newAttributeData.IsNewAttributeToStrong, newAttributeData.IsNewAttributeToWeak) = (true, false);
    }

    static AttributeType Beaten(AttributeType attribute) => attribute switch
    {
        AttributeType.Goo => AttributeType.Choki,
        AttributeType.Choki => AttributeType.Par,
        AttributeType.Par => AttributeType.Goo,
        _ => AttributeType.None,
    };

    /// <summary>Effects that make any attribute strong against the unit.</summary>
    void BreakAttributes(ref QorAddDamageData hit)
    {
        if (hit.NewAttributeData is null && GetBuff(BuffType.AttributeBreak) is not null)
            hit.AtkAttribute = GetBadAttribute();
        if (GetBuff(BuffType.NewAttributeBreak) is null)
            return;

        // A copy: the attack's other targets are not weak for that.
        var own = hit.NewAttributeData is { } given
            ? new QorNewAttributeData(given.NewAttributeType, given.IsNewAttributeMulti, given.IsNewAttributeToStrong, given.IsNewAttributeToWeak)
            : new QorNewAttributeData(0, isMulti: true);
        SetBadNewAttribute(own);
        hit.SetNewAttributeData(own);
    }

    /// <summary>Light and dark stand outside of the other attributes.</summary>
    bool HasNewAttribute(in QorAddDamageData hit) => hit.NewAttributeData is not null || GetDefNewAttribute() > 0;

    /// <summary>Protection against one attribute. Creatures of the dark are dark in every battle.</summary>
    float ReduceByAttribute(float damage, in QorAddDamageData hit)
    {
        if (GetBuff(BuffType.ReduceAttribute) is not { } buff)
            return damage;

        var isGuarded = QorBattleManager.Instance.IsAttributeBattle() && hit.AtkAttribute is not (AttributeType.None or AttributeType.Multi)
            && hit.AtkAttribute == buff.buffAttribute;
        if (!isGuarded && buff.buffNewAttribute != NewAttributeType.None)
            isGuarded = hit.TopAssailantBc.Alive()?.NewAttributeComponent.Alive()?.newAttributeType == (int)buff.buffNewAttribute;
        return isGuarded ? Math.Max(damage - damage * buff.GetAttributeReduceValue(), 1) : damage;
    }

    /// <summary>Factor of light and dark. Where they count, the rule of forced attributes does not.</summary>
    float NewAttributeFactor(in QorAddDamageData hit, QorBattleController2? assailant, ref float forcedFactor, ref int forcedPoint, out int point)
    {
        var battle = QorBattleManager.Instance;
        var data = hit.NewAttributeData;
        var defence = GetDefNewAttribute();
        var counts = battle.IsNewAttributeBattle() && (data is not null || defence > 0);
        if (counts || data is not null && defence == 0)
            (forcedFactor, forcedPoint) = (1, 0);

        float factor = 1;
        point = 0;
        var isBetweenSides = assailant != null && assailant.myUnitType is UnitType.Player or UnitType.Pet
            && myUnitType is UnitType.Player or UnitType.Enemy or UnitType.Gimmick;
        if (counts && (isBetweenSides || assailant == null && GetBuff(BuffType.NewAttributeBreak) is not null))
        {
            var attack = data?.NewAttributeType ?? 0;
            factor = battle.GetNewAttributeRate(attack, Math.Max(defence, 0), hit.AtkAttribute == AttributeType.None,
                data?.IsNewAttributeMulti == true,
                data?.IsNewAttributeToStrong == true, data?.IsNewAttributeToWeak == true, out point);
        }
        if (factor < 1 && hit.ExtraDamageData?.isNewAttributeToNone == true)
            (factor, point) = (1, 0);
        return factor;
    }
}

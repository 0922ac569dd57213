/*
 * Multiplies the base class's attack power by weakAttributeAttackPower when checkWeakAttribute
 * finds an advantage, which it does only in attribute battles.
 */
namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Is stronger when its attribute beats the unit's.</summary>
public class QorSkillWeakAttributeTypeDamageElement : QorSkillRevivalPlusNumDamageElement
{
    public float weakAttributeAttackPower = 1;

    protected override float AdjustAtkPower(float atkPower) => base.AdjustAtkPower(atkPower) * (checkWeakAttribute() ? weakAttributeAttackPower : 1);

    bool checkWeakAttribute()
    {
        if (QorBattleManager.Instance.Alive()?.IsAttributeBattle() != true)
            return false;
        // Either case wins without a comparison, so even units with None or Multi take the
        // stronger blow.
        if (allPositiveAttribute || DamageRules.IsAttributeBreak(StruckUnit))
            return true;
        if (StruckUnit is not { attributeType: not (AttributeType.None or AttributeType.Multi) } unit)
            return false;
        // The skill's attribute is compared only after ChangeAttributeType has adapted it.
        var attribute = ChangeAttributeType(attributeMode, parentSkill!.atkAttributeType, unit);
        return attribute is not (AttributeType.None or AttributeType.Multi) && attribute == unit.GetBadAttribute();
    }
}

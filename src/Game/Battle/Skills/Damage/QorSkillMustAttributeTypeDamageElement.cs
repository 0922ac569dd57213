namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>In battles of attributes the rate counts for all units that have one, and once more for the one that is meant.</summary>
public class QorSkillMustAttributeTypeDamageElement : QorSkillAttributeTypeDamageElement
{
    public bool isAlwaysAdjustedOnTechStage;

    protected override float AdjustAtkPower(float atkPower)
    {
        if (isAlwaysAdjustedOnTechStage && QorBattleManager.Instance.Alive()?.IsAttributeBattle() == true
            && StruckUnit is { attributeType: not (AttributeType.None or AttributeType.Multi) })
        {
            atkPower *= byAttribute.attributeAttackPowerRate;
        }
        return base.AdjustAtkPower(atkPower);
    }
}

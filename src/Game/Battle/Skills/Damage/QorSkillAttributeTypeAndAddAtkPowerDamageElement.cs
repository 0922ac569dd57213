/*
 * Strengthens a blow further when the unit has the meant attribute and the battle is of a certain
 * kind. The base class applies its own attribute rate first; then the first case that fits,
 * Technical, Ultimate or prescribed attribute, brings one more factor. Without a live battle or a
 * match the base result stands.
 */
namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Deals additional damage in battles of higher ranks, and in those that prescribe an attribute.</summary>
public class QorSkillAttributeTypeAndAddAtkPowerDamageElement : QorSkillAttributeTypeDamageElement
{
    public bool useTechnicalPowerRate;
    public float technicalPowerRate = 1;
    public bool useUltimatePowerRate;
    public float ultimatePowerRate = 1;
    public E_RATE_MODE ultimatePowerRateMode;
    public bool useforcedAttributePowerRate;
    public float forcedAttributePowerRate = 1;
    public E_RATE_MODE forcedAttributePowerRateMode;

    /// <summary>The battle's own advantage doesn't count against units with a broken attribute.</summary>
    public bool disableAddPowerIfAttributeBreak;

    /// <summary>Whether the battle's advantage comes on top, or the larger of both counts.</summary>
    public enum E_RATE_MODE
    {
        ADD = 0,
        HIGH = 1,
    }

    protected override float AdjustAtkPower(float atkPower)
    {
        var power = base.AdjustAtkPower(atkPower);
        if (QorBattleManager.Instance.Alive() is not { } battle || !checkUnitAttributeType())
            return power;

        // Leaves out only the battle's factor, not this element's own rate; the Technical case has
        // no battle factor and ignores it.
        var isPlain = disableAddPowerIfAttributeBreak && DamageRules.IsAttributeBreak(StruckUnit);
        if (battle.nowRankType == BattleRankType.Technical && useTechnicalPowerRate)
            return power * technicalPowerRate;
        if (battle.nowRankType == BattleRankType.Ultimate && useUltimatePowerRate)
        {
            return isPlain ? power * ultimatePowerRate : Combine(ultimatePowerRateMode, ultimatePowerRate
                * Run.BattleData!.ultimateInfo.GetAttributeAttackPower(true, AttributeType.Goo, AttributeType.Goo, attributeBreak: true));
        }
        // An Ultimate battle also gets here when useUltimatePowerRate is off.
        if (battle.IsForcedAttributeBattle() && useforcedAttributePowerRate)
        {
            return isPlain ? power * forcedAttributePowerRate : Combine(forcedAttributePowerRateMode, forcedAttributePowerRate
                * battle.GetAssailantForcedAttributeRate(AttributeType.Goo, AttributeType.Goo, attrBreak: true, out _));
        }
        return power;

        // HIGH compares two separate products, so the base rate is lost when the battle's is
        // larger. With atkPower 100, a base rate of 2 and a rate of 2.5, ADD gives 500 and HIGH
        // gives max(200, 250) = 250.
        float Combine(E_RATE_MODE mode, float rate) => mode == E_RATE_MODE.ADD ? power * rate : Math.Max(power, atkPower * rate);
    }
}

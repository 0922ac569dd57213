/*
 * Multiplies the base class's attack power by spAttackPowerRate when the attacker's attribute is
 * good against the struck unit's.
 */
namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Is stronger when the attacker's light or darkness beats the unit's.</summary>
public class QorSkillSPAttackNewAttributeTypeDamageElement : QorSkillRevivalPlusNumNewAttributeDamageElement
{
    public float spAttackPowerRate = 1;

    protected override float AdjustAtkPower(float atkPower)
    {
        var power = base.AdjustAtkPower(atkPower);
        // A missing unit counts as 0, and 0 on either side leaves the power unchanged.
        var (own, other) = (GetTopOwnerBattleController()?.GetDefNewAttribute() ?? 0, StruckUnit?.GetDefNewAttribute() ?? 0);
        return own > 0 && other > 0 && QorGenericFunction.Instance.IsGoodNewAttributeTypeAtk(own, other) ? power * spAttackPowerRate : power;
    }
}

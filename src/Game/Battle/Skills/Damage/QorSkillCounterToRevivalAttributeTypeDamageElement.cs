namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Strikes units that never get up again in another way.</summary>
public class QorSkillCounterToRevivalAttributeTypeDamageElement : QorSkillInvalidDeffenceDamageElement
{
    public float counterToRevivalAttackPowerRate = 1;
    public bool disableAddPowerIfGimick;

    protected override float AdjustAtkPower(float atkPower) =>
        base.AdjustAtkPower(atkPower) * DamageRules.CounterToRevival(StruckUnit, counterToRevivalAttackPowerRate, disableAddPowerIfGimick);
}

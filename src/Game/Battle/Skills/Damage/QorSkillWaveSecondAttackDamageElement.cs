namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Is stronger in the second throw of a wave.</summary>
public class QorSkillWaveSecondAttackDamageElement : QorSkillWeakAttributeTypeDamageElement
{
    public float WaveFirstAttackPowerRate = 1;

    protected override float AdjustAtkPower(float atkPower) =>
        base.AdjustAtkPower(atkPower) * (DamageRules.IsThrowOfWave(2) ? WaveFirstAttackPowerRate : 1);
}

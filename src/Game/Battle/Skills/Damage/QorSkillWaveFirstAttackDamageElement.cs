namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Is stronger in the first throw of a wave, before the princess has been asked for help.</summary>
public class QorSkillWaveFirstAttackDamageElement : QorSkillSPAttackNewAttributeTypeDamageElement
{
    public float WaveFirstAttackPowerRate = 1;

    protected override float AdjustAtkPower(float atkPower) => base.AdjustAtkPower(atkPower)
        * (DamageRules.IsThrowOfWave(1) && !QorBattleManager.Instance.LastPrincessOrder ? WaveFirstAttackPowerRate : 1);
}

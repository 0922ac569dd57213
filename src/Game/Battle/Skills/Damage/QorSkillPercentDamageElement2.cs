namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Takes a share of the unit's hit points, or a fixed amount.</summary>
public class QorSkillPercentDamageElement2 : PercentDamagingElement
{
    public PercentDamageType percentType;

    /// <summary>Damage in percent, or the amount itself.</summary>
    public float percentDamage = 100;

    /// <summary>The strength of the skill is the share.</summary>
    public bool useAtkPower;

    /// <summary>The effect that does the damage.</summary>
    public BuffType buffMetaData;

    protected override void AddDamage(QorBattleController2 unit) => AddPercentDamage(unit,
        AdjustAttackPowerForTargetUnitFeature(useAtkPower ? parentSkill!.atkPower : ShareOf(percentType, percentDamage)), percentType, buffMetaData);

    internal static float ShareOf(PercentDamageType type, float percent) => type == PercentDamageType.Constant ? percent : percent * 0.01f;
}

namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Takes a share of the hit points; only where that succeeds do an effect and a skill follow.</summary>
public class QorSkillPercentDamageAndBuffElement : QorSkillDamageAndBuffElement
{
    public PercentDamageType percentType;

    /// <summary>Damage in percent, or the amount itself.</summary>
    public float percentDamage;

    public bool useBlock = true;

    /// <summary>The strength of the skill is the share.</summary>
    public bool useAtkPower;

    public bool nonStopRevival;

    protected override QorDamageData addDamage(QorBattleController2 unit)
    {
        var skill = parentSkill!;
        return unit.AddPercentDamage(new(GetTopOwnerBattleController(),
            useAtkPower ? skill.atkPower : QorSkillPercentDamageElement2.ShareOf(percentType, percentDamage), percentType, blockBuffs,
            skill.atkAttributeType, skill.atkTarget, Transform.Position, skill.atkWeak, skill.atkWeakRitu, QorCriticalData.Ordinary, skill.atkHitRitu,
            useBlock, percentType == PercentDamageType.Dead ? AttackFeature.InstantDeath : AttackFeature.None, !invalidReflect, nonStopRevival,
            nonStopRevivalLimitCount: 0)
        { ShareOfMoment = skill.moment ?? 1 });
    }
}

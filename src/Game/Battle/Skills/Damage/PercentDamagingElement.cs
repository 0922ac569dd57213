namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Damage that the struck unit counts by its own hit points.</summary>
public abstract class PercentDamagingElement : DamagingElement
{
    /// <summary>Effects that save the unit.</summary>
    public BuffType[] blockBuffs = [];

    public bool useBlock = true;
    public bool invalidReflect;

    /// <summary>The remaining damage counts after the unit has revived.</summary>
    public bool nonStopRevival;

    protected QorDamageData AddPercentDamage(QorBattleController2 unit, float value, PercentDamageType type, BuffType cause = BuffType.None)
    {
        var skill = parentSkill!;
        return unit.AddPercentDamage(new(GetTopOwnerBattleController(), value, type, blockBuffs, skill.atkAttributeType, skill.atkTarget,
            Transform.Position, skill.atkWeak, skill.atkWeakRitu, QorCriticalData.Ordinary, skill.atkHitRitu, useBlock,
            type == PercentDamageType.Dead ? AttackFeature.InstantDeath : AttackFeature.None, !invalidReflect, nonStopRevival,
            nonStopRevivalLimitCount: 0, cause)
        { ShareOfMoment = skill.moment ?? 1 });
    }
}

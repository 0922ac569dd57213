namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Costs its unit a share of its hit points.</summary>
public class QorSkillOverloadElement : QorSkillBaseElement2
{
    public PercentDamageType percentType;

    /// <summary>Damage in percent, or the amount itself.</summary>
    public float percentDamage;

    /// <summary>The strength of the skill is the share.</summary>
    public bool useAtkPower;

    /// <summary>Effects that save the unit.</summary>
    public BuffType[] blockBuffs = [];

    /// <summary>The unit may dodge.</summary>
    public bool useBlock;

    public override void RunElement()
    {
        if (!IsLive || parentBattleController.Alive() is not { } unit || parentSkill.Alive() is not { } skill)
            return;
        unit.AddPercentDamage(new(GetTopOwnerBattleController(),
            useAtkPower ? skill.atkPower : QorSkillPercentDamageElement2.ShareOf(percentType, percentDamage), percentType, blockBuffs,
            skill.atkAttributeType, PartsType.Body, Transform.Position, weak: false, weakRitu: 1, QorCriticalData.Ordinary, Chance.Sure, useBlock,
            percentType == PercentDamageType.Dead ? AttackFeature.InstantDeath : AttackFeature.None, allowReflect: true, nonStopRevival: false,
            nonStopRevivalLimitCount: 0));
    }
}

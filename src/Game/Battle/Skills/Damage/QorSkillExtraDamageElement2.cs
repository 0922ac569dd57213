/*
 * Builds one hit whose critical part comes from CriticalChoice instead of the skill alone. The
 * kind of blow is drawn first, its rate follows from that kind, and the result of the hit then
 * goes back to CriticalChoice for the extra skill.
 */
namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Deals damage with its own rules for critical hits: chance, factor and additional skill.</summary>
public class QorSkillExtraDamageElement2 : DamagingElement
{
    public QorSkillFeatureDamageElement.AttributeMode attributeMode;
    public CriticalChoice critical = new() { m_CriticalRate = (int)PenetrationPower.Val };

    /// <summary>A critical blow goes through defence.</summary>
    public bool isPenetration;

    public bool invalidReflect;

    /// <summary>The hit can't be dodged or miss.</summary>
    public bool certainHit;

    public AttackFeature attackFeature;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        critical.AddSkills(list);
    }

    protected override void AddDamage(QorBattleController2 unit)
    {
        var (skill, assailant) = (parentSkill!, GetTopOwnerBattleController());
        var type = critical.DrawType();
        // Rate and blow share the one drawn type; a second draw could pair the rate of one kind
        // with another.
        var blow = new QorCriticalData(critical.GetRate(type, skill.atkCriticalPower, assailant, unit), type, isPenetration);
        var damage = unit.AddDamage(new(assailant, AdjustAttackPowerForTargetUnitFeature(skill.atkPower),
            QorSkillFeatureDamageElement.ChangeAttributeType(attributeMode, skill.atkAttributeType, unit), skill.atkTarget, Transform.Position,
            skill.atkWeak, skill.atkWeakRitu, blow, skill.atkHitRitu, reflectDamage: false, useBlock: !certainHit, invalidReflect, attackFeature,
            nonStopRevival: false, nonStopRevivalLimitCount: 0) { ShareOfMoment = skill.moment ?? 1 });
        // Called after failed hits as well, so the damage result is passed along with the blow.
        critical.StartExtraSkill(damage, blow, unit);
    }
}

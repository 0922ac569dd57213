/*
 * Supplies the attribute settings that the inherited damage steps look for, and decides whether
 * the struck unit has the meant attribute. A match changes attack power and critical rate; whether
 * the blow falls at all still depends on the unit's traits and damageMode.
 */
namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Strikes units of one of the older attributes in another way, besides their traits.</summary>
public class QorSkillAttributeTypeDamageElement : QorSkillFeatureDamageElement
{
    public AttributeType targetAttributeType;
    public ByAttribute byAttribute = new();

    protected override ByAttribute Settings => byAttribute;

    public override bool checkUnitAttributeType()
    {
        if (StruckUnit is not { } unit)
            return false;
        // The meant attribute can follow the hero's instead of the fixed one, which counts when no
        // hero is alive.
        var meant = QorSkillDamageElement2.Hero.Alive() is { } hero
            ? byAttribute.m_OverwriteTargetAttributeTypeMode switch
            {
                ByAttribute.OverwriteTargetAttributeTypeMode.SameAsPlayer when hero.GetDefAttribute() == AttributeType.Multi => AttributeType.None,
                ByAttribute.OverwriteTargetAttributeTypeMode.SameAsPlayer => hero.GetDefAttribute(),
                ByAttribute.OverwriteTargetAttributeTypeMode.ToStrongToPlayer => hero.GetBadAttribute(),
                ByAttribute.OverwriteTargetAttributeTypeMode.ToWeakToPlayer => hero.GetGoodAttribute(),
                _ => targetAttributeType,
            }
            : targetAttributeType;
        // None matches no unit, not even one whose own attribute is None, so a Multi hero under
        // SameAsPlayer gives no match.
        return meant != AttributeType.None && meant == unit.GetDefAttribute();
    }
}

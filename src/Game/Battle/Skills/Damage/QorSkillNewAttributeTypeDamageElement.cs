namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Strikes units that light or darkness beats in another way, besides their traits.</summary>
public class QorSkillNewAttributeTypeDamageElement : QorSkillFeatureNewAttributeDamageElement
{
    /// <summary>A <see cref="NewAttributeType"/>.</summary>
    public int targetAttributeType;

    public ByAttribute byAttribute = new();

    protected override ByAttribute Settings => byAttribute;

    public override bool checkUnitAttributeType()
    {
        // A unit with an attribute of the old kind has none of the new one.
        if (StruckUnit is not { } unit || unit.GetDefAttribute() != AttributeType.None)
            return false;

        var (rules, hero) = (QorGenericFunction.Instance, QorSkillDamageElement2.Hero);
        var mode = byAttribute.m_OverwriteTargetAttributeTypeMode;
        var meant = mode == ByAttribute.OverwriteTargetAttributeTypeMode.SameAsPlayer && hero != null
            ? hero.GetDefNewAttribute() : targetAttributeType;
        if (meant < 1 || rules.IsNewAttributeMultiType(meant))
            return false;

        return mode switch
        {
            ByAttribute.OverwriteTargetAttributeTypeMode.ToStrongToPlayer when hero != null => unit.GetDefNewAttribute() >= 1,
            ByAttribute.OverwriteTargetAttributeTypeMode.ToWeakToPlayer when hero != null => false,
            _ => unit.GetDefNewAttribute() >= 1 && unit.HasBadNewAttribute(new(meant)),
        };
    }
}

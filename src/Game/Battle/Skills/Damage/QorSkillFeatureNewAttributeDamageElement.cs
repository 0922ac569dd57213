/*
 * Gives the trait strike of the base class a new-kind attribute, with None in the old-kind place.
 * It translates its own modes into those of QorSkillNewAttributeDamageElement2 and lets
 * AttributeOf there build the data. Conditions on boss, hero and treasure box are tested during
 * the translation, before AttributeOf runs.
 */
using ChangeMode = Vantoria.Game.Battle.Skills.Damage.QorSkillNewAttributeDamageElement2.NewAttributeChangeMode;

namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Strikes by traits, with light or darkness.</summary>
public class QorSkillFeatureNewAttributeDamageElement : FeatureDamagingElement
{
    public NewAttributeChangeMode attributeMode;

    /// <summary>The attribute for the mode that replaces the attack's own.</summary>
    public int newAttributeIdForChange;

    /// <summary>
    /// The numbers differ from those of ChangeMode: ToStrong is 3 here and 4 there, so the values
    /// must be matched by name.
    /// </summary>
    public enum NewAttributeChangeMode
    {
        Default = 0,
        ChangeAttribute = 1,
        SameAsTarget = 2,
        ToStrong = 3,
        ToWeak = 4,
        ToNone = 5,
        ToMulti = 6,
        ToStrongIfBoss = 7,
        SameAsPlayer = 8,
        ToStrongToPlayer = 9,
        ToWeakToPlayer = 10,
        ToTreasureBoxToNone = 11,
    }

    /// <summary>Heroes with an attribute of the old kind have none of the new one.</summary>
    static bool HasHeroNewAttribute => QorSkillDamageElement2.Hero is { } hero && hero.GetAtkAttribute() == AttributeType.None;

    protected override (AttributeType, QorNewAttributeData?) GetAttackAttribute(QorBattleController2 unit, bool isStrong)
    {
        // A mode whose condition fails drops to Default, and the attack keeps the attacker's own
        // attribute. ToStrongIfBoss, for example, becomes ToStrong against a boss and changes
        // nothing against others.
        var attribute = QorSkillNewAttributeDamageElement2.AttributeOf(GetTopOwnerBattleController(), attributeMode switch
        {
            NewAttributeChangeMode.ChangeAttribute => ChangeMode.ChangeAttribute,
            NewAttributeChangeMode.SameAsTarget => ChangeMode.SameAsTarget,
            NewAttributeChangeMode.ToStrong => ChangeMode.ToStrong,
            NewAttributeChangeMode.ToWeak => ChangeMode.ToWeak,
            NewAttributeChangeMode.ToNone => ChangeMode.ToNone,
            NewAttributeChangeMode.ToMulti => ChangeMode.ToMulti,
            NewAttributeChangeMode.ToStrongIfBoss when unit.IsBoss() => ChangeMode.ToStrong,
            NewAttributeChangeMode.SameAsPlayer => ChangeMode.SameAsPlayer,
            NewAttributeChangeMode.ToStrongToPlayer when HasHeroNewAttribute => ChangeMode.ToStrong,
            NewAttributeChangeMode.ToWeakToPlayer when HasHeroNewAttribute => ChangeMode.ToWeak,
            NewAttributeChangeMode.ToTreasureBoxToNone when QorSkillFeatureDamageElement.IsTreasureBox(unit) => ChangeMode.ToNone,
            _ => ChangeMode.Default,
        }, newAttributeIdForChange, unit);
        // Comes after the mode and adds to it: a strong strike on a Goo unit keeps the id that the
        // mode gave and only gains the strong flag. Units with None or Multi don't get it here.
        if (isStrong && unit.attributeType is not (AttributeType.None or AttributeType.Multi))
            attribute.IsNewAttributeToStrong = true;
        return (AttributeType.None, attribute);
    }

    /// <summary>
    /// Gives 1 when asked for each feature, and the tale rate otherwise, without a test for the
    /// Douwa flag.
    /// </summary>
    protected override float GetTaleRate(QorBattleController2 bc, bool ofEachFeature) => ofEachFeature ? 1 : GetTaleRate(bc);
}

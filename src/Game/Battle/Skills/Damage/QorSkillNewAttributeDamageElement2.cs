/*
 * Deals a blow with a new-kind attribute and None in the old-kind place. AttributeOf reads the
 * attacker's id, lets ChangeNewAttributeType replace the id or set flags, and packs both into one
 * QorNewAttributeData. QorSkillFeatureNewAttributeDamageElement calls AttributeOf, too, with its
 * own modes translated.
 */
namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Deals damage of light or darkness: that of the attacker, unless changed.</summary>
public class QorSkillNewAttributeDamageElement2 : BlowElement
{
    public NewAttributeChangeMode attributeChangeMode;

    /// <summary>The attribute for the modes that replace the attack's own.</summary>
    public int newAttributeIdForChange;

    public enum NewAttributeChangeMode
    {
        Default = 0,
        ChangeAttribute = 1,
        ToNone = 2,
        ToMulti = 3,
        ToStrong = 4,
        ToWeak = 5,
        ChangeAttributeIfBoss = 6,
        SameAsTarget = 7,
        SameAsPlayer = 8,
    }

    /// <summary>
    /// The live battle decides which id means no attribute; the enum value serves only without one.
    /// </summary>
    static int None => QorBattleManager.Instance.Alive()?.NewAttributeTypeNone ?? (int)NewAttributeType.None;

    protected override void AddDamage(QorBattleController2 unit) =>
        AddDamage(unit, AttributeType.None, AttributeOf(GetTopOwnerBattleController(), attributeChangeMode, newAttributeIdForChange, unit));

    /// <summary>Attribute of an attack; damage without an attacker has none.</summary>
    internal static QorNewAttributeData AttributeOf(QorBattleController2? attacker, NewAttributeChangeMode changeMode, int replacement,
        QorBattleController2 unit)
    {
        var source = attacker.Alive()?.GetAtkNewAttribute() ?? None;
        // Read from the attacker's id before the mode applies. Only ToMulti and SameAsPlayer
        // change it afterwards, so it stays as it is when ChangeAttribute swaps the id.
        var isMulti = QorGenericFunction.Instance.IsNewAttributeMultiType(source);
        var (isStrong, isWeak) = (false, false);
        var changed = ChangeNewAttributeType(changeMode, replacement, source, unit, ref isMulti, ref isStrong, ref isWeak);
        return new(changed, isMulti, isStrong, isWeak);
    }

    /// <summary>
    /// Returns the id and reports the rest through the flags. ToMulti, ToStrong and ToWeak keep the
    /// source id and set a flag; the other modes can swap the id.
    /// </summary>
    static int ChangeNewAttributeType(NewAttributeChangeMode changeMode, int replacement, int sourceAttribute,
        QorBattleController2? battleController, ref bool isMulti, ref bool isStrong, ref bool isWeak)
    {
        switch (changeMode)
        {
            case NewAttributeChangeMode.ChangeAttribute:
            // The condition belongs to this label alone; ChangeAttribute above replaces the id for
            // any target.
            case NewAttributeChangeMode.ChangeAttributeIfBoss when battleController != null && battleController.IsBoss():
                return replacement;
            case NewAttributeChangeMode.ToNone:
                return None;
            case NewAttributeChangeMode.ToMulti:
                isMulti = true;
                break;
            case NewAttributeChangeMode.ToStrong:
                isStrong = true;
                break;
            case NewAttributeChangeMode.ToWeak:
                isWeak = true;
                break;
            // Units with an attribute of the old kind have none of the new one.
            case NewAttributeChangeMode.SameAsTarget when battleController != null && battleController.GetAtkAttribute() == AttributeType.None:
                return battleController.GetDefNewAttribute();
            case NewAttributeChangeMode.SameAsPlayer
                when QorSkillDamageElement2.Hero is { } hero && hero.GetAtkAttribute() == AttributeType.None:
                if (!isMulti)
                    return hero.GetDefNewAttribute();
                // An attacker of the multi type doesn't take the hero's attribute: it loses the
                // flag and strikes with none.
                isMulti = false;
                return None;
        }
        // Reached by Default, by the modes that only set a flag, and by modes whose condition
        // failed, such as ChangeAttributeIfBoss against a unit that is no boss.
        return sourceAttribute;
    }
}

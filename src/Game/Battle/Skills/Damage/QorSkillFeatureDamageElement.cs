/*
 * Gives the trait strike of the base class its old-kind attribute, its extra damage and its tale
 * rate. The attribute comes from translating AttributeMode into the mode of
 * QorSkillDamageElement2, which does the real conversion. QorSkillExtraDamageElement2 uses the
 * same translation through the static method.
 */
using AttributeChangeMode = Vantoria.Game.Battle.Skills.Damage.QorSkillDamageElement2.AttributeChangeMode;

namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Strikes by traits, with one of the three older attributes.</summary>
public class QorSkillFeatureDamageElement : FeatureDamagingElement
{
    public AttributeMode attributeMode;
    public QorExtraDamageData? extraDamageData;

    /// <summary>A strong attribute beats that of the target.</summary>
    public enum AttributeMode
    {
        Default = 0,
        SameAsTarget = 1,
        Goo = 2,
        Choki = 3,
        Par = 4,
        ToStrong = 5,
        ToWeak = 6,
        Random = 7,
        ToNone = 8,
        ToMulti = 9,
        ToStrongIfBoss = 10,
        SameAsPlayer = 11,
        ToStrongToPlayer = 12,
        ToWeakToPlayer = 13,
        ToTreasureBoxToNone = 14,
    }

    protected override bool GivesWay => true;

    protected override QorExtraDamageData? ExtraDamage => extraDamageData;

    /// <summary>
    /// A strong strike ignores the mode and takes the attribute that the unit is weak to. The
    /// second value is null because no new-kind attribute takes part.
    /// </summary>
    protected override (AttributeType, QorNewAttributeData?) GetAttackAttribute(QorBattleController2 unit, bool isStrong) =>
        (isStrong ? unit.GetBadAttribute() : ChangeAttributeType(attributeMode, parentSkill!.atkAttributeType, unit), null);

    /// <summary>
    /// Modes that find no match end as Default, which keeps the source. So ToTreasureBoxToNone
    /// gives None for a treasure box and leaves the attribute alone for other units, or for no
    /// unit.
    /// </summary>
    internal static AttributeType ChangeAttributeType(AttributeMode mode, AttributeType source, QorBattleController2? unit) =>
        QorSkillDamageElement2.ChangeAttributeType(mode switch
        {
            AttributeMode.SameAsTarget => AttributeChangeMode.SameAsTarget,
            AttributeMode.Goo => AttributeChangeMode.Goo,
            AttributeMode.Choki => AttributeChangeMode.Choki,
            AttributeMode.Par => AttributeChangeMode.Par,
            AttributeMode.ToStrong => AttributeChangeMode.ToStrong,
            AttributeMode.ToWeak => AttributeChangeMode.ToWeak,
            AttributeMode.Random => AttributeChangeMode.Random,
            AttributeMode.ToNone => AttributeChangeMode.ToNone,
            AttributeMode.ToMulti => AttributeChangeMode.ToMulti,
            AttributeMode.ToStrongIfBoss => AttributeChangeMode.ToStrongIfBoss,
            AttributeMode.SameAsPlayer => AttributeChangeMode.SameAsPlayer,
            AttributeMode.ToStrongToPlayer => AttributeChangeMode.ToStrongToPlayer,
            AttributeMode.ToWeakToPlayer => AttributeChangeMode.ToWeakToPlayer,
            AttributeMode.ToTreasureBoxToNone when IsTreasureBox(unit) => AttributeChangeMode.ToNone,
            _ => AttributeChangeMode.Default,
        }, source, unit);

    internal static bool IsTreasureBox(QorBattleController2? unit) => unit != null && unit.rare == (int)QorBattleHpGUI.RareType.TreasureBox;

    /// <summary>
    /// The tale rate counts only if the Douwa flag is among the target features; otherwise it is 1.
    /// The second argument makes no difference here.
    /// </summary>
    protected override float GetTaleRate(QorBattleController2 bc, bool ofEachFeature) =>
        (targetUnitFeature & UnitFeature.Douwa) != 0 ? GetTaleRate(bc) : 1;
}

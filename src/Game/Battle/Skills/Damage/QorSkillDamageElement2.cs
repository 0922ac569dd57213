/*
 * Settles the attribute of a blow for each struck unit and passes it to the inherited AddDamage.
 * ModeFor picks the mode, then ChangeAttributeType turns mode, skill attribute and target into an
 * attribute. QorSkillDrainDamageElement2 and QorSkillFeatureDamageElement use the same conversion,
 * so a change to it reaches them, too.
 */
namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Deals damage; its attribute can depend on the target and on the hero.</summary>
public class QorSkillDamageElement2 : BlowElement
{
    public AttributeChangeMode attributeChangeMode;

    /// <summary>A strong attribute beats that of the target.</summary>
    public enum AttributeChangeMode
    {
        /// <summary>The skill's attribute; also the fallback of every other mode.</summary>
        Default = 0,
        Goo = 1,
        Choki = 2,
        Par = 3,
        ToStrong = 4,
        ToWeak = 5,

        /// <summary>Any but the skill's.</summary>
        Random = 6,
        ToNone = 7,
        ToMulti = 8,
        ToStrongIfBoss = 9,
        SameAsTarget = 10,
        SameAsPlayer = 11,
        ToStrongToPlayer = 12,
        ToWeakToPlayer = 13,

        /// <summary>The player's attribute; none against targets that resist it.</summary>
        OnPlayersSide = 14,
    }

    /// <summary>
    /// Null without a live battle or a live hero; callers must have an answer for that.
    /// </summary>
    internal static QorBattleController2? Hero => QorBattleManager.Instance.Alive()?.GetHeroBattleController().Alive();

    protected override void AddDamage(QorBattleController2 unit) =>
        AddDamage(unit, ChangeAttributeType(ModeFor(unit), parentSkill!.atkAttributeType, unit));

    /// <summary>
    /// A mode that is set wins. Only Default is refined, and only for a player's unit: the weak
    /// colour is asked first, so it beats the player's side when both hold.
    /// </summary>
    AttributeChangeMode ModeFor(QorBattleController2 unit) =>
        attributeChangeMode != AttributeChangeMode.Default || GetTopOwnerBattleController() is not QorPlayerBattleController2 owner ? attributeChangeMode
            : owner.StrikesWeakColourOf(unit) ? AttributeChangeMode.ToStrong
            : owner.StrikesOnPlayersSide ? AttributeChangeMode.OnPlayersSide : AttributeChangeMode.Default;

    /// <summary>
    /// A null from the switch means that the mode has no answer, and the source attribute stays:
    /// ToStrong without a live target, or ToStrongIfBoss against a unit that is no boss.
    /// OnPlayersSide is different, as it gives None without a hero or when the hero's attribute
    /// equals the target's good one. SameAsPlayer turns a hero's Multi into None.
    /// </summary>
    internal static AttributeType ChangeAttributeType(AttributeChangeMode changeMode, AttributeType sourceAttribute,
        QorBattleController2? battleController) => changeMode switch
        {
            AttributeChangeMode.Goo => AttributeType.Goo,
            AttributeChangeMode.Choki => AttributeType.Choki,
            AttributeChangeMode.Par => AttributeType.Par,
            AttributeChangeMode.ToStrong => battleController.Alive()?.GetBadAttribute(),
            AttributeChangeMode.ToWeak => battleController.Alive()?.GetGoodAttribute(),
            AttributeChangeMode.Random => AnyBut(sourceAttribute),
            AttributeChangeMode.ToNone => AttributeType.None,
            AttributeChangeMode.ToMulti => AttributeType.Multi,
            AttributeChangeMode.ToStrongIfBoss when battleController != null && battleController.IsBoss() => battleController.GetBadAttribute(),
            AttributeChangeMode.SameAsTarget => battleController.Alive()?.GetDefAttribute(),
            AttributeChangeMode.SameAsPlayer => Hero?.GetDefAttribute() is { } own ? own == AttributeType.Multi ? AttributeType.None : own : null,
            AttributeChangeMode.OnPlayersSide =>
                Hero?.GetDefAttribute() is { } own && own != battleController.Alive()?.GetGoodAttribute() ? own : AttributeType.None,
            AttributeChangeMode.ToStrongToPlayer => Hero?.GetBadAttribute(),
            AttributeChangeMode.ToWeakToPlayer => Hero?.GetGoodAttribute(),
            _ => (AttributeType?)null,
        } ?? sourceAttribute;

    /// <summary>
    /// Draws again until the result differs from the source. A source outside the range from Goo to
    /// Par lets the first draw stand.
    /// </summary>
    internal static AttributeType AnyBut(AttributeType source)
    {
        AttributeType drawn;
        do
            drawn = (AttributeType)Rand.Range((int)AttributeType.Goo, (int)AttributeType.Par + 1);
        while (drawn == source);
        return drawn;
    }
}

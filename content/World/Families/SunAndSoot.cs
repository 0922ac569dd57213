/*
 * Declares eight variants of four companions, four bleached and four sooty, through one factory
 * method for each kind. The factories supply what a kind has in common: the name prefix, title,
 * side, weathered look and role. The table supplies only what differs, with the controller type as
 * type argument. Both roles end up in Is, which writes the side onto the live unit, and the sooty
 * role then adds the bonus against giants.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Motion;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;

namespace Vantoria.Content.World.Families;

/// <summary>The first four companions as they would be after a summer on the roof, or a winter in the chimney.</summary>
internal static class SunAndSoot
{
    /// <summary>
    /// Each companion appears twice, four numbers apart, with the same attribute, growth and skill
    /// pattern: Tam is 350 bleached and 354 sooty, both Water, Even and Shove. Only the controller
    /// and the names of thing and skill change, so a change of balance usually belongs in both
    /// rows.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("SunAndSoot", Blow.Usual,
    [
        Bleached<QorElementLanceManLController>(350, "Tam", "タム", Water, Even, ("Driftwood Pole", "流木の竿"), ("Low Water", "引き潮"), Shove),
        Bleached<QorElementBowManLController>(351, "Brisa", "ブリサ", Wood, Swift, ("Faded Reel", "色あせた糸巻き"), ("Noon Wind", "真昼の風"), Leap),
        Bleached<QorElementSwordManLController>(352, "Odo", "オド", Wood, Tough, ("Chalk Mallet", "白亜の木槌"), ("Whitewash", "白塗りの壁"), Wall),
        Bleached<QorElementMagicianLController>(353, "Pell", "ペル", Flame, Even, ("Tin Shears", "ブリキのはさみ"), ("Burning Glass", "火取りの玉"), Blast),
        Sooty<QorElementLanceManDController>(354, "Tam", "タム", Water, Even, ("Tarred Pole", "タール塗りの竿"), ("Night Ferry", "夜の渡し"), Shove),
        Sooty<QorElementBowManDController>(355, "Brisa", "ブリサ", Wood, Swift, ("Smoked Reel", "いぶした糸巻き"), ("Up the Flue", "煙道のぼり"), Leap),
        Sooty<QorElementSwordManDController>(356, "Odo", "オド", Wood, Tough, ("Coal Mallet", "石炭の木槌"), ("Chimney Wall", "煙突の壁"), Wall),
        Sooty<QorElementMagicianDController>(357, "Pell", "ペル", Flame, Even, ("Sweep's Shears", "すす払いのはさみ"), ("Flying Sparks", "飛び火"), Blast),
    ]);

    /// <summary>
    /// The English name does two jobs. "Tam" becomes "Bleached Tam" on display and is also the key
    /// for Trades.Of, so it must be spelled as that lookup knows it.
    /// </summary>
    static UnitDef Bleached<T>(int job, string en, string ja, Attribute attribute, Growth growth, Words thing, Words skill, SkillPattern pattern)
        where T : BleachedPlayerBattleController =>
        new(job, ("Bleached " + en, "ひなたの" + ja), ("Forgotten in the sun", "日なたの忘れもの"), attribute, 2, growth, thing, skill, pattern)
        { Side = Attribute.Light, Look = Trades.Of(en).After(Weather.Bleached), Plays = By<T>((unit, _) => Is(unit, NewAttributeType.Hikari)) };

    /// <summary>Companions with a bonus against large enemies.</summary>
    static UnitDef Sooty<T>(int job, string en, string ja, Attribute attribute, Growth growth, Words thing, Words skill, SkillPattern pattern)
        where T : SootyPlayerBattleController =>
        new(job, ("Sooty " + en, "すすけた" + ja), ("Out of the chimney", "煙突帰り"), attribute, 2, growth, thing, skill, pattern)
        {
            // The side is stated twice, here on the definition and below on the component that Is
            // sets up. Keep the pairs together: Light with Hikari, Dark with Yami.
            Side = Attribute.Dark,
            Look = Trades.Of(en).After(Weather.Sooty),
            Plays = By<T>((unit, who) =>
            {
                Is(unit, NewAttributeType.Yami);
                // This step is what sets the sooty role apart from the bleached one, which stops
                // after Is.
                Isles.PricksGiants(unit, who);
            }),
        };

    /// <summary>
    /// Shared by both factories, so whatever is set here applies to all eight companions. It
    /// accepts their common base controller, which is why the two type constraints can differ.
    /// </summary>
    static void Is(QorElementPlayerBattleController unit, NewAttributeType side)
    {
        unit.useFlight = false;
        // The component stores the side as a number, hence the cast from the enum.
        unit.Object.With<QorNewAttributeComponent>(own => own.newAttributeType = (int)side);
    }
}

/*
 * Lists three guests who live in the hedges, with one setup method for each controller. Privet and
 * Haw both end in Shields, which puts up a stack of barriers and differs between them only in the
 * table of counts. Bindy has no barriers; she works with curses, and borrows PricksGiants from the
 * Isles for her strength against bosses.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.Hedges;
using Vantoria.Game.Battle.Units.Traits;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.HedgeRow;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Hedges around the Allotments, and their inhabitants.</summary>
internal static class Hedges
{
    /// <summary>
    /// Haw joins two sources of skills: the hurdles that Privet has too, and a list under the key
    /// "Fenced". AddsRails looks up that same key, so the two texts must stay equal.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("Hedges", Blow.Ram,
    [
        new(312, ("Privet", "プリベット"), ("Hedge dweller", "生け垣の住人"), Wood, 3, Tough, ("Clipped Ball", "丸い刈りこみ"),
            ("Clipped Short", "ばっさり刈りこみ"), Ring, Roll)
        {
            Look = As(Build.Common, Faces.Stern, new(0x4E9A54, 0x7A5A3A, 0xD8644A, Dye.Olive, 0x3A2A2E), Manner.Common.In(Ready, LookAbout),
                ClippedBall, Tights, Crop, Hedge),
            Plays = By<QorBC312BattleController>(GrowsStoreys), MoreSkills = Wards.Hurdles,
        },
        new(313, ("Bindy", "ビンディ"), ("Bindweed girl", "ひるがおの娘"), Water, 3, Even, ("Pulled Bindweed", "抜いたひるがお"),
            ("Wound About", "ぐるぐる巻き"), Pull, Close)
        {
            Look = As(Build.Tall, Faces.Dreamy, new(0xFFC8DC, 0x5A9A5E, 0x7AB060, Dye.Fair, 0xB8864A), Manner.Tall.In(Spread, Sway), Bindweed,
                Gown(.10f), Bun, Tendril),
            Plays = By<QorBC313BattleController>(TiesThem),
        },
        new(314, ("Haw", "ホー"), ("Stile carrier", "踏み越し段の男"), Flame, 3, Strong, ("Fence Rail", "柵の横木"), ("Over the Stile", "柵をこえて"), Shove, Drop)
        {
            Look = As(Build.Broad, Faces.Bold, new(0x6A5A8A, 0xD8483E, 0xE8B04A, Dye.Tan, 0x5A3A2A), Manner.Broad.In(Shouldered, Stretch), Rail,
                Smock, Whiskers, PeakedCap, Stile),
            Plays = By<QorBC314BattleController>(AddsRails),
            MoreSkills = who => [.. Wards.Hurdles(who), .. CompanionSkills.Again(who, "Fenced", 1.35f, 1.15f)],
        },
    ]);

    /// <summary>
    /// Turns off flight and the girls system of this controller, then leaves the barriers to
    /// Shields.
    /// </summary>
    static void GrowsStoreys(QorBC312BattleController unit, UnitDef who)
    {
        (unit.useFlight, unit.Girls.enabledGirlsSystem, unit.fearsNoRevengeOf) = (false, false, NewAttributeType.Yami);
        // Walls.Hurdles also serves Bramble in the Isles, so new counts there change both
        // companions.
        Shields(unit, who, Walls.Hurdles);
    }

    static void TiesThem(QorBC313BattleController unit, UnitDef who)
    {
        unit.fearsNoRevengeOf = NewAttributeType.Yami;
        // Four rising rates, from .12 up to .45; keep them in rising order, so that a higher count
        // never gives less.
        unit.buffCountRate = [.12f, .2f, .3f, .45f];
        // All three sizes end the turn with the same curse.
        unit.buffTurnEndSkillNameS = unit.buffTurnEndSkillNameM = unit.buffTurnEndSkillNameL = CommonSkills.Cursed;
        unit.buffIdleSkillName = Skills.Knacks.Signs.WornOf("curse");
        Isles.PricksGiants(unit, who);
    }

    /// <summary>
    /// The barriers of Haw can grow: Walls.NewRails is the number added, and Walls.MostRails is the
    /// upper limit.
    /// </summary>
    static void AddsRails(QorBC314BattleController unit, UnitDef who)
    {
        (unit.fearsNoRevengeOf, unit.barrierAtackSkillNames) = (NewAttributeType.Hikari, who.SkillNames("Fenced"));
        (unit.ShieldPlusCount, unit.addMaxShieldCount) = (Walls.NewRails, Walls.MostRails);
        Shields(unit, who, Walls.Rails);
    }

    /// <summary>
    /// Takes the common base class, so that both controllers can be passed. The skills "Hurdle",
    /// for a barrier that is hit, and "LastHurdle", for one that breaks, are looked up for whoever
    /// is given.
    /// </summary>
    static void Shields(QorPlayerBattleController2 unit, UnitDef who, int[] counts) => unit.Object.With<ShieldStackComponent>(own =>
    {
        own.shieldCounts = counts;
        Wards.Surround(unit.Object, own.shields, who.Name.En, .3f, 1.5f, 40);
        (own.shields.buffDamageSkillName, own.shields.buffDamageBreakSkillName) = (Wards.Own(who, "Hurdle"), Wards.Own(who, "LastHurdle"));
    });
}

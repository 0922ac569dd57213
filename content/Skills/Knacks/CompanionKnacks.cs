/*
 * Tells which knacks a unit has, in one fixed table from the unit's English name to an array of
 * Knack values. The knacks are made in their own classes: static usings bring in the members of
 * Cameos and others, and the rest are written with their class in front, as Crafts.Leaps.ByCart.
 * Code that handles one unit asks Of, which looks up its row; code that needs the knacks
 * regardless of unit goes through All, which runs over the rows and leaves out repeats. Both read
 * the same private table, filled before its first use, so neither has to be called before the
 * other.
 */
using Vantoria.Content.World;
using Vantoria.Content.Skills.Crafts;
using static Vantoria.Content.Skills.Crafts.ByChoice;
using static Vantoria.Content.Skills.Crafts.InSteps;
using static Vantoria.Content.Skills.Crafts.Callers;
using static Vantoria.Content.Skills.Crafts.Lives;
using static Vantoria.Content.Skills.Crafts.SmallTrades;
using static Vantoria.Content.Skills.Crafts.Thorns;
using static Vantoria.Content.Skills.Knacks.Aids;
using static Vantoria.Content.Skills.Knacks.Aims;
using static Vantoria.Content.Skills.Knacks.Cameos;
using static Vantoria.Content.Skills.Knacks.Gestures;
using static Vantoria.Content.Skills.Knacks.Marks;
using static Vantoria.Content.Skills.Knacks.Reaches;
using static Vantoria.Content.Skills.Knacks.Sent;
using static Vantoria.Content.Skills.Knacks.Shapes;
using static Vantoria.Content.Skills.Knacks.Ways;
using static Vantoria.Content.Skills.Knacks.Wounds;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Who can do what besides the pattern of the skill.</summary>
internal static class CompanionKnacks
{
    /// <summary>
    /// The key must be the unit's English name letter for letter, as the lookup heeds capitals and
    /// articles: "The Door" is found, "Door" isn't. Rows don't inherit from one another, so "Tam of
    /// the Crane" lists Loosens again although "Tam" has it. A name written twice wouldn't fail:
    /// the later row would replace the earlier one. Give a unit at most one of IsWatched,
    /// ActTogether and ShowsReels, as the rows do now, since each builds a skill under the same
    /// name, Cameo. Sedge's Crafts.Lines.SwingsOver and Peg's bare SwingsOver come from different
    /// classes, so keep the prefix.
    /// </summary>
    static readonly Dictionary<string, Knack[]> all = new()
    {
        // The isles.
        ["Tam"] = [Loosens],
        ["Brisa"] = [Loops],
        ["Odo"] = [ClearsTheWay],
        ["Pell"] = [SnipsAhead, BlowsOut, ClearsTheAir],
        ["Sorrel"] = [CuresOne],
        ["Quill"] = [FindTheirReader],
        ["Hazel"] = [ChangesColour],
        ["Dunnock"] = [InBundles, Blinds],
        ["Ember"] = [DriesWater, BurnsHimself, HotNearTheDoor],
        ["Rill"] = [WearsWood],
        ["Barley"] = [DrumsThemOn],
        ["Wren"] = [ThreeBells, Stuns],
        ["Cobb"] = [Crafts.Leaps.ByCart, Charges, ClearsTheWay],
        ["Sedge"] = [Crafts.Lines.SwingsOver],
        ["Linnet"] = [GoesRound, Weakens],
        ["Marl"] = [OffTheWheel, Sticks],
        ["Bracken"] = [RaisesShield],
        ["Flint"] = [ToAllSides, DriesWater, MendsHimself],
        ["Copper"] = [Crafts.Luck.SpinsReels],
        ["Otter"] = [GoesThrough],
        ["Juniper"] = [OnePlanetEach, PlanetsRoll],
        ["Moss"] = [Crafts.BodyParts.ThrowsFrog],
        ["Yarrow"] = [Enchants, ShadowsTakeBlows],
        ["Tansy"] = [HoldsTheirBreath],
        ["Thistle"] = [Thrusts, FindsTheGap, OneOfFour],
        ["Larch"] = [KnowsItsOwn, KnowsHisTools],
        ["Swift"] = [JumpsOn, Crafts.Leaps.HardToFell],
        ["Fennel"] = [Stamps, AllHop, KeepsOnHisFeet],
        ["Reed"] = [WakesThem, TeachesThreeWays],
        ["Bramble"] = [CantBeStopped, ThrowsHimself],
        ["Kestrel"] = [SailsOn, Steals, Stuns],
        ["Tallow"] = [Feeds, SendsLights, GathersMoths],
        ["Gorse"] = [ShutsTheDoor, ShowsThemOut],
        ["Pike"] = [CallsTheBoat, Salutes],
        // Their neighbours.
        ["Garnet"] = [WearsEveryFace, LooksBack, ChangesMask],
        ["Figgy"] = [SometimesRolls],
        ["Vesper"] = [OnFeltWings, Sips],
        ["Tinker"] = [Crawling],
        ["Tolly"] = [FellsForGood, RingsTheBell],
        ["Pasty"] = [LeavesPie, CallsOut],
        ["Whizz"] = [GoesUp, OnlyOnce],
        ["Ribbons"] = [UpFromTheGround, Stuns, OnlyOnce],
        ["Penny Clay"] = [OffTheEdges, GathersAll, OnlyOnce],
        ["Magpie"] = [LooksAtEach, Steals, WidensThem, FindsAhead],
        ["Turnpike"] = [LowersTheBar, Loosens],
        ["Tumble"] = [Rolls, WantsToBeSeen],
        ["Auntie Cosy"] = [CuresAll],
        ["Thimble"] = [Sews, Pierces],
        // Taller selves.
        ["Tam of the Crane"] = [DropsAnchor, Loosens, IsWatched],
        ["Odo the Great"] = [ClearsTheWay, RaisesShield, IsWatched],
        ["Brisa Gale"] = [InAFlock, IsWatched],
        ["Pell Chandler"] = [BlowsOut, Blinds, PutsOutTheSun, IsWatched],
        ["Sorrel Sage"] = [BowlByBowl, CuresOne, IsWatched],
        ["Quill Express"] = [Vanishes, IsWatched, AnswersWithLetters],
        ["Dunnock Ridge"] = [Blinds, IsWatched],
        ["Ember Sweep"] = [DialDecides, IsWatched],
        ["Rill of the Fountains"] = [ThreeTunes, JetAfterJet, WearsWood, Washes, IsWatched],
        ["Marl Risen"] = [Sticks, GoesOnRising, IsWatched],
        ["Flint Ash"] = [DriesWater, HeatsUp, IsWatched],
        ["Copper Fortune"] = [Crafts.Luck.DealsCards, HeadsOrTails, ShowsReels],
        ["Magpie Royal"] = [BladeOrPurse, FindsTheGap, IsWatched],
        ["Tumble Aloft"] = [BouncesThrice],
        ["Linnet Aloud"] = [SingsVerses, Resounds],
        ["Bobbin"] = [PinsAndPulls, Unpicks, IsWatched],
        ["Bobbin Upright"] = [CutsTheThread, IsWatched],
        // The Terraces.
        ["Lilac"] = [Market.VisitsTheStrongest, LooksAfter],
        ["Poppy"] = [Market.Rattles],
        ["Damask"] = [Market.BitesTwice],
        ["Coral"] = [FindsTheSore],
        ["Saffron"] = [EachAnother, Itches],
        ["Damson"] = [SometimesGrows],
        ["Dahlia"] = [FindsTheSore],
        ["Celandine"] = [GoesOnShining],
        ["Zinnia"] = [OneHatMore, GoesOn],
        ["Clover"] = [DrawsLots, TriesItsLuck],
        ["Campion"] = [InASpiral, LampLight],
        ["Marjo"] = [InAnArch],
        ["Rue"] = [OnlyTheNearest],
        ["Mallow"] = [TossedSoftly, Smothers],
        ["Heather"] = [TakesShields],
        ["Jonquil"] = [FirstOfAll, LeadsTheNext],
        ["Quince"] = [TossedSoftly],
        ["Medlar"] = [MakesDrowsy],
        ["Sloe"] = [Pricks],
        ["Teasel"] = [TakesShields],
        ["Jay"] = [Steals, GathersAll],
        ["Anise"] = [FindsTheSore],
        ["Briony"] = [FindsThinSpots],
        ["Cicely"] = [LeavesEverywhere],
        ["Betony"] = [CuresAll],
        ["Lovage"] = [Weakens],
        ["Ivy"] = [FindsTheGap],
        ["Wisteria"] = [Enchants],
        ["Peony"] = [FellsForGood],
        ["Aster"] = [Stuns],
        ["Bur"] = [Sticks],
        ["Vetch"] = [Vanishes],
        ["Lark"] = [KeepsInSight, Pierces],
        // The Cupboard Theatre.
        ["Trapdoor"] = [Vanishes, DropsThemOut],
        ["Curtsey"] = [Enchants, HoldsTheirBreath, Bows],
        ["Limelight"] = [Shines, ShinesThrough, FindsThinSpots, KeepsInSight],
        ["Stub"] = [InAFlock],
        ["Tulle"] = [FromAllSides],
        ["Prompt"] = [HoldsTheirBreath, MakesDrowsy],
        ["Encore"] = [AndHome, OnceMore, TakesABow],
        // Other guests.
        ["Honeydew"] = [Sticks, Pours],
        ["Crumb"] = [TendsTheWorst, HandsOutCrumbs],
        ["Nougat"] = [FindsTheGap],
        ["Peasy and Posy"] = [ActTogether],
        ["Marrow"] = [ClearsTheWay],
        ["Neep"] = [HasTricksOnItsWay],
        ["Twine"] = [Itches],
        ["Hayward"] = [Enchants],
        ["Sprig"] = [TriesItsLuck],
        ["Halcyon"] = [FindsThinSpots],
        ["Rhubarb"] = [Weakens],
        ["Nip"] = [Pierces],
        ["Colly"] = [Blinds],
        ["Artie"] = [InAnArch],
        ["Cobbet"] = [AndHome],
        // Hedges, and what grows below them.
        ["Privet"] = [TakesShields],
        ["Bindy"] = [Loosens],
        ["Haw"] = [ClearsTheWay],
        ["Bud"] = [AllHop],
        ["Dot"] = [WashesOut],
        ["Burr"] = [Steals],
        // The school play.
        ["The Door"] = [ClearsTheWay, SaysTheLine],
        ["The Well"] = [Washes, SaysTheLine],
        ["The Wall"] = [Stuns, SaysTheLine],
        ["The Moon"] = [ShinesOnRisers, SaysTheLine],
        ["The Clock"] = [StrikesTwelve, SaysTheLine],
        ["The Star"] = [Starlight, SaysTheLine, PutsOutTheSun],
        ["The Cloud"] = [Showers, RisesToThem, WearsWood, SaysTheLine],
        ["The Tree"] = [LeavesEverywhere, SmothersFlames, SaysTheLine],
        ["The Sheep"] = [GathersInWool, SaysTheLine],
        ["Coot"] = [GoesThrough],
        ["Bittern"] = [Booms, Deafens],
        ["Darn"] = [FindsHoles],
        ["Press"] = [Loosens],
        ["Chalk"] = [ChalksThem, UndoesThem],
        ["Peg"] = [SwingsOver, Clings],
        ["Suds"] = [Washes, WashesOut],
        ["Doze"] = [Lulls, LetsThemSleep, HalfAsleep],
        ["Griddle"] = [ComesAtDusk],
        ["Kettle"] = [BoilsOver, MakesDrowsy, LetsOffSteam],
        ["Steeple"] = [InALine, Crafts.Bells.GetsUpAngry],
        ["Cupola"] = [ComesDown, Crafts.Bells.IsTheShot],
        ["Gable"] = [Crafts.Bells.LandsOnThem],
        ["Red Gable"] = [Crafts.Bells.ShedsTiles],
        ["Steeple Ringing"] = [Crafts.Bells.HangsOverThem, Nibbles],
        ["Alder"] = [Crafts.Bells.KeepsTime],
        ["Buttress"] = [Weakens],
        ["Weathercock"] = [Crafts.Bells.PecksBehind, Shakes],
        ["Verger"] = [Crafts.Bells.Untouched, TakesShields],
        ["Noon"] = [Sunlight],
        ["Odd Glove"] = [WavesAgain],
        ["Cork"] = [PopsOrPosts],
        ["Blink"] = [Flashes, Dazzles, WhitesOut],
        ["Flurry"] = [HereAndThere],
    };

    /// <summary>
    /// Flattens the rows into one sequence and lets each knack through once, however many units
    /// share it: Loosens stands in the rows of Tam and Turnpike, among others, but comes out a
    /// single time. What counts as the same is decided by the equality of Knack, not by a name. A
    /// knack that stands in no row is missing here, even if its class defines it, so giving it to a
    /// unit is what brings it in. The query is lazy and keeps no result: each loop over it walks
    /// the table and removes the repeats again.
    /// </summary>
    public static IEnumerable<Knack> All => all.Values.SelectMany(knacks => knacks).Distinct();

    /// <summary>
    /// Looks the unit up by its English name alone, so its job makes no difference. A unit without
    /// a row gets an empty array, not null or an exception, and callers can loop over the result at
    /// once. The same quiet answer comes when a unit's English name is changed and its key in the
    /// table isn't: it simply has no knacks any more. For a unit with a row the result is the
    /// table's own array and not a copy, so callers must only read it; a knack written into it
    /// would stay there for later calls and show up in All as well.
    /// </summary>
    public static Knack[] Of(UnitDef unit) => all.GetValueOrDefault(unit.Name.En, []);
}

using Vantoria.Content.World;
using static Vantoria.Content.Skills.Knacks.Aids;
using static Vantoria.Content.Skills.Knacks.Marks;
using static Vantoria.Content.Skills.Knacks.Wounds;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Who can do what besides the pattern of the skill.</summary>
internal static class CompanionKnacks
{
    static readonly Dictionary<string, Knack[]> all = new()
    {
        // The isles.
        ["Tam"] = [Loosens],
        ["Odo"] = [ClearsTheWay],
        ["Pell"] = [BlowsOut],
        ["Sorrel"] = [CuresOne],
        ["Dunnock"] = [Blinds],
        ["Ember"] = [DriesWater, BurnsHimself],
        ["Rill"] = [WearsWood],
        ["Barley"] = [RaisesShield],
        ["Wren"] = [Stuns],
        ["Linnet"] = [Weakens],
        ["Marl"] = [Sticks],
        ["Bracken"] = [RaisesShield],
        ["Flint"] = [DriesWater],
        ["Yarrow"] = [Enchants],
        ["Thistle"] = [FindsTheGap, Pricks],
        ["Larch"] = [KnowsItsOwn],
        ["Bramble"] = [CantBeStopped],
        ["Tallow"] = [Feeds],
        ["Gorse"] = [CantBeStopped],
        // Their neighbours.
        ["Garnet"] = [LooksBack],
        ["Vesper"] = [Sips],
        ["Tolly"] = [FellsForGood],
        ["Pasty"] = [LeavesPie],
        ["Ribbons"] = [Stuns],
        ["Magpie"] = [Steals, WidensThem],
        ["Turnpike"] = [Loosens],
        ["Auntie Cosy"] = [CuresAll],
        ["Thimble"] = [Pierces],
        // Taller selves.
        ["Tam of the Crane"] = [Loosens],
        ["Odo the Great"] = [ClearsTheWay, RaisesShield],
        ["Pell Chandler"] = [BlowsOut, Blinds],
        ["Dunnock Ridge"] = [Blinds],
        ["Ember Sweep"] = [TakesShields],
        ["Rill of the Fountains"] = [WearsWood, Washes],
        ["Marl Risen"] = [Sticks],
        ["Flint Ash"] = [DriesWater, BurnsHimself],
        ["Magpie Royal"] = [Steals, FindsTheGap],
        ["Bobbin"] = [Unpicks],
        ["Bobbin Upright"] = [CutsTheThread],
        // The Terraces.
        ["Lilac"] = [LooksAfter],
        ["Saffron"] = [Itches],
        ["Damson"] = [SometimesGrows],
        ["Dahlia"] = [FindsTheSore],
        ["Celandine"] = [GoesOnShining],
        ["Zinnia"] = [GoesOn],
        ["Campion"] = [LampLight],
        ["Rue"] = [Washes],
        ["Mallow"] = [Smothers],
        ["Heather"] = [TakesShields],
        ["Jonquil"] = [FirstOfAll],
        // The Cupboard Theatre.
        ["Trapdoor"] = [DropsThemOut],
        ["Curtsey"] = [Enchants],
        ["Limelight"] = [ShinesThrough, FindsThinSpots],
        ["Encore"] = [OnceMore],
        // Other guests.
        ["Honeydew"] = [Sticks],
        ["Crumb"] = [RaisesShield],
        ["Marrow"] = [RaisesShield],
        ["The Moon"] = [ShinesOnRisers],
        ["The Clock"] = [StrikesTwelve],
        ["The Star"] = [Starlight],
        ["The Cloud"] = [WearsWood],
        ["The Tree"] = [SmothersFlames],
        ["Bittern"] = [Deafens],
        ["Darn"] = [FindsHoles],
        ["Press"] = [Smothers],
        ["Chalk"] = [ChalksThem, UndoesThem],
        ["Suds"] = [Washes, WashesOut],
        ["Doze"] = [Lulls],
        ["Griddle"] = [ComesAtDusk],
        ["Kettle"] = [MakesDrowsy],
        ["Steeple"] = [Nibbles],
        ["Cupola"] = [Shakes],
        ["Noon"] = [Sunlight],
        ["Blink"] = [Dazzles],
    };

    public static IEnumerable<Knack> All => all.Values.SelectMany(knacks => knacks).Distinct();

    public static Knack[] Of(UnitDef unit) => all.GetValueOrDefault(unit.Name.En, []);
}

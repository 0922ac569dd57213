/*
 * Looks up, by a unit's English name, the numbers that balance its skill: one weight for ordinary
 * use, and a pair of power and reach for use with the weapon made for its owner. The two tables
 * are filled once, when the class is first used, and are only read after that. A name missing from
 * a table gives a fallback and no error, so a misspelt key goes unnoticed here. The tables are
 * filled through the indexer: a key written twice would not fail either, the later line would
 * quietly win.
 */
using Vantoria.Content.World;

namespace Vantoria.Content.Skills;

/// <summary>
/// Some patterns hit all foes several times, others one foe once. This makes them worth about as much, so that a stage needs as many throws
/// with any companion. <c>content -- trial power</c> measures it.
/// </summary>
internal static class SkillWeights
{
    /// <summary>Companions without an entry use the strength of their pattern.</summary>
    static readonly Dictionary<string, float> all = new()
    {
        ["Cobb"] = 0.94f, ["Sorrel"] = 1.81f, ["Marl"] = 2, ["Moss"] = 1.05f, ["Otter"] = 0.56f, ["Thistle"] = 0.45f, ["Reed"] = 1.54f,
        ["Figgy"] = 1.77f, ["Garnet"] = 0.39f, ["Tinker"] = 1.7f, ["Ribbons"] = 0.52f, ["Penny Clay"] = 1.95f,
        ["Tumble"] = 0.6f, ["Auntie Cosy"] = 1.71f,
        ["Thimble"] = 0.46f, ["Sorrel Sage"] = 1.53f, ["Quill Express"] = 0.5f, ["Marl Risen"] = 0.48f, ["Magpie Royal"] = 0.63f,
        ["Mother Bobbin"] = 0.55f,
        ["Bobbin Upright"] = 0.55f, ["Damson"] = 1.56f, ["Zinnia"] = 2.05f, ["Campion"] = 1.45f, ["Trapdoor"] = 0.51f, ["Limelight"] = 0.3f,
        ["Encore"] = 0.43f, ["Yarrow"] = 4, ["Flint Ash"] = 0.62f, ["Honeydew"] = 0.41f, ["Crumb"] = 1.34f, ["Marrow"] = 1.43f, ["Neep"] = 1.55f,
        ["Doze"] = 1.54f, ["Kettle"] = 1.42f, ["Steeple"] = 1.65f, ["Flurry"] = 0.4f, ["Bruin"] = 1.03f,
        ["Bleached Pell"] = 1.61f, ["Sooty Pell"] = 1.61f,
        ["Bracken"] = 1.29f, ["Mallow"] = 1.36f, ["Betony"] = 1.75f, ["Ivy"] = 0.65f, ["Wisteria"] = 1.37f, ["Aster"] = 1.05f, ["Vetch"] = 0.58f,
        ["Twine"] = 1.88f, ["Sprig"] = 2.65f, ["Halcyon"] = 0.66f, ["Colly"] = 1.56f, ["Cobbet"] = 1.33f, ["Bud"] = 1.05f, ["Dot"] = 2.16f,
        ["Tumble Aloft"] = 0.36f, ["Prompt"] = 0.82f, ["Curtsey"] = 0.86f, ["Stub"] = 0.77f, ["Tulle"] = 0.42f, ["Thunder Sheet"] = 0.68f,
        ["Batten"] = 1.03f, ["Saffron"] = 0.58f, ["Willow"] = 0.66f, ["Opal"] = 0.6f, ["Pearl"] = 1.15f, ["Fern"] = 0.65f, ["Sable"] = 0.81f,
        ["Celandine"] = 0.66f, ["Petal"] = 1.38f, ["Tam"] = 1.41f, ["Brisa"] = 1.13f, ["Odo"] = 1.39f, ["Pell"] = 1.05f, ["Quill"] = 0.67f,
        ["Dunnock"] = 0.7f, ["Ember"] = 1.29f, ["Wren"] = 0.9f, ["Sedge"] = 0.88f, ["Linnet"] = 0.87f, ["Tansy"] = 1.39f, ["Juniper"] = 0.33f,
        ["Copper"] = 1.35f, ["Larch"] = 0.91f, ["Swift"] = 1.02f, ["Fennel"] = 0.63f, ["Bramble"] = 1.49f, ["Kestrel"] = 0.68f, ["Tallow"] = 0.59f,
        ["Pike"] = 0.8f, ["Vesper"] = 1.94f, ["Tolly"] = 0.8f, ["Pasty"] = 1.33f, ["Whizz"] = 0.81f, ["Magpie"] = 0.91f,
        ["Tam of the Crane"] = 0.73f,
        ["Brisa Gale"] = 0.95f, ["Odo the Great"] = 1.26f, ["Pell Chandler"] = 1.25f, ["Dunnock Ridge"] = 1.5f, ["Ember Sweep"] = 0.66f,
        ["Rill of the Fountains"] = 0.35f, ["Linnet Aloud"] = 0.38f, ["Lilac"] = 0.82f, ["Damask"] = 0.38f, ["Clover"] = 0.58f, ["Marjo"] = 0.83f,
        ["Quince"] = 1.1f, ["Medlar"] = 1.42f, ["Sloe"] = 0.72f, ["Teasel"] = 0.78f, ["Jay"] = 1.26f, ["Anise"] = 1.38f, ["Briony"] = 0.73f,
        ["Cicely"] = 0.43f, ["Lovage"] = 1.51f, ["Peony"] = 1.32f, ["Bur"] = 1.1f, ["Lark"] = 0.66f, ["Nougat"] = 0.66f, ["Peasy and Posy"] = 0.88f,
        ["Hayward"] = 1.39f, ["Gourda"] = 1.71f, ["Rhubarb"] = 1.32f, ["Nip"] = 0.76f, ["Bindy"] = 0.88f, ["Haw"] = 1.01f, ["Samara"] = 0.85f,
        ["The Moon"] = 1.41f, ["The Clock"] = 1.13f, ["The Star"] = 1.25f, ["The Cloud"] = 0.65f, ["The Tree"] = 0.5f, ["The Well"] = 0.7f,
        ["The Wall"] = 1.42f, ["Coot"] = 0.8f, ["Darn"] = 1.32f, ["Old Spool"] = 1.66f, ["Press"] = 1.39f, ["Chalk"] = 0.63f, ["Tack"] = 0.53f,
        ["Eyelet"] = 0.59f, ["Patchwork"] = 0.7f, ["Suds"] = 0.86f, ["Starch"] = 0.73f, ["Mangle"] = 0.83f, ["Prop"] = 0.6f, ["Griddle"] = 0.83f,
        ["Ostler"] = 0.47f, ["Eiderdown"] = 1.15f, ["Trolley"] = 0.68f, ["Gable"] = 0.64f, ["Buttress"] = 1.57f, ["Steeple Ringing"] = 0.72f,
        ["Weathercock"] = 0.85f, ["Alder"] = 1.24f, ["Verger"] = 1.13f, ["Noon"] = 1.57f, ["Umber"] = 1.44f, ["Mizzle"] = 0.94f, ["Thaw"] = 0.83f,
        ["Rumble"] = 1.47f, ["Flask"] = 0.63f, ["Odd Glove"] = 0.6f, ["Ledger"] = 0.72f, ["Label"] = 0.69f, ["Rook"] = 0.53f, ["Blink"] = 0.91f,
        ["Sirocco"] = 0.72f, ["Whittle"] = 0.88f, ["Skewer"] = 1.08f, ["Icicle"] = 0.96f, ["Bleached Tam"] = 1.24f, ["Bleached Brisa"] = 1.3f,
        ["Bleached Odo"] = 1.21f, ["Sooty Tam"] = 1.26f, ["Sooty Brisa"] = 1.3f, ["Sooty Odo"] = 1.21f, ["Skate"] = 0.97f, ["Rill"] = 0.75f,
        ["Snowball"] = 1.1f, ["Bustle"] = 0.74f, ["Ruffle"] = 0.75f, ["Crank"] = 0.8f, ["Hern"] = 0.9f, ["Soot Hern"] = 0.81f, ["Darner"] = 0.62f,
        ["Teal"] = 2, ["Bellow"] = 2, ["Prism"] = 0.68f, ["Trimmer"] = 1.23f, ["Hazel"] = 1.09f, ["Barley"] = 1.18f, ["Flint"] = 0.74f,
        ["Copper Fortune"] = 0.33f, ["Poppy"] = 0.77f, ["Coral"] = 1.14f, ["Dahlia"] = 1.42f, ["Artie"] = 1.25f,
        ["Privet"] = 1.14f, ["The Door"] = 1.14f,
        ["Peg"] = 0.81f, ["Forty Winks"] = 1.16f, ["Handy"] = 1.14f, ["Red Gable"] = 1.13f, ["Hail"] = 1.2f, ["Gust"] = 1.25f, ["Tuft"] = 1.17f,
        ["Fray"] = 0.63f, ["Nap"] = 1.18f, ["Cupola"] = 1.12f, ["Mother Brood"] = 2.08f,
        // Other tools: "trial power tools" compares them with the usual ones.
        ["Tin Bees"] = 2.5f, ["Skimming Stone"] = 1.5f, ["Box of Sparklers"] = 1.6f, ["Ginger Beer Tap"] = 1.75f, ["Sugar Sieve"] = .47f,
        ["Bag of Confetti"] = .45f, ["Penny Whistle"] = 1.4f, ["Thatcher's Broom"] = 1.6f, ["Kiln Bellows"] = .58f, ["Lullaby Book"] = .92f,
        ["Spinning Plate"] = 1.25f, ["String of Cranes"] = 1.1f, ["Washtub Pond"] = 1.6f, ["Life Ring on a Line"] = .85f, ["Silk Parachute"] = .93f,
        ["Welcome Mat"] = .8f, ["Sunset Glass"] = .4f, ["Custard Jug"] = .6f, ["Horseshoe Magnet"] = .85f, ["Lucky Teapot"] = 1.35f,
    };

    /// <summary>
    /// How much stronger a skill is with the weapon that is made for its owner, and how much farther it reaches. Some find many more foes that way.
    /// The weapon should be worth up to twice the usual one: <c>content -- trial power own</c> measures it.
    /// </summary>
    static readonly Dictionary<string, (float Power, float Reach)> own = new()
    {
        ["Fennel"] = (1.12f, 1), ["Pell Chandler"] = (1.4f, 1), ["Gourda"] = (1.4f, 1), ["Bramble"] = (1, 1.3f),
        ["Odo the Great"] = (1, 1.3f), ["Swift"] = (1.05f, 1.3f), ["Rhubarb"] = (1, 1.8f), ["Marrow"] = (1, 1.3f), ["Gust"] = (1, 1.3f),
        ["Mizzle"] = (1.05f, 1.3f), ["Thistle"] = (.8f, 1.3f), ["Hayward"] = (1, 1.3f), ["Griddle"] = (1.3f, 1), ["Mother Bobbin"] = (1.2f, 1.3f), ["Bobbin Upright"] = (1.2f, 1.3f), ["Cobbet"] = (.88f, 1.3f),
        ["Snowball"] = (.95f, CompanionSkills.WithOwnWeapon), ["Steeple"] = (1.04f, CompanionSkills.WithOwnWeapon),
        ["The Tree"] = (.55f, CompanionSkills.WithOwnWeapon), ["Icicle"] = (.9f, CompanionSkills.WithOwnWeapon),
        ["Ember Sweep"] = (.65f, CompanionSkills.WithOwnWeapon), ["Wren"] = (.75f, CompanionSkills.WithOwnWeapon),
        ["Linnet Aloud"] = (1, CompanionSkills.WithOwnWeapon),
        // Powder and rain for everybody: these weapons promise the whole field.
        ["Hail"] = (1.12f, 2), ["Colly"] = (1, CompanionSkills.OnAll), ["Umber"] = (1, CompanionSkills.OnAll),
    };

    /// <summary>
    /// Gives the keys of both tables one after the other, the general weights first, so that a
    /// caller can compare them with the names that really exist. Nothing removes duplicates:
    /// "Fennel" stands in both tables and comes out twice, so put the result through Distinct
    /// before counting. The keys of the first table include tools such as "Tin Bees" as well as
    /// companions, so a check against companions alone would report the tools as unknown. The
    /// sequence is lazy and walks the tables anew each time it is enumerated.
    /// </summary>
    public static IEnumerable<string> Names => all.Keys.Concat(own.Keys);

    /// <summary>
    /// The match is exact, capitals and spaces included: "Cobb" gives 0.94 and "Cobbet" 1.33, and
    /// "Tumble Aloft" does not fall back to "Tumble". A name without an entry gives 1, the neutral
    /// weight. If the English name of a unit changes, its key has to change with it, or the unit
    /// drops to 1 without a warning: Yarrow would go from 4 to 1, and Limelight would rise from 0.3
    /// to 1. Tools share the table with companions, so a tool and a companion of the same name
    /// would share one number.
    /// </summary>
    public static float Of(UnitDef unit) => all.GetValueOrDefault(unit.Name.En, 1);

    /// <summary>
    /// An entry replaces the whole fallback pair, not just the half that differs. Bramble has (1,
    /// 1.3), so its power is 1 and not the 1.12 that a unit without an entry gets; Fennel has
    /// (1.12, 1), which repeats the usual power only to keep the reach at 1. Whoever adds an entry
    /// for one half must therefore write out the other half too. The general weight is not
    /// included: for Fennel this gives 1.12 while Of gives 0.63, and neither method applies the
    /// other.
    /// </summary>
    public static (float Power, float Reach) WithOwnWeapon(UnitDef unit) => own.GetValueOrDefault(unit.Name.En, (1.12f, CompanionSkills.WithOwnWeapon));
}

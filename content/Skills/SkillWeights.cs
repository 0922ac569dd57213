using Vantoria.Content.World;

namespace Vantoria.Content.Skills;

/// <summary>
/// Some ways to strike meet everybody several times, others one foe once. This makes them worth about as much, so that a stage needs as many throws
/// whoever comes along. <c>content -- trial power</c> measures it.
/// </summary>
internal static class SkillWeights
{
    /// <summary>Those who are not here strike as hard as their pattern says.</summary>
    static readonly Dictionary<string, float> all = new()
    {
        ["Cobb"] = 0.89f, ["Sorrel"] = 2.79f, ["Marl"] = 2, ["Moss"] = 1.05f, ["Otter"] = 0.56f, ["Thistle"] = 0.24f, ["Reed"] = 2.62f, ["Figgy"] = 1.9f,
        ["Garnet"] = 0.3f, ["Tinker"] = 1.44f, ["Ribbons"] = 0.42f, ["Penny Clay"] = 1.82f, ["Tumble"] = 0.33f, ["Auntie Cosy"] = 2.32f, ["Thimble"] = 0.46f,
        ["Sorrel Sage"] = 2.2f, ["Quill Express"] = 0.5f, ["Marl Risen"] = 0.48f, ["Magpie Royal"] = 0.34f, ["Bobbin"] = 0.27f, ["Bobbin Upright"] = 0.55f,
        ["Damson"] = 2.35f, ["Zinnia"] = 1.1f, ["Campion"] = 4, ["Trapdoor"] = 0.47f, ["Limelight"] = 0.3f, ["Encore"] = 0.8f, ["Yarrow"] = 4,
        ["Flint Ash"] = 0.21f, ["Honeydew"] = 0.33f, ["Crumb"] = 1.34f, ["Marrow"] = 1.43f, ["Neep"] = 2.73f, ["Doze"] = 1.54f, ["Kettle"] = 1.6f,
        ["Steeple"] = 1.43f, ["Flurry"] = 0.5f, ["Bruin"] = 0.62f, ["Bleached Pell"] = 1.61f, ["Sooty Pell"] = 1.61f, ["Bracken"] = 1.37f, ["Mallow"] = 1.36f,
        ["Betony"] = 2.18f, ["Ivy"] = 0.58f, ["Wisteria"] = 1.37f, ["Aster"] = 1.05f, ["Vetch"] = 0.58f, ["Twine"] = 1.63f, ["Sprig"] = 2.14f,
        ["Halcyon"] = 0.58f, ["Colly"] = 1.56f, ["Cobbet"] = 3.03f, ["Bud"] = 1.94f, ["Dot"] = 3.79f, ["Tumble Aloft"] = 0.36f, ["Prompt"] = 0.74f,
        ["Curtsey"] = 0.74f, ["Stub"] = 0.7f, ["Tulle"] = 0.27f, ["Thunder Sheet"] = 0.68f, ["Batten"] = 0.82f, ["Saffron"] = 0.57f, ["Willow"] = 0.55f,
        ["Opal"] = 0.55f, ["Pearl"] = 1.15f, ["Fern"] = 0.65f, ["Sable"] = 0.67f, ["Celandine"] = 0.5f, ["Petal"] = 1.38f, ["Tam"] = 1.41f, ["Brisa"] = 1.28f,
        ["Odo"] = 1.39f, ["Pell"] = 0.89f, ["Quill"] = 0.44f, ["Dunnock"] = 0.63f, ["Ember"] = 1.29f, ["Wren"] = 0.75f, ["Sedge"] = 0.88f, ["Linnet"] = 0.87f,
        ["Tansy"] = 1.39f, ["Juniper"] = 0.8f, ["Copper"] = 1.35f, ["Larch"] = 0.91f, ["Swift"] = 0.77f, ["Fennel"] = 0.63f, ["Bramble"] = 1.33f,
        ["Kestrel"] = 0.68f, ["Tallow"] = 0.84f, ["Pike"] = 0.78f, ["Vesper"] = 1.14f, ["Tolly"] = 1.24f, ["Pasty"] = 1.33f, ["Whizz"] = 0.81f,
        ["Magpie"] = 0.91f, ["Tam of the Crane"] = 0.61f, ["Brisa Gale"] = 0.74f, ["Odo the Great"] = 1.26f, ["Pell Chandler"] = 1.41f,
        ["Dunnock Ridge"] = 1.27f, ["Ember Sweep"] = 0.66f, ["Rill of the Fountains"] = 1.17f, ["Linnet Aloud"] = 0.66f, ["Lilac"] = 0.82f, ["Damask"] = 0.67f,
        ["Clover"] = 0.33f, ["Marjo"] = 0.57f, ["Quince"] = 1.12f, ["Medlar"] = 1.42f, ["Sloe"] = 0.72f, ["Teasel"] = 0.78f, ["Jay"] = 1.12f, ["Anise"] = 1.3f,
        ["Briony"] = 0.73f, ["Cicely"] = 0.79f, ["Lovage"] = 1.34f, ["Peony"] = 1.19f, ["Bur"] = 0.87f, ["Lark"] = 0.66f, ["Nougat"] = 0.66f,
        ["Peasy and Posy"] = 0.88f, ["Hayward"] = 1.39f, ["Gourda"] = 1.52f, ["Rhubarb"] = 1.32f, ["Nip"] = 0.76f, ["Bindy"] = 0.73f, ["Haw"] = 0.87f,
        ["Burr"] = 0.85f, ["The Moon"] = 1.41f, ["The Clock"] = 1.13f, ["The Star"] = 1.25f, ["The Cloud"] = 0.66f, ["The Tree"] = 0.78f, ["The Well"] = 0.89f,
        ["The Wall"] = 1.42f, ["Coot"] = 0.8f, ["Darn"] = 1.32f, ["Old Spool"] = 1.7f, ["Press"] = 1.39f, ["Chalk"] = 0.63f, ["Tack"] = 0.32f, ["Eyelet"] = 0.53f,
        ["Patchwork"] = 0.7f, ["Suds"] = 0.86f, ["Starch"] = 0.73f, ["Mangle"] = 0.83f, ["Prop"] = 0.7f, ["Griddle"] = 0.83f, ["Ostler"] = 0.4f,
        ["Eiderdown"] = 1.15f, ["Trolley"] = 0.56f, ["Gable"] = 0.66f, ["Buttress"] = 1.57f, ["Steeple Ringing"] = 0.62f, ["Weathercock"] = 0.85f,
        ["Alder"] = 1.24f, ["Verger"] = 1.13f, ["Noon"] = 1.23f, ["Umber"] = 1.29f, ["Mizzle"] = 0.81f, ["Thaw"] = 0.83f, ["Rumble"] = 1.11f, ["Flask"] = 0.63f,
        ["Odd Glove"] = 0.59f, ["Ledger"] = 0.72f, ["Label"] = 0.69f, ["Rook"] = 0.59f, ["Blink"] = 0.79f, ["Sirocco"] = 0.84f, ["Whittle"] = 0.88f,
        ["Skewer"] = 1.12f, ["Icicle"] = 0.81f, ["Bleached Tam"] = 1.24f, ["Bleached Brisa"] = 0.75f, ["Bleached Odo"] = 1.21f, ["Sooty Tam"] = 1.26f,
        ["Sooty Brisa"] = 0.83f, ["Sooty Odo"] = 1.21f,
        ["Skate"] = 1.05f, ["Rill"] = 0.75f, ["Snowball"] = 1.1f, ["Bustle"] = 0.74f, ["Ruffle"] = 0.84f, ["Crank"] = 0.84f, ["Hern"] = 0.74f, ["Soot Hern"] = 0.7f,
        ["Darner"] = 0.74f, ["Teal"] = 2.97f, ["Bellow"] = 2, ["Prism"] = 0.68f, ["Trimmer"] = 1.15f,
    };

    public static float Of(UnitDef unit) => all.GetValueOrDefault(unit.Name.En, 1);
}

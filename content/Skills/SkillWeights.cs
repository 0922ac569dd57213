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
        ["Cobb"] = 1.35f, ["Sorrel"] = 2.06f, ["Marl"] = 1.75f, ["Moss"] = 1.69f, ["Otter"] = 0.88f, ["Thistle"] = 0.4f, ["Reed"] = 1.63f,
        ["Figgy"] = 1.36f, ["Garnet"] = 0.53f, ["Tinker"] = 1.09f, ["Ribbons"] = 0.68f, ["Penny Clay"] = 2.85f, ["Tumble"] = 0.54f,
        ["Auntie Cosy"] = 1.71f, ["Thimble"] = 0.76f, ["Sorrel Sage"] = 1.64f, ["Quill Express"] = 0.81f, ["Marl Risen"] = 0.78f,
        ["Magpie Royal"] = 0.65f, ["Bobbin"] = 0.5f, ["Bobbin Upright"] = 0.87f, ["Damson"] = 1.71f, ["Zinnia"] = 3.5f,
        ["Campion"] = 3.5f, ["Trapdoor"] = 0.47f, ["Limelight"] = 0.3f, ["Encore"] = 0.89f, ["Yarrow"] = 1.1f, ["Flint Ash"] = 0.34f,
        ["Honeydew"] = 0.62f, ["Crumb"] = 1.76f, ["Marrow"] = 1.09f, ["Neep"] = 2, ["Doze"] = 1.15f, ["Kettle"] = 2.59f, ["Steeple"] = 1.43f,
        ["Flurry"] = 0.34f, ["Bruin"] = 0.62f, ["Bleached Pell"] = 1.18f, ["Sooty Pell"] = 1.18f, ["Bracken"] = 1.65f, ["Mallow"] = 1.2f, ["Betony"] = 1.88f,
        ["Ivy"] = 0.81f, ["Wisteria"] = 1.65f, ["Aster"] = 1.37f, ["Vetch"] = 0.91f, ["Twine"] = 1.26f, ["Sprig"] = 1.63f, ["Halcyon"] = 0.9f,
        ["Colly"] = 1.16f, ["Cobbet"] = 2.22f, ["Bud"] = 1.36f, ["Dot"] = 2.71f, ["Tumble Aloft"] = 0.8f,
        ["Prompt"] = 0.74f, ["Curtsey"] = 0.74f, ["Stub"] = 0.7f, ["Tulle"] = 0.27f, ["Thunder Sheet"] = 0.8f, ["Batten"] = 0.82f,
        ["Saffron"] = 0.5f, ["Willow"] = 0.55f, ["Opal"] = 0.55f, ["Pearl"] = 1.15f, ["Fern"] = 0.65f, ["Sable"] = 0.57f, ["Celandine"] = 0.45f, ["Petal"] = 1.1f,
        ["Skate"] = 0.8f, ["Sirocco"] = 0.66f, ["Whittle"] = 0.69f, ["Snowball"] = 0.84f, ["Icicle"] = 0.65f, ["Bustle"] = 0.55f, ["Ruffle"] = 0.62f, ["Crank"] = 0.62f,
        ["Hern"] = .55f, ["Soot Hern"] = .52f, ["Darner"] = .55f, ["Teal"] = 2.2f, ["Blink"] = .75f, ["Bellow"] = 1.5f, ["Prism"] = .5f, ["Trimmer"] = .85f,
    };

    public static float Of(UnitDef unit) => all.GetValueOrDefault(unit.Name.En, 1);
}

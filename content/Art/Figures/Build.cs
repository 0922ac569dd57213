using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Figures;

/// <summary>Body proportions in units; a common figure is 2 high, its head nearly half of that.</summary>
internal sealed record Build(float Legs, float Torso, float Chest, float Belly, Vector3 Head, float Limb, float Hand)
{
    public static readonly Build Common = new(.26f, .50f, .19f, .25f, V(.46f, .42f, .43f), .078f, .095f);
    public static readonly Build Small = new(.17f, .38f, .18f, .24f, V(.48f, .42f, .45f), .075f, .09f);
    public static readonly Build Tall = new(.46f, .66f, .18f, .22f, V(.40f, .41f, .39f), .07f, .09f);
    public static readonly Build Broad = new(.22f, .58f, .36f, .31f, V(.44f, .36f, .40f), .12f, .165f);
    public static readonly Build Round = new(.18f, .52f, .24f, .42f, V(.46f, .39f, .43f), .085f, .10f);

    /// <summary>Also on stilts, or behind something large: the head tells.</summary>
    public bool IsSmall => Head == Small.Head;
}

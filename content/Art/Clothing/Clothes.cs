using Vantoria.Content.Art.Figures;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>The basic layer of clothes, with legs and sleeves: each companion has one of these.</summary>
internal static class Clothes
{
    public static Worn Gown(float flare = .16f, float longer = .08f) => (f, c) =>
    {
        f.Legs(Dye.Cream, Dye.Deep(c.Accent, .8f));
        f.Torso(c.Answer, flare, longer);
        f.Cloth(f.M.Yarn(c.Accent).Ring(V(0, f.Waist - f.B.Torso * .08f - longer + .06f, 0), f.B.Belly + flare - .02f, .045f));
        f.Arms(Dye.Pale(c.Answer), c.Skin, c.Answer);
    };

    /// <summary>A jacket with two buttons over trousers.</summary>
    public static void Suit(Figure f, Dye c)
    {
        f.Legs(Dye.Deep(c.Answer, .62f), Dye.Deep(c.Answer, .42f), 1.1f);
        f.Torso(c.Answer, .03f);
        f.Arms(c.Answer, c.Skin, Dye.Cream);
        f.Collar(c.Accent, 1.05f, .06f);
        foreach (var y in (ReadOnlySpan<float>)[.10f, .24f])
            f.Cloth(f.M.Metal(Dye.Brass).Ball(V(0, f.Waist + y, f.B.Belly + .02f - y * .12f), .035f));
    }

    /// <summary>Washed sleeves and an apron.</summary>
    public static void Smock(Figure f, Dye c)
    {
        f.Legs(Dye.Deep(c.Answer, .7f), Dye.Deep(c.Answer, .46f), 1.05f);
        f.Torso(c.Answer, .08f, .04f);
        f.Arms(Dye.Pale(c.Answer), c.Skin, c.Answer, 1.15f);
        f.Cloth(f.M.Felt(Dye.Cream).Ball(V(0, f.Waist + f.B.Torso * .22f, f.B.Belly * .50f),
            V(f.B.Belly * .90f, f.B.Torso * .50f, f.B.Belly * .78f)));
        f.Collar(c.Accent, .95f, .05f);
    }

    /// <summary>Sleeves and stockings only, for companions whose large item hides the rest.</summary>
    public static void Tights(Figure f, Dye c)
    {
        f.Legs(c.Answer, Dye.Deep(c.Accent, .8f), 1.1f);
        f.Cloth(f.M.Felt(c.Answer).Skirt(V(0, f.Waist + f.B.Torso * .46f, 0), f.B.Torso * .54f, f.B.Belly * .8f, .17f, .08f));
        f.Arms(c.Answer, c.Skin, c.Accent);
    }

    /// <summary>Two feet and nothing above them.</summary>
    public static void Feet(Figure f, Dye c) => f.Legs(c.Answer, c.Accent, 1.2f);
}

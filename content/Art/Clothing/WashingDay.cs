using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Clothes and tools of the Washing Line's people.</summary>
internal static class WashingDay
{
    public static void Shirt(Figure f, Dye c)
    {
        float low = f.Waist - .06f, top = f.Height - .04f;
        var shirt = f.M.At("Spine").Felt(c.Large).Box(V(0, (low + top) / 2, 0), V(.50f, (top - low) / 2, .22f), .11f)
            .Skirt(V(0, low + .06f, 0), .12f, .60f, .50f, .05f, blend: .10f).Lit(.45f);
        f.M.Face(shirt, V(0, f.HeadHeight - .06f, -.42f), 1.15f, 1.0f);
        var collar = f.M.Felt(Dye.Pale(c.Large, .8f));
        foreach (var x in Figure.Sides)
            collar.Cone(V(x * .08f, top + .06f, .20f), V(x * .34f, top - .12f, .24f), .085f, .03f, .02f);
        collar.Ring(V(0, top + .05f, 0), .27f, .085f);
        f.M.Felt(c.Accent).Ball(V(-.13f, top - .03f, .27f), V(.17f, .10f, .07f), .02f, Turned(0, 0, -14))
            .Ball(V(.13f, top - .03f, .27f), V(.17f, .10f, .07f), .02f, Turned(0, 0, 14))
            .Ball(V(0, top - .03f, .31f), .06f, .01f);
        f.M.Felt(c.Answer).Ball(V(0, f.Waist + .30f, .24f), .04f).Ball(V(0, f.Waist + .10f, .25f), .04f);
        // The creases could cut bread.
        foreach (var x in Figure.Sides)
            f.M.Felt(Dye.Deep(c.Large, .86f)).Cone(V(x * .33f, low + .08f, .24f), V(x * .33f, f.Waist + .40f, .22f), .016f, .016f);
        f.Arms(c.Large, c.Answer, c.Accent, 1.5f);
        f.BellPlace = V(.24f, f.Waist + .34f, .24f);
    }

    /// <summary>A small one with a round nose, for collars.</summary>
    public static void CollarIron(Model m, Dye c)
    {
        m.Wood(c.Accent).Cone(V(0, -.26f, 0), V(0, .16f, 0), .055f, .05f);
        m.Metal(Dye.Tin).Cone(V(0, .14f, 0), V(0, .52f, 0), .028f, .028f).Ball(V(0, .72f, 0), V(.17f, .26f, .15f));
        m.Felt(0xFF8A4A).Ball(V(0, .80f, .08f), V(.09f, .12f, .09f)).Lit(.8f);
    }

    public static void Rollers(Figure f, Dye c)
    {
        var across = Turned(0, 0, 90);
        foreach (var x in Figure.Sides)
        {
            var middle = V(x * (f.B.Chest + .34f), f.Neck + .10f, 0);
            f.M.At("Spine").Wood(c.Large).Skirt(middle, .40f, .31f, .31f, .07f, across);
            f.M.Metal(Dye.Tin).Ring(middle + V(x * .34f, 0, 0), .315f, .035f, across).Ring(middle - V(x * .30f, 0, 0), .315f, .035f, across)
                .Ball(middle + V(x * .42f, 0, 0), .09f);
        }
        var crank = V(f.B.Chest + .80f, f.Neck + .10f, 0);
        f.M.Metal(Dye.Tin).Cone(crank, crank + V(.02f, .38f, .10f), .045f, .045f);
        f.M.Wood(c.Accent).Cone(crank + V(.02f, .38f, .10f), crank + V(.30f, .38f, .10f), .06f, .06f);
        // A towel between the rollers.
        f.M.At("Cape").Felt(Dye.Cream)
            .Strand(.16f, .13f, V(-.56f, f.Neck + .34f, -.10f), V(-.60f, f.Neck + .20f, -.36f), V(-.62f, f.Waist + .10f, -.42f));
        f.M.Felt(c.Accent).Strand(.165f, .135f, V(-.62f, f.Waist + .36f, -.425f), V(-.62f, f.Waist + .24f, -.425f));
        f.BellPlace = V(0, f.Neck - .16f, f.B.Chest + .08f);
    }

    public static void CrankHandle(Model m, Dye c)
    {
        m.Wood(c.Accent).Cone(V(0, -.28f, 0), V(0, .12f, 0), .06f, .055f);
        m.Metal(Dye.Tin).Cone(V(0, .10f, 0), V(0, .30f, 0), .035f, .035f).Cone(V(0, .30f, 0), V(.34f, .56f, 0), .05f, .045f)
            .Cone(V(.34f, .56f, 0), V(.34f, .96f, 0), .045f, .045f)
            .Ring(V(.34f, 1.06f, 0), .13f, .05f, Turned(90, 0, 0));
    }

    public static void LinePole(Figure f, Dye c)
    {
        Vector3 foot = V(-.10f, .10f, -.34f), fork = V(.08f, f.Height + .52f, -.30f);
        f.M.At("Cape").Wood(c.Large).Cone(foot, fork, .075f, .07f);
        foreach (var x in Figure.Sides)
            f.M.Wood(c.Large).Cone(fork, fork + V(x * .24f, .36f, 0), .07f, .05f);
        Vector3[] line =
        [
            fork + V(-1.16f, -.20f, 0), fork + V(-.56f, -.02f, 0), fork + V(0, .14f, 0), fork + V(.56f, -.02f, 0), fork + V(1.16f, -.20f, 0),
        ];
        f.M.At("HairTip").Yarn(Dye.Cream).Strand(.028f, .028f, line);
        // Two socks and a handkerchief; none of them his.
        foreach (var (share, color) in (ReadOnlySpan<(float, int)>)[(.08f, c.Accent), (.90f, c.Answer)])
        {
            var at = Around.Path(line, share);
            f.M.Yarn(color).Cone(at - V(0, .04f, 0), at - V(0, .34f, 0), .10f, .10f).Cone(at - V(0, .36f, 0), at + V(.18f, -.42f, 0), .10f, .085f);
            f.M.Wood(Dye.Oak).Cone(at + V(0, .08f, .03f), at - V(0, .08f, -.03f), .03f, .035f);
        }
        var cloth = Around.Path(line, .30f);
        f.M.Felt(Dye.Cream).Box(cloth - V(0, .22f, 0), V(.20f, .21f, .025f), .02f, .02f, Turned(0, 0, 9));
        f.M.Felt(c.Accent).Ball(cloth - V(0, .22f, -.03f), V(.08f, .08f, .02f));
    }

    public static void ForkedStick(Model m, Dye c)
    {
        m.Wood(c.Large).Cone(V(0, -.40f, 0), V(0, .62f, 0), .05f, .05f);
        foreach (var x in Figure.Sides)
            m.Wood(c.Large).Cone(V(0, .60f, 0), V(x * .22f, 1.06f, 0), .05f, .035f);
        m.Yarn(c.Accent).Ring(V(0, .56f, 0), .06f, .035f);
    }
}

/*
 * Draws the hair of a companion into the model of its Figure and returns nothing. Each cut lays a
 * Cap in the hair colour first, and Fringe, locks, beard or foam then go on top of it. Guests
 * lists these methods among the garments, so they share the signature of Figure and Dye. Ties take
 * the accent colour.
 */
using Vantoria.Content.Art.Figures;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

internal static class HairCuts
{
    public static void Bob(Figure f, Dye c)
    {
        f.Cap(c.Hair, .34f);
        f.Fringe(c.Hair, .32f, -.75f, -.35f, .1f, .55f);
        foreach (var x in Figure.Sides)
            f.Hair(c.Hair).Ball(f.H(x * 1.03f, -.32f, -.05f), V(.14f, .27f, .20f));
    }

    public static void Bun(Figure f, Dye c)
    {
        f.Cap(c.Hair, .36f);
        f.Fringe(c.Hair, .38f, -.6f, -.15f, .4f);
        f.Hair(c.Hair).Ball(f.H(0, 1.2f, -.35f), V(.25f, .21f, .24f));
        f.M.At("Head").Felt(c.Accent).Ring(f.H(0, .98f, -.3f), .17f, .045f, Turned(-16, 0, 0));
    }

    public static void Braids(Figure f, Dye c)
    {
        f.Cap(c.Hair, .35f);
        f.Fringe(c.Hair, .35f, -.7f, -.3f, .12f, .55f);
        foreach (var x in Figure.Sides)
        {
            // The braid and its tie name the same bone, and the tie sits just past the last point
            // of the braid, so a new end for one needs a new place for the other.
            f.Braid(c.Hair, .11f, "HairTip", f.H(x * .85f, -.05f, -.35f), f.H(x * 1.35f, -.55f, -.4f), f.H(x * 1.6f, -1.25f, -.3f));
            f.M.At("HairTip").Felt(c.Accent).Ball(f.H(x * 1.62f, -1.28f, -.3f), V(.10f, .07f, .10f));
        }
    }

    public static void Curls(Figure f, Dye c)
    {
        f.Cap(c.Hair, .40f, 1.08f);
        var curls = f.Hair(c.Hair);
        // Odd curls sit at .74 and even ones at .32, in a zigzag. Nine is odd, so the first and
        // the last, which are neighbours, are both low.
        for (var i = 0; i < 9; i++)
            curls.Ball(Around.Ball(f.H(0, .12f, -.08f), f.B.Head * 1.04f, i / 9f + .5f, i % 2 * .42f + .32f), .17f, .04f);
        curls.Ball(f.H(0, 1.02f, -.1f), .2f);
    }

    public static void Crop(Figure f, Dye c)
    {
        f.Cap(c.Hair, .42f, 1.07f);
        f.Fringe(c.Hair, .48f, -.45f, 0, .45f);
    }

    public static void Whiskers(Figure f, Dye c)
    {
        f.Cap(c.Hair, .48f, 1.06f);
        var beard = f.M.At("Head").Yarn(c.Hair);
        foreach (var x in Figure.Sides)
            beard.Cone(f.H(x * .12f, -.46f, 1.0f), f.H(x * .55f, -.52f, .90f), .09f, .07f)
                .Cone(f.H(x * .55f, -.52f, .90f), f.H(x * .78f, -.32f, .80f), .065f, .02f);
    }

    public static void Foam(Figure f, Dye c)
    {
        f.Cap(c.Hair, .36f, 1.07f);
        var foam = f.M.At("Head").Felt(0xF8FCFF);
        // Height repeats after two balls and size after three, so the same pair returns only after
        // six and the foam looks uneven without chance.
        for (var i = 0; i < 8; i++)
            foam.Ball(Around.Ball(f.H(0, .42f, -.08f), f.B.Head * 1.02f, i / 8f, .36f + i % 2 * .2f), .20f + i % 3 * .03f, .03f);
        foam.Ball(f.H(.1f, 1.45f, -.1f), .34f).Ball(f.H(-.25f, 2.0f, -.1f), .24f).Lit(.5f);
        // These loose bubbles hang on HairTip and not on Head, so they can move apart from the
        // foam.
        f.M.At("HairTip").Metal(0xC8ECFA).Ball(f.H(.9f, 2.1f, 0), .12f).Ball(f.H(-1.25f, 1.75f, 0), .085f).Lit(.7f);
    }
}

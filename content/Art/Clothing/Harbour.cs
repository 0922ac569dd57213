/*
 * Draws garments on a Figure and things for the hand into a Model, with lamps and signals as their
 * theme. The methods that take a Figure choose bones by name and measure from its height, neck and
 * waist, so they fit different builds. Those for the hand draw around their own origin and name no
 * bone, because Folded builds a tool both on the bone Grip and in a Model without a skeleton. Lamp
 * is the shared part: GreatLamp calls it with a size of 1.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Clothes and tools of the Nine Lighthouses: lights and signals.</summary>
internal static class Harbour
{
    const int Flame = 0xFFE07A, Glass = 0xBFE8F6;

    /// <summary>
    /// The order counts: GlassCorner uses the index as the place of the stripe, from the top
    /// downwards.
    /// </summary>
    static readonly int[] rainbow = [0xE8534A, 0xF39A3E, 0xF8D94E, 0x6DBA5A, 0x4A9AD8, 0x8A66C4];

    public static void FogHorn(Figure f, Dye c)
    {
        var over = f.Height + .34f;
        ReadOnlySpan<Vector3> way =
        [
            V(0, f.Waist + .06f, -.42f), V(0, f.Neck - .06f, -.78f), V(0, over - .26f, -.92f), V(0, over + .16f, -.42f), V(0, over + .16f, .22f),
        ];
        // The pipe is sixteen short cones along the path. Its radius grows from .11 to .24, and
        // each cone ends with the radius at which the next begins, so no step shows.
        for (var i = 0; i < 16; i++)
        {
            float from = i / 16f, to = (i + 1) / 16f;
            f.M.At("Cape").Metal(c.Large).Cone(Around.Path(way, from), Around.Path(way, to), .11f + from * .13f, .11f + to * .13f, .01f);
            // True for 2, 7 and 12, which gives three hoops. Each is .05 wider than the pipe and
            // .01 of the path shorter at both ends, so it stands out as a band.
            if (i % 5 == 2)
                f.M.Metal(Dye.Brass).Cone(Around.Path(way, from + .01f), Around.Path(way, to - .01f), .16f + from * .13f, .16f + to * .13f, .01f);
        }
        var mouth = way[^1];
        // The quarter turn points the flare forwards. Its narrow end of .25 slips over the pipe's
        // last radius of .24, and the dark disc in the next step closes the opening.
        f.M.Metal(c.Large).Skirt(mouth + V(0, 0, .24f), .28f, .25f, .66f, .04f, Turned(90, 0, 0));
        f.M.Felt(Dye.Ink).Skirt(mouth + V(0, 0, .51f), .05f, .52f, .52f, .01f, Turned(90, 0, 0));
        f.M.Metal(Dye.Brass).Ring(mouth + V(0, 0, .52f), .64f, .06f, Turned(90, 0, 0)).Ball(way[0], .13f);
    }

    public static void Oilskin(Figure f, Dye c)
    {
        // Cut applies to the second ball, which is taken out of the hood in front and below, so
        // that the face stays open.
        f.M.At("Head").Felt(c.Accent).Ball(f.H(0, .46f, -.04f), f.B.Head * V(1.10f, .84f, 1.08f))
            .Ball(f.H(0, -.40f, .62f), f.B.Head * V(1.4f, .94f, 1.3f), .04f).Cut();
        f.M.Felt(Dye.Deep(c.Accent, .86f)).Skirt(f.H(0, .40f, -.10f), .035f, f.B.Head.X * 1.52f, f.B.Head.X * 1.30f, .03f, Turned(-14, 0, 0));
    }

    public static void GlassCorner(Figure f, Dye c)
    {
        Vector3 middle = f.H(0, .10f, 0), half = V(.80f, .74f, .34f);
        var glass = f.M.At("Head").Metal(Glass).Box(middle, half, .04f);
        // Two leaning boxes are cut from the block, mirrored by the sign of x, which leaves it
        // narrow at the top and wide at the foot.
        foreach (var x in Figure.Sides)
            glass.Box(middle + V(x * 1.06f, .40f, 0), V(.60f, 1.7f, 1), .01f, .01f, Turned(0, 0, x * 28)).Cut();
        glass.Lit(.75f);
        f.M.Face(glass, middle + V(0, -.26f, -.50f), 1.36f, 1.05f);
        // Brass holds it at its corners.
        f.M.Metal(Dye.Brass).Cone(middle + V(-.76f, -.72f, 0), middle + V(.76f, -.72f, 0), .09f, .09f).Ball(middle + V(0, .74f, 0), .11f);
        foreach (var (i, color) in rainbow.Index())
        {
            // The stripes start .05 apart but spread to about .13 at their far ends, as the turn
            // falls from .30 to .09. Their radius grows from .028 to .075 along the way, so
            // neighbours still touch.
            var turn = .30f - i * .042f;
            f.M.At("Head").Felt(color)
                .Cone(middle + V(.36f, .06f - i * .05f, -.06f),
                    middle + V(.36f, .06f - i * .05f, -.06f) + V(Cos(turn * 2) * .98f, Sin(turn * 2 - .30f) * .98f, 0), .028f, .075f, .005f).Lit(.7f);
        }
        f.M.At("Spine").Metal(Dye.Brass).Cone(V(0, f.Neck - .04f, 0), middle - V(0, .70f, 0), .07f, .10f);
        f.BellPlace = V(0, f.Neck - .12f, f.B.Chest + .08f);
    }

    /// <summary>He is below it, somewhere.</summary>
    public static void GreatLamp(Figure f, Dye c)
    {
        var middle = V(0, f.Height + .30f, -.62f);
        Lamp(f.M.At("Cape"), middle, 1, c.Large, c.Accent);
        // Only the first point of a strap follows the lamp; the others follow neck, chest and
        // waist. The lamp itself hangs on Cape, the straps on Spine.
        foreach (var x in Figure.Sides)
            f.M.At("Spine").Yarn(Dye.Oak)
                .Strand(.04f, .04f, middle + V(x * .30f, -.66f, .10f), V(x * .26f, f.Neck - .02f, -.06f),
                    V(x * .18f, f.Neck - .16f, f.B.Chest + .05f), V(x * .24f, f.Waist + .04f, -.10f));
    }

    /// <param name="on">Model of a bone, or of an object that isn't held.</param>
    public static void Lamp(Model on, Vector3 middle, float size, int metal, int roof)
    {
        on.Metal(metal).Skirt(middle - V(0, .62f, 0) * size, .09f * size, .50f * size, .44f * size, .03f)
            .Skirt(middle + V(0, .52f, 0) * size, .05f * size, .50f * size, .50f * size, .02f);
        on.Felt(Flame).Skirt(middle - V(0, .04f, 0) * size, .50f * size, .37f * size, .37f * size, .06f).Lit(1.25f);
        for (var i = 0; i < 6; i++)
        {
            // The half step puts the bars at 30, 90, 150 degrees and so on, so none stands
            // straight in front of the flame. At .41 they just clear the glass, whose radius is
            // .37.
            var side = V(Sin((i + .5f) * Tau / 6), 0, Cos((i + .5f) * Tau / 6)) * (.41f * size);
            on.Metal(metal).Cone(middle + side - V(0, .56f, 0) * size, middle + side + V(0, .50f, 0) * size, .036f * size, .036f * size);
        }
        on.Felt(roof).Skirt(middle + V(0, .72f, 0) * size, .17f * size, .50f * size, .14f * size, .03f);
        on.Metal(Dye.Brass).Ball(middle + V(0, .94f, 0) * size, .09f * size)
            .Ring(middle + V(0, 1.10f, 0) * size, .13f * size, .036f * size, Turned(90, 0, 0));
    }

    public static void HandBellows(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Box(V(0, .20f, .10f), V(.20f, .26f, .025f), .10f).Box(V(0, .20f, -.10f), V(.20f, .26f, .025f), .10f)
            .Cone(V(0, -.04f, .09f), V(0, -.28f, .05f), .045f, .04f).Cone(V(0, -.04f, -.09f), V(0, -.28f, -.05f), .045f, .04f);
        // The leather is thicker than the gap between the boards, .09 against .075 to each side,
        // so it sinks into them and leaves no slit.
        m.Felt(c.Answer).Box(V(0, .22f, 0), V(.17f, .22f, .09f), .07f);
        m.Metal(Dye.Brass).Cone(V(0, .44f, 0), V(0, .74f, 0), .07f, .035f);
    }

    /// <summary>A bull's eye out of an old lamp.</summary>
    public static void Lens(Model m, Dye c)
    {
        m.Wood(c.Accent).Cone(V(0, -.24f, 0), V(0, .14f, 0), .045f, .05f);
        m.Metal(Glass).Ball(V(0, .42f, 0), V(.27f, .27f, .10f)).Lit(.9f);
        m.Metal(Dye.Brass).Ring(V(0, .42f, 0), .27f, .045f, Turned(90, 0, 0)).Ring(V(0, .42f, .07f), .15f, .02f, Turned(90, 0, 0));
    }

    /// <summary>Wicks have to be short.</summary>
    public static void WickScissors(Model m, Dye c)
    {
        // The blades cross at a third of their length, near y = .35. The second lies .02 further
        // forward, so that they don't run through the same plane.
        m.Metal(Dye.Tin).Cone(V(-.05f, .16f, 0), V(.10f, .74f, 0), .045f, .016f).Cone(V(.05f, .16f, .02f), V(-.10f, .74f, .02f), .045f, .016f);
        m.Metal(Dye.Brass).Ring(V(-.13f, -.02f, 0), .11f, .035f, Turned(90, 0, 0)).Ring(V(.13f, -.02f, 0), .11f, .035f, Turned(90, 0, 0))
            .Box(V(.13f, .52f, .03f), V(.09f, .08f, .06f), .03f);
    }
}

/*
 * Builds hand-sized props, one method for each, round the origin of the Model that it is given. y
 * is up, and Ring and Skirt lie flat until they are turned; 90 degrees about x makes them face the
 * front. Skirt takes its middle, half its height, the radius below and the radius above. Shapes
 * chained to one Solid add up, and Cut takes the last one away from those before it. No method
 * calls another or keeps anything, so they can run in any order.
 */
using Vantoria.Content.Art.Figures;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>The second tools of the trades. Each is thrown, large, by the skill that it brings, so it has to be known by its outline.</summary>
internal static class OtherThings
{
    public static void HoopNet(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.34f, 0), V(0, .26f, 0), .04f, .04f);
        m.Wood(c.Large).Ring(V(0, .64f, 0), .37f, .05f, Turned(90, 0, 0));
        var net = m.Yarn(Dye.Cream);
        for (var i = -2; i <= 2; i++)
        {
            // Half the length of a string, shorter towards the edge as in a circle: about .35 in
            // the middle, .31 one step out and .13 two steps out. At i = 3 the root would be of a
            // negative number and give NaN, so more strings need new numbers here.
            var half = Sqrt(.12f - i * i * .026f);
            net.Cone(V(i * .15f, .64f - half, 0), V(i * .15f, .64f + half, 0), .018f, .018f).Cone(V(-half, .64f + i * .15f, 0),
                V(half, .64f + i * .15f, 0), .018f, .018f);
        }
        m.Felt(c.Accent).Ball(V(0, .27f, 0), V(.09f, .07f, .09f));
    }

    public static void Broom(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.62f, 0), V(0, .60f, 0), .036f, .036f);
        m.Yarn(c.Large).Skirt(V(0, .86f, 0), .26f, .11f, .34f, .04f);
        // The rings follow the slope of the bristles, which widen from .11 at y .60 to .34 at y
        // 1.12. At y .78 that is about .19, and the ring there is .185.
        m.Felt(c.Accent).Ring(V(0, .66f, 0), .13f, .045f).Ring(V(0, .78f, 0), .185f, .03f);
        for (var i = 0; i < 7; i++)
            m.Yarn(Dye.Deep(c.Large)).Cone(V(Sin(i * Tau / 7) * .24f, .96f, Cos(i * Tau / 7) * .24f),
                V(Sin(i * Tau / 7) * .38f, 1.28f, Cos(i * Tau / 7) * .38f), .05f, .02f);
    }

    public static void Bellows(Model m, Dye c)
    {
        m.Wood(c.Answer).Ball(V(0, .40f, .13f), V(.32f, .36f, .04f)).Cone(V(0, .1f, .13f), V(0, -.26f, .13f), .06f, .05f);
        m.Wood(c.Answer).Ball(V(0, .40f, -.13f), V(.32f, .36f, .04f)).Cone(V(0, .1f, -.13f), V(0, -.26f, -.13f), .06f, .05f);
        // A half depth of .12 carries the bag past the inner faces of the boards, which are at
        // .09, so no gap shows.
        m.Felt(c.Large).Ball(V(0, .40f, 0), V(.28f, .33f, .12f));
        m.Metal(Dye.Brass).Cone(V(0, .72f, 0), V(0, 1.06f, 0), .09f, .045f).Ball(V(0, .42f, .18f), V(.08f, .08f, .03f));
    }

    public static void Sponge(Model m, Dye c)
    {
        m.Felt(c.Large).Box(V(.04f, .24f, 0), V(.40f, .30f, .20f), .12f);
        // The holes are dark discs, not cuts. The face is at z .20, and they are centred at .19
        // with a half depth of .03, so .02 of each stands out, front and back.
        var holes = m.Felt(Dye.Deep(c.Large, .68f));
        foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)
            [(-.20f, .36f, .07f), (.10f, .40f, .05f), (.28f, .26f, .08f), (-.04f, .20f, .09f), (-.26f, .10f, .05f), (.16f, .06f, .06f)])
            foreach (var z in Figure.Sides)
                holes.Ball(V(x, y, z * .19f), V(r, r, .03f), .002f);
        m.Metal(c.Accent).Ball(V(-.26f, -.20f, 0), V(.05f, .08f, .05f)).Ball(V(.22f, -.24f, 0), V(.06f, .10f, .06f)).Lit(.5f);
    }

    public static void LullabyBook(Model m, Dye c)
    {
        m.Felt(c.Answer).Box(V(-.20f, .30f, -.03f), V(.22f, .30f, .03f), .03f, .01f, Turned(0, 18, 0))
            .Box(V(.20f, .30f, -.03f), V(.22f, .30f, .03f), .03f, .01f, Turned(0, -18, 0));
        m.Felt(Dye.Cream).Box(V(-.18f, .31f, .03f), V(.18f, .26f, .03f), .03f, .01f, Turned(0, 18, 0))
            .Box(V(.18f, .31f, .03f), V(.18f, .26f, .03f), .03f, .01f, Turned(0, -18, 0));
        // A sleeping moon on one page, and a star on the other.
        m.Felt(c.Large).Ball(V(-.19f, .34f, .10f), V(.11f, .13f, .03f), .002f).Ball(V(-.13f, .38f, .10f), V(.09f, .11f, .06f), .002f).Cut();
        m.Felt(c.Accent).Star(V(.19f, .34f, .10f), .11f);
    }

    public static void SpinningPlate(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.62f, 0), V(0, .62f, 0), .035f, .022f);
        m.Felt(Dye.Cream).Skirt(V(0, .68f, 0), .045f, .22f, .48f, .03f);
        m.Felt(c.Large).Ring(V(0, .73f, 0), .46f, .035f).Ring(V(0, .70f, 0), .28f, .025f);
        // The dots lie at .37, halfway between the rings of .28 and .46.
        for (var i = 0; i < 6; i++)
            m.Felt(c.Accent).Ball(V(Sin(i * Tau / 6) * .37f, .75f, Cos(i * Tau / 6) * .37f), V(.05f, .02f, .05f), .002f);
    }

    public static void StringOfCranes(Model m, Dye c)
    {
        m.Yarn(Dye.Oak).Strand(.018f, .018f, V(0, -.28f, 0), V(.02f, .3f, 0), V(0, .92f, 0));
        int[] colors = [c.Large, Dye.Cream, c.Accent];
        // The cranes hang at y .06, .42 and .78. A fourth would need a fourth colour, or the index
        // runs out of the array, and a longer string: it would hang at 1.14, and the string ends
        // at .92.
        for (var i = 0; i < 3; i++)
        {
            var at = V(0, .06f + i * .36f, 0);
            m.Felt(colors[i]).Cone(at, at + V(.34f, .16f, 0), .10f, .015f, .01f).Cone(at, at + V(-.34f, .16f, 0), .10f, .015f, .01f)
                .Cone(at, at + V(.08f, .02f, .30f), .06f, .015f, .01f).Cone(at, at + V(-.04f, .20f, -.24f), .05f, .012f, .01f);
        }
    }

    public static void Washtub(Model m, Dye c)
    {
        m.Wood(c.Large).Skirt(V(.02f, .10f, 0), .17f, .34f, .44f, .03f);
        // Each hoop stands just clear of the wall, which widens from .34 at y -.07 to .44 at y
        // .27. At y .02 the wall is about .367 and the hoop .375, so a hoop moved up or down needs
        // a new radius.
        m.Metal(Dye.Tin).Ring(V(.02f, .02f, 0), .375f, .028f).Ring(V(.02f, .20f, 0), .425f, .028f);
        m.Metal(0x8FD3EA).Ball(V(.02f, .275f, 0), V(.38f, .05f, .38f)).Lit(.4f);
        m.Felt(Dye.Leaf).Ball(V(-.12f, .33f, .10f), V(.15f, .02f, .15f), .002f);
        m.Felt(c.Accent).Ball(V(-.12f, .38f, .10f), V(.075f, .065f, .075f));
    }

    public static void LifeRing(Model m, Dye c)
    {
        var at = V(.04f, .40f, 0);
        m.Felt(c.Large).Ring(at, .34f, .12f, Turned(90, 0, 0));
        // PI / 4 sets the bands on the diagonals. Their half depth of .14 against the ring's .12
        // keeps them showing on both faces.
        for (var i = 0; i < 4; i++)
            m.Felt(Dye.Cream).Ball(at + V(Sin(i * PI / 2 + PI / 4) * .34f, Cos(i * PI / 2 + PI / 4) * .34f, 0), V(.15f, .15f, .14f), .002f);
        m.Yarn(Dye.Oak).Strand(.03f, .025f, V(-.18f, .02f, .04f), V(-.34f, -.14f, .02f), V(-.20f, -.36f, 0), V(-.36f, -.52f, 0));
    }

    public static void SkimmingStone(Model m, Dye c)
    {
        m.Felt(c.Large).Ball(V(.12f, .10f, .06f), V(.34f, .12f, .27f));
        m.Felt(Dye.Cream).Ring(V(.12f, .10f, .06f), .29f, .03f, Turned(14, 0, 22));
        m.Metal(c.Accent).Ball(V(.30f, .22f, .10f), V(.05f, .02f, .05f), .002f);
    }

    public static void Parachute(Model m, Dye c)
    {
        var top = V(0, .78f, 0);
        var silk = m.Felt(c.Large);
        // The box reaches up to the ball's middle, at y .78, and is wider than the ball, so Cut
        // leaves just the upper half as a dome.
        silk.Ball(top, V(.56f, .40f, .56f)).Box(top - V(0, .36f, 0), V(.8f, .36f, .8f), .01f).Cut();
        for (var i = 0; i < 6; i++)
        {
            var rim = top + V(Sin(i * Tau / 6) * .54f, .01f, Cos(i * Tau / 6) * .54f);
            m.Yarn(Dye.Cream).Cone(rim, V(0, -.10f, 0), .014f, .014f);
            m.Felt(i % 2 == 0 ? c.Accent : Dye.Cream).Ball(rim, V(.09f, .07f, .09f));
        }
        m.Wood(Dye.Oak).Cone(V(-.12f, -.12f, 0), V(.12f, -.12f, 0), .045f, .045f);
    }

    /// <summary>Rolled up under the arm.</summary>
    public static void DoorMat(Model m, Dye c)
    {
        var at = V(.10f, -.02f, .14f);
        // Both radii are .20, so this is a plain roll, and the turn about z lays it along x. Its
        // ends are .46 to either side, where the loop draws the coils.
        m.Yarn(c.Large).Skirt(at, .46f, .20f, .20f, .04f, Turned(0, 0, 90));
        foreach (var x in Figure.Sides)
        {
            m.Yarn(c.Accent).Ring(at + V(x * .46f, 0, 0), .13f, .03f, Turned(0, 0, 90)).Ring(at + V(x * .46f, 0, 0), .05f, .028f, Turned(0, 0, 90));
            m.Felt(Dye.Cream).Ring(at + V(x * .26f, 0, 0), .205f, .03f, Turned(0, 0, 90));
        }
    }

    public static void SugarSieve(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.30f, 0), V(0, .16f, 0), .045f, .04f);
        m.Metal(Dye.Tin).Skirt(V(0, .44f, 0), .09f, .26f, .30f, .02f, Turned(90, 0, 0));
        m.Felt(0xFFFFFF).Ball(V(0, .44f, .06f), V(.25f, .25f, .10f)).Lit(.3f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.26f, .04f), (.30f, .10f), (.20f, -.10f), (-.34f, .24f)])
            m.Felt(0xFFFFFF).Ball(V(x, y, 0), .04f);
    }

    public static void SunsetGlass(Model m, Dye c)
    {
        m.Metal(Dye.Brass).Skirt(V(0, -.16f, 0), .025f, .19f, .14f, .02f).Cone(V(0, -.14f, 0), V(0, .14f, 0), .03f, .03f);
        m.Metal(c.Large).Skirt(V(0, .34f, 0), .20f, .07f, .27f, .03f).Lit(.7f);
        m.Felt(0xFFB24A).Ball(V(0, .52f, 0), V(.24f, .05f, .24f)).Lit(1.2f);
        m.Felt(c.Accent).Ball(V(0, .60f, 0), V(.14f, .11f, .14f)).Lit(1.2f);
    }

    public static void TinBee(Model m, Dye c)
    {
        var at = V(0, .20f, 0);
        m.Metal(c.Large).Ball(at, V(.24f, .24f, .36f));
        // The radii are those of the body at each place: .24 * Sqrt(1 - (.08 / .36) squared) is
        // about .234, and .12 behind the middle it is .226. A stripe moved along z needs a new
        // radius, or it sinks in or floats.
        m.Metal(Dye.Ink).Ring(at + V(0, 0, .08f), .235f, .045f, Turned(90, 0, 0)).Ring(at - V(0, 0, .12f), .225f, .045f, Turned(90, 0, 0));
        m.Metal(Dye.Tin).Ball(at + V(.26f, .24f, 0), V(.20f, .04f, .14f), .01f, Turned(0, 0, 30))
            .Ball(at + V(-.26f, .24f, 0), V(.20f, .04f, .14f), .01f, Turned(0, 0, -30)).Lit(.5f);
        // The key that winds it up.
        m.Metal(Dye.Brass).Cone(at - V(0, 0, .36f), at - V(0, 0, .50f), .03f, .03f).Ring(at - V(0, .08f, .56f), .08f, .03f, Turned(90, 90, 0))
            .Ring(at + V(0, .08f, -.56f), .08f, .03f, Turned(90, 90, 0));
        m.Felt(c.Accent).Ball(at + V(.10f, .08f, .31f), .05f).Ball(at + V(-.10f, .08f, .31f), .05f);
    }

    public static void TossRings(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.34f, 0), V(0, .74f, 0), .045f, .035f);
        int[] colors = [c.Large, Dye.Cream, c.Answer];
        // The rings tip by -6, 1 and 8 degrees about x and by 8, 2 and -4 about z, as if tossed
        // on. The hole is .27 - .075 = .195 wide from its middle, which leaves room round the
        // stick for the tilt and the drift.
        for (var i = 0; i < 3; i++)
            m.Felt(colors[i]).Ring(V(.02f * i, .14f + i * .19f, 0), .27f, .075f, Turned(i * 7 - 6, 0, 8 - i * 6));
        m.Metal(Dye.Brass).Ball(V(0, .80f, 0), .075f);
    }

    public static void CustardJug(Model m, Dye c)
    {
        m.Felt(c.Large).Skirt(V(.02f, .18f, 0), .24f, .20f, .27f, .05f).Cone(V(.20f, .38f, 0), V(.44f, .48f, 0), .10f, .05f);
        m.Felt(Dye.Cream).Strand(.045f, .045f, V(-.20f, .36f, 0), V(-.44f, .28f, 0), V(-.38f, .06f, 0), V(-.18f, .04f, 0));
        m.Felt(0xFFD45A).Ball(V(.04f, .42f, 0), V(.23f, .05f, .23f)).Cone(V(.44f, .46f, 0), V(.50f, .18f, 0), .05f, .035f)
            .Ball(V(.50f, .12f, 0), .06f)
            .Lit(.4f);
        m.Felt(c.Accent).Ring(V(.02f, .12f, 0), .235f, .03f);
    }

    public static void Sparklers(Model m, Dye c)
    {
        m.Felt(c.Large).Box(V(0, .02f, 0), V(.18f, .26f, .09f), .03f);
        m.Felt(Dye.Cream).Box(V(0, .02f, .08f), V(.12f, .12f, .02f), .02f, .002f);
        foreach (var (x, lean) in (ReadOnlySpan<(float, float)>)[(-.10f, -.20f), (0, .02f), (.10f, .22f)])
        {
            // The more a wire leans, the lower it ends: the first ends at x -.30, y .78 and the
            // middle one at x .02, y .87. Abs makes left and right count alike.
            var end = V(x + lean, .88f - Abs(lean) * .5f, 0);
            m.Metal(Dye.Tin).Cone(V(x, .2f, 0), end, .018f, .018f);
            m.Felt(c.Accent).Star(end, .16f).Lit(1.3f);
        }
    }

    public static void Confetti(Model m, Dye c)
    {
        m.Felt(Dye.Cream).Cone(V(0, -.26f, 0), V(0, .36f, 0), .06f, .25f).Ring(V(0, .36f, 0), .25f, .035f);
        m.Felt(c.Answer).Ring(V(0, .12f, 0), .175f, .03f);
        int[] colors = [c.Large, c.Accent, Dye.Brass, 0x6AB8E8];
        for (var i = 0; i < 12; i++)
        {
            // Each piece is 2.4 radians, about 137.5 degrees, further round than the last, so they
            // don't line up in columns. Height and spread grow with i, from y .44 at the mouth of
            // the cone to about .94 for the last.
            var at = V(Sin(i * 2.4f) * (.10f + i * .022f), .44f + i * .045f, Cos(i * 2.4f) * (.10f + i * .016f));
            m.Felt(colors[i % 4]).Ball(at, V(.06f, .045f, .02f), .002f);
        }
    }

    public static void PennyWhistle(Model m, Dye c)
    {
        m.Metal(c.Large).Cone(V(0, -.30f, 0), V(0, .74f, 0), .055f, .05f);
        m.Felt(c.Accent).Cone(V(0, .72f, 0), V(0, .92f, 0), .075f, .045f);
        for (var i = 0; i < 6; i++)
            m.Felt(Dye.Ink).Ball(V(0, -.14f + i * .12f, .05f), V(.028f, .028f, .02f), .002f);
        // Its price hangs on it.
        m.Yarn(Dye.Cream).Strand(.015f, .015f, V(0, .56f, 0), V(.16f, .46f, 0), V(.22f, .30f, 0));
        // The middle at y .16 and a radius of .13 bring the top of the tag to .29, just under the
        // string's end at .30.
        m.Metal(0xE07A3E).Skirt(V(.24f, .16f, 0), .025f, .13f, .13f, .01f, Turned(90, 0, 0));
    }

    public static void Magnet(Model m, Dye c)
    {
        // Cut has to come before the arms. It removes the ring above y .48, and the arms then
        // start at .44, below the cut, so they join what is left. Added before the box, they would
        // lose their upper part as well.
        m.Felt(c.Large).Ring(V(0, .44f, 0), .27f, .095f, Turned(90, 0, 0)).Box(V(0, .74f, 0), V(.5f, .26f, .3f), .01f).Cut()
            .Cone(V(-.27f, .44f, 0), V(-.27f, .66f, 0), .095f, .095f).Cone(V(.27f, .44f, 0), V(.27f, .66f, 0), .095f, .095f);
        m.Metal(Dye.Tin).Cone(V(-.27f, .66f, 0), V(-.27f, .86f, 0), .10f, .10f).Cone(V(.27f, .66f, 0), V(.27f, .86f, 0), .10f, .10f);
        m.Wood(Dye.Oak).Cone(V(0, .12f, 0), V(0, -.28f, 0), .05f, .045f);
        m.Metal(Dye.Brass).Star(V(-.02f, 1.02f, 0), .09f).Lit(.6f);
    }

    public static void ShakenTap(Model m, Dye c)
    {
        m.Felt(0xB8783E).Skirt(V(0, .06f, 0), .28f, .17f, .17f, .04f).Cone(V(0, .34f, 0), V(0, .56f, 0), .12f, .06f);
        // The half depth of .175 is a little over the bottle's radius of .17, so the label shows
        // on front and back.
        m.Felt(c.Large).Box(V(0, .04f, 0), V(.12f, .11f, .175f), .02f, .002f);
        m.Metal(Dye.Brass).Cone(V(-.06f, .58f, 0), V(.20f, .62f, 0), .055f, .045f).Cone(V(0, .60f, 0), V(0, .78f, 0), .03f, .03f)
            .Cone(V(-.11f, .78f, 0), V(.11f, .78f, 0), .03f, .03f);
        m.Felt(0xFFF3DC).Ball(V(.30f, .64f, 0), V(.12f, .07f, .07f)).Ball(V(.46f, .70f, 0), .06f).Ball(V(.56f, .60f, 0), .045f).Lit(.4f);
    }

    public static void Teapot(Model m, Dye c)
    {
        m.Felt(c.Large).Ball(V(.02f, .20f, 0), V(.31f, .27f, .31f)).Cone(V(.24f, .16f, 0), V(.54f, .46f, 0), .09f, .045f);
        m.Felt(c.Answer).Ball(V(.02f, .46f, 0), V(.15f, .05f, .15f)).Ball(V(.02f, .54f, 0), .05f);
        m.Felt(Dye.Cream).Strand(.045f, .045f, V(-.24f, .34f, 0), V(-.50f, .30f, 0), V(-.46f, .04f, 0), V(-.22f, .06f, 0));
        // A leaf stands up in it, which is luck.
        m.Felt(Dye.Leaf).Cone(V(.02f, .60f, 0), V(.05f, .84f, 0), .03f, .02f).Ball(V(.10f, .88f, 0), V(.10f, .05f, .03f)).Lit(.2f);
    }

    public static void Pincushion(Model m, Dye c)
    {
        var at = V(.02f, .22f, 0);
        m.Felt(c.Large).Ball(at, V(.30f, .24f, .30f));
        for (var i = 0; i < 6; i++)
            m.Yarn(c.Answer).Cone(at + V(0, .22f, 0), at + V(Sin(i * Tau / 6) * .31f, 0, Cos(i * Tau / 6) * .31f), .02f, .02f);
        int[] heads = [c.Accent, Dye.Cream, Dye.Brass];
        for (var i = 0; i < 9; i++)
        {
            // The slant of one pin. i % 3 sets its rise to .55, .75 or .95, and the same i % 3
            // picks the head, so each height has its own colour.
            var way = V(Sin(i * 2.4f) * .8f, .55f + i % 3 * .2f, Cos(i * 2.4f) * .8f);
            // The pin has to start inside the cushion. Its surface lies at about .28, .24 and .21
            // of way for the three rises, so a start later than .2 would soon leave the steepest
            // pins loose in the air.
            m.Metal(Dye.Tin).Cone(at + way * .2f, at + way * .50f, .014f, .014f);
            m.Felt(heads[i % 3]).Ball(at + way * .52f, .05f, .002f);
        }
    }
}

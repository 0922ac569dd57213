/*
 * Builds wading birds, a wooden duck, insect parts and the small tools that go with them. Hern and
 * SootHern differ in body but share Head, which makes neck, face, beak and crest; Hern also uses
 * Toes for the foot it stands on. The costume methods work on a Figure: they name a bone with At,
 * add shapes to it, and the three whole bodies end by setting BellPlace. Since At stays in force,
 * a shape without one joins the bone named last, even when a helper named it. The tools take only
 * a Model and are built about its origin, with the grip low and the business end up.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Bodies and tools of the Reed Parliament's members, who are animals.</summary>
internal static class Marsh
{
    /// <summary>
    /// The colour of glass, shared by the wings in FourPanes and the tool in Pane so that they
    /// match.
    /// </summary>
    const int Pool = 0xCDEBF4;

    /// <summary>Room for a neck.</summary>
    public static readonly Build Wader = new(.50f, .52f, .22f, .30f, V(.40f, .64f, .40f), .065f, .085f);

    /// <summary>On one leg: the other one is voting.</summary>
    public static void Hern(Figure f, Dye c)
    {
        // Belly, tail, waistcoat, buttons and chain are placed from this point, so moving it moves
        // them together. The legs and the bell are measured from the waist instead.
        var belly = V(0, f.Waist + .24f, -.06f);
        f.M.At("Spine").Felt(c.Large).Ball(belly, V(.36f, .38f, .42f)).Cone(belly + V(0, -.04f, -.30f), belly + V(0, -.34f, -.76f), .20f, .07f, .10f);
        // The waistcoat and its buttons.
        f.M.Felt(c.Answer).Ball(belly + V(0, .01f, .02f), V(.385f, .36f, .41f)).Box(belly + V(0, 0, -.50f), V(1, 1, .46f), .02f, .03f).Cut()
            .Box(belly + V(0, .42f, .40f), V(.13f, .22f, .3f), .05f, .02f, Turned(0, 0, 45)).Cut();
        // The buttons sink back with the curve of the belly: the middle one at -.03 has Z .43, and
        // those at -.16 and .10 are both .13 away from it and get .43 - .13 * .16, about .409.
        foreach (var y in (ReadOnlySpan<float>)[-.16f, -.03f, .10f])
            f.M.Metal(Dye.Brass).Ball(belly + V(0, y, .43f - Abs(y + .03f) * .16f), .04f);
        // The chain begins beside the middle button, at the same height and depth, and runs round
        // to the side.
        f.M.Metal(Dye.Brass).Strand(.018f, .018f, belly + V(.04f, -.03f, .43f), belly + V(.16f, -.14f, .40f), belly + V(.27f, -.07f, .32f));
        Head(f, c);
        f.Arms(c.Large, Dye.Deep(c.Large), c.Answer, 1.3f);
        // He stands on this one.
        f.M.At("LegR").Felt(c.Accent).Cone(V(.08f, f.Waist + .02f, 0), V(.08f, .10f, 0), .05f, .04f);
        // Both legs are drawn by hand here instead of with Legs. Only this one reaches the ground
        // and gets toes, on the foot's own bone.
        Toes(f.M.At("FootR").Felt(c.Accent), V(.08f, .04f, 0));
        // The raised leg goes forward to a knee .22 under the waist and then back, and it ends
        // only .30 under the waist.
        f.M.At("LegL").Felt(c.Accent).Cone(V(-.14f, f.Waist, .04f), V(-.16f, f.Waist - .22f, .30f), .05f, .042f)
            .Cone(V(-.16f, f.Waist - .22f, .30f), V(-.15f, f.Waist - .30f, .02f), .042f, .036f);
        f.BellPlace = V(.0f, f.Waist + .55f, .30f);
    }

    /// <summary>The same bird, still in the chimney in which it lives.</summary>
    public static void SootHern(Figure f, Dye c)
    {
        float low = .12f, rim = f.Neck - .06f;
        // Centre and half height are the mean and half the difference of the two ends, so the
        // chimney fills exactly the space from `low` to `rim` for a figure of any height.
        f.M.At("Spine").Felt(c.Answer).Skirt(V(0, (low + rim) / 2, 0), (rim - low) / 2, .52f, .43f, .05f).Lit(.2f);
        f.M.Felt(Dye.Pale(c.Answer, .25f)).Ring(V(0, rim, 0), .45f, .085f).Ring(V(0, low + .10f, 0), .52f, .07f);
        // Five marks of mortar, each .06 of a circle long, start a fifth of a circle apart.
        for (var i = 0; i < 5; i++)
            f.M.Felt(Dye.Deep(c.Answer, .7f))
                .Cone(Around.Waist(i / 5f + .06f, .49f, low + .34f), Around.Waist(i / 5f + .12f, .485f, low + .34f), .03f, .03f);
        // A flat dark disc at the rim stands in for the hollow, so the chimney needs no cut. Its
        // radius of .40 stays within the rim's .43.
        f.M.Felt(Dye.Ink).Ball(V(0, rim + .02f, 0), V(.40f, .07f, .40f));
        // Smoke, which goes where it wants.
        foreach (var (x, y, z, r) in (ReadOnlySpan<(float, float, float, float)>)[(-.34f, .16f, -.26f, .20f), (-.56f, .48f, -.36f, .26f),
            (-.40f, .90f, -.52f, .32f), (-.74f, 1.28f, -.50f, .24f)])
            f.M.At("Cape").Yarn(0x9C90A8).Ball(V(x, rim + y, z), r, .06f).Lit(.2f);
        Head(f, c);
        f.Arms(c.Large, Dye.Deep(c.Large), null, 1.3f);
        f.Legs(c.Accent, c.Accent, 1.3f);
        f.BellPlace = V(0, rim - .20f, .48f);
    }

    /// <summary>A long neck, and a beak that was cut to write with.</summary>
    static void Head(Figure f, Dye c)
    {
        // Skull, cheeks, beak and crest hang from this point. The method ends with HairTip as the
        // current bone, so a caller that adds shapes afterwards must name its own.
        var middle = f.H(0, .12f, 0);
        f.M.At("Head").Felt(c.Large).Ball(middle, V(.35f, .33f, .36f));
        // The neck crosses from one bone to the other. Its lower stretch is tied to the spine and
        // its upper one to the head, so that it bends between them when the head moves.
        f.M.Felt(Dye.Cream).Strand(.15f, .13f, V(0, f.Neck - .16f, .08f), V(0, f.Neck + .10f, .16f), V(0, f.Neck + .26f, .0f), middle - V(0, .16f, 0))
            .On("Spine", V(0, f.Neck, 0), V(0, f.Neck + .1f, 0))
            .On("Head", V(0, f.Neck + .2f, 0), middle);
        var cheeks = f.M.At("Head").Felt(Dye.Cream).Ball(middle + V(0, -.02f, .10f), V(.32f, .29f, .30f)).Lit(.5f);
        f.M.Face(cheeks, middle + V(0, .03f, 0), 1.45f, 1.12f);
        // The beak changes material at `cut`: felt from `root` to there, then metal to `tip`. The
        // metal starts .04 earlier and covers the joint.
        Vector3 root = middle + V(0, -.08f, .34f), cut = middle + V(0, -.16f, .84f), tip = middle + V(0, -.24f, 1.30f);
        f.M.Felt(0xF2B23E).Cone(root, cut, .115f, .07f);
        f.M.Metal(Dye.Tin).Cone(cut - V(0, 0, .04f), cut + V(0, -.02f, .12f), .085f, .095f).Cone(cut + V(0, -.02f, .12f), tip, .09f, .012f, .02f);
        // The slit of the nib lies .065 above the metal's axis so that it shows on top. The ball
        // is the ink that hangs at the point.
        f.M.Felt(Dye.Ink).Cone(cut + V(0, .065f, .14f), tip + V(0, .02f, -.06f), .014f, .01f).Ball(tip + V(0, -.03f, -.02f), V(.05f, .07f, .05f));
        f.M.At("HairTip").Felt(Dye.Ink)
            .Strand(.07f, .02f, middle + V(0, .26f, .06f), middle + V(0, .40f, -.28f), middle + V(0, .34f, -.66f), middle + V(0, .12f, -.98f))
            .Strand(.05f, .02f, middle + V(.10f, .24f, .0f), middle + V(.14f, .50f, -.30f), middle + V(.12f, .56f, -.66f));
    }

    /// <summary>
    /// Draws into a solid that the caller has already made, so bone and colour are the caller's
    /// choice.
    /// </summary>
    static void Toes(Solid foot, Vector3 heel)
    {
        // The side toes reach less far forward, .24 - .13 * .4 = .188 against .24, so the three
        // tips lie nearly on an arc about the heel.
        foreach (var x in (ReadOnlySpan<float>)[-.13f, 0, .13f])
            foot.Cone(heel, heel + V(x, -.01f, .24f - Abs(x) * .4f), .04f, .03f, .01f);
        foot.Cone(heel, heel + V(0, 0, -.13f), .035f, .028f, .01f);
    }

    /// <summary>Out of two windows of the old mill. They whirr.</summary>
    public static void FourPanes(Figure f, Dye c)
    {
        foreach (var x in Figure.Sides)
            foreach (var (y, half, tilt) in (ReadOnlySpan<(float, Vector2, float)>)[(.34f, new(.62f, .27f), 18), (-.30f, new(.50f, .23f), -14)])
            {
                // Both angles are multiplied by x, which makes the left pair the mirror image of
                // the right one. The upper panes tilt by 18 degrees and the lower ones by 14 the
                // other way.
                var turn = Turned(0, x * 14, x * tilt);
                // Adding half the width keeps the inner edge .20 from the centre, before turning,
                // however wide a pane is. `across` and `up` are the pane's own axes after the
                // turn, and the frame must be measured along them to stay on the glass.
                Vector3 middle = V(x * (.20f + half.X), f.Neck + y, -.34f), across = Vector3.Transform(Vector3.UnitX, turn),
                    up = Vector3.Transform(Vector3.UnitY, turn);
                f.M.At("Cape").Metal(Pool).Box(middle, V(half.X, half.Y, .02f), .02f, turn: turn).Lit(.7f);
                var frame = f.M.Wood(c.Large);
                // Each pass lays one long and one short edge, so two passes close the frame. The
                // bar in the middle comes after the loop because it is needed once.
                foreach (var side in Figure.Sides)
                {
                    frame.Cone(middle + across * half.X - up * (half.Y * side), middle - across * half.X - up * (half.Y * side), .055f, .055f, .01f);
                    frame.Cone(middle + across * (half.X * side) - up * half.Y, middle + across * (half.X * side) + up * half.Y, .055f, .055f, .01f);
                }
                frame.Cone(middle - up * half.Y, middle + up * half.Y, .035f, .035f, .01f);
            }
        // The remains of a dragonfly.
        for (var i = 0; i < 6; i++)
            f.M.At("Hips").Felt(i % 2 == 0 ? c.Large : Dye.Ink)
                .Ball(V(0, f.Waist + .10f + i * .02f, -.32f - i * .17f), V(.13f - i * .008f, .12f - i * .008f, .12f), .02f);
    }

    public static void GreatEyes(Figure f, Dye c)
    {
        f.Cap(Dye.Deep(c.Answer), .42f, yarn: false);
        foreach (var x in Figure.Sides)
        {
            var eye = f.H(x * .66f, .74f, .36f);
            f.M.At("Head").Metal(c.Accent).Ball(eye, V(.27f, .25f, .24f)).Lit(.5f);
            // The glint moves outwards with x, up and forward, so that it breaks through the
            // surface of the eye instead of staying inside it.
            f.M.Felt(0xFFFFFF).Ball(eye + V(x * .05f, .11f, .17f), V(.07f, .05f, .04f)).Lit(1);
            f.M.Felt(Dye.Ink).Strand(.022f, .018f, f.H(x * .26f, 1.0f, .40f), f.H(x * .40f, 1.5f, .62f), f.H(x * .66f, 1.7f, .86f));
        }
    }

    /// <summary>Carved so well that ducks believe it.</summary>
    public static void Decoy(Figure f, Dye c)
    {
        var middle = V(0, f.Waist + .18f, -.08f);
        f.M.At("Spine").Wood(c.Answer).Ball(middle, V(.56f, .42f, .74f))
            .Cone(middle + V(0, .16f, -.56f), middle + V(0, .62f, -.92f), .24f, .05f, .10f);
        // The paler ball is smaller but sits .14 further forward, so it shows only at the breast:
        // it reaches .14 + .66 = .80, and the body .74. The box cuts away what lies behind .14.
        f.M.Wood(Dye.Pale(c.Answer)).Ball(middle + V(0, -.03f, .14f), V(.50f, .38f, .66f))
            .Box(middle - V(0, 0, .60f), V(1, 1, .74f), .02f, .04f).Cut();
        foreach (var x in Figure.Sides)
        {
            f.M.Wood(Dye.Deep(c.Answer, .8f)).Ball(middle + V(x * .48f, .08f, -.10f), V(.13f, .24f, .48f));
            // The accent colour appears only here.
            f.M.Felt(c.Accent).Ball(middle + V(x * .55f, .05f, -.26f), V(.08f, .12f, .20f));
        }
        var head = f.H(0, .10f, .04f);
        f.M.At("Head").Wood(c.Large).Ball(head, f.B.Head * 1.02f);
        f.M.At("Spine").Wood(Dye.Cream).Ring(V(0, f.Neck, .02f), .36f, .06f);
        // Face needs this front piece as its surface, so it is kept. It is smaller than the head
        // but moved forward by .14, which brings it out in front.
        var front = f.M.Wood(Dye.Pale(c.Answer, .6f)).Ball(head + V(0, -.04f, .14f), f.B.Head * V(.80f, .84f, .84f)).Lit(.5f);
        f.M.Face(front, head + V(0, .02f, 0), 1.9f, 1.45f);
        f.M.Wood(0xF2B23E).Box(head + V(0, -.14f, .62f), V(.17f, .045f, .20f), .045f, turn: Turned(10, 0, 0))
            .Box(head + V(0, -.20f, .56f), V(.13f, .03f, .13f), .03f);
        // The handle swings out together with the rod.
        var ring = middle + V(0, .44f, -.26f);
        // Rod, line and float meet in this point. It is measured from the figure's height, so the
        // float hangs at the same distance from the head on tall and short figures.
        var tip = V(.30f, f.Height + 1.02f, .34f);
        f.M.At("Cape").Wood(Dye.Oak)
            .Strand(.085f, .05f, middle + V(0, -.10f, -.66f), V(-.16f, f.Height - .30f, -1.16f), V(-.06f, f.Height + .66f, -.86f),
                V(.12f, f.Height + 1.10f, -.26f), tip);
        // The line ends .58 under the tip, and the float, with its middle at -.72 and a half
        // height of .17, begins at -.55, so the end is hidden inside. The second strand ties the
        // rod to the ring.
        f.M.Yarn(Dye.Cream).Strand(.026f, .026f, tip, tip + V(.05f, -.34f, .02f), tip + V(0, -.58f, 0))
            .Strand(.026f, .026f, V(-.14f, f.Height - .10f, -1.12f), ring + V(0, .16f, -.10f), ring);
        f.M.Felt(c.Accent).Ball(tip + V(0, -.72f, 0), V(.15f, .17f, .15f));
        // Slightly wider than the float, .155 against .15, so it shows as a coloured band around
        // the upper part.
        f.M.Felt(0xE8504A).Ball(tip + V(0, -.66f, 0), V(.155f, .09f, .155f));
        f.M.Metal(Dye.Brass).Ring(ring, .09f, .028f, Turned(90, 0, 0));
        f.Arms(Dye.Deep(c.Answer, .8f), Dye.Deep(c.Answer, .7f), null, 1.4f);
        f.Legs(0xF2B23E, 0xF2B23E, 1.5f);
        f.BellPlace = V(-.16f, f.Neck - .02f, .50f);
    }

    public static void InkPot(Model m, Dye c)
    {
        m.Felt(c.Answer).Ball(V(0, .06f, 0), V(.21f, .17f, .21f)).Skirt(V(0, .24f, 0), .07f, .10f, .12f, .02f);
        // The ball is the surface of the ink at the mouth, and the cone a drip outside that grows
        // thicker towards its lower end.
        m.Felt(Dye.Ink).Ball(V(0, .30f, 0), V(.10f, .03f, .10f)).Cone(V(.12f, .28f, 0), V(.17f, .08f, 0), .03f, .045f);
        m.Metal(Dye.Brass).Ring(V(0, .18f, 0), .115f, .025f).Ring(V(-.22f, .08f, 0), .09f, .025f, Turned(90, 0, 0));
    }

    public static void CoalTongs(Model m, Dye c)
    {
        // The arms leave one pivot, spread to .15 and close again to .07. The jaws at .60 reach
        // into the coal, whose middle is at .66, so it looks gripped.
        foreach (var x in Figure.Sides)
            m.Metal(Dye.Tin).Strand(.03f, .03f, V(0, -.20f, 0), V(x * .15f, .20f, 0), V(x * .07f, .56f, 0))
                .Ball(V(x * .09f, .60f, 0), V(.06f, .05f, .07f));
        m.Metal(Dye.Brass).Ball(V(0, -.24f, 0), .06f);
        m.Felt(0x5A4A5E).Ball(V(0, .66f, 0), V(.16f, .14f, .15f));
        m.Felt(0xFF8A3E).Ball(V(.02f, .72f, .08f), V(.09f, .07f, .08f)).Lit(1.2f);
    }

    public static void Pane(Model m, Dye c)
    {
        m.Metal(Pool).Box(V(0, .34f, 0), V(.26f, .32f, .02f), .02f).Lit(.8f);
        // Each pass adds one level and one upright bar. They lie .33 and .27 from the middle, .01
        // outside the glass, and so cover its edges.
        foreach (var side in Figure.Sides)
            m.Wood(c.Large).Cone(V(-.27f, .34f + side * .33f, 0), V(.27f, .34f + side * .33f, 0), .045f, .045f)
                .Cone(V(side * .27f, .01f, 0), V(side * .27f, .67f, 0), .045f, .045f);
        m.Wood(c.Large).Cone(V(-.26f, .34f, 0), V(.26f, .34f, 0), .028f, .028f).Cone(V(0, .02f, 0), V(0, .66f, 0), .028f, .028f);
    }

    public static void StringReel(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.24f, 0), V(0, .62f, 0), .04f, .04f).Skirt(V(0, .10f, 0), .03f, .19f, .19f, .02f)
            .Skirt(V(0, .48f, 0), .03f, .19f, .19f, .02f);
        // The ball of string spans .29 - .18 = .11 to .47, between the discs at .10 and .48, and
        // its radius of .17 stays inside their .19.
        m.Yarn(Dye.Cream).Ball(V(0, .29f, 0), V(.17f, .18f, .17f))
            .Strand(.024f, .02f, V(.15f, .26f, 0), V(.34f, .16f, 0), V(.40f, -.08f, 0), V(.30f, -.24f, 0));
    }
}

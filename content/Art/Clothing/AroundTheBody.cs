/*
 * Builds bulky costumes out of simple solids on a figure's model, f.M, in the colours of a Dye.
 * Garments take heights from the figure's waist, neck or head, so that they fit toys of different
 * sizes, and use Around to spread parts in a ring. A shape followed by Cut is taken away from its
 * solid, so each Cut has to stay right behind its shape. At names the bone for a part; many later
 * parts name none, so keep the statements in order. Many garments end by setting BellPlace to a
 * spot at their front. TallLetter relies on the measures of Bottle, and SewingTable calls Machine.
 */
using Vantoria.Content.Art.Figures;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

internal static class AroundTheBody
{
    /// <summary>Needs a wide chest, or the arms stay inside.</summary>
    public static void Barrel(Figure f, Dye c)
    {
        // The ball's upright radius, round, is half as long again as the barrel is half high, so
        // the ends fall where the ball is still wide and can be cut flat.
        float top = f.Neck + .10f, low = .12f, middle = (top + low) / 2, half = (top - low) / 2, round = half * 1.5f;
        // Boxes are given by middle and half size: the upper one is .4 half high and sits .4 above
        // top, so its underside is exactly at top, and the lower one mirrors that at low. The last
        // ball hollows out the upper end around the neck.
        f.M.At("Spine").Wood(c.Large).Ball(V(0, middle, 0), V(.66f, round, .62f)).Box(V(0, top + .4f, 0), V(1, .4f, 1), .01f).Cut()
            .Box(V(0, low - .4f, 0), V(1, .4f, 1), .01f).Cut().Ball(V(0, top + .02f, 0), V(.44f, .12f, .42f)).Cut();
        // The hoops follow the bulge by the ball's own formula. With round at 1.5 halves the root
        // is Sqrt(1 - share * share / 2.25): a share of .28 gives a radius of about .63, and .72
        // gives .57. Change the factor 1.5 and the hoops follow.
        foreach (var share in (ReadOnlySpan<float>)[-.72f, -.28f, .28f, .72f])
            f.M.Metal(c.Accent).Ring(V(0, middle + share * half, 0), .645f * Sqrt(1 - share * share * half * half / round / round), .04f);
        var seams = f.M.Wood(Dye.Deep(c.Large, .6f));
        // Each seam is one bent strand through four points, and stops at .95 so that it ends just
        // short of the flat ends.
        for (var i = 0; i < 10; i++)
            seams.Strand(.018f, .018f, Stave(i, -.95f), Stave(i, -.4f), Stave(i, .4f), Stave(i, .95f));
        f.BellPlace = V(0, middle, .66f);

        // Gives a point on the barrel's skin, where share goes from -1 at low to 1 at top. It uses
        // middle, half and round from above, so seams and hoops stay on the same curve.
        Vector3 Stave(int i, float share)
        {
            var wide = Sqrt(1 - share * share * half * half / round / round);
            // .628 is a tenth of a full circle in radians, one step for each of the ten seams. The
            // extra half step leaves the very front free between the first seam and the last. The
            // radii are .005 more than the ball's, so the seams show on its surface.
            return V(Sin((i + .5f) * .628f) * .665f * wide, middle + share * half, Cos((i + .5f) * .628f) * .625f * wide);
        }
    }

    /// <summary>Knitted for a tea pot: it goes over everything and leaves a hole for the face.</summary>
    public static void Cosy(Figure f, Dye c)
    {
        // The upright half size is chosen so that the top comes out at f.Height + .10, wherever
        // the middle lies.
        Vector3 middle = V(0, f.HeadHeight * .56f, -.03f), half = V(.80f, f.Height - f.HeadHeight * .56f + .10f, .72f);
        var hole = f.H(0, -.08f, 1.25f);
        // Each band runs between two shares of the half height, and begins where the one before it
        // ends; change both numbers together or a gap opens. The last goes to 1.2, beyond the
        // ball's top at 1, so the crown stays whole.
        foreach (var (color, from, to) in (ReadOnlySpan<(int, float, float)>)
            [(c.Large, -.9f, -.28f), (Dye.Cream, -.28f, -.05f), (c.Large, -.05f, .34f), (Dye.Cream, .34f, .52f), (c.Large, .52f, 1.2f)])
        {
            // Every band starts as the same full ball and is then trimmed, which keeps the outline
            // smooth from one colour to the next.
            var band = f.M.At("Spine").Yarn(color).Ball(middle, half);
            // The boxes are 1 half high and stand 1 below from and 1 above to, so only the slice
            // between the two is left.
            band.Box(middle + V(0, half.Y * from - 1, 0), V(2, 1, 2), .01f, .02f).Cut()
                .Box(middle + V(0, half.Y * to + 1, 0), V(2, 1, 2), .01f, .02f).Cut();
            // The face hole has to be cut from each band, since each is a solid of its own. The
            // wide box reaches from -.82 to .10 and trims whatever hangs below .10, just under the
            // ring at .15.
            f.Shell(band.Ball(hole, f.B.Head * V(.94f, .82f, 1.0f), .03f).Cut().Box(V(0, -.36f, 0), V(2, .46f, 2), .01f, .02f).Cut());
        }
        f.M.At("Head").Yarn(c.Accent).Ring(f.H(0, -.08f, 1.02f), .37f, .055f, Turned(80, 0, 0));
        f.M.Yarn(c.Accent).Ball(middle + V(0, half.Y + .08f, 0), .19f);
        f.M.At("Spine").Yarn(Dye.Cream).Ring(V(0, .15f, -.03f), .70f, .075f);
        f.BellPlace = f.H(0, -1.22f, 1.62f);
    }

    /// <summary>A skirt that a circus could use.</summary>
    public static Worn Tent(float reach) => (f, c) =>
    {
        float top = f.Waist + .16f, low = .13f;
        // Skirt takes a middle, half a height, then the lower radius and the upper one: here reach
        // at the ground and .17 at the belt.
        f.M.At("Hips").Felt(c.Large).Skirt(V(0, (top + low) / 2, 0), (top - low) / 2, reach, .17f, .03f);
        var panels = f.M.Felt(Dye.Cream);
        var hem = f.M.Yarn(c.Accent);
        for (var i = 0; i < 8; i++)
        {
            // The panels start at the upper radius and stop .10 inside the hem, widening from .035
            // to .145 as the skirt does. The divisor must be a float, or each turn would be 0.
            panels.Cone(Around.Waist(i / 8f, .17f, top - .05f), Around.Waist(i / 8f, reach - .10f, low + .10f), .035f, .145f, .01f);
            // Two balls for each step make sixteen scallops; those below a panel stand .05 further
            // out than those between.
            hem.Ball(Around.Waist((i + .5f) / 8f, reach - .03f, low + .02f), V(.13f, .07f, .13f), .01f)
                .Ball(Around.Waist(i / 8f, reach + .02f, low + .02f), V(.13f, .07f, .13f), .01f);
        }
    };

    /// <summary>A lantern flower from the belt to the ground, lit from within.</summary>
    public static void Lantern(Figure f, Dye c)
    {
        float top = f.Waist + .14f, low = .26f;
        // The ball is .06 higher and lower than the span from low to top, so that belt and foot
        // sink into it.
        Vector3 middle = V(0, (top + low) / 2, 0), half = V(.66f, (top - low) / 2 + .06f, .64f);
        f.M.At("Hips").Felt(c.Large).Ball(middle, half).Skirt(V(0, low + .02f, 0), .10f, .50f, .50f, .06f, blend: .08f).Lit(1.0f);
        var ribs = f.M.Felt(Dye.Deep(c.Large, .84f));
        // The ribs share middle and half with the ball and so lie on its surface. Half a step of
        // turn puts the first two a sixteenth to either side of the front.
        for (var i = 0; i < 8; i++)
            ribs.Strand(.030f, .030f, Around.Ball(middle, half, (i + .5f) / 8, .90f), Around.Ball(middle, half, (i + .5f) / 8, .45f),
                Around.Ball(middle, half, (i + .5f) / 8, -.1f), Around.Ball(middle, half, (i + .5f) / 8, -.6f));
        var petals = f.M.Felt(Dye.Pale(c.Large, .75f));
        // Ten petals at 36 degrees make the full circle. The rotation uses the same step as the
        // place, so the long side, .30, points outward on every petal.
        for (var i = 0; i < 10; i++)
            petals.Ball(Around.Waist(i / 10f, .66f, low - .07f), V(.20f, .045f, .30f), .01f, Turned(9, i * 36, 0));
        petals.Lit(.3f);
        f.M.Felt(c.Accent).Ring(V(0, top - .01f, 0), f.B.Belly + .03f, .07f);
        f.BellPlace = V(0, f.Neck - .12f, f.B.Chest + .06f);
    }

    public static void Bottle(Figure f, Dye c)
    {
        float low = .12f, shoulder = f.Height - .10f, middle = (low + shoulder) / 2;
        // Three skirts make body, shoulder and neck. They overlap, the shoulder from .08 below its
        // line to .40 above and the neck from .24 to .76, so that the blends have something to
        // melt together. The face is cut last, through all three.
        f.Shell(f.M.At("Spine").Metal(c.Large).Skirt(V(0, middle, -.02f), middle - low, .62f, .62f, .16f)
            .Skirt(V(0, shoulder + .16f, -.02f), .24f, .56f, .20f, .05f, blend: .14f)
                .Skirt(V(0, shoulder + .50f, -.02f), .26f, .20f, .20f, .03f, blend: .08f)
            .Ball(f.H(0, -.08f, 1.28f), f.B.Head * V(.96f, .90f, 1.0f), .04f).Cut().Lit(.45f));
        f.M.At("Head").Metal(Dye.Deep(c.Large)).Ring(V(0, shoulder + .68f, -.02f), .20f, .06f)
            .Ring(f.H(0, -.08f, 1.24f), .42f, .045f, Turned(84, 0, 0), .002f);
        f.M.Wood(0xD9A066).Skirt(V(0, shoulder + .84f, -.02f), .15f, .17f, .23f, .04f);
        // The label is a ring slightly wider than the glass, .645 against .62. The box removes all
        // of it behind z = .26, so only the front is left.
        f.M.At("Spine").Felt(Dye.Cream).Skirt(V(0, f.Neck - .26f, -.02f), .15f, .645f, .645f, .02f)
            .Box(V(0, f.Neck - .26f, -.42f), V(1, .5f, .68f), .01f).Cut();
        f.M.Felt(c.Accent).Ball(V(.16f, f.Neck - .25f, .62f), V(.08f, .08f, .03f));
        f.BellPlace = V(-.10f, f.Neck - .24f, .66f);
    }

    /// <summary>Stands in the neck of that bottle, where its cork was.</summary>
    public static void TallLetter(Figure f, Dye c)
    {
        // Bottle has its rim at shoulder + .68 with the shoulder at f.Height - .10, which makes
        // f.Height + .58. Change one and the other must follow.
        var mouth = f.Height + .58f;
        // Reaches from .18 below the rim to .70 above it, and at .26 is wider than the cork's .23,
        // so it hides the cork.
        f.M.At("Spine").Felt(Dye.Cream).Skirt(V(0, mouth + .26f, -.02f), .44f, .26f, .26f, .03f);
        f.M.Felt(c.Accent).Ring(V(0, mouth + .24f, -.02f), .26f, .06f).Ball(V(0, mouth + .24f, .26f), V(.13f, .13f, .05f));
    }

    public static void Booth(Figure f, Dye c)
    {
        float sill = f.Neck - .10f, roof = f.Height + .14f;
        // The counter spans .16 to sill; half the sum gives its middle and half the difference its
        // half height. The back wall does the same from sill to roof.
        f.M.At("Spine").Felt(c.Large).Box(V(0, (sill + .16f) / 2, 0), V(.64f, (sill - .16f) / 2, .44f), .05f);
        f.M.Felt(Dye.Deep(c.Large, .62f)).Box(V(0, (sill + roof) / 2, -.42f), V(.62f, (roof - sill) / 2, .045f), .02f);
        var stripes = f.M.Felt(Dye.Cream);
        // The stripes are .02 deeper than the counter on each face, so they stand out from it, and
        // .02 shorter at each end.
        foreach (var x in (ReadOnlySpan<float>)[-.42f, 0, .42f])
            stripes.Box(V(x, (sill + .16f) / 2, 0), V(.095f, (sill - .20f) / 2, .46f), .03f, .002f);
        f.M.Wood(c.Accent).Box(V(0, sill + .02f, .06f), V(.70f, .045f, .52f), .03f);
        var posts = f.M.Wood(Dye.Brass);
        foreach (var x in Figure.Sides)
            posts.Cone(V(x * .60f, sill, .40f), V(x * .60f, roof, .40f), .038f, .038f);
        // Awning rolls lie .30 apart and are .155 thick at the front, so they just meet there.
        // They slope down from back to front, and the outer ones and the middle one take the main
        // colour.
        for (var i = 0; i < 5; i++)
            f.M.Felt(i % 2 == 0 ? c.Large : Dye.Cream)
                .Cone(V((i - 2) * .30f, roof + .22f, -.42f), V((i - 2) * .30f, roof + .02f, .58f), .12f, .155f);
        f.M.Metal(Dye.Brass).Star(V(0, roof + .44f, .0f), .20f);
        f.BellPlace = V(0, sill - .20f, .49f);
    }

    /// <summary>A kettle with feet.</summary>
    public static void Kettle(Figure f, Dye c)
    {
        var middle = V(0, f.Waist + .16f, 0);
        f.M.At("Spine").Metal(c.Large).Ball(middle, V(.66f, .42f, .60f));
        f.M.Metal(Dye.Deep(c.Large)).Ring(middle - V(0, .04f, 0), .645f, .04f);
        // The first point of the spout lies inside the body, so no gap shows at the joint. Both
        // ends of the handle do the same on the other side.
        f.M.Metal(c.Large).Strand(.17f, .085f, middle + V(-.48f, -.10f, .08f), middle + V(-.86f, .10f, .10f), middle + V(-1.00f, .42f, .12f),
            middle + V(-1.20f, .50f, .13f));
        f.M.Wood(c.Accent).Strand(.065f, .065f, middle + V(.52f, .22f, 0), middle + V(.90f, .30f, 0), middle + V(1.00f, .02f, 0),
            middle + V(.88f, -.22f, 0), middle + V(.56f, -.18f, 0));
        f.BellPlace = middle + V(0, .10f, .62f);
    }

    /// <summary>A tower up to the chin: boards, a small window, and a quilt against the cold.</summary>
    public static void Tower(Figure f, Dye c)
    {
        var top = f.Neck + .02f;
        f.M.At("Spine").Felt(c.Answer).Box(V(0, (top + .12f) / 2, 0), V(.42f, (top - .12f) / 2, .38f), .05f);
        var patches = f.M.Felt(c.Large);
        var others = f.M.Felt(c.Accent);
        // i % 4 is the column and i / 4, in whole numbers, the row; their sum decides the colour.
        // So patch 3 ends the first row and patch 4 begins the second in the same colour, and the
        // squares still alternate upward. Each is .236 wide at a spacing of .225, so they overlap
        // slightly.
        for (var i = 0; i < 8; i++)
            ((i % 4 + i / 4) % 2 == 0 ? patches : others)
                .Box(V((i % 4 - 1.5f) * .225f, .28f + i / 4 * .225f, 0), V(.118f, .118f, .435f), .03f, .004f);
        f.M.Wood(Dye.Cream).Box(V(0, top - .02f, 0), V(.50f, .05f, .46f), .03f);
        f.BellPlace = V(0, top - .24f, .44f);
    }

    /// <summary>Stands up behind the head like that of a villain on a stage.</summary>
    public static void HighCollar(Figure f, Dye c)
    {
        // A second cone, narrower and .08 higher, hollows out the first and leaves a thin wall.
        // The box then takes away everything in front of z = .10.
        f.M.At("Spine").Felt(c.Large).Skirt(V(0, f.Neck + .26f, -.08f), .34f, .26f, .82f, .03f)
            .Skirt(V(0, f.Neck + .34f, -.08f), .34f, .24f, .80f, .02f).Cut().Box(V(0, f.Neck + .5f, .72f), V(1.2f, .8f, .62f), .1f, .03f).Cut();
        f.M.At("Cape").Felt(c.Large).Skirt(V(0, f.Neck - .30f, -.14f), .36f, .44f, .22f, .05f)
            .Box(V(0, f.Neck - .4f, .36f), V(.7f, .6f, .36f), .05f, .04f).Cut();
    }

    /// <summary>Longer than the street.</summary>
    public static void LongScarf(Figure f, Dye c)
    {
        f.M.At("Spine").Yarn(c.Large).Ring(V(0, f.Neck + .02f, .01f), f.B.Chest + .05f, .095f)
            .Ring(V(0, f.Neck - .12f, .02f), f.B.Chest + .08f, .09f, Turned(8, 0, 6));
        var from = V(.10f, f.Neck - .02f, -.20f);
        Tail([from, from + V(.34f, .14f, -.24f), from + V(.70f, .06f, -.36f), from + V(1.02f, .22f, -.44f), from + V(1.28f, .62f, -.50f),
            from + V(1.56f, .86f, -.56f), from + V(1.92f, .80f, -.62f)], 18);
        Tail([from, from + V(.30f, -.20f, -.24f), from + V(.62f, -.36f, -.32f), from + V(.92f, -.22f, -.38f), from + V(1.24f, -.08f, -.44f)], 10);

        // Lays a striped tail along way, which needs at least two points: the second and the one
        // before the last are read directly.
        void Tail(Vector3[] way, int parts)
        {
            Solid[] stripes = [f.M.At("Cape").Yarn(c.Large), f.M.Yarn(Dye.Cream)];
            // Each piece ends where the next begins, as both ask Path for the same share. Every
            // fourth piece is cream and a little thicker.
            for (var i = 0; i < parts; i++)
                stripes[i % 4 == 3 ? 1 : 0].Cone(Around.Path(way, i / (float)parts), Around.Path(way, (i + 1f) / parts),
                    i % 4 == 3 ? .143f : .125f, i % 4 == 3 ? .143f : .13f, .02f);
            foreach (var stripe in stripes)
                stripe.On("Spine", from, from).On("Cape", way[1], way[^1]);
            // The fringe continues the last stretch of the tail at .42 of its length, fanned out
            // by 26 degrees to both sides.
            var end = way[^1] - way[^2];
            for (var i = -1; i <= 1; i++)
                f.M.At("Cape").Yarn(c.Accent).Cone(way[^1], way[^1] + Vector3.Transform(end * .42f, Turned(0, 0, i * 26)), .045f, .035f);
        }
    }

    public static void Waistcoat(Figure f, Dye c)
    {
        f.Cloth(f.M.Felt(c.Answer).Ball(V(0, f.Waist + f.B.Torso * .40f, 0), V(f.B.Belly + .05f, f.B.Torso * .60f, f.B.Belly + .03f)));
        // Two cones that start thin at the middle and thicken outward make a bow at the neck.
        foreach (var x in Figure.Sides)
            f.M.At("Spine").Felt(c.Accent).Cone(V(0, f.Neck - .05f, f.B.Belly * .74f), V(x * .16f, f.Neck - .04f, f.B.Belly * .74f), .035f,
                .085f);
        f.Cloth(f.M.Metal(Dye.Brass).Ball(V(0, f.Waist + .12f, f.B.Belly + .04f), .04f).Ball(V(0, f.Waist, f.B.Belly + .0f), .04f));
        f.BellPlace = V(.16f, f.Waist + .20f, f.B.Belly + .02f);
    }

    public static void Cushions(Figure f, Dye c)
    {
        int[] covers = [c.Large, c.Accent, Dye.Pale(c.Large)];
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < 6; i++)
            {
                // The upper row is shifted by half a cushion, as with bricks. Six cushions and
                // three covers come out even, so no neighbours in a row match.
                var turn = (i + row * .5f) / 6;
                f.M.At("Spine").Felt(covers[(i + row) % 3])
                    .Ball(Around.Waist(turn, .50f - row * .10f, f.Waist + .06f + row * .34f), V(.28f, .21f, .17f), .02f,
                    Turned(0, turn * 360, 0));
            }
        // The cords lie at the heights of the two rows and at about their outer faces: .50 + .17
        // and .40 + .17. Move the rows and these must move too.
        f.M.Yarn(0xE8C48A).Ring(V(0, f.Waist + .06f, 0), .665f, .03f).Ring(V(0, f.Waist + .40f, 0), .565f, .03f);
        f.BellPlace = V(0, f.Waist + .36f, .62f);
    }

    /// <summary>Bristles to the ground, and the stick where it belongs.</summary>
    public static void Broom(Figure f, Dye c)
    {
        float top = f.Waist + .10f, low = .08f;
        var bristles = f.M.At("Hips").Yarn(c.Large).Skirt(V(0, (top + low) / 2 + .04f, 0), (top - low) / 2, .54f, .20f, .05f);
        // The tips end by turns at .06 and .12 above the ground, for a ragged edge.
        for (var i = 0; i < 12; i++)
            bristles.Cone(Around.Waist(i / 12f, .40f, low + .20f), Around.Waist(i / 12f, .64f, low - .02f + i % 2 * .06f), .10f, .05f);
        f.M.Felt(c.Accent).Ring(V(0, top - .10f, 0), .25f, .05f).Ring(V(0, top - .24f, 0), .33f, .05f);
        f.M.At("Cape").Wood(Dye.Oak).Cone(V(-.10f, f.Waist, -.26f), V(-.62f, f.Height + .66f, -.34f), .065f, .065f);
        f.M.Felt(c.Accent).Ball(V(-.63f, f.Height + .70f, -.34f), .10f);
    }

    /// <summary>The only real costume, far too large.</summary>
    public static void Fleece(Figure f, Dye c)
    {
        Vector3 middle = V(0, f.HeadHeight * .62f, -.08f), half = V(.74f, f.HeadHeight * .62f - .06f, .66f);
        var wool = f.M.At("Spine").Yarn(c.Large).Ball(middle, half);
        // Three rows of seven tufts, at heights -.52, .06 and .64 of the ball. Each row is turned
        // by .07, about half the gap between tufts, so the middle row fills the gaps of the
        // others.
        for (var i = 0; i < 21; i++)
            wool.Ball(Around.Ball(middle, half * .96f, i % 7 / 7f + i / 7 * .07f, i / 7 * .58f - .52f), .23f, .02f);
        // The face is cut after the tufts and the topknot, so that no wool is left in front of it.
        wool.Ball(f.H(0, .75f, -.1f), .36f).Ball(f.H(0, -.10f, 1.3f), f.B.Head * V(.96f, .86f, 1.08f), .03f).Cut();
        f.Shell(wool).Lit(.25f);
        foreach (var x in Figure.Sides)
            f.M.At("Head").Felt(c.Accent).Ball(f.H(x * 1.62f, .52f, .1f), V(.26f, .11f, .13f), .02f, Turned(0, 0, -x * 24));
        f.BellPlace = V(0, f.Neck - .20f, .70f);
    }

    /// <summary>A ball of glass with weather in it, on its foot.</summary>
    public static void SnowGlobe(Figure f, Dye c)
    {
        Vector3 middle = V(0, f.HeadHeight - .04f, -.05f), half = V(.82f, .80f, .78f);
        f.Shell(f.M.At("Spine").Metal(c.Large).Ball(middle, half).Ball(f.H(0, -.08f, 1.42f), f.B.Head * V(.94f, .86f, 1.05f), .04f).Cut()
            .Lit(.6f));
        f.M.At("Head").Yarn(Dye.Cream).Ring(f.H(0, -.08f, 1.40f), .40f, .075f, Turned(84, 0, 0));
        f.M.At("Spine").Wood(c.Accent).Skirt(V(0, f.Waist + .04f, -.03f), .16f, .70f, .58f, .05f);
        // Shell hands back a solid that can still be added to, so the flakes come afterwards.
        var snow = f.Shell(f.M.Felt(0xFFFFFF));
        // Steps of .382 turn, close to the golden angle, scatter the flakes without visible
        // columns. Heights run from -.83 to 1.03; for the last, past the pole, Around.Ball holds
        // the width at 0, so it sits right on top.
        for (var i = 0; i < 14; i++)
            snow.Ball(Around.Ball(middle, half * 1.0f, i * .382f % 1, i / 7f - .88f + .05f), .055f + i % 3 * .015f, .002f);
        snow.Lit(.8f);
        f.BellPlace = V(0, f.Waist + .06f, .66f);
    }

    /// <summary>A collar of the nocturnal companions: two shutters, which close.</summary>
    public static void Shutters(Figure f, Dye c)
    {
        foreach (var x in Figure.Sides)
        {
            var turn = Turned(0, -x * 26, -x * 9);
            var middle = V(x * .66f, f.Neck + .50f, -.16f);
            // The inner box is deeper than the frame, .2 against .05, so it cuts right through and
            // leaves only a border.
            f.M.At("Spine").Wood(c.Large).Box(middle, V(.36f, .68f, .05f), .03f, turn: turn).Box(middle, V(.27f, .58f, .2f), .01f, .002f, turn).Cut();
            var slats = f.M.Wood(Dye.Pale(c.Large, .25f));
            // The offsets are turned with the frame so that the slats stay in it. In the product
            // the tilt of 28 degrees comes first, about the slat's own length, and then the turn
            // of the shutter.
            for (var i = 0; i < 6; i++)
                slats.Box(middle + Vector3.Transform(V(0, (i - 2.5f) * .19f, 0), turn), V(.28f, .065f, .03f), .02f, .002f,
                    Quaternion.Normalize(turn * Turned(28, 0, 0)));
            f.M.Metal(Dye.Brass).Ball(middle + Vector3.Transform(V(-x * .25f, 0, .08f), turn), .055f)
                .Cone(V(x * .16f, f.Neck - .02f, .06f), middle + Vector3.Transform(V(-x * .30f, -.56f, 0), turn), .045f, .045f);
        }
    }

    /// <summary>Instead of legs.</summary>
    public static void Spring(Figure f, Dye c)
    {
        const int turns = 3, steps = 10;
        float low = .10f, high = f.Waist + .02f;
        f.M.At("Hips").Metal(c.Large).Skirt(V(0, low - .03f, 0), .05f, .42f, .38f, .03f);
        var wire = f.M.Metal(Dye.Tin);
        // Thirty short rods make three coils. The end of one is Turn(i + 1), the start of the
        // next, so the wire has no breaks.
        for (var i = 0; i < turns * steps; i++)
            wire.Cone(Turn(i), Turn(i + 1), .048f, .048f, .004f);
        f.M.Metal(c.Large).Skirt(V(0, high, 0), .05f, .34f, .30f, .03f);

        // Climbs from low to high while the radius shrinks from .33 to .27. Turns above 1 are
        // fine, as sine and cosine repeat.
        Vector3 Turn(int i) => Around.Waist(i / (float)steps, .33f - .06f * i / (turns * steps), Maths.Lerp(low, high, i / (float)(turns * steps)));
    }

    /// <summary>In front of a round belly.</summary>
    public static void SewingTable(Figure f, Dye c)
    {
        const float z = .92f;
        var top = f.Waist + .06f;
        f.M.At("Hips").Wood(0xB8743E).Box(V(0, top, z), V(1.00f, .06f, .36f), .04f).Box(V(.58f, top - .15f, z + .04f), V(.26f, .10f, .28f), .03f);
        f.M.Metal(Dye.Brass).Ball(V(.58f, top - .15f, z + .34f), .045f);
        foreach (var x in Figure.Sides)
            f.M.Metal(c.Answer).Cone(V(x * .86f, top, z), V(x * .74f, .08f, z + .28f), .045f, .04f)
                .Cone(V(x * .86f, top, z), V(x * .74f, .08f, z - .28f), .045f, .04f);
        f.M.Metal(c.Answer).Box(V(0, .12f, z), V(.36f, .03f, .17f), .02f).Cone(V(-.74f, .14f, z), V(.74f, .14f, z), .03f, .03f);
        // The table ends at x = -1.00 and the wheel's rim is .055 thick, so at -1.08 it just
        // clears the edge.
        var wheel = V(-1.08f, top - .04f, z);
        f.M.Metal(c.Accent).Ring(wheel, .32f, .055f, Turned(0, 0, 90)).Cone(wheel - V(0, .30f, 0), wheel + V(0, .30f, 0), .03f, .03f)
            .Cone(wheel - V(0, 0, .30f), wheel + V(0, 0, .30f), .03f, .03f).Ball(wheel, .075f);
        // The board is .06 half thick, so top + .06 is its upper face, where the machine stands.
        Machine(f, V(.34f, top + .06f, z + .02f), c, .92f);
        f.BellPlace = V(-.30f, top - .02f, z + .40f);
    }

    /// <summary>An arm that nods.</summary>
    public static void Machine(Figure f, Vector3 at, Dye c, float size)
    {
        // at is the underside of the base, and offsets and radii grow with size from there; the
        // small roundings stay as they are.
        f.M.Metal(Dye.Ink).Box(at + V(0, .05f, 0) * size, V(.46f, .05f, .17f) * size, .03f)
            .Cone(at + V(-.36f, .05f, 0) * size, at + V(-.36f, .42f, 0) * size, .12f * size, .10f * size)
            .Cone(at + V(-.36f, .42f, 0) * size, at + V(.34f, .42f, 0) * size, .11f * size, .085f * size, .05f)
            .Cone(at + V(.34f, .42f, 0) * size, at + V(.34f, .22f, 0) * size, .075f * size, .06f * size);
        // The needle ends at .08, below the base's upper face at .10, so it reaches into the
        // plate.
        f.M.Metal(Dye.Brass).Skirt(at + V(-.52f, .42f, 0) * size, .04f * size, .15f * size, .15f * size, .02f, Turned(0, 0, 90))
            .Cone(at + V(.34f, .24f, 0) * size, at + V(.34f, .08f, 0) * size, .018f * size, .01f * size);
        f.M.Yarn(c.Accent).Skirt(at + V(.04f, .62f, 0) * size, .08f * size, .07f * size, .07f * size, .02f);
    }
}

/*
 * Dresses inn guests as lanterns, a bed, bedding and a tea trolley, and makes the things they
 * hold. Methods that take a Figure build onto f.M and derive positions from its height or neck, so
 * they adapt to its size; those that take only a Model make hand props with fixed coordinates.
 * Figure methods call At with a part's name before adding the first solid, and many later calls
 * name no part, so keep that first call in front. TeaTrolley also writes the figure's BellPlace.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Clothes and tools of the All-Night Inn's guests, made of its furniture.</summary>
internal static class InnRooms
{
    /// <summary>
    /// Colours are plain ints, so these can stand beside the dye's own colours, as in the covers
    /// array of FeatherBed.
    /// </summary>
    const int Glow = 0xFFD45A, Linen = 0xFFF6E8;

    public static void ThreeLanterns(Figure f, Dye c)
    {
        Vector3 foot = V(0, .34f, -.42f), cross = V(0, f.Height + .50f, -.42f);
        f.M.At("Cape").Wood(Dye.Oak).Cone(foot, cross + V(0, .16f, 0), .06f, .05f).Strand(.05f, .05f, cross + V(-.86f, -.10f, 0),
            cross + V(-.40f, .04f, 0), cross + V(.40f, .04f, 0),
            cross + V(.86f, -.10f, 0));
        // The offsets are from the middle of the crossbar. The side lanterns' rings come to -.12,
        // just under the bar's ends at -.10, and the third lantern sits on top of the pole.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-.84f, -.54f, 1), (.84f, -.54f, 1), (0, .40f, 1.1f)])
        {
            var middle = cross + V(x, y, 0);
            f.M.At("Cape").Felt(Glow).Ball(middle, V(.23f, .27f, .23f) * size).Lit(1.1f);
            var frame = f.M.Metal(c.Accent).Skirt(middle + V(0, .30f * size, 0), .06f * size, .22f * size, .07f * size, .02f)
                .Skirt(middle - V(0, .27f * size, 0), .04f * size, .16f * size, .20f * size, .02f)
                .Ring(middle + V(0, .42f * size, 0), .06f * size, .02f, Turned(90, 0, 0));
            for (var i = 0; i < 4; i++)
            {
                // Adding .5 puts the four bars at 45, 135, 225 and 315 degrees, so none stands
                // straight in front of the light.
                var side = V(Sin((i + .5f) * PI / 2), 0, Cos((i + .5f) * PI / 2)) * (.22f * size);
                frame.Cone(middle + side + V(0, .24f * size, 0), middle + side - V(0, .24f * size, 0), .02f, .02f);
            }
        }
    }

    public static void Knocker(Model m, Dye c)
    {
        // The striking ball sits at y .08, the lowest point of the ring (.30 - .22), and the plate
        // covers its top.
        m.Metal(Dye.Brass).Ring(V(0, .30f, 0), .22f, .05f, Turned(90, 0, 0)).Ball(V(0, .08f, 0), V(.09f, .08f, .09f))
            .Box(V(0, .56f, 0), V(.13f, .09f, .05f), .03f);
        m.Wood(c.Accent).Cone(V(0, -.34f, 0), V(0, .06f, 0), .045f, .04f);
    }

    /// <summary>Head end of a bed, with its pillow. He sleeps standing.</summary>
    public static void BedEnd(Figure f, Dye c)
    {
        float low = .16f, high = f.Height + .30f;
        var wood = f.M.At("Cape").Wood(c.Accent);
        // The knob's underside, high + .24 - .14, meets the post's top at high + .10. The panels
        // are .74 in half width, enough to run into the posts at .78.
        foreach (var x in Figure.Sides)
            wood.Cone(V(x * .78f, low, -.46f), V(x * .78f, high + .10f, -.46f), .085f, .07f).Ball(V(x * .78f, high + .24f, -.46f), .14f)
                .Ring(V(x * .78f, high, -.46f), .08f, .035f);
        f.M.Wood(Dye.Pale(c.Accent, .3f)).Box(V(0, high - .34f, -.48f), V(.74f, .34f, .05f), .04f)
            .Ball(V(0, high - .02f, -.48f), V(.60f, .28f, .05f), .06f);
        f.M.Felt(c.Large).Box(V(0, low + .46f, -.46f), V(.72f, .34f, .08f), .08f);
        var stripes = f.M.Felt(Linen);
        // The stripes are .01 larger than the blanket in height and depth, so they show on its
        // surface.
        foreach (var x in (ReadOnlySpan<float>)[-.44f, 0, .44f])
            stripes.Box(V(x, low + .46f, -.46f), V(.08f, .35f, .09f), .06f, .002f);
        f.M.Felt(Linen).Ball(V(0, high - .46f, -.34f), V(.58f, .30f, .17f));
    }

    /// <summary>The fourth one.</summary>
    public static void BedPost(Model m, Dye c)
    {
        m.Wood(c.Accent).Cone(V(0, -.42f, 0), V(0, .92f, 0), .055f, .085f).Ball(V(0, 1.08f, 0), .15f).Ring(V(0, .90f, 0), .09f, .035f)
            .Ring(V(0, .46f, 0), .075f, .03f)
            .Ball(V(0, .66f, 0), V(.11f, .14f, .11f));
    }

    public static void FeatherBed(Figure f, Dye c)
    {
        int[] covers = [c.Large, Linen, Dye.Pale(c.Large, .45f)];
        for (var row = 0; row < 4; row++)
        {
            // Row 0 lies at Neck - .02 and row 3 at .28 whatever the neck's height, because the
            // division by 3 spreads the difference over the gaps between four rows. Another row
            // count needs another divisor. The width grows from .42 to .81.
            var (y, wide) = (f.Neck - .02f - row * (f.Neck - .30f) / 3, .42f + row * .13f);
            for (var i = 0; i < 6; i++)
            {
                // Six puffs lie evenly about half a turn, from .2125 to .7875, which leaves an
                // opening around turn 0. The same turn times 360 rotates the puff to match its
                // place.
                var turn = .5f + (i - 2.5f) * .115f;
                f.M.At("Cape").Felt(covers[(row + i) % 3]).Ball(Around.Waist(turn, wide, y), V(.25f, .22f, .19f), .02f, Turned(0, turn * 360, 0));
            }
        }
        f.M.At("Spine").Yarn(c.Accent).Ring(V(0, f.Neck, 0), f.B.Chest + .06f, .05f);
    }

    /// <summary>On the head, where others have a hat.</summary>
    public static void SoftPillow(Figure f, Dye c)
    {
        var middle = f.H(0, 1.22f, -.04f);
        var pillow = f.M.At("Head").Felt(Linen).Ball(middle, V(.62f, .25f, .46f));
        // The nested loops pair the sides in x and z to reach the four corners. The tassel's
        // factors, .70 and .49, lie just past the tip's .66 and .46.
        foreach (var x in Figure.Sides)
            foreach (var z in Figure.Sides)
            {
                pillow.Cone(middle + V(x * .38f, 0, z * .26f), middle + V(x * .66f, .06f, z * .46f), .13f, .05f, .08f);
                f.M.Yarn(c.Accent).Ball(middle + V(x * .70f, .07f, z * .49f), .065f);
            }
    }

    /// <summary>A very long pillow.</summary>
    public static void Bolster(Model m, Dye c)
    {
        m.Felt(c.Large).Cone(V(0, -.30f, 0), V(0, .86f, 0), .17f, .17f, .05f);
        // Sign pushes each knob outward, to -.42 and .98. This works because one end is below zero
        // and the other above; shift the bolster so that both are positive and the lower knob goes
        // inward.
        foreach (var y in (ReadOnlySpan<float>)[-.34f, .90f])
            m.Yarn(c.Accent).Ring(V(0, y, 0), .12f, .04f).Ball(V(0, y + Sign(y) * .08f, 0), .07f);
        m.Felt(Linen).Ring(V(0, .08f, 0), .17f, .03f).Ring(V(0, .48f, 0), .17f, .03f);
    }

    public static void TeaTrolley(Figure f, Dye c)
    {
        float top = f.Neck + .02f, low = .26f;
        // The middle of top and low with half their difference makes the cloth reach exactly from
        // one to the other.
        f.M.At("Spine").Felt(Linen).Box(V(0, (top + low) / 2, 0), V(.70f, (top - low) / 2, .50f), .08f);
        // Fourteen scallops run round the cloth, and clamping presses their circle onto its flat
        // sides. For i = 2 the sine gives .86, cut to .70, and the cosine .62, cut to .50, which
        // lands on a corner. An even count keeps the two colours alternating where the round
        // closes.
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = SinCos(i * Tau / 14);
            f.M.Felt(i % 2 == 0 ? c.Large : Linen)
                .Ball(V(Clamp(sin * 1.1f, -.70f, .70f), low + .02f, Clamp(cos * 1.0f, -.50f, .50f)), V(.13f, .12f, .10f));
        }
        // The ball cuts an opening in the middle of the board at neck height. Its half height of
        // .10 exceeds the board's .04, so it goes through.
        f.M.Wood(c.Accent).Box(V(0, top + .02f, 0), V(.76f, .04f, .56f), .03f).Ball(V(0, top + .02f, 0), V(.26f, .10f, .24f)).Cut();
        foreach (var x in Figure.Sides)
            foreach (var z in Figure.Sides)
                f.M.Wood(c.Accent).Cone(V(x * .52f, .14f, z * .38f), V(x * .64f, .14f, z * .38f), .13f, .13f, .01f)
                    .Ball(V(x * .66f, .14f, z * .38f), .05f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.58f, .36f), (.60f, .34f), (.58f, -.22f)])
            f.M.Felt(c.Large).Skirt(V(x, top + .14f, z), .08f, .06f, .12f, .02f).Skirt(V(x, top + .07f, z), .015f, .14f, .16f, .01f);
        // The pot's underside, at top + .06, rests on the board's upper face. Cups, pot and cake
        // stand are spread around the opening.
        var pot = V(-.58f, top + .22f, -.16f);
        f.M.Felt(c.Answer).Ball(pot, V(.18f, .16f, .18f)).Cone(pot + V(0, 0, .12f), pot + V(0, .14f, .32f), .05f, .03f)
            .Ball(pot + V(0, .18f, 0), .045f)
            .Ring(pot - V(0, 0, .18f), .08f, .025f, Turned(0, 0, 90));
        // Cakes stand in tiers.
        var stand = V(.50f, top, -.34f);
        f.M.Metal(Dye.Brass).Cone(stand, stand + V(0, 1.62f, 0), .035f, .03f).Ring(stand + V(0, 1.74f, 0), .11f, .03f, Turned(90, 0, 0));
        // Tiers shrink upwards, and the cakes stand .12 inside each plate's radius, so they stay
        // on it at any width.
        foreach (var (high, wide) in (ReadOnlySpan<(float, float)>)[(.62f, .50f), (1.02f, .40f), (1.40f, .28f)])
        {
            f.M.Felt(Linen).Skirt(stand + V(0, high, 0), .03f, wide, wide + .04f, .02f);
            for (var i = 0; i < 5; i++)
                f.M.Felt(i % 2 == 0 ? c.Large : c.Accent).Ball(stand + Around.Waist(i / 5f, wide - .12f, high + .09f), V(.11f, .09f, .11f), .01f);
        }
        // The bell goes .02 in front of the cloth, whose front is at z .50, and a little above its
        // middle, so that it is not buried.
        f.BellPlace = V(0, (top + low) / 2 + .10f, .52f);

        // MathF has no Clamp, so this passes on to Math.Clamp, which throws if least is greater
        // than most.
        static float Clamp(float value, float least, float most) => Math.Clamp(value, least, most);
    }

    public static void TeaPot(Model m, Dye c)
    {
        m.Felt(c.Answer).Ball(V(0, .22f, 0), V(.24f, .21f, .24f)).Cone(V(0, .18f, .18f), V(0, .42f, .44f), .07f, .04f)
            .Ring(V(0, .24f, -.25f), .11f, .035f, Turned(0, 0, 90));
        // The band's radius of .235 is a little under the pot's .24 and its tube is .02, so it
        // lies half sunk around the belly.
        m.Felt(c.Large).Ball(V(0, .42f, 0), V(.13f, .04f, .13f)).Ball(V(0, .50f, 0), .05f).Ring(V(0, .22f, 0), .235f, .02f);
    }
}

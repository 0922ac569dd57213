/*
 * Draws plants and small animals as garments for a Figure and as things for the hand in a Model.
 * Garments take their places from the measures of the figure, while the things use fixed numbers
 * around their own origin and name no bone. Bud and DewDrop are more than garments: they make a
 * body on the bone Head, lay the face on it with Face, and add the legs themselves. Where a shape
 * would cover the bell, the method also sets BellPlace, after the shape's measures are known.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Clothes and tools of the hedges' people: plants and small animals.</summary>
internal static class HedgeRow
{
    const int Wood = 0x9A6A44, Blossom = 0xFFF4F0;

    /// <summary>A clipped hedge with a door; the gardener lives in it.</summary>
    public static void Hedge(Figure f, Dye c)
    {
        // Both edges decide everything else: middle and half are worked out from them, so the box
        // reaches exactly from low to high and grows with the neck of the figure.
        float low = .14f, high = f.Neck + .04f;
        Vector3 middle = V(0, (low + high) / 2, -.02f), half = V(.50f, (high - low) / 2, .36f);
        var leaves = f.M.At("Spine").Felt(c.Large).Box(middle, half, .10f);
        foreach (var x in Figure.Sides)
            leaves.Ball(V(x * .44f, high + .10f, -.10f), .17f, .04f);
        f.M.Wood(c.Accent).Box(V(0, low + .30f, half.Z), V(.18f, .28f, .03f), .03f).Ball(V(0, low + .58f, half.Z), V(.18f, .14f, .03f), .02f);
        f.M.Metal(Dye.Brass).Ball(V(.10f, low + .30f, half.Z + .05f), .035f);
        var flowers = f.M.Felt(Blossom);
        // Here x is a distance but y is a share of the height of the hedge, so the flowers spread
        // out on a taller one. The smallest x is .32, which keeps them clear of the door, whose
        // half width is .18.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.36f, .70f), (.34f, .52f), (-.32f, .26f), (.38f, .86f)])
            flowers.Ball(V(x, low + y * (high - low), half.Z), V(.05f, .05f, .03f), .005f);
        // Put .05 in front of the leaves, as a bell at the chest would be inside the box.
        f.BellPlace = V(0, high - .12f, half.Z + .05f);
    }

    public static void ClippedBall(Model m, Dye c)
    {
        m.Wood(Wood).Cone(V(0, -.34f, 0), V(0, .50f, 0), .04f, .035f).Ball(V(0, -.36f, 0), .06f);
        m.Felt(c.Large).Ball(V(0, .74f, 0), .28f).Ball(V(0, 1.14f, 0), .17f, .04f);
    }

    public static void Tendril(Figure f, Dye c)
    {
        const int points = 22;
        const float rounds = 3.2f;
        var way = new Vector3[points];
        for (var i = 0; i < points; i++)
        {
            // Divided by points - 1, so that the first point gets 0 and the last exactly 1; the
            // tendril thus ends .20 above the height of the figure.
            var share = i / (points - 1f);
            var y = .10f + share * (f.Height + .10f);
            // It winds 3.2 times around the body, wide enough for the belly below the neck and for
            // the head above it. Only the last point has a share above .96, since the one before
            // is at 20/21 = .952; its radius is halved, which bends the tip inwards over the head.
            way[i] = Around.Waist(share * rounds + .35f, (y < f.Neck ? f.B.Belly + .22f : f.B.Head.X + .10f) * (share > .96f ? .5f : 1), y);
        }
        f.M.At("Spine").Yarn(c.Accent).Strand(.055f, .03f, way);
        var leaves = f.M.Felt(c.Answer);
        // Leaves sit on the points 2, 5 and so on up to 20, so the last point, 21, stays free for
        // the cup. The factor of 1.16 pushes them outwards, which works because the tendril winds
        // around the axis x = z = 0.
        for (var i = 2; i < points; i += 3)
            leaves.Ball(way[i] * V(1.16f, 1, 1.16f) + V(0, .06f, 0), V(.12f, .07f, .10f), .01f);
        var cup = way[^1] + V(.02f, .10f, 0);
        f.M.At("Head").Felt(c.Large).Cone(cup, cup + V(.10f, .28f, .08f), .05f, .20f).Lit(.3f);
    }

    /// <summary>Pulled up with its flower.</summary>
    public static void Bindweed(Model m, Dye c)
    {
        m.Yarn(c.Accent).Strand(.04f, .03f, V(0, -.34f, 0), V(.08f, 0, .05f), V(-.08f, .34f, -.05f), V(.10f, .62f, .04f), V(0, .84f, 0));
        // The flower begins at .80, a little below the end of the stem at .84, so that no gap
        // shows between them.
        m.Felt(c.Large).Cone(V(0, .80f, 0), V(.04f, 1.12f, .04f), .05f, .24f).Lit(.3f);
        m.Felt(c.Answer).Ball(V(.18f, .30f, .02f), V(.15f, .09f, .04f), .01f).Ball(V(-.20f, .04f, 0), V(.13f, .08f, .04f), .01f);
    }

    /// <summary>Two steps and two posts. Wherever he puts it down there is a way over.</summary>
    public static void Stile(Figure f, Dye c)
    {
        var foot = V(0, f.Waist + .02f, -.44f);
        var wood = f.M.At("Cape").Wood(Wood);
        foreach (var x in Figure.Sides)
            wood.Cone(foot + V(x * .50f, -.18f, 0), foot + V(x * .44f, 1.34f, 0), .075f, .065f).Ball(foot + V(x * .44f, 1.40f, 0), .085f);
        // Each pair is height and depth from the foot; a higher board lies a little further
        // forward. With a half width of .60 they reach past the posts on both sides.
        foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(.18f, -.10f), (.56f, -.06f), (.92f, -.02f)])
            wood.Box(foot + V(0, y, z), V(.60f, .055f, .13f), .03f);
    }

    /// <summary>Out of a fence, with both nails.</summary>
    public static void Rail(Model m, Dye c)
    {
        m.Wood(Wood).Box(V(0, .32f, 0), V(.11f, .72f, .045f), .02f);
        var nails = m.Metal(Dye.Tin);
        // The centre of a nail is .055 from the middle of the wood, which is .045 thick to each
        // side, so more than half of the head stands out.
        foreach (var y in (ReadOnlySpan<float>)[-.24f, .90f])
            nails.Ball(V(0, y, .055f), .03f);
    }

    /// <summary>Not open yet. Two feet are out already.</summary>
    public static void Bud(Figure f, Dye c)
    {
        Vector3 middle = f.H(0, -.20f, 0), half = V(.50f, .60f, .48f);
        var bud = f.M.At("Head").Felt(c.Large).Ball(middle, half).Cone(middle + V(0, .40f, 0), middle + V(.05f, .98f, 0), .24f, .05f, .12f);
        f.M.Face(bud.Lit(.3f), middle + V(0, -.02f, 0), 2.0f, 1.5f);
        var sepals = f.M.Felt(c.Answer);
        for (var i = 0; i < 6; i++)
        {
            // The face is free.
            var turn = (i + .5f) / 6;
            // Numbers 0 and 5 are the neighbours of the front, at turns of 1/12 and 11/12, so they
            // stop at -.22 and the rest climb to .10. The factors 1.02, 1.05 and 1.10 let the tips
            // stand off from the bud.
            sepals.Strand(.10f, .02f, Around.Ball(middle, half * 1.02f, turn, -.75f), Around.Ball(middle, half * 1.05f, turn, -.35f),
                Around.Ball(middle, half * 1.10f, turn, i is 0 or 5 ? -.22f : .10f));
        }
        f.M.Felt(c.Accent).Ball(middle + V(.05f, .98f, 0), .08f);
        foreach (var x in Figure.Sides)
            sepals.Strand(.17f, .05f, middle + V(x * .30f, -.46f, -.10f), middle + V(x * .72f, -.30f, -.12f), middle + V(x * .98f, .10f, -.16f));
        // The body hangs on Head, so BellBone has to name Head too; otherwise the bell wouldn't go
        // along when the bud nods.
        f.Legs(c.Answer, c.Answer, 1.1f);
        (f.BellPlace, f.BellBone) = (middle + V(0, -.46f, .40f), "Head");
    }

    /// <summary>An acorn's cup, a little too large.</summary>
    public static void AcornCup(Figure f, Dye c)
    {
        var cup = f.H(0, .56f, 0);
        // The box is cut from the lower part of the ball, which leaves a rim .16 below the centre.
        // The stalk comes after Cut and so stays whole.
        f.M.At("Head").Wood(c.Answer).Ball(cup, f.B.Head * V(1.22f, .72f, 1.22f)).Box(cup - V(0, .56f, 0), V(1, .40f, 1), .02f, .04f).Cut()
            .Cone(cup + V(0, .24f, 0), cup + V(.08f, .56f, 0), .06f, .045f, .05f);
        // Two rings of nine scales; the second is shifted by half a step, so each scale sits above
        // a gap. Their radii are .01 larger than those of the cup, which keeps them on its
        // surface.
        var scales = f.M.Felt(Dye.Pale(c.Answer, .3f));
        for (var row = 0; row < 2; row++)
        {
            for (var i = 0; i < 9; i++)
                scales.Ball(Around.Ball(cup, f.B.Head * V(1.23f, .73f, 1.23f), (i + row * .5f) / 9, .05f + row * .42f), V(.07f, .06f, .07f), .01f);
        }
    }

    public static void Acorn(Model m, Dye c)
    {
        m.Wood(Wood).Cone(V(0, -.34f, 0), V(0, .34f, 0), .035f, .035f);
        m.Felt(c.Accent).Ball(V(0, .62f, 0), V(.19f, .25f, .19f)).Cone(V(0, .82f, 0), V(0, .92f, 0), .04f, .015f);
        m.Wood(c.Answer).Ball(V(0, .48f, 0), V(.23f, .15f, .23f));
    }

    /// <summary>A drop of dew with feet.</summary>
    public static void DewDrop(Figure f, Dye c)
    {
        Vector3 middle = f.H(0, -.24f, 0), half = V(.66f, .50f, .54f);
        var drop = f.M.At("Head").Felt(c.Large).Ball(middle, half)
            .Cone(middle + V(-.10f, .24f, 0), middle + V(-.52f, .66f, 0), .30f, .03f, .16f).Lit(.6f);
        f.M.Face(drop, middle + V(0, -.02f, 0), 2.0f, 1.5f);
        // A small turn of -.09 moves the gleam off the middle, and .62 lifts it above the face.
        f.M.Felt(0xFFFFFF).Ball(Around.Ball(middle, half * .98f, -.09f, .62f), V(.09f, .06f, .04f), .01f).Lit(1);
        f.Legs(c.Answer, c.Accent, 1.1f);
        (f.BellPlace, f.BellBone) = (middle + V(0, -.40f, .40f), "Head");
    }

    public static void DewyBlade(Model m, Dye c)
    {
        m.Felt(c.Answer).Strand(.05f, .02f, V(0, -.34f, 0), V(.02f, .20f, 0), V(.14f, .66f, 0), V(.42f, .88f, 0), V(.62f, .74f, 0));
        m.Felt(c.Large).Ball(V(.62f, .58f, 0), V(.12f, .14f, .12f)).Cone(V(.62f, .64f, 0), V(.62f, .78f, 0), .07f, .01f).Lit(.6f);
    }

    /// <summary>The seed is her head, and one long wing goes up from it.</summary>
    public static void SeedWing(Figure f, Dye c)
    {
        // The inner points of the wing are shares of the way from root to tip, pushed aside to
        // give a bend, so the curve follows if either end is moved.
        Vector3 root = f.H(.10f, .70f, -.10f), tip = root + V(.62f, 1.18f, -.06f);
        f.M.At("HairTip").Felt(c.Large)
            .Strand(.20f, .12f, root, Maths.Lerp(root, tip, .35f) + V(-.14f, .06f, 0), Maths.Lerp(root, tip, .7f) + V(-.10f, .08f, 0), tip).Lit(.3f);
        f.M.Yarn(c.Answer)
            .Strand(.05f, .025f, root + V(.06f, -.06f, .06f), Maths.Lerp(root, tip, .5f) + V(.06f, -.02f, .16f), tip + V(.02f, 0, .06f));
        // The second ball is cut from the front of the cap to open it for the face. The cap sits
        // on Head, while the wing hangs on HairTip and can sway by itself.
        f.M.At("Head").Felt(c.Answer).Ball(f.H(0, .44f, -.04f), f.B.Head * V(1.05f, .72f, 1.05f))
            .Ball(f.H(0, -.14f, 1.0f), f.B.Head * V(.95f, .62f, .8f), .04f).Cut();
    }

    public static void WingedSeed(Model m, Dye c)
    {
        m.Felt(c.Answer).Ball(V(0, .08f, 0), V(.16f, .20f, .10f));
        // The wing starts at .22, inside the seed, which reaches up to .28, so the two hold
        // together.
        m.Felt(c.Large).Strand(.15f, .09f, V(0, .22f, 0), V(-.06f, .52f, 0), V(.02f, .84f, 0), V(.18f, 1.06f, 0)).Lit(.3f);
    }
}

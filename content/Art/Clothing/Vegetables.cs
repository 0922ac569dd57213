using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Vegetables of the Allotments, as costumes.</summary>
internal static class Vegetables
{
    const int Wood = 0x9A6A44, Cream = 0xFFF4DC;

    /// <summary>A bean pole on the back, and a bean that has found it.</summary>
    public static void BeanPole(Figure f, Dye c)
    {
        const int points = 18;
        Vector3 foot = V(0, f.Waist - .10f, -.46f), top = V(0, f.Height + 1.05f, -.42f);
        f.M.At("Cape").Wood(Wood).Cone(foot, top, .06f, .045f);
        var way = new Vector3[points];
        for (var i = 0; i < points; i++)
            way[i] = Maths.Lerp(foot, top, .16f + .82f * i / (points - 1f)) + Around.Waist(i / 4.6f, .15f, 0);
        f.M.Yarn(c.Answer).Strand(.05f, .028f, way);
        var leaves = f.M.Felt(c.Large);
        for (var i = 1; i < points; i += 3)
            leaves.Ball(way[i] + Around.Waist(i / 4.6f, .13f, .03f), V(.15f, .11f, .06f), .01f);
        var pods = f.M.Felt(c.Accent);
        foreach (var i in (ReadOnlySpan<int>)[5, 10, 15])
            pods.Strand(.05f, .03f, way[i], way[i] + V(.10f, -.16f, .10f), way[i] + V(.06f, -.34f, .12f));
    }

    public static void BeanPod(Model m, Dye c)
    {
        m.Felt(c.Accent).Strand(.10f, .05f, V(0, -.20f, 0), V(.07f, .14f, 0), V(.04f, .58f, 0), V(-.14f, .98f, 0));
        var beans = m.Felt(Dye.Pale(c.Accent, .8f));
        for (var i = 0; i < 4; i++)
            beans.Ball(V(.06f - i * i * .006f, -.02f + i * .24f, .07f), V(.075f, .09f, .05f), .01f);
    }

    /// <summary>He has stood in the wind for so long that the crows moved in.</summary>
    public static void CrossBeam(Figure f, Dye c)
    {
        var y = f.Neck - .06f;
        f.M.At("Spine").Wood(Wood).Cone(V(-1.02f, y, -.24f), V(1.02f, y, -.24f), .06f, .06f);
        foreach (var x in Figure.Sides)
        {
            Vector3 crow = V(x * .86f, y + .25f, -.22f), head = crow + V(-x * .12f, .17f, .06f);
            f.M.Felt(0x3A3648).Ball(crow, V(.17f, .15f, .14f)).Ball(head, .105f)
                .Cone(crow + V(x * .12f, 0, 0), crow + V(x * .34f, .05f, 0), .07f, .03f);
            f.M.Felt(0xFFB83A).Cone(head + V(-x * .07f, 0, .04f), head + V(-x * .22f, -.02f, .08f), .04f, .006f);
            f.M.Felt(Cream).Ball(head + V(-x * .04f, .04f, .09f), .03f);
        }
        var straw = f.M.Yarn(0xF0D070);
        foreach (var x in Figure.Sides)
        {
            for (var i = -1; i <= 1; i++)
                straw.Cone(V(x * 1.0f, y, -.24f), V(x * 1.20f, y + i * .10f, -.20f), .028f, .010f);
        }
    }

    public static void StrawHat(Figure f, Dye c)
    {
        f.M.At("Head").Felt(0xF0CE78).Skirt(f.H(0, .70f, -.04f), .05f, .82f, .74f, .03f).Skirt(f.H(0, 1.10f, -.04f), .22f, .46f, .32f, .07f);
        f.M.Felt(c.Accent).Ring(f.H(0, .84f, -.04f), .46f, .05f);
    }

    /// <summary>Makes a noise that no crow has ever minded.</summary>
    public static void Rattle(Model m, Dye c)
    {
        m.Wood(Wood).Cone(V(0, -.34f, 0), V(0, .56f, 0), .035f, .035f).Box(V(.26f, .46f, 0), V(.28f, .14f, .07f), .02f)
            .Box(V(.30f, .46f, 0), V(.18f, .08f, .1f), .02f).Cut();
        m.Metal(Dye.Brass).Ring(V(0, .46f, 0), .10f, .04f);
    }

    public static void SeedPacket(Figure f, Dye c)
    {
        float low = .16f, high = f.Neck + .02f;
        Vector3 middle = V(0, (low + high) / 2, 0), half = V(.46f, (high - low) / 2, .30f);
        f.M.At("Spine").Felt(Cream).Box(middle, half, .05f);
        f.M.Felt(c.Large).Box(V(0, high - .06f, 0), V(half.X + .02f, .08f, half.Z + .02f), .03f)
            .Box(V(0, low + .05f, 0), V(half.X + .02f, .05f, half.Z + .02f), .03f);
        var hub = V(0, middle.Y - .02f, half.Z + .02f);
        var petals = f.M.Felt(c.Accent);
        for (var i = 0; i < 6; i++)
            petals.Ball(Around.Wheel(hub, i / 6f, .13f), V(.085f, .085f, .03f), .01f);
        f.M.Felt(0xFFD86A).Ball(hub + V(0, 0, .02f), V(.07f, .07f, .03f));
        f.M.Felt(c.Answer).Strand(.03f, .02f, hub - V(0, .16f, 0), hub - V(.02f, .30f, 0));
        f.BellPlace = V(.28f, high - .08f, half.Z + .05f);
    }

    /// <summary>The first two leaves, which look alike on everything.</summary>
    public static void FirstLeaves(Figure f, Dye c)
    {
        var top = f.H(0, .98f, 0);
        f.M.At("HairTip").Felt(c.Answer).Strand(.05f, .04f, top - V(0, .10f, 0), top + V(0, .26f, 0));
        foreach (var x in Figure.Sides)
            f.M.Felt(c.Answer).Ball(top + V(x * .24f, .36f, 0), V(.25f, .09f, .13f), .02f, Turned(0, 0, x * 22));
    }

    /// <summary>A kingfisher's beak that keeps the rain off.</summary>
    public static void KingfisherHood(Figure f, Dye c)
    {
        var beak = f.H(0, .46f, .80f);
        f.M.At("Head").Felt(c.Large).Ball(f.H(0, .14f, -.05f), f.B.Head * V(1.12f, 1.05f, 1.10f))
            .Ball(f.H(0, -.34f, 1.0f), f.B.Head * V(.92f, .74f, .9f), .04f).Cut()
            .Cone(f.H(0, .92f, -.30f), f.H(0, 1.75f, -1.55f), .24f, .04f, .08f);
        f.M.Felt(Dye.Ink).Cone(beak, beak + V(0, -.06f, 1.35f), .18f, .03f, .04f);
        foreach (var x in Figure.Sides)
        {
            f.M.Felt(c.Accent).Ball(f.H(x * .78f, .34f, .62f), V(.13f, .10f, .08f));
            f.M.Felt(Dye.Ink).Ball(f.H(x * .62f, .62f, .72f), V(.05f, .06f, .04f));
        }
    }

    public static void FishHook(Model m, Dye c)
    {
        m.Wood(Wood).Cone(V(0, -.34f, 0), V(0, .90f, 0), .035f, .02f);
        m.Yarn(Cream).Strand(.012f, .012f, V(0, .90f, 0), V(.26f, .96f, 0), V(.42f, .64f, 0), V(.42f, .36f, 0));
        m.Metal(Dye.Brass).Strand(.035f, .025f, V(.42f, .38f, 0), V(.42f, .10f, 0), V(.30f, 0, 0), V(.20f, .10f, 0), V(.24f, .18f, 0));
    }

    public static void LeafParasol(Figure f, Dye c)
    {
        Vector3 foot = V(.04f, f.Waist + .10f, -.32f), top = V(.06f, f.Height + .62f, -.16f);
        f.M.At("Cape").Felt(c.Accent).Strand(.085f, .06f, foot, Maths.Lerp(foot, top, .5f) + V(.05f, 0, -.10f), top);
        var leaf = f.M.Felt(c.Large).Ball(top + V(0, .10f, .16f), V(.86f, .10f, .70f), .02f, Turned(14, 0, 0));
        foreach (var (x, z, r) in (ReadOnlySpan<(float, float, float)>)[(-.72f, .22f, .26f), (.74f, .20f, .28f), (-.46f, .66f, .24f),
            (.44f, .70f, .26f), (0, .84f, .24f)])
            leaf.Ball(top + V(x, .04f - z * .10f, z), V(r, .07f, r), .05f);
        f.M.Felt(c.Accent).Strand(.045f, .015f, top + V(0, .20f, 0), top + V(0, .14f, .46f), top + V(0, 0, .82f))
            .Strand(.03f, .012f, top + V(0, .20f, .10f), top + V(.36f, .12f, .40f), top + V(.62f, .04f, .44f))
            .Strand(.03f, .012f, top + V(0, .20f, .10f), top + V(-.36f, .12f, .40f), top + V(-.62f, .04f, .44f));
    }

    public static void LeafFan(Model m, Dye c)
    {
        m.Felt(c.Accent).Strand(.055f, .04f, V(0, -.34f, 0), V(.02f, .10f, 0), V(0, .46f, 0));
        m.Felt(c.Large).Ball(V(0, .80f, 0), V(.42f, .40f, .06f)).Ball(V(-.30f, .60f, 0), V(.20f, .18f, .05f), .04f)
            .Ball(V(.30f, .60f, 0), V(.20f, .18f, .05f), .04f);
        m.Felt(c.Accent).Strand(.035f, .015f, V(0, .44f, .06f), V(0, .80f, .07f), V(0, 1.12f, .06f));
    }

    /// <summary>A parsnip from its leaves down to the point.</summary>
    public static void Parsnip(Figure f, Dye c)
    {
        float top = f.HeadHeight + f.B.Head.Y * .86f;
        var root = f.M.At("Head").Felt(c.Large).Cone(V(0, top - .34f, 0), V(.05f, f.Waist + .02f, 0), .50f, .15f, .08f)
            .Ball(V(0, top - .20f, 0), V(.46f, .26f, .44f), .10f);
        f.M.Face(root.Lit(.3f), V(0, top - .40f, 0), 1.9f, 1.35f);
        var rings = f.M.Yarn(Dye.Deep(c.Large, .86f));
        foreach (var (y, r) in (ReadOnlySpan<(float, float)>)[(.34f, .24f), (.20f, .18f)])
            rings.Ring(V(.03f, f.Waist + y, 0), r + .05f, .014f);
        f.M.Yarn(c.Accent).Ring(V(.02f, f.Neck - .10f, 0), .37f, .085f)
            .Strand(.09f, .07f, V(.20f, f.Neck - .12f, .32f), V(.30f, f.Neck - .40f, .36f), V(.26f, f.Neck - .66f, .30f));
        var leaves = f.M.At("HairTip").Felt(c.Answer);
        for (var i = 0; i < 5; i++)
            leaves.Strand(.07f, .03f, V(0, top + .02f, 0), Around.Waist(i / 5f, .16f, top + .34f), Around.Waist(i / 5f, .34f, top + .58f));
        f.Arms(c.Large, c.Large);
        f.Legs(c.Large, c.Accent);
        f.BellPlace = V(-.12f, f.Neck - .20f, .40f);
    }

    public static void Spade(Model m, Dye c)
    {
        m.Wood(Wood).Cone(V(0, -.40f, 0), V(0, .54f, 0), .035f, .035f).Cone(V(-.12f, -.40f, 0), V(.12f, -.40f, 0), .03f, .03f);
        m.Metal(Dye.Tin).Box(V(0, .78f, 0), V(.20f, .26f, .03f), .05f);
    }

    /// <summary>A wig, powdered twice.</summary>
    public static void Cauliflower(Figure f, Dye c)
    {
        var heart = f.H(0, .62f, -.14f);
        var curls = f.M.At("Head").Felt(c.Large).Ball(heart, f.B.Head * V(1.15f, .78f, 1.05f));
        for (var i = 0; i < 9; i++)
            curls.Ball(Around.Ball(heart, f.B.Head * V(1.18f, .80f, 1.08f), i / 9f + .05f, .16f), .185f, .02f);
        for (var i = 0; i < 6; i++)
            curls.Ball(Around.Ball(heart, f.B.Head * V(1.12f, .86f, 1.02f), i / 6f, .72f), .20f, .02f);
        curls.Lit(.3f);
        var leaves = f.M.Felt(c.Answer);
        for (var i = 1; i < 7; i++)
        {
            // Leaves out the place in front of the face.
            var turn = i / 7f;
            leaves.Strand(.17f, .06f, f.H(0, -.55f, -.10f) + Around.Waist(turn, .26f, 0), f.H(0, -.10f, -.12f) + Around.Waist(turn, .60f, 0),
                f.H(0, .42f, -.12f) + Around.Waist(turn, .74f, 0));
        }
    }

    public static void PowderPuff(Model m, Dye c)
    {
        m.Wood(c.Accent).Cone(V(0, -.34f, 0), V(0, .42f, 0), .04f, .03f);
        var puff = m.Felt(c.Large).Ball(V(0, .68f, 0), .26f);
        for (var i = 0; i < 7; i++)
            puff.Ball(Around.Ball(V(0, .68f, 0), V(.24f, .24f, .24f), i / 7f, i % 2 == 0 ? .4f : -.3f), .11f, .02f);
    }

    /// <summary>Scales from top to bottom. The heart is inside, and stays there.</summary>
    public static void Artichoke(Figure f, Dye c)
    {
        float low = .20f, high = f.Height + .10f;
        Vector3 middle = V(0, (low + high) / 2, -.05f), half = V(.66f, (high - low) / 2, .58f), hole = f.H(0, -.12f, 1.15f);
        f.Shell(f.M.At("Spine").Felt(Dye.Deep(c.Large)).Ball(middle, half).Ball(hole, f.B.Head * V(.94f, .86f, 1.0f), .03f).Cut()
            .Box(V(0, low - .20f, 0), V(1, .26f, 1), .02f, .03f).Cut());
        Solid[] scales = [f.Shell(f.M.Felt(c.Large)), f.Shell(f.M.Felt(Dye.Pale(c.Large, .30f)))];
        for (var row = 0; row < 5; row++)
        {
            var up = -.74f + row * .37f;
            for (var i = 0; i < 8; i++)
            {
                var turn = (i + row % 2 * .5f) / 8;
                var place = Around.Ball(middle, half * V(1.02f, 1, 1.02f), turn, up);
                if (Vector3.Distance(place with { Z = 0 }, hole with { Z = 0 }) < f.B.Head.X * .98f && place.Z > .1f)
                    continue;
                scales[row % 2].Ball(place, V(.17f, .20f, .10f), .01f, Turned(0, turn * 360, 0) * Turned(-16, 0, 0));
            }
        }
        var tips = f.M.At("HairTip").Felt(c.Large);
        for (var i = 0; i < 7; i++)
            tips.Strand(.15f, .03f, V(0, high - .06f, -.05f) + Around.Waist(i / 7f, .16f, 0),
                V(0, high + .30f, -.05f) + Around.Waist(i / 7f, .42f, 0), V(0, high + .72f, -.05f) + Around.Waist(i / 7f, .50f, 0));
        f.M.Felt(c.Accent).Ball(V(0, high + .16f, -.05f), V(.26f, .30f, .24f));
        f.BellPlace = V(0, f.Neck - .24f, .66f);
    }

    public static void Scale(Model m, Dye c) =>
        m.Felt(c.Large).Ball(V(0, .44f, 0), V(.24f, .40f, .07f)).Cone(V(0, .70f, 0), V(0, 1.02f, 0), .13f, .02f, .06f)
            .Cone(V(0, -.30f, 0), V(0, .12f, 0), .05f, .07f, .04f);

    /// <summary>A cob in its husk, which makes a good cape.</summary>
    public static void Cob(Figure f, Dye c)
    {
        float low = f.Waist - .06f, high = f.HeadHeight + f.B.Head.Y * 1.15f;
        Vector3 middle = V(0, (low + high) / 2, 0), half = V(.44f, (high - low) / 2, .42f);
        var cob = f.M.At("Head").Felt(c.Large).Ball(middle, half).Lit(.3f);
        f.M.Face(cob, f.H(0, -.10f, 0), 1.9f, 1.4f);
        var grains = f.M.Felt(Dye.Pale(c.Large, .35f));
        for (var row = 0; row < 6; row++)
        {
            var up = -.78f + row * .30f;
            for (var i = 0; i < 10; i++)
            {
                var turn = (i + row % 2 * .5f) / 10;
                // The face is free.
                if (up is > -.2f and < .62f && turn is < .17f or > .83f)
                    continue;
                grains.Ball(Around.Ball(middle, half * 1.01f, turn, up), V(.075f, .085f, .05f), .005f, Turned(0, turn * 360, 0));
            }
        }
        var husk = f.M.At("Cape").Felt(c.Answer);
        foreach (var turn in (ReadOnlySpan<float>)[.27f, .40f, .50f, .60f, .73f])
            husk.Strand(.19f, .06f, Around.Waist(turn, .34f, low + .02f), Around.Waist(turn, .56f, middle.Y), Around.Waist(turn, .70f, high - .05f),
                Around.Waist(turn, .94f, high + .20f));
        f.Arms(c.Answer, c.Large);
        f.Legs(c.Answer, c.Accent);
        (f.BellPlace, f.BellBone) = (V(0, low + .22f, .40f), "Head");
    }

    public static void GourdString(Figure f, Dye c)
    {
        Vector3[] way =
        [
            V(-.44f, f.Waist - .02f, .30f), V(-.08f, f.Neck - .16f, .34f), V(.34f, f.Neck + .26f, .02f), V(.62f, f.Neck + .50f, -.46f),
            V(-.10f, f.Neck + .30f, -.66f),
        ];
        f.M.At("Spine").Yarn(Dye.Deep(c.Answer)).Strand(.035f, .035f, way);
        Solid[] gourds = [f.M.Felt(c.Large), f.M.Felt(c.Accent)];
        foreach (var (share, size, i) in (ReadOnlySpan<(float, float, int)>)[(0, .17f, 0), (.30f, .13f, 1), (.58f, .40f, 1),
            (.80f, .32f, 0), (1, .26f, 1)])
        {
            var at = Around.Path(way, share);
            gourds[i].Ball(at - V(0, size * .55f, 0), V(size, size * .92f, size))
                .Ball(at + V(0, size * .52f, 0), V(size * .56f, size * .52f, size * .56f), size * .4f);
            f.M.Felt(c.Answer).Strand(size * .14f, size * .08f, at + V(0, size * .95f, 0), at + V(size * .20f, size * 1.32f, 0));
        }
    }

    /// <summary>A bottle gourd with its neck as a handle.</summary>
    public static void BottleGourd(Model m, Dye c)
    {
        m.Felt(c.Large).Cone(V(.02f, -.34f, 0), V(0, .26f, 0), .045f, .09f, .05f).Ball(V(0, .32f, 0), V(.12f, .11f, .12f), .08f)
            .Ball(V(0, .60f, 0), V(.21f, .21f, .20f), .10f);
        m.Yarn(c.Accent).Ring(V(0, .43f, 0), .11f, .035f);
    }

    public static void PoppingPan(Model m, Dye c)
    {
        m.Metal(0x5A6078).Cone(V(0, -.34f, 0), V(0, .26f, 0), .04f, .045f).Skirt(V(0, .58f, 0), .06f, .34f, .34f, .03f, Turned(90, 0, 0));
        var pops = m.Felt(Cream);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.12f, .66f), (.12f, .70f), (0, .48f), (.18f, .46f), (-.18f, .44f)])
            pops.Ball(V(x, y, .10f), .09f, .02f);
    }
}

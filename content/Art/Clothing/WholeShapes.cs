using Vantoria.Content.Art.Figures;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Costumes that hide most of their wearer, or all.</summary>
internal static class WholeShapes
{
    /// <summary>A round roof with feet.</summary>
    public static void Cupola(Figure f, Dye c)
    {
        var dome = f.M.At("Head").Felt(c.Large).Ball(f.H(0, -.5f, 0), f.B.Head * V(1, 1.35f, 1))
            .Box(f.H(0, -1.5f, 0), V(2, f.B.Head.Y, 2), .02f, .05f).Cut();
        f.M.Face(dome, f.H(0, .12f, 0), 1.45f, 1.15f);
        var ribs = f.M.Felt(Dye.Deep(c.Large));
        for (var i = 0; i < 8; i++)
        {
            var turn = (i + .5f) / 8;
            if (i is 0 or 7)
                ribs.Strand(.03f, .03f, Rib(turn, .72f), Rib(turn, .86f), Rib(turn, .98f));
            else
                ribs.Strand(.03f, .03f, Rib(turn, .05f), Rib(turn, .38f), Rib(turn, .68f), Rib(turn, .88f), Rib(turn, .99f));
        }
        f.M.Wood(c.Answer).Ring(f.H(0, -.50f, 0), f.B.Head.X * 1.0f, .095f);
        var top = f.H(0, .90f, 0);
        f.M.Felt(c.Answer).Skirt(top + V(0, .10f, 0), .14f, .20f, .17f, .03f);
        f.M.Felt(c.Large).Ball(top + V(0, .24f, 0), V(.25f, .16f, .25f));
        f.M.At("HairTip").Metal(Dye.Brass).Cone(top + V(0, .36f, 0), top + V(0, .62f, 0), .025f, .02f).Ball(top + V(0, .68f, 0), .09f);
        f.M.At("Head").Felt(c.Answer).Skirt(V(0, f.Waist + .04f, 0), .16f, .50f, .56f, .05f);
        (f.BellPlace, f.BellBone) = (f.H(0, -.92f, 1.04f), "Head");

        Vector3 Rib(float turn, float up) => Around.Ball(f.H(0, -.5f, 0), f.B.Head * V(1.01f, 1.36f, 1.01f), turn, up);
    }

    /// <summary>A lamp with legs and a wide brim.</summary>
    public static void Limelight(Figure f, Dye c)
    {
        var bulb = f.M.At("Head").Felt(0xFFEBA8).Ball(f.H(0, 0, 0), f.B.Head).Lit(.9f);
        f.M.Face(bulb, f.H(0, -.08f, 0), 2.2f, 1.7f);
        f.M.Metal(c.Large).Skirt(f.H(0, .82f, 0), .30f, 1.08f, .36f, .03f).Skirt(f.H(0, .60f, 0), .26f, 1.00f, .30f, .02f).Cut();
        f.M.Metal(c.Answer).Ring(f.H(0, .12f, 0), 1.05f, .045f).Skirt(f.H(0, 1.72f, 0), .11f, .38f, .30f, .04f);
        f.M.Metal(c.Large).Ring(f.H(0, 2.15f, 0), .13f, .04f, Turned(90, 30, 0));
        f.M.At("Spine").Metal(c.Answer).Skirt(V(0, f.Neck - .06f, 0), .12f, .20f, .27f, .03f)
            .Skirt(V(0, f.Waist + .10f, 0), .17f, .24f, .17f, .05f);
        f.Arms(c.Large, c.Accent);
        f.Legs(c.Large, c.Accent, 1.2f);
        f.BellPlace = V(0, f.Waist + .12f, .25f);
    }

    /// <summary>Two peas in one pod, one pair of feet.</summary>
    public static void Pod(Figure f, Dye c)
    {
        var pea = f.M.At("Head").Felt(c.Answer).Ball(f.H(0, 0, .02f), f.B.Head).Lit(.3f);
        f.M.Face(pea, f.H(0, -.06f, 0), 2.0f, 1.5f);
        var lower = V(0, f.HeadHeight - f.B.Head.Y * 1.86f, .03f);
        f.M.At("Spine").Felt(c.Answer).Ball(lower, f.B.Head * .98f).Lit(.3f);
        foreach (var x in Figure.Sides)
        {
            f.M.Felt(Dye.Ink).Strand(.022f, .018f, On(x * .11f, .03f), On(x * .15f, .065f), On(x * .20f, .03f));
            f.M.Felt(0xF2906E).Ball(On(x * .22f, -.07f), V(.055f, .04f, .02f));
        }
        f.M.Felt(Dye.Ink).Strand(.016f, .016f, On(-.06f, -.08f), On(0, -.11f), On(.06f, -.08f));
        var middle = V(0, (f.HeadHeight + lower.Y) / 2, -.08f);
        f.M.Felt(c.Large).Ball(middle, V(.60f, .97f, .50f)).Ball(middle + V(0, 0, .62f), V(.47f, .90f, .72f), .03f).Cut()
            .Cone(middle + V(0, .86f, -.05f), middle + V(.06f, 1.26f, .02f), .13f, .03f, .10f);
        f.M.Yarn(c.Accent).Strand(.035f, .02f, middle + V(.04f, 1.22f, 0), middle + V(-.22f, 1.46f, 0), middle + V(-.44f, 1.30f, 0),
            middle + V(-.36f, 1.12f, 0), middle + V(-.24f, 1.22f, 0));
        f.M.Felt(c.Accent).Ball(middle + V(.24f, 1.22f, 0), V(.22f, .10f, .05f), .02f, Turned(0, 0, 24));
        f.BellPlace = V(0, lower.Y - f.B.Head.Y * .80f, .42f);

        Vector3 On(float x, float y) => lower + V(x, y, Sqrt(1 - (x * x + y * y) / .16f * .8f) * f.B.Head.Z * .99f);
    }

    /// <summary>A bar with corners between two wafers, and nuts for buttons.</summary>
    public static void NougatBar(Figure f, Dye c)
    {
        var (low, high) = (f.Waist - .04f, f.HeadHeight + f.B.Head.Y * .92f);
        Vector3 middle = V(0, (low + high) / 2, 0), half = V(.44f, (high - low) / 2, .34f);
        var bar = f.M.At("Head").Felt(c.Large).Box(middle, half, .10f);
        f.M.Face(bar, f.H(0, -.14f, 0), 2.2f, 1.7f);
        foreach (var x in Figure.Sides)
            f.M.Felt(c.Answer).Box(middle + V(x * (half.X + .01f), 0, 0), V(.05f, half.Y + .02f, half.Z + .03f), .03f);
        var nuts = f.M.Felt(c.Accent);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(.02f, .16f), (-.04f, .34f), (.26f, .26f), (-.26f, .14f)])
            nuts.Ball(V(x, low + y, half.Z), V(.085f, .065f, .05f), .01f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.24f, .10f), (.12f, -.12f), (.30f, .16f)])
            nuts.Ball(V(x, high, z), V(.09f, .06f, .08f), .01f);
        f.Arms(c.Large, c.Accent);
        f.Legs(c.Answer, c.Accent, 1.1f);
        (f.BellPlace, f.BellBone) = (V(0, low + .02f, half.Z + .04f), "Head");
    }

    /// <summary>A clock with a child's head and hands of its own.</summary>
    public static void Clock(Figure f, Dye c)
    {
        var hub = V(0, f.Neck - .26f, .06f);
        f.M.At("Spine").Felt(c.Large).Skirt(hub, .17f, .74f, .74f, .08f, Turned(90, 0, 0));
        f.M.Felt(Dye.Cream).Skirt(hub + V(0, 0, .15f), .05f, .61f, .61f, .03f, Turned(90, 0, 0));
        var marks = f.M.Felt(Dye.Ink);
        for (var i = 0; i < 12; i++)
            marks.Ball(Around.Wheel(hub + V(0, 0, .205f), i / 12f, .50f), V(.026f, i % 3 == 0 ? .07f : .035f, .016f), .002f,
                Around.Spoke(i / 12f));
        f.M.Metal(Dye.Brass).Ball(hub + V(0, 0, .21f), .06f);
        f.M.Felt(c.Accent).Cone(hub + V(0, 0, .22f), hub + V(-.20f, .22f, .22f), .035f, .025f)
            .Cone(hub + V(0, 0, .22f), hub + V(.12f, .36f, .22f), .03f, .02f);
        f.BellPlace = hub + V(0, -.26f, .23f);
    }

    /// <summary>Five points, the face in the middle.</summary>
    public static void Star(Figure f, Dye c)
    {
        var hub = f.H(0, .10f, -.14f);
        var star = f.M.At("Spine").Felt(c.Large).Ball(hub, V(.66f, .66f, .15f));
        for (var i = 0; i < 5; i++)
            star.Cone(Around.Wheel(hub, i / 5f, .42f), Around.Wheel(hub, i / 5f, 1.18f), .30f, .075f, .10f);
        star.Box(hub + V(0, 0, .62f), V(2, 2, .48f), .02f, .04f).Cut().Box(hub - V(0, 0, .62f), V(2, 2, .48f), .02f, .04f).Cut().Lit(.45f);
        var stitches = f.M.Yarn(Dye.Deep(c.Large, .84f));
        for (var i = 0; i < 10; i++)
            stitches.Cone(Around.Wheel(hub + V(0, 0, .155f), i / 10f, i % 2 == 0 ? .98f : .55f),
                Around.Wheel(hub + V(0, 0, .155f), (i + 1) / 10f, i % 2 == 0 ? .55f : .98f), .030f, .030f, .002f);
        f.BellPlace = V(0, f.Neck - .26f, f.B.Chest + .09f);
    }

    /// <summary>A striped marrow as a helmet down to the knees.</summary>
    public static void Marrow(Figure f, Dye c)
    {
        float low = f.Waist - .06f, top = f.Height + .52f;
        Vector3 middle = V(0, (low + top) / 2, -.02f), half = V(.63f, (top - low) / 2, .60f), hole = f.H(0, -.10f, 1.2f);
        f.Shell(f.M.At("Spine").Felt(c.Large).Ball(middle, half).Ball(hole, f.B.Head * V(.90f, .80f, .95f), .04f).Cut()
            .Box(V(0, low - .28f, 0), V(1, .4f, 1), .02f, .03f).Cut());
        var stripes = f.Shell(f.M.Felt(Dye.Pale(c.Large, .6f)));
        for (var i = 0; i < 9; i++)
        {
            var turn = (i + .5f) / 9;
            var above = Abs(turn - .5f) > .40f;
            stripes.Strand(.06f, .03f, Skin(turn, above ? .45f : -.78f), Skin(turn, above ? .62f : -.25f), Skin(turn, above ? .78f : .35f),
                Skin(turn, .90f));
        }
        f.M.At("Head").Wood(Dye.Deep(c.Large)).Strand(.11f, .085f, middle + V(0, half.Y - .04f, 0), middle + V(.05f, half.Y + .16f, 0),
            middle + V(.20f, half.Y + .28f, 0));
        f.BellPlace = V(0, f.Neck - .16f, .60f);

        Vector3 Skin(float turn, float up) => Around.Ball(middle, half * 1.0f, turn, up);
    }

    /// <summary>The head is the turnip; the rest is manners.</summary>
    public static void Turnip(Figure f, Dye c)
    {
        f.M.At("Head").Felt(c.Large).Ball(f.H(0, .18f, -.03f), f.B.Head * V(1.06f, .98f, 1.06f))
            .Ball(f.H(0, -.62f, .35f), f.B.Head * V(1.5f, 1.0f, 1.4f), .08f).Cut();
        f.M.At("HairTip").Felt(c.Skin).Strand(.10f, .02f, f.H(0, -.5f, -.8f), f.H(.2f, -1.0f, -1.25f), f.H(.5f, -1.2f, -1.5f));
    }

    /// <summary>Wool on a wire, and rain on strings.</summary>
    public static void Cloud(Figure f, Dye c)
    {
        var wool = f.M.At("Head").Felt(c.Large).Ball(f.H(0, 0, 0), f.B.Head);
        foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-.72f, -.14f, .36f), (.72f, -.10f, .40f), (-.36f, .30f, .40f),
            (.32f, .36f, .44f), (1.12f, -.24f, .25f), (-1.08f, -.26f, .24f)])
            wool.Ball(f.H(0, 0, 0) + V(x, y, -.12f), V(r, r, r * .8f), .05f);
        f.M.Face(wool.Lit(.4f), f.H(0, -.06f, 0), 2.0f, 1.6f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.85f, -.78f), (-.48f, -1.0f), (.56f, -.98f), (.92f, -.74f)])
        {
            f.M.Yarn(Dye.Ink).Cone(f.H(0, 0, 0) + V(x, -.30f, -.1f), f.H(0, 0, 0) + V(x, y, -.1f), .012f, .012f);
            f.M.Metal(c.Accent).Ball(f.H(0, 0, 0) + V(x, y - .04f, -.1f), V(.075f, .10f, .075f))
                .Cone(f.H(0, 0, 0) + V(x, y, -.1f), f.H(0, 0, 0) + V(x, y + .14f, -.1f), .05f, .01f).Lit(.5f);
        }
        f.BellPlace = V(0, f.Waist + .16f, f.B.Belly * .8f + .04f);
    }

    /// <summary>A trunk with a hole, and everything that lives on it.</summary>
    public static void Tree(Figure f, Dye c)
    {
        float top = f.Height + .20f;
        f.Shell(f.M.At("Spine").Wood(c.Answer).Skirt(V(0, (top + .10f) / 2, -.03f), (top - .10f) / 2, .62f, .50f, .08f)
            .Ball(f.H(0, -.10f, 1.22f), f.B.Head * V(.94f, .86f, 1.0f), .05f).Cut());
        var crown = f.M.At("HairTip").Felt(c.Large).Ball(V(0, top + .42f, -.05f), V(.62f, .50f, .56f));
        foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-.66f, .18f, .42f), (.68f, .22f, .44f), (-.34f, .72f, .38f),
            (.36f, .74f, .36f)])
            crown.Ball(V(x, top + y, -.05f), r, .05f);
        var apples = f.M.Felt(c.Accent);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.62f, .10f), (.20f, .36f), (.74f, .30f), (-.22f, .76f)])
            apples.Ball(V(x, top + y, .44f - MathF.Abs(x) * .12f), .105f, .002f);
        f.BellPlace = V(0, f.Neck - .20f, .60f);
    }

    /// <summary>A clothes peg on both its legs.</summary>
    public static void Peg(Figure f, Dye c)
    {
        float top = f.Height + .10f;
        var wood = f.M.At("Spine").Wood(c.Large).Box(V(0, (top + .06f) / 2, 0), V(.36f, (top - .06f) / 2, .20f), .08f)
            .Box(V(0, .28f, 0), V(.085f, .62f, .4f), .06f, .04f).Cut().Ball(V(0, f.Waist + .28f, 0), V(.17f, .17f, .5f), .04f).Cut().Lit(.3f);
        f.M.Face(wood, V(0, f.HeadHeight + .02f, -.36f), 1.12f, 1.05f);
        f.M.Metal(Dye.Tin).Ring(V(0, f.Waist + .58f, 0), .37f, .05f).Ring(V(0, f.Waist + .46f, 0), .37f, .05f);
        f.M.Felt(c.Accent).Box(V(0, top - .02f, 0), V(.39f, .10f, .23f), .05f);
        foreach (var x in Figure.Sides)
            f.M.At(x < 0 ? "FootL" : "FootR").Felt(c.Accent).Ball(V(x * .21f, .09f, .06f), V(.16f, .09f, .21f));
        f.Arms(c.Accent, c.Large);
        f.BellPlace = V(0, f.Waist + .72f, .24f);
    }

    /// <summary>One glove. The other one is somewhere.</summary>
    public static void Glove(Figure f, Dye c)
    {
        var palm = V(0, f.HeadHeight - .06f, 0);
        var wool = f.M.At("Spine").Yarn(c.Large).Ball(palm, V(.62f, .58f, .30f));
        for (var i = 0; i < 4; i++)
            wool.Cone(palm + V((i - 1.5f) * .28f, .30f, 0), palm + V((i - 1.5f) * .40f, 1.06f - MathF.Abs(i - 1.3f) * .13f, 0), .175f, .165f,
                .04f);
        wool.Cone(palm + V(-.40f, -.10f, 0), palm + V(-1.02f, .34f, .04f), .19f, .165f, .06f).Lit(.2f);
        f.M.Face(wool, palm + V(0, .04f, -.42f), 1.30f, 1.15f);
        f.M.Yarn(Dye.Cream).Skirt(V(0, f.Waist + .20f, 0), .22f, .52f, .42f, .08f);
        f.M.Yarn(c.Accent).Ring(V(0, f.Waist + .10f, 0), .50f, .05f).Ring(V(0, f.Waist + .30f, 0), .45f, .05f);
        f.BellPlace = V(0, f.Waist + .22f, .54f);
    }

    /// <summary>A rocket that has not quite left its bottle.</summary>
    public static void Rocket(Figure f, Dye c)
    {
        var rocket = f.M.At("Head").Felt(c.Large).Skirt(f.H(0, .05f, 0), f.B.Head.Y * 1.12f, f.B.Head.X * .98f, f.B.Head.X * .92f, .12f).Lit(.5f);
        f.M.Face(rocket, f.H(0, -.02f, -.50f), 1.9f, 1.45f);
        f.M.Felt(c.Accent).Skirt(f.H(0, 1.78f, 0), .38f, .50f, .03f, .05f);
        f.M.Felt(Dye.Cream).Ring(f.H(0, .86f, 0), .45f, .065f);
        var star = f.M.At("HairTip").Felt(0xFFE07A).Star(f.H(0, 2.95f, 0), .20f);
        star.Lit(1.1f);
        float low = .13f, shoulder = f.Neck - .12f;
        f.M.At("Spine").Metal(c.Answer).Skirt(V(0, (low + shoulder) / 2, 0), (shoulder - low) / 2, .58f, .58f, .13f)
            .Skirt(V(0, shoulder + .10f, 0), .15f, .54f, .42f, .04f, blend: .10f).Lit(.5f);
        f.M.Metal(Dye.Deep(c.Answer)).Ring(V(0, shoulder + .24f, 0), .43f, .05f);
        f.M.Felt(Dye.Cream).Ball(V(0, f.Waist + .12f, .50f), V(.32f, .20f, .11f));
        f.M.Felt(c.Accent).Star(V(.0f, f.Waist + .12f, .61f), .11f);
        f.M.Wood(Dye.Oak).Cone(V(-.42f, f.Neck - .1f, -.36f), V(-.62f, f.Height + .50f, -.40f), .04f, .035f);
        f.BellPlace = V(.30f, f.Waist + .34f, .50f);
    }

    public static void PaperBall(Figure f, Dye c)
    {
        Vector3 middle = f.H(0, -.30f, 0), half = V(.82f, .80f, .76f);
        foreach (var x in Figure.Sides)
        {
            var paper = f.M.At("Head").Felt(x < 0 ? c.Large : Dye.Pale(c.Large, .35f)).Ball(middle, half)
                .Box(middle + V(-x * 1.03f, 0, 0), V(1, 2, 2), .02f, .03f).Cut();
            if (x < 0)
                paper.Lit(.1f);
        }
        var front = f.M.Felt(Dye.Cream).Ball(middle + V(0, .04f, .18f), V(.60f, .54f, .66f)).Lit(.4f);
        f.M.Face(front, middle + V(0, .04f, 0), 1.7f, 1.35f);
        var strips = f.M.Yarn(c.Accent);
        for (var i = 0; i < 3; i++)
            strips.Strand(.045f, .045f, Around.Ball(middle, half, .5f, .30f + i * .001f), Around.Ball(middle, half, .5f, .62f),
                Around.Ball(middle, half, .5f, .90f),
                middle + V(0, half.Y, 0));
        var top = middle + V(0, half.Y + .05f, 0);
        f.M.At("HairTip").Felt(c.Accent).Ball(top + V(-.42f, .16f, .04f), V(.38f, .22f, .11f), .03f, Turned(0, 0, -22))
            .Ball(top + V(.42f, .16f, .04f), V(.38f, .22f, .11f), .03f, Turned(0, 0, 22)).Ball(top + V(0, .06f, .05f), V(.14f, .13f, .13f), .02f)
            .Cone(top + V(-.06f, .04f, .06f), top + V(-.62f, -.40f, .36f), .06f, .11f)
            .Cone(top + V(.06f, .04f, .06f), top + V(.66f, -.34f, .36f), .06f, .11f);
        int[] scraps = [c.Accent, 0xFFE07A, 0x6AC0D8];
        for (var i = 0; i < 6; i++)
            f.M.At("Head").Felt(scraps[i % 3]).Ball(Around.Ball(middle, half, i / 6f + .08f, -.62f + i % 2 * .18f), V(.085f, .085f, .05f), .002f);
        (f.BellPlace, f.BellBone) = (middle + V(0, -.62f, .60f), "Head");
    }

    /// <summary>Fired clay, and proud of every coin.</summary>
    public static void ClayPig(Figure f, Dye c)
    {
        Vector3 middle = f.H(0, -.42f, -.10f), half = V(.80f, .70f, .86f);
        var clay = f.M.At("Head").Felt(c.Large).Ball(middle, half).Lit(.25f);
        f.M.Face(clay, middle + V(0, .14f, 0), 1.55f, 1.2f);
        var snout = middle + V(0, -.16f, half.Z - .02f);
        f.M.Felt(Dye.Deep(c.Large, .86f)).Skirt(snout, .10f, .24f, .21f, .05f, Turned(90, 0, 0));
        f.M.Felt(Dye.Ink).Ball(snout + V(-.085f, 0, .11f), V(.04f, .06f, .02f)).Ball(snout + V(.085f, 0, .11f), V(.04f, .06f, .02f));
        foreach (var x in Figure.Sides)
        {
            f.M.At("HairTip").Felt(Dye.Deep(c.Large, .9f))
                .Cone(middle + V(x * .42f, .52f, .14f), middle + V(x * .66f, 1.02f, .24f), .20f, .04f, .03f);
            f.M.At(x < 0 ? "FootL" : "FootR").Felt(Dye.Deep(c.Large, .80f)).Cone(V(x * .34f, .07f, .22f), V(x * .34f, .34f, .16f), .17f, .19f);
            f.M.At("Hips").Felt(Dye.Deep(c.Large, .80f)).Cone(V(x * .36f, .07f, -.44f), V(x * .34f, .34f, -.38f), .16f, .18f);
        }
        // The slot, and a coin that would rather stay outside.
        var slot = middle + V(0, half.Y, 0);
        f.M.At("Head").Felt(Dye.Ink).Box(slot, V(.30f, .04f, .07f), .03f);
        f.M.Metal(Dye.Brass).Skirt(slot + V(.05f, .24f, 0), .04f, .33f, .33f, .02f, Turned(90, 0, 0));
        f.M.Metal(c.Accent).Ring(slot + V(.05f, .24f, 0), .22f, .028f, Turned(90, 0, 0));
        f.M.Felt(Dye.Deep(c.Large, .86f)).Strand(.06f, .04f, middle + V(0, .20f, -.80f), middle + V(.22f, .36f, -.98f),
            middle + V(.34f, .14f, -1.04f),
            middle + V(.16f, .10f, -1.08f));
        (f.BellPlace, f.BellBone) = (middle + V(.0f, -.56f, .62f), "Head");
    }

    /// <summary>The sewing table has got up, and is as tall as a door.</summary>
    public static void StandingTable(Figure f, Dye c)
    {
        var top = f.Height + .20f;
        var board = f.M.At("Spine").Wood(c.Large).Box(V(0, (top + .52f) / 2, 0), V(.66f, (top - .52f) / 2, .09f), .05f).Lit(.3f);
        f.M.Face(board, V(0, f.HeadHeight - .02f, -.80f), 1.2f, 1.0f);
        f.M.Wood(Dye.Deep(c.Large)).Box(V(0, f.Waist + .34f, .10f), V(.40f, .15f, .05f), .03f);
        f.M.Metal(Dye.Brass).Ball(V(0, f.Waist + .34f, .17f), .05f);
        foreach (var x in Figure.Sides)
        {
            f.M.At(x < 0 ? "LegL" : "LegR").Metal(c.Answer).Cone(V(x * .46f, .60f, 0), V(x * .40f, .12f, 0), .06f, .055f)
                .Ring(V(x * .42f, .36f, 0), .10f, .03f, Turned(90, 0, 0));
            f.M.At(x < 0 ? "FootL" : "FootR").Metal(c.Answer).Ball(V(x * .40f, .08f, .08f), V(.13f, .08f, .20f));
        }
        f.M.At("Cape").Metal(c.Accent).Ring(V(-.82f, f.Waist + .72f, 0), .40f, .06f, Turned(90, 0, 0))
            .Cone(V(-1.2f, f.Waist + .72f, 0), V(-.44f, f.Waist + .72f, 0), .032f, .032f)
            .Cone(V(-.82f, f.Waist + .34f, 0), V(-.82f, f.Waist + 1.1f, 0), .032f, .032f);
        f.M.At("Head");
        AroundTheBody.Machine(f, V(.06f, top, 0), c, 1.25f);
        f.Arms(c.Accent, c.Answer);
        f.BellPlace = V(.30f, f.Waist + .58f, .13f);
    }

    /// <summary>Black, round, and with its apron on up to the beak.</summary>
    public static void Coot(Figure f, Dye c)
    {
        var middle = V(0, f.Waist + .22f, -.10f);
        f.M.At("Spine").Felt(c.Large).Ball(middle, V(.66f, .44f, .72f))
            .Cone(middle + V(0, .10f, -.54f), middle + V(0, .40f, -.98f), .24f, .06f, .12f);
        f.M.At("Head").Felt(c.Large).Ball(f.H(0, .06f, -.06f), f.B.Head * 1.10f);
        var front = f.M.Felt(Dye.Cream).Ball(f.H(0, .04f, .26f), f.B.Head * V(.86f, .94f, .92f)).Lit(.5f);
        f.M.Face(front, f.H(0, .04f, .10f), 2.1f, 1.6f);
        f.M.Felt(0xFFFFFF).Cone(f.H(0, .42f, 1.02f), f.H(0, 1.12f, .66f), .07f, .15f).Lit(.6f);
        f.M.Felt(c.Accent).Cone(f.H(0, -.20f, 1.02f), f.H(0, -.34f, 1.62f), .12f, .03f);
        f.M.At("Spine").Felt(Dye.Cream).Ball(middle + V(0, .02f, .12f), V(.52f, .40f, .64f))
            .Box(middle + V(0, 0, -.62f), V(1, 1, .82f), .02f, .03f).Cut();
        f.M.Yarn(c.Answer).Ring(V(0, f.Neck - .02f, .02f), .36f, .06f);
        f.Arms(c.Large, Dye.Deep(c.Large), null, 1.4f);
        f.Legs(c.Answer, c.Answer, 1.7f);
        f.BellPlace = V(-.12f, f.Neck - .14f, .56f);
    }

    /// <summary>Stands among reeds until it is one.</summary>
    public static void Bittern(Figure f, Dye c)
    {
        float low = .22f, top = f.Height + .12f;
        var body = f.M.At("Spine").Yarn(c.Large).Skirt(V(0, (low + top) / 2, 0), (top - low) / 2, .44f, .40f, .10f).Lit(.45f);
        f.M.Face(body, V(0, f.HeadHeight + .06f, -.44f), 1.7f, 1.25f);
        var reeds = f.M.Yarn(Dye.Deep(c.Large, .78f));
        var pale = f.M.Yarn(Dye.Pale(c.Large, .4f));
        for (var i = 0; i < 14; i++)
        {
            var turn = (i + .5f) / 14;
            // In front they end below the face.
            var high = Abs(turn - .5f) > .36f ? f.Neck - .10f : top + .10f + i * 5 % 4 * .13f;
            (i % 2 == 0 ? reeds : pale).Cone(Around.Waist(turn, .45f, low - .04f), Around.Waist(turn, .43f, high), .075f, .055f, .01f);
        }
        f.M.Felt(c.Accent).Ring(V(0, f.Waist + .30f, 0), .50f, .05f).Ring(V(0, f.Neck - .08f, 0), .50f, .05f);
        // The beak points upwards.
        f.M.At("HairTip").Felt(0xF0C85A).Cone(V(0, top + .02f, .08f), V(.10f, top + 1.10f, .22f), .17f, .025f);
        f.M.Felt(c.Answer).Cone(V(.02f, top + .04f, -.06f), V(-.26f, top + .62f, -.22f), .13f, .03f);
        f.M.Felt(0x7A4A34).Ball(V(-.46f, top + .52f, -.14f), V(.085f, .21f, .085f)).Ball(V(.48f, top + .36f, -.18f), V(.085f, .21f, .085f));
        f.M.Felt(Dye.Leaf).Cone(V(-.38f, f.Neck, -.20f), V(-.46f, top + .36f, -.14f), .025f, .02f)
            .Cone(V(.38f, f.Neck, -.24f), V(.48f, top + .18f, -.18f), .025f, .02f);
        f.Arms(c.Large, Dye.Deep(c.Large, .7f));
        f.Legs(c.Answer, c.Answer, 1.5f);
        f.BellPlace = V(0, f.Waist + .16f, .50f);
    }
}

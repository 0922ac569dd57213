/*
 * Builds garments for a Figure and hand-held things for a Model, mostly by repeating one solid
 * around a circle, along a line or on both sides. Shell and Moth are shared helpers: they draw on
 * the model they are given and name no part, so the caller must choose it with At beforehand. Two
 * shades of a colour often take turns, which keeps neighbouring pieces apart to the eye.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Stalls of the Terraces that are worn instead of carried, and tools for their keepers' hands.</summary>
internal static class WornStalls
{
    /// <summary>A poppy, worn upside down.</summary>
    public static void PoppySkirt(Figure f, Dye c)
    {
        var top = f.Waist + .20f;
        Solid[] petals = [f.M.At("Hips").Felt(c.Large), f.M.At("Hips").Felt(Dye.Deep(c.Large, .82f))];
        // Odd petals stand .07 further out, so they overlap the even ones without running into
        // them. The right-hand turn works first: each petal is tilted by 58 degrees, then carried
        // round by i * 45. The other way round, all would tilt about the same axis.
        for (var i = 0; i < 8; i++)
            petals[i % 2].Ball(Around.Waist(i / 8f, .50f + i % 2 * .07f, top - .17f), V(.36f, .27f, .10f), .02f,
                Turned(0, i * 45, 0) * Turned(-58, 0, 0));
        f.M.Felt(Dye.Ink).Ring(V(0, top - .02f, 0), f.B.Belly + .05f, .07f);
        var dust = f.M.Felt(c.Accent);
        // The dots lie at f.B.Belly + .15, on the outer edge of the dark ring, which ends at
        // f.B.Belly + .12.
        for (var i = 0; i < 10; i++)
            dust.Ball(Around.Waist(i / 10f, f.B.Belly + .15f, top), .042f, .005f);
    }

    /// <summary>A dry seed head with a lid, and all its seeds still in it.</summary>
    public static void SeedRattle(Model m, Dye c)
    {
        m.Yarn(c.Answer).Cone(V(0, -.34f, 0), V(0, .40f, 0), .035f, .03f);
        m.Felt(0xC8A86A).Ball(V(0, .60f, 0), V(.21f, .24f, .21f)).Skirt(V(0, .84f, 0), .03f, .24f, .20f, .02f);
        var ribs = m.Felt(Dye.Deep(0xC8A86A));
        for (var i = 0; i < 8; i++)
            ribs.Ball(Around.Waist(i / 8f, .21f, .86f), V(.05f, .03f, .05f), .01f);
    }

    public static void MothCurtain(Figure f, Dye c)
    {
        float high = f.Neck + .16f, low = .12f;
        // This At also holds for the folds, the hem and the moths below, which name no part.
        f.M.At("Cape").Metal(Dye.Brass).Cone(V(-.84f, high, -.26f), V(.84f, high, -.26f), .04f, .04f);
        foreach (var x in Figure.Sides)
            f.M.Metal(Dye.Brass).Ball(V(x * .88f, high, -.26f), .085f);
        Solid[] folds = [f.M.Felt(c.Large), f.M.Felt(Dye.Deep(c.Large, .80f))];
        for (var i = 0; i < 9; i++)
        {
            // Nine folds are centred on 0, .185 apart at the rod and .215 at the hem. Their widths
            // of .23 and .30 are larger, so the cloth has no gaps.
            var x = (i - 4) * .185f;
            folds[i % 2].Cone(V(x, high - .04f, -.28f), V(x * 1.16f, low, -.44f - i % 2 * .05f), .115f, .15f, .05f);
        }
        f.M.Felt(c.Accent).Cone(V(-.96f, low + .06f, -.50f), V(.96f, low + .06f, -.50f), .06f, .06f);
        // Heights are measured down from the rod, so the moths follow f.Neck. At z -.15 they sit
        // in front of the cloth.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-.62f, high - .34f, 1.2f), (.66f, high - .12f, 1),
            (.58f, high - .78f, 1.3f), (-.86f, high - .86f, 1)])
            Moth(f.M, V(x, y, -.15f), size);
    }

    public static void Tassel(Model m, Dye c)
    {
        const float x = .30f;
        m.Yarn(c.Accent).Strand(.045f, .04f, V(0, -.34f, 0), V(0, .50f, 0), V(.08f, .98f, 0), V(.22f, 1.02f, 0), V(x, .84f, 0));
        m.Felt(c.Large).Ball(V(x, .72f, 0), V(.15f, .14f, .15f)).Ring(V(x, .60f, 0), .13f, .04f);
        var threads = m.Yarn(c.Accent);
        // Around.Waist circles the y axis, so V(x, 0, 0) brings the threads under the cord's end.
        // They touch at the top, but at the bottom they are .137 apart and only .10 thick, which
        // makes the fringe.
        for (var i = 0; i < 9; i++)
            threads.Cone(V(x, 0, 0) + Around.Waist(i / 9f, .09f, .58f), V(x, 0, 0) + Around.Waist(i / 9f, .20f, .14f), .045f, .05f, .02f);
    }

    /// <summary>Shells in a row along both arms, the largest at the shoulder.</summary>
    public static void ShellSleeves(Figure f, Dye c)
    {
        foreach (var x in Figure.Sides)
        {
            var side = x < 0 ? "L" : "R";
            Vector3 palm = f.Palm(x), shoulder = V(x * f.B.Chest * .95f, f.Neck - .09f, 0);
            for (var i = 0; i < 3; i++)
            {
                // The shells lie at 0, .42 and .84 of the way to the palm, with sizes .80, .64 and
                // .48. The last belongs to the forearm and must be put on that part.
                var at = Maths.Lerp(shoulder, palm, i * .42f) + V(x * .06f, .08f, -.10f);
                Shell(f.M.At(i < 2 ? "Arm" + side : "Fore" + side), at, .80f - i * .16f, Turned(0, 0, -x * (34 + i * 30)),
                    i == 1 ? c.Accent : c.Large);
            }
        }
    }

    public static void Clam(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.34f, 0), V(0, .20f, 0), .04f, .04f);
        // The two halves lean 24 degrees to opposite sides from almost the same hinge, which
        // leaves room for the pearl.
        foreach (var x in Figure.Sides)
            Shell(m, V(x * .05f, .24f, 0), .46f, Turned(0, 0, -x * 24), x < 0 ? c.Large : Dye.Pale(c.Large, .3f));
        m.Felt(0xFFFFFF).Ball(V(0, .52f, .05f), .10f).Lit(.6f);
    }

    /// <summary>A fan of ribs, which opens upwards from its hinge.</summary>
    static void Shell(Model m, Vector3 hinge, float size, Quaternion turn, int color)
    {
        Solid[] ribs = [m.Felt(color), m.Felt(Dye.Pale(color, .4f))];
        for (var i = -2; i <= 2; i++)
        {
            // First the rib is spread within the fan, from -44 to 44 degrees, then the whole fan
            // is turned. Swapped, the fan would not keep its shape under a turn out of its plane.
            var way = Vector3.Transform(Vector3.Transform(Vector3.UnitY, Turned(0, 0, i * 22)), turn);
            // For i = -1, i & 1 is 1, while i % 2 would be -1 and fall outside the array. The
            // outer ribs are shorter: .94 and .88 of the size.
            ribs[i & 1].Cone(hinge, hinge + way * size * (1 - MathF.Abs(i) * .06f), size * .10f, size * .19f, .02f);
        }
    }

    static void Moth(Model m, Vector3 at, float size)
    {
        var wings = m.Felt(0xF6E8C8);
        // Offsets and radii grow together with size, so a larger moth keeps its shape around at.
        foreach (var x in Figure.Sides)
            wings.Ball(at + V(x * .12f, .05f, 0) * size, V(.13f, .09f, .03f) * size, .01f, Turned(0, 0, x * 28))
                .Ball(at + V(x * .09f, -.06f, 0) * size, V(.08f, .07f, .03f) * size, .01f);
        m.Felt(Dye.Ink).Ball(at + V(0, 0, .02f), V(.035f, .10f, .04f) * size);
    }
}

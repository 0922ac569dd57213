/*
 * Builds two gimmicks that hang on a rope, a net of apples and a pot of nougat, each as a recipe
 * kept under its name. A recipe calls Hangs first, for the part, the hook and the rope, then adds
 * shapes to them and to a second node for what ends up on the ground. At picks the node, and
 * shapes go there until the next At. The moments come last and move, turn or shrink nodes by name.
 */
using static System.MathF;
using static Vantoria.Content.Art.Gimmicks.Gimmick;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

// What hangs in the orchard below.
internal static partial class Gimmicks
{
    static readonly Dictionary<string, (int Triangles, Action<Gimmick> Make)> below = new()
    {
        // One knock, and all of them come down.
        ["Apple Net"] = (3900, g =>
        {
            Hangs(g, "Net").Node("Apples", P(0, .2f));
            foreach (var (x, y, near, size, color) in (ReadOnlySpan<(float, float, float, float, int)>)[(-.42f, 3.20f, .10f, .40f, 0xD8483E),
                (.40f, 3.16f, .12f, .42f, 0xE8603E), (0, 3.02f, .34f, .40f, 0x9AC04A), (-.26f, 3.72f, .08f, .36f, 0x9AC04A), (.28f, 3.74f, .10f, .36f, 0xD8483E),
                (0, 3.56f, -.26f, .40f, 0xE8603E)])
            {
                g.M.At("Net").Felt(color).Ball(P(x, y, near), size);
                // The stalk starts inside the apple and ends above it: at size .40 it runs from
                // .32 to .50 over the middle, while the skin ends at .40.
                g.M.Wood(DarkWood).Cone(P(x, y + size * .8f, near), P(x + .06f, y + size * 1.25f, near), .035f, .025f);
            }
            for (var i = 0; i < 8; i++)
            {
                // Eight strands, 45 degrees apart, run from 4.62 round the apples to 2.52. For i =
                // 2, x is 1 and near is 0, so that strand bulges to .92 at the side.
                float a = i * PI / 4, x = Sin(a), near = Cos(a);
                g.M.At("Net").Yarn(Rope).Strand(.045f, .045f, P(0, 4.62f), P(x * .62f, 4.02f, near * .56f), P(x * .92f, 3.40f, near * .84f), P(x * .60f, 2.78f, near * .54f),
                    P(0, 2.52f));
            }
            g.M.Yarn(Rope).Ring(P(0, 3.72f), .80f, .045f).Ring(P(0, 3.10f), .86f, .045f).Ball(P(0, 2.48f), .10f);
            Careful(g, "Net", 2.84f, .78f);
            foreach (var (x, near, size, color) in (ReadOnlySpan<(float, float, float, int)>)[(-1.3f, .5f, .30f, 0xD8483E), (-.62f, .74f, .26f, 0x9AC04A),
                (.1f, .6f, .32f, 0xE8603E), (.84f, .76f, .26f, 0xD8483E), (1.4f, .4f, .30f, 0x9AC04A)])
                g.M.At("Apples").Felt(color).Ball(P(x, size, near), size);
            g.Moment("hangs", new Change("Apples", Size: 0));
            // A moment counts from the pose as built, not from the moment before: the apples on
            // the ground have to be hidden here again, and they show in "spilt" because it leaves
            // them out.
            g.Moment("falls", new Change("Net", P(.05f, -1.0f), V(0, 0, 13)), new("Hook", P(.30f, -.46f), V(0, 0, 34)), new("Apples", Size: 0));
            g.Moment("spilt", new Change("Net", P(.2f, -2.6f), V(0, 0, -20), .35f), new("Hook", P(1.1f, -4.2f), V(0, 0, 76)));
        }),

        // Its nougat covers whoever is on the field.
        ["Nougat Pot"] = (3300, g =>
        {
            Hangs(g, "Pot").Node("Nougat", P(0, .2f));
            // The box takes away what is above 3.74, which opens the pot; the brass ring at 3.76
            // covers the cut edge.
            g.M.At("Pot").Metal(0xD88A4A).Ball(P(0, 3.32f), V(.94f, .72f, .82f)).Box(P(0, 4.3f), V(1.4f, .56f, 1.4f), .02f, .05f).Cut();
            g.M.Metal(Brass).Ring(P(0, 3.76f), .82f, .10f);
            g.M.Felt(0xFFF0D0).Ball(P(0, 3.82f), V(.76f, .16f, .68f)).Lit(.3f);
            foreach (var (x, low) in (ReadOnlySpan<(float, float)>)[(-.52f, 3.30f), (-.1f, 3.02f), (.38f, 3.22f)])
                g.M.Felt(0xFFF0D0).Strand(.13f, .10f, P(x, 3.80f, .74f), P(x, (3.8f + low) / 2, .86f), P(x, low, .86f)).Ball(P(x, low, .86f), .12f);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.3f, 3.94f), (.24f, 3.96f), (0, 3.98f)])
                g.M.Felt(0xB8743E).Ball(P(x, y, .2f), V(.12f, .08f, .10f));
            g.M.Wood(DarkWood).Strand(.07f, .07f, P(-.88f, 3.70f), P(-.78f, 4.18f), P(-.40f, 4.54f), P(0, 4.62f), P(.40f, 4.54f), P(.78f, 4.18f), P(.88f, 3.70f));
            g.M.At("Nougat").Felt(0xFFF0D0).Ball(P(-.2f, .07f, .4f), V(1.6f, .11f, .42f));
            foreach (var (x, near) in (ReadOnlySpan<(float, float)>)[(-1.1f, .5f), (-.3f, .6f), (.6f, .5f)])
                g.M.Felt(0xB8743E).Ball(P(x, .17f, near), V(.13f, .07f, .10f));
            g.Moment("hangs", new Change("Nougat", Size: 0));
            g.Moment("tips", new Change("Pot", P(.05f, -.2f), V(0, 0, 96)), new("Nougat", Size: 0));
            g.Moment("empty", new Change("Pot", default, V(0, 0, 130)));
        }),
    };

    /// <summary>A hook on a rope, with a polished place for the knock; the named part hangs from it.</summary>
    static Gimmick Hangs(Gimmick g, string part)
    {
        // What hangs here has to reach up to 4.62, where the hook's cord begins, as the net's
        // strands and the pot's handle do. Rope is a node of its own that neither recipe moves, so
        // it stays up when the hook comes down.
        g.Node(part, P(0, 4.3f)).Node("Hook", P(0, 4.9f)).Node("Rope", P(0, 5.4f));
        g.M.At("Rope").Yarn(Rope).Cone(P(0, 5.36f), P(0, OutOfSight), .08f, .08f).Ball(P(0, 5.34f), .13f);
        g.M.At("Hook").Yarn(Rope).Cone(P(0, 4.62f), P(0, 5.26f), .07f, .07f);
        g.HitMe("Hook", P(0, 4.95f, .14f), .21f);
        return g;
    }

    /// <summary>Red stitches round the lower half of whatever falls.</summary>
    static void Careful(Gimmick g, string node, float y, float wide)
    {
        // Six pieces of .34 radians go from -1.0 to 1.04, so the band covers just the front, about
        // 60 degrees to either side; each begins where the last one ended.
        for (var i = 0; i < 6; i++)
        {
            float a = -1.0f + i * .34f, b = a + .34f, m = (a + b) / 2;
            g.M.At(node).Felt(Cream).Cone(P(Sin(a) * wide, y, Cos(a) * wide), P(Sin(b) * wide, y, Cos(b) * wide), .08f, .08f);
            g.M.Yarn(Warning).Cone(P(Sin(m) * (wide + .06f) - .04f, y - .08f, Cos(m) * (wide + .06f)),
                P(Sin(m) * (wide + .06f) + .04f, y + .09f, Cos(m) * (wide + .06f)), .04f, .04f);
        }
    }
}

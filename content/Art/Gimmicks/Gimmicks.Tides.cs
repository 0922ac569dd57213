/*
 * Builds what drifts with the tide and the wheel with its gate. A table leads from a name to a
 * count of triangles and a function that gives the received Gimmick its nodes, shapes and moments.
 * The crab is not built anew: its entry is the one from the table of the shore. Nodes that hang on
 * another follow it, so most moments change only the part that carries the rest.
 */
using static System.MathF;
using static Vantoria.Content.Art.Gimmicks.Gimmick;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

// What the tide of the Tide Marble carries, and what holds the tide.
internal static partial class Gimmicks
{
    /// <summary>Height of the wheel that shuts a lock.</summary>
    public const float LockWheelHeight = 4.9f;

    /// <summary>
    /// A property and not a field, because it reads the shore's table. The order in which static
    /// fields of a partial class are set is not fixed across its parts, so a field could meet that
    /// table while it is still null. Each read makes a new table.
    /// </summary>
    static Dictionary<string, (int Triangles, Action<Gimmick> Make)> Tides => new()
    {
        // The one from the locks has grown up here, and everybody can see it.
        ["Tide Jelly"] = (3400, g =>
        {
            g.Swing = 0;
            // A chain: the arms hang on the folds and the folds on the bell, so a change of the
            // bell reaches down to the arms.
            g.Node("Bell", P(0, .36f)).Node("Folds", P(0, .16f), "Bell").Node("Arms", P(0, .16f), "Folds");
            g.M.At("Bell").Metal(0xFFD0E4).Ring(P(0, .18f), .66f, .09f).Lit(.5f);
            g.M.Metal(0xFFFFFF).Strand(.07f, .035f, P(-.44f, .46f, .4f), P(-.34f, .76f, .4f), P(-.10f, .92f, .4f)).Lit(1);
            g.M.Felt(0xFF8AB8).Ball(P(-.18f, .48f, .1f), V(.16f, .20f, .12f)).Ball(P(.18f, .48f, .1f), V(.16f, .20f, .12f)).Lit(.6f);
            g.M.Felt(Plum).Ball(P(-.15f, .44f, .30f), V(.05f, .065f, .03f)).Ball(P(.17f, .44f, .30f), V(.05f, .065f, .03f));
            for (var i = 0; i < 7; i++)
            {
                // Seven arms from -.54 to .54, with tips at -.62, -.72 and -.82 in turn. The
                // heights are below zero because this one is measured from near its middle.
                var x = -.54f + i * .18f;
                g.M.At("Arms").Metal(i % 2 == 0 ? 0xE8FBFF : 0xFF9AC4)
                    .Strand(.055f, .03f, P(x, .16f), P(x + .09f, -.12f, .12f), P(x - .08f, -.40f), P(x + .05f, -.62f - i % 3 * .10f, .08f)).Lit(.5f);
            }
            g.HitMe("Bell", P(-.62f, .40f, .34f), .13f);
            g.Careful("Bell", P(-.50f, .16f, .50f), P(.56f, .16f, .50f), .08f);
            // The box cuts the oval off at 42 - 64 = -22 hundredths below the node, at .14, where
            // the ring at .18 hides the edge.
            g.Sheers.Add(new("Bell", () => Shape.Oval(0, 4, 74, 66) & Shape.Box(0, 42, 170, 128), 0xD0F4FF, .58f, 3, new(-1, -.6f), new(1, 1), InFront: true));
            g.Moment("swims");
            g.Moment("stings", new Change("Bell", P(0, .16f), V(0, 0, 7), 1.1f), new("Arms", P(0, -.1f), V(0, 0, 10), 1.3f));
            g.Moment("nudged", new Change("Bell", P(.1f, 0), V(0, 0, 22), .92f));
        }),
        // A cousin of the one on the quay.
        ["Tide Crab"] = shore["Sleeping Crab"],
        // It says in red where the way leads through. The gate between its posts goes down with a turn, and up again by itself.
        ["Lock Wheel"] = (4200, g =>
        {
            g.Swing = 0;
            // The gate is built raised. Its planks reach .71 to either side and the posts begin at
            // .73, so it can move down between them without touching.
            g.Node("Gate", P(0, 2.9f, -.5f)).Node("Wheel", P(0, LockWheelHeight));
            foreach (var x in sides)
            {
                g.M.At("Turn").Felt(0x8AA0B4).Box(P(x * .86f, 1.95f, -.6f), V(.13f, 1.98f, .16f), .05f);
                g.M.Felt(0xA8BCCC).Box(P(x * .86f, .12f, -.6f), V(.22f, .13f, .24f), .05f);
            }
            g.M.Wood(0xE0A868).Box(P(0, 3.96f, -.6f), V(1.08f, .12f, .22f), .05f);
            for (var i = 0; i < 4; i++)
                g.M.At("Gate").Wood(i % 2 == 0 ? 0x4E9A94 : 0x5EAAA2).Box(P(-.54f + i * .36f, 2.95f, -.5f), V(.17f, .56f, .07f), .04f);
            g.M.Wood(0x2F6A70).Cone(P(-.62f, 2.62f, -.38f), P(.62f, 3.28f, -.38f), .07f, .07f);
            g.Careful("Gate", P(-.64f, 2.38f, -.40f), P(.64f, 2.38f, -.40f), .09f);
            g.M.At("Wheel").Wood(0xE84A3E).Ring(P(0, LockWheelHeight), .60f, .10f, Turned(90, 0, 0));
            // Handles outside, and nothing inside: one can fly through.
            for (var i = 0; i < 8; i++)
            {
                // Eight handles 45 degrees apart, from the rim at .60 outwards, with knobs at .92.
                // The ring's inner edge at .50 stays free, so nothing here may be built further
                // in.
                var (sin, cos) = SinCos(i * PI / 4);
                g.M.Wood(0xE84A3E).Cone(P(sin * .60f, LockWheelHeight + cos * .60f), P(sin * .88f, LockWheelHeight + cos * .88f), .06f, .05f);
                g.M.Metal(Brass).Ball(P(sin * .92f, LockWheelHeight + cos * .92f), .085f);
            }
            g.Moment("open");
            // Lowered by 2.2, the planks end at 2.39 - 2.2 = .19 above the ground. The wheel turns
            // by 150 degrees in the same moment.
            g.Moment("shut", new Change("Gate", P(0, -2.2f)), new("Wheel", default, V(0, 0, 150)));
        }),
        // Full to the brim, and still warm: somebody misses it at lunch.
        ["Gravy Boat"] = (3000, g =>
        {
            g.Swing = 0;
            g.Node("Boat", P(0, .40f)).Node("Gravy", P(0, .62f), "Boat");
            var china = g.M.At("Boat").Metal(0xF4F8FF).Ball(P(0, .38f), V(.62f, .34f, .42f)).Cone(P(.40f, .52f), P(.84f, .72f), .24f, .13f, .10f);
            // Cut from the china alone, before the other shapes are made. The hollow goes down to
            // .74 - .24 = .50, which is also the underside of the gravy below.
            china.Ball(P(.06f, .74f), V(.52f, .24f, .32f), .03f).Cut();
            g.M.Metal(0x3E7AC8).Strand(.045f, .04f, P(-.60f, .50f, .22f), P(-.20f, .40f, .43f), P(.30f, .44f, .38f), P(.66f, .62f, .20f));
            g.M.Metal(0xF4F8FF).Strand(.07f, .06f, P(-.54f, .56f), P(-.86f, .72f), P(-.92f, .46f), P(-.60f, .26f));
            g.M.Felt(0x3E7AC8).Ball(P(-.10f, .26f, .42f), V(.10f, .08f, .04f)).Ball(P(.12f, .28f, .42f), V(.10f, .08f, .04f));
            g.M.At("Gravy").Metal(0x9A5A2E).Ball(P(.04f, .60f), V(.50f, .10f, .30f)).Lit(.2f);
            // The steam is still at "Gravy", so it vanishes with it in "empty" and needs no change
            // of its own.
            foreach (var x in (ReadOnlySpan<float>)[-.16f, .14f])
                g.M.Felt(0xFFFFFF).Strand(.035f, .02f, P(x, .80f), P(x + .08f, .98f), P(x - .04f, 1.14f), P(x + .05f, 1.30f));
            g.HitMe("Boat", P(-.40f, .34f, .36f), .12f);
            g.Moment("swims");
            // The gravy hangs on the boat and tips with it.
            g.Moment("tips", new Change("Boat", P(.1f, .3f), V(0, 0, 62), 1.1f));
            g.Moment("empty", new Change("Boat", P(0, -.10f), V(0, 0, 12)), new("Gravy", P(0, -.2f), Size: 0));
        }),
    };
}

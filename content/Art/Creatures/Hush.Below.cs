/*
 * Draws three sweet and orchard creatures of the Hush, two of them bosses. Each entry gives the
 * measures for the skeleton and a drawing that Creature.Make runs on it. The drawings place a
 * body, a face, arms or headgear on the bones, then the feet, and close with the glowing patch.
 * Rows of like pieces are computed from a loop index, so their spacing depends on the numbers in
 * the formula.
 */
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>The porter of the Honeycomb Moon, and those who came later to the orchard below it.</summary>
internal static partial class Hush
{
    /// <summary>
    /// Each read builds a new dictionary with new Kinds, so whoever reads it should keep the result
    /// and not compare Kinds from two reads.
    /// </summary>
    static Dictionary<string, Kind> Below => new()
    {
        // A boiled sweet, pink at one end and yellow at the other.
        ["P_PearDrop"] = new(2300, .4f, .75f, .5f, 1.75f, Manner.Round, Look(0xFFF0C0, 0x7A3A4A, 4), c =>
        {
            var sweet = c.M.At("Hips").Metal(0xFFD070).Ball(V(0, .58f, 0), V(.68f, .54f, .58f), .2f);
            c.Face(sweet, V(0, .70f, 0), 1.8f, 1.1f);
            c.M.At("Head").Metal(0xF08AA0).Ball(V(0, 1.08f, 0), V(.40f, .40f, .37f), .1f).Ball(V(0, .92f, 0), V(.50f, .18f, .45f), .1f);
            // The grains of sugar lie further back the further they are from the middle, to follow
            // the curve: x .16 gives z .41, x -.46 gives .32.
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-.34f, .94f, .07f), (.30f, .36f, .06f), (-.46f, .48f, .05f), (.16f, 1.26f, .05f)])
                c.M.At("Hips").Felt(0xFFFFFF).Ball(V(x, y, .46f - Abs(x) * .3f), size);
            c.M.At("HairTip").Wood(0x7A4A34).Cone(V(0, 1.44f, 0), V(.06f, 1.66f, 0), .035f, .03f);
            // The turn is passed by name because the argument before it is left out.
            c.M.Felt(0x7AB04A).Ball(V(.20f, 1.62f, .02f), V(.17f, .04f, .08f), turn: Turned(0, 0, 24));
            c.Feet(0xB04A5A, .24f);
            c.Patch(V(.40f, .40f, .42f), .09f);
        }),
        // She has a key for each door, and has forgotten which is which.
        ["P_DameLatchkey"] = new(3600, 1.1f, 2.3f, .9f, 3.7f, Manner.Boss, Look(0xFFF0B0, 0x4A4A7A, -10), c =>
        {
            // The gown bends: Hips holds it from .3 to 1.25, Head from 2.2 upwards.
            var gown = c.Body(c.M.Felt(0x7A6AA8), .3f, 2.2f).Skirt(V(0, .92f, 0), .86f, 1.24f, .60f, .14f);
            // an apron of comb
            for (var row = 0; row < 3; row++)
                for (var i = 0; i < (row % 2 == 0 ? 3 : 2); i++)
                    Hexagon(c.M.At("Hips").Felt(row % 2 == 0 ? 0xFFC24A : 0xF0A838), V((i - (row % 2 == 0 ? 1 : .5f)) * .42f, .46f + row * .36f,
                        1.10f - row * .13f - Abs(i - (row % 2 == 0 ? 1 : .5f)) * .10f), .23f, .09f, .04f);
            c.M.Yarn(0xFFF0D0).Ring(V(0, .22f, 0), 1.22f, .10f).Ring(V(0, 1.66f, 0), .60f, .16f);
            var head = c.M.At("Head").Felt(0xFFE0A8).Ball(V(0, 2.24f, 0), V(.72f, .62f, .66f));
            c.Face(head, V(0, 2.22f, 0), 1.9f, 1.1f);
            // a cap with a frill
            c.M.Felt(0xFFF6E8).Ball(V(0, 2.66f, -.06f), V(.74f, .36f, .68f), .08f);
            // Twelve steps of .524 radians, 30 degrees each, close the circle. The radii .74 and
            // .68 are those of the cap, so the frill sits on its edge.
            for (var i = 0; i < 12; i++)
                c.M.Felt(0xFFF6E8).Ball(V(Sin(i * .524f) * .74f, 2.52f, Cos(i * .524f) * .68f - .04f), .13f);
            // the ring with all keys
            c.M.At("ArmR").Metal(0xE8B040).Ring(V(1.12f, 1.00f, .74f), .36f, .06f, Turned(90, 0, 0));
            for (var i = 0; i < 5; i++)
            {
                // The keys hang along the lower arc of the ring. The middle one starts at .64,
                // which is the ring's lowest point, 1.00 - .36, and its neighbours are .05 and .10
                // higher.
                float x = 1.12f + (i - 2) * .15f, top = .64f + Abs(i - 2) * .05f;
                // No bone is named, so the keys stay on ArmR with their ring.
                c.M.Metal(i % 2 == 0 ? 0xC8D0E0 : 0xE8B040).Cone(V(x, top, .74f), V(x, top - .44f, .78f), .04f, .04f).Ring(V(x, top + .03f, .74f), .085f, .03f, Turned(90, 0, 0))
                    .Box(V(x + .07f, top - .38f, .78f), V(.07f, .05f, .03f), .01f);
            }
            c.M.At("ArmL").Wood(0x8A5638).Cone(V(-1.06f, .08f, .26f), V(-.98f, 1.90f, .16f), .07f, .06f).Ball(V(-.98f, 1.96f, .16f), .14f);
            c.M.At("HairTip").Yarn(0xD8D0E0).Ball(V(0, 3.06f, -.1f), V(.30f, .24f, .28f));
            c.Feet(0x4A3A5A, .40f, 1.6f);
            c.Patch(V(-.44f, 1.36f, .66f), .14f);
        }),
        // All that nobody picked up, in one heap. It shakes when it is struck.
        ["P_WindfallGiant"] = new(3900, 1.1f, 2.2f, .95f, 3.9f, Manner.Boss, Look(0xFFF4B0, 0x6A2E2A, -12), c =>
        {
            // The fruits lie on a brown core whose gaps they fill; the core spans y .10 to 1.74.
            var heap = c.M.At("Hips").Felt(0x8A5638).Ball(V(0, .92f, 0), V(1.10f, .82f, .84f));
            foreach (var (x, y, z, size, color) in (ReadOnlySpan<(float, float, float, float, int)>)[(-.78f, .50f, .44f, .46f, 0xD8483E), (.74f, .46f, .46f, .48f, 0x9AC04A),
                (0, .42f, .70f, .44f, 0xE8803E), (-.98f, 1.06f, .14f, .42f, 0xE8B040), (.98f, 1.10f, .12f, .44f, 0xD8483E), (-.44f, 1.30f, .56f, .38f, 0x9AC04A),
                (.42f, 1.34f, .54f, .40f, 0xD8483E), (-.30f, .86f, .80f, .34f, 0xD8483E), (.38f, .84f, .78f, .34f, 0xE8B040)])
                heap = c.M.Felt(color).Ball(V(x, y, z), size);
            var head = c.M.At("Head").Felt(0xC83A34).Ball(V(0, 2.22f, 0), V(.84f, .74f, .76f)).Ball(V(0, 2.98f, 0), V(.28f, .18f, .28f), .06f).Cut();
            c.Face(head, V(0, 2.22f, 0), 2.1f, 1.2f);
            c.M.Felt(0xF0A090).Ball(V(-.46f, 2.60f, .50f), V(.16f, .12f, .08f));
            // a beard of moss, with a worm who likes it there
            for (var i = 0; i < 7; i++)
                c.M.Felt(i % 2 == 0 ? 0x6A9A4A : 0x86B85A).Strand(.12f, .05f, V((i - 3) * .19f, 1.80f, .62f - Abs(i - 3) * .05f),
                    V((i - 3) * .21f, 1.52f, .72f - Abs(i - 3) * .06f), V((i - 3) * .17f, 1.34f + Abs(i - 3) * .06f, .74f));
            // The worm still belongs to Head, as does the beard, because HairTip is selected only
            // after it.
            c.M.Felt(0xFFC8D8).Strand(.08f, .07f, V(.66f, 2.44f, .42f), V(.84f, 2.60f, .48f), V(.98f, 2.54f, .54f)).Ball(V(1.00f, 2.56f, .56f), .095f);
            c.M.At("HairTip").Wood(0x6A4638).Cone(V(0, 2.86f, 0), V(.10f, 3.44f, 0), .09f, .06f);
            c.M.Felt(0x5E9A3E).Ball(V(.42f, 3.36f, .02f), V(.36f, .07f, .18f), turn: Turned(0, 0, 22)).Ball(V(-.20f, 3.30f, .02f), V(.28f, .06f, .15f), turn: Turned(0, 0, -26));
            foreach (var x in Creature.Sides)
            {
                // The arm ends at x 1.52, y .72, and the three fingers start there, spreading to
                // 1.38, 1.54 and 1.70. Fingers and leaf name no bone, so they have to come after
                // this line to move with the same arm.
                c.M.At(x < 0 ? "ArmL" : "ArmR").Wood(0x8A5E40).Strand(.15f, .10f, V(x * 1.00f, 1.50f, .10f), V(x * 1.44f, 1.16f, .30f), V(x * 1.52f, .72f, .46f));
                foreach (var finger in (ReadOnlySpan<float>)[-.14f, .02f, .18f])
                    c.M.Wood(0x8A5E40).Cone(V(x * 1.52f, .74f, .46f), V(x * (1.52f + finger), .46f, .58f), .055f, .035f);
                c.M.Felt(0x86B85A).Ball(V(x * 1.36f, 1.40f, .24f), V(.18f, .05f, .10f), turn: Turned(0, 0, x * 30));
            }
            c.Feet(0x6A4638, .46f, 1.8f);
            // Patch flattens the ball to .55 of its size in depth, here .15 * .55 = .08, and sets
            // it on Hips, as no other bone is given.
            c.Patch(V(.02f, 1.08f, .88f), .15f);
        }),
    };
}

/*
 * Holds the giant enemies as pairs of a name and the Kind that draws them. The drawing runs when
 * Creature.Make calls it with a finished skeleton. One soft body bends between hips and head, and
 * the remaining pieces are set on single bones around it.
 */
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>Enemies so large that the map shows them between the stages.</summary>
internal static class Giants
{
    public const string Sleepwalker = "P_Sleepwalker";

    public static readonly (string Name, Kind Kind)[] All =
    [
        // A huge bolster that walks in its sleep.
        (Sleepwalker, new(3000, .62f, 1.25f, .6f, 2.3f, Manner.Boss, new(0x4A3A5A, 0x6A5A7A, Eyes.Happy, Mouth.Smile, 0), c =>
        {
            // The limits given to Body match the roll: at y .92 with radius .60 it spans .32 to
            // 1.52. Hips takes hold from .3 to the middle at .9, Head from 1.5 upwards.
            var body = c.Body(c.M.Felt(0xB9B4DA), .3f, 1.5f).Cone(V(-.72f, .92f, 0), V(.72f, .92f, 0), .60f, .60f, .10f)
                .Ball(V(0, .78f, .10f), V(.80f, .56f, .60f), .12f);
            c.Face(body, V(0, .84f, .20f), 3.4f, 2.4f);
            foreach (var x in Creature.Sides)
            {
                // The ends are tied like a sweet.
                c.M.At("Hips").Yarn(0x7A6AA8).Ring(V(x * 1.02f, .92f, 0), .30f, .07f, Turned(0, 0, 90));
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0xD8D2F0).Cone(V(x * 1.02f, .92f, 0), V(x * 1.36f, .98f, 0), .18f, .36f, .06f);
            }
            // The two patches above y 1 lean by -34 and the low one by 10, which follows the curve
            // of the roll; x * 24 turns each towards its own side.
            foreach (var (x, y, turn, color) in (ReadOnlySpan<(float, float, float, int)>)[(-.86f, 1.22f, -14, 0xE07A98), (.88f, .70f, 10, 0xF0B04A),
                (.74f, 1.28f, 22, 0x62B4DC)])
                c.M.At("Hips").Felt(color).Box(V(x, y, .46f), V(.15f, .14f, .07f), .04f, .01f, Turned(y > 1 ? -34 : 10, x * 24, turn));
            // Its nightcap, with a lamp so that it finds the way.
            var cap = c.M.At("HairTip").Felt(0x3E6A9A).Skirt(V(-.16f, 1.58f, -.04f), .12f, .44f, .30f, .08f)
                .Cone(V(-.16f, 1.66f, -.04f), V(.26f, 2.06f, -.10f), .28f, .10f, .08f);
            cap.Cone(V(.26f, 2.06f, -.10f), V(.58f, 1.80f, -.06f), .10f, .05f, .05f);
            c.M.At("HairTip").Yarn(0xF0B04A).Ring(V(-.16f, 1.49f, -.04f), .44f, .075f);
            c.M.Felt(0xFFC04A).Ball(V(.60f, 1.70f, -.06f), .12f).Lit(1.2f);
            c.Feet(0x7A6AA8, .42f, 1.9f);
            c.Patch(V(0, .34f, .60f), .12f);
        })),
    ];
}

using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

// The Hush that follows the walking belfries, wrapped in quilts.
internal static partial class Hush
{
    static readonly int[] patches = [0x6E9AC0, 0xD8705A, 0xF0C85A, 0x7FB08A, 0xE8DCC8];

    static readonly Dictionary<string, Kind> quilted = new()
    {
        // A blanket that stands up by itself, with its corners over its ears.
        ["P_Quilt"] = new(2600, .5f, 1.3f, .5f, 2.1f, Manner.Round with { Loose = 1.4f }, Look(0xFFF0A0, 0x4A5A7A, 6), c =>
        {
            var cloth = c.Body(c.M.Felt(patches[4]), .3f, 1.5f).Skirt(V(0, .88f, 0), .74f, .74f, .40f, .16f);
            c.Face(cloth, V(0, 1.36f, -.10f), 1.8f, 1.3f);
            Patchwork(c, "Hips", 3, 10, .34f, y => .76f - (y - .2f) * .22f, front: 2);
            foreach (var x in Creature.Sides)
                c.M.At("HairTip").Felt(x < 0 ? patches[0] : patches[1]).Cone(V(x * .22f, 1.56f, 0), V(x * .52f, 1.96f, -.06f), .20f, .05f, .06f);
            c.M.At("Hips").Yarn(patches[2]).Ring(V(0, 1.08f, .02f), .60f, .08f, Turned(-5, 0, 4));
            c.Feet(0x7A6A8A, .26f);
            c.Patch(V(-.26f, .60f, .64f), .10f);
        }),
        // A curtain that has put on all that it found, and goes backwards in it.
        ["P_QuiltedSidler"] = new(3000, .6f, 1.5f, .5f, 2.6f, Manner.Tall, Look(0xFFE07A, 0x3A2A5A, 8), c =>
        {
            var folds = c.Body(c.M.Felt(0x5A6AA0), .3f, 1.9f);
            for (var i = 0; i < 7; i++)
                folds.Cone(V(-.54f + i * .18f, 2.02f, -.04f), V(-.66f + i * .22f, .34f, i % 2 * .14f), .13f, .16f, .05f);
            c.Face(folds, V(0, 1.62f, -.62f), 1.25f, .85f);
            // hung over its pole, before and behind
            c.M.At("Head").Wood(0xA8683A).Cone(V(-.98f, 2.26f, 0), V(.98f, 2.26f, 0), .075f, .075f).Ball(V(-1.02f, 2.26f, 0), .15f)
                .Ball(V(1.02f, 2.26f, 0), .15f);
            for (var i = 0; i < 8; i++)
                c.M.At("Hips").Felt(patches[(i + i / 4 * 2) % 5])
                    .Box(V((i % 4 - 1.5f) * .36f, .94f - i / 4 * .36f, .28f), V(.18f, .18f, .06f), .04f, .003f);
            for (var i = 0; i < 2; i++)
                c.M.At("Head").Felt(patches[i]).Box(V(i * 1.5f - .75f, 1.94f, .02f), V(.16f, .34f, .18f), .05f, .003f);
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "FootL" : "FootR").Felt(0x3A2A5A).Ball(V(x * .26f, .09f, -.20f), V(.14f, .09f, .24f));
            c.Patch(V(-.52f, 1.26f, .26f), .09f);
        }),
        // It wanted to be a tower, too. Below the blankets there is only a chair.
        ["P_QuiltedTower"] = new(4200, 1.1f, 2.6f, .9f, 4.0f, Manner.Boss, Look(0xFFF0A0, 0x5A4A6A, 8), c =>
        {
            foreach (var x in Creature.Sides)
                foreach (var z in Creature.Sides)
                    c.M.At("Hips").Wood(0x9A6A44).Cone(V(x * .66f, .06f, z * .44f), V(x * .60f, .60f, z * .40f), .10f, .09f);
            var cloth = c.Body(c.M.Felt(patches[4]), .5f, 2.9f).Skirt(V(0, 1.74f, 0), 1.28f, 1.04f, .74f, .14f);
            c.Face(cloth, V(0, 2.62f, -.20f), 1.5f, 1.1f);
            Patchwork(c, "Hips", 4, 12, .62f, y => 1.06f - (y - .5f) * .13f, front: 4);
            // a cushion for a roof, and a spoon for a cock
            c.M.At("HairTip").Felt(patches[1]).Skirt(V(0, 3.30f, 0), .36f, .88f, .14f, .06f);
            c.M.Yarn(patches[2]).Ring(V(0, 2.98f, 0), .90f, .10f);
            c.M.Metal(0xD8DCE8).Cone(V(0, 3.56f, 0), V(0, 3.90f, 0), .04f, .035f).Ball(V(.26f, 3.98f, 0), V(.24f, .12f, .05f))
                .Cone(V(.1f, 3.96f, 0), V(-.34f, 3.94f, 0), .035f, .03f);
            c.M.At("Hips").Yarn(patches[0]).Ring(V(0, 2.18f, .02f), .86f, .15f, Turned(-5, 0, 4))
                .Cone(V(.44f, 2.08f, .70f), V(.56f, 1.52f, .90f), .13f, .17f);
            c.ThinPatch(V(-.42f, 1.32f, .92f), .16f);
        }),
    };

    /// <summary>Patches all around a body, except in front of the face.</summary>
    /// <param name="wide">Radius at each height.</param>
    static void Patchwork(Creature c, string bone, int rows, int around, float low, Func<float, float> wide, int front)
    {
        for (var row = 0; row < rows; row++)
            for (var i = 0; i < around; i++)
            {
                if (row > front)
                    continue;
                float turn = (i + row % 2 * .5f) / around, y = low + row * (1.9f / around + .15f), r = wide(y), half = r * PI / around;
                c.M.At(bone).Felt(patches[(i * 2 + row) % 4])
                    .Box(V(Sin(turn * Tau) * r, y, Cos(turn * Tau) * r), V(half * .94f, half * .94f, .07f), .04f, .003f, Turned(0, turn * 360, 0));
            }
    }
}

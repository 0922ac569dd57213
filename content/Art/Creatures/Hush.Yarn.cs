using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>The Hush of the Long Yarn, all of one thread.</summary>
internal static partial class Hush
{
    /// <summary>Bones that grow and shrink with the yarn on them.</summary>
    public const string Winding = "Winding";

    /// <summary>In the order in which they lie.</summary>
    public static readonly string[] Loops = ["Top Loop", "Far Loop", "Near Loop"];

    static Dictionary<string, Kind> Yarn => new()
    {
        // A tassel that was too proud to lie down. It hangs by its own thread, and lets its legs dangle.
        ["P_Threadling"] = new(2500, .5f, 1.1f, .42f, 2.1f, Manner.Small, Look(0xFFF0A8, 0x1E5A6A, 10), c =>
        {
            var knob = c.M.At("Head").Yarn(0x3EA8A0).Ball(V(0, 1.20f, 0), V(.50f, .46f, .47f));
            c.Face(knob, V(0, 1.20f, 0), 2.1f, 1.3f);
            // The turns that hold it together are its muffler.
            c.M.At("Hips").Yarn(0xFFE6B0).Ring(V(0, .80f, 0), .34f, .085f, Turned(3, 0, -4)).Ring(V(0, .93f, 0), .37f, .08f, Turned(-4, 0, 3));
            for (var i = 0; i < 11; i++)
            {
                float a = i * PI * 2 / 11, x = Sin(a), z = Cos(a), low = .20f + i % 3 * .07f;
                c.M.At(i % 2 == 0 ? "Hips" : "Tail").Yarn(i % 3 == 0 ? 0x7AD0BC : 0x3EA8A0)
                    .Strand(.13f, .085f, V(x * .26f, .78f, z * .26f), V(x * .42f, .52f, z * .40f), V(x * .47f, low, z * .45f));
            }
            // a loop to hang by
            c.M.At("HairTip").Yarn(0xFFE6B0).Ring(V(0, 1.66f, 0), .12f, .05f).Strand(.055f, .05f, V(0, 1.60f, 0), V(-.12f, 1.76f, 0), V(-.11f, 1.94f, 0), V(0, 2.04f, 0),
                V(.11f, 1.94f, 0), V(.12f, 1.76f, 0), V(0, 1.60f, 0));
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "ArmL" : "ArmR").Yarn(0x7AD0BC).Strand(.07f, .06f, V(x * .40f, .98f, .10f), V(x * .66f, .98f, .18f), V(x * .76f, .80f, .22f))
                    .Ball(V(x * .77f, .72f, .23f), .10f);
            c.Patch(V(.10f, .62f, .46f), .09f);
        }),
        // It carries its bobbin on its back, and all that it has ever heard is wound on it.
        ["P_Bobbinback"] = new(2900, .6f, .9f, .62f, 2.0f, Manner.Broad, Look(0xFFF0A8, 0x7A4A2A, -10), c =>
        {
            // The body is a thimble-brown beetle under its load.
            var shell = c.M.At("Hips").Felt(0x6A4A86).Ball(V(0, .48f, .06f), V(.62f, .40f, .74f));
            var head = c.M.At("Head").Felt(0x8A68A4).Ball(V(0, .66f, .74f), V(.40f, .36f, .34f));
            c.Face(head, V(0, .66f, .74f), 2.2f, 1.3f);
            // yarn, wound across
            var (middle, across) = (V(0, 1.26f, -.12f), Turned(0, 0, 90));
            c.Skeleton.Add("Hips", Winding, middle - c.Skeleton["Hips"]);
            c.M.At(Winding).Yarn(0xE89A2E).Skirt(middle, .48f, .50f, .50f, .05f, across);
            for (var i = 0; i < 5; i++)
                c.M.Yarn(i % 2 == 0 ? 0xFFC85A : 0xF2B23E).Ring(middle + V(-.38f + i * .19f, 0, 0), .50f, .10f, Turned(0, i % 2 * 6 - 3, 90));
            c.M.At("Hips").Wood(0xD09050).Skirt(middle + V(.60f, 0, 0), .075f, .64f, .64f, .05f, across).Skirt(middle - V(.60f, 0, 0), .075f, .64f, .64f, .05f, across);
            c.M.Wood(0x8A5A34).Cone(middle - V(.78f, 0, 0), middle + V(.78f, 0, 0), .13f, .13f, .02f);
            // The loose end goes over its head and around its mouth.
            c.M.At("Head").Yarn(0xF2B23E).Strand(.07f, .06f, V(.16f, 1.62f, .30f), V(.22f, 1.24f, .74f), V(.38f, .74f, 1.0f), V(.16f, .50f, 1.10f), V(-.18f, .50f, 1.10f),
                V(-.42f, .62f, .96f));
            foreach (var x in Creature.Sides)
            {
                c.M.At(x < 0 ? "FootL" : "FootR").Felt(0x4A3266).Ball(V(x * .44f, .10f, .44f), V(.15f, .11f, .20f)).Ball(V(x * .48f, .10f, -.30f), V(.15f, .11f, .19f));
                c.M.At("HairTip").Felt(0x4A3266).Strand(.05f, .035f, V(x * .14f, .98f, .82f), V(x * .26f, 1.18f, 1.02f), V(x * .40f, 1.22f, 1.18f));
                c.M.Felt(0xE0584E).Ball(V(x * .42f, 1.23f, 1.20f), .075f);
            }
            c.Patch(V(.40f, .50f, .56f), .10f);
        }),
        // Spun from one lump of sugar and a great deal of air. Only what it is made of can stick to it.
        ["P_FlossHumbug"] = new(2500, .5f, .9f, .5f, 2.0f, Manner.Round, Look(0xFFF0C0, 0x7A3A6A, -8), c =>
        {
            var floss = c.M.At("Hips").Yarn(0xB4E4F0).Ball(V(0, .94f, 0), V(.62f, .56f, .52f), .1f).Ball(V(-.34f, .74f, .06f), .36f, .12f).Ball(V(.36f, .78f, .04f), .36f, .12f)
                .Ball(V(.04f, 1.36f, 0), V(.42f, .34f, .40f), .12f).Cone(V(.06f, 1.56f, 0), V(.26f, 1.86f, .02f), .20f, .07f, .12f);
            c.Face(floss, V(0, .98f, 0), 1.9f, 1.1f);
            // The thread of sugar still leads around it.
            c.M.Yarn(0xF08AB4).Strand(.06f, .05f, V(-.62f, .98f, .24f), V(-.26f, .70f, .56f), V(.22f, .68f, .56f), V(.66f, .92f, .26f))
                .Strand(.05f, .04f, V(-.36f, 1.44f, .26f), V(.02f, 1.34f, .42f), V(.40f, 1.46f, .22f));
            c.M.At("Tail").Wood(0xE8C890).Cone(V(.10f, .50f, -.1f), V(.16f, .04f, -.12f), .06f, .06f);
            c.M.At("Hips").Felt(0xE8607A).Skirt(V(0, .40f, 0), .13f, .26f, .42f, .04f);
            c.Feet(0xA83A5E, .24f);
            c.Patch(V(.40f, .56f, .40f), .09f);
        }),
        // Whoever held its strings has gone for a moment, a hundred years ago.
        ["P_LeftPuppet"] = new(4200, 1.3f, 2.1f, .85f, 3.8f, Manner.Boss, Look(0xFFF0A8, 0x5A2E4A, -14), c =>
        {
            c.Body(c.M.Felt(0x2F7A66), .5f, 2.0f).Skirt(V(0, 1.24f, 0), .62f, .98f, .52f, .12f);
            c.M.At("Hips").Yarn(0xF6BE4A).Ring(V(0, .68f, 0), .95f, .08f).Ring(V(0, 1.82f, 0), .56f, .10f);
            foreach (var y in (ReadOnlySpan<float>)[1.52f, 1.20f, .90f])
                c.M.Metal(0xF0C050).Ball(V(0, y, .60f + (1.52f - y) * .42f), V(.10f, .10f, .05f));
            var head = c.M.At("Head").Wood(0xE8B888).Ball(V(0, 2.42f, 0), V(.66f, .62f, .60f)).Cone(V(0, 2.34f, .56f), V(0, 2.28f, .86f), .10f, .08f, .05f);
            c.Face(head, V(0, 2.48f, 0), 1.9f, 1.1f);
            // a scarf over the hinge of its mouth
            c.M.Yarn(0xE8A03E).Ring(V(0, 2.04f, .02f), .56f, .17f, Turned(-6, 0, 4)).Cone(V(.36f, 1.98f, .46f), V(.52f, 1.46f, .70f), .14f, .16f);
            c.M.At("HairTip").Felt(0xC84A5A).Cone(V(0, 2.90f, -.04f), V(.34f, 3.56f, -.10f), .52f, .06f, .05f);
            c.M.Yarn(0xFFE6B0).Ring(V(0, 2.88f, -.04f), .54f, .10f, Turned(0, 0, -6)).Ball(V(.36f, 3.64f, -.10f), .16f);
            foreach (var x in Creature.Sides)
            {
                var s = x < 0 ? "L" : "R";
                c.M.At("Arm" + s).Felt(0x2F7A66).Cone(V(x * .62f, 1.74f, 0), V(x * 1.14f, 1.62f, .20f), .24f, .20f);
                c.M.Wood(0xD09A64).Ball(V(x * 1.24f, 1.62f, .22f), .15f).Cone(V(x * 1.30f, 1.66f, .24f), V(x * 1.54f, 2.12f, .40f), .14f, .12f).Ball(V(x * 1.58f, 2.26f, .44f), V(.20f, .22f, .16f));
                c.M.Yarn(0xF6BE4A).Ring(V(x * 1.52f, 2.06f, .38f), .15f, .05f, Turned(20, 0, x * -24));
                c.M.At("Foot" + s).Wood(0xD09A64).Cone(V(x * .40f, .62f, .04f), V(x * .44f, .30f, .10f), .15f, .13f);
                c.M.Felt(0x3E2E5A).Ball(V(x * .46f, .16f, .24f), V(.22f, .16f, .36f));
                // the ends of its strings
                c.M.At("Arm" + s).Yarn(0xFFE6B0).Ring(V(x * 1.58f, 2.50f, .44f), .08f, .035f, Turned(90, 0, 0));
            }
            c.Patch(V(-.38f, 1.14f, .70f), .15f);
        }),
        // Everything that was ever tied and never undone.
        ["P_GreatKnot"] = new(7000, 1.1f, 1.7f, 1.1f, 3.9f, Manner.Boss, Look(0xFFF0A8, 0x2A3A5E, -12), c =>
        {
            foreach (var (loop, root) in Loops.Zip([V(0, 2.14f, .78f), V(-.62f, 1.66f, .48f), V(.62f, 1.60f, .18f)]))
                c.Skeleton.Add("Hips", loop, root - c.Skeleton["Hips"]);
            var heart = c.M.At("Hips").Yarn(0x2E5684).Ball(V(0, 1.08f, 0), V(.98f, .86f, .80f));
            c.Face(heart, V(0, 1.22f, 0), 1.6f, .9f);
            foreach (var (y, r, x, z) in (ReadOnlySpan<(float, float, float, float)>)[(.76f, .93f, 8, -8), (.44f, .80f, -6, 9), (1.74f, .70f, -10, 8)])
                Rope(c.M.Yarn(0x4478AC), .19f, Around(V(0, y, 0), r, Turned(x, 0, z)));
            // Three loops, each before the next: the red one lies on top.
            foreach (var (loop, middle, color) in (ReadOnlySpan<(string, Vector3, int)>)[(Loops[0], V(0, 2.84f, .74f), 0xE8504A),
                (Loops[1], V(-.68f, 2.32f, .42f), 0xF6BE4A), (Loops[2], V(.68f, 2.26f, .10f), 0x8ACEB4)])
                Rope(c.M.At(loop).Yarn(color), .19f, Arc(middle, .72f, -80, 290));
            // Its two ends are its feet.
            foreach (var x in Creature.Sides)
            {
                c.M.At(x < 0 ? "FootL" : "FootR").Yarn(0x2E5684).Cone(V(x * .50f, .56f, .10f), V(x * .60f, .32f, .20f), .28f, .24f);
                c.M.Yarn(0xFFE6B0).Ring(V(x * .60f, .32f, .20f), .22f, .085f, Turned(10, 0, x * -8));
                var fray = c.M.Yarn(0x4478AC);
                for (var i = 0; i < 7; i++)
                    fray.Strand(.11f, .07f, V(x * .60f, .26f, .20f), V(x * .60f + Sin(i * .9f) * .24f, .13f, .20f + Cos(i * .9f) * .24f),
                        V(x * .60f + Sin(i * .9f) * .42f, .07f, .20f + Cos(i * .9f) * .42f));
            }
            c.Patch(V(.36f, .44f, .84f), .16f);
        }),
    };

    /// <summary>Part of an upright circle, by degrees from its right end on.</summary>
    static Vector3[] Arc(Vector3 middle, float radius, float from, float to) => [.. Enumerable.Range(0, 13).Select(i =>
    {
        var (sin, cos) = SinCos((from + (to - from) * i / 12) * PI / 180);
        return middle + V(cos, sin, 0) * radius;
    })];

    static Vector3[] Around(Vector3 middle, float radius, Quaternion turn) =>
        [.. Enumerable.Range(0, 25).Select(i => middle + Vector3.Transform(V(Sin(i * PI / 12), 0, Cos(i * PI / 12)) * radius, turn))];

    /// <summary>Two plies that turn around each other.</summary>
    static void Rope(Modelling.Solid solid, float thick, Vector3[] way)
    {
        const float step = .085f, turns = 8.5f;
        var (passed, side) = (0f, Maths.Normal(Vector3.Cross(way[1] - way[0], V(.31f, .27f, .91f))));
        Vector3? left = null, right = null;
        for (var i = 0; i + 1 < way.Length; i++)
        {
            var along = way[i + 1] - way[i];
            var parts = Math.Max(1, (int)MathF.Round(along.Length() / step));
            var ahead = Maths.Normal(along);
            side = Maths.Normal(side - ahead * Vector3.Dot(side, ahead));
            for (var part = 0; part < parts; part++)
            {
                var angle = passed * turns;
                var off = (side * Cos(angle) + Vector3.Cross(ahead, side) * Sin(angle)) * thick * .52f;
                var at = way[i] + along * part / parts;
                if (left is { } a && right is { } b)
                    solid.Cone(a, at + off, thick * .62f, thick * .62f, .004f).Cone(b, at - off, thick * .62f, thick * .62f, .004f);
                (left, right) = (at + off, at - off);
                passed += along.Length() / parts;
            }
        }
    }
}

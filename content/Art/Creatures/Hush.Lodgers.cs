/*
 * Describes four creatures in a table from an id to a Kind: some figures, a Manner, a Look and a
 * function that models the body from simple solids through its argument c. Each function builds a
 * solid for c.Face, hangs further parts on named bones and ends with a patch. OtherSleeves builds
 * a separate mesh on a skeleton that the caller supplies. It shares SleeveOf with the coat's own
 * entry, so a change to that helper alters both.
 */
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

// The Hush of the All-Night Inn and of the Moth-Eaten Guard.
internal static partial class Hush
{
    /// <summary>
    /// Filling the table models nothing; a function does its work only when it is called. Entries
    /// are set by index, so a repeated id would silently replace the earlier one. "with" makes a
    /// changed copy and leaves the shared manner alone.
    /// </summary>
    static readonly Dictionary<string, Kind> lodgers = new()
    {
        ["P_Static"] = new(2800, .55f, 1.2f, .5f, 1.8f, Manner.Small with { Loose = .8f }, Look(0xFFF4A8, 0x3A3A6A, -10), c =>
        {
            var fur = c.Body(c.M.Yarn(0xC88AB0), .25f, 1.1f).Ball(V(0, .62f, -.04f), V(.50f, .46f, .62f))
                .Ball(V(0, 1.06f, .26f), V(.46f, .40f, .40f), .10f);
            c.Face(fur, V(0, 1.06f, .16f), 2.0f, 1.4f);
            // Every hair stands away from every other.
            for (var i = 0; i < 34; i++)
            {
                // Spreads 34 directions evenly over a ball: each is .618 of a turn on from the
                // last, while up falls from .97 to -.97. The 17 is half the count, so the two must
                // change together; a 35th step would give up = -1.03 and the square root of a
                // negative number, which is NaN.
                var (turn, up) = (i * .618f, 1 - (i + .5f) / 17);
                var way = V(Sin(turn * Tau) * Sqrt(1 - up * up), up, Cos(turn * Tau) * Sqrt(1 - up * up));
                // Leaves out the hairs that point forward and not clearly down, as they would
                // stand in front of the face.
                if (way.Z > .35f && way.Y > -.1f)
                    continue;
                var from = V(0, .78f, -.02f) + way * V(.44f, .52f, .56f);
                c.M.At(way.Y > .3f ? "Head" : "Hips").Felt(i % 3 == 0 ? 0xE8B4CC : 0xB0709C).Cone(from, from + way * .34f, .085f, .012f, .01f);
            }
            foreach (var x in Creature.Sides)
            {
                c.M.At("Head").Felt(0xB0709C).Cone(V(x * .26f, 1.34f, .20f), V(x * .40f, 1.74f, .16f), .15f, .03f, .02f);
                c.M.Felt(0xF8B0C0).Cone(V(x * .27f, 1.36f, .27f), V(x * .38f, 1.62f, .22f), .075f, .02f, .01f);
            }
            // A brush for bottles.
            for (var i = 0; i < 7; i++)
            {
                var at = V(0, .60f + i * .17f, -.62f - Sin(i * .5f) * .30f);
                c.M.At("Tail").Yarn(i % 2 == 0 ? 0xC88AB0 : 0xB0709C).Ball(at, .12f, .06f);
                for (var k = 0; k < 5; k++)
                    c.M.Felt(0xE8B4CC).Cone(at, at + V(Sin(k * Tau / 5 + i) * .27f, .08f, Cos(k * Tau / 5 + i) * .27f), .05f, .01f, .01f);
            }
            c.M.At("Hips").Yarn(0xE86A5A).Ring(V(0, .80f, .18f), .40f, .085f, Turned(24, 0, 3));
            c.Feet(0x8A5080, .26f);
            c.Patch(V(.30f, .52f, .46f), .09f);
        }),
        ["P_DoorDraught"] = new(2600, .8f, 1.7f, .6f, 2.6f, Manner.Tall with { Loose = .7f }, Look(0xD0F0FF, 0x2A3048, -6), c =>
        {
            var dark = c.Body(c.M.Felt(0x3A4260), .4f, 2.0f).Box(V(0, 1.36f, .02f), V(.34f, 1.0f, .22f), .10f);
            c.Face(dark, V(0, 1.74f, -.30f), 1.4f, 1.2f);
            foreach (var x in Creature.Sides)
            {
                var (arm, lean) = (x < 0 ? "WingL" : "WingR", Turned(0, 0, x * -5));
                c.M.At(arm).Wood(x < 0 ? 0xB8845A : 0xA8744C).Box(V(x * .52f, 1.30f, .02f), V(.24f, 1.14f, .11f), .04f, .02f, lean);
                foreach (var y in (ReadOnlySpan<float>)[.42f, 2.12f])
                    c.M.Metal(0x8A8CA4).Ball(V(x * .55f - (y - 1.3f) * x * .08f, y, .13f), .045f)
                        .Ball(V(x * .40f - (y - 1.3f) * x * .08f, y, .13f), .045f);
                c.M.Wood(0x8A5A3A).Box(V(x * .52f, 1.02f, .13f), V(.19f, .018f, .01f), .005f, .005f, lean);
            }
            // Mud and leaves from the yard.
            for (var i = 0; i < 3; i++)
                c.M.At("Tail").Felt(i == 1 ? 0xD8EEF8 : 0xA8CCE0).Strand(.07f, .02f, V(-.50f + i * .20f, .18f + i * .07f, .34f),
                    V(0, .10f + i * .10f, .62f), V(.52f, .22f + i * .08f, .34f), V(.40f, .32f + i * .10f, -.10f),
                    V(.02f, .30f + i * .12f, -.06f)).Lit(.3f);
            // Each leaf's turn comes from its own x, so they lie differently: -.44 gives about -40
            // degrees and .56 about 50.
            foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(-.44f, .34f, .44f), (.30f, .58f, .40f), (.56f, .16f, .30f)])
                c.M.Felt(0xE8904A).Ball(V(x, y, z), V(.11f, .03f, .07f), .01f, Turned(30, x * 90, 20));
            c.M.At("Head").Yarn(0xC86A8A).Ring(V(0, 1.36f, .02f), .46f, .075f, Turned(-5, 0, 4));
            c.Patch(V(.12f, .96f, .25f), .09f);
        }, Air: .1f),
        ["P_CoatWithTooManySleeves"] = new(2800, .9f, 1.75f, .55f, 2.6f, Manner.Tall, Look(0xFFD48A, 0x3A2A4A, -8), c =>
        {
            var coat = c.Body(c.M.Felt(0x8A5A9A), .5f, 1.9f).Skirt(V(0, 1.02f, 0), .72f, .66f, .40f, .12f)
                .Ball(V(0, 1.80f, .02f), V(.44f, .38f, .40f), .12f);
            c.Face(coat, V(0, 1.84f, .02f), 1.9f, 1.3f);
            c.M.At("HairTip").Wood(0xB87A44)
                .Strand(.06f, .05f, V(-.66f, 2.10f, 0), V(-.30f, 2.26f, 0), V(0, 2.32f, 0), V(.30f, 2.26f, 0), V(.66f, 2.10f, 0));
            c.M.Metal(0xBCC6D8).Strand(.035f, .03f, V(0, 2.30f, 0), V(0, 2.52f, 0), V(.10f, 2.66f, 0), V(.02f, 2.78f, 0), V(-.09f, 2.68f, 0));
            foreach (var x in Creature.Sides)
                SleeveOf(c.M, x, 1.44f, -18, x < 0 ? "ArmL" : "ArmR");
            var lapel = c.M.At("Hips").Felt(0x6A4278);
            foreach (var x in Creature.Sides)
                lapel.Box(V(x * .13f, 1.28f, .44f), V(.09f, .28f, .03f), .02f, .02f, Turned(-10, 0, x * 16));
            // Index pairs each colour with its place. Each button sits .22 lower and .04 further
            // forward than the last, because the coat widens downwards: z runs .55, .59, .63.
            foreach (var (i, color) in new[] { 0xF6BE3E, 0x5AA8D8, 0xE8607E }.Index())
                c.M.Felt(color).Ball(V(0, .96f - i * .22f, .55f + i * .04f), V(.065f, .065f, .03f));
            c.M.At("Head").Yarn(0x4E9AA0).Ring(V(0, 1.54f, .02f), .42f, .095f, Turned(-6, 0, -5));
            c.Patch(V(-.34f, .66f, .52f), .10f);
        }, Air: .2f),
        ["P_StoveDoor"] = new(2600, .6f, 1.2f, .62f, 2.1f, Manner.Broad, Look(0xFFC04A, 0x4A2A2A, -10), c =>
        {
            var iron = c.Body(c.M.Metal(0x5A5F78), .3f, 1.5f).Skirt(V(0, .86f, 0), .56f, .62f, .54f, .10f)
                .Ball(V(0, 1.42f, 0), V(.56f, .20f, .56f), .06f);
            // Cuts the stove's mouth out of the iron. The hole reaches back to z = .28 and the
            // embers come forward to .48, so they show through it. Without the cut the iron would
            // hide them, and the face with them.
            iron.Ball(V(0, .82f, .72f), V(.40f, .38f, .44f), .02f).Cut();
            var embers = c.M.At("Hips").Felt(0xF0883A).Ball(V(0, .80f, .10f), V(.44f, .40f, .38f)).Lit(.9f);
            c.Face(embers, V(0, .84f, -.08f), 1.6f, 1.2f);
            c.M.Metal(0x3E4258).Cone(V(0, 1.50f, -.18f), V(0, 2.06f, -.18f), .15f, .15f).Ring(V(0, 2.06f, -.18f), .16f, .045f)
                .Ring(V(0, .82f, .46f), .42f, .05f, Turned(90, 0, 0));
            // Four legs share two foot bones, front and back of one side together. Each splays
            // outwards by a quarter: x from .40 to .50, z from .34 to .425.
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.40f, .34f), (.40f, .34f), (-.40f, -.34f), (.40f, -.34f)])
                c.M.At(x < 0 ? "FootL" : "FootR").Metal(0x3E4258).Cone(V(x, .34f, z), V(x * 1.25f, .05f, z * 1.25f), .09f, .06f)
                    .Ball(V(x * 1.25f, .05f, z * 1.25f), .08f);
            c.M.At("HairTip").Felt(0xE8E4F0).Ball(V(.04f, 2.26f, -.18f), .15f).Ball(V(.18f, 2.46f, -.16f), .12f).Lit(.3f);
            c.M.At("Hips").Yarn(0xD8485A).Ring(V(0, 1.36f, 0), .57f, .085f, Turned(-4, 0, 5));
            c.Patch(V(-.48f, 1.10f, .26f), .09f);
        }),
    };

    /// <summary>Further sleeves, which are visible only with certain companions.</summary>
    public static ModelMesh OtherSleeves(Skeleton skeleton)
    {
        Model m = new(skeleton, 700);
        foreach (var x in Creature.Sides)
        {
            SleeveOf(m, x, 1.62f, 34, x < 0 ? "WingL" : "WingR");
            SleeveOf(m, x, 1.20f, -52, x < 0 ? "ArmL" : "ArmR");
        }
        return m.Build();
    }

    /// <summary>
    /// Models one sleeve on the given bone. The sign of x picks the side, and rises is the angle in
    /// degrees above level, negative for drooping. With x = 1, y = 1.62 and rises = 34 it runs from
    /// (.34, 1.62, 0) to about (.85, 1.97, .10).
    /// </summary>
    static void SleeveOf(Model m, float x, float y, float rises, string bone)
    {
        var (sin, cos) = SinCos(rises * PI / 180);
        Vector3 from = V(x * .34f, y, 0), to = from + V(x * cos * .62f, sin * .62f, .10f);
        m.At(bone).Felt(0x9A6AAA).Cone(from, to, .15f, .20f, .04f);
        // A ring lies flat until it is turned. Ninety degrees plus the slope sets it square across
        // the sleeve's end, and x flips the slope for the left: -18 gives 72 on the right and 108
        // on the left.
        m.Felt(0x6A4278).Ring(to, .19f, .05f, Turned(0, 0, 90 + x * rises));
        m.Felt(0xFFF0DC).Ball(to + V(x * cos * .13f, sin * .13f, .02f), V(.13f, .13f, .13f)).Lit(.4f);
    }
}

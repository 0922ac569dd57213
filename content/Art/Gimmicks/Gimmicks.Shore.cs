/*
 * Builds the crate, the crab, the sun spot and the crate that slides on a line, with the arrow
 * that belongs to it. A table leads from a name to a count of triangles and a function, which
 * fills the Gimmick it receives: nodes first, then shapes at them, then the moments. Things that
 * replace each other, such as box and planks or eyes and lids, are built together, and the moments
 * shrink to nothing what should not be seen. SlideEnd is shared by the line and the moments of the
 * sliding crate.
 */
using static System.MathF;
using static Vantoria.Content.Art.Gimmicks.Gimmick;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks on the quay and at the locks.
internal static partial class Gimmicks
{
    /// <summary>
    /// The table of the tides takes its crab from here by name, so renaming "Sleeping Crab" breaks
    /// that lookup when it is read.
    /// </summary>
    static readonly Dictionary<string, (int Triangles, Action<Gimmick> Make)> shore = new()
    {
        // A forgotten box with its contents.
        ["Crate"] = (2200, g =>
        {
            // Whole box and broken planks exist side by side from the start; the moments decide
            // which of them is seen.
            g.Node("Box", P(0, .62f)).Node("Planks", P(0, .1f));
            g.M.At("Box").Wood(Wood).Box(P(0, .62f), V(.60f, .58f, .52f), .06f);
            foreach (var y in (ReadOnlySpan<float>)[.13f, 1.11f])
                g.M.Wood(0xE0A868).Box(P(0, y, .04f), V(.66f, .10f, .54f), .04f);
            foreach (var x in sides)
                g.M.Wood(0xE0A868).Box(P(x * .56f, .62f, .06f), V(.09f, .44f, .52f), .04f);
            g.M.Yarn(Rope).Ring(P(-.38f, 1.22f, .1f), .16f, .045f, Turned(90, 0, 0)).Ring(P(.38f, 1.22f, .1f), .16f, .045f, Turned(90, 0, 0));
            g.HitMe("Box", P(0, .62f, .60f), .2f);
            // The more a plank is turned, the higher it lies and the more it tilts: 12 degrees
            // give .08 + .048 = .128 and a tilt of 2.4, -30 give .20 and -6. So the heap looks
            // thrown down.
            foreach (var (x, z, turn) in (ReadOnlySpan<(float, float, float)>)[(-.72f, .4f, 12), (-.1f, .5f, -8), (.62f, .3f, 24), (.2f, -.2f, -30)])
                g.M.At("Planks").Wood(x > .5f ? 0xE0A868 : Wood)
                    .Box(P(x, .08f + Abs(turn) * .004f, z), V(.46f, .05f, .11f), .03f, .01f, Turned(0, turn, turn * .2f));
            // Still at "Planks", so the brass piece comes to light only when the box is broken.
            g.M.Metal(Brass).Ball(P(.96f, .10f, .56f), V(.13f, .09f, .13f));
            // Hidden planks are also moved back by .3. Here and in "creaks" they must be named,
            // because a moment starts from the pose as built, in which they are visible.
            g.Moment("whole", new Change("Planks", P(0, 0, -.3f), Size: 0));
            g.Moment("creaks", new Change("Box", default, V(0, 0, 7)), new("Planks", P(0, 0, -.3f), Size: 0));
            g.Moment("broken", new Change("Box", P(0, 0, -.4f), Size: 0));
        }),

        // It sleeps on a coil of rope and pinches units that fly over it.
        ["Sleeping Crab"] = (3800, g =>
        {
            // Claws, eyes and lids hang on the body and go with it when it sinks or jumps. The
            // dream has no such tie and the rope lies at "Turn", so both stay where they are.
            g.Node("Body", P(0, .62f)).Node("ClawL", P(-.70f, .62f, .22f), "Body").Node("ClawR", P(.70f, .62f, .22f), "Body")
                .Node("Eyes", P(0, 1.1f, .26f), "Body").Node("Lids", P(0, 1.1f, .26f), "Body").Node("Dream", P(.55f, 1.5f));
            g.M.At("Turn").Yarn(Rope).Ring(P(0, .12f), .72f, .12f).Ring(P(0, .30f), .66f, .12f);
            g.M.Yarn(0xC8A468).Ring(P(0, .21f), .70f, .06f).Cone(P(.78f, .12f, .3f), P(1.32f, .08f, .5f), .10f, .09f);
            // Kept so that the legs can be added to the shell in the loop below, after other felts
            // and nodes have been chosen in between.
            var shell = g.M.At("Body").Felt(0xE8603E).Ball(P(0, .72f), V(.80f, .42f, .56f)).Ball(P(0, .86f, -.02f), V(.58f, .36f, .44f), .14f);
            g.M.Felt(0xFFD8B0).Ball(P(0, .56f, .34f), V(.50f, .22f, .26f));
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-.40f, 1.02f, .10f), (.34f, 1.06f, .12f), (.05f, 1.18f, .08f)])
                g.M.Felt(0xF89A6A).Ball(P(x, y, .22f), V(r, r, r * .6f));
            foreach (var x in sides)
            {
                // Three legs a side, each further back and a little further out than the one
                // before: the feet lie at .98, 1.03 and 1.08.
                for (var i = 0; i < 3; i++)
                    shell.Cone(P(x * (.52f + i * .06f), .56f, .22f - i * .22f), P(x * (.98f + i * .05f), .34f, .30f - i * .28f), .09f, .05f, .03f);
                // The sign of x chooses the node, and the same sign mirrors the shapes below. The
                // names must match the nodes above.
                var claw = x < 0 ? "ClawL" : "ClawR";
                g.M.At(claw).Felt(0xE8603E).Cone(P(x * .66f, .62f, .24f), P(x * 1.02f, .66f, .40f), .12f, .13f)
                    .Ball(P(x * 1.22f, .74f, .44f), V(.30f, .24f, .17f))
                    .Cone(P(x * 1.36f, .86f, .46f), P(x * 1.16f, 1.12f, .46f), .13f, .05f, .05f)
                    .Cone(P(x * 1.40f, .80f, .46f), P(x * 1.50f, 1.10f, .46f), .11f, .04f, .05f);
                g.Careful(claw, P(x * 1.02f, .60f, .58f), P(x * 1.44f, .66f, .58f), .07f);
                // on stalks
                g.M.At("Body").Felt(0xE8603E).Cone(P(x * .22f, .96f, .24f), P(x * .24f, 1.20f, .28f), .07f, .06f);
                g.M.At("Eyes").Felt(0xFFFFFF).Ball(P(x * .24f, 1.28f, .30f), V(.15f, .16f, .13f));
                g.M.Felt(Plum).Ball(P(x * .22f, 1.27f, .42f), V(.07f, .09f, .04f));
                // The lid sits at the same point as the eyeball and is deeper, .15 against .13, so
                // it covers the white. Only one of the two should be seen at a time.
                g.M.At("Lids").Felt(0xF07A54).Ball(P(x * .24f, 1.28f, .30f), V(.16f, .15f, .15f));
                g.M.Felt(Plum).Strand(.022f, .022f, P(x * .24f - .09f, 1.26f, .44f), P(x * .24f, 1.22f, .46f), P(x * .24f + .09f, 1.26f, .44f));
            }
            // Three bubbles that grow from .08 to .19 as they rise away from the head.
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(.52f, 1.54f, .08f), (.74f, 1.74f, .12f), (1.04f, 2.02f, .19f)])
                g.M.At("Dream").Yarn(0xF4F8FF).Ball(P(x, y, .2f), r);
            // Here the eyes are hidden and the lids stay. In the two moments after it, lids and
            // dream are hidden instead and the eyes stay.
            g.Moment("asleep", new Change("Eyes", P(0, 0, -.2f), Size: 0), new("Body", P(0, -.10f)), new("ClawL", P(0, -.14f), V(0, 0, -24)),
                new("ClawR", P(0, -.14f), V(0, 0, 24)));
            g.Moment("wakes", new Change("Lids", P(0, 0, -.2f), Size: 0), new("Dream", P(0, -.3f), Size: 0), new("Body", P(0, .14f)),
                new("ClawL", P(0, .1f), V(0, 0, 20)),
                new("ClawR", P(0, .1f), V(0, 0, -20)));
            // The body's move carries the claws along, and their own changes come on top of it.
            g.Moment("pinches", new Change("Lids", P(0, 0, -.2f), Size: 0), new("Dream", P(0, -.3f), Size: 0),
                new("Body", P(-.3f, .3f), V(0, 0, -10)),
                new("ClawL", P(-.2f, .3f), V(0, 0, 58)), new("ClawR", P(.1f, .3f), V(0, 0, -58)));
        }),

        // Between the clouds it stands in another place each time. Measured from its middle.
        ["Sun Spot"] = (1600, g =>
        {
            g.Swing = 0;
            // The node lies at the origin, for this one has no ground to stand on and is placed by
            // its middle.
            g.Node("Rays", default);
            g.M.At("Turn").Metal(Brass).Ring(default, .74f, .065f, Turned(90, 0, 0)).Lit(.5f);
            for (var i = 0; i < 8; i++)
            {
                // Eight rays 45 degrees apart, long and short in turn. They begin at .90, clear of
                // the ring, whose outer edge is at .74 + .065 = .805.
                float a = i * PI / 4, far = i % 2 == 0 ? 1.14f : 1.02f;
                g.M.At("Rays").Metal(Brass).Cone(P(Sin(a) * .90f, Cos(a) * .90f), P(Sin(a) * far, Cos(a) * far), .07f, .025f).Lit(.5f);
            }
            // A radius of 62 hundredths keeps the glow inside the ring, whose inner edge is at
            // .675.
            g.Sheers.Add(new("Turn", () => Shape.Circle(0, 0, 62), 0xFFF6B8, .75f, 60, new(-1.5f, -1.5f), new(1.5f, 1.5f)));
            g.Moment("shines");
        }),

        // A blow sends it to the other end of its line.
        ["Sliding Crate"] = (3200, g =>
        {
            g.Swing = 0;
            g.Node("Crate", P(0, 3.2f));
            // The rope belongs to "Turn" and stays while the crate moves. It reaches 1.3 past both
            // ends of the slide, that is to 3.2. At the end of its way the crate reaches 1.9 + .70
            // = 2.6, short of the iron ball at 3.1.
            g.M.At("Turn").Yarn(Rope).Cone(P(-SlideEnd - 1.3f, 5.0f), P(SlideEnd + 1.3f, 5.0f), .05f, .05f);
            foreach (var x in sides)
            {
                g.M.At("Turn").Felt(Iron).Ball(P(x * (SlideEnd + 1.2f), 5.0f), .15f);
                g.M.Yarn(Rope).Cone(P(x * (SlideEnd + 1.2f), 5.0f), P(x * (SlideEnd + 1.2f), OutOfSight), .06f, .06f);
                g.M.At("Crate").Yarn(Rope).Cone(P(x * .46f, 3.78f), P(x * .30f, 4.84f), .045f, .045f);
                // The rings sit at the height of the rope, 5.0, and travel with the crate. Their
                // opening of .15 - .055 = .095 leaves room for the rope of .05.
                g.M.Felt(Iron).Ring(P(x * .30f, 5.0f), .15f, .055f, Turned(90, 0, 0));
                g.M.Wood(0x9AC0C8).Box(P(x * .60f, 3.2f, .06f), V(.10f, .56f, .54f), .04f);
            }
            // Has to choose the node again only for safety of order: the loop above ends at
            // "Crate", but it also visits "Turn".
            g.M.At("Crate").Wood(0x5A9AA4).Box(P(0, 3.2f), V(.62f, .56f, .52f), .06f);
            foreach (var y in (ReadOnlySpan<float>)[2.70f, 3.70f])
                g.M.Wood(0x9AC0C8).Box(P(0, y, .05f), V(.68f, .09f, .55f), .04f);
            g.HitMe("Crate", P(0, 3.2f, .58f), .22f);
            g.Moment("left", new Change("Crate", P(-SlideEnd, 0)));
            // No change: the crate is built in the middle of its line, and the two ends lie
            // SlideEnd to the left and right of it.
            g.Moment("slides");
            g.Moment("right", new Change("Crate", P(SlideEnd, 0)));
        }),
        // On the crate, where it wants to go.
        ["Arrow"] = (500, g =>
        {
            g.Swing = 0;
            // Points to the right as built, with both strokes of the head meeting at .26. For the
            // other direction it has to be turned by whoever places it.
            g.M.At("Turn").Felt(0xFFF1D6).Cone(P(-.16f, 0), P(.10f, 0), .05f, .05f).Cone(P(.08f, .14f), P(.26f, 0), .05f, .05f)
                .Cone(P(.08f, -.14f), P(.26f, 0), .05f, .05f);
            g.Moment("points");
        }),
    };

    /// <summary>End of a sliding crate's line, measured from its middle.</summary>
    public const float SlideEnd = 1.9f;
}

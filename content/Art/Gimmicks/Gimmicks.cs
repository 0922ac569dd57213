/*
 * Builds the models of gimmicks by name. Make searches the tables that Recipes lists, creates a
 * Gimmick with the triangle number of the entry and runs its recipe on it. A recipe names nodes
 * with their pivots, puts solids on them with At, marks where to hit or to beware, and ends with
 * its moments, which are changes from the pose as built. Calls of g.M without At follow the node
 * chosen last, so the order of lines matters. Lanterns, light beams, track, signs and badges come
 * from shared helpers.
 */
using static System.MathF;
using static Vantoria.Content.Art.Gimmicks.Gimmick;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

/// <summary>Models of the gimmicks in the stages. Each has states before, during and after its action.</summary>
internal static partial class Gimmicks
{
    /// <summary>Height at which the comb of a door hangs.</summary>
    public const float CombTop = 3.74f;

    /// <summary>Where ropes may end: higher than an upright screen shows.</summary>
    const float OutOfSight = 22;

    const int Wood = 0xC08250, DarkWood = 0x8A5638, Rope = 0xE2C08A, Iron = 0x7A84A0;

    /// <summary>
    /// Factor for mirrored pairs: multiplied with an x it gives the left part first, then the
    /// right. Some loops also test its sign or use it for depth, so both values must stay at length
    /// 1 and keep their signs.
    /// </summary>
    static readonly float[] sides = [-1, 1];

    /// <summary>
    /// The recipes are only stored here and run when Make asks for them. The entries are set by
    /// index, so a name written twice in this table would silently replace the earlier recipe
    /// instead of failing.
    /// </summary>
    static readonly Dictionary<string, (int Triangles, Action<Gimmick> Make)> all = new()
    {
        ["Lantern 1"] = (2200, g => Lantern(g, 1, 0xFF9A5A)),
        ["Lantern 2"] = (2200, g => Lantern(g, 2, 0xFFD04A)),
        ["Lantern 3"] = (2200, g => Lantern(g, 3, 0x9ADC6A)),

        // A sentry box on two wheels, which puts the units that it sees into its basket.
        ["Night Watchman"] = (4200, g =>
        {
            // The third argument is the parent. Head, Arm and Boots hang on Body, Lamp on Arm and
            // Light on Lamp, so the lean of Body in the last moment takes all of them along, and a
            // turn of Arm swings the lamp with its light.
            g.Node("Body", P(0, .55f)).Node("Head", P(0, 1.85f), "Body").Node("Arm", P(-.62f, 1.55f, .1f), "Body")
                .Node("Lamp", P(-1.45f, 2.35f, .15f), "Arm")
                .Node("Light", P(-1.45f, 2.05f, .15f), "Lamp").Node("Boots", P(.92f, 1.75f, .05f), "Body").Node("Wheel", P(0, .5f, .45f));
            var coat = g.M.At("Body").Felt(0x3E5A94).Skirt(P(0, 1.18f), .68f, .74f, .46f, .18f);
            g.M.Felt(0x2E4474).Cone(P(0, 1.72f, .42f), P(0, .64f, .70f), .05f, .05f);
            g.M.Felt(0xF2D8A0).Ring(P(0, .62f), .74f, .08f);
            // The lower button must come forward because the coat widens downwards: 1.42 gives a
            // depth of .62, and 1.08 gives .62 + .34 * .2 = .688.
            foreach (var y in (ReadOnlySpan<float>)[1.42f, 1.08f])
                g.M.Felt(0xF2D8A0).Ball(P(.17f, y, .62f + (1.42f - y) * .2f), V(.07f, .07f, .05f));
            g.M.Yarn(0xC84A5A).Ring(P(0, 1.78f), .40f, .15f, Turned(-5, 0, 4));
            // The solid of the head is kept in a variable because Face needs it, to lay the
            // features on it.
            var head = g.M.At("Head").Felt(0xF0C49A).Ball(P(0, 2.22f), V(.50f, .44f, .44f));
            g.M.Face(head, P(0, 2.20f), 2.0f, 1.5f);
            g.M.Felt(0x3E5A94).Skirt(P(0, 2.62f, -.02f), .17f, .48f, .60f, .08f).Ball(P(0, 2.78f, -.02f), V(.58f, .12f, .52f));
            g.M.Felt(0x2E3A5E).Ball(P(-.02f, 2.48f, .34f), V(.46f, .06f, .30f));
            g.HitMe("Head", P(0, 2.66f, .54f), .12f);
            // the basket for caught units
            g.M.At("Body").Yarn(0xC8904E).Skirt(P(.92f, 1.22f, .05f), .46f, .36f, .50f, .08f);
            g.M.Yarn(0xE8B878).Ring(P(.92f, 1.66f, .05f), .50f, .08f).Ring(P(.92f, 1.24f, .05f), .45f, .05f);
            // Soles up: the legs rise out of the basket and the feet sit on top at 2.16. They are
            // built visible, and the first two moments shrink them to nothing, so they show only
            // once somebody is caught.
            foreach (var x in sides)
                g.M.At("Boots").Felt(0xE8783E).Cone(P(.92f + x * .17f, 1.50f, .05f), P(.92f + x * .24f, 2.05f, .05f), .11f, .11f)
                    .Ball(P(.86f + x * .28f, 2.16f, .08f), V(.20f, .11f, .13f));
            // arm and lamp
            g.M.At("Arm").Felt(0x3E5A94).Cone(P(-.36f, 1.55f, .2f), P(-.86f, 1.72f, .30f), .16f, .15f).Ball(P(-.94f, 1.76f, .30f), .15f);
            g.M.Wood(DarkWood).Cone(P(-.80f, 1.40f, .34f), P(-1.45f, 2.72f, .15f), .05f, .045f);
            g.M.At("Lamp").Felt(0x4A4668).Skirt(P(-1.45f, 2.46f, .15f), .07f, .34f, .14f, .04f).Skirt(P(-1.45f, 1.86f, .15f), .05f, .26f, .26f, .03f);
            g.M.Felt(0x8A86A0).Skirt(P(-1.45f, 2.14f, .15f), .24f, .20f, .24f, .05f);
            g.M.At("Light").Felt(0xFFDC6A).Skirt(P(-1.45f, 2.14f, .15f), .25f, .22f, .265f, .05f).Lit(1.4f);
            // Wheels go on Turn and not on Body, so the box leans over them while they stay on the
            // ground.
            foreach (var (x, r) in (ReadOnlySpan<(float, float)>)[(-.28f, .50f), (.62f, .50f)])
            {
                g.M.At("Turn").Wood(DarkWood).Ring(P(x, .50f, .40f), r - .07f, .09f, Turned(90, 0, 0));
                // Each bar runs through the hub from rim to rim, so four bars, 45 degrees apart,
                // make eight spokes. The .4 keeps them from standing straight up.
                for (var i = 0; i < 4; i++)
                    g.M.Wood(0xE0B070)
                        .Cone(P(x + Sin(i * PI / 4 + .4f) * .40f, .5f + Cos(i * PI / 4 + .4f) * .40f, .40f),
                            P(x - Sin(i * PI / 4 + .4f) * .40f, .5f - Cos(i * PI / 4 + .4f) * .40f, .40f), .04f, .04f);
                g.M.Felt(0xC84A5A).Ball(P(x, .5f, .46f), .12f);
            }
            // Whoever comes into it is caught, also while he sleeps.
            Beam(g, "Light", 1.2f, 1.55f);
            // A moment lists only what differs from the pose as built. Boots are named here and in
            // the next moment to hide them; the third leaves them out, and so they appear.
            g.Moment("asleep", new FaceLook(0x4A6A9A, 0x6A4A3A, Eyes.Closed, Mouth.Round, 6), new Change("Head", P(-.04f, -.08f), V(0, 0, -14)),
                new("Boots", P(0, -.6f), Size: 0));
            g.Moment("sees you", new FaceLook(0x4A6A9A, 0x6A4A3A, Eyes.Felt, Mouth.Gasp, -8, Gaze: -.5f), new Change("Head", P(-.06f, .05f)),
                new("Boots", P(0, -.6f), Size: 0));
            // Light shrinks to nothing here. The beam was given the same node, so lamp glow and
            // beam belong together.
            g.Moment("takes you home", new FaceLook(0x4A6A9A, 0x6A4A3A, Eyes.Happy, Mouth.Smirk), new Change("Body", default, V(0, 0, -7)),
                new("Light", Size: 0), new("Arm", default, V(0, 0, -16)));
        }),

        // Rides through once in each turn. Its hem warns on the side that hits.
        ["Ore Train"] = (5200, g =>
        {
            g.Swing = 0;
            // Steam hangs on Engine and Engine on Train, so one change of Train moves them all.
            // Arm and Red belong to the signal beside the track and must not have Train as a
            // parent, or the signal would ride along.
            g.Node("Train", P(0, .3f)).Node("Engine", P(-1.35f, .3f), "Train").Node("Ore", P(1.35f, 1.1f), "Train")
                .Node("Steam", P(-1.85f, 2.2f), "Engine").Node("Arm", P(-3.55f, 2.55f)).Node("Red", P(-3.55f, 2.9f), "Turn");
            Track(g);
            // engine: a stove lying on its side
            g.M.At("Engine").Felt(0x4E8A8E).Cone(P(-1.95f, 1.08f), P(-1.05f, 1.08f), .50f, .50f);
            g.M.Felt(0x2F5A68).Ring(P(-1.62f, 1.08f), .50f, .06f, Turned(0, 0, 90)).Ring(P(-1.2f, 1.08f), .50f, .06f, Turned(0, 0, 90));
            // The second box cuts the window. It runs from -.2 to .8 in depth, past the front wall
            // at .48, so it opens the front and leaves the back closed. The lit pane after it is
            // .02 larger each way and covers the edge of the hole.
            g.M.Wood(0xD8624A).Box(P(-.72f, 1.34f), V(.40f, .78f, .48f), .08f).Box(P(-.72f, 1.62f, .3f), V(.22f, .24f, .5f), .05f).Cut();
            g.M.Felt(0xFFD98A).Box(P(-.72f, 1.62f, .30f), V(.24f, .26f, .05f), .03f).Lit(.8f);
            g.M.Felt(0x2F5A68).Box(P(-.72f, 2.16f), V(.54f, .09f, .58f), .08f);
            g.M.Felt(0x2F4A5E).Skirt(P(-1.85f, 1.78f), .30f, .14f, .26f, .05f);
            g.M.Wood(DarkWood).Box(P(-1.35f, .56f), V(1.06f, .13f, .46f), .06f);
            g.M.Felt(0xFFE48A).Ball(P(-2.44f, 1.12f, .14f), V(.10f, .22f, .22f)).Lit(1.2f);
            g.M.Felt(Plum).Cone(P(-2.48f, .72f, .1f), P(-2.86f, .34f, .1f), .13f, .10f)
                .Cone(P(-2.44f, .72f, .1f), P(-2.44f, .34f, .1f), .13f, .10f, .1f);
            // The hem is on Engine, so it moves with the train and stays at the end that arrives
            // first.
            g.Careful("Engine", P(-2.50f, .78f, .46f), P(-.36f, .78f, .50f), .10f);
            // the wagon with its load
            g.M.At("Train").Wood(0xB8743E).Skirt(P(1.35f, .92f), .38f, .66f, .92f, .06f);
            g.M.Felt(Iron).Ring(P(1.35f, 1.28f), .92f, .07f).Ring(P(1.35f, .62f), .70f, .06f);
            g.M.Felt(Iron).Cone(P(-.3f, .56f), P(.7f, .56f), .06f, .06f);
            // The turn of a lump comes from its own place, which makes the lumps look thrown in
            // but the same in each build. The first one, at .78 and 1.44, turns by 31.2, 72 and
            // 54.6 degrees.
            foreach (var (x, y, r, color) in (ReadOnlySpan<(float, float, float, int)>)[(.78f, 1.44f, .28f, 0x6A6A8E),
                (1.22f, 1.56f, .36f, 0x7E6AA8), (1.72f, 1.50f, .32f, 0x6A6A8E), (2.02f, 1.36f, .22f, 0x7E6AA8), (1.48f, 1.86f, .26f, 0x8A7AB8)])
                g.M.At("Ore").Felt(color).Box(P(x, y, .1f), V(r, r * .9f, r), r * .35f, .02f, Turned(x * 40, y * 50, x * 70));
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(1.0f, 1.66f), (1.66f, 1.70f), (1.36f, 1.98f)])
                g.M.Felt(0xFFC04A).Ball(P(x, y, .46f), .09f).Lit(1.2f);
            foreach (var x in (ReadOnlySpan<float>)[-1.98f, -1.3f, -.66f, .86f, 1.84f])
            {
                // A negative x is under the engine and gets its red, the others are under the
                // wagon and get iron. The quarter turn about the x axis makes the flat discs face
                // the viewer.
                g.M.At("Train").Metal(x < 0 ? 0xD8624A : Iron).Skirt(P(x, .48f, .46f), .07f, .28f, .28f, .03f, Turned(90, 0, 0));
                g.M.Felt(0xFFE0A0).Ball(P(x, .48f, .55f), .08f);
            }
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-1.75f, 2.42f, .26f), (-1.40f, 2.72f, .34f), (-.90f, 2.94f, .28f),
                (-.5f, 3.02f, .18f)])
                g.M.At("Steam").Yarn(0xFFF6EC).Ball(P(x, y), r);
            // it says beforehand when it comes
            g.M.At("Turn").Wood(DarkWood).Cone(P(-3.55f, .1f, -.5f), P(-3.55f, 3.1f, -.5f), .08f, .07f);
            g.M.Felt(Plum).Box(P(-3.55f, 2.98f, -.42f), V(.22f, .24f, .12f), .08f);
            g.M.At("Arm").Wood(Cream).Box(P(-3.10f, 2.50f, -.36f), V(.52f, .12f, .05f), .04f);
            g.M.Wood(Warning).Box(P(-2.82f, 2.50f, -.33f), V(.14f, .13f, .05f), .03f).Box(P(-3.28f, 2.50f, -.33f), V(.14f, .13f, .05f), .03f);
            g.M.At("Red").Felt(0xFF5A3E).Ball(P(-3.55f, 2.98f, -.28f), V(.16f, .16f, .10f)).Lit(1.3f);
            // The train is built in the middle and goes leftwards through the moments: 1.55, .2,
            // -1.2. Arm, Red and Steam are built as they look while it comes, so the moments
            // before and after must put them away.
            g.Moment("waits", new Change("Train", P(1.55f, 0)), new("Steam", P(0, -.6f), Size: 0), new("Arm", default, V(0, 0, -52)),
                new("Red", P(0, 0, -.2f), Size: 0));
            g.Moment("comes", new Change("Train", P(.2f, 0), V(0, 0, -3)), new("Steam", P(.1f, .05f)));
            g.Moment("is through", new Change("Train", P(-1.2f, 0)), new("Steam", P(0, -.6f), Size: 0), new("Arm", default, V(0, 0, -52)),
                new("Red", P(0, 0, -.2f), Size: 0));
        }),

        ["Track"] = (1200, g =>
        {
            g.Swing = 0;
            // The same piece that lies under the train, so that neighbouring pieces join without a
            // seam.
            Track(g);
            g.Moment("lies");
        }),

        // Comes down between the turns. Its plate shows where.
        ["Stamp Hammer"] = (3600, g =>
        {
            g.Node("Hammer", P(0, 3.4f)).Node("Dust", P(0, .4f));
            foreach (var x in sides)
            {
                g.M.At("Turn").Wood(Wood).Box(P(x * 1.22f, 2.35f, -.25f), V(.17f, 2.35f, .20f), .06f);
                g.M.Felt(Iron).Box(P(x * 1.22f, .16f, -.1f), V(.34f, .17f, .42f), .06f);
                g.M.Wood(DarkWood).Cone(P(x * 1.18f, 3.9f, -.2f), P(x * .62f, 4.52f, -.2f), .09f, .09f);
            }
            g.M.Wood(DarkWood).Box(P(0, 4.66f, -.22f), V(1.56f, .19f, .28f), .07f);
            g.M.Felt(Iron).Skirt(P(0, .16f, .05f), .14f, .98f, .86f, .06f);
            // On Turn and not on Hammer: the hem marks the plate and must stay there while the
            // hammer goes up and down.
            g.Careful("Turn", P(-.82f, .33f, .55f), P(.82f, .33f, .55f), .09f);
            g.M.At("Hammer").Wood(0xE0A868).Box(P(0, 4.0f, -.1f), V(.17f, 1.05f, .16f), .05f);
            g.M.Felt(0x7E6AB0).Skirt(P(0, 2.66f, 0), .50f, .84f, .66f, .14f);
            g.M.Felt(0xA894D8).Ring(P(0, 2.98f), .70f, .08f);
            // a sleeping thunder, which it prints
            g.M.Felt(0xFFE08A).Cone(P(.14f, 2.92f, .74f), P(-.10f, 2.62f, .80f), .05f, .07f)
                .Cone(P(-.10f, 2.62f, .80f), P(.14f, 2.62f, .80f), .06f, .06f).Cone(P(.14f, 2.62f, .80f), P(-.10f, 2.30f, .86f), .07f, .03f);
            for (var i = 0; i < 9; i++)
            {
                // One cord of the hem runs from angle a to angle b, and b is the a of the next, so
                // the pieces join to a round. Angle 0 is straight ahead: sine gives x and cosine
                // gives depth. The first piece goes from -1.25 to -.9375 radians.
                float a = -1.25f + i * .3125f, b = a + .3125f;
                g.M.Felt(Cream).Cone(P(Sin(a) * .86f, 2.16f, Cos(a) * .86f), P(Sin(b) * .86f, 2.16f, Cos(b) * .86f), .10f, .10f);
                var m = (a + b) / 2;
                // A slanted stitch over the middle of each cord. At radius .93 and .045 thick it
                // reaches .975, a little past the cord, which ends at .86 + .10 = .96. Further in,
                // the stitch would sink into the cord.
                g.M.Yarn(Warning).Cone(P(Sin(m) * .93f - .04f, 2.07f, Cos(m) * .93f), P(Sin(m) * .93f + .04f, 2.26f, Cos(m) * .93f), .045f, .045f);
            }
            foreach (var x in sides)
                foreach (var (d, y, r) in (ReadOnlySpan<(float, float, float)>)[(1.12f, .30f, .24f), (1.50f, .40f, .30f), (1.92f, .26f, .19f)])
                    g.M.At("Dust").Yarn(0xF4E4D4).Ball(P(x * d, y, .5f), r);
            g.Moment("up", new Change("Dust", P(0, -.2f, -.3f), Size: 0));
            g.Moment("shivers", new Change("Hammer", P(0, -.28f), V(0, 0, 4)), new("Dust", P(0, -.2f, -.3f), Size: 0));
            // The drop is measured to the plate: the cord has its lower edge at 2.16 - .10 = 2.06
            // and ends at .34, just above the plate, whose top is at .30. Change one of these
            // heights and the drop must follow. Dust is not named, so it shows in full here.
            g.Moment("down", new Change("Hammer", P(0, -1.72f)));
        }),

        // Shuts every few seconds over the units there.
        ["Bell Jar"] = (3000, g =>
        {
            g.Swing = 0;
            g.Node("Jar", P(0, .4f));
            g.M.At("Turn").Wood(Wood).Skirt(P(0, .13f), .13f, 1.30f, 1.22f, .05f);
            g.M.Felt(0x8A5AA8).Skirt(P(0, .29f), .06f, 1.06f, 1.02f, .05f);
            // The solid is kept so that the strands of both sides go into one and are lit together
            // after the loop. Both strands end at the same point, 0 and 2.74, and close the top.
            var jar = g.M.At("Jar").Metal(0xEAF8FF);
            foreach (var x in sides)
                jar.Strand(.045f, .045f, P(x * 1.12f, .48f), P(x * 1.12f, 1.5f), P(x * 1.02f, 2.05f), P(x * .74f, 2.46f),
                    P(x * .34f, 2.68f), P(0, 2.74f));
            jar.Lit(.5f);
            g.M.Metal(0xFFFFFF).Strand(.075f, .05f, P(-.84f, 1.20f, .5f), P(-.84f, 1.75f, .5f), P(-.66f, 2.12f, .5f)).Lit(1);
            g.M.Metal(0xFFFFFF).Ball(P(-.84f, .98f, .5f), .07f).Lit(1);
            g.M.Metal(0xCDEBF8).Ball(P(0, 2.90f), .19f).Cone(P(0, 2.7f), P(0, 2.9f), .12f, .10f).Lit(.4f);
            g.Careful("Jar", P(-1.14f, .44f, .30f), P(1.14f, .44f, .30f), .12f);
            g.M.At("Jar").Yarn(Rope).Cone(P(0, 3.05f), P(0, 9, 0), .045f, .045f);
            // The pane counts in hundredths from the pivot of Jar at .4. Half of 222 is 1.11,
            // where the strands stand at 1.12; the top of the oval, 152 + 78 = 230, comes to 2.70,
            // just under their 2.74. The two corners at the end must enclose the outline, or there
            // is no room for all of it.
            g.Sheers.Add(new("Jar", () => Shape.Box(0, 82, 222, 152, 8).Melt(Shape.Oval(0, 152, 106, 78), 20), 0xBFE8FF, .34f, 2, new(-1.25f, -.5f),
                new(1.25f, 2.5f), InFront: true));
            // The jar is built shut, so the open states lift it and the last moment needs no
            // change.
            g.Moment("open", new Change("Jar", P(0, 2.5f)));
            g.Moment("sinks", new Change("Jar", P(0, 1.1f), V(0, 0, 3)));
            g.Moment("shut");
        }),

        // Up, down, with all that stands on it.
        ["Lock Gate"] = (4200, g =>
        {
            // Drops hang on Gate and rise with it. Wheel stands on its own at the post and is
            // turned by its own changes.
            g.Node("Gate", P(0, .5f)).Node("Wheel", P(1.62f, 1.7f, .3f)).Node("Drops", P(0, .5f), "Gate");
            foreach (var x in sides)
            {
                g.M.At("Turn").Felt(0x8AA0B4).Box(P(x * 1.62f, 2.0f, -.2f), V(.26f, 2.0f, .30f), .08f);
                g.M.Felt(0xA8BCCC).Box(P(x * 1.62f, 4.06f, -.2f), V(.36f, .14f, .40f), .07f).Box(P(x * 1.62f, .14f, -.2f), V(.36f, .15f, .40f), .07f);
                for (var i = 0; i < 8; i++)
                    g.M.Felt(0x5A7088).Box(P(x * 1.33f, .62f + i * .42f, -.1f), V(.09f, .09f, .10f), .03f);
            }
            // Five planks, .48 apart and .235 to each side of their middle, which leaves a gap of
            // .01 between them.
            for (var i = 0; i < 5; i++)
                g.M.At("Gate").Wood(i % 2 == 0 ? 0x4E9A94 : 0x5EAAA2).Box(P(-.96f + i * .48f, .72f, -.1f), V(.235f, .62f, .10f), .05f);
            g.M.Wood(0x2F6A70).Cone(P(-1.08f, .36f, .04f), P(1.08f, 1.06f, .04f), .08f, .08f);
            // the sill that carries
            g.M.Wood(0xE0A868).Box(P(0, 1.42f, .10f), V(1.30f, .12f, .52f), .06f);
            g.M.Felt(0x7FC05A).Ball(P(-.9f, 1.30f, .58f), V(.26f, .12f, .08f)).Ball(P(-.62f, 1.24f, .60f), V(.10f, .18f, .06f), .05f);
            g.Careful("Gate", P(-1.08f, .14f, .04f), P(1.08f, .14f, .04f), .10f);
            // The drops are built below the lower edge of the gate, with heights under zero. They
            // are hidden while the gate is down and come above the ground once it rises, as -.18 +
            // 1.15 = .97.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.8f, -.18f), (-.2f, -.34f), (.35f, -.14f), (.85f, -.30f)])
                g.M.At("Drops").Metal(0x8AD8F0).Ball(P(x, y + .04f, .05f), V(.085f, .11f, .08f))
                    .Cone(P(x, y + .08f, .05f), P(x, y + .26f, .05f), .06f, .015f, .03f).Lit(.5f);
            g.M.At("Wheel").Wood(0xD8624A).Ring(P(1.62f, 1.7f, .34f), .40f, .075f, Turned(90, 0, 0));
            // Three bars through the hub, 60 degrees apart, give six spokes.
            for (var i = 0; i < 3; i++)
                g.M.Wood(0xD8624A)
                    .Cone(P(1.62f + Sin(i * PI / 3) * .4f, 1.7f + Cos(i * PI / 3) * .4f, .34f),
                        P(1.62f - Sin(i * PI / 3) * .4f, 1.7f - Cos(i * PI / 3) * .4f, .34f), .045f, .045f);
            g.HitMe("Wheel", P(1.62f, 1.7f, .44f), .16f);
            g.Moment("down", new Change("Drops", P(0, .5f, -.2f), Size: 0));
            // Wheel and gate keep step: 70 degrees for 1.15 and 140 for 2.3. At the top the sill
            // reaches 1.54 + 2.3 = 3.84, just under the caps of the posts, which begin at 3.92.
            g.Moment("rises", new Change("Gate", P(0, 1.15f)), new("Wheel", default, V(0, 0, 70)));
            g.Moment("up", new Change("Gate", P(0, 2.3f)), new("Wheel", default, V(0, 0, 140)), new("Drops", P(0, .5f, -.2f), Size: 0));
        }),

        // Cut both ropes, and it falls on them.
        ["Bell Beam"] = (3600, g =>
        {
            g.Swing = 6;
            // None of these has a parent. Left and Right are the lower pieces of the ropes and do
            // not follow Beam by themselves, so the moments that move the beam move them too.
            // LeftEnd and RightEnd are the pieces above the cut, which no moment moves.
            g.Node("Beam", P(0, 4.4f)).Node("Left", P(-1.55f, 4.7f)).Node("Right", P(1.55f, 4.7f)).Node("LeftEnd", P(-1.55f, 6.0f))
                .Node("RightEnd", P(1.55f, 6.0f)).Node("Stars", P(0, .6f));
            g.M.At("Beam").Wood(0xA86A44).Box(P(0, 4.4f), V(2.05f, .24f, .26f), .08f);
            foreach (var x in sides)
            {
                g.M.At("Beam").Felt(Iron).Box(P(x * 1.55f, 4.4f), V(.13f, .28f, .30f), .05f);
                g.M.Felt(Iron).Box(P(x * 2.02f, 4.4f), V(.09f, .27f, .29f), .05f);
                // The sign of x picks the nodes, so the knock mark on a rope and the piece that
                // falls belong to the same side.
                var (rope, end) = x < 0 ? ("Left", "LeftEnd") : ("Right", "RightEnd");
                g.M.At(rope).Yarn(Rope).Cone(P(x * 1.55f, 4.66f), P(x * 1.55f, 5.86f), .075f, .075f);
                g.HitMe(rope, P(x * 1.55f, 5.28f, .14f), .17f);
                g.M.At(end).Yarn(Rope).Cone(P(x * 1.55f, 5.96f), P(x * 1.55f, OutOfSight, 0), .075f, .075f).Ball(P(x * 1.55f, 5.92f), .12f);
            }
            // a bell of stone: it never rang
            g.M.At("Beam").Felt(0x7E88B8).Ball(P(0, 3.66f), V(.62f, .58f, .62f)).Skirt(P(0, 3.30f), .38f, .92f, .60f, .08f, blend: .16f);
            g.M.Felt(0x5A6294).Ring(P(0, 3.66f), .645f, .05f);
            g.M.Felt(0x5A6294).Ball(P(0, 2.84f), V(.22f, .20f, .22f));
            for (var i = 0; i < 9; i++)
            {
                // The same hem as on the stamp hammer, but wider: cords at .93 and stitches at
                // 1.0. Here too the stitch must lie a little further out than the cord.
                float a = -1.25f + i * .3125f, b = a + .3125f, m = (a + b) / 2;
                g.M.Felt(Cream).Cone(P(Sin(a) * .93f, 2.98f, Cos(a) * .93f), P(Sin(b) * .93f, 2.98f, Cos(b) * .93f), .10f, .10f);
                g.M.Yarn(Warning).Cone(P(Sin(m) * 1.0f - .04f, 2.89f, Cos(m) * 1.0f), P(Sin(m) * 1.0f + .04f, 3.08f, Cos(m) * 1.0f), .045f, .045f);
            }
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1.5f, .9f), (1.45f, 1.0f), (-1.15f, 1.45f), (1.1f, 1.55f)])
                g.M.At("Stars").Felt(0xFFF0B0).Star(P(x, y, .4f), .20f).Lit(1);
            g.Moment("hangs", new Change("Stars", P(0, 0, -.5f), Size: 0));
            // Left comes down by 1.32 while Right hardly moves. The next moment is its mirror
            // image: the sides are swapped, and x and the turn change their sign. Keep the two
            // alike when changing numbers.
            g.Moment("one rope cut", new Change("Beam", P(.32f, -.62f), V(0, 0, -22)), new("Left", P(.5f, -1.32f), V(0, 0, -62)),
                new("Right", P(.06f, -.10f), V(0, 0, -2)), new("Stars", P(0, 0, -.5f), Size: 0));
            g.Moment("other rope cut", new Change("Beam", P(-.32f, -.62f), V(0, 0, 22)), new("Right", P(-.5f, -1.32f), V(0, 0, 62)),
                new("Left", P(-.06f, -.10f), V(0, 0, 2)), new("Stars", P(0, 0, -.5f), Size: 0));
            // The hem of the bell has its lower edge at 2.98 - .10 = 2.88, so a drop of 2.84
            // brings it to the ground. Stars are left out of the changes, so this is the one
            // moment that shows them.
            g.Moment("falls", new Change("Beam", P(0, -2.84f), V(0, 0, 3)), new("Left", P(-.1f, -2.9f), V(0, 0, -80)), new("Right", P(.1f, -2.8f),
                V(0, 0, 80)));
        }),

        // The lower the knock, the higher she slides; on top she pays.
        ["Greasy Pole"] = (3600, g =>
        {
            g.Node("Climber", P(0, 1.6f)).Node("Prize", P(0, 6.1f)).Node("Flag", P(0, 6.2f));
            g.M.At("Turn").Wood(0xF0D098).Cone(P(0, .2f), P(0, 6.1f), .15f, .11f);
            // The stripes get narrower with the pole: .145 at height 1.0 and .145 - 8 * .004 =
            // .113 at 5.64, which is the radius of the pole there. Only the thickness of the ring
            // stands out.
            for (var i = 0; i < 9; i++)
                g.M.Felt(i % 2 == 0 ? 0x4E9AC8 : 0xF2708A).Ring(P(0, 1.0f + i * .58f), .145f - i * .004f, .05f, Lean(14));
            g.M.Metal(0xFFE27A).Strand(.07f, .05f, P(-.10f, 5.3f, .12f), P(-.08f, 4.5f, .13f))
                .Strand(.08f, .05f, P(.08f, 3.9f, .13f), P(.10f, 3.0f, .14f)).Lit(.5f);
            g.M.Felt(0x6AA85A).Ball(P(0, .12f), V(.84f, .26f, .56f));
            g.HitMe("Turn", P(0, .55f, .24f), .24f);
            g.M.At("Prize").Felt(0xE8A04A).Ring(P(0, 6.06f), .60f, .075f, Turned(8, 0, 0));
            foreach (var (x, color) in (ReadOnlySpan<(float, int)>)[(-.56f, 0xF2708A), (-.2f, 0x6AC0A8), (.2f, 0xFFD05A), (.56f, 0x8A8AE0)])
            {
                g.M.Yarn(Cream).Cone(P(x, 6.0f, .2f), P(x, 5.64f, .2f), .02f, .02f);
                g.M.Felt(color).Box(P(x, 5.50f, .2f), V(.13f, .15f, .09f), .05f);
            }
            g.M.At("Flag").Felt(0xE8584A).Cone(P(.06f, 6.62f), P(.82f, 6.50f), .20f, .05f).Cone(P(.06f, 6.48f), P(.70f, 6.46f), .15f, .05f);
            g.M.Wood(DarkWood).Cone(P(0, 6.1f), P(0, 6.86f), .05f, .04f);
            // a felt mouse that holds on
            var body = g.M.At("Climber").Felt(0x9A8AC8).Ball(P(0, 1.42f, .26f), V(.34f, .38f, .28f));
            // Face needs the solid of the head, and its middle must be the middle of the head, or
            // the features slip off.
            var head = g.M.Felt(0xA898D6).Ball(P(0, 1.96f, .30f), V(.37f, .33f, .31f));
            g.M.Face(head, P(0, 1.96f, .30f), 2.0f, 1.5f);
            foreach (var x in sides)
            {
                g.M.Felt(0x9A8AC8).Ball(P(x * .34f, 2.26f, .22f), V(.20f, .20f, .06f));
                g.M.Felt(0xF8C0C8).Ball(P(x * .34f, 2.26f, .27f), V(.13f, .13f, .05f));
                g.M.Felt(0x9A8AC8).Cone(P(x * .28f, 1.52f, .22f), P(x * .24f, 1.74f, -.02f), .09f, .08f)
                    .Cone(P(x * .20f, 1.16f, .24f), P(x * .30f, .98f, .08f), .11f, .10f);
            }
            g.M.Felt(0xF2B84A).Ring(P(0, 1.68f, .28f), .24f, .07f);
            g.M.Yarn(0xF8C0C8).Strand(.045f, .03f, P(.22f, 1.16f, .1f), P(.56f, 1.0f, .1f), P(.70f, 1.30f, .1f));
            g.Moment("waits", new FaceLook(0x4A3A5A, 0x5A4A7A, Eyes.Bead, Mouth.Smile), new Change("Flag", P(0, -.4f), Size: .01f));
            g.Moment("slides up", new FaceLook(0x4A3A5A, 0x5A4A7A, Eyes.Felt, Mouth.Gasp, 10), new Change("Climber", P(0, 1.9f), V(0, 0, 5)),
                new("Flag", P(0, -.4f), Size: .01f));
            // The climber ends 3.5 up, which puts the middle of the head at 5.46, below the
            // wreath, which comes down to 5.71 to meet it. Flag is left out and so stands at full
            // size only now.
            g.Moment("pays", new FaceLook(0x4A3A5A, 0x5A4A7A, Eyes.Happy, Mouth.Open), new Change("Climber", P(0, 3.5f)),
                new("Prize", P(0, -.35f), Size: 1.12f));
        }),

        // Another skill each way; it points to the colour that counts.
        ["Weather Vane"] = (3200, g =>
        {
            g.Node("Vane", P(0, 3.1f)).Node("Wind", P(0, 3.2f));
            g.M.At("Turn").Wood(DarkWood).Cone(P(0, .1f), P(0, 3.0f), .12f, .08f);
            g.M.Felt(0x8AAE6A).Ball(P(0, .10f), V(.62f, .22f, .46f));
            g.M.Felt(Iron).Cone(P(-.98f, 2.30f, .1f), P(.98f, 2.30f, .1f), .05f, .05f);
            // Both signs stay on Turn, so the fish turns above them. Red with a flame is on the
            // left, where the arrow points as built; blue with a drop is on the right.
            Sign(g, P(-1.05f, 2.30f, .16f), 0xE8583E, 0xFFD98A, flame: true);
            Sign(g, P(1.05f, 2.30f, .16f), 0x3E8AD0, 0xDFF6FF, flame: false);
            // a fish that swims against the wind
            g.M.At("Vane").Felt(0xF08A4A).Ball(P(-.10f, 3.66f), V(.62f, .36f, .22f)).Cone(P(.36f, 3.66f), P(.92f, 4.0f), .16f, .10f, .08f)
                .Cone(P(.36f, 3.66f), P(.92f, 3.32f), .16f, .10f, .08f);
            g.M.Felt(0xFFD08A).Ball(P(.02f, 4.0f), V(.26f, .17f, .08f), .03f, Lean(20)).Ball(P(.06f, 3.62f, .20f),
                V(.18f, .12f, .06f), .03f, Lean(20));
            // Here the factor is used for depth: one eye on each flat side of the fish, so that it
            // still has an eye in front after the half turn to water.
            foreach (var near in sides)
            {
                g.M.Felt(0xFFFFFF).Ball(P(-.42f, 3.74f, near * .17f), V(.11f, .11f, .06f));
                g.M.Felt(Plum).Ball(P(-.45f, 3.74f, near * .23f), V(.06f, .06f, .03f));
            }
            g.M.Metal(Brass).Cone(P(-1.0f, 3.14f), P(.98f, 3.14f), .065f, .065f).Cone(P(-1.36f, 3.14f), P(-.94f, 3.14f), .03f, .24f, .02f)
                .Ball(P(1.04f, 3.14f), V(.17f, .17f, .12f));
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.95f, 4.1f), (1.1f, 3.62f)])
                g.M.At("Wind").Yarn(0xEAF6FF)
                    .Strand(.055f, .045f, P(x - .62f, y), P(x - .2f, y - .04f), P(x + .16f, y + .04f), P(x + .34f, y + .20f), P(x + .32f, y + .38f),
                        P(x + .16f, y + .46f), P(x + .02f, y + .38f), P(x + .05f, y + .26f)).Lit(.6f);
            g.Moment("flame", new Change("Wind", P(0, 0, -.1f), Size: 0));
            g.Moment("turns", new Change("Vane", default, V(0, 118, 0)));
            // As built the arrow points to the flame, so the first moment leaves Vane alone, and
            // 180 degrees brings it to the water. Wind shows only during the turn between them.
            g.Moment("water", new Change("Vane", default, V(0, 180, 0)), new("Wind", P(0, 0, -.1f), Size: 0));
        }),

        // Opens after some good knocks. One sees how many are missing.
        ["Money Box"] = (3800, g =>
        {
            g.Node("Lid", P(-.62f, 1.35f, -.2f)).Node("Coins", P(0, 1.2f)).Node("Spilled", P(0, .2f)).Node("Cracks", P(0, .9f));
            // Kept for later: the rings in the loop start solids of their own, and the inner wall
            // that closes the gaps between them is added to this one afterwards.
            var hive = g.M.At("Turn").Yarn(0xE8B04A);
            // The pattern below compares floats exactly. That works because y holds the very same
            // literals; a height that is calculated, or changed here alone, would get the other
            // colour.
            foreach (var (y, r) in (ReadOnlySpan<(float, float)>)[(.20f, .72f), (.48f, .80f), (.76f, .80f), (1.04f, .74f)])
                g.M.Yarn(y is .48f or 1.04f ? 0xF0BE62 : 0xDCA042).Ring(P(0, y), r, .17f);
            hive.Skirt(P(0, .62f), .56f, .74f, .72f, .05f);
            g.M.At("Lid").Yarn(0xDCA042).Ring(P(0, 1.32f), .62f, .17f);
            g.M.Yarn(0xF0BE62).Ring(P(0, 1.58f), .44f, .17f);
            g.M.Yarn(0xDCA042).Ball(P(0, 1.72f), V(.42f, .24f, .42f));
            g.M.Felt(Plum).Box(P(0, 1.95f, .02f), V(.27f, .05f, .08f), .03f).Box(P(0, 1.66f, .53f), V(.26f, .05f, .05f), .03f);
            g.HitMe("Turn", P(0, .72f, .98f), .27f);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.62f, .70f), (.56f, .86f)])
                g.M.At("Cracks").Felt(0x6A3A3A)
                    .Strand(.035f, .03f, P(x, y + .3f, .74f), P(x + .12f, y + .12f, .80f), P(x - .04f, y - .02f, .80f), P(x + .10f, y - .24f, .76f));
            // Remainders spread the coins without chance: three heights from 1.34 to 1.60 and two
            // depths, over a width from -.42 to .42. The heap looks the same in each build.
            for (var i = 0; i < 7; i++)
                g.M.At("Coins").Metal(0xFFD65A)
                    .Skirt(P(-.42f + i * .14f, 1.34f + i % 3 * .13f, .1f + i % 2 * .18f), .045f, .22f, .22f, .03f,
                        Turned(60 + i * 12, i * 25, i * 30 - 80));
            // t is both angle and choice. Up to 60 the coin lies almost flat, tilted by 8 and
            // leaning by t; above 60 it stands on its edge. So 4 gives the turns 8, 0, 4 and 70
            // gives 70, 0, 20.
            foreach (var (x, y, t) in (ReadOnlySpan<(float, float, float)>)[(-1.25f, .10f, 4), (1.20f, .10f, -4), (1.34f, .22f, 8),
                (-1.02f, .30f, 70), (1.6f, .24f, 80)])
                g.M.At("Spilled").Metal(0xFFD65A).Skirt(P(x, y, .5f), .05f, .23f, .23f, .03f, Turned(t > 60 ? t : 8, 0, t > 60 ? 20 : t));
            // Two changes shared by the first two moments: one hides the spilled coins, the other
            // the coins inside. The last moment names neither, nor Cracks, so all three show once
            // the box is open.
            Change none = new("Spilled", P(0, 0, -.3f), Size: 0), full = new("Coins", P(0, -.6f, -.2f), Size: 0);
            g.Moment("shut", none, full, new("Cracks", P(0, 0, -.5f), Size: 0));
            g.Moment("gives way", none, full, new("Lid", P(0, .14f), V(0, 0, -9)));
            g.Moment("open", new Change("Lid", P(-.12f, .05f), V(0, 0, -78)));
        }),

        // The lever and its door wear the same badge.
        ["Comb Lever"] = (1800, g =>
        {
            // The pivot is at the foot of the stick, where its cone starts, so the stick tips over
            // its base. Built upright, it needs no change while it moves from -38 to 38 degrees.
            g.Node("Stick", P(0, .42f));
            g.M.At("Turn").Wood(0xB8743E).Skirt(P(0, .20f), .20f, .66f, .50f, .07f);
            Badge(g, "Turn", P(0, .22f, .58f), .17f);
            g.M.At("Stick").Wood(0xE8C890).Cone(P(0, .42f, .1f), P(0, 1.40f, .1f), .075f, .065f);
            g.HitMe("Stick", P(0, 1.50f, .12f), .24f);
            g.Moment("off", new Change("Stick", default, V(0, 0, -38)));
            g.Moment("moves");
            g.Moment("on", new Change("Stick", default, V(0, 0, 38)));
        }),
        ["Comb Door"] = (4600, g => CombDoor(g, 0xFFC24A, 0xFFAE38, 0xE88A2A, 0xD87A24)),

        // Cut it down, and supper is served.
        // It belongs to the wall behind it, and goes dark with that.
        ["Pot Rack"] = (2800, g =>
        {
            g.Node("Rack", P(0, 4.4f)).Node("Ropes", P(0, 5.0f));
            // The ropes come together as they go up, from .86 to .03 beside the middle, as if they
            // hung from one point out of sight.
            foreach (var x in sides)
                g.M.At("Ropes").Yarn(Rope).Cone(P(x * .86f, 4.56f), P(x * .03f, OutOfSight), .06f, .06f);
            g.M.At("Rack").Wood(Wood).Box(P(0, 4.42f), V(1.12f, .11f, .16f), .06f);
            foreach (var (x, size, color) in (ReadOnlySpan<(float, float, int)>)[(-.74f, 1.1f, 0xE08A4A),
                (.06f, .86f, 0x8AA0B8), (.78f, 1, 0xE0B050)])
            {
                // A bigger pot hangs lower: size 1.1 puts its middle at 3.92 - .462 = 3.458, size
                // .86 at 3.559. All measures of the pot are multiplied with size, so keep new
                // parts relative to pot.
                var (hook, pot) = (P(x, 4.30f), P(x, 3.92f - size * .42f));
                g.M.Metal(0x5A5068).Strand(.035f, .035f, hook, hook - V(0, .14f, 0), pot + V(0, .34f * size, 0));
                // The box cuts the ball open from .46 - .30 = .16 times the size upwards. The ring
                // lies at the same .16 and covers the edge of the cut, so the two numbers go
                // together.
                g.M.Metal(color).Ball(pot, V(.36f, .34f, .34f) * size).Box(pot + V(0, .46f * size, 0), V(.6f, .30f, .6f) * size, .02f, .04f).Cut()
                    .Ring(pot + V(0, .16f * size, 0), .33f * size, .05f * size);
            }
            g.HitMe("Rack", P(0, 4.42f, .24f), .19f);
            g.Careful("Rack", P(-.9f, 3.02f, .3f), P(.9f, 3.02f, .3f), .08f);
            g.Moment("hangs");
            // Rack and Ropes have no parent in common, so they part: the rack comes down while the
            // ropes spring up.
            g.Moment("falls", new Change("Rack", P(.04f, -1.6f), V(0, 0, -9)), new("Ropes", P(0, .9f)));
            g.Moment("lies", new Change("Rack", P(.10f, -2.72f), V(0, 0, -4)), new("Ropes", P(0, 1.6f)));
        }),
        ["Hanging Kettle"] = (3600, g =>
        {
            // Food hangs on Kettle and falls with it. Hook does not, so it has its own changes to
            // keep up with the kettle. Rope is the end above the cut and stays, and Soup lies on
            // the ground apart from the rest.
            g.Node("Kettle", P(0, 4.3f)).Node("Hook", P(0, 4.9f)).Node("Rope", P(0, 5.4f)).Node("Food", P(0, 4.0f), "Kettle").Node("Soup", P(0, .2f));
            g.M.At("Rope").Yarn(Rope).Cone(P(0, 5.36f), P(0, OutOfSight), .08f, .08f).Ball(P(0, 5.34f), .13f);
            g.M.At("Hook").Yarn(Rope).Cone(P(0, 4.62f), P(0, 5.26f), .07f, .07f);
            g.HitMe("Hook", P(0, 4.95f, .14f), .21f);
            // The kettle is cut open at 4.3 - .56 = 3.74. The rim at 3.76 covers that edge and the
            // broth at 3.80 fills the opening, so these three heights must move together.
            g.M.At("Kettle").Felt(0x5A6488).Ball(P(0, 3.32f), V(.98f, .76f, .84f)).Box(P(0, 4.3f), V(1.4f, .56f, 1.4f), .02f, .05f).Cut();
            g.M.Felt(0x7A86B0).Ring(P(0, 3.76f), .84f, .11f);
            g.M.Felt(0xF08A3A).Ball(P(0, 3.80f), V(.78f, .10f, .70f)).Lit(.6f);
            g.M.Felt(0x4A5070)
                .Strand(.07f, .07f, P(-.90f, 3.70f), P(-.80f, 4.18f), P(-.42f, 4.54f), P(0, 4.62f), P(.42f, 4.54f), P(.80f, 4.18f), P(.90f, 3.70f));
            for (var i = 0; i < 10; i++)
            {
                // Ten pieces of .26 go from -1.3 to 1.3 radians. The kettle is wider than deep, so
                // sine and cosine get different factors, .99 and .85, to keep the hem on its wall.
                float a = -1.3f + i * .26f, b = a + .26f, m = (a + b) / 2;
                g.M.Felt(Cream).Cone(P(Sin(a) * .99f, 3.28f, Cos(a) * .85f), P(Sin(b) * .99f, 3.28f, Cos(b) * .85f), .10f, .10f);
                g.M.Yarn(Warning).Cone(P(Sin(m) * 1.05f - .04f, 3.19f, Cos(m) * .92f), P(Sin(m) * 1.05f + .04f, 3.38f, Cos(m) * .92f), .045f, .045f);
            }
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-.34f, 4.06f, .18f), (.30f, 4.12f, .20f), (.02f, 4.26f, .15f)])
                g.M.At("Food").Felt(r > .19f ? 0xF2703A : 0xFFE6B8).Ball(P(x, y, -.1f), r);
            var soup = g.M.At("Soup").Felt(0xF08A3A).Ball(P(-.2f, .07f, .4f), V(1.75f, .10f, .42f));
            soup.Lit(.6f);
            foreach (var (x, color) in (ReadOnlySpan<(float, int)>)[(-1.55f, 0x6AB04A), (-1.0f, 0xFFE08A), (.9f, 0x6AB04A), (-.4f, 0xE85A3A)])
                g.M.Felt(color).Ball(P(x, .20f, .66f), V(.15f, .12f, .12f));
            // Soup is built as spilled and therefore hidden in the first two moments; the last
            // leaves it out, and it appears together with the tipped kettle.
            g.Moment("hangs", new Change("Soup", Size: 0));
            g.Moment("falls", new Change("Kettle", P(.05f, -1.0f), V(0, 0, 13)), new("Hook", P(.30f, -.46f), V(0, 0, 34)), new("Soup", Size: 0));
            g.Moment("served", new Change("Kettle", P(.35f, -3.05f), V(0, 0, -58)), new("Hook", P(1.1f, -4.2f), V(0, 0, 76)));
        }),
    };

    /// <summary>
    /// A property, so the list is put together at the time of the call. As a field it could pick up
    /// tables that are still null, since C# fixes no order for static fields in different parts of
    /// a class. The order here matters for a name that stands in two tables: the first one wins.
    /// </summary>
    static Dictionary<string, (int Triangles, Action<Gimmick> Make)>[] Recipes =>
        [all, orchard, shore, quiet, moon, visiting, hung, below, Yarn, Quarry, Burrow, Tides];

    public static Gimmick Make(string name)
    {
        // Find returns null if no table has the name, and the null passes through the index to the
        // exception. A name must match exactly, capitals included, for tables built without a
        // comparer. The tuple splits into the triangle number and the recipe.
        var (triangles, make) = Array.Find(Recipes, recipes => recipes.ContainsKey(name))?[name]
            ?? throw new KeyNotFoundException($"There is no gimmick {name}");
        // A new Gimmick for each call, so a caller may change its own without touching another.
        var gimmick = new Gimmick(triangles);
        make(gimmick);
        return gimmick;
    }

    /// <summary>Its number is brass while it wants to be hit, and ink on light once it was.</summary>
    static void Lantern(Gimmick g, int number, int glow, bool isHung = true)
    {
        // Over the heads of the units below.
        static Vector3 Up(float right, float up, float near = 0) => P(right, up + .9f, near);

        g.Swing = 0;
        // Dark and Lit share one place and one parent, as two versions of the same paper body; the
        // moments hide one of them each time. Smoke stands apart, so it does not sway with the
        // paper. With the lift of .9 the pivot of Paper is at 3.8.
        g.Node("Paper", Up(0, 2.9f)).Node("Dark", Up(0, 2.2f), "Paper").Node("Lit", Up(0, 2.2f), "Paper").Node("Smoke", Up(0, 2.9f));
        if (isHung)
        {
            // The first point is given by P and not by Up, so the pole starts near the ground.
            // Through Up it would begin .9 above it.
            g.M.At("Turn").Wood(DarkWood)
                .Strand(.085f, .06f, P(.62f, .05f, -.2f), Up(.62f, 2.7f, -.2f), Up(.52f, 3.12f, -.2f), Up(.22f, 3.28f, -.1f), Up(0, 3.16f));
            g.M.Felt(Iron).Skirt(P(.62f, .08f, -.2f), .08f, .26f, .18f, .04f);
        }
        g.M.At("Paper").Felt(Plum).Skirt(Up(0, 2.86f), .07f, .32f, .22f, .03f).Skirt(Up(0, 1.62f), .06f, .24f, .30f, .03f);
        g.M.Yarn(Rope).Cone(Up(0, 2.9f), Up(0, 3.16f), .035f, .035f);
        g.M.Yarn(glow).Cone(Up(0, 1.56f), Up(0, 1.26f), .05f, .09f);
        // One loop builds both versions, and a light above zero marks the burning one. That test
        // decides the size, the disc and the ink, so a dark version must have exactly 0.
        foreach (var (node, color, light) in (ReadOnlySpan<(string, int, float)>)[("Dark", 0x8E86AC, 0), ("Lit", glow, 1.3f)])
        {
            // The burning paper is .02 larger all round: .54 becomes .56 in radius.
            var grow = light > 0 ? .02f : 0;
            var paper = g.M.At(node).Felt(color);
            foreach (var (y, r) in (ReadOnlySpan<(float, float)>)[(1.82f, .42f), (2.08f, .54f), (2.34f, .54f), (2.62f, .42f)])
                paper.Ball(Up(0, y), V(r + grow, .20f + grow, r + grow), .03f);
            paper.Lit(light);
            var disc = g.M.Felt(light > 0 ? 0xFFF8E0 : Plum).Ball(Up(0, 2.22f, .50f), V(.36f, .39f, .10f));
            if (light > 0)
                disc.Lit(1);
            var ink = light > 0 ? g.M.Felt(0xB83A2E) : g.M.Metal(Brass);
            // Points of the pen for the number, at a depth of .62 or .63, just before the disc,
            // whose front is at .50 + .10 = .60. Any number but 1 and 2 is drawn as a 3, without
            // an error, so a fourth lantern needs a case of its own.
            Vector3[] stroke = number switch
            {
                1 => [Up(-.11f, 2.36f, .62f), Up(.03f, 2.46f, .63f), Up(.03f, 1.99f, .63f)],
                2 => [Up(-.15f, 2.36f, .62f), Up(-.02f, 2.47f, .63f), Up(.13f, 2.38f, .62f), Up(.10f, 2.24f, .63f),
                    Up(-.15f, 2.00f, .62f), Up(.17f, 2.00f, .62f)],
                _ => [Up(-.14f, 2.44f, .62f), Up(.13f, 2.44f, .62f), Up(-.01f, 2.26f, .63f), Up(.14f, 2.15f, .62f),
                    Up(.05f, 1.99f, .62f), Up(-.15f, 2.02f, .62f)],
            };
            ink.Strand(.062f, .062f, stroke);
        }
        foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-.12f, 3.12f, .15f), (.10f, 3.40f, .20f), (-.06f, 3.74f, .14f)])
            g.M.At("Smoke").Yarn(0xC8C0D8).Ball(Up(x, y, .1f), r);
        g.Sheers.Add(new("Lit", () => Shape.Circle(0, 2, 62), glow, .55f, 75, new(-1.5f, -1.4f), new(1.5f, 1.5f)));
        // Each of the three moments hides Lit or Dark, or both papers would stand in each other.
        // Smoke is left out of the last one only, and so rises when the lantern has gone out.
        g.Moment("dark", new Change("Lit", P(0, 0, -.2f), Size: 0), new("Smoke", P(0, -.2f), Size: 0));
        g.Moment("lit", new Change("Dark", P(0, 0, -.2f), Size: 0), new("Smoke", P(0, -.2f), Size: 0), new("Paper", default, V(0, 0, 5)));
        g.Moment("out", new Change("Lit", P(0, 0, -.2f), Size: 0), new("Paper", default, V(0, 0, -7)));
    }

    /// <summary>Light that falls to the left and down, with a stitched hem.</summary>
    static void Beam(Gimmick g, string node, float length, float half)
    {
        // To the ground below, and as far as the lamp is high.
        Vector2 top = new(-length * 100, (half - 1.55f) * 100), low = new(-length * 100, -196);
        // Measures are hundredths from the node. A half of 1.55 puts the upper corner level with
        // the light, a smaller one lowers it. With length 1.2 and half 1.55 the far corners are
        // (-120, 0) and (-120, -196), and the fade is 60; it stops growing at 150, from length 3
        // on. The limits use the same length, so a longer beam is not cut off.
        g.Sheers.Add(new(node, () => Shape.Polygon(4, new(-14, 14), top, low, new(-14, -14)), 0xFFF3A8, .66f, 4, new(-length, -2.1f), new(.3f, .6f))
        {
            Fades = MathF.Min(150, length * 50),
            Seams = [(new(-30, 12), top), (new(-30, -22), low)],
        });
    }

    /// <summary>One piece of track; the next lies 9 units beside it.</summary>
    static void Track(Gimmick g)
    {
        // Twelve sleepers, .75 apart, from -4.125 to 4.125. The next piece begins at 9 - 4.125 =
        // 4.875, again .75 further, and the even number keeps the two colours alternating across
        // the joint.
        for (var i = 0; i < 12; i++)
            g.M.At("Turn").Wood(i % 2 == 0 ? 0x9A6444 : 0xA87050).Box(P(-4.125f + i * .75f, .07f, .1f), V(.20f, .08f, .60f), .04f);
        // Each rail reaches 4.5 to both sides and so meets that of the next piece exactly.
        foreach (var near in (ReadOnlySpan<float>)[.42f, -.3f])
            g.M.Metal(0xA0AAC4).Box(P(0, .20f, near), V(4.5f, .055f, .06f), .03f);
    }

    static void Sign(Gimmick g, Vector3 at, int color, int light, bool flame)
    {
        g.M.At("Turn").Felt(color).Ball(at, V(.36f, .36f, .09f));
        g.M.Felt(Cream).Ring(at, .35f, .05f, Turned(90, 0, 0));
        // Drop and flame share this body and are placed from the middle of the sign, so a sign can
        // be moved by its one point. For a flame the tip leans .05 aside and a second tongue is
        // added; for water the tip stays in the middle.
        var drop = g.M.Felt(light).Ball(at + V(0, -.07f, .10f), V(.14f, .13f, .05f))
            .Cone(at + V(0, .02f, .10f), at + V(flame ? .05f : 0, .22f, .10f), .09f, .02f, .04f);
        if (flame)
            drop.Cone(at + V(-.08f, -.04f, .10f), at + V(-.15f, .12f, .10f), .06f, .02f, .03f);
        // Lit comes after the branch, when the second tongue is already part of the solid.
        drop.Lit(.5f);
    }

    /// <summary>Three cells, the mark of all gimmicks of this moon.</summary>
    static void Badge(Gimmick g, string node, Vector3 at, float size)
    {
        // Two cells below and one above, all scaled by size. With .17 the lower ones are .0935 to
        // each side and .068 down, and one cell measures .105.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.55f, -.4f), (.55f, -.4f), (0, .55f)])
            Hexagon(g.M.At(node).Felt(0x4EB8B0), at + V(x * size, y * size, 0), size * .62f, .05f);
    }

    /// <summary>
    /// A hexagon out of three crossed boxes. One box covers two opposite sides: .87 is the distance
    /// from the middle to a side and .5 is half a side, for a corner distance of 1. Turned by 0, 60
    /// and 120 degrees, the three fill all six sides, so the two factors must keep their ratio.
    /// </summary>
    static void Hexagon(Solid solid, Vector3 at, float size, float depth)
    {
        for (var i = 0; i < 3; i++)
            solid.Box(at, V(size * .87f, size * .5f, depth), .03f, .01f, Lean(i * 60));
    }
}

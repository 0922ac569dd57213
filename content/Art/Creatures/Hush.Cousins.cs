/*
 * Models the stronger relatives of earlier Hush and the armour that some of them can wear. The
 * table cousins maps a model name to measures, a look and a function that adds shapes to bones;
 * two of these functions first run another creature's recipe and then build on top of it. ArmourOf
 * works differently: it makes a separate model on a given skeleton and returns a finished mesh, or
 * null where there is no armour. Its shapes are placed by the same coordinates as the bodies in
 * the table, so a body that changes its size needs its armour changed as well.
 */
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

// Stronger forms of the first isles' Hush, each with an additional ability.
internal static partial class Hush
{
    static readonly Dictionary<string, Kind> cousins = new()
    {
        ["P_SlipperySidler"] = new(2900, .6f, 1.5f, .4f, 2.75f, Manner.Tall, Look(0xFFF0A0, 0x4A3A6A, 8), c =>
        {
            var folds = c.Body(c.M.Metal(0xA088D8), .3f, 1.9f);
            for (var i = 0; i < 7; i++)
                folds.Cone(V(-.54f + i * .18f, 2.02f, -.04f), V(-.66f + i * .22f, .34f, i % 2 * .14f), .13f, .16f, .05f);
            c.Face(folds, V(0, 1.56f, -.62f), 1.25f, .85f);
            // lather over its mouth, and where it stands
            var foam = c.M.At("Hips").Felt(0xFFFFFF).Lit(.4f);
            // foam was given its glow before it had a shape, and both loops add to it. The sine
            // moves the bubbles up or down by at most .05, and odd ones are .04 taller, so the row
            // looks uneven but is the same at each build.
            for (var i = 0; i < 7; i++)
                foam.Ball(V(-.56f + i * .19f, 1.10f + Sin(i * 2.1f) * .05f, .20f), V(.15f, .13f + i % 2 * .04f, .13f), .04f);
            // Depth alternates by two and height runs by three (.15, .18, .21), so the pattern
            // repeats only after six heaps.
            for (var i = 0; i < 8; i++)
                foam.Ball(V(-.78f + i * .22f, .15f, .08f + i % 2 * .16f), V(.18f, .15f + i % 3 * .03f, .18f), .04f);
            c.M.At("Head").Wood(0xA8683A).Cone(V(-.92f, 2.22f, 0), V(.92f, 2.22f, 0), .075f, .075f).Ball(V(-.98f, 2.22f, 0), .15f)
                .Ball(V(.98f, 2.22f, 0), .15f);
            // The soap's underside is at 2.42 - .14 = 2.28 and the top of the rail at about 2.30,
            // so it rests there.
            c.M.Metal(0xF08AA8).Box(V(.34f, 2.42f, .02f), V(.30f, .14f, .20f), .10f, .02f, Turned(0, 12, -7));
            // The last bubble floats far below the others, but it also hangs on the hair tip and
            // moves with them.
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-.46f, 2.46f, .17f), (-.70f, 2.62f, .10f),
                (.78f, 2.60f, .13f), (.92f, 1.66f, .11f)])
                c.M.At("HairTip").Metal(0xE8FAFF).Ball(V(x, y, .06f), r).Lit(.6f);
            c.Patch(V(-.34f, .66f, .28f), .09f);
        }),
        ["P_PaintedBrickHeap"] = new(3200, .5f, 1.2f, .7f, 2.3f, Manner.Common, Look(0xFFF6C8, 0x3A2A5A, -10), c =>
        {
            foreach (var (x, y, wide, high, turn, color) in (ReadOnlySpan<(float, float, float, float, float, int)>)[(-.44f, .32f,
                .41f, .21f, -3, 0x4E9AD8),
                (.44f, .32f, .41f, .21f, 2, 0xF2C23A), (-.02f, .88f, .68f, .30f, -3, 0xE8563E), (.40f, 1.42f, .39f, .20f, 5, 0x4E9AD8),
                (-.42f, 1.43f, .39f, .20f, -6, 0xF2C23A)])
            {
                // Only the two upper bricks (1.42 and 1.43) go with the head; the large one at .88
                // stays with the hips, though it has the face. One value gives both turns, the
                // roll being .7 of it.
                var brick = c.M.At(y > 1.2f ? "Head" : "Hips").Metal(color)
                    .Box(V(x, y, 0), V(wide, high, .36f), .07f, .02f, Turned(0, turn, turn * .7f));
                // Height serves as the mark for the brick with the face: .30 against .20 and .21.
                // A second brick above .25 would get a face too, and with none above it there
                // would be no face.
                if (high > .25f)
                    c.Face(brick, V(x, y + .02f, -.26f), 1.35f, .84f);
            }
            // Mortar fills the joint: the lower bricks end at .53 and the large one begins at .58.
            // The next joint, from 1.18 to about 1.22, gets the strip at 1.20.
            c.M.At("Hips").Yarn(0xFFEFD8).Box(V(0, .56f, .02f), V(.74f, .06f, .38f), .055f).Ball(V(-.06f, .55f, .40f), V(.36f, .11f, .08f), .05f);
            c.M.At("Head").Yarn(0xFFEFD8).Box(V(0, 1.20f, 0), V(.70f, .045f, .35f), .04f);
            // Wears its tin as a hat, with the contents running down.
            c.M.At("HairTip").Metal(0xBCC6D8).Skirt(V(.06f, 1.86f, 0), .22f, .34f, .32f, .03f, Turned(0, 0, -9));
            // The paint has the tin's tilt of -9 degrees and is moved .03 to the side for being
            // .20 higher, so it stays level with the rim.
            var wet = c.M.Metal(0x6AC07A).Lit(.3f).Skirt(V(.09f, 2.06f, 0), .05f, .35f, .34f, .03f, Turned(0, 0, -9));
            // long is a keyword in C#, hence the underscore. The number is how far a drip has run:
            // .44 takes it from 2.02 down to 1.58.
            foreach (var (x, long_) in (ReadOnlySpan<(float, float)>)[(-.18f, .34f), (.04f, .22f), (.26f, .44f)])
                wet.Cone(V(x, 2.02f, .31f), V(x, 2.02f - long_, .35f), .075f, .09f, .03f);
            c.Feet(0x4A3A5A, .40f);
            c.Patch(V(.56f, .36f, .36f), .10f);
        }),
        ["P_PatchBag"] = new(3100, .5f, 1.1f, .6f, 2.1f, Manner.Round, Look(0xFFE89A, 0x5A3A3A, 8), c =>
        {
            var bag = c.Body(c.M.Yarn(0xC8A070), .25f, 1.3f).Ball(V(0, .74f, 0), V(.74f, .66f, .54f))
                .Cone(V(0, 1.26f, 0), V(.04f, 1.56f, 0), .36f, .26f, .12f);
            c.Face(bag, V(0, .96f, 0), 1.9f, 1.1f);
            // the largest pocket is before its mouth
            c.M.At("Hips").Felt(0x4E9AA8).Box(V(0, .46f, .50f), V(.32f, .20f, .07f), .05f, .03f, Turned(12, 0, 0));
            // The pocket leans by 12 degrees, which brings the front of its upper edge to about z
            // .61. The seam at .60 lies along that edge and must follow the lean.
            c.M.Felt(0xFFF1D6).Cone(V(-.28f, .62f, .60f), V(.28f, .62f, .60f), .035f, .035f);
            c.M.Metal(0xF6BE3E).Ball(V(0, .50f, .59f), V(.06f, .06f, .03f));
            foreach (var (x, y, z, turn, color) in (ReadOnlySpan<(float, float, float, float, int)>)[(-.56f, .62f, .34f, -58, 0xE86A5A),
                (.58f, .70f, .30f, 60, 0x8AB85A), (.44f, 1.16f, .24f, 46, 0xF0C04A)])
            {
                c.M.Felt(color).Box(V(x, y, z), V(.17f, .18f, .06f), .04f, .02f, Turned(0, turn, x * 16));
                // The stitch is pushed outwards from the patch, by 1.12 in x and 1.16 in z plus
                // .05, since the patch would otherwise cover it.
                c.M.Yarn(0xFFF1D6)
                    .Cone(V(x * 1.12f - .08f, y + .06f, z * 1.16f + .05f), V(x * 1.12f + .06f, y - .05f, z * 1.16f + .05f), .025f, .025f);
            }
            c.M.At("Head").Yarn(0xD8483E).Ring(V(.03f, 1.42f, 0), .30f, .075f, Turned(-4, 0, -5))
                .Strand(.05f, .035f, V(.22f, 1.42f, .24f), V(.40f, 1.30f, .36f), V(.46f, 1.10f, .42f));
            var frill = c.M.At("HairTip").Yarn(0xC8A070);
            // Nine tufts at steps of 40 degrees, around x .04, where the neck of the bag ends.
            // Every other one stands .06 higher.
            for (var i = 0; i < 9; i++)
                frill.Ball(V(.04f + Sin(i * Tau / 9) * .28f, 1.66f + i % 2 * .06f, Cos(i * Tau / 9) * .26f), V(.15f, .17f, .14f), .04f);
            // a needle, threaded
            c.M.Metal(0xD8E0F0).Cone(V(-.06f, 1.60f, .06f), V(-.44f, 2.12f, .06f), .045f, .02f);
            c.M.Yarn(0x4E9AA8).Strand(.03f, .025f, V(-.12f, 1.74f, .10f), V(-.46f, 1.62f, .20f), V(-.62f, 1.84f, .10f));
            c.Feet(0x8A5A3A, .30f);
            c.Patch(V(-.30f, .30f, .48f), .09f);
        }),
        // It has swallowed a winter, and the light that was there first.
        ["P_FrostLamp"] = new(3200, .9f, 1.8f, .5f, 3.0f, Manner.Tall, Look(0x9AD8FF, 0x3A4A78, 6), c =>
        {
            var post = c.M.At("Hips").Metal(0x4A5A86).Skirt(V(0, .16f, 0), .15f, .46f, .26f, .05f)
                .Cone(V(0, .26f, 0), V(0, 1.22f, 0), .13f, .10f, .03f);
            // post is the stand from the line above, so the knob and the crossbar get its bone and
            // its metal.
            post.Ring(V(0, .52f, 0), .13f, .06f).Cone(V(-.34f, 1.12f, 0), V(.34f, 1.12f, 0), .05f, .05f);
            c.M.Metal(0x4A5A86).Skirt(V(0, 1.30f, 0), .09f, .26f, .42f, .03f);
            var snow = c.M.At("Head").Felt(0xF2FAFF).Skirt(V(0, 1.80f, 0), .44f, .40f, .58f, .10f).Lit(.5f);
            c.Face(snow, V(0, 1.88f, 0), 1.7f, 1.1f);
            // Two loops over the sides give the four corners. The bars lean outwards, from .32 at
            // the bottom to .45 at the top, as the lantern widens.
            foreach (var x in Creature.Sides)
                foreach (var z in Creature.Sides)
                    c.M.Metal(0x4A5A86).Cone(V(x * .32f, 1.36f, z * .32f), V(x * .45f, 2.26f, z * .45f), .045f, .045f);
            c.M.Metal(0x5A6A98).Skirt(V(0, 2.40f, 0), .14f, .72f, .26f, .04f).Ball(V(0, 2.60f, 0), V(.16f, .14f, .16f));
            c.M.At("HairTip").Felt(0xFFFFFF).Ball(V(-.12f, 2.62f, .04f), V(.44f, .13f, .38f), .05f)
                .Ball(V(.26f, 2.52f, .10f), V(.28f, .11f, .26f), .05f).Lit(.4f);
            // The second number is the length of the icicle: .34 lets it hang from 2.30 to 1.96.
            // The head must be named again, because the snow on the roof belongs to the hair tip.
            foreach (var (x, high) in (ReadOnlySpan<(float, float)>)[(-.58f, .30f), (-.34f, .20f), (.40f, .34f), (.62f, .22f)])
                c.M.At("Head").Metal(0xD8F4FF).Cone(V(x, 2.30f, .30f), V(x, 2.30f - high, .32f), .07f, .012f).Lit(.5f);
            // The scarf is frozen in the wind.
            c.M.At("Hips").Yarn(0xE0586A).Ring(V(0, 1.42f, .02f), .44f, .12f, Turned(-5, 0, 3))
                .Strand(.12f, .10f, V(.30f, 1.38f, .30f), V(.72f, 1.30f, .34f), V(1.02f, 1.44f, .30f));
            c.M.Yarn(0xFFF1D6).Ball(V(1.08f, 1.46f, .30f), V(.07f, .13f, .11f));
            c.M.Felt(0xFFFFFF).Ball(V(-.20f, .08f, .12f), V(.56f, .12f, .42f), .05f).Lit(.3f);
            c.Patch(V(0, .84f, .14f), .10f);
        }),
        // It has read up on everything that can happen to a sock.
        ["P_QuickwittedSockling"] = new(2800, .5f, 1.3f, .4f, 2.2f, Manner.Small, Look(0xFFF0A8, 0x6A2A4A, -8), c =>
        {
            var sock = c.Body(c.M.Yarn(0xD87A9A), .3f, 1.5f).Cone(V(-.10f, .30f, 0), V(-.12f, 1.34f, 0), .38f, .40f)
                .Ball(V(.16f, 1.50f, .10f), V(.62f, .40f, .46f), .22f);
            c.Face(sock, V(.14f, 1.52f, .05f), 1.8f, 1.2f);
            // Heel and toe cover the two ends of the foot, which reaches from -.46 to .78. The
            // sock stands upside down, with its opening on the ground.
            c.M.At("Head").Felt(0x5A8AC8).Ball(V(.72f, 1.46f, .12f), V(.22f, .32f, .38f)).Ball(V(-.42f, 1.66f, -.02f), V(.20f, .24f, .30f));
            c.M.At("Hips").Yarn(0xFFF1D6).Ring(V(-.10f, .24f, 0), .40f, .14f);
            // The stripes are at .52, .68 and .84. Their radius of .375 almost equals that of the
            // leg, so the thickness of .05 is what shows.
            for (var i = 0; i < 3; i++)
                c.M.Felt(i == 1 ? 0xFFF1D6 : 0x5A8AC8).Ring(V(-.11f, .52f + i * .16f, 0), .375f, .05f);
            // wire, bent by itself
            foreach (var x in Creature.Sides)
                c.M.At("Head").Metal(0xF6BE3E).Ring(V(.14f + x * .22f, 1.56f, .60f), .185f, .032f, Turned(90, x * 14, 0));
            // The inner edges of the two lenses are at about .10 and .18, and the bridge spans
            // just that gap. It stays on the head, the bone named in the loop.
            c.M.Metal(0xF6BE3E).Cone(V(.10f, 1.58f, .63f), V(.18f, 1.58f, .63f), .03f, .03f);
            // its scarf is a bookmark
            c.M.At("Hips").Felt(0xF0B84A).Ring(V(-.06f, 1.16f, .04f), .42f, .085f, Turned(-6, 0, 4))
                .Box(V(.18f, .92f, .46f), V(.10f, .24f, .03f), .02f, .02f, Turned(-6, 0, 7));
            c.M.At("HairTip").Felt(0x4A3A6A).Box(V(.10f, 1.96f, .04f), V(.50f, .035f, .38f), .02f, .02f, Turned(0, 28, -6))
                .Skirt(V(.10f, 1.88f, .04f), .08f, .28f, .25f, .03f);
            // The tassel starts on the middle of the board, passes its edge and hangs down. It
            // shares the hair tip with the hat.
            c.M.Yarn(0xF0B84A).Strand(.03f, .025f, V(.10f, 2.0f, .04f), V(.52f, 1.96f, .30f), V(.58f, 1.72f, .34f))
                .Cone(V(.58f, 1.74f, .34f), V(.59f, 1.56f, .34f), .04f, .07f);
            c.Feet(0x6A2A4A, .20f, .9f);
            c.Patch(V(-.34f, .98f, .30f), .085f);
        }),
        // Biscuits were in it, and before that a tailor.
        ["P_TinWaistcoat"] = new(2800, .5f, 1.0f, .6f, 1.9f, Manner.Broad, Look(0xFFD88A, 0x3A4460, -8), c =>
        {
            var tin = c.Body(c.M.Metal(0x56668C), .3f, 1.4f).Box(V(0, .92f, 0), V(.62f, .56f, .42f), .09f);
            c.Face(tin, V(0, 1.14f, -.32f), 1.25f, .80f);
            // The lid is .69 by .49 from its middle and the tin .62 by .42, so it stands over by
            // .07 all round.
            c.M.At("Head").Metal(0x44507A).Box(V(.02f, 1.54f, 0), V(.69f, .09f, .49f), .06f, .02f, Turned(0, 0, -3));
            c.M.Metal(0xF6BE3E).Ball(V(.03f, 1.68f, 0), V(.13f, .10f, .13f));
            // The waistcoat is painted on.
            foreach (var x in Creature.Sides)
            {
                // The cloth is centred on the tin's own surface, z .42, so only .035 of it shows.
                // The side strips reach x .645, just past the wall at .62.
                c.M.At("Hips").Felt(0xF2B84A).Box(V(x * .33f, .66f, .42f), V(.27f, .28f, .035f), .02f, .02f)
                    .Box(V(x * .60f, .74f, 0), V(.045f, .34f, .40f), .03f);
                c.M.Felt(0xC8742E).Box(V(x * .22f, .82f, .46f), V(.055f, .19f, .03f), .02f, .02f, Turned(0, 0, x * 24));
                c.M.At(x < 0 ? "ArmL" : "ArmR").Metal(0x44507A)
                    .Strand(.075f, .065f, V(x * .64f, .98f, 0), V(x * .92f, .78f, .06f), V(x * .88f, .50f, .16f)).Ball(V(x * .87f, .44f, .18f), .12f);
            }
            for (var i = 0; i < 3; i++)
                c.M.At("Hips").Metal(0xF6BE3E).Ball(V(.02f, .80f - i * .16f, .47f), V(.05f, .05f, .03f));
            c.M.Yarn(0xE0586A).Box(V(0, .97f, .44f), V(.20f, .085f, .06f), .05f, .03f)
                .Ball(V(-.20f, .98f, .47f), V(.16f, .11f, .05f), .02f, Turned(0, 0, 12))
                .Ball(V(.20f, .98f, .47f), V(.16f, .11f, .05f), .02f, Turned(0, 0, -12));
            // The legs are built by hand on the foot bones, where other creatures call Feet, so
            // leg and shoe move as one.
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "FootL" : "FootR").Metal(0x5A6480).Cone(V(x * .30f, .40f, 0), V(x * .30f, .12f, .02f), .09f, .09f)
                    .Ball(V(x * .30f, .09f, .10f), V(.15f, .09f, .20f));
            c.Patch(V(-.40f, .50f, .46f), .08f);
        }),
        ["P_FlatIron"] = new(2700, .5f, 1.0f, .6f, 1.9f, Manner.Broad, Look(0xFFC86A, 0x2E3450, -8), c =>
        {
            var iron = c.Body(c.M.Metal(0x8A94B0), .25f, 1.2f).Box(V(0, .66f, 0), V(.70f, .42f, .44f), .18f, .02f);
            c.Face(iron, V(0, .80f, -.26f), 1.45f, .86f);
            c.M.At("Hips").Metal(0xC8D2E4).Box(V(0, .22f, .02f), V(.84f, .10f, .54f), .07f, .02f);
            foreach (var x in Creature.Sides)
                c.M.At("Head").Metal(0x5A6480).Strand(.07f, .07f, V(x * .44f, 1.02f, 0), V(x * .48f, 1.28f, 0), V(x * .40f, 1.50f, 0));
            // The posts end at 1.50, inside the grip, which is at 1.54 and .13 thick. It names no
            // bone and stays on the head with them.
            c.M.Wood(0xC0683A).Cone(V(-.52f, 1.54f, 0), V(.52f, 1.54f, 0), .13f, .13f).Ball(V(-.54f, 1.54f, 0), .15f).Ball(V(.54f, 1.54f, 0), .15f);
            // a pot holder, tied on like a bib
            c.M.At("Hips").Felt(0xE8604E).Box(V(.02f, .46f, .47f), V(.24f, .15f, .04f), .04f, .02f, Turned(0, 0, 5));
            // The strings start by the upper corners of the cloth, x -.22 and .26, and end on the
            // iron's sides at .70.
            c.M.Yarn(0xFFF1D6).Strand(.025f, .025f, V(-.21f, .60f, .48f), V(-.50f, .68f, .42f), V(-.70f, .72f, .10f))
                .Strand(.025f, .025f, V(.25f, .62f, .48f), V(.50f, .68f, .42f), V(.70f, .72f, .10f));
            c.Patch(V(.44f, .42f, .46f), .08f);
        }),
        // So old that a second button has grown over the first.
        ["P_OldThickcap"] = new(2400, .35f, .75f, .4f, 1.5f, Manner.Common, Look(0xC8F0E8, 0x5A6A8A, 0), c =>
        {
            // The older creature is built first and what follows is laid over it. Its recipe may
            // leave any bone chosen, so the next line names one at once.
            Recipe("P_Buttoncap").Make(c);
            c.M.At("Head").Metal(0x3E5A96).Skirt(V(0, 1.32f, .06f), .12f, .56f, .50f, .06f, Turned(27, 0, 0));
            // These two rely on the head being chosen just above, although they sit as low as .62
            // and .50.
            foreach (var x in Creature.Sides)
                c.M.Yarn(0xF4F0E8).Cone(V(x * .08f, .62f, .40f), V(x * .40f, .50f, .40f), .08f, .03f);
            // Part 3 goes with the hips here, and not with the head as in the boss table.
            c.Part(3, "Hips", V(-.30f, .55f, .20f));
        }),
        // Whatever lay about is in its bag, and it gives nothing up before it falls.
        ["P_Pocketful"] = new(2600, .35f, .8f, .5f, 1.6f, Manner.Common, Look(0xF0E88A, 0x4A6A3A, -4), c =>
        {
            // Again the whole older creature comes first; the bag is then hung behind it, at z
            // -.86.
            Recipe("P_Mossling").Make(c);
            c.M.At("Hips").Felt(0xE0A03A).Ball(V(0, .86f, -.86f), V(.66f, .70f, .56f)).Cone(V(0, 1.42f, -.84f), V(0, 1.86f, -.92f), .13f, .28f);
            // At this height the neck of the bag is about .16 wide, so a ring of .18 lies snugly
            // around it. Moved up, it would sink into the opening, which widens to .28.
            c.M.Yarn(0x8A3A5A).Ring(V(0, 1.52f, -.86f), .18f, .07f);
            foreach (var x in Creature.Sides)
                c.M.Metal(0xFFD040).Ball(V(x * .16f, 1.92f, -.90f), V(.16f, .16f, .06f));
        }),
        ["P_PracticeBag"] = new(2600, .7f, 1.4f, .5f, 2.6f, Manner.Tall with { Loose = 1.5f }, Look(0xFFE8A0, 0x6A4A3A, 4), c =>
        {
            var sack = c.Body(c.M.Yarn(0xE0C090), .4f, 1.7f).Ball(V(0, .86f, 0), V(.50f, .60f, .46f))
                .Cone(V(0, .90f, 0), V(0, 1.62f, 0), .48f, .34f, .10f);
            c.Face(sack, V(0, 1.20f, 0), 1.9f, 1.2f);
            c.M.At("Hips").Felt(0xE8604E).Ring(V(0, .62f, 0), .49f, .05f).Ring(V(0, .46f, 0), .44f, .045f);
            // its painted mouth has been stitched over
            c.M.Felt(0x5A8AC0).Box(V(0, .86f, .46f), V(.25f, .11f, .05f), .04f, .03f, Turned(-4, 0, -5));
            // Only the place is mirrored by x and not the .04, so both stitches slant the same
            // way.
            foreach (var x in Creature.Sides)
                c.M.Yarn(0xFFF1D6).Cone(V(x * .22f - .04f, .93f, .52f), V(x * .22f + .04f, .79f, .52f), .024f, .024f);
            c.M.At("Head").Yarn(0xB87A4A).Ring(V(0, 1.64f, 0), .30f, .075f);
            foreach (var i in (ReadOnlySpan<int>)[0, 1, 2, 3, 4, 5])
                c.M.Yarn(0xE0C090).Ball(V(Sin(i * Tau / 6) * .24f, 1.80f, Cos(i * Tau / 6) * .24f), V(.15f, .17f, .14f), .05f);
            c.M.At("HairTip").Yarn(0xB87A4A).Strand(.05f, .05f, V(0, 1.70f, 0), V(0, 2.10f, 0), V(.02f, 2.48f, 0));
            // Stood upright, the ring begins at 2.58 - .10 = 2.48, exactly where the rope ends.
            c.M.Metal(0xF6BE3E).Ring(V(.02f, 2.58f, 0), .10f, .035f, Turned(90, 0, 0));
            c.Patch(V(.26f, .72f, .42f), .09f);
        }, Air: .2f),
    };

    /// <summary>Armour for battles in which attributes count.</summary>
    public static ModelMesh? ArmourOf(string model, Skeleton skeleton)
    {
        // The armour gets a model of its own on the skeleton passed in, so it can be shown or left
        // out without building the body again.
        Model m = new(skeleton, 700);
        switch (model)
        {
            case "P_PaintedBrickHeap":
                // a dyer's apron, so that nothing drips on the paint
                m.At("Hips").Felt(0xFFF6E4).Box(V(0, .36f, .44f), V(.52f, .22f, .04f), .04f, .02f, Turned(-6, 0, 0));
                // The spots name no bone and stay on the hips with the apron. They lie at z .50,
                // before its front at about .48.
                foreach (var (x, color) in (ReadOnlySpan<(float, int)>)[(-.28f, 0xE8563E), (.02f, 0x4E9AD8), (.30f, 0x6AC07A)])
                    m.Metal(color).Ball(V(x, .36f, .50f), V(.11f, .09f, .03f)).Lit(.2f);
                return m.Build();
            case "P_TinWaistcoat":
                // the lid of a dye pot on its head, and another before it
                m.At("HairTip").Metal(0xF6BE3E).Skirt(V(.02f, 1.72f, 0), .08f, .60f, .44f, .03f).Ball(V(.02f, 1.86f, 0), V(.12f, .10f, .12f));
                foreach (var x in Creature.Sides)
                    m.At("Hips").Metal(0xF6BE3E).Ball(V(x * .70f, 1.22f, 0), V(.26f, .20f, .34f), .02f);
                return m.Build();
            default:
                // A name without armour, and also a null name, ends here. The caller has to expect
                // null; names must match exactly, capitals included.
                return null;
        }
    }
}

/*
 * Holds ten creatures in a table from id to Kind, each with a function that models it through c
 * once it is called. Such a function builds a solid for c.Face and adds limbs, ornaments and a
 * patch. Positions are mostly literal coordinates, so parts that touch, such as a stripe and the
 * sweet under it, depend on each other's numbers and must be changed together. Parts made without
 * At rely on the bone named before them, so the order of the lines matters. Hexagon is a helper
 * for the comb's cell and its lid.
 */
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>The Hush of the Honeycomb Moon, of its orchard, and of the isles' drawers.</summary>
internal static partial class Hush
{
    static readonly Dictionary<string, Kind> sticky = new()
    {
        // A cell that walked away from its comb, with the lid still on its mouth.
        ["P_Combling"] = new(2300, .4f, .8f, .5f, 1.75f, Manner.Common, Look(0xFFF0A0, 0x8A4A1E, 4), c =>
        {
            // The cell reaches .38 forward; the lid below, at z = .40 with a depth of .07, stands
            // out of it to .47.
            var cell = Hexagon(c.M.At("Hips").Felt(0xF2A438), V(0, .84f, 0), .64f, .38f, .07f);
            c.Face(cell, V(0, .98f, -.22f), 1.7f, 1.0f);
            Hexagon(c.M.Felt(0xFFD45E), V(0, .58f, .40f), .30f, .07f, .05f);
            c.M.Felt(0xFFE89A).Strand(.10f, .07f, V(-.42f, 1.34f, .20f), V(-.40f, 1.14f, .44f), V(-.42f, .98f, .46f)).Ball(V(-.42f, .94f, .46f), .09f)
                .Strand(.09f, .06f, V(.30f, 1.42f, .20f), V(.34f, 1.26f, .42f)).Ball(V(.34f, 1.22f, .43f), .08f)
                .Ball(V(0, 1.42f, .02f), V(.46f, .09f, .34f), .08f).Lit(.25f);
            foreach (var x in Creature.Sides)
            {
                c.M.At("HairTip").Yarn(0x6A3A2A).Strand(.04f, .03f, V(x * .16f, 1.44f, 0), V(x * .26f, 1.66f, .06f), V(x * .42f, 1.72f, .10f));
                c.M.Felt(0xE0603E).Ball(V(x * .46f, 1.72f, .11f), .075f);
            }
            c.Feet(0x8A4A2A, .26f);
            c.Patch(V(.42f, .52f, .38f), .09f);
        }),
        ["P_Waxguard"] = new(2600, .5f, 1.4f, .55f, 2.55f, Manner.Tall, Look(0xFFE07A, 0x9A6A3A, -12), c =>
        {
            var candle = c.Body(c.M.Felt(0xF8E6B4), .3f, 1.7f).Skirt(V(0, 1.02f, 0), .82f, .52f, .44f, .10f);
            c.Face(candle, V(0, 1.52f, 0), 1.9f, 1.2f);
            for (var i = 0; i < 7; i++)
            {
                // Drips of wax, .9 radians apart, so that seven go nearly once around: the last
                // stands at 5.4 of 6.28. i % 3 is taken first and gives three lengths, with lower
                // ends at 1.76, 1.60 and 1.44 before they begin again.
                float a = i * .9f, x = Sin(a), z = Cos(a), low = 1.46f - i % 3 * .16f;
                c.M.At("Head").Felt(0xFFF4D0).Cone(V(x * .40f, 1.86f, z * .40f), V(x * .47f, low + .30f, z * .47f), .10f, .08f, .06f);
            }
            c.M.At("Head").Felt(0xFFF4D0).Skirt(V(0, 1.86f, 0), .08f, .47f, .42f, .07f);
            c.M.At("HairTip").Yarn(0x5A3A3A).Strand(.05f, .045f, V(0, 1.90f, 0), V(.02f, 2.14f, 0), V(.10f, 2.24f, 0));
            c.M.Felt(0x8A8098).Ball(V(.12f, 2.34f, 0), V(.08f, .11f, .08f), .04f).Ball(V(.20f, 2.48f, 0), .06f);
            // a seal for a shield
            var seal = V(-.40f, .78f, .52f);
            // The shield's three parts are all placed from seal, so they move together. The disc
            // is .07 thick to either side of its middle; the ring at .08 and the star at .10
            // therefore stand out in front.
            c.M.At("ArmL").Felt(0xC83A3E).Skirt(seal, .07f, .40f, .44f, .06f, Turned(84, 0, 8));
            c.M.Felt(0xE05A52).Ring(seal + V(0, 0, .08f), .29f, .05f, Turned(84, 0, 8));
            c.M.Felt(0xE05A52).Star(seal + V(0, 0, .10f), .16f);
            c.M.At("Hips").Metal(0xE8B040).Skirt(V(0, .22f, 0), .07f, .70f, .62f, .05f);
            c.M.Metal(0xE8B040).Ring(V(.78f, .30f, .06f), .15f, .05f, Turned(90, 0, 0));
            c.Feet(0x7A4A2A, .28f);
            c.Patch(V(.34f, .70f, .42f), .10f);
        }),
        ["P_StickyHumbug"] = new(2300, .4f, .7f, .5f, 1.75f, Manner.Round, Look(0xFFF0C0, 0x4A2A4A, -6), c =>
        {
            // The second ball is cut away and leaves a bite in the upper corner, where x is
            // positive; c.Face gets the sweet with the bite already out.
            var sweet = c.M.At("Hips").Metal(0xFFC8CE).Ball(V(0, .70f, 0), V(.72f, .56f, .55f))
                .Ball(V(.92f, 1.22f, .05f), V(.52f, .46f, .60f), .07f).Cut();
            c.Face(sweet, V(-.12f, .76f, 0), 1.9f, 1.1f);
            // The radii follow the sweet's own roundness: at x = -.22 it is .56 times the root of
            // 1 - (.22 / .72)², about .53, and at -.54 about .37. Resize the ball alone and the
            // stripes sink in or float.
            foreach (var (x, r) in (ReadOnlySpan<(float, float)>)[(-.22f, .535f), (-.54f, .375f), (.16f, .525f)])
                c.M.Metal(0xB03A5E).Ring(V(x, .70f, 0), r, .064f, Turned(0, 0, 90));
            var syrup = c.M.Metal(0xFF8A9E).Ball(V(.42f, .92f, .10f), V(.26f, .18f, .36f), .08f);
            foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(.30f, .46f, .52f), (.56f, .34f, .34f), (.08f, .58f, .55f)])
                syrup.Cone(V(x, .86f, z * .8f), V(x + .04f, y, z), .08f, .085f, .06f);
            syrup.Lit(.3f);
            c.M.At("HairTip").Wood(0xE8C890).Cone(V(-.16f, 1.16f, 0), V(-.34f, 1.72f, -.04f), .055f, .055f);
            c.Feet(0x7A3A5E, .26f);
            c.Patch(V(-.50f, .50f, .42f), .09f);
        }),
        // Each paper that comes off cuts the fingers.
        ["P_WrappedHumbug"] = new(2500, .4f, .7f, .5f, 1.55f, Manner.Round, Look(0xFFF0C0, 0x2A4A4A, 10), c =>
        {
            var paper = c.M.At("Hips").Felt(0x4EB89A).Ball(V(0, .72f, 0), V(.70f, .56f, .54f));
            c.Face(paper, V(0, .80f, 0), 1.9f, 1.1f);
            foreach (var x in Creature.Sides)
            {
                for (var i = 0; i < 5; i++)
                {
                    // Five folds fan out from one point, at -.84 to .84 radians. The outermost end
                    // at y = .35 and 1.09 and are a little shorter, reaching 1.00 to the side
                    // instead of 1.08. Every second fold ends .12 further forward, so neighbours
                    // of different colour don't share one plane.
                    var a = (i - 2) * .42f;
                    c.M.At(x < 0 ? "WingL" : "WingR").Felt(i % 2 == 0 ? 0x4EB89A : 0xF6E08A)
                        .Cone(V(x * .62f, .72f, 0), V(x * (1.08f - Abs(a) * .10f), .72f + Sin(a) * .50f, i % 2 * .12f), .07f, .13f, .03f);
                }
                c.M.Yarn(0xE0503E).Ring(V(x * .68f, .72f, 0), .12f, .06f, Turned(0, 0, 90));
            }
            foreach (var (x, r) in (ReadOnlySpan<(float, float)>)[(-.30f, .50f), (.30f, .50f)])
                c.M.At("Hips").Felt(0xF6E08A).Ring(V(x, .72f, 0), r, .055f, Turned(0, 0, 90));
            c.M.Felt(0xF6E08A).Box(V(0, .42f, .47f), V(.34f, .11f, .04f), .03f, .02f, Turned(18, 0, 3));
            c.Feet(0x2A5A5A, .26f);
            c.Patch(V(.44f, .46f, .40f), .09f);
        }),
        // So sour that it has drawn itself together. A slice of its sister is its ruff, and keeps its mouth shut.
        ["P_Sourling"] = new(2500, .45f, .95f, .45f, 1.85f, Manner.Common, Look(0xFFF8B0, 0x3E7A3A, 14), c =>
        {
            var lime = c.Body(c.M.Felt(0x8CC23E), .25f, 1.2f).Ball(V(0, .84f, 0), V(.47f, .60f, .45f))
                .Cone(V(0, 1.32f, 0), V(.03f, 1.56f, 0), .17f, .08f, .10f);
            c.Face(lime, V(0, 1.08f, 0), 1.9f, 1.2f);
            // The slice, its rind, the pulp and the patch all use this one place and tilt; change
            // them here and not part by part.
            var (neck, lean) = (V(0, .68f, .05f), Turned(25, 0, -6));
            c.M.At("Hips").Felt(0xFFFBE0).Skirt(neck, .055f, .80f, .80f, .04f, lean);
            c.M.Felt(0x4E9440).Ring(neck, .82f, .075f, lean);
            // Eight segments, .785 radians or 45 degrees apart. Each offset is worked out for a
            // flat slice and then tilted with lean; .065 puts the segment's middle just above the
            // slice, whose half thickness is .055.
            var pulp = c.M.Felt(0xD4E85A);
            for (var i = 0; i < 8; i++)
                pulp.Ball(neck + Vector3.Transform(V(Sin(i * .785f) * .61f, .065f, Cos(i * .785f) * .61f), lean), V(.19f, .05f, .15f),
                    .01f, Turned(0, i * 45, 0));
            c.M.At("HairTip").Wood(0x8A6A44).Cone(V(.03f, 1.52f, 0), V(.08f, 1.74f, 0), .045f, .05f);
            c.M.Felt(0x3E8A54).Ball(V(.32f, 1.66f, 0), V(.26f, .10f, .05f), .02f, Turned(0, 0, 16));
            c.Feet(0x3E7A4A, .24f);
            c.Patch(neck + Vector3.Transform(V(.10f, .12f, .62f), lean), .10f);
        }),
        // Where it is always noon, a lamp has nothing to do. This one has grown wings of leaves and looks for the night.
        ["P_LampMoth"] = new(2300, .70f, 1.0f, .36f, 2.1f, Manner.Small, Look(0xFFF0A0, 0x4A3A7A, 8), c =>
        {
            var glass = c.M.At("Hips").Felt(0x8A74C0).Ball(V(0, .86f, 0), V(.42f, .46f, .40f));
            c.Face(glass, V(0, .92f, 0), 2.1f, 1.3f);
            c.M.At("Hips").Metal(0xE8B04A).Skirt(V(0, .42f, 0), .06f, .24f, .32f, .05f).Skirt(V(0, 1.30f, 0), .06f, .34f, .20f, .05f)
                .Ring(V(0, 1.52f, 0), .13f, .04f, Turned(90, 0, 0));
            foreach (var x in Creature.Sides)
            {
                var s = x < 0 ? "L" : "R";
                c.M.At("Wing" + s).Felt(0x6AB88A).Ball(V(x * .78f, 1.20f, -.18f), V(.46f, .22f, .05f), .04f, Turned(0, 0, x * 32))
                    .Ball(V(x * .74f, .66f, -.18f), V(.40f, .18f, .05f), .04f, Turned(0, 0, x * -24));
                // The ribs lie along the wings. From (.38, .96) to (1.14, 1.43) the slope is about
                // 32 degrees, and the lower one falls by about 24, the same angles as the turns
                // above. Turn a wing and its rib has to be worked out again.
                c.M.Felt(0x3E8A6A).Cone(V(x * .38f, .96f, -.12f), V(x * 1.14f, 1.43f, -.13f), .035f, .025f)
                    .Cone(V(x * .38f, .82f, -.12f), V(x * 1.06f, .52f, -.13f), .035f, .025f);
                c.M.At("HairTip").Yarn(0x4A3A5E).Strand(.035f, .025f, V(x * .10f, 1.34f, .08f), V(x * .26f, 1.66f, .12f), V(x * .44f, 1.78f, .14f));
                c.M.Felt(0xFFE08A).Ball(V(x * .46f, 1.82f, .14f), .07f).Lit(1.1f);
            }
            c.Patch(V(-.16f, .62f, .38f), .085f);
        }),
        // It hung from the ceiling with all its hair and has let go. Now everything is upside down, it says.
        ["P_Rootling"] = new(2400, .4f, .8f, .5f, 1.75f, Manner.Common, Look(0xFFF0B0, 0x5A2A4A, -6), c =>
        {
            var beet = c.Body(c.M.Felt(0xC0507A), .25f, 1.2f).Ball(V(0, .70f, 0), V(.56f, .48f, .52f))
                .Cone(V(0, 1.04f, 0), V(.05f, 1.44f, 0), .26f, .07f, .12f);
            c.Face(beet, V(0, .80f, 0), 2.2f, 1.3f);
            c.M.At("Hips").Felt(0xE8A0B4).Ring(V(0, 1.06f, 0), .30f, .035f, Turned(4, 0, -5)).Ring(V(.02f, 1.24f, 0), .19f, .03f, Turned(-4, 0, 5));
            // Five roots spring from one point just inside the tip of the cone and fan out to x =
            // -.48 and .48. The odd ones end higher, at 1.86 against 1.70, so the tuft is uneven.
            var hair = c.M.At("HairTip").Yarn(0xF0D0B0);
            for (var i = 0; i < 5; i++)
                hair.Strand(.045f, .02f, V(.04f, 1.38f, 0), V((i - 2) * .15f, 1.60f + i % 2 * .08f, .04f),
                    V((i - 2) * .24f, 1.70f + i % 2 * .16f, .10f));
            // Its former crown, worn as a collar.
            for (var i = 0; i < 7; i++)
                c.M.At("Hips").Felt(i % 2 == 0 ? 0x5EA05A : 0x86BE62)
                    .Ball(V(Sin(i * .9f) * .52f, .30f, Cos(i * .9f) * .50f), V(.17f, .06f, .13f), .02f, Turned(20, i * 51, 0));
            c.Feet(0x4E7A4A, .24f);
            c.Patch(V(.24f, .54f, .46f), .09f);
        }),
        // Peeled in one piece, long ago. The fruit is gone; the peel has kept its shape, and a grudge.
        ["P_OldRind"] = new(3400, .45f, 1.1f, .5f, 1.9f, Manner.Round, Look(0xFFF0A0, 0x8A4E2A, -12), c =>
        {
            var pith = c.Body(c.M.Felt(0xFFEBC4), .2f, 1.3f).Ball(V(0, .80f, -.02f), V(.50f, .66f, .46f));
            c.Face(pith, V(0, 1.06f, 0), 2.0f, 1.2f);
            // once around and once more, with a gap to look out of
            var peel = c.M.At("Hips").Felt(0xD8822E);
            // The tilt changes sign from ring to ring, so the three read as one wound strip. The
            // top one ends near .81 and the cap begins near 1.33, which leaves the pith bare
            // around the face at 1.06.
            foreach (var (y, wide, tilt) in (ReadOnlySpan<(float, float, float)>)[(.20f, .44f, 7), (.43f, .53f, -6), (.68f, .53f, 7)])
                peel.Ring(V(0, y, 0), wide, .125f, Turned(tilt, 0, tilt));
            c.M.At("Head").Felt(0xC06A2A).Skirt(V(0, 1.42f, -.03f), .09f, .50f, .30f, .07f, Turned(-6, 0, 5))
                .Ball(V(.02f, 1.54f, -.03f), V(.27f, .13f, .26f), .08f);
            c.M.At("HairTip").Felt(0x6A8A4A).Star(V(.03f, 1.70f, -.02f), .15f);
            // its beard is where the knife began
            Vector3[] curl = [.. Enumerable.Range(0, 13).Select(i => V(Sin(i * .8f) * (.05f + i * .014f), .84f - i * .055f, .60f + i * .012f))];
            // The curl drops from .84 to .18 in thirteen points, while its sideways swing widens
            // from .05 to about .22 and it drifts forward from .60 to .74. The strand thins along
            // it.
            c.M.At("Head").Felt(0xF2B25E).Strand(.15f, .045f, curl);
            foreach (var x in Creature.Sides)
                c.M.At("Head").Felt(0xF2B25E)
                    .Strand(.085f, .03f, V(x * .05f, .88f, .56f), V(x * .20f, .84f, .57f), V(x * .33f, .82f, .54f), V(x * .45f, .87f, .49f));
            c.M.At("ArmR").Wood(0x8A4E34).Cone(V(.82f, .06f, .20f), V(.74f, 1.16f, .12f), .055f, .06f)
                .Strand(.06f, .05f, V(.74f, 1.14f, .12f), V(.70f, 1.34f, .12f), V(.88f, 1.36f, .12f), V(.92f, 1.24f, .12f));
            c.Feet(0x8A4E34, .26f);
            c.ThinPatch(V(-.46f, .56f, .36f), .10f);
        }),
        ["P_QueensEcho"] = new(3600, 1.1f, 2.3f, .9f, 3.9f, Manner.Boss, Look(0xFFF0A0, 0x7A3E5A, -12), c =>
        {
            var gown = c.Body(c.M.Felt(0xF2A838), .3f, 2.3f).Skirt(V(0, .86f, 0), 1.30f, 1.26f, .62f, .16f);
            for (var i = 0; i < 3; i++)
                c.M.At("Hips").Yarn(i == 1 ? 0xFFE08A : 0x6A3A34).Ring(V(0, .30f + i * .40f, 0), 1.20f - i * .20f, .085f);
            var head = c.M.At("Head").Felt(0xFFD878).Ball(V(0, 2.26f, 0), V(.74f, .62f, .66f));
            c.Face(head, V(0, 2.24f, 0), 1.9f, 1.1f);
            c.M.Yarn(0xFFF6E0).Ring(V(0, 1.66f, 0), .56f, .20f).Ring(V(0, 1.80f, 0), .48f, .12f);
            // Her crown is a piece of comb, and the candles in it are out.
            for (var i = 0; i < 6; i++)
            {
                // Six prongs, 60 degrees apart, on an oval of .44 by .40, as the head is wider
                // than it is deep. Each leans out by a factor of 1.16 and its candle sits at 1.2:
                // the front one goes from z = .40 to .46, with the candle at .48.
                float a = i * PI / 3, x = Sin(a) * .44f, z = Cos(a) * .40f;
                c.M.At("HairTip").Metal(0xF6BE3E).Cone(V(x, 2.72f, z), V(x * 1.16f, 3.12f, z * 1.16f), .13f, .10f, .03f);
                c.M.Felt(0xFFF1D6).Ball(V(x * 1.2f, 3.22f, z * 1.2f), .09f);
            }
            c.M.Metal(0xF6BE3E).Ring(V(0, 2.76f, 0), .46f, .09f);
            foreach (var x in Creature.Sides)
            {
                var side = x < 0 ? "L" : "R";
                c.M.At("Wing" + side).Felt(0xD8F0FF).Ball(V(x * 1.34f, 2.10f, -.46f), V(.72f, .34f, .06f), .04f, Turned(0, x * 14, x * 32))
                    .Ball(V(x * 1.26f, 1.44f, -.42f), V(.54f, .25f, .06f), .04f, Turned(0, x * 14, x * -8)).Lit(.3f);
                c.M.At("Arm" + side).Felt(0x6A3A34).Strand(.16f, .12f, V(x * .70f, 1.62f, .10f), V(x * 1.20f, 1.36f, .40f), V(x * 1.30f, .92f, .70f));
                c.M.Yarn(0xFFF6E0).Ball(V(x * 1.32f, .84f, .74f), .19f);
                c.M.At("HairTip").Yarn(0x6A3A34).Strand(.05f, .04f, V(x * .20f, 2.78f, .20f), V(x * .40f, 3.30f, .34f), V(x * .74f, 3.46f, .36f));
                c.M.Felt(0xE0603E).Ball(V(x * .80f, 3.46f, .36f), .12f);
            }
            // a bell for a sceptre, without its tongue
            c.M.At("HandR").Wood(0xB8743E).Cone(V(1.34f, .30f, .82f), V(1.34f, 1.60f, .72f), .07f, .06f);
            // The bell begins at 1.58, just below the staff's top at 1.60, so the two join. Staff,
            // bell and hand are each placed by plain numbers and must be moved together.
            c.M.Metal(0xFFC83E).Skirt(V(1.34f, 1.84f, .70f), .26f, .34f, .16f, .08f).Ball(V(1.34f, 2.02f, .70f), .09f);
            c.ThinPatch(V(-.40f, .92f, .98f), .18f);
        }),
        ["P_RingOfNotes"] = new(2600, .5f, 1.3f, .55f, 2.35f, Manner.Tall, Look(0xFFE07A, 0x5A4A5A, -10), c =>
        {
            var roll = c.Body(c.M.Felt(0xF6ECD2), .3f, 1.7f).Skirt(V(0, 1.12f, 0), .86f, .50f, .54f, .05f);
            c.Face(roll, V(0, 1.50f, 0), 1.9f, 1.1f);
            // its last sheet has come loose
            c.M.At("HairTip").Felt(0xFFF8E6).Box(V(.46f, 1.98f, .30f), V(.30f, .04f, .24f), .03f, .06f, Turned(0, 12, 12))
                .Box(V(.84f, 2.16f, .28f), V(.18f, .04f, .22f), .03f, .06f, Turned(0, 12, 44));
            // The roll's top is at 1.12 + .86 = 1.98, so these rings lie on it and look like the
            // edges of wound paper.
            c.M.Felt(0xB8A88A).Ring(V(0, 1.98f, 0), .40f, .05f).Ring(V(0, 1.98f, 0), .24f, .05f);
            c.M.At("Hips").Felt(0xD8483E).Ring(V(0, 1.12f, 0), .52f, .07f);
            c.M.Felt(0xD8483E).Ball(V(-.08f, 1.12f, .56f), V(.13f, .10f, .07f)).Ball(V(.14f, 1.16f, .56f), V(.13f, .10f, .07f));
            // Four lines of writing. Even ones are centred at -.05 with a half width of .16, odd
            // ones at 0 with .11, so they all end at x = .11 and every second one starts further
            // in.
            for (var i = 0; i < 4; i++)
                c.M.Felt(0x8A88A8).Box(V(i % 2 * .05f - .05f, .86f - i * .12f, .50f), V(.16f - i % 2 * .05f, .024f, .03f), .02f);
            c.M.Felt(0xD8483E).Ring(V(.26f, .60f, .44f), .10f, .03f, Turned(90, 0, 0));
            c.Feet(0x5A4A6A, .28f);
            c.Patch(V(-.38f, .60f, .32f), .10f);
        }),
    };

    /// <summary>
    /// Lays three boxes crosswise to make a six-sided block, with size measured from the middle to
    /// a corner. The distance to a flat side is .87 of that (the cosine of 30 degrees) and half a
    /// side is .5: for .64 a box reaches about .56 by .32 from its middle. It adds to the solid
    /// passed in and returns that same one, so that the caller can go on with it.
    /// </summary>
    static Modelling.Solid Hexagon(Modelling.Solid solid, Vector3 at, float size, float depth, float round)
    {
        for (var i = 0; i < 3; i++)
            solid.Box(at, V(size * .87f, size * .5f, depth), round, .02f, Turned(0, 0, i * 60));
        return solid;
    }
}

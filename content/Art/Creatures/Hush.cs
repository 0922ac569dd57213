/*
 * Keeps the simplest recipes of the Hush and finds any recipe by the name of its bundle. Of asks
 * Recipe, which tries the class's dictionaries one after the other, and then returns a copy with
 * the strike that belongs to that name. Others, Tricky and Visiting list the same recipes in
 * groups, but without that strike. A recipe's delegate models the creature on a Creature: it picks
 * a node, starts a solid in some material, adds shapes, and sets face, feet and patch. Wool stands
 * apart, as a field outside the dictionaries.
 */
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>
/// The Hush: soft objects that muffle sounds. Each has its mouth covered by its own material, pale lidded eyes, and a patch that glows with the sound
/// it has swallowed.
/// </summary>
internal static partial class Hush
{
    /// <summary>
    /// Recipe looks here first, so a name in this list wins over the same name elsewhere. In the
    /// delegates +z is the front, y is up from the ground, and a piece without an At belongs to the
    /// node named last.
    /// </summary>
    static readonly Dictionary<string, Kind> small = new()
    {
        // A ball of wool that has pulled its wings up like a collar.
        ["P_Mothling"] = new(1800, .75f, 1.0f, .45f, 1.85f, Manner.Common, Look(0xFFE88A, 0x5A6E8E, 6), c =>
        {
            var body = c.M.At("Hips").Yarn(0x8FA6C0).Ball(V(0, .85f, 0), V(.56f, .54f, .52f));
            c.Face(body, V(0, .95f, 0));
            foreach (var x in Creature.Sides)
            {
                // The letter must agree with the sign of x, or a wing would hang on the node of
                // the other side.
                var s = x < 0 ? "L" : "R";
                // Two lobes a side. The upper one tilts by x * 38 and the lower one by -x * 28, so
                // they spread apart like an open wing, and the factor x mirrors that on the other
                // side.
                c.M.At("Wing" + s).Felt(0xF2C692).Ball(V(x * .82f, 1.02f, -.10f), V(.50f, .34f, .05f), .05f, Turned(0, x * 20, x * 38))
                    .Ball(V(x * .66f, .58f, -.06f), V(.32f, .24f, .05f), .05f, Turned(0, x * 20, -x * 28));
                c.M.Felt(0xD8788A).Ball(V(x * .96f, 1.12f, -.06f), V(.16f, .15f, .055f), .02f, Turned(0, x * 20, 0))
                    .Ball(V(x * .70f, .56f, -.02f), V(.10f, .09f, .055f), .02f, Turned(0, x * 20, 0));
                var feather = c.M.At("HairTip").Felt(0x5A6E8E).Strand(.035f, .02f, V(x * .16f, 1.32f, .1f),
                    V(x * .34f, 1.62f, .12f), V(x * .62f, 1.78f, .12f));
                // Four barbs along the feeler. The first leans inwards, from x .28 to .22; as the
                // upper end moves on by .11 and the lower by only .09, the last stands upright,
                // with both ends at .55.
                for (var i = 0; i < 4; i++)
                    feather.Cone(V(x * (.28f + i * .09f), 1.52f + i * .065f, .12f), V(x * (.22f + i * .11f), 1.70f + i * .055f, .12f), .025f, .02f);
            }
            c.M.At("Hips").Yarn(0xF7EBD8).Ring(V(0, .62f, .04f), .43f, .15f, Turned(-8, 0, 0));  // the collar over its mouth
            c.Patch(V(.16f, .45f, .42f), .10f);
        }),
        // Moss that got up and left; a leaf keeps it quiet.
        ["P_Mossling"] = new(1800, .35f, .8f, .5f, 1.6f, Manner.Common, Look(0xF0E88A, 0x4A6A3A, -4), c =>
        {
            // The two humps are added to the body's own solid, so they are part of what Face is
            // given.
            var body = c.Body(c.M.Yarn(0x7A9A4A), .2f, .9f).Ball(V(0, .52f, 0), V(.66f, .50f, .58f))
                .Ball(V(-.34f, .86f, -.05f), V(.30f, .26f, .3f), .12f).Ball(V(.26f, .94f, -.05f), V(.36f, .30f, .34f), .12f);
            c.Face(body, V(0, .66f, 0), 1.8f, 1.4f);
            c.M.At("Head").Felt(0x3E8A54).Ball(V(.05f, .34f, .56f), V(.40f, .20f, .08f), .03f, Turned(-14, 0, -10))
                .Cone(V(-.32f, .42f, .54f), V(-.50f, .55f, .46f), .04f, .025f);
            c.M.Felt(0x7FC05A).Cone(V(-.26f, .40f, .63f), V(.36f, .27f, .62f), .022f, .012f);
            // Each pair is where a stem is heading. For .05, 1.52 the stem runs from .04, .95
            // through .05, 1.42 to .15, 1.52, and its ball sits at .19. The .10 and .14 are not
            // mirrored, so the tips all nod the same way.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.30f, 1.30f), (.05f, 1.52f), (.34f, 1.40f)])
            {
                c.M.At("HairTip").Felt(0xA8C85A).Strand(.03f, .022f, V(x * .8f, .95f, 0), V(x, y - .1f, 0), V(x + .10f, y, 0));
                c.M.Felt(0xD85A4A).Ball(V(x + .14f, y, 0), .075f);
            }
            c.Feet(0x8A6A4A, .30f, 1.1f);
            c.Patch(V(-.50f, .46f, .32f));
        }),
        // A coat button that found a stalk.
        ["P_Buttoncap"] = new(1600, .35f, .75f, .4f, 1.5f, Manner.Common, Look(0xC8F0E8, 0x5A6A8A, 0), c =>
        {
            var stalk = c.Body(c.M.Felt(0xEADCC8), .2f, .8f).Skirt(V(0, .44f, 0), .40f, .40f, .31f, .14f);
            c.Face(stalk, V(0, .50f, 0), 2.1f, 1.2f);
            // scarf to the nose
            c.M.At("Hips").Yarn(0xC4506A).Ring(V(0, .25f, 0), .37f, .12f)
                .Box(V(.30f, .04f, .32f), V(.10f, .20f, .05f), .04f, .05f, Turned(-20, 0, 10));
            // The second, smaller disc is cut out of the first and leaves a raised rim around a
            // sunken middle. Both are turned by 27 degrees; with different angles the hollow would
            // be deeper on one side.
            var cap = c.M.At("Head").Metal(0x4E7FB8).Skirt(V(0, 1.12f, -.04f), .11f, .74f, .70f, .07f, Turned(27, 0, 0))
                .Skirt(V(0, 1.21f, .01f), .09f, .50f, .50f, .03f, Turned(27, 0, 0)).Cut();
            // The four holes follow the tilt of the cap: at z -.17 the middle is 1.225 high, at z
            // .17 only 1.055. Half a height of .3 is more than enough to go through. Cut comes
            // after each one, as it takes away the shape just added.
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.17f, -.17f), (.17f, -.17f), (-.17f, .17f), (.17f, .17f)])
                cap.Skirt(V(x, 1.14f - z * .5f, z), .3f, .075f, .075f, .01f, Turned(27, 0, 0)).Cut();
            // The thread runs crosswise from the back holes to the front ones, falling from 1.29
            // to 1.12 with the cap's slope so that it stays on top of it.
            c.M.Yarn(0xF7E3B0).Cone(V(-.17f, 1.29f, -.15f), V(.17f, 1.12f, .20f), .04f, .04f)
                .Cone(V(.17f, 1.29f, -.15f), V(-.17f, 1.12f, .20f), .04f, .04f);
            c.Feet(0xC8B49A, .20f);
            c.Patch(V(-.30f, .55f, .20f), .08f);
        }),
        // Half a fruit wrapped in its own peel.
        ["P_Pithling"] = new(1700, .4f, .8f, .5f, 1.7f, Manner.Common, Look(0xFFE87A, 0x8A4A3A, 10), c =>
        {
            // The fruit is a solid of its own, so the opening cut into the peel below leaves it
            // whole.
            var fruit = c.M.At("Hips").Felt(0xFFC65A).Ball(V(0, .68f, 0), V(.56f, .56f, .54f));
            c.Face(fruit, V(0, .82f, 0), 2.0f, 1.3f);
            // the peel as a coat
            c.M.Felt(0xE8703A).Ball(V(0, .62f, -.02f), V(.66f, .62f, .62f)).Ball(V(0, 1.18f, .45f), V(.62f, .56f, .62f), .04f).Cut();
            c.M.Felt(0xFFF0D0).Ring(V(0, .70f, .06f), .60f, .045f, Turned(40, 0, 0));
            // a curl of peel
            c.M.At("HairTip").Felt(0xE8703A).Strand(.10f, .04f, V(-.30f, 1.10f, -.25f), V(-.55f, 1.40f, -.3f),
                V(-.42f, 1.68f, -.25f), V(-.16f, 1.66f, -.2f));
            c.M.Felt(0x5AA04A).Ball(V(.28f, 1.28f, -.1f), V(.24f, .10f, .05f), .02f, Turned(0, 0, 30));
            c.Feet(0xA8502E, .24f);
            c.Patch(V(.30f, .34f, .52f), .09f);
        }),
        // Reeds tied up tight; something looks out between them.
        ["P_Reedling"] = new(1900, .5f, 1.5f, .3f, 2.35f, Manner.Common, Look(0xA8F0E0, 0x2F5A5A, 8), c =>
        {
            var bundle = c.Body(c.M.Yarn(0x5FA88A), .3f, 1.5f).Skirt(V(0, .80f, 0), .74f, .38f, .30f, .10f);
            c.Face(bundle, V(0, 1.12f, 0), 2.2f, 1.2f);
            // Each pair is an angle in radians and a height. The angles are about 1.25 apart, a
            // fifth of a turn, with small differences so that the reeds look picked by hand.
            foreach (var (a, h) in (ReadOnlySpan<(float, float)>)[(0f, 2.35f), (1.3f, 2.05f), (2.5f, 2.25f), (3.8f, 2.0f), (5.0f, 2.2f)])
            {
                float x = Sin(a), z = Cos(a);
                // The stem ends at h - .3 and the head begins at h - .32, so they overlap by .02
                // whatever the height. For 2.35 the stem reaches 2.05 and the head runs from 2.03
                // to 2.35.
                c.M.At("HairTip").Felt(0x4E9A6A).Cone(V(x * .16f, 1.4f, z * .16f), V(x * .40f, h - .3f, z * .30f), .045f, .035f);
                c.M.Felt(0x8A4E34).Cone(V(x * .38f, h - .32f, z * .28f), V(x * .44f, h, z * .32f), .095f, .085f);
            }
            foreach (var x in Creature.Sides)
                c.M.At("Wing" + (x < 0 ? "L" : "R")).Felt(0x7FC08A).Strand(.10f, .02f, V(x * .28f, .55f, .05f),
                    V(x * .62f, .85f, .12f), V(x * .86f, .60f, .18f));
            c.M.At("Hips").Yarn(0xE8C87A).Ring(V(0, .80f, 0), .385f, .085f).Ring(V(0, .66f, 0), .40f, .075f).Ball(V(.1f, .72f, .44f), .12f)
                .Cone(V(.1f, .7f, .46f), V(.22f, .45f, .46f), .04f, .05f);
            c.Feet(0x3E7A6A, .18f);
            c.Patch(V(-.12f, .36f, .36f), .09f);
        }),
        ["P_Siltback"] = new(2000, .4f, .6f, .7f, 1.6f, Manner.Common, Look(0x8AE8FF, 0x3A5A78, -8), c =>
        {
            var head = c.M.At("Head").Felt(0x8AB0B8).Ball(V(0, .42f, .60f), V(.36f, .30f, .30f));
            c.Face(head, V(0, .46f, .60f), 2.0f, 1.6f);
            // The box takes away what lies below .26, which gives the round back a flat underside.
            // The hump is chained after the Cut and is only added, not removed.
            c.M.At("Hips").Yarn(0x6A7A9A).Ball(V(0, .62f, -.12f), V(.92f, .56f, .80f)).Box(V(0, 0, 0), V(2, .26f, 2), .02f, .06f).Cut()
                .Ball(V(-.35f, 1.0f, -.2f), V(.36f, .26f, .34f), .15f);
            c.M.Felt(0xB8D8C8).Ring(V(0, .34f, -.12f), .84f, .085f);
            c.M.At("Head").Yarn(0xD8A85A).Ring(V(0, .22f, .66f), .25f, .10f, Turned(24, 0, 0));  // wet scarf
            // silt that has dried on its back, with a sunken signpost: both come off
            c.Part(1, "Hips", V(0, .95f, -.15f));
            c.M.At("Parts1").Yarn(0xA8835A).Ball(V(0, .80f, -.16f), V(.74f, .50f, .64f)).Ball(V(-.35f, 1.12f, -.2f), V(.32f, .20f, .30f), .15f);
            c.M.Wood(0xA8683A).Cone(V(.30f, .9f, -.2f), V(.42f, 1.62f, -.25f), .055f, .05f)
                .Box(V(.42f, 1.42f, -.18f), V(.34f, .14f, .045f), .03f, .02f, Turned(0, 0, -8));
            c.M.Felt(0xF08A5A).Star(V(-.52f, 1.06f, .28f), .17f);
            // Four feet, but only the front pair has nodes of its own. The hind pair hangs on Hips
            // and moves with the body.
            foreach (var x in Creature.Sides)
            {
                c.M.At("Foot" + (x < 0 ? "L" : "R")).Felt(0x8AB0B8).Ball(V(x * .62f, .13f, .34f), V(.17f, .13f, .22f));
                c.M.At("Hips").Felt(0x8AB0B8).Ball(V(x * .62f, .12f, -.42f), V(.16f, .12f, .20f));
            }
            c.Patch(V(.52f, .62f, .52f), .10f);
        }),
        // An oven glove that kept the heat for itself.
        ["P_Emberling"] = new(1600, .4f, .9f, .4f, 1.85f, Manner.Common, Look(0xFFD24A, 0x7A2A2A, 14), c =>
        {
            // The second cone is the thumb. It is on one side only, so it is not built from Sides.
            var glove = c.Body(c.M.Felt(0xC8484A), .3f, 1.2f).Cone(V(0, .42f, 0), V(0, .98f, 0), .40f, .47f, .05f)
                .Cone(V(.34f, .52f, 0), V(.66f, .92f, 0), .17f, .17f, .08f);
            c.Face(glove, V(0, .90f, 0), 2.0f, 1.5f);
            c.M.At("Hips").Yarn(0xF7E3C0).Ring(V(0, .20f, 0), .36f, .13f);
            c.M.Felt(0x5A3040).Box(V(0, .50f, .42f), V(.26f, .13f, .06f), .05f, .03f, Turned(-8, 0, 0));  // a patch over its mouth
            // Two crossed stitches, each made of two strokes between .44 and .56 and centred on x
            // -.12 and .12. They lie at z .49 because the patch beneath ends at .42 + .06 = .48.
            c.M.Felt(0xF7E3C0).Cone(V(-.16f, .56f, .49f), V(-.08f, .44f, .49f), .02f, .02f)
                .Cone(V(-.08f, .56f, .49f), V(-.16f, .44f, .49f), .02f, .02f).Cone(V(.16f, .56f, .49f), V(.08f, .44f, .49f), .02f, .02f)
                .Cone(V(.08f, .56f, .49f), V(.16f, .44f, .49f), .02f, .02f);
            c.M.At("HairTip").Felt(0xFF8A2E).Cone(V(-.12f, 1.42f, 0), V(-.16f, 1.72f, 0), .10f, .02f)
                .Cone(V(.12f, 1.44f, 0), V(.14f, 1.84f, 0), .12f, .02f).Lit(1.2f);
            c.M.At("Head").Yarn(0xF7E3C0).Ring(V(-.46f, .95f, -.05f), .11f, .035f, Turned(90, 0, 0));  // the loop it hung by
            c.Feet(0x7A2A3A, .20f);
            // The glow sits on the thumb, not on the palm. If the thumb is moved, this has to
            // follow.
            c.Patch(V(.58f, .86f, .16f), .075f);
        }),
        // A bell stuffed with rags.
        ["P_Claybell"] = new(1800, .5f, .9f, .5f, 1.75f, Manner.Common, Look(0xF0E0FF, 0x6A3A3A, -6), c =>
        {
            // The bell runs from .82 - .52 = .30 up to 1.34, and the flat ball rounds off its top.
            // The lower ring at .40 and the rags that hang out at .30 are placed by that lower
            // edge.
            var bell = c.M.At("Hips").Felt(0xC87A52).Skirt(V(0, .82f, 0), .52f, .62f, .34f, .12f).Ball(V(0, 1.24f, 0), V(.34f, .20f, .34f), .10f);
            c.Face(bell, V(0, .90f, 0), 1.9f, 1.3f);
            c.M.Felt(0x8A4A3A).Ring(V(0, .40f, 0), .61f, .075f).Ring(V(0, 1.20f, 0), .345f, .035f);
            c.M.Felt(0x8A4A3A).Ring(V(0, 1.56f, 0), .12f, .05f, Turned(90, 0, 0));
            // rags
            c.M.Yarn(0x8A7AB8).Ball(V(0, .30f, .05f), V(.52f, .22f, .50f)).Cone(V(.34f, .26f, .36f), V(.62f, .10f, .52f), .13f, .10f)
                .Cone(V(-.36f, .24f, .30f), V(-.60f, .08f, .40f), .12f, .09f);
            c.M.Yarn(0x8A7AB8).Ball(V(0, .58f, .56f), V(.30f, .12f, .10f));
            // a crack
            c.M.Felt(0x5A2A30).Cone(V(.30f, 1.22f, .24f), V(.36f, 1.02f, .36f), .018f, .022f)
                .Cone(V(.36f, 1.02f, .36f), V(.26f, .90f, .46f), .022f, .018f).Cone(V(.26f, .90f, .46f), V(.38f, .72f, .46f), .018f, .01f);
            c.Feet(0x5A3A4A, .26f);
            c.Patch(V(-.44f, .62f, .40f), .10f);
        }),

        ["P_Knotling"] = new(1800, .35f, .85f, .5f, 1.7f, Manner.Round, Look(0xF0E88A, 0x7A5A3A, 4), c =>
        {
            var coil = c.Body(c.M.Yarn(0xE2BE86), .2f, 1.0f).Ball(V(0, .66f, 0), V(.56f, .54f, .52f));
            c.Face(coil, V(0, .80f, 0), 2.0f, 1.3f);
            // The two coils lean opposite ways, by 3 and by about -7 degrees, so that they look
            // wound by hand and not stacked.
            c.M.At("Hips").Yarn(0xC08A50).Ring(V(0, .18f, 0), .46f, .13f, Turned(3, 0, 3)).Ring(V(0, .42f, .02f), .50f, .13f, Turned(-7, 0, -6));
            c.M.At("HairTip").Yarn(0xC08A50).Strand(.10f, .08f, V(.12f, 1.12f, -.1f), V(.42f, 1.36f, -.1f), V(.20f, 1.56f, -.05f))
                .Ring(V(-.06f, 1.50f, -.05f), .20f, .07f, Turned(90, 0, 0));
            c.M.Felt(0xC4486A).Ring(V(.36f, 1.30f, -.1f), .10f, .045f, Turned(60, 0, 40));
            c.Feet(0x8A6240, .28f);
            c.Patch(V(.34f, .56f, .44f), .09f);
        }),
        // A jam jar that holds its breath. The others lick their wounds at it.
        ["P_Lidling"] = new(1800, .4f, .9f, .45f, 1.6f, Manner.Common, Look(0xFFE89A, 0x8A3A4A, -2), c =>
        {
            var jar = c.Body(c.M.Felt(0xE0586A), .25f, 1.1f).Skirt(V(0, .64f, 0), .46f, .50f, .46f, .16f);
            c.Face(jar, V(0, .78f, 0), 2.0f, 1.2f);
            c.M.At("Hips").Metal(0xD8F0E8).Ring(V(0, .20f, 0), .46f, .06f);
            // a label over its mouth
            c.M.Felt(0xFFF1D6).Box(V(0, .40f, .48f), V(.27f, .12f, .05f), .04f, .03f, Turned(-3, 0, 4));
            // A cloth over the lid: it hangs down to .99, where it flares to .62, and is drawn in
            // to .46 at 1.25. The ball above fills its top.
            c.M.At("Head").Felt(0xFFF1D6).Skirt(V(0, 1.12f, 0), .13f, .62f, .46f, .05f).Ball(V(0, 1.26f, 0), V(.46f, .15f, .46f), .06f);
            // The string and its bow are one solid. At 1.14 the cloth is about .53 wide, and the
            // string reaches .50 + .055, so it just shows. The loops of the bow sit further out
            // and tilt by 24 degrees either way.
            c.M.Yarn(0x4E8AB8).Ring(V(0, 1.14f, 0), .50f, .055f).Ball(V(.16f, 1.10f, .54f), V(.13f, .07f, .05f), .02f, Turned(0, 0, 24))
                .Ball(V(-.10f, 1.10f, .55f), V(.13f, .07f, .05f), .02f, Turned(0, 0, -24));
            c.M.At("HairTip").Felt(0xC8324A).Ball(V(.05f, 1.45f, 0), V(.12f, .12f, .12f));
            c.Feet(0x8A3A4A, .24f);
            c.Patch(V(-.40f, .46f, .30f), .09f);
        }),
        ["P_Sootwing"] = new(1800, 2.25f, 2.45f, .45f, 3.2f, Manner.Small, Look(0xFFB04A, 0x3E3048, 14), c =>
        {
            // Modelled where it flies: the middle of the ball is at 2.30, the scarf's end hangs at
            // 1.64, and it gets no feet. Its pieces are given at that height, so lowering it means
            // lowering them all.
            var soot = c.M.At("Hips").Yarn(0x62526E).Ball(V(0, 2.30f, 0), V(.52f, .48f, .48f)).Ball(V(-.30f, 2.62f, -.08f), V(.26f, .22f, .26f), .12f)
                .Ball(V(.24f, 2.70f, -.08f), V(.30f, .26f, .28f), .12f);
            c.Face(soot, V(0, 2.38f, 0), 2.0f, 1.4f);
            c.M.Yarn(0xD8603A).Ring(V(0, 2.02f, .04f), .38f, .12f, Turned(-8, 0, 0)).Cone(V(-.2f, 1.98f, .34f), V(-.30f, 1.64f, .40f), .09f, .11f);
            foreach (var x in Creature.Sides)
                // bellows
                c.M.At("Wing" + (x < 0 ? "L" : "R")).Felt(0x9A5A42)
                    .Ball(V(x * .84f, 2.46f, -.12f), V(.46f, .30f, .05f), .05f, Turned(0, x * 20, x * 30))
                    .Cone(V(x * .44f, 2.34f, -.10f), V(x * 1.22f, 2.72f, -.16f), .05f, .04f)
                    .Cone(V(x * .44f, 2.26f, -.10f), V(x * 1.26f, 2.36f, -.16f), .05f, .04f);
            c.M.At("HairTip").Felt(0xFF8A2E).Cone(V(0, 2.88f, 0), V(.06f, 3.18f, 0), .09f, .02f).Lit(1.2f);
            c.Patch(V(.16f, 1.96f, .44f), .09f);
        }, Air: 1.7f),

        // A stump of candle that dreams of the flame it swallowed. Its wings are burnt paper.
        ["P_Wickmoth"] = new(1800, .70f, 1.0f, .34f, 2.1f, Manner.Small, Look(0xFFB45A, 0xB8A08A, 8), c =>
        {
            var wax = c.M.At("Hips").Felt(0xF2DFBE).Skirt(V(0, .86f, 0), .48f, .36f, .33f, .12f);
            // Six drips of wax. Steps of 1.05 radians are about 60 degrees, so they go once
            // around, and the start at .5 leaves the front free between two of them. Their ends
            // cycle through .98, .88 and .78, so that neighbours differ in length.
            for (var i = 0; i < 6; i++)
                wax.Cone(V(Sin(i * 1.05f + .5f) * .31f, 1.22f, Cos(i * 1.05f + .5f) * .31f), V(Sin(i * 1.05f + .5f) * .36f, .98f - i % 3 * .10f,
                    Cos(i * 1.05f + .5f) * .36f), .07f, .065f);
            c.Face(wax, V(0, .98f, 0), 2.1f, 1.3f);
            foreach (var x in Creature.Sides)
            {
                var s = x < 0 ? "L" : "R";
                // Three ribs spread from x .36 to tips at three heights, and the thin ball behind
                // them is the paper in between.
                c.M.At("Wing" + s).Felt(0x6A4A5E).Cone(V(x * .36f, 1.10f, -.14f), V(x * 1.08f, 1.48f, -.22f), .10f, .05f, .10f)
                    .Cone(V(x * .36f, .90f, -.14f), V(x * 1.16f, .92f, -.22f), .10f, .05f, .12f)
                    .Cone(V(x * .36f, .72f, -.14f), V(x * .90f, .38f, -.20f), .10f, .05f, .12f)
                    .Ball(V(x * .62f, .94f, -.17f), V(.34f, .36f, .045f), .10f, Turned(0, x * 16, 0));
                // The embers sit on the tips of the three ribs above, within .01 of their ends. A
                // rib that is moved leaves its ember hanging in the air.
                c.M.Felt(0xF08A3C).Ball(V(x * 1.08f, 1.49f, -.20f), V(.08f, .08f, .06f)).Ball(V(x * 1.17f, .92f, -.20f), V(.08f, .08f, .06f))
                    .Ball(V(x * .91f, .37f, -.18f), V(.08f, .08f, .06f)).Lit(.9f);
                c.M.At("HairTip").Yarn(0x3E2E3E).Strand(.035f, .025f, V(x * .06f, 1.34f, .04f), V(x * .16f, 1.66f, .08f), V(x * .36f, 1.86f, .10f));
                // A spark just beyond the feeler's end at .36, 1.86, near enough to overlap it.
                c.M.Felt(0xFF9A3A).Ball(V(x * .38f, 1.90f, .10f), .055f).Lit(1.2f);
            }
            c.M.At("Hips").Yarn(0xA8506A).Ring(V(0, .60f, .02f), .36f, .13f, Turned(-6, 0, 0))
                .Cone(V(.2f, .55f, .34f), V(.28f, .22f, .42f), .09f, .11f);
            c.Patch(V(-.15f, .50f, .46f), .085f);
        }),
    };

    /// <summary>Those that have no tricks, and bosses.</summary>
    public static IEnumerable<KeyValuePair<string, Kind>> Others => small.Concat(bosses);

    /// <summary>
    /// Builds a new dictionary each time it is read, so keep the result when looking up more than
    /// once. A name that two of the sources share makes it throw an ArgumentException.
    /// </summary>
    public static IReadOnlyDictionary<string, Kind> Tricky => new Dictionary<string, Kind>([.. tricky, .. sticky, .. beyond]);

    /// <summary>Of the planets, and behind the last waves.</summary>
    static readonly Dictionary<string, Kind> beyond = new([.. Latecomers, .. Below, .. Yarn, .. Quarry, .. Burrow, .. Tides]);

    /// <summary>
    /// Like Tricky, it is put together anew on each read and throws on a name that occurs twice. A
    /// dictionary added here must be added to Recipe too, or its names would be listed but not
    /// found by Of.
    /// </summary>
    public static IReadOnlyDictionary<string, Kind> Visiting =>
        new Dictionary<string, Kind>([.. visiting, .. quilted, .. followers, .. lodgers, .. cellars, .. cousins, .. sought]);

    /// <param name="model">The name of its bundle.</param>
    public static Kind Of(string model)
    {
        // Throws a KeyNotFoundException when no dictionary has the name.
        var kind = Recipe(model);
        // Both uses of with make copies, so the stored recipe and its Manner stay as they are.
        // That matters because many kinds start from the same Manner, such as Manner.Common, and a
        // strike set on a shared one would reach them all.
        return kind with { Manner = kind.Manner with { Strike = StrikeOf(model) } };
    }

    /// <summary>
    /// The first dictionary that has the name decides. A miss gives null and passes on to the next,
    /// so P_Mothling is found at once, while those of the Long Yarn are reached through beyond. The
    /// last step uses the indexer on purpose of the chain: with nothing left to try, it throws
    /// instead of returning null.
    /// </summary>
    static Kind Recipe(string model) => small.GetValueOrDefault(model)
        ?? tricky.GetValueOrDefault(model) ?? sticky.GetValueOrDefault(model) ?? visiting.GetValueOrDefault(model) ?? quilted.GetValueOrDefault(
            model) ?? followers.GetValueOrDefault(model)
                ?? lodgers.GetValueOrDefault(model) ?? cellars.GetValueOrDefault(model) ?? cousins.GetValueOrDefault(model) ?? sought.GetValueOrDefault(model) ?? beyond.GetValueOrDefault(model) ?? bosses[model];

    /// <summary>A ball of wool, of which only the eyes and the end of a scarf are visible.</summary>
    public static readonly Kind Wool = new(1500, .72f, .72f, .4f, 1.5f, Manner.Round, Look(0xE8F0F8, 0x4A5A8E, 4), c =>
    {
        // Middle and radius are both .72 and .70, so the ball hovers .02 above the ground. It gets
        // neither feet nor a patch.
        var ball = c.M.At("Hips").Yarn(0x5A86C8).Ball(V(0, .72f, 0), V(.70f, .70f, .70f));
        c.Face(ball, V(0, .80f, 0), 2, 1.2f);
        // Four threads around the ball's own middle, told apart by their tilt: 28 also leans
        // sideways by 19.6 degrees, and 100 by 70. With .68 + .05 they reach .73 and so stand .03
        // out of the ball, enough to be seen.
        foreach (var (tilt, color) in (ReadOnlySpan<(float, int)>)[(28, 0x8AB4E8), (-36, 0x3E64A8), (74, 0x8AB4E8), (100, 0x3E64A8)])
            c.M.Yarn(color).Ring(V(0, .72f, 0), .68f, .05f, Turned(tilt, 0, tilt * .7f));
        // The end of the scarf starts inside the ball and comes out at the lower front, so no open
        // end shows.
        c.M.Yarn(0xB8506A).Cone(V(.40f, .34f, .44f), V(.66f, .10f, .56f), .10f, .12f);
    });

    /// <summary>
    /// Sets what these faces share: the sleepy eyes, no mouth, as some material covers its place,
    /// and no cheeks. P_TeaLeaf builds its FaceLook itself because it also sets Gaze, so a change
    /// made here does not reach it.
    /// </summary>
    static FaceLook Look(int iris, int lid, float tilt) => new(iris, lid, Eyes.Hush, Mouth.None, tilt, Cheek: null);
}

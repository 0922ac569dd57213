/*
 * Holds recipes for soft creatures: a Kind carries numbers, a Manner, a face look and a delegate
 * that models the body once it is handed a Creature. Inside a delegate, c.M.At picks a node and a
 * material call such as Felt or Yarn starts a solid, to which shapes are chained. Pieces without
 * an At go with the last one named, so the order of lines matters. Hush.Of finds the visiting
 * entries by name, and Visiting lists them. The troupe's entries come from Costume, which models
 * one shared gown and then calls a second delegate for whatever sets that costume apart.
 */
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>The Hush that is met only on the isles that come and go.</summary>
internal static partial class Hush
{
    /// <summary>Of a troupe: all its costumes hang on the same nodes.</summary>
    public const string Troupe = "P_Understudy";

    /// <summary>
    /// One colour for the lids, the ball behind the eyes and the balls at the ends of the sleeves.
    /// They have to match, or the face would stand out from the dark of the hood.
    /// </summary>
    const int Nobody = 0x3A2C52;

    /// <summary>
    /// The indexer form lets a repeated key in this list silently replace the earlier entry. A key
    /// shared with one of the other dictionaries that Visiting joins makes that property throw
    /// instead.
    /// </summary>
    static readonly Dictionary<string, Kind> visiting = new()
    {
        ["P_PoleSnail"] = new(3000, 1.1f, 1.95f, .4f, 2.9f, Manner.Tall, Look(0xFFF0A0, 0x4A5A3A, 8), c =>
        {
            // Front is +z, so at z -.16 the pole stands behind the body, which climbs it at z .02
            // to .14.
            c.M.At("Hips").Wood(0xF0D098).Cone(V(.05f, .1f, -.16f), V(0, 2.78f, -.16f), .13f, .10f);
            // Five stripes, .46 apart: the first lies at .36 and the last at .36 + 4 * .46 = 2.20,
            // below the pole's upper end at 2.78. Even and odd turns take different colours.
            for (var i = 0; i < 5; i++)
                c.M.Felt(i % 2 == 0 ? 0x4E9AC8 : 0xF2708A).Ring(V(.03f, .36f + i * .46f, -.16f), .125f, .05f, Turned(0, 0, 14));
            c.M.Metal(0xFFC23A).Ball(V(0, 2.84f, -.16f), .13f);
            c.M.Felt(0x6AA85A).Ball(V(.05f, .10f, -.10f), V(.50f, .16f, .40f));
            var body = c.Body(c.M.Felt(0xC8DC7A), .6f, 1.9f)
                .Strand(.20f, .24f, V(.02f, .62f, .02f), V(-.04f, 1.04f, .10f), V(.02f, 1.48f, .12f), V(0, 1.90f, .14f));
            body.Ball(V(0, 2.02f, .16f), V(.38f, .34f, .34f), .08f);
            c.Face(body, V(0, 2.04f, -.18f), 1.9f, 1.4f);
            // a ball of yarn for a shell, and its loose end over the mouth
            c.M.At("Hips").Yarn(0xE8784A).Ball(V(-.46f, 1.26f, .02f), V(.52f, .54f, .40f));
            // The smaller a ring, the further forward it lies, so that the spiral follows the
            // bulge of the ball: radius .44 gives z .30, .30 gives about .35, and .16 gives about
            // .40. At one common depth the inner rings would sink into the yarn.
            foreach (var r in (ReadOnlySpan<float>)[.44f, .30f, .16f])
                c.M.Yarn(0xFFD08A).Ring(V(-.48f, 1.26f, .30f + (.44f - r) * .36f), r, .055f, Turned(82, 0, -8));
            c.M.At("Head").Yarn(0xE8784A).Ring(V(0, 1.78f, .15f), .33f, .12f, Turned(-6, 0, 5))
                .Cone(V(-.24f, 1.72f, .36f), V(-.44f, 1.52f, .36f), .08f, .07f);
            // x serves as a sign. Multiplied into a sideways offset it mirrors the piece, so both
            // stalks come from one set of numbers.
            foreach (var x in Creature.Sides)
            {
                c.M.At("HairTip").Felt(0xC8DC7A).Strand(.055f, .04f, V(x * .16f, 2.28f, .18f), V(x * .24f, 2.50f, .22f), V(x * .36f, 2.64f, .24f));
                // Centred just past the stalk's end at .36, 2.64, so that the two overlap and no
                // gap shows.
                c.M.Felt(0x4A5A3A).Ball(V(x * .38f, 2.68f, .25f), .075f);
            }
            c.Patch(V(-.20f, 1.02f, .38f), .09f);
        }),
        // Light as a leaf, and gone with its loot.
        ["P_TeaLeaf"] = new(2400, .5f, 1.1f, .4f, 2.0f, Manner.Small, new(0xFFE48A, 0x2F4A2A, Eyes.Hush, Mouth.None, 12, Gaze: .4f, Cheek: null), c =>
        {
            var leaf = c.Body(c.M.Felt(0x7FB45A), .4f, 1.5f).Ball(V(0, .92f, 0), V(.54f, .62f, .22f))
                .Cone(V(.04f, 1.36f, 0), V(.30f, 1.92f, -.05f), .26f, .03f, .16f);
            c.Face(leaf, V(0, 1.04f, -.30f), 1.9f, 1.3f);
            c.M.At("Head").Felt(0x5A8A42).Strand(.05f, .025f, V(0, 1.40f, .17f), V(.12f, 1.66f, .10f), V(.28f, 1.90f, 0));
            foreach (var x in Creature.Sides)
            {
                c.M.At("Hips").Felt(0x5A8A42).Cone(V(0, .44f, .19f), V(x * .36f, .66f, .15f), .035f, .025f);
                // Two strands a side that spread outwards. With up = 0 the heights are .80, .82
                // and .74; with up = .15 they are .86, .97 and .995, so the gap grows from .06 at
                // the leaf to about .26 at the tips.
                foreach (var up in (ReadOnlySpan<float>)[0, .15f])
                    c.M.Yarn(0xFFF6E0)
                        .Strand(.026f, .016f, V(x * .22f, .80f + up * .4f, .22f), V(x * .56f, .82f + up, .26f), V(x * .86f, .74f + up * 1.7f, .22f));
                // The sign of x chooses the node as well as the place. If the two disagreed, a leg
                // would move with the foot of the other side.
                c.M.At(x < 0 ? "FootL" : "FootR").Yarn(0x5A8A42).Cone(V(x * .14f, .36f, .02f), V(x * .22f, .10f, .04f), .05f, .05f)
                    .Ball(V(x * .23f, .08f, .12f), V(.12f, .08f, .17f));
            }
            // a scarf over the mouth, a spoon over the shoulder
            c.M.At("Hips").Yarn(0xC8506A).Ring(V(0, .70f, .02f), .42f, .11f, Turned(-4, 0, -5))
                .Cone(V(-.30f, .68f, -.02f), V(-.70f, .50f, -.10f), .09f, .12f);
            // Handle and bowl are one solid on the right arm, so the spoon swings with it. The
            // bowl reaches down to 1.62 - .21 = 1.41 and so swallows the handle's end at 1.46.
            c.M.At("ArmR").Metal(0xE8E4F0).Cone(V(.40f, .50f, .26f), V(.78f, 1.46f, .10f), .045f, .045f)
                .Ball(V(.84f, 1.62f, .08f), V(.15f, .21f, .07f));
            c.Patch(V(-.12f, .54f, .20f), .08f);
        }),
        // It never gives away more than a third, and has a new price for that.
        ["P_Haggler"] = new(2600, .45f, 1.0f, .45f, 2.2f, Manner.Round, Look(0xFFF0A0, 0x5A3A2A, -10), c =>
        {
            var bag = c.Body(c.M.Felt(0xE8A05A), .3f, 1.4f).Ball(V(0, .74f, 0), V(.62f, .58f, .46f))
                .Cone(V(0, 1.06f, 0), V(0, 1.44f, 0), .38f, .24f, .14f);
            c.Face(bag, V(0, .84f, -.04f), 1.9f, 1.3f);
            // Each radius is fitted to the bag at that height. The neck narrows from .38 at 1.06
            // to .24 at 1.44, which leaves about .28 at 1.34; the round belly is about .50 wide at
            // .40. A ring that is moved needs a new radius.
            foreach (var (y, r) in (ReadOnlySpan<(float, float)>)[(.40f, .50f), (1.34f, .28f)])
                c.M.At("Hips").Yarn(0xFFF3DC).Ring(V(0, y, 0), r, .05f);
            // The strand starts and ends at height 1.38, at x -.26 and .26, so that both ends of
            // the handle vanish in the neck of the bag.
            c.M.At("HairTip").Yarn(0xFFF3DC)
                .Strand(.05f, .05f, V(-.26f, 1.38f, .08f), V(-.36f, 1.74f, .05f), V(-.18f, 2.02f, .02f), V(.18f, 2.02f, 0),
                    V(.36f, 1.74f, 0), V(.26f, 1.38f, 0));
            // its goods, and a crossed-out price
            c.M.At("Head").Felt(0xF0703A).Cone(V(-.16f, 1.30f, .05f), V(-.34f, 1.86f, .05f), .10f, .13f);
            c.M.Felt(0x6AB04A).Ball(V(-.38f, 2.02f, .05f), V(.15f, .17f, .10f));
            c.M.At("Tail").Yarn(0x5A3A2A).Strand(.02f, .02f, V(.40f, 1.0f, .26f), V(.62f, .84f, .40f));
            c.M.Felt(0xFFF8E8).Box(V(.68f, .62f, .42f), V(.17f, .22f, .03f), .04f, .02f, Turned(0, 10, -12));
            // The two strokes cross near the middle of the tag. They lie at z .46 because the
            // tag's face is at about .42 + .03 = .45; any further back and they would be buried in
            // it.
            c.M.Felt(0xD8384A).Cone(V(.58f, .54f, .46f), V(.78f, .72f, .46f), .025f, .025f)
                .Cone(V(.58f, .72f, .46f), V(.78f, .54f, .46f), .025f, .025f);
            c.Feet(0x8A5A3A, .26f);
            c.Patch(V(-.34f, .46f, .36f), .09f);
        }),
        ["P_Potling"] = new(2800, .4f, .9f, .55f, 2.1f, Manner.Common, Look(0xFFE89A, 0x4A3A2A, 8), c =>
        {
            // The two low, flat balls spread the body along the ground from about .01 to .31. They
            // are what it rests on, as it gets no Feet.
            var slug = c.Body(c.M.Felt(0xB8D07A), .2f, 1.1f).Ball(V(0, .66f, .04f), V(.52f, .48f, .48f))
                .Ball(V(-.34f, .16f, -.02f), V(.44f, .15f, .34f), .14f).Ball(V(.30f, .16f, .04f), V(.40f, .15f, .34f), .14f);
            c.Face(slug, V(0, .66f, 0), 1.9f, 1.1f);
            // Sets up the node for the pot at the pot's own middle, before At asks for it below.
            // The crack, the leaves and the flower follow on that node and so go wherever the pot
            // goes.
            c.Shell("Head", V(0, 1.2f, -.04f));
            var pot = c.M.At(FoeNodes.Shell).Felt(0xC8704A).Skirt(V(0, 1.20f, -.04f), .30f, .56f, .40f, .05f);
            // Skirt takes its lower radius first, so the pot is upside down: .56 wide at .90 and
            // .40 at 1.50. This ring is the thick rim near its lower edge.
            pot.Ring(V(0, .94f, -.04f), .58f, .09f);
            c.M.Felt(0x8A4A34).Strand(.025f, .015f, V(.30f, 1.04f, .42f), V(.22f, 1.22f, .42f), V(.34f, 1.36f, .34f));
            var green = c.M.Felt(0x4E9A4A);
            // The leaves start close together and bend outwards. For .26, .06 the x runs .078,
            // .26, .546, while the leaf with x = 0 bends only backwards, from z -.20 to -.32.
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.28f, 0), (.26f, .06f), (0, -.20f)])
                green.Strand(.12f, .04f, V(x * .3f, 1.48f, z), V(x, 1.74f, z), V(x * 2.1f, 1.92f, z * 1.6f));
            c.M.Felt(0xF27A9A).Ball(V(.02f, 1.84f, .04f), .14f);
            c.Patch(V(-.34f, .50f, .38f), .08f);
        }),
        // The string of the curtain is tied to it.
        ["P_Buzz"] = new(2800, 1.35f, 1.6f, .45f, 2.5f, Manner.Small, Look(0xFFF0B0, 0x3A2A3A, -4), c =>
        {
            var body = c.M.At("Hips").Yarn(0xF6C040).Ball(V(0, 1.50f, 0), V(.62f, .54f, .50f));
            c.Face(body, V(0, 1.62f, 0), 1.8f, 1.2f);
            // Turned by 90 degrees, the rings stand across the body as stripes. Their radii follow
            // the narrowing ball: at x .40 it is about .41 high, at .56 about .23. Stripes moved
            // along x need new radii.
            foreach (var (x, r) in (ReadOnlySpan<(float, float)>)[(-.40f, .40f), (.40f, .40f), (-.56f, .25f), (.56f, .25f)])
                c.M.Yarn(0x5A3A3A).Ring(V(x, 1.50f, 0), r, .085f, Turned(0, 0, 90));
            c.M.At("Tail").Felt(0x5A3A3A).Cone(V(-.58f, 1.42f, -.1f), V(-.88f, 1.34f, -.12f), .13f, .02f);
            foreach (var x in Creature.Sides)
            {
                // The tilt is multiplied by x as well; with a fixed angle both wings would lean
                // the same way instead of mirroring each other.
                c.M.At(x < 0 ? "WingL" : "WingR").Felt(0xE8F6FF)
                    .Ball(V(x * .46f, 2.04f, -.18f), V(.26f, .42f, .045f), .03f, Turned(0, 0, x * -34)).Lit(.3f);
                c.M.Yarn(0xA8D0E8).Cone(V(x * .32f, 1.82f, -.15f), V(x * .60f, 2.26f, -.15f), .03f, .02f);
                c.M.At("HairTip").Yarn(0x5A3A3A).Strand(.035f, .03f, V(x * .12f, 1.98f, .14f), V(x * .18f, 2.20f, .20f), V(x * .30f, 2.32f, .22f));
                c.M.Felt(0xF26A4A).Ball(V(x * .32f, 2.35f, .22f), .07f);
            }
            // a velvet bow over the mouth, and the tassel of the curtain
            c.M.At("Hips").Felt(0xC83A4E).Ball(V(-.17f, 1.32f, .46f), V(.19f, .11f, .08f), .02f, Turned(0, 0, 12))
                .Ball(V(.17f, 1.32f, .46f), V(.19f, .11f, .08f), .02f, Turned(0, 0, -12))
                .Ball(V(0, 1.32f, .52f), .075f);
            // Cord, knob and fringe share the Tail node, so the tassel swings as one piece below
            // the body.
            c.M.At("Tail").Yarn(0xFFC84E).Strand(.05f, .05f, V(0, 1.02f, .05f), V(.04f, .78f, .08f), V(-.02f, .58f, .08f))
                .Ball(V(-.02f, .52f, .08f), .13f)
                .Skirt(V(-.02f, .28f, .08f), .17f, .17f, .11f, .03f);
            // Hides the seam where the fringe, whose top is at .28 + .17 = .45, runs into the
            // knob.
            c.M.Felt(0xC83A4E).Ring(V(-.02f, .44f, .08f), .12f, .04f);
            c.ThinPatch(V(.26f, 1.20f, .38f), .09f);
        }, Air: .25f),
        ["P_EndlessScarf"] = new(4200, 1.1f, 2.3f, 1.0f, 3.9f, Manner.Boss, Look(0xFFF0A0, 0x3A5A7A, 10), c =>
        {
            // The coils pick their colour by height: .34, .86, 1.36 and 1.84, doubled and cut to
            // whole numbers, give 0, 1, 2 and 3. The bands on the head use 2 to 4. All five
            // entries are therefore needed, and a coil at 2.5 or higher would index past the end.
            int[] stripes = [0x4E9AC0, 0xF2B04A, 0xE8607E, 0x6AB08A, 0xF6E2B8];
            // The coils lie on each other.
            foreach (var (y, r, thick, lean) in (ReadOnlySpan<(float, float, float, float)>)[(.34f, 1.18f, .34f, 2), (.86f, 1.06f, .33f, -4),
                (1.36f, .90f, .32f, 5), (1.84f, .74f, .30f, -5)])
                c.M.At("Hips").Yarn(stripes[(int)(y * 2)]).Ring(V(0, y, 0), r, thick, Turned(lean, 0, -lean));
            var head = c.Body(c.M.Yarn(0x4E9AC0), 1.4f, 2.5f).Cone(V(0, 1.3f, 0), V(.05f, 2.3f, .05f), .60f, .50f)
                .Ball(V(.05f, 2.66f, .10f), V(.76f, .62f, .60f), .2f);
            c.Face(head, V(.05f, 2.74f, -.06f), 1.7f, 1.25f);
            c.M.At("Head").Yarn(0xF2B04A).Ring(V(.05f, 2.22f, .06f), .64f, .20f, Turned(-6, 0, 4));
            // Three bands around the middle of the head, fanned out by their tilt alone: 62, 88
            // and 114 degrees.
            for (var i = 0; i < 3; i++)
                c.M.Yarn(stripes[i + 2]).Ring(V(.05f, 2.66f, .10f), .60f, .055f, Turned(0, 0, 62 + i * 26));
            // this end goes up, the other one into the ground
            c.M.At("HairTip").Yarn(0xE8607E)
                .Strand(.22f, .15f, V(-.30f, 3.06f, 0), V(-.62f, 3.46f, -.05f), V(-.24f, 3.76f, -.05f), V(.16f, 3.54f, 0));
            // The fringe of the upper end. Its threads start at 3.50, 3.45, 3.40 and 3.35,
            // stepping sideways by .06, close to where the strand above stops at .16, 3.54.
            for (var i = 0; i < 4; i++)
                c.M.Yarn(0xF6E2B8).Cone(V(.12f + i * .06f, 3.50f - i * .05f, .0f), V(.30f + i * .06f, 3.26f - i * .03f, .06f), .045f, .03f);
            c.M.At("Tail").Yarn(0x6AB08A).Strand(.26f, .20f, V(-1.0f, .50f, .1f), V(-1.55f, .34f, .2f), V(-1.84f, .06f, .2f));
            c.M.At("WingR").Yarn(0xF6E2B8).Strand(.20f, .16f, V(.72f, 1.66f, .4f), V(1.26f, 1.84f, .5f), V(1.46f, 1.40f, .5f));
            c.ThinPatch(V(.46f, 1.34f, .96f), .17f);
        }),
        ["P_RunawayBoat"] = new(3600, .9f, 1.9f, .8f, 3.9f, Manner.Boss, Look(0xFFE88A, 0x5A4A6E, 8), c =>
        {
            // Scales only the hull, the cut through it and the deck. Muffler, mast, sail and
            // chests are given in final measures, so a new size would part them from the hull.
            const float size = 1.5f;
            // The box is taken away from the ball to open the boat. It reaches down to (1.20 -
            // .40) * 1.5 = 1.2, and whatever of the hull lies above that height is gone.
            var hull = c.M.At("Hips").Wood(0x7A6A8E).Ball(V(0, .62f, 0) * size, V(.56f, .56f, .98f) * size)
                .Box(V(0, 1.20f, -.1f) * size, V(1, .40f, 1.3f) * size, .02f, .02f).Cut();
            c.Face(hull, V(0, .78f, .3f), 1.8f, 1.2f);
            // A flat disc at .80 * 1.5 = 1.2, just where the cut ends. Being a little wider than
            // the hull, it closes the opening as a deck and shows as a rim outside.
            c.M.Felt(0xC8506A).Ball(V(0, .80f, 0) * size, V(.60f, .085f, 1.02f) * size, .02f);
            // a muffler around the bow, over the mouth
            c.M.Yarn(0xF2B04A).Ring(V(0, .46f, .55f), .66f, .17f, Turned(12, 0, 4)).Cone(V(-.48f, .40f, 1.12f), V(-.66f, -.02f, 1.22f), .13f, .17f);
            c.M.At("Head").Wood(0x5A4A5E).Cone(V(0, 1.1f, -.05f), V(.04f, 3.5f, -.05f), .11f, .08f);
            c.M.Felt(0xA89AC8).Ball(V(0, 2.40f, .04f), V(1.02f, .92f, .20f), .05f).Box(V(0, 3.28f, .02f), V(.90f, .09f, .10f), .07f, .05f);
            // The tilt comes from the place: x -.44 turns a patch by -13.2 degrees, .40 by 12 and
            // .30 by 9, so patches on opposite sides lean opposite ways.
            foreach (var (x, y, cloth) in (ReadOnlySpan<(float, float, int)>)[(-.44f, 2.72f, 0x6AB08A), (.40f, 2.16f, 0xE8783E),
                (.30f, 2.90f, 0x4E9AC0)])
                c.M.Felt(cloth).Box(V(x, y, .20f), V(.20f, .18f, .05f), .05f, .03f, Turned(0, 0, x * 30));
            c.M.At("HairTip").Felt(0x4A3A5E).Cone(V(.04f, 3.58f, -.05f), V(0, 3.50f, -.62f), .15f, .03f, .02f);
            // chests on deck, packed in a hurry
            c.M.At("Hips").Wood(0xC8843E).Box(V(.20f, 1.42f, -.80f), V(.34f, .24f, .26f), .07f, .03f, Turned(0, 14, 0))
                .Box(V(-.30f, 1.36f, -.46f), V(.26f, .20f, .22f), .06f, .03f, Turned(0, -20, 0));
            // The locks sit on the front walls of the chests, at z -.80 + .26 = -.54 and -.46 +
            // .22 = -.24. They have to be moved along with the chests.
            c.M.Metal(0xFFC83E).Ball(V(.24f, 1.50f, -.53f), V(.08f, .10f, .05f)).Ball(V(-.24f, 1.42f, -.24f), V(.07f, .08f, .05f));
            c.ThinPatch(V(.62f, .74f, .70f), .16f);
        }),
        [Troupe] = Costume(0xC83A4E, 0xFFF3DC, c =>
        {
            // the king
            var crown = c.M.At("HairTip").Metal(0xFFC23A).Skirt(V(0, 2.08f, 0), .11f, .34f, .40f, .03f)
                .Skirt(V(0, 2.13f, 0), .12f, .29f, .35f, .02f).Cut();
            // Six prongs, 60 degrees apart, the first one straight in front. They lean outwards,
            // from .37 to .44, to carry on the flare of the band.
            for (var i = 0; i < 6; i++)
                crown.Cone(V(Sin(i * PI / 3) * .37f, 2.14f, Cos(i * PI / 3) * .37f),
                    V(Sin(i * PI / 3) * .44f, 2.38f, Cos(i * PI / 3) * .44f), .09f, .03f, .03f);
            c.M.At("Hips").Yarn(0xFFF3DC).Ring(V(0, 1.24f, 0), .42f, .14f);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.26f, 1.20f), (.02f, 1.16f), (.30f, 1.21f)])
                c.M.Felt(0x4A3A4A).Ball(V(x, y, .50f), V(.035f, .07f, .04f));
        }),
    };

    /// <summary>Further costumes of the troupe.</summary>
    public static readonly Kind[] OtherCostumes =
    [
        Costume(0x3E6EB0, 0xFFF6E8, c =>
        {
            // the sailor
            c.M.At("HairTip").Felt(0xFFF6E8).Ball(V(0, 2.08f, -.02f), V(.46f, .13f, .42f)).Skirt(V(0, 1.98f, 0), .06f, .36f, .40f, .03f);
            c.M.Yarn(0xE8483E).Ball(V(0, 2.24f, 0), .11f);
            // The two halves of the collar run from the shoulders to one point, 0, .96, .50, and
            // the knot below covers where they meet.
            c.M.At("Hips").Felt(0xFFF6E8).Cone(V(-.34f, 1.26f, .26f), V(0, .96f, .50f), .12f, .05f)
                .Cone(V(.34f, 1.26f, .26f), V(0, .96f, .50f), .12f, .05f);
            c.M.Felt(0xE8483E).Ball(V(0, .92f, .54f), V(.12f, .08f, .06f)).Cone(V(0, .9f, .54f), V(.08f, .66f, .60f), .05f, .07f);
        }),
        Costume(0x9A6A44, 0xE8C090, c =>
        {
            // the bear
            foreach (var x in Creature.Sides)
            {
                c.M.At("HairTip").Yarn(0x9A6A44).Ball(V(x * .34f, 2.06f, -.02f), V(.17f, .18f, .12f));
                c.M.Felt(0xE8C090).Ball(V(x * .34f, 2.06f, .08f), V(.10f, .11f, .05f));
            }
            c.M.At("Hips").Yarn(0xE8C090).Ball(V(0, .74f, .32f), V(.34f, .36f, .20f));
        }),
        Costume(0xF4F0F8, 0xB8B0D8, c =>
        {
            // the ghost, with the chain that it rattles
            c.M.At("HairTip").Felt(0xF4F0F8).Cone(V(0, 1.94f, -.04f), V(.20f, 2.34f, -.08f), .22f, .04f, .12f);
            // The chain sags in the middle: the links hang at .92, .82, .78, .82 and .92, and come
            // forward from z .52 to .62 to clear the gown. Each second link is turned by 70
            // degrees, so that neighbours seem to hook into each other.
            for (var i = 0; i < 5; i++)
                c.M.At("Hips").Metal(0x8A90A8)
                    .Ring(V(-.40f + i * .20f, .92f - Sin(i * PI / 4) * .14f, .62f - Abs(i - 2) * .05f), .11f, .042f, Turned(90, i % 2 * 70, 0));
        }),
        Costume(0x8AA0B8, 0xF2B84A, c =>
        {
            // the knight
            c.M.At("HairTip").Metal(0x9AB0C8).Ball(V(0, 1.92f, -.03f), V(.42f, .26f, .40f));
            c.M.Yarn(0xE8607E).Strand(.12f, .05f, V(0, 2.14f, -.04f), V(-.14f, 2.44f, -.1f), V(-.44f, 2.46f, -.14f), V(-.58f, 2.24f, -.14f));
            c.M.At("Hips").Metal(0x9AB0C8).Ball(V(0, 1.0f, .24f), V(.40f, .32f, .26f));
            // Both strokes of the cross lie at z .50, which is the front of the breastplate: .24 +
            // .26.
            c.M.Felt(0xF2B84A).Cone(V(0, 1.18f, .50f), V(0, .84f, .50f), .04f, .04f).Cone(V(-.14f, 1.06f, .50f), V(.14f, 1.06f, .50f), .04f, .04f);
        }),
    ];

    /// <summary>Something to wear, and two lights in the dark where a face should be.</summary>
    static Kind Costume(int cloth, int trim, Action<Creature> thing) =>
        new(3200, .6f, 1.45f, .42f, 2.5f, Manner.Round with { Loose = 1.5f }, Look(0xFFF6C0, Nobody, 0), c =>
        {
            // The gown reaches .52 up and down from .72, so from .20 to 1.24, and narrows from .62
            // to .34. The folds, the hem and the costumes' own pieces are placed by these
            // measures.
            var gown = c.Body(c.M.Felt(cloth), .2f, 1.3f).Skirt(V(0, .72f, 0), .52f, .62f, .34f, .12f);
            // Eight folds, 45 degrees apart, added to the gown's own solid. They follow its slope
            // from .34 out to .60 and get thicker on the way down.
            for (var i = 0; i < 8; i++)
                gown.Cone(V(Sin(i * PI / 4) * .34f, 1.12f, Cos(i * PI / 4) * .34f),
                    V(Sin(i * PI / 4) * .60f, .24f, Cos(i * PI / 4) * .60f), .06f, .10f, .06f);
            // The hem, at the gown's lower edge: .72 - .52 = .20, with the same radius of .62.
            c.M.At("Hips").Felt(trim).Ring(V(0, .20f, 0), .62f, .075f);
            // the hood is open in front
            c.M.At("Head").Felt(cloth).Ball(V(0, 1.62f, -.06f), V(.46f, .44f, .42f)).Ball(V(0, 1.60f, .34f), V(.36f, .34f, .30f), .03f).Cut();
            c.M.Felt(trim).Ring(V(0, 1.60f, .22f), .36f, .05f, Turned(84, 0, 0));
            // The face goes on this dark ball and not on the gown. The ball ends at z .34, just
            // inside the hood, whose front would be at .36.
            c.Face(c.M.Felt(Nobody).Ball(V(0, 1.60f, .04f), V(.36f, .35f, .30f)), V(0, 1.62f, .04f), 1.9f, 1.4f);
            foreach (var x in Creature.Sides)
            {
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(cloth).Cone(V(x * .34f, 1.20f, .04f), V(x * .80f, .92f, .16f), .14f, .19f);
                c.M.Felt(trim).Ring(V(x * .82f, .90f, .17f), .17f, .05f, Turned(0, 0, x * 58));
                c.M.Felt(Nobody).Ball(V(x * .95f, .83f, .20f), .14f);
            }
            // Comes after the shared pieces, when the last node named is an arm. A costume must
            // therefore begin with an At of its own, or its first piece would hang on that arm.
            thing(c);
            c.Patch(V(.28f, .50f, .50f), .10f);
        });
}

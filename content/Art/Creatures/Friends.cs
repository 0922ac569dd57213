/*
 * Builds the base shapes of the pets and turns a pet's name into the Kind it is made from. Of
 * looks in the table here first and hands any other name to GrownFriends, whose entries in turn
 * start from a Kind of this table. The entries are recipes: a drawing runs only when Creature.Make
 * has set up the skeleton and calls the Kind's Make with it. Each drawing puts solids on named
 * bones, passes one of them to Face and ends with a bell. Friend supplies the look that most
 * entries share.
 */
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>The small animals that follow the player, each with a bell.</summary>
internal static class Friends
{
    /// <summary>
    /// Positions are measured from the feet, not from the bone a piece hangs on: with the head bone
    /// at .45, the snail's head ball is still given as y .42. At selects the bone, and a piece that
    /// names none goes to the bone selected last, so moving a line can also move its piece to
    /// another bone. GrownFriends looks up several of these names, so a renamed key has to be
    /// changed there as well.
    /// </summary>
    static readonly Dictionary<string, Kind> all = new()
    {
        ["Pocket Snail"] = new(1500, .30f, .45f, .25f, .95f, Manner.Tall, Friend(0x3A7AA8), c =>
        {
            c.M.At("Hips").Felt(0xF2D9A8).Ball(V(0, .14f, .05f), V(.26f, .15f, .50f)).Cone(V(0, .16f, -.3f), V(0, .06f, -.62f), .12f, .04f);
            // Head and neck are one solid on the Head bone, and that solid is what Face gets. The
            // neck starts at y .15, inside the foot, whose top is at .14 + .15 = .29, so the
            // overlap hides the seam when the head moves.
            var head = c.M.At("Head").Felt(0xF7E2B8).Ball(V(0, .42f, .42f), V(.27f, .26f, .25f))
                .Cone(V(0, .15f, .32f), V(0, .36f, .40f), .17f, .17f, .05f);
            c.Face(head, V(0, .42f, .42f), 2.0f, 1.6f);
            foreach (var x in Creature.Sides)
                c.M.At("HairTip").Felt(0xF2D9A8).Strand(.04f, .03f, V(x * .10f, .62f, .42f), V(x * .19f, .84f, .46f))
                    .Ball(V(x * .20f, .87f, .47f), .06f);
            var shell = c.M.At("Hips").Yarn(0x4E9AD8).Ball(V(0, .48f, -.14f), V(.25f, .40f, .40f));
            // A ring lies flat until it is turned; 90 degrees about z stands it upright, along the
            // shell's y and z. The larger one has a radius of .41 against the shell's .40 and so
            // runs round its rim.
            c.M.Felt(0xBFE8FF).Ring(V(0, .48f, -.14f), .25f, .045f, Turned(0, 0, 90)).Ring(V(0, .48f, -.14f), .41f, .04f, Turned(0, 0, 90));
            c.Bell(V(0, .22f, .64f));
        }),
        ["Moss Mouse"] = new(1500, .30f, .55f, .25f, 1.1f, Manner.Small, Friend(0x3A5A2A), c =>
        {
            c.M.At("Hips").Yarn(0x8CBF5A).Ball(V(0, .30f, -.04f), V(.31f, .29f, .36f));
            var head = c.M.At("Head").Yarn(0x9ACB68).Ball(V(0, .62f, .16f), V(.36f, .32f, .33f))
                .Cone(V(0, .56f, .35f), V(0, .50f, .52f), .15f, .05f, .06f);
            c.Face(head, V(0, .62f, .16f), 2.0f, 1.5f);
            c.M.Felt(0xE8788A).Ball(V(0, .51f, .56f), .05f);
            foreach (var x in Creature.Sides)
            {
                // The turn is multiplied by x as well as the position, so that the ears mirror
                // each other instead of both turning the same way.
                c.M.Felt(0x7FB04A).Ball(V(x * .34f, .92f, .06f), V(.24f, .24f, .05f), .02f, Turned(0, x * 20, 0));
                // The lining has the ear's turn but lies .04 further forward. Its front reaches
                // .10 + .04 = .14 against the ear's .06 + .05 = .11, so it shows in front and
                // stays hidden behind.
                c.M.Felt(0xF7B8B0).Ball(V(x * .34f, .92f, .10f), V(.16f, .16f, .04f), .02f, Turned(0, x * 20, 0));
            }
            c.M.At("Hips").Felt(0xF7B8B0).Strand(.05f, .025f, V(0, .22f, -.36f), V(.12f, .20f, -.66f), V(0, .42f, -.86f), V(.14f, .60f, -.80f));
            // Feet scales a foot's height together with its radius, which keeps the sole at the
            // ground: here the middle is at .075 * .8 = .06 and the radius is .08 * .8 = .064.
            c.Feet(0xF7B8B0, .17f, .8f);
            c.Bell(V(0, .34f, .32f));
        }),
        ["Coal Chick"] = new(1300, .32f, .5f, .3f, .95f, Manner.Small, Friend(0xD8502A), c =>
        {
            // Body and head are a single ball on Hips and the face goes on that ball, so the
            // chick's face follows Hips and not the Head bone.
            var body = c.M.At("Hips").Yarn(0x4A4258).Ball(V(0, .40f, 0), V(.40f, .38f, .39f))
                .Cone(V(0, .40f, -.25f), V(0, .60f, -.52f), .16f, .05f, .08f);
            c.Face(body, V(0, .44f, 0), 2.1f, 1.5f);
            c.M.Felt(0xFFB03A).Cone(V(0, .38f, .36f), V(0, .35f, .52f), .075f, .02f);
            c.M.At("HairTip").Felt(0xE8403A).Ball(V(0, .84f, -.05f), V(.05f, .13f, .09f)).Ball(V(0, .86f, .08f), V(.05f, .11f, .08f), .04f)
                .Ball(V(0, .78f, -.17f), V(.05f, .10f, .08f), .04f);
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "WingL" : "WingR").Yarn(0x5E5470).Ball(V(x * .40f, .38f, -.04f), V(.07f, .17f, .20f), .02f, Turned(20, 0, x * 16));
            // The embers have their middles near the surface of the body, so that about half of
            // each shows. For the first, (.2/.40)² + (.16/.38)² + (.30/.39)² is about 1.02, where
            // 1 is the surface. A change to the body's radii has to be followed here.
            c.M.At("Hips").Felt(0xFF9A3A).Ball(V(-.2f, .24f, .30f), .04f).Ball(V(.24f, .56f, .26f), .035f).Ball(V(.1f, .16f, -.34f), .04f)
                .Lit(1.2f);
            c.Feet(0xFFB03A, .15f, .7f);
            c.Bell(V(0, .14f, .38f), .045f);
        }),
        ["Reed Duckling"] = new(1400, .32f, .6f, .3f, 1.15f, Manner.Round, Friend(0x2F6A8A), c =>
        {
            c.M.At("Hips").Yarn(0xC8C86A).Ball(V(0, .32f, -.06f), V(.33f, .27f, .42f)).Cone(V(0, .36f, -.36f), V(0, .62f, -.60f), .14f, .05f, .08f);
            var head = c.M.At("Head").Yarn(0xDCD87A).Ball(V(0, .76f, .18f), V(.32f, .30f, .30f))
                .Cone(V(0, .45f, .10f), V(0, .64f, .16f), .19f, .19f, .05f);
            c.Face(head, V(0, .78f, .18f), 2.0f, 1.5f);
            // The upper half of the bill reaches z .50 + .13 = .63 and the lower one .47 + .10 =
            // .57, which leaves the upper half hanging over.
            c.M.Felt(0xF08A3C).Ball(V(0, .68f, .50f), V(.14f, .045f, .13f)).Ball(V(0, .64f, .47f), V(.11f, .035f, .10f));
            c.M.At("HairTip").Felt(0x5FA88A).Cone(V(0, 1.02f, .12f), V(-.05f, 1.34f, .02f), .035f, .02f)
                .Cone(V(0, 1.02f, .12f), V(.12f, 1.28f, .04f), .035f, .02f);
            // The brown head sits on the first of the two reeds. At y 1.22 that reed has gone .2
            // of its .32 upwards and is at about x -.03, z .06, where this cone begins; bending
            // the reed means moving both.
            c.M.Felt(0x8A4E34).Cone(V(-.04f, 1.22f, .05f), V(-.06f, 1.40f, .0f), .055f, .05f);
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "WingL" : "WingR").Yarn(0x9FB05A).Ball(V(x * .33f, .36f, -.10f), V(.06f, .16f, .26f), .02f, Turned(14, 0, x * 10));
            c.Feet(0xF08A3C, .16f, .85f);
            c.Bell(V(0, .42f, .34f));
        }),
        ["Bark Puppy"] = new(1600, .34f, .6f, .26f, 1.15f, Manner.Small, Friend(0x6A4020), c =>
        {
            c.M.At("Hips").Yarn(0x9A6A42).Ball(V(0, .38f, -.16f), V(.27f, .24f, .38f));
            // The skeleton has one pair of foot bones. The front legs take those, while the hind
            // legs hang on Hips and move with the body. The legs reach the ground by themselves,
            // so there is no call to Feet, which would draw on the same two bones.
            foreach (var x in Creature.Sides)
            {
                c.M.At("Hips").Yarn(0x9A6A42).Cone(V(x * .16f, .28f, -.36f), V(x * .17f, .07f, -.36f), .09f, .09f);
                c.M.At(x < 0 ? "FootL" : "FootR").Yarn(0xB8845A).Cone(V(x * .16f, .28f, .08f), V(x * .17f, .07f, .10f), .09f, .095f);
            }
            var head = c.M.At("Head").Yarn(0xA8764A).Ball(V(0, .74f, .18f), V(.36f, .33f, .33f)).Ball(V(0, .62f, .40f), V(.18f, .14f, .16f), .06f);
            c.Face(head, V(0, .74f, .18f), 2.0f, 1.5f);
            c.M.Felt(0x4A2E2A).Ball(V(0, .70f, .56f), V(.07f, .055f, .05f));
            // The vein goes .24 outwards over .42 downwards, about 30 degrees, and passes through
            // the middle of the leaf, which is turned by 28. Turn one and the other has to follow.
            foreach (var x in Creature.Sides)  // ears of leaf
                c.M.At("HairTip").Felt(0x7FC04A).Ball(V(x * .40f, .78f, .08f), V(.13f, .27f, .05f), .02f, Turned(0, 0, x * 28))
                    .Cone(V(x * .28f, 1.0f, .08f), V(x * .52f, .58f, .10f), .022f, .015f);
            c.M.At("Hips").Wood(0x8A5A34).Strand(.05f, .035f, V(0, .48f, -.5f), V(0, .74f, -.66f))
                .Strand(.03f, .02f, V(0, .64f, -.6f), V(.10f, .78f, -.58f));
            c.Bell(V(0, .48f, .38f));
        }),
        ["Lantern Bat"] = new(1500, .70f, .85f, .25f, 1.4f, Manner.Small, Friend(0xC8702A), c =>
        {
            var body = c.M.At("Hips").Yarn(0xB8702E).Ball(V(0, .80f, 0), V(.34f, .36f, .33f));
            c.Face(body, V(0, .86f, 0), 2.1f, 1.5f);
            c.M.Felt(0xFFD86A).Ball(V(0, .60f, .16f), V(.20f, .17f, .18f)).Lit(1.2f);
            foreach (var x in Creature.Sides)
            {
                c.M.At("Head").Yarn(0xB8702E).Cone(V(x * .18f, 1.08f, 0), V(x * .32f, 1.38f, -.02f), .12f, .03f);
                c.M.At(x < 0 ? "WingL" : "WingR").Felt(0x7A4250).Cone(V(x * .28f, .92f, -.06f), V(x * .92f, 1.18f, -.12f), .045f, .03f)
                    .Ball(V(x * .58f, .92f, -.10f), V(.32f, .17f, .03f), .10f)
                    .Cone(V(x * .60f, .90f, -.1f), V(x * .66f, .58f, -.1f), .09f, .02f, .08f)
                    .Cone(V(x * .82f, 1.05f, -.12f), V(x * .96f, .70f, -.12f), .07f, .02f, .08f);
            }
            // The loop leaves a wing bone selected, so Hips is named again. At y .72 the body is
            // .34 * √(1 - (.08/.36)²) = .33 wide to each side, which is the radius of the hoop, so
            // it lies half sunk in the wool.
            c.M.At("Hips").Metal(0x8A5A3A).Ring(V(0, .72f, .02f), .33f, .03f);
            c.Bell(V(0, .42f, .14f));
        }, Air: .4f),
        ["Felt Fox"] = new(1700, .34f, .62f, .26f, 1.25f, Manner.Common, Friend(0x7A4A1E, Eyes.Happy), c =>
        {
            c.M.At("Hips").Felt(0xE8643A).Ball(V(0, .36f, -.10f), V(.25f, .26f, .33f));
            c.M.Felt(0xFFF3E0).Ball(V(0, .34f, .14f), V(.17f, .19f, .13f));
            // Muzzle and both cheeks belong to the chain, so the variable holds the whole head
            // when it is passed to Face.
            var head = c.M.At("Head").Felt(0xF0743E).Ball(V(0, .74f, .14f), V(.38f, .30f, .30f))
                .Cone(V(0, .66f, .32f), V(0, .60f, .58f), .14f, .04f, .08f)
                .Cone(V(-.25f, .68f, .14f), V(-.50f, .58f, .12f), .16f, .04f, .06f)
                .Cone(V(.25f, .68f, .14f), V(.50f, .58f, .12f), .16f, .04f, .06f);
            c.Face(head, V(0, .76f, .14f), 2.0f, 1.4f);
            c.M.Felt(0x4A2A34).Ball(V(0, .62f, .62f), .045f);
            foreach (var x in Creature.Sides)
            {
                c.M.Felt(0xE8643A).Cone(V(x * .22f, .94f, .08f), V(x * .36f, 1.26f, .04f), .13f, .03f);
                c.M.Felt(0x5A3040).Cone(V(x * .33f, 1.18f, .055f), V(x * .365f, 1.29f, .04f), .055f, .025f);
            }
            c.M.At("Tail").Felt(0xE8643A).Strand(.10f, .22f, V(0, .34f, -.38f), V(.10f, .42f, -.70f), V(.05f, .78f, -.88f));
            // The white tip starts .06 above the end of the strand and is a little thinner there,
            // .205 against .22, so its lower edge is hidden in the red. It names no bone and stays
            // on Tail with the strand.
            c.M.Felt(0xFFF3E0).Cone(V(.05f, .84f, -.89f), V(-.02f, 1.12f, -.84f), .205f, .04f);
            c.Feet(0x5A3040, .15f, .75f);
            c.Bell(V(0, .48f, .30f));
        }),
        ["Glass Carp"] = new(1500, .70f, .80f, .3f, 1.4f, Manner.Round, Friend(0x2F7AA8), c =>
        {
            var body = c.M.At("Hips").Metal(0x9ADCF0).Ball(V(0, .80f, .10f), V(.31f, .37f, .48f))
                .Cone(V(0, .80f, -.2f), V(0, .82f, -.52f), .24f, .08f, .06f).Lit(.4f);
            c.Face(body, V(0, .84f, .24f), 2.0f, 1.4f);
            // The fins begin at z -.50, just inside the body's rear end at -.52, so the tail can
            // swing on its own bone and still look attached.
            c.M.At("Tail").Metal(0xE8F8FF).Cone(V(0, .84f, -.50f), V(0, 1.20f, -.86f), .07f, .06f)
                .Cone(V(0, .80f, -.50f), V(0, .50f, -.88f), .07f, .06f).Ball(V(0, .84f, -.72f), V(.03f, .24f, .16f), .08f).Lit(.5f);
            c.M.At("HairTip").Metal(0xFFB08A).Ball(V(0, 1.20f, -.04f), V(.035f, .18f, .28f)).Lit(.4f);
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "WingL" : "WingR").Metal(0xFFB08A)
                    .Ball(V(x * .42f, .70f, .06f), V(.19f, .035f, .13f), .02f, Turned(0, x * 20, -x * 26)).Lit(.4f);
            // The spots differ from left to right, so they are listed singly and not mirrored
            // through Sides. Their middles lie close to the body's surface; Hips is named because
            // the fins left a wing bone selected.
            foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(.24f, 1.02f, -.02f), (-.26f, .96f, .0f), (.27f, .72f, -.14f),
                (-.26f, .70f, -.12f)])
                c.M.At("Hips").Felt(0xF0824A).Ball(V(x, y, z), V(.08f, .11f, .12f));
            c.Bell(V(0, .42f, .34f));
        }, Air: .4f),
        ["Bell Owl"] = new(1600, .40f, .70f, .34f, 1.3f, Manner.Tall, new(0xE8A02A, 0x5A5468, Eyes.Felt, Mouth.None, Tilt: -6, BrowWidth: .06f),
            c =>
        {
            c.M.At("Hips").Yarn(0x9A94A8).Ball(V(0, .42f, 0), V(.40f, .42f, .36f));
            // The pale chest shows only in front: it reaches z .14 + .26 = .40 where the body ends
            // at .36, and its back lies within the body.
            c.M.Yarn(0xE8E0D4).Ball(V(0, .38f, .14f), V(.28f, .32f, .26f));
            var head = c.M.At("Head").Yarn(0xA8A2B6).Ball(V(0, .92f, .02f), V(.43f, .33f, .36f));
            c.Face(head, V(0, .88f, .02f), 2.2f, 1.6f);
            c.M.Felt(0xF0A83A).Cone(V(0, .86f, .36f), V(0, .76f, .46f), .06f, .02f);
            foreach (var x in Creature.Sides)
            {
                c.M.Yarn(0x7A7488).Cone(V(x * .26f, 1.12f, .04f), V(x * .44f, 1.38f, .0f), .10f, .025f);
                c.M.At(x < 0 ? "WingL" : "WingR").Yarn(0x7A7488).Ball(V(x * .42f, .42f, -.04f), V(.09f, .32f, .23f), .02f, Turned(0, 0, x * 10));
            }
            c.Feet(0xF0A83A, .16f, .75f);
            // Bell derives all its measures from the size. At .13 the clapper hangs at .46 - .13 =
            // .33 with a radius of .13 * .36 = .047, so the height given has to leave room below.
            c.Bell(V(0, .46f, .42f), .13f);
        }, Air: .4f),
        ["Step Gull"] = new(1700, .42f, .80f, .30f, 1.5f, Manner.Small,
            new(0xE8A02A, 0x6A7A9A, Eyes.Felt, Mouth.None, Tilt: -10, BrowWidth: .07f), c =>
            {
                c.M.At("Hips").Yarn(0xFFFFFF).Ball(V(0, .44f, -.04f), V(.33f, .32f, .46f))
                    .Cone(V(0, .48f, -.36f), V(0, .56f, -.82f), .18f, .07f, .08f);
                c.M.Felt(0x5A6478).Cone(V(0, .56f, -.74f), V(0, .60f, -.98f), .09f, .05f, .06f);
                var head = c.M.At("Head").Yarn(0xFFFFFF).Ball(V(0, .96f, .14f), V(.33f, .31f, .31f))
                    .Cone(V(0, .62f, .08f), V(0, .84f, .12f), .22f, .20f, .06f);
                c.Face(head, V(0, .98f, .14f), 2.0f, 1.5f);
                c.M.Felt(0xFFB03A).Cone(V(0, .92f, .40f), V(0, .88f, .70f), .10f, .055f).Ball(V(0, .85f, .71f), V(.05f, .07f, .05f));
                // The red spot sits on the underside of the beak. At z .62 the beak's axis is at
                // about y .89 and its radius about .07, which puts the lower edge near .82.
                c.M.Felt(0xE8483F).Ball(V(0, .83f, .62f), .04f);
                c.M.At("HairTip").Felt(0x2F5A9A).Skirt(V(0, 1.28f, .10f), .10f, .27f, .25f, .05f, Turned(-8, 0, 8));
                c.M.Felt(0x1E3A6A).Ball(V(0, 1.22f, .36f), V(.17f, .03f, .11f), .03f);
                // The parts of a wing overlap lengthwise so that no gap opens: before turning, the
                // first ball ends at .58 + .36 = .94, the second covers .70 to 1.26, and the dark
                // tip starts at 1.12. The tip has no At and follows the wing chosen just before
                // it.
                foreach (var x in Creature.Sides)
                {
                    // Out, as she never sits down here.
                    c.M.At(x < 0 ? "WingL" : "WingR").Yarn(0xB4C0D4)
                        .Ball(V(x * .58f, .62f, -.06f), V(.36f, .07f, .22f), .05f, Turned(0, x * 10, x * 16))
                        .Ball(V(x * .98f, .76f, -.14f), V(.28f, .05f, .15f), .05f, Turned(0, x * 24, x * 22));
                    c.M.Felt(0x4A5468).Cone(V(x * 1.12f, .82f, -.18f), V(x * 1.36f, .90f, -.30f), .075f, .03f, .05f);
                }
                c.Feet(0xFFB03A, .14f, .75f);
                c.Bell(V(0, .62f, .36f), .07f);
            }),
        ["Honey Cub"] = new(1600, .36f, .68f, .3f, 1.25f, Manner.Round, Friend(0x7A4A1E, mouth: Mouth.Tongue), c =>
        {
            c.M.At("Hips").Yarn(0xF0B040).Ball(V(0, .36f, 0), V(.37f, .34f, .33f));
            c.M.Yarn(0xFFE2A0).Ball(V(0, .34f, .14f), V(.25f, .24f, .23f));
            var head = c.M.At("Head").Yarn(0xF5BC4A).Ball(V(0, .88f, .04f), V(.41f, .36f, .36f)).Ball(V(0, .78f, .30f), V(.17f, .13f, .13f), .05f);
            c.Face(head, V(0, .88f, .04f), 2.1f, 1.6f);
            c.M.Felt(0x7A4A2E).Ball(V(0, .85f, .44f), V(.065f, .05f, .045f));
            foreach (var x in Creature.Sides)
            {
                c.M.Yarn(0xE09A30).Ball(V(x * .31f, 1.18f, .0f), V(.14f, .14f, .08f));
                c.M.At(x < 0 ? "ArmL" : "ArmR").Yarn(0xE8A438).Cone(V(x * .30f, .52f, .05f), V(x * .38f, .34f, .22f), .105f, .105f);
            }
            // The jar is empty; it is worn as a hat all the same.
            c.M.At("HairTip").Metal(0xE8843A).Skirt(V(.05f, 1.34f, -.02f), .13f, .19f, .16f, .05f, Turned(0, 0, -10));
            // The band shares the jar's turn of -10 and sits at its lower edge, 1.34 - .13 = 1.21.
            // The tilt shifts that edge by .13 * sin 10 = .02 to the side, hence x .03 where the
            // jar has .05.
            c.M.Felt(0xFFF1D0).Ring(V(.03f, 1.22f, -.02f), .185f, .035f, Turned(0, 0, -10));
            c.Feet(0xE09A30, .19f, 1f);
            c.Bell(V(0, .56f, .33f));
        }),
    };

    /// <summary>
    /// A name found in neither table ends in a KeyNotFoundException from GrownFriends, and null is
    /// already refused by TryGetValue.
    /// </summary>
    public static Kind Of(string pet) => all.TryGetValue(pet, out var kind) ? kind : GrownFriends.Of(pet);

    /// <summary>
    /// Uses the iris colour for both colours of the look and gives the brows no width. The owl and
    /// the gull need a tilt and visible brows, and so they build their FaceLook directly.
    /// </summary>
    static FaceLook Friend(int iris, Eyes eyes = Eyes.Bead, Mouth mouth = Mouth.Smile) => new(iris, iris, eyes, mouth, BrowWidth: 0);
}

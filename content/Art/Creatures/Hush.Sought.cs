/*
 * Fills a table from model names to kinds of creature, each with its figures, a manner, a look and
 * a delegate that shapes the body from balls, cones, boxes and rings. Filling the table only
 * stores the delegates; the shapes arise when one is called with a Creature. Inside a delegate
 * c.M.At chooses a bone, and statements on c.M without At carry on from the last choice, so their
 * order decides what a part hangs on. Heights are y, the front is toward positive z, and negative
 * x goes with the bones ending in L.
 */
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

// Rare ones, lesser bosses and chests: each isle has its own.
internal static partial class Hush
{
    /// <summary>
    /// StrikeOf drops the first two characters of a name, the P_, and looks for the rest in its
    /// lists, so a renamed entry has to be renamed there too. Entries are set through the indexer:
    /// a second one with the same name would replace the first without an error. C# leaves open in
    /// which order the static fields of a partial class spread over several files are set, so no
    /// field initialiser elsewhere should read this one.
    /// </summary>
    static readonly Dictionary<string, Kind> sought = new()
    {
        // A purse that flies on its savings.
        ["P_Pennymoth"] = new(2200, 1.0f, 1.3f, .45f, 2.2f, Manner.Small, Look(0xFFF0B0, 0x8A4A2A, 8), c =>
        {
            // The cone starts in the middle of the ball and narrows to .26 at height 1.34. The
            // clasp ring of radius .27 closes round that end at 1.38, so neck and ring have to
            // change together.
            var purse = c.M.At("Hips").Felt(0xC8485E).Ball(V(0, .92f, 0), V(.46f, .46f, .40f)).Cone(V(0, .92f, 0), V(0, 1.34f, 0), .42f, .26f, .10f);
            c.Face(purse, V(0, 1.00f, 0), 2.0f, 1.3f);
            // Its clasp is shut.
            c.M.Metal(0xFFC83E).Ring(V(0, 1.38f, 0), .27f, .06f).Ball(V(-.07f, 1.50f, .06f), .09f).Ball(V(.08f, 1.50f, -.02f), .09f);
            foreach (var x in Creature.Sides)
            {
                var wing = c.M.At("Wing" + (x < 0 ? "L" : "R")).Metal(0xF0B83A);
                // Turned by 90 about x, the flat discs stand upright, and x * 18 swings the two
                // wings by opposite angles. The layers step forward so that none hides the next:
                // disc at z -.08, rim at -.04, star at .02.
                wing.Skirt(V(x * .88f, 1.18f, -.08f), .04f, .46f, .46f, .03f, Turned(90, x * 18, 0))
                    .Skirt(V(x * .74f, .62f, -.04f), .04f, .28f, .28f, .03f, Turned(90, x * 18, 0));
                c.M.Metal(0xFFE08A).Ring(V(x * .88f, 1.18f, -.04f), .34f, .045f, Turned(90, x * 18, 0)).Star(V(x * .90f, 1.18f, .02f), .15f);
                c.M.At("HairTip").Yarn(0x8A4A2A).Strand(.035f, .025f, V(x * .10f, 1.52f, .06f), V(x * .24f, 1.80f, .10f), V(x * .46f, 1.92f, .12f));
                // Set at .48 and 1.94, just past the feeler's end at .46 and 1.92, and left on the
                // same bone, so that it doesn't part from the feeler in motion.
                c.M.Metal(0xFFC83E).Ball(V(x * .48f, 1.94f, .12f), .07f);
            }
            c.Patch(V(.20f, .66f, .32f), .09f);
        }, Air: .35f),
        // It has swallowed its key, and the moss of ten voyages sits on its lid.
        ["P_SeaChest"] = new(2600, .45f, .72f, .5f, 1.45f, Manner.Common, Look(0xFFE08A, 0x5A3A2A, 4), c =>
        {
            // A box is measured from its middle: .42 with .30 reaches from .12 to .72. The bands
            // have .32 and .50 where the wood has .30 and .48, and so stand out by .02 instead of
            // sinking in.
            c.M.At("Hips").Wood(0xB8743E).Box(V(0, .42f, 0), V(.74f, .30f, .48f), .06f);
            c.M.Metal(0x4E7FB8).Box(V(-.52f, .42f, 0), V(.08f, .32f, .50f), .04f).Box(V(.52f, .42f, 0), V(.08f, .32f, .50f), .04f);
            // The turn of 90 about z lays the round solid along x, with radius .47, so its upper
            // half makes a vaulted lid that ends at .76 + .47 = 1.23. It hangs on Head and the box
            // on Hips, which lets the lid move by itself.
            var lid = c.M.At("Head").Wood(0xC8844A).Skirt(V(0, .76f, 0), .68f, .47f, .47f, .05f, Turned(0, 0, 90));
            c.Face(lid, V(0, .96f, 0), 2.2f, 1.3f);
            c.M.Metal(0x4E7FB8).Skirt(V(-.52f, .76f, 0), .07f, .50f, .50f, .04f, Turned(0, 0, 90))
                .Skirt(V(.52f, .76f, 0), .07f, .50f, .50f, .04f, Turned(0, 0, 90));
            // The padlock over its mouth.
            c.M.At("Hips").Metal(0xFFC83E).Box(V(0, .46f, .54f), V(.19f, .17f, .08f), .06f).Ring(V(0, .66f, .54f), .13f, .045f, Turned(90, 0, 0));
            // The lock's front is at .54 + .08 = .62 and the keyhole is centred right there, so
            // half its depth shows. Whoever moves the lock in z must move this too; the crate and
            // the clam keep the same sum, with .64 and .74.
            c.M.Felt(0x4A2F3A).Ball(V(0, .50f, .62f), V(.05f, .05f, .03f)).Box(V(0, .41f, .62f), V(.022f, .07f, .03f), .01f);
            c.M.At("Head").Yarn(0x7A9A4A).Ball(V(-.28f, 1.20f, -.06f), V(.30f, .12f, .26f)).Ball(V(.10f, 1.23f, -.10f), V(.22f, .09f, .2f), .08f);
            c.M.At("HairTip").Felt(0xF2C692).Star(V(.34f, 1.26f, .12f), .13f);
            c.Feet(0x8A5A34, .46f, 1.2f);
            c.Patch(V(.62f, .30f, .46f), .08f);
        }),
        // A pile at the quay that has held so many ships that it can't let go. It wears their ropes.
        ["P_OldBollard"] = new(2600, .6f, 1.3f, .6f, 2.3f, Manner.Tall, Look(0xFFE88A, 0x4A3A2A, 6), c =>
        {
            var pile = c.Body(c.M.Wood(0x9A6A48), .3f, 1.7f).Skirt(V(0, .96f, 0), .96f, .50f, .44f, .10f);
            c.Face(pile, V(0, 1.42f, 0), 1.9f, 1.1f);
            c.M.At("Head").Metal(0x5A6E8E).Skirt(V(0, 2.00f, 0), .13f, .60f, .56f, .08f).Ball(V(0, 2.12f, 0), V(.42f, .12f, .42f), .06f);
            // The ropes are .14 thick to each side and at most .26 apart, less than their full
            // .28, so they touch and hide the wood between them. The lean changes its sign from
            // one to the next. The cast gives the list a type, without which foreach can't run
            // over it.
            foreach (var (y, color, lean) in (ReadOnlySpan<(float, int, int)>)[(.34f, 0xE2BE86, 4), (.60f, 0xC4506A, -5), (.86f, 0xE2BE86, 6), (1.10f, 0x4E9A9A, -4)])
                c.M.At("Hips").Yarn(color).Ring(V(0, y, 0), .50f, .14f, Turned(lean, 0, lean));
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "ArmL" : "ArmR").Yarn(0xE2BE86).Strand(.13f, .11f, V(x * .50f, 1.10f, .10f), V(x * .98f, 1.02f, .26f), V(x * 1.12f, .60f, .40f))
                    .Ring(V(x * 1.12f, .40f, .42f), .19f, .07f, Turned(90, 0, 0));
            c.M.At("HairTip").Felt(0xFFF6E8).Ball(V(.10f, 2.34f, 0), V(.24f, .14f, .15f)).Ball(V(.28f, 2.44f, .06f), .10f);
            c.M.Felt(0xF0A03A).Cone(V(.36f, 2.43f, .10f), V(.50f, 2.40f, .14f), .045f, .015f);
            c.ThinPatch(V(.28f, 1.24f, .42f), .10f);
        }),

        // The apple that nobody was allowed to pick. It has grown feet and goes by itself.
        ["P_Goldpip"] = new(2000, .55f, .95f, .5f, 1.9f, Manner.Common, Look(0xFFF6C8, 0xA8642A, 10), c =>
        {
            // Each Cut takes the ball before it out of the apple. The first reaches down to 1.22 -
            // .16 = 1.06, just where the stalk begins; the second, of radius .24, is the bite. The
            // pale flesh is a shape of its own and not in this chain, so the bite doesn't remove
            // it.
            var apple = c.Body(c.M.Metal(0xF6BE3E), .2f, 1.1f).Ball(V(0, .66f, 0), V(.62f, .54f, .58f)).Ball(V(0, 1.22f, 0), V(.26f, .16f, .26f), .10f).Cut()
                .Ball(V(-.72f, .84f, .22f), .24f, .03f).Cut();
            c.Face(apple, V(0, .76f, 0), 2.0f, 1.3f);
            c.M.At("Hips").Felt(0xFFF6D8).Ball(V(-.52f, .82f, .17f), V(.12f, .20f, .20f));  // somebody has tried
            c.M.At("HairTip").Wood(0x8A5A34).Strand(.06f, .05f, V(0, 1.06f, 0), V(.04f, 1.34f, 0), V(.14f, 1.52f, 0));
            c.M.Felt(0x6AB04A).Ball(V(.38f, 1.48f, 0), V(.26f, .10f, .13f), .03f, Turned(0, 0, 18)).Ball(V(-.14f, 1.42f, 0), V(.20f, .08f, .11f), .03f, Turned(0, 0, -24));
            c.M.At("Hips").Yarn(0xC4506A).Ring(V(0, .36f, .02f), .50f, .10f, Turned(-6, 0, 0)).Cone(V(.30f, .34f, .42f), V(.46f, .10f, .58f), .08f, .10f);
            c.Feet(0x8A5A34, .26f, 1.2f);
            c.Patch(V(.36f, .52f, .48f), .09f);
        }),
        // Since the crows are silent it has nobody left to frighten, and keeps getting up for them.
        ["P_Strawjack"] = new(3000, .8f, 1.6f, .5f, 2.9f, Manner.Tall, Look(0xFFD86A, 0x6A4A2A, 10), c =>
        {
            // The pole ends at 2.0, well inside the head, whose lower edge is at 1.92 - .42 =
            // 1.50, so neither its top nor a gap at the neck can be seen.
            c.M.At("Hips").Wood(0x9A6A42).Cone(V(0, .05f, -.06f), V(0, 2.0f, -.06f), .075f, .065f);
            c.Body(c.M.Felt(0x4E7FB8), .5f, 1.7f).Skirt(V(0, 1.06f, 0), .46f, .54f, .36f, .12f);
            c.M.At("Hips").Felt(0xE0A83A).Box(V(.20f, .90f, .46f), V(.15f, .15f, .05f), .04f, .02f, Turned(-8, 20, 8));
            var head = c.M.At("Head").Yarn(0xF2D69A).Ball(V(0, 1.92f, 0), V(.46f, .42f, .42f));
            c.Face(head, V(0, 1.94f, 0), 2.0f, 1.2f);
            c.M.Yarn(0xC4506A).Ring(V(0, 1.58f, .02f), .36f, .13f, Turned(-8, 0, 0));
            c.M.At("HairTip").Felt(0x8A5A6A).Skirt(V(0, 2.26f, 0), .05f, .72f, .66f, .04f, Turned(4, 0, -6)).Cone(V(0, 2.28f, 0), V(.14f, 2.80f, -.06f), .38f, .12f, .06f);
            foreach (var x in Creature.Sides)
            {
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0x4E7FB8).Strand(.20f, .18f, V(x * .36f, 1.42f, 0), V(x * .80f, 1.46f, .06f), V(x * 1.14f, 1.36f, .12f));
                for (var i = -1; i < 2; i++)
                {
                    c.M.Yarn(0xF2C84A).Cone(V(x * 1.18f, 1.34f, .12f), V(x * 1.46f, 1.34f + i * .16f, .16f), .06f, .025f);
                    // These straws start at .62, just above the hem of the coat at 1.06 - .46 =
                    // .60, and i spreads their ends: with x = 1 they lie at .18, .30 and .42.
                    c.M.At("Hips").Yarn(0xF2C84A).Cone(V(x * .24f, .62f, .05f), V(x * (.30f + i * .12f), .26f, .12f), .07f, .03f);
                }
            }
            c.ThinPatch(V(-.24f, 1.16f, .42f), .11f);
        }),
        // A crate of last year's cider, sealed before the bells fell silent: it still hums.
        ["P_CiderCrate"] = new(2800, .45f, .9f, .5f, 1.7f, Manner.Common, Look(0xFFE08A, 0x5A3A2A, 2), c =>
        {
            var crate = c.Body(c.M.Wood(0xD89A5A), .1f, 1.1f).Box(V(0, .58f, 0), V(.70f, .46f, .50f), .05f);
            c.Face(crate, V(0, .82f, 0), 2.0f, 1.1f);
            // The slats reach .02 + .52 = .54 to the front, past the crate's .50, and .49 up and
            // down against its .46, so they lie on the boards and not inside them.
            foreach (var x in (ReadOnlySpan<float>)[-.58f, .58f])
                c.M.At("Hips").Wood(0xA8683A).Box(V(x, .58f, .02f), V(.10f, .49f, .52f), .03f);
            foreach (var (x, color) in (ReadOnlySpan<(float, int)>)[(-.36f, 0x6AA05A), (0, 0xC8643A), (.36f, 0x6AA05A)])
            {
                // The bottles start at 1.14 - .16 = .98, below the crate's top at .58 + .46 =
                // 1.04, and so seem to stand in it. Neck and cork overlap what is under them in
                // the same way: 1.26 against 1.30, and 1.50 against 1.52.
                c.M.At("Head").Metal(color).Skirt(V(x, 1.14f, -.10f), .16f, .17f, .15f, .05f).Cone(V(x, 1.26f, -.10f), V(x, 1.52f, -.10f), .10f, .06f, .05f);
                c.M.Wood(0xE8C89A).Cone(V(x, 1.50f, -.10f), V(x, 1.60f, -.10f), .06f, .07f);
            }
            c.M.At("Hips").Metal(0xFFC83E).Box(V(0, .34f, .56f), V(.19f, .17f, .08f), .06f).Ring(V(0, .54f, .56f), .13f, .045f, Turned(90, 0, 0));
            c.M.Felt(0x4A2F3A).Ball(V(0, .38f, .64f), V(.05f, .05f, .03f)).Box(V(0, .29f, .64f), V(.022f, .07f, .03f), .01f);
            c.Feet(0xA8683A, .44f, 1.2f);
            c.Patch(V(-.36f, .34f, .52f), .08f);
        }),

        // Somebody has wound it up and let go. It still swims, where there is no water.
        ["P_TinMinnow"] = new(2200, 1.0f, 1.1f, .4f, 2.0f, Manner.Small, Look(0xFFF6C8, 0x4A6A8E, 8), c =>
        {
            var fish = c.M.At("Hips").Metal(0xC8D8E8).Ball(V(0, .98f, 0), V(.44f, .42f, .66f)).Cone(V(0, .98f, -.40f), V(0, 1.00f, -.88f), .26f, .08f, .08f);
            c.Face(fish, V(0, 1.04f, .12f), 2.0f, 1.3f);
            // A ring lies flat until it is turned by 90 about x to go round the body. The second
            // is smaller because the fish narrows toward the tail: at z -.36 its half width of .44
            // has shrunk to about .37.
            c.M.Metal(0xE8604E).Ring(V(0, .98f, -.12f), .43f, .05f, Turned(90, 0, 0)).Ring(V(0, .98f, -.36f), .34f, .05f, Turned(90, 0, 0));
            // The fins lie .23 above and below 1.01 and turn by opposite angles, so the tail is
            // the same upside down. Changing one means changing the other.
            c.M.At("Tail").Metal(0xE8604E).Ball(V(0, 1.24f, -1.02f), V(.06f, .28f, .16f), .03f, Turned(-24, 0, 0))
                .Ball(V(0, .78f, -1.02f), V(.06f, .28f, .16f), .03f, Turned(24, 0, 0));
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "WingL" : "WingR").Metal(0xE8604E).Ball(V(x * .62f, .84f, .02f), V(.30f, .06f, .18f), .03f, Turned(0, x * 18, x * -26));
            // The key that winds it up.
            c.M.At("HairTip").Metal(0xFFC83E).Cone(V(0, 1.36f, -.06f), V(0, 1.62f, -.06f), .055f, .055f)
                .Ring(V(-.15f, 1.76f, -.06f), .13f, .05f, Turned(90, 0, 0)).Ring(V(.15f, 1.76f, -.06f), .13f, .05f, Turned(90, 0, 0));
            c.M.At("Hips").Yarn(0x5AA0B8).Ring(V(0, .70f, .36f), .24f, .10f, Turned(-30, 0, 0));
            c.Patch(V(.26f, .72f, .26f), .08f);
        }, Air: .45f),
        // It gave water to the whole village, and now to nobody: whoever comes near gets all of it at once.
        ["P_OldPump"] = new(2800, .7f, 1.6f, .5f, 2.9f, Manner.Tall, Look(0xD8F4FF, 0x2A4A5A, 8), c =>
        {
            var pump = c.Body(c.M.Metal(0x3E8E92), .3f, 2.0f).Skirt(V(0, 1.10f, 0), .92f, .46f, .36f, .08f);
            c.Face(pump, V(0, 1.62f, 0), 1.9f, 1.1f);
            c.M.At("Hips").Metal(0x2E6A7A).Skirt(V(0, .20f, 0), .16f, .70f, .60f, .06f).Ring(V(0, .92f, 0), .44f, .07f);
            c.M.At("Head").Metal(0x2E6A7A).Skirt(V(0, 2.10f, 0), .10f, .48f, .44f, .04f).Ball(V(0, 2.22f, 0), V(.34f, .20f, .34f), .05f).Ball(V(0, 2.46f, 0), .10f);
            // The spout, and a drop that never falls.
            c.M.Metal(0xD8A040).Strand(.15f, .13f, V(0, 1.24f, .34f), V(0, 1.26f, .80f), V(0, 1.02f, .98f));
            // The drop's top is at .84 + .14 = .98, inside the end of the spout, which is .13
            // thick around 1.02. With less overlap it would float in the air.
            c.M.Felt(0x8AD4F0).Ball(V(0, .84f, 1.0f), V(.10f, .14f, .10f)).Lit(.5f);
            // The only limb, and so without a loop over both sides: the pump handle is the right
            // arm and swings with it. The wooden grip starts at 1.22, a little above the strand's
            // end at 1.18, to cover the joint.
            c.M.At("ArmR").Metal(0xD8A040).Strand(.085f, .07f, V(.30f, 2.04f, -.10f), V(.86f, 2.24f, -.06f), V(1.18f, 1.70f, 0), V(1.22f, 1.18f, .04f));
            c.M.Wood(0xB8743E).Cone(V(1.22f, 1.22f, .04f), V(1.22f, .92f, .05f), .12f, .12f);
            c.M.At("Hips").Yarn(0xE8C87A).Ring(V(0, 1.30f, .02f), .42f, .13f, Turned(-8, 0, 0)).Cone(V(-.32f, 1.26f, .28f), V(-.44f, .80f, .46f), .10f, .12f);
            c.ThinPatch(V(.28f, .66f, .38f), .11f);
        }),
        // It shut itself when the sluice fell, and has forgotten the number of turns.
        ["P_PadlockClam"] = new(2600, .4f, .7f, .5f, 1.6f, Manner.Common, Look(0xFFF6E8, 0x5A4A7A, 6), c =>
        {
            // Both shells are whole balls halved by a box, which is 1 to each side and so wider
            // than the shell. Here the box starts at .86 - .34 = .52 and takes away all above it;
            // the box of the upper shell ends at .20 + .34 = .54 and takes away all below. The .02
            // between them is the slit.
            c.M.At("Hips").Felt(0xB88AC0).Ball(V(0, .42f, 0), V(.78f, .34f, .62f)).Box(V(0, .86f, 0), V(1, .34f, 1), .02f, .02f).Cut();
            var shell = c.M.At("Head").Felt(0xD8A8D8).Ball(V(0, .62f, -.02f), V(.82f, .66f, .64f)).Box(V(0, .20f, 0), V(1, .34f, 1), .02f, .02f).Cut();
            c.Face(shell, V(0, .96f, 0), 2.0f, 1.1f);
            // The square of i lets the outer ribs follow the curve of the shell: their tops lie at
            // 1.08, 1.17, 1.20, 1.17 and 1.08, and their lower ends draw back from z .50 in the
            // middle to .32 at the sides.
            for (var i = -2; i < 3; i++)
                c.M.Felt(0xF4D8F0).Cone(V(i * .16f, 1.20f - i * i * .03f, -.06f), V(i * .30f, .62f, .50f - i * i * .045f), .05f, .075f, .02f);
            c.M.At("Hips").Metal(0xFFC83E).Box(V(0, .40f, .66f), V(.20f, .18f, .08f), .06f).Ring(V(0, .62f, .66f), .14f, .05f, Turned(90, 0, 0));
            c.M.Felt(0x4A2F3A).Ball(V(0, .44f, .74f), V(.05f, .05f, .03f)).Box(V(0, .35f, .74f), V(.022f, .07f, .03f), .01f);
            c.M.At("HairTip").Yarn(0x5FA88A).Strand(.05f, .03f, V(-.30f, 1.16f, -.1f), V(-.40f, 1.42f, -.1f), V(-.24f, 1.60f, -.1f))
                .Strand(.05f, .03f, V(-.14f, 1.22f, -.12f), V(-.08f, 1.46f, -.1f), V(-.18f, 1.68f, -.1f));
            c.Patch(V(-.46f, .36f, .50f), .08f);
        }),

        // Fired too early: the glaze is still wet, and nobody can hold it.
        ["P_GlazeMouse"] = new(2200, .45f, .85f, .45f, 1.7f, Manner.Small, Look(0xFFF0B0, 0x3E5AA0, 4), c =>
        {
            var mouse = c.Body(c.M.Metal(0xF4F8FF), .2f, 1.0f).Ball(V(0, .52f, 0), V(.50f, .46f, .56f)).Ball(V(0, .84f, .12f), V(.36f, .32f, .36f), .10f);
            c.Face(mouse, V(0, .88f, .12f), 2.0f, 1.2f);
            foreach (var x in Creature.Sides)
            {
                c.M.At("Head").Metal(0xF4F8FF).Ball(V(x * .40f, 1.24f, -.04f), V(.26f, .26f, .08f), .03f, Turned(0, x * 16, 0));
                // The blue has its front at .02 + .06 = .08, before the white at -.04 + .08 = .04,
                // and is .17 wide against .26, so a white rim is left all round. Both take the
                // same turn, or the blue would sink in on one side.
                c.M.Metal(0x4E6AC0).Ball(V(x * .41f, 1.24f, .02f), V(.17f, .17f, .06f), .02f, Turned(0, x * 16, 0));
            }
            // Painted, as all good things from the kiln.
            c.M.At("Hips").Metal(0x4E6AC0).Ring(V(0, .34f, 0), .48f, .05f).Star(V(-.22f, .60f, .50f), .12f).Star(V(.40f, .56f, .34f), .10f);
            c.M.At("Tail").Metal(0x4E6AC0).Strand(.06f, .04f, V(0, .40f, -.50f), V(.24f, .50f, -.84f), V(.06f, .82f, -1.02f), V(-.16f, .98f, -.86f));
            c.M.At("Hips").Yarn(0xE8604E).Ring(V(0, .58f, .14f), .40f, .09f, Turned(-16, 0, 0));
            c.Feet(0xD8E0F0, .24f);
            c.Patch(V(.22f, .34f, .50f), .08f);
        }),
        // It blew until the fire was larger than the kiln. Now it has its breath to itself.
        ["P_BellowsJack"] = new(3000, .8f, 1.7f, .6f, 2.8f, Manner.Tall, Look(0xFFB45A, 0x5A2A2A, 12), c =>
        {
            var board = c.M.At("Head").Wood(0xA8683A).Ball(V(0, 1.96f, 0), V(.72f, .62f, .14f), .05f, Turned(-14, 0, 0));
            // The point for the face lies .62 behind a board that is only .14 thick to each side,
            // so it isn't a spot on the wood. Move board and point together.
            c.Face(board, V(0, 2.02f, -.62f), 1.3f, .85f);
            var folds = c.Body(c.M.Felt(0x9A4A3A), .4f, 1.8f);
            // Five folds from .56 up to 1.60, each narrower than the one below: .66 wide at the
            // bottom, .46 at the top. They are .26 apart and .17 high to each side, so they
            // overlap and leave no holes.
            for (var i = 0; i < 5; i++)
                folds.Ball(V(0, .56f + i * .26f, -.06f), V(.66f - i * .05f, .17f, .50f - i * .04f), .05f);
            c.M.At("Hips").Wood(0xA8683A).Skirt(V(0, .30f, -.04f), .08f, .74f, .70f, .04f);
            c.M.Metal(0xD8A040).Cone(V(0, .62f, .46f), V(0, .70f, 1.06f), .17f, .09f).Ring(V(0, .70f, 1.06f), .10f, .04f, Turned(90, 0, 0));
            // The glow begins at 1.14 - .075 = 1.065, right at the end of the nozzle at 1.06. It
            // is a shape apart from the brass, so that Lit is called on the ember alone.
            c.M.Felt(0xFF9A3A).Ball(V(0, .71f, 1.14f), .075f).Lit(1.3f);
            foreach (var x in Creature.Sides)
            {
                c.M.At(x < 0 ? "ArmL" : "ArmR").Wood(0xC8844A).Strand(.12f, .10f, V(x * .52f, 1.86f, 0), V(x * 1.0f, 2.06f, .04f), V(x * 1.24f, 2.44f, .06f));
                c.M.Felt(0xE8A03A).Ball(V(x * 1.27f, 2.52f, .06f), .16f);
                c.M.At("Head").Metal(0xD8A040).Ball(V(x * .50f, 1.62f, .20f), .06f).Ball(V(x * .56f, 2.24f, .06f), .06f);
            }
            c.Feet(0x6A3A2A, .38f, 1.5f);
            c.ThinPatch(V(-.34f, .84f, .40f), .11f);
        }),
        // The master's savings, which the fire could not open either.
        ["P_KilnSafe"] = new(2800, .5f, .9f, .5f, 1.8f, Manner.Common, Look(0xFFB45A, 0x3A2A3A, 0), c =>
        {
            var safe = c.Body(c.M.Metal(0x6A6E8E), .1f, 1.2f).Box(V(0, .76f, 0), V(.68f, .62f, .50f), .09f);
            c.Face(safe, V(0, 1.10f, 0), 1.9f, 1.0f);
            // The door's front is at .46 + .08 = .54, and what sits on it is placed from there:
            // the dial around .58, its keyhole at .65, the handle at .60. Its top at 1.02 stays
            // under the middle of the face at 1.10.
            c.M.At("Hips").Metal(0x8A90B0).Box(V(0, .62f, .46f), V(.54f, .40f, .08f), .06f);
            c.M.Metal(0xFFC83E).Skirt(V(-.16f, .60f, .58f), .05f, .21f, .19f, .03f, Turned(90, 0, 0));
            c.M.Felt(0x4A2F3A).Ball(V(-.16f, .62f, .65f), V(.05f, .05f, .03f)).Box(V(-.16f, .53f, .65f), V(.022f, .07f, .03f), .01f);
            c.M.Metal(0xD8A040).Cone(V(.26f, .44f, .60f), V(.26f, .80f, .60f), .05f, .05f).Ball(V(.26f, .62f, .62f), .08f);
            // The hinges lie .26 below and above the middle of the door at .62, and reach .57 to
            // the front, past the door's .54.
            foreach (var y in (ReadOnlySpan<float>)[.36f, .88f])
                c.M.Metal(0xD8A040).Box(V(-.56f, y, .50f), V(.09f, .07f, .07f), .03f);
            // The safe ends at .76 + .62 = 1.38 and these strips begin at 1.36, so they are bedded
            // in its top by .02 and show as glowing slots.
            c.M.At("HairTip").Felt(0xFF8A3A).Box(V(-.24f, 1.40f, 0), V(.12f, .04f, .30f), .02f).Box(V(.12f, 1.40f, 0), V(.12f, .04f, .30f), .02f).Lit(1.2f);
            c.M.At("Head").Yarn(0xC4506A).Ball(V(.36f, 1.42f, .10f), V(.30f, .10f, .26f));
            c.Feet(0x4A4A6A, .42f, 1.4f);
            c.Patch(V(.56f, .30f, .48f), .08f);
        }),
    };
}

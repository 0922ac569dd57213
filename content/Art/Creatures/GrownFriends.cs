/*
 * Makes the Kinds of evolved pets out of those in Friends. Grown copies a base Kind, gives it a
 * new triangle count and wraps its Make, so that the base is drawn first and the additions are
 * laid over it on the same skeleton. Friends.Of comes here for names it does not have itself. The
 * table is filled when the class is first used, and filling it reads the table of Friends.
 */
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>Evolved pets: what they were is still to be seen, and what they have become sits on it.</summary>
internal static class GrownFriends
{
    /// <summary>
    /// An addition can rely on each solid and bone of its base, and its numbers are fitted to the
    /// base's positions, so a change in Friends may have to be followed here. Each addition names a
    /// bone for its first piece, because the base's closing bell has left Hips selected.
    /// </summary>
    static readonly Dictionary<string, Kind> grown = new()
    {
        ["Castle Snail"] = Grown("Pocket Snail", 2600, c =>
        {
            // Two towers and a keep stand on the shell.
            foreach (var (x, y, z, w, h) in (ReadOnlySpan<(float, float, float, float, float)>)[(0, .92f, -.16f, .17f, .30f),
                (0, .80f, .16f, .11f, .20f), (0, .80f, -.46f, .11f, .20f)])
            {
                // In each row w is the radius and h the height of a tower. The keep goes from .92
                // to .92 + .30 = 1.22, and its roof ends .26 higher at 1.48, with a lower edge of
                // .17 * 1.25 = .21 that juts out over the wall.
                c.M.At("Hips").Felt(0xF7E6C8).Cone(V(x, y, z), V(x, y + h, z), w, w * .94f, .02f);
                c.M.Felt(0xE8604A).Cone(V(x, y + h, z), V(x, y + h + .26f, z), w * 1.25f, .02f);
                // The window's middle is .8 of the radius out, so for the keep it reaches .136 +
                // .04 = .176, just past the wall.
                c.M.Felt(0x5A3A4A).Ball(V(x + w * .8f, y + h * .55f, z), V(.04f, .06f, .04f), .01f);
            }
            c.M.At("HairTip").Felt(0xFFD24A).Ball(V(0, 1.56f, -.09f), V(.02f, .06f, .10f), .01f);
        }),
        ["Ember Cockerel"] = Grown("Coal Chick", 2300, c =>
        {
            // A feather's root is drawn in to x * .4 and its tip spread to x * 1.5, which makes
            // the fan: the outermost goes from -.10 to -.39. The heights peak in the middle.
            foreach (var (x, up, color) in (ReadOnlySpan<(float, float, int)>)[(-.26f, .86f, 0xE8403A), (-.12f, 1.04f, 0xFF8A2A),
                (.04f, 1.14f, 0xFFC24A), (.18f, 1.0f, 0xFF8A2A), (.30f, .84f, 0xE8403A)])
                c.M.At("Tail").Felt(color).Strand(.07f, .12f, V(x * .4f, .50f, -.36f), V(x, .78f, -.70f), V(x * 1.5f, up, -.62f)).Lit(.9f);
            // The chick's own comb is still there and ends at .97. The new one covers .82 to 1.14
            // at its middle and so grows out of it.
            c.M.At("HairTip").Felt(0xFF5A3A).Ball(V(0, .98f, -.02f), V(.06f, .16f, .10f)).Ball(V(0, .98f, .13f), V(.055f, .13f, .08f), .04f)
                .Ball(V(0, .90f, -.18f), V(.055f, .13f, .09f), .04f);
            c.M.At("Hips").Felt(0xE8403A).Ball(V(-.05f, .22f, .40f), V(.04f, .08f, .035f)).Ball(V(.05f, .22f, .40f), V(.04f, .08f, .035f));
        }),
        ["Thieving Gull"] = Grown("Step Gull", 2300, c =>
        {
            c.M.At("Head").Felt(0x2E2A44).Ring(V(0, 1.02f, .14f), .33f, .06f, Turned(-6, 0, 0));
            foreach (var y in (ReadOnlySpan<float>)[.34f, .50f])
                c.M.At("Hips").Felt(0x2E2A44).Ring(V(0, y, -.02f), .35f, .04f);
            c.M.Yarn(0xC8964A).Ball(V(.02f, .66f, -.52f), V(.26f, .28f, .26f)).Cone(V(.02f, .90f, -.46f), V(.02f, 1.04f, -.40f), .09f, .14f, .04f);
            c.M.Felt(0xF6BE3E).Ball(V(.18f, .72f, -.36f), V(.07f, .07f, .03f));
        }),
        ["Lantern Fox"] = Grown("Felt Fox", 2700, c =>
        {
            foreach (var x in Creature.Sides)
            {
                c.M.At("Tail").Felt(0xE8643A).Strand(.09f, .18f, V(x * .08f, .34f, -.36f), V(x * .36f, .44f, -.66f), V(x * .48f, .80f, -.74f));
                // The lantern reaches from .74 to 1.14 and swallows the end of the tail at .80, so
                // no join is seen.
                c.M.Felt(0xFFD86A).Ball(V(x * .50f, .94f, -.74f), V(.16f, .20f, .16f)).Lit(1.2f);
            }
            // This one closes over the white tip the base has drawn, which ends at y 1.12, well
            // within .88 to 1.32. Tail is still selected from the loop.
            c.M.Felt(0xFFD86A).Ball(V(-.01f, 1.10f, -.86f), V(.17f, .22f, .17f)).Lit(1.2f);
            c.M.At("Hips").Felt(0x7A3AA0).Ring(V(0, .50f, .02f), .26f, .055f, Turned(12, 0, 0));
        }),
        ["Meadow Mouse"] = Grown("Moss Mouse", 2600, c =>
        {
            // A whole meadow grows on it, and a purse hangs there.
            foreach (var (node, x, y, z, cap) in (ReadOnlySpan<(string, float, float, float, int)>)[("Head", -.06f, .92f, .20f, 0xE8483F),
                ("Head", .13f, .90f, .08f, 0xFFC83A), ("Hips", .12f, .48f, -.36f, 0xF28AA0), ("Hips", .22f, .40f, -.28f, 0xE8483F)])
            {
                // The bone is part of the row, as two mushrooms grow on the head and two on the
                // back and have to move with them. The stem starts .06 below y to be rooted in the
                // wool, and x * 1.2 makes it lean outwards.
                c.M.At(node).Felt(0xFFF6E0).Cone(V(x, y - .06f, z), V(x * 1.2f, y + .12f, z), .045f, .04f);
                c.M.Felt(cap).Ball(V(x * 1.2f, y + .17f, z), V(.13f, .08f, .13f), .02f);
                c.M.Felt(0xFFFFFF).Ball(V(x * 1.2f + .06f, y + .21f, z + .06f), V(.03f, .03f, .03f));
            }
            c.M.At("Hips").Yarn(0xC8844A).Ball(V(.30f, .26f, .04f), V(.11f, .13f, .11f)).Cone(V(.30f, .36f, .04f), V(.30f, .44f, .04f), .05f, .08f, .02f);
            c.M.Metal(0xF6BE3E).Ball(V(.37f, .27f, .12f), V(.05f, .05f, .03f));
            c.M.At("HairTip").Felt(0x5FA84A).Cone(V(.02f, .92f, .26f), V(.05f, 1.10f, .28f), .03f, .01f);
        }),
        ["Acorn Knight"] = Grown("Moss Mouse", 2600, c =>
        {
            c.M.At("Head").Wood(0x8A5A34).Ball(V(0, .92f, .12f), V(.29f, .15f, .28f), .02f).Cone(V(0, 1.04f, .10f), V(.04f, 1.20f, .06f), .04f, .03f);
            c.M.Wood(0xB8844A).Ring(V(0, .88f, .13f), .28f, .04f);
            c.M.Felt(0xE8483F).Strand(.05f, .02f, V(.03f, 1.16f, .05f), V(-.06f, 1.34f, -.10f), V(-.02f, 1.22f, -.30f));
            // A needle for a lance, a button for a shield.
            c.M.At("Hips").Metal(0xD8E0F0).Cone(V(.36f, .10f, .10f), V(.44f, 1.14f, .26f), .03f, .008f).Ring(V(.36f, .12f, .10f), .05f, .02f);
            // Turned by 90 about z, the skirt faces sideways and becomes a round shield at the
            // left flank.
            c.M.Felt(0x3E7AC8).Skirt(V(-.36f, .30f, .14f), .05f, .19f, .19f, .03f, Turned(0, 0, 90));
            // Sides serves for up and down here: the holes lie at y .25 and .35, both on the outer
            // face at x -.40.
            foreach (var y in Creature.Sides)
                c.M.Felt(0xFFF6E0).Ball(V(-.40f, .30f + y * .05f, .14f), V(.03f, .03f, .03f));
        }),
        ["Root Hound"] = Grown("Bark Puppy", 2700, c =>
        {
            foreach (var x in Creature.Sides)
            {
                c.M.At("HairTip").Wood(0x7A4E2E).Strand(.05f, .025f, V(x * .14f, .98f, .10f), V(x * .26f, 1.24f, .02f), V(x * .22f, 1.46f, -.04f))
                    .Strand(.035f, .02f, V(x * .25f, 1.20f, .03f), V(x * .42f, 1.34f, .06f));
                c.M.Felt(0x7FC04A).Ball(V(x * .22f, 1.50f, -.05f), V(.05f, .08f, .03f)).Ball(V(x * .45f, 1.38f, .07f), V(.05f, .07f, .03f));
                // The roots grow from the foot bones, so they go along with the front paws at
                // every step.
                c.M.At(x < 0 ? "FootL" : "FootR").Wood(0x7A4E2E).Strand(.04f, .015f, V(x * .17f, .08f, .12f), V(x * .22f, .04f, .28f), V(x * .30f, .03f, .36f))
                    .Strand(.04f, .015f, V(x * .17f, .08f, .12f), V(x * .14f, .04f, .30f));
            }
            // A beard of roots, with earth still in it.
            foreach (var (x, low) in (ReadOnlySpan<(float, float)>)[(-.10f, .38f), (0, .30f), (.10f, .36f)])
                c.M.At("Head").Wood(0x8A5A34).Strand(.035f, .012f, V(x * .6f, .54f, .46f), V(x, .44f, .50f), V(x * 1.5f, low, .46f));
            c.M.At("Hips").Felt(0x5FA84A).Ball(V(0, .58f, -.16f), V(.19f, .07f, .28f), .04f);
        }),
        ["Ferry Duck"] = Grown("Reed Duckling", 2700, c =>
        {
            // It wears its boat, and has passengers in mind.
            c.M.At("Hips").Wood(0xA8623A).Skirt(V(0, .24f, -.08f), .15f, .36f, .47f, .05f);
            // The rail lies on the upper edge of the hull: .24 + .15 = .39, with the hull's upper
            // radius of .47. Change the skirt and the ring has to change too.
            c.M.Felt(0xFFF6E0).Ring(V(0, .39f, -.08f), .47f, .035f);
            c.M.Wood(0x7A4E2E).Cone(V(.02f, .36f, -.42f), V(.02f, 1.22f, -.46f), .035f, .025f);
            c.M.Felt(0xE8483F).Cone(V(.02f, 1.18f, -.46f), V(.02f, 1.02f, -.80f), .11f, .01f, .02f);
            c.M.Felt(0xFFD86A).Ball(V(.02f, .94f, -.40f), V(.10f, .13f, .10f)).Lit(1.2f);
            c.M.At("HairTip").Felt(0x2F5A9A).Skirt(V(.02f, 1.04f, .14f), .09f, .20f, .19f, .04f, Turned(-8, 0, 6));
        }),
        ["Snowdrift Fox"] = Grown("Felt Fox", 2700, c =>
        {
            c.M.At("Head").Felt(0xFFFFFF).Ball(V(0, 1.00f, .10f), V(.25f, .11f, .22f), .04f).Ball(V(-.12f, .95f, .24f), V(.10f, .08f, .07f), .04f);
            // No bone is named, so the snow stays on Head like the ears it covers, whose tips are
            // at y 1.26.
            foreach (var x in Creature.Sides)
                c.M.Felt(0xFFFFFF).Ball(V(x * .36f, 1.28f, .04f), V(.07f, .08f, .07f), .02f);
            c.M.At("Hips").Felt(0xFFFFFF).Ball(V(0, .60f, -.16f), V(.20f, .09f, .26f), .04f);
            c.M.Yarn(0x4E9AD8).Ring(V(0, .50f, .04f), .25f, .07f, Turned(12, 0, 0))
                .Strand(.07f, .06f, V(.18f, .48f, .20f), V(.26f, .32f, .30f), V(.22f, .18f, .32f));
            c.M.At("Tail").Felt(0xFFFFFF).Ball(V(.05f, .98f, -.90f), V(.22f, .20f, .20f), .05f);
            // Icicles taper downwards, so the thick end comes first: .035 at y .82, .006 at .62.
            // They hang on Tail, selected for the snow above.
            c.M.Metal(0xBFE8FF).Cone(V(-.08f, .82f, -1.02f), V(-.10f, .62f, -1.04f), .035f, .006f)
                .Cone(V(.10f, .84f, -1.02f), V(.12f, .68f, -1.04f), .035f, .006f).Lit(.4f);
        }),
    };

    /// <summary>
    /// Throws for an unknown name, and that is where a wrong name given to Friends.Of ends up.
    /// </summary>
    public static Kind Of(string pet) => grown[pet];

    /// <summary>
    /// The name in from has to be a key of Friends. This runs while the table is still being
    /// filled, so a grown pet as base would lead back to a table that is not there yet. Hips, head,
    /// width, height and look stay those of the base, which keeps its drawing in place.
    /// </summary>
    static Kind Grown(string from, int triangles, Action<Creature> more) => Friends.Of(from) with
    {
        Triangles = triangles,
        Make = c =>
        {
            // The base comes first because the additions count on its bones and cover parts of it.
            Friends.Of(from).Make(c);
            more(c);
        },
    };
}

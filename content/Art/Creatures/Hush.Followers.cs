/*
 * Models six enemies that are looked up by string key, and one small creature held in a field of
 * its own. Each Kind pairs numbers, a Manner and a Look with a callback that shapes the figure on
 * c. Most callbacks keep the shape made through c.Body and pass it to c.Face, then add trimmings
 * through c.M. At picks the named part that shapes hang on, and that choice carries over to later
 * c.M statements until the next At, so reordering statements can attach shapes elsewhere. In the
 * coordinates y points up and the front is towards positive z.
 */
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

// Enemies that came with the companions of the barometer, the washing line, the post bag, the frozen river and the attic, and the hen's chicks.
internal static partial class Hush
{
    /// <summary>
    /// Filled once, when the class is initialised. Entries are set through the indexer, so
    /// repeating a key would silently replace the earlier entry instead of throwing.
    /// </summary>
    static readonly Dictionary<string, Kind> followers = new()
    {
        ["P_WetBlanket"] = new(2600, .45f, 1.05f, .5f, 1.9f, Manner.Round with { Loose = 1.3f }, Look(0xD8F0FF, 0x3A4A6A, 10), c =>
        {
            var cloth = c.Body(c.M.Felt(0x6A8AB0), .25f, 1.4f).Ball(V(0, .70f, 0), V(.66f, .62f, .50f))
                .Skirt(V(0, .26f, 0), .20f, .80f, .60f, .08f, blend: .14f);
            c.Face(cloth, V(0, .84f, 0), 1.9f, 1.2f);
            // The rings shrink as they climb: heights .20, .33 and .46 get radii .80, .745 and
            // .69.
            for (var i = 0; i < 3; i++)
                c.M.At("Hips").Yarn(0xE8DCC8).Ring(V(0, .20f + i * .13f, 0), .80f - i * .055f, .035f);
            // One corner covers the mouth, the others hang down.
            c.M.Yarn(0x4E6A94).Ring(V(0, .62f, .02f), .62f, .10f, Turned(-6, 0, -4));
            foreach (var x in Creature.Sides)
            {
                c.M.At("HairTip").Felt(0x4E6A94).Cone(V(x * .34f, 1.20f, 0), V(x * .84f, .92f, .04f), .17f, .07f, .06f);
                // The drip has no At of its own and stays on "HairTip" with the corner above it.
                // It starts just below the corner's end and widens from .03 to .075 on the way
                // down, which gives the drop its shape.
                c.M.Felt(0x8AD0F4).Cone(V(x * .88f, .84f, .05f), V(x * .90f, .66f, .05f), .03f, .075f).Lit(.4f);
            }
            c.M.At("Hips").Metal(0x8AC0E0).Ball(V(.20f, .03f, .30f), V(.86f, .035f, .52f)).Lit(.3f);
            c.Patch(V(-.34f, .44f, .50f), .09f);
        }),
        ["P_StraySheet"] = new(2800, .8f, 1.5f, .6f, 2.4f, Manner.Tall with { Loose = 1.5f }, Look(0xFFE8A0, 0x5A5A8A, -6), c =>
        {
            var sheet = c.Body(c.M.Felt(0xF4F0E4), .5f, 1.9f).Ball(V(0, 1.66f, 0), V(.50f, .46f, .42f))
                .Skirt(V(0, 1.0f, 0), .60f, .74f, .44f, .10f, blend: .12f).Lit(.25f);
            c.Face(sheet, V(0, 1.66f, 0), 1.9f, 1.3f);
            // Seven strips stand at equal angles around an ellipse, the first at the front, where
            // Sin is 0 and Cos is 1. They flare outwards as they fall, and i % 3 makes the hem
            // ragged: the lower ends lie at .24, .33 and .42 in turn.
            for (var i = 0; i < 7; i++)
                c.M.At("Tail").Felt(0xF4F0E4)
                    .Cone(V(Sin(i * Tau / 7) * .62f, .62f, Cos(i * Tau / 7) * .50f),
                        V(Sin(i * Tau / 7) * .78f, .24f + i % 3 * .09f, Cos(i * Tau / 7) * .56f), .21f, .07f, .05f);
            foreach (var x in Creature.Sides)
            {
                c.M.At(x < 0 ? "WingL" : "WingR").Felt(0xF4F0E4).Cone(V(x * .46f, 1.30f, 0), V(x * 1.02f, 1.56f, .02f), .19f, .07f, .06f);
                // The pegs that it pulled off with it.
                c.M.At("HairTip").Wood(0xD8A060).Cone(V(x * .30f, 1.96f, .04f), V(x * .38f, 2.34f, .02f), .065f, .05f)
                    .Cone(V(x * .38f, 1.94f, .04f), V(x * .46f, 2.32f, .02f), .06f, .045f);
            }
            c.M.At("Head").Yarn(0xE86A5A).Ring(V(0, 1.36f, .02f), .46f, .085f, Turned(-6, 0, 5));
            c.Patch(V(.30f, .96f, .56f), .10f);
        }, Air: .2f),
        ["P_Undelivered"] = new(2600, .5f, 1.1f, .5f, 1.9f, Manner.Common, Look(0xFFF0A0, 0x6A3A2A, -8), c =>
        {
            var box = c.Body(c.M.Felt(0xD8A468), .3f, 1.3f).Box(V(0, .82f, 0), V(.66f, .54f, .48f), .10f);
            c.Face(box, V(0, .98f, -.40f), 1.05f, .80f);
            // Box sizes are half extents. Both bands reach slightly past the parcel (.50 against
            // .48 in depth, .685 against .66 in width), so they show on its surface. A larger
            // parcel needs larger bands, or they sink into it.
            c.M.At("Hips").Yarn(0xF4E8D0).Box(V(0, .82f, 0), V(.685f, .05f, .50f), .04f).Box(V(-.30f, .82f, 0), V(.05f, .56f, .50f), .04f);
            // Both loops of the bow start at the knot, on top of the upright band at x -.30, and
            // come back to within .02 of it.
            c.M.At("HairTip").Yarn(0xF4E8D0)
                .Strand(.05f, .03f, V(-.30f, 1.38f, 0), V(-.62f, 1.66f, .04f), V(-.72f, 1.42f, .06f), V(-.32f, 1.38f, .02f))
                .Strand(.05f, .03f, V(-.30f, 1.38f, 0), V(.02f, 1.68f, .04f), V(.12f, 1.44f, .06f), V(-.28f, 1.38f, .02f));
            // A stamp over the mouth, and three that say it was sent back.
            c.M.At("Hips").Felt(0xE8504A).Box(V(.06f, .62f, .50f), V(.22f, .12f, .03f), .02f, .02f, Turned(0, 0, -5));
            // The tilt comes from the position, so each stamp sits differently: x * y * 20 gives
            // about 10.4, 8.5 and 3.9 degrees.
            foreach (var (x, y, color) in (ReadOnlySpan<(float, float, int)>)[(.44f, 1.18f, 0x6AA8D0),
                (.46f, .92f, 0x7AB86A), (.44f, .44f, 0xF0C04A)])
                c.M.Felt(color).Box(V(x, y, .49f), V(.10f, .11f, .02f), .02f, .02f, Turned(0, 0, x * y * 20));
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(.28f, -.06f), (.44f, .10f)])
                c.M.At("Head").Felt(0xFFF8EC).Box(V(x, 1.46f, z), V(.16f, .20f, .025f), .02f, .02f, Turned(0, 12, -x * 50));
            c.Feet(0x9A6A40, .26f);
            c.Patch(V(-.50f, .44f, .49f), .09f);
        }),
        ["P_IceFisher"] = new(3800, .9f, 2.2f, .8f, 3.5f, Manner.Boss, Look(0xD8F4FF, 0x4A5A78, -8), c =>
        {
            var wall = c.Body(c.M.Wood(0x8A9AB0), .4f, 2.4f).Box(V(0, 1.56f, 0), V(.96f, 1.04f, .62f), .08f);
            c.Face(wall, V(0, 1.94f, -.10f), 1.25f, .95f);
            // Subtracting 1.5 centres the four planks, at x -.72, -.24, .24 and .72. Each is .42
            // wide at a spacing of .48, so the wall shows between them.
            for (var i = 0; i < 4; i++)
                c.M.At("Hips").Wood(i % 2 == 0 ? 0x74849C : 0x9AAAC0).Box(V((i - 1.5f) * .48f, 1.02f, .63f), V(.21f, .44f, .03f), .03f);
            // A blanket as its door.
            c.M.At("Hips").Yarn(0xC84A5E).Ring(V(0, 1.46f, .02f), .98f, .14f, Turned(-4, 0, 3))
                .Cone(V(.46f, 1.40f, .66f), V(.58f, .82f, .80f), .13f, .17f);
            var snow = c.M.At("Head").Felt(0xFFFFFF).Lit(.4f);
            // The side's sign goes into both the offset and the tilt, so the two slabs mirror each
            // other as a pitched roof. Without it in the tilt, both would lean the same way.
            foreach (var x in Creature.Sides)
                snow.Box(V(x * .56f, 2.68f, 0), V(.78f, .14f, .84f), .12f, .06f, Turned(0, 0, x * -34));
            c.M.At("HairTip").Metal(0x5A6078).Cone(V(.56f, 2.90f, -.20f), V(.56f, 3.56f, -.20f), .12f, .12f)
                .Skirt(V(.56f, 3.62f, -.20f), .05f, .22f, .10f, .03f);
            foreach (var x in Creature.Sides)
            {
                // On runners, and a rod to each side.
                c.M.At(x < 0 ? "FootL" : "FootR").Metal(0xBCC6D8)
                    .Strand(.07f, .06f, V(x * .66f, .08f, -.86f), V(x * .66f, .08f, .70f), V(x * .66f, .22f, 1.0f), V(x * .66f, .46f, 1.04f));
                // The post ties the runner to the hut: it begins at runner height and ends at .56,
                // just inside the wall, whose underside is at 1.56 - 1.04 = .52.
                c.M.At("Hips").Wood(0x6A4A3A).Cone(V(x * .66f, .10f, 0), V(x * .66f, .56f, 0), .08f, .08f);
                c.M.At(x < 0 ? "WingL" : "WingR").Wood(0xC88A4E).Cone(V(x * .92f, 1.30f, .20f), V(x * 1.84f, 2.46f, .30f), .07f, .035f);
                // Line and hook set no At, so they move with the rod on its wing. The line starts
                // at the rod's tip and the hook starts at the line's end; change these shared
                // points together or the tackle comes apart.
                c.M.Yarn(0xE8F4FF).Cone(V(x * 1.84f, 2.46f, .30f), V(x * 1.88f, 1.20f, .32f), .018f, .018f);
                c.M.Metal(0xF6BE3E)
                    .Strand(.05f, .04f, V(x * 1.88f, 1.20f, .32f), V(x * 1.90f, .96f, .32f), V(x * 1.74f, .88f, .32f), V(x * 1.66f, 1.02f, .32f));
            }
            c.ThinPatch(V(-.60f, 1.12f, .68f), .15f);
        }),
        ["P_ColdButterball"] = new(2500, .4f, .8f, .6f, 1.8f, Manner.Round, Look(0xFFFFFF, 0x5A7AA8, -6), c =>
        {
            var butter = c.Body(c.M.Felt(0xF4E8A0), .4f, 1.1f).Box(V(0, .92f, 0), V(.56f, .46f, .42f), .10f).Lit(.3f);
            c.Face(butter, V(0, 1.0f, -.25f), 1.5f, .9f);
            // The dish reaches up to .66 while the butter begins at .46, so the block sits sunk in
            // it with no gap.
            c.M.At("Hips").Metal(0xA8D8F0).Ball(V(0, .44f, 0), V(.92f, .22f, .80f), .02f).Skirt(V(0, .22f, 0), .18f, .58f, .88f, .06f).Lit(.3f);
            c.M.Felt(0xFFF6E8).Box(V(0, .70f, .40f), V(.60f, .12f, .06f), .03f, .02f, Turned(-5, 0, 3));
            // The stripe lies just in front of the wrapper strip and rises .05 over its length of
            // 1.08, close to the strip's own tilt of 3 degrees.
            c.M.Felt(0xE8607E).Cone(V(-.54f, .67f, .47f), V(.54f, .72f, .47f), .02f, .02f);
            var ice = c.M.At("HairTip").Metal(0xD8F4FF).Lit(.5f);
            // Each spike starts at 1.32, a little under the butter's top at 1.38, so that no base
            // floats. Multiplying x by 1.15 spreads the tips: the first goes from -.36 to about
            // -.41 and ends at 1.36 + .34 = 1.70.
            foreach (var (x, z, high) in (ReadOnlySpan<(float, float, float)>)[(-.36f, .04f, .34f), (-.12f, -.12f, .52f),
                (.14f, .06f, .42f), (.38f, -.06f, .28f)])
                ice.Cone(V(x, 1.32f, z), V(x * 1.15f, 1.36f + high, z), .11f, .015f);
            foreach (var x in Creature.Sides)
                c.M.At("Hips").Metal(0xD8F4FF).Cone(V(x * .84f, .40f, .10f), V(x * .88f, .06f, .10f), .09f, .012f);
            c.Patch(V(.40f, 1.20f, .43f), .09f);
        }),
        // It has swallowed everything that was in it, and a sleeve still hangs out.
        ["P_Trunk"] = new(2700, .45f, 1.1f, .6f, 2.0f, Manner.Common, Look(0xFFE8B0, 0x5A3A2A, -6), c =>
        {
            c.M.At("Hips").Wood(0xA8683E).Box(V(0, .50f, 0), V(.80f, .38f, .46f), .05f);
            // Equal radii make the cone a straight barrel, lying along x. Its lower half dips into
            // the chest, whose top is at .88, so only the curved upper part shows as a lid. It is
            // also the shape that carries the face, since this figure makes no c.Body call.
            var lid = c.M.At("Head").Wood(0xB87A4A).Cone(V(-.42f, 1.16f, -.04f), V(.42f, 1.16f, -.04f), .46f, .46f);
            c.Face(lid, V(0, 1.28f, 0), 1.9f, 1.3f);
            c.M.At("Hips").Felt(0x3A2438).Box(V(0, .90f, 0), V(.72f, .06f, .42f), .02f);
            foreach (var x in Creature.Sides)
            {
                c.M.At("Hips").Felt(0x6A4030).Box(V(x * .46f, .50f, 0), V(.08f, .39f, .475f), .02f);
                // The quarter turn about z stands the ring upright around the lid. Its radius
                // equals the lid's .46, so the band follows the curve and half its thickness
                // shows; the two radii must change together.
                c.M.At("Head").Felt(0x6A4030).Ring(V(x * .46f, 1.18f, -.04f), .46f, .06f, Turned(0, 0, 90));
                c.M.At("Hips").Metal(0xF6BE3E).Box(V(x * .46f, .74f, .49f), V(.10f, .09f, .03f), .02f);
            }
            // Over the mouth, as with all of them.
            c.M.At("Hips").Yarn(0xC84A6E).Strand(.10f, .10f, V(-.82f, .90f, .10f), V(-.50f, .88f, .50f), V(.50f, .92f, .50f), V(.82f, .90f, .10f));
            c.M.At("WingR").Felt(0x5A8AC0).Strand(.15f, .13f, V(.62f, .94f, .30f), V(.96f, .80f, .36f), V(1.08f, .46f, .38f));
            // The cuff stays on "WingR" from the line above and overlaps the sleeve's last point,
            // so it swings with the sleeve.
            c.M.Felt(0xFFF6E8).Ball(V(1.10f, .34f, .38f), V(.14f, .13f, .12f));
            c.M.At("HairTip").Felt(0x7AB86A).Ball(V(-.34f, 1.64f, -.04f), V(.20f, .12f, .18f))
                .Cone(V(-.34f, 1.70f, -.04f), V(-.10f, 2.0f, -.10f), .08f, .03f);
            c.Feet(0x5A3A2A, .44f);
            c.Patch(V(-.18f, .46f, .47f), .10f);
        }),
    };

    /// <summary>Lost in the straw, hatched by mistake.</summary>
    public static readonly Kind ButtonChick = new(620, .22f, .40f, .2f, .75f, Manner.Small, Look(0xFFE8B0, 0x5A3A4A, 0), c =>
    {
        // The quarter turn about x lays the disc on its side, so the flat of the button faces
        // forwards. The rim sits at z .07, level with the front of the disc.
        c.M.At("Hips").Felt(0xE8607A).Skirt(V(0, .38f, 0), .07f, .31f, .31f, .04f, Turned(90, 0, 0))
            .Ring(V(0, .38f, .07f), .25f, .04f, Turned(90, 0, 0));
        foreach (var x in Creature.Sides)
        {
            c.M.Felt(0x5A3A4A).Ball(V(x * .09f, .46f, .08f), V(.045f, .055f, .03f)).Ball(V(x * .09f, .30f, .08f), V(.04f, .04f, .03f));
            c.M.At(x < 0 ? "FootL" : "FootR").Felt(0xE8783E).Ball(V(x * .11f, .05f, .06f), V(.075f, .05f, .11f));
        }
        // The beak starts between the four holes and narrows from .055 to .015 as it points
        // forwards and slightly down.
        c.M.At("Hips").Felt(0xE8783E).Cone(V(0, .38f, .08f), V(0, .36f, .24f), .055f, .015f);
    });
}

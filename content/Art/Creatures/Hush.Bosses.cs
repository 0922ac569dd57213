/*
 * Holds the building plans of five large Hush creatures, looked up by model name. An entry pairs
 * its measures, manner and look with a function that is only stored here and runs when it is
 * called with a c to build on. That function lays coloured shapes on named bones and passes the
 * shape that carries the eyes to Face. A line that names no bone goes on with the one named before
 * it, so moving a line can move its shape to another bone. Entries are set by index, so a second
 * one under the same name would silently replace the first.
 */
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

internal static partial class Hush
{
    /// <summary>Three times as high as a companion, built from one idea that reads from afar, with parts that can move.</summary>
    static readonly Dictionary<string, Kind> bosses = new()
    {
        // First boss: a scarf so long that it sits on itself. Bells hang dumb in its fringes.
        ["P_OldMuffler"] = new(2500, 1.1f, 2.2f, 1.1f, 3.7f, Manner.Boss, Look(0xFFE86A, 0x7A6298, 14), c =>
        {
            // The four arrays run side by side, one place for each coil from the ground up. The
            // loop counts by wool alone, so a shorter neighbour would throw an index error and a
            // longer one would be cut off.
            int[] wool = [0x8A4A7A, 0xE0A83A, 0x4E8A7A, 0xC8505A, 0x8A4A7A, 0xE0A83A];
            float[] wide = [1.28f, 1.34f, 1.22f, 1.04f, .62f, .50f], up = [.30f, .82f, 1.34f, 1.82f, 2.66f, 2.98f],
                thick = [.36f, .35f, .34f, .31f, .24f, .20f];
            for (var i = 0; i < wool.Length; i++)
            {
                // Coils 0 to 2 (up to 1.34) stay with the hips and 3 to 5 (from 1.82) go with the
                // head. The jump from 1.82 to 2.66 leaves room for the dark ball with the face at
                // 2.26.
                var bone = i < 3 ? "Hips" : "Head";
                // wide is the outer reach of a coil, so the ring's own radius is wide less thick:
                // the lowest has .92, and .92 + .36 gives 1.28 again. The remainder i % 2 shifts
                // and tilts neighbours opposite ways, -.04 and -5 degrees for even coils, +.04 and
                // +5 for odd ones.
                c.M.At(bone).Yarn(wool[i]).Ring(V(i % 2 * .08f - .04f, up[i], 0), wide[i] - thick[i], thick[i],
                    Turned(i % 2 * 8 - 4, 0, i % 2 * 10 - 5)).Skirt(V(0, up[i], 0), thick[i] * .8f, wide[i] - thick[i], wide[i] - thick[i], .05f);
            }
            var dark = c.M.At("Head").Yarn(0xB8A4CC).Ball(V(0, 2.26f, 0), V(.80f, .50f, .74f));
            c.Face(dark, V(0, 2.27f, 0), 2.0f, 1.1f);
            c.M.At("HairTip").Yarn(0xFFF1D6).Ball(V(.08f, 3.36f, 0), .30f);
            foreach (var x in Creature.Sides)  // the two ends are its arms
            {
                var s = x < 0 ? "L" : "R";
                c.M.At("Arm" + s).Yarn(0xC8505A).Strand(.27f, .24f, V(x * .95f, 1.75f, .15f), V(x * 1.62f, 1.55f, .35f), V(x * 1.95f, .95f, .55f));
                // This band lies on the second stretch of the arm: at height 1.2 the line from
                // (1.62, 1.55) to (1.95, .95) has reached x 1.81. If the arm's points move, it
                // must move too.
                c.M.Yarn(0xE0A83A).Ball(V(x * 1.82f, 1.2f, .47f), V(.29f, .14f, .29f), .02f, Turned(0, 0, x * 26));
                // Three fringes fan out, because their tips are .19 apart and their roots only
                // .13.
                for (var i = -1; i < 2; i++)
                    c.M.Yarn(0xFFF1D6).Cone(V(x * 1.97f + i * .13f, .82f, .58f), V(x * 2.02f + i * .19f, .42f, .62f), .07f, .08f);
                // The bell goes to the hips, so it does not swing with the arm. The next round
                // names its own arm bone first, or the sleeve would end up here as well.
                c.M.At("Hips").Metal(0xC99A3A).Skirt(V(x * 1.12f, 1.02f, 1.00f), .15f, .20f, .10f, .04f).Ball(V(x * 1.12f, 1.20f, 1.00f), .08f);
            }
            // The point lies about 1.32 from the middle axis, just inside the second coil's reach
            // of 1.34, so it must follow if that coil changes.
            c.ThinPatch(V(.25f, .86f, 1.30f), .20f);
        }),
        ["P_LockKeepersCoat"] = new(2500, 1.2f, 2.3f, .9f, 3.9f, Manner.Boss, Look(0xB8F4F0, 0x8A3E2A, 12), c =>
        {
            var coat = c.Body(c.M.Felt(0xD8703E), .4f, 2.4f).Skirt(V(0, 1.30f, 0), 1.12f, 1.05f, .74f, .18f)
                .Ball(V(0, 2.2f, 0), V(1.02f, .42f, .58f), .22f);
            c.Face(coat, V(0, 1.92f, 0), 1.9f, .95f);
            c.M.At("Hips").Felt(0x3E8E92).Ring(V(0, .30f, 0), 1.0f, .12f);  // the lining shows at the hem
            c.M.Felt(0x9A4630).Box(V(0, 1.46f, .80f), V(.62f, .15f, .13f), .08f, .03f, Turned(-8, 0, 0));  // a storm flap where a mouth would be
            foreach (var x in Creature.Sides)
            {
                c.M.Metal(0xF5C044).Ball(V(x * .48f, 1.46f, .95f), V(.10f, .10f, .06f));
                c.M.Metal(0xF5C044).Ball(V(x * .20f, 1.06f, 1.0f), V(.10f, .10f, .06f)).Ball(V(x * .20f, .68f, 1.06f), V(.10f, .10f, .06f));
            }
            // What hangs on these comes off.
            c.Part(1, "ArmL", V(-1.62f, .80f, .44f));
            // The numbers 1, 2 and 3 return in the bone names Parts1, Parts2 and Parts3 below. The
            // left point is near the middle of the hand, the right one near that of the wheel,
            // which is the bulk of what hangs there.
            c.Part(2, "ArmR", V(1.62f, .60f, .70f));
            c.Part(3, "Head", V(0, 2.65f, 0));
            // an empty collar
            c.M.At("Head").Felt(0x3E8E92).Skirt(V(0, 2.62f, 0), .22f, .52f, .66f, .06f).Skirt(V(0, 2.80f, 0), .24f, .40f, .58f, .03f).Cut();
            // The hanger peaks at 2.86 and the hook starts at 2.88. The hook names no bone, so it
            // comes off together with the hanger.
            c.M.At("Parts3").Wood(0xB8743E).Strand(.11f, .09f, V(-.62f, 2.58f, 0), V(0, 2.86f, 0), V(.62f, 2.58f, 0));
            // its hook
            c.M.Metal(0xD8E0F0).Strand(.06f, .06f, V(0, 2.88f, 0), V(0, 3.22f, 0), V(.22f, 3.40f, 0), V(.24f, 3.66f, 0),
                V(0, 3.84f, 0), V(-.24f, 3.72f, 0));
            foreach (var x in Creature.Sides)
            {
                var s = x < 0 ? "L" : "R";
                c.M.At("Arm" + s).Felt(0xD8703E).Strand(.36f, .34f, V(x * .85f, 2.15f, 0), V(x * 1.42f, 1.75f, .15f), V(x * 1.62f, 1.15f, .38f));
                c.M.Felt(0x3E8E92).Ball(V(x * 1.62f, 1.06f, .40f), V(.37f, .12f, .37f), .02f, Turned(0, 0, x * 12));
                // The hands hang on the loose parts and not on the arm bones, while sleeve and
                // cuff stay behind. The right hand shares Parts2 with the wheel, so both go at
                // once.
                c.M.At(x < 0 ? "Parts1" : "Parts2").Yarn(0xF7E3C0).Ball(V(x * 1.62f, .78f, .44f), V(.27f, .30f, .25f))
                    .Cone(V(x * 1.45f, .80f, .55f), V(x * 1.30f, .92f, .66f), .10f, .09f);
            }
            // the sluice wheel
            c.M.At("Parts2").Metal(0xC8D8E8).Ring(V(1.62f, .55f, .72f), .44f, .065f, Turned(90, 0, 0))
                .Cone(V(1.20f, .55f, .72f), V(2.04f, .55f, .72f), .05f, .05f).Cone(V(1.62f, .13f, .72f), V(1.62f, .97f, .72f), .05f, .05f);
            c.Patch(V(-.60f, .72f, .86f), .16f);
        }),
        // Second boss: smoke that has put on the cone which put out its light, and goes from lamp to lamp.
        ["P_Snuffer"] = new(2500, 1.1f, 2.0f, .85f, 3.6f, Manner.Boss, Look(0xFFC46A, 0x6A4A7A, 12), c =>
        {
            var smoke = c.Body(c.M.Yarn(0x8A6496), .4f, 2.0f);
            // Four balls make the broad foot, two the middle and one the top. That last one
            // reaches 1.62 + .56 = 2.18, well into the head, which begins at 1.56, so no gap opens
            // at the neck.
            foreach (var (x, y, z, r) in (ReadOnlySpan<(float, float, float, float)>)[(0, .72f, 0, .78f), (-.62f, .46f, .1f, .50f),
                (.64f, .50f, .06f, .52f), (.1f, .42f, .5f, .50f),
                (-.36f, 1.18f, .05f, .50f), (.34f, 1.24f, 0, .52f), (0, 1.62f, 0, .56f)])
                smoke.Ball(V(x, y, z), r, .08f);
            var head = c.M.At("Head").Yarn(0xC8A0B8).Ball(V(0, 2.06f, .06f), V(.66f, .50f, .60f));
            c.Face(head, V(0, 2.02f, .06f), 2.0f, 1.1f);
            c.M.Yarn(0xE8883E).Ring(V(0, 1.66f, .08f), .56f, .19f, Turned(-6, 0, 0)).Cone(V(-.42f, 1.58f, .52f), V(-.56f, .98f, .80f), .15f, .18f);
            // The cone, its long handle, and a ring to hang it by.
            c.M.Metal(0xD8A040).Skirt(V(0, 2.84f, .02f), .50f, .86f, .13f, .05f, Turned(5, 0, -7)).Ball(V(-.06f, 3.40f, .06f), .12f);
            // The rim has the same tilt as the cone above it; change both together.
            c.M.Metal(0x9A6230).Ring(V(.05f, 2.38f, 0), .84f, .06f, Turned(5, 0, -7));
            // The hanging ring is stood upright by 90 degrees, and its lower edge, 3.60 - .16 =
            // 3.44, meets the end of the handle at 3.42.
            c.M.At("HairTip").Metal(0xD8A040).Strand(.075f, .06f, V(.55f, 2.72f, -.2f), V(1.12f, 3.0f, -.32f), V(1.42f, 3.42f, -.34f))
                .Ring(V(1.50f, 3.60f, -.34f), .16f, .045f, Turned(90, 0, 0));
            foreach (var x in Creature.Sides)  // a dead lantern in each hand
            {
                var s = x < 0 ? "L" : "R";
                c.M.At("Arm" + s).Yarn(0x7A5488).Strand(.27f, .19f, V(x * .60f, 1.52f, .05f), V(x * 1.22f, 1.58f, .25f), V(x * 1.52f, 1.16f, .46f));
                c.M.Felt(0x4A3458).Ball(V(x * 1.55f, 1.02f, .50f), V(.20f, .19f, .20f));
                // Lid and foot of the lantern are on the hand bone, apart from the arm, so it can
                // swing by itself.
                c.M.At("Hand" + s).Metal(0x8A5A3A).Skirt(V(x * 1.55f, .78f, .56f), .05f, .20f, .12f, .02f)
                    .Skirt(V(x * 1.55f, .34f, .56f), .05f, .20f, .20f, .02f);
                // The glass sits at .56, halfway between lid (.78) and foot (.34). Without a call
                // to Lit it stays dark.
                c.M.Felt(0x5A4A78).Ball(V(x * 1.55f, .56f, .56f), V(.21f, .21f, .21f));
            }
            c.ThinPatch(V(.30f, .98f, .62f), .18f);
        }),
        ["P_TheGreatHush"] = new(2500, 1.3f, 2.1f, 1.3f, 3.9f, Manner.Boss, Look(0xBFE8FF, 0x6A5EA0, 14), c =>
        {
            var body = c.Body(c.M.Yarn(0xA79CD0), .3f, 2.2f).Ball(V(0, 1.42f, 0), V(1.36f, 1.32f, 1.18f))
                .Ball(V(0, .62f, 0), V(1.50f, .62f, 1.28f), .3f);
            c.Face(body, V(0, 1.90f, 0), 1.7f, 1.0f);
            // The ring stands upright and the cut box takes off what lies below .55 + 1.0 = 1.55,
            // which leaves a headband. The box is 2 wide to each side, more than the ring's 1.55,
            // so no stump remains.
            c.M.At("Head").Felt(0x4A3E7E).Ring(V(0, 1.72f, -.06f), 1.42f, .13f, Turned(90, 0, 0))
                .Box(V(0, .55f, -.06f), V(2, 1.0f, .5f), .02f, .02f).Cut();
            c.Part(1, "ArmL", V(-1.5f, 1.62f, 0));
            c.Part(2, "ArmR", V(1.5f, 1.62f, 0));
            foreach (var x in Creature.Sides)
            {
                // The ear cups are on the loose parts declared just above. The star below names
                // the hips again, and so stays on the belly when a cup has gone.
                c.M.At(x < 0 ? "Parts1" : "Parts2").Yarn(0xE86A5A).Ball(V(x * 1.44f, 1.62f, -.02f), V(.34f, .66f, .64f));
                c.M.Felt(0x4A3E7E).Ball(V(x * 1.72f, 1.62f, -.02f), V(.13f, .40f, .39f));
                c.M.At("Hips").Metal(0xF6BE3E).Star(V(x * .52f, .34f, 1.30f), .13f);
            }
            // A quilt to the nose: four patches, for the four isles it has silenced.
            c.M.At("Hips").Felt(0x4E5EA8).Ring(V(0, 1.02f, .06f), 1.22f, .25f, Turned(-7, 0, 0));
            // The angle a is in radians, with 0 straight ahead, while Turned takes degrees. For a
            // = .3 the patch lies at x .43 and z 1.38 and is turned by 17 degrees, so that it
            // faces outwards.
            foreach (var (a, color) in (ReadOnlySpan<(float, int)>)[(-.9f, 0x7FB05A), (-.3f, 0xF0A04A), (.3f, 0x5FC0C8), (.9f, 0xD8604A)])
                c.M.Felt(color).Ball(V(Sin(a) * 1.44f, 1.16f - Cos(a) * .13f, Cos(a) * 1.44f), V(.24f, .19f, .075f), .01f,
                    Turned(-8, a * 180 / PI, 0));
            c.M.At("HairTip").Yarn(0x8A7EBE).Strand(.22f, .13f, V(.05f, 2.65f, 0), V(.22f, 3.05f, -.1f), V(.62f, 3.25f, -.14f),
                V(.95f, 3.05f, -.1f));
            c.M.Yarn(0xFFF1D6).Ball(V(1.02f, 2.90f, -.08f), .22f);
            c.Feet(0x5A4E8E, .62f, 2.4f);
            c.Patch(V(-.36f, .64f, 1.27f), .22f);
        }),
        ["P_LostEcho"] = new(2000, 1.0f, 1.55f, .6f, 2.7f, Manner.Tall,
            new(0x4AA8E0, 0x5A86C0, Eyes.Sleepy, Mouth.Round, Tilt: 10, Cheek: 0xA8C8FF, BrowWidth: .04f), c =>
        {
            var heart = c.M.At("Head").Felt(0xD8F0FF).Ball(V(0, 1.50f, 0), V(.52f, .47f, .48f)).Lit(.5f);
            c.Face(heart, V(0, 1.48f, 0), 2.2f, 1.6f);
            // A ring's height also decides its shift and tilt, so the disorder is the same at each
            // build. At 1.98 it moves by -.03 and leans 11.5 and 9.3 degrees; the sines keep this
            // within .06 and 12. A new height therefore gives a new slant.
            foreach (var (y, r, thick, color, bone) in (ReadOnlySpan<(float, float, float, int, string)>)[(1.98f, .44f, .055f, 0xA8E0FF,
                "HairTip"), (2.24f, .30f, .045f, 0xC8ECFF, "HairTip"),
                (2.44f, .17f, .035f, 0xFFFFFF, "HairTip"), (1.02f, .60f, .08f, 0x7CC4F4, "Hips"), (.72f, .47f, .07f, 0x5AA8E8, "Hips"), (.46f,
                    .33f, .06f, 0x4A8AD8, "Hips")])
                c.M.At(bone).Felt(color).Ring(V(Sin(y * 5) * .06f, y, 0), r, thick, Turned(Sin(y * 7) * 12, 0, Cos(y * 6) * 12)).Lit(.6f);
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0x9AD4FA)
                    .Strand(.10f, .05f, V(x * .52f, 1.32f, .05f), V(x * .86f, 1.18f, .16f), V(x * .96f, .88f, .24f)).Lit(.5f);
            c.M.At("Hips").Metal(0xF6BE3E).Cone(V(0, .40f, 0), V(0, .16f, 0), .035f, .03f).Ball(V(0, .12f, 0), .11f);  // a clapper without its bell
            c.Part(3, "Head", V(0, 1.50f, 0));
        }),
    };
}

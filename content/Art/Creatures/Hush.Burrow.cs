/*
 * Describes the creatures of the Burrow as a table from model name to building plan, with
 * measures, a manner and a function that models the body. Such a function usually starts with the
 * main mass, keeps it in a variable to add to it or light it, gives it to Face, and then dresses
 * it with muffler, limbs and patches. Left and right come from one loop whose x carries the sign,
 * so a factor x mirrors a position or an angle. Shapes that name no bone stay on the bone named
 * last, which makes the order of lines matter.
 */
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>The Hush of the Lantern Burrow: those whom one sees only by lamplight, and those who shine.</summary>
internal static partial class Hush
{
    /// <summary>
    /// This is a property and not a field: each read runs the whole initializer and gives a new
    /// table. Keep the result when several entries are needed; what is changed in one table does
    /// not show in the next.
    /// </summary>
    static Dictionary<string, Kind> Burrow => new()
    {
        // A mole of velvet, with sequins sewn on for company. In the dark they are of no use.
        ["P_Glimmole"] = new(2900, .55f, .95f, .62f, 1.75f, Manner.Round, Look(0xFFF0A8, 0x4A3A7A, 6), c =>
        {
            // Belly and head overlap: the lower ball reaches up to 1.32 and the upper one starts
            // at .66. Both are in one chain, so velvet stands for the whole body when it goes to
            // Face.
            var velvet = c.Body(c.M.Felt(0x7C6CC4), .2f, 1.0f).Ball(V(0, .66f, 0), V(.72f, .66f, .62f)).Ball(V(0, 1.12f, .08f), V(.52f, .46f, .48f), .16f);
            c.Face(velvet, V(0, 1.20f, .06f), 2.3f, 1.5f);
            // It has pulled its muffler up to its nose.
            c.M.At("Head").Felt(0xFF9AA8).Ball(V(0, 1.06f, .66f), V(.13f, .11f, .12f));
            c.M.At("Hips").Yarn(0xF2B04A).Ring(V(0, .84f, .08f), .52f, .14f, Turned(-10, 0, 3)).Cone(V(-.34f, .78f, .46f), V(-.44f, .36f, .56f), .12f, .14f);
            // At this height the body's front is at about z .58, and the pale belly comes to .66.
            // It must stay in front, or the velvet would swallow it.
            c.M.Felt(0xC4B8F0).Ball(V(0, .42f, .36f), V(.38f, .34f, .30f));
            // Sequins above height 1 move with the head, the others with the hips. Of the eight,
            // four fall on either side, and the one at .98 still counts as body.
            foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(-.58f, .98f, .20f), (.60f, .92f, .18f), (-.42f, 1.42f, .10f), (.38f, 1.44f, .12f),
                (.66f, .56f, .24f), (-.68f, .60f, .18f), (0, 1.56f, .16f), (.54f, 1.20f, .18f)])
                c.M.At(y > 1 ? "Head" : "Hips").Metal(0xFFE88A).Ball(V(x, y, z), V(.075f, .075f, .05f)).Lit(.9f);
            foreach (var x in Creature.Sides)
            {
                // spades for hands
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0xFF9AA8).Ball(V(x * .80f, .62f, .34f), V(.22f, .25f, .10f), .04f, Turned(0, x * 24, x * 16));
                // Minus a negative adds: the outer claws start at .46 + .03 = .49, the middle one
                // at .46. Their tips spread by .13 against .10 at the root.
                for (var i = -1; i < 2; i++)
                    c.M.Felt(0xFFF1D6).Cone(V(x * (.84f + i * .10f), .46f - (i * i) * -.03f, .40f), V(x * (.86f + i * .13f), .30f, .46f), .055f, .025f);
            }
            c.Feet(0xFF9AA8, .30f, 1.1f);
            c.Patch(V(.22f, .40f, .62f), .10f);
        }),
        // It always has a cold. Whenever it sneezes, a light goes out, and it is very sorry.
        ["P_Snuffling"] = new(2900, .5f, 1.1f, .50f, 2.25f, Manner.Small, Look(0xE8F8FF, 0x3A5A6A, 14), c =>
        {
            var fur = c.Body(c.M.Felt(0x6AB4B0), .2f, 1.1f).Ball(V(0, .58f, 0), V(.52f, .56f, .48f)).Ball(V(0, 1.18f, .06f), V(.46f, .42f, .42f), .14f);
            c.Face(fur, V(0, 1.30f, .06f), 2.3f, 1.5f);
            // a trunk, red at its end from all the blowing
            c.M.At("Head").Felt(0x6AB4B0).Strand(.17f, .10f, V(0, 1.08f, .40f), V(.10f, 1.00f, .70f), V(.26f, 1.04f, .92f), V(.34f, 1.18f, 1.02f));
            // It sits just beyond the trunk's last point and names no bone, so it stays on the
            // head with the trunk.
            c.M.Felt(0xE8584E).Ball(V(.36f, 1.22f, 1.04f), V(.15f, .14f, .14f));
            // its handkerchief
            c.M.At("Hips").Felt(0xFFF6E4).Ball(V(0, .82f, .34f), V(.44f, .16f, .22f), .05f).Cone(V(0, .80f, .46f), V(.04f, .40f, .54f), .30f, .05f, .06f);
            // The dot in the middle hangs lower, where the cloth stands further out, so it gets z
            // .70 and not .58. Comparing with 0 is exact here because x comes straight from the
            // list.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.20f, .80f), (.18f, .78f), (0, .62f)])
                c.M.Felt(0xE8584E).Ball(V(x, y, x == 0 ? .70f : .58f), V(.065f, .065f, .05f));
            // The snuffer of a candlestick is its nightcap.
            c.M.At("HairTip").Metal(0xE8B850).Cone(V(0, 1.56f, 0), V(.12f, 2.06f, -.04f), .36f, .05f, .03f);
            // The small ring stands upright on the tip: 2.16 - .10 = 2.06, which is where the cone
            // ends.
            c.M.Metal(0xFFE08A).Ring(V(0, 1.54f, 0), .38f, .06f, Turned(0, 0, -6)).Ring(V(.16f, 2.16f, -.04f), .10f, .035f, Turned(90, 0, 0));
            foreach (var x in Creature.Sides)
            {
                c.M.At("Head").Felt(0x8ACCC4).Ball(V(x * .52f, 1.34f, -.04f), V(.20f, .26f, .07f), .03f, Turned(0, x * 30, x * -20));
                // The inner ear takes the same angles as the outer one and lies .06 further
                // forward. Turn one without the other and the pink sinks into the fur.
                c.M.Felt(0xF8B0A8).Ball(V(x * .53f, 1.33f, .02f), V(.11f, .16f, .05f), .02f, Turned(0, x * 30, x * -20));
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0x6AB4B0).Cone(V(x * .44f, .84f, .18f), V(x * .52f, .66f, .44f), .11f, .09f);
            }
            c.M.At("Tail").Felt(0x4E9490).Strand(.08f, .04f, V(0, .34f, -.42f), V(-.36f, .24f, -.62f), V(-.64f, .44f, -.58f), V(-.70f, .72f, -.50f));
            c.Feet(0x4E9490, .24f);
            c.Patch(V(-.34f, .46f, .36f), .09f);
        }),
        // A mushroom that does not like the dark, either. Whoever stands beside it is seen.
        ["P_Glowbud"] = new(2500, .45f, .95f, .45f, 1.9f, Manner.Common, Look(0xFFF8D0, 0x9A5A3A, -6), c =>
        {
            var stalk = c.Body(c.M.Felt(0xFFF0D0), .2f, 1.0f).Skirt(V(0, .54f, 0), .46f, .50f, .36f, .14f);
            c.Face(stalk, V(0, .66f, 0), 2.2f, 1.4f);
            // The cut box spans heights .38 to 1.06 and is wider than the cap, so the ball, which
            // would reach down to .62, gets a flat underside at 1.06.
            var cap = c.M.At("Head").Felt(0xFFB840).Ball(V(0, 1.20f, 0), V(.86f, .58f, .80f)).Box(V(0, .72f, 0), V(2, .34f, 2), .02f, .08f).Cut();
            cap.Lit(.8f);
            // The spots are lit at 1.3 against the cap's .8, so they stand out from something that
            // glows already. They are flattened to .7 of their width in depth.
            foreach (var (x, y, z, r) in (ReadOnlySpan<(float, float, float, float)>)[(-.44f, 1.42f, .46f, .13f), (.30f, 1.58f, .42f, .15f), (.66f, 1.24f, .34f, .10f), (-.10f, 1.24f, .76f, .09f),
                (-.74f, 1.22f, .12f, .10f), (-.08f, 1.76f, .04f, .12f)])
                c.M.Felt(0xFFFAE0).Ball(V(x, y, z), V(r, r, r * .7f)).Lit(1.3f);
            // its gills, pulled up to its nose
            c.M.At("Hips").Yarn(0xE8784A).Ring(V(0, .36f, .02f), .48f, .13f, Turned(-7, 0, 4)).Cone(V(.30f, .30f, .40f), V(.40f, .04f, .50f), .10f, .12f);
            c.Feet(0xD8A87A, .24f);
            c.Patch(V(-.36f, .62f, .34f), .09f);
        }),
        // Pulled, twisted, and left to cool in a draught.
        ["P_BarleyTwist"] = new(2700, .5f, 1.1f, .5f, 2.2f, Manner.Small, Look(0xFFF0C0, 0x8A4A2A, -10), c =>
        {
            var sugar = c.Body(c.M.Felt(0xF09A2E), .2f, 1.5f);
            for (var i = 0; i < 15; i++)
            {
                // The balls climb from .30 to 1.77 while a runs to 8.68 radians, nearly one turn
                // and a half. The step of .105 is less than a ball's half height of .16, so they
                // merge into one rope.
                float a = i * .62f, y = .30f + i * .105f;
                // Its thickness shrinks from .40 to about .30 at the top. The result of Ball is
                // dropped: the call adds to sugar itself.
                sugar.Ball(V(Sin(a) * .15f, y, Cos(a) * .15f), V(.40f - i * .007f, .16f, .38f - i * .007f), .06f);
            }
            sugar.Lit(.25f);
            c.Face(sugar, V(0, 1.14f, 0), 2.0f, 1.3f);
            var stripe = c.M.At("Hips").Felt(0xFFF0D0);
            for (var i = 0; i < 18; i++)
            {
                // b and y + .082 are the a and y of the next round, so each piece ends where the
                // next begins. Change the steps of .5 and .082 in both places.
                float a = -1.1f + i * .5f, b = a + .5f, y = .24f + i * .082f;
                // Keeps the stripe off the face, which is at 1.14. Pieces 8 to 13 lie in that band
                // of height, but only those not turned to the back are left out: 12 (cosine .19)
                // and 13 (.63). Piece 11, at -.31, stays.
                if (y is > .84f and < 1.36f && Cos(a) > -.2f)
                    continue;
                stripe.Cone(V(Sin(a) * .47f, y, Cos(a) * .45f), V(Sin(b) * .47f, y + .082f, Cos(b) * .45f), .055f, .055f);
            }
            // The paper that it came in covers its mouth.
            c.M.At("Hips").Felt(0x5AB0B8).Ring(V(0, .84f, .02f), .44f, .11f, Turned(-5, 0, -4));
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0x8AD0D0).Cone(V(x * .46f, .86f, .10f), V(x * .86f, .92f, .14f), .07f, .22f, .05f);
            c.M.At("HairTip").Felt(0xF09A2E).Strand(.17f, .10f, V(.02f, 1.84f, 0), V(.12f, 2.04f, 0), V(.34f, 2.08f, 0), V(.42f, 1.92f, 0));
            c.Feet(0xC86A2A, .22f);
            c.Patch(V(.26f, .46f, .42f), .09f);
        }),
        // She has heard that what one sits on long enough hatches. So she collects lights.
        ["P_BroodyDusk"] = new(5200, 1.0f, 2.2f, 1.2f, 3.9f, Manner.Boss, Look(0xFFF0A8, 0x2A3A5E, 10), c =>
        {
            var plume = c.M.At("Hips").Felt(0x4A86AC).Ball(V(0, 1.20f, -.06f), V(1.44f, 1.02f, 1.10f)).Ball(V(0, .66f, 0), V(1.56f, .52f, 1.20f), .2f);
            // The neck runs from 1.90 to 2.42. It bridges the plumage, which ends at 2.22, and the
            // head, which starts at 1.96.
            var head = c.M.At("Head").Felt(0x6AA4C0).Ball(V(0, 2.56f, .16f), V(.62f, .60f, .56f)).Cone(V(0, 1.90f, .06f), V(0, 2.42f, .14f), .66f, .52f, .16f);
            c.Face(head, V(0, 2.62f, .16f), 2.1f, 1.4f);
            // stars, sewn on for the night
            foreach (var (x, y, z, size) in (ReadOnlySpan<(float, float, float, float)>)[(-.74f, 1.48f, .82f, .17f), (.82f, 1.30f, .84f, .20f), (-.20f, 1.10f, 1.08f, .15f),
                (.34f, 1.74f, .74f, .13f), (-1.10f, .92f, .76f, .14f)])
                plume = c.M.At("Hips").Felt(0xFFE08A).Star(V(x, y, z), size).Lit(.6f);
            // The shawl keeps her beak warm, and shut.
            c.M.Yarn(0xE8784A).Ring(V(0, 2.16f, .12f), .60f, .20f, Turned(-8, 0, 4)).Cone(V(-.46f, 2.06f, .50f), V(-.66f, 1.42f, .92f), .17f, .20f);
            c.M.At("Head").Felt(0xF6BE4A).Cone(V(0, 2.42f, .70f), V(0, 2.30f, .98f), .15f, .05f, .04f);
            c.M.At("HairTip").Felt(0xC84A6A).Cone(V(-.02f, 3.02f, .10f), V(.46f, 3.62f, -.06f), .50f, .07f, .05f);
            // Rim and bobble name no bone and so swing with the cap. The bobble sits just past the
            // cap's tip.
            c.M.Yarn(0xFFE6B0).Ring(V(-.02f, 3.00f, .12f), .50f, .11f, Turned(4, 0, -7)).Ball(V(.52f, 3.72f, -.08f), .17f);
            foreach (var x in Creature.Sides)
            {
                var wing = c.M.At(x < 0 ? "WingL" : "WingR").Felt(0x34688E).Ball(V(x * 1.40f, 1.24f, .12f), V(.30f, .70f, .66f), .06f, Turned(0, 0, x * 12));
                // Three feathers go along the lower edge, at z -.30, .10 and .50, each a little
                // higher and further out. Added to wing, they share its bone and colour.
                for (var i = 0; i < 3; i++)
                    wing.Ball(V(x * (1.50f + i * .05f), .64f + i * .04f, -.30f + i * .40f), V(.18f, .30f, .22f), .08f);
            }
            // The square of i lowers the outer feathers: tips at 2.42 in the middle, then 2.34,
            // then 2.10. The colour test asks for 0 because -1 % 2 is -1 in C#, so a test for 1
            // would miss one side.
            for (var i = -2; i < 3; i++)
                c.M.At("Tail").Felt(i % 2 == 0 ? 0x34688E : 0x6AA4C0).Cone(V(i * .16f, 1.60f, -.90f), V(i * .34f, 2.42f - i * i * .08f, -1.40f), .24f, .17f, .05f);
            // What she sits on.
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.92f, .86f), (-.32f, 1.12f), (.34f, 1.12f), (.94f, .84f)])
                c.M.At("Hips").Felt(0xFFE07A).Ball(V(x, .24f, z), V(.25f, .31f, .25f)).Lit(1.3f);
            // No bone is named, so the nest stays on the hips with the eggs. Its upper ring ends
            // at .38 and the eggs at .55, so their tops look out.
            c.M.Yarn(0xB8804A).Ring(V(0, .12f, .02f), 1.42f, .16f).Ring(V(0, .26f, .02f), 1.50f, .12f, Turned(2, 0, 2));
            c.Patch(V(.10f, 1.42f, 1.02f), .15f);
        }),
        // The lamp of the whole hill. Everybody who went to bed asked it to stay on a little longer.
        ["P_LastLight"] = new(7000, 1.2f, 2.3f, .95f, 4.2f, Manner.Boss, Look(0xFFFFE8, 0x9A4A2E, 8), c =>
        {
            // a foot of brass, and a bulb of felt that glows
            c.M.At("Hips").Metal(0xE8A84A).Skirt(V(0, .34f, 0), .14f, 1.06f, .82f, .10f).Skirt(V(0, .66f, 0), .22f, .62f, .42f, .08f);
            c.M.Metal(0xFFD878).Ring(V(0, .24f, 0), 1.04f, .10f).Ring(V(0, .90f, 0), .50f, .09f);
            var glass = c.M.At("Head").Felt(0xFFD070).Ball(V(0, 1.92f, 0), V(1.06f, 1.06f, .94f)).Cone(V(0, 1.30f, 0), V(0, .98f, 0), .74f, .48f, .14f);
            glass.Lit(.75f);
            c.Face(glass, V(0, 2.02f, 0), 1.9f, 1.25f);
            // The shade is its nightcap; it has slipped.
            c.M.At("HairTip").Felt(0xB84A5A).Skirt(V(.06f, 3.00f, -.06f), .46f, 1.12f, .56f, .08f, Turned(0, 0, -9));
            // Both rings lie .44 from the middle of the shade, below and above, and .07 to the
            // side, which is .44 times the tangent of 9 degrees. With another tilt these offsets
            // must be worked out again.
            c.M.Yarn(0xFFE6B0).Ring(V(-.01f, 2.56f, -.06f), 1.14f, .11f, Turned(0, 0, -9)).Ring(V(.13f, 3.44f, -.06f), .55f, .08f, Turned(0, 0, -9));
            for (var i = 0; i < 12; i++)
            {
                // Twelve steps of 30 degrees close the circle without doubling the first. As
                // twelve is even, the two colours also alternate across the seam.
                float a = i * PI / 6, x = Sin(a), z = Cos(a);
                c.M.Yarn(i % 2 == 0 ? 0xF2B04A : 0xFFE6B0).Cone(V(x * 1.14f, 2.50f + x * .18f, z * 1.14f - .06f), V(x * 1.18f, 2.24f + x * .18f, z * 1.18f - .06f), .05f, .085f);
            }
            // A quilt around its middle: it should have been in bed long ago.
            c.M.At("Hips").Felt(0x4E7A9A).Skirt(V(0, .98f, .02f), .26f, .98f, .80f, .12f, Turned(-3, 0, 4)).Ring(V(0, 1.24f, .02f), .80f, .15f, Turned(-3, 0, 4));
            for (var i = 0; i < 9; i++)
            {
                // Nine patches go from -1.5 to 1.5 radians, so only the front half is covered.
                // Even ones sit high and closer in (1.06, .92), odd ones low and further out (.88,
                // .98), as the quilt widens downwards.
                float a = -1.5f + i * .375f, y = i % 2 == 0 ? 1.06f : .88f, r = i % 2 == 0 ? .92f : .98f;
                c.M.Felt(i % 3 == 0 ? 0xF2B04A : i % 3 == 1 ? 0xF4DEB8 : 0xE8705A).Box(V(Sin(a) * r, y, Cos(a) * r), V(.12f, .10f, .05f), .04f, .02f, Turned(0, a * 180 / PI, 0));
            }
            foreach (var x in Creature.Sides)
            {
                // The chains that one pulls are its arms.
                var s = x < 0 ? "L" : "R";
                // The links are .20 apart and .17 thick, so they show as single beads. The fifth
                // ends at x 1.46, y .94.
                for (var i = 0; i < 5; i++)
                    c.M.At("Arm" + s).Metal(0xFFD878).Ball(V(x * (1.06f + i * .10f), 1.62f - i * .17f, .26f + i * .04f), .085f);
                // Nearly where a sixth link would be (1.56, .77, .46), so the handle carries on
                // the line of the chain.
                c.M.Felt(0xE8584E).Ball(V(x * 1.56f, .74f, .46f), V(.17f, .22f, .17f));
            }
            c.Patch(V(-.34f, .62f, .50f), .13f);
        }),
    };
}

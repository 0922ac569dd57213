/*
 * Makes the kinds of creature that belong to the water, modelled from simple solids on named
 * bones. Each read of Tides gives a new table, and each Kind in it keeps a delegate that does the
 * modelling when it is called with a Creature. A delegate lays down the large solids, gives the
 * face to one of them and sets smaller parts around it, changing the bone with c.M.At as it goes.
 * The hermit also adds a bone of its own, Tender, and must do so before anything is put on it.
 */
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>The Hush of the Tide Marble, who come and go with the water.</summary>
internal static partial class Hush
{
    /// <summary>What of a hermit is outside of its house.</summary>
    public const string Tender = "Tender";

    /// <summary>
    /// This is a property and not a field: every read fills the whole table again, so a caller that
    /// needs several kinds should keep the result. For the same reason it has no place in the order
    /// of the static field initialisers.
    /// </summary>
    static Dictionary<string, Kind> Tides => new()
    {
        // A sponge drinks every sound. Under water only its straw tells where it sits.
        ["P_Ebbling"] = new(2700, .4f, .7f, .55f, 1.3f, Manner.Broad, Look(0xFFF6B8, 0x8A3A4A, -6), c =>
        {
            var sponge = c.M.At("Hips").Felt(0xF48A6A).Ball(V(0, .56f, 0), V(.70f, .46f, .54f)).Ball(V(-.36f, .84f, -.06f), V(.32f, .24f, .32f), .12f)
                .Ball(V(.30f, .90f, -.06f), V(.36f, .26f, .34f), .12f);
            c.Face(sponge, V(0, .62f, 0), 1.9f, 1.1f);
            // what it has soaked up
            foreach (var (x, y, z, size) in (ReadOnlySpan<(float, float, float, float)>)[(-.54f, .70f, .32f, .10f), (.57f, .52f, .30f, .09f), (-.34f, 1.00f, .20f, .10f),
                (.44f, 1.02f, .18f, .11f), (.08f, 1.00f, .30f, .07f), (.62f, .80f, .14f, .07f)])
            {
                // The hole is cut out of the sponge itself, through the variable, though the face
                // has been set and other shapes begun since.
                sponge.Ball(V(x, y, z), size, .02f).Cut();
                // The dark ball is drawn inward and made smaller so that it shows only at the
                // bottom of its hole: the first, at -.54, .70, .32 with size .10, gets its lining
                // at about -.49, .68, .25 with size .092. It is a shape apart from the sponge, so
                // the Cut leaves it alone.
                c.M.Felt(0xA8424A).Ball(V(x * .90f, y * .97f, z * .78f), size * .92f);
            }
            // a knitted belt of foam over its mouth
            c.M.Yarn(0xEFFFFA).Ring(V(0, .33f, .02f), .60f, .12f, Turned(-4, 0, 3));
            c.M.At("HairTip").Wood(0xFFE08A).Strand(.07f, .065f, V(.30f, 1.02f, -.10f), V(.34f, 1.66f, -.12f), V(.56f, 1.92f, -.10f));
            // The stripes follow the lean of the straw, which goes from x .30 at the foot to .34
            // at 1.66, and are a little wider than its .07. If the straw is bent, they must be
            // moved by hand.
            c.M.Felt(0x2E8AA8).Ring(V(.335f, 1.42f, -.12f), .075f, .035f).Ring(V(.345f, 1.60f, -.12f), .075f, .035f);
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "FootL" : "FootR").Felt(0xC85A50).Ball(V(x * .36f, .08f, .20f), V(.17f, .09f, .20f));
            c.Patch(V(.24f, .26f, .62f), .09f);
        }),
        // It has taken the buoy for its shell, and wound weed around the bell in it.
        ["P_Buoyback"] = new(3200, .6f, .8f, .6f, 2.0f, Manner.Round, Look(0xFFF0A8, 0x2E4A5E, -8), c =>
        {
            var belly = c.M.At("Hips").Felt(0x4FA088).Ball(V(0, .46f, 0), V(.72f, .42f, .62f));
            var head = c.M.At("Head").Felt(0x6CBE9C).Ball(V(0, .64f, .56f), V(.38f, .34f, .34f));
            c.Face(head, V(0, .68f, .56f), 2.1f, 1.3f);
            c.M.At("Hips").Yarn(0xF0DCA8).Ring(V(0, .40f, .02f), .70f, .10f);
            // the buoy
            c.M.Metal(0xE84E4A).Skirt(V(0, .98f, -.10f), .24f, .62f, .52f, .06f);
            // The buoy is a stack of three drums that meet edge to edge: the red one ends at .98 +
            // .24 = 1.22, this begins at 1.36 - .15 = 1.21 and ends at 1.51, and the last begins
            // at 1.52. Each is narrower than the one below.
            c.M.Felt(0xFFF6E8).Skirt(V(0, 1.36f, -.10f), .15f, .50f, .40f, .04f);
            c.M.Metal(0xE84E4A).Skirt(V(0, 1.64f, -.10f), .12f, .38f, .30f, .04f);
            foreach (var x in (ReadOnlySpan<float>)[-.20f, .20f])
                c.M.At("Tail").Wood(0x5A4A5A).Cone(V(x, 1.74f, -.10f), V(x * .4f, 2.28f, -.10f), .045f, .04f);
            c.M.Metal(0xF6BE3E).Skirt(V(0, 1.94f, -.10f), .10f, .17f, .09f, .03f).Ball(V(0, 2.34f, -.10f), .09f);
            c.M.Felt(0x2E7A5E).Ring(V(0, 1.92f, -.10f), .15f, .055f, Turned(12, 0, -10)).Cone(V(.14f, 1.90f, -.02f), V(.30f, 1.60f, .12f), .05f, .06f);
            foreach (var x in Creature.Sides)
            {
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0x3E8A78).Ball(V(x * .80f, .42f, .20f), V(.30f, .08f, .18f), .04f, Turned(0, x * 24, x * -18));
                c.M.At(x < 0 ? "FootL" : "FootR").Felt(0x3E8A78).Ball(V(x * .46f, .12f, -.26f), V(.20f, .08f, .17f));
            }
            c.Patch(V(.36f, .38f, .52f), .09f);
        }),
        // A stick from a seaside shop. The same word runs through all of it, but nobody hears it.
        ["P_SeasideRock"] = new(2500, .5f, 1.0f, .45f, 1.9f, Manner.Round, Look(0xFFF0C0, 0x8A2E5A, -8), c =>
        {
            var stick = c.M.At("Hips").Metal(0xFF8AB4).Cone(V(0, .34f, 0), V(0, 1.40f, 0), .50f, .46f, .04f);
            c.Face(stick, V(0, .96f, 0), 1.8f, 1.1f);
            c.M.Felt(0xFFF8F0).Skirt(V(0, 1.62f, 0), .10f, .40f, .40f, .05f);
            c.M.Felt(0xE8406A).Ring(V(0, 1.70f, 0), .20f, .05f);
            // Five stripes, 1.26 radians apart, go once round the stick, as 5 * 1.26 is 6.30,
            // about a full turn. Each winds on by 1 radian while it climbs from .16 to 1.48, less
            // than the gap to the next, so they never cross. Sin and Cos take radians here, but
            // Turned takes degrees.
            for (var i = 0; i < 5; i++)
                c.M.Metal(0xE8406A).Strand(.05f, .05f, V(Sin(i * 1.26f) * .49f, .16f, Cos(i * 1.26f) * .49f), V(Sin(i * 1.26f + .5f) * .50f, .78f, Cos(i * 1.26f + .5f) * .50f),
                    V(Sin(i * 1.26f + 1) * .47f, 1.48f, Cos(i * 1.26f + 1) * .47f));
            // its paper has slipped down to its mouth
            c.M.Yarn(0xC8F4F0).Ring(V(0, .56f, .02f), .50f, .12f, Turned(-6, 0, 4));
            foreach (var x in Creature.Sides)
                c.M.Felt(0xC8F4F0).Cone(V(x * .56f, .56f, .10f), V(x * .92f, .66f, .14f), .05f, .18f, .03f);
            c.Feet(0xB83A6A, .24f);
            c.Patch(V(.30f, .34f, .44f), .09f);
        }),
        // It has moved into the foghorn, and stopped it up so as to sleep.
        ["P_FoghornHermit"] = new(5200, 1.0f, 1.7f, 1.1f, 3.7f, Manner.Boss, Look(0xFFF0A8, 0x6A2E3A, -12), c =>
        {
            // the horn, with its mouth to the sky
            var horn = c.M.At("Hips").Metal(0xE8B040).Strand(.86f, .52f, V(-.50f, .92f, -.30f), V(-.92f, 1.60f, -.34f), V(-.60f, 2.36f, -.30f), V(-.10f, 2.62f, -.24f));
            // The ball that hollows the mouth is centred on the axis of the horn, about 1.60
            // beyond its end at .62, 3.20. With a radius of 1.75 it reaches .15 into the horn. The
            // rim and the stuffing are turned by -52 to stand square to that axis, so all of them
            // have to change if the horn is tilted.
            horn.Cone(V(-.14f, 2.62f, -.24f), V(.62f, 3.20f, -.10f), .46f, .98f, .08f).Ball(V(1.89f, 4.17f, -.10f), 1.75f, .04f).Cut();
            c.M.Metal(0xF8D880).Ring(V(.66f, 3.23f, -.09f), .98f, .11f, Turned(4, 0, -52));
            c.M.Felt(0x2E7A62).Ball(V(.68f, 3.24f, -.10f), V(.82f, .40f, .80f), turn: Turned(0, 0, -52)).Ball(V(1.04f, 3.40f, .26f), .34f, .1f).Ball(V(.70f, 3.70f, .10f), .30f, .1f);
            // The two bands sit where the horn bends, and so each needs its own tilt: the test on
            // x gives 50 to the first, with .70, and 96 to the second, with 1.02.
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(.70f, 1.10f, .92f), (1.02f, 1.92f, .76f)])
                c.M.Metal(0xC8862E).Ring(V(.08f - x, y, -.32f), r * .92f, .07f, Turned(0, 0, x < .9f ? 50 : 96));
            foreach (var (x, y, z, size) in (ReadOnlySpan<(float, float, float, float)>)[(-1.20f, 1.30f, .36f, .13f), (-1.36f, 1.52f, .26f, .10f), (-.98f, 2.32f, .26f, .12f)])
                c.M.Felt(0xFFF4E4).Ball(V(x, y, z), size);
            // all that is soft of it
            c.Skeleton.Add("Hips", Tender, V(.10f, .70f, .30f) - c.Skeleton["Hips"]);
            var face = c.M.At("Head").Felt(0xE8705A).Ball(V(.34f, 1.02f, .44f), V(.72f, .62f, .56f));
            c.Face(face, V(.34f, 1.12f, .44f), 1.9f, 1.1f);
            c.M.At("Hips").Yarn(0x7AB8A8).Ring(V(.30f, .62f, .40f), .64f, .17f, Turned(-10, 0, -6));
            // The feelers stand at .08 and .60, which is .26 to each side of the face at .34, and
            // not at equal distances from zero. The factors widen the gap from .52 to .78 on the
            // way up.
            foreach (var x in (ReadOnlySpan<float>)[.08f, .60f])
                c.M.At("HairTip").Felt(0xE8705A).Strand(.07f, .04f, V(x, 1.56f, .50f), V(x * 1.25f + .04f, 1.98f, .60f), V(x * 1.5f + .10f, 2.24f, .72f));
            foreach (var x in Creature.Sides)
            {
                // The bone Tender was added under Hips with the difference of two positions, since
                // a bone's place is given from its parent: were Hips at 0, 1, 0, the offset would
                // be .10, -.30, .30. The .30 added to each x moves both claws to the side where
                // the soft body is, while the legs stay centred on zero.
                c.M.At(Tender).Felt(0xE8705A).Cone(V(x * .70f + .30f, .62f, .60f), V(x * 1.12f + .30f, .70f, .86f), .16f, .16f)
                    .Ball(V(x * 1.34f + .30f, .84f, .92f), V(.36f, .30f, .22f)).Cone(V(x * 1.46f + .30f, .98f, .94f), V(x * 1.20f + .30f, 1.36f, .96f), .17f, .06f, .05f)
                    .Cone(V(x * 1.56f + .30f, .90f, .94f), V(x * 1.70f + .30f, 1.30f, .96f), .14f, .05f, .05f);
                c.M.At(x < 0 ? "FootL" : "FootR").Felt(0xC8564E).Strand(.13f, .06f, V(x * .50f, .44f, .30f), V(x * 1.02f, .46f, .40f), V(x * 1.20f, .06f, .48f))
                    .Strand(.13f, .06f, V(x * .50f, .40f, -.10f), V(x * 1.06f, .42f, -.10f), V(x * 1.30f, .06f, -.06f));
            }
            c.ThinPatch(V(-.02f, .60f, .92f), .16f);
        }),
        // It is the part of the wave that goes back, and takes along whatever isn't held.
        ["P_Undertow"] = new(6500, 1.1f, 2.2f, 1.2f, 4.0f, Manner.Boss, Look(0xFFFBD8, 0x16305E, -10), c =>
        {
            var body = c.M.At("Hips").Felt(0x2A6EAE).Ball(V(0, .82f, 0), V(1.30f, .82f, .84f)).Ball(V(-.30f, 1.50f, -.04f), V(1.00f, .80f, .74f), .3f);
            // The lighter belly comes out to .24 + .66 = .90 in front, past the dark body's .84,
            // but stays inside it at the sides, so it shows only from the front.
            c.M.Felt(0x62B4DA).Ball(V(.06f, .84f, .24f), V(1.02f, .66f, .66f));
            var head = c.M.At("Head").Felt(0x62B4DA).Ball(V(-.24f, 2.30f, 0), V(.84f, .78f, .66f)).Cone(V(-.50f, 2.80f, -.04f), V(-.10f, 3.46f, 0), .56f, .34f, .2f);
            c.Face(head, V(-.10f, 2.24f, 0), 2.0f, 1.2f);
            // The crest curls over it to the front.
            c.M.At("HairTip").Felt(0x4A9AD0).Strand(.44f, .20f, V(-.56f, 2.96f, -.10f), V(-.36f, 3.62f, 0), V(.30f, 3.86f, .10f), V(.88f, 3.58f, .16f), V(1.02f, 3.16f, .18f));
            // Drops of foam along the crest, on the same bone as the crest, so that they go with
            // it when it sways.
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(.96f, 3.00f, .20f), (1.18f, 3.24f, .17f), (.74f, 3.10f, .15f), (1.16f, 3.56f, .19f), (.84f, 3.88f, .20f),
                (.40f, 4.08f, .18f), (-.06f, 4.04f, .17f), (1.26f, 2.96f, .11f), (.94f, 2.74f, .10f)])
                c.M.Felt(0xF4FFFC).Ball(V(x, y, .16f), size);
            // Layers of silk run down its back into the water.
            foreach (var (x, color, wide) in (ReadOnlySpan<(float, int, float)>)[(-1.02f, 0x4A9AD0, .26f), (-1.26f, 0x6CC0DC, .20f)])
                c.M.At("Tail").Felt(color).Strand(wide, wide * .7f, V(x * .72f, 2.76f, -.18f), V(x, 1.90f, -.10f), V(x * 1.16f, 1.02f, 0), V(x * 1.36f, .28f, .10f));
            // foam up to its nose
            for (var i = 0; i < 9; i++)
            {
                // From -1.44 to 1.44 radians, which is a little less than half a turn: the foam
                // goes round the front from side to side and leaves the back free.
                var a = (i - 4) * .36f;
                // The row is lowest in the middle, at 1.74, and rises to 1.88 at both ends. The
                // remainder of i makes every other ball larger, .26 instead of .21, so that it
                // looks like foam and not like beads.
                c.M.At("Head").Felt(0xF4FFFC).Ball(V(Sin(a) * .84f - .14f, 1.74f + Abs(i - 4) * .035f, Cos(a) * .66f), .21f + i % 2 * .05f);
            }
            // what it has taken along: a boat, a shoe, a ring
            c.M.At("Hips").Wood(0xC8844A).Ball(V(.74f, 1.10f, .62f), V(.36f, .14f, .18f), turn: Turned(0, -16, -22));
            // The sail stays on Hips with its hull, as do the shoe and the ring after it; the hull
            // had to choose that bone anew, since the foam before it was put on Head.
            c.M.Felt(0xFFF0D0).Cone(V(.78f, 1.22f, .64f), V(.92f, 1.66f, .60f), .17f, .03f, .03f);
            c.M.Felt(0xE8584A).Ball(V(-.62f, .78f, .80f), V(.26f, .13f, .15f), turn: Turned(0, 20, 24)).Cone(V(-.76f, .84f, .76f), V(-.84f, 1.08f, .72f), .11f, .12f, .06f);
            c.M.Felt(0xFFFFFF).Ring(V(-.02f, .52f, .88f), .24f, .085f, Turned(76, 0, -10));
            foreach (var x in Creature.Sides)
            {
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0x4A9AD0).Strand(.30f, .15f, V(x * 1.06f, 1.50f, .12f), V(x * 1.62f, 1.26f, .34f), V(x * 1.86f, .74f, .50f));
                // Three balls of different size around the end of the arm at 1.86, .74 make a hand
                // of spray. They name no bone, and so must come right after the arm of the same
                // side.
                c.M.Felt(0xF4FFFC).Ball(V(x * 1.88f, .62f, .52f), .19f).Ball(V(x * 1.70f, .52f, .62f), .14f).Ball(V(x * 2.04f, .50f, .46f), .13f);
                c.M.At(x < 0 ? "FootL" : "FootR").Felt(0xF4FFFC).Ball(V(x * .62f, .14f, .46f), V(.42f, .16f, .28f)).Ball(V(x * 1.10f, .12f, .26f), V(.30f, .14f, .24f));
            }
            c.Patch(V(.18f, 1.00f, .84f), .16f);
        }),
    };
}

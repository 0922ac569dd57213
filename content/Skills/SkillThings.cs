/*
 * Makes the meshes of the oversized items that skills show, and gives the colour of the scraps
 * that fly off them. A table maps an item's name to a method that builds it from simple shapes and
 * to that colour; the static constructor adds the entries that come in series. Of looks a name up,
 * draws into a new model and turns it into a mesh. A name that isn't known falls back to its unit,
 * and a unit with no entry gets its hand tool, centred and scaled. In the models Y is up, Z ahead,
 * and the player looks along X.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.World;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Skills;

/// <summary>
/// Models that companions drop or roll in their skills: the item of their trade, very large. Each has a radius of one unit around its centre, and
/// looks the same from both sides.
/// </summary>
internal static class SkillThings
{
    /// <summary>
    /// Second argument of each Model made here, tools from the hand included; only names that begin
    /// with "Crank " get OfTin instead.
    /// </summary>
    const int Triangles = 1400;

    /// <summary>Three of them come in one bundle.</summary>
    const int OfTin = 560;

    /// <summary>
    /// Colours are written 0xRRGGBB, the form that Kit.Rgb turns into a Color for the scraps. These
    /// three recur in many items, so a change here recolours all of those.
    /// </summary>
    const int Brass = 0xF6BE3E, Cream = 0xFFF1D6, Red = 0xE8483F;

    /// <summary>
    /// Mirrors a detail: a loop multiplies a coordinate or an angle by -1 and then by 1, so both
    /// sides get the same part. Index 0 is the negative side, which matters where signs are picked
    /// by index.
    /// </summary>
    static readonly float[] sides = [-1, 1];

    /// <summary>What reels win beside boxes and coins, in the order of their results: as coloured as the balls of wool that are then counted.</summary>
    static readonly int[] wonBalls = [0xE8584A, 0xF08AB0, 0x4EA0E0, 0xA06AD0];

    /// <summary>
    /// The key is a unit's name, that name with a number, or the name of a further item. Make draws
    /// into an empty Model and runs only when Of asks for the item; Scraps is the colour for
    /// ScrapsOf. A name written twice in this list throws nothing: the later entry replaces the
    /// earlier. Keep a new model at about one unit around its centre, because callers scale it by
    /// the radius they want.
    /// </summary>
    static readonly Dictionary<string, (Action<Model> Make, int Scraps)> all = new()
    {
        ["Rain cloud"] = (m =>
        {
            m.Felt(0x8A9AB8).Ball(V(0, .20f, -.40f), V(.36f, .40f, .46f), .1f).Ball(V(0, .38f, .10f), V(.42f, .52f, .50f), .1f)
                .Ball(V(0, .16f, .56f), V(.34f, .34f, .40f), .1f);
            // The cast gives the bracketed list a type, which foreach needs. Each drop runs from
            // -.34 down to -.70 and .08 back, and widens on its way, so it falls at a slant with
            // the thick end below.
            foreach (var z in (ReadOnlySpan<float>)[-.46f, 0, .46f])
                m.Felt(0x7AC4F0).Cone(V(0, -.34f, z), V(0, -.70f, z - .08f), .05f, .10f);
        }, 0x8A9AB8),
        ["Copper"] = (m =>
        {
            // Turned(0, 0, 90) lays the upright axis of the disc along X, so that its flat faces
            // look at the player. Other round items below use the same turn. The faces are at .13,
            // where the rims are then put.
            m.Metal(0xE07A3E).Skirt(V(0, 0, 0), .13f, 1, 1, .05f, Turned(0, 0, 90));
            foreach (var x in sides)
            {
                m.Metal(Brass).Ring(V(x * .13f, 0, 0), .86f, .07f, Turned(0, 0, 90));
                // A bell, as on all money of the isles.
                m.Metal(Brass).Cone(V(x * .15f, .34f, 0), V(x * .15f, -.22f, 0), .15f, .36f, .05f).Ball(V(x * .15f, .42f, 0), .12f)
                    .Ball(V(x * .17f, -.34f, 0), .11f);
                m.Metal(Brass).Cone(V(x * .15f, -.24f, -.46f), V(x * .15f, -.24f, .46f), .08f, .08f);
            }
        }, Brass),
        ["Marl"] = (m =>
        {
            m.Felt(0xC4643E).Ball(V(0, -.10f, 0), V(.94f, .86f, .94f)).Cone(V(0, .62f, 0), V(0, .92f, 0), .40f, .54f, .06f);
            m.Felt(0x48A8A0).Ring(V(0, .10f, 0), .93f, .09f).Ring(V(0, .95f, 0), .50f, .08f);
            // At this height the body is about .93 wide, so beads of radius .10 centred at .90 are
            // half sunk into it and stand out by about .07. One comes every 36 degrees.
            for (var i = 0; i < 10; i++)
                m.Felt(Cream).Ball(V(Sin(i * PI / 5) * .90f, -.24f, Cos(i * PI / 5) * .90f), .10f);
        }, 0xD9804E),
        ["Hazel"] = (m =>
        {
            m.Wood(0xD99A4E).Ring(V(0, 0, 0), .92f, .10f, Turned(0, 0, 90));
            // Eight is even, so the two colours alternate all the way round, also between the last
            // knob and the first.
            for (var i = 0; i < 8; i++)
                m.Felt(i % 2 == 0 ? 0x3E9E93 : 0xE8607E).Ball(V(0, Cos(i * PI / 4) * .92f, Sin(i * PI / 4) * .92f), V(.17f, .17f, .17f));
            // Each cone runs through the hub from rim to rim, so two of them, one upright and one
            // level, make four spokes on each side.
            foreach (var x in sides)
                for (var i = 0; i < 2; i++)
                    m.Yarn(Cream).Cone(V(x * .03f, Cos(i * PI / 2) * .9f, Sin(i * PI / 2) * .9f),
                        V(x * .03f, -Cos(i * PI / 2) * .9f, -Sin(i * PI / 2) * .9f), .035f, .035f);
            m.Metal(Brass).Ball(V(0, 0, 0), .2f);
        }, 0x6DB53E),
        ["Barley"] = (m =>
        {
            // The layers build outwards along X and each must reach past the one below to be seen:
            // the drum ends at .46, the skin at .52, the loaf at .68, and the cuts in its crust
            // are centred at .68.
            m.Felt(Red).Skirt(V(0, 0, 0), .46f, .94f, .94f, .04f, Turned(0, 0, 90));
            foreach (var x in sides)
            {
                m.Wood(0xF5C98A).Ring(V(x * .46f, 0, 0), .93f, .10f, Turned(0, 0, 90));
                m.Felt(Cream).Skirt(V(x * .48f, 0, 0), .04f, .84f, .84f, .02f, Turned(0, 0, 90));
                // A loaf for a drumhead.
                m.Felt(0xE09A4A).Ball(V(x * .52f, 0, 0), V(.16f, .50f, .50f));
                foreach (var z in (ReadOnlySpan<float>)[-.22f, 0, .22f])
                    m.Felt(0xFFE2AE).Cone(V(x * .68f, .22f, z - .05f), V(x * .68f, -.22f, z + .05f), .05f, .05f);
            }
        }, 0xE09A4A),
        ["Kestrel"] = (m =>
        {
            // A paper dart, seen from above.
            foreach (var (color, side) in (ReadOnlySpan<(int, float)>)[(0xFFFFFF, 1), (0xA9D8F5, -1)])
            {
                // One Felt call for each half keeps its six cones in one colour. They all start at
                // the nose, z = 1.05, and fan out to ends from .10 to .75 beside the middle, each
                // .10 further back, which gives the slanted rear edge.
                var wing = m.Felt(color);
                for (var i = 0; i < 6; i++)
                    wing.Cone(V(0, side * .03f, 1.05f), V(0, side * (.10f + i * .13f), -.50f - i * .10f), .03f, .10f, .05f);
            }
            m.Felt(Red).Cone(V(0, 0, 1.08f), V(0, 0, -.62f), .05f, .13f);
            m.Metal(Brass).Ball(V(0, 0, -.72f), .17f);
        }, Cream),
        ["Moss"] = (m =>
        {
            m.Felt(0x74C043).Ball(V(0, -.12f, -.08f), V(.58f, .56f, .82f), .1f).Ball(V(0, .16f, .46f), V(.56f, .44f, .46f), .1f);
            m.Felt(Cream).Ball(V(0, -.30f, .26f), V(.54f, .40f, .58f));
            foreach (var x in sides)
            {
                // Three balls, one in another, each smaller and further out: they reach .59, .64
                // and .68 along X, so from the side the white shows around the dark one and the
                // green around the white.
                m.Felt(0x74C043).Ball(V(x * .32f, .60f, .42f), .27f);
                m.Felt(0xFFFFFF).Ball(V(x * .42f, .63f, .46f), .22f);
                m.Felt(0x2A2440).Ball(V(x * .56f, .64f, .52f), .12f);
                m.Felt(0x4F9A34).Ball(V(x * .50f, -.30f, -.46f), V(.20f, .36f, .44f))
                    .Cone(V(x * .56f, -.62f, -.60f), V(x * .56f, -.66f, -.08f), .12f, .15f)
                    .Cone(V(x * .46f, -.30f, .52f), V(x * .50f, -.68f, .66f), .10f, .14f);
                m.Felt(0x2F6A2A).Strand(.035f, .035f, V(x * .54f, .14f, .86f), V(x * .60f, .04f, .62f), V(x * .62f, .12f, .36f));
            }
            m.Metal(Brass).Ball(V(0, -.36f, .84f), .16f);
        }, 0x74C043),
        ["Sedge"] = (m =>
        {
            // The strand goes through these points in turn and thins from .17 to .12: straight
            // down the shaft, round the bend at -.90 and up to z = .92, where the brass tip takes
            // over.
            m.Wood(0xE2B05C).Strand(.17f, .12f, V(0, 1.02f, 0), V(0, -.20f, 0), V(0, -.58f, .08f), V(0, -.86f, .34f), V(0, -.90f, .64f), V(0,
                -.66f, .90f), V(0, -.30f, .92f));
            m.Metal(Brass).Cone(V(0, -.34f, .92f), V(0, -.06f, .78f), .16f, .02f).Ball(V(0, 1.02f, 0), .20f);
            for (var i = 0; i < 4; i++)
                m.Yarn(i % 2 == 0 ? 0x2E8FD0 : Cream).Ring(V(0, .72f - i * .22f, 0), .17f, .10f);
            m.Felt(Red).Ring(V(0, -.17f, 0), .17f, .07f);
        }, 0x5AB4E8),
        ["Line"] = (m => m.Yarn(Cream).Cone(V(0, -1, 0), V(0, 1, 0), .075f, .075f), Cream),
        ["Larch"] = (m =>
        {
            // Four joints in a zigzag; each board lies between two neighbours, so moving a joint
            // moves both boards that meet there.
            ReadOnlySpan<(float Z, float Y)> joints = [(-.80f, .66f), (-.42f, -.62f), (.10f, .56f), (.50f, -.74f)];
            for (var i = 0; i < 3; i++)
            {
                var (a, b) = (joints[i], joints[i + 1]);
                var middle = V(0, (a.Y + b.Y) / 2, (a.Z + b.Z) / 2);
                // The box is long in Y, so the angle is measured from Y: Atan2 gets the Z
                // difference first. From (-.80, .66) to (-.42, -.62) that is Atan2(.38, -1.28),
                // about 163 degrees. The boards are at most 1.36 long, and a half length of .70
                // lets each reach just past its joints.
                var turn = Turned(Atan2(b.Z - a.Z, b.Y - a.Y) * 180 / PI, 0, 0);
                m.Wood(i == 1 ? 0xF3CF96 : 0xDDA15E).Box(middle, V(.08f, .70f, .17f), .05f, .02f, turn);
                // The marks are placed in the board's own directions and then turned with it;
                // added to the middle unturned, they would leave a slanted board. They are .21
                // apart, and the even ones, -2, 0 and 2, are longer.
                foreach (var x in sides)
                    for (var tick = -2; tick < 3; tick++)
                        m.Felt(0x54382C).Box(middle + Vector3.Transform(V(x * .09f, tick * .21f, -.09f), turn), V(.02f, .025f,
                            tick % 2 == 0 ? .08f : .05f), .01f, .01f, turn);
            }
            foreach (var (z, y) in joints)
                m.Metal(Brass).Ball(V(0, y, z), V(.17f, .13f, .13f));
            foreach (var (z, y) in (ReadOnlySpan<(float, float)>)[joints[0], joints[3]])
                m.Felt(0x3F9E6E).Ball(V(0, y, z), V(.15f, .22f, .22f));
        }, 0xE8B878),
        ["Copper box"] = (m => ReelBox(m, Red, Brass), Brass),
        ["Petal box"] = (m =>
        {
            ReelBox(m, 0x5AA886, 0xFF9AC0);
            foreach (var x in sides)
                Flower(m, V(x * .63f, .77f, 0), .15f, 0xE8485E);
        }, 0xFF9AC0),
        // The same eight results, each with a flower of its own.
        ["Petal drum"] = (m =>
        {
            m.Felt(Cream).Skirt(V(0, 0, 0), .26f, .58f, .58f, .03f, Turned(0, 0, 90));
            // places[i] is the eighth of the drum on which result i sits, counted from the side
            // that faces -Z. So result 2, with place 0, is in front while the drum is unturned.
            // Each number from 0 to 7 has to occur once, or two signs would share a place and
            // another would stay bare. colors is in the order of results and needs the same
            // length.
            ReadOnlySpan<int> places = [5, 7, 0, 4, 6, 2, 3, 1],
                colors = [0x9AD8F0, 0xFF9AC0, 0xB0A0A8, 0xE8485E, 0xC88A4A, 0xB0A0A8, 0xFFC23E, 0x8A8A9A];
            for (var i = 0; i < places.Length; i++)
            {
                var (sin, cos) = SinCos(places[i] * PI / 4);
                var at = V(0, -sin * .57f, -cos * .57f);
                // along is at right angles to the way outwards, so with X it spans the plane that
                // touches the drum at this spot. Petals laid out in it sit flat on the curved wall
                // at each of the eight places.
                Vector3 along = V(0, cos, -sin);
                for (var petal = 0; petal < 5; petal++)
                    m.Felt(colors[i]).Ball(at + V(Sin(petal * Tau / 5) * .11f, 0, 0) + along * (Cos(petal * Tau / 5) * .11f), .075f, .01f);
                m.Felt(0xFFF0B0).Ball(at * 1.08f, .055f, .005f);
            }
        }, 0xFF9AC0),
        // Eight signs, one for each result.
        ["Copper drum"] = (m =>
        {
            m.Felt(Cream).Skirt(V(0, 0, 0), .26f, .58f, .58f, .03f, Turned(0, 0, 90));
            // The same order of places as on the petal drum, so a result sits in the same spot on
            // both. The four wonBalls take results 2 to 5, which makes the ball numbered i result
            // i + 2; changing their count would break the match with the eight places.
            ReadOnlySpan<int> places = [5, 7, 0, 4, 6, 2, 3, 1],
                colors = [Brass, 0x3E9E93, .. wonBalls, 0xE98A3A, 0x8A8A9A];
            for (var i = 0; i < places.Length; i++)
            {
                var (sin, cos) = SinCos(places[i] * PI / 4);
                // The sign is turned by the same angle as its place, with a minus because the
                // places run down from the front. Its thin side then points out of the drum and
                // its face lies on the wall.
                var (at, turn) = (V(0, -sin * .57f, -cos * .57f), Turned(places[i] * -45, 0, 0));
                // Results 0 and 7 are boxes, a thick one and a flat one; all others are rounded
                // signs that differ only in colour.
                if (i is 0 or 7)
                    m.Felt(colors[i]).Box(at, V(.17f, i == 0 ? .15f : .04f, .08f), .04f, .02f, turn);
                else
                    m.Felt(colors[i]).Ball(at, V(.17f, .17f, .10f), .02f, turn);
            }
        }, Brass),
        ["Opal"] = (m => Bubble(m, 0xBFE6F8), 0xCDEBFA),
        ["Pearl"] = (m => Bubble(m, 0xF4DCF4), 0xF4E4F8),
        ["Copper reel"] = (m =>
        {
            // Here the axis lies along Z instead of X: Spin lines its reels up along Z and turns
            // them around that axis, so the signs on the wall pass before the player.
            m.Felt(Cream).Skirt(V(0, 0, 0), .26f, .58f, .58f, .03f, Turned(90, 0, 0));
            for (var i = 0; i < 4; i++)
            {
                var (sin, cos) = SinCos(i * PI / 2);
                var at = V(cos * .57f, sin * .57f, 0);
                var turn = Turned(0, 0, i * 90);
                // The discs are at 0 and 180 degrees, so a reel at rest shows one to either side.
                // The boxes between them are first turned by 45 degrees onto a corner and then to
                // their place; in a product of quaternions the right one acts first.
                if (i % 2 == 0)
                    m.Metal(0xE98A3A).Ball(at, V(.10f, .21f, .21f), .02f, turn);
                else
                    m.Felt(i == 1 ? 0x3E9E93 : 0x8A5CC0).Box(at, V(.07f, .14f, .14f), .04f, .02f, turn * Turned(45, 0, 0));
            }
        }, Brass),
        ["Bramble"] = (m =>
        {
            foreach (var z in sides)
                m.Wood(0xB07840).Cone(V(0, -1, z * .62f), V(0, .62f, z * .62f), .11f, .11f).Ball(V(0, .72f, z * .62f), .15f);
            foreach (var y in (ReadOnlySpan<float>)[-.56f, .22f])
                m.Wood(0xCF9450).Box(V(0, y, 0), V(.13f, .09f, .82f), .05f);
            var leaves = m.Yarn(0x4FA63A);
            // i / 3 is a whole number and gives the row, i % 3 the column: three rows at .52, .06
            // and -.40 with three balls each, which overlap into one hedge.
            for (var i = 0; i < 9; i++)
                leaves.Ball(V(0, .52f - i / 3 * .46f, (i % 3 - 1) * .40f), V(.24f, .30f, .28f), .08f);
            foreach (var x in sides)
                foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(.56f, -.30f), (.10f, .36f), (-.28f, -.22f), (.42f, .48f)])
                {
                    m.Felt(0xF2607E).Ball(V(x * .27f, y, z), .13f);
                    m.Felt(0xFFE28A).Ball(V(x * .38f, y, z), .06f);
                }
        }, 0x5DB544),
        ["Yarrow"] = (m =>
        {
            // A hare out of a shadow play, on its hind legs.
            m.Felt(0x3E2A6E).Ball(V(0, -.34f, -.14f), V(.24f, .46f, .42f), .12f).Ball(V(0, .24f, .22f), V(.24f, .25f, .33f), .10f)
                .Cone(V(0, -.20f, -.02f), V(0, .16f, .14f), .27f, .20f, .1f).Ball(V(0, -.56f, -.56f), .16f)
                .Cone(V(0, -.66f, -.06f), V(0, -.90f, .12f), .22f, .10f).Cone(V(0, -.92f, -.18f), V(0, -.92f, .34f), .10f, .09f)
                .Cone(V(0, -.10f, .18f), V(0, -.22f, .54f), .11f, .09f).Ball(V(0, -.17f, .58f), .11f);
            // An ear turns around its own middle, so the middle is moved towards the side it leans
            // to, or its root would come off the head. For -16 that is .19 back, for 4 it is .05
            // ahead.
            foreach (var (z, lean) in (ReadOnlySpan<(float, float)>)[(.06f, -16), (.26f, 4)])
                m.Felt(0x3E2A6E).Ball(V(0, .74f, z + lean * .012f), V(.10f, .42f, .13f), .05f, Turned(lean, 0, 0));
            foreach (var x in sides)
            {
                m.Felt(0xFFE06A).Lit(1.4f).Ball(V(x * .22f, .30f, .30f), V(.07f, .09f, .09f));
                m.Felt(0x8A6AC8).Ball(V(x * .09f, .76f, .10f), V(.04f, .28f, .06f), .02f, Turned(4, 0, 0));
            }
            m.Metal(Brass).Ball(V(0, -.02f, .36f), .12f);
        }, 0x6A48A0),
        ["Barley loaf"] = (m =>
        {
            m.Felt(0xE0A04E).Ball(V(0, 0, 0), V(.62f, .62f, .96f), .1f);
            m.Felt(0xF8D89A).Ball(V(0, -.26f, 0), V(.58f, .40f, .90f), .1f);
            foreach (var z in (ReadOnlySpan<float>)[-.46f, 0, .46f])
                foreach (var x in sides)
                    m.Felt(Cream).Cone(V(x * .50f, .30f, z - .10f), V(x * .12f, .62f, z + .12f), .06f, .06f, .05f);
        }, 0xF0BE6A),
        ["Marrow slice"] = (m =>
        {
            // Three discs around one centre, each narrower but thicker than the one before: .13,
            // .15 and .17. Rind, flesh and heart therefore show as rings on both faces without
            // lying in one plane.
            var flat = Turned(0, 0, 90);
            m.Felt(0x4E9A4A).Skirt(V(0, 0, 0), .13f, 1, 1, .05f, flat);
            m.Felt(0xCFE48A).Skirt(V(0, 0, 0), .15f, .86f, .86f, .04f, flat);
            m.Felt(0xF6F2C8).Skirt(V(0, 0, 0), .17f, .50f, .50f, .04f, flat);
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = SinCos(i * PI / 3);
                foreach (var x in sides)
                    m.Felt(0xE0A84E).Ball(V(x * .17f, cos * .32f, sin * .32f), V(.04f, .10f, .07f), 0, Turned(-i * 60, 0, 0));
            }
        }, 0xCFE48A),
        ["Bracken bark"] = (m =>
        {
            m.Wood(0x9A6238).Ball(V(0, 0, 0), V(.30f, .96f, .62f), .08f);
            foreach (var x in sides)
            {
                foreach (var z in (ReadOnlySpan<float>)[-.30f, 0, .30f])
                    m.Wood(0x6E4226).Cone(V(x * .27f, -.60f, z), V(x * .27f, .62f, z * .7f), .05f, .04f);
                m.Yarn(0x74BC4A).Ball(V(x * .28f, .34f, .16f), V(.10f, .20f, .20f), .05f).Ball(V(x * .28f, -.40f, -.20f), V(.10f, .16f, .18f), .05f);
            }
        }, 0x9A6238),
        // A splash that stands for a moment.
        ["Otter"] = (m =>
        {
            m.Felt(0x5AB8F0).Ball(V(0, -.30f, 0), V(.56f, .58f, .60f), .1f).Cone(V(0, -.10f, 0), V(0, .92f, -.18f), .50f, .05f, .14f);
            m.Felt(0xD8F2FF).Lit(.5f).Ball(V(.34f, -.22f, .26f), V(.16f, .26f, .14f)).Ball(V(-.34f, -.22f, .26f), V(.16f, .26f, .14f));
            foreach (var z in sides)
                m.Felt(0x8CD4FA).Ball(V(0, .42f, z * .62f), .15f).Ball(V(0, .04f, z * .82f), .10f);
        }, 0x8CD4FA),
        ["Gorse"] = (m =>
        {
            m.Wood(0xE8A83A).Box(V(0, -.14f, 0), V(.10f, .82f, .60f), .03f).Ball(V(0, .62f, 0), V(.10f, .36f, .60f), .03f);
            foreach (var x in sides)
            {
                // From here each part reaches further out than the last, or it would sink into the
                // door: the face is at .10, the grooves end at .13, the hinges at .145 and the bar
                // at .23.
                foreach (var z in (ReadOnlySpan<float>)[-.20f, .20f])
                    m.Wood(0xA8602E).Box(V(x * .10f, -.06f, z), V(.03f, .86f, .022f), .01f);
                m.Metal(0x8A8CA4).Box(V(x * .11f, .40f, -.24f), V(.035f, .07f, .34f), .02f)
                    .Box(V(x * .11f, -.62f, -.24f), V(.035f, .07f, .34f), .02f);
                // The bar is in its place.
                m.Wood(0x9A5A34).Box(V(x * .17f, -.10f, 0), V(.06f, .09f, .78f), .03f);
                m.Metal(Brass).Ball(V(x * .16f, .16f, .42f), .09f);
            }
        }, 0xE8A83A),
        ["Tansy"] = (m =>
        {
            // Folded out of one sheet: eight points, each with a light and a dark half.
            for (var i = 0; i < 8; i++)
            {
                var (sin, cos) = SinCos(i * PI / 4);
                // .42 radians is about 24 degrees, roughly half way to the next point at 45. The
                // second cone runs from the tip back to that notch and forms the other side of the
                // point.
                var (beside, along) = SinCos(i * PI / 4 + .42f);
                m.Felt(i % 2 == 0 ? 0xFFF6DC : 0xFFC23A).Cone(V(0, cos * .22f, sin * .22f), V(0, cos * .98f, sin * .98f), .20f, .05f)
                    .Cone(V(0, cos * .98f, sin * .98f), V(0, along * .46f, beside * .46f), .05f, .14f);
            }
            m.Felt(Red).Skirt(V(0, 0, 0), .22f, .30f, .30f, .06f, Turned(0, 0, 90));
            foreach (var x in sides)
                m.Metal(Brass).Ball(V(x * .24f, 0, 0), V(.12f, .17f, .17f));
        }, 0xFFD76A),
        ["Figgy"] = (m =>
        {
            m.Felt(0x6E3A24).Ball(V(0, -.12f, 0), V(.94f, .84f, .94f));
            var icing = m.Felt(0xFFF8F0).Ball(V(0, .40f, 0), V(.74f, .46f, .74f), .1f);
            // Seven drips around the rim of the icing, at heights -.02 and .14 in turn, so that
            // the edge looks as if it ran. As seven is odd, the last and the first are both low.
            for (var i = 0; i < 7; i++)
                icing.Ball(V(Sin(i * Tau / 7) * .72f, i % 2 * .16f - .02f, Cos(i * Tau / 7) * .72f), V(.16f, .26f, .16f), .1f);
            foreach (var z in sides)
                m.Felt(0x3E9A4E).Ball(V(0, .90f, z * .22f), V(.10f, .11f, .24f));
            m.Felt(Red).Ball(V(0, .95f, 0), .14f);
        }, 0x6E3A24),
        ["Tinker"] = (m =>
        {
            // A beetle on its way, with the key still turning.
            m.Felt(0x4EA898).Ball(V(0, -.10f, -.08f), V(.56f, .54f, .74f));
            m.Felt(0xE8A84A).Ball(V(0, -.14f, .66f), V(.36f, .34f, .32f));
            m.Metal(Brass).Cone(V(0, .40f, -.10f), V(0, .72f, -.10f), .07f, .07f);
            foreach (var z in sides)
                m.Metal(Brass).Ring(V(0, .84f, z * .24f - .10f), .18f, .08f, Turned(0, 0, 90));
            foreach (var x in sides)
            {
                m.Felt(0x2A2440).Ball(V(x * .28f, -.04f, .84f), .10f);
                for (var i = -1; i < 2; i++)
                    m.Felt(0x3A3A4A).Cone(V(x * .40f, -.40f, i * .42f), V(x * .54f, -.80f, i * .56f), .11f, .09f);
            }
        }, 0x4EA898),
        ["Vesper"] = (m =>
        {
            m.Felt(0x4E4878).Ball(V(0, 0, 0), V(.38f, .42f, .40f)).Cone(V(0, .30f, .16f), V(0, .66f, .24f), .14f, .03f)
                .Cone(V(0, .30f, -.16f), V(0, .66f, -.24f), .14f, .03f);
            foreach (var z in sides)
            {
                var wing = m.Felt(0x7A70B8);
                // Four ribs from one root near the body. Their ends step down by .30, and the
                // second reaches furthest: 1 from the middle against .92, .92 and .84, which
                // rounds the wing.
                for (var i = 0; i < 4; i++)
                    wing.Cone(V(0, .14f, z * .30f), V(0, .52f - i * .30f, z * (1 - Abs(i - 1) * .08f)), .13f, .05f, .07f);
                foreach (var x in sides)
                    m.Felt(0xFFE46A).Ball(V(x * .32f, .08f, z * .15f), .09f);
            }
        }, 0x7A70B8),
        ["Neep"] = (m =>
        {
            m.Felt(0xFFF4E0).Ball(V(0, -.16f, 0), V(.72f, .60f, .72f)).Cone(V(0, -.50f, 0), V(0, -1, 0), .26f, .03f, .1f);
            m.Felt(0xA84E9A).Ball(V(0, .14f, 0), V(.74f, .42f, .74f));
            foreach (var (z, y) in (ReadOnlySpan<(float, float)>)[(-.42f, .86f), (0, 1.02f), (.42f, .86f)])
                m.Felt(0x5AA848).Cone(V(0, .46f, 0), V(0, y, z), .08f, .19f);
        }, 0xA84E9A),
        ["Marjo"] = (m =>
        {
            m.Felt(0xE8C060).Box(V(0, 0, 0), V(.60f, .62f, .90f), .16f);
            foreach (var z in sides)
                m.Yarn(Red).Box(V(0, 0, z * .40f), V(.63f, .65f, .05f), .05f);
            // The three binary digits of i choose the signs for X, Y and Z, so each of the eight
            // corners comes up once. For i = 5 they are 1, 0 and 1: right side, below, ahead. The
            // cone starts inside the corner and ends outside it.
            for (var i = 0; i < 8; i++)
                m.Felt(0xF6DC8A)
                    .Cone(V(.4f * sides[i % 2], .5f * sides[i / 2 % 2], .78f * sides[i / 4]), V(.5f * sides[i % 2], .74f * sides[i / 2 % 2],
                        1.04f * sides[i / 4]), .05f, .03f);
        }, 0xF6DC8A),
        ["Tulle"] = (m =>
        {
            // Without a person inside.
            m.Felt(0xE86A8A).Cone(V(0, .34f, 0), V(0, -.86f, 0), .24f, .62f, .08f);
            foreach (var z in sides)
                m.Felt(0xE86A8A).Cone(V(0, .42f, z * .20f), V(0, .24f, z * .84f), .15f, .20f, .08f);
            m.Felt(0xF0B04A).Ring(V(0, .04f, 0), .34f, .07f);
            m.Felt(Cream).Ring(V(0, -.84f, 0), .64f, .08f).Ring(V(0, .56f, 0), .20f, .07f);
        }, 0xE86A8A),
        ["Tulle hat"] = (m =>
        {
            m.Felt(0x4A5AA0).Skirt(V(0, -.28f, 0), .07f, .96f, .96f, .05f).Skirt(V(0, .22f, 0), .50f, .52f, .60f, .08f);
            m.Felt(0xF0B04A).Ring(V(0, -.12f, 0), .56f, .09f);
            m.Felt(0xE86A8A).Cone(V(0, .0f, .50f), V(0, .92f, .74f), .08f, .17f, .05f);
        }, 0x4A5AA0),
        ["Prompt cracker"] = (m =>
        {
            m.Felt(Red).Skirt(V(0, 0, 0), .46f, .36f, .36f, .05f, Turned(90, 0, 0));
            foreach (var z in sides)
            {
                // The turn by 90 degrees points the upper end of the skirt to +Z. The two radii
                // are therefore swapped for the rear end, and both ends flare outwards; with one
                // fixed order, one of them would narrow.
                m.Felt(0x4E9AB8).Skirt(V(0, 0, z * .74f), .22f, z > 0 ? .15f : .40f, z > 0 ? .40f : .15f, .03f, Turned(90, 0, 0));
                m.Metal(Brass).Ring(V(0, 0, z * .30f), .37f, .06f, Turned(90, 0, 0)).Ring(V(0, 0, z * .54f), .16f, .05f, Turned(90, 0, 0));
            }
            foreach (var x in sides)
                m.Metal(Brass).Star(V(x * .36f, 0, 0), .20f);
        }, Red),
        ["Trapdoor hill"] = (m =>
        {
            // Painted on boards, with the sun behind them.
            m.Felt(0xF6C84A).Ball(V(0, .50f, .34f), V(.07f, .42f, .42f));
            // The cut box has its top at -1.46 + .56 = -.90 and takes off what is below, so the
            // hills end flat on the board at -.92. The thickness depends on the width and gives
            // .137, .131 and .152: no two boards share a face, and the wide low hill lies in
            // front.
            foreach (var (y, z, high, wide, color) in (ReadOnlySpan<(float, float, float, float, int)>)
                [(-.56f, -.44f, .86f, .74f, 0x5A9A6E), (-.66f, .50f, .72f, .62f, 0x7ABF6A), (-.78f, 0, .50f, 1.05f, 0x9AD27A)])
                m.Felt(color).Ball(V(0, y, z), V(.10f + wide * .05f, high, wide)).Box(V(0, -1.46f, 0), V(1, .56f, 2), .01f, .01f).Cut();
            m.Wood(0x9A5E38).Box(V(0, -.92f, 0), V(.17f, .07f, 1.06f), .03f);
            foreach (var x in sides)
                foreach (var z in sides)
                    m.Metal(Brass).Ball(V(x * .14f, -.98f, z * .78f), V(.06f, .13f, .13f));
        }, 0x7ABF6A),
        ["Thunder Sheet trolley"] = (m =>
        {
            m.Wood(0xB8743E).Box(V(0, .02f, 0), V(.62f, .10f, 1.1f), .05f).Box(V(0, .52f, -1.04f), V(.56f, .52f, .05f), .04f);
            m.Felt(0x4A5A7A).Box(V(0, .14f, 0), V(.52f, .05f, .92f), .03f);
            foreach (var x in sides)
                foreach (var z in sides)
                {
                    m.Wood(0x7A4A2E).Ring(V(x * .64f, -.24f, z * .72f), .25f, .07f, Turned(0, 0, 90));
                    m.Metal(Brass).Ball(V(x * .66f, -.24f, z * .72f), .09f);
                }
        }, 0xB8743E),
        ["Batten knot"] = (m =>
        {
            var rope = m.Yarn(0xF0D8A0);
            // Four turns of rope at -.45, -.15, .15 and .45. They tilt by 9 degrees one way and
            // then the other, and every second one is .06 narrower, so they look wound and not
            // stacked.
            for (var i = 0; i < 4; i++)
                rope.Ring(V(0, -.45f + i * .30f, 0), .78f - i % 2 * .06f, .10f, Turned(i % 2 == 0 ? 9 : -9, 0, 0));
            foreach (var x in sides)
                rope.Ball(V(x * .84f, 0, 0), V(.20f, .24f, .24f))
                    .Strand(.08f, .05f, V(x * .86f, 0, .1f), V(x * .94f, -.30f, .36f), V(x * .90f, -.62f, .42f))
                    .Strand(.08f, .05f, V(x * .86f, 0, -.1f), V(x * .94f, -.28f, -.34f), V(x * .90f, -.54f, -.44f));
        }, 0xF0D8A0),
        ["Brisa Gale"] = (m =>
        {
            m.Felt(0x2E9A86).Box(V(0, .06f, .10f), V(.05f, .56f, .56f), .04f, .02f, Turned(45, 0, 0));
            foreach (var x in sides)
                m.Wood(0xF0D8A8).Cone(V(x * .07f, .06f, -.66f), V(x * .07f, .06f, .88f), .04f, .04f)
                    .Cone(V(x * .07f, .82f, .10f), V(x * .07f, -.70f, .10f), .04f, .04f);
            for (var i = 0; i < 3; i++)
                m.Felt(i % 2 == 0 ? 0xE8607E : 0xF0B84A).Ball(V(0, .06f - i % 2 * .12f, -.78f - i * .24f), V(.08f, .14f, .10f));
        }, 0xE8607E),
        ["Stub"] = (m =>
        {
            // A ticket that was torn into a bird.
            m.Felt(Cream).Cone(V(0, 0, .62f), V(0, 0, -.56f), .10f, .16f).Cone(V(0, 0, -.50f), V(0, .20f, -.98f), .12f, .20f);
            m.Felt(Brass).Cone(V(0, 0, .66f), V(0, -.03f, .94f), .08f, .01f);
            foreach (var y in sides)
            {
                var wing = m.Felt(y > 0 ? 0xC8384A : 0xE86A6A);
                for (var i = 0; i < 4; i++)
                    wing.Cone(V(0, 0, .26f - i * .16f), V(0, y * (.86f - i * .10f), -i * .20f), .10f, .06f, .05f);
            }
        }, 0xC8384A),
        ["Tam of the Crane"] = (m =>
        {
            m.Metal(0x5A6E8E).Cone(V(0, .66f, 0), V(0, -.74f, 0), .13f, .15f).Cone(V(0, .44f, -.34f), V(0, .44f, .34f), .09f, .09f)
                .Strand(.16f, .08f, V(0, -.24f, -.80f), V(0, -.62f, -.56f), V(0, -.84f, 0), V(0, -.62f, .56f), V(0, -.24f, .80f));
            foreach (var z in sides)
                m.Metal(0x5A6E8E).Cone(V(0, -.40f, z * .62f), V(0, -.06f, z * .88f), .20f, .02f);
            m.Metal(Brass).Ring(V(0, .82f, 0), .17f, .07f, Turned(0, 0, 90));
            m.Felt(Red).Ring(V(0, .10f, 0), .14f, .07f);
        }, 0x8FA4C0),
        ["Zinnia"] = (m =>
        {
            m.Felt(0xE8643A).Skirt(V(0, -.34f, 0), .07f, .96f, .92f, .06f).Cone(V(0, -.30f, 0), V(0, .46f, 0), .54f, .46f, .12f);
            m.Felt(0x7A5AA8).Ring(V(0, -.14f, 0), .56f, .11f);
            m.Felt(0xF6C84A).Ball(V(.50f, -.06f, 0), V(.12f, .20f, .20f)).Ball(V(-.50f, -.06f, 0), V(.12f, .20f, .20f));
        }, 0xE8643A),
        ["Quill"] = (m =>
        {
            m.Felt(Cream).Box(V(0, 0, 0), V(.07f, .56f, .86f), .05f);
            foreach (var x in sides)
            {
                m.Yarn(0x8FB8D8).Cone(V(x * .09f, .52f, -.80f), V(x * .09f, .02f, 0), .04f, .04f)
                    .Cone(V(x * .09f, .52f, .80f), V(x * .09f, .02f, 0), .04f, .04f);
                m.Felt(Red).Ball(V(x * .10f, -.02f, 0), V(.05f, .17f, .17f));
            }
        }, Cream),
        ["Sorrel Sage Bowl"] = (m =>
        {
            m.Wood(0xC8803E).Ball(V(0, -.10f, 0), V(.92f, .66f, .92f)).Cone(V(0, -.76f, 0), V(0, -.62f, 0), .42f, .34f);
            m.Felt(0xF0A03A).Skirt(V(0, .40f, 0), .16f, .84f, .90f, .05f);
            m.Felt(0x6AA84A).Ball(V(.40f, .58f, .16f), V(.20f, .06f, .12f)).Ball(V(-.30f, .58f, -.34f), V(.14f, .06f, .20f));
            m.Metal(Brass).Ring(V(0, .50f, 0), .90f, .08f);
        }, 0xF0A03A),
        ["Juniper Chart"] = (m =>
        {
            m.Felt(0x3A4A9A).Skirt(V(0, .22f, 0), .24f, 1, .12f, .07f);
            m.Metal(Brass).Ring(V(0, 0, 0), 1, .05f).Ball(V(0, .54f, 0), .12f);
            m.Wood(0x8A5A34).Cone(V(0, .40f, 0), V(0, -.95f, 0), .045f, .055f);
            // Stars come every 26 degrees, in turn .86 and .54 from the middle. Their height falls
            // with that distance, .12 for the outer and .26 for the inner row, so they follow the
            // slope of the cover. i % 3 gives three sizes: .05, .07 and .09.
            for (var i = 0; i < 14; i++)
            {
                // Stars of several sizes, in two rows.
                var (sin, cos) = SinCos(i * PI / 7);
                var far = i % 2 == 0 ? .86f : .54f;
                m.Felt(i % 3 == 0 ? Brass : Cream).Ball(V(sin * far, .50f - far * .44f, cos * far), .05f + i % 3 * .02f);
            }
        }, 0x3A4A9A),
        ["Pike Boat"] = (m =>
        {
            var moon = m.Felt(0xFFF4CC);
            // Each cone starts where the last ended, with the same point and thickness, so sixteen
            // short pieces read as one smooth crescent.
            for (var i = -8; i < 8; i++)
                moon.Cone(Bow(i), Bow(i + 1), Thick(i), Thick(i + 1), .05f);
            m.Wood(0x8A5A34).Cone(V(0, -.10f, 0), V(0, 1.02f, 0), .05f, .04f);
            m.Felt(0xFFFFFF).Cone(V(0, .14f, .06f), V(0, .14f, .62f), .05f, .05f, .2f).Cone(V(0, .92f, .06f), V(0, .14f, .40f), .05f, .09f, .2f);
            m.Felt(0x4E9AD0).Cone(V(0, 1.02f, 0), V(0, .94f, -.34f), .08f, .02f);
            foreach (var x in sides)
            {
                // A sleeping face with moth holes.
                m.Felt(0x4A4A6A).Strand(.035f, .035f, V(x * .32f, -.26f, .34f), V(x * .33f, -.34f, .42f), V(x * .30f, -.28f, .52f));
                m.Felt(0xE6D29A).Ball(V(x * .30f, -.42f, -.12f), V(.05f, .13f, .15f)).Ball(V(x * .27f, -.22f, -.42f), V(.05f, .08f, .08f));
            }
            m.Metal(Brass).Ball(V(0, .66f, .92f), .10f);

            // A step is 180 / 14, about 13 degrees, on an oval around (0, .50). At i = 0 the bow
            // is lowest, -.42; at 8 and -8 it has passed the level of the centre and reaches about
            // .70.
            static Vector3 Bow(int i) => V(0, .50f - Cos(i * PI / 14) * .92f, Sin(i * PI / 14) * 1.02f);

            // The division is in floats, so the thickness falls smoothly from .36 in the middle to
            // .36 × (1 - 64 / 66) = .011 at the tips. Beyond 8 it would turn negative, which
            // limits how far the loop may run.
            static float Thick(int i) => .36f * (1 - i * i / 66f);
        }, 0xFFE9A0),
        ["Shell"] = (m =>
        {
            // A mussel that has not made up its mind.
            foreach (var x in sides)
            {
                // The sign of x turns the two halves by 14 degrees in opposite ways, so they gape
                // at one end, where the pale inside shows.
                m.Metal(0x5A6EA8).Ball(V(x * .17f, 0, 0), V(.20f, .58f, .92f), .05f, Turned(0, x * 14, 0));
                m.Metal(0xA8C0F0).Ball(V(x * .30f, .06f, .10f), V(.10f, .34f, .56f), .05f, Turned(0, x * 14, 0));
            }
            m.Felt(Cream).Ball(V(0, 0, .34f), V(.10f, .36f, .48f));
        }, 0x5A6EA8),
        ["Loot"] = (m =>
        {
            m.Felt(0xE0A03A).Ball(V(0, -.18f, 0), V(.78f, .74f, .78f)).Cone(V(0, .46f, 0), V(0, .92f, 0), .16f, .34f);
            m.Yarn(0x8A3A5A).Ring(V(0, .56f, 0), .22f, .08f);
            foreach (var x in sides)
                m.Metal(0xFFD040).Ball(V(x * .2f, .96f, .06f), V(.2f, .2f, .08f));
        }, 0xFFD040),
        ["Pike Star"] = (m =>
        {
            var star = m.Felt(0xFFE27A);
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = SinCos(i * PI * .4f);
                star.Cone(V(0, 0, 0), V(0, cos, sin) * .86f, .42f, .12f, .08f);
            }
        }, 0xFFE27A),
        ["Flint part"] = (m =>
        {
            m.Felt(0xE07A2A).Ball(V(0, 0, 0), V(.80f, .80f, .80f), .1f);
            m.Metal(0x8A8CA4).Ring(V(0, 0, 0), .78f, .14f, Turned(0, 0, 90)).Ring(V(0, 0, 0), .78f, .14f);
            foreach (var x in sides)
                m.Metal(Brass).Ball(V(x * .78f, 0, 0), .24f);
        }, 0xE07A2A),
        ["Juniper Sun"] = (m =>
        {
            m.Felt(0xFFD84E).Lit(.6f).Ball(V(0, 0, 0), V(.84f, .84f, .84f));
            for (var i = 0; i < 10; i++)
                m.Felt(i % 2 == 0 ? 0xF08A3C : 0xE8607E)
                    .Cone(V(0, Cos(i * PI / 5) * .78f, Sin(i * PI / 5) * .78f),
                        V(0, Cos(i * PI / 5) * 1.04f, Sin(i * PI / 5) * 1.04f), .16f, .03f, .04f);
            m.Metal(Brass).Ring(V(0, 0, 0), .86f, .06f, Turned(0, 0, 62));
        }, 0xFFD84E),
        ["Juniper Green"] = (m => Planet(m, 0x6DB53E, 0x3E9A6A), 0x6DB53E),
        ["Juniper Red"] = (m => Planet(m, 0xE8603E, 0xF0B04A), 0xE8603E),
        ["Juniper Blue"] = (m => Planet(m, 0x4E9AD0, 0xA9D8F5), 0x4E9AD0),
        ["Tallow moth"] = (m =>
        {
            m.Felt(0x8A6A4E).Cone(V(0, .5f, 0), V(0, -.6f, 0), .16f, .10f);
            // Places and angles are both multiplied by z. Without it in the angle, the two wings
            // would lean the same way instead of mirroring each other.
            foreach (var z in sides)
                m.Felt(0xF6DCA8).Ball(V(0, .24f, z * .48f), V(.07f, .46f, .40f), .04f, Turned(z * -28, 0, 0))
                    .Ball(V(0, -.36f, z * .36f), V(.06f, .30f, .28f), .04f, Turned(z * 24, 0, 0))
                    .Cone(V(0, .5f, z * .05f), V(0, .92f, z * .24f), .03f, .05f);
            foreach (var z in sides)
                foreach (var x in sides)
                    m.Felt(0xE8703A).Ball(V(x * .07f, .28f, z * .52f), V(.03f, .14f, .14f));
        }, 0xF6DCA8),
        ["Tallow light"] = (m =>
        {
            m.Felt(0xFFC23A).Lit(1.2f).Ball(V(0, -.16f, 0), V(.62f, .62f, .62f)).Cone(V(0, .20f, 0), V(0, 1, 0), .42f, .04f);
            m.Felt(0xFFF6DC).Lit(1.4f).Ball(V(.40f, -.20f, 0), V(.30f, .36f, .32f)).Ball(V(-.40f, -.20f, 0), V(.30f, .36f, .32f));
        }, 0xFFC23A),
        ["Larch saw"] = (m =>
        {
            m.Metal(0xC8D0DC).Box(V(0, 0, .24f), V(.05f, .30f, .74f), .02f);
            for (var i = 0; i < 7; i++)
                m.Metal(0xC8D0DC).Cone(V(0, -.26f, -.40f + i * .21f), V(0, -.52f, -.34f + i * .21f), .11f, .01f);
            m.Wood(0xC8703A).Ring(V(0, .04f, -.74f), .26f, .11f, Turned(0, 0, 90));
        }, 0xC8D0DC),
        ["Larch key"] = (m =>
        {
            m.Metal(Brass).Ring(V(0, 0, -.66f), .30f, .10f, Turned(0, 0, 90)).Cone(V(0, 0, -.36f), V(0, 0, .96f), .10f, .10f)
                .Box(V(0, -.24f, .84f), V(.08f, .20f, .09f), .02f).Box(V(0, -.18f, .56f), V(.08f, .14f, .08f), .02f);
        }, Brass),
        ["Reed stalk"] = (m =>
        {
            m.Felt(0x5E9A3E).Cone(V(0, -1, 0), V(0, .9f, 0), .09f, .05f).Cone(V(0, -.9f, 0), V(0, .40f, .42f), .10f, .02f)
                .Cone(V(0, -.9f, 0), V(0, .30f, -.44f), .10f, .02f);
            m.Felt(0x8A5230).Ball(V(0, .56f, 0), V(.20f, .36f, .20f));
        }, 0x8A5230),
        ["Gourda"] = (m =>
        {
            m.Felt(0xF0A84A).Ball(V(0, -.30f, 0), V(.66f, .66f, .66f)).Ball(V(0, .46f, 0), V(.38f, .36f, .38f), .24f).Lit(.2f);
            m.Yarn(0x4E8A6A).Ring(V(0, .16f, 0), .36f, .07f).Strand(.08f, .05f, V(0, .80f, 0), V(0, .96f, .06f), V(0, 1.02f, .22f));
            foreach (var x in sides)
            {
                m.Felt(0x8AB85A).Ball(V(x * .10f, .90f, -.24f), V(.05f, .14f, .26f), .02f, Turned(-30, 0, 0));
                m.Felt(Cream).Ball(V(x * .54f, -.06f, .24f), V(.08f, .16f, .10f)).Lit(.5f);
            }
        }, 0xF0A84A),
        ["Saffron"] = (m =>
        {
            foreach (var (color, y, z, r) in (ReadOnlySpan<(int, float, float, float)>)[(0xF0A030, 0, 0, .52f), (0xE86A2E, .34f, -.38f, .34f),
                (0xF6CE4A, -.30f, .40f, .36f), (0xD8484A, .42f, .36f, .26f),
                (0xF0A030, -.42f, -.34f, .30f)])
                m.Yarn(color).Ball(V(0, y, z), V(r * .8f, r, r));
            // 2.4 radians is about 137.5 degrees, the golden angle: each dot lands in a wide gap
            // between earlier ones, so nine of them look strewn but evenly spread.
            for (var i = 0; i < 9; i++)
                m.Felt(i % 2 == 0 ? 0xFFE08A : 0xC8402E).Ball(V(0, Sin(i * 2.4f) * .86f, Cos(i * 2.4f) * .86f), .08f);
        }, 0xF0A030),
        ["Poppy petal"] = (m =>
        {
            m.Felt(0xF04A3A).Ball(V(0, .10f, 0), V(.12f, .66f, .80f), .02f).Ball(V(0, .52f, 0), V(.10f, .40f, .92f), .1f);
            m.Felt(0x3A2430).Ball(V(.06f, -.44f, 0), V(.09f, .24f, .28f));
        }, 0xF04A3A),
        ["Alder"] = (m =>
        {
            m.Wood(0x5A8A7A).Cone(V(0, .52f, 0), V(0, .98f, 0), .12f, .15f);
            m.Metal(Brass).Skirt(V(0, -.10f, 0), .58f, .78f, .34f, .12f).Ball(V(0, .44f, 0), .24f).Ball(V(0, -.76f, 0), .20f);
            m.Felt(Red).Ring(V(0, -.30f, 0), .68f, .07f);
        }, Brass),
        ["Ostler"] = (m =>
        {
            m.Wood(0xB86A3E).Box(V(0, 0, 0), V(.10f, 1, .60f), .04f);
            foreach (var x in sides)
            {
                foreach (var y in (ReadOnlySpan<float>)[-.48f, .44f])
                    m.Wood(0xE09A5E).Box(V(x * .09f, y, 0), V(.04f, .34f, .40f), .04f);
                m.Metal(Brass).Ring(V(x * .16f, .04f, .02f), .16f, .05f, Turned(0, 0, 90)).Ball(V(x * .15f, -.04f, .46f), .08f);
            }
            m.Felt(0x5A4A7A).Box(V(0, 1.02f, 0), V(.15f, .08f, .70f), .03f).Box(V(0, -1.0f, 0), V(.15f, .05f, .70f), .03f);
        }, 0xE09A5E),
        ["Eiderdown"] = (m =>
        {
            m.Felt(0xFFF6E8).Box(V(0, 0, 0), V(.26f, .62f, .86f), .24f).Ball(V(0, 0, 0), V(.40f, .56f, .74f), .1f);
            foreach (var y in sides)
                foreach (var z in sides)
                    m.Yarn(0xF08AA0).Ball(V(0, y * .62f, z * .86f), .13f);
        }, 0xFFF6E8),
        ["Quilt"] = (m =>
        {
            m.Felt(Cream).Box(V(0, 0, 0), V(.13f, 1, 1), .10f);
            int[] patches = [0x6E9AC0, 0xD8705A, 0xF0C85A, 0x7FB08A];
            for (var i = 0; i < 9; i++)
                foreach (var x in sides)
                    m.Felt(patches[(i + i / 3) % 4]).Box(V(x * .12f, (i / 3 - 1) * .60f, (i % 3 - 1) * .60f), V(.05f, .27f, .27f), .04f);
        }, 0xF0C85A),
        ["Pell Chandler"] = (m =>
        {
            m.Metal(Brass).Ring(V(0, -.24f, 0), .82f, .08f).Cone(V(0, .94f, 0), V(0, -.50f, 0), .05f, .10f).Ball(V(0, -.62f, 0), .15f)
                .Ball(V(0, .96f, 0), .11f);
            for (var i = 0; i < 8; i++)
            {
                // Each turn places arm, candle and flame over one another at the same x and z. The
                // added .2 radians turn the whole ring by 11 degrees, so that no candle stands
                // exactly in front of the middle.
                var (x, z) = SinCos(i * PI / 4 + .2f);
                m.Metal(Brass).Cone(V(x * .82f, -.22f, z * .82f), V(0, .62f, 0), .03f, .03f);
                m.Felt(0xFFF6E8).Cone(V(x * .82f, -.18f, z * .82f), V(x * .82f, .26f, z * .82f), .10f, .08f);
                m.Felt(0xFFB83A).Lit(1.4f).Ball(V(x * .82f, .42f, z * .82f), V(.08f, .15f, .08f));
            }
        }, 0xFFC86A),
        ["Odo the Great"] = (m =>
        {
            // A piece of the town, and its gate.
            m.Felt(0x9CAEC8).Box(V(0, -.08f, 0), V(.22f, .80f, .92f), .08f);
            foreach (var z in (ReadOnlySpan<float>)[-.70f, 0, .70f])
                m.Felt(0x8FA0B8).Box(V(0, .84f, z), V(.24f, .16f, .20f), .06f);
            foreach (var x in sides)
            {
                m.Wood(0x9A5A34).Box(V(x * .22f, -.44f, 0), V(.06f, .40f, .40f), .03f).Ball(V(x * .22f, -.06f, 0), V(.06f, .34f, .40f), .02f);
                m.Metal(Brass).Ball(V(x * .31f, -.34f, .12f), .08f).Ball(V(x * .31f, -.34f, -.12f), .08f);
                foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(.42f, -.58f), (.08f, .66f), (-.46f, -.70f), (.50f, .34f)])
                    m.Felt(0x7F8FA8).Box(V(x * .21f, y, z), V(.04f, .09f, .16f), .03f);
            }
        }, 0x9CAEC8),
        ["Penny Clay"] = (m =>
        {
            m.Metal(Brass).Skirt(V(0, 0, 0), .12f, .92f, .92f, .05f, Turned(0, 0, 90));
            foreach (var x in sides)
            {
                m.Metal(0xE08A6A).Ring(V(x * .12f, 0, 0), .80f, .07f, Turned(0, 0, 90));
                // The snout of a pig.
                m.Felt(0xE08A6A).Ball(V(x * .14f, 0, 0), V(.10f, .34f, .42f));
                foreach (var z in sides)
                    m.Felt(0x8A4A3A).Ball(V(x * .24f, 0, z * .16f), V(.04f, .12f, .08f));
            }
        }, Brass),
        ["Sirocco"] = (m =>
        {
            m.Felt(0x8A4A26).Ball(V(0, -.08f, 0), V(.80f, .78f, .88f)).Cone(V(0, .40f, 0), V(0, 1.0f, 0), .44f, .05f, .14f);
            m.Felt(0xE8C08A).Ball(V(0, -.44f, 0), V(.70f, .46f, .76f));
            // Split, and still hot inside.
            foreach (var x in sides)
                m.Felt(0xFFC85A).Lit(1.1f).Cone(V(x * .74f, .22f, -.26f), V(x * .74f, .10f, .30f), .09f, .07f)
                    .Cone(V(x * .72f, .38f, .06f), V(x * .76f, -.06f, .0f), .07f, .07f);
        }, 0xC8803E),
        ["Snowball"] = (m =>
        {
            m.Felt(0xFFFFFF).Ball(V(0, 0, 0), .90f).Ball(V(.30f, .52f, .40f), .42f, .12f).Ball(V(-.34f, -.40f, .48f), .44f, .12f)
                .Ball(V(.20f, -.36f, -.58f), .40f, .12f).Lit(.4f);
            // A glove was in it.
            foreach (var x in sides)
                m.Felt(0xE8607E).Ball(V(x * .84f, .08f, .10f), V(.12f, .24f, .20f)).Ball(V(x * .82f, .10f, .36f), V(.10f, .09f, .14f));
        }, 0xF2FAFF),
        ["Skewer"] = (m =>
        {
            m.Metal(0xBCC6D8).Cone(V(0, 0, -1), V(0, 0, 1.05f), .05f, .015f).Ring(V(0, 0, -1.06f), .13f, .045f, Turned(0, 0, 90));
            // Index needs a typed array, hence the cast. The centres are at -.50, -.17, .16 and
            // .49; a step of .33 is a little less than the .34 that one piece takes up, so they
            // touch.
            foreach (var (i, color) in ((int[])[0xD8703A, 0x7FB05A, 0xF0D08A, 0xC8483A]).Index())
                m.Felt(color).Ball(V(0, 0, i * .33f - .50f), V(.21f, .21f, .17f));
        }, 0xD8703A),
        ["Icicle"] = (Art.Clothing.OnTheIce.Coat, 0xCDEEFC),
        ["Water drop"] = (m => m.Metal(0x6AC8F4).Ball(V(0, 0, .28f), V(.62f, .62f, .66f)).Cone(V(0, 0, 0), V(0, 0, -.96f), .50f, .04f, .16f).Lit(.5f),
            0xBFE8FF),
        ["Soap"] = (m =>
        {
            m.Metal(0xF08AA8).Box(V(0, 0, 0), V(.56f, .42f, .86f), .30f, .02f);
            m.Felt(0xFFF1F4).Lit(.4f).Ball(V(0, .34f, -.62f), V(.42f, .24f, .34f), .05f).Ball(V(.10f, .40f, -.94f), V(.28f, .20f, .24f), .05f)
                .Ball(V(-.12f, .22f, -1.14f), V(.20f, .16f, .18f), .05f);
        }, 0xFFF1F4),
        ["Stove door"] = (m =>
        {
            m.Metal(0x8A90A8).Skirt(V(0, 0, 0), .10f, .94f, .94f, .05f, Turned(90, 0, 0)).Ball(V(0, 0, .04f), V(.70f, .70f, .14f));
            // The bars are .26, .34, .42, .34 and .26 wide: the distance from the middle bar, i =
            // 2, shortens them to follow the round door.
            for (var i = 0; i < 5; i++)
                m.Felt(0xF0883A).Lit(.9f).Box(V(0, .34f - i * .17f, .17f), V(.42f - MathF.Abs(i - 2) * .08f, .035f, .03f), .02f);
            m.Metal(Brass).Cone(V(.66f, .16f, .14f), V(.66f, -.16f, .26f), .08f, .06f).Ball(V(-.90f, .34f, .04f), .11f)
                .Ball(V(-.90f, -.34f, .04f), .11f);
        }, 0x8A90A8),
        ["Coat button"] = (m =>
        {
            var button = m.Felt(0xE8607E).Skirt(V(0, 0, 0), .10f, .92f, .92f, .05f, Turned(0, 0, 90)).Ring(V(0, 0, 0), .80f, .13f, Turned(0, 0, 90));
            // The holes run from -.4 to .4 along X, well past both faces of the button, so that
            // Cut goes through it and leaves no skin on either side.
            foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(.24f, .24f), (-.24f, .24f), (.24f, -.24f), (-.24f, -.24f)])
                button.Cone(V(-.4f, y, z), V(.4f, y, z), .12f, .12f, .01f).Cut();
        }, 0xE8607E),
        ["Handy"] = (m =>
        {
            // A piece of a ladder.
            foreach (var z in sides)
                m.Wood(0xC88448).Cone(V(0, -.86f, z * .34f), V(0, .60f + z * .22f, z * .34f), .10f, .07f, .01f);
            // The posts end at .38 and .82, as if broken off. The highest rung is at .44 with a
            // radius of .08, so it still touches the shorter post.
            foreach (var y in (ReadOnlySpan<float>)[-.56f, 0, .44f])
                m.Wood(0xE0A868).Cone(V(0, y, -.34f), V(0, y, .34f), .08f, .08f);
        }, 0xE0A868),
        ["Mother Brood"] = (m =>
        {
            m.Felt(0xFFF6E0).Ball(V(0, 0, 0), V(.62f, .84f, .62f));
            // The figure inside is nearly out.
            foreach (var x in sides)
                m.Felt(0x8A6A5A)
                    .Strand(.05f, .03f, V(x * .54f, .22f, -.30f), V(x * .60f, .36f, -.08f), V(x * .58f, .16f, .08f), V(x * .54f, .34f, .30f));
        }, 0xFFF6E0),
        // Out of the same piece of wood.
        ["Teal"] = (m =>
        {
            m.Wood(0xB87A4A).Ball(V(0, -.26f, -.06f), V(.44f, .44f, .72f)).Cone(V(0, -.10f, -.60f), V(0, .26f, -.92f), .22f, .05f, .08f)
                .Ball(V(0, .38f, .44f), V(.34f, .36f, .36f), .08f);
            foreach (var x in sides)
            {
                m.Felt(0x2E9A90).Ball(V(x * .24f, .46f, .38f), V(.14f, .16f, .26f));
                m.Felt(0x4A78D0).Ball(V(x * .38f, -.20f, -.22f), V(.10f, .14f, .26f));
                m.Felt(0x4A3048).Ball(V(x * .32f, .44f, .62f), V(.05f, .075f, .06f));
            }
            m.Wood(0xF2B23E).Box(V(0, .30f, .86f), V(.16f, .05f, .16f), .04f);
        }, 0xB87A4A),
        // White on one side, and all its colours on the way.
        ["Prism"] = (m =>
        {
            // The bands are .20 apart at the rear and .10 at the front, from .50 and .25 above the
            // middle to as much below it. They run together towards the white end.
            foreach (var (i, color) in ((int[])[0xE8534A, 0xF39A3E, 0xF8D94E, 0x6DBA5A, 0x4A9AD8, 0x8A66C4]).Index())
                m.Felt(color).Lit(.8f).Cone(V(0, (2.5f - i) * .20f, -.94f), V(0, (2.5f - i) * .10f, .52f), .10f, .055f, .005f);
            m.Felt(0xFFFFFF).Lit(1.2f).Ball(V(0, 0, .66f), V(.26f, .32f, .34f));
        }, 0xF8D94E),
        ["Trimmer"] = (m =>
        {
            Art.Clothing.Harbour.Lamp(m, V(0, .12f, 0), .86f, 0x4A7A9A, 0xD8503E);
            foreach (var x in sides)
                m.Felt(0x5A4638).Cone(V(x * .20f, -.50f, 0), V(x * .24f, -.80f, .04f), .075f, .075f)
                    .Ball(V(x * .24f, -.88f, .12f), V(.13f, .10f, .20f));
        }, 0xFFE07A),
        ["Fray"] = (Art.Clothing.ToyBox.FlyingArm, 0x3E9A8A),
        ["Fish hook"] = (m =>
        {
            m.Metal(0xBCC6D8)
                .Strand(.12f, .09f, V(0, .95f, 0), V(0, 0, 0), V(0, -.50f, .10f), V(0, -.70f, .42f), V(0, -.46f, .70f), V(0, -.10f, .70f));
            m.Felt(Red).Ball(V(0, .62f, 0), V(.24f, .30f, .24f));
            m.Felt(Cream).Ball(V(0, .38f, 0), V(.25f, .18f, .25f));
        }, 0xBCC6D8),
        ["Bustle"] = (m =>
        {
            m.Felt(0xFFC85A).Ball(V(0, 0, 0), V(.62f, .66f, .62f)).Lit(1.3f);
            m.Metal(Brass).Skirt(V(0, .66f, 0), .12f, .56f, .24f, .04f).Ring(V(0, .92f, 0), .14f, .05f, Turned(90, 90, 0))
                .Skirt(V(0, -.66f, 0), .10f, .42f, .54f, .04f);
            // Six bars, one every 60 degrees. They bulge from .44 at the top to .74 in the middle
            // and back to .46, which keeps them clear of the glowing ball with its radius of .62.
            for (var i = 0; i < 6; i++)
                m.Metal(Brass)
                    .Strand(.045f, .045f, V(Sin(i * PI / 3) * .44f, .60f, Cos(i * PI / 3) * .44f),
                        V(Sin(i * PI / 3) * .74f, 0, Cos(i * PI / 3) * .74f), V(Sin(i * PI / 3) * .46f, -.60f, Cos(i * PI / 3) * .46f));
        }, 0xFFE08A),
        ["Ruffle"] = (m =>
        {
            m.Felt(0xD8486A).Skirt(V(0, .06f, 0), .46f, .70f, .30f, .08f);
            int[] frills = [0xFFF3DC, 0xD8486A, 0x8E3A5A];
            // row picks both the colour from frills and the height, .56, .10 or -.36, while wide
            // grows downwards, so the three rows of frills form a spreading skirt.
            foreach (var (row, wide) in (ReadOnlySpan<(int, float)>)[(0, .50f), (1, .66f), (2, .84f)])
                for (var i = 0; i < 14; i++)
                    m.Yarn(frills[row]).Ball(V(Sin(i * PI / 7) * wide, .56f - row * .46f, Cos(i * PI / 7) * wide), V(.17f, .14f, .17f), .01f);
        }, 0xD8486A),
        ["Crank Dancer"] = (m => Art.Clothing.AtticTrunks.Dancer(m, V(0, 0, 0), .95f), 0xF6C8D8),
        ["Crank Drummer"] = (m => Art.Clothing.AtticTrunks.Drummer(m, V(0, 0, 0), .95f), 0xD8583E),
        ["Crank Mouse"] = (m => Art.Clothing.AtticTrunks.Mouse(m, V(0, .30f, 0), 1), 0x9AB0C8),
    };

    /// <summary>
    /// Adds the entries that are built in series or borrow from others. It runs once, before the
    /// class is first used and after the field initialisers, so the table is already there. Order
    /// counts inside: an entry that takes over the Make or Scraps of another has to come after it,
    /// or the lookup throws.
    /// </summary>
    static SkillThings()
    {
        // color is a new variable in each turn, so each stored method keeps its own although it
        // runs much later. The numbers 0 to 3 follow the order of wonBalls.
        foreach (var (i, color) in wonBalls.Index())
            all["Copper ball " + i] = (m => m.Felt(color).Ball(V(0, 0, 0), .8f).Ring(V(0, 0, 0), .8f, .1f).Ball(V(0, .85f, 0), .2f), color);
        // Boxes that reels win, as coloured as those that are then counted.
        foreach (var (name, wood, metal) in new[] { ("Copper prize", 0xE89A2E, 0xFFE08A), ("Petal prize 0", 0xE4DAF8, 0xE07AA8),
            ("Petal prize 1", 0x8AA4C8, 0xE0E8F4), ("Petal prize 2", 0xB8743E, 0x8A5A34) })
            all[name] = (m => Chest(m, wood, metal), metal);
        // Planets: one with a ring, the others striped.
        foreach (var (i, (ground, band)) in new[] { (0xF0A03C, 0xFFE9B0), (0x4AA8E0, 0xE8F8FF), (0xE86A8A, 0xFFD6DE), (0x7ABF4A, 0xE6F5B0),
            (0x8C6AD0, 0xE0D2FF) }.Index())
            all["Juniper " + i] = (m =>
            {
                m.Felt(ground).Ball(V(0, 0, 0), .74f);
                // Only 0, 2 and 4 get the flat brass ring; the two bands of the next line go
                // around all five. Ring and bands share one tilt, so they stay parallel.
                if (i % 2 == 0)
                    m.Metal(Brass).Skirt(V(0, 0, 0), .03f, 1.04f, 1.04f, .05f, Turned(24, 0, 16));
                m.Felt(band).Ring(V(0, .16f, 0), .70f, .09f, Turned(24, 0, 16)).Ring(V(0, -.26f, 0), .66f, .06f, Turned(24, 0, 16));
            }, band);
        // The name without a number draws the same planet as number 0 but has scraps of another
        // colour. Make is shared, so a change to planet 0 shows in both.
        all["Juniper"] = (all["Juniper 0"].Make, 0xBFE6FF);
        // Cards: sun, storm, thunder.
        foreach (var (i, (paper, bell)) in new[] { (0xBFE3F5, 0x4A86C0), (0xFFE7A0, 0xF6A21E), (0xD8C6F2, 0x7A50B8) }.Index())
            all["Wren " + i] = (m =>
            {
                // The white card is larger but thinner than the paper on it, .07 against .10, so
                // the paper stands out on both faces and leaves a white border.
                m.Felt(0xFFFFFF).Box(V(0, 0, 0), V(.07f, 1, .70f), .07f);
                m.Felt(paper).Box(V(0, 0, 0), V(.10f, .88f, .58f), .06f);
                foreach (var x in sides)
                {
                    m.Metal(bell).Cone(V(x * .08f, .26f, 0), V(x * .08f, -.10f, 0), .20f, .27f, .05f).Ball(V(x * .08f, .46f, 0), .10f)
                        .Cone(V(x * .12f, -.24f, -.36f), V(x * .12f, -.24f, .36f), .10f, .10f, .12f);
                    m.Felt(0x4A2E5A).Ball(V(x * .14f, -.44f, 0), .11f);
                    var sign = m.Felt(i == 1 ? Red : bell);
                    foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(.70f, -.42f), (-.70f, .42f)])
                        sign.Ball(V(x * .11f, y, z), .10f);
                }
            }, paper);
        // Without a number the card is the one numbered 1, which is also the card that Deal turns
        // by default.
        all["Wren"] = (all["Wren 1"].Make, 0xFFD95A);
        // What is left of each tool.
        foreach (var (rare, make) in Crafts.OddJobs.Tools)
            all[$"Handy {rare}"] = (make, all["Handy"].Scraps);
    }

    /// <param name="unit">Name of the unit, followed by the item's number when it has several.</param>
    public static Mesh Of(string unit)
    {
        // Several of one kind have one name: a bundle keeps them once.
        var name = all.ContainsKey(unit) || OtherTools.Find(unit) != null ? unit : Whose(unit);
        // No entry in the table: the item is the tool that the trade draws for the hand. This also
        // takes the names that OtherTools knows, as they were kept whole above.
        if (!all.TryGetValue(name, out var thing))
            return InHand(Trades.Of(name)).ToMesh("thing_" + name);
        // Each call draws a new model and nothing is kept between calls. What joins repeated items
        // is the mesh's name, so it has to depend on name alone and not on the unit that was
        // passed in.
        var model = new Model(null, name.StartsWith("Crank ", StringComparison.Ordinal) ? OfTin : Triangles);
        thing.Make(model);
        return model.Build().ToMesh("thing_" + name);
    }

    public static Color ScrapsOf(string unit)
    {
        // The name is looked up as it stands and isn't cut back to the unit as in Of. Callers
        // therefore pass the plain name of the unit, also when the item they show has a number.
        if (all.TryGetValue(unit, out var thing))
            return Kit.Rgb(thing.Scraps);
        // Whoever was made by hand has no dye: his are of what he strikes with.
        var trade = Trades.Of(unit);
        // Reached only for units without an entry. With a trade from the wardrobe the scraps take
        // the large colour of its dye, otherwise the colour that belongs to how the unit's blow
        // ends.
        return trade.IsFromWardrobe ? Kit.Rgb(trade.Dye.Large) : Endings.LookOf(Units.Named(unit)).scraps;
    }

    /// <summary>Three reels turn in it.</summary>
    static void ReelBox(Model m, int color, int trim)
    {
        // Only top, bottom and the two ends are boarded. The sides along X stay open, because the
        // reels are separate models that Spin puts inside, and the player looks at them from
        // there.
        m.Felt(color).Box(V(0, .76f, 0), V(.62f, .13f, 1.12f), .10f).Box(V(0, -.76f, 0), V(.62f, .16f, 1.12f), .10f)
            .Box(V(0, 0, -1.02f), V(.62f, .80f, .12f), .08f).Box(V(0, 0, 1.02f), V(.62f, .80f, .12f), .08f);
        m.Metal(trim).Cone(V(0, .90f, 0), V(0, 1.18f, 0), .28f, .12f).Ball(V(0, 1.25f, 0), .10f);
        m.Wood(0xD99A4E).Cone(V(0, -.2f, 1.16f), V(0, .62f, 1.38f), .06f, .05f);
        m.Felt(Cream).Ball(V(0, .70f, 1.40f), .17f);
        // Two sides, seven places and two heights make 28 studs. i - 3 centres each row, from -.96
        // to .96.
        foreach (var x in sides)
            for (var i = 0; i < 7; i++)
                foreach (var y in sides)
                    m.Metal(trim).Ball(V(x * .62f, y * .77f, (i - 3) * .32f), .06f);
    }

    static void Chest(Model m, int wood, int metal)
    {
        m.Wood(wood).Box(V(0, -.24f, 0), V(.70f, .50f, .92f), .10f).Ball(V(0, .28f, 0), V(.72f, .50f, .93f));
        // One loop serves two axes: side moves the metal bands along Z and the lock plates along
        // X, so each turn adds a band at one end and a plate on one face.
        foreach (var side in sides)
            m.Metal(metal).Box(V(0, .02f, side * .62f), V(.73f, .76f, .11f), .06f).Box(V(side * .72f, .06f, 0), V(.10f, .24f, .19f), .06f);
    }

    static void Flower(Model m, Vector3 at, float size, int color)
    {
        // The petals lie in the plane of Y and Z and so face the player. Neighbours are 1.18 ×
        // size apart and each has a radius of .7 × size, so they overlap without gaps. The middle
        // is thicker, .09 against .05, and stands out on both faces.
        for (var i = 0; i < 5; i++)
            m.Felt(color).Ball(at + V(0, Cos(i * Tau / 5), Sin(i * Tau / 5)) * size, V(.05f, size * .7f, size * .7f), .01f);
        m.Felt(0xFFF0B0).Ball(at, V(.09f, size * .5f, size * .5f), .005f);
    }

    /// <summary>Light runs along it, and in it the world stands on its head.</summary>
    static void Bubble(Model m, int color)
    {
        m.Metal(color).Ball(V(0, 0, 0), .92f, .01f).Lit(.85f);
        foreach (var x in sides)
        {
            m.Felt(0xFFFFFF).Ball(V(x * .58f, .50f, .42f), V(.10f, .16f, .22f), .01f, Turned(-40, 0, 0))
                .Ball(V(x * .70f, .20f, .58f), V(.05f, .07f, .07f), .01f).Lit(1.4f);
            m.Felt(0xFFB8D8).Ball(V(x * .62f, -.48f, -.40f), V(.07f, .08f, .30f), .01f, Turned(-36, 0, 0)).Lit(1);
        }
    }

    static void Planet(Model m, int land, int ring)
    {
        // The ring's radius of 1 clears the ball's .80, and its tilt of 66 degrees shows it as an
        // oval from the side. The patches on both sides have the ring's colour.
        m.Felt(land).Ball(V(0, 0, 0), V(.80f, .80f, .80f));
        m.Felt(ring).Ring(V(0, 0, 0), 1, .10f, Turned(0, 0, 66));
        foreach (var x in sides)
            m.Felt(ring).Ball(V(x * .62f, .34f, .22f), V(.20f, .22f, .26f)).Ball(V(x * .60f, -.30f, -.30f), V(.20f, .18f, .22f));
    }

    /// <summary>By default a companion throws the thing in its hand.</summary>
    static ModelMesh InHand(Trade trade)
    {
        // The tool is drawn in its own place and size, so it is measured first and then moved. The
        // matrices act from left to right: its middle goes to the origin, then it is scaled, then
        // turned by 90 degrees. Scaling or turning before the move would swing it away from the
        // centre.
        var model = new Model(null, Triangles);
        trade.Tool(model);
        var thing = model.Build();
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        // The box around all corners gives the middle and the size. Size mixes the longer side by
        // .62 and the shorter by .38: a tool 2 tall and .5 wide counts as 1.43 and is scaled by
        // 1.4, to 2.8 by .7. A square one of 2 keeps a half width of exactly 1. Depth in Z isn't
        // counted.
        foreach (var corner in thing.Vertices)
            (low, high) = (Vector3.Min(low, corner.Place), Vector3.Max(high, corner.Place));
        // Long things may be longer, or they would be thin.
        float wide = high.X - low.X, tall = high.Y - low.Y, size = MathF.Max(wide, tall) * .62f + MathF.Min(wide, tall) * .38f;
        // Its front looks ahead in the hand, and at the player here.
        return new ModelMesh([], [], [], [], [])
            .With(thing,
                Matrix4x4.CreateTranslation(-(low + high) / 2) * Matrix4x4.CreateScale(2 / size) * Matrix4x4.CreateFromQuaternion(Turned(0, 90, 0)));
    }

    /// <summary>
    /// Finds the unit to which a numbered or further item belongs: the longest unit name with which
    /// thing begins. The longest matters when one unit's name begins with another's, or the shorter
    /// name would win. thing has to begin with some unit's name: with no match MaxBy returns null,
    /// and the lookup in Of throws on a null key.
    /// </summary>
    static string Whose(string thing) => Units.All.Select(unit => unit.Name.En).Where(thing.StartsWith).MaxBy(name => name.Length)!;
}

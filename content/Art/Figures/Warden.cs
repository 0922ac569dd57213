/*
 * Builds the look of one character, Oriane, for a dress number, and tells how she stands, moves
 * and follows in it. In returns a Trade whose drawing step looks the number up in dresses, or
 * falls back to Patchwork, and then calls Herself for the head, hair, bells and staff that stay
 * the same in each dress. A dress begins with Gown and lays its ornaments around it, at heights
 * counted from f.Waist and f.Neck. Angles are radians from the front, with Sin as x and Cos as z.
 * The table ways uses the same numbers but is looked up separately, so a dress needs no entry
 * there.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Motion;
using Vantoria.Content.World;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Figures;

/// <summary>Oriane, the youngest bell-warden, in each of her dresses.</summary>
internal static class Warden
{
    const int Skin = 0xFBC7A0, Copper = 0xD9702E, LightCopper = 0xE8853A, Cream = 0xFFF1D6, Brass = 0xF6BE3E;

    /// <summary>
    /// Entries are set by index, so a number written twice raises no error: the later dress
    /// replaces the earlier one. An entry adds only what belongs to the dress, because In calls
    /// Herself after it.
    /// </summary>
    static readonly Dictionary<int, Action<Figure>> dresses = new()
    {
        [980001] = f =>
        {
            Gown(f, 0xD9423C, Cream, 0x6A3B4A, .10f, .08f);
            f.Cloth(f.M.Felt(Cream).Ring(V(0, f.Waist - .12f, 0), .325f, .045f));
            ShortCape(f, 0x2F6E73);
        },
        [980002] = f =>
        {
            Gown(f, 0x3E6FB0, 0x3E6FB0, 0xF6EFDD, .08f, .16f);
            f.Cloth(f.M.Yarn(0xE8C48A).Ring(V(0, f.Waist + .10f, 0), .265f, .045f))
                .Cone(V(.14f, f.Waist + .08f, .25f), V(.20f, f.Waist - .18f, .32f), .035f, .045f);
            f.M.At("Spine").Felt(0xFFFFFF).Skirt(V(0, f.Neck - .08f, -.03f), .08f, .35f, .17f, .04f);
            // The buttons lean back as they climb, to follow the body: heights of -.12, .05 and
            // .22 from the waist go with depths of .315, .27 and .225.
            for (var i = 0; i < 3; i++)
                f.Cloth(f.M.Metal(Brass).Ball(V(-.08f, f.Waist - .12f + i * .17f, .315f - i * .045f), .035f));
        },
        [980003] = f =>
        {
            Gown(f, 0xFFF3DC, 0xFFF3DC, 0x8A5A3A, .12f, .06f);
            f.Cloth(f.M.Felt(0xE8483F).Ball(V(0, f.Waist + .06f, .13f), V(.25f, .32f, .22f)));
            // The ball before reaches forward to .13 + .22 = .35, so this small one at .355 sits
            // on its front. Move or resize both together.
            f.Cloth(f.M.Felt(0x7FB04A).Ball(V(0, f.Waist + .06f, .355f), V(.05f, .03f, .02f)));
            f.M.At("Hips").Felt(0xFFD86A).Ball(V(.36f, f.Waist - .12f, .12f), V(.09f, .11f, .09f)).Lit(1.2f);
            // Names no node and so stays on "Hips", chosen in the line before. The two caps close
            // the glowing ball above and below: it spans .11 either way from -.12, which is -.23
            // to -.01.
            f.M.Wood(0x7A3E34).Skirt(V(.36f, f.Waist + .0f, .12f), .02f, .06f, .06f, .01f)
                .Skirt(V(.36f, f.Waist - .23f, .12f), .02f, .06f, .06f, .01f);
        },
        [980004] = f =>
        {
            Gown(f, 0x5FA88A, 0xF0E8C0, 0x6A7A4A, .06f, .04f);
            f.Cloth(f.M.Yarn(0xD8B45A).Skirt(V(0, f.Neck - .26f, -.01f), .25f, .47f, .17f, .05f));
            f.M.At("Head").Yarn(0xC8A04A).Skirt(f.H(0, .92f, -.04f), .15f, .94f, .34f, .03f).Ball(f.H(0, 1.15f, -.04f), V(.34f, .17f, .34f), .05f);
            f.M.Felt(0x5FA88A).Ring(f.H(0, 1.02f, -.04f), .38f, .04f);
        },
        [980005] = f =>
        {
            Gown(f, 0x4A3A4E, 0x4A3A4E, 0x8A3A2E, .06f, .02f);
            f.Cloth(f.M.Felt(0xFF8A2E).Ring(V(0, f.Waist - .07f, 0), .305f, .045f).Lit(1));
            f.M.At("Spine").Felt(0xC8503A).Skirt(V(0, f.Neck - .03f, -.02f), .08f, .20f, .27f, .04f);
            // Two columns and two rows from one counter: i % 2 picks x of -.08 or .08, and the
            // whole-number division i / 2 picks the row. So i = 3 gives x .08, height .26 above
            // the waist and depth .23.
            for (var i = 0; i < 4; i++)
                f.Cloth(f.M.Metal(0xE8A040).Ball(V(i % 2 * .16f - .08f, f.Waist + .10f + i / 2 * .16f, .26f - i / 2 * .03f), .032f));
        },
        [980006] = f =>
        {
            Gown(f, 0x3DB8A8, Cream, 0xE8607E, .02f, 0);
            Panels(f, 12, .50f, i => i % 2 == 0 ? 0xFFF6E0 : 0xF07A5A);
            f.M.At("Cape").Yarn(0xF07A5A).Strand(.022f, .018f, V(0, f.Waist + .1f, -.24f), V(-.2f, f.Waist + .05f, -.55f),
                V(-.1f, f.Waist - .12f, -.85f), V(-.4f, f.Waist - .05f, -1.1f));
            // These are the last three points of the strand above, written out again as offsets
            // from the waist. A change to the strand's path has to be made here too, or the felt
            // pieces come off it.
            foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(-.2f, .05f, -.55f), (-.1f, -.12f, -.85f), (-.4f, -.05f, -1.1f)])
                f.M.Felt(0x3DB8A8).Ball(V(x, f.Waist + y, z), V(.04f, .06f, .12f));
        },
        [980007] = f =>
        {
            Gown(f, 0xF0983A, 0xFFE0A0, 0x8A4A3A, .26f, .12f);
            f.Cloth(f.M.Felt(0xB8503A).Ring(V(0, f.Waist - .18f, 0), .48f, .045f));
            // Angles from the front, so 0 is the middle and .8 is about 46 degrees to either side,
            // all on a circle of radius .47.
            foreach (var a in (ReadOnlySpan<float>)[-.8f, 0, .8f])
                f.M.At("Hips").Felt(0xFFF0A0).Ball(V(Sin(a) * .47f, f.Waist - .04f, Cos(a) * .47f), V(.075f, .095f, .075f)).Lit(1.2f);
            ShortCape(f, 0x7A4A8A);
        },
        [980008] = f =>
        {
            Gown(f, 0xA8E0F0, 0xE8F8FF, 0x6AA8C8, .24f, .14f);
            // The step .571 is a full turn divided by 11, so another count needs another step. Odd
            // ones lie further out and lower, at .45 and -.17 against .39 and -.02. As 11 is odd,
            // the last and the first are both in the upper row, but their colours still differ.
            for (var i = 0; i < 11; i++)
                f.M.At("Hips").Metal(i % 3 == 0 ? 0xFF9AB0 : i % 3 == 1 ? 0x6AD8C0 : 0xFFE08A)
                    .Ball(V(Sin(i * .571f) * (.39f + i % 2 * .06f), f.Waist - .02f - i % 2 * .15f, Cos(i * .571f) * (.39f + i % 2 * .06f)), .05f)
                    .Lit(.5f);
            f.M.At("Spine").Metal(0xE8F8FF).Ring(V(0, f.Neck - .05f, .01f), .19f, .04f).Lit(.4f);
        },
        [980009] = f =>
        {
            Gown(f, 0x3E3A6E, 0x3E3A6E, 0x2A2648, .20f, .16f, wide: 1.6f);
            var bolt = f.M.At("Hips").Felt(0xFFE04A);
            for (var i = 0; i < 12; i++)
            {
                // A zigzag of 30-degree pieces: even ones rise from 0 to .13 and odd ones fall
                // back, so each starts where the one before ended. The count must stay even, or
                // the last piece would not meet the first.
                float a = i * PI / 6, b = a + PI / 6, from = i % 2 * .13f, to = .13f - from;
                bolt.Cone(V(Sin(a) * .435f, f.Waist - .20f + from, Cos(a) * .435f), V(Sin(b) * .435f, f.Waist - .20f + to,
                    Cos(b) * .435f), .028f, .028f);
            }
            bolt.Lit(.8f);
            f.M.At("Spine").Felt(0xFFE04A).Star(V(0, f.Neck - .17f, .20f), .09f).Lit(.8f);
            f.Collar(0x6A62A8, 1.25f, .085f);
        },
        [980010] = f =>
        {
            Gown(f, 0xFFE2A0, 0xFFF1D0, 0xB8702E, .16f, .10f);
            f.M.At("Cape").Felt(0xF0A83A).Skirt(V(0, f.Neck - .34f, -.08f), .34f, .52f, .22f, .06f)
                .Box(V(0, f.Neck - .4f, .38f), V(.30f, .6f, .34f), .05f, .04f).Cut();
            for (var i = 0; i < 9; i++)
            {
                // Three rows of three, spread around PI, which is her back. Each row turns .31
                // further, half the step of .62 within a row, and lies .10 further out as the
                // mantle widens. So i = 4 is the middle of the second row, at PI + .31 and radius
                // .40.
                float a = PI + (i % 3 - 1) * .62f + i / 3 * .31f, wide = .30f + i / 3 * .10f;
                // The angle is turned into degrees for Turned, so that each disc faces outwards.
                // The -.08 in depth is that of the mantle's own centre; keep the two equal.
                f.M.Felt(0xC8742A).Skirt(V(Sin(a) * wide, f.Neck - .14f - i / 3 * .20f, Cos(a) * wide - .08f), .02f, .085f, .085f, .01f,
                    Turned(90, a * 180 / PI, 0));
            }
            f.M.At("Spine").Metal(0xFFC84A).Ring(V(0, f.Neck - .03f, 0), .20f, .065f)
                .Cone(V(.12f, f.Neck - .06f, .18f), V(.13f, f.Neck - .24f, .24f), .05f, .045f)
                .Cone(V(-.10f, f.Neck - .06f, .18f), V(-.11f, f.Neck - .17f, .22f), .05f, .045f);
        },
        [980011] = f =>
        {
            Gown(f, 0x2A5AA0, 0x8AC8F0, 0x1E3A6E, .28f, .16f);
            for (var row = 0; row < 3; row++)
                for (var i = 0; i < 10; i++)
                {
                    // The middle row is shifted by half a step, 18 of 36 degrees, so that its
                    // scales cover the gaps of the others. Radii shrink upwards from .50 to .43
                    // and .36, with the skirt.
                    float a = (i + row % 2 * .5f) * PI / 5, wide = .50f - row * .07f;
                    f.M.At("Hips").Felt(row % 2 == 0 ? 0xE8F8FF : 0x5AA8E0)
                        .Ball(V(Sin(a) * wide, f.Waist - .24f + row * .15f, Cos(a) * wide), V(.15f, .05f, .045f), .02f, Turned(0, a * 180 / PI, 0));
                }
            f.M.At("Spine").Felt(0xE8F8FF).Star(V(.12f, f.Neck - .13f, .19f), .07f);
        },
        [980012] = f =>
        {
            Gown(f, 0xFFFBF0, 0xFFFBF0, 0xC8A050, .26f, .16f);
            f.Cloth(f.M.Metal(Brass).Ring(V(0, f.Waist - .22f, 0), .49f, .04f).Ring(V(0, f.Waist + .10f, 0), .30f, .035f));
            // The middle bell hangs .05 lower and furthest forward, at depth .45; the outer two go
            // back to .45 - .24 * .4 = .354 to stay on the round skirt.
            foreach (var x in (ReadOnlySpan<float>)[-.24f, 0, .24f])
                f.Bell(V(x, f.Waist - .04f - (x == 0 ? .05f : 0), .45f - Abs(x) * .4f), .105f, "Hips");
            f.M.At("Cape").Felt(0xD8484A).Skirt(V(0, f.Neck - .36f, -.10f), .36f, .46f, .20f, .05f)
                .Box(V(0, f.Neck - .4f, .34f), V(.6f, .6f, .34f), .05f, .04f).Cut();
            // The step 1.257 is a fifth of a turn. The circle is added after f.H has placed the
            // centre, so its radii, .20 below and .23 above, are not in the head's own measure.
            for (var i = 0; i < 5; i++)
                f.M.At("Head").Metal(Brass).Cone(f.H(0, 1.02f, 0) + V(Sin(i * 1.257f) * .20f, 0, Cos(i * 1.257f) * .20f),
                    f.H(0, 1.55f, 0) + V(Sin(i * 1.257f) * .23f, 0, Cos(i * 1.257f) * .23f), .07f, .025f);
        },
        [980014] = f =>
        {
            Gown(f, 0x2E3266, 0x8A94D8, 0x1E2046, .26f, .16f);
            f.Cloth(f.M.Metal(0xDCE4F8).Ring(V(0, f.Waist - .20f, 0), .48f, .035f).Ring(V(0, f.Waist + .10f, 0), .30f, .03f));
            // The step .524 is a twelfth of a turn. Height and size share i % 3, so lower stars
            // are larger: .045 at -.06, .055 at -.12 and .065 at -.18.
            for (var i = 0; i < 12; i++)
                f.M.At("Hips").Metal(0xDCE4F8).Star(V(Sin(i * .524f) * .46f, f.Waist - .06f - i % 3 * .06f, Cos(i * .524f) * .46f), .045f + i % 3 * .01f).Lit(.8f);
            ShortCape(f, 0x5A62B0);
            // The moon is behind her head, as on an old picture.
            f.M.At("Head").Metal(0xF4F0D8).Ring(f.H(0, .95f, -.25f), .42f, .05f, Turned(90, 0, 0)).Lit(.7f);
        },
        [980015] = f =>
        {
            Gown(f, 0xF2C24A, 0xFFF0B8, 0x6A8A3A, .26f, .14f);
            Panels(f, 9, .50f, i => (i % 3) switch { 0 => 0xF2C24A, 1 => 0xA8BE4E, _ => 0xE89A3E });
            for (var i = 0; i < 8; i++)
                f.M.At("Hips").Felt(i % 2 == 0 ? 0xD8483A : 0x7AA84A)
                    .Ball(V(Sin(i * .785f) * .43f, f.Waist - .03f - i % 2 * .05f, Cos(i * .785f) * .43f), i % 2 == 0 ? .075f : .05f);
            f.M.At("Spine").Felt(0x7AA84A).Ring(V(0, f.Neck - .05f, 0), .20f, .06f);
            for (var i = 0; i < 9; i++)
                f.M.At("Head").Felt(i % 3 == 0 ? 0xD8483A : 0xE8B83A).Ball(f.H(0, 1.06f, 0) + V(Sin(i * .698f) * .24f, 0, Cos(i * .698f) * .24f),
                    i % 3 == 0 ? .06f : .045f);
        },
        [980013] = f =>
        {
            Gown(f, 0xF4E6D0, 0xD9423C, 0x6A5A8A, .24f, .14f);
            // one side is sewn, the other is paper and pins
            Panels(f, 10, .52f, i => i < 5 ? 0xD9423C : 0xF4E6D0);
            f.Cloth(f.M.Felt(0x5A8AC8).Ring(V(0, f.Waist - .04f, 0), .40f, .025f).Ring(V(0, f.Waist + .10f, 0), .30f, .03f));
            // Only the front is set: the angles run from -1.26 to 1.26, about 72 degrees to either
            // side, with i = 3 in the middle. Another count needs another start, or the row sits
            // askew.
            for (var i = 0; i < 7; i++)
                f.M.At("Hips").Metal(i % 2 == 0 ? Brass : 0x5A8AC8)
                    .Ball(V(Sin(i * .42f - 1.26f) * .46f, f.Waist - .10f + i % 2 * .05f, Cos(i * .42f - 1.26f) * .46f), .042f);
            // the tape hangs where a shawl would
            f.M.At("Spine").Felt(0xF6D04A).Ring(V(0, f.Neck - .05f, 0), .20f, .05f)
                .Cone(V(.14f, f.Neck - .07f, .18f), V(.20f, f.Neck - .42f, .30f), .045f, .045f)
                .Cone(V(-.14f, f.Neck - .07f, .18f), V(-.18f, f.Neck - .30f, .27f), .045f, .045f);
        },
    };

    /// <summary>
    /// Must stay above ways: static fields are set in the order they are written, and the entry for
    /// 980012 is made from this one.
    /// </summary>
    static readonly Manner usual = Manner.Common with { Stance = Stances.Proud, Habit = Habit.RingBell };

    /// <summary>In the finest dresses she stands and goes in another way, and follows whoever is pulled a longer or shorter way.</summary>
    static readonly Dictionary<int, (Manner Manner, float Follows)> ways = new()
    {
        // A mantle full of honey is heavy, and long steps would spill it.
        [980010] = (Manner.Broad.In(Stances.Spread, Habit.Sway), .45f),
        // It goes in and out like the sea, and she with it.
        [980011] = (Manner.Tall.In(Stances.AtEase, Habit.Sway) with { Loose = 1.8f }, 1.5f),
        // Three bells ring at every step, so she strides.
        [980012] = (usual with { Pace = 1.25f, Reach = 1.15f, Habit = Habit.Bow }, .7f),
        // It floats rather than walks.
        [980014] = (Manner.Tall.In(Stances.AtEase, Habit.LookAbout) with { Pace = 1.3f, Give = .5f }, 1.3f),
        // Whoever has all that on his head and hips dances.
        [980015] = (Manner.Round.In(Stances.Spread, Habit.Twirl), .8f),
        // Nobody takes a long step in pins.
        [980013] = (Manner.Small.In(Stances.Spread, Habit.Shuffle), .2f),
    };

    public static IEnumerable<int> WithOwnWay => ways.Keys;

    /// <summary>
    /// A factor of 1 means no change, for dresses without an entry; 980013 gives .2 and 980011
    /// gives 1.5.
    /// </summary>
    public static float Follows(int dress) => ways.TryGetValue(dress, out var way) ? way.Follows : 1;

    static void Patchwork(Figure f, int cloth)
    {
        Gown(f, cloth, Cream, cloth.Times(.6f), .16f, .12f);
        // Colours repeat every three panels, so the count must not leave a remainder of 1, or the
        // last panel would match the first beside it. With 11 the last is i = 10, the paler shade,
        // next to plain cloth.
        Panels(f, 11, .50f, i => (i % 3) switch { 0 => cloth, 1 => cloth.Towards(Cream, .45f), _ => cloth.Times(.76f) });
        for (var i = 0; i < 6; i++)
            f.M.At("Hips").Yarn(Cream).Ball(V(Sin(i * 1.047f) * .47f, f.Waist - .08f - i % 2 * .08f, Cos(i * 1.047f) * .47f), V(.05f, .05f, .03f));
        f.M.At("Spine").Felt(cloth.Times(.76f)).Star(V(.10f, f.Neck - .17f, .20f), .08f);
    }

    /// <summary>
    /// The drawing step only captures the number and looks it up when it is run, whereas the manner
    /// is chosen at once. Numbers are not checked here: one that is in neither table gets the usual
    /// manner and goes to Patchworks.ClothOf for its colour.
    /// </summary>
    public static Trade In(int dress) => new(Build.Common, new(0xB4622A, 0x8A3B22, Mouth: Mouth.Open, Tilt: 4, Freckles: true),
        ways.TryGetValue(dress, out var way) ? way.Manner : usual, f =>
        {
            if (dresses.TryGetValue(dress, out var sew))
                sew(f);
            else
                Patchwork(f, Patchworks.ClothOf(dress));
            Herself(f);
        }, _ => { });

    static void Herself(Figure f)
    {
        f.Head(Skin);
        f.Bell(V(0, f.Neck - .12f, .33f), .085f);
        f.Cap(Copper, .42f);
        f.Fringe(Copper, .36f, -.72f, -.3f, .12f, .55f);
        // Thirteen balls at PI / 6.5, a thirteenth of a turn, close the ring. Count and divisor
        // belong together: the divisor is half the count.
        var crown = f.Hair(LightCopper);  // a braid worn as a crown
        for (var i = 0; i < 13; i++)
            crown.Ball(f.H(Sin(i * PI / 6.5f) * .86f, .74f, Cos(i * PI / 6.5f) * .86f), .105f, .012f);
        foreach (var x in Figure.Sides)
            f.Bell(f.H(x * .98f, .5f, .42f), .055f, "Head");
        f.Braid(LightCopper, .105f, "HairTip", f.H(-.6f, .1f, -.95f), f.H(-.9f, -.7f, -1.15f), f.H(-.8f, -1.45f, -1.2f));
        // Her staff carries a bell.
        f.M.In("Grip").Wood(0xA8683A).Strand(.035f, .035f, V(0, -.5f, 0), V(0, .95f, 0), V(.03f, 1.13f, 0), V(.14f, 1.24f, 0), V(.27f, 1.2f, 0),
            V(.31f, 1.1f, 0));
        // Still on "Grip", as no node is named. The bell hangs under the staff's last point, x .31
        // and height 1.1, so it has to be moved along with that point.
        f.M.Metal(0xFFC83E).Skirt(V(.31f, .93f, 0), .11f, .15f, .07f, .04f).Ball(V(.31f, 1.04f, 0), .05f).Ball(V(.31f, .80f, 0), .045f);
    }

    /// <summary>
    /// The base under each dress, with flare and longer shaping the torso and wide the sleeves.
    /// Rings and ornaments do not read flare: their radii are written to suit it, such as .325 for
    /// .10 and .49 for .26, so check them whenever it changes.
    /// </summary>
    static void Gown(Figure f, int cloth, int sleeves, int stockings, float flare, float longer, float wide = 1)
    {
        f.Legs(stockings, 0x8A4A2E);
        f.Torso(cloth, flare, longer);
        f.Arms(sleeves, Skin, Cream, wide);
    }

    static void ShortCape(Figure f, int color) => f.M.At("Spine").Felt(color).Skirt(V(0, f.Neck - .13f, -.02f), .13f, .40f, .17f, .05f);

    /// <summary>
    /// Lays strips around the skirt from radius .18 above the waist out to reach below it. The
    /// colour is asked for by index, counted from the front: of 12 panels, i = 3 is a quarter turn
    /// on, at x = 1 and z = 0. A count of 0 draws nothing.
    /// </summary>
    static void Panels(Figure f, int count, float reach, Func<int, int> color)
    {
        for (var i = 0; i < count; i++)
        {
            float a = i * 2 * PI / count, x = Sin(a), z = Cos(a);
            f.M.At("Hips").Felt(color(i)).Cone(V(x * .18f, f.Waist + .10f, z * .18f), V(x * reach, f.Waist - .17f, z * reach), .06f, .125f, .03f);
        }
    }
}

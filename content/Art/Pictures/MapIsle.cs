/*
 * Paints the isles of the world map, with the sky, sign, bridge and cloud that go with them. Each
 * entry of All holds an outline, colours, a way of stages, animated objects and a painter of its
 * own, and Paint turns one entry into a canvas: root, shore, turf and sunlight first, then
 * Furnish, then the thread along the way. The canvas is changed in place by each call, so the
 * order of calls decides what covers what. Positions have y pointing up and are shared by eye
 * between the painters and the life data, so an object moved in one place has to be moved in the
 * other.
 */
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

/// <summary>One area of the world map, seen from above like a quilt. Positions are in points, relative to its centre.</summary>
/// <param name="Shore">Colours of the edge, the turf from top to bottom, and the root.</param>
/// <param name="Way">Positions of its stages, in their order.</param>
/// <param name="Life">Its animated objects.</param>
/// <param name="Furnish">Paints its objects, from the farthest to the nearest.</param>
internal sealed record MapIsle(Shape Land, (int Shore, int High, int Low, int Root) Colors, Vector2[] Way, IsleLife Life,
    Action<Canvas, Shape> Furnish)
{
    /// <summary>
    /// Paint lays its canvas from -660 to 660 and from -380 to 380, with the centre of the isle at
    /// zero. PaintSky takes the same height but a width of its own, 1500.
    /// </summary>
    public const float Width = 1320, Height = 760;

    /// <summary>
    /// How far the root hangs below the land. Paint moves copies of the outline down by this and by
    /// fractions of it.
    /// </summary>
    const float Deep = 54;

    /// <summary>
    /// The order counts: MapArt names the painted isles map_1, map_2 and so on by their place here.
    /// The life data repeats places from the painters. Its first two numbers are the x of the
    /// isle's gate and a y 12 above the gate's: Quay builds the gate at (330, 140) and the life
    /// says (330, 152). Smoke follows chimneys in the same way: the house at (-190, 102) has its
    /// smoke at (-176, 179).
    /// </summary>
    public static readonly MapIsle[] All =
    [
        new(Shape.Oval(-250, -70, 330, 165).Melt(Shape.Oval(120, -20, 330, 170), 70).Melt(Shape.Oval(-60, 80, 260, 120), 60)
            .Melt(Shape.Oval(330, 60, 160, 120), 50),
            (0xF7E0AE, 0xA6DC6A, 0x6FB554, 0x9A6A50), [new(-452, -150), new(-345, -40), new(-222, -122), new(-128, 2), new(66, -118),
                new(196, -24), new(322, 66)],
            new((330, 152, 27), Smoke: [(-176, 179), (141, 138)], Flags: [(-32, -168), (196, -172), (-372, 72)], Glints: [(-186, 66), (-118, 54)],
                HasBoat: true), Quay),
        new(Shape.Oval(-300, 10, 250, 190).Melt(Shape.Oval(60, -60, 300, 170), 70).Melt(Shape.Oval(330, 40, 210, 180), 60)
            .Melt(Shape.Oval(20, 110, 230, 90), 60),
            (0xF0C08A, 0xB878A8, 0x7E4E8A, 0x7A4658), [new(-450, -20), new(-330, 80), new(-240, -60), new(-90, -140), new(60, -30),
                new(210, -110), new(360, 40)],
            new((368, 142, 27), Smoke: [(-277, 202), (172, 104)], Flags: [(-330, -60)],
                Lights: [(-40, 196), (40, 211), (124, 183), (-480, 106), (242, 186), (456, 130), (-200, 64)]), Orchard),
        new(Shape.Oval(-330, 70, 240, 130).Melt(Shape.Oval(-40, 0, 280, 170), 60).Melt(Shape.Oval(300, -70, 260, 150), 70)
            .Melt(Shape.Oval(-180, -90, 240, 90), 60),
            (0xF2FBF4, 0x9CE8D4, 0x4FB8AC, 0x7F9CB4), [new(-480, 90), new(-360, 20), new(-250, -100), new(-90, -60), new(50, 50), new(210, -30),
                new(380, -90)],
            new((392, 2, 27), Smoke: [(-138, 206), (131, 170)], Flags: [(450, -150), (-420, 150)],
                Glints: [(-320, 116), (-280, 104), (-140, 62), (-84, 54), (40, -78), (104, -90), (214, -134), (270, -146)]), Locks),
        new(Shape.Oval(-260, -40, 300, 170).Melt(Shape.Oval(120, 50, 290, 170), 70).Melt(Shape.Oval(340, -50, 200, 150), 60),
            (0xF2B878, 0xE0905A, 0xA8503E, 0x4E2846), [new(-450, -60), new(-320, 30), new(-200, -110), new(-50, -20), new(90, 90), new(230, -70),
                new(380, 20)],
            new((392, 108, 27), Smoke: [(-381, 176), (23, 240), (282, 220)], Flags: [(-110, -160)],
                Lights: [(-284, -52), (286, -162), (26, -12)]), Kiln),
    ];

    /// <summary>
    /// Works from the bottom up, each layer hiding part of the one before. It starts a new canvas
    /// at each call and leaves the record unchanged.
    /// </summary>
    public Canvas Paint()
    {
        var c = new Canvas(-Width / 2, -Height / 2, Width / 2, Height / 2, 1) { Grain = 1.1f };
        var (shore, high, low, root) = Colors;
        // The shadow lies 88 below the land, 34 deeper than the lowest part of the root, and 14 to
        // the right, away from the sun.
        c.Shadow(Land.Moved(14, -Deep - 34), 0, 0, 34, .38f, 0x1E4A7A);
        // Two copies of the land, 54 and 27 down, melt into one flat side. The lower one without
        // the upper is then darkened, so that the side grows dimmer towards its foot.
        c.Felt(Land.Moved(0, -Deep) | Land.Moved(0, -Deep / 2), root, root, 16)
            .Shadow(Land.Moved(0, -Deep) - Land.Moved(0, -Deep / 2), 0, 0, 8, .25f);
        // Three pale seams run round the side, about 19, 32 and 45 below the land. Taking away the
        // land leaves the parts that hang below the shore.
        for (var layer = 0; layer < 3; layer++)
            c.Fill(Land.Moved(0, -Deep * (.35f + layer * .24f)).Outline(1.3f) - Land, 0xFFF1D6, .22f);
        // The shore covers the whole land. The turf on top of it is 15 smaller on each side, which
        // leaves a band of shore colour in view.
        c.Wool(Land, shore, 10);
        c.Felt(Land.Grown(-15), high, low, 9, 6, along: p => p.X + p.Y, inset: 8);

        // The sun stands in the upper left.
        c.Fill(Land.Grown(-15), (p, _) => Canvas.Rgb(0x1A2A5A, .3f * Math.Clamp((p.X - p.Y * 1.6f) / 640, 0, 1)))
            .Fill(Land.Grown(-15), (p, _) => Canvas.Rgb(0xFFF0B0, .34f * Math.Clamp((p.Y * 1.6f - p.X) / 640, 0, 1)));
        // Follows the sunlight, so objects keep their own colours instead of being tinted with the
        // turf. The thread comes last and stays unbroken where it meets a field or a tree.
        Furnish(c, Land);
        Thread(c);
        return c;
    }

    /// <summary>The sea of clouds between the isles.</summary>
    public static Canvas PaintSky()
    {
        var c = new Canvas(-750, -Height / 2, 750, Height / 2, 1) { Grain = 1.3f };
        // Larger than the canvas of 1500 by 760, so that its edges stay out of the picture and no
        // corner is left empty. MapArt packs this picture as opaque and relies on that.
        c.Felt(Shape.Box(0, 0, 1600, 900), 0xC8F0EC, 0x5FB4D8, rim: 0);
        // Starts from a constant, and each cloud draws x, y and size in that order. One more draw,
        // or another order, moves the clouds that follow.
        var random = new RandState(5);
        for (var i = 0; i < 38; i++)
            c.Cloud(random.Range(-740f, 740f), random.Range(-370f, 370f), random.Range(.8f, 1.7f), 0xFFFFFF, 0xB8E0EC, .42f);
        return c;
    }

    /// <summary>Carries the name of an area.</summary>
    public static Canvas PaintSign() => new Canvas(-190, -40, 190, 40, 2).Shadow(Shape.Box(0, 0, 356, 58, 9), 0, -5, 7, .4f)
        .Wood(Shape.Box(0, 0, 356, 58, 9), 0xC98A4E, 5, 6, ink: 2).Brass(Shape.Circle(-160, 0, 5), 0xFFC63E, ink: 1.2f)
        .Brass(Shape.Circle(160, 0, 5), 0xFFC63E, ink: 1.2f);

    /// <summary>The bridge between two isles.</summary>
    public static Canvas PaintBridge()
    {
        // The ropes come first, so that the planks lie over them. Both ropes hang 9 lower in the
        // middle than at their ends.
        var c = new Canvas(-110, -34, 110, 34, 2);
        foreach (var y in (ReadOnlySpan<float>)[15, -15])
            c.Fill(Shape.Path(2.4f, 2.4f, new(-108, y), new(-50, y - 7), new(0, y - 9), new(50, y - 7), new(108, y)), Canvas.Ink);
        // Thirteen planks, 16 apart and 13 wide, leave gaps of 3. The square of the number makes
        // them sag with the ropes: the middle one lies at -9, the outer ones at about -1. The last
        // factor tilts the outer ones by 7.2 degrees, in opposite directions.
        for (var plank = -6; plank <= 6; plank++)
            c.Wood(Shape.Box(plank * 16, -9 + plank * plank * .22f, 13, 36, 3, plank * 1.2f), 0xC98A4E, 3, 5, degrees: 90, ink: 1.6f);
        return c;
    }

    /// <summary>
    /// A single cloud, much denser than those in the sky, with .92 in place of .42. The canvas has
    /// more room above the centre than below.
    /// </summary>
    public static Canvas PaintCloud()
    {
        var c = new Canvas(-160, -70, 160, 90, 1) { Grain = 1.2f };
        c.Cloud(0, 0, 1, 0xFFFFFF, 0xC8E4F0, .92f);
        return c;
    }

    /// <summary>
    /// Ground first, then what stands on it. The planks of the jetty at the end are not cut to the
    /// land, since they reach out past the shore.
    /// </summary>
    static void Quay(Canvas c, Shape land)
    {
        c.Felt(Shape.Oval(-60, 105, 190, 70).Melt(Shape.Oval(250, 100, 170, 66), 40), 0xBCE67A, 0x86C45C, 9, 8, along: p => p.X, inset: 8);
        Pond(c, -150, 60, 74, 26, 0xD8FAFF, 0x58BCD8);
        Fields(c, land, (-390, 40, 110, 62, 14, 0xD8E07A), (-330, -188, 120, 44, -6, 0x8ACB62), (-40, -172, 130, 46, 3, 0xC8E27A),
            (120, -176, 96, 50, -8, 0xF0D47A),
            (300, -60, 110, 60, 12, 0x8ACB62), (400, 30, 70, 54, -14, 0xE8DC80));
        Gate(c, 330, 140, 0xAEBCA8, 0x7A968E, 0xB4DC6E, 0x6FAE5C);
        Grove(c, 0x9A6238, (-20, 126, .62f, 0x5FAE52), (30, 140, .72f, 0x7FC05A), (82, 122, .58f, 0x5FAE52), (-480, -30, .66f, 0x7FC05A),
            (-436, -14, .56f, 0x5FAE52), (430, -30, .60f, 0x5FAE52));
        Houses(c, (-190, 102, .92f, 0xFFF0D2, 0xE8704A), (-132, 94, .74f, 0xF7DDB0, 0x3E9E93), (128, 66, .86f, 0xFFF0D2, 0xD8586A),
            (214, 82, .72f, 0xF7DDB0, 0xF2A23A));
        c.Bushes(-178, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
        // the jetty
        for (var plank = 0; plank < 3; plank++)
            c.Wood(Shape.Box(-566 + plank * 26, -176 + plank * 4, 24, 46, 3, 8), 0xC98A4E, 3, 8, degrees: 98, ink: 1.6f);
    }

    static void Orchard(Canvas c, Shape land)
    {
        c.Felt(Shape.Oval(50, 116, 220, 62).Melt(Shape.Oval(330, 90, 150, 70), 40), 0xD092B4, 0x9A5E9A, 9, 8, along: p => p.X, inset: 8);
        Fields(c, land, (-380, -110, 120, 54, 10, 0xD89AB0), (-70, 50, 120, 50, -8, 0xC88AB8), (90, 90, 120, 52, 6, 0xE0A890),
            (330, -120, 110, 46, -10, 0xC890C0), (40, -150, 120, 44, 3, 0xE0A890), (-270, -150, 90, 40, -6, 0xC88AB8));
        // The warm light goes over turf and fields but under the gate, trees and houses, which are
        // painted after it.
        c.Glow(0, 40, 420, 200, 0xFFB060, .25f, 1.4f);
        Gate(c, 368, 130, 0xD8B0B8, 0x9A7090, 0xF0A86A, 0xC8685A);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-20, 150, .66f), (60, 160, .74f), (140, 140, .6f), (-460, 60, .66f),
            (-400, 120, .6f), (262, 132, .8f), (476, 84, .66f), (-180, 20, .62f), (474, -70, .56f)])
        {
            // The left lantern hangs where the life data has a light. For the tree at (-20, 150)
            // of size .66 that is x -40 and y 150 + 34.3 + 12, about 196, and the light is at
            // (-40, 196). Move or resize a tree, and its light must follow.
            c.Tree(x, y, size, 0x7E5A9A, 0x6A3E3E);
            c.Lantern(x - 20, y + 52 * size + 12, .42f);
            c.Lantern(x + 20, y + 62 * size + 12, .36f, 0xFF9A5A);
        }
        Houses(c, (-290, 130, .86f, 0xF7DDB0, 0xC8503A), (160, 40, .78f, 0xFFE8C8, 0x7A4A8A));
        c.Bushes(-178, 0x7A4A8E, 0xA86AA8, [0xFFD34E, 0xFFB0A0], land);
    }

    static void Locks(Canvas c, Shape land)
    {
        c.Felt(Shape.Oval(-290, 116, 190, 62).Melt(Shape.Oval(-60, 92, 190, 66), 40), 0xC0F4DC, 0x70CCB8, 9, 8, along: p => p.X, inset: 8);
        Fields(c, land, (-440, 140, 90, 40, -8, 0xE0F4C0), (-20, -150, 110, 44, 6, 0xC8F0D0), (60, 118, 110, 40, 4, 0xE0F4C0),
            (470, -60, 80, 50, 12, 0xD8F4C8), (-350, -70, 80, 44, 10, 0xA8E8D8));
        // Water in steps, with a gate between each two.
        foreach (var (x, y, w) in (ReadOnlySpan<(float, float, float)>)[(-300, 110, 84), (-110, 60, 92), (70, -84, 90), (240, -140, 84)])
            Pond(c, x, y, w, 30, 0xE8FFFF, 0x42BCD4);
        // One gate stands between the first two basins and one between the last two. The second
        // and third basin have none between them.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-204, 92), (158, -106)])
        {
            Cast(c, x, y - 20, 56);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                c.Wood(Shape.Box(x + side * 14, y + 8, 10, 56, 3), 0xC4864E, 4, 5, degrees: 90);
            c.Wood(Shape.Box(x, y + 34, 50, 10, 4), 0xD99A5E, 3, 5).Brass(Shape.Circle(x, y + 48, 9).Outline(2));
        }
        Gate(c, 392, -10, 0xE4F0F0, 0x9AB8C4, 0xA8E8B8, 0x5FB090);
        Grove(c, 0x8A6A4A, (-350, 158, .56f, 0x6FC0A0), (480, -50, .56f, 0x5FB090), (-40, 134, .6f, 0x6FC0A0), (4, 126, .5f, 0x5FB090),
            (280, 40, .6f, 0x6FC0A0));
        Houses(c, (-150, 130, .8f, 0xFFFFFF, 0x4EA0D0), (130, 84, .76f, 0xFFFFFF, 0xF0A050));
        // Leaves out x 60 to 360 and y -200 to -80, so that no bush grows in the last basin or at
        // the gate beside it.
        c.Bushes(-146, 0x4FA890, 0x8CD8A8, [0xFFFFFF, 0xFFE08A], land - Shape.Box(210, -140, 300, 120));
    }

    static void Kiln(Canvas c, Shape land)
    {
        c.Felt(Shape.Oval(60, 126, 250, 70).Melt(Shape.Oval(-260, 70, 150, 46), 40), 0xF0AC70, 0xC8704C, 9, 8, along: p => p.X, inset: 8);
        Fields(c, land, (-360, -130, 120, 46, 8, 0xF0B070), (150, 160, 130, 46, -6, 0xF8C080), (-130, 100, 100, 44, 10, 0xD88058),
            (350, -130, 110, 46, -8, 0xF0A868), (60, -90, 120, 50, 5, 0xD88058));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-330, -40), (240, -150), (-20, 0)])  // seams that still glow
        {
            // The glow is centred 46 right of the seam's start and 12 below it. The life data has
            // its lights there: the seam from (-330, -40) belongs to the light at (-284, -52).
            var seam = Shape.Path(2.4f, .8f, new(x, y), new(x + 30, y - 14), new(x + 58, y - 8), new(x + 92, y - 26));
            c.Glow(x + 46, y - 12, 80, 34, 0xFF7A2E, .7f).Fill(seam, 0xFFE08A);
        }
        Gate(c, 392, 96, 0xD8A088, 0x8A5058, 0xF8C060, 0xD8704A);
        foreach (var (x, y, size, clay) in (ReadOnlySpan<(float, float, float, int)>)[(-400, 60, .56f, 0xA8543E), (-230, 70, .44f, 0xB05C42),
            (4, 122, .58f, 0x9A4A44), (262, 96, .6f, 0xB05C42)])
        {
            // The shadow grows with the oven: size .56 gives a width of 94. The smoke in the life
            // data rises from these ovens and has to move with them.
            Cast(c, x, y, 168 * size);
            c.Oven(x, y, size, clay);
        }
        Houses(c, (-90, 60, .76f, 0xF8DCB8, 0x7A3A4A), (160, 110, .7f, 0xF8DCB8, 0x3E8A8A));
    }

    /// <summary>The bell of the isle hangs in it.</summary>
    static void Gate(Canvas c, float x, float y, int stone, int shade, int leaves, int under)
    {
        // Both shadows come before the arch and lie at the feet of its pillars, whose lower ends
        // are at y - 45.
        Cast(c, x - 56, y - 45, 40);
        Cast(c, x + 56, y - 45, 40);
        // A rounded block less a rounded opening 80 wide, which ends at y + 57. The last box cuts
        // away all below y - 45, where the block would curve inwards, and so the pillars get flat
        // feet. Leaves then cover the top.
        var arch = (Shape.Box(x, y, 150, 170, 60) - Shape.Box(x, y - 28, 80, 170, 40)) & Shape.Box(x, y + 20, 200, 130);
        c.Felt(arch, stone, shade, 9, 12).Felt(Shape.Circle(x - 62, y + 56, 18).Melt(Shape.Circle(x - 30, y + 82, 22), 10)
            .Melt(Shape.Circle(x + 10, y + 90, 22), 10).Melt(Shape.Circle(x + 52, y + 70, 21), 10).Melt(Shape.Circle(x + 68, y + 42, 14), 10),
            leaves, under, 8, 6);
    }

    /// <summary>
    /// Painted in the order given, each shadow just before its house. A later house therefore
    /// covers an earlier one where they meet.
    /// </summary>
    static void Houses(Canvas c, params ReadOnlySpan<(float X, float Y, float Size, int Wall, int Roof)> houses)
    {
        foreach (var (x, y, size, wall, roof) in houses)
        {
            Cast(c, x, y, 50 * size);
            c.House(x, y, size, wall, roof);
        }
    }

    /// <summary>A shadow on the turf, away from the sun.</summary>
    static void Cast(Canvas c, float x, float y, float width) =>
        c.Fill(Shape.Oval(x + width * .24f, y, width * .66f, 5 + width * .07f), 0x1E2A3E, .34f, 6);

    /// <summary>
    /// It is not cut to the land, so the caller must choose a place that lies wholly on the turf.
    /// </summary>
    static void Pond(Canvas c, float x, float y, float rx, float ry, int high, int low)
    {
        var water = Shape.Oval(x, y, rx, ry);
        c.Fade(water, high, low).Fill(water.Outline(1.6f), 0xFFFFFF, .7f);
    }

    /// <summary>Patches sewn onto the turf.</summary>
    static void Fields(Canvas c, Shape land, params ReadOnlySpan<(float X, float Y, float W, float H, float Turn, int Color)> fields)
    {
        // Cut 26 inside the shore, which is 11 inside the edge of the turf, so a patch near the
        // coast loses a corner instead of hanging over it.
        foreach (var (x, y, w, h, turn, color) in fields)
            c.Wool(Shape.Box(x, y, w, h, 9, turn) & land.Grown(-26), color, 5, 3, along: p => p.X + p.Y, inset: 5);
    }

    /// <summary>
    /// One trunk colour for all, while each tree brings its own crown. Later trees stand in front.
    /// </summary>
    static void Grove(Canvas c, int trunk, params ReadOnlySpan<(float X, float Y, float Size, int Crown)> trees)
    {
        foreach (var (x, y, size, crown) in trees)
            c.Tree(x, y, size, crown, trunk);
    }

    /// <summary>The way from stage to stage: sand, then red thread.</summary>
    void Thread(Canvas c)
    {
        const float stitch = 15, half = 4.2f;
        // Twelve steps between each two stages, and the last stage itself: seven stages give 73
        // points.
        Vector2[] way = [.. Enumerable.Range(0, (Way.Length - 1) * 12 + 1).Select(i => Along(i / 12f))];
        c.Shadow(Shape.Path(15, 15, way), 0, -3, 5, .28f).Felt(Shape.Path(14, 14, way), 0xFFEBC0, 0xE8C48A, 5);
        float run = 0;
        // Adds up the steps and sews once 15 or more have been covered. The rest is dropped, so
        // stitches lie at least 15 apart and not at an exact distance: steps of 12.8 give one at
        // every second point, 25.6 apart.
        for (var i = 1; i < way.Length; i++)
        {
            var step = way[i] - way[i - 1];
            run += step.Length();
            if (run < stitch)
                continue;
            run = 0;
            // The division is sound because run is below 15 before each step is added. A step
            // without length could not have brought it this far.
            var along = step / step.Length() * half;
            c.Fill(Shape.Line(way[i].X - along.X, way[i].Y - along.Y, way[i].X + along.X, way[i].Y + along.Y, 1.9f, 1.9f), 0xD8584A);
        }
    }

    /// <summary>A smooth curve through the stages, which are at whole numbers.</summary>
    Vector2 Along(float t)
    {
        // At the last stage t is a whole number with no stage after it. There the last stretch is
        // used with t = 1: for seven stages, t = 6 gives i = 5 and the rest 1, which yields the
        // last point itself. The way needs at least two stages.
        var i = Math.Min((int)t, Way.Length - 2);
        t -= i;
        // The points before and after the stretch bend the curve. At either end there is none, and
        // the end point is taken twice.
        Vector2 a = Way[Math.Max(i - 1, 0)], b = Way[i], d = Way[i + 1], e = Way[Math.Min(i + 2, Way.Length - 1)];
        return .5f * (2 * b + (d - a) * t + (2 * a - 5 * b + 4 * d - e) * t * t + (3 * b - a - 3 * d + e) * t * t * t);
    }
}

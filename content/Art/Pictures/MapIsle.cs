using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

/// <summary>One area of the world map, seen from above like a quilt; points, its middle is the origin.</summary>
/// <param name="Shore">Colours of the edge, the turf from above to below, and the root.</param>
/// <param name="Way">Where its stages are, in their order.</param>
/// <param name="Life">What moves there.</param>
/// <param name="Furnish">Adds what stands there, from far to near.</param>
internal sealed record MapIsle(Shape Land, (int Shore, int High, int Low, int Root) Colors, Vector2[] Way, IsleLife Life, Action<Canvas, Shape> Furnish)
{
    public const float Width = 1320, Height = 760;

    const float Deep = 54;

    public static readonly MapIsle[] All =
    [
        new(Shape.Oval(-250, -70, 330, 165).Melt(Shape.Oval(120, -20, 330, 170), 70).Melt(Shape.Oval(-60, 80, 260, 120), 60)
            .Melt(Shape.Oval(330, 60, 160, 120), 50),
            (0xF7E0AE, 0xA6DC6A, 0x6FB554, 0x9A6A50), [new(-452, -150), new(-345, -40), new(-222, -122), new(-128, 2), new(66, -118),
                new(196, -24), new(322, 66)],
            new((330, 152, 27), Smoke: [(-248, 97), (141, 138)], Flags: [(-32, -168), (196, -172), (-372, 72)], Glints: [(-186, 66), (-118, 54)],
                HasBoat: true), Quay),
        new(Shape.Oval(-300, 10, 250, 190).Melt(Shape.Oval(60, -60, 300, 170), 70).Melt(Shape.Oval(330, 40, 210, 180), 60)
            .Melt(Shape.Oval(20, 110, 230, 90), 60),
            (0xF0C08A, 0xB878A8, 0x7E4E8A, 0x7A4658), [new(-450, -20), new(-330, 80), new(-240, -60), new(-90, -140), new(60, -30),
                new(210, -110), new(360, 40)],
            new((385, 150, 24), Smoke: [(-277, 202), (232, 94)], Flags: [(-20, -190)],
                Lights: [(-40, 196), (40, 211), (124, 183), (-480, 106), (280, 174), (420, 136), (-200, 64)]), Orchard),
        new(Shape.Oval(-330, 70, 240, 130).Melt(Shape.Oval(-40, 0, 280, 170), 60).Melt(Shape.Oval(300, -70, 260, 150), 70)
            .Melt(Shape.Oval(-180, -90, 240, 90), 60),
            (0xF2FBF4, 0x9CE8D4, 0x4FB8AC, 0x7F9CB4), [new(-480, 90), new(-360, 20), new(-250, -100), new(-90, -60), new(50, 50), new(210, -30),
                new(380, -90)],
            new((440, -20, 22), Smoke: [(-138, 206), (131, 170)], Flags: [(60, -150), (-420, 150)],
                Glints: [(-320, 116), (-280, 104), (-140, 62), (-84, 54), (80, 4), (140, -6), (270, -16), (326, -26)]), Locks),
        new(Shape.Oval(-260, -40, 300, 170).Melt(Shape.Oval(120, 50, 290, 170), 70).Melt(Shape.Oval(340, -50, 200, 150), 60),
            (0xF2B878, 0xE0905A, 0xA8503E, 0x4E2846), [new(-450, -60), new(-320, 30), new(-200, -110), new(-50, -20), new(90, 90), new(230, -70),
                new(380, 20)],
            new((300, 130, 22), Smoke: [(-381, 176), (20, 238), (424, 218)], Flags: [(-110, -160)],
                Lights: [(-204, -42), (286, -162), (196, -12), (346, 68)]), Kiln),
    ];

    public Canvas Paint()
    {
        var c = new Canvas(-Width / 2, -Height / 2, Width / 2, Height / 2, 1) { Grain = 1.1f };
        var (shore, high, low, root) = Colors;
        c.Shadow(Land.Moved(14, -Deep - 34), 0, 0, 34, .38f, 0x1E4A7A);
        c.Felt(Land.Moved(0, -Deep) | Land.Moved(0, -Deep / 2), root, root, 16)
            .Shadow(Land.Moved(0, -Deep) - Land.Moved(0, -Deep / 2), 0, 0, 8, .25f);
        for (var layer = 0; layer < 3; layer++)
            c.Fill(Land.Moved(0, -Deep * (.35f + layer * .24f)).Outline(1.3f) - Land, 0xFFF1D6, .22f);
        c.Wool(Land, shore, 10);
        c.Felt(Land.Grown(-15), high, low, 9, 6, along: p => p.X + p.Y, inset: 8);

        // The sun stands in the upper left.
        c.Fill(Land.Grown(-15), (p, _) => Canvas.Rgb(0x1A2A5A, .3f * Math.Clamp((p.X - p.Y * 1.6f) / 640, 0, 1)))
            .Fill(Land.Grown(-15), (p, _) => Canvas.Rgb(0xFFF0B0, .34f * Math.Clamp((p.Y * 1.6f - p.X) / 640, 0, 1)));
        Furnish(c, Land);
        Thread(c);
        return c;
    }

    /// <summary>The sea of clouds between the isles.</summary>
    public static Canvas PaintSky()
    {
        var c = new Canvas(-750, -Height / 2, 750, Height / 2, 1) { Grain = 1.3f };
        c.Felt(Shape.Box(0, 0, 1600, 900), 0xC8F0EC, 0x5FB4D8, rim: 0);
        var random = new RandState(5);
        for (var i = 0; i < 38; i++)
            c.Cloud(random.Range(-740f, 740f), random.Range(-370f, 370f), random.Range(.8f, 1.7f), 0xFFFFFF, 0xB8E0EC, .42f);
        return c;
    }

    /// <summary>Carries the name of an area.</summary>
    public static Canvas PaintSign() => new Canvas(-190, -40, 190, 40, 2).Shadow(Shape.Box(0, 0, 356, 58, 9), 0, -5, 7, .4f)
        .Wood(Shape.Box(0, 0, 356, 58, 9), 0xC98A4E, 5, 6, ink: 2).Brass(Shape.Circle(-160, 0, 5), 0xFFC63E, ink: 1.2f)
        .Brass(Shape.Circle(160, 0, 5), 0xFFC63E, ink: 1.2f);

    /// <summary>From isle to isle.</summary>
    public static Canvas PaintBridge()
    {
        var c = new Canvas(-110, -34, 110, 34, 2);
        foreach (var y in (ReadOnlySpan<float>)[15, -15])
            c.Fill(Shape.Path(2.4f, 2.4f, new(-108, y), new(-50, y - 7), new(0, y - 9), new(50, y - 7), new(108, y)), Canvas.Ink);
        for (var plank = -6; plank <= 6; plank++)
            c.Wood(Shape.Box(plank * 16, -9 + plank * plank * .22f, 13, 36, 3, plank * 1.2f), 0xC98A4E, 3, 5, degrees: 90, ink: 1.6f);
        return c;
    }

    public static Canvas PaintCloud()
    {
        var c = new Canvas(-160, -70, 160, 90, 1) { Grain = 1.2f };
        c.Cloud(0, 0, 1, 0xFFFFFF, 0xC8E4F0, .92f);
        return c;
    }

    static void Quay(Canvas c, Shape land)
    {
        c.Felt(Shape.Oval(-60, 105, 190, 70).Melt(Shape.Oval(250, 100, 170, 66), 40), 0xBCE67A, 0x86C45C, 9, 8, along: p => p.X, inset: 8);
        Pond(c, -150, 60, 74, 26, 0xD8FAFF, 0x58BCD8);
        Fields(c, land, (-390, 40, 110, 62, 14, 0xD8E07A), (-330, -188, 120, 44, -6, 0x8ACB62), (-40, -172, 130, 46, 3, 0xC8E27A),
            (120, -176, 96, 50, -8, 0xF0D47A),
            (300, -60, 110, 60, 12, 0x8ACB62), (400, 30, 70, 54, -14, 0xE8DC80));
        var gate = (Shape.Box(330, 140, 150, 170, 60) - Shape.Box(330, 112, 80, 170, 40)) & Shape.Box(330, 160, 200, 130);
        c.Felt(gate, 0xAEBCA8, 0x7A968E, 9, 12).Felt(Shape.Circle(268, 196, 18).Melt(Shape.Circle(300, 222, 22), 10)
            .Melt(Shape.Circle(340, 230, 22), 10)
            .Melt(Shape.Circle(382, 210, 21), 10).Melt(Shape.Circle(398, 182, 14), 10), 0xB4DC6E, 0x6FAE5C, 8, 6);
        Grove(c, 0x9A6238, (-20, 126, .62f, 0x5FAE52), (30, 140, .72f, 0x7FC05A), (82, 122, .58f, 0x5FAE52), (-480, -30, .66f, 0x7FC05A),
            (-436, -14, .56f, 0x5FAE52), (430, -30, .60f, 0x5FAE52));
        c.House(-262, 20, .92f, 0xFFF0D2, 0xE8704A);
        c.House(-206, 4, .74f, 0xF7DDB0, 0x3E9E93);
        c.House(128, 66, .86f, 0xFFF0D2, 0xD8586A);
        c.House(214, 82, .72f, 0xF7DDB0, 0xF2A23A);
        c.Bushes(-178, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
        // the jetty
        for (var plank = 0; plank < 3; plank++)
            c.Wood(Shape.Box(-566 + plank * 26, -176 + plank * 4, 24, 46, 3, 8), 0xC98A4E, 3, 8, degrees: 98, ink: 1.6f);
    }

    static void Orchard(Canvas c, Shape land)
    {
        Fields(c, land, (-380, -110, 120, 54, 10, 0xD89AB0), (-160, 110, 130, 50, -8, 0xC88AB8), (120, 80, 120, 52, 6, 0xE0A890),
            (300, -150, 110, 46, -10, 0xB080B8), (-60, -200, 120, 40, 3, 0xD89AB0));
        c.Glow(0, 40, 420, 200, 0xFFB060, .25f, 1.4f);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-20, 150, .66f), (60, 160, .74f), (140, 140, .6f), (-460, 60, .66f),
            (-400, 120, .6f), (300, 120, .8f), (440, 90, .66f),
            (-180, 20, .62f), (140, -150, .6f), (430, -60, .62f)])
        {
            c.Tree(x, y, size, 0x7E5A9A, 0x6A3E3E);
            c.Lantern(x - 20, y + 52 * size + 12, .42f);
            c.Lantern(x + 20, y + 62 * size + 12, .36f, 0xFF9A5A);
        }
        c.House(-290, 130, .86f, 0xF7DDB0, 0xC8503A);
        c.House(220, 30, .78f, 0xFFE8C8, 0x7A4A8A);
    }

    static void Locks(Canvas c, Shape land)
    {
        Fields(c, land, (-400, 130, 110, 46, -8, 0xC8F0D0), (130, -150, 130, 46, 6, 0xA8E8D8), (-60, 120, 120, 44, 4, 0xD8F4C8),
            (420, -10, 90, 50, 12, 0xB8ECD8));
        // Still water in steps, with a gate between each two.
        foreach (var (x, y, w) in (ReadOnlySpan<(float, float, float)>)[(-300, 110, 84), (-110, 60, 96), (110, 0, 100), (300, -20, 84)])
            Pond(c, x, y, w, 30, 0xE8FFFF, 0x42BCD4);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-204, 92), (2, 40), (208, 0)])
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                c.Wood(Shape.Box(x + side * 14, y + 8, 10, 56, 3), 0xC4864E, 4, 5, degrees: 90);
            c.Wood(Shape.Box(x, y + 34, 50, 10, 4), 0xD99A5E, 3, 5).Brass(Shape.Circle(x, y + 48, 9).Outline(2));
        }
        Grove(c, 0x8A6A4A, (-470, 10, .56f, 0x6FC0A0), (450, -130, .6f, 0x5FB090), (-20, -150, .6f, 0x6FC0A0), (30, -160, .5f, 0x5FB090),
            (330, 60, .56f, 0x6FC0A0));
        c.House(-150, 140, .8f, 0xFFFFFF, 0x4EA0D0);
        c.House(120, 110, .72f, 0xFFFFFF, 0xF0A050);
    }

    static void Kiln(Canvas c, Shape land)
    {
        Fields(c, land, (-360, -150, 120, 46, 8, 0xC87050), (160, 150, 130, 46, -6, 0xF0A868), (-120, 90, 120, 48, 10, 0xC87050),
            (330, -140, 110, 46, -8, 0xF0A868));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-250, -30), (240, -150), (150, 0), (300, 80)])  // seams that still glow
        {
            var seam = Shape.Path(2.4f, .8f, new(x, y), new(x + 30, y - 14), new(x + 58, y - 8), new(x + 92, y - 26));
            c.Glow(x + 46, y - 12, 80, 34, 0xFF7A2E, .7f).Fill(seam, 0xFFE08A);
        }
        c.Oven(-400, 60, .56f, 0xA8543E);
        c.Oven(-230, 70, .44f, 0xB05C42);
        c.Oven(0, 110, .62f, 0x9A4A44);
        c.Oven(210, 40, .48f, 0xA8543E);
        c.Oven(400, 70, .72f, 0xB05C42);
        c.House(-90, 60, .7f, 0xF0D0A8, 0x7A3A4A);
    }

    static void Pond(Canvas c, float x, float y, float rx, float ry, int high, int low)
    {
        var water = Shape.Oval(x, y, rx, ry);
        c.Fade(water, high, low).Fill(water.Outline(1.6f), 0xFFFFFF, .7f);
    }

    /// <summary>Patches sewn onto the turf.</summary>
    static void Fields(Canvas c, Shape land, params ReadOnlySpan<(float X, float Y, float W, float H, float Turn, int Color)> fields)
    {
        foreach (var (x, y, w, h, turn, color) in fields)
            c.Wool(Shape.Box(x, y, w, h, 9, turn) & land.Grown(-26), color, 5, 3, along: p => p.X + p.Y, inset: 5);
    }

    static void Grove(Canvas c, int trunk, params ReadOnlySpan<(float X, float Y, float Size, int Crown)> trees)
    {
        foreach (var (x, y, size, crown) in trees)
            c.Tree(x, y, size, crown, trunk);
    }

    /// <summary>The way from stage to stage: sand, then red thread.</summary>
    void Thread(Canvas c)
    {
        const float stitch = 15, half = 4.2f;
        Vector2[] way = [.. Enumerable.Range(0, (Way.Length - 1) * 12 + 1).Select(i => Along(i / 12f))];
        c.Shadow(Shape.Path(15, 15, way), 0, -3, 5, .28f).Felt(Shape.Path(14, 14, way), 0xFFEBC0, 0xE8C48A, 5);
        float run = 0;
        for (var i = 1; i < way.Length; i++)
        {
            var step = way[i] - way[i - 1];
            run += step.Length();
            if (run < stitch)
                continue;
            run = 0;
            var along = step / step.Length() * half;
            c.Fill(Shape.Line(way[i].X - along.X, way[i].Y - along.Y, way[i].X + along.X, way[i].Y + along.Y, 1.9f, 1.9f), 0xD8584A);
        }
    }

    /// <summary>A soft curve through the stages, whose numbers are whole.</summary>
    Vector2 Along(float t)
    {
        var i = Math.Min((int)t, Way.Length - 2);
        t -= i;
        Vector2 a = Way[Math.Max(i - 1, 0)], b = Way[i], d = Way[i + 1], e = Way[Math.Min(i + 2, Way.Length - 1)];
        return .5f * (2 * b + (d - a) * t + (2 * a - 5 * b + 4 * d - e) * t * t + (3 * b - a - 3 * d + e) * t * t * t);
    }
}

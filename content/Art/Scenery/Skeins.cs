/*
 * Paints a landscape of wool as a stack of sheets, from the sky down to the underground and the
 * tassels. Paint hands each sheet a function that draws on a Canvas, and within one such function
 * whatever is drawn later covers what came before. The static helpers keep no state and work only
 * through the canvas and their arguments; balls, threads, needles and cloth come from the
 * extension methods in Strands. Positions are plain numbers that fit each other, so a hill that
 * moves must take its windows, pins and needle feet along.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// The Long Yarn: hills wound of one thread, which runs from hill to hill and through the eyes of needles as tall as towers; the sky has come loose.
/// </summary>
internal sealed class Skeins : Landscape
{
    const int Deep = 0x5A2260, Gold = 0xFFC45A;

    public override (int Light, int Shade, int Rim) Light => (0xFFE8C4, 0x7A5C9A, 0xFFC074);

    public override BoardLook Board => new(0xB8743E, 0x3E9A90);

    protected override void Paint()
    {
        Sky(0x3A5E92, 0xF09AA4, 0xFFCC80, c =>
        {
            c.Glow(250, 170, 820, 400, 0xFF9A4A, .55f, 1.6f);
            // The sun is what is left of the day's ball.
            c.Glow(250, 246, 260, 250, 0xFFD888, .8f, 1.2f);
            c.Wound(250, 246, 98, 96, 0xFFE27A, 15, 24, dark: 0xF0802E);
            // Drawn after the ball, so this glow lies over its strands, while the two before it
            // stay behind.
            c.Glow(250, 246, 130, 130, 0xFFC850, .3f, .8f);
        });
        AddSheet(Depth.Isles, 1f, LooseEnds, .6f, bottom: 400, hangs: true);
        AddSheet(Depth.Isles, .8f, c =>
        {
            // Neighbours overlap, and each covers part of the one before it. The last number turns
            // the winding, so that no two show the same pattern.
            foreach (var (x, rx, ry, turn) in (ReadOnlySpan<(float, float, float, float)>)[(-640, 230, 200, 55), (-280, 210, 160, 70), (100, 240, 128, 130),
                (470, 230, 168, 40), (740, 190, 210, 30)])
                c.Wound(x, 40, rx, ry, 0xE8907C, 18, turn, 10, dark: 0x9A3E6E);
            c.Haze(0xFFB484, .34f);
        }, 2f);
        AddSheet(Depth.Landmark, 1f, c =>
        {
            Needles(c);
            // The hills follow the needles to bury their feet, which stand at 60: above x = -430
            // the hill at -380 reaches 30 + 126 * sqrt(1 - (50/190)^2), about 152.
            foreach (var (x, rx, ry, color, turn) in (ReadOnlySpan<(float, float, float, int, float)>)[(-700, 220, 158, 0xD0486E, 40), (-380, 190, 126, 0xE0605E, 85),
                (-90, 210, 108, 0xD0486E, 15), (220, 200, 128, 0xE0605E, 120), (520, 210, 146, 0xD0486E, 60), (780, 170, 116, 0xE0605E, 100)])
                c.Wound(x, 30, rx, ry, color, 18, turn, 12, dark: Deep);
            // Each window lies wholly inside the outline of a hill: the first ends at 132 + 13 =
            // 145, where its hill reaches 152.
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-330, 132, 1), (-290, 126, .8f), (196, 134, 1.1f), (470, 152, .9f), (432, 142, .7f), (-100, 116, .9f)])
                Window(c, x, y, size);
            c.Haze(0xF08A74, .12f);
        }, 1f);
        AddSheet(Depth.Near, 1.3f, c =>
        {
            foreach (var (x, rx, ry, color, turn) in (ReadOnlySpan<(float, float, float, int, float)>)[(-610, 210, 146, 0xB83A74, 20), (-200, 230, 96, 0xA83478, 75),
                (210, 220, 112, 0xB83A74, 140), (640, 230, 156, 0xA83478, 50)])
                c.Wound(x, 4, rx, ry, color, 22, turn, 14, dark: 0x4A1E5E);
            // Pins are drawn over the hills, so each foot lies 3 to 9 points inside the outline to
            // look stuck in: at x = -560 the wool ends near 146, the foot is at 140.
            foreach (var (x, y, high, lean, head) in (ReadOnlySpan<(float, float, float, float, int)>)[(-560, 140, 96, -8, 0xF8D05E), (-500, 122, 70, 10, 0x5AC0B0),
                (-150, 94, 84, 6, 0xF08A5A), (232, 112, 92, -6, 0x5AC0B0), (300, 98, 66, 12, 0xF8D05E), (600, 152, 88, 7, 0xF08A5A)])
                Pin(c, x, y, high, lean, head);
        });
        Mist(0xD8A4CC, .52f, 330);
        AddSheet(Depth.Ground, 2f, c =>
        {
            // A row is 26 * .78, about 20.3 points high, so six colours fill some 122 points, the
            // height of the cloth, and the one light row shows only once.
            c.Knit(Shape.Box(0, -72, Width + 40, 122), 26, [0x2A7472, 0x2A7472, 0x2A7472, 0x5AA898, 0x2A7472, 0x246664], -8);
            Buttons(c);
            Edge(c);
        }, top: 24);
        Underground(0x1E4A54, [0xF0D8A8, 0xE0708A, 0x7AC0B0, 0xF4B860]);
        Tassels();
    }

    /// <summary>The sky was knitted, too. Nobody has sewn in its ends.</summary>
    static void LooseEnds(Canvas c)
    {
        // The length reaches to where the curl begins, not to the lowest point: 150 with thickness
        // 4.4 curls about 25 further down. The sign of the last number picks the side of the curl.
        foreach (var (x, length, thick, color, curl) in (ReadOnlySpan<(float, float, float, int, float)>)[(-655, 120, 4.8f, 0xFFC0A0, 1), (-515, 58, 3.6f, 0xA8D8D0, -1),
            (-325, 150, 4.4f, 0xFFE0A8, -1), (-205, 80, 3.4f, 0xF08A9A, 1), (-30, 122, 4.6f, 0xA8D8D0, 1), (118, 52, 3.4f, 0xFFE0A8, -1), (330, 140, 4.4f, 0xF08A9A, 1),
            (455, 74, 3.6f, 0xFFE0A8, 1), (660, 130, 4.8f, 0xA8D8D0, -1)])
            c.LooseEnd(x, Top, length, thick, color, curl);
    }

    /// <summary>Three needles, and the thread that goes through all of them: into each eye from behind, and out of it to the front.</summary>
    static void Needles(Canvas c)
    {
        const float foot = 60;
        (float X, float High, float Lean)[] all = [(-430, 430, -6), (40, 350, 5), (560, 440, 7)];
        // NeedleTower finds its hole with the same EyeOf, so both need the same foot, height and
        // lean, or the thread misses. The first eye lies near (-469, 432).
        Vector2[] eyes = [.. all.Select(needle => Strands.EyeOf(needle.X, foot, needle.High, needle.Lean))];
        // One way more than there are needles. Bent runs through every point given, so two ways
        // that share an eye meet exactly there.
        Vector2[][] ways =
        [
            [new(-790, 262), new(-640, 292), eyes[0]],
            [eyes[0], new(-330, 306), new(-170, 240), new(-50, 276), eyes[1]],
            [eyes[1], new(150, 312), new(310, 256), new(460, 316), eyes[2]],
            [eyes[2], new(650, 356), new(790, 292)],
        ];
        for (var i = 0; i < ways.Length; i++)
        {
            // Way i goes before needle i, whose steel then covers its end; way i + 1 comes after
            // and lies in front. The last way has no needle to follow it.
            c.Thread(5, 0xE8405E, 5, ways[i]);
            if (i < all.Length)
                c.NeedleTower(all[i].X, foot, all[i].High, all[i].Lean);
        }
    }

    /// <summary>Somebody lives in there.</summary>
    static void Window(Canvas c, float x, float y, float s) => c.Glow(x, y, 44 * s, 44 * s, 0xFFC860, .55f).Wood(Shape.Circle(x, y, 13 * s), 0xA86A3E, 3, 3)
        .Fade(Shape.Circle(x, y, 9.5f * s), 0xFFF4C0, 0xFFC04A).Fill(Shape.Box(x, y, 2 * s, 20 * s) | Shape.Box(x, y, 20 * s, 2 * s), 0x8A5234);

    /// <summary>Pins stand where elsewhere trees would.</summary>
    static void Pin(Canvas c, float x, float y, float high, float lean, int head)
    {
        // Lean is in degrees from upright, positive to the right: height 96 at -8 puts the head
        // about 13 to the left and 95 up.
        var top = new Vector2(x + Sin(lean * PI / 180) * high, y + Cos(lean * PI / 180) * high);
        // Head and shine scale with the height. The shine reaches at most .086 of it from the
        // middle, inside the head's .12, and sits at the upper left, where the sun of Strands
        // stands.
        c.Fill(Shape.Line(x, y, top.X, top.Y, 1.6f, 1.8f), 0xD8C8E0).Wool(Shape.Circle(top.X, top.Y, high * .12f), head, high * .07f, 3)
            .Fill(Shape.Circle(top.X - high * .04f, top.Y + high * .045f, high * .026f), 0xFFFFFF, .8f, 1);
    }

    static void Buttons(Canvas c)
    {
        ReadOnlySpan<int> colors = [0xF2B84A, 0xE8607A, 0xF4E4C0, 0x8AD0C0, 0xE88A4E];
        for (var i = 0; i < 15; i++)
        {
            // Scattered by remainders instead of chance, so the picture is the same each time.
            // Button 4 lies at x = -712 + 404 + 25 = -283, y = -46 - 12 = -58, with radius 11.2.
            // Neighbours are 97 or 138 apart, too far to touch.
            float x = -712 + i * 101 + i * 37 % 41, y = -46 - i * 29 % 52, r = 9 + i % 3 * 2.2f;
            var color = colors[i % colors.Length];
            c.Wool(Shape.Circle(x, y, r), color, 4, 4).Fill(Shape.Circle(x, y, r * .66f).Outline(1), 0x4A2A4A, .28f);
            foreach (var (dx, dy) in (ReadOnlySpan<(float, float)>)[(-1, -1), (1, -1), (-1, 1), (1, 1)])
                c.Fill(Shape.Circle(x + dx * r * .24f, y + dy * r * .24f, r * .11f), 0x3A2440, .85f);
        }
    }

    /// <summary>The cast-off edge, on which everybody walks.</summary>
    static void Edge(Canvas c)
    {
        c.Shadow(Shape.Box(0, -8, Width + 40, 16), 0, -5, 6, .4f);
        // Stitches 24 wide every 17 points overlap without gaps, and the two opposite tilts make a
        // braid. They also hide the upper hem of the cloth at -11.
        for (var x = -Width / 2 - 10; x < Width / 2 + 20; x += 17)
            c.Wool(Shape.Oval(x, -5.5f, 12, 6.6f, 24), 0xF2DCA8, 5, 2).Wool(Shape.Oval(x + 4, -12.5f, 11, 5.4f, -24), 0xE4C48C, 5);
    }

    /// <summary>In front of the camera, out of focus.</summary>
    void Tassels() => AddSheet(Depth.Leaves, .5f, c =>
    {
        // Mirrored at the middle. Further in, the threads tend to end higher, from 520 at the
        // outermost to 592 at the innermost, which leaves the view open. Shadow 0 makes Thread
        // skip its shadow.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            for (var i = 0; i < 7; i++)
                c.Thread(9, i % 2 == 0 ? 0x5A2258 : 0x7A2E5A, 0, new(side * (690 - i * 24), 650), new(side * (684 - i * 27), 590 - i % 3 * 8),
                    new(side * (676 - i * 24), 520 + i * 12 - i % 2 * 14));
    }, 6, 400, 640, hangs: true);
}

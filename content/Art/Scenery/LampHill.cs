/*
 * Paints the inside of the hill from the far lights to the leaves in front, one sheet after
 * another, and PaintHeights adds the lights higher up. Window is the piece that most sheets share:
 * a single number decides its form, its light and what stands before it. Bent turns a few points
 * into a smooth curve for the roots. GreatRoot and Trunks paint the same two trees on two sheets,
 * one above the other, so their positions, widths and colours have to change together. On each
 * canvas, later calls cover earlier ones.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>Inside a hill, in the evening: roots for beams, burrows above each other up to the roof, and one light in each window.</summary>
internal sealed class LampHill : Landscape
{
    /// <summary>
    /// Deep joins Ground to Underground, and Amber ties the far points in the sky to those in
    /// PaintHeights.
    /// </summary>
    const int Deep = 0x33203E, Amber = 0xFFC25A;

    /// <summary>In place of what stands before the light: there is none.</summary>
    const int Asleep = -1;

    /// <summary>Around a window, in the middle of its glass, and at the edge.</summary>
    static readonly (int Glow, int Bright, int Warm)[] lights = [(0xFFA040, 0xFFFAD0, 0xFFC050), (0xFF8A50, 0xFFE8C0, 0xFF9E58), (0xFFB848, 0xFFFFE0, 0xFFDC78),
        (0xFF9A5A, 0xFFF0C8, 0xFFB068), (0xF0B048, 0xFAFAC8, 0xE8CC68)];

    public override (int Light, int Shade, int Rim) Light => (0xFFE8C0, 0x8A64A0, 0xFFB860);

    public override BoardLook Board => new(0xB87448, 0xE8A04A);

    protected override void Paint()
    {
        Sky(0x2C1C3C, 0x5A3656, 0xB0685A, c =>
        {
            c.Glow(60, 140, 900, 380, 0xE88A4A, .50f, 1.5f);
            // So far away that a window is a point.
            for (var i = 0; i < 90; i++)
            {
                float x = Any(-750, 750), y = Any(150, 590), size = Any(1.2f, 2.8f);
                c.Glow(x, y, size * 6, size * 6, Amber, .35f).Fill(Shape.Circle(x, y, size), i % 4 == 0 ? 0xFFF0C0 : Amber, Any(.5f, .95f), 1);
            }
        });
        AddSheet(Depth.Isles, .8f, c =>
        {
            (float X, float Wide, float High)[] hills = [(-620, 250, 400), (-240, 220, 270), (190, 250, 320), (610, 260, 430)];
            foreach (var (x, wide, high) in hills)
            {
                c.Felt(Shape.Oval(x, 20, wide, high), 0x70425A, 0x42264A, 16);
            }
            // The haze goes over the felt but under the windows, so it dims the hills and leaves
            // their lights clear. That is why the hills are gone through twice.
            c.Haze(0x9A5250, .24f);
            foreach (var (x, wide, high) in hills)
            {
                for (var row = 0; row < 5; row++)
                    for (var i = -2; i < 3; i++)
                    {
                        // A loose grid of five by five: odd rows move 30 to the side, and each
                        // window is shifted a little so that no rows show.
                        float up = 84 + row * 62 + Any(-20, 20), across = i * 64 + row % 2 * 30 + Any(-17, 17);
                        var isAwake = Any(0, 1) > .24f;
                        // Keeps a window only well inside the oval painted above, with the same
                        // centre and half-axes; 1 would be its very edge. In the hill at -240,
                        // without the random shift, row 2 in the middle gives (188 / 270)² = .49
                        // and stays, while row 4 gives (312 / 270)² = 1.34 and falls away. Lit
                        // windows draw a number from 0 to 11, which covers all kinds.
                        if (Pow(across / wide, 2) + Pow((up - 20) / high, 2) < .74f)
                            Window(c, x + across, up, Any(.54f, .82f), isAwake ? (int)Any(0, 12) : Asleep);
                    }
            }
        }, 1.4f);
        AddSheet(Depth.Landmark, 1f, c =>
        {
            // Comes before the mounds, which then hide the feet of the roots, and before the haze,
            // which therefore lies over the root's own windows but not over those below.
            GreatRoot(c);
            foreach (var (x, high, wide) in (ReadOnlySpan<(float, float, float)>)[(-690, 190, 200), (-70, 120, 230), (340, 132, 190), (730, 200, 190)])
                c.Felt(Shape.Oval(x, 20, wide, high), 0x7C4858, 0x482848, 14, 8);
            c.Haze(0xA85A48, .10f);
            foreach (var (x, y, s, who) in (ReadOnlySpan<(float, float, float, int)>)[(-660, 150, 1, 5), (-590, 112, .8f, 0), (-150, 92, .85f, 11), (10, 96, .9f, 2),
                (286, 108, .85f, 4), (384, 112, 1, 9), (690, 152, 1, 6), (620, 112, .8f, 3)])
                Window(c, x, y, s, who);
        }, .5f);
        AddSheet(Depth.Landmark, .5f, c =>
        {
            Trunks(c);
            c.Haze(0xA85A48, .10f);
            foreach (var (x, y, s, who) in (ReadOnlySpan<(float, float, float, int)>)[(-330, 760, 1.3f, 2), (-240, 900, 1.2f, 9), (604, 700, 1, 4), (-300, 1090, 1.4f, 7), (596, 980, .9f, 1)])
                Window(c, x, y, s, who);
        }, .25f, bottom: Top, top: Top + Height);
        AddSheet(Depth.Near, 1.3f, c =>
        {
            foreach (var (x, wide, high) in (ReadOnlySpan<(float, float, float)>)[(-560, 210, 166), (-130, 190, 98), (280, 200, 112), (650, 200, 172)])
                c.Felt(Shape.Oval(x, 6, wide, high), 0x6C3E50, 0x3A2140, 14, 9);
            // y is the middle of a door, so it has to grow with the size to keep the door near the
            // floor: 66 - 48 * 1.1 is about 13, and for the small one 44 - 48 * .82 is about 5.
            Door(c, -610, 66, 1.1f, 0x4E9A92);
            Door(c, 700, 70, 1.1f, 0xC8585A);
            Door(c, 250, 44, .82f, 0x7A78B8);
            foreach (var (x, y, s, who) in (ReadOnlySpan<(float, float, float, int)>)[(-500, 106, 1.15f, 10), (-170, 62, .9f, 1), (-90, 64, .95f, 4), (340, 72, .95f, 7),
                (600, 112, 1.2f, 8)])
                Window(c, x, y, s, who);
            foreach (var (x, y, s) in (ReadOnlySpan<(float, float, float)>)[(-420, 54, 1), (-394, 46, .7f), (110, 52, .9f), (440, 56, 1), (466, 48, .7f)])
                Mushroom(c, x, y, s);
        });
        // The longest root hangs down to 600 - 190 = 410. One longer than 240 would run past the
        // lower edge at 360.
        AddSheet(Depth.Near, 1.3f, HangingRoots, bottom: 360, hangs: true);
        Mist(0xC87860, .24f, 300);
        AddSheet(Depth.Ground, 2f, c =>
        {
            c.Ground(0xF0B878, 0xC87A58, 0x7A4656, Deep, [0xF2C06A, 0xD8705A, 0xF4DEB8, 0x8AA88A]);
            Rug(c);
        }, top: 24);
        Underground(Deep, [0xF2C06A, 0xD8705A, 0xF4DEB8, 0x8AA88A]);
        Leaves(0x2A1830, 0x4A2A40);
    }

    /// <summary>The hill goes on above, with a light here and there.</summary>
    protected override void PaintHeights(Canvas c, Vector4 sky)
    {
        for (var i = 0; i < 46; i++)
        {
            // Scatters without random numbers: the remainder is taken before the offset is added,
            // and 46 steps never meet the same x or y twice. For i = 8 this gives x = -740 + 96 =
            // -644 and y = Top + 30 + 404.
            float x = -740 + i * 197 % 1480, y = Top + 30 + i * 173 % 980;
            c.Glow(x, y, 26, 26, Amber, .30f).Fill(Shape.Circle(x, y, 2.4f + i % 3), i % 4 == 0 ? 0xFFF0C0 : Amber, .85f, 1);
        }
    }

    /// <summary>Somebody lives there, and has just one light.</summary>
    /// <param name="who">What stands before the light: 0 curtains, 1 a plant, 2 somebody with ears, 3 a pot; from 4 on below an arch, from 8 on below the eaves.</param>
    static void Window(Canvas c, float x, float y, float s, int who)
    {
        // Form, light and shadow all come from who: 9 is low, burns the light at 9 % 5 = 4 and
        // shows 9 & 3 = 1, the plant. Asleep is below both ranges, so dark windows are round.
        var isArch = who is >= 4 and < 8;
        var isLow = who >= 8;
        // The frame is the same opening, 5 wider on each side, so the glass painted over it leaves
        // an even rim.
        Shape frame = Opening(5), glass = Opening(0);
        Shape bars = isLow ? Shape.Box(x - 8 * s, y, 2.2f * s, 26 * s) | Shape.Box(x + 8 * s, y, 2.2f * s, 26 * s) : Shape.Box(x, y, 2.2f * s, 34 * s);
        if (isArch)
            bars |= Shape.Box(x, y + 3 * s, 30 * s, 2.2f * s);
        // Has to return before the light is looked up: -1 % 5 stays -1 in C#, which is no valid
        // index.
        if (who == Asleep)
        {
            c.Wood(frame, 0x7A4A44, 4 * s, 3 * s).Fade(glass, 0x6A4A70, 0x4A3054).Fill(bars & glass, 0x7A4A44);
            return;
        }
        // Each burns something else: oil, a candle, last autumn's resin.
        var (glow, bright, warm) = lights[who % lights.Length];
        // Windows smaller than .8, as most on the far hills are, glow more weakly.
        c.Glow(x, y, 80 * s, 80 * s, glow, s < .8f ? .40f : .66f, 1.9f).Wood(frame, 0x8A5444, 4 * s, 4 * s).Fade(glass, bright, warm);
        c.Fill(Shape.Oval(x, y + 1 * s, 3 * s, 6 * s), 0xFFFFF0, 1, 3 * s);
        const int shadow = 0x9A4A3A;
        switch (who & 3)
        {
            case 0:
                // Mirrored by side: the curtains nearly meet at the top, 2 from the middle, and
                // draw back to 13 at the bottom. They reach beyond the window and are cut to the
                // glass.
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    c.Fill(glass & Shape.Polygon(2, new(x + side * 24 * s, y + 19 * s), new(x + side * 2 * s, y + 19 * s), new(x + side * 13 * s, y - 18 * s),
                        new(x + side * 24 * s, y - 18 * s)), isLow ? 0x6AA89A : isArch ? 0xC85A6A : 0xE07A50, .9f);
                break;
            case 1:
                c.Fill(glass & (Shape.Box(x - 7 * s, y - 13 * s, 9 * s, 9 * s, 2) | Shape.Oval(x - 11 * s, y - 4 * s, 3 * s, 7 * s, 30)
                    | Shape.Oval(x - 4 * s, y - 4 * s, 3 * s, 7 * s, -24)), shadow, .9f, 1);
                break;
            case 2:
                // The head reaches down to y - 23 * s, below any of the panes, so without the cut
                // to the glass it would cover frame and wall.
                c.Fill(glass & (Shape.Oval(x + 6 * s, y - 15 * s, 8 * s, 8 * s) | Shape.Oval(x + 2 * s, y - 6 * s, 2.2f * s, 6 * s, 10)
                    | Shape.Oval(x + 10 * s, y - 6 * s, 2.2f * s, 6 * s, -14)), shadow, .9f, 1);
                break;
            default:
                c.Fill(glass & (Shape.Box(x + 5 * s, y - 12 * s, 14 * s, 9 * s, 3) | Shape.Line(x + 12 * s, y - 9 * s, x + 17 * s, y - 5 * s, 1.6f * s, 1.2f * s)),
                    shadow, .9f, 1);
                break;
        }
        // Bars come after flame and shadow, as they are nearest to the room. The sill lies on the
        // lower edge of the frame: 24 / 2 + 5 = 17 below the middle for a low window, 17 + 5 = 22
        // for a round one, and the same 22 for an arch.
        c.Fill(bars & glass, 0x8A5444).Fill(Shape.Box(x, y - (isLow ? 17 : 22) * s, (isLow ? 60 : 50) * s, 6 * s, 3), 0xB8744A);

        // In an arch the box ends at y + 3 * s, the centre of the circle, and is as wide as the
        // circle, so the sides run into the curve without a step.
        Shape Opening(float edge) => isArch ? Shape.Circle(x, y + 3 * s, (14 + edge) * s) | Shape.Box(x, y - 7 * s, (28 + 2 * edge) * s, (20 + 2 * edge) * s, 2 * s)
            : isLow ? Shape.Box(x, y, (44 + 2 * edge) * s, (24 + 2 * edge) * s, (8 + edge) * s) : Shape.Circle(x, y, (17 + edge) * s);
    }

    /// <summary>Round, with a knob in the middle and a mat before it.</summary>
    static void Door(Canvas c, float x, float y, float s, int color)
    {
        c.Wood(Shape.Circle(x, y, 48 * s), 0x9A6048, 6 * s, 7 * s).Wool(Shape.Circle(x, y, 39 * s), color, 7 * s, 3);
        // Seams between planks, each as long as the round door is high at that place: in the
        // middle 2 * √1500, about 77, and at i = 2 2 * √716, about 54. Max matters only if seams
        // are added: at i = 3 the root would be of a negative number.
        for (var i = -2; i < 3; i++)
            c.Fill(Shape.Box(x + i * 14 * s, y, 1.6f * s, 2 * Sqrt(Max(0, 1500 - i * i * 196)) * s), 0x2A1830, .26f, 1);
        c.Brass(Shape.Circle(x + 20 * s, y - 2 * s, 5 * s)).Fill(Shape.Circle(x, y + 17 * s, 9 * s), 0xFFE08A).Glow(x, y + 17 * s, 34 * s, 34 * s, 0xFFB850, .6f);
    }

    /// <summary>
    /// The box cuts the oval off at y + 15 * s, which gives the cap its flat underside, just above
    /// the end of the stem.
    /// </summary>
    static void Mushroom(Canvas c, float x, float y, float s) => c.Wool(Shape.Path(5 * s, 4 * s, new(x, y - 8 * s), new(x + 2 * s, y + 14 * s)), 0xF0DCC0, 3, 2)
        .Wool(Shape.Oval(x + 2 * s, y + 18 * s, 19 * s, 11 * s) & Shape.Box(x, y + 26 * s, 60 * s, 22 * s, 4), 0xD8625A, 5, 4)
        .Fill(Shape.Circle(x - 4 * s, y + 22 * s, 2.6f * s) | Shape.Circle(x + 8 * s, y + 20 * s, 2.2f * s), 0xFFF0D8);

    /// <summary>A way through these points without corners.</summary>
    static Vector2[] Bent(params ReadOnlySpan<Vector2> points)
    {
        // Steps from one point to the next. Four points make 3 * 7 + 1 = 22, the last one
        // included; at least two points are needed.
        const int parts = 7;
        var way = new Vector2[(points.Length - 1) * parts + 1];
        for (var i = 0; i < way.Length; i++)
        {
            // The stretch is held at the last one, so the final step ends it with t = 1 instead of
            // starting one that has no end: for four points, i = 21 gives from = 2 and t = 1.
            var (from, t) = (Math.Min(i / parts, points.Length - 2), i / (float)parts - Math.Min(i / parts, points.Length - 2));
            // At both ends the missing neighbour is replaced by the end point itself.
            Vector2 a = points[Math.Max(from - 1, 0)], b = points[from], d = points[from + 1], e = points[Math.Min(from + 2, points.Length - 1)];
            // A Catmull-Rom curve: t = 0 gives exactly b and t = 1 exactly d, so stretches meet at
            // the given points, and a and e only shape the bend.
            way[i] = .5f * (2 * b + (d - a) * t + (2 * a - 5 * b + 4 * d - e) * t * t + (3 * b - a - 3 * d + e) * t * t * t);
        }
        return way;
    }

    /// <summary>The root of the tree on top of the hill. Its arch is the town gate, and it has windows, too.</summary>
    static void GreatRoot(Canvas c)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The axis on which the two halves are mirrored. The windows, the washing and Trunks
            // have their own fixed positions and don't follow when it moves.
            const float x = -290;
            var bark = side < 0 ? 0x8A5246 : 0x9C5E4A;
            c.Wood(Shape.Path(15, 5, Bent(new(x + side * 120, 400), new(x + side * 220, 380), new(x + side * 290, 300), new(x + side * 282, 200), new(x + side * 330, 60))), bark, 6,
                6, degrees: 90);
            // The halves start only 52 apart, where they overlap as one trunk, and spread to 300
            // at height 240, which opens the arch.
            c.Wood(Shape.Path(66, 30, Bent(new(x + side * 26, 660), new(x + side * 50, 500), new(x + side * 140, 380), new(x + side * 150, 240), new(x + side * 196, 110),
                new(x + side * 270, -10))), bark, 14, 12, degrees: 90);
            c.Wood(Shape.Path(18, 6, Bent(new(x + side * 150, 200), new(x + side * 90, 130), new(x + side * 76, 20))), bark, 6, 6, degrees: 90);
        }
        c.Wood(Shape.Path(46, 20, Bent(new(600, 660), new(560, 520), new(596, 370), new(536, 240), new(560, 110), new(500, -10))), 0x8A5246, 10, 10, degrees: 90);
        c.Wood(Shape.Path(14, 5, Bent(new(580, 420), new(480, 400), new(440, 320), new(452, 240))), 0x8A5246, 6, 6, degrees: 90);
        foreach (var (x, y, s, who) in (ReadOnlySpan<(float, float, float, int)>)[(-290, 540, 1.5f, 6), (-404, 420, 1, 0), (-168, 410, 1.05f, 9), (-122, 252, 1, 7),
            (-452, 250, 1, 2), (580, 430, .95f, 5), (546, 256, .9f, 8)])
            Window(c, x, y, s, who);
        // Washing hangs across the gate.
        c.Rope(-420, 350, -160, 344, 30, [0xE8705A, 0xF4DEB8, 0x6AA89A, 0xF2B04A]);
    }

    /// <summary>The great root and its neighbour go on up to the tree, which nobody sees.</summary>
    static void Trunks(Canvas c)
    {
        // Carries on from GreatRoot: -316 and -264 are its axis at -290 less and plus 26, and 600
        // is where the neighbour starts. The lean moves the lower end to where the bent root has
        // already drifted, and the bark repeats its colours. Both ends run past the sheet, so no
        // cut end shows.
        foreach (var (x, lean, thick, bark) in (ReadOnlySpan<(float, float, float, int)>)[(-316, -4, 63.4f, 0x8A5246), (-264, 4, 63.4f, 0x9C5E4A), (600, -18, 44, 0x8A5246)])
            c.Wood(Shape.Path(thick, thick, new(x + lean, Top - 5), new(x, Top + 55), new(x, Top + Height + 60)), bark, 14, 12, degrees: 90);
    }

    static void HangingRoots(Canvas c)
    {
        foreach (var (x, length, thick, bend) in (ReadOnlySpan<(float, float, float, float)>)[(-700, 190, 15, 40), (-570, 90, 8, -22), (-60, 110, 11, 26), (40, 60, 6, -12),
            (220, 130, 12, -34), (330, 70, 7, 18), (680, 170, 14, -44)])
        {
            c.Wood(Shape.Path(thick, thick * .22f, Bent(new(x, 640), new(x + bend * .4f, 600 - length * .35f), new(x + bend, 600 - length * .7f),
                new(x + bend * .5f, 600 - length))), 0x6E4048, 4, 5, degrees: 90);
            // A side root that swings against the bend and ends above the tip: for the first, it
            // leaves at x = -680 and ends at -724, at height 448, while the tip hangs at 410.
            c.Fill(Shape.Path(thick * .3f, 1, new(x + bend * .5f, 600 - length * .45f), new(x - bend * .3f, 600 - length * .62f), new(x - bend * .6f, 600 - length * .8f)),
                0x6E4048);
        }
    }

    /// <summary>A runner of rags, on which everybody walks.</summary>
    static void Rug(Canvas c)
    {
        ReadOnlySpan<int> colors = [0xE8705A, 0xF4DEB8, 0xF2B04A, 0x6AA89A];
        // Steps of 21 are less than the width of a rag, so they overlap, and the row starts and
        // ends outside the picture. The colours repeat after four.
        for (var (i, x) = (0, -Width / 2 - 10); x < Width / 2 + 20; x += 21, i++)
            c.Wool(Shape.Oval(x, -6, 14, 6, 20), colors[i % colors.Length], 4, 2);
    }
}

/*
 * Paints widget sprites by formula into one square picture and lists them in an atlas. Paint runs
 * the constructor, which calls one shape method after another; each hands Add a function from a
 * place in the sprite to a colour. Such a function measures distances, mostly with Box, turns them
 * into coverage with Inside and stacks them in Layers. Add samples the function, packs the sprite
 * beside the last one and records its stretchable middle, so x, y and rowHeight carry over from
 * call to call.
 */
using Vantoria.Engine.Drawing;
using Vantoria.Engine.Ui;

namespace Vantoria.Engine.Tests.Ui;

/// <summary>A small atlas painted by code, two pixels a design unit: enough to build a whole screen for a test.</summary>
sealed class WidgetArt
{
    const int Side = 1024;
    const uint Ink = 0x4A2F3A, Shadow = 0x2B1B2E, White = 0xFFFFFF;

    readonly Picture picture = new(Side, Side);
    readonly Atlas atlas = new() { Name = "ui", PixelSize = 0.5f };
    /// <summary>
    /// The next free place. It starts at 2 because Add also paints one pixel to the left and above.
    /// </summary>
    int x = 2, y = 2, rowHeight;

    WidgetArt()
    {
        Paper("paper", 0xFFF8E8, 0xF1D9A8);
        Ribbon("ribbon", 0xFFB45A, 0xF07A2A, 0xB8501C);
        Button("btn_go", 0xFFB45A, 0xFF7A2E, 0xC9501A);
        Button("btn_ok", 0x8EE08A, 0x4DB356, 0x2F7F3C);
        Button("btn_blue", 0x7FD0F5, 0x3D9CD8, 0x2670A6);
        Button("btn_quiet", 0xB9B3CC, 0x8C86A6, 0x625C80);
        Button("btn_back", 0xFF9FB0, 0xE8607E, 0xAE3A58);
        Plain("white", 12, 2, White);
        Plain("well", 64, 30, 0xF6E8CB);
        Plain("bar", 46, 21, 0x5A3C49, line: 4);
        Plain("track", 26, 11, 0x5A3C49, alpha: 0.35f);
        Plain("thumb", 26, 11, 0xFFB45A, line: 2, lineColor: 0xC9501A);
        Plain("row", 76, 34, White, line: 4, lineColor: 0xEBD3A0);
        Plain("slot", 64, 28, 0xFCE2B6, line: 4, lineColor: 0xC99A5B);
        Plain("pill", 64, 30, Ink, alpha: 0.78f);
        Plain("coin", 64, 30, 0xFFC940, line: 6, lineColor: 0x9A5B10);
        // Three flat bands of grey, light to dark, so that a tint keeps its shading: full above
        // 10, 0.88 to 22, then 0.74.
        Add("fill", 32, 28, 14, at =>
        {
            var shade = at.Y < 10 ? 1 : at.Y < 22 ? 0.88f : 0.74f;
            return new(shade, shade, shade, Inside(Box(at, new(16, 14), new(16, 14), 13)));
        });
        Star("star", 0xFFB52E, 0x9A5B10);
        atlas.Texture = picture.ToTexture();
    }

    public static Atlas Paint() => new WidgetArt().atlas;

    void Paper(string name, uint fill, uint rim)
    {
        const int side = 120, radius = 50;
        var middle = new Vector2(side / 2f);
        // The eight extra rows hold the shadow, whose distance is divided by three to fade over
        // three pixels instead of one. The last layer uses the absolute distance less 1, which
        // leaves a line two pixels wide along that box.
        Add(name, side, side + 8, radius + 6, at => new Layers()
            .Over(Shadow, 0.3f * Inside(Box(at, middle + new Vector2(0, 6), middle - new Vector2(3, 2), radius) / 3))
            .Over(Ink, Inside(Box(at, middle, middle - new Vector2(2), radius)))
            .Over(rim, Inside(Box(at, middle, middle - new Vector2(6), radius - 4)))
            .Over(fill, Inside(Box(at, middle, middle - new Vector2(11), radius - 9)))
            .Over(rim, 0.55f * Inside(MathF.Abs(Box(at, middle, middle - new Vector2(20), radius - 16)) - 1)).Color);
    }

    void Button(string name, uint top, uint bottom, uint lip)
    {
        const int side = 84, radius = 34;
        var middle = new Vector2(side / 2f);
        Add(name, side, side + 6, radius + 4, at =>
        {
            // The body spans 5 to 71 in height and the lip 5 to 79, so eight pixels of lip show
            // below it.
            var body = Box(at, middle - new Vector2(0, 4), middle - new Vector2(6, 9), radius - 4);
            return new Layers()
                .Over(Shadow, 0.28f * Inside(Box(at, middle + new Vector2(0, 4), middle - new Vector2(2, 1), radius) / 2))
                .Over(Ink, Inside(Box(at, middle, middle - new Vector2(2, 1), radius)))
                .Over(lip, Inside(Box(at, middle, middle - new Vector2(6, 5), radius - 4)))
                .Over(top, bottom, (at.Y - 8) / (side - 20), Inside(body))
                .Over(White, 0.45f * Inside(MathF.Abs(body + 4) - 1.4f) * Math.Clamp((side * 0.42f - at.Y) / 12, 0, 1)).Color;
        });
    }

    void Ribbon(string name, uint top, uint bottom, uint dark)
    {
        const int width = 160, height = 84;
        Add(name, width, height, 56, at =>
        {
            var middle = new Vector2(width / 2f, 36);
            // Measuring from the nearer end paints both tails with one formula. The notch is 14
            // deep at height 50 and closes 20 above and below it.
            float side = MathF.Min(at.X, width - at.X), notch = MathF.Max(0, 14 - MathF.Abs(at.Y - 50) * 0.7f);
            // The larger of two distances cuts one shape out of the other: at height 50 the tail
            // begins 16 pixels from the end.
            var tail = MathF.Max(Box(new(side, at.Y), new(26, 50), new(24, 26), 3), notch - (side - 2));
            return new Layers()
                .Over(Ink, Inside(tail)).Over(dark, Inside(tail + 4))
                .Over(Ink, Inside(Box(at, middle, new(width / 2f - 26, 33), 16)))
                .Over(dark, Inside(Box(at, middle, new(width / 2f - 30, 29), 13)))
                .Over(top, bottom, at.Y / 64, Inside(Box(at, middle - new Vector2(0, 3), new(width / 2f - 30, 26), 12))).Color;
        });
    }

    void Plain(string name, int side, int radius, uint fill, float alpha = 1, int line = 0, uint lineColor = Ink)
    {
        var middle = new Vector2(side / 2f);
        // Without a line the first layer has no coverage and Over leaves it out. The border of
        // radius + 2 keeps the round corners out of the stretched part.
        Add(name, side, side, radius + 2, at => new Layers()
            .Over(lineColor, line > 0 ? Inside(Box(at, middle, middle - new Vector2(1), radius)) : 0)
            .Over(fill, alpha * Inside(Box(at, middle, middle - new Vector2(1 + line), radius - line))).Color);
    }

    void Star(string name, uint fill, uint line)
    {
        const int side = 56;
        // 36 degrees, half the way from one tip to the next.
        const float tenth = MathF.PI / 5;
        Vector2 tip = new(0, side * 0.35f), corner = side * 0.19f * new Vector2(MathF.Sin(tenth), MathF.Cos(tenth));
        // At right angles to the edge from tip to corner, pointing out of the star.
        var outward = Vector2.Normalize(new(tip.Y - corner.Y, corner.X));
        Add(name, side, side, 0, at =>
        {
            var from = at - new Vector2(side / 2f, side / 2f + 1);
            var angle = MathF.Atan2(from.X, -from.Y);
            // Folds the star into one half point, so a single edge serves for ten: 100 degrees is
            // nearest to the tip at 72 and becomes 28.
            angle = MathF.Abs(angle - MathF.Round(angle / (2 * tenth)) * 2 * tenth);
            var distance = Vector2.Dot(from.Length() * new Vector2(MathF.Sin(angle), MathF.Cos(angle)) - tip, outward) - 3;
            return new Layers().Over(line, Inside(distance - 4)).Over(0xFFF3A8, fill, at.Y / side, Inside(distance)).Color;
        });
    }

    void Add(string name, int width, int height, int border, Func<Vector2, Vector4> color)
    {
        // Starts a new row below the highest sprite of this one. "slot" is the first to need it:
        // 978 + 64 + 2 is over 1024, so it goes to (2, 132). The height is not checked, so the
        // rows must fit.
        if (x + width + 2 > Side)
            (x, y, rowHeight) = (2, y + rowHeight + 2, 0);
        // One pixel more on each side: the card mixes neighbours.
        for (var row = -1; row <= height; row++)
            for (var column = -1; column <= width; column++)
            {
                // The extra pixels take the colour of the nearest edge pixel.
                var corner = new Vector2(Math.Clamp(column, 0, width - 1), Math.Clamp(row, 0, height - 1));
                var sum = Vector4.Zero;
                for (var part = 0; part < 4; part++)
                {
                    var c = color(corner + new Vector2(0.25f + 0.5f * (part & 1), 0.25f + 0.5f * (part >> 1)));
                    // Four samples are averaged with their colours weighted by alpha, then divided
                    // again. One white sample and three empty ones give pure white at a quarter
                    // alpha, not a dark fringe.
                    sum += new Vector4(c.X * c.W, c.Y * c.W, c.Z * c.W, c.W) / 4;
                }
                var rgb = sum.W > 0 ? sum.AsVector3() / sum.W : Vector3.One;
                var at = ((y + row) * Side + x + column) * 4;
                ReadOnlySpan<byte> pixel = [Byte(rgb.X), Byte(rgb.Y), Byte(rgb.Z), Byte(sum.W)];
                pixel.CopyTo(picture.Rgba.AsSpan(at));
            }
        var inner = new Rect(x + border, y + border, width - 2 * border, height - 2 * border);
        atlas.SpriteList.Add(new() { Name = name, Outer = new(x, y, width, height), Inner = inner });
        x += width + 2;
        rowHeight = Math.Max(rowHeight, height);
    }

    /// <summary>Distance to a rounded box; negative inside.</summary>
    static float Box(Vector2 at, Vector2 middle, Vector2 half, float radius)
    {
        // Measures from the box shrunk by the radius, which rounds the corners. With half 10 and
        // radius 3, a point 12 to the right gives 5 - 3 = 2; the middle gives -7 - 3 = -10.
        var beyond = Vector2.Abs(at - middle) - half + new Vector2(radius);
        return MathF.Min(MathF.Max(beyond.X, beyond.Y), 0) + Vector2.Max(beyond, Vector2.Zero).Length() - radius;
    }

    /// <summary>
    /// Coverage of a pixel: 1 from half a pixel inside, 0.5 on the edge, 0 from half a pixel
    /// outside.
    /// </summary>
    static float Inside(float distance) => Math.Clamp(0.5f - distance, 0, 1);

    static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);

    /// <summary>Layers over each other.</summary>
    readonly record struct Layers(Vector4 Color)
    {
        public Layers Over(uint color, float alpha) => Over(color, color, 0, alpha);

        public Layers Over(uint from, uint to, float part, float alpha)
        {
            // Also keeps whole above zero for the division below. On an empty base alpha / whole
            // is 1, so the first layer keeps its colour unmixed.
            if (alpha <= 0)
                return this;
            var whole = Color.W + (1 - Color.W) * alpha;
            var color = Maths.Lerp(Rgb(from), Rgb(to), Math.Clamp(part, 0, 1));
            return new(new Vector4(Maths.Lerp(Color.AsVector3(), color, alpha / whole), whole));
        }

        static Vector3 Rgb(uint color) => new Vector3(color >> 16 & 255, color >> 8 & 255, color & 255) / 255;
    }
}

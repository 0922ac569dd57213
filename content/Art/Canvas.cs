using static System.MathF;

namespace Vantoria.Content.Art;

/// <summary>A picture painted from shapes in felt, wood, brass and light. Measures are design units, y points up.</summary>
internal sealed class Canvas
{
    public const int Ink = 0x4A2F3A, Shade = 0x2B1B3E;

    const int SmallShape = 40_000;

    static readonly Vector2 light = Vector2.Normalize(new(-0.5f, 0.86f));

    readonly float left, top;

    // Kept multiplied by their alpha.
    readonly Vector4[] pixels;

    public Canvas(float left, float bottom, float right, float top, float density)
    {
        (this.left, this.top, Density) = (left, top, density);
        Width = (int)Ceiling((right - left) * density);
        Height = (int)Ceiling((top - bottom) * density);
        pixels = new Vector4[Width * Height];
    }

    /// <summary>Pixels of a design unit.</summary>
    public float Density { get; }

    public int Width { get; }

    public int Height { get; }

    public float Left => left;

    public float Top => top;

    public float Bottom => top - Height / Density;

    /// <summary>Size of the felt's fibres in design units.</summary>
    public float Grain { get; init; } = 1;

    /// <summary>A pixel, from the upper left; its colour is multiplied by its alpha.</summary>
    public ref Vector4 this[int x, int y] => ref pixels[y * Width + x];

    public static Vector4 Rgb(int color, float alpha = 1) => new((color >> 16 & 255) / 255f, (color >> 8 & 255) / 255f,
        (color & 255) / 255f, alpha);

    /// <summary>
    /// Fills a shape with a colour that may depend on the position and on the distance to the edge; soft is the width of the edge's fade.
    /// </summary>
    /// <param name="add">Adds the colour as light instead of covering.</param>
    public Canvas Fill(Shape shape, Func<Vector2, float, Vector4> paint, float soft = 0, bool add = false)
    {
        var edge = Max(soft, 1 / Density);
        int x0 = Math.Max(0, (int)((shape.Left - edge - left) * Density)), x1 = Math.Min(Width - 1, (int)((shape.Right + edge - left) * Density));
        int y0 = Math.Max(0, (int)((top - shape.Top - edge) * Density)), y1 = Math.Min(Height - 1, (int)((top - shape.Bottom + edge) * Density));
        // Sharing out a small shape takes longer than painting it.
        if ((y1 - y0) * (x1 - x0) > SmallShape)
            Parallel.For(y0, y1 + 1, FillRow);
        else
            for (var y = y0; y <= y1; y++)
                FillRow(y);
        return this;

        void FillRow(int y)
        {
            for (var x = x0; x <= x1; x++)
            {
                var p = new Vector2(left + (x + 0.5f) / Density, top - (y + 0.5f) / Density);
                var distance = shape.At(p);
                var cover = soft > 0 ? Smooth((edge - distance) / (2 * edge)) : Math.Clamp(0.5f - distance * Density, 0, 1);
                if (cover <= 0)
                    continue;
                var color = paint(p, distance);
                var alpha = color.W * cover;
                ref var pixel = ref pixels[y * Width + x];
                var light = new Vector4(color.AsVector3() * alpha, 0);
                pixel = add ? pixel + light : light + new Vector4(0, 0, 0, alpha) + pixel * (1 - alpha);
            }
        }
    }

    public Canvas Fill(Shape shape, int color, float alpha = 1, float soft = 0) => Fill(shape, Rgb(color, alpha), soft);

    /// <summary>Fills a shape with a gradient from top to bottom.</summary>
    public Canvas Fade(Shape shape, int high, int low, float soft = 0)
    {
        Vector4 above = Rgb(high), below = Rgb(low);
        return Fill(shape, (p, _) => Maths.Lerp(below, above, (p.Y - shape.Bottom) / (shape.Top - shape.Bottom)), soft);
    }

    /// <summary>Light that falls off from the middle of an oval.</summary>
    public Canvas Glow(float x, float y, float rx, float ry, int color, float alpha, float power = 2)
    {
        var tone = Rgb(color);
        return Fill(Shape.Oval(x, y, rx, ry), (p, _) =>
        {
            var far = ((p - new Vector2(x, y)) / new Vector2(rx, ry)).Length();
            return tone with { W = alpha * Pow(Math.Clamp(1 - far, 0, 1), power) };
        }, add: true);
    }

    public Canvas Shadow(Shape shape, float x, float y, float blur, float alpha, int color = Shade) => Fill(shape.Moved(x, y), color, alpha, blur);

    /// <summary>
    /// Paints a piece cut from felt: woolly edge, fibres, light from the upper left on its rim, and a shadow on its background. Stitches run inside
    /// the edge; "along" returns the position along the edge for a point.
    /// </summary>
    /// <param name="ink">Width of the outline, for objects that the player can use or stand on.</param>
    public Canvas Felt(Shape shape, int high, int low, float rim = 7, float shadow = 0, float relief = 1, Func<Vector2, float>? along = null,
        float inset = 7, float alpha = 1, float ink = 0) => Felt(shape, Rgb(high), Rgb(low), rim, shadow, relief, along, inset, alpha, ink);

    /// <summary>Of one colour, which darkens a little towards its lower edge.</summary>
    public Canvas Wool(Shape shape, int color, float rim = 7, float shadow = 0, float ink = 0, Func<Vector2, float>? along = null, float inset = 7,
        float alpha = 1) =>
        Felt(shape, Rgb(color) * 1.05f, Maths.Lerp(Rgb(color), Rgb(0x5A3A6E), .16f), rim, shadow, 1, along, inset, alpha, ink);

    Canvas Felt(Shape shape, Vector4 above, Vector4 below, float rim, float shadow, float relief, Func<Vector2, float>? along, float inset,
        float alpha,
        float ink)
    {
        CastShadow(shape, shadow);
        Outline(shape, ink);
        var height = Max(1, shape.Top - shape.Bottom);
        return Fill(shape, (p, distance) =>
        {
            float hair = Fibres.At(p.X / Grain, p.Y / Grain), wide = Fibres.At(p.X / Grain * 0.13f + 31, p.Y / Grain * 0.13f);
            var color = Maths.Lerp(below, above, (p.Y - shape.Bottom) / height) * (1 + hair * 0.045f + wide * 0.03f);
            if (rim > 0 && distance > -rim)
            {
                var lit = Facing(shape, p, distance);
                color += (lit > 0 ? new Vector4(0.20f, 0.18f, 0.13f, 0) : new Vector4(0.14f, 0.17f, 0.10f, 0)) * lit * Near(distance, rim) * relief;
            }
            if (along != null && Abs(distance + inset) < 1.1f * Max(1, Grain) && Maths.Repeat(along(p) / (9 * Max(1, Grain)), 1) < 0.58f)
                color = Maths.Lerp(color, Vector4.One, 0.55f);
            return color with { W = alpha };
        });
    }

    /// <summary>Planed and waxed; the grain runs along the angle.</summary>
    public Canvas Wood(Shape shape, int color, float rim = 5, float shadow = 0, float degrees = 0, float ink = 0)
    {
        CastShadow(shape, shadow);
        Outline(shape, ink);
        var tone = Rgb(color);
        var (sin, cos) = SinCos(degrees * PI / 180);
        return Fill(shape, (p, distance) =>
        {
            float u = (p.X * cos + p.Y * sin) / Grain, v = (p.Y * cos - p.X * sin) / Grain;
            var grain = Fibres.At(u * 0.07f, v * 0.8f) * 0.6f + Fibres.At(u * 0.03f + 90, v * 0.27f) * 0.8f;
            var shown = tone * (1 + grain * 0.10f);
            if (rim > 0 && distance > -rim)
                shown += new Vector4(0.26f, 0.21f, 0.13f, 0) * Facing(shape, p, distance) * Near(distance, rim);
            return shown with { W = 1 };
        });
    }

    /// <summary>Polished: two light bands and a dark belly across the shape.</summary>
    public Canvas Brass(Shape shape, int color = 0xF6BE3E, float shadow = 0, float ink = 0)
    {
        CastShadow(shape, shadow);
        Outline(shape, ink);
        Vector4 tone = Rgb(color), dark = Rgb(0xA5521E), bright = Rgb(0xFFF8D8);
        return Fill(shape, (p, _) =>
        {
            var across = (p.X - shape.Left) / (shape.Right - shape.Left);
            var shine = Exp(-Pow((across - 0.27f) / 0.10f, 2)) * 0.62f + Exp(-Pow((across - 0.86f) / 0.05f, 2)) * 0.22f;
            return Maths.Lerp(Maths.Lerp(tone, dark, Smooth((across - 0.35f) / 0.43f) * 0.34f), bright, shine);
        });
    }

    /// <summary>A hand bell around its middle; half its width is its size.</summary>
    public Canvas Bell(float x, float y, float size)
    {
        var body = BellShape(x, y, size);
        return Brass(Shape.Circle(x, y - size * 0.86f, size * 0.20f)).Brass(Shape.Circle(x, y + size * 1.02f, size * 0.20f).Outline(size * 0.06f))
            .Brass(body, shadow: size * 0.16f)
            .Fill(Shape.Box(x, y - size * 0.50f, size * 1.46f, size * 0.07f), 0xA5521E, 0.6f)
            .Fill(Shape.Box(x, y + size * 0.36f, size * 1.06f, size * 0.05f), 0xA5521E, 0.5f);
    }

    /// <summary>The shape of a bell without clapper and ring.</summary>
    public static Shape BellShape(float x, float y, float size)
    {
        (float X, float Y)[] half =
        [
            (0.92f, -0.72f), (0.81f, -0.58f), (0.70f, -0.38f), (0.62f, -0.12f), (0.57f, 0.18f), (0.52f, 0.45f), (0.43f, 0.65f),
            (0.30f, 0.78f), (0.14f, 0.84f),
        ];
        return Shape.Polygon(size * 0.10f,
            [.. half.Select(c => new Vector2(x + c.X * size, y + c.Y * size)), .. half.Reverse()
                .Select(c => new Vector2(x - c.X * size, y + c.Y * size))]);
    }

    /// <summary>Everything painted so far moves towards a colour, as far things do.</summary>
    public Canvas Haze(int color, float amount) => Haze(color, _ => amount);

    /// <param name="amount">Strength of the haze at each height.</param>
    public Canvas Haze(int color, Func<float, float> amount)
    {
        var tone = Rgb(color);
        Parallel.For(0, Height, y =>
        {
            var share = amount(top - (y + 0.5f) / Density);
            if (share <= 0)
                return;
            foreach (ref var pixel in pixels.AsSpan(y * Width, Width))
                pixel = tone * pixel.W * share + pixel * (1 - share);
        });
        return this;
    }

    /// <summary>Out of focus, by a radius in design units.</summary>
    public Canvas Blur(float radius)
    {
        var reach = (int)Round(radius * Density / 2);
        for (var pass = 0; pass < 2 && reach > 0; pass++)
        {
            BlurLines(Height, Width, Width, 1, reach);
            BlurLines(Width, Height, 1, Width, reach);
        }
        return this;
    }

    /// <summary>Lays another canvas onto this one, stretched into a box and cut out by a shape.</summary>
    public Canvas Lay(Canvas other, float x, float y, float w, float h, Shape? cut = null)
    {
        cut ??= Shape.Box(x, y, w, h);
        Parallel.For(0, Height, row =>
        {
            for (var column = 0; column < Width; column++)
            {
                var p = new Vector2(left + (column + .5f) / Density, top - (row + .5f) / Density);
                var cover = Math.Clamp(.5f - cut.At(p) * Density, 0, 1);
                if (cover <= 0)
                    continue;
                var over = cover * other.Pixel((p.X - x + w / 2) / w * other.Width - .5f, (y + h / 2 - p.Y) / h * other.Height - .5f);
                ref var pixel = ref pixels[row * Width + column];
                pixel = over + pixel * (1 - over.W);
            }
        });
        return this;
    }

    /// <summary>Something is painted in this part of it, given in pixels.</summary>
    public bool IsPainted(int x, int y, int width, int height)
    {
        for (var row = y; row < Math.Min(y + height, Height); row++)
            foreach (var pixel in pixels.AsSpan(row * Width + x, Math.Min(width, Width - x)))
                if (Vector4.Dot(pixel, Vector4.One) > .008f)
                    return true;
        return false;
    }

    /// <summary>
    /// Nothing shines through this part of it, given in pixels, nor through its surroundings, with which a smaller copy would mix it.
    /// </summary>
    public bool IsOpaque(int x, int y, int width, int height)
    {
        const int around = 4;
        int from = Math.Max(0, x - around), to = Math.Min(Width, x + width + around);
        for (var row = Math.Max(0, y - around); row < Math.Min(Height, y + height + around); row++)
            if (!IsOpaque(pixels.AsSpan(row * Width + from, to - from)))
                return false;
        return true;
    }

    /// <summary>The height up to which its rows are opaque, from the given one on; that one when it has none there.</summary>
    public float SolidUpTo(float from)
    {
        if (from < Bottom || from >= top)
            return from;
        var row = Math.Min(Height - 1, (int)((top - from) * Density));
        while (row >= 0 && IsOpaque(pixels.AsSpan(row * Width, Width)))
            row--;
        return top - (row + 1) / Density;
    }

    static bool IsOpaque(ReadOnlySpan<Vector4> row)
    {
        const float opaque = 1 - .5f / 255;
        foreach (var pixel in row)
            if (pixel.W < opaque)
                return false;
        return true;
    }

    public Picture ToPicture()
    {
        var picture = new Picture(Width, Height);
        Parallel.For(0, Height, y =>
        {
            for (var x = 0; x < Width; x++)
            {
                var color = pixels[y * Width + x];
                // Light alone has no cover; a picture can only show it as a thin veil of its colour.
                color.W = Max(color.W, Max(color.X, Max(color.Y, color.Z)));
                color = color.W > 0 ? new(color.AsVector3() / color.W, color.W) : Beside(x, y);
                for (var part = 0; part < 4; part++)
                    picture.Rgba[4 * (y * Width + x) + part] = (byte)(Math.Clamp(color[part], 0, 1) * 255 + 0.5f);
            }
        });
        return picture;
    }

    /// <summary>The clear surroundings of an edge take its colour: the graphics card mixes neighbours without asking for their cover.</summary>
    Vector4 Beside(int x, int y)
    {
        const int reach = 2;
        Vector4 sum = default;
        for (var row = Math.Max(0, y - reach); row <= Math.Min(Height - 1, y + reach); row++)
            for (var column = Math.Max(0, x - reach); column <= Math.Min(Width - 1, x + reach); column++)
                sum += pixels[row * Width + column];
        return sum.W > 0 ? new(sum.AsVector3() / sum.W, 0) : default;
    }

    /// <summary>Between the middles of four pixels, multiplied by its alpha.</summary>
    public Vector4 Pixel(float x, float y)
    {
        x = Math.Clamp(x, 0, Width - 1.001f);
        y = Math.Clamp(y, 0, Height - 1.001f);
        int column = (int)x, row = (int)y, at = row * Width + column, right = column + 1 < Width ? 1 : 0, down = row + 1 < Height ? Width : 0;
        return Maths.LerpFree(Maths.LerpFree(pixels[at], pixels[at + right], x - column),
            Maths.LerpFree(pixels[at + down], pixels[at + down + right], x - column), y - row);
    }

    void BlurLines(int lines, int length, int lineStep, int step, int reach) => Parallel.For(0, lines, line =>
    {
        var copy = new Vector4[length];
        for (var i = 0; i < length; i++)
            copy[i] = pixels[line * lineStep + i * step];
        Vector4 sum = default;
        for (var i = -reach; i <= reach; i++)
            sum += copy[Math.Clamp(i, 0, length - 1)];
        for (var i = 0; i < length; i++)
        {
            pixels[line * lineStep + i * step] = sum / (2 * reach + 1);
            sum += copy[Math.Min(i + reach + 1, length - 1)] - copy[Math.Max(i - reach, 0)];
        }
    });

    void Outline(Shape shape, float width)
    {
        if (width > 0)
            Fill(shape.Grown(width), Ink);
    }

    /// <summary>0 at one value, 1 at another, with a soft start and end.</summary>
    public static float Smooth(float from, float to, float v) => Smooth((v - from) / (to - from));

    static float Smooth(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }

    static float Near(float distance, float rim) => (1 + distance / rim) * (1 + distance / rim);

    /// <summary>How much the edge at a place looks towards the light.</summary>
    static float Facing(Shape shape, Vector2 p, float distance)
    {
        const float step = 0.6f;
        var outward = new Vector2(shape.At(p + new Vector2(step, 0)) - distance, shape.At(p + new Vector2(0, step)) - distance);
        return outward.LengthSquared() > 1e-8f ? Vector2.Dot(Vector2.Normalize(outward), light) : 0;
    }

    Canvas Fill(Shape shape, Vector4 color, float soft) => Fill(shape, (_, _) => color, soft);

    void CastShadow(Shape shape, float depth)
    {
        if (depth > 0)
            Shadow(shape, depth * 0.35f, -depth * 0.6f, depth, 0.3f);
    }
}

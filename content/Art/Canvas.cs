using static System.MathF;

namespace Vantoria.Content.Art;

/// <summary>A picture painted from shapes in felt, wood, brass and light. Measures are design units, y points up.</summary>
internal sealed class Canvas
{
    public const int Ink = 0x4A2F3A, Shade = 0x2B1B3E;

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

    /// <summary>Size of the felt's fibres in design units.</summary>
    public float Grain { get; init; } = 1;

    public static Vector4 Rgb(int color, float alpha = 1) => new((color >> 16 & 255) / 255f, (color >> 8 & 255) / 255f, (color & 255) / 255f, alpha);

    /// <summary>The colour may depend on the place and on the distance to the edge, whose softness is a width.</summary>
    public Canvas Fill(Shape shape, Func<Vector2, float, Vector4> paint, float soft = 0)
    {
        var edge = Max(soft, 1 / Density);
        int x0 = Math.Max(0, (int)((shape.Left - edge - left) * Density)), x1 = Math.Min(Width - 1, (int)((shape.Right + edge - left) * Density));
        int y0 = Math.Max(0, (int)((top - shape.Top - edge) * Density)), y1 = Math.Min(Height - 1, (int)((top - shape.Bottom + edge) * Density));
        Parallel.For(y0, Math.Max(y0, y1 + 1), y =>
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
                pixel = new Vector4(color.AsVector3() * alpha, alpha) + pixel * (1 - alpha);
            }
        });
        return this;
    }

    public Canvas Fill(Shape shape, int color, float alpha = 1, float soft = 0) => Fill(shape, Rgb(color, alpha), soft);

    public Canvas Shadow(Shape shape, float x, float y, float blur, float alpha) => Fill(shape.Moved(x, y), Shade, alpha, blur);

    /// <summary>
    /// A piece cut from felt: woolly edge, fibres, light from the upper left on its rim, a shadow on what lies behind it. Stitches run
    /// inside the edge; "along" tells how far along the edge a point lies.
    /// </summary>
    public Canvas Felt(Shape shape, int high, int low, float rim = 7, float shadow = 0, float relief = 1, Func<Vector2, float>? along = null, float inset = 7)
    {
        CastShadow(shape, shadow);
        Vector4 above = Rgb(high), below = Rgb(low);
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
            return color with { W = 1 };
        });
    }

    /// <summary>Planed and waxed, the grain from left to right.</summary>
    public Canvas Wood(Shape shape, int color, float rim = 5, float shadow = 0)
    {
        CastShadow(shape, shadow);
        var tone = Rgb(color);
        return Fill(shape, (p, distance) =>
        {
            float u = p.X / Grain, v = p.Y / Grain;
            var grain = Fibres.At(u * 0.07f, v * 0.8f) * 0.6f + Fibres.At(u * 0.03f + 90, v * 0.27f) * 0.8f;
            var shown = tone * (1 + grain * 0.10f);
            if (rim > 0 && distance > -rim)
                shown += new Vector4(0.26f, 0.21f, 0.13f, 0) * Facing(shape, p, distance) * Near(distance, rim);
            return shown with { W = 1 };
        });
    }

    /// <summary>Polished: two light bands and a dark belly across the shape.</summary>
    public Canvas Brass(Shape shape, int color = 0xF6BE3E, float shadow = 0)
    {
        CastShadow(shape, shadow);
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

    /// <summary>Without clapper and ring.</summary>
    public static Shape BellShape(float x, float y, float size)
    {
        (float X, float Y)[] half = [(0.92f, -0.72f), (0.62f, -0.30f), (0.52f, 0.45f), (0.26f, 0.82f)];
        return Shape.Polygon(size * 0.10f,
            [.. half.Select(c => new Vector2(x + c.X * size, y + c.Y * size)), .. half.Reverse().Select(c => new Vector2(x - c.X * size, y + c.Y * size))]);
    }

    public Picture ToPicture()
    {
        var picture = new Picture(Width, Height);
        for (var i = 0; i < pixels.Length; i++)
        {
            var color = pixels[i];
            if (color.W > 0)
                color = new(color.AsVector3() / color.W, color.W);
            for (var part = 0; part < 4; part++)
                picture.Rgba[4 * i + part] = (byte)(Math.Clamp(color[part], 0, 1) * 255 + 0.5f);
        }
        return picture;
    }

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

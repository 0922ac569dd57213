namespace Vantoria.Content.Art.Pictures;

/// <param name="View">Position to the right, up and away from the camera.</param>
internal record struct ToyCorner(Vector3 View, Vector3 Normal, Vector3 Local, Vector2 Uv, Vector3 Color);

/// <summary>A picture with a depth buffer.</summary>
/// <param name="low">Lower left corner of the visible area in units; <paramref name="high"/> is the upper right one.</param>
internal sealed class ToySheet(Vector2 low, Vector2 high, int width, int height)
{
    /// <summary>How far the ink line stands back, or it would show through seams between solids.</summary>
    const float InkDepth = .05f;

    readonly float scale = height / (high.Y - low.Y);
    readonly float[] depths = [.. Enumerable.Repeat(float.MaxValue, width * height)];
    readonly Vector4[] colors = new Vector4[width * height];

    /// <param name="outline">Width in pixels. With one, the back faces of the enlarged model are drawn.</param>
    /// <param name="color">Calculates the colour from the interpolated vertex and the colour below.</param>
    public void Add(ToyCorner[] corners, ushort[] triangles, float outline, Func<ToyCorner, Vector4, Vector4> color)
    {
        for (var t = 0; t < triangles.Length; t += 3)
            Add(corners[triangles[t]], corners[triangles[t + 1]], corners[triangles[t + 2]], outline / scale, color);
    }

    void Add(in ToyCorner a, in ToyCorner b, in ToyCorner c, float outline, Func<ToyCorner, Vector4, Vector4> color)
    {
        Vector2 pa = OnPaper(a, outline), pb = OnPaper(b, outline), pc = OnPaper(c, outline);
        var area = Cross(pb - pa, pc - pa);
        if (outline > 0 ? area >= 0 : area <= 0)
            return;
        Vector2 least = Vector2.Min(pa, Vector2.Min(pb, pc)), most = Vector2.Max(pa, Vector2.Max(pb, pc));
        for (var y = Math.Max(0, (int)least.Y); y <= Math.Min(height - 1, (int)most.Y); y++)
            for (var x = Math.Max(0, (int)least.X); x <= Math.Min(width - 1, (int)most.X); x++)
            {
                var p = new Vector2(x + .5f, y + .5f);
                float u = Cross(pb - p, pc - p) / area, v = Cross(pc - p, pa - p) / area, w = 1 - u - v;
                if (u < 0 || v < 0 || w < 0)
                    continue;
                var depth = a.View.Z * u + b.View.Z * v + c.View.Z * w + (outline > 0 ? InkDepth : 0);
                var at = y * width + x;
                if (depth >= depths[at])
                    continue;
                colors[at] = color(new(default, a.Normal * u + b.Normal * v + c.Normal * w, a.Local * u + b.Local * v + c.Local * w,
                    a.Uv * u + b.Uv * v + c.Uv * w, a.Color * u + b.Color * v + c.Color * w), colors[at]);
                depths[at] = depth;
            }
    }

    /// <summary>Each pixel is the mean of so many in both directions.</summary>
    public Canvas Shrunk(int fineness)
    {
        var canvas = new Canvas(0, 0, width / fineness, height / fineness, 1);
        for (var y = 0; y < height / fineness; y++)
            for (var x = 0; x < width / fineness; x++)
            {
                Vector4 sum = default;
                for (var part = 0; part < fineness * fineness; part++)
                    sum += colors[(y * fineness + part / fineness) * width + x * fineness + part % fineness];
                canvas[x, y] = sum / (fineness * fineness);
            }
        return canvas;
    }

    Vector2 OnPaper(in ToyCorner corner, float outline)
    {
        var place = corner.View + corner.Normal * outline;
        return new((place.X - low.X) * scale, (high.Y - place.Y) * scale);
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}

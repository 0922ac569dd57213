namespace Vantoria.Content.Art;

/// <summary>Patterns for the background of screens with any aspect. Each repeats without a seam.</summary>
internal static class Backs
{
    const float Density = 2;

    public const string Sea = "back_sea", Quilt = "back_quilt";

    /// <summary>Width and height of the quilt's piece: moved by it, the pattern looks the same.</summary>
    public const int QuiltSize = 128;

    public static void AddTo(BundleWriter bundle)
    {
        PaintedAtlas.Add(bundle, Sea, PaintSea(), isOpaque: true);
        PaintedAtlas.Add(bundle, Quilt, PaintQuilt(), isOpaque: true);
    }

    public static TiledSprite Back(this SceneObject o, string pattern, float size, int depth = 0) => o.Child(pattern).Scaled(size, size)
        .With<TiledSprite>(back => (back.Atlas, back.SpriteName, back.Depth) = (new() { Name = pattern }, pattern, depth));

    /// <summary>The edge of the map.</summary>
    static Canvas PaintSea()
    {
        const int size = 160;
        var canvas = Sheet(size, 0x5FC1D6);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-40, 42), (40, -38)])
            canvas.Fill(Shape.Path(2.2f, 2.2f, new(x - 22, y), new(x - 11, y + 6), new(x, y), new(x + 11, y + 6), new(x + 22, y)), 0x9BE0EA, 0.75f);
        return canvas;
    }

    /// <summary>Behind the windows of a screen that is laid over the map.</summary>
    static Canvas PaintQuilt()
    {
        var canvas = Sheet(QuiltSize, 0xF6D9B0);
        const float half = QuiltSize / 2f;
        canvas.Fill(Shape.Polygon(0, new(0, half), new(half, 0), new(0, -half), new(-half, 0)), 0xF9E3C2);
        canvas.Fill(Shape.Star(0, 0, 15, 7, 5, 2), 0xF1CB98, 0.8f);
        return canvas;
    }

    static Canvas Sheet(int size, int color) =>
        new Canvas(-size / 2f, -size / 2f, size / 2f, size / 2f, Density).Fill(Shape.Box(0, 0, size + 8, size + 8), color);
}

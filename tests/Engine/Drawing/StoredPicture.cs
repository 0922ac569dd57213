namespace Vantoria.Engine.Tests.Drawing;

/// <summary>Compares a drawn picture with one that a developer has approved; it lies beside the test.</summary>
static class StoredPicture
{
    /// <summary>Drivers differ by single pixels along edges; a thing that is missing or wrongly coloured changes whole squares.</summary>
    const int Square = 8;

    const float Tolerance = 0.05f;

    public static void Compare(Picture drawn, string name)
    {
        using var file = typeof(StoredPicture).Assembly.GetManifestResourceStream(name);
        using var bytes = new MemoryStream();
        file?.CopyTo(bytes);
        var stored = PictureFile.Decode(bytes.ToArray()) ?? new byte[drawn.Rgba.Length];
        var worst = Difference(drawn, stored);
        if (worst <= Tolerance)
            return;
        var path = Path.Combine(AppContext.BaseDirectory, name);
        File.WriteAllBytes(path, drawn.ToPng());
        Assert.Fail($"A square of {name} differs by {worst:P0}. If {path} is right, it takes the stored picture's place.");
    }

    /// <summary>How far the squares of two pictures differ at most, from 0 to 1.</summary>
    public static float Difference(Picture drawn, ReadOnlySpan<byte> other)
    {
        float worst = 0;
        for (var y = 0; y < drawn.Height; y += Square)
            for (var x = 0; x < drawn.Width; x += Square)
                for (var k = 0; k < 3; k++)
                {
                    float sum = 0;
                    for (var i = 0; i < Square * Square; i++)
                    {
                        var at = ((y + i / Square) * drawn.Width + x + i % Square) * 4 + k;
                        sum += drawn.Rgba[at] - other[at];
                    }
                    worst = Math.Max(worst, Math.Abs(sum) / (Square * Square * 255));
                }
        return worst;
    }
}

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
        var wrong = Squares(drawn, stored).Where(one => one.Difference > Tolerance).ToList();
        if (wrong.Count == 0)
            return;
        var path = Path.Combine(AppContext.BaseDirectory, name);
        File.WriteAllBytes(path, drawn.ToPng());
        // The build machine keeps nothing but this text.
        var places = string.Join("; ", wrong.OrderByDescending(one => one.Difference).Take(12).Select(one => $"{one.X}, {one.Y}: {one.Difference:P0}"));
        Assert.Fail($"{wrong.Count} squares of {name} differ ({places}). If {path} is right, it takes the stored picture's place.");
    }

    /// <summary>How far the squares of two pictures differ at most, from 0 to 1.</summary>
    public static float Difference(Picture drawn, byte[] other) => Squares(drawn, other).Max(one => one.Difference);

    static IEnumerable<(int X, int Y, float Difference)> Squares(Picture drawn, byte[] other)
    {
        for (var y = 0; y < drawn.Height; y += Square)
            for (var x = 0; x < drawn.Width; x += Square)
                yield return (x, y, Enumerable.Range(0, 3).Max(colour => Difference(drawn, other, (y * drawn.Width + x) * 4 + colour)));
    }

    static float Difference(Picture drawn, byte[] other, int start)
    {
        float sum = 0;
        for (var i = 0; i < Square * Square; i++)
        {
            var at = start + (i / Square * drawn.Width + i % Square) * 4;
            sum += drawn.Rgba[at] - other[at];
        }
        return Math.Abs(sum) / (Square * Square * 255);
    }
}

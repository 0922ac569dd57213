using Vantoria.Content.Art.Scenery;
using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The side of the Honeycomb Moon that faces the ring: wax with open cells, honey in the hollows, hives between them.</summary>
internal static class HoneyLand
{
    public static readonly MapIsle Isle = new(Shape.Oval(-230, -20, 330, 190).Melt(Shape.Oval(150, 30, 340, 190), 70)
        .Melt(Shape.Oval(330, -60, 190, 140), 60),
        (0xFFF0C0, 0xFFD06A, 0xE8962E, 0x96542E), [new(-460, -60), new(-350, 70), new(-230, -90),
            new(-120, 50), new(10, -110), new(120, 50), new(240, -80), new(400, 40)],
        new(default, Smoke: [], Flags: []), Furnish);

    /// <summary>The bookkeeper of the planet.</summary>
    public static Canvas Bee()
    {
        var c = new Canvas(-60, -60, 60, 60, 2);
        foreach (var (x, turn) in (ReadOnlySpan<(float, float)>)[(-24, 34), (24, -34)])
            c.Felt(Shape.Oval(x, 30, 15, 25, turn), 0xE8F8FF, 0xB8DCF0, 4, ink: 2);
        var body = Shape.Oval(0, -8, 36, 33);
        c.Felt(body, 0xFFD45A, 0xF0A83A, 6, 3, ink: 2.4f);
        foreach (var y in (ReadOnlySpan<float>)[-20, -34])
            c.Fill(Shape.Box(0, y, 90, 7, 3) & body.Grown(-1), 0x5A3A3A);
        foreach (var x in (ReadOnlySpan<float>)[-12, 12])
            c.Fill(Shape.Circle(x, 4, 4.4f), Canvas.Ink).Fill(Shape.Circle(x - 1.4f, 5.6f, 1.5f), 0xFFFFFF)
                .Fill(Shape.Path(1.6f, 1.2f, new(x * .6f, 22), new(x, 36), new(x * 1.5f, 42)), Canvas.Ink)
                .Fill(Shape.Circle(x * 1.5f, 43, 3.4f), Canvas.Ink)
                .Fill(Shape.Circle(x * 1.7f, -4, 4), 0xF08A7A, .6f, 2);
        c.Fill(Shape.Path(1.2f, 1.2f, new(-5, -4), new(0, -7), new(5, -4)), Canvas.Ink);
        // The ledger.
        return c.Felt(Shape.Box(20, -34, 38, 28, 3, -10), 0xC8503A, 0xA03A38, 4, 2, ink: 2).Fill(Shape.Box(20, -34, 28, 18, 1, -10), 0xFFF3DC)
            .Fill(Shape.Path(.9f, .9f, new(10, -30), new(30, -33.5f)) | Shape.Path(.9f, .9f, new(10, -36), new(26, -39)), 0x8A6A5A);
    }

    /// <summary>A cub of felt that lives in a planet's chamber, with its arms around a jar.</summary>
    public static Canvas Cub()
    {
        var c = new Canvas(-60, -60, 60, 60, 2);
        foreach (var x in (ReadOnlySpan<float>)[-24, 24])
            c.Felt(Shape.Circle(x, 38, 12), 0xC88A52, 0x9A6238, 4, ink: 2).Fill(Shape.Circle(x, 38, 5.5f), 0xF4C8A0);
        c.Felt(Shape.Oval(0, -26, 36, 28), 0xC88A52, 0x9A6238, 6, 3, ink: 2.4f).Felt(Shape.Oval(0, 16, 37, 30), 0xD89A60, 0xA8703E, 6, 3, ink: 2.4f);
        c.Fill(Shape.Oval(0, 7, 16, 12), 0xF8DDBC).Fill(Shape.Oval(0, 12, 5, 3.6f), Canvas.Ink);
        foreach (var x in (ReadOnlySpan<float>)[-17, 17])
            c.Fill(Shape.Path(1.5f, 1.5f, new(x - 6, 20), new(x, 17), new(x + 6, 20)), Canvas.Ink)
                .Fill(Shape.Circle(x * 1.45f, 10, 4.6f), 0xF08A7A, .6f, 2);
        c.Felt(Shape.Box(0, -34, 34, 30, 8), 0xFFD45A, 0xF0A83A, 4, 2, ink: 2).Felt(Shape.Box(0, -19, 38, 8, 3), 0xFFF3DC, 0xE8D0A8, 3, ink: 2);
        foreach (var x in (ReadOnlySpan<float>)[-21, 21])
            c.Felt(Shape.Oval(x, -32, 9, 13, x), 0xD89A60, 0xA8703E, 4, ink: 2);
        return c;
    }

    static void Furnish(Canvas c, Shape land)
    {
        const float side = 30;
        var wax = land.Grown(-34);
        var chance = new RandState(8);
        for (var row = -6; row <= 6; row++)
            for (var column = -11; column <= 11; column++)
            {
                float x = (column + (row & 1) * .5f) * side * 1.82f, y = row * side * 1.46f;
                var kind = chance.Range(0f, 1);
                // Flowers grow in patches.
                if (wax.At(new(x, y)) > -side || Sin(x * .011f + 1) + Cos(y * .019f + x * .004f) < .35f || kind < .12f)
                    continue;
                var cell = Shape.Polygon(3,
                    [.. Enumerable.Range(0, 6).Select(i => new Vector2(x + Sin(i * PI / 3) * side * .84f, y + Cos(i * PI / 3) * side * .70f))]);
                c.Felt(cell, kind < .6f ? 0xFFE28A : 0xC87A30, kind < .6f ? 0xF4B23E : 0x9A5428, 5, 1, ink: 0);
            }
        foreach (var (x, y, rx, ry) in (ReadOnlySpan<(float, float, float, float)>)[(-330, 104, 70, 26), (40, 120, 96, 30), (250, -130, 80, 24)])
        {
            var honey = Shape.Oval(x, y, rx, ry);
            c.Fade(honey, 0xFFE88A, 0xE88A24).Fill(honey.Outline(1.8f), 0xFFF6D0, .8f)
                .Fill(Shape.Oval(x - rx * .3f, y + ry * .35f, rx * .3f, ry * .16f), 0xFFFFFF, .6f, 1);
        }
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-80, 134, .9f), (180, 128, 1), (420, 56, .8f), (-480, 30, .8f)])
            Hive(c, x, y, size);
        c.Bushes(-168, 0xD8843A, 0xF4B04E, [0xFFFFFF, 0xFFF0A8], land);
    }

    /// <summary>Coils of straw, one on the other.</summary>
    static void Hive(Canvas c, float x, float y, float size)
    {
        c.Fill(Shape.Oval(x + 8 * size, y, 40 * size, 10 * size), 0x3A1E2E, .34f, 6);
        for (var coil = 0; coil < 5; coil++)
            c.Wool(Shape.Box(x, y + (8 + coil * 13) * size, (66 - coil * coil * 2.6f) * size, 16 * size, 8 * size),
                coil % 2 == 0 ? 0xE8B45A : 0xD89A44, 4, 3, ink: 1.4f);
        c.Fill(Shape.Oval(x, y + 12 * size, 9 * size, 10 * size), 0x5A3028);
    }
}

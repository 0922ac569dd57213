using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Animated objects on an isle of the world map. Positions are those of its painting.</summary>
/// <param name="Bell">Position and size of the bell.</param>
/// <param name="Smoke">Positions of smoke over chimneys.</param>
/// <param name="Flags">Feet of the flag poles.</param>
/// <param name="Lights">Positions of flickering lights.</param>
/// <param name="Glints">Positions of glints on water.</param>
internal sealed record IsleLife((float X, float Y, float Size) Bell, (float X, float Y)[] Smoke, (float X, float Y)[] Flags,
                                (float X, float Y)[]? Lights = null, (float X, float Y)[]? Glints = null, bool HasBoat = false)
{
    /// <summary>Size of the painted bell.</summary>
    public const float BellSize = 27;

    public static IEnumerable<(string Name, Canvas Picture, float Turn)> Paint() =>
    [
        ("bell", PaintBell(), 0), ("boat", PaintBoat(), 0), ("bird", PaintBird(), 0), ("flag", PaintFlag(), 0), ("pole", PaintPole(), 0),
        ("puff", Soft(24, 1), 0), ("glow", Soft(40, 1), 0),
        ("glint", new Canvas(-12, -12, 12, 12, 2).Fill(Shape.Star(0, 0, 10, 2.4f, 4, .6f), 0xFFFFFF), 0),
    ];

    static Canvas PaintBell()
    {
        var c = new Canvas(-40, -44, 40, 44, 2);
        c.HushedBell(0, 0, BellSize);
        return c;
    }

    static Canvas PaintBoat() => new Canvas(-50, -64, 50, 64, 2)
        .Wood(Shape.Polygon(7, new(-39, -22), new(39, -22), new(23, -52), new(-23, -52)), 0xB8743E, 5, 10, ink: 1.8f)
        .Wool(Shape.Polygon(4, new(3, -10), new(43, -6), new(3, 54)), 0xFFF3DC, 5, 4, 1.8f);

    /// <summary>A bird from below, with spread wings.</summary>
    static Canvas PaintBird() => new Canvas(-26, -16, 26, 16, 2)
        .Wool(Shape.Polygon(3, new(-24, 8), new(-8, 3), new(2, -3), new(-6, -5), new(-16, 1)), 0xF4F7FF, 3, 2, 1.2f)
        .Wool(Shape.Polygon(3, new(24, 8), new(8, 3), new(-2, -3), new(6, -5), new(16, 1)), 0xE4ECFA, 3, 2, 1.2f)
        .Wool(Shape.Oval(0, -3, 7, 5), 0xFFFFFF, 3, 2, 1.2f);

    static Canvas PaintFlag() => new Canvas(-2, -14, 40, 14, 2).Wool(Shape.Polygon(2, new(1, 11), new(37, 1), new(1, -10)), 0xE8607E, 4, 3, 1.2f);

    static Canvas PaintPole() => new Canvas(-6, -2, 6, 64, 2).Wood(Shape.Box(0, 29, 4.6f, 58, 2), 0xB8743E, 2, 4, degrees: 90, ink: 1.2f)
        .Brass(Shape.Circle(0, 59, 3.4f), 0xFFC63E, ink: 1);

    static Canvas Soft(float radius, float alpha) =>
        new Canvas(-radius, -radius, radius, radius, 1).Fill(Shape.Circle(0, 0, radius * .45f), 0xFFFFFF, alpha, radius * .5f);
}

using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The land of the third planet: hills of wool, and one thread that leads from stage to stage.</summary>
internal static class YarnLand
{
    static readonly Vector2[] way = [new(-470, -70), new(-352, 44), new(-214, -84), new(-84, 36), new(40, -112), new(160, 20), new(290, -92), new(408, 22)];

    public static readonly MapIsle Isle = new(Shape.Oval(-300, -20, 300, 180).Melt(Shape.Oval(40, 20, 330, 195), 70)
        .Melt(Shape.Oval(350, -30, 220, 160), 60),
        (0xFFE8C8, 0xF0A0A8, 0xC85A7E, 0x6E3A5E), way, new(default, Smoke: [], Flags: []), Furnish);

    static void Furnish(Canvas c, Shape land)
    {
        foreach (var (x, y, r, color, turn) in (ReadOnlySpan<(float, float, float, int, float)>)[(-520, 84, 62, 0xE0607E, 20), (-244, 132, 84, 0xF08A70, 70),
            (20, 152, 70, 0xD04E78, 130), (330, 104, 78, 0xF0A860, 40), (500, 30, 56, 0xE0607E, 95), (-128, -146, 46, 0xF0A860, 15), (420, -122, 50, 0xD04E78, 60)])
            c.Wound(x, y, r * 1.15f, r * .8f, color, 11, turn, 12, 0, 0x6E2A5E);
        foreach (var (x, y, high, lean) in (ReadOnlySpan<(float, float, float, float)>)[(-404, 96, 190, -6), (120, 148, 170, 5), (432, 120, 180, 8)])
            c.NeedleTower(x, y, high, lean);
        // From stage to stage, as if somebody had looked for the way out with it.
        c.Thread(5, 0xE8304E, 5, way);
        foreach (var (x, y, color) in (ReadOnlySpan<(float, float, int)>)[(-300, -146, 0x5AC0B0), (230, -150, 0xF8D05E), (-30, -30, 0x5AC0B0), (340, -10, 0xF8D05E)])
            c.Wool(Shape.Circle(x, y, 17), color, 5, 5).Fill(Shape.Circle(x - 4, y - 4, 2) | Shape.Circle(x + 4, y - 4, 2) | Shape.Circle(x - 4, y + 4, 2)
                | Shape.Circle(x + 4, y + 4, 2), 0x4A2A4A);
    }
}

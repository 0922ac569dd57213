/*
 * Describes a planet's map land with three round pits and a railway, and paints what lies on it.
 * `way` holds the eight points of the route and is used twice, as the points of `Isle` and as the
 * course of the rails in `Furnish`, so moving a point moves both. `Furnish` is handed over as a
 * delegate and paints from the ground up: steps, holes, sleepers, rails, carts and loose buttons.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The land of the fourth planet: the quarry from above, a pit of round steps, and the rails on which its buttons leave it.</summary>
internal static class QuarryLand
{
    /// <summary>
    /// Must stay above `Isle`: static fields are initialised in the order of the text, and `Isle`
    /// would otherwise receive null.
    /// </summary>
    static readonly Vector2[] way = [new(-462, -92), new(-376, 52), new(-230, -48), new(-120, 92), new(18, -22), new(150, 108), new(268, -26), new(404, 74)];

    public static readonly MapIsle Isle = new(Shape.Oval(-290, 0, 310, 190).Melt(Shape.Oval(60, 20, 320, 200), 70).Melt(Shape.Oval(360, -10, 220, 170), 60),
        (0xFFFAEA, 0xECE4DC, 0xB8A8C4, 0x6A5E86), way, new(default, Smoke: [], Flags: [(452, 128)]), Furnish);

    static void Furnish(Canvas c, Shape land)
    {
        // Each step is a button of which only the rim is left.
        ReadOnlySpan<int> colors = [0xD87A74, 0xF0C46A, 0x6EB0A8, 0xB48ABC];
        foreach (var (x, y, r, first) in (ReadOnlySpan<(float, float, float, int)>)[(-350, -10, 138, 0), (40, 40, 170, 2), (330, -20, 142, 1)])
            for (var i = 0; i < 4; i++)
            {
                // Each step loses .24 of the full radius: 138 gives about 138, 105, 72 and 39. The
                // large ones are drawn first, so that the smaller ones stay visible.
                var size = r * (1 - i * .24f);
                c.Wool(Shape.Oval(x, y - i * 5, size, size * .62f), colors[(first + i) % 4].Towards(0xFFF6E4, .22f), 9, 8);
            }
        // The holes sit in the innermost step, which lies 3 * 5 below the pit's centre: -10
        // becomes -25, 40 becomes 25, -20 becomes -35.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-350, -25), (40, 25), (330, -35)])
            foreach (var (dx, dy) in (ReadOnlySpan<(float, float)>)[(-1, -1), (1, -1), (-1, 1), (1, 1)])
                c.Fill(Shape.Oval(x + dx * 11, y + dy * 7, 5.5f, 3.8f), 0x5A4A74, .8f);
        // rails, and a cart now and then
        var rails = Strands.Bent(way, 12);
        for (var i = 0; i + 1 < rails.Length; i += 2)
            c.Wood(Shape.Line(rails[i].X - 9, rails[i].Y, rails[i].X + 9, rails[i].Y, 2.4f, 2.4f), 0x9A7A62, 2, 2);
        // Both rails follow the same points, 5 to either side, and cover the sleepers, which reach
        // 9.
        c.Fill(Shape.Path(1.8f, 1.8f, [.. rails.Select(at => at + new Vector2(-5, 0))]), 0x6A6488).Fill(Shape.Path(1.8f, 1.8f, [.. rails.Select(at => at + new Vector2(5, 0))]), 0x6A6488);
        foreach (var (x, y, color) in (ReadOnlySpan<(float, float, int)>)[(-300, 8, 0xE8607A), (84, 48, 0xF2B84A), (338, 28, 0x5AA8A8)])
            c.Wool(Shape.Circle(x - 7, y + 12, 8) | Shape.Circle(x + 7, y + 13, 9), color, 4, 3).Wood(Shape.Box(x, y, 38, 20, 4), 0xC8784A, 4, 6, ink: 1.4f);
        foreach (var (x, y, r, color) in (ReadOnlySpan<(float, float, float, int)>)[(-520, 30, 24, 0x6EB0A8), (-180, 138, 30, 0xE8B0A0), (210, 168, 26, 0xF0C46A), (-170, -140, 28, 0xB48ABC),
            (170, -138, 32, 0x6EB0A8), (520, 20, 24, 0xD87A74)])
            c.Wool(Shape.Circle(x, y, r), color, 7, 8).Fill(Shape.Circle(x, y, r * .68f).Outline(1.4f), 0x4A3A5A, .3f)
                .Fill(Shape.Circle(x - r * .2f, y - r * .2f, r * .1f) | Shape.Circle(x + r * .2f, y - r * .2f, r * .1f) | Shape.Circle(x - r * .2f, y + r * .2f, r * .1f)
                    | Shape.Circle(x + r * .2f, y + r * .2f, r * .1f), 0x4A3A5A, .85f);
    }
}

/*
 * Describes one isle as an outline, colours and eight stops from left to right, and hands over
 * Furnish, which paints mounds with lit windows, then trees, a rope of lamps and bushes over them.
 */
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The land of the fifth planet: a hill in the evening, with paths from door to door and one light in each window.</summary>
internal static class BurrowLand
{
    public static readonly MapIsle Isle = new(Shape.Oval(-290, -20, 310, 180).Melt(Shape.Oval(60, 30, 330, 195), 70).Melt(Shape.Oval(350, -30, 220, 160), 60),
        (0xF0C890, 0x9A6A6A, 0x5A3656, 0x33203E),
        [new(-470, -60), new(-356, 50), new(-232, -92), new(-96, 36), new(34, -108), new(158, 24), new(286, -96), new(404, 20)],
        new(default, Smoke: [], Flags: []), Furnish);

    static void Furnish(Canvas c, Shape land)
    {
        foreach (var (x, y, rx, ry) in (ReadOnlySpan<(float, float, float, float)>)[(-520, 90, 74, 62), (-250, 130, 100, 84), (20, 150, 88, 70), (330, 110, 96, 78), (500, 24, 62, 54),
            (-140, -150, 60, 40), (420, -128, 62, 42)])
        {
            // The mound goes down before its own windows, or its felt would cover them.
            c.Felt(Shape.Oval(x, y, rx, ry), 0x8E5866, 0x522E4E, 12, 8);
            // The middle window is larger and higher than the two beside it. On the mound at
            // (-520, 90) with radii 74 and 62 they land at x -557, -520 and -483, the middle one
            // at y 111 and the others near 84.
            for (var i = -1; i < 2; i++)
                Window(c, x + i * rx * .5f, y + (i == 0 ? ry * .34f : -ry * .1f), i == 0 ? 1.1f : .8f);
        }
        // The tree grows on top of everybody's roof.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-250, 196, 1.1f), (340, 172, .9f), (-520, 140, .7f)])
            c.Tree(x, y, size, 0x8A9A5A, 0x8A5246);
        c.Rope(-180, 190, -30, 196, 22, [0xFFC85A, 0xFF9A5A], lamps: true);
        c.Bushes(-168, 0x5A3A50, 0x7A5A5E, [0xFFC85A, 0xFFE6B0], land);
    }

    /// <summary>
    /// Painted from back to front, with all sizes scaled by s: glow, a wooden disc of 14, a pane of
    /// 10 that leaves a rim of 4, and bars as long as the pane is wide.
    /// </summary>
    static void Window(Canvas c, float x, float y, float s) => c.Glow(x, y, 46 * s, 46 * s, 0xFFB04A, .7f).Wood(Shape.Circle(x, y, 14 * s), 0x8A5444, 3, 3)
        .Fade(Shape.Circle(x, y, 10 * s), 0xFFF8C8, 0xFFC050).Fill(Shape.Box(x, y, 2 * s, 20 * s) | Shape.Box(x, y, 20 * s, 2 * s), 0x8A5444);
}

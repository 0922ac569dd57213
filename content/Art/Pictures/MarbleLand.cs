/*
 * Describes one isle for the map: its outline, palette and way, and the Furnish callback that
 * draws pools, houses, boats and glass on the canvas and land shape handed to it.
 */
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The land of the sixth planet: sandbanks in a bowl of sea, which are one land only at low tide.</summary>
internal static class MarbleLand
{
    /// <summary>
    /// Must stay above Isle: static fields are initialised in textual order, so Isle would
    /// otherwise be given null.
    /// </summary>
    static readonly Vector2[] way = [new(-468, -56), new(-350, 62), new(-226, -78), new(-96, 44), new(34, -96), new(126, 6), new(286, -84), new(412, 30),
        new(196, 134)];

    public static readonly MapIsle Isle = new(Shape.Oval(-310, -10, 290, 170).Melt(Shape.Oval(40, 20, 320, 180), 60).Melt(Shape.Oval(350, -20, 220, 155), 60),
        (0xFFF6DC, 0xFFE2A8, 0xE8B87E, 0x4A7A9A), way, new(default, Smoke: [], Flags: []), Furnish);

    static void Furnish(Canvas c, Shape land)
    {
        // pools that the ebb has left
        foreach (var (x, y, rx, ry) in (ReadOnlySpan<(float, float, float, float)>)[(-150, 112, 104, 34), (330, 96, 88, 28), (-40, -26, 66, 20), (-430, 18, 50, 17), (400, -112, 74, 20)])
        {
            var pool = Shape.Oval(x, y, rx, ry);
            c.Fade(pool, 0x9CE8E0, 0x3A9CC0).Fill(pool.Outline(2), 0xFFFFFF, .85f);
            c.Fill(Shape.Line(x - rx * .4f, y + ry * .2f, x + rx * .1f, y + ry * .3f, 2, 1.4f), 0xFFFFFF, .7f);
        }
        c.House(-286, 122, .9f, 0xFFF0D2, 0xFF8A6E);
        c.House(112, 132, 1, 0xF4D8B0, 0x2F8FA0);
        // Each boat floats in one of the pools above, so a pool and its boat must move together.
        foreach (var (x, y, size, sail, hull) in (ReadOnlySpan<(float, float, float, int, int)>)[(-142, 112, .62f, 0xFFF4DC, 0xE8705E), (334, 96, .56f, 0xFFE58E, 0x3E8AB0)])
            GlassSea.Sail(c, x, y, size, sail, hull);
        ReadOnlySpan<int> glass = [0x7AD8CC, 0xFF9A84, 0xFFE08A, 0x7AB4E8];
        for (var i = 0; i < 16; i++)
        {
            // Remainders scatter the glass alike on each run: i = 1 gives x = -480 + 64 + 29 =
            // -387 and y = 83 - 130 = -47.
            float x = -480 + i * 64 + i * 29 % 31, y = (i * 83 % 250) - 130;
            // Distances are negative inside the land, so glass within 30 units of the shore is
            // left out.
            if (land.At(new(x, y)) < -30)
                c.Fill(Shape.Oval(x, y, 8, 5, i * 37 % 60 - 30), glass[i % glass.Length], .95f, 1).Fill(Shape.Oval(x - 2, y + 1.6f, 3, 1.3f), 0xFFFFFF, .8f, .6f);
        }
    }
}

/*
 * Describes one planet's map land as an outline, four colours and eight points, together with the
 * routine that paints what stands on it. `Isle` is built once, when the class is first used, and
 * takes `Furnish` along as a delegate, so nothing here is painted until that delegate is called.
 * What `Furnish` draws later covers what it drew before: pools, then trees with fruits, then red
 * woolly ovals with stalk and leaf, then bushes.
 */
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The land of the second planet, an orchard.</summary>
internal static class OrchardLand
{
    public static readonly MapIsle Isle = new(Shape.Oval(-280, -30, 300, 175).Melt(Shape.Oval(60, 20, 330, 185), 70)
        .Melt(Shape.Oval(350, -20, 210, 150), 60),
        (0xE8C89A, 0x9AC86A, 0x4E7E52, 0x5A3E4E), [new(-460, -50), new(-345, 66), new(-225, -104),
            new(-110, 46), new(20, -110), new(130, 60), new(255, -84), new(410, 36)],
        new(default, Smoke: [], Flags: []), Furnish);

    static void Furnish(Canvas c, Shape land)
    {
        foreach (var (x, y, rx, ry) in (ReadOnlySpan<(float, float, float, float)>)[(-40, 116, 110, 30), (390, -104, 70, 20)])
        {
            var cider = Shape.Oval(x, y, rx, ry);
            c.Fade(cider, 0xFFD88A, 0xD8783A).Fill(cider.Outline(1.8f), 0xFFF6D0, .8f);
        }
        foreach (var (x, y, size, crown) in (ReadOnlySpan<(float, float, float, int)>)[(-500, 96, .9f, 0x5E9A4A), (-210, 160, .8f, 0x6FAE52),
            (150, 150, .9f, 0xD88A4A), (270, 130, 1, 0x5E9A4A), (470, 60, .9f, 0xC86A5A)])
        {
            c.Tree(x, y, size, crown, 0x6A4638);
            // Shining fruits.
            foreach (var (side, up) in (ReadOnlySpan<(float, float)>)[(-20, 52), (16, 66), (4, 40)])
                c.Glow(x + side * size, y + up * size, 16, 16, 0xFFE08A, .7f).Fill(Shape.Circle(x + side * size, y + up * size, 5 * size), 0xFFD34E);
        }
        foreach (var (x, y, size, turn) in (ReadOnlySpan<(float, float, float, float)>)[(-300, -130, 1, 20),
            (180, -140, .8f, -30), (-60, -20, .7f, 10)])
            c.Wool(Shape.Oval(x, y, 30 * size, 26 * size, turn), 0xD8483E, 5, 4, 1.6f)
                .Wood(Shape.Line(x + 3, y + 22 * size, x + 10, y + 38 * size, 3, 2), 0x7A4A34)
                .Felt(Shape.Oval(x + 20 * size, y + 34 * size, 12 * size, 6 * size, 24), 0x9AD05A, 0x5E9A3E, 2);
        c.Bushes(-168, 0x4E7E52, 0x8AB85A, [0xFFFFFF, 0xFFB0A0], land);
    }
}

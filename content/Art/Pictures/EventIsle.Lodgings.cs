/*
 * Paints the furnishings of two isles: stacked rooms with lit windows and a sign, and an open box
 * with three figures in it. Inn and OldBox share no state, and either fits the furnish parameter
 * of Isle in this class. Both work from back to front, so the order of the calls decides what
 * stays visible. The land shape is handed on to Bushes, the last call in both.
 */
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

// Where the guests of a month sleep: in an inn that brought itself along, and in a box.
internal static partial class EventIsle
{
    /// <summary>One more room was added for each guest, wherever there was wall left.</summary>
    static void Inn(Canvas c, Shape land)
    {
        // Rooms are centred on x and y, and later ones cover earlier ones: the first roof begins
        // near 87, and the second room, which reaches down to 89, hides part of it.
        foreach (var (x, y, wide, high, wall) in (ReadOnlySpan<(float, float, float, float, int)>)
            [(10, 52, 176, 76, 0xD8A070), (-22, 122, 124, 66, 0xE8C090), (64, 118, 62, 50, 0xC88A6A), (-4, 182, 74, 52, 0xD8A070)])
        {
            c.Felt(Shape.Box(x, y, wide, high, 6), wall, 0x8A5A4A, 5, 7, ink: 1.6f);
            c.Wool(Shape.Polygon(5, new(x - wide * .58f, y + high * .46f), new(x + wide * .58f, y + high * .46f),
                new(x + wide * .40f, y + high * .46f + 18), new(x - wide * .40f, y + high * .46f + 18)), 0x5A4A86, 5, 5, 1.5f);
        }
        // All windows are lit.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-54, 46), (-16, 46), (74, 50), (-56, 116), (-22, 116),
            (12, 116), (64, 112), (-4, 180)])
            c.Glow(x, y, 20, 22, 0xFFC84A, .5f).Fill(Shape.Box(x, y, 18, 22, 4), 0xFFDC7A).Fill(Shape.Box(x, y, 2, 22, 0), 0x8A5A4A)
                .Fill(Shape.Box(x, y, 18, 2, 0), 0x8A5A4A);
        c.Wood(Shape.Box(32, 38, 32, 50, 14), 0xC8503F, 3, 4, ink: 1.4f).Brass(Shape.Circle(42, 36, 3.4f), ink: .8f);
        c.Wood(Shape.Line(98, 86, 150, 86, 4, 3), 0x8A5638, 2, 3, ink: 1.2f).Wood(Shape.Box(136, 60, 46, 36, 8), 0x4A4A86, 3, 4, ink: 1.4f);
        // The second disc has the colour of the signboard and sits 6 right and 3 up, so a sickle
        // of brass is left. Change both colours together.
        c.Brass(Shape.Circle(136, 60, 12), ink: 1.2f).Fill(Shape.Circle(142, 63, 10), 0x4A4A86);
        c.Bushes(-120, 0x5A8A5E, 0x8ABB6A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>An open toy box with a toy that looks out.</summary>
    static void OldBox(Canvas c, Shape land)
    {
        c.Wood(Shape.Polygon(7, new(-96, 92), new(110, 92), new(128, 168), new(-78, 168)), 0xA8643A, 5, 6, ink: 1.6f);
        int[] coats = [0x3E5A9A, 0xC84A4A, 0x4E8AC0];
        foreach (var (i, x) in new[] { -46f, 12, 66 }.Index())
        {
            c.Felt(Shape.Box(x, 92, 40, 44, 10), coats[i], 0x3A3048, 3, 4, ink: 1.4f);
            c.Wool(Shape.Circle(x, 126, 21), 0xF9C8A0, 4, 4, 1.4f);
            foreach (var side in (ReadOnlySpan<float>)[-7, 7])
                c.Fill(Shape.Circle(x + side, 126, 2.6f), 0x3A2A3A);
        }
        // The three hats repeat the x values of the heads (-46, 12, 66); move them together.
        c.Felt(Shape.Box(-46, 150, 36, 22, 4), 0x2E4270, 0x22304E, 2, 3, ink: 1.3f).Wool(Shape.Oval(-50, 182, 15, 25), 0xE8503F, 4, 4, 1.4f);
        c.Felt(Shape.Polygon(3, new(-20, 140), new(44, 140), new(12, 180)), 0xFFF8E8, 0xC8B8A0, 3, 3, ink: 1.3f);
        c.Wool(Shape.Box(66, 158, 34, 42, 15), 0x5A5A86, 5, 5, 1.4f);
        // The front board spans 9 to 83 and the coats begin at 70, so it has to come after the
        // figures to hide their lower ends.
        c.Wood(Shape.Box(10, 46, 220, 74, 6), 0xC88448, 6, 8, ink: 1.7f);
        foreach (var x in (ReadOnlySpan<float>)[-88, 108])
            c.Brass(Shape.Box(x, 46, 13, 74, 3), ink: 1.1f);
        c.Brass(Shape.Star(10, 48, 22, 10, 5, 1), shadow: 4, ink: 1.3f);
        c.Bushes(-150, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
    }
}

/*
 * Holds the menu buttons' signs as a table: a name, two colours and a function that draws the sign
 * on a canvas. All builds the table, but nothing is painted until a caller runs one of its
 * functions. Signs are drawn round the origin with y pointing up, and each function returns the
 * canvas it was given. Plus, Heart and Face supply shapes that are drawn in layers, ink first and
 * colour over it.
 */
using Vantoria.Content.Art.Rooms;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Signs on the menu's buttons; those of the dock are in <see cref="MapThings"/>.</summary>
internal static class MenuSigns
{
    /// <summary>
    /// All pairs these as High and Low: Cream with Sand, Mint with Leaf, Sky with Water. Red serves
    /// only inside the signs.
    /// </summary>
    const int Cream = 0xFFF6E2, Sand = 0xEFD9B0, Red = 0xE0584E, Mint = 0xD4F0AE, Leaf = 0x9ED06C, Sky = 0xCFEAF8, Water = 0x8CC6E8;

    /// <summary>
    /// A property, so each read makes a new array and new entries; keep the result if it is needed
    /// repeatedly.
    /// </summary>
    public static (string Name, int High, int Low, Func<Canvas, Canvas> Sign)[] All =>
    [
        ("train", Mint, Leaf, c =>
        {
            c.Felt(Shape.Star(0, 5, 19, 9.4f, 5, 2.4f), 0xFFE28A, 0xF2A93A, 4, 2, ink: 2);
            // The middle point lies 8 above the two ends, so both strokes point up towards the
            // star. The broader ink stroke goes first and shows as a rim round the white one.
            foreach (var (y, color) in (ReadOnlySpan<(float, int)>)[(-10, 0xFFFFFF), (-18, 0xFFFFFF)])
                c.Fill(Shape.Path(4.2f, 4.2f, new(-11, y - 5), new(0, y + 3), new(11, y - 5)), Canvas.Ink)
                    .Fill(Shape.Path(2.4f, 2.4f, new(-11, y - 5), new(0, y + 3), new(11, y - 5)), color);
            return c;
        }),
        ("equipment", Mint, Leaf, c => c
            .Wool(Shape.Line(-3, -3, 16, 16, 5, 3.2f), 0xE2E8F4, 3, 2, 2)
            .Wood(Shape.Line(-17, -17, -10, -10, 3.4f, 3.4f), 0xB8743E, 2, 2, 45, 2)
            .Brass(Shape.Line(-14, -1, -1, -14, 3.4f, 3.4f), ink: 2)
            .Brass(Shape.Circle(-18.6f, -18.6f, 3.6f), ink: 1.6f)),
        ("items", Sky, Water, c => c
            .Wool(Shape.Oval(0, -6, 18, 15).Melt(Shape.Box(0, 10, 13, 12, 3), 6), 0xD89E60, 5, 2, 2)
            .Wool(Shape.Polygon(3, new(-10, 20), new(10, 20), new(5, 11), new(-5, 11)), 0xE8B878, 3, ink: 1.8f)
            .Wool(Shape.Box(0, 10.5f, 15, 5, 2.4f), Red, 2, ink: 1.4f)
            .Fill(Canvas.BellShape(0, -7, 6.6f) | Shape.Circle(0, -13.4f, 2), 0x8A5228, .8f)),
        ("friends", Sky, Water, c =>
        {
            // At size 1.12 a head's ink reaches 12.3 units from its centre but the centres are
            // only 10.5 from the middle, so the heads overlap and the right one lies in front.
            foreach (var (x, hair) in (ReadOnlySpan<(float, int)>)[(-10.5f, 0x8A5228), (10.5f, 0xF2A93A)])
                Face(c, x, -6, 1.12f, hair);
            // Comes last, to lie over both heads where they meet.
            return c.Felt(Heart(0, 14, 1), 0xFF8A9A, 0xE0485E, 2, 1, ink: 1.8f);
        }),
        ("search", Sky, Water, c => c.Wood(Shape.Line(7, -7, 18, -18, 3.6f, 4.4f), 0xB8743E, 2, 2, 45, 2)
            .Brass(Shape.Circle(-4, 5, 15.5f), shadow: 2, ink: 2).Fill(Shape.Circle(-4, 5, 11), 0x9ADCF4)
            .Fill(Shape.Oval(-8, 9, 4.6f, 2.8f, 40), 0xFFFFFF, .85f, 1)
            .Fill(Shape.Star(0, 2, 4.6f, 1.7f, 4, .4f), 0xFFFFFF)),
        ("medals", Sky, Water, c => c
            .Wool(Shape.Polygon(2, new(-14, 21), new(-3, 21), new(5, 2), new(-4, -2)), Red, 3, 2, 2)
            .Wool(Shape.Polygon(2, new(14, 21), new(3, 21), new(-5, 2), new(4, -2)), 0x5AA8D8, 3, 2, 2)
            .Brass(Shape.Circle(0, -6, 14), shadow: 2, ink: 2).Fill(Shape.Star(0, -6, 8.6f, 4, 5, 1), 0xA5521E, .8f)),
        ("feats", Cream, Sand, c => c.Wood(Shape.Box(-14, 0, 5, 44, 2.4f), 0xB8743E, 2, 2, 90, 1.8f)
            .Wool(Shape.Polygon(2, new(-11, 20), new(20, 11), new(-11, -3)), 0xE07A98, 4, 2, 2)
            .Fill(Shape.Star(-2, 9, 6, 2.7f, 5, .7f), 0xFFF0B0)),
        ("more", Cream, Sand, c =>
        {
            foreach (var (x, color) in (ReadOnlySpan<(float, int)>)[(-14, Red), (0, 0xF2A93A), (14, 0x5AA8D8)])
                c.Wool(Shape.Circle(x, 0, 6), color, 3, 2, 2);
            return c;
        }),
        ("cook", Cream, Sand, c => c.Fill(Shape.Path(2, 1.4f, new(-6, 12), new(-9, 17), new(-5, 21))
            | Shape.Path(2, 1.4f, new(6, 12), new(3, 17), new(7, 21)), 0xFFFFFF, .95f)
            .Fill(Shape.Path(3, 3, new(-17, 4), new(-21, -2), new(-16, -6)) | Shape.Path(3, 3, new(17, 4), new(21, -2), new(16, -6)), Canvas.Ink)
            .Wool(Shape.Box(0, -6, 34, 24, 10), 0x6A7A94, 5, 2, 2).Wool(Shape.Box(0, 7, 38, 6, 3), 0x8A9AB8, 2, ink: 1.8f)),
        ("sell", Cream, Sand, c => c.Brass(Shape.Circle(6, -5, 14), shadow: 2, ink: 2).Brass(Shape.Circle(-6, 5, 14), shadow: 2, ink: 2)
            .Fill(Canvas.BellShape(-6, 5, 7) | Shape.Circle(-6, -1.6f, 2), 0xA5521E, .8f)),
        ("recipes", Cream, Sand, c => c.Wool(Shape.Box(0, 0, 34, 40, 5, 4), 0x5AA8D8, 4, 2, 2)
            .Felt(Shape.Box(1, 1, 26, 31, 3, 4), 0xFFFBEE, 0xF2E6C8, 2)
            .Fill(Shape.Box(1, 9, 17, 2.6f, 1, 4) | Shape.Box(1.4f, 3, 17, 2.6f, 1, 4) | Shape.Box(-1.6f, -3, 12, 2.6f, 1, 4), 0x9A7A6A, .8f)
            .Wool(Shape.Circle(6, -9, 4), Red, 2, ink: 1.2f)),
        ("exchange", Cream, Sand, c =>
        {
            // Draws one arrow twice, the second in another colour and turned to point the other
            // way.
            foreach (var (side, color) in (ReadOnlySpan<(int, int)>)[(1, 0x7FC05A), (-1, 0x5AA8D8)])
            {
                // Changing the sign of both coordinates is a half turn, not a mirroring: the tip
                // at (19, 9) goes to (-19, -9), so the arrows pass each other, one above and one
                // below.
                Vector2 At(float x, float y) => new(side * x, side * y);
                c.Wool(Shape.Polygon(1.6f, At(-17, 13), At(5, 13), At(5, 20), At(19, 9), At(5, -1), At(5, 5), At(-17, 5)), color, 3, 2, 2);
            }
            return c;
        }),
        ("find", Cream, Sand,
            c => Face(c, -4, -2, 1.5f, 0x6E4A5A).Fill(Plus(13, 12, 7.4f, 4.2f), Canvas.Ink).Fill(Plus(13, 12, 5.8f, 2.4f), 0x8EE06A)),
        ("quests", Cream, Sand, c => c.Wood(Shape.Box(0, 0, 46, 36, 4), 0xB8743E, 4, 2, ink: 2)
            .Felt(Shape.Box(-8, -1, 19, 24, 1.6f, 4), 0xFFFFFF, 0xF6E6C4, 2, 1, ink: 1.4f)
            .Felt(Shape.Box(12, 3, 14, 17, 1.6f, -5), 0xFFF0A0, 0xF2D06A, 2, 1, ink: 1.4f)
            .Fill(Shape.Box(-8, 0, 12, 2.4f, 1, 4) | Shape.Box(-8, -5.4f, 12, 2.4f, 1, 4), 0x6E4A5A, .8f)
            .Wool(Shape.Circle(-7, 9, 3.4f), Red, 2, ink: 1.2f).Wool(Shape.Circle(11, 10, 3), 0x5AA8D8, 2, ink: 1.2f)),
        ("forge", Mint, Leaf, c => c.Wood(Shape.Box(0, -15, 22, 12, 3), 0xB8743E, 2, 2, ink: 2)
            .Wool(Shape.Polygon(2, new(-20, 5), new(17, 5), new(17, -2), new(8, -9), new(-8, -9), new(-10, -3)), 0x7A8AA8, 4, 2, 2)
            .Wood(Shape.Line(4, 10, 19, 19, 2.8f, 2.8f), 0xD89A5A, 1, 1, 30, 1.6f).Wool(Shape.Box(0, 12, 12, 9, 2, 30), Red, 3, 1, 1.8f)),
        ("card", Cream, Sand, c => Face(c.Felt(Shape.Box(0, 0, 46, 34, 5), 0xFFFFFF, 0xEAF2FA, 3, 2, ink: 2), -10, -2, .92f, 0x7FC05A)
            .Fill(Shape.Box(11, 6, 17, 3.2f, 1.4f) | Shape.Box(11, -1, 17, 3.2f, 1.4f) | Shape.Box(8, -8, 11, 3.2f, 1.4f), 0x8A9AB8)),
        ("ranking", Cream, Sand, c =>
        {
            // Centring each step at high / 2 - 19 puts all their feet at y = -19, whatever the
            // height: 13 gives a centre of -12.5 and a top of -6. The steps are 15 wide but 14
            // apart, so the middle one is painted last to cover its neighbours' edges.
            foreach (var (x, high, color) in (ReadOnlySpan<(float, float, int)>)[(-14, 13, 0xC8D2E0), (14, 9, 0xE0A070), (0, 20, 0xFFC84A)])
                c.Wool(Shape.Box(x, high / 2 - 19, 15, high, 2), color, 3, 1, 2);
            // Sits above the middle step, whose top is at y = 1; a taller step needs a higher
            // star.
            return c.Felt(Shape.Star(0, 11, 10, 4.6f, 5, 1), 0xFFF0A0, 0xF2A93A, 2, 1, ink: 1.8f);
        }),
    ];

    /// <summary>
    /// Both reach and thick are measured from the centre, so a reach of 7.4 and a thick of 4.2 give
    /// two crossed bars of 14.8 by 8.4. The sign "find" lays a smaller plus over a larger one in
    /// ink to get its rim.
    /// </summary>
    static Shape Plus(float x, float y, float reach, float thick) =>
        Shape.Box(x, y, 2 * reach, 2 * thick, 1.4f) | Shape.Box(x, y, 2 * thick, 2 * reach, 1.4f);

    /// <summary>
    /// Two round lobes over a triangle that points down. Size scales every measure, the rounding of
    /// the corners too; at 1 the lobes reach 9.6 to either side and the point lies 9.6 below the
    /// centre.
    /// </summary>
    static Shape Heart(float x, float y, float size) => Shape.Circle(x - 4.4f * size, y + 2.6f * size, 5.2f * size)
        | Shape.Circle(x + 4.4f * size, y + 2.6f * size, 5.2f * size)
        | Shape.Polygon(size, new(x - 8.8f * size, y + .4f * size), new(x + 8.8f * size, y + .4f * size), new(x, y - 9.6f * size));

    /// <summary>
    /// Layers a head: an ink disc, a smaller one of skin, then hair, then eyes. The hair is the
    /// skin's disc cut by a box whose lower edge is at y + 2 * size, so it follows the head's curve
    /// and stays above the eyes. The box is 30 wide at any size, which covers the head up to a size
    /// of about 1.59; a larger face would show skin beside the hair. The eyes move apart with size
    /// but keep their radius of 1.3.
    /// </summary>
    static Canvas Face(Canvas c, float x, float y, float size, int hair) => c.Fill(Shape.Circle(x, y, 11 * size), Canvas.Ink)
        .Felt(Shape.Circle(x, y, 9.4f * size), 0xFFE2C6, 0xF4C49C, 3)
        .Felt(Shape.Circle(x, y, 9.4f * size) & Shape.Box(x, y + 8 * size, 30, 12 * size), hair, hair.Times(.82f), 3)
        .Fill(Shape.Circle(x - 3.2f * size, y - 2 * size, 1.3f) | Shape.Circle(x + 3.2f * size, y - 2 * size, 1.3f), Canvas.Ink);
}

/*
 * Paints the small pictures of the stage map: the buttons, two stars, a lock and a light. All
 * draws the buttons from the table through Button and the others directly, each on a square canvas
 * around the origin from New. Drawing calls change the canvas itself and return it, so they can be
 * chained or not, and later ones cover earlier ones.
 */
namespace Vantoria.Content.Art.Pictures;

/// <summary>Coat buttons sewn to the map mark its stages.</summary>
internal static class StageMark
{
    static readonly (string Name, int High, int Low, int Thread, float Radius)[] buttons =
    [
        ("stage_done", 0x9ADCF0, 0x3E9AC8, 0xFFF3C8, 27), ("stage_open", 0xFFC46A, 0xF0702E, 0xFFFFFF, 27),
            ("stage_closed", 0xB9B3CC, 0x8C86A6, 0, 27),
        ("stage_boss", 0xD890E8, 0x8A48B0, 0xFFE46A, 38), ("stage_event", 0xFF9AB8, 0xE0487A, 0xFFF3C8, 32),
    ];

    public static IEnumerable<(string Name, Canvas Picture)> All() =>
    [
        .. buttons.Select(b => (b.Name, Button(b.High, b.Low, b.Thread, b.Radius))),
        ("star_full", New(10).Fill(Star.Grown(1.6f), Canvas.Ink).Felt(Star, 0xFFF3A8, 0xFFB52E, 2)),
        ("star_empty", New(10).Fill(Star, 0x6A4A5A, .75f)),
        ("lock", New(15).Brass(Shape.Circle(0, 5, 6.5f).Outline(2), 0xD8D0E4, ink: 1.4f).Brass(Shape.Box(0, -4, 19, 15, 4), 0xC8C0D8, ink: 1.6f)
            .Fill(Shape.Circle(0, -3, 2.4f), Canvas.Ink).Fill(Shape.Box(0, -6, 2, 6, 1), Canvas.Ink)),
        ("light", New(70).Fill(Shape.Circle(0, 0, 46).Outline(7), 0xFFFFE0, .95f, 5).Fill(Shape.Circle(0, 0, 48).Outline(14), 0xF4FFB0, .5f, 14)),
    ];

    static Shape Star => Shape.Star(0, 0, 7.6f, 3.9f, 5, 1.2f);

    static Canvas New(float half) => new(-half, -half, half, half, 2);

    /// <param name="thread">0: not sewn on yet.</param>
    static Canvas Button(int high, int low, int thread, float r)
    {
        // The margin of 12 around the button leaves room for its shadow, which is drawn first so
        // that the button covers it.
        var button = New(r + 12).Shadow(Shape.Circle(0, 0, r), 1, -6, 8, .42f).Fill(Shape.Circle(0, 0, r), Canvas.Ink)
            .Felt(Shape.Circle(0, 0, r - 2), high, low, 6);
        button.Fill(Shape.Circle(0, 0, r * .66f).Outline(1.1f), Canvas.Ink, .35f).Fill(Shape.Circle(0, .8f, r * .62f).Outline(.7f), 0xFFFFFF, .4f);
        // Holes scale with the button: at radius 27 they sit 5.94 from either axis and have a
        // radius of 2.7.
        var hole = r * .22f;
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(hole, hole), (-hole, hole), (hole, -hole), (-hole, -hole)])
            button.Fill(Shape.Circle(x, y, r * .10f), 0x3A2030);
        // 0 stands for no thread, so pure black can't be a thread colour. The stitches run from
        // hole to hole and must come after the holes to lie over them.
        if (thread != 0)
            button.Fill(Shape.Line(-hole, hole, hole, -hole, 2.1f, 2.1f), thread).Fill(Shape.Line(hole, hole, -hole, -hole, 2.1f, 2.1f), thread);
        return button;
    }
}

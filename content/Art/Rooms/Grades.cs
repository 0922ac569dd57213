/*
 * Holds the letters and signs of ranking grades as shapes, with two button colours per letter.
 * Drawn turns lists of points into strokes of one width and joins them; RoomArt goes through All
 * and Signs, and builds sprite names from the letters and names here.
 */
using Vantoria.Content.Art.Pictures;

namespace Vantoria.Content.Art.Rooms;

/// <summary>Grades of a ranking: a letter on a felt button, the warmer the better, and perhaps a plus or a minus.</summary>
internal static class Grades
{
    const float Stroke = 1.6f;

    /// <summary>
    /// Letters are centred on (0, 0) and reach about 4 units sideways and 6 up and down. The points
    /// shared by c and g come from a property: static fields are set in the order of the text, so a
    /// field declared further down would still be null here.
    /// </summary>
    public static readonly (char Letter, int High, int Low, Shape Sign)[] All =
    [
        ('s', 0xFFE27A, 0xF2971D, Drawn([[new(4, 4), new(1, 6), new(-2, 6), new(-4, 3), new(-2, .6f), new(2, -.6f), new(4, -3), new(2, -6), new(-1, -6), new(-4, -4)]])),
        ('a', 0xFF9FA0, 0xD9414C, Drawn([[new(-4, -6), new(0, 6), new(4, -6)], [new(-2.6f, -2), new(2.6f, -2)]])),
        ('b', 0xF2B0E0, 0xC24A9A, Drawn([[new(0, 0), new(-3.6f, 0), new(-3.6f, 6), new(1, 6), new(3, 3), new(0, 0), new(3.6f, -3), new(1, -6), new(-3.6f, -6), new(-3.6f, 0)]])),
        ('c', 0xC5B5FF, 0x7A60D0, Drawn([open])),
        ('d', 0x8FD3FA, 0x2F86CE, Drawn([[new(-3.6f, 6), new(0, 6), new(4, 2), new(4, -2), new(0, -6), new(-3.6f, -6), new(-3.6f, 6)]])),
        ('e', 0x9CE7D8, 0x2FA48A, Drawn([[new(3.6f, 6), new(-3.6f, 6), new(-3.6f, -6), new(3.6f, -6)], [new(-3.6f, 0), new(2, 0)]])),
        ('f', 0xC9EE86, 0x6CAF2E, Drawn([[new(3.6f, 6), new(-3.6f, 6), new(-3.6f, -6)], [new(-3.6f, 0), new(2, 0)]])),
        ('g', 0xD8CFC4, 0x9C8E84, Drawn([[.. open, new(4, -.4f), new(1, -.4f)]])),
    ];

    public static readonly (string Name, Shape Sign)[] Signs =
        [("plus", Drawn([[new(-3.4f, 0), new(3.4f, 0)], [new(0, -3.4f), new(0, 3.4f)]])), ("minus", Drawn([[new(-3.4f, 0), new(3.4f, 0)]]))];

    /// <summary>A round line that is open on the right.</summary>
    static Vector2[] open => [new(4, 4), new(1, 6), new(-1.4f, 6), new(-4, 2.4f), new(-4, -2.4f), new(-1.4f, -6), new(1, -6), new(4, -4)];

    /// <summary>
    /// Aggregate has no starting value, so an empty list of strokes would throw.
    /// </summary>
    static Shape Drawn(Vector2[][] strokes) => strokes.Select(stroke => Shape.Path(Stroke, Stroke, stroke)).Aggregate((all, stroke) => all | stroke);
}

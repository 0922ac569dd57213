using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Rooms;

/// <summary>The planets of the ring, so small that all of them hang on one string.</summary>
internal static class PlanetBeads
{
    public const float Size = 60;

    const float R = 26;

    /// <summary>In the order of the ring.</summary>
    static readonly Action<Canvas>[] all =
    [
        // A comb under its honey
        c =>
        {
            var moon = Shape.Circle(0, 0, R);
            c.Wool(moon, 0xE08A32, 5, 4, 2.2f)
                .Fill(moon & (Shape.Box(0, 18, 60, 26, 4) | Shape.Line(-14, 8, -14, -4, 5, 5) | Shape.Line(3, 8, 3, -11, 5, 5) | Shape.Line(17, 8, 17, 0, 4, 4)), 0xFFD84E);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-6, -14), (13, -11), (-18, -10)])
                c.Fill(Shape.Circle(x, y, 3.4f), 0xA85A24);
        },
        // Trees that grow wherever there is room
        c =>
        {
            c.Wool(Shape.Circle(0, 0, R - 3), 0x6CBE58, 5, 4, 2.2f);
            for (var i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 4 + .2f);
                c.Wool(Shape.Circle(sin * (R - 3), cos * (R - 3), 5), i % 2 == 0 ? 0xF08AA8 : 0x2E8A4E, 2, 0, 1.2f);
            }
            c.Fill(Shape.Circle(-7, 6, 6), 0xA4E084, .8f).Fill(Shape.Circle(9, -7, 4.5f), 0xA4E084, .8f);
        },
        c => c.Wound(0, 0, R, R, 0xE8607E, 7, 30, 4, 2.2f, 0x7A2A5E),
        // A button with its rim
        c =>
        {
            c.Wool(Shape.Circle(0, 0, R), 0xD8C8B4, 5, 4, 2.2f).Fill(Shape.Circle(0, 0, R - 7) - Shape.Circle(0, 0, R - 9), 0x9A8674);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-6, 6), (6, 6), (-6, -6), (6, -6)])
                c.Fill(Shape.Circle(x, y, 3.6f), 0x5E4A48);
        },
        // One light is on
        c => c.Wool(Shape.Circle(0, 0, R), 0x7A5268, 5, 4, 2.2f).Fill(Shape.Circle(0, -2, 15), 0xFFC84A, .5f, 8).Fill(Shape.Box(0, -2, 17, 19, 8), 0x4A2E40)
            .Fade(Shape.Box(0, -2, 13, 15, 6), 0xFFF0A0, 0xFFB02E).Fill(Shape.Box(0, -2, 1.6f, 15) | Shape.Box(0, -2, 13, 1.6f), 0x4A2E40),
        // Half full
        c =>
        {
            var glass = Shape.Circle(0, 0, R);
            c.Shadow(glass, 1, -2, 4, .34f).Fill(glass.Grown(2.2f), Canvas.Ink).Fade(glass, 0xE4FAFF, 0xA8E0F0)
                .Fade(glass & Shape.Hill(x => MathF.Sin(x * .2f) * 3, -R, R, -R, 5), 0x4AB8DC, 0x1E6AA8).Fill(Shape.Oval(-10, 12, 4, 8, -35), 0xFFFFFF, .85f);
        },
    ];

    /// <param name="place">On the ring, from 1.</param>
    public static string NameOf(int place) => "planet_" + place;

    public static IEnumerable<(string Name, Action<Canvas> Paint)> All => all.Select((paint, i) => (NameOf(i + 1), paint));
}

using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The night beyond the isles: dyed felt in layers, with a seam of stars across it.</summary>
internal static class UniverseArt
{
    /// <summary>Half the side in design units: it fills the screen however the device is held.</summary>
    public const float Half = 560;

    public static Canvas Paint(float density)
    {
        var all = Shape.Box(0, 0, 2 * Half, 2 * Half);
        var night = new Canvas(-Half, -Half, Half, Half, density).Felt(all, 0x2A1F5E, 0x1B1545, rim: 0);
        // Each layer is cut a little smaller, like the pages of a felt book.
        foreach (var (grow, color) in (ReadOnlySpan<(float, int)>)[(0, 0x33276E), (-74, 0x40317F), (-150, 0x503E94)])
        {
            var cloud = Shape.Hill(x => 150 + grow * .62f + 46 * Sin(x * .011f + grow) + 24 * Sin(x * .027f + grow * 2), -Half, Half, -Half, 260)
                & Shape.Hill(x => 215 + grow * .62f + 40 * Sin(x * .013f + 2 + grow) + 20 * Sin(x * .031f), -Half, Half, -Half, 300)
                    .Turned(180, 0, 0);
            night.Felt(cloud.Turned(16, 0, 0), color, color, rim: 8, shadow: 14, relief: .5f);
        }
        night.Glow(0, 10, 420, 300, 0xB08AF0, .34f);
        var chance = new RandState(3);
        for (var i = 0; i < 110; i++)
        {
            // Most of them keep to the seam.
            float along = chance.Range(-Half, Half), off = chance.Range(-1f, 1f) * chance.Range(40f, 420f), size = chance.Range(1.6f, 5.5f);
            float x = along * Cos(.28f) - off * Sin(.28f), y = along * Sin(.28f) + off * Cos(.28f);
            night.Fill(Shape.Star(x, y, size, size * .46f, 5, .5f), i % 4 == 0 ? 0xFFC8D8 : 0xFFEDB8, .9f);
        }
        return night;
    }
}

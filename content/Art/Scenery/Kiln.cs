/*
 * Paints the scene from back to front: a stormy sky, a far row of ovens in haze, three near ovens
 * with pots and sparks, mist, then glowing ground and leaves. The near ovens are painted in two
 * passes that share one table, first their bodies on a sheet and later their fires in the mist.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>Storm outside, embers inside.</summary>
internal sealed class Kiln : Landscape
{
    public override (int Light, int Shade, int Rim) Light => (0xFFE0C6, 0x7262AC, 0xFFA050);

    public override BoardLook Board => new(0xB05C42, 0xE8A050, HasChains: true);

    /// <summary>
    /// Read twice in Paint, for the bodies and for the fires, so an oven moved or resized here
    /// takes its fire along.
    /// </summary>
    static readonly (float X, float Y, float Size, int Clay)[] ovens =
    [
        (-470, 50, 1.65f, 0xA8543E), (450, 46, 1.95f, 0xB05C42), (-90, 58, 1.25f, 0x9A4A44),
    ];

    protected override void Paint()
    {
        Sky(0x1D1B48, 0x4E3478, 0xD8583E, c =>
        {
            foreach (var (x, y, s) in (ReadOnlySpan<(float, float, float)>)[(-560f, 520f, 2.4f), (-150f, 560f, 2.3f), (300f, 540f, 2.6f),
                (650f, 500f, 2.1f)])
                c.Cloud(x, y, s, 0x6A529A, 0x3A2E66);
            // An upright screen goes on above: between the clouds there must be no gap.
            c.Fill(Shape.Box(0, 616, Width + 80, 40), 0x4A3A78, 1, 14);
            // the lightning, and the clouds around it
            var bolt = Shape.Path(5, 1.5f, new(-232, 520), new(-262, 440), new(-222, 420), new(-268, 320), new(-236, 304), new(-262, 220));
            // From wide to narrow: the glow, then the bolt grown by 5 as a soft halo, then the
            // bolt itself and its branch. In another order the halo would dull the bright core.
            c.Glow(-240, 400, 330, 330, 0xC8A0FF, .55f, 1.8f).Fill(bolt.Grown(5), 0xFFD0A0, .35f, 8).Fill(bolt, 0xFFFBE0)
                .Fill(Shape.Path(2.6f, .8f, new(-225, 420), new(-180, 372), new(-192, 340), new(-150, 300)), 0xFFFBE0);
            c.Glow(60, 70, 800, 260, 0xFF7A3A, .55f, 1.4f);
        });
        AddSheet(Depth.Isles, .8f, c =>
        {
            c.Isle(470, 400, 170, 0x6E5A9A, 0x5A3E7E, 0x40306A, true);
            // The sine only varies the size, between .62 and .87, and gives the same result each
            // time: at x = 150 it is about .80.
            foreach (var x in (ReadOnlySpan<float>)[-640f, -430, -60, 150, 360, 640])
                c.Oven(x, 120, .62f + Abs(Sin(x)) * .25f, 0x7A4470);
            c.Hill(128, 14, 130, 0, 0x6A3C6E, 0xA84E5A);
            c.Haze(0x8A4A78, .25f);
        }, 2.4f);
        AddSheet(Depth.Near, 1.2f, c =>
        {
            foreach (var (x, y, s, clay) in ovens)
                c.Oven(x, y, s, clay);
            // pots set out to cool
            foreach (var (x, k, clay) in (ReadOnlySpan<(float, float, int)>)[(-272f, 1.1f, 0xC8704A), (-236f, .8f, 0xE0A060), (186f, .9f, 0xE0A060),
                (222f, 1.25f, 0xC8704A), (258f, .8f, 0xA85A6A)])
            {
                // Belly and neck melt into one shape, while the lip is joined on with a hard edge.
                // The light band below is cut to this outline.
                var pot = Shape.Oval(x, 66, 17 * k, 19 * k).Melt(Shape.Box(x, 66 + 18 * k, 13 * k, 14 * k, 3), 5 * k) | Shape.Box(x,
                    66 + 25 * k, 19 * k, 5 * k, 2.4f);
                c.Wool(pot, clay, 7, 7).Fill(Shape.Box(x, 66, 33 * k, 3) & pot, 0xFFE2B8, .8f);
            }
            c.Hill(44, 12, 100, 1, 0x7A3A4A, 0xA04E48, true);
            for (var i = 0; i < 60; i++)  // sparks
            {
                float x = Any(-720, 720), y = Any(20, 560), r = Any(1, 2.6f);
                c.Glow(x, y, r * 5, r * 5, 0xFF8A2E, .8f).Fill(Shape.Circle(x, y, r), 0xFFE49A);
            }
        });
        // Steam, and the fires in it.
        Mist(0x948EE6, .6f, 460, c =>
        {
            foreach (var (x, y, s, _) in ovens)
                c.OvenFire(x, y, s);
        });
        AddSheet(Depth.Ground, 2f, c =>
        {
            c.Ground(0xE8965A, 0xB0533E, 0x7A3C46, 0x4A2440, [0xC8704A, 0x8A5A78, 0xF0B060, 0xA84A3E]);
            for (var i = 0; i < 12; i++)  // seams that still glow
            {
                // Seams start 128 apart and shift by at most 30, so two neighbours stay at least
                // 68 apart.
                float x = -730 + i * 128 + Any(-30, 30), y = Any(-60, -36);
                // f turns every other seam to the left, and k stretches only its length, from 36
                // to 72; the drop stays 17.
                float f = i % 2 == 0 ? 1 : -1, k = Any(.6f, 1.2f);
                var seam = Shape.Path(1.5f, .6f, new(x, y), new(x + 14 * f * k, y - 7), new(x + 27 * f * k, y - 4), new(x + 40 * f * k, y - 15),
                    new(x + 60 * f * k, y - 17));
                c.Fill(seam.Grown(7), (_, d) => Canvas.Rgb(0xFF6A1E, .6f * Canvas.Smooth(0, -8, d)), add: true).Fill(seam, 0xFFE08A);
            }
        }, top: 24);
        // The earth colour and the four spots repeat the last arguments of Ground above; change
        // both together, or the soil changes colour where they meet.
        Underground(0x4A2440, [0xC8704A, 0x8A5A78, 0xF0B060, 0xA84A3E]);
        Leaves(0x1E1638, 0x3A2048);
    }
}

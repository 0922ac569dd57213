/*
 * Paints an orchard at dusk as sheets from far to near, the order in which the base class expects
 * them when it works out what is covered. The near trees and their lanterns share one table but
 * are painted at different moments: trees before the mist, lanterns after it. Stars and far trees
 * draw from one seeded sequence, so the picture comes out the same each time.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>Dusk, when lanterns ripen on the trees.</summary>
internal sealed class Orchard : Landscape
{
    public override (int Light, int Shade, int Rim) Light => (0xFFE4C4, 0x8B66B0, 0xFFB868);

    public override BoardLook Board => new(0x9A5A44, 0xB8B04A);

    static readonly (float X, float Size)[] trees = [(-545, 2.05f), (20, 1.55f), (520, 2.2f)];

    protected override void Paint()
    {
        Sky(0x3C2C74, 0xB5548E, 0xFFB066, c =>
        {
            // Each star takes four random numbers, 280 in all, before the far trees take theirs;
            // another number of stars would therefore shift those trees as well.
            for (var i = 0; i < 70; i++)
                c.Fill(Shape.Circle(Any(-740, 740), Any(360, 600), Any(.7f, 1.9f)), 0xFFF0D8, Any(.3f, .95f));
            c.Glow(260, 120, 700, 300, 0xFFC070, .8f, 1.6f);
            c.Cloud(-420, 430, 1.5f, 0xD8709A, 0x8A4A90, .85f);
            c.Cloud(420, 470, 1.2f, 0xE88A90, 0x9A5090, .8f);
        });
        AddSheet(Depth.Isles, .8f, c =>
        {
            c.Isle(-180, 440, 170, 0x8A5A9A, 0x6A3E80, 0x4E2E6E, true, true);
            c.Isle(500, 360, 150, 0x8A5A9A, 0x6A3E80, 0x4E2E6E, true);
            c.Hill(190, 50, 150, 1, 0xA25090, 0xD8708A);
            c.Haze(0xD8708A, .30f);
        }, 3);
        AddSheet(Depth.Landmark, 1f, c =>
        {
            c.Hill(130, 30, 130, 3, 0x7A3E80, 0xA85080);
            for (var i = 0; i < 9; i++)
            {
                var x = -720 + i * 180 + Any(-20, 20);
                c.Tree(x, 120, 1.05f, i % 2 == 0 ? 0x7E4A8E : 0x8E4E86, 0x5A2F58);
                c.Lantern(x - 30, 206, .42f);
                c.Lantern(x + 34, 222, .36f, 0xFF9A5A);
            }
            c.Haze(0xC8608A, .12f);
        }, 1.2f);
        AddSheet(Depth.Near, 1.3f, c =>
        {
            c.Hill(62, 22, 110, 0, 0x4E4A6E, 0x7A5070);
            foreach (var (x, s) in trees)
                c.Tree(x, -14, s * 1.15f, s < 2 ? 0x6E7E48 : 0x5E7A4A, 0x6A3E3E);
            c.Rope(-420, 330, 10, 300, 70, [0xFFC24A, 0xFF8A5A, 0xFFE08A], true);
            c.Rope(60, 300, 420, 350, 60, [0xFFE08A, 0xFFC24A, 0xFF8A5A], true);
            // ladders and baskets of the pickers
            foreach (var dx in (ReadOnlySpan<float>)[-9f, 9f])
                c.Wood(Shape.Line(-268 + dx, -6, -232 + dx * .7f, 236, 3.4f, 2.8f), 0xA8683A, 2, 4, degrees: 80);
            // Each rung lies 25 higher and 3.9 further right than the last, which follows the lean
            // of the rails.
            for (var i = 0; i < 9; i++)
                c.Wood(Shape.Line(-274 + i * 3.9f, 16 + i * 25, -256 + i * 3.9f, 16 + i * 25, 2.2f, 2.2f), 0xC4804A, 1);
            c.Wood(Shape.Polygon(5, new(180, 4), new(246, 4), new(254, 44), new(172, 44)), 0xB8743E, 5, 7);
            foreach (var (x, r) in (ReadOnlySpan<(float, float)>)[(186f, 12f), (208f, 15f), (232f, 13f)])
                c.Glow(x, 52, 46, 46, 0xFFC24A, .5f).Fill(Shape.Circle(x, 50, r), 0xFFE49A);
            c.Bushes(6, 0x5A5A6A, 0x6E6A5E, [0xFFC24A, 0xFF9A6A]);
        });
        // The haze is laid first and the lights then go onto the newest sheet, so these lanterns
        // keep their full colour. That sheet has to be the one with the near trees: a sheet added
        // in between would receive the lanterns instead.
        Mist(0xB0BCFF, .62f, lights: c =>
        {
            foreach (var (x, s) in trees)
                HangLanterns(c, x, s);
        });
        AddSheet(Depth.Ground, 2f, c =>
        {
            c.Ground(0xC8C05A, 0x7E8A44, 0x7A4658, 0x4E2E4A, [0xE8A45A, 0xC85A5A, 0xA88AB0, 0xF0D08A]);
            c.Tufts(0xAEB04A, 0xFFC98A, 0xF08A8A);
        }, top: 24);
        Underground(0x4E2E4A, [0xE8A45A, 0xC85A5A, 0xA88AB0, 0xF0D08A]);
        Leaves(0x3A2450, 0x5A3060);
    }

    static void HangLanterns(Canvas c, float x, float s)
    {
        // Offsets grow with the tree but the lantern's own size k does not. For the tree at -545
        // with size 2.05, the first lantern hangs at x = -545 - 58 * 2.05 = -663.9 and y = 30 + 82
        // * 2.05 = 198.1.
        foreach (var (dx, dy, k, light) in (ReadOnlySpan<(float, float, float, int)>)[(-58f, 82f, .9f, 0xFFC24A), (-12f, 60f, 1.15f, 0xFFD86A),
            (46f, 78f, .95f, 0xFF9A4A), (76f, 108f, .7f, 0xFFC24A)])
            c.Lantern(x + dx * s, 30 + dy * s, k, light);
    }
}

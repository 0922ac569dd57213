/*
 * Paints a scene that hangs from above: the roof of soil comes with the sky, then trees, roots and
 * lamps in sheets from far to near, and at last mist, ground, cloth and leaves. Trees and lamp
 * cords start at 598, just inside the soil above the roof's wavy edge, so that height and the roof
 * belong together. PaintHeights adds what lies above Top.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// Below an orchard that grows towards the middle of its planet: roots for a roof, crowns that hang down, and a white noon beneath them.
/// </summary>
internal sealed class RootHall : Landscape
{
    /// <summary>
    /// Roof, lower ground and underground share this color, so that they look like one earth.
    /// </summary>
    const int Soil = 0x3E6660;

    public override (int Light, int Shade, int Rim) Light => (0xFFFFF6, 0x8AB4C0, 0xFFFFE8);

    public override BoardLook Board => new(0xC88A5A, 0xFF9AA8);

    protected override void Paint()
    {
        Sky(0x74C4BA, 0xB8EADC, 0xF6FCE6, c =>
        {
            c.Glow(40, 90, 820, 330, 0xFFFFE0, .5f, 1.4f);
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-470, 300, 1.3f), (90, 250, 1f), (560, 320, 1.4f)])
                c.Cloud(x, y, size, 0xFFFFFF, 0xE0F6EC, .9f);
            // The soil in which all of it grows.
            var roof = Shape.Hill(_ => 700, -800, 800, 560, 700) - Shape.Hill(x => 574 + 12 * Sin(x / 70) + 7 * Sin(x / 23), -840, 840, 300, 590);
            // The box goes from 602 to 678. It stays above 593, the highest point of the wavy
            // edge, and so leaves that edge alone.
            c.Felt(roof, Soil, Soil, 0, 14).Fill(Shape.Box(0, 640, Width + 80, 76), Soil);
        });
        AddSheet(Depth.Isles, .8f, c =>
        {
            for (var i = 0; i < 8; i++)
                HangingTree(c, -680 + i * 194 + Any(-24, 24), 598, Any(.9f, 1.25f), i % 3 == 1 ? 0xF4B8C4 : 0x9AD0A8, 0x9AA89A);
            c.Haze(0xE0F8EC, .45f);
        }, 3);
        AddSheet(Depth.Landmark, 1f, c =>
        {
            // Roots for stairs: they come down, turn, and go up again.
            foreach (var (x, side) in (ReadOnlySpan<(float, float)>)[(-330, 1), (400, -1)])
            {
                // side mirrors the root: with x = -330 and 1 it runs from (-580, 640) to (-220,
                // 20), with 400 and -1 from (650, 640) to (290, 20).
                var root = Shape.Path(46, 20, new(x - side * 250, 640), new(x - side * 190, 430), new(x - side * 40, 330), new(x + side * 90, 210),
                    new(x + side * 110, 20));
                c.Wood(root, 0xB89A80, 12, 12, degrees: 90);
                for (var i = 0; i < 6; i++)
                    c.Wool(Shape.Box(x - side * (150 - i * 42), 398 - i * 36, 66, 13, 6), i % 2 == 0 ? 0xA8D88A : 0xF8B0BC, 5, 6);
            }
            c.Haze(0xE4F8EC, .30f);
        }, 1.2f);
        AddSheet(Depth.Near, 1.3f, c =>
        {
            foreach (var (x, s, crown) in (ReadOnlySpan<(float, float, int)>)[(-610, 1.5f, 0x6AB87A), (-70, 1.15f, 0xF490A4), (610, 1.6f, 0x6AB87A)])
            {
                HangingTree(c, x, 598, s, crown, 0x9A6E58);
                // Fruits are measured downwards from 598 and grow with s like the crown, or they
                // would leave it. The color test repeats the pink of the list above; both have to
                // change together.
                foreach (var (dx, dy) in (ReadOnlySpan<(float, float)>)[(-44, 128), (6, 176), (48, 122), (20, 104)])
                    c.Wool(Shape.Circle(x + dx * s, 598 - dy * s, 10 * s), crown == 0xF490A4 ? 0xFFF0E8 : 0xE8585A, 4, 4);
            }
            // burning lamps
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-420, 330), (-250, 400), (130, 360), (260, 300), (430, 380)])
                c.Fill(Shape.Line(x, y, x, 598, 1.6f, 1.6f), 0x8A7A6A, .8f).Lantern(x, y, .95f, 0xFFD07A);
            c.Hill(58, 16, 120, 2, 0xD8F0DC, 0xB0DCC8, true);
            Press(c, -250, 44);
            // The smallest barrel stands on the others: the large one ends at 46 + 73 = 119, so
            // this one is placed at 118. The test for .7 holds because both sides are the same
            // literal.
            foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(300, 1), (366, .8f), (334, .7f)])
                Barrel(c, x, size == .7f ? 118 : 46, size);
        });
        Mist(0xCCEEE2, .6f, 300);
        AddSheet(Depth.Ground, 2f, c =>
        {
            c.Ground(0xFFC4CC, 0xF08AA0, 0x5C8C80, Soil, [0xB8DC6A, 0xE8585A, 0xFFF0D8, 0xF8B870]);
            // petals
            for (var i = 0; i < 40; i++)
                c.Wool(Shape.Oval(-740 + i * 38 + Any(-12, 12), Any(-10, 5), 7, 3.4f, Any(-30, 30)), i % 3 == 0 ? 0xFFFFFF : 0xFFDCE0, 2, 2);
        }, top: 24);
        Underground(Soil, [0xB8DC6A, 0xE8585A, 0xFFF0D8, 0xF8B870]);
        Leaves(0x3E8A74, 0x6AB88A);
    }

    protected override void PaintHeights(Canvas c, Vector4 sky)
    {
        // Multiples of 211 and 157, wrapped by %, scatter the ovals without random numbers: i = 7
        // gives x = -730 + 17 and y = Top + 40 + 199.
        for (var i = 0; i < 44; i++)
            c.Wool(Shape.Oval(-730 + i * 211 % 1460, Top + 40 + i * 157 % 900, 9 + i % 4 * 2, 8 + i % 3 * 2),
                i % 4 == 0 ? 0x8AA878 : i % 4 == 1 ? 0xA88A80 : 0x6E9C8E, 5, 4);
    }

    /// <summary>An upside-down tree whose trunk comes out of the roof.</summary>
    static void HangingTree(Canvas c, float x, float y, float s, int crown, int trunk)
    {
        // Built like Props.Tree but turned over, with heights subtracted from y. For y = 598 and s
        // = 1.5 the largest part of the crown is centred at 598 - 228 = 370.
        c.Wood(Shape.Path(13 * s, 7 * s, new(x, y - 14 * s), new(x + 5 * s, y - 60 * s), new(x - 3 * s, y - 120 * s)), trunk,
            4 * s, 5 * s, degrees: 90);
        foreach (var (dx, dy, r) in (ReadOnlySpan<(float, float, float)>)[(-40, 116, 36), (40, 112, 38), (0, 152, 46), (12, 100, 30)])
            c.Wool(Shape.Circle(x + dx * s, y - dy * s, r * s), crown, 12 * s, 8 * s);
        // the turf that it grows out of
        c.Wool(Shape.Oval(x, y - 6, 44 * s, 11), 0x5E9A7A, 6, 4);
    }

    static void Press(Canvas c, float x, float y)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            c.Wood(Shape.Box(x + side * 66, y + 86, 17, 176, 5), 0xB07C5C, 4, 5, degrees: 90);
        c.Wood(Shape.Box(x, y + 168, 176, 22, 7), 0xC08A66, 5, 6);
        // The screw goes in front of the beam, and the plate painted next hides its lower end.
        c.Brass(Shape.Box(x, y + 132, 13, 74, 4)).Wood(Shape.Box(x, y + 200, 96, 10, 5), 0xA06E50, 3, 4);
        c.Wood(Shape.Box(x, y + 92, 104, 13, 5), 0xC08A66, 4, 4);
        for (var i = 0; i < 6; i++)
            c.Wood(Shape.Box(x - 45 + i * 18, y + 42, 15, 78, 4), 0xC8966E, 3, 4, degrees: 90);
        foreach (var hoop in (ReadOnlySpan<float>)[20, 64])
            c.Brass(Shape.Box(x, y + hoop, 112, 7, 3));
    }

    static void Barrel(Canvas c, float x, float y, float s)
    {
        // The box cuts the oval 37 s from its middle and makes flat ends. The hoops lie 22 s from
        // the middle, where the oval is about 68 s wide, which is their length.
        c.Wood(Shape.Oval(x, y + 36 * s, 38 * s, 48 * s) & Shape.Box(x, y + 36 * s, 80 * s, 74 * s, 4), 0xC08A66, 6, 6, degrees: 90);
        foreach (var hoop in (ReadOnlySpan<float>)[14, 58])
            c.Brass(Shape.Box(x, y + hoop * s, 68 * s, 6 * s, 3));
    }
}

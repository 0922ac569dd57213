/*
 * Paints a landscape of wax cells as a stack of sheets. Paint adds them from far to near: sky, two
 * sheets of distant comb, the hall with its jars, hanging wax, mist, ground and leaves.
 * PaintHeights continues the comb above Top in darker colours. Both build their walls with Cells,
 * which sets single hexagons from Cell around a middle one; the ground uses Cell directly. Within
 * a sheet, later shapes cover earlier ones, so the order of the calls is part of the picture.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>Inside the Honeycomb Moon: halls of wax, in which old summers shine.</summary>
internal sealed class Comb : Landscape
{
    public override (int Light, int Shade, int Rim) Light => (0xFFF0D0, 0xA07AA8, 0xFFD070);

    public override BoardLook Board => new(0xB8743E, 0xFFC44E);

    protected override void Paint()
    {
        Sky(0x2E2A5E, 0x7E5098, 0xF0A890, c =>
        {
            for (var i = 0; i < 60; i++)
                c.Fill(Shape.Circle(Any(-740, 740), Any(330, 600), Any(.7f, 2f)), 0xFFF4D8, Any(.3f, .95f));
            c.Glow(-240, 130, 680, 300, 0xFFC860, .8f, 1.6f);
            // the isles, from very far
            c.Fill(Shape.Circle(430, 470, 62), 0x7AB8D8, .9f, 3).Fill(Shape.Circle(412, 484, 52), 0xB8E0E8, .5f, 12);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(410, 470), (446, 492), (440, 446)])
                c.Fill(Shape.Oval(x, y, 14, 5), 0x6AA86A, .9f, 2);
        });
        AddSheet(Depth.Isles, .8f, c =>
        {
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-520, 350, 52), (40, 420, 40), (560, 300, 46)])
                Cells(c, x, y, size, 0x9A6490, 0x6E4680, 0xE8A08A, 4);
            // Haze comes after the cells so that it lies over them. It is .30 here and .14 on the
            // nearer Landmark sheet, which makes the farther comb look paler.
            c.Haze(0xC8708A, .30f);
        }, 3);
        AddSheet(Depth.Landmark, 1f, c =>
        {
            c.Hill(120, 26, 130, 3, 0x84588C, 0xB07C9C);
            foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(-600, 62), (-180, 50), (250, 66), (640, 52)])
                Cells(c, x, 180, size, 0xA0709C, 0x744C88, 0xD890A0, 7);
            c.Haze(0xD8806A, .14f);
        }, 1.2f);
        AddSheet(Depth.Near, 1.3f, c =>
        {
            // Old wax: things in front of it are made of fresh wax.
            Cells(c, -560, 130, 74, 0x94608E, 0x643E78, 0xD08C9C, 7);
            Cells(c, 480, 120, 82, 0x94608E, 0x643E78, 0xD08C9C, 7);
            c.Hill(58, 18, 110, 0, 0x7A5088, 0xA0709C, true);
            // jars with old summers
            foreach (var (x, k, honey) in (ReadOnlySpan<(float, float, int)>)[(-290f, 1.6f, 0xFFB02E), (-226f, 1.2f, 0xFFD86A),
                (60f, 1.3f, 0xFF9A3A), (124f, 1.8f, 0xFFC84A),
                (190f, 1.2f, 0xFFE08A)])
            {
                c.Glow(x, 84, 70 * k, 70 * k, honey, .5f);
                // Everything on a jar grows with k from the base height 68. The glass reaches up
                // to 68 + 37k and the lid starts at 68 + 34.5k, so the lid overlaps the rim at
                // each size. The glow is painted before the jar, the shine and lid after it.
                c.Wool(Shape.Box(x, 68 + 14 * k, 38 * k, 46 * k, 11 * k), honey, 8, 7);
                c.Fill(Shape.Line(x - 11 * k, 68, x - 11 * k, 68 + 26 * k, 2.4f, 2.4f), 0xFFFFFF, .7f);
                c.Wool(Shape.Box(x, 68 + 40 * k, 42 * k, 11 * k, 4), 0xC84A5A, 4, 3);
            }
        });
        // A second sheet at the depth of the hall, hung from above. The longest drip ends near 610
        // - 96 - 14 = 500, just above the sheet's bottom of 480; longer wax needs a lower bottom.
        AddSheet(Depth.Near, 1.3f, c => Drips(c, 610, 0xF8BC54, 0xD88434), bottom: 480, hangs: true);
        Mist(0xB4ACF0, .6f, 480);
        AddSheet(Depth.Ground, 2f, c =>
        {
            c.Ground(0xFFD060, 0xE8963A, 0xB0643A, 0x6E3A44, [0xFFC24A, 0xE88A3A, 0xF8E0A0, 0xC85A4A]);
            for (var i = 0; i < 16; i++)
                Cell(c, -700 + i * 94 + Any(-14, 14), Any(-78, -52), Any(9, 15), 0xE8963A, 0xFFD878);
        }, top: 24);
        // Repeats the last earth colour and the four specks of the ground above, so that no seam
        // shows between them; change both together.
        Underground(0x6E3A44, [0xFFC24A, 0xE88A3A, 0xF8E0A0, 0xC85A4A]);
        Leaves(0x4A2448, 0x7A4048);
    }

    /// <summary>The hall goes on in the dark.</summary>
    protected override void PaintHeights(Canvas c, Vector4 sky)
    {
        // Heights here count from Top, not from the ground.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-620, 190, 62), (-160, 330, 74), (330, 180, 66), (660, 420, 70),
            (-420, 620, 70), (180, 700, 64)])
            Cells(c, x, Top + y, size, 0x44366E, 0x382E62, 0x5A4078, 7);
    }

    /// <summary>A piece of comb: one cell with some of its neighbours; every third one is lit.</summary>
    void Cells(Canvas c, float x, float y, float size, int wall, int deep, int light, int count)
    {
        Cell(c, x, y, size, wall, light);
        for (var i = 0; i < count - 1; i++)
        {
            // Neighbours stand 60 degrees apart, beginning at 30. A count of 4 therefore gives
            // upper right, above and upper left, and 7 closes the ring; a larger count would paint
            // over the first ones. Besides the middle cell, i = 1 (above) and i = 4 (below) are
            // lit.
            var angle = i * PI / 3 + PI / 6;
            Cell(c, x + Cos(angle) * size * 1.78f, y + Sin(angle) * size * 1.78f, size, wall, i % 3 == 1 ? light : deep);
        }
    }

    internal static void Cell(Canvas c, float x, float y, float size, int wall, int inside)
    {
        c.Wool(Hexagon(x, y, size), wall, size * .16f, size * .1f);
        // Painted second, at .68 of the size, so that the wall stays visible as a rim around it.
        c.Wool(Hexagon(x, y, size * .68f), inside, size * .12f);
    }

    static Shape Hexagon(float x, float y, float size) =>
        Shape.Polygon(size * .14f, [.. Enumerable.Range(0, 6).Select(i => new Vector2(x + Sin(i * PI / 3) * size, y + Cos(i * PI / 3) * size))]);

    /// <summary>Wax that hangs from above.</summary>
    void Drips(Canvas c, float top, int light, int dark)
    {
        for (var i = 0; i < 15; i++)
        {
            float x = -730 + i * 104 + Any(-26, 26), length = Any(30, 96), wide = Any(9, 17);
            c.Wool(Shape.Line(x, top + 20, x, top - length, wide * 1.3f, wide * .5f).Melt(Shape.Circle(x, top - length, wide * .8f), 6),
                i % 3 == 0 ? dark : light, 7, 5);
        }
    }
}

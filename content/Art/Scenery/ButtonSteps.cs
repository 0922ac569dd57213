/*
 * Paints a landscape of giant buttons from shapes and arithmetic. Paint goes from the sky through
 * the sheets to the threads in front of the camera, and hands each sheet to small painters.
 * Standing draws a button from the front, Lying one that lies flat, and Steps piles the flat ones
 * up. The glow in the sky, the largest button and the shafts of light share one centre, and Holes
 * gives button and shafts the same four places. Scatter comes from remainders of loop counters, so
 * things land in the same places at each painting.
 */
using Vantoria.Content.Art.Rooms;
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// The Button Quarry: terraces of buttons as large as houses, out of which smaller ones are cut. The sun stands behind the largest, and its light falls
/// through the four holes into the dust of chalk.
/// </summary>
internal sealed class ButtonSteps : Landscape
{
    const int Chalk = 0xFFF8E4, Hole = 0x5A5480;

    /// <summary>
    /// Centre of the largest button. Its radius, 214, is written both in Paint and in Shafts;
    /// change the two together, or the rays leave the holes.
    /// </summary>
    static readonly Vector2 great = new(-196, 330);

    public override (int Light, int Shade, int Rim) Light => (0xFFF8E6, 0x7E86B8, 0xFFFFFF);

    public override BoardLook Board => new(0xA87E5E, 0xF0B458);

    protected override void Paint()
    {
        Sky(0x5E9CB4, 0xBFDCD6, 0xFFF2CE, c =>
        {
            // Reaches far beyond the button's radius of 214, so light shows around it as well as
            // through the holes.
            c.Glow(great.X, great.Y, 620, 460, 0xFFF6D0, .5f, 1.5f);
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-610, 500, 1.5f), (190, 540, 1.7f), (560, 430, 1.3f)])
                c.Cloud(x, y, size, 0xFFFFFF, 0xD8E8E4, .5f);
        });
        AddSheet(Depth.Isles, .8f, c =>
        {
            foreach (var (x, wide, count, color) in (ReadOnlySpan<(float, float, int, int)>)[(-660, 190, 7, 0xC8B0CC), (470, 230, 8, 0xB8C8CC), (700, 160, 6, 0xD8B8B0)])
                Steps(c, x, -10, wide, count, 30, [color, color.Times(1.06f)], .80f);
            // Haze comes last in a sheet to cover all that was painted before it. It is .42 here,
            // .16 on the landmark and absent from the near sheet, which sets them apart in depth.
            c.Haze(0xE8E8DC, .42f);
        }, 2.2f);
        AddSheet(Depth.Landmark, 1f, c =>
        {
            Standing(c, great.X, great.Y, 214, 0xD8A4B4);
            // Seen from the side: the quarry's own wall.
            Steps(c, 610, -20, 260, 8, 44, [0xE8907A, 0xF0C878, 0x8ABCB4, 0xC89CC0], .86f);
            Steps(c, -640, -20, 220, 6, 42, [0x8ABCB4, 0xE8B0A0, 0xF0D08A], .84f);
            Crane(c, 470, 300);
            c.Haze(0xF4E8D8, .16f);
        }, .8f);
        AddSheet(Depth.Near, 1.3f, c =>
        {
            Steps(c, -560, -30, 250, 4, 40, [0xD87A74, 0xF0C46A, 0x6EB0A8], .80f);
            Steps(c, 30, -34, 190, 2, 38, [0xB48ABC, 0xE8A070], .78f);
            Steps(c, 560, -30, 270, 4, 42, [0x6EB0A8, 0xD87A74, 0xF0C46A], .78f);
            // Carts follow the steps, so that they stand in front of them.
            Cart(c, -538, 100, 1.05f, 0xC8784A, [0xE8607A, 0xF4E4C0, 0x5AA8A8]);
            Cart(c, 544, 108, 1.1f, 0x7A8AA8, [0xF2B84A, 0xE88A6A, 0xF4E4C0]);
            Cart(c, 40, 36, .9f, 0xC8784A, [0x8AD0C0, 0xF2B84A, 0xE8607A]);
        });
        Mist(0xC8D0DC, .42f, 330, Shafts);
        AddSheet(Depth.Ground, 2f, Strata, top: 24);
        Underground(0x6A5E86, [0xE8B878, 0xC87A7A, 0x8AB8B0, 0xD8C8A8]);
        Strings();
    }

    /// <summary>Light that has come through the four holes, and the dust in it.</summary>
    static void Shafts(Canvas c)
    {
        foreach (var hole in Holes(great.X, great.Y, 214))
        {
            // The offset across is nearly at right angles to the ray. The ray grows from .7 to 2.4
            // of it on either side, about 3.4 times as wide at its end.
            Vector2 end = hole + new Vector2(520, -420), across = new(30, 34);
            // Light fades between 40 and 640 units from the hole, just short of the ray's length
            // of about 668, so no end is seen. The term with d softens the sides over 16 units.
            c.Fill(Shape.Polygon(0, hole - across * .7f, hole + across * .7f, end + across * 2.4f, end - across * 2.4f),
                (p, d) => Canvas.Rgb(Chalk, .30f * Canvas.Smooth(640, 40, (p - hole).Length()) * Canvas.Smooth(0, -16, d)), add: true);
            c.Glow(hole.X, hole.Y, 74, 74, 0xFFFCEC, .8f, 1.6f);
        }
        for (var i = 0; i < 46; i++)
        {
            // The remainder is taken before the sum: for i = 10, x is -196 + 970 % 560 = 214 and y
            // is 390 - 610 % 420 = 200. The dust thus stays within 560 by 420 units, where the
            // rays fall.
            float x = great.X + i * 97 % 560, y = great.Y + 60 - i * 61 % 420;
            c.Fill(Shape.Circle(x, y, 1.1f + i % 4 * .5f), 0xFFFFFF, .55f, 1.4f);
        }
    }

    /// <summary>
    /// For the largest button the offset is .22 * 214, about 47, so the upper left hole is at
    /// (-243, 377).
    /// </summary>
    static Vector2[] Holes(float x, float y, float r) =>
        [new(x - r * .22f, y + r * .22f), new(x + r * .22f, y + r * .22f), new(x - r * .22f, y - r * .22f), new(x + r * .22f, y - r * .22f)];

    /// <summary>A button on its edge, seen from the front.</summary>
    static void Standing(Canvas c, float x, float y, float r, int color)
    {
        var holes = Holes(x, y, r).Select(hole => Shape.Circle(hole.X, hole.Y, r * .115f)).Aggregate((a, b) => a | b);
        Vector4 tone = Canvas.Rgb(color), deep = Canvas.Rgb(0x8A6A9C), bright = Canvas.Rgb(0xFFF8EC);
        // The holes are cut out of the shape rather than painted, so what lies behind shows
        // through them.
        var whole = Shape.Circle(x, y, r) - holes;
        c.Shadow(whole, 10, -10, 18, .25f).Fill(whole, (p, edge) =>
        {
            // Measured in radii: far is 0 in the middle and 1 at the edge, whatever the size of
            // the button.
            var off = (p - new Vector2(x, y)) / r;
            var far = off.Length();
            // A rim as round as a sausage, and a hollow within it.
            float ring = (far - .86f) / .14f, slope = far < .001f ? 0 : Vector2.Dot(off / far, new(-.55f, .83f));
            // The slope is 1 towards the upper left and -1 towards the lower right; ring runs from
            // -1 at .72 to 1 at the edge. At the upper left the rim therefore goes from .13 inside
            // to .97 outside, which makes it look round. The hollow has the opposite sign, so its
            // lower right side is the bright one.
            var lit = far > .72f ? .55f + slope * ring * .42f : .50f - slope * Canvas.Smooth(.30f, .72f, far) * .36f;
            var speckle = Fibres.At(p.X * .5f, p.Y * .5f) * .03f;
            var shown = Maths.Lerp(deep, tone, Math.Clamp(lit * 1.5f, 0, 1));
            shown = Maths.Lerp(shown, bright, Canvas.Smooth(.62f, 1, lit) * .8f + .5f * Canvas.Smooth(-5, 0, edge));
            // The speckle scales alpha along with the colour, so alpha is set back to 1.
            return (shown * (1 + speckle)) with { W = 1 };
        });
    }

    /// <summary>Buttons on top of each other, each a little smaller than the one below it.</summary>
    static void Steps(Canvas c, float x, float low, float wide, int count, float thick, int[] colors, float shrinks)
    {
        // From the bottom up, so that each button covers the back of the one below.
        for (var i = 0; i < count; i++)
        {
            // The remainders 0, 2, 4, 1, 3 give shifts of -2, 0, 2, -1 and 1 times 3.5 percent of
            // the current size, so the pile looks uneven but does not drift away.
            var shift = (i * 37 % 5 - 2) * wide * .035f;
            Lying(c, x + shift, low + (i + 1) * thick, wide, thick, colors[i % colors.Length]);
            // Every second button shrinks less: with .86, 260 becomes 224 and then 210. Keep
            // shrinks below .92, or those steps no longer get smaller.
            wide *= shrinks + i % 2 * .08f;
        }
    }

    /// <summary>A button that lies flat, seen a little from above.</summary>
    /// <param name="y">Of its upper side.</param>
    static void Lying(Canvas c, float x, float y, float wide, float thick, int color)
    {
        // Half the height of the oval; wide is half the width, as the box of wide * 2 shows.
        var flat = wide * .13f;
        var (top, whole) = (Shape.Oval(x, y, wide, flat), Shape.Box(x, y - thick / 2, wide * 2, thick) | Shape.Oval(x, y - thick, wide, flat) | Shape.Oval(x, y, wide, flat));
        Vector4 tone = Canvas.Rgb(color), deep = Maths.Lerp(tone, Canvas.Rgb(0x5E5488), .62f), bright = Canvas.Rgb(Chalk);
        c.Shadow(whole, 6, -8, 12, .3f).Fill(whole, (p, _) =>
        {
            var across = (p.X - x) / wide;
            // A soft streak left of the middle, brightest at -.52 of the half width.
            var shine = Exp(-Pow((across + .52f) / .16f, 2)) * .5f;
            // What was cut away has left lines in it.
            var cut = Abs(Maths.Repeat((p.Y - y) / thick * 2.5f + across * across * .8f, 1) - .5f) < .07f ? .9f : 1;
            var shown = Maths.Lerp(tone, deep, Canvas.Smooth(-.5f, 1, across)) * cut * (1 + Fibres.At(p.X * .4f, p.Y * .6f) * .04f);
            return Maths.Lerp(shown, bright, shine) with { W = 1 };
        });
        // Chalk lies on everything that looks up.
        c.Fill(top, (p, edge) =>
        {
            // The chalk is thicker on the left, towards the light: from .46 at the right end to
            // .68 at the left.
            var shown = Maths.Lerp(tone, bright, .46f + .22f * Canvas.Smooth(wide, -wide, p.X - x) + Fibres.At(p.X * .3f, p.Y * .9f) * .03f);
            return Maths.Lerp(shown, Canvas.Rgb(0xFFFFFF), .6f * Canvas.Smooth(-3, 0, edge)) with { W = 1 };
        });
        c.Fill(Shape.Oval(x, y - flat * .05f, wide * .72f, flat * .68f).Outline(1.6f), color.Towards(0x5E5488, .62f), .5f);
        // Places go by wide sideways but by flat upwards, so the holes are foreshortened like the
        // face.
        foreach (var (dx, dy) in (ReadOnlySpan<(float, float)>)[(-1, 1), (1, 1), (-1, -1), (1, -1)])
            c.Fill(Shape.Oval(x + dx * wide * .19f, y + dy * flat * .24f, wide * .085f, flat * .14f), Hole, .85f, 1);
    }

    /// <summary>It takes the finished ones away.</summary>
    static void Cart(Canvas c, float x, float y, float s, int wood, int[] load)
    {
        // A heap: the middle piece is at 55 * s, the outer ones at 40 * s. The wood is painted
        // afterwards and hides their lower parts.
        for (var i = 0; i < 7; i++)
            c.Wool(Shape.Oval(x + (i - 3) * 9 * s, y + (40 + (3 - Abs(i - 3)) * 5) * s, 12 * s, 8 * s, i * 47 % 50 - 25), load[i % load.Length], 4 * s, 3 * s);
        c.Wood(Shape.Polygon(3 * s, new(x - 40 * s, y + 42 * s), new(x + 40 * s, y + 42 * s), new(x + 30 * s, y + 12 * s), new(x - 30 * s, y + 12 * s)), wood, 5 * s, 6 * s);
        foreach (var dx in (ReadOnlySpan<float>)[-20, 20])
            c.Wool(Shape.Circle(x + dx * s, y + 9 * s, 10 * s), 0x5A5478, 4 * s, 3 * s).Fill(Shape.Circle(x + dx * s, y + 9 * s, 3 * s), 0xF4E8D0);
    }

    /// <summary>From its hook hangs a button that somebody ordered.</summary>
    static void Crane(Canvas c, float x, float y)
    {
        c.Wood(Shape.Line(x + 90, y + 24, x + 66, y + 226, 7, 5), 0xA88868, 4, 5, 90).Wood(Shape.Line(x + 104, y + 226, x - 92, y + 258, 6, 4), 0xA88868, 4, 5)
            .Wood(Shape.Line(x + 78, y + 130, x - 10, y + 240, 3.4f, 3.4f), 0x8A6E5A, 3, 3)
            .Fill(Shape.Line(x - 84, y + 256, x - 84, y + 150, 1.7f, 1.7f), 0x6A5A78);
        // Its top is at y + 152 and the rope ends at y + 150, so they touch. Move both together.
        Standing(c, x - 84, y + 118, 34, 0xF0B85A);
    }

    /// <summary>The ground is a pile of buttons, cut through.</summary>
    static void Strata(Canvas c)
    {
        c.Fill(Shape.Box(0, -70, Width + 60, 140), 0x6A5E86);
        ReadOnlySpan<int> colors = [0xD0887C, 0x7CACA8, 0xE0B878, 0xAE8CB4, 0xE4CFAC];
        // Lowest row first; higher rows are painted over it. They are 24 apart and 23 high, which
        // leaves a thin seam of the dark base.
        for (var row = 4; row >= 0; row--)
        {
            // Rows start 0, 53, 16, 69 and 32 units further left, so that the joints do not line
            // up.
            float y = -18 - row * 24, x = -Width / 2 - 20 - row * 53 % 90;
            for (var i = 0; x < Width / 2 + 20; i++)
            {
                var wide = 62 + (i * 29 + row * 41) % 58;
                var color = colors[(i * 2 + row * 3) % colors.Length];
                // The 2f matters: wide is a whole number, and odd widths would lose half a unit.
                var slab = Shape.Box(x + wide / 2f, y, wide - 2, 23, 9);
                // Deeper rows are darker, from .12 in the top row to .64 in the lowest.
                c.Wool(slab, color.Towards(0x5A4E7C, .12f + row * .13f), 6, 2)
                    .Fill(Shape.Box(x + wide / 2f, y + 5, wide - 14, 2.4f, 1), 0xFFF4E0, .20f)
                    .Fill(Shape.Box(x + wide / 2f, y - 4, wide - 12, 2.4f, 1), 0x4A3E6A, .26f);
                x += wide;
            }
        }
        // Chalk on top, trodden flat, and a chip here and there.
        c.Shadow(Shape.Box(0, -5, Width + 40, 10), 0, -4, 5, .32f).Felt(Shape.Box(0, -4.5f, Width + 60, 11, 3), 0xFFF8E6, 0xD8CCD4, 4);
        for (var i = 0; i < 24; i++)
        {
            // Chips are 3 to 6 in size and centred just above 0, so they stick out of the flat
            // chalk.
            float x = -740 + i * 63 + i * 37 % 29, r = 3 + i * 5 % 4;
            c.Wool(Shape.Oval(x, 1.5f, r * 1.5f, r * .8f), i % 3 == 0 ? 0xF0D0B8 : 0xFFFAEE, 2, 1);
        }
        c.Fill(Shape.Box(0, -1.5f, Width + 60, 3), 0xFFFFFF, .8f, 1);
    }

    /// <summary>In front of the camera, out of focus: what is finished hangs there on threads.</summary>
    void Strings() => AddSheet(Depth.Leaves, .5f, c =>
    {
        ReadOnlySpan<int> colors = [0x7A5A8E, 0x9A5E74, 0x4E7A86];
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            for (var i = 0; i < 4; i++)
            {
                // From the side inwards x is 712, 660, 608, 556 and y is 512, 519, 562, 569: the
                // inner threads are shorter, which leaves the middle of the view open.
                float x = side * (712 - i * 52), y = 512 + i * 25 - i % 2 * 18;
                c.Fill(Shape.Line(x, 650, x, y, 2.4f, 2.4f), 0x5A4A74, .9f);
                // Both 25 and 19 leave 1 when divided by 3, so the two buttons on a thread have
                // the same colour.
                foreach (var (off, r) in (ReadOnlySpan<(float, float)>)[(0, 25), (50, 19)])
                    c.Fill(Shape.Circle(x, y + off, r - i * 2) - (Shape.Circle(x - 6, y + off, 3.6f) | Shape.Circle(x + 6, y + off, 3.6f)), colors[(i + (int)r) % 3], .97f);
            }
    }, 5, 400, 640, hangs: true);
}

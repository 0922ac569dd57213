/*
 * Paints the furniture of the rooms, piece by piece, onto the canvas of a RoomWall. A piece asks
 * wall.At for the position that fits the aspect, draws its shapes around that point on wall.Canvas
 * and returns the same wall, so that a RoomLook can chain its pieces. Painting order is the only
 * depth there is: what is drawn later covers what came before, both within a piece and along the
 * chain. Y grows upwards. Times and Towards derive shades from packed 0xRRGGBB colours, and the
 * colour table is shared by several pieces and only read.
 */
using Vantoria.Content.Art.Scenery;
using static System.MathF;

namespace Vantoria.Content.Art.Rooms;

/// <summary>Furniture of the rooms. The first position is for the wide aspect, the second for the upright one.</summary>
internal static class RoomThings
{
    const int Iron = 0x6A6078, Wood = 0xA86C3E;

    /// <summary>Felt for small things that come in several colours.</summary>
    static readonly int[] bright = [0xE8604A, 0x4A9AC8, 0x7AB04A, 0xF2B83A, 0xB07AC8, 0xE07A98];

    /// <summary>
    /// Scales each channel by itself, drops the fraction and caps it at 255, so that a bright
    /// channel can't spill into its neighbour. Wood.Times(1.1f) turns 0xA86C3E into 0xB87644: 168
    /// becomes 184, 108 becomes 118 and 62 becomes 68. There is no lower bound, so the factor must
    /// not be negative.
    /// </summary>
    public static int Times(this int color, float by) =>
        Math.Min(255, (int)((color >> 16 & 255) * by)) << 16 | Math.Min(255, (int)((color >> 8 & 255) * by)) << 8
            | Math.Min(255, (int)((color & 255) * by));

    /// <summary>
    /// Blends in a straight line: share 0 gives the colour itself, 1 gives the other. The share is
    /// not clamped and must stay within 0 to 1, or a channel could leave its eight bits. With .6
    /// towards 0xFFF4E0, a red of 74 becomes 182 (29.6 + 153, fraction dropped).
    /// </summary>
    public static int Towards(this int color, int other, float share)
    {
        return Part(16) | Part(8) | Part(0);

        // Puts the blended channel back at its own bit position, which is why the three parts can
        // simply be joined with an or.
        int Part(int bit) => (int)((color >> bit & 255) * (1 - share) + (other >> bit & 255) * share) << bit;
    }

    /// <summary>Round, with the isles drifting by.</summary>
    public static RoomWall Window(this RoomWall wall, float hx, float hy, float vx, float vy, float r = 62)
    {
        var at = wall.At(hx, hy, vx, vy);
        var c = wall.Canvas;
        // The view gets a canvas of its own around 0, 0, so its scenery keeps the same coordinates
        // wherever the window hangs. The sky boxes below are 164 wide and reach 82 from the
        // middle, just past the edge at 80, so no border stays bare.
        var view = new Canvas(-80, -80, 80, 80, 2);
        if (wall.IsNight)
        {
            view.Fade(Shape.Box(0, 0, 164, 164), 0x2E2260, 0x7A5CB0);
            foreach (var (x, y, s) in (ReadOnlySpan<(float, float, float)>)[(-34, 34, 4), (10, 50, 2.6f), (44, 12, 3), (-52, 2, 2.2f), (24, 28, 2)])
                view.Fill(Shape.Star(x, y, s, s * .4f, 5, .4f), 0xFFE9A8);
            // The second circle is shifted right and up and reaches beyond the rim of the first,
            // which leaves a crescent open to the upper right.
            view.Fill(Shape.Circle(32, 34, 15) - Shape.Circle(39, 39, 13), 0xFFF0C0).Isle(-8, -22, 66, 0x6A8A9A, 0x5A4A7A, 0x3E3060, house: true);
        }
        else
        {
            view.Fade(Shape.Box(0, 0, 164, 164), 0x7CCBEA, 0xE4F4DE);
            view.Cloud(34, 26, .28f, 0xFFFFFF, 0xD8ECF4, .9f);
            view.Cloud(-44, -34, .34f, 0xFFFFFF, 0xD8ECF4, .9f);
            view.Isle(-6, -10, 74, 0x8CCB5A, 0xC08A5A, 0x8A5A4A, house: true);
        }
        // The shadow comes first and is larger than the frame, shifted right and down, so only its
        // soft edge shows once the window lies on top.
        c.Fill(Shape.Circle(at.X + 3, at.Y - 7, r + 15), Canvas.Shade, .34f, 9);
        // The square's half side of r + 6 is larger than the clipping radius of r + 2, so the
        // round pane is filled up to its rim.
        c.Lay(view, at.X, at.Y, 2 * r + 12, 2 * r + 12, Shape.Circle(at.X, at.Y, r + 2));
        var bars = (Shape.Box(at.X, at.Y, 5, 2 * r) | Shape.Box(at.X, at.Y, 2 * r, 5)) & Shape.Circle(at.X, at.Y, r);
        c.Wood(bars, Wood, 2, 2).Wood(Shape.Circle(at.X, at.Y, r + 6).Outline(7), Wood.Times(1.1f), 5, 4, ink: 1.6f);
        // Eight nails, 45 degrees apart. The turn of .4 radians, about 23 degrees, puts them
        // roughly midway between the ends of the bars.
        for (var i = 0; i < 8; i++)
            c.Brass(Shape.Circle(at.X + (r + 6) * Cos(i * PI / 4 + .4f), at.Y + (r + 6) * Sin(i * PI / 4 + .4f), 2.6f));
        // Comes last so that the light also falls on bars and frame.
        c.Glow(at.X, at.Y, r * 1.9f, r * 1.9f, wall.IsNight ? 0x9A80FF : 0xFFF0C0, .20f, 1.6f);
        return wall;
    }

    public static RoomWall Hammock(this RoomWall wall, float hx, float hy, float vx, float vy, int cloth)
    {
        var at = wall.At(hx, hy, vx, vy);
        var c = wall.Canvas;
        const float half = 92;
        // Mirrors rope and ring to both sides. The inner rope ends, 66 from the middle, are where
        // the cloth begins.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            c.Fill(Shape.Line(at.X + side * half, at.Y + 34, at.X + side * (half - 26), at.Y, 2, 1.4f), 0x8A6A4A);
            c.Brass(Shape.Circle(at.X + side * half, at.Y + 36, 6), shadow: 3);
        }
        // Thirteen points with t from -1 to 1 form a parabola: at the ends the cloth is level with
        // the ropes, in the middle it hangs 26 lower.
        var cloths = Shape.Path(15, 15,
            [.. Enumerable.Range(0, 13).Select(i => i / 6f - 1).Select(t => new Vector2(at.X + t * (half - 26), at.Y - 26 * (1 - t * t)))]);
        // The pillow has to be painted before the cloth, which then hides its lower part and makes
        // it lie inside.
        c.Wool(Shape.Box(at.X - 34, at.Y + 4, 46, 22, 10, -16), 0xFFF4E0, 5, 3);
        c.Wool(cloths, cloth, 8, 9, along: p => p.X, inset: 6);
        return wall;
    }

    /// <summary>The bed of the shown companion.</summary>
    public static RoomWall NameBoards(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        for (var i = 0; i < 3; i++)
        {
            // The middle board hangs highest, the outer two 8 lower and tilted 3 degrees in
            // opposite directions. The cords start at y + 12, just under the upper edge of the
            // board, which is painted over their ends.
            var (x, y) = (at.X + (i - 1) * 62, at.Y - 8 * Abs(i - 1));
            wall.Canvas.Fill(Shape.Line(x - 16, y + 12, x, y + 30, 1, 1) | Shape.Line(x + 16, y + 12, x, y + 30, 1, 1), 0x6A4A3A)
                .Wood(Shape.Box(x, y, 52, 26, 6, (i - 1) * -3), 0xC98A4E, 3, 5, ink: 1)
                .Wool(Shape.Circle(x, y, 7), bright[i], 2, 1);
        }
        return wall;
    }

    public static RoomWall Mirror(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        const float rx = 108, ry = 170;
        // A corner radius of half the width makes the top and bottom full half circles. The frame
        // is the same shape grown and painted from the outside in: 15 for wood, 5 for brass, then
        // the glass, so each layer shows only as a ring. The two streaks of light are cut with the
        // glass to keep them off the frame.
        var glass = Shape.Box(at.X, at.Y, 2 * rx, 2 * ry, rx);
        wall.Canvas.Fill(glass.Grown(16).Moved(5, -9), Canvas.Shade, .34f, 12)
            .Wood(glass.Grown(15), 0xB8743E, 6, 0, 90, 1.8f).Brass(glass.Grown(5), 0xF2C860)
            .Fade(glass, 0xD8F2F4, 0x9CC8D4)
            .Fill((Shape.Polygon(0, new(at.X - 130, at.Y + 10), new(at.X - 70, at.Y + 10), new(at.X + 70, at.Y + 180),
                new(at.X + 10, at.Y + 180)) & glass), 0xFFFFFF, .34f, 2)
            .Fill((Shape.Polygon(0, new(at.X - 60, at.Y - 90), new(at.X - 40, at.Y - 90), new(at.X + 110, at.Y + 90),
                new(at.X + 90, at.Y + 90)) & glass), 0xFFFFFF, .26f, 2)
            .Bell(at.X, at.Y + ry + 18, 17);
        return wall;
    }

    public static RoomWall HatBoxes(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        // The foot of the next box. A lid ends 3.5 above its box, and each step adds the height
        // plus 4, so the boxes stack without overlapping. After 58, 46 and 38 it stands 154 above
        // the start, where the bow goes.
        var y = at.Y;
        foreach (var (w, h, color, dx) in (ReadOnlySpan<(float, float, int, float)>)[(104, 58, 0xD86A7A, 0), (86, 46, 0x5AA8B8, -5),
            (64, 38, 0xF0D8A0, 5)])
        {
            wall.Canvas.Wool(Shape.Box(at.X + dx, y + h / 2, w, h, 6), color, 6, 6, along: p => p.X, inset: 7)
                .Wool(Shape.Box(at.X + dx, y + h - 5, w + 10, 17, 6), color.Times(.84f), 4, 4)
                .Wool(Shape.Box(at.X + dx, y + h / 2, 11, h, 2), 0xFFF4E0, 2);
            y += h + 4;
        }
        wall.Canvas.Wool(Shape.Oval(at.X - 6, y + 4, 11, 7, 24) | Shape.Oval(at.X + 16, y + 4, 11, 7, -24), 0xFFF4E0, 3, 2);
        return wall;
    }

    /// <summary>Clothes on hooks along a rail.</summary>
    public static RoomWall Coats(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        var c = wall.Canvas;
        c.Wood(Shape.Box(at.X, at.Y + 8, 190, 13, 4), 0xB8743E, 4, 6, ink: 1);
        int[] colors = [0x4A86B8, 0xE8604A, 0x7AA850];
        for (var i = 0; i < 3; i++)
        {
            var (x, y) = (at.X + (i - 1) * 60, at.Y);
            c.Brass(Shape.Circle(x, y + 6, 5), ink: 1);
            // One outline for body and both sleeves, symmetrical about x; a change on one side
            // needs its mirror image on the other.
            c.Wool(Shape.Polygon(5, new(x - 9, y - 8), new(x + 9, y - 8), new(x + 21, y - 26), new(x + 15, y - 34), new(x + 12, y - 32),
                new(x + 19, y - 84), new(x - 19, y - 84),
                new(x - 12, y - 32), new(x - 15, y - 34), new(x - 21, y - 26)), colors[i], 6, 7);
            // The hem takes the coat's own colour, lightened, and is centred on the lower edge to
            // cover it.
            c.Wool(Shape.Box(x, y - 84, 42, 9, 4), colors[i].Towards(0xFFF4E0, .6f), 2);
        }
        return wall;
    }

    /// <summary>Bricks around a glowing slot.</summary>
    public static RoomWall Hearth(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        var c = wall.Canvas;
        // The points at 1200 carry the chimney far above the shoulders at 262, so that it runs on
        // upwards instead of ending in a visible top.
        var body = Shape.Polygon(12, new(at.X - 122, at.Y), new(at.X + 122, at.Y), new(at.X + 112, at.Y + 200), new(at.X + 56, at.Y + 262),
            new(at.X + 50, at.Y + 1200),
            new(at.X - 50, at.Y + 1200), new(at.X - 56, at.Y + 262), new(at.X - 112, at.Y + 200));
        c.Felt(body, 0xA87868, 0x8A5A56, 9, 14);
        for (var row = 0; row < 11; row++)
            for (var i = -3; i <= 3; i++)
            {
                // Odd rows move by 20, half the pitch of 40, so that the joints are staggered.
                var brick = Shape.Box(at.X + i * 40 + (row % 2 == 0 ? 0 : 20), at.Y + 14 + row * 23, 37, 20, 4);
                // At is negative inside a shape. A brick is 18.5 from middle to end, so asking for
                // more than 20 keeps it from sticking out at the sides. The shade runs through .9,
                // .95, 1 and 1.05; the 30 keeps the sum positive for i down to -3, as a negative
                // remainder would darken the brick further.
                if (body.At(brick.Middle) < -20)
                    c.Wool(brick, 0xC48A70.Times(.9f + .05f * ((row * 5 + i * 3 + 30) % 4)), 3, 2);
            }
        var slot = Shape.Box(at.X, at.Y + 92, 150, 124, 52);
        c.Wool(slot.Grown(13), 0x7A5058, 6, 4).Fade(slot, 0x5A1E22, 0xFF8A2E);
        // The flames reach below the slot and are cut with it, which gives them a flat base. The
        // remainders vary height and colour without chance, so each painting comes out the same.
        for (var i = 0; i < 7; i++)
            c.Fill(Shape.Oval(at.X - 54 + i * 18, at.Y + 44 + i % 3 * 8, 15, 24 + i % 2 * 14) & slot, i % 2 == 0 ? 0xFFC23E : 0xFF7A2A, .85f, 4);
        c.Glow(at.X, at.Y + 74, 260, 210, 0xFF8A3A, .5f, 1.7f);
        return wall;
    }

    public static RoomWall Bellows(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        // Melting the disc into a line that narrows downwards gives the pear shape. The grown copy
        // beneath it shows as a leather rim, and the handle is painted first so that its lower end
        // vanishes under the board.
        var leaf = Shape.Circle(at.X, at.Y, 38).Melt(Shape.Line(at.X, at.Y, at.X - 6, at.Y - 64, 26, 6), 14);
        wall.Canvas.Wood(Shape.Line(at.X + 2, at.Y + 30, at.X + 6, at.Y + 72, 8, 6), Wood, 3, 5)
            .Wool(leaf.Grown(5), 0x7A3A34, 6, 9).Wood(leaf, 0xB8743E, 5, 0, 84).Brass(Shape.Box(at.X - 7, at.Y - 72, 11, 22, 3), 0xD8A04A)
            .Wool(Shape.Circle(at.X, at.Y, 11), 0xE8B04A, 3, 2);
        return wall;
    }

    public static RoomWall Tongs(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        var c = wall.Canvas;
        c.Wood(Shape.Box(at.X, at.Y + 36, 136, 13, 4), 0x8A5A3E, 4, 6);
        // Two lines that swap sides between top and bottom cross like an opened pair of tongs. The
        // tools all start at y + 34, within the thickness of the rail.
        c.Wool(Shape.Line(at.X - 48, at.Y + 34, at.X - 34, at.Y - 42, 4, 3) | Shape.Line(at.X - 34, at.Y + 34, at.X - 48, at.Y - 42, 4, 3), Iron,
            3, 6);
        c.Wood(Shape.Line(at.X, at.Y + 34, at.X, at.Y - 26, 4, 4), Wood, 2, 5).Wool(Shape.Box(at.X, at.Y - 34, 42, 22, 5), Iron, 4, 5);
        c.Wool(Shape.Line(at.X + 44, at.Y + 34, at.X + 44, at.Y - 30, 3, 3) | Shape.Line(at.X + 44, at.Y - 30, at.X + 56, at.Y - 40, 3, 3), Iron,
            3, 6);
        return wall;
    }

    /// <summary>Bunches hung up to dry.</summary>
    public static RoomWall Herbs(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        wall.Canvas.Fill(Shape.Path(1.6f, 1.6f, new(at.X - 180, at.Y + 14), new(at.X - 60, at.Y), new(at.X + 60, at.Y),
            new(at.X + 180, at.Y + 14)), 0x8A6A4A);
        for (var i = 0; i < 6; i++)
        {
            // Follows the sag of the string: the outer bunches sit 4 above the given height, the
            // middle two 4 below.
            var (x, y) = (at.X - 140 + i * 56, at.Y + 4 * Abs(i - 2.5f) - 6);
            for (var leaf = -2; leaf <= 2; leaf++)
                wall.Canvas.Wool(Shape.Oval(x + leaf * 7, y - 26 - 5 * (2 - Abs(leaf)), 7, 19, leaf * 10),
                    (i % 3) switch { 0 => 0x7AA84A, 1 => 0xB08AC8, _ => 0xC8583E }, 3, 3);
            // Painted after the leaves, to tie their upper ends together.
            wall.Canvas.Wool(Shape.Box(x, y - 8, 13, 8, 3), 0xFFF0D2, 2);
        }
        return wall;
    }

    /// <summary>On a shelf.</summary>
    public static RoomWall Kettles(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        var c = wall.Canvas;
        // The board's upper edge is at at.Y, give or take half a unit, so that height is what the
        // kettles stand on.
        c.Wood(Shape.Box(at.X, at.Y - 6, 160, 13, 4), 0xB8743E, 4, 9, ink: 1);
        for (var i = 0; i < 2; i++)
        {
            // Each height is multiplied by s and counted from the shelf, so the smaller kettle
            // stands on it too. The body covers the lower half of the ring, leaving a handle.
            float x = at.X - 36 + i * 76, s = i == 0 ? 1 : .76f;
            c.Brass(Shape.Circle(x, at.Y + 52 * s, 22 * s).Outline(3), 0xB8643A)
                .Brass(Shape.Box(x, at.Y + 26 * s, 66 * s, 52 * s, 22 * s), 0xE08A52, 5, 1)
                .Brass(Shape.Box(x, at.Y + 52 * s, 42 * s, 7 * s, 3), 0xC8703E).Brass(Shape.Circle(x, at.Y + 59 * s, 5 * s), 0xF2C860);
        }
        return wall;
    }

    public static RoomWall Baskets(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        var c = wall.Canvas;
        c.Wood(Shape.Box(at.X, at.Y - 6, 150, 13, 4), 0xB8743E, 4, 9, ink: 1);
        // The cushion goes before the basket, whose front then hides its lower half.
        c.Wool(Shape.Oval(at.X, at.Y + 50, 52, 17), 0xFFF4E0, 7, 3);
        var basket = Shape.Polygon(8, new(at.X - 54, at.Y + 44), new(at.X + 54, at.Y + 44), new(at.X + 40, at.Y + 9), new(at.X - 40, at.Y + 9));
        c.Wool(basket, 0xD89A4E, 6, 7);
        for (var row = 0; row < 4; row++)
            for (var i = -5; i <= 5; i++)
            {
                // The grid is wider than the basket, which narrows from 54 to 40 on each side; the
                // test below drops reeds whose middle falls outside.
                var reed = Shape.Box(at.X + i * 11 + row % 2 * 5, at.Y + 10 + row * 10, 9, 6, 3);
                if (basket.At(reed.Middle) < -1)
                    c.Fill(reed, 0xF0BC70, .8f);
            }
        return wall;
    }

    /// <summary>Seven on ropes along the wall, the far ones smaller.</summary>
    public static RoomWall Bells(this RoomWall wall, float hy, float vy)
    {
        var c = wall.Canvas;
        for (var i = 0; i < 7; i++)
        {
            // Spreads the bells over the width of either aspect, 176 or 62 apart, and repeats
            // three heights, 46 from one to the next. Size alternates between 20 and 27.
            var at = wall.At(60 + i * 176, hy - i % 3 * 46, 204 + i * 62, vy - i % 3 * 46);
            var size = 20 + i % 2 * 7;
            c.Fill(Shape.Line(at.X, at.Y + size, at.X, at.Y + 1000, 1.8f, 1.8f), 0xC8A88A, .8f).Bell(at.X, at.Y, size);
        }
        return wall;
    }

    /// <summary>Strings of buttons from one end to the other.</summary>
    public static RoomWall Buttons(this RoomWall wall, float hy, float vy)
    {
        int[] colors = [0xE8604A, 0xF2B83A, 0x5AA8C8, 0xFFF0D2, 0xB07AC8];
        var c = wall.Canvas;
        // Begins left of the edge and goes on until the width is passed, so the garland has no
        // visible end in either aspect. Each string starts where the last one stopped.
        for (var x = -40f; x < c.Width; x += 230)
        {
            var (from, count) = (wall.At(x, hy, x, vy), 11);
            // Zero sag at t = 0 and 1, and the deepest point of 37.5 at the middle (150 * .25).
            Vector2 On(float t) => from + new Vector2(230 * t, -150 * t * (1 - t));
            c.Fill(Shape.Path(1.2f, 1.2f, [.. Enumerable.Range(0, 12).Select(i => On(i / 11f))]), 0x5A3A3A);
            for (var i = 0; i < count; i++)
            {
                // The half step keeps buttons off the joints between strings. They are about 21
                // apart, enough for a radius of 10.5 next to one of 8.
                var at = On((i + .5f) / count);
                c.Wool(Shape.Circle(at.X, at.Y, i % 3 == 0 ? 10.5f : 8), colors[i % 5], 3, 3);
                foreach (var (dx, dy) in (ReadOnlySpan<(float, float)>)[(-2, -2), (2, -2), (-2, 2), (2, 2)])
                    c.Fill(Shape.Circle(at.X + dx, at.Y + dy, 1), 0x4A2F3A, .7f);
            }
        }
        return wall;
    }

    public static RoomWall FeltTable(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        wall.Canvas.Wood(Shape.Box(at.X, at.Y + 22, 20, 58, 5), Wood, 4, 7).Wood(Shape.Oval(at.X, at.Y + 54, 92, 23), 0xA86C3E, 5, 8, ink: 1.2f)
            .Wool(Shape.Oval(at.X, at.Y + 58, 82, 17), 0x2F7A5A, 6, 0, along: p => p.X, inset: 4)
            .Wool(Shape.Box(at.X - 26, at.Y + 62, 26, 15, 3, 14), 0xFFF4E0, 2, 2)
                .Wool(Shape.Box(at.X - 8, at.Y + 60, 26, 15, 3, -8), 0xE8604A, 2, 2);
        // Painted from the bottom up, so each coin covers part of the one below.
        for (var i = 0; i < 4; i++)
            wall.Canvas.Brass(Shape.Oval(at.X + 34, at.Y + 60 + i * 5, 13, 5), shadow: 1, ink: .8f);
        return wall;
    }

    public static RoomWall Pigeonholes(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        var c = wall.Canvas;
        c.Wood(Shape.Box(at.X, at.Y, 262, 206, 8), 0xB8743E, 5, 12, ink: 1.4f);
        int[] wax = [0xE8604A, 0x4A9AC8, 0xF2B83A];
        for (var i = 0; i < 12; i++)
        {
            // Four columns and three rows, filled from the top left; i / 4 is a whole-number
            // division.
            var (x, y) = (at.X - 93 + i % 4 * 62, at.Y + 62 - i / 4 * 62);
            c.Fill(Shape.Box(x, y, 54, 54, 5), 0x5A3640);
            // Leaves holes 3 and 8 empty, at the top right and bottom left. Shift, tilt and wax
            // share i % 3, so they repeat together.
            if (i % 5 != 3)
                c.Wool(Shape.Box(x + i % 3 * 3 - 3, y - 6, 42, 32, 3, i % 3 * 5 - 5), i % 4 == 1 ? 0xFFE2B0 : 0xFFF6E6, 3, 3)
                    .Wool(Shape.Circle(x, y - 6, 5), wax[i % 3], 2);
        }
        return wall;
    }

    public static RoomWall Scale(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        // The beam's tilt of 6 degrees lifts its right end by about 5 and lowers the left as much.
        // Cords (77 and 67) and pans (44 and 34) are set to match by hand, so a new tilt means
        // moving them too.
        wall.Canvas.Wood(Shape.Box(at.X, at.Y - 6, 150, 13, 4), 0xB8743E, 4, 9, ink: 1).Brass(Shape.Box(at.X, at.Y + 5, 54, 10, 4), shadow: 3)
            .Brass(Shape.Box(at.X, at.Y + 40, 6, 66, 3)).Brass(Shape.Box(at.X, at.Y + 72, 104, 5, 2, 6)).Brass(Shape.Circle(at.X, at.Y + 75, 7))
            .Brass(Shape.Oval(at.X - 50, at.Y + 34, 24, 7), shadow: 2).Brass(Shape.Oval(at.X + 50, at.Y + 44, 24, 7), shadow: 2)
            .Fill(Shape.Line(at.X - 50, at.Y + 67, at.X - 70, at.Y + 36, .8f, .8f)
                | Shape.Line(at.X - 50, at.Y + 67, at.X - 30, at.Y + 36, .8f, .8f)
                | Shape.Line(at.X + 50, at.Y + 77, at.X + 70, at.Y + 46, .8f, .8f)
                    | Shape.Line(at.X + 50, at.Y + 77, at.X + 30, at.Y + 46, .8f, .8f), 0x8A5A2E);
        return wall;
    }

    /// <summary>Embroidered flags on a rail.</summary>
    public static RoomWall Samplers(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        var c = wall.Canvas;
        int[] colors = [0xF6E6C8, 0x9AC8B8, 0xF2C0B0, 0xF0D890];
        c.Wood(Shape.Box(at.X, at.Y + 66, 330, 11, 4), 0xB8743E, 4, 7);
        for (var i = 0; i < 4; i++)
        {
            var x = at.X - 120 + i * 80;
            c.Wool(Shape.Polygon(3, new(x - 31, at.Y + 60), new(x + 31, at.Y + 60), new(x + 31, at.Y - 36), new(x, at.Y - 58),
                new(x - 31, at.Y - 36)), colors[i], 5, 8,
                along: p => p.Y + p.X, inset: 7);
            // One sign per flag, with the last arm taking the diamond. The sign's colour has the
            // same index in the shared table.
            var sign = (i % 4) switch
            {
                0 => Shape.Star(x, at.Y + 8, 19, 9, 5, 2), 1 => Shape.Circle(x, at.Y + 8, 15).Outline(4), 2 => Canvas.BellShape(x, at.Y + 8, 17),
                _ => Shape.Polygon(3, new(x, at.Y + 26), new(x + 15, at.Y + 6), new(x, at.Y - 14), new(x - 15, at.Y + 6)),
            };
            c.Wool(sign, bright[i], 3, 1);
        }
        return wall;
    }

    public static RoomWall GreatBook(this RoomWall wall, float hx, float hy, float vx, float vy)
    {
        var at = wall.At(hx, hy, vx, vy);
        var c = wall.Canvas;
        c.Wool(Shape.Box(at.X, at.Y, 330, 250, 14), 0x9A5A4A, 8, 16, 1.6f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Pages of 148 centred 78 from the middle leave a gap of 8, where the cover shows as
            // the spine.
            c.Wool(Shape.Box(at.X + side * 78, at.Y + 4, 148, 226, 10), 0xFFF4DE, 8, 4);
            for (var i = 0; i < 6; i++)
            {
                // Two columns and three rows, 70 apart. The discs use indices 0 to 5 of the shared
                // colours, so that table must keep at least six entries.
                var (x, y) = (at.X + side * 78 + (i % 2 == 0 ? -32 : 32), at.Y + 74 - i / 2 * 70);
                c.Wool(Shape.Box(x, y, 50, 54, 8), 0xEAD8B4, 4, 1, along: p => p.X + p.Y, inset: 5).Wool(Shape.Circle(x, y, 13), bright[i], 4, 2);
            }
        }
        return wall;
    }
}

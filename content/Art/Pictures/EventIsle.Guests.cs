/*
 * Maps the number of a guest's stage to its isle: a set of colours, the points for smoke, flags,
 * lights and glints, and the method that paints what stands there. The painters below share one
 * signature, the canvas and the outline of the land, and keep no state. They paint from back to
 * front, so the order of calls decides what hides what, and bushes come last. Y grows upwards, and
 * positions are plain numbers, so things that touch have to be moved together.
 */
using Vantoria.Content.Art.Scenery;
using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

// Isles of each month's guests.
internal static partial class EventIsle
{
    /// <summary>
    /// The indexer form lets a repeated number silently replace the earlier entry. Points here
    /// repeat places from the painters by hand: the oven's smoke at (82, 172) rises just above its
    /// chimney, which ends at 165, and the attic's light lies on its round window. Whoever moves
    /// the painted thing has to move its point as well.
    /// </summary>
    static readonly Dictionary<int, MapIsle> guests = new()
    {
        [10041] = Isle(Green, new((-176, 80, 20), Smoke: [], Flags: [(216, 20)], Lights: [(-40, 100), (40, 92), (120, 100)]), Market),
        [10042] = Isle(Green, new((176, 80, 20), Smoke: [], Flags: [(-226, 16)]), Plots),
        [10043] = Isle(Warm, new((-176, 80, 20), Smoke: [(82, 172)], Flags: [], Lights: [(30, 56)]), Oven),
        [10044] = Isle(Green, new((-178, 70, 20), Smoke: [], Flags: [(206, 20)], Glints: [(-66, 118), (34, 166)]), Towers),
        [10045] = Isle(Green, new((-176, 70, 20), Smoke: [(66, 196)], Flags: [], Glints: [(0, 150)]), Barometer),
        [10046] = Isle(Warm, new((-178, 80, 20), Smoke: [], Flags: [(206, 20)]), PostBag),
        [10061] = Isle((0xFFFFFF, 0xEAF5FC, 0xB4D2E6, 0x8AA4BC),
            new((-178, 74, 20), Smoke: [(96, 176)], Flags: [(206, 20)], Glints: [(-90, 52), (-20, 36)]), IceHole),
        [10062] = Isle(Dusk, new((176, 76, 20), Smoke: [], Flags: [], Lights: [(-20, 132)]), AtticRoof),
        [10047] = Isle(Green, new((176, 80, 20), Smoke: [], Flags: [(-226, 16)]), Line),
        [91001] = Isle(Warm, new((-182, 70, 20), Smoke: [(64, 172)], Flags: [], Lights: [(-16, 46), (12, 116), (-4, 180)]), Inn),
        [10052] = Isle(Green, new((176, 80, 20), Smoke: [], Flags: [(-226, 16)]), OldBox),
        [10053] = Isle(Green, new((-182, 70, 20), Smoke: [], Flags: [(210, 18)]), House),
        [10054] = Isle(Green, new((-182, 70, 20), Smoke: [], Flags: [], Lights: [(-30, 190)], Glints: [(124, 150)]), Light),
    };

    /// <summary>Stalls that hang on a rope between two poles.</summary>
    static void Market(Canvas c, Shape land)
    {
        // One colour for each stall's roof; the goods pick from the same three.
        int[] roofs = [0xE8607E, 0xA87EE0, 0xF2A23A];
        foreach (var x in (ReadOnlySpan<float>)[-104, 184])
            c.Wood(Shape.Line(x, 16, x, 168, 6, 5), 0x9A6238, 2, 4, degrees: 90);
        // The rope hangs from y 164 at the poles to 138 at x 40, halfway between them.
        c.Fill(Shape.Path(3, 3, new(-104, 164), new(40, 138), new(184, 164)), 0xE8C48A);
        for (var i = 0; i < 3; i++)
        {
            // Stalls stand at x -44, 40 and 124. The middle one is 10 lower to follow the sag: its
            // cords end at 46 + 92 = 138, right on the rope.
            float x = -44 + i * 84, y = 56 - (i == 1 ? 10 : 0);
            // The cords start 26 to either side of the tray and close in to about 8 at the rope.
            // They come before the roof, which covers part of them.
            foreach (var side in (ReadOnlySpan<float>)[-26, 26])
                c.Fill(Shape.Line(x + side, y + 36, x + side * .3f, y + 92, 1.8f, 1.8f), 0xE8C48A);
            c.Wood(Shape.Box(x, y, 66, 26, 6), 0xC98A4E, 4, 6, ink: 1.4f);
            // Adding 3 keeps the index from going negative: the first stall's left ball gives (0 -
            // 1 + 3) % 3 = 2, where a bare remainder would be -1 and throw. The middle ball takes
            // the colour of its stall's roof.
            for (var k = -1; k <= 1; k++)
                c.Wool(Shape.Circle(x + k * 18, y + 18, 9), roofs[(i + k + 3) % 3], 3, 3, 1.2f);
            // A roof is 84 wide at its lower edge, the same as the step between stalls, so
            // neighbours meet edge to edge.
            c.Wool(Shape.Polygon(6, new(x - 42, y + 38), new(x + 42, y + 38), new(x + 28, y + 62), new(x - 28, y + 62)), roofs[i], 6, 5, 1.6f);
        }
        c.Bushes(-104, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>Rows of green, and a marrow that needs a cart.</summary>
    static void Plots(Canvas c, Shape land)
    {
        for (var row = 0; row < 3; row++)
        {
            // Later rows lie 34 higher and 8 further right, which reads as depth.
            c.Felt(Shape.Box(-66 + row * 8, 16 + row * 34, 120, 22, 10), 0x9A6A4A, 0x6A4636, 4, 5, ink: 1.3f);
            // The plants are centred 14 above the middle of their bed, so they stand on its upper
            // edge, and they shift by the same 8 for each row. Only the middle row is orange.
            for (var i = 0; i < 5; i++)
                c.Wool(Shape.Circle(-110 + row * 8 + i * 23, 30 + row * 34, 10), row == 1 ? 0xF2A23A : 0x6AB04A, 3, 3, 1.2f);
        }
        // The cart's top is at 37.5 and the marrow, painted later, reaches down to 32, so it seems
        // to rest in the cart and not to float over it.
        c.Wood(Shape.Box(104, 30, 150, 15, 5), 0xB8784A, 4, 5, ink: 1.5f);
        foreach (var x in (ReadOnlySpan<float>)[54, 154])
            c.Wood(Shape.Circle(x, 16, 17), 0x8A5638, 3, 3, ink: 1.4f).Brass(Shape.Circle(x, 16, 5), ink: 1);
        c.Wool(Shape.Oval(104, 74, 78, 42), 0x4E9A4A, 10, 10, 2);
        // Five ribs run close together at the ends and spread in the middle: for i = 2 the height
        // goes 84, 104, 84. That makes the flat oval look round.
        for (var i = -2; i <= 2; i++)
            c.Fill(Shape.Path(3, 3, new(40, 74 + i * 5), new(104, 74 + i * 15), new(168, 74 + i * 5)), 0xA8DC7A, .7f);
        c.Fill(Shape.Path(5, 3, new(180, 80), new(196, 96), new(188, 112)), 0x6A8A3A);
        c.Brass(Shape.Star(104, 126, 18, 8, 5, 1), shadow: 4, ink: 1.4f);
        c.Bushes(-104, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>Shaped like a hive, and always hot.</summary>
    static void Oven(Canvas c, Shape land)
    {
        // The width shrinks with the square of i, 176, 169, 148, 113 and 64, which bends the stack
        // into a dome. Layers are 36 high but only 30 apart, so no gap shows between them.
        for (var i = 0; i < 5; i++)
            c.Felt(Shape.Box(30, 26 + i * 30, 176 - i * i * 7, 36, 17), i % 2 == 0 ? 0xF2B84A : 0xE8A03A, 0xB8702E, 5, 6, ink: 1.5f);
        c.Fade(Shape.Box(30, 42, 66, 56, 26), 0x5A2A2A, 0xFF9A3A).Glow(30, 44, 70, 50, 0xFFB04A, .6f);
        // Stands in front of the dome because it is painted after it.
        c.Felt(Shape.Box(82, 142, 24, 46, 6), 0x9A5A4A, 0x6A3A34, 3, 4, ink: 1.4f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-124, 26), (-100, 44), (178, 30), (202, 22)])
        {
            c.Wool(Shape.Circle(x, y, 19), 0xE0A050, 5, 5, 1.5f);
            // Four dots at quarter turns on a ring of radius 8; the added .4 radians tilt them out
            // of an upright cross.
            for (var k = 0; k < 4; k++)
                c.Fill(Shape.Circle(x + 8 * Cos(k * PI / 2 + .4f), y + 8 * Sin(k * PI / 2 + .4f), 3), 0x7A4A2E);
        }
        c.Bushes(-104, 0x9A6A4E, 0xC8905A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>Two of them, with feet, and a washing line of quilts between them.</summary>
    static void Towers(Canvas c, Shape land)
    {
        // Painted before the towers, so their walls cover both ends of the line.
        c.Fill(Shape.Path(2, 2, new(-66, 92), new(20, 72), new(112, 96)), 0x5A3A3A);
        int[] colors = [0x6E9AC0, 0xD8705A, 0xF0C85A, 0x7FB08A];
        // Nine patches of 15, set 15 apart, make a quilt without gaps. One row further adds 3 to
        // the patch and 1 to patch / 3, together a full turn of the four colours, so a column
        // keeps its colour: the first quilt shows colours 0, 1, 2 and the second 1, 2, 3.
        for (var i = 0; i < 2; i++)
            for (var patch = 0; patch < 9; patch++)
                c.Wool(Shape.Box(-12 + i * 58 + (patch % 3 - 1) * 15, 56 - (patch / 3 - 1) * 15, 15, 15, 3),
                    colors[(patch + patch / 3 + i) % 4], 2, 3, 1);
        foreach (var (x, high, wall, shade, roof) in (ReadOnlySpan<(float, float, int, int, int)>)[(-66, 84, 0xF0DCC0, 0xB89A7A, 0x4E7A9A),
            (120, 108, 0xE8A878, 0xA8684A, 0xC84A4A)])
        {
            // The feet come first, and the wall that starts at y 16 hides their tops.
            foreach (var side in (ReadOnlySpan<float>)[-14, 14])
                c.Wood(Shape.Oval(x + side, 12, 13, 8), 0x7A4A34, 2, 2, ink: 1.2f);
            // All heights follow from high, with the foot of the wall fixed at 16. For 84 the wall
            // ends at 100, the roof runs from 98 to 168, and the ball sits at 172. The overlap of
            // 2 closes the seam under the roof.
            c.Felt(Shape.Box(x, 16 + high / 2, 58, high, 8), wall, shade, 6, 8, ink: 1.6f);
            c.Fill(Shape.Box(x, high - 12, 24, 32, 11), 0x5A3A4A).Brass(Shape.Circle(x, high - 14, 8), ink: 1);
            c.Wool(Shape.Polygon(5, new(x - 42, high + 14), new(x + 42, high + 14), new(x, high + 84)), roof, 7, 7, 1.6f);
            c.Brass(Shape.Circle(x, high + 88, 6), ink: 1.1f);
        }
        c.Bushes(-104, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>A house with two doors, and the dial between them.</summary>
    static void Barometer(Canvas c, Shape land)
    {
        // The chimney is painted before the roof, whose slope hides its lower end.
        c.Felt(Shape.Box(66, 172, 24, 46, 5), 0xC86A4A, 0x8A4A3A, 3, 4, ink: 1.4f);
        c.Felt(Shape.Box(0, 68, 200, 108, 8), 0xF0DCC0, 0xB89A7A, 6, 8, ink: 1.6f);
        c.Wool(Shape.Polygon(6, new(-124, 118), new(124, 118), new(0, 208)), 0x4E8AA8, 8, 8, 1.8f);
        // Two doors mirrored about the middle, the left in warm colours and the right in cool
        // ones. The figure follows its door so that it stands in front.
        foreach (var (x, door, who) in (ReadOnlySpan<(float, int, int)>)[(-64, 0xF08A3A, 0xFFD04A), (64, 0x3E5A7A, 0x7AC4F0)])
        {
            c.Wood(Shape.Box(x, 48, 46, 66, 20), door, 3, 4, ink: 1.3f);
            c.Wool(Shape.Circle(x, 34, 15), who, 3, 4, 1.3f);
        }
        c.Brass(Shape.Circle(0, 84, 32), ink: 1.5f).Fill(Shape.Circle(0, 84, 25), 0xFFF6E0);
        // The hand is about 22 long and so stays within the face of radius 25; the brass pin
        // covers its root.
        c.Fill(Shape.Line(0, 84, 15, 100, 2.5f, 1), 0xD8483F).Brass(Shape.Circle(0, 84, 5), ink: 1);
        c.Bushes(-124, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>
    /// A lying bag spills four letters beside a bottle with a message, painted so that the letters
    /// lie over the bag's mouth.
    /// </summary>
    static void PostBag(Canvas c, Shape land)
    {
        c.Wool(Shape.Oval(20, 62, 96, 56), 0xB88A5A, 9, 9, 2).Wool(Shape.Oval(94, 82, 34, 46), 0x8A6440, 5, 5, 1.6f);
        foreach (var (x, y, color) in (ReadOnlySpan<(float, float, int)>)[(120, 74, 0xFFF6E0), (150, 40, 0xF8E0D0),
            (184, 28, 0xFFF6E0), (128, 112, 0xE0F0F8)])
        {
            // Letters lie in the order of the list, a later one over an earlier one.
            c.Felt(Shape.Box(x, y, 44, 28, 3), color, 0xC8B8A0, 3, 3, ink: 1.3f);
            // The fold starts 2 inside the envelope's edges and meets in the middle, where the
            // seal covers the bend.
            c.Fill(Shape.Path(1.3f, 1.3f, new(x - 20, y + 12), new(x, y - 2), new(x + 20, y + 12)), 0xA89078)
                .Fill(Shape.Circle(x, y - 2, 4), 0xD8483F);
        }
        c.Felt(Shape.Box(-92, 60, 34, 92, 14), 0x5AB09A, 0x3A7A6A, 4, 5, ink: 1.5f).Wood(Shape.Box(-92, 118, 18, 18, 4), 0xD9A066, 2, 3, ink: 1.2f);
        c.Fill(Shape.Box(-92, 56, 20, 34, 4), 0xFFF6E0);
        c.Bushes(-130, 0x9A8A4E, 0xC8B05A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>Two poles, and more on the line than two people wear.</summary>
    static void Line(Canvas c, Shape land)
    {
        foreach (var x in (ReadOnlySpan<float>)[-120, 130])
            c.Wood(Shape.Line(x, 14, x, 166, 6, 5), 0x9A6238, 2, 4, degrees: 90);
        // The line sags from 158 at the poles to 136 near the middle; the clothes below repeat
        // this curve with a formula of their own.
        c.Fill(Shape.Path(2, 2, new(-120, 158), new(5, 136), new(130, 158)), 0xFFF3DC);
        foreach (var (x, wide, high, color) in (ReadOnlySpan<(float, float, float, int)>)[(-86, 40, 66, 0xFFF8F0), (-34, 46, 46, 0xE8706A),
            (18, 44, 78, 0xF4F0E4), (66, 34, 44, 0x6AA8D0), (104, 26, 58, 0xF0C85A)])
        {
            // Follows the sag roughly: a piece at x 18 hangs from about 138, one at x -86 from
            // about 146. If the line moves, the 136 and the .12 have to change with it.
            var top = 136 + MathF.Abs(x) * .12f;
            // Half the height is taken off the centre, so short and long pieces alike hang from
            // the same curve.
            c.Wool(Shape.Box(x, top - high / 2, wide, high, 5), color, 4, 4, 1.4f);
            // Pegs sit at 36 percent of the width from the middle, so they stay on narrow and wide
            // pieces: 16.6 to either side for a width of 46.
            foreach (var side in (ReadOnlySpan<float>)[-.36f, .36f])
                c.Wood(Shape.Box(x + side * wide, top + 2, 5, 15, 2), 0xC8843E, 1, 1, ink: 1);
        }
        c.Wood(Shape.Box(-40, 28, 74, 34, 8), 0xB8743E, 4, 5, ink: 1.5f).Wool(Shape.Oval(-40, 48, 34, 12), 0xE8F4FF, 3, 3, 1.2f);
        c.Bushes(170, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>A frozen pond with a hole, a fishing hut, and a pair of skates.</summary>
    static void IceHole(Canvas c, Shape land)
    {
        // Kept in a variable because the ice and its white rim have to share one outline.
        var pond = Shape.Oval(-50, 36, 120, 34);
        c.Fade(pond, 0xF4FCFF, 0xA8D4EC).Fill(pond.Outline(2), 0xFFFFFF, .9f).Fade(Shape.Oval(-66, 36, 30, 11), 0x3E6A90, 0x24486A);
        c.Fill(Shape.Path(1.3f, 1.3f, new(-150, 44), new(-110, 26), new(-30, 24), new(40, 44)), 0xFFFFFF, .8f);
        // The hut starts at y 36 and is painted later, so it covers the upper ends of these two
        // slanted runners.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(60, 22), (132, 22)])
            c.Brass(Shape.Line(x, y, x + 8, y + 22, 4, 4), ink: 1);
        c.Wood(Shape.Box(96, 78, 108, 84, 6), 0x8A9AB0, 4, 8, ink: 1.6f).Fill(Shape.Box(96, 62, 36, 52, 6), 0x3A4A62);
        c.Wool(Shape.Polygon(8, new(28, 118), new(164, 118), new(96, 176)), 0xFFFFFF, 6, 6, 1.7f);
        // Rod, thread and float are joined by their numbers alone: the rod leaves the hut at (50,
        // 92) and ends at (-40, 150), where the thread starts, and the float at (-64, 46) hangs
        // just above the dark hole at (-66, 36).
        c.Wood(Shape.Line(50, 92, -40, 150, 4, 2), 0xC88A4E, 1, 2, ink: 1.1f).Fill(Shape.Line(-40, 150, -64, 40, .9f, .9f), 0xFFFFFF)
            .Wool(Shape.Circle(-64, 46, 7), 0xE8584A, 2, 2, 1);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-196, 62, .62f), (190, 66, .56f)])
            c.Tree(x, y, size, 0xE8F6FF, 0x7A6A68);
        c.Bushes(-140, 0xC8E4F0, 0xFFFFFF, [0xFFFFFF, 0xE8607E], land);
    }

    /// <summary>The roof with its window is all that is left of the house. A trunk stands open before it.</summary>
    static void AtticRoof(Canvas c, Shape land)
    {
        c.Wool(Shape.Polygon(10, new(-178, 20), new(138, 20), new(-20, 204)), 0xB8586A, 9, 9, 2);
        // Radii 44 and 34 leave a frame of 10 around the lit pane.
        c.Wood(Shape.Circle(-20, 96, 44), 0xF0DCC0, 4, 5, ink: 1.6f).Fade(Shape.Circle(-20, 96, 34), 0xFFF0A8, 0xF0B04A);
        // The bars are 70 long and the pane is 68 across, so their ends lie on the frame.
        c.Wood(Shape.Box(-20, 96, 6, 70, 2), 0xF0DCC0, 1, 1).Wood(Shape.Box(-20, 96, 70, 6, 2), 0xF0DCC0, 1, 1);
        c.Wood(Shape.Box(104, 40, 104, 54, 8), 0xA8683E, 5, 6, ink: 1.7f).Wood(Shape.Box(112, 98, 108, 30, 12), 0xB87A4A, 5, 6, ink: 1.7f);
        // The trunk ends at y 67 and its lid begins at 83. The clothes reach over both edges, so
        // they fill the gap.
        foreach (var (x, y, color) in (ReadOnlySpan<(float, float, int)>)[(72, 72, 0x5A8AC0), (104, 78, 0xF0C050), (134, 72, 0x7AB86A)])
            c.Wool(Shape.Oval(x, y, 22, 14), color, 4, 4, 1.3f);
        foreach (var x in (ReadOnlySpan<float>)[70, 138])
            c.Brass(Shape.Box(x, 56, 14, 12, 2), ink: 1);
        c.Bushes(-150, 0x4E6A6A, 0x7A9A84, [0xFFE0A0, 0xF08AA0], land);
    }

    /// <summary>Benches of reeds around an empty desk in the water.</summary>
    static void House(Canvas c, Shape land)
    {
        c.Fade(Shape.Oval(20, 20, 158, 24), 0x8AD0E4, 0x4E9AC0).Fill(Shape.Oval(-30, 24, 44, 4), 0xFFFFFF, .5f)
            .Fill(Shape.Oval(70, 15, 34, 3), 0xFFFFFF, .5f);
        foreach (var (x, high) in (ReadOnlySpan<(float, float)>)[(-128, 92), (-108, 126), (-88, 104), (-66, 138), (112, 134),
            (134, 104), (154, 124), (174, 88)])
        {
            // Stalks lean 5 towards the middle, whichever side they stand on. The head below
            // repeats the same shift and starts 6 under the tip, so it stays attached.
            c.Wool(Shape.Line(x, 20, x + (x < 0 ? 5 : -5), high, 4, 3), 0x6A9A4A, 2, 2, 1);
            c.Wool(Shape.Oval(x + (x < 0 ? 5 : -5), high + 12, 7, 18), 0x8A5638, 3, 3, 1.2f);
        }
        // Pairs of planks stand 94 to the left and right of the desk at x 22; the upper ones are
        // narrower.
        foreach (var (x, y, wide) in (ReadOnlySpan<(float, float, float)>)[(-72, 40, 66), (-72, 64, 54), (116, 40, 66), (116, 64, 54)])
            c.Wood(Shape.Box(x, y, wide, 13, 5), 0xC98A4E, 3, 4, ink: 1.3f);
        c.Wood(Shape.Box(22, 46, 62, 64, 7), 0xA8683E, 5, 7, degrees: 90, ink: 1.6f).Wood(Shape.Box(22, 82, 82, 14, 6), 0xD89A58, 4, 4, ink: 1.5f);
        // The inkwell's lower edge is at 89, exactly the top of the desk.
        c.Felt(Shape.Box(38, 102, 30, 26, 9), 0x3E8A8A, 0x2A5A66, 4, 4, ink: 1.4f).Fill(Shape.Box(38, 117, 18, 7, 3), 0x4A3048);
        // A forgotten pen.
        c.Fill(Shape.Line(38, 116, 62, 172, 2.4f, 5), 0xF8FAFF).Fill(Shape.Path(9, 2, new(50, 142), new(60, 166), new(70, 190)), 0xDCE6F2);
        c.Brass(Shape.Circle(22, 52, 11), shadow: 3, ink: 1.3f);
        c.Bushes(-150, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>A light, a horn, and something beside them that rocks.</summary>
    static void Light(Canvas c, Shape land)
    {
        // Rings narrow by 8 each, from 76 to 44, and overlap by 2. Face and shade test the same i
        // % 2, so a red ring gets the red shade.
        for (var i = 0; i < 5; i++)
            c.Felt(Shape.Box(-30, 32 + i * 29, 76 - i * 8, 31, 5), i % 2 == 0 ? 0xD8483F : 0xFFF3DC,
                i % 2 == 0 ? 0x9A3238 : 0xD8BFA0, 4, 5, ink: 1.5f);
        // The glow comes before the lantern, which keeps the lantern's edges sharp.
        c.Wood(Shape.Box(-30, 174, 62, 9, 4), 0x3E72A8, 3, 3, ink: 1.4f).Glow(-30, 192, 74, 54, 0xFFE68A, .8f)
            .Fill(Shape.Box(-30, 192, 32, 28, 5), 0xFFE68A);
        c.Wool(Shape.Polygon(4, new(-58, 206), new(-2, 206), new(-30, 238)), 0xD8483F, 5, 5, 1.5f).Brass(Shape.Circle(-30, 240, 6), ink: 1.2f);
        // The cradle has come ashore.
        c.Wood(Shape.Path(7, 6, new(58, 40), new(90, 20), new(124, 15), new(158, 20), new(190, 40)), 0x8A5638, 3, 3, ink: 1.4f);
        // Covers the upper part of the rocker beneath it; the blanket then hides the rim.
        c.Wood(Shape.Polygon(9, new(70, 34), new(178, 34), new(194, 82), new(54, 82)), 0xB87A4A, 6, 8, ink: 1.7f)
            .Wool(Shape.Oval(124, 88, 62, 18), 0x8A9AD8, 6, 6, 1.6f);
        // The arm bends from the cradle's left side to x 124, the middle of the cradle, and the
        // star hangs 26 below its end.
        c.Wood(Shape.Path(5, 5, new(60, 84), new(64, 136), new(92, 160), new(124, 158)), 0xB87A4A, 3, 3, ink: 1.4f)
            .Brass(Shape.Star(124, 132, 13, 6, 5, 1), shadow: 3, ink: 1.2f);
        // Foam, a little more than half opaque, laid over what already stands there.
        foreach (var (x, y, wide) in (ReadOnlySpan<(float, float, float)>)[(-120, 34, 44), (20, 22, 60), (196, 52, 30)])
            c.Fill(Shape.Oval(x, y, wide, 10), 0xFFFFFF, .55f);
        c.Bushes(-150, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
    }
}

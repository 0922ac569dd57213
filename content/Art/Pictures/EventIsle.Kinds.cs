/*
 * Maps the numbers of stages with rules of their own to isles, in the same way as the guests:
 * colours, points for smoke, flags, lights and glints, and a painter. A painter gets the canvas
 * and the land's outline, works from back to front and finishes with bushes. Hourglass takes a
 * third value and therefore serves two entries through small lambdas. Nothing is kept between
 * calls, and parts that touch are tied only by their numbers.
 */
using Vantoria.Content.Art.Scenery;
using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

// Isles with special rules: temporary ones, paid ones, and those with several stages.
internal static partial class EventIsle
{
    /// <summary>
    /// A number given twice would keep only its last entry, without an error. Some points repeat
    /// places in the painters, such as the jetty's lamps at (-84, 116) and (136, 116) or the coin
    /// at (30, 150), and have to move with them.
    /// </summary>
    static readonly Dictionary<int, MapIsle> kinds = new()
    {
        [10010] = Isle(Green, new((170, 84, 20), Smoke: [], Flags: [(-226, 20), (216, 20)]), Hooks),
        [10015] = Isle(Pale, new((-160, 84, 20), Smoke: [], Flags: [], Glints: [(40, 10), (110, 20)]), (c, land) => Hourglass(c, land, .3f)),
        [10016] = Isle(Pale, new((-160, 84, 20), Smoke: [], Flags: [], Glints: [(-20, 10), (120, 20)]), (c, land) => Hourglass(c, land, .9f)),
        [10017] = Isle(Dusk, new((-166, 80, 20), Smoke: [], Flags: [(216, 16)]), Cap),
        [10027] = Isle(Warm, new((176, 90, 20), Smoke: [], Flags: [(-226, 16)], Lights: [(-84, 116), (136, 116)]), Landing),
        [99812] = Isle(Dusk, new((-160, 80, 20), Smoke: [], Flags: [(212, 20)], Lights: [(-84, 40), (150, 60)]), Clock),
        [160001] = Isle(Warm, new((170, 84, 20), Smoke: [], Flags: [(-226, 20), (216, 20)]), Doorframe),
        [90001] = Isle(Pale, new((-160, 84, 20), Smoke: [], Flags: [(216, 16)], Glints: [(30, 70), (58, 120)]), Mirror),
        [99801] = Isle(Pale, new((168, 70, 20), Smoke: [], Flags: [(-226, 20)]), Plank),
        [99851] = Isle(Warm, new((-160, 84, 20), Smoke: [(120, 70)], Flags: [(216, 16)]), Stump),
        [99811] = Isle(Green, new((-176, 80, 20), Smoke: [], Flags: [(212, 20)]), OddsAndEnds),
        [99822] = Isle(Warm, new((180, 78, 20), Smoke: [], Flags: [(-216, 26)], Lights: [(30, 150)]), Turnstile),
        [99833] = Isle(Dusk, new((0, 150, 20), Smoke: [(150, 150)], Flags: [], Lights: [(-60, 50), (120, 50)]), Cellars),
    };

    /// <summary>A board with seven hooks, and today's task on one of them.</summary>
    static void Hooks(Canvas c, Shape land)
    {
        foreach (var x in (ReadOnlySpan<float>)[-104, 144])
            c.Wood(Shape.Line(x, 20, x, 128, 6, 5), 0x9A6238, 2, 4, degrees: 90);
        // Painted after the poles, whose tops end behind the board.
        c.Wood(Shape.Box(20, 122, 286, 28, 9), 0xC98A4E, 5, 8, ink: 1.8f);
        // Indexed by hook, so the entry at 3 has to hold its place even though a card hangs there;
        // without it the colours after it would slip, and the last hook would read past the end.
        int[] colors = [0xE8607E, 0xF2A23A, 0xFFD34E, 0x7FC05A, 0x4E9AD0, 0x8A74C0, 0xFFF0D2];
        for (var i = 0; i < 7; i++)
        {
            // Seven hooks, 40 apart, run from -100 to 140 and are centred on the board at x 20.
            var x = -100 + i * 40;
            c.Brass(Shape.Path(3, 3, new(x, 116), new(x, 100), new(x + 8, 98)), ink: 1);
            // The middle hook holds the card with two red lines instead of a ball.
            if (i == 3)
                c.Wool(Shape.Box(x + 2, 66, 40, 58, 9), 0xFFF3DC, 5, 5, 1.4f).Fill(Shape.Box(x + 2, 76, 26, 5, 2), 0xC83A4E)
                    .Fill(Shape.Box(x + 2, 62, 26, 5, 2), 0xC83A4E);
            else
                c.Wool(Shape.Circle(x + 4, 86, 9), colors[i], 3, 3, 1.2f);
        }
        c.Tree(-160, 50, .6f, 0x7FC05A, 0x9A6238);
        c.Bushes(-104, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <param name="full">Share of the lower half that is filled with water.</param>
    static void Hourglass(Canvas c, Shape land, float full)
    {
        const float x = 40;
        // Two triangles, each 70 high, meet with their tips at y 92; the fill, the water and the
        // rim below all build on them.
        var lower = Shape.Polygon(10, new(x - 54, 22), new(x + 54, 22), new(x, 92));
        var upper = Shape.Polygon(10, new(x - 54, 162), new(x + 54, 162), new(x, 92));
        c.Fill(lower | upper, 0xF4FCFF, .72f);
        // Boxes are centred, so only the upper half of each one cuts into its triangle. The lower
        // water ends at 22 + 35 * full, the upper at 92 + 70 * (1.1 - full). For .3 that gives
        // 32.5 and 148, for .9 it gives 53.5 and 106: as one rises, the other falls.
        c.Fade(lower & Shape.Box(x, 22, 130, 70 * full), 0x7ADCEC, 0x2E7EA0)
            .Fade(upper & Shape.Box(x, 92, 130, 140 * (1.1f - full)), 0x7ADCEC, 0x2E7EA0);
        // The rim follows the water, or the water would cover its inner edge.
        c.Fill((lower | upper).Outline(2.6f), 0xFFFFFF, .9f);
        foreach (var y in (ReadOnlySpan<float>)[16, 168])
            c.Wood(Shape.Box(x, y, 136, 16, 6), 0xA86A40, 4, 5, ink: 1.6f);
        // The posts stand 60 from the middle, just outside the glass, which is 54 wide on either
        // side.
        foreach (var side in (ReadOnlySpan<float>)[-60, 60])
            c.Wood(Shape.Line(x + side, 20, x + side, 164, 4, 4), 0x8A5638, 2, 3, degrees: 90, ink: 1.2f);
        c.House(-140, 44, .66f, 0xFFF0D2, 0x3E8ABF);
        c.Bushes(-104, 0x4E9A84, 0x8CCBA0, [0xFFFFFF, 0xFFD34E], land);
    }

    /// <summary>A tower with four doors, of which one stands open.</summary>
    static void Clock(Canvas c, Shape land)
    {
        const float x = 34;
        c.Felt(Shape.Box(x, 74, 96, 124, 8), 0xF6E2C0, 0xC8A078, 6, 9, ink: 1.8f);
        c.Felt(Shape.Polygon(6, new(x - 62, 134), new(x + 62, 134), new(x, 196)), 0x5A8ACB, 0x345A96, 6, 5, ink: 1.8f);
        // The dial overlaps the seam between wall and roof.
        c.Brass(Shape.Circle(x, 110, 30), shadow: 4, ink: 1.6f).Fill(Shape.Circle(x, 110, 23), 0xFFF9E8);
        // Sine for x and cosine for y put hour 0 at the top and go clockwise: hour 3 lands 18 to
        // the right of the centre. Every third dot is larger.
        for (var hour = 0; hour < 12; hour++)
            c.Fill(Shape.Circle(x + 18 * Sin(hour * PI / 6), 110 + 18 * Cos(hour * PI / 6), hour % 3 == 0 ? 2.6f : 1.4f), 0x7A4A5A);
        // One hand points straight up and the shorter one down to the right at about 119 degrees,
        // so the clock reads four.
        c.Fill(Shape.Path(3, 2, new(x, 110), new(x, 124)) | Shape.Path(3, 2, new(x, 110), new(x + 11, 104)), 0x7A3A4A);
        // Doors are 17 wide and 22 apart, which leaves 5 of wall between them.
        foreach (var (door, color) in (ReadOnlySpan<(float, int)>)[(-33, 0xC83A4E), (-11, 0xFFD86A), (11, 0x3E9A78), (33, 0x8A74C0)])
            c.Felt(Shape.Box(x + door, 34, 17, 34, 6), color, color, 3, 2, ink: 1.2f);
        // The offset of -11 is that of the second door; the glow alone marks it as the open one.
        c.Glow(x - 11, 34, 44, 50, 0xFFE08A, .6f);
        c.House(-140, 44, .62f, 0xFFE8C8, 0x8A4A5A);
        c.Bushes(-104, 0x7A4E8A, 0xB878A8, [0xFFF0B0, 0xFFFFFF], land);
    }

    /// <summary>Nothing but the frame of a door, with notches up to the lintel and a bird that waits for the next one.</summary>
    static void Doorframe(Canvas c, Shape land)
    {
        foreach (var x in (ReadOnlySpan<float>)[-30, 94])
            c.Wood(Shape.Box(x, 78, 24, 144, 5), 0xC98A4E, 4, 7, degrees: 90, ink: 1.7f);
        // The lintel begins at 146 and the posts end at 150, so the joint is covered.
        c.Wood(Shape.Box(32, 158, 172, 24, 7), 0xA86A40, 5, 7, ink: 1.8f);
        int[] colors = [0xE8607E, 0x4E9AD0, 0x7FC05A, 0xF2A23A, 0x8A74C0, 0xFFD34E];
        // The number of notches follows the colours. Six of them reach y 126; a seventh would land
        // at 146, on the lower edge of the lintel.
        for (var i = 0; i < colors.Length; i++)
        {
            var y = 26 + i * 20;
            c.Fill(Shape.Box(-30, y, 20, 3, 1), 0x5A3424).Felt(Shape.Box(-54, y, 26, 11, 3), colors[i], colors[i], 2, 2, ink: 1);
        }
        // The lintel ends at 170 and the bird's body reaches down to 167, so it sits on the wood.
        c.Wool(Shape.Circle(64, 180, 13), 0x4E9AD0, 4, 3, 1.4f).Fill(Shape.Circle(68, 183, 2), Canvas.Ink)
            .Fill(Shape.Polygon(1, new(76, 181), new(86, 178), new(76, 175)), 0xF2A23A);
        c.Tree(-164, 48, .62f, 0xE8A868, 0x9A6238);
        c.Bushes(-104, 0x9A6A4E, 0xC8905A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>A small figure before a tall mirror, and a tall one in it.</summary>
    static void Mirror(Canvas c, Shape land)
    {
        // Used for the pane and to cut both the reflection and the gleam, so neither can spill
        // onto the frame.
        var glass = Shape.Oval(40, 96, 56, 82, 5);
        c.Brass(Shape.Oval(40, 96, 68, 94, 5), shadow: 7, ink: 1.8f).Fade(glass, 0xE4F6FF, 0x8AC0DC);
        // The same blue as the figure outside, but about 118 high against its 64.
        c.Fill((Shape.Circle(44, 132, 17) | Shape.Box(44, 76, 40, 90, 16)) & glass, 0x5A7AB0, .85f);
        c.Fill(Shape.Line(6, 70, 30, 146, 3, 1) & glass, 0xFFFFFF, .7f);
        foreach (var x in (ReadOnlySpan<float>)[-14, 94])
            c.Wood(Shape.Line(x, 8, x, 40, 6, 5), 0x8A5638, 3, 4, degrees: 90);
        // Painted after the mirror, because the figure stands in front of it.
        c.Wool(Shape.Box(-64, 34, 26, 42, 11), 0x5A7AB0, 4, 4, 1.4f).Wool(Shape.Circle(-64, 64, 13), 0xF5D0B2, 4, 3, 1.4f);
        c.Tree(176, 46, .56f, 0x8AC0A0, 0x9A6238);
        c.Bushes(-104, 0x5A9A8A, 0x9AD0B8, [0xFFFFFF, 0xFFD34E], land);
    }

    /// <summary>A single board from rock to rock, and nothing to hold on to.</summary>
    static void Plank(Canvas c, Shape land)
    {
        // Half of h as the centre puts the foot of a rock at y 0 and its top at h.
        foreach (var (x, h) in (ReadOnlySpan<(float, float)>)[(-96, 74), (150, 92)])
            c.Felt(Shape.Box(x, h / 2, 70, h, 22), 0xB8C0D0, 0x7A8AA0, 6, 7, ink: 1.6f);
        // The ends lie 6 above the tops of the rocks, 74 and 92. Change a rock's height and the
        // board has to follow.
        c.Wood(Shape.Line(-118, 80, 176, 98, 10, 10), 0xD89A5A, 5, 7, ink: 1.8f);
        c.Fill(Shape.Line(-40, 86, 20, 89, 1.2f, 1.2f) | Shape.Line(50, 91, 110, 94, 1.2f, 1.2f), 0x8A5638, .7f);
        // The arms are one slanted line across the body, painted last so that it stays visible.
        c.Wool(Shape.Box(24, 112, 22, 32, 10), 0xE8607E, 4, 4, 1.4f).Wool(Shape.Circle(24, 138, 13), 0xF5D0B2, 4, 3, 1.4f)
            .Fill(Shape.Line(-8, 122, 56, 118, 3, 3), 0xE8607E);
        c.Bushes(-104, 0x4E9A84, 0x8CCBA0, [0xFFFFFF, 0xFFD34E], land);
    }

    /// <summary>A stump to stand on while one shows how large it was.</summary>
    static void Stump(Canvas c, Shape land)
    {
        c.Wood(Shape.Box(36, 42, 128, 70, 14), 0xA86A40, 7, 9, degrees: 90, ink: 1.8f);
        // The cut face is centred at 78, near the trunk's upper edge at 77, and so hides that
        // edge.
        c.Wood(Shape.Oval(36, 78, 66, 20, 5), 0xF0C88A, 3, 3, ink: 1.6f);
        // Both radii shrink by the same share, so the rings keep the flat angle of the cut: .5
        // gives 33 by 10.
        foreach (var ring in (ReadOnlySpan<float>)[.75f, .5f, .25f])
            c.Fill(Shape.Oval(36, 78, 66 * ring, 20 * ring, 5).Outline(1.4f), 0xA86A40, .8f);
        // The figure's feet are at y 82, inside the cut face, which spans 58 to 98.
        c.Wool(Shape.Box(36, 104, 30, 44, 12), 0x5FA84E, 4, 4, 1.4f).Wool(Shape.Circle(36, 138, 16), 0xF5D0B2, 4, 3, 1.4f);
        // The arms are mirrored about x 36 and reach 68 to either side.
        c.Fill(Shape.Line(24, 116, -32, 142, 4, 4) | Shape.Line(48, 116, 104, 142, 4, 4), 0x5FA84E);
        c.Wood(Shape.Box(-110, 26, 44, 34, 8), 0xC98A4E, 4, 5, ink: 1.4f);
        c.Tree(176, 46, .6f, 0x7FC05A, 0x9A6238);
        c.Bushes(-104, 0x9A6A4E, 0xC8905A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>A button as large as a roof.</summary>
    static void Cap(Canvas c, Shape land)
    {
        // The stem comes first and the cap covers its top. The eyes end at 67, just under the
        // cap's lowest point at 70.
        c.Wool(Shape.Box(30, 50, 84, 92, 30), 0xF6E2C0, 9, 9, 1.8f);
        foreach (var x in (ReadOnlySpan<float>)[10, 50])
            c.Fill(Shape.Circle(x, 62, 5), Canvas.Ink).Fill(Shape.Circle(x - 1.6f, 64, 1.8f), 0xFFFFFF);
        c.Wool(Shape.Box(30, 14, 100, 20, 10), 0xC83A4E, 5, 4, 1.4f);
        c.Felt(Shape.Oval(30, 118, 122, 48, 5), 0x5A8ACB, 0x345A96, 10, 10, ink: 2);
        c.Fill(Shape.Oval(30, 122, 92, 33, 5).Outline(2.4f), 0xFFFFFF, .4f);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(2, 114), (58, 118), (6, 132), (54, 136)])
            c.Fill(Shape.Oval(x, y, 9, 5, 5), 0x24406E);
        // Two threads cross between opposite holes; their ends repeat the holes' coordinates.
        c.Fill(Shape.Path(3, 3, new(2, 114), new(54, 136)) | Shape.Path(3, 3, new(58, 118), new(6, 132)), 0xFFF0D2);
        c.Bushes(-104, 0x7A4E8A, 0xB878A8, [0xFFF0B0, 0xFFFFFF], land);
    }

    /// <summary>A jetty with trunks and lanterns.</summary>
    static void Landing(Canvas c, Shape land)
    {
        c.Wood(Shape.Box(26, 40, 250, 30, 6), 0xB8784A, 5, 8, ink: 1.6f);
        // Eight dark joints, 32 apart, from x -84 to 140, divide one board into planks.
        for (var i = 0; i < 8; i++)
            c.Fill(Shape.Line(-84 + i * 32, 28, -84 + i * 32, 52, 1.4f, 1.4f), 0x7A4A34, .7f);
        foreach (var x in (ReadOnlySpan<float>)[-84, 136])
            c.Wood(Shape.Line(x, 30, x, 110, 4, 3), 0x7A4A34, 2, 3, degrees: 90).Wool(Shape.Circle(x, 116, 13), 0xFFE08A, 3, 2, 1.4f)
                .Glow(x, 116, 44, 44, 0xFFE08A, .5f);
        // The band is 4 narrower than its trunk and the clasp sits 2 below the centre, so both fit
        // whatever size the list gives.
        foreach (var (x, y, w, h, color) in (ReadOnlySpan<(float, float, float, float, int)>)[(-30, 70, 62, 42, 0x3E8ABF), (40, 68, 52, 36, 0xC83A4E),
            (34, 102, 40, 28, 0x7FB45A)])
            c.Felt(Shape.Box(x, y, w, h, 8), color, color, 5, 6, ink: 1.5f).Fill(Shape.Box(x, y, w - 4, 4, 1), 0xF2D9A0)
                .Brass(Shape.Box(x, y - 2, 9, 11, 3), ink: 1);
        c.House(-160, 50, .7f, 0xFFF0D2, 0xD8586A);
        c.Bushes(-104, 0x9A6A4E, 0xC8905A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>Single gloves, shoes and the like.</summary>
    static void OddsAndEnds(Canvas c, Shape land)
    {
        // Melting the upright and the foot into one shape lets the wool run around the bend
        // without a seam.
        c.Wool(Shape.Line(-60, 120, -60, 60, 22, 22).Melt(Shape.Line(-60, 56, -14, 46, 20, 20), 14), 0x3E9AA0, 6, 7, 1.6f)
            .Fill(Shape.Box(-60, 126, 42, 9, 3), 0xFFF3DC).Fill(Shape.Box(-60, 106, 42, 6, 2), 0xFFF3DC, .8f);
        c.Wool(Shape.Circle(64, 64, 42), 0xF2A23A, 9, 9, 1.8f);
        // Four strands whose ends and middles shift by different steps, so they fan out over the
        // ball and do not run parallel.
        for (var i = 0; i < 4; i++)
            c.Fill(Shape.Path(2, 2, new(28 + i * 10, 46 + i * 16), new(64 + i * 3, 70 + i * 6), new(102 - i * 4, 56 + i * 13)), 0xB8682A, .6f);
        // The loose end starts at (96, 40), 40 from the centre of a ball with radius 42, so it
        // appears to come out of it.
        c.Fill(Shape.Path(3, 2, new(96, 40), new(140, 20), new(176, 36), new(206, 16)), 0xF2A23A);
        c.Wool(Shape.Circle(148, 70, 26), 0xE8607E, 6, 5, 1.6f).Fill(Shape.Circle(148, 70, 17).Outline(1.5f), 0xA83A52, .8f);
        // Four holes, 6 from the button's centre in both directions.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(142, 64), (154, 64), (142, 76), (154, 76)])
            c.Fill(Shape.Circle(x, y, 3), 0x7A2A3A);
        c.Tree(-164, 48, .62f, 0x7FC05A, 0x9A6238);
        c.Bushes(-104, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>A gate that turns for coins, and stairs behind it.</summary>
    static void Turnstile(Canvas c, Shape land)
    {
        // Steps narrow by 36, from 190 to 82, and overlap by 2. Face and shade share one test,
        // which keeps their colours in pairs.
        for (var i = 0; i < 4; i++)
            c.Felt(Shape.Box(40, 34 + i * 22, 190 - i * 36, 24, 4), i % 2 == 0 ? 0xD89A5A : 0xE8E4EE,
                i % 2 == 0 ? 0xA8683A : 0xA8A4B8, 4, 5, ink: 1.3f);
        foreach (var x in (ReadOnlySpan<float>)[-34, 94])
            c.Wood(Shape.Box(x, 74, 20, 120, 6), 0x7A4A34, 4, 6, degrees: 90, ink: 1.6f);
        c.Brass(Shape.Circle(30, 150, 30), shadow: 6, ink: 1.8f).Fill(Shape.Circle(30, 150, 20).Outline(2), 0xB8742E)
            .Fill(Shape.Box(30, 150, 6, 20, 3), 0xB8742E);
        // Three arms, 120 degrees apart. The reach is 54 across but only 24 up and down, so the
        // wheel looks tilted towards the viewer: the arm at 10 degrees ends near (83, 70).
        foreach (var turn in (ReadOnlySpan<float>)[10, 130, 250])
            c.Brass(Shape.Line(30, 66, 30 + 54 * Cos(turn * PI / 180), 66 + 24 * Sin(turn * PI / 180), 5, 4), 0xE8ECF4, 3, 1.2f);
        c.House(-150, 46, .66f, 0xFFE8C8, 0x8A4A5A);
        c.Bushes(-104, 0x9A6A4E, 0xC8905A, [0xFFD34E, 0xFF8A5A], land);
    }

    /// <summary>Two hatches in the lawn, one warm and one sticky.</summary>
    static void Cellars(Canvas c, Shape land)
    {
        foreach (var (x, color, light) in (ReadOnlySpan<(float, int, int)>)[(-60, 0xC83A5E, 0xFF9AB0), (120, 0x4A4458, 0xFFA04A)])
        {
            c.Felt(Shape.Box(x, 50, 120, 66, 22), 0xB8B0A8, 0x807A84, 8, 9, ink: 1.8f);
            // The light colour serves both the opening's shading and its glow, so the two hatches
            // differ in mood by their entry in the list alone.
            c.Fade(Shape.Box(x, 46, 84, 50, 12), 0x2A1E34, light).Glow(x, 40, 70, 40, light, .5f);
            // The two leaves are mirrored, 52 to either side and turned by 38 and -38 degrees.
            // They come after the glow and so lie over it.
            c.Wood(Shape.Box(x - 52, 92, 66, 46, 5, 38), 0xA86A40, 4, 5, ink: 1.4f);
            c.Wood(Shape.Box(x + 52, 92, 66, 46, 5, -38), 0xA86A40, 4, 5, ink: 1.4f);
            c.Wool(Shape.Circle(x, 102, 14), color, 4, 4, 1.4f);
        }
        c.Tree(-180, 40, .6f, 0x8A6AA0, 0x5A3E4E);
        c.Bushes(-104, 0x7A4E8A, 0xB878A8, [0xFFF0B0, 0xFFC8E0], land);
    }
}

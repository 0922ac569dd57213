/*
 * Builds the isles of the weekly stages and the house isle, and paints what stands on them. Isle
 * joins a palette, the moving details and a furnishing method into a MapIsle with a common outline
 * and way. The tables hold these methods as delegates, and they run when an isle is painted, not
 * when the table is filled. Positions in the life data are chosen to fit what the furnishing
 * method paints, so the two have to change together.
 */
using Vantoria.Content.Art.Scenery;
using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

// Isles that are open on certain days of the week.
internal static partial class EventIsle
{
    /// <summary>
    /// The palettes are computed on every read rather than stored. The static fields that use them
    /// can therefore be initialised in any order, which C# leaves open between the parts of a
    /// partial class.
    /// </summary>
    static (int, int, int, int) Green => (0xF7E0AE, 0xC8E67A, 0x86C45C, 0x9A6A50);

    static (int, int, int, int) Pale => (0xF2FBF4, 0xA8E0CC, 0x5FB8AC, 0x7F9CB4);

    static (int, int, int, int) Dusk => (0xF0C08A, 0xC88AB0, 0x8A5A96, 0x7A4658);

    static (int, int, int, int) Warm => (0xF2C888, 0xE8A868, 0xB8684A, 0x5E3A4A);

    /// <summary>
    /// Keys are the stage ids that Of looks up, so their order has no effect. A repeated key would
    /// silently replace the earlier isle, since these are indexer assignments. Smoke follows the
    /// painting: for 10004 it starts at (34, 132), just above the lid knob of the teapot, whose top
    /// is at 125.
    /// </summary>
    static readonly Dictionary<int, MapIsle> weekly = new()
    {
        [10003] = Isle(Pale, new((-150, 92, 20), Smoke: [], Flags: [(206, 40)], Glints: [(-10, 46), (70, 36), (130, 50)]), Harbour),
        [10004] = Isle(Green, new((150, 100, 20), Smoke: [(34, 132)], Flags: [(-220, 0)]), TeaTable),
        [10005] = Isle(Pale, new((-160, 84, 20), Smoke: [], Flags: [], Glints: [(60, 50)]), DyeWorks),
        [10006] = Isle(Warm, new((160, 92, 20), Smoke: [], Flags: [(-206, 30)]), Cobbler),
        [10007] = Isle(Warm, new((-170, 70, 20), Smoke: [(204, 92)], Flags: []), Scarf),
        [18301] = Isle(Dusk,
            new((170, 70, 20), Smoke: [], Flags: [(-70, 150), (110, 150)], Lights: [(-96, 20), (-30, 14), (40, 14), (110, 20)]), Theatre),
        [10009] = Isle(Dusk, new((-160, 70, 20), Smoke: [(92, 168)], Flags: [], Lights: [(60, 92)]), Attic),
    };

    /// <summary>
    /// The lights lie along the garland of MedalHouse, near every second ball: the ball at x -66
    /// hangs at 136.4 and its light is at 132.
    /// </summary>
    static readonly MapIsle house = Isle(Green, new((-150, 80, 20), Smoke: [(96, 206)], Flags: [(-216, 10), (226, 20)],
        Lights: [(-66, 132), (-20, 120), (30, 116), (80, 120), (126, 132)]), MedalHouse);

    /// <summary>
    /// Two ovals melted together give these isles one outline, and the way over it is fixed too.
    /// Changing either moves the ground under all furnishings built through here.
    /// </summary>
    static MapIsle Isle((int, int, int, int) colors, IsleLife life, Action<Canvas, Shape> furnish) =>
        new(Shape.Oval(-60, -25, 255, 135).Melt(Shape.Oval(105, 12, 195, 130), 60), colors,
            [new(-190, -75), new(-105, -44), new(50, -44)], life, furnish);

    /// <summary>Green planks, a great button over the door, and a garland.</summary>
    static void MedalHouse(Canvas c, Shape land)
    {
        c.Wood(Shape.Box(30, 96, 196, 108, 8), 0x5AA884, 6, 10, degrees: 90, ink: 1.8f);
        c.Felt(Shape.Polygon(8, new(-92, 146), new(152, 146), new(112, 204), new(-52, 204)), 0xD8586A, 0xA83A52, 7, 8, ink: 1.8f);
        c.Felt(Shape.Box(30, 72, 44, 62, 18), 0x7A4A34, 0x5A3428, 4, 3, ink: 1.5f).Brass(Shape.Circle(44, 70, 4), 0xFFD34E);
        c.Wool(Shape.Circle(30, 158, 32), 0xFFC848, 8, 6, 2).Fill(Shape.Circle(30, 158, 21).Outline(1.6f), 0xB8742E, .8f);
        // The four holes lie 7 away from the button's centre (30, 158) in both directions.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(23, 151), (37, 151), (23, 165), (37, 165)])
            c.Fill(Shape.Circle(x, y, 3.4f), 0x6A3A28);
        foreach (var x in (ReadOnlySpan<float>)[-36, 96])
            c.Fill(Shape.Circle(x, 92, 18), 0xFFF0D2).Glow(x, 92, 30, 30, 0xFFE08A, .6f).Fill(Shape.Circle(x, 92, 18).Outline(2.4f), 0x6A4030);
        int[] colors = [0xE8607E, 0x4E9AD0, 0xFFF0D2, 0xF2A23A, 0x8CCB5A];
        // The square makes the garland sag: 122 in the middle, 136.4 at both ends. Adding 10 keeps
        // the index from going negative, because % keeps the sign in C#; i = -4 gives 6 % 5 = 1.
        for (var i = -4; i <= 4; i++)
            c.Wool(Shape.Circle(30 + i * 24, 122 + i * i * .9f, 7), colors[(i + 10) % 5], 2, 2, 1.2f);
        c.Tree(-150, 56, .7f, 0x7FC05A, 0x9A6238);
        c.Bushes(-104, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>A basin with a boat, and a staff that tells how high it came.</summary>
    static void Harbour(Canvas c, Shape land)
    {
        var water = Shape.Oval(70, 38, 132, 38);
        c.Fade(water, 0x8ADCE8, 0x2E7EA0).Fill(water.Outline(2), 0xFFFFFF, .7f);
        c.Felt(Shape.Box(-50, 44, 60, 30, 6), 0xC8C4B0, 0x8E9890, 5, 5);
        c.Wood(Shape.Polygon(5, new(20, 50), new(112, 50), new(96, 26), new(36, 26)), 0xC8743E, 4, 5, ink: 1.4f);
        c.Wood(Shape.Line(66, 48, 66, 104, 3, 2.4f), 0x9A6238, 2, 2, degrees: 90)
            .Wool(Shape.Polygon(4, new(70, 58), new(104, 60), new(70, 100)), 0xFFF3DC, 4, 4);
        c.Wood(Shape.Box(-14, 72, 9, 66, 3), 0xFFF1D6, 2, 3, ink: 1.2f);
        // The marks stand at 52, 66, 80 and 94, within the staff's span of 39 to 105; the upper
        // two are red.
        for (var i = 0; i < 4; i++)
            c.Fill(Shape.Box(-14, 52 + i * 14, 8, 3, 1), i > 1 ? 0xE8283A : 0x4A5A6A);
        c.House(-120, 46, .8f, 0xFFF0D2, 0x3E8ABF);
        c.Bushes(-104, 0x4E9A84, 0x8CCBA0, [0xFFFFFF, 0xFFD34E], land);
    }

    static void TeaTable(Canvas c, Shape land)
    {
        c.Wool(Shape.Oval(40, 48, 110, 40), 0xFFF3DC, 8, 8).Wool(Shape.Oval(40, 56, 96, 32), 0xE8607E, 6, 3);
        // The spout starts inside the body, about 27 from the centre of a circle of radius 30, so
        // no gap shows between them.
        c.Brass(Shape.Circle(34, 84, 30).Melt(Shape.Box(34, 64, 46, 20, 8), 8), 0xF6F0E8, shadow: 5, ink: 1.4f)
            .Brass(Shape.Line(60, 76, 92, 98, 7, 4), 0xF6F0E8, ink: 1.2f);
        c.Wool(Shape.Circle(34, 118, 7), 0xE8A03A, 2, 2);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-22, 54), (100, 52)])
            c.Wool(Shape.Box(x, y, 26, 20, 7), 0x7FB45A, 4, 4).Fill(Shape.Oval(x, y + 9, 11, 3.4f), 0x8A5638);
        c.Tree(-150, 50, .7f, 0x7FC05A, 0x9A6238);
        c.Bushes(-104, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>Vats, and cloth on a line.</summary>
    static void DyeWorks(Canvas c, Shape land)
    {
        int[] dyes = [0x6AB04A, 0xE8703A, 0x4E9AD0];
        for (var i = 0; i < 3; i++)
        {
            var x = -50 + i * 78;
            c.Wood(Shape.Box(x, 40, 58, 40, 10), 0xA86A40, 5, 7, degrees: 90, ink: 1.5f);
            c.Fill(Shape.Oval(x, 60, 27, 9), dyes[i]).Fill(Shape.Oval(x, 60, 27, 9).Outline(2), 0xF2D9A0);
            // The cloth takes the dye of its vat. Heights of 118, 108, 118 and tilts of -4, 0, 4
            // follow the sagging line, which is painted afterwards and so runs over the upper
            // edges.
            c.Wool(Shape.Box(x + 6, 118 - 10 * (i % 2), 46, 54, 5, i * 4 - 4), dyes[i], 6, 6);
        }
        c.Fill(Shape.Path(2, 2, new(-110, 150), new(40, 136), new(196, 150)), 0x5A3A3A);
        foreach (var x in (ReadOnlySpan<float>)[-110, 196])
            c.Wood(Shape.Line(x, 30, x, 154, 5, 4), 0x9A6238, 2, 4, degrees: 90);
        c.Bushes(-104, 0x4E9A84, 0x8CCBA0, [0xFFFFFF, 0xFFB8C8], land);
    }

    /// <summary>A boot as large as a house.</summary>
    static void Cobbler(Canvas c, Shape land)
    {
        c.Felt(Shape.Box(20, 88, 74, 110, 20).Melt(Shape.Oval(76, 48, 76, 34), 24), 0xC8743E, 0x8A4A32, 10, 10);
        // The sole runs from -24 to 148 under shaft and toe, and is painted over their lower edge.
        c.Wood(Shape.Box(62, 18, 172, 15, 6), 0x6A4030, 4, 5, ink: 1.4f);
        c.Wool(Shape.Box(20, 142, 90, 22, 10), 0xFFE0A8, 6, 5);
        for (var i = 0; i < 3; i++)
            c.Fill(Shape.Line(40, 112 - i * 20, 66, 106 - i * 20, 3, 3), 0xFFF1D6);
        c.Fill(Shape.Box(4, 66, 22, 34, 10), 0x5A3428).Fill(Shape.Circle(14, 112, 9), 0xFFD86A).Glow(14, 112, 34, 34, 0xFFD86A, .5f);
        c.House(-140, 44, .7f, 0xFFF0D2, 0x3E9E93);
        c.Bushes(-104, 0x9A6A4E, 0xC8905A, [0xFFF0F4, 0xFFD34E], land);
    }

    /// <summary>A scarf around the whole isle.</summary>
    static void Scarf(Canvas c, Shape land)
    {
        int[] stripes = [0x4E9AC0, 0xF2B04A, 0xE8607E, 0x6AB08A, 0xF6E2B8];
        // Runs from x -230 to 240 as t goes from 0 to 1, in a wave of 11 radians, about one and
        // three quarter turns, that climbs by 30 overall.
        Vector2 At(float t) => new(-230 + t * 470, 30 + 46 * Sin(t * 11) + t * 30);
        // Neighbouring pieces share an end point, so the band has no gaps. Dividing by 30f keeps
        // the fraction that whole numbers would lose. Two pieces make a stripe: i = 6 and 7 both
        // give colour 3, and the five colours come round three times.
        for (var i = 0; i < 30; i++)
            c.Wool(Shape.Line(At(i / 30f).X, At(i / 30f).Y, At((i + 1) / 30f).X, At((i + 1) / 30f).Y, 17, 17), stripes[i / 2 % stripes.Length], 6, 4);
        for (var i = 0; i < 4; i++)
            c.Fill(Shape.Line(238 + i * 3, 72 - i * 8, 256 + i * 3, 60 - i * 9, 2.4f, 1.6f), 0xF6E2B8);
        c.House(184, 78, .7f, 0xFFE8C8, 0x8A4A5A);
        c.Bushes(-104, 0x9A6A4E, 0xC8905A, [0xFFD34E, 0xFF8A5A], land);
    }

    static void Theatre(Canvas c, Shape land)
    {
        c.Wood(Shape.Box(10, 90, 220, 142, 12), 0x9A5E3C, 8, 10, degrees: 90, ink: 2);
        c.Fade(Shape.Box(10, 84, 180, 108, 6), 0x5A3A6A, 0xFFC87A);
        // Side mirrors the folds around x = 10. Inner folds end higher and spread outward: on the
        // right, the outermost runs from 92 to 98 and down to 34, the innermost from 62 to 78 and
        // down to 52.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            for (var i = 0; i < 3; i++)
                c.Wool(Shape.Line(10 + side * (82 - i * 15), 138, 10 + side * (88 - i * 10), 34 + i * 9, 11, 9),
                    i % 2 == 0 ? 0xC83A4E : 0xA42C42, 5, 4);
        // The curve that is cut away moves between 126 and 133, while the box starts at 129. Its
        // crests bite scallops into the lower edge, about 47 apart (15 times pi).
        c.Wool(Shape.Box(10, 142, 196, 26, 8) - Shape.Hill(x => 126 + 7 * Abs(Cos(x / 15)), -100, 120, 100, 140), 0xC83A4E, 5, 5);
        c.Brass(Shape.Star(10, 176, 20, 9, 5, 1), shadow: 4, ink: 1.4f);
        foreach (var x in (ReadOnlySpan<float>)[-60, -14, 32, 78])
            c.Wood(Shape.Box(x, -2, 34, 9, 3), 0xC98A4E, 2, 3, ink: 1);
        c.Bushes(-104, 0x7A4E8A, 0xB878A8, [0xFFF0B0, 0xFFFFFF], land);
    }

    /// <summary>A roof without a house, and the boxes below it.</summary>
    static void Attic(Canvas c, Shape land)
    {
        c.Wool(Shape.Polygon(10, new(-70, 30), new(170, 30), new(50, 176)), 0xB8586A, 12, 12);
        // The roof narrows by about 23 on either side for 28 of height, so each row is drawn in by
        // 22 per end: the first spans -50 to 150, the last 16 to 84.
        for (var row = 0; row < 4; row++)
            c.Fill(Shape.Path(1.8f, 1.8f, new(-50 + row * 22, 54 + row * 28), new(50, 48 + row * 28), new(150 - row * 22, 54 + row * 28)), 0x7A3448,
                .6f);
        c.Fill(Shape.Circle(50, 92, 24), 0x7A4A34).Fill(Shape.Circle(50, 92, 19), 0xFFD86A).Glow(50, 92, 60, 60, 0xFFD86A, .5f);
        // The bars are as long as the pane is wide, 19 either way from (50, 92), and come after
        // the glow so that they stay dark.
        c.Fill(Shape.Line(50, 73, 50, 111, 2, 2), 0x7A4A34).Fill(Shape.Line(31, 92, 69, 92, 2, 2), 0x7A4A34);
        foreach (var (x, y, color) in (ReadOnlySpan<(float, float, int)>)[(-112, 18, 0x9A6238), (-80, 12, 0xC98A4E), (196, 22, 0x8A5638)])
            c.Wood(Shape.Box(x, y, 46, 34, 7), color, 4, 6, ink: 1.5f).Brass(Shape.Box(x, y + 4, 9, 11, 3), ink: 1);
        c.Bushes(-104, 0x7A4E8A, 0xB878A8, [0xFFF0B0, 0xFFC8E0], land);
    }
}

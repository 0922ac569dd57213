/*
 * Paints the parts of a night scene, each method returning a new canvas of its own. Sky is the
 * farthest sheet, and Room stands before it with a round hole in its wall, through which the sky
 * shows. Both cover the same square of 2 * Half units, so their coordinates match. The other
 * methods make small pictures around their own centre: lights, a rosette and a scrap of felt. In
 * all of them y points up and later strokes cover earlier ones, so the order of calls is the order
 * of depth.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The bell loft at night, painted in sheets that stand behind each other, and the lights of its great moment.</summary>
internal static class LoftArt
{
    /// <summary>Half the side of a sheet in design units: it fills the screen however the device is held.</summary>
    public const float Half = 800;

    const int Night = 0x2A2358, Board = 0x4A3A82, Wood = 0x8A5A5E, Violet = 0x241A48;

    /// <summary>
    /// Moon, stars and isles keep near the middle, because Room covers the sky outside a circle of
    /// radius 228 around (0, 44).
    /// </summary>
    public static Canvas Sky(float density)
    {
        var sky = new Canvas(-Half, -Half, Half, Half, density).Fade(Shape.Box(0, 0, 2 * Half, 2 * Half), 0x1E1B4C, 0x6A58B0);
        sky.Glow(0, 60, 420, 420, 0xB8A8FF, .50f).Glow(120, 150, 150, 150, 0xFFF2C8, .55f);
        sky.Felt(Shape.Circle(120, 150, 46), 0xFFF6DC, 0xFFE6A8, rim: 9);
        foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-170, 190, 7), (-90, 240, 4), (20, 232, 5), (-210, 90, 4), (210, 60, 4),
            (-40, 150, 3), (190, 236, 6), (-130, 130, 3)])
            sky.Fill(Shape.Star(x, y, r, r * .45f, 5, .6f), 0xFFE9A8, .9f);
        // Isles and clouds far below.
        sky.Felt(Shape.Oval(-150, -20, 74, 15) | Shape.Polygon(8, new(-205, -24), new(-95, -24), new(-148, -92)), 0x7A72C8, 0x584CA0, relief: .4f);
        sky.Felt(Shape.Oval(190, -52, 46, 10) | Shape.Polygon(6, new(158, -54), new(222, -54), new(190, -100)), 0x7A72C8, 0x584CA0, relief: .4f);
        // The clouds come after the isles to hide their pointed undersides: the right isle ends at
        // -100, and the cloud below it reaches up to -190 + 120 = -70.
        foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-250, -150, 90), (-120, -185, 110), (40, -170, 100), (190, -190, 120),
            (290, -150, 80)])
            sky.Felt(Shape.Circle(x, y, r), 0x9C92DC, 0x6E62B4, relief: .5f);
        return sky;
    }

    /// <summary>The wall with its round window, and the floor with a rug.</summary>
    public static Canvas Room(float density)
    {
        const float windowY = 44, window = 228;
        var all = Shape.Box(0, 0, 2 * Half, 2 * Half);
        var room = new Canvas(-Half, -Half, Half, Half, density);
        var hole = Shape.Circle(0, windowY, window);
        var wall = all - hole;
        room.Felt(wall, Board, Violet, rim: 0);
        // Boards of cloth, sewn together.
        for (var x = -780f; x <= 780; x += 130)
        {
            // Seams are cut at radius 228 + 30 = 258, so that their ends lie under the frame,
            // which reaches to 262. Stitches are left out whole up to 272, so none is cut in half.
            room.Fill(Shape.Box(x, 0, 5, 2 * Half) - hole.Grown(30), Violet, .55f, 2);
            for (var y = -780f; y < 780; y += 26)
                if ((new Vector2(x + 12, y) - new Vector2(0, windowY)).Length() > window + 44)
                    room.Fill(Shape.Box(x + 12, y, 3, 13, 1.5f), 0x9A88DA, .38f);
        }
        var frame = hole.Grown(34) - hole;
        room.Shadow(frame, 0, -10, 16, .5f).Wood(frame, 0xA8705A, rim: 9);
        // Every 30 degrees from the top, at radius 245, the middle of the frame between 228 and
        // 262.
        for (var i = 0; i < 12; i++)
            room.Brass(Shape.Circle(Sin(i * PI / 6) * (window + 17), windowY + Cos(i * PI / 6) * (window + 17), 7));

        // The floor begins where the wall ends, in both orientations.
        const float floor = -226;
        // Reaches from -226 down to -826, past the lower edge of the sheet. The window frame ends
        // at 44 - 262 = -218, so a larger window or a higher floor would make them overlap.
        var ground = Shape.Box(0, floor - 300, 2 * Half, 600);
        room.Fade(ground, 0x6A4670, 0x2E1E48);
        // Gaps between the boards widen from 62 at the wall to 190 near the viewer, so the floor
        // seems to recede.
        for (var i = -14; i <= 14; i++)
            room.Fill(Shape.Line(i * 62, floor, i * 190, floor - 470, 2, 6), Violet, .5f, 2);
        room.Fill(Shape.Box(0, floor, 2 * Half, 12), Wood).Fill(Shape.Box(0, floor - 8, 2 * Half, 5), Violet, .6f, 3);
        // From the largest oval to the smallest, each leaving a band of the one before. The factor
        // .14 is about 64 / 470, which keeps their proportions, and only the outermost has a rim
        // and a shadow.
        foreach (var (grow, color) in (ReadOnlySpan<(float, int)>)[(0, 0xC8506E), (-26, 0xF0B45A), (-44, 0xC8506E), (-110, 0x8A5AB8)])
            room.Felt(Shape.Oval(0, floor - 78, 470 + grow, 64 + grow * .14f), color, color, rim: grow == 0 ? 9 : 0, shadow: grow == 0 ? 8 : 0);

        // Two lamps.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The glow comes first, to lie behind the lamp, and the cord runs up to the edge of
            // the sheet.
            var (x, y) = (side * 440, 24f);
            room.Glow(x, y - 20, 300, 330, 0xFFB060, .50f, 2.2f).Fill(Shape.Line(x, y + 60, x, 800, 3, 3), 0x3A2A4A);
            room.Felt(Shape.Box(x, y, 62, 84, 26), 0xFFF0B8, 0xFFB85A, shadow: 10, ink: 3).Brass(Shape.Box(x, y + 46, 50, 14, 5), ink: 2)
                .Brass(Shape.Box(x, y - 46, 50, 12, 5), ink: 2);
        }
        return room;
    }

    /// <summary>All white.</summary>
    public static Canvas Sheet() => new Canvas(-4, -4, 4, 4, 1).Fill(Shape.Box(0, 0, 16, 16), 0xFFFFFF);

    /// <summary>Light that falls off to all sides, in white.</summary>
    public static Canvas Halo() => new Canvas(-64, -64, 64, 64, 1).Glow(0, 0, 63, 63, 0xFFFFFF, 1, 1.7f);

    public static Canvas Ring() => new Canvas(-64, -64, 64, 64, 2).Fill(Shape.Circle(0, 0, 62), (p, _) =>
    {
        // As a share of the radius: a sharp band at .80 over a wide, faint one at .6. At the rim
        // about .01 of the light is left, so no hard edge shows.
        var r = p.Length() / 62;
        return new(1, 1, 1, Exp(-Pow((r - .80f) / .07f, 2)) * .9f + Exp(-Pow((r - .6f) / .22f, 2)) * .28f);
    }, add: true);

    /// <summary>Beams of light to all sides.</summary>
    public static Canvas Rays() => new Canvas(-256, -256, 256, 256, 1).Fill(Shape.Circle(0, 0, 254), (p, _) =>
    {
        float r = p.Length() / 254, a = Atan2(p.Y, p.X);
        // The factors of the angle must be whole numbers, or a seam would show where Atan2 jumps
        // from pi to -pi.
        var beam = Pow(.5f + .5f * Sin(a * 9), 2.2f) * .7f + Pow(.5f + .5f * Sin(a * 14 + 1), 4) * .5f;
        return new(1, 1, 1, Math.Clamp(beam * Pow(1 - r, 1.25f) * 1.1f, 0, 1));
    }, add: true);

    /// <summary>A rosette of felt, as winners get one, behind a new companion.</summary>
    public static Canvas Rosette(int petal, int between, int disc)
    {
        const int petals = 18;
        var rosette = new Canvas(-260, -260, 260, 260, 1.4f);
        // Even petals first, then the odd ones over them and 8 units farther out, so that each odd
        // petal overlaps both neighbours. The number of petals must be even for the colours to
        // alternate all around.
        for (var round = 0; round < 2; round++)
            for (var i = round; i < petals; i += 2)
            {
                float a = i * MathF.Tau / petals, r = round == 0 ? 196 : 204;
                var color = round == 0 ? between : petal;
                // The angle times 36, the radius of 44 less the inset of 8, gives the length along
                // the edge; the disc below does the same with 178 - 12 = 166.
                rosette.Felt(Shape.Circle(Sin(a) * r, Cos(a) * r, 44), color, color, rim: 8, shadow: 5,
                    along: p => (p - new Vector2(Sin(a), Cos(a)) * r).Length() > 0 ? Atan2(p.Y - Cos(a) * r, p.X - Sin(a) * r) * 36 : 0, inset: 8);
            }
        return rosette.Felt(Shape.Circle(0, 0, 196), petal, petal, rim: 8, shadow: 8).Felt(Shape.Circle(0, 0, 178), disc, disc, rim: 9, shadow: 6,
            along: p => Atan2(p.Y, p.X) * 166, inset: 12).Glow(0, 0, 150, 150, 0xFFE9FF, .38f);
    }

    /// <summary>A scrap of felt.</summary>
    public static Canvas Scrap() => new Canvas(-16, -16, 16, 16, 3).Felt(Shape.Box(0, 0, 25, 17, 5, 8), 0xFFFFFF, 0xDCD4E4, rim: 4);
}

/*
 * Paints the widgets that the screens share into one sheet, each from a formula and not from an
 * image file. Paint makes the sheet, has the shape methods add their sprites under fixed names,
 * lets ResultSprites add its own, and hands the sheet back. A shape method gives the sheet a name,
 * a size, a border and a function for the colour at one point. That function takes distances from
 * Box or a Shape, turns them into coverage with Inside, and stacks layers from the lowest to the
 * topmost.
 */
namespace Vantoria.Content.Art;

/// <summary>The widgets of all screens: paper with an inked edge and toy-like buttons, painted at two pixels a design unit.</summary>
internal static class UiSprites
{
    /// <summary>Design units of a pixel.</summary>
    public const float PixelSize = 0.5f;

    const int Side = 1024;
    const int Ink = 0x4A2F3A, Shade = 0x2B1B2E, White = 0xFFFFFF, Danger = 0xE5484D, PaperFill = 0xFFF8E8, PaperRim = 0xF1D9A8;

    /// <summary>Colours of buttons by their function: top and bottom of the face, and the lip below it.</summary>
    internal static readonly (int Top, int Bottom, int Lip)
        Go = (0xFFB45A, 0xFF7A2E, 0xC9501A),
        Ok = (0x8EE08A, 0x4DB356, 0x2F7F3C),
        Blue = (0x7FD0F5, 0x3D9CD8, 0x2670A6),
        Quiet = (0xB9B3CC, 0x8C86A6, 0x625C80),
        Off = (0xEDE8F2, 0xD9D2E2, 0xB3AAC4),
        Back = (0xFF9FB0, 0xE8607E, 0xAE3A58);

    /// <summary>
    /// Sprite names have to differ, those from ResultSprites included: UiAssets.AddAtlas makes a
    /// dictionary of them, and ToDictionary throws on a second equal key.
    /// </summary>
    public static SpriteSheet Paint()
    {
        var sheet = new SpriteSheet(Side);
        Paper(sheet, "paper", PaperFill, PaperRim);
        PaperTip(sheet, "paper_tip");
        // A save slot with a player, and an empty one.
        Paper(sheet, "bt_dataslot01_1_a", 0xFFF3CC, 0xFFB45A);
        Paper(sheet, "bt_dataslot01_1_c", 0xEFE6F2, 0xB9B3CC);
        Ribbon(sheet, "ribbon", 0xFFB45A, 0xF07A2A, 0xB8501C);
        Button(sheet, "btn_go", Go);
        Button(sheet, "btn_ok", Ok);
        Button(sheet, "btn_blue", Blue);
        Button(sheet, "btn_quiet", Quiet);
        Button(sheet, "btn_off", Off);
        Button(sheet, "btn_back", Back);
        // A tab that is open has the colour of the main action.
        Button(sheet, "bt_if_tab_a", Quiet);
        Button(sheet, "bt_if_tab_b", Go);
        // Invitation of a friend: possible, and already sent.
        Button(sheet, "bt_invite01_a", Ok);
        Button(sheet, "bt_invite01_c", Quiet);
        Plain(sheet, "white", 12, 2, White);
        Plain(sheet, "well", 64, 30, 0xF6E8CB);
        Plain(sheet, "bar", 46, 21, 0x5A3C49, line: 4);
        Plain(sheet, "track", 26, 11, Ink, cover: 0.35f);
        Plain(sheet, "thumb", 26, 11, 0xFFB45A, line: 2, lineColor: 0xC9501A);
        Plain(sheet, "row", 76, 34, White, line: 4, lineColor: 0xEBD3A0);
        Plain(sheet, "slot", 64, 28, 0xFCE2B6, line: 4, lineColor: 0xC99A5B);
        Plain(sheet, "pill", 64, 30, Ink, cover: 0.78f);
        Plain(sheet, "badge", 68, 30, Danger, line: 4);
        Plain(sheet, "badge_new", 60, 28, Danger, line: 4);
        Fill(sheet, "fill");
        Star(sheet, "star", 0xFFF3A8, 0xFFB52E, 0x9A5B10);
        Star(sheet, "check", 0xFFF3A8, 0xFFB52E, 0x9A5B10);
        Arrow(sheet, "arrow_r", toRight: true);
        Arrow(sheet, "arrow_l", toRight: false);
        Network(sheet, "network_a", 0xFFB52E);
        Network(sheet, "network_b", 0xE8607E);
        // Under the names of traits.
        foreach (var (color, paint) in (ReadOnlySpan<(string, int)>)[("purple", 0xA06AD0), ("yellow", 0xF2B830), ("blue", 0x3D9CD8),
            ("green", 0x5BB04A), ("red", 0xE5584A)])
            Plain(sheet, "line_" + color, 12, 4, paint);
        // Choices of the sort windows: taken, and not.
        Plain(sheet, "omakase_sentaku", 76, 30, 0xFFD27A, line: 4, lineColor: 0xC9501A);
        Plain(sheet, "narabijun", 76, 30, White, line: 4, lineColor: 0xEBD3A0);
        // Backgrounds of the marks for a stage's bonuses: kinds of treasure, and all others.
        Plain(sheet, "ic_buff_detail_frame", 76, 34, 0xFFE9B8, line: 4, lineColor: 0xC99A5B);
        Plain(sheet, "ic_buff_category_frame", 76, 34, White, line: 4, lineColor: 0x3D9CD8);
        // An empty place among rewards.
        Plain(sheet, "fr_npc_cannotequip", 64, 28, 0xEDE3D2, line: 4, lineColor: 0xD8C8B0);
        ResultSprites.AddTo(sheet);
        return sheet;
    }

    static void Paper(SpriteSheet sheet, string name, int fill, int rim)
    {
        // Half sizes and radii of rim and fill shrink together, by 4 and by 9 from the ink, which
        // keeps the corners parallel: 4 pixels of ink stay visible, then 5 of rim. The height has
        // 8 more than the side for the shadow, whose edge lies at 60 + 6 + 58 = 124. The border of
        // 56 holds the ink's corner, which ends at 2 + 50 = 52.
        const int side = 120, radius = 50;
        var middle = new Vector2(side / 2f);
        sheet.Add(name, side, side + 8, radius + 6, at => new Layers()
            .Over(Shade, 0.3f * Inside(Box(at, middle + new Vector2(0, 6), middle - new Vector2(3, 2), radius) / 3))
            .Over(Ink, Inside(Box(at, middle, middle - new Vector2(2), radius)))
            .Over(rim, Inside(Box(at, middle, middle - new Vector2(6), radius - 4)))
            .Over(fill, Inside(Box(at, middle, middle - new Vector2(11), radius - 9)))
            // The stitches along the edge.
            .Over(rim, 0.55f * Inside(Math.Abs(Box(at, middle, middle - new Vector2(20), radius - 16)) - 1)));
    }

    /// <summary>Makes a speech bubble of a paper. Its upper part lies over the paper's edge and opens it.</summary>
    static void PaperTip(SpriteSheet sheet, string name)
    {
        // The polygon starts at -20, above the picture, so no upper edge is drawn. Fill reaches up
        // to 0, but rim only to 3 and ink to 8: the upper rows cover the paper's edge with plain
        // fill. The insets of 4 and 9 are those of Paper, so the lines go on in the same widths.
        const int width = 96, height = 60, rimTop = 3, inkTop = 8;
        var body = Shape.Polygon(4, new(8, -20), new(width - 8, -20), new(width / 2f, height - 8));
        sheet.Add(name, width, height, 0, at =>
        {
            var edge = body.At(at);
            return new Layers().Over(Ink, Inside(edge) * Inside(inkTop - at.Y)).Over(PaperRim, Inside(edge + 4) * Inside(rimTop - at.Y))
                .Over(PaperFill, Inside(edge + 9));
        });
    }

    internal static void Button(SpriteSheet sheet, string name, (int Top, int Bottom, int Lip) paint)
    {
        const int side = 84, radius = 34;
        var middle = new Vector2(side / 2f);
        sheet.Add(name, side, side + 6, radius + 4, at =>
        {
            // The face spans 5 to 71 in height and the lip below it 5 to 79, so 8 pixels of lip
            // show under the face.
            var body = Box(at, middle - new Vector2(0, 4), middle - new Vector2(6, 9), radius - 4);
            var gloss = 0.45f * Inside(Math.Abs(body + 4) - 1.4f) * Math.Clamp((side * 0.42f - at.Y) / 12, 0, 1);
            return new Layers()
                .Over(Shade, 0.28f * Inside(Box(at, middle + new Vector2(0, 4), middle - new Vector2(2, 1), radius) / 2))
                .Over(Ink, Inside(Box(at, middle, middle - new Vector2(2, 1), radius)))
                .Over(paint.Lip, Inside(Box(at, middle, middle - new Vector2(6, 5), radius - 4)))
                .Over(paint.Top, paint.Bottom, (at.Y - 8) / (side - 20), Inside(body))
                .Over(White, gloss);
        });
    }

    /// <summary>A band with two notched tails behind it.</summary>
    static void Ribbon(SpriteSheet sheet, string name, int top, int bottom, int dark)
    {
        const int width = 160, height = 84;
        var middle = new Vector2(width / 2f, 36);
        sheet.Add(name, width, height, 56, at =>
        {
            var side = Math.Min(at.X, width - at.X);
            var notch = Math.Max(0, 14 - Math.Abs(at.Y - 50) * 0.7f);
            // The greater of two distances is what both shapes share, here the tail without its
            // notch. At height 50 the notch is 14 deep, so points nearer than 16 to the side are
            // cut; 20 above or below, it is 0.
            var tail = Math.Max(Box(new(side, at.Y), new(26, 50), new(24, 26), 3), notch - (side - 2));
            return new Layers()
                .Over(Ink, Inside(tail))
                .Over(dark, Inside(tail + 4))
                .Over(Ink, Inside(Box(at, middle, new(width / 2f - 26, 33), 16)))
                .Over(dark, Inside(Box(at, middle, new(width / 2f - 30, 29), 13)))
                .Over(top, bottom, at.Y / 64, Inside(Box(at, middle - new Vector2(0, 3), new(width / 2f - 30, 26), 12)));
        });
    }

    /// <summary>
    /// Twice the border, radius + 2, stays within the side in the calls here; "pill" just meets it
    /// with 2 * (30 + 2) = 64. The line is a full shape below the fill and not a ring, so a cover
    /// below 1 together with a line would let the line's colour show through.
    /// </summary>
    static void Plain(SpriteSheet sheet, string name, int side, int radius, int fill, float cover = 1, int line = 0, int lineColor = Ink)
    {
        var middle = new Vector2(side / 2f);
        sheet.Add(name, side, side, radius + 2, at => new Layers()
            .Over(lineColor, line > 0 ? Inside(Box(at, middle, middle - new Vector2(1), radius)) : 0)
            .Over(fill, cover * Inside(Box(at, middle, middle - new Vector2(1 + line), radius - line))));
    }

    static void Arrow(SpriteSheet sheet, string name, bool toRight)
    {
        const int side = 88;
        var body = Shape.Polygon(7, new(26, 20), new(26, side - 20), new(70, side / 2f));
        sheet.Add(name, side, side, 0, at =>
        {
            // Mirrors the point and not the polygon: for the left arrow, 26 is looked up as 88 -
            // 26 = 62.
            var edge = body.At(toRight ? at : at with { X = side - at.X });
            return new Layers().Over(Ink, Inside(edge - 6)).Over(0xC9501A, Inside(edge - 2)).Over(0xFFB45A, 0xFF7A2E, at.Y / side, Inside(edge + 2));
        });
    }

    /// <summary>The content of a gauge, coloured by its widget: white with two darker steps below.</summary>
    static void Fill(SpriteSheet sheet, string name)
    {
        var middle = new Vector2(16, 14);
        sheet.Add(name, 32, 28, 14, at =>
            new Layers().Over(at.Y < 10 ? White : at.Y < 22 ? 0xE0E0E0 : 0xBDBDBD, Inside(Box(at, middle, middle, 13))));
    }

    internal static void Star(SpriteSheet sheet, string name, int top, int bottom, int line)
    {
        const int side = 56;
        const float tenth = MathF.PI / 5;
        Vector2 tip = new(0, side * 0.35f), corner = side * 0.19f * new Vector2(MathF.Sin(tenth), MathF.Cos(tenth));
        // At a right angle to the edge from tip to corner, and of length 1, so that the dot
        // product below is a distance in pixels.
        var outward = Vector2.Normalize(new(tip.Y - corner.Y, corner.X));
        sheet.Add(name, side, side, 0, at =>
        {
            // All ten half rays are one, seen from different sides.
            var from = at - new Vector2(side / 2f, side / 2f + 1);
            var angle = MathF.Atan2(from.X, -from.Y);
            // Turns each direction into its angle from the nearest ray, 0 to 36 degrees: 100 lies
            // nearest to the ray at 72 and becomes 28, and 60 becomes 12.
            angle = Math.Abs(angle - MathF.Round(angle / (2 * tenth)) * 2 * tenth);
            var edge = Vector2.Dot(from.Length() * new Vector2(MathF.Sin(angle), MathF.Cos(angle)) - tip, outward) - 3;
            return new Layers().Over(line, Inside(edge - 4)).Over(top, bottom, at.Y / side, Inside(edge));
        });
    }

    /// <summary>Sign of a network: a large bead in the middle, joined to three small ones.</summary>
    static void Network(SpriteSheet sheet, string name, int color)
    {
        const int side = 72;
        Vector2 middle = new(side / 2f, side / 2f + 2);
        Vector2[] others = [.. Enumerable.Range(0, 3)
            .Select(i => middle + 23 * new Vector2(MathF.Sin(i * MathF.Tau / 3), -MathF.Cos(i * MathF.Tau / 3)))];
        var ties = Array.ConvertAll(others, other => Shape.Line(middle.X, middle.Y, other.X, other.Y, 3, 3));
        sheet.Add(name, side, side, 0, at =>
        {
            var beads = Math.Min(Vector2.Distance(at, middle) - 10, others.Min(other => Vector2.Distance(at, other) - 7));
            // The least distance joins the shapes. Ink and white follow beads and ties, the colour
            // only the beads, so the ties stay white.
            var all = Math.Min(beads, ties.Min(tie => tie.At(at)));
            return new Layers().Over(Ink, Inside(all - 4)).Over(White, Inside(all - 1)).Over(color, Inside(beads + 1));
        });
    }

    /// <summary>Distance to a rounded box; negative inside.</summary>
    internal static float Box(Vector2 at, Vector2 middle, Vector2 half, float radius)
    {
        // Measured from the centre of the corner's arc. With half (10, 10) and radius 4, a point
        // 14 to the right of the middle gives (8, -6), so 0 + 8 - 4 = 4 outside; the middle itself
        // gives (-6, -6), so -6 + 0 - 4 = -10.
        var beyond = Vector2.Abs(at - middle) - half + new Vector2(radius);
        return Math.Min(Math.Max(beyond.X, beyond.Y), 0) + Vector2.Max(beyond, Vector2.Zero).Length() - radius;
    }

    internal static float Inside(float distance) => Math.Clamp(0.5f - distance, 0, 1);
}

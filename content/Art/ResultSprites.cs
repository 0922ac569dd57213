/*
 * Draws reward sprites from formulas and adds them to a sprite sheet. AddTo is the way in: it
 * calls a painter per motif, with names and colours from the tables or written in place, and the
 * painter hands the sheet a function that turns a pixel position into layers of colour. Shapes are
 * signed distances, negative within, which Inside turns into cover. Math.Min joins two shapes,
 * Math.Max keeps what they share, and adding to a distance shrinks the shape. Layers go from back
 * to front, and y grows downwards.
 */
using Vantoria.Content.World.Kinds;
using static Vantoria.Content.Art.UiSprites;

namespace Vantoria.Content.Art;

/// <summary>Pictures of a battle's rewards: boxes, balls of experience, crowns, stars and tickets.</summary>
internal static class ResultSprites
{
    /// <summary>
    /// The painters of square sprites write their coordinates for a side of 72, with the middle at
    /// 36. Changing Side alone would resize the sprite and stretch the gradients but leave the
    /// shapes where they are.
    /// </summary>
    const int Ink = 0x4A2F3A, White = 0xFFFFFF, Side = 72;

    /// <summary>
    /// Rows differ in name and colours alone: Chest gives the present box and the dress the same
    /// shape as the treasure boxes. Band colours the seam and the straps.
    /// </summary>
    static readonly (string Name, int Top, int Bottom, int Band)[] chests =
    [
        ("ic_treasurebox01", 0xD69A5C, 0xA9692F, 0x7C4A1E),
        ("ic_treasurebox02", 0xE6EDF4, 0xA6B4C4, 0x66788C),
        ("ic_treasurebox03", 0xFFE27A, 0xF2A81D, 0xB8691A),
        ("ic_treasurebox04", 0xB79AE8, 0x7A55BE, 0x46307C),
        ("ic_treasurebox05", 0x8CE8E0, 0x2FA9B4, 0x1C6E80),
        ("ic_treasurebox06", 0xE9C9A0, 0xBC8A5A, 0x8C3F3F),
        ("ic_treasurebox07", 0xF6F0FF, 0xC0B4E8, 0xE07AA8),
        ("ic_treasurebox08", 0xA9C79A, 0x64875C, 0x3C5A40),
        ("ic_presentbox09", 0xFF8A98, 0xD8405E, 0xFFE27A),
        ("ic_char_hime", 0xFFB4DC, 0xE86AAE, 0xFFE27A),
        ("ic_up_drop01", 0xFFE27A, 0xF2A81D, 0xD8405E),
        ("ic_dress_princess_dream", 0xFFD6EE, 0xC77BE0, 0x8CE8E0),
    ];

    /// <summary>Light, amber and dark.</summary>
    static readonly (string Name, int Light, int Dark)[] honeys =
    [
        ("ic_honey", 0xFFE88A, 0xF0B030), ("ic_honey_amber", 0xFFA848, 0xC85A10), ("ic_honey_dark", 0xB06A4A, 0x5A2418),
    ];

    /// <summary>
    /// Coins and eggs get the same shaded ball as the rest; a row chooses just the two ends of its
    /// gradient.
    /// </summary>
    static readonly (string Name, int Light, int Dark)[] balls =
    [
        ("ic_result_ball_weapon01", 0xFF9D86, 0xE0493C),
        ("ic_result_ball_acc01", 0x8FD3FA, 0x2F86CE),
        ("ic_result_ball_princess01", 0xFFB2DC, 0xE0559E),
        ("ic_result_ball_princess_acc", 0xC9EE86, 0x6CAF2E),
        ("ic_treasurebox_egg01", 0xFFF3D6, 0xE5B96E),
        ("ic_treasurebox_egg02", 0xD9F1FF, 0x86B6E0),
        ("ic_coin", 0xFFEFA0, 0xF0A41C),
        ("ic_up_coin01", 0xFFEFA0, 0xF0A41C),
    ];

    static readonly (string Name, int Light, int Dark)[] tickets =
    [
        ("ic_ticket_white", 0xFFFFFF, 0xD7DEE8),
        ("ic_ticket_red", 0xFF9FA0, 0xD9414C),
        ("ic_ticket_continue", 0x9CE7B0, 0x38A463),
        ("ic_ticket_gold", 0xFFEFA0, 0xE0A020),
        ("ic_ticket_navigating", 0x9CD2FF, 0x3D86D8),
        ("ic_redraw_ticket01", 0xC5B5FF, 0x7A60D0),
    ];

    public static void AddTo(SpriteSheet sheet)
    {
        Star(sheet, "ic_mission_star01_a", 0xCFC7C4, 0x9C9298, 0x6A5A62);
        Star(sheet, "ic_mission_star01_b", 0xFFF3A8, 0xFFB52E, 0x9A5B10);
        Button(sheet, "result_brack", Quiet);
        Button(sheet, "result_brack02", Blue);
        Button(sheet, "result_red02", Go);
        Button(sheet, "bt_result02-1_a", Blue);
        Button(sheet, "bt_result01-1_b", Go);
        Crown(sheet, "ic_ranking_1", 0xFFE98A, 0xF4A81C);
        Crown(sheet, "ic_ranking_2", 0xF2F6FA, 0xA9B7C6);
        Crown(sheet, "ic_ranking_3", 0xF2B98A, 0xB56A36);
        Pause(sheet, "ic_pause");
        // Seven rows from the top, five bits each, the highest bit on the left: 0b01110 sews
        // columns 1 to 3. Rank looks up rows 0 to 6, so a shorter array would throw.
        Rank(sheet, "ic_rankS_big", [0b01110, 0b10001, 0b10000, 0b01110, 0b00001, 0b10001, 0b01110], 0xFFE27A, 0xF2971D);
        Rank(sheet, "ic_rankA_big", [0b01110, 0b10001, 0b10001, 0b11111, 0b10001, 0b10001, 0b10001], 0xFF9FA0, 0xD9414C);
        Rank(sheet, "ic_rankB_big", [0b11110, 0b10001, 0b10001, 0b11110, 0b10001, 0b10001, 0b11110], 0x8FD3FA, 0x2F86CE);
        Rank(sheet, "ic_rankC_big", [0b01110, 0b10001, 0b10000, 0b10000, 0b10000, 0b10001, 0b01110], 0xC9EE86, 0x6CAF2E);
        // Five rows of 17 bits: three letters of 5 columns with an empty column between them, 5 +
        // 1 + 5 + 1 + 5. The width has to agree with the constant columns in Word.
        Word(sheet, "mark_new", [0b10001_0_11111_0_10001, 0b11001_0_10000_0_10001, 0b10101_0_11110_0_10101, 0b10011_0_10000_0_11011,
            0b10001_0_11111_0_10001], 0xFF8A7A, 0xD93A3A);
        Ready(sheet, "mark_max");
        for (var size = 1; size <= 3; size++)
            Sparks(sheet, DressDef.ExtraSprite(size), size);
        Danger(sheet, "ic_danger", 1);
        Danger(sheet, "ic_danger2", 2);
        foreach (var (name, top, bottom, band) in chests)
            Chest(sheet, name, top, bottom, band);
        foreach (var (name, light, dark) in balls)
            Ball(sheet, name, light, dark);
        foreach (var (name, light, dark) in tickets)
            Ticket(sheet, name, light, dark);
        Medal(sheet, "ic_medal");
        Shell(sheet, "ic_shell");
        foreach (var (name, light, dark) in honeys)
            Honey(sheet, name, light, dark);
    }

    /// <summary>A brass button with four holes.</summary>
    static void Medal(SpriteSheet sheet, string name) => sheet.Add(name, Side, Side, 0, at =>
    {
        var fromMiddle = at - new Vector2(36);
        var edge = fromMiddle.Length() - 33;
        // Abs folds the four quarters onto one, so a single hole at (7.5, 7.5) from the middle
        // appears four times, at 28.5 and 43.5 on both axes.
        var holes = Vector2.Distance(Vector2.Abs(fromMiddle), new(7.5f)) - 4.2f;
        return new Layers()
            .Over(Ink, Inside(edge))
            .Over(0xC8F0B8, 0x3E9A78, at.Y / Side, Inside(edge + 4))
            .Over(0x2C7458, Inside(Math.Abs(edge + 12) - 1.5f))
            .Over(Ink, Inside(holes));
    });

    /// <summary>A scallop: ribs fan out from its foot.</summary>
    static void Shell(SpriteSheet sheet, string name) => sheet.Add(name, Side, Side, 0, at =>
    {
        const int ribs = 7;
        var fromFoot = at - new Vector2(36, 62);
        var (far, turn) = (fromFoot.Length(), MathF.Atan2(fromFoot.X, -fromFoot.Y));
        // Runs from 0 in a groove to 1 on a rib. With 7 * .78 = 5.46, ribs peak at turns of 0 and
        // ±.575 radians, and grooves lie at ±.288 and ±.863. The last layer draws its lines where
        // this is below .16, but not within 12 pixels of the foot.
        var wave = MathF.Abs(MathF.Cos(turn * ribs * .78f));
        // The outer edge swings between 50 and 55 pixels from the foot. The angle past .88 radians
        // is multiplied by the distance, which makes it a length in pixels like the other term.
        var fan = Math.Max(far - 50 - 5 * wave, (Math.Abs(turn) - .88f) * far);
        var whole = Math.Min(fan, Box(at, new(36, 60), new(13, 7), 4));
        return new Layers()
            .Over(Ink, Inside(whole - 3))
            .Over(0xFFE4DC, 0xF08C8C, at.Y / Side, Inside(whole + 1))
            .Over(0xC85A70, .8f * Inside(Math.Max((wave - .16f) * 9, Math.Max(whole + 4, 12 - far))));
    });

    /// <summary>A jar with a cloth over its mouth.</summary>
    static void Honey(SpriteSheet sheet, string name, int light, int dark) => sheet.Add(name, Side, Side, 0, at =>
    {
        // The two distances stay apart because jar and cloth are filled separately; their minimum
        // gives one common outline in ink.
        var (jar, cloth) = (Box(at, new(36, 43), new(27, 26), 13), Box(at, new(36, 15), new(25, 10), 6));
        return new Layers()
            .Over(Ink, Inside(Math.Min(jar, cloth)))
            .Over(light, dark, (at.Y - 20) / 48, Inside(jar + 4))
            .Over(White, .6f * Inside(Box(at, new(20, 42), new(3, 11), 3)))
            .Over(0xFFF4DC, 0xE8C8A0, at.Y / 26, Inside(cloth + 4))
            .Over(0xD8583A, Inside(Box(at, new(36, 24), new(24, 2), 1)));
    });

    /// <summary>A lid over a body, with a band and a lock of the same metal.</summary>
    static void Chest(SpriteSheet sheet, string name, int top, int bottom, int band) => sheet.Add(name, Side, Side, 0, at =>
    {
        // The rounder lid covers y 7 to 45 and the body 26 to 66. They overlap, so the joined
        // outline has no gap at the seam.
        var whole = Math.Min(Box(at, new(36, 26), new(31, 19), 17), Box(at, new(36, 46), new(29, 20), 7));
        var seam = Math.Abs(at.Y - 34) - 2;
        // Two vertical straps, 7 pixels wide, around x = 18 and x = 54. Below they are joined with
        // the seam and cut to whole + 4, so that the ink rim stays free. The lock comes after the
        // band because it lies on top of it.
        var straps = Math.Min(Math.Abs(at.X - 18), Math.Abs(at.X - 54)) - 3.5f;
        return new Layers()
            .Over(Ink, Inside(whole))
            .Over(top, bottom, at.Y / Side, Inside(whole + 4))
            .Over(White, 0.5f * Inside(Math.Max(Math.Abs(whole + 9) - 1.5f, at.Y - 22)))
            .Over(band, Inside(Math.Max(Math.Min(seam, straps), whole + 4)))
            .Over(Ink, Inside(Box(at, new(36, 37), new(9, 10), 5)))
            .Over(0xFFE27A, 0xF2A81D, (at.Y - 30) / 16, Inside(Box(at, new(36, 37), new(6, 7), 3)))
            .Over(Ink, Inside(Box(at, new(36, 38), new(1.6f, 3.2f), 1.5f)));
    });

    static void Ball(SpriteSheet sheet, string name, int light, int dark) => sheet.Add(name, Side, Side, 0, at =>
    {
        // The gradient starts at (27, 24), not in the middle, so that light seems to fall from the
        // upper left. The last layer is a thin ring 9 pixels inside the edge, kept only below y =
        // 44 as a reflection.
        var edge = Vector2.Distance(at, new(36, 36)) - 33;
        return new Layers()
            .Over(Ink, Inside(edge))
            .Over(light, dark, Vector2.Distance(at, new(27, 24)) / 42, Inside(edge + 4))
            .Over(White, 0.8f * Inside(Vector2.Distance(at, new(25, 22)) - 6))
            .Over(White, 0.35f * Inside(Math.Max(Math.Abs(edge + 9) - 1.5f, 44 - at.Y)));
    });

    /// <summary>Two bars on a wooden rim.</summary>
    static void Pause(SpriteSheet sheet, string name)
    {
        const int side = 116;
        var middle = new Vector2(side / 2f);
        sheet.Add(name, side, side, 0, at =>
        {
            var edge = Vector2.Distance(at, middle) - 55;
            return new Layers()
                .Over(Ink, Inside(edge))
                .Over(0xE9B872, 0xB97A3A, at.Y / side, Inside(edge + 4))
                .Over(Ink, Inside(edge + 12))
                .Over(0xFFF8E8, 0xF6E8CB, at.Y / side, Inside(edge + 15))
                .Over(Ink, Inside(Box(new(Math.Abs(at.X - middle.X), at.Y), new(12, middle.Y), new(6, 19), 4)));
        });
    }

    /// <summary>A letter in cross-stitch on a button.</summary>
    static void Rank(SpriteSheet sheet, string name, int[] rows, int light, int dark)
    {
        const int side = 116, stitch = 11;
        var middle = new Vector2(side / 2f);
        sheet.Add(name, side, side, 0, at =>
        {
            var edge = Vector2.Distance(at, middle) - 56;
            // Position counted in stitches from the letter's top left corner. The middle of the
            // button, (58, 58), becomes (2.5, 3.5), the middle of a grid of 5 by 7.
            var place = (at - middle) / stitch + new Vector2(2.5f, 3.5f);
            // Floor matters left of and above the grid: a plain cast would turn -.3 into 0 and sew
            // half-cells outside the letter.
            var (column, row) = ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
            // The range is tested before the row is looked up, so pixels outside the grid never
            // index the array. Column 0 is bit 4.
            var isSewn = column is >= 0 and < 5 && row is >= 0 and < 7 && (rows[row] >> (4 - column) & 1) != 0;
            // Pixels from the middle of the cell, without sign. Where X and Y are equal the point
            // lies on a diagonal, so one formula yields both arms of the cross; the wider ink
            // below the white gives it an edge.
            var within = Vector2.Abs(place - new Vector2(column, row) - new Vector2(0.5f)) * stitch;
            return new Layers()
                .Over(Ink, Inside(edge))
                .Over(light, dark, at.Y / side, Inside(edge + 4))
                .Over(White, 0.7f * Inside(Math.Abs(edge + 10) - 1))
                .Over(Ink, isSewn ? Inside(Math.Abs(within.X - within.Y) - 3.4f) : 0)
                .Over(White, isSewn ? Inside(Math.Abs(within.X - within.Y) - 2) : 0);
        });
    }

    /// <summary>Three letters in small stitches, to be sewn on a thing.</summary>
    static void Word(SpriteSheet sheet, string name, int[] rows, int light, int dark)
    {
        const int width = 88, height = 44, stitch = 4, columns = 17;
        sheet.Add(name, width, height, 0, at =>
        {
            var edge = Box(at, new(width / 2f, height / 2f), new(width / 2f - 1, height / 2f - 1), 14);
            // The grid is 17 * 4 = 68 pixels wide and 4 per row high, centred on the patch. With
            // five rows it starts at (10, 12). Stitches are plain squares here, without soft
            // edges.
            var place = (at - new Vector2(width, height) / 2) / stitch + new Vector2(columns, rows.Length) / 2;
            var (column, row) = ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
            var isSewn = column is >= 0 and < columns && row >= 0 && row < rows.Length && (rows[row] >> (columns - 1 - column) & 1) != 0;
            return new Layers().Over(Ink, Inside(edge)).Over(light, dark, at.Y / height, Inside(edge + 4)).Over(White, isSewn ? 1 : 0);
        });
    }

    /// <summary>What has learned all can be improved: an arrow, as at the companions' training.</summary>
    static void Ready(SpriteSheet sheet, string name)
    {
        const int width = 88, height = 44;
        sheet.Add(name, width, height, 0, at =>
        {
            var from = at - new Vector2(width, height) / 2;
            var edge = Box(at, new(width / 2f, height / 2f), new(width / 2f - 1, height / 2f - 1), 14);
            // A triangle with its tip at y = -14 and its base at y = 2, 32 pixels wide. The
            // slanting sides are scaled by .71, about 1 / √2, to give true pixel distances. The
            // shaft starts at y = -1 and so overlaps the base.
            var tip = Math.Max((Math.Abs(from.X) - from.Y - 14) * .71f, from.Y - 2);
            var arrow = Math.Min(tip, Box(from, new(0, 7), new(6, 8), 1));
            return new Layers().Over(Ink, Inside(edge)).Over(0x8CDC5C, 0x3E9A3A, at.Y / height, Inside(edge + 4)).Over(White, Inside(arrow));
        });
    }

    /// <summary>Sparks whose number shows the value of a dress's additional effect.</summary>
    static void Sparks(SpriteSheet sheet, string name, int count)
    {
        const int height = 44, step = 25;
        // One spark takes 43 pixels and each further one 25 more: 43, 68 and 93. The arms reach 17
        // pixels, so neighbours run into each other and the minimum melts them together.
        sheet.Add(name, height - 1 + (count - 1) * step, height, 0, at =>
        {
            var spark = float.MaxValue;
            for (var i = 0; i < count; i++)
            {
                var from = Vector2.Abs(at - new Vector2(height / 2f + i * step, height / 2f));
                // Between a square on its tip and four thin rays.
                const float waist = .62f;
                // With an exponent below 1 the sides bend inwards: rays reach 17 pixels along the
                // axes but only about 5.6 in x and y on the diagonals. The factor .7 tones down
                // the steeper growth of this measure, which isn't a true distance.
                spark = Math.Min(spark, (MathF.Pow(MathF.Pow(from.X, waist) + MathF.Pow(from.Y, waist), 1 / waist) - 17) * .7f);
            }
            return new Layers().Over(Ink, Inside(spark - 5)).Over(0xFFFBD8, 0xFFC83E, at.Y / height, Inside(spark));
        });
    }

    static void Danger(SpriteSheet sheet, string name, int marks)
    {
        var width = marks == 1 ? 122 : 170;
        sheet.Add(name, width, 61, 0, at =>
        {
            var edge = Box(at, new(width / 2f, 30.5f), new(width / 2f - 2, 28), 20);
            // For two marks x is folded about the middle, so the one mark drawn 22 pixels away
            // appears on both sides.
            var x = marks == 1 ? at.X - width / 2f : Math.Abs(at.X - width / 2f) - 22;
            var mark = Math.Min(Box(new(x, at.Y), new(0, 24), new(5, 13), 5), Vector2.Distance(new(x, at.Y), new(0, 46)) - 5.5f);
            return new Layers().Over(Ink, Inside(edge)).Over(0xFF8A7A, 0xD93A3A, at.Y / 61, Inside(edge + 4)).Over(White, Inside(mark));
        });
    }

    static void Crown(SpriteSheet sheet, string name, int top, int bottom) => sheet.Add(name, Side, Side, 0, at =>
    {
        // Three tips between a flat foot and the sky.
        var side = Math.Abs(at.X - 36);
        // The upper edge by distance from the middle: 16 at the middle tip, down to 37 at 14
        // pixels, up again to about 18.6 at 30. Both branches give 37 at 14, so the edge has no
        // step.
        var height = side < 14 ? 16 + side * 1.5f : 37 - (side - 14) * 1.15f;
        var body = Math.Max(Math.Max(height - at.Y, at.Y - 58), side - 30) * 0.75f;
        // Balls of radius 6 on the tips. Since side has no sign, the ball at 29 stands for the
        // left and the right one.
        var tips = Math.Min(Vector2.Distance(new(side, at.Y), new(0, 14)), Vector2.Distance(new(side, at.Y), new(29, 20))) - 6;
        var whole = Math.Min(body, tips);
        return new Layers()
            .Over(Ink, Inside(whole - 2))
            .Over(top, bottom, at.Y / Side, Inside(whole + 2))
            .Over(0xE5484D, Inside(Vector2.Distance(at, new(36, 47)) - 5));
    });

    static void Ticket(SpriteSheet sheet, string name, int light, int dark) => sheet.Add(name, Side, Side, 0, at =>
    {
        // Bitten at both ends, as if torn off a roll.
        var side = Math.Min(at.X, Side - at.X);
        // The maximum takes a circle of radius 7 out of the box. It is centred 2 pixels from the
        // nearer end, so one formula bites both.
        var whole = Math.Max(Box(at, new(36, 36), new(33, 22), 6), 7 - Vector2.Distance(new(side, at.Y), new(2, 36)));
        // The tear line at x = 52 is 2 pixels wide, and the sine breaks it into dashes about 7.9
        // pixels apart. Multiplying by the cover of whole + 8 ends it before the rim.
        return new Layers()
            .Over(Ink, Inside(whole))
            .Over(light, dark, at.Y / Side, Inside(whole + 4))
            .Over(White, 0.6f * Inside(Math.Max(Math.Abs(at.X - 52) - 1, MathF.Sin(at.Y * 0.8f) * 2)) * Inside(whole + 8))
            .Over(White, 0.85f * Inside(Vector2.Distance(at, new(32, 36)) - 9));
    });
}

/*
 * Paints the logo as three separate images and stores each in a bundle as its own atlas. The
 * letter layout is computed in one place, from the font's widths, and serves both the painted word
 * and the position reported for the bell, so the two agree as long as both get the same font. Each
 * call reads the font file afresh; nothing is kept between calls. Positions are in design units
 * with y upwards and x = 0 at the middle of the word.
 */
using static System.MathF;

namespace Vantoria.Content.Art;

/// <summary>The maker's name, sewn on a felt morning: the sky behind it, the word, and the bell that dots its i.</summary>
internal static class LogoArt
{
    /// <summary>The names of the atlases, each with one sprite of the same name.</summary>
    public const string SkyName = "logo_sky", WordName = "logo_word", BellName = "logo_bell";

    /// <summary>Of the word, in the content folder.</summary>
    public const string Font = "Fonts/Rounded-ExtraBold.ttf";

    /// <summary>Pixels of a design unit; the sky is soft anyway.</summary>
    const float WordDensity = 2.2f, SkyDensity = 1.3f;

    const float BellSize = 30, LetterSize = 190;

    /// <summary>
    /// The dotless ı must stay: the bell's place is found by looking for it, and the lookup throws
    /// without it.
    /// </summary>
    const string Text = "Vantorıa";

    /// <summary>Distance from the bell's centre to its ring.</summary>
    public const float BellRing = 1.1f * BellSize;

    // The widest screen in design units.
    public const float SkyWidth = 1440, SkyHeight = 620;

    /// <summary>In design units.</summary>
    public static readonly Vector2 WordSize = new(880, 280);

    /// <inheritdoc cref="WordSize"/>
    public const float BellSide = 88;

    /// <summary>
    /// Taken in turn by letter index, so the fifth letter starts again with the first pair.
    /// </summary>
    static readonly (int High, int Low)[] felts = [(0xFF7A5A, 0xD8383E), (0xFFB84A, 0xEE7A2A), (0x5FCFC0, 0x2A8E96), (0x8AB4F5, 0x4A6AC8)];

    public static void AddTo(BundleWriter bundle, string contentFolder)
    {
        PaintedAtlas.Add(bundle, SkyName, Sky(), isOpaque: true);
        PaintedAtlas.Add(bundle, WordName, Word(LettersIn(contentFolder)), isOpaque: false);
        PaintedAtlas.Add(bundle, BellName, Bell(), isOpaque: false);
    }

    /// <summary>Position of the ring at which the bell hangs.</summary>
    public static Vector2 BellPlace(string contentFolder)
    {
        var (_, _, middle, foot, _) = Places(LettersIn(contentFolder)).First(place => place.Letter == 'ı');
        return new(middle + 4, foot + LetterSize * 0.70f + 2.15f * BellSize);
    }

    static Letters LettersIn(string contentFolder) => new(File.ReadAllBytes(Path.Combine(contentFolder, Font)));

    /// <summary>
    /// Widths are simply summed, without kerning, so starting at minus half the total centres the
    /// word. Even letters sit 4 higher and odd ones 4 lower, and the line sags towards both ends:
    /// an even letter with its middle at 300 has its foot at -95 + 4 - 10 = -101.
    /// </summary>
    static IEnumerable<(char Letter, float X, float Middle, float Foot, int Turn)> Places(Letters letters)
    {
        var x = -letters.Width(Text) * LetterSize / 2;
        for (var i = 0; i < Text.Length; i++)
        {
            float advance = letters.Width(Text[i..(i + 1)]) * LetterSize, middle = x + advance / 2;
            var (lift, turn) = i % 2 == 0 ? (4, 2) : (-4, -2);
            yield return (Text[i], x, middle, -LetterSize / 2 + lift - middle * middle / 9000, turn);
            x += advance;
        }
    }

    static Canvas Word(Letters letters)
    {
        var canvas = new Canvas(-WordSize.X / 2, -130, WordSize.X / 2, WordSize.Y - 130, WordDensity) { Grain = 1.1f };
        // Made an array because the passes below go over it repeatedly; a lazy query would measure
        // every glyph again each time.
        var word = Places(letters).Select(place => letters.Shape(place.Letter, place.X, place.Foot, LetterSize)
            .Turned(place.Turn - place.Middle * 0.02f, place.Middle, 0)).ToArray();
        // Each layer is finished for all letters before the next begins, or a letter's shadow and
        // backing would cover its left neighbour. Distances are known only 40 / 200 * 190 = 38
        // units beyond a letter, so growth must stay below that.
        foreach (var letter in word)
            canvas.Shadow(letter.Grown(14), 3, -10, 13, 0.4f);
        foreach (var letter in word)
            canvas.Fill(letter.Grown(15), Canvas.Ink);
        foreach (var letter in word)
            canvas.Felt(letter.Grown(11.5f), 0xFFFBEA, 0xFFE3B0, rim: 4, relief: 0.6f);
        for (var i = 0; i < word.Length; i++)
        {
            var (high, low) = felts[i % felts.Length];
            canvas.Fill(word[i].Grown(1.7f), Canvas.Ink, 0.55f)
                .Felt(word[i], high, low, rim: 8, along: p => p.X * 0.8f + p.Y);
        }
        return canvas;
    }

    static Canvas Bell()
    {
        // The upper circle with its outline reaches 30.6 + 7.8 + 2.4 = 40.8 of the 44 units
        // available; a bell size above about 32 would be cut off.
        const float half = BellSide / 2;
        var canvas = new Canvas(-half, -half, half, half, WordDensity);
        return canvas.Fill((Canvas.BellShape(0, 0, BellSize) | Shape.Circle(0, -BellSize * 0.86f, BellSize * 0.2f)
            | Shape.Circle(0, BellSize * 1.02f, BellSize * 0.26f)).Grown(2.4f), Canvas.Ink).Bell(0, 0, BellSize);
    }

    public static Canvas Sky()
    {
        const float right = SkyWidth / 2, high = SkyHeight / 2;
        var canvas = new Canvas(-right, -high, right, high, SkyDensity) { Grain = 1.6f };
        // The bands overlap from -30 to -20 and share the colour where they meet, which hides the
        // seam. Both extend past the canvas, keeping their edges out of sight and leaving no gaps
        // in an image stored as opaque.
        canvas.Felt(Shape.Box(0, -170, SkyWidth + 40, 300), 0xB4E8E2, 0xFFF4D2, rim: 0)
            .Felt(Shape.Box(0, 170, SkyWidth + 40, 400), 0x52B4D2, 0xB4E8E2, rim: 0);
        // The sun stands behind the word.
        canvas.Fill(Shape.Circle(0, -40, 230), 0xFFFBE4, 0.75f, soft: 220);
        Cloud(canvas, -430, 150, 1.2f);
        Cloud(canvas, 400, 190, 0.9f);
        Cloud(canvas, 560, -20, 1.1f);
        Cloud(canvas, -590, -40, 0.8f);
        // The farther hill comes first, so that the nearer one covers its foot.
        Hill(canvas, x => -206 + 26 * Sin(x / 210 + 2), 0xC4E6A0, 0x8CC88C);
        Hill(canvas, x => -246 + 22 * Sin(x / 170), 0xA6DC5A, 0x6FB548);
        return canvas;

        static void Hill(Canvas canvas, Func<float, float> height, int top, int low) =>
            canvas.Felt(Shape.Hill(height, -right, right, -high - 20, -170), top, low, rim: 9, shadow: 12, along: p => p.X, inset: 9);

        // Joined into one shape before painting, so the rim follows the outline of the whole cloud
        // instead of each puff.
        static void Cloud(Canvas canvas, float x, float y, float size) => canvas.Felt(
            Shape.Circle(x - 46 * size, y, 30 * size) | Shape.Circle(x, y + 16 * size, 42 * size) | Shape.Circle(x + 48 * size, y, 32 * size)
            | Shape.Box(x, y - 14 * size, 150 * size, 32 * size, 16 * size), 0xFFFFFF, 0xF3E2E6, rim: 10 * size, shadow: 9);
    }
}

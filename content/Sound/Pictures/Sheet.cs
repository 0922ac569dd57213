/*
 * Holds a picture of four bytes a pixel, paints it through Box and saves it as PNG. The
 * constructor and Text paint through Box as well, and since Box cuts off what lies outside, shapes
 * may reach over the edges.
 */
namespace Vantoria.Content.Sound;

/// <summary>A sheet of squared paper for pictures of sound.</summary>
internal sealed class Sheet
{
    readonly Picture picture;

    public Sheet(int width, int height)
    {
        picture = new(width, height);
        // Makes the sheet opaque once and for all: Box changes only the three colour bytes, not
        // the fourth.
        Array.Fill(picture.Rgba, byte.MaxValue);
        Box(0, 0, width, height, 0xFFF8E8);
    }

    public void Box(int x, int y, int width, int height, uint color, float cover = 1)
    {
        for (var row = Math.Max(0, y); row < Math.Min(picture.Height, y + height); row++)
            for (var column = Math.Max(0, x); column < Math.Min(picture.Width, x + width); column++)
                for (var c = 0; c < 3; c++)
                {
                    ref var pixel = ref picture.Rgba[(row * picture.Width + column) * 4 + c];
                    // The shift picks red, green and blue for c = 0, 1 and 2. Cover runs from 0 to
                    // 1: at 0.5, a byte of 255 painted with 47 becomes 151.
                    pixel = (byte)(pixel + ((int)(color >> 16 - 8 * c & 255) - pixel) * cover);
                }
    }

    public void Text(int x, int y, string text, uint color = 0x4A2F3A, int size = 2)
    {
        foreach (var c in text.ToUpperInvariant())
        {
            // The bit 4 is the left square: a digit of 2 fills the middle one, 5 the two outer
            // ones.
            if (glyphs.TryGetValue(c, out var rows))
                for (var row = 0; row < 5; row++)
                    for (var column = 0; column < 3; column++)
                        if ((rows[row] - '0' & 4 >> column) != 0)
                            Box(x + column * size, y + row * size, size, size, color);
            // Three squares and a gap. A character without a glyph, such as a space, moves on too
            // and leaves a blank.
            x += 4 * size;
        }
    }

    public void Save(string path) => File.WriteAllBytes(path, picture.ToPng());

    /// <summary>Letters of three by five squares: one digit a row, its bits are the squares.</summary>
    static readonly Dictionary<char, string> glyphs = (
        "A25755 B65656 C34443 D65556 E74647 F74644 G34553 H55755 I72227 J11152 K55655 L44447 M57755 N65555 O25552 P65644 Q25563 R65655 "
        + "S34216 T72222 U55557 V55552 W55775 X55255 Y55222 Z71247 075557 126227 271747 371717 455711 574717 674757 771122 875757 975717 "
        + "-00700 .00002 /11244 :02020 %51245 #57575 +02720 _00007 '22000 (12221 )42224").Split(' ').ToDictionary(g => g[0], g => g[1..]);
}

/*
 * Turns a picture into a complete JPEG file in memory. The static Write scales the step tables to
 * the quality and gives each picture its own writer, which holds the output and the bits that
 * don't fill a byte yet. The headers go straight to the file and must precede the first coded bit.
 * Then each square of 8 by 8 pixels passes through AddBlock once per channel, and its numbers
 * reach the file through AddNumber and Add. The last bits must be flushed before the end marker.
 */
namespace Vantoria.Engine.Drawing.Pictures;

/// <summary>Writes pictures as baseline JPEG files, without alpha and with full colour resolution.</summary>
sealed class JpegWriter
{
    /// <summary>The order in which the 64 frequencies of a block are written.</summary>
    static readonly byte[] order =
    [
        0, 1, 8, 16, 9, 2, 3, 10, 17, 24, 32, 25, 18, 11, 4, 5, 12, 19, 26, 33, 40, 48, 41, 34, 27, 20, 13, 6, 7, 14, 21, 28,
        35, 42, 49, 56, 57, 50, 43, 36, 29, 22, 15, 23, 30, 37, 44, 51, 58, 59, 52, 45, 38, 31, 39, 46, 53, 60, 61, 54, 47, 55, 62, 63,
    ];

    // The tables of the standard's annex K: how coarsely each frequency is kept at quality 50, and the codes.
    static readonly byte[] brightSteps =
    [
        16, 11, 10, 16, 24, 40, 51, 61, 12, 12, 14, 19, 26, 58, 60, 55, 14, 13, 16, 24, 40, 57, 69, 56, 14, 17, 22, 29, 51, 87, 80, 62,
        18, 22, 37, 56, 68, 109, 103, 77, 24, 35, 55, 64, 81, 104, 113, 92, 49, 64, 78, 87, 103, 121, 120, 101, 72, 92, 95, 98, 112, 100, 103, 99,
    ];

    static readonly byte[] colourSteps =
    [
        17, 18, 24, 47, 99, 99, 99, 99, 18, 21, 26, 66, 99, 99, 99, 99, 24, 26, 56, 99, 99, 99, 99, 99, 47, 66, 99, 99, 99, 99, 99, 99,
        99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99, 99,
    ];

    /// <summary>
    /// Entry i counts the codes of i + 1 bits; the symbols follow in the order of their codes.
    /// </summary>
    static readonly byte[] levelCounts = [0, 1, 5, 1, 1, 1, 1, 1, 1, 0, 0, 0, 0, 0, 0, 0];
    static readonly byte[] levelSymbols = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];
    static readonly byte[] detailCounts = [0, 2, 1, 3, 3, 2, 4, 3, 5, 5, 4, 4, 0, 0, 1, 0x7D];
    /// <summary>
    /// The high four bits of a symbol are the zeros skipped before a number, the low four the
    /// number's length in bits.
    /// </summary>
    static readonly byte[] detailSymbols = Convert.FromHexString(
        "01020300041105122131410613516107227114328191A1082342B1C11552D1F02433627282090A161718191A25262728292A3435363738393A43444546474849" +
        "4A535455565758595A636465666768696A737475767778797A838485868788898A92939495969798999AA2A3A4A5A6A7A8A9AAB2B3B4B5B6B7B8B9BAC2C3C4C5" +
        "C6C7C8C9CAD2D3D4D5D6D7D8D9DAE1E2E3E4E5E6E7E8E9EAF1F2F3F4F5F6F7F8F9FA");

    /// <summary>
    /// Must stand below the counts and symbols, since static fields are initialised in textual
    /// order.
    /// </summary>
    static readonly (int Code, int Length)[] levelCodes = Codes(levelCounts, levelSymbols), detailCodes = Codes(detailCounts, detailSymbols);
    /// <summary>
    /// Entry 8 * u + x is the cosine wave of frequency u at pixel x, scaled so that applying it to
    /// rows and then columns needs no further factor.
    /// </summary>
    static readonly float[] waves = [.. Enumerable.Range(0, 64).Select(i =>
        MathF.Cos((2 * (i % 8) + 1) * (i / 8) * MathF.PI / 16) * (i / 8 == 0 ? MathF.Sqrt(0.125f) : 0.5f))];

    readonly MemoryStream file = new();
    /// <summary>
    /// Between calls of Add fewer than 8 bits are pending, so there is room for the next code.
    /// </summary>
    int bits, bitCount;

    public static byte[] Write(Picture picture, int quality)
    {
        var writer = new JpegWriter();
        quality = Math.Clamp(quality, 1, 100);
        // Percentage of the steps at quality 50: 75 gives 50, so a step of 16 becomes 8; 100 gives
        // 0, which the clamp raises to 1, as steps are divisors.
        var scale = quality < 50 ? 5000 / quality : 200 - quality * 2;
        byte[] Steps(byte[] at50) => [.. at50.Select(s => (byte)Math.Clamp((s * scale + 50) / 100, 1, 255))];
        writer.Write(picture, Steps(brightSteps), Steps(colourSteps));
        return writer.file.ToArray();
    }

    void Write(Picture picture, byte[] bright, byte[] colour)
    {
        file.Write([0xFF, 0xD8]);
        AddPart(0xE0, [.. "JFIF\0"u8, 1, 1, 0, 0, 1, 0, 1, 0, 0]);
        // The file wants the steps in the order of writing, while AddBlock indexes them row by
        // row.
        AddPart(0xDB, [0, .. order.Select(i => bright[i]), 1, .. order.Select(i => colour[i])]);
        int w = picture.Width, h = picture.Height;
        // Height comes before width, each in two bytes. 0x11 means no channel is reduced; the
        // number after it picks the step table.
        AddPart(0xC0, [8, (byte)(h >> 8), (byte)h, (byte)(w >> 8), (byte)w, 3, 1, 0x11, 0, 2, 0x11, 1, 3, 0x11, 1]);
        AddPart(0xC4, [0, .. levelCounts, .. levelSymbols, 0x10, .. detailCounts, .. detailSymbols]);
        AddPart(0xDA, [3, 1, 0, 2, 0, 3, 0, 0, 63, 0]);

        Span<float> red = stackalloc float[64], green = stackalloc float[64], blue = stackalloc float[64];
        // The level of the previous block in each channel, since only differences are stored.
        Span<int> last = [0, 0, 0];
        for (var y = 0; y < h; y += 8)
            for (var x = 0; x < w; x += 8)
            {
                for (var i = 0; i < 64; i++)
                {
                    // Blocks that reach over the right or lower border repeat the last column or
                    // row: at width 10, the second block reads columns 8, 9, 9 and so on.
                    var at = (Math.Min(y + i / 8, h - 1) * w + Math.Min(x + i % 8, w - 1)) * 4;
                    float r = picture.Rgba[at], g = picture.Rgba[at + 1], b = picture.Rgba[at + 2];
                    // From here red holds brightness, green the blue difference and blue the red
                    // difference. Only brightness is shifted by 128, as the differences already
                    // centre on 0.
                    red[i] = 0.299f * r + 0.587f * g + 0.114f * b - 128;
                    green[i] = -0.168736f * r - 0.331264f * g + 0.5f * b;
                    blue[i] = 0.5f * r - 0.418688f * g - 0.081312f * b;
                }
                AddBlock(red, bright, ref last[0]);
                AddBlock(green, colour, ref last[1]);
                AddBlock(blue, colour, ref last[2]);
            }
        // Ones are the padding that JPEG expects; bits left over after the last full byte are
        // dropped.
        Add(0x7F, 7);  // fills the last byte
        file.Write([0xFF, 0xD9]);
    }

    void AddBlock(ReadOnlySpan<float> block, byte[] steps, ref int last)
    {
        Span<float> half = stackalloc float[64];
        Span<int> kept = stackalloc int[64];
        // Rows first, then columns below: two passes of 8 products per value instead of one with
        // 64.
        for (var i = 0; i < 64; i++)
            for (var k = 0; k < 8; k++)
                half[i] += block[i / 8 * 8 + k] * waves[i % 8 * 8 + k];
        for (var i = 0; i < 64; i++)
        {
            float sum = 0;
            for (var k = 0; k < 8; k++)
                sum += half[k * 8 + i % 8] * waves[i / 8 * 8 + k];
            kept[i] = (int)MathF.Round(sum / steps[i]);
        }

        AddNumber(levelCodes, 0, kept[0] - last);
        last = kept[0];
        var zeros = 0;
        for (var i = 1; i < 64; i++)
        {
            var v = kept[order[i]];
            if (v == 0)
            {
                zeros++;
                continue;
            }
            // A symbol can hold at most 15 zeros, so 0xF0 stands for 16: after 20 zeros comes one
            // 0xF0, then a symbol with 4.
            for (; zeros > 15; zeros -= 16)
                Add(detailCodes[0xF0].Code, detailCodes[0xF0].Length);
            AddNumber(detailCodes, zeros << 4, v);
            zeros = 0;
        }
        // Symbol 0 ends the block early; it is left out when the last frequency isn't zero.
        if (zeros > 0)
            Add(detailCodes[0].Code, detailCodes[0].Length);
    }

    /// <summary>The code of the number's length in bits, then the bits.</summary>
    void AddNumber((int Code, int Length)[] codes, int zeros, int v)
    {
        // 5 has length 3 and bits 101; -5 has the same length and bits 010, so a leading 0 marks a
        // negative number. 0 has length 0 and adds no bits.
        var length = 32 - int.LeadingZeroCount(Math.Abs(v));
        Add(codes[zeros | length].Code, codes[zeros | length].Length);
        Add(v < 0 ? v - 1 & (1 << length) - 1 : v, length);
    }

    void Add(int value, int length)
    {
        bits = bits << length | value;
        for (bitCount += length; bitCount >= 8; bitCount -= 8)
        {
            var b = (byte)(bits >> bitCount - 8);
            file.WriteByte(b);
            // A zero must follow 0xFF in coded data, or a reader would take it for a marker.
            if (b == 0xFF)
                file.WriteByte(0);
        }
        bits &= (1 << bitCount) - 1;
    }

    void AddPart(byte marker, byte[] data)
    {
        // The length counts its own two bytes, but not the marker.
        var length = data.Length + 2;
        file.Write([0xFF, marker, (byte)(length >> 8), (byte)length, .. data]);
    }

    static (int Code, int Length)[] Codes(byte[] counts, byte[] symbols)
    {
        var codes = new (int, int)[256];
        // Codes of one length count upwards, and a longer length continues with the next code
        // doubled: in levelCodes symbol 0 gets 00, symbols 1 to 5 get 010 to 110, and 6 gets 1110.
        for (int length = 1, code = 0, at = 0; length <= 16; length++, code <<= 1)
            for (var i = 0; i < counts[length - 1]; i++)
                codes[symbols[at++]] = (code++, length);
        return codes;
    }
}

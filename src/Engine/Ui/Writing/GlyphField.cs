using Raylib_cs;

namespace Vantoria.Engine.Ui.Writing;

/// <summary>A letter as distances to its edge, in pixels, positive outside. Keeps its working memory from letter to letter.</summary>
sealed class GlyphField
{
    // The letter is drawn larger and the field halved: exact distances need a fine edge.
    const int Finer = 2;
    const float Far = 1e10f;

    float[] outside = [], inside = [], line = [], crossings = [];
    int[] nearest = [];
    int fineWidth;

    public int Width { get; private set; }

    public int Height { get; private set; }

    /// <summary>The glyph's box, as <see cref="Glyph.Box"/>.</summary>
    public Vector4 Box { get; private set; }

    /// <summary>False when there is nothing to see. On any thread.</summary>
    /// <param name="size">Pixels of the field to the font size.</param>
    /// <param name="reach">The field goes so many pixels beyond the letter.</param>
    public unsafe bool Measure(Glyph glyph, int size, int reach)
    {
        var face = glyph.Face!;
        int character = glyph.Character, height = (int)MathF.Round(size * Finer * face.LineHeight);
        GlyphInfo* drawn;
        fixed (byte* file = face.Bytes)
            drawn = Raylib.LoadFontData(file, face.Bytes.Length, height, &character, 1, FontType.Default);
        if (drawn == null)
            return false;
        try
        {
            var image = drawn->Image;
            var letter = new ReadOnlySpan<byte>(image.Data, image.Data == null ? 0 : image.Width * image.Height);
            if (!letter.ContainsAnyExcept((byte)0))
                return false;
            // The library takes the whole line's height in whole pixels, and places the letter from the line's top.
            var scale = height / (float)(face.Ascent - face.Descent);
            var margin = reach * Finer;
            Make(letter, image.Width, image.Height, margin);
            float left = drawn->OffsetX - margin, top = drawn->OffsetY - (int)(face.Ascent * scale) - margin, whole = height / face.LineHeight;
            float x0 = left / whole, y0 = Face.Baseline + top / whole;
            Box = new(x0, y0, x0 + fineWidth / whole, y0 + Height * Finer / whole);
            return true;
        }
        finally
        {
            Raylib.UnloadFontData(drawn, 1);
        }
    }

    public float Distance(int x, int y)
    {
        var at = y * Finer * fineWidth + x * Finer;
        return (Fine(at) + Fine(at + 1) + Fine(at + fineWidth) + Fine(at + fineWidth + 1)) / (4 * Finer);
    }

    static int RoundUp(int pixels) => (pixels + Finer - 1) / Finer * Finer;

    float Fine(int at) => MathF.Sqrt(outside[at]) - MathF.Sqrt(inside[at]);

    void Make(ReadOnlySpan<byte> letter, int letterWidth, int letterHeight, int margin)
    {
        fineWidth = RoundUp(letterWidth + 2 * margin);
        var fineHeight = RoundUp(letterHeight + 2 * margin);
        (Width, Height) = (fineWidth / Finer, fineHeight / Finer);
        Fill(letter, letterWidth, letterHeight, fineWidth, fineHeight, margin);
        Spread(outside, fineWidth, fineHeight);
        Spread(inside, fineWidth, fineHeight);
    }

    /// <summary>Squared distances on the edge itself, where the letter covers a part of the pixel; all others come from these.</summary>
    void Fill(ReadOnlySpan<byte> letter, int letterWidth, int letterHeight, int width, int height, int margin)
    {
        int count = width * height, side = Math.Max(width, height);
        if (outside.Length < count)
            (outside, inside) = (new float[count], new float[count]);
        if (line.Length < side)
            (line, crossings, nearest) = (new float[side], new float[side + 1], new int[side]);
        Array.Fill(outside, Far, 0, count);
        Array.Clear(inside, 0, count);
        for (var y = 0; y < letterHeight; y++)
            for (var x = 0; x < letterWidth; x++)
            {
                int covered = letter[y * letterWidth + x], at = (y + margin) * width + x + margin;
                if (covered == 255)
                    (outside[at], inside[at]) = (0, Far);
                else if (covered > 0)
                {
                    var distance = 0.5f - covered / 255f;
                    outside[at] = distance > 0 ? distance * distance : 0;
                    inside[at] = distance < 0 ? distance * distance : 0;
                }
            }
    }

    /// <summary>Exact squared distances to the nearest known point: first along the columns, then along the rows.</summary>
    void Spread(float[] to, int width, int height)
    {
        for (var x = 0; x < width; x++)
            Spread(to, x, width, height);
        for (var y = 0; y < height; y++)
            Spread(to, y * width, 1, width);
    }

    // The lower edge of the parabolas that stand on the line's points.
    void Spread(float[] to, int start, int step, int count)
    {
        for (var i = 0; i < count; i++)
            line[i] = to[start + i * step];
        var last = 0;
        nearest[0] = 0;
        crossings[0] = float.NegativeInfinity;
        crossings[1] = float.PositiveInfinity;
        for (var i = 1; i < count; i++)
        {
            float crossing;
            do
            {
                var other = nearest[last];
                crossing = (line[i] - line[other] + i * i - other * other) / (2f * (i - other));
            }
            while (crossing <= crossings[last] && --last >= 0);
            last++;
            nearest[last] = i;
            crossings[last] = crossing;
            crossings[last + 1] = float.PositiveInfinity;
        }
        for (int i = 0, part = 0; i < count; i++)
        {
            while (crossings[part + 1] < i)
                part++;
            var other = nearest[part];
            to[start + i * step] = line[other] + (i - other) * (i - other);
        }
    }
}

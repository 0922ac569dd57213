using Raylib_cs;

namespace Vantoria.Engine.Ui;

/// <summary>
/// A glyph as a field of distances to its edge. One serves every size, outline and shadow, and stays sharp where letters are turned.
/// </summary>
/// <param name="Box">As <see cref="Glyph.Box"/>, without the frame.</param>
sealed record GlyphPicture(int Width, int Height, byte[] Pixels, Vector4 Box)
{
    /// <summary>Pixels of the field to the font size.</summary>
    public const int Size = 48;

    /// <summary>The field reaches so many pixels beyond the letter, and as far into it.</summary>
    public const int Reach = 6;

    const int Frame = 1;

    // The letter is drawn larger and the field halved: exact distances need a fine edge.
    const int Finer = 2;
    const float Far = 1e10f;

    [ThreadStatic]
    static Field? field;

    /// <summary>Null when there is nothing to see. On any thread.</summary>
    public static unsafe GlyphPicture? Of(Glyph glyph)
    {
        var face = glyph.Face!;
        int character = glyph.Character, height = (int)MathF.Round(Size * Finer * face.LineHeight);
        GlyphInfo* drawn;
        fixed (byte* file = face.Bytes)
            drawn = Raylib.LoadFontData(file, face.Bytes.Length, height, &character, 1, FontType.Default);
        if (drawn == null)
            return null;
        try
        {
            var image = drawn->Image;
            var letter = new ReadOnlySpan<byte>(image.Data, image.Data == null ? 0 : image.Width * image.Height);
            if (!letter.ContainsAnyExcept((byte)0))
                return null;
            // The library takes the whole line's height in whole pixels, and places the letter from the line's top.
            float size = height / face.LineHeight, scale = height / (float)(face.Ascent - face.Descent);
            return (field ??= new()).Make(letter, image.Width, image.Height,
                drawn->OffsetX, drawn->OffsetY - (int)(face.Ascent * scale), size);
        }
        finally
        {
            Raylib.UnloadFontData(drawn, 1);
        }
    }

    /// <summary>The working memory of one thread.</summary>
    sealed class Field
    {
        float[] outside = [], inside = [], line = [], crossings = [];
        int[] nearest = [];

        public GlyphPicture Make(ReadOnlySpan<byte> letter, int letterWidth, int letterHeight, int left, int top, float size)
        {
            const int margin = Reach * Finer;
            int width = RoundUp(letterWidth + 2 * margin), height = RoundUp(letterHeight + 2 * margin);
            Fill(letter, letterWidth, letterHeight, width, height, margin);
            Spread(outside, width, height);
            Spread(inside, width, height);

            int finalWidth = width / Finer + 2 * Frame, finalHeight = height / Finer + 2 * Frame;
            var pixels = new byte[finalWidth * finalHeight];
            for (int y = 0; y < height / Finer; y++)
                for (int x = 0; x < width / Finer; x++)
                {
                    int at = y * Finer * width + x * Finer;
                    float distance = (Distance(at) + Distance(at + 1) + Distance(at + width) + Distance(at + width + 1)) / (4 * Finer);
                    pixels[(y + Frame) * finalWidth + x + Frame] = (byte)Math.Clamp(128 - distance * (127.5f / Reach), 0, 255);
                }
            float x0 = (left - margin) / size, y0 = Face.Baseline + (top - margin) / size;
            return new(finalWidth, finalHeight, pixels, new(x0, y0, x0 + width / size, y0 + height / size));
        }

        static int RoundUp(int pixels) => (pixels + Finer - 1) / Finer * Finer;

        float Distance(int at) => MathF.Sqrt(outside[at]) - MathF.Sqrt(inside[at]);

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
            for (int y = 0; y < letterHeight; y++)
                for (int x = 0; x < letterWidth; x++)
                {
                    int covered = letter[y * letterWidth + x], at = (y + margin) * width + x + margin;
                    if (covered == 255)
                        (outside[at], inside[at]) = (0, Far);
                    else if (covered > 0)
                    {
                        float distance = 0.5f - covered / 255f;
                        outside[at] = distance > 0 ? distance * distance : 0;
                        inside[at] = distance < 0 ? distance * distance : 0;
                    }
                }
        }

        /// <summary>Exact squared distances to the nearest known point: first along the columns, then along the rows.</summary>
        void Spread(float[] to, int width, int height)
        {
            for (int x = 0; x < width; x++)
                Spread(to, x, width, height);
            for (int y = 0; y < height; y++)
                Spread(to, y * width, 1, width);
        }

        // The lower edge of the parabolas that stand on the line's points.
        void Spread(float[] to, int start, int step, int count)
        {
            for (int i = 0; i < count; i++)
                line[i] = to[start + i * step];
            int last = 0;
            nearest[0] = 0;
            crossings[0] = float.NegativeInfinity;
            crossings[1] = float.PositiveInfinity;
            for (int i = 1; i < count; i++)
            {
                float crossing;
                do
                {
                    int other = nearest[last];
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
                int other = nearest[part];
                to[start + i * step] = line[other] + (i - other) * (i - other);
            }
        }
    }
}

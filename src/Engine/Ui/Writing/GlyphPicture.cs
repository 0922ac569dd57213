namespace Vantoria.Engine.Ui.Writing;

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

    [ThreadStatic]
    static GlyphField? field;

    /// <summary>Null when there is nothing to see. On any thread.</summary>
    public static GlyphPicture? Of(Glyph glyph)
    {
        field ??= new();
        if (!field.Measure(glyph, Size, Reach))
            return null;
        int width = field.Width + 2 * Frame, height = field.Height + 2 * Frame;
        var pixels = new byte[width * height];
        for (var y = 0; y < field.Height; y++)
            for (var x = 0; x < field.Width; x++)
                pixels[(y + Frame) * width + x + Frame] = (byte)Math.Clamp(128 - field.Distance(x, y) * (127.5f / Reach), 0, 255);
        return new(width, height, pixels, field.Box);
    }
}

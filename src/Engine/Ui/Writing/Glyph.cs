namespace Vantoria.Engine.Ui.Writing;

/// <summary>A character of a face. Its picture is made when a label first draws it.</summary>
sealed class Glyph(Face? face, int character, float advance)
{
    /// <summary>Stands for characters that print nothing, like the marks that choose between two forms of the one before.</summary>
    public static readonly Glyph Nothing = new(null, 0, 0) { IsDrawn = true };

    public Face? Face { get; } = face;

    public int Character { get; } = character;

    /// <summary>Horizontal advance in parts of the font size.</summary>
    public float Advance { get; } = advance;

    /// <summary>Moves its picture within the letter's square, in parts of the font size; y counts down.</summary>
    public Vector2 Offset { get; init; }

    public bool IsDrawn { get; set; }

    /// <summary>The page that has its picture; null when there is nothing to see, as for a space.</summary>
    public GlyphPage? Page { get; set; }

    /// <summary>Left, top, right and bottom in parts of the font size, from the upper left of the letter's square; y counts down.</summary>
    public Vector4 Box { get; set; }

    /// <summary>Texture coordinates of the glyph's box in its page.</summary>
    public Vector4 Uv { get; set; }
}

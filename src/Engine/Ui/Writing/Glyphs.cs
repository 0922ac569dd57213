namespace Vantoria.Engine.Ui.Writing;

/// <summary>Makes the pictures of the characters that labels are about to draw for the first time, side by side on all cores.</summary>
static class Glyphs
{
    static readonly List<Glyph> wanted = [], drawn = [];
    static readonly List<GlyphPage> pages = [];

    /// <summary>Has its picture after the next <see cref="Draw"/>.</summary>
    public static void Want(Glyph glyph)
    {
        if (glyph.IsDrawn)
            return;
        glyph.IsDrawn = true;
        wanted.Add(glyph);
    }

    public static void Draw()
    {
        // A separate method, because its lambda would create garbage in each frame.
        if (wanted.Count > 0)
            DrawWanted();
    }

    /// <summary>The window is gone, and the pages with it.</summary>
    public static void Forget()
    {
        foreach (var glyph in drawn.Concat(wanted))
            (glyph.IsDrawn, glyph.Page) = (false, null);
        drawn.Clear();
        wanted.Clear();
        pages.Clear();
    }

    static void DrawWanted()
    {
        var pictures = SharedWork.Run(wanted.Count, i => GlyphPicture.Of(wanted[i]));
        for (var i = 0; i < pictures.Length; i++)
            if (pictures[i] is { } picture)
            {
                (wanted[i].Page, wanted[i].Uv) = Place(picture);
                var offset = wanted[i].Offset;
                wanted[i].Box = picture.Box + new Vector4(offset, offset.X, offset.Y);
            }
        drawn.AddRange(wanted);
        wanted.Clear();
    }

    static (GlyphPage Page, Vector4 Uv) Place(GlyphPicture picture)
    {
        if (pages.Count == 0 || !pages[^1].Add(picture, out var uv))
        {
            pages.Add(new(pages.Count + 1));
            pages[^1].Add(picture, out uv);
        }
        return (pages[^1], uv);
    }
}

using Raylib_cs;
using Vantoria.Engine.Drawing;
using Vantoria.Engine.Ui;
using Font = Vantoria.Engine.Ui.Writing.Font;

namespace Vantoria.Engine;

/// <summary>Plain boxes, texts and buttons, in pixels of <see cref="Screen"/> from the upper left.</summary>
sealed class Paper
{
    public const float TextSize = 24;

    public static readonly Color Ink = new(0.15f, 0.15f, 0.18f), White = new(1, 1, 1), Cream = new(1, 0.97f, 0.91f), Shade = new(0, 0, 0, 0.55f),
        Key = new(0.87f, 0.88f, 0.91f);

    // Pixels to the font size; texts are scaled from it.
    const int Sharpness = 48;

    static readonly Dictionary<Face, Letters> letters = [];

    Vector2? clicked;

    /// <summary>How far the pointer has dragged the page down in this frame.</summary>
    public float Dragged { get; private set; }

    public static Vector2 FromScreen(Vector2 place) => place with { Y = Screen.Height - place.Y };

    /// <summary>The window and its textures go.</summary>
    public static void ForgetFonts()
    {
        foreach (var own in letters.Values)
            Raylib.UnloadFont(own.Font);
        letters.Clear();
    }

    public void Take(Vector2? clicked, float dragged) => (this.clicked, Dragged) = (clicked, dragged);

    public void Box(Rect area, Color color)
    {
        if (Host.Options.Window)
            Raylib.DrawRectangleRec(new(area.X, area.Y, area.Width, area.Height), Tint(color));
    }

    /// <summary>A box with round corners and a dark rim.</summary>
    public void Card(Rect area, Color color)
    {
        const float corner = 18, rim = 3;
        if (!Host.Options.Window)
            return;
        Round(area, corner, Ink);
        Round(new(area.X + rim, area.Y + rim, area.Width - 2 * rim, area.Height - 2 * rim), corner - rim, color);

        static void Round(Rect area, float corner, Color color) => Raylib.DrawRectangleRounded(new(area.X, area.Y, area.Width, area.Height),
            2 * corner / Math.Min(area.Width, area.Height), 8, Tint(color));
    }

    public void Dot(float x, float y, float radius, Color color)
    {
        if (Host.Options.Window)
            Raylib.DrawCircleV(new(x, y), radius, Tint(color));
    }

    public void Picture(Texture picture, Rect area)
    {
        if (!Host.Options.Window)
            return;
        // The rows of a texture lie from the bottom up.
        var card = new Texture2D
        {
            Id = picture.Card,
            Width = picture.Width,
            Height = picture.Height,
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        };
        Raylib.DrawTexturePro(card, new(0, 0, picture.Width, -picture.Height), new(area.X, area.Y, area.Width, area.Height), default,
            0, Raylib_cs.Color.White);
    }

    /// <summary>Draws a text; lines break only at line feeds.</summary>
    public void Text(float x, float y, string text, float size, Color color)
    {
        if (!Host.Options.Window)
            return;
        var font = Font.BuiltIn;
        Prepare(font, text);
        var at = new Vector2(x, y);
        for (int i = 0, length; i < text.Length; i += length)
        {
            var glyph = font.GlyphAt(text, i, out length);
            if (text[i] == '\n')
                at = new(x, at.Y + font.LineHeight * size);
            else if (glyph.Face is { } face)
            {
                Raylib.DrawTextCodepoint(letters[face].Font, glyph.Character, at + glyph.Offset * size, size * face.LineHeight, Tint(color));
                at.X += glyph.Advance * size;
            }
        }
    }

    /// <summary>True in the frame in which it is clicked.</summary>
    public bool Button(Rect area, string text)
    {
        Box(area, Key);
        var size = Font.BuiltIn.PrintedSize(text, colorCodes: false) * TextSize;
        Text(area.X + (area.Width - size.X) / 2, area.Y + (area.Height - size.Y) / 2, text, TextSize, Ink);
        return IsClicked(area);
    }

    public bool IsClicked(Rect area) =>
        clicked is { } at && at.X >= area.X && at.X < area.XMax && at.Y >= area.Y && at.Y < area.YMax;

    /// <summary>Sets the clipping rectangle for the following drawing; null removes it.</summary>
    public void Clip(Rect? area)
    {
        if (!Host.Options.Window)
            return;
        Rlgl.DrawRenderBatchActive();
        if (area is { } seen)
        {
            var (x, y, width, height) = Window.ToPixels(seen with { Y = Screen.Height - seen.YMax });
            Rlgl.EnableScissorTest();
            Rlgl.Scissor(x, y, width, height);
        }
        else
            Rlgl.DisableScissorTest();
    }

    static Raylib_cs.Color Tint(Color c) => Raylib.ColorFromNormalized(new(c.R, c.G, c.B, c.A));

    // Letters that a face has not shown yet are added to its picture.
    static void Prepare(Font font, string text)
    {
        for (int i = 0, length; i < text.Length; i += length)
            if (font.GlyphAt(text, i, out length) is { Face: { } face } glyph)
            {
                if (!letters.TryGetValue(face, out var own))
                    letters.Add(face, own = new());
                if (own.Characters.Add(glyph.Character))
                    own.IsComplete = false;
            }
        foreach (var (face, own) in letters)
            if (!own.IsComplete)
                own.Load(face);
    }

    sealed class Letters
    {
        // Raylib measures the picture for a few letters too small, and the last ones are lost; with all plain ones it has room.
        public HashSet<int> Characters { get; } = [.. Enumerable.Range(' ', '~' - ' ' + 1)];

        public Raylib_cs.Font Font { get; private set; }

        public bool IsComplete { get; set; }

        public unsafe void Load(Face face)
        {
            if (Font.GlyphCount > 0)
                Raylib.UnloadFont(Font);
            int[] characters = [.. Characters];
            Font = Raylib.LoadFontFromMemory(".ttf", face.Bytes, (int)(Sharpness * face.LineHeight), characters, characters.Length);
            Raylib.SetTextureFilter(Font.Texture, TextureFilter.Bilinear);
            IsComplete = true;
        }
    }
}

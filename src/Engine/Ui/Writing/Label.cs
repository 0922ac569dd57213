namespace Vantoria.Engine.Ui.Writing;

/// <summary>Shows a text; its node's scale is the font size.</summary>
public class Label : Widget
{
    const float widestOutline = 0.1f, smallestPrint = 0.1f;

    // Colours to which "[-]" returns.
    static readonly List<Color32> outer = [];

    string processed = "";
    Vector2 printedSize;
    bool isMeasured;

    // Parameters of the last measurement: the line width in multiples of the font size, 0 for any, and the script of the characters.
    float measuredWidth;
    FontScript measuredScript;

    // 1, or less where the text had to shrink.
    float print = 1;

    [field: Stored]
    public string Text
    {
        get;
        set => SetText(ref field, value ?? "");
    } = "";

    /// <summary>Null: the built-in font.</summary>
    [field: Stored]
    public Font? Font
    {
        get;
        set => SetText(ref field, value);
    }

    /// <summary>Design units; 0: lines break only at line feeds.</summary>
    [field: Stored]
    public int LineWidth
    {
        get;
        set => SetText(ref field, value);
    }

    /// <summary>0: any number; further lines are cut.</summary>
    [field: Stored]
    public int MaxLines
    {
        get;
        set => SetText(ref field, value);
    }

    /// <summary>Honours "[RRGGBB]" and "[-]".</summary>
    [field: Stored]
    public bool ColorCodes
    {
        get;
        set => SetText(ref field, value);
    } = true;

    /// <summary>How far the colours of codes go towards the label's own: 0 leaves them as they are, 1 nothing of them.</summary>
    [field: Stored]
    public float CodePaleness
    {
        get;
        set => Set(ref field, value);
    }

    [field: Stored]
    public TextAlign Align
    {
        get;
        set => Set(ref field, value);
    }

    [field: Stored]
    public TextEffect Effect
    {
        get;
        set => Set(ref field, value);
    }

    [field: Stored]
    public Color EffectColor
    {
        get;
        set => Set(ref field, value);
    } = Color.Black;

    /// <summary>Size of the text effect in parts of the font size; for outlines at most 0.1.</summary>
    [field: Stored]
    public float EffectSize
    {
        get;
        set => Set(ref field, value);
    } = 0.05f;

    /// <summary>Prints smaller when line width and lines do not hold the text.</summary>
    [field: Stored]
    public bool ShrinkToFit
    {
        get;
        set => SetText(ref field, value);
    }

    /// <summary>The text with the line feeds of the wrapping.</summary>
    public string Processed
    {
        get
        {
            Measure();
            return processed;
        }
    }

    /// <summary>The printed size, right at once after the text is set.</summary>
    public override Vector2 RelativeSize
    {
        get
        {
            Measure();
            return printedSize;
        }
    }

    internal Font UsedFont => Font == null ? Font.BuiltIn : Font;

    float UsedWidth => LineWidth > 0 && Transform.LocalScale.X is var scale && scale != 0 ? LineWidth / Math.Abs(scale) : 0;

    internal override void BeforeFill(bool moved)
    {
        if (measuredScript != Font.Script || moved && LineWidth > 0 && UsedWidth != measuredWidth)
            MarkAsChanged();
        if (!IsChanged)
            return;
        Measure();
        var font = UsedFont;
        for (var i = 0; i < processed.Length;)
        {
            var length = ColorCodes ? ColorCode.LengthAt(processed, i) : 0;
            if (length == 0)
                Glyphs.Want(font.GlyphAt(processed, i, out length));
            i += length;
        }
    }

    internal override void Fill(WidgetQuads quads)
    {
        Measure();
        if (processed == "")
            return;
        Color32 color = Color;
        Color32 effect = EffectColor with { A = EffectColor.A * Color.A };
        // All effects come before the letters, so none covers a neighbour.
        if (Effect == TextEffect.Outline)
            Print(quads, effect, Vector2.Zero, Math.Clamp(EffectSize, 0, widestOutline) * GlyphPicture.Size, isEffect: true);
        else if (Effect == TextEffect.Shadow)
            Print(quads, effect, new Vector2(EffectSize, -EffectSize) * print, 0, isEffect: true);
        Print(quads, color, Vector2.Zero, 0, isEffect: false);
    }

    void SetText<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        isMeasured = false;
        MarkAsChanged();
    }

    void Measure()
    {
        var width = UsedWidth;
        if (isMeasured && width == measuredWidth && measuredScript == Font.Script)
            return;
        // Whoever only asks for the size after a change of the scale leaves nothing for the next picture to notice.
        if (isMeasured)
            MarkAsChanged();
        (isMeasured, measuredWidth, measuredScript, print) = (true, width, Font.Script, 1);
        var font = UsedFont;
        var lines = MaxLines;
        if (ShrinkToFit && width > 0 && MaxLines > 0)
        {
            print = FittingPrint(font, width);
            if (MaxLines > 1)
                lines = LinesAt(print);
            else if (BreaksInTwo(font, width))
                return;
        }
        // A single line that fits by now must not be broken by the last digit of a division.
        processed = font.WrapPhrases(Text, print < 1 && MaxLines == 1 ? 0 : width / print, lines, ColorCodes);
        if (ShrinkToFit && MaxLines > 1 && width > 0)
            KeepWordsWhole(font, width, lines);
        printedSize = font.PrintedSize(processed, ColorCodes) * print;
    }

    /// <summary>A long name can be read in two small lines, which are hardly higher than a large one, where a single one would be tiny.</summary>
    bool BreaksInTwo(Font font, float width)
    {
        const float largest = 0.7f, step = 0.03f, gain = 1.2f;
        if (Text.Contains('\n'))
            return false;
        for (var size = largest; size >= print * gain; size -= step)
        {
            var two = font.WrapPhrases(Text, width / size, 0, ColorCodes);
            // Between words a space gives way to the line feed; numbers have none.
            if (two.AsSpan().Count('\n') != 1 || Font.PartsWord(two)
                || two.Length > Text.Length && Font.IsOfWord(two[two.IndexOf('\n') + 1]))
            {
                continue;
            }
            (processed, print) = (two, size);
            printedSize = font.PrintedSize(processed, ColorCodes) * print;
            return true;
        }
        return false;
    }

    /// <summary>The largest print that fits may leave no room to end lines between words: a slightly smaller one does.</summary>
    void KeepWordsWhole(Font font, float width, int lines)
    {
        const float step = 0.03f, smallest = 0.82f;
        for (var share = 1 - step; share >= smallest && Font.PartsWord(processed); share -= step)
        {
            var smaller = font.WrapPhrases(Text, width / (print * share), lines, ColorCodes);
            if (Font.PartsWord(smaller))
                continue;
            (processed, print) = (smaller, print * share);
            return;
        }
    }

    /// <summary>The height is that of the lines at full size: there is room for more smaller ones.</summary>
    int LinesAt(float size) => (int)(MaxLines / size);

    /// <summary>The largest print with which the text takes no more room than it may.</summary>
    float FittingPrint(Font font, float width)
    {
        if (MaxLines == 1)
            return Math.Min(1, width / Math.Max(font.PrintedSize(Text, ColorCodes).X, float.Epsilon));
        if (Fits(1))
            return 1;
        float fitting = smallestPrint, tooLarge = 1;
        while (tooLarge - fitting > 0.01f)
            if (Fits((fitting + tooLarge) / 2))
                fitting = (fitting + tooLarge) / 2;
            else
                tooLarge = (fitting + tooLarge) / 2;
        return fitting;

        bool Fits(float size) => font.Wrap(Text, width / size, 0, ColorCodes).AsSpan().Count('\n') < LinesAt(size);
    }

    void Print(WidgetQuads quads, Color32 color, Vector2 shift, float outline, bool isEffect)
    {
        var font = UsedFont;
        float line = font.LineHeight * print, gap = font.Gap;
        // The letters' square stands in the middle of its line.
        float x = LineStart(font, 0), top = (print - line) / 2;
        outer.Clear();
        for (var i = 0; i < processed.Length;)
        {
            if (processed[i] == '\n')
            {
                (x, top) = (LineStart(font, ++i), top - line);
                continue;
            }
            var length = ColorCodes ? ColorCode.LengthAt(processed, i) : 0;
            if (length > 0)
            {
                if (!isEffect)
                    color = Recolor(color, i, length);
                i += length;
                continue;
            }
            var glyph = font.GlyphAt(processed, i, out length);
            i += length;
            if (glyph == Glyph.Nothing)
                continue;
            if (glyph.Page != null)
                AddLetter(ref quads.Add(glyph.Page, outline), glyph, new Vector2(x, top) + shift, color);
            x += (glyph.Advance + gap) * print;
        }
    }

    Color32 Recolor(Color32 color, int code, int length)
    {
        if (length > 3)
        {
            outer.Add(color);
            return Paler(ColorCode.ColorAt(processed, code)) with { A = color.A };
        }
        if (outer.Count == 0)
            return color;
        var before = outer[^1];
        outer.RemoveAt(outer.Count - 1);
        return before;
    }

    Color32 Paler(Color32 code) => Maths.Lerp(new(code.R / 255f, code.G / 255f, code.B / 255f), Color, CodePaleness);

    void AddLetter(ref Quad quad, Glyph glyph, Vector2 at, Color32 color)
    {
        var (box, uv) = (glyph.Box * print, glyph.Uv);
        float left = at.X + box.X, right = at.X + box.Z, top = at.Y - box.Y, bottom = at.Y - box.W;
        quad.Corners[0] = new(new(right, top, 0), new(uv.Z, uv.Y), color);
        quad.Corners[1] = new(new(right, bottom, 0), new(uv.Z, uv.W), color);
        quad.Corners[2] = new(new(left, bottom, 0), new(uv.X, uv.W), color);
        quad.Corners[3] = new(new(left, top, 0), new(uv.X, uv.Y), color);
    }

    float LineStart(Font font, int from)
    {
        var place = Align switch
        {
            TextAlign.Left => 0,
            TextAlign.Center => 0.5f,
            TextAlign.Right => 1,
            _ => (int)Pivot % 3 * 0.5f,
        };
        if (place == 0)
            return 0;
        float width = 0;
        for (var i = from; i < processed.Length && processed[i] != '\n';)
        {
            var length = ColorCodes ? ColorCode.LengthAt(processed, i) : 0;
            if (length == 0 && font.GlyphAt(processed, i, out length) is var glyph && glyph != Glyph.Nothing)
                width += glyph.Advance + font.Gap;
            i += length;
        }
        return (printedSize.X - width * print) * place;
    }
}

/// <summary>Effect behind the letters.</summary>
public enum TextEffect
{
    None,
    Shadow,
    Outline,
}

/// <summary>Where lines begin; by the pivot: left, centred or right as it lies.</summary>
public enum TextAlign
{
    ByPivot,
    Left,
    Center,
    Right,
}

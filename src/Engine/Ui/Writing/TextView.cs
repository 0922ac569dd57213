namespace Vantoria.Engine.Ui.Writing;

/// <summary>Shows the part of an edited text around its caret on a label, with caret and selection.</summary>
sealed class TextView(Label label)
{
    const float CaretWidth = 2;

    // Tells a selection from the paper behind dark letters and from a dark ground behind white ones.
    static readonly Color marked = new(0.25f, 0.6f, 0.85f, 0.4f);

    readonly List<Line> lines = [];

    /// <summary>The line of a text that has only one: it changes with each step of a slider.</summary>
    readonly Line only = new();

    readonly List<SlicedSprite> marks = [];
    SlicedSprite? caret;

    /// <summary>The first character shown of a text of one line, and the first line of a longer one.</summary>
    int firstCharacter, firstLine;

    /// <summary>A line as printed, and where it begins in the text. A class: lists of structs are compiled when they are first met.</summary>
    sealed class Line
    {
        internal int Start;
        internal string Text = "";

        internal int End => Start + Text.Length;
    }

    Font Font => label.UsedFont;

    float Size => label.Transform.LocalScale.X;

    /// <summary>Width of the field in parts of the font size.</summary>
    float Room => label.LineWidth > 0 && Size > 0 ? label.LineWidth / Size : float.PositiveInfinity;

    float LineHeight => (Font.Size + Font.SpacingY) / (float)Font.Size;

    /// <summary>Lines that are seen at a time.</summary>
    int Seen => label.MaxLines > 0 ? Math.Min(label.MaxLines, lines.Count) : lines.Count;

    /// <summary>Shows the text as it looks while it isn't edited.</summary>
    internal void ShowPlain(string text, bool multiLine)
    {
        Hide();
        firstCharacter = firstLine = 0;
        Lay(text, 0, multiLine);
        Print();
    }

    internal void ShowEdited(TextEditor editor, string text, bool caretOn)
    {
        Lay(text, editor.Caret, editor.MultiLine);
        Print();
        ShowSelection(editor);
        ShowCaret(editor.Caret, caretOn);
    }

    internal void Blink(bool on) => caret.Alive()?.Enabled = on;

    void Hide()
    {
        Blink(false);
        foreach (var mark in marks)
            mark.Enabled = false;
    }

    /// <summary>The place between two characters nearest to a point in the units of the label's parent.</summary>
    internal int PlaceAt(Vector2 point)
    {
        var (left, top) = Corner();
        var line = (int)MathF.Floor((top - point.Y) / (LineHeight * Size));
        line = Math.Clamp(line, 0, Seen - 1) + firstLine;
        return PlaceIn(lines[line], (point.X - left) / Size - Indent(lines[line]));
    }

    /// <summary>The place above or below the caret; at the first and last line the text's beginning and end.</summary>
    internal int PlaceBeside(int caret, int linesDown)
    {
        var (line, x) = Find(caret);
        var next = line + linesDown;
        if (next < 0)
            return 0;
        return next >= lines.Count ? lines[^1].End : PlaceIn(lines[next], x);
    }

    /// <summary>Start and end index of the caret's line.</summary>
    internal (int Start, int End) LineOf(int caret)
    {
        var line = lines[Find(caret).Line];
        return (line.Start, line.End);
    }

    void Lay(string text, int caret, bool multiLine)
    {
        lines.Clear();
        if (!multiLine)
        {
            LayOneLine(text, caret);
            return;
        }
        var start = 0;
        foreach (var line in Font.Wrap(text, float.IsFinite(Room) ? Room : 0, colorCodes: false).Split('\n'))
        {
            lines.Add(new() { Start = start, Text = line });
            start += line.Length;
            // The wrapping drops the spaces at which it breaks.
            if (start < text.Length && text[start] == '\n')
                start++;
            else
                while (start < text.Length && text[start] == ' ')
                    start++;
        }
        var at = Find(caret).Line;
        firstLine = Math.Clamp(firstLine, Math.Max(0, at - Seen + 1), at);
    }

    /// <summary>A text longer than its field is moved along, so that the caret is always in sight.</summary>
    void LayOneLine(string text, int caret)
    {
        firstLine = 0;
        firstCharacter = Math.Min(firstCharacter, caret);
        while (firstCharacter < caret && Width(text[firstCharacter..caret]) > Room)
            firstCharacter++;
        // After a deletion the remaining text fills the field again.
        while (firstCharacter > 0 && Width(text[(firstCharacter - 1)..]) <= Room)
            firstCharacter--;
        if (firstCharacter > 0 && char.IsLowSurrogate(text[firstCharacter]))
            firstCharacter++;
        var end = text.Length;
        while (end > caret && Width(text[firstCharacter..end]) > Room)
            end--;
        if (end > firstCharacter && char.IsHighSurrogate(text[end - 1]))
            end--;
        (only.Start, only.Text) = (firstCharacter, text[firstCharacter..end]);
        lines.Add(only);
    }

    void Print()
    {
        // Typed text is shown without interpreting colour codes.
        label.ColorCodes = false;
        label.Text = lines.Count == 1 ? lines[0].Text : string.Join('\n', lines.Skip(firstLine).Take(Seen).Select(line => line.Text));
    }

    void ShowSelection(TextEditor editor)
    {
        var used = 0;
        for (var i = firstLine; i < firstLine + Seen && editor.From < editor.To; i++)
        {
            var line = lines[i];
            int from = Math.Max(editor.From, line.Start), to = Math.Min(editor.To, line.End);
            if (from >= to)
                continue;
            if (used == marks.Count)
                marks.Add(MakeMark("Selection", label.Depth - 1, marked));
            float left = XIn(line, from), right = XIn(line, to);
            Put(marks[used++], i, (left + right) / 2, (right - left) * Size);
        }
        for (; used < marks.Count; used++)
            marks[used].Enabled = false;
    }

    void ShowCaret(int place, bool on)
    {
        if (caret == null)
            caret = MakeMark("Caret", label.Depth + 1, label.Color);
        var (line, x) = Find(place);
        Put(caret, line, x + Indent(lines[line]), CaretWidth);
        caret.Enabled = on;
    }

    /// <summary>Places a mark over a line; x is its centre from the text's left edge.</summary>
    void Put(Sprite mark, int line, float x, float width)
    {
        var (left, top) = Corner();
        var node = mark.Transform;
        node.LocalPosition = new(left + x * Size, top - (line - firstLine + 0.5f) * LineHeight * Size, label.Transform.LocalPosition.Z);
        node.LocalScale = new(width, Size * LineHeight, 1);
        mark.Enabled = true;
    }

    /// <summary>A plain area beside the label, which cannot have children: its scale is the font size.</summary>
    SlicedSprite MakeMark(string name, int depth, Color color)
    {
        var parent = label.Transform.Parent;
        var o = new SceneObject(name) { Layer = label.Object.Layer };
        o.Transform.SetParent(parent, keepWorld: false);
        var mark = o.Add<SlicedSprite>();
        mark.Atlas = parent?.Object.GetBelow<Sprite>() is { Atlas: { } own } ? own : BuiltIn.Load<Atlas>("ui");
        (mark.SpriteName, mark.Depth, mark.Color) = ("white", depth, color);
        return mark;
    }

    (int Line, float X) Find(int place)
    {
        var line = lines.FindLastIndex(line => line.Start <= place);
        line = Math.Max(line, 0);
        return (line, Width(lines[line].Text[..Math.Clamp(place - lines[line].Start, 0, lines[line].Text.Length)]));
    }

    int PlaceIn(Line line, float x)
    {
        var place = 0;
        // Behind a character from its middle on.
        while (place < line.Text.Length && (Width(line.Text[..place]) + Width(line.Text[..(place + 1)])) / 2 < x)
            place++;
        return line.Start + place;
    }

    float XIn(Line line, int place) => Indent(line) + Width(line.Text[..(place - line.Start)]);

    float Width(string text) => Font.PrintedSize(text, colorCodes: false).X;

    /// <summary>Upper left corner of the printed text in the units of the label's parent.</summary>
    (float Left, float Top) Corner()
    {
        var (at, pivot) = (label.Transform.LocalPosition, label.PivotOffset);
        return (at.X + pivot.X * label.RelativeSize.X * Size, at.Y + pivot.Y * Seen * LineHeight * Size);
    }

    /// <summary>Indentation of a line by its alignment.</summary>
    float Indent(Line line)
    {
        var share = label.Align switch
        {
            TextAlign.Left => 0,
            TextAlign.Center => 0.5f,
            TextAlign.Right => 1,
            _ => -label.PivotOffset.X,
        };
        return share == 0 ? 0 : share * (label.RelativeSize.X - Width(line.Text));
    }
}

using System.Globalization;
using System.Text;

namespace Vantoria.Engine.Ui.Writing;

/// <summary>A text with a caret and a selection, as keys change them. Places are counted between characters as the player sees them.</summary>
sealed class TextEditor
{
    internal string Text { get; private set; } = "";

    internal int Caret { get; private set; }

    /// <summary>The other end of the selection; at the caret there is none.</summary>
    internal int Anchor { get; private set; }

    /// <summary>0: any number.</summary>
    internal int MaxChars { get; set; }

    /// <summary>0: any number.</summary>
    internal int MaxLines { get; set; }

    internal bool Numbers { get; set; }

    internal bool MultiLine { get; set; }

    /// <summary>Font of the text: characters without a glyph are refused, because others would see a box in a name.</summary>
    internal Font? Font { get; set; }

    /// <summary>The last text that was put in had such a character.</summary>
    internal bool HasRefused { get; private set; }

    internal int From => Math.Min(Caret, Anchor);

    internal int To => Math.Max(Caret, Anchor);

    internal string Selection => Text[From..To];

    /// <summary>Replaces the text and puts the caret at its end.</summary>
    internal void Set(string text)
    {
        Text = text;
        Caret = Anchor = text.Length;
    }

    /// <summary>Replaces the selection by the allowed part of a text; false when nothing has changed.</summary>
    internal bool Put(string text)
    {
        var room = MaxChars > 0 ? MaxChars - (Text.Length - (To - From)) : int.MaxValue;
        var allowed = Allowed(text, room);
        if (allowed == "" && From == To)
            return false;
        // Typed into a full field, a letter must not wipe the selection away.
        if (allowed == "" && text != "")
            return false;
        var from = From;
        Text = string.Concat(Text.AsSpan(0, from), allowed, Text.AsSpan(To));
        Caret = Anchor = from + allowed.Length;
        return true;
    }

    /// <summary>Takes out the selection, else the character or word before or behind the caret.</summary>
    internal bool Erase(bool ahead, bool word)
    {
        if (From == To)
            Anchor = ahead ? Ahead(Caret, word) : Before(Caret, word);
        return Put("");
    }

    internal void Select(int from, int to) => (Anchor, Caret) = (Boundary(from), Boundary(to));

    internal void MoveTo(int place, bool select)
    {
        Caret = Boundary(place);
        if (!select)
            Anchor = Caret;
    }

    internal void Step(bool ahead, bool word, bool select)
    {
        // An arrow leaves a selection at the side to which it points.
        if (!select && From != To && !word)
            MoveTo(ahead ? To : From, false);
        else
            MoveTo(ahead ? Ahead(Caret, word) : Before(Caret, word), select);
    }

    int Ahead(int place, bool word)
    {
        if (place >= Text.Length)
            return Text.Length;
        var next = place + StringInfo.GetNextTextElementLength(Text, place);
        if (!word)
            return next;
        while (next < Text.Length && KindAt(next) == KindAt(place))
            next++;
        while (next < Text.Length && KindAt(next) == Kind.Space)
            next++;
        return next;
    }

    int Before(int place, bool word)
    {
        if (place <= 0)
            return 0;
        if (!word)
            return Boundary(place - 1);
        while (place > 0 && KindAt(place - 1) == Kind.Space)
            place--;
        var start = place;
        while (start > 0 && KindAt(start - 1) == KindAt(place - 1))
            start--;
        return start;
    }

    /// <summary>The place, or the one before it when it lies inside a character of several parts.</summary>
    int Boundary(int place)
    {
        place = Math.Clamp(place, 0, Text.Length);
        var start = 0;
        while (start < place)
        {
            var next = start + StringInfo.GetNextTextElementLength(Text, start);
            if (next > place)
                break;
            start = next;
        }
        return start;
    }

    string Allowed(string text, int room)
    {
        HasRefused = false;
        // Korean keyboards write some Chinese characters by numbers of their own, and a Mac's file names have syllables in pieces.
        text = text.Normalize();
        var breaks = MaxLines > 0 ? MaxLines - 1 - Text.Count('\n') + Selection.Count('\n') : int.MaxValue;
        var allowed = new StringBuilder();
        for (var i = 0; i < text.Length;)
        {
            var part = text.Substring(i, StringInfo.GetNextTextElementLength(text, i));
            i += part.Length;
            if (part is "\r\n" or "\r" or "\n")
                part = breaks-- > 0 ? "\n" : " ";
            if (Numbers)
                part = part.Length == 1 && CharUnicodeInfo.GetDecimalDigitValue(part[0]) is >= 0 and var digit ? digit.ToString() : "";
            else if (part == "\n" ? !MultiLine : char.IsControl(part[0]))
                part = "";
            else if (!CanShow(part))
                (part, HasRefused) = ("", true);
            if (allowed.Length + part.Length > room)
                break;
            allowed.Append(part);
        }
        return allowed.ToString();
    }

    bool CanShow(string part) => Rune.TryGetRuneAt(part, 0, out var letter) && Font?.Has(letter.Value) != false;

    enum Kind { Space, Latin, Hiragana, Katakana, Kanji, Other }

    // Japanese has no spaces: there a word ends where the kind of writing changes.
    Kind KindAt(int place) => Text[place] switch
    {
        var c when char.IsWhiteSpace(c) => Kind.Space,
        >= '\u3040' and <= '\u309F' => Kind.Hiragana,
        >= '\u30A0' and <= '\u30FF' or >= '\uFF66' and <= '\uFF9F' => Kind.Katakana,
        >= '\u3400' and <= '\u9FFF' or '々' => Kind.Kanji,
        var c when char.IsLetterOrDigit(c) || c == '_' => Kind.Latin,
        _ => Kind.Other,
    };
}

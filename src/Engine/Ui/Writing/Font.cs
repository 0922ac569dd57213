using System.Text;

namespace Vantoria.Engine.Ui.Writing;

/// <summary>A list of faces; the first that has a character draws it.</summary>
public sealed class Font : EngineObject
{
    const string neverFirst = "、。，．：；」』）】》〉！？”’·～ー・…ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ";
    const string neverLast = "「『（【《〈“‘";

    const string clauseEnds = "、。！？，；";

    /// <summary>Drawn in place of characters that no face has.</summary>
    const char Missing = '□';

    /// <summary>A line that ends with its phrase is at least so full.</summary>
    const float ShortestLine = 0.55f;

    /// <summary>A line may even be this short if that keeps a katakana word whole, which is hard to read in two pieces.</summary>
    const float ShortestBeforeWord = 0.4f;

    /// <summary>A last line that is shorter stands alone: the others give something up by growing narrower, step by step.</summary>
    const float ShortestEnd = 0.25f, NarrowerStep = 0.06f, Narrowest = 0.6f;

    /// <summary>Characters in a page of <see cref="glyphs"/>: Han characters are scattered, so a single sentence may need many new pages.</summary>
    const int PageSize = 64;

    /// <summary>Units that a line break should not split.</summary>
    enum Keep { Characters, Phrases, Clauses, Words }

    [ThreadStatic]
    static StringBuilder? wrapped;

    /// <summary>The nominal size.</summary>
    public int Size = 24;

    /// <summary>Spacing in pixels at the nominal size.</summary>
    public int SpacingX = 0, SpacingY = 4;

    static Font? builtIn;

    // By the upper bits of a character's number: a look-up for each printed letter must cost nothing.
    readonly Glyph?[]?[] glyphs = new Glyph?[0x110000 / PageSize][];
    FontScript glyphScript;

    /// <summary>Script whose glyph forms shared Han characters take.</summary>
    public static FontScript Script { get; set; }

    /// <summary>The font of the built-in bundle; tests and the content program read the same files from a folder.</summary>
    public static Font BuiltIn => builtIn != null ? builtIn
        : builtIn = Engine.BuiltIn.Load<Font>("body") ?? FontKind.ReadFolder(Path.Combine(App.ContentFolder, "Fonts"), "body");

    /// <summary>In the order of their search.</summary>
    internal FontFace[] Faces { get; init; } = [];

    /// <summary>Line height in parts of the font size.</summary>
    internal float LineHeight => (Size + SpacingY) / (float)Size;

    /// <summary>Extra spacing between two characters, in parts of the font size.</summary>
    internal float Gap => SpacingX / (float)Size;

    public static string StripCodes(string text)
    {
        var kept = new StringBuilder(text.Length);
        for (var i = 0; i < text.Length;)
        {
            var code = ColorCode.LengthAt(text, i);
            if (code == 0)
                kept.Append(text[i]);
            i += Math.Max(1, code);
        }
        return kept.ToString();
    }

    /// <summary>Size of a text without wrapping, in units of the font size.</summary>
    public Vector2 PrintedSize(string text, bool colorCodes = true)
    {
        if (string.IsNullOrEmpty(text))
            return Vector2.Zero;
        float widest = 0, width = 0;
        var lines = 1;
        for (var i = 0; i < text.Length;)
        {
            if (text[i] == '\n')
            {
                (width, lines) = (0, lines + 1);
                i++;
                continue;
            }
            var length = colorCodes ? ColorCode.LengthAt(text, i) : 0;
            if (length == 0)
            {
                var glyph = GlyphAt(text, i, out length);
                if (glyph != Glyph.Nothing)
                    widest = Math.Max(widest, width += glyph.Advance + Gap);
            }
            i += length;
        }
        return new(widest, lines * LineHeight);
    }

    /// <summary>The width is in units of the font size.</summary>
    public string Wrap(string text, float width, int maxLines = 0, bool colorCodes = true) =>
        Wrap(text, width, maxLines, colorCodes, Keep.Characters);

    /// <summary>
    /// As <see cref="Wrap(string, float, int, bool)"/>, but Japanese words stay whole, for one more line if there is room, and a last word gets
    /// company.
    /// </summary>
    public string WrapPhrases(string text, float width, int maxLines, bool colorCodes)
    {
        var full = Wrap(text, width, maxLines, colorCodes);
        if (ReferenceEquals(full, text))
            return full;
        var lines = full.AsSpan().Count('\n');
        var best = KeepWords(full, width);
        var isLonger = ReferenceEquals(best, full) && lines + 1 < maxLines && HasHiragana(full);
        if (isLonger)
        {
            lines++;
            best = Wrap(text, width, maxLines, colorCodes, Keep.Phrases);
            if (!IsAsGood(best))
                return full;
        }
        for (var share = 1 - NarrowerStep; share >= Narrowest && EndsAlone(best); share -= NarrowerStep)
        {
            var narrower = Wrap(text, width * share, maxLines, colorCodes, isLonger ? Keep.Phrases : Keep.Characters);
            if (!IsAsGood(narrower))
                break;
            best = isLonger ? narrower : KeepWords(narrower, width * share);
        }
        if (!PartsHiragana(best))
            return best;
        var whole = Wrap(text, width, maxLines, colorCodes, Keep.Words);
        if (!isLonger && lines + 1 < maxLines && whole.AsSpan().Count('\n') > lines)
            lines++;
        return IsAsGood(whole) && !PartsHiragana(whole) ? whole : best;

        string KeepWords(string wrapped, float room)
        {
            if (!HasHiragana(wrapped) && !IsChinese && !wrapped.AsSpan().ContainsAny(clauseEnds))
                return wrapped;
            var clauses = Wrap(text, room, maxLines, colorCodes, Keep.Clauses);
            if (IsAsGood(clauses))
                return clauses;
            var phrases = Wrap(text, room, maxLines, colorCodes, Keep.Phrases);
            return IsAsGood(phrases) ? phrases : wrapped;
        }

        // It is shorter when it lost its end to the limit of lines.
        bool IsAsGood(string other) => other.AsSpan().Count('\n') == lines && other.Length >= full.Length;

        bool EndsAlone(string wrapped)
        {
            var begin = wrapped.LastIndexOf('\n');
            // Where the text itself begins a line, nothing can be moved down to it.
            return !(begin >= 0 && text.AsSpan().EndsWith(wrapped.AsSpan(begin)))
                && PrintedSize(wrapped[(begin + 1)..], colorCodes).X < width * ShortestEnd;
        }
    }

    static bool IsChinese => Script is FontScript.SimplifiedChinese or FontScript.TraditionalChinese;

    static bool HasHiragana(string text) => text.AsSpan().ContainsAnyInRange('\u3041', '\u3096');

    string Wrap(string text, float width, int maxLines, bool colorCodes, Keep keep)
    {
        if (string.IsNullOrEmpty(text) || width <= 0 && maxLines <= 0)
            return text ?? "";
        // A line that just holds its text must still do so after a division and a multiplication by the scale.
        var limit = width > 0 ? width + 0.001f : float.PositiveInfinity;
        var to = (wrapped ??= new()).Clear();
        int copied = 0, lines = 1, before = 0, earlier = 0;
        // Where the present line may end and the next one begin, and how wide the text is up to there.
        int end = -1, next = 0;
        float used = 0, usedAtNext = 0;
        // The last place in the line where a phrase ends.
        var phrase = -1;
        float usedAtPhrase = 0;
        bool endsClause = false, isQuoted = false;

        for (int i = 0, length; i < text.Length; i += length)
        {
            if (text[i] == '\n')
            {
                if (lines++ == maxLines)
                    return to.Append(text, copied, i - copied).ToString();
                (used, end, phrase, before, earlier) = (0, -1, -1, 0, 0);
                length = 1;
                continue;
            }
            length = colorCodes ? ColorCode.LengthAt(text, i) : 0;
            if (length > 0)
            {
                // Spaces on both sides of a code are not one gap: the code would be dropped with them.
                if (before == ' ')
                    before = 0;
                continue;
            }
            var glyph = GlyphAt(text, i, out length);
            if (glyph == Glyph.Nothing)
                continue;

            var (character, advance) = (glyph.Character, glyph.Advance + Gap);
            if (character == ' ')
            {
                used += advance;
                // A number stays with its thing, as in "White ticket ×4".
                if (end < 0 || !text.AsSpan(i + 1).StartsWith("×"))
                {
                    if (before != ' ')
                        end = i;
                    (next, usedAtNext) = (i + 1, used);
                }
            }
            else
            {
                if (before is not (0 or ' ') && MayPart(before, character) && !IsPolite(earlier, before, character))
                    NoteEnd(i, character);
                while (used > 0 && used + advance > limit)
                    if (!EndLine(i))
                        return to.ToString();
                used += advance;
            }
            (earlier, before) = (before, character);
            isQuoted = before is '「' or '『' || isQuoted && before is not ('」' or '』');
        }
        return copied == 0 ? text : to.Append(text, copied, text.Length - copied).ToString();

        // The line may end before this character.
        void NoteEnd(int at, int character)
        {
            (end, next, usedAtNext) = (at, at, used);
            if (keep == Keep.Characters || !EndsPhrase(earlier, before, character))
                return;
            // A comma is the best end, and quoted are mostly names, which stay whole: unless the line would be too short.
            var isClause = EndsClause(before);
            if (phrase < 0 || usedAtPhrase <= limit * ShortestLine || !isQuoted && (keep == Keep.Phrases || isClause || !endsClause))
                (phrase, usedAtPhrase, endsClause) = (at, used, isClause);
        }

        // At the best place before this character, which has no room any more. False after the last line.
        bool EndLine(int at)
        {
            if (end < 0)
                (end, next, usedAtNext) = (at, at, used);
            else if (phrase >= 0
                && usedAtPhrase > limit * (keep == Keep.Words || PartsKatakana(text, end) ? ShortestBeforeWord : ShortestLine))
                (end, next, usedAtNext) = (phrase, phrase, usedAtPhrase);
            to.Append(text, copied, end - copied);
            if (lines++ == maxLines)
                return false;
            to.Append('\n');
            (copied, used, end, phrase) = (next, used - usedAtNext, -1, -1);
            return true;
        }
    }

    /// <summary>The character at this index, and its length in the text.</summary>
    internal Glyph GlyphAt(string text, int i, out int length)
    {
        length = char.IsSurrogatePair(text, i) ? 2 : 1;
        return GlyphOf(length == 2 ? char.ConvertToUtf32(text[i], text[i + 1]) : text[i]);
    }

    /// <summary>True when the font has a glyph for the character.</summary>
    internal bool Has(int character) => character == Missing || GlyphOf(character).Character != Missing;

    /// <summary>Numbers stay with what is counted, as 1ターン.</summary>
    static bool MayPart(int before, int character) =>
        !(IsOfWord(before) && IsOfWord(character)) && before is not (>= '0' and <= '9') && !IsIn(neverFirst, character) && !IsIn(neverLast, before)
        && !(IsChinese && ChineseWords.Join(before, character));

    /// <summary>
    /// Written Japanese has no spaces, but words rarely begin with hiragana, and particles are written in it. In Chinese 的 does what の does.
    /// </summary>
    static bool EndsPhrase(int earlier, int before, int character) =>
        EndsClause(before) || before is 'を' or '」' or '』' || before == '的' && IsChinese
            || IsHiragana(before) && (!IsHiragana(character) || IsParticle(earlier, before, character));

    static bool EndsClause(int character) => IsIn(clauseEnds, character);

    /// <summary>Whether a character is a particle behind a word in other characters, and not the end of that word, as in 上がる and 逃がす.</summary>
    static bool IsParticle(int earlier, int before, int character) =>
        (before == 'の' || before is 'が' or 'は' && !IsIn("らりるれろっさしすせそ", character))
        && !IsHiragana(earlier) && !IsOfWord(earlier) && !EndsClause(earlier);

    /// <summary>Whether what precedes a character is the お or ご that makes its word polite, as in お客, and not the end of another, as in いちご狩り.</summary>
    static bool IsPolite(int earlier, int before, int character) =>
        before is 'お' or 'ご' && !IsHiragana(character) && (!IsHiragana(earlier) || IsIn("のがはをにともでへ", earlier));

    static bool PartsKatakana(string text, int end) => end > 0 && end < text.Length && IsKatakana(text[end - 1]) && IsKatakana(text[end]);

    /// <summary>A line ends within a word, as far as that can be told.</summary>
    static bool PartsHiragana(string lines)
    {
        for (var end = lines.IndexOf('\n', 1); end > 0 && end + 1 < lines.Length; end = lines.IndexOf('\n', end + 1))
            if (IsHiragana(lines[end + 1]) && IsHiragana(lines[end - 1]) && !IsParticle(end > 1 ? lines[end - 2] : 0, lines[end - 1], lines[end + 1]))
                return true;
        return false;
    }

    /// <summary>As <see cref="PartsHiragana"/>, and also between characters and the hiragana behind them, or within katakana.</summary>
    internal static bool PartsWord(string lines)
    {
        for (var end = lines.IndexOf('\n'); end >= 0; end = lines.IndexOf('\n', end + 1))
        {
            if (end == 0 || end + 1 >= lines.Length)
                continue;
            var (before, next) = (lines[end - 1], lines[end + 1]);
            if (IsKatakana(before) && IsKatakana(next)
                || IsHiragana(next) && (IsHiragana(before) || before is >= '\u3400' and <= '\u9FFF' or '々')
                    && !EndsPhrase(end > 1 ? lines[end - 2] : 0, before, next))
            {
                return true;
            }
        }
        return false;
    }

    static bool IsKatakana(int character) => character is >= 0x30A1 and <= 0x30FA or 'ー';

    static bool IsHiragana(int character) => character is >= 0x3041 and <= 0x3096;

    /// <summary>Latin and its kin, and Korean; the other scripts above them are written without spaces.</summary>
    internal static bool IsOfWord(int character) => character is < 0x2E80 or >= 0xAC00 and <= 0xD7A3;

    static bool IsIn(string set, int character) => character <= char.MaxValue && set.Contains((char)character);

    Glyph GlyphOf(int character)
    {
        if (glyphScript != Script)
        {
            Array.Clear(glyphs);
            glyphScript = Script;
        }
        var page = glyphs[character / PageSize] ??= new Glyph?[PageSize];
        return page[character % PageSize] ??= FindGlyph(character);
    }

    Glyph FindGlyph(int character)
    {
        if (character is < ' ' or >= 0x200B and <= 0x200F or >= 0xFE00 and <= 0xFE0F or 0xFEFF)
            return Glyph.Nothing;
        var glyph = Find(character) ?? Find(Missing) ?? new Glyph(null, character, 1) { IsDrawn = true };
        var offset = OffsetOf(character);
        return offset == Vector2.Zero ? glyph : new Glyph(glyph.Face, glyph.Character, glyph.Advance) { Offset = offset };

        Glyph? Find(int character) => FindIn(Faces, character) ?? FindIn(BuiltIn.Faces, character);
    }

    /// <summary>
    /// The faces have punctuation where Japanese wants it. On the mainland all of it follows the word closely, in Taiwan all of it stands in the
    /// middle.
    /// </summary>
    static Vector2 OffsetOf(int character) => (Script, character) switch
    {
        (FontScript.SimplifiedChinese, '！' or '：' or '；') => new(-0.28f, 0),
        (FontScript.SimplifiedChinese, '？') => new(-0.15f, 0),
        (FontScript.TraditionalChinese, '，' or '。' or '、') => new(0.29f, -0.31f),
        _ => Vector2.Zero,
    };

    static Glyph? FindIn(FontFace[] faces, int character)
    {
        for (var rarity = 0; rarity <= FontFace.Rarest; rarity++)
            if (FindIn(faces, character, rarity) is { } glyph)
                return glyph;
        return null;
    }

    static Glyph? FindIn(FontFace[] faces, int character, int rarity)
    {
        // For Chinese the face with its own forms comes first, and then all others in their order.
        if (IsChinese)
        {
            var other = Script == FontScript.SimplifiedChinese ? FontScript.TraditionalChinese : FontScript.SimplifiedChinese;
            if ((FindOf(Script) ?? FindOf(other)) is { } chinese)
                return chinese;
        }
        foreach (var face in faces)
            if (face.Rarity == rarity && face.Find(character) is { } glyph)
                return glyph;
        return null;

        Glyph? FindOf(FontScript script)
        {
            foreach (var face in faces)
                if (face.Rarity == rarity && face.Script == script && face.Find(character) is { } glyph)
                    return glyph;
            return null;
        }
    }
}

/// <summary>Writing systems that share characters.</summary>
public enum FontScript
{
    Japanese,
    Korean,
    SimplifiedChinese,
    TraditionalChinese,
}

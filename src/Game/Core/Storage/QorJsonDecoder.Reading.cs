/*
 * Turns JSON text into tables, lists, strings, boxed numbers, booleans and null by recursive
 * descent. JsonDecode enters at ParseValue, which looks at the next token and hands over to the
 * method for that kind; ParseObject and ParseArray come back to ParseValue for their members. One
 * index passes by reference through the parsing methods, which leave it behind what they consumed,
 * so the calls must follow the order of the text. Keys, small integers, booleans and a string
 * builder are kept and reused to save allocations.
 */
using System.Buffers;
using System.Globalization;

namespace Vantoria.Game.Core.Storage;

public static partial class QorJsonDecoder
{
    /// <summary>
    /// Stands both for the end of the text and for a letter that begins no token; NextToken moves
    /// past neither.
    /// </summary>
    const int TOKEN_NONE = 0;
    const int TOKEN_CURLY_OPEN = 1;
    const int TOKEN_CURLY_CLOSE = 2;
    const int TOKEN_SQUARED_OPEN = 3;
    const int TOKEN_SQUARED_CLOSE = 4;
    const int TOKEN_COLON = 5;
    const int TOKEN_COMMA = 6;
    const int TOKEN_STRING = 7;
    const int TOKEN_NUMBER = 8;
    const int TOKEN_TRUE = 9;
    const int TOKEN_FALSE = 10;
    const int TOKEN_NULL = 11;

    // Deeper containers read as absent: a hostile text must not exhaust the stack.
    const int DeepestLevel = 500;

    /// <summary>
    /// Caps the size asked for the next table: after one with 1000 members the next is made for 64.
    /// </summary>
    const int LargestGuess = 64;

    static readonly SearchValues<char> stringEnds = SearchValues.Create("\"\\");
    static readonly SearchValues<char> numberLetters = SearchValues.Create("0123456789+-.eE");

    static readonly object yes = true;
    static readonly object no = false;
    /// <summary>
    /// Holds -1 to 1024 in order, so a number n lies at n + 1; Boxed relies on this range.
    /// </summary>
    static readonly object[] smallInts = [.. Enumerable.Range(-1, 1026).Select(i => (object)i)];

    // Replies repeat the same few hundred keys thousands of times: each is one string.
    static readonly string?[] keys = new string?[2048];

    /// <summary>
    /// Index of the last letter logged as unreadable. JsonDecode sets it to -1, which no index
    /// equals, so a new text can log again.
    /// </summary>
    static int reported;

    // Tables of one list have the same members: the next one is made as large as the last.
    [ThreadStatic] static int lastTableSize;

    /// <summary>
    /// Made on first use in each thread, since an initializer would run for one thread only. One is
    /// enough, because ParseString is done with it before another string begins.
    /// </summary>
    [ThreadStatic] static StringBuilder? unescaped;

    /// <summary>
    /// Null has two meanings here: the literal leaves success alone, while a token that begins no
    /// value sets it to false. The level counts the containers around the value, so it is 0 at the
    /// top and 1 inside the outermost container.
    /// </summary>
    static object? ParseValue(string json, ref int index, ref bool success, int level)
    {
        switch (LookAhead(json, index))
        {
            case TOKEN_STRING:
                return ParseString(json, ref index, isKey: false);
            case TOKEN_NUMBER:
                return ParseNumber(json, ref index);
            case TOKEN_CURLY_OPEN:
                return ParseObject(json, ref index, level + 1);
            case TOKEN_SQUARED_OPEN:
                return ParseArray(json, ref index, level + 1);
            case TOKEN_TRUE:
                NextToken(json, ref index);
                return yes;
            case TOKEN_FALSE:
                NextToken(json, ref index);
                return no;
            case TOKEN_NULL:
                NextToken(json, ref index);
                return null;
            default:
                success = false;
                return null;
        }
    }

    static JsonTable? ParseObject(string json, ref int index, int level)
    {
        NextToken(json, ref index);
        if (level > DeepestLevel)
            return null;

        var table = new JsonTable(lastTableSize);
        // Local to this container: a fault makes it return null but leaves the caller's flag as it
        // was, so an outer container stores that null and reads on from index.
        var success = true;
        while (FindMember(json, ref index) is var next and not TOKEN_CURLY_CLOSE)
        {
            if (next == TOKEN_NONE)
                return null;
            var key = ParseString(json, ref index, isKey: true);
            if (key == null || NextToken(json, ref index) != TOKEN_COLON)
                return null;
            var value = ParseValue(json, ref index, ref success, level);
            if (!success)
                return null;
            table[key] = value;
        }
        NextToken(json, ref index);
        // Inner tables close before the one around them, so the guess comes from the table
        // completed last. One with a fault does not change it.
        lastTableSize = Math.Min(table.Count, LargestGuess);
        return table;
    }

    static JsonList? ParseArray(string json, ref int index, int level)
    {
        // Consumed before the level is checked; otherwise an outer list would store null, meet the
        // same bracket again and never end.
        NextToken(json, ref index);
        if (level > DeepestLevel)
            return null;

        var list = new JsonList();
        var success = true;
        while (FindMember(json, ref index) is var next and not TOKEN_SQUARED_CLOSE)
        {
            if (next == TOKEN_NONE)
                return null;
            var value = ParseValue(json, ref index, ref success, level);
            if (!success)
                return null;
            list.Add(value);
        }
        // FindMember only looked at the closing bracket, so it is passed here.
        NextToken(json, ref index);
        return list;
    }

    /// <summary>Skips the commas before a member.</summary>
    static int FindMember(string json, ref int index)
    {
        int next;
        // A run of commas counts as one, and none is required: [1,,2,] and [1 2] both give two
        // values.
        while ((next = LookAhead(json, index)) == TOKEN_COMMA)
            NextToken(json, ref index);
        return next;
    }

    // The first character counts as the opening quote, because some stored keys begin with another one.
    static string? ParseString(string json, ref int index, bool isKey)
    {
        EatWhitespace(json, ref index);
        var start = ++index;
        // With no letter left, start is one past the end of the text, where AsSpan would throw.
        if (start > json.Length)
        {
            index = json.Length;
            return null;
        }

        var length = json.AsSpan(start).IndexOfAny(stringEnds);
        // Without a backslash before the closing quote the text is cut out in one piece and the
        // builder is not needed.
        if (length >= 0 && json[start + length] == '"')
        {
            index = start + length + 1;
            var text = json.AsSpan(start, length);
            return isKey ? Key(text) : text.ToString();
        }

        var builder = (unescaped ??= new()).Clear();
        // Each round appends the plain run of the given length at index. For "a\nb" it takes a and
        // moves index from 1 to 2, the escape moves it to 4, and the run b ends at the quote at 5.
        while (length >= 0)
        {
            builder.Append(json, index, length);
            index += length;
            if (json[index] == '"')
            {
                index++;
                return builder.ToString();
            }
            if (!AppendEscaped(json, ref index, builder))
                break;
            length = json.AsSpan(index).IndexOfAny(stringEnds);
        }
        // An unclosed string uses up the text, so the containers around it find TOKEN_NONE and
        // return null too.
        index = json.Length;
        return null;
    }

    /// <summary>
    /// Starts with index on the backslash. False means that the text ends inside the escape; an
    /// unknown one such as \q is dropped and reading goes on.
    /// </summary>
    static bool AppendEscaped(string text, ref int index, StringBuilder to)
    {
        if (index + 1 >= text.Length)
            return false;

        var letter = text[index + 1];
        index += 2;
        if (letter == 'u')
        {
            if (index + 4 > text.Length)
                return false;
            // Each escape gives one UTF-16 unit, so a surrogate pair written as two escapes joins
            // up in the builder.
            to.Append(HexLetter(text, index));
            index += 4;
            return true;
        }

        char? meant = letter switch
        {
            '"' or '\\' or '/' or ',' or ':' => letter,
            'b' => '\b',
            'f' => '\f',
            'n' => '\n',
            'r' => '\r',
            't' => '\t',
            _ => null,
        };
        if (meant is { } plain)
            to.Append(plain);
        return true;
    }

    /// <summary>Decodes four hexadecimal digits; the replacement character if they are invalid.</summary>
    static char HexLetter(string text, int index) =>
        ushort.TryParse(text.AsSpan(index, 4), NumberStyles.AllowHexSpecifier, null, out var code) ? (char)code : '\uFFFD';

    static string Key(ReadOnlySpan<char> text)
    {
        // The mask needs a length that is a power of two, and gives a valid slot for a negative
        // hash as well. Keys that share a slot replace each other, which costs only a new string.
        ref var kept = ref keys[string.GetHashCode(text) & (keys.Length - 1)];
        if (kept == null || !text.SequenceEqual(kept))
            kept = text.ToString();
        return kept;
    }

    static object ParseNumber(string json, ref int index)
    {
        EatWhitespace(json, ref index);
        var end = GetLastIndexOfNumber(json, index) + 1;
        var digits = json.AsSpan(index, end - index);
        index = end;

        // The point decides the kind: 12.5 becomes a float and 12 an int. Digits that do not parse
        // give 0, with index already behind them.
        if (digits.Contains('.'))
            return float.TryParse(digits, NumberStyles.Float, CultureInfo.InvariantCulture, out var real) && float.IsFinite(real) ? real : 0f;
        if (!long.TryParse(digits, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var whole))
            return 0;
        return Boxed(whole);
    }

    /// <summary>As it is read: an int where it fits. Small ones, which are most, are always the same object.</summary>
    internal static object Boxed(long whole)
    {
        if (whole is >= -1 and < 1025)
            return smallInts[whole + 1];
        // Without the cast to object both branches would have the type long, and an int would be
        // boxed as a long.
        return whole is >= int.MinValue and <= int.MaxValue ? (object)(int)whole : whole;
    }

    static int GetLastIndexOfNumber(string json, int index)
    {
        var length = json.AsSpan(index).IndexOfAnyExcept(numberLetters);
        return (length < 0 ? json.Length : index + length) - 1;
    }

    /// <summary>The next token, left where it is.</summary>
    static int LookAhead(string json, int index) => NextToken(json, ref index);

    /// <summary>
    /// Passes just one letter of a string or number, so ParseValue only looks ahead at these and
    /// lets their own methods read from the first letter.
    /// </summary>
    static int NextToken(string json, ref int index)
    {
        EatWhitespace(json, ref index);
        if (index >= json.Length)
            return TOKEN_NONE;

        var letter = json[index];
        var token = letter switch
        {
            '{' => TOKEN_CURLY_OPEN,
            '}' => TOKEN_CURLY_CLOSE,
            '[' => TOKEN_SQUARED_OPEN,
            ']' => TOKEN_SQUARED_CLOSE,
            ':' => TOKEN_COLON,
            ',' => TOKEN_COMMA,
            '"' => TOKEN_STRING,
            '-' or (>= '0' and <= '9') => TOKEN_NUMBER,
            _ => TOKEN_NONE,
        };
        if (token != TOKEN_NONE)
        {
            index++;
            return token;
        }

        var rest = json.AsSpan(index);
        if (rest.StartsWith("true"))
        {
            index += 4;
            return TOKEN_TRUE;
        }
        if (rest.StartsWith("false"))
        {
            index += 5;
            return TOKEN_FALSE;
        }
        if (rest.StartsWith("null"))
        {
            index += 4;
            return TOKEN_NULL;
        }

        // Every container around a bad letter meets it again: it is reported once.
        if (reported != index)
            Log.Error("LookAhead Error : \n" + Around(json, index, 20, 19));
        reported = index;
        return TOKEN_NONE;
    }

    static void EatWhitespace(string json, ref int index)
    {
        while (index < json.Length && json[index] is ' ' or '\t' or '\n' or '\r')
            index++;
    }
}

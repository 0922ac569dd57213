namespace Vantoria.Game.Core.Storage;

// Nothing in the game uses these members yet, and the other files do without them.
public static partial class QorJsonDecoder
{
    /// <summary>Resolves the escapes of a text that stands without its quotes.</summary>
    public static string ParseString(string str)
    {
        var builder = new StringBuilder(str.Length);
        var index = 0;
        while (index < str.Length)
        {
            if (str[index] != '\\')
                builder.Append(str[index++]);
            else if (!AppendEscaped(str, ref index, builder))
                break;
        }
        return builder.ToString();
    }

    /// <summary>Letters from a text of character entities with four hex digits each, as web pages write them.</summary>
    public static string DecodeUnicode(string str)
    {
        if (!str.Contains("&#x", StringComparison.OrdinalIgnoreCase))
            return str;

        var digits = str.Replace("&#x", "", StringComparison.OrdinalIgnoreCase).Replace("&#", "").Replace(";", "");
        var letters = new StringBuilder(digits.Length / 4);
        for (var i = 0; i + 4 <= digits.Length; i += 4)
            letters.Append(HexLetter(digits, i));
        return letters.ToString();
    }

    public static int GetLastErrorIndex() => lastErrorIndex;

    /// <summary>Everything outside printable ASCII as an escape of four hex digits; quotes and backslashes stay.</summary>
    public static string serializeString(string aString)
    {
        var builder = new StringBuilder(aString.Length);
        foreach (var letter in aString)
        {
            if (letter is >= ' ' and <= '~')
                builder.Append(letter);
            else
                builder.Append("\\u").Append(((int)letter).ToString("x4"));
        }
        return builder.ToString();
    }
}

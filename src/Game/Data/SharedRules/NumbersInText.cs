using System.Globalization;

namespace Vantoria.Game.Data.SharedRules;

/// <summary>Reads the numbers that tables and the server write into texts.</summary>
internal static class NumbersInText
{
    /// <summary>0 for a text that isn't a number.</summary>
    public static int Parse(ReadOnlySpan<char> text) => int.TryParse(text, out var number) ? number : 0;

    /// <summary>The numbers of a text that lists them between dollar signs.</summary>
    public static List<int> Listed(string? text)
    {
        var numbers = new List<int>();
        foreach (var part in text.AsSpan().Split('$'))
            if (int.TryParse(text.AsSpan(part), out var number))
                numbers.Add(number);
        return numbers;
    }

    /// <summary>Whether a text that lists numbers between dollar signs has this one.</summary>
    public static bool IsListed(string? text, int wanted)
    {
        foreach (var part in text.AsSpan().Split('$'))
            if (int.TryParse(text.AsSpan(part), out var number) && number == wanted)
                return true;
        return false;
    }

    /// <summary>Puts in the characters that a text names by number, as in &amp;#x3042;</summary>
    public static string Characters(string? str)
    {
        if (string.IsNullOrEmpty(str))
            return "";
        var text = new StringBuilder(str.Length);
        for (var i = 0; i < str.Length; i++)
        {
            if (string.CompareOrdinal(str, i, "&#x", 0, 3) == 0 && i + 8 <= str.Length
                && ushort.TryParse(str.AsSpan(i + 3, 4), NumberStyles.AllowHexSpecifier, null, out var character))
            {
                text.Append((char)character);
                i += 7;
            }
            else
                text.Append(str[i]);
        }
        return text.ToString();
    }
}

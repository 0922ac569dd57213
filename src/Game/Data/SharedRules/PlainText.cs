using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Vantoria.Game.Data.SharedRules;

/// <summary>
/// Cleans texts that players write for others: removes line breaks, invisible characters and colour codes. The server compiles this file, too, so
/// that both accept the same texts.
/// </summary>
static partial class PlainText
{
    /// <summary>Letters by their kind, but nothing is to be seen of them.</summary>
    const string Invisible = "\u115F\u1160\u2800\u3164\uFFA0\uFFFC\uFFFD";

    public static string Of(string text)
    {
        var plain = new StringBuilder(text.Length);
        foreach (var letter in text.EnumerateRunes())
            if (IsPlain(letter))
                plain.Append(letter);
        var result = plain.ToString();
        // Removing one code may create another.
        while (ColorCode().IsMatch(result))
            result = ColorCode().Replace(result, "");
        return result.Trim();
    }

    static bool IsPlain(Rune letter) => !Invisible.Contains(letter.ToString()) && Rune.GetUnicodeCategory(letter) is not
        (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator
        or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned);

    [GeneratedRegex(@"\[(-|[0-9A-Fa-f]{6})\]")]
    private static partial Regex ColorCode();
}

/*
 * Picks the colours of body and h1 out of a page with two regular expressions, one for the rules
 * and one for the settings inside each. Read starts from Plain and applies the settings in the
 * order of the page, so a later one wins and whatever is not named keeps its plain colour.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Vantoria.Engine;

/// <summary>The colours that a page's style sheet names.</summary>
sealed partial record WebColors(Color Ground, Color Text, Color Heading)
{
    public static readonly WebColors Plain = new(Paper.White, Paper.Ink, Paper.Ink);

    public static WebColors Read(string page)
    {
        var colors = Plain;
        foreach (Match rule in Rules().Matches(page))
            foreach (Match setting in Settings().Matches(rule.Groups["settings"].Value))
            {
                var color = Parse(setting.Groups["color"].Value);
                // A text colour for body also colours the headings, until a later h1 rule gives
                // them their own. A background for h1 is ignored.
                colors = (rule.Groups["what"].Value, setting.Groups["name"].Value) switch
                {
                    ("body", "background") => colors with { Ground = color },
                    ("body", _) => colors with { Text = color, Heading = color },
                    (_, "color") => colors with { Heading = color },
                    _ => colors,
                };
            }
        return colors;
    }

    static Color Parse(string hex)
    {
        // The expression lets through just six hex digits, so parsing can't fail: "ff8000" gives
        // red 1, green 128 / 255 and blue 0.
        var rgb = int.Parse(hex, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new((rgb >> 16) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f);
    }

    [GeneratedRegex(@"\b(?<what>body|h1)\b[^{}<>]*\{(?<settings>[^}]*)\}", RegexOptions.NonBacktracking)]
    private static partial Regex Rules();

    [GeneratedRegex(@"\b(?<name>color|background):\s*#(?<color>[0-9a-fA-F]{6})\b", RegexOptions.NonBacktracking)]
    private static partial Regex Settings();
}

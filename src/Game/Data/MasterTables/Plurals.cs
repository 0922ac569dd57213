using System.Text.RegularExpressions;

namespace Vantoria.Game.Data.MasterTables;

/// <summary>English behind a number that may be 1 is written as "%d turn(s)", or "%d long turn(s)"; the right form stays once the number is there.</summary>
public static partial class Plurals
{
    public static string Choose(string text) =>
        !text.Contains("(s)", StringComparison.Ordinal) ? text : Several().Replace(One().Replace(Once().Replace(text, "once"), "$1"), "$1s");

    [GeneratedRegex(@"\b1 time\(s\)")]
    private static partial Regex Once();

    [GeneratedRegex(@"\b(1 (?:[a-z]+ )?[a-z]+)\(s\)")]
    private static partial Regex One();

    // A mark such as %d1 is no number yet.
    [GeneratedRegex(@"\b([\d,.]+ (?:[a-z]+ )?[a-z]+)\(s\)")]
    private static partial Regex Several();
}

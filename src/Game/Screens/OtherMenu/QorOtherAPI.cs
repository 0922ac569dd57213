/*
 * Reduces texts to ASCII letters, digits or hyphens, or tests that they hold nothing else.
 */
namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Filters codes in texts of players and servers.</summary>
public static partial class QorOtherAPI
{
    /// <summary>
    /// Keeps the order of what remains: "a1-2" gives "12".
    /// </summary>
    public static string ExtractsStringOfNumber(string text) => string.Concat(text.Where(char.IsAsciiDigit));

    public static string ExtractsStringOfAlphanumeric(string text) => string.Concat(text.Where(char.IsAsciiLetterOrDigit));

    /// <summary>Letters, digits and hyphens.</summary>
    public static string ExtractsStringOfLoginId(string text) => string.Concat(text.Where(c => char.IsAsciiLetterOrDigit(c) || c == '-'));

    /// <summary>
    /// All is true for an empty text, so the first test is needed to refuse it.
    /// </summary>
    public static bool IsMatchNumber(string text) => text != "" && text.All(char.IsAsciiDigit);

    public static bool IsMatchAlphanumeric(string text) => text != "" && text.All(char.IsAsciiLetterOrDigit);
}

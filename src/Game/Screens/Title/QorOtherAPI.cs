namespace Vantoria.Game.Screens.Title;

/// <summary>Filters what players and servers write into codes.</summary>
public static class QorOtherAPI
{
    /// <summary>Letters, digits and hyphens.</summary>
    public static string ExtractsStringOfLoginId(string text) => string.Concat(text.Where(c => char.IsAsciiLetterOrDigit(c) || c == '-'));
}

namespace Vantoria.Game.Screens.Title;

/// <summary>Rules for players' names.</summary>
public static class PlayerNames
{
    const int TooLongText = 20000011, NoNameText = 20000178, RefusedWordText = 20000056;

    /// <summary>Latin letters count one, all others two.</summary>
    const int LongestName = 12;

    /// <summary>Text with the reason why a name isn't allowed; null for an allowed one.</summary>
    /// <param name="name">A name that <see cref="PlainText"/> has cleaned.</param>
    public static int? Refusal(string name) => Rules.NGWordCheck(name) ? RefusedWordText
        : name == "" ? NoNameText
        : Width(name) > LongestName ? TooLongText
        : null;

    internal static int Width(string name) => name.EnumerateRunes().Sum(letter => letter.IsAscii ? 1 : 2);
}

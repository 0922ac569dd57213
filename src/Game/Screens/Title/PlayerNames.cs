namespace Vantoria.Game.Screens.Title;

/// <summary>Rules for players' names.</summary>
public static class PlayerNames
{
    const int BadLengthText = 20000011, RefusedWordText = 20000056;

    /// <summary>Latin letters count one, all others two.</summary>
    const int LongestName = 12;

    /// <summary>Text with the reason why a name isn't allowed; null for an allowed one.</summary>
    /// <param name="name">A name that <see cref="PlainText"/> has cleaned.</param>
    public static int? Refusal(string name) => Rules.NGWordCheck(name) ? RefusedWordText
        : Width(name) is < 1 or > LongestName ? BadLengthText
        : null;

    internal static int Width(string name) => name.EnumerateRunes().Sum(letter => letter.IsAscii ? 1 : 2);
}

namespace Vantoria.Game.Screens.Title;

/// <summary>What a player may be called.</summary>
public static class PlayerNames
{
    const int BadLengthText = 20000011, RefusedWordText = 20000056;

    /// <summary>Latin letters count one, all others two.</summary>
    const int LongestName = 12;

    /// <summary>The text that tells why a name is not allowed; null for one that is.</summary>
    /// <param name="name">As <see cref="PlainText"/> leaves it.</param>
    public static int? Refusal(string name) => Rules.NGWordCheck(name) ? RefusedWordText
        : Width(name) is < 1 or > LongestName ? BadLengthText
        : null;

    internal static int Width(string name) => name.Sum(letter => letter < 0x80 ? 1 : 2);
}

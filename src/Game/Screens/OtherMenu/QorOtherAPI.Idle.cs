namespace Vantoria.Game.Screens.OtherMenu;

// Nothing in the game uses these members yet, and the other files do without them.
public static partial class QorOtherAPI
{
    public static string ExtractsStringOfAlphabet(string text) => string.Concat(text.Where(char.IsAsciiLetter));
}

namespace Vantoria.Game.Core.Platforms;

/// <summary>Copies a text for the player to paste elsewhere, as the own friend code. Nothing uses it yet.</summary>
public static class TextClipboardCopy
{
    public static void ToClipboard(string copyText) => Device.Clipboard = copyText;
}

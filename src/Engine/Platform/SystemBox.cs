using System.Runtime.InteropServices;
using Vantoria.Engine.Drawing;

namespace Vantoria.Engine;

/// <summary>What the game has to say while it can't draw. Windows gives it no terminal, so that it needs a box of the system's there.</summary>
public static partial class SystemBox
{
    const int Parent = -1;
    const uint WithSign = 0x40;

    /// <summary>From now on the program writes into the terminal from which it was started, if there is one.</summary>
    /// <remarks>Before the first word: later the system no longer looks where words go.</remarks>
    public static void BorrowTerminal()
    {
        if (OperatingSystem.IsWindows())
            AttachConsole(Parent);
    }

    /// <summary>Waits until the player has read it. Does nothing where a terminal shows what is written.</summary>
    public static void Show(string text)
    {
        if (OperatingSystem.IsWindows() && GetConsoleWindow() == 0)
            MessageBox(0, text, Graphics.Title, WithSign);
    }

    [LibraryImport("kernel32.dll")]
    private static partial int AttachConsole(int process);

    [LibraryImport("kernel32.dll")]
    private static partial nint GetConsoleWindow();

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint window, string text, string title, uint kind);
}

using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Vantoria.Engine.Drawing;

namespace Vantoria.Engine;

/// <summary>What the game has to say while it can't draw. Windows gives it no terminal, so that it needs a box of the system's there.</summary>
public static partial class SystemBox
{
    const int Parent = -1;
    const uint WithSign = 0x40;

    /// <summary>Seconds after which a box that nobody has closed does it by itself.</summary>
    const string Patience = "120";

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

    /// <summary>
    /// Tells why the game doesn't start. On Linux, too, nobody reads what is written when it was started by its icon. There the box stays when the
    /// game has ended, so that no script waits for somebody to close it.
    /// </summary>
    public static void ShowFault(string text)
    {
        Show(text);
        if (!OperatingSystem.IsLinux() || !HasDisplay || !Console.IsErrorRedirected)
            return;
        (string Program, string[] Words)[] boxes =
        [
            ("zenity", ["--error", "--no-markup", "--timeout", Patience, "--title", Graphics.Title, "--text", text]),
            ("kdialog", ["--title", Graphics.Title, "--error", text]),
            ("xmessage", ["-center", "-timeout", Patience, text]),
        ];
        foreach (var (program, words) in boxes)
        {
            try
            {
                // With pipes of its own: whoever reads those of the game gets to their end.
                Process.Start(new ProcessStartInfo(program, words)
                    { RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true })?.Dispose();
                return;
            }
            catch (Win32Exception)
            {
                // Each desktop has another one.
            }
        }
    }

    /// <summary>False on a machine without a screen, and where nobody has logged in at it.</summary>
    internal static bool HasDisplay => Environment.GetEnvironmentVariable("DISPLAY") is not (null or "");

    [LibraryImport("kernel32.dll")]
    private static partial int AttachConsole(int process);

    [LibraryImport("kernel32.dll")]
    private static partial nint GetConsoleWindow();

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint window, string text, string title, uint kind);
}

using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Vantoria.Engine;

/// <summary>
/// On Linux the display may go away under the program, as when its server ends or the connection breaks. The system's library would then end the
/// process on the spot, with nothing saved.
/// </summary>
static unsafe partial class LostDisplay
{
    const string X11 = "libX11.so.6", OpenGL = "libGL.so.1";

    /// <summary>From then on the window must not be touched, not even to close it.</summary>
    internal static bool IsLost { get; private set; }

    /// <summary>Watches the display of the window that has just been opened.</summary>
    internal static void Watch()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            // The window's library keeps its connection to itself, but the driver knows it.
            Watch(glXGetCurrentDisplay());
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            // Some systems draw without it.
        }
    }

    internal static void Watch(nint display)
    {
        if (display == 0)
            return;
        try
        {
            // Each of the two would end the process.
            XSetIOErrorExitHandler(display, &Lose, 0);
            XSetIOErrorHandler(&Hear);
        }
        catch (EntryPointNotFoundException)
        {
            // Versions of the library from before 2021 can't be kept from it.
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Hear(nint display) => 0;

    /// <summary>The library's calls do nothing after it.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Lose(nint display, nint data)
    {
        if (!IsLost)
            Log.Write("The display has gone: the game saves and ends.");
        IsLost = true;
        App.Quit();
    }

    [LibraryImport(OpenGL)]
    private static partial nint glXGetCurrentDisplay();

    [LibraryImport(X11)]
    private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

    [LibraryImport(X11)]
    private static partial void XSetIOErrorExitHandler(nint display, delegate* unmanaged[Cdecl]<nint, nint, void> handler, nint data);
}

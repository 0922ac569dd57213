using System.Runtime.InteropServices;

namespace Vantoria.Engine.Tests;

/// <summary>
/// Lets one test process open several windows in a row. A virtual screen restarts when its last client leaves, and refuses new ones meanwhile; the
/// driver is unloaded with the window, and the next window sometimes calls into the unloaded code.
/// </summary>
static class VirtualScreen
{
    static bool isKept;

    /// <summary>Has to be called before a window is opened: without a screen that would end the process, and all other tests with it.</summary>
    public static void Keep()
    {
        if (isKept || !OperatingSystem.IsLinux())
            return;
        NativeLibrary.TryLoad("libGL.so.1", out _);
        NativeLibrary.TryLoad("libGLX_mesa.so.0", out _);
        if (NativeLibrary.TryLoad("libX11.so.6", out _) && XOpenDisplay(0) == 0)
            throw new InvalidOperationException("This test needs a screen. Where there is none, \"xvfb-run -a\" before the command stands in for it.");
        isKept = true;
    }

    [DllImport("libX11.so.6")]
    static extern nint XOpenDisplay(nint name);
}

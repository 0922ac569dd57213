using System.Runtime.InteropServices;

namespace Vantoria.Engine.Tests;

/// <summary>
/// Lets one test process open a window after another. A virtual screen starts anew when its last user leaves, and refuses the next one
/// meanwhile; the driver is unloaded with the window, and the next one sometimes calls into what is no longer there.
/// </summary>
static class VirtualScreen
{
    static bool isKept;

    /// <summary>Before a window is opened.</summary>
    public static void Keep()
    {
        if (isKept || !OperatingSystem.IsLinux())
            return;
        isKept = true;
        NativeLibrary.TryLoad("libGL.so.1", out _);
        NativeLibrary.TryLoad("libGLX_mesa.so.0", out _);
        if (NativeLibrary.TryLoad("libX11.so.6", out _))
            XOpenDisplay(0);
    }

    [DllImport("libX11.so.6")]
    static extern nint XOpenDisplay(nint name);
}

using System.Runtime.InteropServices;

namespace Vantoria.Engine;

/// <summary>
/// Clicks that begin and end between two frames. The window's library only tells whether a button is down at the moment, so that a tap on a
/// touchpad, or any click while frames are slow, would never have happened. X11 tells all presses to whoever asks; other systems go without.
/// </summary>
static unsafe partial class QuickClicks
{
    const string X11 = "libX11.so.6", XInput = "libXi.so.6";

    const int GenericEvent = 35, RawButtonPress = 15, AllMasterDevices = 1, LeftButton = 1;

    static nint display;
    static int extension;

    internal static void Open()
    {
        if (!OperatingSystem.IsLinux() || display != 0)
            return;
        try
        {
            Connect();
        }
        catch (DllNotFoundException)
        {
            // Without the library for devices only long clicks count.
        }
    }

    /// <summary>Whether the left button went down anywhere on the screen since the last call.</summary>
    internal static bool Take()
    {
        var isPressed = false;
        while (display != 0 && XPending(display) > 0)
        {
            Event e;
            XNextEvent(display, &e);
            if (e.Type != GenericEvent || e.Extension != extension || XGetEventData(display, &e) == 0)
                continue;
            isPressed |= e.Kind == RawButtonPress && e.Data->Button == LeftButton;
            XFreeEventData(display, &e);
        }
        return isPressed;
    }

    /// <summary>On a connection of its own: the window's belongs to the library.</summary>
    static void Connect()
    {
        var opened = XOpenDisplay(0);
        if (opened == 0)
            return;
        // Older versions hide the presses that a window grabs, which every window does.
        int major = 2, minor = 2;
        if (XQueryExtension(opened, "XInputExtension", out extension, out _, out _) == 0 || XIQueryVersion(opened, ref major, ref minor) != 0)
            return;
        var wanted = 1 << RawButtonPress;
        var mask = new EventMask { Device = AllMasterDevices, Length = sizeof(int), Bits = (byte*)&wanted };
        XISelectEvents(opened, XDefaultRootWindow(opened), &mask, 1);
        XFlush(opened);
        display = opened;
    }

    /// <summary>The library writes up to 192 bytes.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(32)] public int Extension;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public RawPress* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    struct RawPress
    {
        [FieldOffset(56)] public int Button;
    }

    struct EventMask
    {
        public int Device, Length;
        public byte* Bits;
    }

    [LibraryImport(X11)]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport(X11)]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport(X11, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);

    [LibraryImport(X11)]
    private static partial int XPending(nint display);

    [LibraryImport(X11)]
    private static partial int XNextEvent(nint display, Event* e);

    [LibraryImport(X11)]
    private static partial int XGetEventData(nint display, Event* e);

    [LibraryImport(X11)]
    private static partial void XFreeEventData(nint display, Event* e);

    [LibraryImport(X11)]
    private static partial int XFlush(nint display);

    [LibraryImport(XInput)]
    private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport(XInput)]
    private static partial int XISelectEvents(nint display, nint window, EventMask* masks, int count);
}

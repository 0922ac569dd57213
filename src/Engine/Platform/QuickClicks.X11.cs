using System.Runtime.InteropServices;

namespace Vantoria.Engine;

static partial class QuickClicks
{
    /// <summary>Reads events on its own connection, as the window's belongs to the library.</summary>
    sealed unsafe partial class X11 : ISystem
    {
        const string Library = "libX11.so.6", Devices = "libXi.so.6";

        const int GenericEvent = 35, RawButtonPress = 15, AllMasterDevices = 1, LeftButton = 1;

        readonly nint display;
        readonly int extension;

        X11(nint display, int extension) => (this.display, this.extension) = (display, extension);

        public static X11? Connect()
        {
            var display = XOpenDisplay(0);
            if (display == 0)
                return null;
            // Older versions hide the presses that a window grabs, which every window does.
            int major = 2, minor = 2;
            if (XQueryExtension(display, "XInputExtension", out var extension, out _, out _) == 0
                || XIQueryVersion(display, ref major, ref minor) != 0)
                return null;
            var wanted = 1 << RawButtonPress;
            var mask = new EventMask { Device = AllMasterDevices, Length = sizeof(int), Bits = (byte*)&wanted };
            XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
            XFlush(display);
            LostDisplay.Watch(display);
            return new(display, extension);
        }

        public bool Take()
        {
            var isPressed = false;
            while (!LostDisplay.IsLost && XPending(display) > 0)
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

        [LibraryImport(Library)]
        private static partial nint XOpenDisplay(nint name);

        [LibraryImport(Library)]
        private static partial nint XDefaultRootWindow(nint display);

        [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
        private static partial int XQueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);

        [LibraryImport(Library)]
        private static partial int XPending(nint display);

        [LibraryImport(Library)]
        private static partial int XNextEvent(nint display, Event* e);

        [LibraryImport(Library)]
        private static partial int XGetEventData(nint display, Event* e);

        [LibraryImport(Library)]
        private static partial void XFreeEventData(nint display, Event* e);

        [LibraryImport(Library)]
        private static partial int XFlush(nint display);

        [LibraryImport(Devices)]
        private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

        [LibraryImport(Devices)]
        private static partial int XISelectEvents(nint display, nint window, EventMask* masks, int count);
    }
}

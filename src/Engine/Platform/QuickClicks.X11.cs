/*
 * Learns of left-button presses and releases from raw XInput events on the root window. Connect
 * opens a connection, checks the extension and asks for the events; the thread that the
 * constructor starts then waits in Listen and lets Read take what has come. Read notes the
 * pointer's place for each event, and Take and ReleasedAt turn the places into the window's
 * pixels. Both threads share the two places and hold the lock while they read events or use them.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vantoria.Engine;

static partial class QuickClicks
{
    /// <summary>
    /// Reads events on its own connection, as the window's belongs to the library. They know no place, so a
    /// thread asks for it at once: by the next frame the mouse may be elsewhere.
    /// </summary>
    sealed unsafe partial class X11 : ISystem
    {
        const string Library = "libX11.so.6", Devices = "libXi.so.6";

        const int GenericEvent = 35, RawButtonPress = 15, RawButtonRelease = 16, AllMasterDevices = 1, LeftButton = 1;

        readonly nint display;
        readonly int extension;
        readonly Lock reading = new();

        /// <summary>Of the latest press and its release, on the whole screen.</summary>
        Vector2? pressed, released;

        X11(nint display, int extension)
        {
            (this.display, this.extension) = (display, extension);
            // Started after the fields are set, as Listen needs the connection at once. A
            // background thread doesn't keep the program alive while it waits.
            new Thread(Listen) { IsBackground = true, Name = "Clicks" }.Start();
        }

        public Vector2? ReleasedAt
        {
            get
            {
                lock (reading)
                    return released - Raylib.GetWindowPosition();
            }
        }

        public static X11? Connect()
        {
            var display = XOpenDisplay(0);
            if (display == 0)
                return null;
            // Older versions hide the presses that a window grabs, which every window does.
            int major = 2, minor = 2;
            // The two calls report success in opposite ways: XQueryExtension gives 0 when the
            // extension is missing, XIQueryVersion gives 0 when all is well.
            if (XQueryExtension(display, "XInputExtension", out var extension, out _, out _) == 0
                || XIQueryVersion(display, ref major, ref minor) != 0)
                return null;
            // One bit for each kind of event, counted from the first byte: 15 is the top bit of
            // the second byte and 16 the lowest of the third, as an int lies in memory on a
            // little-endian machine.
            var wanted = 1 << RawButtonPress | 1 << RawButtonRelease;
            var mask = new EventMask { Device = AllMasterDevices, Length = sizeof(int), Bits = (byte*)&wanted };
            XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
            // Sends the request out of the library's buffer. Listen waits in poll before it makes
            // a call that would flush, and might otherwise wait for events that the server was
            // never asked for.
            XFlush(display);
            LostDisplay.Watch(display);
            return new(display, extension);
        }

        public bool Take(out Vector2? place)
        {
            lock (reading)
            {
                // The other thread may be late.
                Read();
                // Without a press the difference stays null. A press at (500, 300) on the screen
                // with the window at (400, 250) gives (100, 50). Of several presses since the last
                // call only the latest is left.
                place = pressed - Raylib.GetWindowPosition();
                pressed = null;
            }
            return place != null;
        }

        void Listen()
        {
            var news = new Awaited { Connection = XConnectionNumber(display), Wanted = Awaited.Input };
            while (!LostDisplay.IsLost)
            {
                // Waits without limit, and so outside the lock: Take and ReleasedAt would
                // otherwise hang until the mouse button moves. When Take has read the events
                // first, Read finds nothing and the wait begins again.
                _ = poll(&news, 1, -1);
                lock (reading)
                    Read();
            }
        }

        void Read()
        {
            // Goes on until nothing is pending, since poll watches only the connection: events
            // that the library has already moved into its own queue, as XQueryPointer may do while
            // it awaits its answer, would not wake it.
            while (!LostDisplay.IsLost && XPending(display) > 0)
            {
                Event e;
                XNextEvent(display, &e);
                // XGetEventData comes last, so that it is asked only for events of this extension.
                // Once it succeeds, the data must be given back by XFreeEventData, so nothing
                // below may leave the loop early.
                if (e.Type != GenericEvent || e.Extension != extension || XGetEventData(display, &e) == 0)
                    continue;
                if (e.Kind is RawButtonPress or RawButtonRelease && e.Data->Button == LeftButton)
                {
                    // Takes the first pair of coordinates, those on the root window, to match the
                    // screen position that is subtracted later.
                    _ = XQueryPointer(display, XDefaultRootWindow(display), out _, out _, out var x, out var y, out _, out _, out _);
                    if (e.Kind == RawButtonPress)
                        (pressed, released) = (new(x, y), null);
                    else
                        released = new(x, y);
                }
                XFreeEventData(display, &e);
            }
        }

        /// <summary>The library writes up to 192 bytes.</summary>
        [StructLayout(LayoutKind.Explicit, Size = 192)]
        struct Event
        {
            /// <summary>
            /// The offsets are those of Xlib's generic event where long and pointers take 8 bytes.
            /// The type stands first in each kind of event; the other fields mean something only
            /// when it is GenericEvent.
            /// </summary>
            [FieldOffset(0)] public int Type;
            [FieldOffset(32)] public int Extension;
            [FieldOffset(36)] public int Kind;
            /// <summary>
            /// Filled by XGetEventData, and valid only until XFreeEventData.
            /// </summary>
            [FieldOffset(48)] public RawPress* Data;
        }

        [StructLayout(LayoutKind.Explicit)]
        struct RawPress
        {
            [FieldOffset(56)] public int Button;
        }

        /// <summary>The system adds what has come.</summary>
        [StructLayout(LayoutKind.Sequential, Size = 8)]
        struct Awaited
        {
            internal const short Input = 1;

            /// <summary>
            /// Four bytes here and two for Wanted; the size of 8 leaves the last two for poll to
            /// write its answer into.
            /// </summary>
            public int Connection;
            public short Wanted;
        }

        struct EventMask
        {
            /// <summary>
            /// Length counts the bytes behind Bits, not the events.
            /// </summary>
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

        [LibraryImport(Library)]
        private static partial int XConnectionNumber(nint display);

        [LibraryImport(Library)]
        private static partial int XQueryPointer(nint display, nint window, out nint root, out nint child, out int rootX, out int rootY, out int x, out int y,
            out uint buttons);

        [LibraryImport("libc")]
        private static partial int poll(Awaited* news, nuint count, int milliseconds);

        [LibraryImport(Devices)]
        private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

        [LibraryImport(Devices)]
        private static partial int XISelectEvents(nint display, nint window, EventMask* masks, int count);
    }
}

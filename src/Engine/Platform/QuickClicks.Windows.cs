/*
 * Puts Hear in front of the window's own message procedure, so that it sees each button message
 * first. Hear notes the places of presses and releases in static fields; Take hands out the latest
 * press and clears it, and ReleasedAt reads the release.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vantoria.Engine;

static partial class QuickClicks
{
    /// <summary>Reads the window's messages before the library does.</summary>
    sealed unsafe partial class Messages : ISystem
    {
        const string Library = "user32.dll";

        const int WindowProcedure = -4;
        const uint LeftButtonDown = 0x0201, LeftButtonUp = 0x0202;

        static nint library;
        /// <summary>
        /// Static because Hear, which the system calls by its bare address, has no instance to
        /// reach.
        /// </summary>
        static Vector2? pressed, released;

        public Messages() =>
            library = SetWindowLongPtr((nint)Raylib.GetWindowHandle(), WindowProcedure,
                (nint)(delegate* unmanaged[Stdcall]<nint, uint, nint, nint, nint>)&Hear);

        public Vector2? ReleasedAt => released;

        public bool Take(out Vector2? place)
        {
            (place, pressed) = (pressed, null);
            return place != null;
        }

        [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
        static nint Hear(nint window, uint message, nint first, nint second)
        {
            // The low 16 bits of second hold x and the next 16 hold y, both signed: 0x0014000A
            // gives (10, 20).
            if (message == LeftButtonDown)
                (pressed, released) = (new((short)second, (short)(second >> 16)), null);
            else if (message == LeftButtonUp)
                released = new((short)second, (short)(second >> 16));
            // Passes on button messages too, or the window's library would no longer hear of them.
            return CallWindowProc(library, window, message, first, second);
        }

        [LibraryImport(Library, EntryPoint = "SetWindowLongPtrW")]
        private static partial nint SetWindowLongPtr(nint window, int place, nint value);

        [LibraryImport(Library, EntryPoint = "CallWindowProcW")]
        private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint first, nint second);
    }
}

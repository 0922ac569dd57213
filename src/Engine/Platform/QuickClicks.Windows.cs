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
        const uint LeftButtonDown = 0x0201;

        static nint library;
        static bool isPressed;

        public Messages() =>
            library = SetWindowLongPtr((nint)Raylib.GetWindowHandle(), WindowProcedure,
                (nint)(delegate* unmanaged[Stdcall]<nint, uint, nint, nint, nint>)&Hear);

        public bool Take()
        {
            var wasPressed = isPressed;
            isPressed = false;
            return wasPressed;
        }

        [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
        static nint Hear(nint window, uint message, nint first, nint second)
        {
            isPressed |= message == LeftButtonDown;
            return CallWindowProc(library, window, message, first, second);
        }

        [LibraryImport(Library, EntryPoint = "SetWindowLongPtrW")]
        private static partial nint SetWindowLongPtr(nint window, int place, nint value);

        [LibraryImport(Library, EntryPoint = "CallWindowProcW")]
        private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint first, nint second);
    }
}

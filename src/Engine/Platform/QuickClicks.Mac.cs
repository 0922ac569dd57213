/*
 * Tells on macOS that the left button was pressed by comparing the system's running count of
 * presses with the count kept from the last call, so it knows no places.
 */
using System.Runtime.InteropServices;

namespace Vantoria.Engine;

static partial class QuickClicks
{
    /// <summary>The system counts the presses of a session.</summary>
    sealed partial class EventCount : ISystem
    {
        const int Session = 0;
        const uint LeftMouseDown = 1;

        uint last = CGEventSourceCounterForEventType(Session, LeftMouseDown);

        public Vector2? ReleasedAt => null;

        public bool Take(out Vector2? place)
        {
            place = null;
            var before = last;
            last = CGEventSourceCounterForEventType(Session, LeftMouseDown);
            // Unequal rather than greater, so a count that wraps round to zero still shows a
            // press.
            return last != before;
        }

        [LibraryImport("/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics")]
        private static partial uint CGEventSourceCounterForEventType(int state, uint type);
    }
}

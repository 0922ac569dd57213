namespace Vantoria.Engine;

/// <summary>
/// Clicks that begin and end between two frames. The window's library only tells whether a button is down at the moment, so that a tap on a
/// touchpad, or any click while frames are slow, would never have happened. Its own events are closed to others, but each system tells of
/// all presses on request, and most of them of the place: a quick drag has left it by the next frame.
/// </summary>
static partial class QuickClicks
{
    static ISystem? system;

    interface ISystem
    {
        /// <inheritdoc cref="QuickClicks.Take"/>
        bool Take(out Vector2? place);

        /// <inheritdoc cref="QuickClicks.ReleasedAt"/>
        Vector2? ReleasedAt { get; }
    }

    /// <summary>
    /// Where the left button was last released, in the window's pixels: by the next frame the mouse has moved on. Null while it is down, and where the
    /// system doesn't tell.
    /// </summary>
    internal static Vector2? ReleasedAt => system?.ReleasedAt;

    /// <summary>Starts listening for clicks once the window is open.</summary>
    internal static void Open()
    {
        try
        {
            if (OperatingSystem.IsWindows())
                system = new Messages();
            else if (OperatingSystem.IsMacOS())
                system ??= new EventCount();
            else if (OperatingSystem.IsLinux())
                system ??= X11.Connect();
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            // Without the system's library, clicks that are shorter than a frame are lost.
        }
    }

    /// <summary>True when the left button was pressed since the last call; some systems also report presses beside the window.</summary>
    /// <param name="place">In the window's pixels; null where the system doesn't tell it.</param>
    internal static bool Take(out Vector2? place)
    {
        place = null;
        return system?.Take(out place) == true;
    }
}

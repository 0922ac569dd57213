namespace Vantoria.Engine.Drawing;

/// <summary>The system's window with the picture in it; the host drives it, and never calls it in a run without one.</summary>
static class Window
{
    /// <summary>The player asked to close it since the last poll.</summary>
    internal static bool CloseRequested => throw new NotImplementedException();

    internal static bool Minimised => throw new NotImplementedException();

    /// <summary>In the system's pixels.</summary>
    internal static Vector2 Size => throw new NotImplementedException();

    /// <summary>With the logical size in landscape.</summary>
    internal static void Open(int width, int height) => throw new NotImplementedException();

    /// <summary>Takes the system's events; once, at the beginning of each frame, also while the game is paused.</summary>
    internal static void Poll() => throw new NotImplementedException();

    /// <summary>Shows the finished picture with its bars. Neither polls events nor waits for the frame's time.</summary>
    internal static void Present() => throw new NotImplementedException();

    internal static void Close() => throw new NotImplementedException();

    /// <summary>From the window's pixels, counted from the upper left, to those of <see cref="Screen"/>; outside the picture too.</summary>
    internal static Vector2 ToScreen(Vector2 place) => throw new NotImplementedException();
}

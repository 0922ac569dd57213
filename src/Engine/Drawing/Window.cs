using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vantoria.Engine.Drawing;

/// <summary>The system's window with the picture in it; the host drives it, and never calls it in a run without one.</summary>
/// <remarks>The picture keeps the aspect of <see cref="Screen"/> and is drawn in the window's resolution; the rest of the window is black.</remarks>
static unsafe partial class Window
{
    /// <summary>Left free for the title and the system's bars when the window is sized for a monitor; they grow with the display's scale.</summary>
    const int SystemBars = 100;

    const int SmallestSide = 240;

    static readonly int[] iconSizes = [16, 32, 48, 128];

    /// <summary>
    /// In the library's log. The numbers tell of a driver without OpenGL, of an old one or of one without true colour, with which the library would
    /// crash.
    /// </summary>
    static readonly string[] openingFaults = ["Failed to initialize", "Error: 65542 ", "Error: 65543 ", "Error: 65545 "];

    static bool wasFocused, wasPortrait, isReadable;

    /// <summary>Size that the window was to have, and the one that the monitor had room for.</summary>
    static (int Width, int Height) wanted, fitted;

    /// <summary>Pictures for which the system may still be turning the window; some leave it as it is.</summary>
    static int turning;

    /// <summary>The picture was turned while it filled the screen: the window follows as soon as it is one again.</summary>
    static bool isTurnDue;

    /// <summary>No picture has been shown since the window was turned.</summary>
    static bool hasTurned;

    /// <summary>The player asked to close it since the last poll.</summary>
    internal static bool CloseRequested { get; private set; }

    /// <summary>The left button went down in the window since the last poll, though it may be up again.</summary>
    internal static bool HasClick { get; private set; }

    /// <summary>Where that was, in pixels of <see cref="Screen"/>; null when the system doesn't tell.</summary>
    internal static Vector2? ClickedAt { get; private set; }

    /// <summary>Where the left button was last released, in pixels of <see cref="Screen"/>; null while it is down, or when the system doesn't tell.</summary>
    internal static Vector2? ReleasedAt => QuickClicks.ReleasedAt is { } place ? ToScreen(place) : null;

    internal static bool Minimised => Raylib.IsWindowMinimized();

    /// <summary>Size in the system's pixels.</summary>
    internal static Vector2 Size => new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());

    /// <summary>How much larger than usual the player's display shows everything. The Mac does that to windows by itself.</summary>
    static float DisplayScale => OperatingSystem.IsMacOS() ? 1 : Math.Max(1, Raylib.GetWindowScaleDPI().X);

    /// <summary>The next picture is drawn even if it is the one that was shown last.</summary>
    internal static bool NeedsPicture { get; set; }

    /// <summary>Name of the graphics card, as the driver tells it; empty without a window.</summary>
    internal static string GraphicsName { get; private set; } = "";

    /// <inheritdoc cref="GraphicsName"/>
    internal static string GraphicsVendor { get; private set; } = "";

    /// <inheritdoc cref="GraphicsName"/>
    internal static string GraphicsVersion { get; private set; } = "";

    /// <summary>Whether drawing is done in software, for lack of a graphics card or its driver.</summary>
    internal static bool DrawsInSoftware { get; private set; }

    /// <summary>Opens the window; the logical size is that in landscape.</summary>
    internal static void Open(int width, int height)
    {
        if (OperatingSystem.IsLinux())
            KeepPicturesApart();
        // The library must not wait for events while minimised: the host controls the frames.
        var flags = ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | ConfigFlags.HiddenWindow;
        // Only the Mac draws coarsely without it. Elsewhere the library would scale the pointer for a window that keeps the size it opens with.
        if (OperatingSystem.IsMacOS())
            flags |= ConfigFlags.HighDpiWindow;
        var smooth = Graphics.Samples > 0 ? flags | ConfigFlags.Msaa4xHint : flags;
        // Antialiasing takes half of the time on a processor without a graphics card. The renderer is known only once a window is open, and the
        // library can't remove a flag, so the first window is opened without it where software rendering is possible.
        var isTrial = OperatingSystem.IsLinux() && smooth != flags;
        Open(width, height, isTrial ? flags : smooth);
        if (isTrial && !DrawsInSoftware)
        {
            Raylib.CloseWindow();
            Open(width, height, smooth);
        }
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(SmallestSide, SmallestSide);
        ShowIcon();
        if (!Graphics.IsHidden)
        {
            var scale = DisplayScale;
            (width, height) = KeptSizeOr((int)(width * scale), (int)(height * scale));
            Fit(width, height);
            Centre();
            Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
            FillAsBefore();
        }
        (CloseRequested, wasFocused, wasPortrait, isReadable, isTurnDue) = (false, false, false, false, false);
        Gpu.Open();
        DrawPhase.Restart();
        QuickClicks.Open();
        LostDisplay.Watch();
    }

    /// <summary>
    /// The system's library soon takes memory for pictures from the same place as for all else, and gives little of it back: after ten
    /// battles without a graphics card that was 400 MB.
    /// </summary>
    static void KeepPicturesApart()
    {
        const int LeastApart = -3, Bytes = 1 << 20;
        try
        {
            _ = SetMemoryOption(LeastApart, Bytes);
        }
        catch (EntryPointNotFoundException)
        {
            // Some systems have another library, which does it by itself.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetMemoryOption(int option, int value);

    static void Open(int width, int height, ConfigFlags flags)
    {
        Raylib.SetConfigFlags(flags);
        // The library keeps the driver's name to itself, but logs it.
        Raylib.SetTraceLogLevel(TraceLogLevel.Info);
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.InitWindow(width, height, Graphics.Title);
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        DrawsInSoftware = GraphicsName.Contains("llvmpipe", StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>In each size that systems ask for, because they shrink a large one badly. The Mac takes the program's.</summary>
    static void ShowIcon()
    {
        var file = Path.Combine(App.ContentFolder, "icon.png");
        if (OperatingSystem.IsMacOS() || !File.Exists(file))
            return;
        // The library itself can't open files whose path has letters that are foreign to the system.
        var icon = Raylib.LoadImageFromMemory(".png", File.ReadAllBytes(file));
        var sizes = stackalloc Image[iconSizes.Length];
        for (var i = 0; i < iconSizes.Length; i++)
        {
            sizes[i] = Raylib.ImageCopy(icon);
            Raylib.ImageResize(&sizes[i], iconSizes[i], iconSizes[i]);
        }
        Raylib.SetWindowIcons(sizes, iconSizes.Length);
        for (var i = 0; i < iconSizes.Length; i++)
            Raylib.UnloadImage(sizes[i]);
        Raylib.UnloadImage(icon);
    }

    /// <summary>Takes the system's events; once, at the beginning of each frame, also while the game is paused.</summary>
    internal static void Poll()
    {
        Raylib.PollInputEvents();
        CloseRequested = Raylib.WindowShouldClose();
        if (isTurnDue && Filled == Filling.None)
        {
            isTurnDue = false;
            var (width, height) = KeptSizeOr(Math.Max(wanted.Width, wanted.Height), Math.Min(wanted.Width, wanted.Height));
            TurnTo(wasPortrait ? (height, width) : (width, height));
        }
        if (Raylib.IsWindowResized())
        {
            turning = 0;
            Keep();
        }
        // The system doesn't restore parts that other windows or a resize have covered.
        if (Raylib.IsWindowResized() || wasFocused != Raylib.IsWindowFocused())
            NeedsPicture = true;
        wasFocused = Raylib.IsWindowFocused();
        // Some systems also report clicks beside the window. The first one in a window without the focus counts, too; but on the Mac the pointer
        // seems to stay in a window that another one covers.
        HasClick = QuickClicks.Take(out var place) && Raylib.IsCursorOnScreen() && (wasFocused || !OperatingSystem.IsMacOS());
        ClickedAt = HasClick && place is { } at ? ToScreen(at) : null;
        if (wasPortrait != Screen.Height > Screen.Width)
            Turn();
    }

    /// <summary>F11 and Alt+Enter switch between the window and the whole screen.</summary>
    internal static void TakeKeys()
    {
        if (Gpu.IsOpen && (Input.KeyDown(Key.F11) || Input.KeyDown(Key.Enter) && (Input.KeyHeld(Key.LeftAlt) || Input.KeyHeld(Key.RightAlt))))
            Raylib.ToggleBorderlessWindowed();
    }

    /// <summary>Shows the finished picture with its bars. Neither polls events nor waits for the frame's time.</summary>
    internal static void Present()
    {
        isReadable = false;
        if (!DrawPhase.HasDrawn || LostDisplay.IsLost)
            return;
        Rlgl.DrawRenderBatchActive();
        // A turned picture would be seen small and cut in a corner, until the window has turned, too.
        if (turning > 0 || wasPortrait != Screen.Height > Screen.Width)
        {
            turning = Math.Max(turning - 1, 0);
            NeedsPicture = hasTurned = true;
            return;
        }
        Raylib.SwapScreenBuffer();
        // Some drivers take the window's new size only with this picture, which is still cut to the former one.
        NeedsPicture |= hasTurned;
        hasTurned = false;
    }

    internal static void Hide()
    {
        if (Gpu.IsOpen && !LostDisplay.IsLost)
            Raylib.SetWindowState(ConfigFlags.HiddenWindow);
    }

    internal static void Close()
    {
        if (!Gpu.IsOpen || LostDisplay.IsLost)
            return;
        Gpu.Close();
        Raylib.CloseWindow();
    }

    /// <summary>
    /// Converts from the window's pixels, counted from the upper left, to those of <see cref="Screen"/>; also works outside the picture.
    /// </summary>
    internal static Vector2 ToScreen(Vector2 place)
    {
        var size = Size;
        var scale = Math.Max(0.0001f, Math.Min(size.X / Screen.Width, size.Y / Screen.Height));
        return new Vector2(
            (place.X - size.X / 2) / scale + Screen.Width / 2f,
            (size.Y / 2 - place.Y) / scale + Screen.Height / 2f);
    }

    /// <summary>From now on drawing goes into the window.</summary>
    internal static void Enable()
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    /// <summary>Converts an area from pixels of <see cref="Screen"/> to those of the graphics card, both from the lower left.</summary>
    internal static (int X, int Y, int Width, int Height) ToPixels(Rect area)
    {
        int width = Raylib.GetRenderWidth(), height = Raylib.GetRenderHeight();
        var scale = Math.Min((float)width / Screen.Width, (float)height / Screen.Height);
        float left = (width - Screen.Width * scale) / 2, bottom = (height - Screen.Height * scale) / 2;
        // Borders are rounded, not sizes, so that neighbours leave no gap.
        int x = (int)MathF.Round(left + area.X * scale), y = (int)MathF.Round(bottom + area.Y * scale);
        return (x, y, (int)MathF.Round(left + area.XMax * scale) - x, (int)MathF.Round(bottom + area.YMax * scale) - y);
    }

    /// <summary>
    /// Draws over the finished picture with the library's own calls, in pixels of <see cref="Screen"/> from the upper left. For the phase
    /// <see cref="FramePhase.End"/>.
    /// </summary>
    internal static void DrawOver(Action draw)
    {
        DrawPhase.Repeat();
        // The overlay must disappear when this isn't called again.
        NeedsPicture = true;
        var (x, y, width, height) = ToPixels(new Rect(0, 0, Screen.Width, Screen.Height));
        Rlgl.Viewport(x, y, width, height);
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.LoadIdentity();
        Rlgl.Ortho(0, Screen.Width, Screen.Height, 0, 0, 1);
        Rlgl.MatrixMode(MatrixMode.ModelView);
        Rlgl.LoadIdentity();
        draw();
        Rlgl.DrawRenderBatchActive();
        Enable();
    }

    /// <summary>The picture has been drawn and not yet shown.</summary>
    internal static void AllowReading() => isReadable = true;

    /// <summary>False at the wrong time and without a window.</summary>
    internal static bool Read(Picture into)
    {
        if (!Gpu.IsOpen || !isReadable)
            return false;
        DrawPhase.Repeat();
        var (x, y, width, height) = ToPixels(new Rect(0, 0, Screen.Width, Screen.Height));
        int whole = Raylib.GetRenderWidth(), high = Raylib.GetRenderHeight();
        var pixels = Rlgl.ReadScreenPixels(whole, high);
        into.Take(pixels + (high - y - height) * whole * 4, whole, x, width, height, fromBottom: false);
        Raylib.MemFree(pixels);
        return true;
    }

    /// <summary>A turned device shows the same picture, so the window turns with it.</summary>
    static void Turn()
    {
        wasPortrait = !wasPortrait;
        NeedsPicture = true;
        if (Filled != Filling.None)
        {
            isTurnDue = !isTurnDue;
            return;
        }
        var now = (Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        // A window that was made smaller for the monitor gets its size back where there is room.
        var size = fitted == now ? (wanted.Height, wanted.Width) : ForTurned(now, (Screen.Width, Screen.Height));
        if (size != now)
            TurnTo(size);
    }

    static void TurnTo((int Width, int Height) size)
    {
        const int patience = 6;
        Fit(size.Width, size.Height);
        KeepOnMonitor();
        turning = patience;
    }

    /// <summary>The size for a picture that has just been turned, in a window that the player has drawn into another shape.</summary>
    static (int Width, int Height) ForTurned((int Width, int Height) window, (int Width, int Height) picture)
    {
        // The shape suits only now.
        if (window.Width > window.Height == picture.Width > picture.Height)
            return window;
        // Without the bars beside the picture: turned, they would take the room that it needs.
        var scale = Math.Min((float)window.Width / picture.Height, (float)window.Height / picture.Width);
        return ((int)MathF.Round(picture.Width * scale), (int)MathF.Round(picture.Height * scale));
    }

    static void Centre()
    {
        var monitor = Raylib.GetCurrentMonitor();
        var corner = Raylib.GetMonitorPosition(monitor);
        Raylib.SetWindowPosition(
            (int)corner.X + (Raylib.GetMonitorWidth(monitor) - fitted.Width) / 2,
            (int)corner.Y + (Raylib.GetMonitorHeight(monitor) - fitted.Height) / 2);
    }

    /// <summary>Keeps the window's upper left corner where it was, unless the other end would then lie beyond the monitor.</summary>
    static void KeepOnMonitor()
    {
        var monitor = Raylib.GetCurrentMonitor();
        Vector2 place = Raylib.GetWindowPosition(), corner = Raylib.GetMonitorPosition(monitor);
        var room = new Vector2(Raylib.GetMonitorWidth(monitor) - fitted.Width,
            Raylib.GetMonitorHeight(monitor) - SystemBars * DisplayScale / 2 - fitted.Height);
        var nearest = Vector2.Min(place, corner + Vector2.Max(room, Vector2.Zero));
        if (nearest != place)
            Raylib.SetWindowPosition((int)nearest.X, (int)nearest.Y);
    }

    /// <summary>Gives the window this size, or the largest of the same shape that the monitor has room for.</summary>
    static void Fit(int width, int height)
    {
        var monitor = Raylib.GetCurrentMonitor();
        int roomX = Raylib.GetMonitorWidth(monitor), roomY = Raylib.GetMonitorHeight(monitor) - (int)(SystemBars * DisplayScale);
        var scale = roomX > 0 && roomY > 0 ? Math.Min(1, Math.Min((float)roomX / width, (float)roomY / height)) : 1;
        (wanted, fitted) = ((width, height), ((int)(width * scale), (int)(height * scale)));
        Raylib.SetWindowSize(fitted.Width, fitted.Height);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* format, sbyte* arguments)
    {
        var line = Logging.GetLogMessage((nint)format, (nint)arguments);
        if (openingFaults.Any(fault => line.Contains(fault, StringComparison.Ordinal)))
        {
            // The library would go on without a window and end the process in its own code, without a word.
            var fault = "No window can be opened: this needs a display and OpenGL 3.3.";
            if (OperatingSystem.IsLinux() && !SystemBox.HasDisplay)
                fault += " On a machine without a display \"xvfb-run -a\" before the command stands in for one.";
            Log.Write(fault);
            SystemBox.ShowFault(fault);
            Environment.Exit(1);
        }
        if (After("Vendor:") is { } vendor)
            GraphicsVendor = vendor;
        else if (After("Renderer:") is { } name)
            GraphicsName = name;
        else if (After("Version:") is { } version)
            GraphicsVersion = version;

        string? After(string word) => line.IndexOf(word, StringComparison.Ordinal) is >= 0 and var at ? line[(at + word.Length)..].Trim() : null;
    }
}

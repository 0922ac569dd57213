using Raylib_cs;

namespace Vantoria.Engine.Drawing;

// The next start finds the window as the player has left it.
static unsafe partial class Window
{
    const string SizeKey = "WindowSize", FillingKey = "WindowFilling";

    /// <summary>How much room the picture takes.</summary>
    enum Filling
    {
        None = 0,

        /// <summary>All that the system's bars leave.</summary>
        Maximised = 1,
        WholeScreen = 2,
    }

    static Filling Filled => Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) ? Filling.WholeScreen
        : Raylib.IsWindowMaximized() ? Filling.Maximised : Filling.None;

    /// <summary>Sideways, as windows open.</summary>
    static (int Width, int Height) KeptSizeOr(int width, int height) =>
        Preferences.GetInts(SizeKey) is [>= SmallestSide and var keptWidth, >= SmallestSide and var keptHeight] ? (keptWidth, keptHeight) : (width, height);

    static void FillAsBefore()
    {
        switch ((Filling)Preferences.GetInt(FillingKey))
        {
            case Filling.Maximised:
                Raylib.MaximizeWindow();
                break;
            case Filling.WholeScreen:
                Raylib.ToggleBorderlessWindowed();
                break;
        }
    }

    static void Keep()
    {
        if (Graphics.IsHidden || Minimised)
            return;
        Preferences.SetInt(FillingKey, (int)Filled);
        if (Filled != Filling.None)
            return;
        var now = (Width: Raylib.GetScreenWidth(), Height: Raylib.GetScreenHeight());
        // A monitor that was too small says nothing about the next one.
        var (width, height) = now == fitted ? wanted : now;
        Preferences.SetInts(SizeKey, wasPortrait ? [height, width] : [width, height]);
    }
}

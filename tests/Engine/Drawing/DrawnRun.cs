using System.Collections;
using System.Reflection;
using Raylib_cs;

namespace Vantoria.Engine.Tests.Drawing;

/// <summary>A run with a window, on the virtual screen of the tests.</summary>
sealed class DrawnRun : IDisposable
{
    readonly Photographer photographer;

    /// <param name="game">Assemblies with the components of packed templates.</param>
    public DrawnRun(int width = 320, int height = 180, params Assembly[] game)
    {
        VirtualScreen.Keep();
        Graphics.Samples = 0;
        // A developer's desktop would change its size, and that late: the first pictures would be black.
        Graphics.IsHidden = true;
        Host.ThrowsExceptions = true;
        Host.Start(new HostOptions { Window = true, Width = width, Height = height, DataFolder = "", GameAssemblies = game });
        // It may be smaller than that of players.
        Raylib.SetWindowMinSize(1, 1);
        Raylib.SetWindowSize(width, height);
        App.TargetFrameRate = 1000;
        photographer = new SceneObject("Photographer").With<Photographer>();
    }

    /// <summary>Draws a frame and returns the picture that the player sees.</summary>
    public Picture Frame()
    {
        photographer.Picture = null;
        photographer.StartRoutine(photographer.Take());
        while (photographer.Picture == null)
            Host.StepFrame();
        return photographer.Picture;
    }

    public void Dispose()
    {
        Host.Stop();
        Host.ThrowsExceptions = false;
        Graphics.Samples = 4;
        Graphics.IsHidden = false;
    }

    sealed class Photographer : Component
    {
        internal Picture? Picture;

        internal IEnumerator Take()
        {
            yield return Wait.FrameEnd;
            Picture = Picture.FromScreen();
        }
    }
}

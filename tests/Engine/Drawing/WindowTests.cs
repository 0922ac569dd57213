/*
 * Drives a real window and checks when it is redrawn, how the picture fits into it, and how it is
 * resized when the device turns. The tests step the host by hand and read DrawPhase.HasDrawn to
 * learn whether a frame drew anything. Settle has to come after a change of window or size and
 * before any check, since late answers from the system would cause drawing that the test did not
 * ask for.
 */
using System.Diagnostics;
using Raylib = Raylib_cs.Raylib;

namespace Vantoria.Engine.Tests.Drawing;

public class WindowTests
{
    [Fact]
    public void A_picture_is_drawn_only_when_it_changed()
    {
        using var run = new DrawnRun();
        var camera = new SceneObject().With<Camera>();
        var material = new Material(Shader.Find("Paper/Layer Tint")!);
        var thing = new SceneObject().At(0, 0, 5).With<LineRenderer>(l => l.SharedMaterial = material);
        thing.SetPoints([Vector3.Zero, new Vector3(0, 0, 5), Vector3.One]);
        Settle(320, 180);
        Assert.False(Draws(() => { }));

        Assert.True(Draws(() => camera.Transform.Position += Vector3.UnitX));
        Assert.True(Draws(() => material.Color = Color.Black));
        Assert.True(Draws(() => Shader.SetGlobalColor("_BgCol", Color.Black)));
        Assert.True(Draws(() => thing.SetPoint(1, Vector3.One)));
        // The colour is already black, so setting it again must not count as a change.
        Assert.False(Draws(() => material.Color = Color.Black));
        Assert.True(Draws(() => thing.Enabled = false));
        // The picture can be read although the window already showed it.
        Assert.Equal(320 * 180 * 4, run.Frame().Rgba.Length);

        // Exactly one frame follows the change, so the answer belongs to that change alone.
        static bool Draws(Action change)
        {
            change();
            Host.StepFrame();
            return DrawPhase.HasDrawn;
        }
    }

    [Theory]
    [InlineData(640, 640)]  // bars above and below
    [InlineData(500, 200)]  // and beside
    public void The_picture_keeps_its_shape(int width, int height)
    {
        using var run = new DrawnRun();
        new SceneObject().With<Camera>().Background = new Color(1, 0, 0);
        Raylib.SetWindowSize(width, height);
        Settle(width, height);

        var middle = new Vector2(width, height) / 2;
        // For 640 × 640 the scale is min(2, 3.56) = 2, so the picture is 640 × 360 with bars of
        // 140 pixels.
        var scale = Math.Min(width / 320f, height / 180f);
        Assert.Equal(new Vector2(160, 90), Window.ToScreen(middle));
        // The window counts y downwards and the screen upwards: at 640 × 640 the point (640, 140)
        // is the picture's upper right corner, (320, 180) on the screen.
        Assert.True(Vector2.Distance(new Vector2(320, 180), Window.ToScreen(middle + new Vector2(160, -90) * scale)) < 0.01f);
        var picture = run.Frame();
        Assert.Equal((320, 180), (picture.Width, picture.Height));
        Assert.All(picture.Rgba.Chunk(4), pixel => Assert.Equal([255, 0, 0], pixel[..3]));
    }

    [Fact]
    public void A_turned_picture_stays_large_in_a_window_that_the_player_made_flat()
    {
        using var run = new DrawnRun();
        Turn(Orientation.Portrait, 300, 533);
        // Upright it is small there, and lying it has all the room.
        Turn(Orientation.LandscapeLeft, 800, 300);

        static void Turn(Orientation way, int width, int height)
        {
            // Both turns start from the same flat window, so the second does not build on the size
            // the first one left.
            Raylib.SetWindowSize(800, 300);
            Settle(800, 300);
            Screen.TurnDevice(way);
            // This is the check itself: Settle fails if the window does not reach the expected
            // size.
            Settle(width, height);
        }
    }

    /// <summary>The system's answers to a new window or size take a few frames, and many on a busy machine.</summary>
    static void Settle(int width, int height)
    {
        var begin = Stopwatch.GetTimestamp();
        // Ten frames in a row must pass without drawing and with the right size; a single miss
        // sets the count back to 0.
        for (var stillFrames = 0; stillFrames < 10; stillFrames = DrawPhase.HasDrawn || Window.Size != new Vector2(width, height) ? 0 : stillFrames + 1)
        {
            Assert.True(Stopwatch.GetElapsedTime(begin) < TimeSpan.FromMinutes(1), $"The window has {Window.Size} and not {width} × {height} pixels.");
            Host.StepFrame();
            Thread.Sleep(20);
        }
    }
}

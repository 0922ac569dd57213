/*
 * Follows a window through its opening and closing movement. Scale and position tweens run
 * together but end at different times, so the assertions are placed between those ends.
 */
namespace Vantoria.Game.Tests.Screens;

public class WindowTests
{
    [Fact]
    public void A_window_comes_in_and_is_gone_when_its_last_movement_has_ended()
    {
        using var run = new HeadlessRun();
        var window = run.Make<QorWindowBase>(w =>
        {
            w.ScaleBase = w.PositionBase = w.Object;
            // The tweens start disabled; StartEffect has to set them going.
            w.tScale = w.Object.With<ScaleTween>(t => (t.From, t.To, t.Duration, t.Enabled) = (Vector3.Zero, Vector3.One, 0.2f, false));
            w.tPosition = w.Object.With<PositionTween>(t => (t.From, t.To, t.Duration, t.Enabled) =
                (new(-1664, 0, -1500), new(0, 0, -1500), 0.6f, false));
            w.ViewCamera = w.Object.With<Camera>();
            (w.EnableTime, w.isDestroy) = (0.6f, true);
        });
        window.StartEffect();
        run.Seconds(0.3f);
        // After 0.3 seconds the 0.2 second scaling is done, but the camera stays off until the 0.6
        // second slide has ended.
        Assert.Equal((Vector3.One, false), (window.Transform.LocalScale, window.ViewCamera!.Enabled));
        Assert.InRange(window.Transform.LocalPosition.X, -1600, -10);
        run.Seconds(0.5f);
        Assert.Equal((new Vector3(0, 0, -1500), true), (window.Transform.LocalPosition, window.ViewCamera.Enabled));

        window.EndEffect();
        run.Seconds(0.5f);
        // Closing also lasts as long as the slide: the window still lives at 0.5 seconds and is
        // destroyed by 0.7.
        Assert.NotNull(window.Alive());
        run.Seconds(0.2f);
        Assert.Null(window.Alive());
    }
}

/*
 * Checks the values that animation curves give frame by frame in a HeadlessRun with a fixed frame
 * time. Each curve gets its start, end, duration and loop mode; Update moves it on by one frame
 * and tells whether it continues, and getValue reads the result. The frame time of 1/16 second is
 * exact in binary, so values can be compared without tolerance.
 */
using static Vantoria.Game.Core.Effects.QorAnimeBase;

namespace Vantoria.Game.Tests;

public class CurveTests
{
    [Theory]
    [InlineData(LoopMode.None, "0.25 0.5 0.75 1. 1. 1. 1.")]    // a point: the curve has ended
    [InlineData(LoopMode.Clamp, "0.25 0.5 0.75 1 1 1 1")]
    [InlineData(LoopMode.Loop, "0.25 0.5 0.75 0 0.25 0.5 0.75")]
    [InlineData(LoopMode.PingPong, "0.25 0.5 0.75 1 0.75 0.5 0.25")]
    public void A_curve_goes_on_as_its_mode_says(LoopMode mode, string ratios)
    {
        using var run = new HeadlessRun(new() { FrameTime = 0.0625f });
        // A quarter of a second is four frames. At the fourth, Loop is already back at 0, while
        // Clamp stays at 1 and still reports that it goes on.
        var curve = new QorAnimeLinearFloat("", 0, 1, 0.25f, mode);
        var seen = new List<string>();
        for (var i = 0; i < 7; i++)
        {
            run.Frames(1);
            var goesOn = curve.Update();
            seen.Add(curve.getValue() + (goesOn ? "" : "."));
        }
        Assert.Equal(ratios, string.Join(' ', seen));
    }

    [Fact]
    public void Each_kind_has_its_own_way_from_start_to_end()
    {
        using var run = new HeadlessRun(new() { FrameTime = 0.0625f });
        var (pow, blink) = (new QorAnimePowFloat(null, 0, 1, 0.125f, LoopMode.None), new QorAnimeBlinkFloat(null, 0, 1, 0.125f, LoopMode.None));
        var tint = new QorAnimeLinearPingPongColor(null, Color.Black, Color.White, new(1, 0, 0), 0.125f, LoopMode.PingPong);
        Assert.Equal(0.5f, blink.getValue());

        run.Frames(1);
        foreach (var curve in new QorAnimeBase[] { pow, blink, tint })
            curve.Update();

        // One frame is half of the duration: the value fits 1 - 0.5 * 0.5.
        Assert.Equal(0.75f, pow.getValue());
        Assert.Equal(1, blink.getValue());
        // Half way from red to the grey that the lasting change has reached.
        Assert.Equal(new(0.75f, 0.25f, 0.25f), tint.getValue());

        // With no duration the first Update already ends the curve, at its end value.
        var atOnce = new QorAnimeLinearFloat(null, 0, 1, 0, LoopMode.None);
        Assert.False(atOnce.Update());
        Assert.Equal(1, atOnce.getValue());
    }
}

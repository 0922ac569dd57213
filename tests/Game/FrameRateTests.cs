using Vantoria.Game.Core.Trials;

namespace Vantoria.Game.Tests;

public sealed class FrameRateTests
{
    /// <summary>A battle plays sixty frames a second, however few of them a slow machine shows.</summary>
    [Theory]
    [InlineData(1 / 40f, 0, "40.00")]
    [InlineData(1 / 10f, 1 / 60f, "10.00")]
    public void The_frame_rate_is_that_of_the_pictures(float pictureTime, float frameLength, string shown)
    {
        using var run = new HeadlessRun(new HostOptions { FrameTime = pictureTime });
        App.FrameLength = frameLength;
        var label = run.Make<Label>(text => text.Object.With<QorFPS>());
        run.Seconds(0.7f);
        Assert.Equal(shown, label.Text);
    }
}

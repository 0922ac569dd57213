namespace Vantoria.Game.Tests.Ui;

public class MaskTests
{
    [Fact]
    public void The_second_of_two_quick_clicks_does_not_close_the_window_that_the_first_one_has_opened()
    {
        using var run = new HeadlessRun();
        var window = run.Make<Window>();
        var mask = window.Object.Child("Mask").Off().With<BoxCollider>().Object
            .With<ButtonMessage>(beside => (beside.Target, beside.FunctionName) = (window.Object, nameof(Window.TapBeside))).Object.With<BesideWindow>().Object.With<QorMaskAnimation>();

        mask.StartMask(0.2f, 0.5f);
        run.Seconds(0.5f);
        mask.Object.Send("OnClick");
        Assert.Equal(0, window.Taps);
        run.Seconds(0.2f);
        mask.Object.Send("OnClick");
        Assert.Equal(1, window.Taps);

        // The next card over the same mask.
        mask.StartMask(0.2f, 0.5f);
        run.Seconds(0.1f);
        mask.Object.Send("OnClick");
        Assert.Equal(1, window.Taps);
    }

    sealed class Window : Component
    {
        public int Taps { get; private set; }

        public void TapBeside() => Taps++;
    }
}

/*
 * Tests how a mask over the screen holds back clicks and touches while frames run without a
 * display. The first test sends OnClick to the mask and counts what reaches the nested Window. The
 * second casts rays to see where the mask's collider still catches a touch. In both, a further
 * StartMask brings the full block back.
 */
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
        // Together with the 0.5 s before, this makes 0.7 s, the sum of both StartMask arguments; a
        // click now counts, while at 0.5 s it was swallowed.
        run.Seconds(0.2f);
        mask.Object.Send("OnClick");
        Assert.Equal(1, window.Taps);

        // The next card over the same mask.
        mask.StartMask(0.2f, 0.5f);
        run.Seconds(0.1f);
        mask.Object.Send("OnClick");
        Assert.Equal(1, window.Taps);
    }

    [Fact]
    public void Below_a_mask_that_fades_out_only_the_second_click_at_the_place_of_the_last_one_is_lost()
    {
        using var run = new HeadlessRun();
        var eye = run.Make<Camera>(camera => (camera.Orthographic, camera.Size, camera.Transform.Position) = (true, 360, new(0, 0, -10)));
        run.Make<QorSceneManager>(scenes => (scenes.UICamera, scenes.Enabled) = (eye, false));
        var mask = run.Make<QorMaskAnimation>(sheet =>
        {
            sheet.Object.With<BoxCollider>();
            sheet.Transform.LocalScale = new(3000, 3000, 1);
        });
        Vector2 closing = new(700, 500), elsewhere = new(300, 200);
        // This press and release makes (700, 500) the last touched place, which GiveTouchesFree
        // later keeps blocked while (300, 200) opens up.
        Input.Press(closing);
        run.Frames(1);
        Input.Release();
        mask.StartMask(0, 0.5f);
        Assert.Equal((true, true), (Takes(closing), Takes(elsewhere)));
        mask.GiveTouchesFree();
        Assert.Equal((true, false), (Takes(closing), Takes(elsewhere)));
        mask.StartMask(0, 0.5f);
        Assert.Equal((true, true), (Takes(closing), Takes(elsewhere)));

        bool Takes(Vector2 place)
        {
            // A frame goes by before the ray, so that the mask's latest state is in force when it
            // is tested.
            run.Frames(1);
            return PhysicsWorld.RayCast(eye.ScreenRay(place), out _, 100, -1);
        }
    }

    sealed class Window : Component
    {
        public int Taps { get; private set; }

        public void TapBeside() => Taps++;
    }
}

/*
 * Feeds presses, touches, keys and turns of the device into a headless run and checks what the
 * game can read of them frame by frame. Input is queued and shows only once a frame has run, so
 * the tests alternate between feeding and running. The local Expect functions run exactly one
 * frame per call, and their calls build on the state that the calls before them left.
 */
namespace Vantoria.Engine.Tests;

public class InputTests
{
    [Fact]
    public void A_mouse_press_lasts_from_frame_to_frame()
    {
        using var run = new HeadlessRun();
        Input.Press(new Vector2(10, 20));
        Input.Release();
        Input.Type(Key.Escape);
        Assert.False(Input.PointerHeld());
        run.Frames(1);
        // Press and release were queued together, yet the release waits for the next frame;
        // otherwise a game that polls once per frame would miss the press.
        Assert.Equal((true, true, false), (Input.PointerHeld(), Input.PointerDown(), Input.PointerUp()));
        Assert.Equal((new Vector2(10, 20), 0), (Input.Pointer, Input.Touches.Length));
        run.Frames(1);
        Assert.Equal((false, false, true), (Input.PointerHeld(), Input.PointerDown(), Input.PointerUp()));
        // Escape was typed after the release, so it arrives together with it in the second frame
        // and goes up in the third.
        Assert.True(Input.KeyDown(Key.Escape) && Input.KeyHeld(Key.Escape));
        run.Frames(1);
        Assert.True(Input.KeyUp(Key.Escape) && !Input.PointerUp());
    }

    [Fact]
    public void Fingers_come_as_touches_on_a_phone()
    {
        // The kind is static and outlives the run, so the finally block has to set it back for the
        // tests that follow.
        Device.Kind = DeviceKind.Android;
        try
        {
            using var run = new HeadlessRun();
            Input.Press(new Vector2(10, 10));
            Input.Press(new Vector2(50, 10), finger: 1);
            Expect("0 Began <0, 0>, 1 Began <0, 0>");
            Input.MoveTo(new Vector2(15, 10));
            // Moved is the way since the last frame: from x 10 to 15 gives 5.
            Expect("0 Moved <5, 0>, 1 Stationary <0, 0>");
            Input.Release();
            Expect("0 Ended <0, 0>, 1 Stationary <0, 0>");
            // A lifted finger is reported as Ended for one frame and is then gone.
            Expect("1 Stationary <0, 0>");
            // Finger 1 was never lifted, but it is no longer reported once only one touch is
            // allowed.
            Input.MultiTouch = false;
            Expect("");

            void Expect(string touches)
            {
                run.Frames(1);
                Assert.Equal(touches, string.Join(", ", Input.Touches.ToArray().Select(t => $"{t.Finger} {t.Phase} {t.Moved}")));
            }
        }
        finally
        {
            Device.Kind = DeviceKind.Desktop;
        }
    }

    [Fact]
    public void A_key_typed_into_a_text_field_never_reaches_the_game()
    {
        using var run = new HeadlessRun();
        run.Make<Camera>().Object.Add<UiEvents>();
        var field = run.Make<TextInput>();
        field.Selected = true;
        Input.TypeText("ab");
        Input.Type(Key.Escape);
        run.Frames(1);
        Assert.Equal(("ab", false), (field.Text, field.Selected));
        // The field was closed by this very key, which is still down.
        Assert.False(Input.KeyDown(Key.Escape) || Input.KeyHeld(Key.Escape));
        run.Frames(1);
        // The release belongs to the press that the field took, so it stays hidden as well. Only a
        // new press, with no field selected, reaches the game.
        Assert.False(Input.KeyUp(Key.Escape));
        Input.Type(Key.Escape);
        run.Frames(1);
        Assert.True(Input.KeyDown(Key.Escape));
    }

    [Fact]
    public void The_screen_turns_with_the_device_where_that_is_allowed()
    {
        using var run = new HeadlessRun();
        Expect(1280, 720, Orientation.LandscapeLeft, () => { });
        Expect(720, 1280, Orientation.Portrait, () => Screen.TurnDevice(Orientation.Portrait));
        Expect(1280, 720, Orientation.LandscapeRight, () => Screen.Orientation = Orientation.LandscapeRight);
        Expect(1280, 720, Orientation.LandscapeRight, () =>
        {
            // The device is still held upright from the second step. With portrait forbidden, Auto
            // has to stay with the landscape it has.
            Screen.AllowPortrait = false;
            Screen.Orientation = Orientation.Auto;
        });
        // AllowPortrait rules out the upright position only, so upside down still turns the screen
        // to 720 by 1280.
        Expect(720, 1280, Orientation.UpsideDown, () => Screen.TurnDevice(Orientation.UpsideDown));

        void Expect(int width, int height, Orientation orientation, Action change)
        {
            change();
            run.Frames(1);
            Assert.Equal((width, height, orientation), (Screen.Width, Screen.Height, Screen.Orientation));
        }
    }
}

/*
 * Feeds simulated mouse, finger, key and controller input to a QorInputManager in a headless run
 * and checks which events come out, and in what order. Start makes the manager and subscribes
 * handlers that write what they hear as short texts into one list. A test then sets input, lets
 * frames pass so that the manager can take it in, and calls Expect, which compares the list and
 * empties it for the next step.
 */
namespace Vantoria.Game.Tests;

public sealed class InputManagerTests : IDisposable
{
    readonly List<string> heard = [];

    /// <summary>
    /// Device.Kind is static and outlives a test, so the Android of the finger test would otherwise
    /// carry over into later ones. xUnit calls this after each test, even a failed one.
    /// </summary>
    public void Dispose() => Device.Kind = DeviceKind.Desktop;

    [Fact]
    public void The_mouse_taps_drags_flicks_and_pinches()
    {
        using var run = Start();
        Input.Press(new(100, 100));
        run.Frames(30);
        Input.Release();
        run.Frames(1);
        Expect("down <100, 100>, up <100, 100>, tap <100, 100>");

        Input.Press(new(100, 100));
        run.Frames(1);
        Input.MoveTo(new(160, 100));
        run.Frames(30);
        Input.Release();
        run.Frames(1);
        Expect("down <100, 100>, move <160, 100>, by <60, 0>, up <160, 100>");

        // Move and release fall into the same frame, so no "move" is heard and the flick comes
        // before the "up". A speed of 1000 for 100 pixels fits a tenth of a second.
        Input.Press(new(100, 100));
        run.Frames(5);
        Input.MoveTo(new(200, 100));
        Input.Release();
        run.Frames(1);
        Expect("down <100, 100>, flick <1000, 0>, up <200, 100>");

        Input.Scroll(0.1f);
        run.Frames(1);
        Expect("pinch 10");
    }

    [Fact]
    public void A_drag_ends_when_the_button_was_released_during_an_effect()
    {
        using var run = Start();
        Input.Press(new(100, 100));
        run.Frames(1);
        QorInputManager.Instance.AllStopInput = true;
        // The release goes unseen and is not made up for later: neither an "up" nor, after the
        // jump to 300, a "move" follows the first "down".
        Input.Release();
        run.Frames(2);
        QorInputManager.Instance.AllStopInput = false;
        Input.MoveTo(new(300, 100));
        run.Frames(2);
        Expect("down <100, 100>");
    }

    [Fact]
    public void Presses_on_the_interface_are_not_heard()
    {
        using var run = Start();
        // The box stands straight ahead of the camera and so covers the middle of the screen,
        // (640, 360), while (10, 10) misses it. Once the camera is removed, the same press in the
        // middle is heard.
        var camera = run.Make<Camera>(c => (c.Orthographic, c.Size) = (true, 1));
        run.Make<BoxCollider>(button => (button.Object.Layer, button.Transform.Position) = ((int)Layer.UI2D, new(0, 0, 5)));
        QorInputManager.Instance.guiHitLayer = Layers.Mask((int)Layer.UI2D);
        QorInputManager.Instance.addGuiCamera(camera);
        Click(new(640, 360));
        Expect("");
        Click(new(10, 10));
        Expect("down <10, 10>, up <10, 10>, tap <10, 10>");
        QorInputManager.Instance.removeGuiCamera(camera);
        Click(new(640, 360));
        Expect("down <640, 360>, up <640, 360>, tap <640, 360>");

        void Click(Vector2 at)
        {
            Input.Press(at);
            Input.Release();
            run.Frames(2);
        }
    }

    [Fact]
    public void Fingers_tap_drag_flick_and_pinch()
    {
        Device.Kind = DeviceKind.Android;
        using var run = Start();
        // 1280 pixels are 1024 units of the interface.
        run.Make<QorGenericFunction>();

        // The delta is in units of the interface, 40 * 1024 / 1280 = 32, while the positions stay
        // in pixels. Straying by 40 pixels still leaves a tap, and here the tap comes before the
        // "up", not after it as with the mouse.
        Input.Press(new(100, 100));
        run.Frames(30);
        Input.MoveTo(new(140, 100));
        run.Frames(1);
        Input.Release();
        run.Frames(2);
        Expect("down <100, 100>, move <140, 100>, by <32, 0>, tap <140, 100>, up <140, 100>");

        Input.Press(new(100, 100));
        run.Frames(5);
        Input.MoveTo(new(200, 100));
        Input.Release();
        run.Frames(2);
        Expect("down <100, 100>, flick <1000, 0>, up <200, 100>");

        // The pinch is the change in distance between the first two fingers: 100 to 130 gives 30,
        // then 130 to 170 gives 40. The third finger adds nothing, and only the first one gives
        // "down" and "move".
        Input.Press(new(100, 100));
        Input.Press(new(200, 100), finger: 1);
        Input.Press(new(300, 300), finger: 2);
        run.Frames(1);
        Input.MoveTo(new(230, 100), finger: 1);
        run.Frames(1);
        Expect("down <100, 100>, pinch 30");

        // The first finger goes on with what it does.
        Input.MoveTo(new(60, 100));
        run.Frames(1);
        Expect("pinch 40, move <60, 100>, by <-32, 0>");
    }

    [Fact]
    public void Escape_goes_back_once_in_a_while_and_backspace_always()
    {
        using var run = Start();
        run.Seconds(1);
        // Two Escapes yield one "back"; the second "back" is that of Backspace, which does not
        // have to wait although it follows only four frames later.
        Input.Type(Key.Escape);
        Input.Type(Key.Escape);
        run.Frames(4);
        Input.Type(Key.Backspace);
        run.Frames(1);
        Expect("back, back");
    }

    [Fact]
    public void While_a_dialog_is_open_the_keys_are_for_it_alone_even_when_all_else_is_stopped()
    {
        using var run = Start();
        run.Make<QorSoundManager2>();
        var dialog = run.Make<QorDialogYesNO>(dialog => dialog.NOButton = dialog.Object.Child("No").With<QorUIButtonSound>());
        dialog.cb = answer =>
        {
            // The answer removes the dialog and adds a listener at once, so the Escape that gave
            // the answer could still reach that listener. Expecting "NO" alone proves that it
            // doesn't.
            heard.Add(answer.ToString());
            dialog.Remove();
            // A screen that has come in meanwhile.
            QorInputManager.inputBackButtonEvent += () => heard.Add("room");
        };
        QorInputManager.Instance.AllStopInput = true;
        run.Seconds(1);
        Input.Type(Key.Enter);
        run.Frames(2);
        Input.Type(Key.Escape);
        run.Seconds(1);
        Expect("NO");

        QorInputManager.Instance.AllStopInput = false;
        Input.Type(Key.Escape);
        run.Frames(2);
        Expect("back, room");
    }

    [Fact]
    public void A_controllers_direction_repeats_while_it_is_held()
    {
        using var run = Start();
        QorInputManager.inputControllerOn += () => heard.Add("on");
        QorInputManager.inputControllerButtonDownEvent += button => heard.Add($"down {button}");
        QorInputManager.inputControllerButtonRepeatEvent += button => heard.Add($"again {button}");
        QorInputManager.inputControllerButtonUpEvent += button => heard.Add($"up {button}");

        Input.Control("Horizontal", 0);
        run.Seconds(0.6f);
        // Held for 0.75 seconds, the direction gives one "down" and two repeats. When it is let go
        // in the frame in which X is pressed, the new "down" is told before the old "up".
        Input.Control("Horizontal", -1);
        run.Seconds(0.75f);
        Input.Control("Horizontal", 0);
        Input.Control("X", 1);
        run.Frames(1);
        Expect("on, down LEFT, again LEFT, again LEFT, down X, up LEFT");
    }

    HeadlessRun Start()
    {
        var run = new HeadlessRun();
        run.Make<QorInputManager>();
        QorInputManager.inputTouchDownEvent += at => heard.Add($"down {at}");
        QorInputManager.inputTouchMoveEvent += at => heard.Add($"move {at}");
        QorInputManager.inputTouchMoveDeltaEvent += by => heard.Add($"by {by}");
        QorInputManager.inputTouchUpEvent += at => heard.Add($"up {at}");
        QorInputManager.inputTouchTapEvent += at => heard.Add($"tap {at}");
        // The speed depends on measured time, so it is rounded to whole numbers to keep the
        // expected text exact.
        QorInputManager.inputTouchFlickEvent += speed => heard.Add($"flick <{speed.X:0}, {speed.Y:0}>");
        QorInputManager.inputTouchPinchEvent += distance => heard.Add($"pinch {distance}");
        QorInputManager.inputBackButtonEvent += () => heard.Add("back");
        return run;
    }

    /// <summary>
    /// Order and number of the events count, too. An empty list joins to "", so Expect("") asserts
    /// that nothing was heard.
    /// </summary>
    void Expect(string events)
    {
        Assert.Equal(events, string.Join(", ", heard));
        heard.Clear();
    }
}

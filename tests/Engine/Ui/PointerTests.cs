/*
 * Checks which object a finger or the mouse touches and which events it is told. TouchScreen
 * supplies the areas, turns design units into pixels and notes the events in Heard; each reading
 * of Heard gives only what came since the last. Input is handed over by frames, so a test runs at
 * least one after each press or release before it looks at the events. TargetAt is asked directly
 * and needs none.
 */
namespace Vantoria.Engine.Tests.Ui;

public class PointerTests
{
    [Fact]
    public void The_front_most_touch_area_takes_the_touch()
    {
        using var screen = new TouchScreen();
        var back = screen.Area("back", z: 40);
        var front = screen.Area("front", z: -1500);         // far in front of the camera's near plane
        screen.Area("first");
        var later = screen.Area("later", parent: screen.Root.Child("window"));
        Expect("front");

        front.Get<BoxCollider>()!.Enabled = false;
        Expect("later");                                    // at equal depth the later one in the tree
        // Moves the whole window before its siblings, so what lies in it now comes earlier than
        // "first".
        later.Transform.Parent!.Index = 0;
        Expect("first");

        // The panel shows x from 30 to 130 and the finger is at 10. An empty ClipRange, set below,
        // cuts nothing away, and the row wins because it lies deep inside "front".
        var panel = front.Child("panel").At(0, 0, 5).With<Panel>(p => (p.Clipping, p.ClipRange) = (Clipping.Hard, new(80, 0, 100, 100)));
        var row = screen.Area("row", parent: panel.Object);
        Expect("first");                                    // the row is cut away where the finger is
        panel.ClipRange = default;
        Expect("row");

        back.Transform.LocalPosition = new(0, 0, -2000);
        Expect("back");
        // A camera of greater depth goes before any distance: its area wins although it is the
        // farthest of all.
        screen.AddCamera(layer: 10, depth: 1);
        screen.Area("over all", z: 500, layer: 10);
        Expect("over all");

        void Expect(string name) => Assert.Equal(name, UiInput.TargetAt(screen.Pixel(10, 10))?.Name);
    }

    [Fact]
    public void A_touch_tells_the_object_on_which_it_began()
    {
        using var screen = new TouchScreen();
        var (a, b) = (screen.Area("a", x: -100), screen.Area("b", x: 100));
        Taps.Click(screen.Run, a);
        Assert.Equal("a enter, a press, a release, a click", screen.Heard);

        // The drag and the release go to a, where the press began, though the finger ends on b. b
        // only hears that the finger has come, and nobody is clicked.
        Taps.Drag(screen.Run, a, screen.Pixels(200, 0), seconds: 0.02f);
        Assert.Equal("a press, a drag 235 0, a leave, a release, b enter", screen.Heard);

        // A button that hides itself or its window ends the press.
        Input.Press(screen.Pixel(100, 0));
        screen.Run.Frames(1);
        b.Get<BoxCollider>()!.Enabled = false;
        screen.Run.Frames(1);
        // The press is over already, so lifting the finger adds neither a second release nor a
        // click.
        Input.Release();
        screen.Run.Frames(1);
        Assert.Equal("b press, b release, b leave", screen.Heard);

        Input.Press(screen.Pixel(-100, 0));
        screen.Run.Frames(1);
        // A pause in mid-press ends it in the same way: a release, but no click.
        screen.Run.Pause(true);
        screen.Run.Pause(false);
        Input.Release();
        screen.Run.Frames(1);
        Assert.Equal("a enter, a press, a release", screen.Heard);
    }

    [Fact]
    public void A_button_is_clicked_at_its_very_rim_though_it_shrinks()
    {
        using var screen = new TouchScreen();
        var button = screen.Area("button", w: 300);
        button.Add<ButtonScale>();
        // The rim is at 150. At a scale of 0.94 it draws in to 141, so the finger at 148 would
        // miss the shrunken button, and the click must come all the same.
        Input.Press(screen.Pixel(148, 0));
        screen.Run.Seconds(0.2f);
        Assert.Equal(0.94f, button.Transform.LocalScale.X, 3);

        Input.Release();
        screen.Run.Seconds(0.2f);

        Assert.Contains("click", screen.Heard);
        Assert.Equal(Vector3.One, button.Transform.LocalScale);
    }

    [Fact]
    public void Two_fingers_press_two_buttons()
    {
        // Device.Kind is shared by all tests, so it is put back in the finally block even if an
        // assertion fails; the screen is disposed before that. Touches bring no enter or leave
        // here, unlike the mouse.
        Device.Kind = DeviceKind.Android;
        try
        {
            using var screen = new TouchScreen();
            screen.Area("a", x: -100);
            screen.Area("b", x: 100);

            Input.Press(screen.Pixel(-100, 0), 0);
            Input.Press(screen.Pixel(100, 0), 1);
            screen.Run.Frames(1);
            Input.Release(0);
            screen.Run.Frames(1);
            Input.Release(1);
            screen.Run.Frames(1);

            Assert.Equal("a press, b press, a release, a click, b release, b click", screen.Heard);
        }
        finally
        {
            Device.Kind = DeviceKind.Desktop;
        }
    }

    [Fact]
    public void A_mouse_over_a_long_list_makes_no_garbage()
    {
        using var screen = new TouchScreen();
        var list = screen.Root.Child("list").With<Panel>(p => (p.Clipping, p.ClipRange) = (Clipping.Hard, new(0, 0, 400, 300)));
        for (var i = 0; i < 100; i++)
        {
            var row = screen.Area($"row {i}", y: -60 * i, w: 400, h: 60, parent: list.Object);
            row.Add<ButtonScale>();
            row.Add<DragObject>().Target = list.Transform;
        }
        Input.MoveTo(screen.Pixel(10, 10));
        // These frames let everything that is made only once be made before counting starts.
        // Afterwards 1000 bytes for 100 frames leave no room for even one small object per frame.
        screen.Run.Frames(30);
        Assert.Equal("row 0 enter", screen.Heard);

        var before = GC.GetAllocatedBytesForCurrentThread();
        screen.Run.Frames(100);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }
}

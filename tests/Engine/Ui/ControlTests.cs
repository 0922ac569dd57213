/*
 * Checks buttons, radio boxes, sliders and drop-down lists by touching them as a finger would.
 * TouchScreen supplies the run and the areas to touch, and Taps sends clicks and drags through it.
 * Controls report to a Window, which writes what it is told into one string, so a comparison with
 * Told covers the number, the order and the content of the messages.
 */
namespace Vantoria.Engine.Tests.Ui;

public class ControlTests
{
    [Fact]
    public void A_button_message_names_its_own_object()
    {
        using var screen = new TouchScreen();
        var window = screen.Root.Child("window").With<Window>();
        var icon = screen.Area("icon");
        // Choose takes an object and gets the icon that was touched, not the window; Hold takes
        // nothing. The press comes before the click, so hold stands first.
        icon.With<ButtonMessage>(m => (m.Target, m.FunctionName) = (window.Object, nameof(Window.Choose)));
        icon.With<ButtonMessage>(m => (m.Target, m.FunctionName, m.Trigger) = (window.Object, nameof(Window.Hold), ButtonTrigger.OnPress));

        Taps.Click(screen.Run, icon);
        Assert.Equal("hold, choose icon", window.Told);

        var button = icon.With<ImageButton>(b => b.Clicked.Add(() => window.Told += ", clicked"));
        var back = icon.Child("back").With<SlicedSprite>(s => s.Color = new(1, 0.5f, 1));
        // Disabling turns the collider off, so that touches miss the button, and tints the picture
        // below it. Enabling must bring back exactly the old colour, which is not white here.
        button.IsEnabled = false;
        Assert.False(icon.Get<BoxCollider>()!.Enabled);
        Assert.True(back.Color.R < 1);
        button.IsEnabled = true;
        Assert.Equal(new Color(1, 0.5f, 1), back.Color);
        Taps.Click(screen.Run, icon);
        Assert.Equal("hold, choose icon, hold, choose icon, clicked", window.Told);
    }

    [Fact]
    public void Only_the_newly_ticked_radio_box_tells()
    {
        using var screen = new TouchScreen();
        var window = screen.Root.Child("window").With<Window>();
        var boxes = Enumerable.Range(0, 3).Select(i => screen.Area($"box {i}", x: i * 120, parent: window.Object).With<CheckBox>(c =>
        {
            (c.RadioGroup, c.EventReceiver) = (window.Transform, window.Object);
            c.CheckMark = c.Object.Child("mark").With<Sprite>();
        })).ToArray();
        boxes[0].IsChecked = true;

        Taps.Click(screen.Run, boxes[1].Object);
        // A second tap on the ticked box neither clears it nor tells again. The box ticked from
        // code and its clearing by the tap on its neighbour stay silent, too.
        Taps.Click(screen.Run, boxes[1].Object);

        Assert.Equal("active True", window.Told);
        Assert.Equal([false, true, false], boxes.Select(b => b.IsChecked));
        Assert.Equal([0, 1, 0], boxes.Select(b => b.CheckMark!.Alpha));
    }

    [Fact]
    public void A_slider_follows_the_finger_in_steps()
    {
        using var screen = new TouchScreen();
        var window = screen.Root.Child("window").With<Window>();
        var slider = screen.Area("slider", w: 200, h: 50).With<Slider>(s =>
        {
            (s.Steps, s.EventReceiver) = (5, window.Object);
            (s.Foreground, s.FullSize) = (s.Object.Child("fill").Transform, new(190, 10));
            (s.Thumb, s.Margin) = (s.Object.Child("thumb").Transform, 20);
        });
        // NaN must not stick. The next value is rounded to one of five steps, 0, 0.25, 0.5, 0.75
        // and 1, so 0.4 becomes 0.5, and the fill is half of 190 wide.
        slider.Value = float.NaN;
        slider.Value = 0.4f;
        Assert.Equal((0.5f, 95), (slider.Value, slider.Foreground!.LocalScale.X));

        // To the middle, where it stands, then far beyond the end.
        Taps.Drag(screen.Run, slider.Object, screen.Pixels(400, 90), seconds: 0.02f);

        Assert.Equal(1, slider.Value);
        // Setting the value from code told nothing, and neither did the press in the middle, where
        // the slider stood already.
        Assert.Equal("slide 1", window.Told);
        // Half the width of 200 less the margin of 20 gives 80.
        Assert.Equal(80, slider.Thumb!.LocalPosition.X);                // all of it can be touched
    }

    [Fact]
    public void A_drop_down_list_closes_with_the_choice()
    {
        using var screen = new TouchScreen();
        var chosen = new List<int>();
        var field = screen.Area("servers", w: 200, h: 40);
        field.Child("text").Scaled(20, 20).With<Label>();
        var list = field.With<DropDown>(d => (d.Options, d.Value) = (["first", "second", "third"], 1));
        list.Changed.Add(chosen.Add);
        screen.Run.Frames(1);

        // Value 1 shows the second option on the field, so this click opens the list and the next
        // one chooses from it.
        Taps.Click(screen.Run, Taps.ButtonWithText("second"));
        Taps.Click(screen.Run, Taps.ButtonWithText("third"));
        screen.Run.Frames(1);

        Assert.Equal([2], chosen);
        Assert.Same(field, Taps.ButtonWithText("third"));
        // A closed list has no button for the options that were not chosen, so the search must
        // fail.
        Assert.Throws<InvalidOperationException>(() => Taps.ButtonWithText("first"));
    }

    /// <summary>
    /// OnActivate and OnSliderChange are named nowhere in the tests: the controls call them by
    /// these names on their receiver, so renaming them would silence the messages.
    /// </summary>
    sealed class Window : Component
    {
        internal string Told = "";

        internal void Choose(SceneObject icon) => Tell("choose " + icon.Name);

        internal void Hold() => Tell("hold");

        void OnActivate(bool on) => Tell("active " + on);

        void OnSliderChange(float value) => Tell("slide " + value);

        void Tell(string what) => Told += (Told == "" ? "" : ", ") + what;
    }
}

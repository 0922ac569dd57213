/*
 * Checks how lists, containers and list cameras follow a finger, glide on, spring back and stop at
 * their ends. Most tests take a list from MakeList, move it by Taps, Input or code, let frames
 * pass and read its place with Top. A panel scrolls by moving its own node, so its ClipRange has
 * to move the opposite way by the same amount for the window to stand still; several tests check
 * the two together. Glides and springs need time to run, which is why seconds pass before an end
 * position is read.
 */
namespace Vantoria.Engine.Tests.Ui;

/// <summary>Lists of ten rows of 60 in a window of 300: there are 300 to scroll.</summary>
public class ScrollTests
{
    [Fact]
    public void A_panel_scrolls_to_its_ends_and_no_further()
    {
        using var screen = new TouchScreen();
        var list = MakeList(screen, out var rows);
        var bar = screen.Root.Child("bar").With<ScrollBar>();
        list.VerticalBar = bar;
        list.UpdateBars();
        // The share of the list that is seen: 300 of 600.
        Assert.Equal(0.5f, bar.BarSize, 0.001f);

        // Under the finger it gives by a third, and comes back.
        Input.Press(screen.Pixel(0, 0));
        screen.Run.Frames(1);
        Input.MoveTo(screen.Pixel(0, -60));
        screen.Run.Frames(1);
        Assert.Equal(-20, Top(list), 0.5f);
        Input.Release();
        screen.Run.Seconds(1);
        Assert.Equal(0, Top(list), 0.01f);
        Assert.DoesNotContain("click", screen.Heard);

        // A quick drag by 200 lets the list glide on after the release, and it must come to rest
        // at the end, 300, and not beyond.
        Taps.Drag(screen.Run, rows[3], screen.Pixels(0, 200), seconds: 0.1f);
        Assert.InRange(Top(list), 199, 260);
        screen.Run.Seconds(2);
        Assert.Equal(300, Top(list), 0.5f);
        Assert.Equal(1, bar.Value, 0.01f);
        Assert.Equal(-300, list.Get<Panel>()!.ClipRange.Y, 0.5f);

        // The bar also works the other way: setting its value moves the list at once, to half of
        // 300.
        bar.Value = 0.5f;
        Assert.Equal(150, Top(list), 0.5f);

        // Rows are taken away while the end is shown.
        bar.Value = 1;
        foreach (var row in rows[7..])
            row.SetActive(false);
        // Seven rows are 420 high, which leaves 120 to scroll. Scroll(0) adds no motion but brings
        // the list back within its new ends.
        list.Scroll(0);
        Assert.Equal(120, Top(list), 0.5f);

        foreach (var row in rows[3..])
            row.SetActive(false);
        list.ResetPosition();
        // Three rows fit into the window, so with OnlyIfNeeded the list may not move, and the drag
        // still counts as a click.
        list.OnlyIfNeeded = true;
        Taps.Drag(screen.Run, rows[1], screen.Pixels(100, 25));
        Assert.Equal(0, Top(list));
        // The finger may cross the row's edge on its way, so enter and leave are taken out before
        // comparing.
        Assert.EndsWith("row 1 release, row 1 click", screen.Heard.Replace(", row 1 leave", "").Replace(", row 1 enter", ""));
    }

    [Fact]
    public void Both_ends_of_a_list_come_out_from_under_its_soft_edges()
    {
        using var screen = new TouchScreen();
        var list = MakeList(screen, out var rows);
        (list.Get<Panel>()!.Clipping, list.Get<Panel>()!.ClipSoftness) = (Clipping.Soft, new(0, 12));
        list.ResetPosition();
        screen.Run.Frames(1);
        // Each end lies 12 further out, as wide as the soft edge, so the range runs from -12 to
        // 312 and the outermost rows can be seen in full.
        Assert.Equal(-12, Top(list), 0.5f);

        Taps.Drag(screen.Run, rows[3], screen.Pixels(0, 400), seconds: 0.1f);
        screen.Run.Seconds(2);
        Assert.Equal(312, Top(list), 0.5f);
        Taps.Drag(screen.Run, rows[6], screen.Pixels(0, -400), seconds: 0.1f);
        screen.Run.Seconds(2);
        Assert.Equal(-12, Top(list), 0.5f);

        // What fits stays where it is.
        foreach (var row in rows[5..])
            row.SetActive(false);
        // Five rows are exactly 300 high. They fit, so no room is added for the soft edges and the
        // list rests at 0.
        list.ResetPosition();
        Assert.Equal(0, Top(list));
        list.OnlyIfNeeded = true;
        Assert.False(list.CanMove);
    }

    [Fact]
    public void A_scrolled_list_stays_in_its_window_when_the_device_is_turned()
    {
        using var screen = new TouchScreen();
        var list = MakeList(screen, out _);
        list.UpdateBars();
        list.Move(new(0, 300));

        // The window now reaches from 150 down to -250. The list's lower end, at -450, meets that
        // edge at a scroll of 200, and the ClipRange is centred at -50 - 200 = -250.
        list.CutOut(new(0, -50, 400, 400));
        screen.Run.Frames(2);
        // The last row still lies at the lower edge, and the window does not go with the list.
        Assert.Equal((200, -250), (Top(list), list.Get<Panel>()!.ClipRange.Y));
        list.ResetPosition();
        Assert.Equal(new(0, -50, 400, 400), list.Get<Panel>()!.ClipRange);
    }

    [Fact]
    public void A_dragged_container_glides_on_until_someone_else_moves_it()
    {
        using var screen = new TouchScreen();
        var list = screen.Root.Child("list");
        var rows = Enumerable.Range(0, 3).Select(i => screen.Area($"row {i}", y: -i * 100, w: 400, parent: list)).ToArray();
        foreach (var row in rows)
            row.With<DragObject>(d => d.Target = list.Transform);

        Taps.Drag(screen.Run, rows[0], screen.Pixels(50, 10), seconds: 0.1f);
        Assert.Contains("click", screen.Heard);          // moved by less than a finger trembles

        Taps.Drag(screen.Run, rows[0], screen.Pixels(50, 100), seconds: 0.1f);
        Assert.DoesNotContain("click", screen.Heard);
        rows[0].SetActive(false);                        // out of sight: the list goes on all the same
        var released = list.Transform.LocalPosition.Y;
        screen.Run.Seconds(1);
        Assert.InRange(list.Transform.LocalPosition.Y - released, 20, 200);
        // The finger also went 50 sideways, but the container follows only up and down.
        Assert.Equal(0, list.Transform.LocalPosition.X);

        Taps.Drag(screen.Run, rows[1], screen.Pixels(0, 100), seconds: 0.1f);
        // A position set by code ends the glide; if it went on, the list would not be at exactly 7
        // a second later.
        list.At(0, 7);
        screen.Run.Seconds(1);
        Assert.Equal(7, list.Transform.LocalPosition.Y);
    }

    [Theory]
    // Pixels that the finger goes up, and comes back; whether the list follows.
    [InlineData(12, 0, false)]
    [InlineData(40, 0, true)]
    [InlineData(40, 38, true)]
    public void A_press_on_a_row_is_a_click_or_moves_the_list_but_never_both(float up, float back, bool follows)
    {
        using var screen = new TouchScreen();
        var list = MakeList(screen, out var rows);
        screen.Run.Frames(2);
        var (top, highest, place) = (Top(list), Top(list), screen.Pixel(0, 0));
        Input.Press(place);
        // For 40 and 38 the finger goes through 0, 13.3, 40 and 2. It ends almost where it began,
        // yet the list has moved, so there is no click. The highest place is kept because the list
        // comes back with the finger.
        foreach (var y in (float[])[0, up / 3, up, up - back])
        {
            Input.MoveTo(place + new Vector2(0, y));
            screen.Run.Frames(1);
            highest = Math.Max(highest, Top(list));
        }
        Input.Release();
        screen.Run.Frames(1);

        Assert.Equal((follows, !follows), (highest > top, screen.Heard.Contains("click")));
    }

    [Fact]
    public void A_list_camera_goes_against_the_finger_and_stops_at_the_last_row()
    {
        using var screen = new TouchScreen();
        var content = screen.Root.Child("content");
        var row = screen.Area("row", parent: content);
        // This picture reaches from 300 down to -1100. The camera stops when the lower edge of its
        // view, 307 below its middle, meets that end: -1100 + 307 = -793.
        content.Child("back").At(0, -400).Scaled(200, 1400).With<Sprite>();
        var holder = screen.Root.Child("cameras");
        // Under the root the camera's local position is in design units, like the content's.
        screen.Camera.Transform.SetParent(holder.Transform);
        var camera = screen.Camera.Object.With<DraggableCamera>(c => c.ContentRoot = content.Transform);
        row.With<DragCamera>(d => d.Camera = camera);

        Taps.Drag(screen.Run, row, screen.Pixels(0, 100), seconds: 0.1f);
        Assert.InRange(camera.Transform.LocalPosition.Y, -160, -99);
        camera.Scroll(-20);
        screen.Run.Seconds(3);

        Assert.Equal(-1100 + 307, camera.Transform.LocalPosition.Y, 0.5f);
    }

    [Fact]
    public void A_spring_brings_a_panel_to_its_place_with_its_view()
    {
        using var screen = new TouchScreen();
        var list = MakeList(screen, out _);
        var spring = SpringScroll.Begin(list.Object, new(0, 200, 0), 13);

        screen.Run.Seconds(0.1f);
        // The distance left shrinks by e^(-13 t): after 0.1 s it is 200 * 0.27 = 55, so the list
        // is at about 145.
        Assert.Equal(200 - 200 * MathF.Exp(-1.3f), Top(list), 1);
        screen.Run.Seconds(1);

        // The spring ends exactly on its target, not merely near it, and then switches itself off.
        Assert.Equal((200, -200, false), (Top(list), list.Get<Panel>()!.ClipRange.Y, spring.Enabled));
    }

    /// <summary>
    /// Grows as the list is scrolled towards its later rows.
    /// </summary>
    static float Top(DraggablePanel list) => list.Transform.LocalPosition.Y;

    /// <summary>
    /// The first row's upper edge lies at 120 + 30 = 150, the top of the window, and the last row
    /// ends at -450. So Top is 0 at the beginning and 300 at the end. The DraggablePanel is added
    /// last, when the rows are there.
    /// </summary>
    static DraggablePanel MakeList(TouchScreen screen, out SceneObject[] rows)
    {
        var list = screen.Root.Child("list").With<Panel>(p => (p.Clipping, p.ClipRange) = (Clipping.Hard, new(0, 0, 400, 300)));
        rows = [.. Enumerable.Range(0, 10).Select(i => screen.Area($"row {i}", y: 120 - i * 60, w: 400, h: 60, parent: list.Object))];
        foreach (var row in rows)
        {
            row.Child("back").Scaled(400, 60).With<Sprite>();
            row.Add<DragContents>();
        }
        return list.Object.With<DraggablePanel>();
    }
}

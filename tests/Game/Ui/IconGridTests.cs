/*
 * Checks a scrolling grid that keeps icons only for the rows near its window, however long the
 * list is. The constructor builds the icon pool, a window of 400 by 300 and the grid, which gets
 * its icons through Make and reports taps through Tapped. Tests call Show with the number of
 * things and of those that pass the filter, then scroll, drag or turn the device and look at
 * Shown, whose keys are the indexes of the things. Icons appear over several frames, so tests that
 * count them let the run go on first.
 */
using Vantoria.Content.Managers;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Game.Tests.Ui;

/// <summary>A grid of four columns in a window for three rows.</summary>
public sealed class IconGridTests : IDisposable
{
    const float Pitch = 100;

    /// <summary>
    /// Five rows of icons for three visible ones, so 20 icons serve a list of any length. First is
    /// the middle of the first cell: four columns of 100 reach from -200 to 200.
    /// </summary>
    static readonly GridShape lying = new() { Columns = 4, Rows = 5, First = new(-150, -50, 0), Pitch = new(Pitch, Pitch) };

    readonly RulesRun world = new();
    readonly IconGrid grid;
    readonly List<int> tapped = [];

    public IconGridTests()
    {
        world.Run.Make<QorInputManager>();
        Objects.Instantiate(ItemIcons.Pool());
        world.Table("itemdatas", "id category sort icon rank", "1 97 1 1 1");
        // ClipRange is the middle and the size, so the window reaches from 0 down to -300.
        var window = new SceneObject("Window").With<Panel>(panel => (panel.Clipping, panel.ClipRange) = (Clipping.Soft, new(0, -150, 400, 300)));
        grid = world.Run.Make<IconGrid>(g =>
        {
            (g.Window, g.Lying, g.Upright) = (window, lying, new() { Columns = 2, Rows = 5, First = new(-50, -50, 0), Pitch = new(Pitch, Pitch) });
            g.Range = window.Object.Child("List").With<QorRangeSpecification>(range => range.ListType = QorRangeSpecification.LISTTYPE.Y);
        });
        grid.Make = _ => QorIconPoolManager.Instance.CreateItemIcon(1, false, false, 0, 1, 0, false, null)!.Get<QorItemIcon>();
        grid.Tapped = tapped.Add;
        world.Run.Frames(1);
    }

    string Seen => string.Join(' ', grid.Shown.Keys.Order());

    public void Dispose() => world.Dispose();

    [Fact]
    public void Only_what_is_near_the_window_has_an_icon_however_far_the_list_jumps()
    {
        grid.Show(2000, 2000);
        // Icons are created over several frames.
        Assert.InRange(grid.Shown.Count, 1, 19);
        world.Run.Seconds(1);
        Assert.Equal(Span(0, 20), Seen);

        // The icons begin one row above the first visible one: row 3 begins with thing 2 * 4 = 8.
        // Row 497 is the last position, since 500 rows less the three visible ones leave 497, and
        // only 16 things remain from 1984 on.
        foreach (var (row, first) in ((int, int)[])[(3, 8), (400, 1596), (497, 1984), (0, 0)])
        {
            grid.Scrolled = row * Pitch;
            world.Run.Frames(1);
            Assert.Equal(Span(first, Math.Min(first + 20, 2000)), Seen);
        }
        Assert.Equal(497 * Pitch, grid.Way);
        // After all the jumps the pool has still made only 20 icons: those that leave the window
        // are used again.
        Assert.InRange(QorIconPoolManager.Instance.CreateIconCount, 20, 20);
    }

    [Theory]
    // Three lines are seen; in the last case, more than the faded edge hides.
    [InlineData(0, 0)]
    [InlineData(8, 0)]
    [InlineData(12, 12)]
    public void Nothing_is_scrolled_for_the_space_below_the_last_line(int hidden, int way)
    {
        grid.Window.ClipSoftness = new(0, 10);
        // The top edge stays at 0 and the bottom rises by the hidden part.
        grid.Window.ClipRange = new(0, (hidden - 300) / 2f, 400, 300 - hidden);
        // Three lines fill 300 exactly. A hidden part of 8 lies within the softness of 10 and is
        // ignored; 12 is more, and then all of it can be scrolled.
        grid.Show(12, 12);
        Assert.Equal(way, grid.Way);
    }

    [Theory]
    // Things that pass, and slots that the screen fills itself; the place of the first dim thing.
    [InlineData(5, 0, 8)]
    [InlineData(4, 0, 4)]
    [InlineData(4, 1, 8)]
    [InlineData(0, 0, 0)]
    public void What_fails_the_filter_is_dim_and_begins_on_a_new_line(int passed, int free, int slot)
    {
        grid.Show(10, passed, free);
        world.Run.Seconds(1);
        Assert.Equal(Span(0, 10), Seen);
        // Free slots come before the things, and the dim ones start at the next full line: 5
        // things, or 4 and a free slot, lead to slot 8, but 4 alone fill their line and lead to 4.
        Assert.Equal(lying.PlaceOf(slot), grid.Shown[passed].Transform.LocalPosition);
        Assert.All(grid.Shown, icon => Assert.Equal(icon.Key >= passed, icon.Value.iconSprite.Color.R < 1));
    }

    [Fact]
    public void A_rebuilt_list_stays_where_it_was_and_keeps_its_first_row_when_the_device_is_turned()
    {
        grid.Show(100, 100);
        grid.Scrolled = 1030;
        grid.Show(96, 96);
        Assert.Equal(1030, grid.Scrolled);
        Assert.Equal(20, grid.Shown.Count);

        world.Scenes.ScreenAcpect = SCREEN_ACPECT.VERTICAL;
        world.Run.Frames(1);
        // At 1030 the first row is 10, which begins with thing 40. With two columns that thing is
        // in row 20, hence 2000; the odd 30 is dropped.
        Assert.Equal(2000, grid.Scrolled);
        grid.Show(8, 8);
        // Eight things are too few for the old position, so the list goes back to its end.
        Assert.Equal(grid.Way, grid.Scrolled);
        grid.Show(96, 96, fromTop: true);
        Assert.Equal(0, grid.Scrolled);
    }

    [Fact]
    public void A_drag_moves_the_list_a_flick_lets_it_glide_and_its_ends_pull_it_back()
    {
        grid.Show(400, 400);
        world.Run.Seconds(1);
        // Holding still before letting go takes the speed away, so the list must not glide on.
        Drag(new(0, 300), frames: 30, rest: true);
        var dragged = grid.Scrolled;
        Assert.InRange(dragged, 200, 400);
        world.Run.Seconds(1);
        Assert.Equal(dragged, grid.Scrolled);

        Drag(new(0, 300), frames: 6);
        var let = grid.Scrolled;
        world.Run.Seconds(1);
        // A quick release without a rest carries the list further, but not beyond its end.
        Assert.InRange(grid.Scrolled, let + 50, grid.Way);

        Drag(new(0, -3000), frames: 10);
        world.Run.Seconds(2);
        // The drag went far past the top, and the list has two seconds to come back.
        Assert.Equal(0, grid.Scrolled, 1);
        Assert.Empty(tapped);

        // Across the list: a page is turned, the list stays.
        Drag(new(300, 20), frames: 10);
        Assert.Equal(0, grid.Scrolled, 1);
    }

    [Theory]
    [InlineData(3, 0, false, "2")]
    // The finger went away, or rested too long.
    [InlineData(60, 0, false, "")]
    [InlineData(0, 1, false, "")]
    // A tap that stopped a gliding list.
    [InlineData(0, 0, true, "")]
    public void A_tap_is_short_and_hardly_moves(float way, float seconds, bool glides, string expected)
    {
        grid.Show(400, 400);
        world.Run.Seconds(1);
        if (glides)
        {
            grid.Turn(-1);
            // Only three frames, so that the list is still moving when it is touched.
            world.Run.Frames(3);
        }
        var icon = grid.Shown[2];
        grid.Take(default);
        world.Run.Seconds(seconds);
        grid.Drag(new(0, way));
        grid.LetGo(new(0, way));
        // The icon reports its tap after the finger has left; the grid decides from the touch
        // before whether it counts.
        icon.TapIcon();
        Assert.Equal(expected, string.Join(' ', tapped));
    }

    [Fact]
    public void An_icon_that_is_told_to_show_its_count_has_it()
    {
        var icon = QorIconPoolManager.Instance.CreateItemIcon(1, false, false, 0, 7, 0, false, null)!.Get<QorItemIcon>()!;
        Assert.False(icon.itemNumDraw!.Enabled);
        icon.SetEnableHave(true);
        Assert.True(icon.itemNumDraw.Enabled);
        Assert.EndsWith("7", icon.itemNumDraw.Text);
    }

    static string Span(int from, int to) => string.Join(' ', Enumerable.Range(from, to - from));

    void Drag(Vector2 way, int frames, bool rest = false)
    {
        grid.Take(default);
        for (var i = 1; i <= frames; i++)
        {
            // The position is the whole way since the touch, not a step. The number of frames sets
            // the speed: 300 in 6 frames is 50 a frame, in 30 only 10.
            grid.Drag(way * i / frames);
            world.Run.Frames(1);
        }
        if (rest)
            world.Run.Seconds(0.3f);
        grid.LetGo(way);
    }
}

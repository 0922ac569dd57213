/*
 * Checks what places and sizes nodes: the root's scale, grids, tables, anchors and the viewport of
 * a list camera. UiRoot scales its design height, 614 unless set, to two world units, so 307
 * design units are one world unit, and a camera of Size 1 sees just that height. Some results are
 * expected as soon as a property is set, others only after run.Frames, and the tests keep the two
 * apart. Places turns a parent's children into one string to compare.
 */
using Vantoria.Engine.Ui;

namespace Vantoria.Engine.Tests.Ui;

public class LayoutTests
{
    [Fact]
    public void The_screen_is_two_world_units_high_whatever_its_design_height()
    {
        using var run = new HeadlessRun();
        var root = new SceneObject("Root").With<UiRoot>();
        var window = root.Object.Child("Window").At(0, 307);
        var battle = root.Object.Child("Battle").With<WorldSize>();
        Assert.Equal(1, window.Transform.Position.Y, 0.0001f);
        Assert.Equal(1, battle.Transform.WorldScale.X, 0.0001f);

        // The same 307 units are now 307 * 2 / 920 of a world unit, without a frame in between.
        // WorldSize has to undo the root's new scale to stay at 1.
        root.ManualHeight = 920;

        Assert.Equal(614 / 920f, window.Transform.Position.Y, 0.0001f);
        Assert.Equal(1, battle.Transform.WorldScale.X, 0.0001f);
        Assert.Same(root, UiRoot.Of(window.Transform));
    }

    [Fact]
    public void A_grid_puts_its_children_into_cells()
    {
        using var run = new HeadlessRun();
        var grid = new SceneObject("Grid").With<Grid>(g =>
            (g.MaxPerLine, g.CellWidth, g.CellHeight, g.Sorted, g.HideInactive) = (2, 100, 50, true, true));
        // The names are out of order and each child starts at (7, 7, -3), which shows what the
        // grid sorts, what it moves and what it leaves alone: the hidden child and each Z.
        foreach (var name in (string[])["c", "a", "hidden", "d", "b"])
            grid.Object.Child(name).At(7, 7, -3);
        grid.Transform.Find("hidden")!.Object.SetActive(false);

        run.Frames(1);

        Assert.Equal("a (0, 0) b (100, 0) c (0, -50) d (100, -50) hidden (7, 7)", Places(grid));
        Assert.Equal(-3, grid.Transform[0].LocalPosition.Z);

        (grid.Arrangement, grid.HideInactive) = (GridArrangement.Vertical, false);
        grid.Reposition();
        // MaxPerLine now counts down a column. The hidden child takes part as the fifth, so it
        // opens the third column at 2 * 100.
        Assert.Equal("a (0, 0) b (0, -50) c (100, 0) d (100, -50) hidden (200, 0)", Places(grid));
    }

    [Fact]
    public void A_grid_that_was_filled_while_hidden_is_in_order_when_it_appears()
    {
        using var run = new HeadlessRun();
        var grid = new SceneObject("Grid").With<Grid>(g => g.CellWidth = 100);
        run.Frames(1);
        grid.Object.SetActive(false);
        grid.Object.Child("a");
        grid.Object.Child("b");
        // Asked for while the grid is inactive, the new order has to outlast the frame below and
        // be made once the grid is shown.
        grid.RepositionLater();
        run.Frames(1);

        grid.Object.SetActive(true);
        run.Frames(1);

        Assert.Equal("a (0, 0) b (100, 0)", Places(grid));
    }

    /// <summary>
    /// At 1280 by 720 the view reaches 16 / 9 to each side and 1 up and down. RelativeOffset is a
    /// share of the whole view: -0.5 of 32 / 9 leads from the right edge to 0, and -0.25 of 2 leads
    /// from 1 to 0.5.
    /// </summary>
    [Fact]
    public void An_anchor_keeps_to_the_edge_of_the_view()
    {
        using var run = new HeadlessRun(new() { Width = 1280, Height = 720 });
        var camera = UiCamera();
        var corner = new SceneObject("Root").With<UiRoot>().Object.Child("Corner").At(0, 0, 307).With<Anchor>(a => a.Side = AnchorSide.TopRight);
        AssertAt(0, 0, 1);

        corner.UiCamera = camera;
        AssertAt(16 / 9f, 1, 1);
        (corner.RelativeOffset, corner.DepthOffset) = (new(-0.5f, -0.25f), -3);
        AssertAt(0, 0.5f, -3);

        // A position set by code is kept until the view changes.
        corner.Transform.Position = default;
        run.Frames(1);
        AssertAt(0, 0, 0);
        // The offset is set while the view is half as wide, so the corner ends in the right place
        // only if the next frame notices that the rectangle has changed back.
        camera.Rect = new(0, 0, 0.5f, 1);
        corner.RelativeOffset = default;
        camera.Rect = new(0, 0, 1, 1);
        run.Frames(1);
        AssertAt(16 / 9f, 1, -3);
        // The design's height changes after the screen has turned.
        corner.Object.GetAbove<UiRoot>()!.ManualHeight = 920;
        // The edge lies 16 / 9 * 307 = 546 units out at the old height but 818 at 920, so the
        // local position must be worked out again.
        run.Frames(1);
        AssertAt(16 / 9f, 1, -3);

        void AssertAt(float x, float y, float z) => Assert.True(
            Vector3.Distance(new(x, y, z), corner.Transform.Position) < 0.0001f, $"It is at {corner.Transform.Position}");
    }

    /// <summary>
    /// The corners lie at (0, 0.5) and (16 / 9, -1) in the world, which is the right half and the
    /// lower three quarters of the view. Size is half the height seen: 1.5 / 2 = 0.75.
    /// </summary>
    [Fact]
    public void A_list_camera_fills_the_rectangle_between_its_corners()
    {
        using var run = new HeadlessRun(new() { Width = 1280, Height = 720 });
        var root = new SceneObject("Root").With<UiRoot>().Object;
        var viewport = UiCamera().Object.Child("List").With<Viewport>();
        var camera = viewport.Object.With<Camera>(c => c.Orthographic = true);
        viewport.SourceCamera = UiCamera();
        viewport.TopLeft = root.Child("TopLeft").At(0, 153.5f).Transform;
        viewport.BottomRight = root.Child("BottomRight").At(614 * 8 / 9f, -307).Transform;

        run.Frames(1);

        Assert.True(Vector4.Distance(new(0.5f, 0, 0.5f, 0.75f), new(camera.Rect.X, camera.Rect.Y, camera.Rect.Width, camera.Rect.Height)) < 0.0001f);
        // Its rows are as large as the widgets beside the list.
        Assert.Equal(0.75f, camera.Size, 0.0001f);
    }

    /// <summary>
    /// The first column is 100 wide and the first row 60 high, each with 5 of padding on both
    /// sides. So b stands at 110 + 5 + 20 = 135, and c at -(70 + 5 + 15) = -90.
    /// </summary>
    [Fact]
    public void A_table_makes_room_for_what_its_children_show()
    {
        using var run = new HeadlessRun();
        var table = new SceneObject("Table").With<Table>(t => (t.Columns, t.Padding) = (2, new(5, 5)));
        foreach (var (name, width, height) in (ReadOnlySpan<(string, float, float)>)[("a", 100, 20), ("b", 40, 60), ("c", 60, 30)])
            table.Object.Child(name).Child("Picture").Scaled(width, height).With<Sprite>();

        run.Frames(1);

        // Each child's picture stands around its node.
        Assert.Equal("a (55, -15) b (135, -35) c (35, -90)", Places(table));
    }

    static Camera UiCamera() => new SceneObject("UICamera").At(0, 0, -100).With<Camera>(c => (c.Orthographic, c.Size, c.Far) = (true, 1, 200));

    /// <summary>
    /// GetAllBelow also finds deeper nodes, such as the pictures in a table, so only direct
    /// children are kept. Ordering by name makes the string independent of the order in the tree.
    /// </summary>
    static string Places(Component parent) => string.Join(' ', parent.Object.GetAllBelow<Transform>(inactive: true)
        .Where(child => child.Parent == parent.Transform).OrderBy(child => child.Name)
        .Select(child => $"{child.Name} ({child.LocalPosition.X:0}, {child.LocalPosition.Y:0})"));
}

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

        root.ManualHeight = 920;

        Assert.Equal(614 / 920f, window.Transform.Position.Y, 0.0001f);
        Assert.Equal(1, battle.Transform.WorldScale.X, 0.0001f);
        Assert.Same(root, UiRoot.Of(window.Transform));
    }

    [Fact]
    public void A_grid_puts_its_children_into_cells()
    {
        using var run = new HeadlessRun();
        var grid = new SceneObject("Grid").With<Grid>(g => (g.MaxPerLine, g.CellWidth, g.CellHeight, g.Sorted, g.HideInactive) = (2, 100, 50, true, true));
        foreach (string name in (string[])["c", "a", "hidden", "d", "b"])
            grid.Object.Child(name).At(7, 7, -3);
        grid.Transform.Find("hidden")!.Object.SetActive(false);

        run.Frames(1);

        Assert.Equal("a (0, 0) b (100, 0) c (0, -50) d (100, -50) hidden (7, 7)", Places(grid));
        Assert.Equal(-3, grid.Transform[0].LocalPosition.Z);

        (grid.Arrangement, grid.HideInactive) = (GridArrangement.Vertical, false);
        grid.Reposition();
        Assert.Equal("a (0, 0) b (0, -50) c (100, 0) d (100, -50) hidden (200, 0)", Places(grid));
    }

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

    static string Places(Component parent) => string.Join(' ', parent.Object.GetAllBelow<Transform>(inactive: true)
        .Where(child => child.Parent == parent.Transform).OrderBy(child => child.Name)
        .Select(child => $"{child.Name} ({child.LocalPosition.X:0}, {child.LocalPosition.Y:0})"));
}

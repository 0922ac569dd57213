/*
 * Builds the window that lists what a tier of a stage can drop. Add creates it on a child of the
 * given object, links it to the stage map's manager and returns the component that answers every
 * button. Tabs choose which drops are listed, and the cells come from a template into a scrolled
 * grid. The window waits below until its tween brings it in.
 */
namespace Vantoria.Content.Screens.Battle;

/// <summary>List of a tier's drops, in front of the ranks.</summary>
internal static class DropWindow
{
    public const float Z = -1100;

    const float Width = 560, Height = 470, ListHeight = 316;

    const int PerLine = 5;

    /// <summary>
    /// Cells are 98 apart, while their content is shown at 86 percent.
    /// </summary>
    const float Cell = 98, Icon = .86f;

    public static QorDropItemWithStageList Add(SceneObject o, QorStageSelectManager map) =>
        o.Child("Drops").At(0, 0, Z).With<QorDropItemWithStageList>(drops =>
        {
            drops.sManager = map;
            var slide = drops.Object.Child("Slide");
            slide.Window(Width, Height, ("Drops", "ドロップ"));
            slide.Shield(Width, Height);
            slide.Button("Close", Look.Back, "×", Width / 2 - 24, Height / 2 - 8, 56, drops, nameof(drops.TapBackButton), 56);

            // Tabs of 122 stand 128 apart, which leaves 6 between them.
            const float top = Height / 2 - 74, tab = 122;
            drops.Tabs =
            [
                slide.Tab("All", 2018000, -190, top, tab, drops, nameof(drops.TapAll)),
                slide.Tab("Missing", ("Missing", "未発見"), -62, top, tab, drops, nameof(drops.TapMissing)),
                slide.Tab("Found", ("Found", "発見済み"), 66, top, tab, drops, nameof(drops.TapFound)),
            ];
            drops.ToShip = Way("ToShip", ("The Maple Leaf", "もみじ丸"), nameof(drops.TapShip));
            drops.ToIsle = Way("ToIsle", ("The isle", "この島"), nameof(drops.TapIsle));
            drops.lAcquisition = slide.Text("Share", "", Width / 2 - 34, top, 30, Ink.Body, 110, pivot: Pivot.Right);

            // The well is 512 wide and its middle lies at -235 + 158 + 26 = -51, so it ends 26
            // above the window's lower edge.
            const float room = Width - 48, middle = -Height / 2 + ListHeight / 2 + 26;
            slide.Box("well", 0, middle, room, ListHeight);
            var list = drops.Scroll = slide.Scrolled("List", 0, middle, room - 8, ListHeight - 12);
            list.VerticalBar = slide.Child("Beside").At(room / 2 - 12, middle).ScrollBar(0, 0, ListHeight - 16);
            drops.Cells = list.Object.Grid("Items", PerLine, Cell, Cell);
            // Five columns from -204 to 188, shifted 8 to the left to leave room for the scroll
            // bar at 244. The first row's centre is (316 - 98) / 2 - 6 = 103.
            drops.Cells.Object.At(-Cell * (PerLine - 1) / 2 - 8, (ListHeight - Cell) / 2 - 6);
            drops.CellPrefab = Author.Template("DropCell", c => c.With<DropItemCell>(cell =>
            {
                c.Scaled(Icon, Icon);
                // Divided by the scale set just before: about 114 inside the cell is 98 outside,
                // so touch areas meet without gaps.
                c.Touch(Cell / Icon, Cell / Icon, cell, nameof(cell.TapCell));
                cell.Drag = c.With<DragContents>();
                c.SetLayerTree((int)Layer.UI2D);
            }));
            drops.ItemPreviewPrafab = PreviewRoom.Template;
            drops.EmptyMessageLabel = slide.Text("Nothing", "", 0, middle, 24, Ink.Soft, room - 60, 2);
            drops.tPosition = slide.WaitsBelow();

            // Both ways lie on the same spot and start switched off, so at most one should be
            // shown.
            SceneObject Way(string name, ScreenText text, string call) =>
                slide.Button(name, Look.Blue, text, -Width / 2 + 32, Height / 2 - 8, 124, drops, call, 44).Off();
        });
}

/*
 * Builds the scrolled icon area of a room's card for both aspects of the screen. Grid hangs a
 * clipped window from a strip of the card, adds bar and collider, and hands window, bar and range
 * to the IconGrid it returns. It doesn't pass on the two shapes, whose columns must fit the
 * window's width.
 */
using Vantoria.Content.Screens;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Rooms;

/// <summary>Where the icons of a room's card stand, and the window in which they are scrolled.</summary>
internal static class RoomGrid
{
    /// <summary>Of an icon at its full size.</summary>
    const float Icon = 96;

    /// <summary>Between the window's upper edge and the first icons.</summary>
    const float Above = 4;

    /// <summary>
    /// Six columns of 88 take 528 of the 530 units inside the card; upright, four of 131 take 524.
    /// </summary>
    public static GridShape Lying { get; } = Shape(columns: 6, rows: 7, 88, 92, 78);

    public static GridShape Upright { get; } = Shape(columns: 4, rows: 8, 131, 104, 91);

    /// <summary>Between two distances from the edges of the paper.</summary>
    public static IconGrid Grid(this Room room, string name, float top, float foot)
    {
        const float bar = 14;
        const float edges = 2 * Room.Rim;
        float lying = Room.CardLying - edges - top - foot, upright = Room.CardUpright - edges - top - foot;
        var place = room.Strip(name, top);
        // The strip lies at the window's upper edge, so centres are half a height below it.
        var window = place.Child("Window").Cuts(new(0, -lying / 2, Room.Inner, lying), new(0, 10));
        window.Object.With<QorScreenRotationPanelStretch>(turn => (turn.clipingStretch, turn.clipPositionAndSizeH, turn.clipPositionAndSizeV) =
            (true, new(0, -lying / 2, Room.Inner, lying), new(0, -upright / 2, Room.Inner, upright)));
        var side = place.Child("Side").Both(Room.Inner / 2 + 1, -lying / 2, Room.Inner / 2 + 1, -upright / 2).ScrollBar(0, 0, lying);
        side.Background!.Object.With<QorScreenRotationStretch>(turn => (turn.scaleStretch, turn.scaleH, turn.scaleV) =
            (true, new(bar, lying - 20, 1), new(bar, upright - 20, 1)));

        var back = place.Child("Back").At(0, 0, 4).Both(0, -lying / 2, 0, -upright / 2);
        back.With<BoxCollider>(area => area.Size = new(Room.Inner, upright, 1));
        return back.With<IconGrid>(grid =>
        {
            (grid.Window, grid.Bar, grid.BarController) = (window, side, side.Object.With<QorScrollBarController>());
            grid.Range = window.Object.Child("Icons").With<QorRangeSpecification>(range => range.ListType = QorRangeSpecification.LISTTYPE.Y);
        });
    }

    /// <summary>
    /// Columns spread evenly around the middle: six at 88 begin at -2.5 * 88 = -220, which needs
    /// the float division. The first row's centre is at -92 / 2 - 4 = -50.
    /// </summary>
    static GridShape Shape(int columns, int rows, float across, float down, float icon) =>
        new(columns, rows, new((1 - columns) / 2f * across, -down / 2 - Above, 0), new(across, down), icon / Icon);
}

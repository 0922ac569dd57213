using Vantoria.Content.Screens;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Rooms;

/// <summary>
/// Lists that create only visible entries. Their origin is the middle of the upper edge. Those on a room's card may begin lower when the screen
/// stands: "lower" makes room for larger buttons above them.
/// </summary>
internal static class RoomLists
{
    /// <summary>Full size of an icon.</summary>
    const float Icon = 96;

    /// <summary>Between the window's upper edge and the first things, and width of the bar.</summary>
    const float Above = 4, Bar = 14;

    /// <summary>Depth of the collider behind the entries, with which the list can be dragged everywhere.</summary>
    const float BackZ = 4;

    /// <summary>Icons on the room's card, between two distances from the edges of the paper.</summary>
    public static IconGrid Grid(this Room room, string name, float top, float foot, float lower = 0) =>
        room.Grid<IconGrid, QorItemIcon>(name, top, foot, lower);

    /// <summary>Faces of companions on the room's card.</summary>
    public static MemberGrid Members(this Room room, string name, float top, float foot, float lower = 0) =>
        room.Grid<MemberGrid, QorCharaIcon>(name, top, foot, lower);

    public static TGrid Grid<TGrid, TIcon>(this Room room, string name, float top, float foot, float lower = 0)
        where TGrid : ListWindow<TIcon> where TIcon : Component
    {
        var (lying, upright) = Heights(top, foot, lower);
        var place = room.Strip(name, top, top + lower);
        var grid = place.Child("Back").At(0, 0, BackZ).With<TGrid>();
        Fit(grid, Cut(place, Room.Inner, lying, upright), place, Room.Inner, lying, upright);
        Icons(grid, lying, upright);
        return grid;
    }

    /// <summary>Rows on the room's card.</summary>
    public static RowList Rows(this Room room, string name, float top, float foot, float pitch, float lower = 0)
    {
        var (lying, upright) = Heights(top, foot, lower);
        return room.Strip(name, top, top + lower).Rows("List", 0, 0, Room.Inner, lying, upright, pitch);
    }

    public static RowList Rows(this SceneObject o, string name, float x, float y, float w, float lying, float upright, float pitch)
    {
        var place = o.Child(name).At(x, y);
        var list = place.Child("Back").At(0, 0, BackZ).With<RowList>();
        Fit(list, Cut(place, w, lying, upright), place, w, lying, upright);
        (list.Lying, list.Upright) = (Shape(lying), Shape(upright));
        return list;

        GridShape Shape(float h) => new() { Rows = (int)(h / pitch) + 3, First = new(0, -pitch / 2 - Above, 0), Pitch = new(0, pitch) };
    }

    /// <summary>Pages with icons, side by side behind one window.</summary>
    /// <param name="none">Picture and words on a page without icons. They move with it.</param>
    public static IconPages Pages(this Room room, string name, float top, float foot, float lower = 0, (string Picture, ScreenText Words)? none = null) =>
        room.Pages<IconPages, IconGrid, QorItemIcon>(name, top, foot, lower, (grid, lying, upright) =>
        {
            Icons(grid, lying, upright);
            if (none is not var (picture, words))
                return;
            grid.Nothing = grid.Object.Child("Empty").Both(0, -lying / 2, 0, -upright / 2).Nothing(picture, words, 0, 0, 420);
            grid.Reason = grid.Nothing.GetBelow<Label>();
        });

    /// <summary>Tells which page is seen, and leads to any other.</summary>
    public static ScrollBar PageBar(this SceneObject o, float x, float y, float w, float h = 14, float touch = 40) =>
        o.Child("Bar").At(x, y).With<ScrollBar>(scroll =>
        {
            scroll.Direction = BarDirection.Horizontal;
            scroll.Background = o.Child("Track").At(x, y).Box("track", 0, 0, w, h);
            scroll.Foreground = o.Child("Thumb").At(x, y).Box("thumb", 0, 0, w / 2, h, 1);
            scroll.Object.With<BoxCollider>(area => area.Size = new(w, touch, 1));
        });

    /// <summary>Pages with cards, three side by side on each string.</summary>
    public static RecipePages Strings(this Room room, string name, float top, float foot, Template card, Vector2 pitch, float lower = 0)
    {
        const int columns = 3;
        return room.Pages<RecipePages, RecipeGrid, RecipeCard>(name, top, foot, lower, (grid, lying, upright) =>
            (grid.CardTemplate, grid.Lying, grid.Upright) = (card, Shape(lying), Shape(upright)));

        GridShape Shape(float h) => new()
        {
            Columns = columns, Rows = (int)(h / pitch.Y) + 3, First = new((1 - columns) / 2f * pitch.X, -pitch.Y / 2 - Above, 0), Pitch = pitch,
        };
    }

    /// <summary>Three frames take turns.</summary>
    static TPages Pages<TPages, TList, TThing>(this Room room, string name, float top, float foot, float lower, Action<TList, float, float> shape)
        where TPages : ListPages<TList, TThing> where TList : ListWindow<TThing> where TThing : Component
    {
        const int frames = 3;
        const float width = Room.CardWidth, seen = width - 2 * Room.Rim;
        var (lying, upright) = Heights(top, foot, lower);
        var place = room.Strip(name, top, top + lower);
        var window = Cut(place, seen, lying, upright);
        var pages = place.With<TPages>(strip => (strip.Strip, strip.Lying, strip.Upright) = (window.Object.Child("Strip"), width, width));
        pages.Frames = [.. Enumerable.Range(0, frames).Select(i =>
        {
            var frame = pages.Strip.Child("Frame" + i).With<TList>();
            Fit(frame, window, frame.Object, seen - Bar - 4, lying, upright);
            shape(frame, lying, upright);
            return frame;
        })];
        return pages;
    }

    /// <summary>Icons in a window that looks the same however the device is held.</summary>
    public static IconGrid Icons(this SceneObject o, string name, float x, float y, float w, float h, int columns)
    {
        var place = o.Child(name).At(x, y);
        var grid = place.Child("Back").At(0, 0, BackZ).With<IconGrid>();
        Fit(grid, Cut(place, w, h, h), place, w, h, h);
        const float icon = 78, down = 92;
        var across = (w - Bar) / columns;
        grid.Lying = grid.Upright = new()
        {
            Columns = columns, Rows = (int)(h / down) + 3, First = new((1 - columns) / 2f * across - Bar / 2, -down / 2 - Above, 0),
            Pitch = new(across, down),
            Scale = icon / Icon,
        };
        return grid;
    }

    static (float Lying, float Upright) Heights(float top, float foot, float lower) =>
        (Room.CardLying - 2 * Room.Rim - top - foot, Room.CardUpright - 2 * Room.Rim - top - lower - foot);

    static Panel Cut(SceneObject place, float w, float lying, float upright)
    {
        var window = place.Child("Window").Cuts(new(0, -lying / 2, w, lying), new(0, 10));
        window.Object.With<QorScreenRotationPanelStretch>(turn => (turn.clipingStretch, turn.clipPositionAndSizeH, turn.clipPositionAndSizeV) =
            (true, new(0, -lying / 2, w, lying), new(0, -upright / 2, w, upright)));
        return window;
    }

    /// <param name="beside">Carries the bar. A list that moves with its page has it there.</param>
    static void Fit<T>(ListWindow<T> list, Panel window, SceneObject beside, float w, float lying, float upright) where T : Component
    {
        list.Window = window;
        list.Object.With<BoxCollider>(area => (area.Center, area.Size) = (new(0, -upright / 2, BackZ), new(w, upright, 1)));
        var carrier = beside == list.Object ? beside : window.Object;
        list.Range = carrier.Child("List").With<QorRangeSpecification>(range => range.ListType = QorRangeSpecification.LISTTYPE.Y);
        list.Bar = beside.Child("Side").Both(w / 2 + 1, -lying / 2, w / 2 + 1, -upright / 2).ScrollBar(0, 0, lying);
        list.Bar.Background!.Object.With<QorScreenRotationStretch>(turn => (turn.scaleStretch, turn.scaleH, turn.scaleV) =
            (true, new(Bar, lying - 20, 1), new(Bar, upright - 20, 1)));
        list.BarController = list.Bar.Object.With<QorScrollBarController>(follows => (follows.Bar, follows.List) = (list.Bar, list.Range.Transform));
    }

    static void Icons<T>(ListWindow<T> grid, float lying, float upright) where T : Component
    {
        (grid.Lying, grid.Upright) = (Shape(6, lying, 88, 92, 78), Shape(4, upright, 131, 104, 91));

        static GridShape Shape(int columns, float h, float across, float down, float icon) => new()
        {
            Columns = columns, Rows = (int)(h / down) + 3, First = new((1 - columns) / 2f * across, -down / 2 - Above, 0), Pitch = new(across, down),
            Scale = icon / Icon,
        };
    }
}

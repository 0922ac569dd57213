/*
 * Builds the two windows that list what a bell can give, and the row that stands in their lists.
 * Bell and Redraw both go through Build, which makes the mask, the room and the parts they share,
 * and then calls back for what differs: the tabs and, for the ordinary bell, a line of words and a
 * message for an empty list. Sums adds the strip with the totals of four groups. Chances are left
 * empty here, and taps are wired by method name to the list component, which is the object that
 * Build returns.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Screens.Bells;

/// <summary>The line-up of a bell with its chances.</summary>
internal static class LineupWindow
{
    const float MaskZ = -20, BodyZ = -40;

    /// <summary>Rows leave room for the bar.</summary>
    const float Row = Room.Inner - 22, RowHeight = 60;

    /// <summary>For an ordinary bell.</summary>
    public static QorSlotLineupInfo Bell(SceneObject o) => Build<QorSlotLineupInfo>(o, (list, page) =>
    {
        list.Tabs = page.Tabs(list, nameof(list.TapTab), 0, ("All", "すべて"), ("Not yet yours", "未入手"));
        list.Missing = page.Strip("Missing", 36).Text("Words", "", 0, 0, 20, Ink.Soft, Room.Inner - 20, 2);
        // Build has made the rows by the time it calls this, so list.List is there to receive the
        // message.
        list.List.Nothing = page.Desk.Nothing("no_basket", ("You have them all!", "全部そろっています！"), 0, -30, 420);
    });

    /// <summary>For a bell with redraws, which have chances of their own.</summary>
    public static QorSlotRedrawLineupInfoList Redraw(SceneObject o) => Build<QorSlotRedrawLineupInfoList>(o, (list, page) =>
        list.Tabs = page.Tabs(list, nameof(list.TapTab), 0, ("First roll", "最初のくじ"), ("Later rolls", "鳴らし直し")));

    /// <summary>A row; the pool of its kind makes them.</summary>
    public static Template Entry<T>() where T : LineupRow => Author.Template(typeof(T).Name, o =>
    {
        // Positions count from the row's middle: the texts begin 68 from its left edge, past the
        // icon centred at 36, and the chances end 16 before its right edge.
        const float left = 68 - Row / 2, right = Row / 2 - 16;
        var row = o.With<T>();
        o.Sheet("tray", 0, 0, Row, RowHeight, -6);
        o.Touch(Row, RowHeight, row, nameof(row.TapInfoMenu));
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        row.ItemIconRoot = o.Child("Icon").At(36 - Row / 2, 0).Scaled(.54f, .54f);
        row.ItemName = o.Text("Name", "", left, 11, 23, width: 300, pivot: Pivot.Left);
        row.CategoryName = o.Text("Kind", "", left, -14, 17, Ink.Soft, 300, pivot: Pivot.Left);
        row.NormalProbability = o.Text("Chance", "", right, 4, 25, width: 116, pivot: Pivot.Right);
        row.Normal11Probability = o.Text("OfTen", "", right, -19, 15, Ink.Soft, 116, pivot: Pivot.Right);
        // Comes last, because it can only reach children that exist by now.
        o.SetLayerTree((int)Layer.UI2D);
    });

    static T Build<T>(SceneObject o, Action<T, Room> fill) where T : LineupList
    {
        var list = o.With<T>();
        list.ma = o.Mask("Mask", MaskZ, list, nameof(list.GoBack));
        var body = o.Child("Body").At(0, 0, BodyZ);
        var page = Room.Over(body, RoomLook.BellLoft, list, nameof(list.GoBack));
        Sums(list, page);
        list.List = page.Rows("Things", 72, 8, RowHeight + 7);
        // The caller's part runs after the room and the rows are made, since it hangs things into
        // both.
        fill(list, page);
        var notes = page.Desk.Child("Notes")
            .Both(Room.CardWidth / 2 - 50, Room.CardLying / 2 + 19, Room.CardWidth / 2 - 50, Room.CardUpright / 2 + 19);
        list.InfoButton = notes.Button("Notes", Look.Blue, "?", 0, 0, 48, list, nameof(list.TapInfoButton), 48);
        list.ItemPreviewPrafab = PreviewRoom.Template;
        // The tween belongs to the body. The mask hangs beside the body, not in it, so it does not
        // travel along.
        list.dlgTween = body.WaitsBelow();
        return list;
    }

    /// <summary>The chances of each group together.</summary>
    static void Sums(LineupList list, Room page)
    {
        // Four trays and three gaps fill the inner width exactly. Were it 424, w would be 100 and
        // the centres would lie at -162, -54, 54 and 162.
        const float gap = 8, w = (Room.Inner - 3 * gap) / 4;
        var strip = page.Strip("Sums", 36);
        list.ProbabilityList = strip.Child("Groups");
        ScreenText[] groups = [("Companions", "仲間"), ("To grow with", "成長"), ("Recipes", "レシピ"), ("All else", "そのほか")];
        // The labels keep the order of the groups above, so index 0 is the chance of companions. A
        // new order there needs the same order in whatever fills them.
        list.NormalProbability = [.. groups.Select((group, i) =>
        {
            var tray = list.ProbabilityList.Child("Group" + i).At((i - 1.5f) * (w + gap), 0);
            tray.Sheet("tray", 0, 0, w, 54, -6);
            tray.Text("Name", group, 0, 13, 16, Ink.Soft, w - 12);
            return tray.Text("Chance", "", 0, -10, 22, width: w - 12);
        })];
    }
}

/*
 * Builds the lists from which a stage is chosen, and hands them to the map. Add makes one list
 * with tabs and headings, and one or two for the stages of a kind, depending on the type of map.
 * Table builds the card, scrolled rows and tween common to them, then lets the caller fill in the
 * rest. Stage makes the template of a row, and its last argument adds what one kind of row needs
 * beyond the others.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Map;

/// <summary>The timetables of the harbour: one of all places, and one of the stages of a kind.</summary>
internal static class HarbourLists
{
    /// <summary>
    /// Card heights for either orientation. Pitch is 7 more than the height of a row, which is the
    /// gap between two rows.
    /// </summary>
    const float Lying = 500, Upright = 860, Pitch = 81;

    /// <summary>A row leaves room for the bar.</summary>
    const float Row = Room.Inner - 20, RowHeight = 74;

    static readonly RoomLook look = RoomLook.PostHatch;

    public static void Add(SceneObject o, MapBase map, float z)
    {
        map.EventStageList = Table<QorEventStageList>(o, map, "Events", z, list =>
        {
            const float above = 17;
            // The tabs follow the upper edge of the card, 17 above it: at 267 when the screen lies
            // and at 447 when it stands.
            list.Tabs = list.Tween.Object.Child("Tabs").Both(0, Lying / 2 + above, 0, Upright / 2 + above).Tabs(look, Room.CardWidth - 48,
                list, nameof(list.TapTab), 0,
                ("Events", "イベント"), ("Daily", "日がわり"), ("Isles", "島々"), ("Beyond", "島の向こう"));
            list.Heading = Heading;
            // These rows need nothing extra, hence the empty action.
            list.Rows.RowTemplate = Stage<QorEventStageIcon>(nameof(QorEventStageIcon.TapEvenstStageIcon), (_, _) => { });
        });
        map.StageSelectList = OfKind("Stages");
        // Other kinds of map have no second list and go without it.
        if (map is QorStageSelectManager newer)
            newer.StageSelectList2 = OfKind("Groups");

        QorStageSelectList OfKind(string name) => Table<QorStageSelectList>(o, map, name, z, list =>
            list.Rows.RowTemplate = Stage<QorStageSelectListButton>(nameof(QorStageSelectListButton.TapStageButton), (row, button) =>
            {
                button.DungeonPurchaseMask = row.Child("Covered");
                // Depth 9 is above the depths given to the other parts of the row, and the colour
                // lets them show through. It covers the whole row, so the lock is seen over
                // everything in it.
                button.DungeonPurchaseMask.Sheet("tray", 0, 0, Row, RowHeight, 9).Color = new(.42f, .38f, .5f, .55f);
            }));
    }

    /// <summary>
    /// The steps have an order: fill comes last because it uses list.Tween and list.Rows, which are
    /// assigned before it.
    /// </summary>
    static T Table<T>(SceneObject o, MapBase map, string name, float z, Action<T> fill) where T : StageTable =>
        o.Child(name).At(0, 0, z).With<T>(list =>
        {
            const float rim = 10;
            list.sManager = map;
            // Below the way back.
            var card = list.Object.Child("Card").At(0, -24);
            card.Card(look, Room.CardWidth, Lying, Upright);
            // Rim and spare edge are taken off at the top for the position and at both ends for
            // the height. Both use the same sum, so the rows stay centred on the card in either
            // orientation.
            list.Rows = card.Child("Place").Both(0, Lying / 2 - Room.Rim - rim, 0, Upright / 2 - Room.Rim - rim)
                .Rows("Rows", 0, 0, Room.Inner, Lying - 2 * (Room.Rim + rim), Upright - 2 * (Room.Rim + rim), Pitch);
            list.Rows.Nothing = card.Nothing("no_basket", ("No boat leaves from here today.", "今日、ここから出る船はありません。"), 0, 0, 440);
            // The tween moves the card, so tabs hung under its object travel along.
            list.Tween = card.WaitsBelow();
            fill(list);
        });

    /// <summary>
    /// This is a property with a body, so each read calls Author.Template anew; Add reads it once
    /// per call.
    /// </summary>
    static Template Heading => Author.Template(nameof(QorEventStageTitle), o =>
    {
        var heading = o.With<QorEventStageTitle>();
        // No pin beside it: it would look like the mark of a new stage.
        heading.Title = o.Text("Title", "", 8 - Row / 2, 12, 27, width: Row - 26, pivot: Pivot.Left);
        heading.Text = o.Text("Text", "", 8 - Row / 2, -17, 18, Ink.Soft, Row - 26, pivot: Pivot.Left);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>
    /// The template is named after the row's type, which keeps the two kinds apart. The tap is the
    /// name of a method on that type.
    /// </summary>
    static Template Stage<T>(string tap, Action<SceneObject, T> more) where T : StageRow => Author.Template(typeof(T).Name, o =>
    {
        const float left = 104 - Row / 2, shareWidth = 82, time = 112;
        var row = o.With<T>();
        o.Sheet("tray", 0, 0, Row, RowHeight, -6);
        o.Touch(Row, RowHeight, row, tap);
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        // Picture and portrait share one place at the left end, so showing both would put one over
        // the other.
        row.Icon = o.Pic("", 50 - Row / 2, 0, 86, 71, name: "Boat");
        row.Face = o.Child("Face").At(50 - Row / 2, 0).Portrait(62);
        row.StageName = o.Text("Name", "", left, 15, 24, width: 232, pivot: Pivot.Left);
        // Sign and percentage for places 0, 1 and 2 begin at left + 11, + 93 and + 175.
        row.Missions = Share("Missions", 0, sign => sign.Pic("star", 0, 0, 22, 22));
        row.Drops = Share("Drops", 1, sign => sign.Pic("ic_treasurebox01", 0, 0, 24, 24));
        row.Feats = Share("Feats", 2, sign => sign.Thing("feat", 0, 0, 20, 20));
        // Kites are 18 wide and 23 apart, which leaves 5 between them. They follow the three
        // shares on the lower line.
        row.Bonuses = [.. Enumerable.Range(0, 3).Select(i => o.Sewn<Sprite>("kite_other", 118 + i * 23, -17, 18, 30, 3, "Bonus" + i))];
        // Half the width and 6 more are taken off, so the pill ends 6 before the right edge of the
        // row.
        var paper = o.Child("Time").At(Row / 2 - time / 2 - 6, 15);
        paper.Box("pill", 0, 0, time, 30);
        row.LimitTime = paper.Text("Left", "", 0, 1, 18, Ink.White, time - 16);
        (row.New, row.Clear, row.TargetIcon) = (Mark("New"), Mark("Done"), Mark("Wanted"));
        row.New.Box("badge_new", 0, 0, 26, 26, 5);
        row.Clear.Bit("tick", 0, 0, 28, 28, 5);
        row.TargetIcon.Pic("star", 0, 0, 34, 34, 5);
        // Runs before the layer is set, so that added parts get it as well.
        more(o, row);
        o.SetLayerTree((int)Layer.UI2D);

        Label Share(string name, int place, Action<SceneObject> sign)
        {
            var share = o.Child(name).At(left + 11 + place * shareWidth, -16);
            sign(share);
            // The text runs from 15 to 69 after its sign. The next sign is 82 further on and at
            // most 24 wide, so it begins at 70 or later.
            return share.Text("Percent", "", 15, 0, 18, Ink.Soft, shareWidth - 28, pivot: Pivot.Left);
        }

        // The marks share one corner and lie slightly in front of the picture.
        SceneObject Mark(string name) => o.Child(name).At(16 - Row / 2, 22, -1);
    });
}

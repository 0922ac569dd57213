/*
 * Builds the screen where a gift box is chosen and given to a companion. Template lays a page of
 * boxes and a page of companions on the same desk and hangs four windows in front of them. Each
 * helper puts a component on the object it gets, fills the fields and gives the component back,
 * and Template stores it in the scene or in another window. MemberRow is not called here: the list
 * of companions gets no row template, as its rows come from a pool.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Party;
using Vantoria.Game.Screens.Party.PlusOne;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Screens;

/// <summary>The bunk room, where companions open gift boxes.</summary>
internal static class GiftRoom
{
    const int Title = 2022000, NobodyFits = 2022003;

    /// <summary>Windows, and one that opens over them.</summary>
    const float WindowZ = -560, OverZ = -200;

    /// <summary>Rows leave room for the bar.</summary>
    const float Row = Room.Inner - 22, RowHeight = 74, RowPitch = 81;

    /// <summary>
    /// The pages come first and the windows after them. The layer is set last, because it is meant
    /// for the whole tree and parts added later would not get it.
    /// </summary>
    public static Template Template() => Author.Template(nameof(QorMemberPlusOneScene), o =>
    {
        var scene = o.With<QorMemberPlusOneScene>();
        var window = o.Child("Window");
        scene.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.BunkRoom, scene, nameof(scene.TapBack), Title);
        (scene.BackButton, scene.Figure) = (room.Back, room.Figure().WithToys());
        room.Card();

        // Both pages are children of the same desk, each with its own object in the scene, so that
        // they can be switched.
        var boxes = room with { Desk = scene.BoxPage = room.Desk.Child("Boxes") };
        // A pitch of 81 with rows 74 high leaves 7 between them.
        scene.ItemIconListMove = boxes.Rows("List", 8, 8, RowPitch);
        scene.ItemIconListMove.Nothing = boxes.Desk.Nothing("no_basket",
            ("No gift boxes. The bells bring some.", "贈り物の箱がありません。鐘を鳴らすと出てきます。"), 0, 10, 440);
        scene.ItemIconListMove.RowTemplate = Box();
        scene.MemberListMove = Choice(scene, room with { Desk = scene.MemberPage = room.Desk.Child("Members") });

        // Moves the whole front, so all windows below keep this distance from the pages, and
        // Traits adds its own to it.
        var front = room.Front.At(0, 0, WindowZ);
        scene.MemberListPopUp = Targets(front.Child("Targets"));
        scene.MemberPlusConfirmationDialog = Question(front.Child("Question"), scene);
        // The question holds the traits window, as its Traits button leads there, so the question
        // has to be stored in the scene before this line. The window is still a child of front,
        // not of the question.
        scene.MemberPlusConfirmationDialog.Traits = Traits(front.Child("Traits").At(0, 0, OverZ));
        scene.MemberUpGradeConfirmationDialog = Offer(front.Child("Offer"), scene);
        scene.NewGetPrefab = RevealScreen.Template;
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>A companion with level and strength; the pool of its kind makes them.</summary>
    public static SceneObject MemberRow(SceneObject o)
    {
        // Texts start 90 from the row's left edge. The face is 64 wide around 44 and ends at 76,
        // which leaves 14 between them.
        const float left = 90 - Row / 2, right = Row / 2;
        var row = o.With<QorNPCUpgradeEquipMenu>();
        o.Sheet("tray", 0, 0, Row, RowHeight, -6);
        row.npcButtonCollider = o.Touch(Row, RowHeight, row, nameof(row.TapNpcIcon));
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        row.Icon = o.Pic("", 44 - Row / 2, 0, 64, 64, name: "Face");
        row.labelNpcName = o.Text("Name", "", left, 18, 24, width: 196, pivot: Pivot.Left);
        row.labelNpcJobName = o.Text("Trade", "", left, -17, 17, Ink.Soft, 134, 2, Pivot.Left);
        // Ends where the name's width ends. It is 60 wide and the trade 134, so 2 of the 196 stay
        // free between them.
        row.labelLv = o.Text("Level", "", left + 196, -15, 18, Ink.Soft, 60, pivot: Pivot.Right);
        (row.labelPower, row.labelPowerPlus) = Value("Attack", ("Attack", "攻撃"), right - 118);
        (row.labelHeart, row.labelHeartPlus) = Value("Health", "HP", right - 14);
        // Rows are made apart from the screen's template, so they need the layer set on their own
        // tree.
        o.SetLayerTree((int)Layer.UI2D);
        return o;

        (Label, Label) Value(string name, ScreenText caption, float x)
        {
            // Caption, number and gain stand below each other and end at the same x. The two
            // columns end 104 apart and are 90 wide, so 14 stays free between them.
            o.Text(name + "Caption", caption, x, 22, 15, Ink.Soft, 90, pivot: Pivot.Right);
            var value = o.Text(name, "", x, 1, 23, width: 90, pivot: Pivot.Right);
            var gain = o.Text(name + "Gain", "", x, -21, 18, width: 90, pivot: Pivot.Right);
            gain.Color = Kit.Rgb(0x3E9A3A);
            return (value, gain);
        }
    }

    static Template Box() => Author.Template(nameof(GiftBoxRow), o =>
    {
        var row = o.With<GiftBoxRow>();
        o.Sheet("tray", 0, 0, Row, RowHeight, -6);
        // The tap goes to the row itself and not to the scene, so the row has to know which box it
        // shows.
        o.Touch(Row, RowHeight, row, nameof(row.TapRow));
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        row.Icon = o.Child("Icon").At(44 - Row / 2, 0).Scaled(.66f, .66f).With<IconPlace>();
        row.ItemName = o.Text("Name", "", 90 - Row / 2, 14, 24, width: 320, pivot: Pivot.Left);
        row.Words = o.Text("For", "", 90 - Row / 2, -15, 18, Ink.Soft, 320, pivot: Pivot.Left);
        row.Count = o.Text("Count", "", Row / 2 - 14, 0, 27, width: 80, pivot: Pivot.Right);
        o.SetLayerTree((int)Layer.UI2D);
    });

    static MemberChoice Choice(QorMemberPlusOneScene scene, Room page)
    {
        // The component sits on the page's own object, the one that the scene keeps as MemberPage.
        var choice = page.Desk.With<MemberChoice>();
        choice.MemberPlusOne = scene;
        const float left = -Room.Inner / 2;
        var head = page.Strip("Box", 44);
        head.Sheet("tray", 0, 0, Room.Inner, 76, -6);
        choice.Icon = head.Child("Icon").At(left + 42, 0).Scaled(.68f, .68f).With<IconPlace>();
        choice.ItemName = head.Text("Name", "", left + 88, 0, 25, width: 250, pivot: Pivot.Left);
        choice.Count = head.Text("Count", "", -left - 128, 0, 25, Ink.Soft, 60, pivot: Pivot.Right);
        // 112 wide around -left - 62, so it begins at -left - 118, 10 after the end of the count.
        head.ThumbButton("Who", Look.Blue, ("For whom?", "だれに？"), -left - 62, 0, 112, scene, nameof(scene.TapMemberListButton), 50);
        // Starts 8 below the tray, which is 76 high around 44 and ends at 82.
        choice.List = page.Rows("List", 90, 8, RowPitch);
        // Empty at first; it stands in the area of the list, for words in place of rows.
        choice.ListTextLabel = page.Desk.Text("Nobody", "", 0, -30, 24, Ink.Soft, 440, 2);
        return choice;
    }

    /// <summary>Lists all companions who can open a box.</summary>
    static QorMemberListPopUp Targets(SceneObject o)
    {
        var targets = o.With<QorMemberListPopUp>();
        targets.Card(o, ("For whom?", "だれに？"), nameof(targets.TapCancelButton), card =>
        {
            targets.TitleLabel = card.Text("Words", "", 1, 22);
            const float faces = 276;
            // A card's strip takes its height, not a distance as the room's do, and its origin is
            // the middle. The list therefore starts at faces / 2, the strip's upper edge.
            targets.List = card.Strip("Faces", faces).Icons("List", 0, faces / 2, card.Inner, faces, columns: 5);
            card.Buttons(targets, ("Close", Look.Quiet, ("Close", "閉じる"), nameof(targets.TapCancelButton)));
        });
        return targets;
    }

    static QorMemberPlusConfirmationDialog Question(SceneObject o, QorMemberPlusOneScene scene)
    {
        var question = o.With<QorMemberPlusConfirmationDialog>();
        question.MemberPlusOne = scene;
        // The title is empty because the heading's label is taken over for the companion's name.
        // Traits and Offer use their headings in the same way.
        question.Card(o, "", nameof(question.TapCancelButton), card =>
        {
            question.CharaName = card.Heading;
            question.JobName = card.Text("Trade", "", 1, 20, Ink.Soft);
            question.Plus = Change("Plus", ("Plus", "プラス"));
            question.Atk = Change("Attack", ("Attack", "攻撃"));
            question.HP = Change("Health", "HP");
            card.Buttons(question, ("No", Look.Quiet, ("Not now", "やめる"), nameof(question.TapCancelButton)),
                ("Traits", Look.Blue, ("Traits", "特徴"), nameof(question.TapDetailButton)),
                ("Yes", Look.Go, ("Open it!", "開ける！"), nameof(question.TapPlusButton)));

            // Each change gets a strip of its own, 36 high, so the order of the calls above is the
            // order on the card.
            Vantoria.Game.Ui.Rooms.ValueChange Change(string name, ScreenText caption) =>
                card.Strip(name, 36).Change(name, caption, 0, 0, card.Inner, 0);
        });
        return question;
    }

    static QorPlusOneCharacteristicPopup Traits(SceneObject o)
    {
        var traits = o.With<QorPlusOneCharacteristicPopup>();
        // Sits on the same object as the popup, which reads the traits through it.
        traits.Info = o.With<QorCharacteristicInfo>();
        traits.Card(o, "", nameof(traits.TapCancelButton), card =>
        {
            // Three rows of 82 make 246, so three traits fit without scrolling.
            const float rows = 246, pitch = 82;
            traits.Title = card.Heading;
            var strip = card.Strip("Rows", rows);
            traits.List = strip.Rows("Traits", 0, rows / 2, card.Inner, rows, rows, pitch);
            traits.List.Nothing = strip.Text("None", 2025015, 0, 0, 24, Ink.Soft, card.Inner).Object;
            // A template of its own inside the card's builder: row is the root of one line and
            // does not hang on the card.
            traits.List.RowTemplate = Author.Template(nameof(QorCharacteristicPopupListItem), row =>
            {
                var trait = row.With<QorCharacteristicPopupListItem>();
                var width = card.Inner - 20;
                row.Sheet("tray", 0, 0, width, pitch - 6, -6);
                trait.windowBgNew = row.Box("badge_new", width / 2 - 22, 22, 24, 24, 4, "New");
                // Ends 46 before the row's right edge. The badge is 24 wide around 22 from that
                // edge and begins at 34, so a long name stays 12 clear of it.
                trait.TraitName = row.Text("Name", "", 14 - width / 2, 21, 22, width: width - 60, pivot: Pivot.Left);
                trait.txtCtrlBonusName = row.Text("Words", "", 14 - width / 2, -13, 18, Ink.Soft, width - 28, 2, Pivot.Left);
                row.SetLayerTree((int)Layer.UI2D);
            });
            // The window only shows something, so OK calls the same method as closing it.
            card.Buttons(traits, ("OK", Look.Go, "OK", nameof(traits.TapCancelButton)));
        });
        return traits;
    }

    static QorMemberUpGradeConfirmationDialog Offer(SceneObject o, QorMemberPlusOneScene scene)
    {
        var offer = o.With<QorMemberUpGradeConfirmationDialog>();
        offer.MemberPlusOne = scene;
        offer.Card(o, "", nameof(offer.TapCancelButton), card =>
        {
            offer.Title = card.Heading;
            card.Message("Words", ("Raise its level with coins, too?", "コインでレベルも上げますか？"), 2);
            // Both answers go to the offer itself, which reaches the scene through MemberPlusOne.
            card.Buttons(offer, ("No", Look.Quiet, ("Not now", "やめる"), nameof(offer.TapCancelButton)),
                ("Yes", Look.Go, ("To training", "育てに行く"), nameof(offer.TapOKButton)));
        });
        return offer;
    }
}

/*
 * Builds the friends' screen in code as a template, and the row that its list is filled with.
 * Friends lays out the room first through Open, then puts three pages side by side under the same
 * desk: the list, one friend and the gifts. The windows for a letter and a parcel hang in front of
 * the room instead. The parts hold references to one another, so taps reach their handlers by
 * method name and a page can call back to its screen. Nothing is filled in here: empty texts wait
 * for the screen's own code.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Friends.Gifts;
using Vantoria.Game.Ui.Rooms;

namespace Vantoria.Content.Screens;

/// <summary>The post hatch: friends on a string, letters in pigeon-holes, and beads for friend codes.</summary>
internal static partial class PostHatch
{
    const string Host = "Quill";

    /// <summary>In front of the room; the answer to a letter in front of that.</summary>
    const float WindowZ = -560, AnswerZ = -640;

    /// <summary>
    /// Pitch is the row's height and a gap: 74 + 7 = 81. The list must step by RowPitch, while the
    /// row itself draws and hears touches over RowHeight only.
    /// </summary>
    const float RowWidth = Room.Inner - 22, RowHeight = 74, RowPitch = RowHeight + 7;

    /// <summary>
    /// Positions count from the middle of the room, so this is the x of the left edge and -Left
    /// that of the right one.
    /// </summary>
    const float Left = -Room.Inner / 2;

    public static Template Friends() => Author.Template(nameof(QorFriendList), o =>
    {
        // The screen must exist before the parts, since they take it as the listener for their
        // taps.
        var screen = o.With<QorFriendList>();
        var room = Open(o, screen, 2014000);
        // The help button goes under the parent of the back button, so the two share one holder
        // and Open must have made the back button by now.
        screen.HelpButton = room.Help(room.Back.Transform.Parent!.Object, 30);
        screen.Figure = room.Figure(Host);
        room.Card();

        // One new child serves twice: the screen keeps it as ListPage, and the copied room has it
        // as its desk. What is built through `list` therefore hangs below ListPage, while `room`
        // keeps the whole desk for the other pages.
        var list = room with { Desk = screen.ListPage = room.Desk.Child("List") };
        var head = list.Head(27);
        head.Text("Caption", ("Friends", "フレンド"), Left + 8, 0, 20, Ink.Soft, 100, pivot: Pivot.Left);
        screen.labelFriendCount = head.Text("Count", "", Left + 112, 0, 25, width: 120, pivot: Pivot.Left);
        // The middle lies 112 from the right edge: half the width of 216, and 4 to spare. The
        // caption is empty here and is reached through SortButtonLabel.
        screen.SortButton = head.ThumbButton("Sort", Look.Blue, "", -Left - 112, 0, 216, screen, nameof(screen.TapSortButton));
        // Looks up the label that the button brought with it, so this has to follow the button's
        // making.
        screen.SortButtonLabel = screen.SortButton.GetBelow<Label>()!;
        screen.Rows = list.Rows("Friends", 54, 92, RowPitch, lower: Room.Thumb);
        // The two numbers are the strip's depth on a lying and on an upright screen. A strip with
        // one number has the same depth on both.
        screen.Rows.Nothing = list.Strip("Empty", 200, 250)
            .Nothing("no_hook",
                ("No friends yet. Whoever helps you in a battle could become one.", "まだだれもいません。戦いを助けてくれた人と、フレンドになれます。"), 0, 0, 440);
        list.Footer().Button("Find", Look.Go, ("Find friends", "フレンドを探す"), 0, 0, 270, screen, nameof(screen.AddFriend), 64);

        // A copy of the room with a desk of its own, as for the list: the page builders can say
        // page.Desk without knowing of the other pages.
        screen.FriendStatus = Friend(room with { Desk = room.Desk.Child("Friend") }, screen);
        screen.GiftSelect = Gifts(room with { Desk = room.Desk.Child("Gifts") }, screen);
        screen.PopUpSendMessage = Sheet(room.Front.Child("Letter").At(0, 0, WindowZ), screen);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>A friend of the list; the pool of its kind makes them.</summary>
    public static QorFriendMenu FriendRow(SceneObject o)
    {
        // Measured from the row's left edge, the face covers 9 to 67 and the words start at 80.
        // They end at x = 12, which is 8 before the panels at `side`; the panels run to 12 short
        // of the right edge. Changing `side` shifts that border for both halves.
        const float face = 58, words = face + 22 - RowWidth / 2, side = 20, width = RowWidth / 2 - side - 12;
        var row = o.With<QorFriendMenu>();
        o.Touch(RowWidth, RowHeight, row, nameof(row.TapBase));
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        o.Sheet("tray", 0, 0, RowWidth, RowHeight, -6);
        row.Icon = o.Child("Face").At(38 - RowWidth / 2, 0).Portrait(face);
        row.PlayerName = o.Text("Name", "", words, 12, 23, width: side - words - 8, pivot: Pivot.Left);
        row.LastLoginTime = o.Text("Seen", "", words, -16, 17, Ink.Soft, side - words - 8, pivot: Pivot.Left);

        // The three panels stand at the same spot, so they overlap unless the others are hidden.
        // Their order is fixed: the code below picks them by index, 0 for strength, 1 for things
        // and 2 for the way.
        SceneObject[] panels = [.. ((string[])["Strength", "Things", "Way"]).Select(name => o.Child(name).At(side, 0))];
        row.ParamPanel = panels;
        (row.Atk, row.Hp) = (Line(0, ("Attack", "攻撃"), 14), Line(0, "HP", -14));
        // Some dresses have two effects, which need more room.
        (row.AvatarParamLabel, row.SupporterLabel) = (Line(1, ("Dress", "衣装"), 14, 2), Line(1, ("Pet", "ペット"), -20));
        panels[2].Text("Caption", ("Was at", "最後の場所"), width, 22, 15, Ink.Soft, width, pivot: Pivot.Right);
        row.LastStageName = panels[2].Text("Stage", "", width, 2, 19, width: width, pivot: Pivot.Right);
        row.Honor = panels[2].Text("Title", "", width, -21, 16, Ink.Soft, width, pivot: Pivot.Right);
        o.SetLayerTree((int)Layer.UI2D);
        return row;

        Label Line(int panel, ScreenText caption, float y, int lines = 1)
        {
            // The height is part of the name, as in "Caption14" and "Caption-14", so two lines of
            // one panel need different heights to keep their names apart.
            panels[panel].Text("Caption" + y, caption, 0, y, 16, Ink.Soft, 56, pivot: Pivot.Left);
            // Set from the right edge of the panel. The caption has 56 and the value the width
            // less 62, which leaves 6 between them; a value of two lines is written smaller, 16
            // instead of 18.
            return panels[panel].Text("Value" + y, "", width, y, lines == 1 ? 18 : 16, width: width - 62, lines: lines, pivot: Pivot.Right);
        }
    }

    static Room Open(SceneObject o, PostRoom screen, ScreenText title)
    {
        // The window base sits on a child and not on the template's root, which carries the
        // screen.
        var window = o.Child("Window");
        screen.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.PostHatch, screen, nameof(screen.TapBack), title);
        (screen.BackButton, screen.FriendStatusPrefab) = (room.Back, MirrorOfOthers.Template);
        return room;
    }

    /// <summary>All that is known of a player, on a tray so high.</summary>
    const float PersonHeight = 250;

    /// <summary>
    /// `look` is the name of a method on `screen`, called by the button "More". Name and title are
    /// kept to w - 256 so that they end 4 before that button; the line below passes under it and
    /// may use the whole width.
    /// </summary>
    static QorFriendMenu Person(SceneObject o, float w, Component screen, string look)
    {
        const float face = 92, pitch = 30;
        var (left, top) = (-w / 2, PersonHeight / 2);
        o.Sheet("tray", 0, 0, w, PersonHeight, -6);
        var person = o.With<QorFriendMenu>();
        person.Icon = o.Child("Face").At(left + 60, top - 58).Portrait(face);
        person.PlayerName = o.Text("Name", "", left + 120, top - 30, 28, width: w - 256, pivot: Pivot.Left);
        person.Honor = o.Text("Title", "", left + 120, top - 58, 19, Ink.Soft, w - 256, pivot: Pivot.Left);
        person.LastLoginTime = o.Text("Seen", "", left + 120, top - 86, 19, Ink.Soft, 150, pivot: Pivot.Left);
        person.LastStageName = o.Text("Stage", "", w / 2 - 16, top - 86, 19, Ink.Soft, w - 296, pivot: Pivot.Right);
        o.Button("Look", Look.Blue, ("More", "くわしく"), w / 2 - 72, top - 40, 120, screen, look, 50);

        // Two numbers share a line.
        person.Atk = Value("Attack", ("Attack", "攻撃"), 0, left + 16, w / 2 - 34);
        person.Hp = Value("Hp", "HP", 0, 18, w / 2 - 34);
        person.AvatarParamLabel = Value("Dress", ("Dress", "衣装"), 1, left + 16, w - 32);
        person.PrincessSkillName = Value("Skill", ("Oriane's skill", "鐘守の技"), 2, left + 16, w - 32, 140);
        person.SupporterLabel = Value("Pet", ("Pet", "ペット"), 3, left + 16, w - 32);
        return person;

        Label Value(string name, ScreenText caption, int line, float x, float width, float room = 96)
        {
            var y = top - 128 - line * pitch;
            o.Text(name + "Caption", caption, x, y, 19, Ink.Soft, room, pivot: Pivot.Left);
            // The value hangs from its right end at x + width. For health that is 18 + w / 2 - 34
            // = w / 2 - 16, the same end as for the full lines. Caption and value share the width
            // with 8 between, so a larger `room` takes from the value.
            return o.Text(name, "", x + width, y, 22, width: width - room - 8, pivot: Pivot.Right);
        }
    }

    static QorFriendStatus Friend(Room page, QorFriendList screen)
    {
        var friend = page.Desk.With<QorFriendStatus>();
        (friend.FriendList, friend.Slide) = (screen, page.Desk.SlideIn(60, 0, .2f));
        // The tray reaches 125 up and down from its strip: from 11 to 261 lying and from 35 to 285
        // upright. The buttons below are 64 high and begin at 280 and 338, so PersonHeight can't
        // grow much without moving them.
        friend.Menu = Person(page.Strip("Person", 136, 160), Room.Inner, friend, nameof(friend.TapStatusButton));
        var ways = page.Strip("Ways", 312, 370);
        ways.Button("Gift", Look.Ok, ("Give something", "贈り物をする"), -Room.Inner / 4 + 2, 0, 240, friend, nameof(friend.TapPresentButton), 64);
        ways.Button("Part", Look.Quiet, ("Remove friend", "フレンドをやめる"), Room.Inner / 4 - 2, 0, 240, friend, nameof(friend.TapDeletButton), 64);
        page.Footer().Button("Write", Look.Go, ("Write a letter", "手紙を書く"), 0, 0, 270, friend, nameof(friend.TapMessageButton), 64);
        return friend;
    }

    static QorGiftSelect Gifts(Room page, QorFriendList screen)
    {
        var gifts = page.Desk.With<QorGiftSelect>();
        (gifts.FriendList, gifts.Slide) = (screen, page.Desk.SlideIn(60, 0, .2f));
        gifts.Text = page.Strip("Heading", 26).Text("Text", "", 0, 0, 25, width: Room.Inner - 20);
        var head = page.Head(70);
        gifts.Pages = page.Pages("Pages", 98, 36, lower: Room.Thumb);
        // Counted up from the bottom of the card: its height less both rims and 18, for either way
        // the screen is held. The text's object is kept, so the whole note can be switched.
        gifts.Keeps = page.Strip("Keeps", Room.CardLying - 2 * Room.Rim - 18, Room.CardUpright - 2 * Room.Rim - 18)
            .Text("Text", ("The last one of a thing stays with you.", "最後の一つは手元に残ります。"), 0, 0, 19, Ink.Soft, Room.Inner - 20).Object;
        gifts.Pages.EndsMeet = true;
        // Both arrows call the same method, and on the strip of pages instead of on `gifts`. An
        // arrow covers 156 to 204 from the middle, while the page's name of width 290 ends at 145.
        gifts.Pages.ArrowL = head.ThumbButton("ArrowL", Look.Blue, "◀", -180, 0, 48, gifts.Pages, nameof(PageStrip.TapArrow), wider: 12);
        gifts.PageName = head.Text("Page", "", 0, 0, 22, width: 290);
        gifts.Pages.ArrowR = head.ThumbButton("ArrowR", Look.Blue, "▶", 180, 0, 48, gifts.Pages, nameof(PageStrip.TapArrow), wider: 12);
        gifts.Nothing = page.Desk.Child("Empty")
            .Nothing("no_basket", ("Nothing to give away. The last one of a thing stays with you.", "贈れる物がありません。最後の一つは手元に残ります。"), 0, -10, 420);
        gifts.Parcel = Parcel(page.Front.Child("Parcel").At(0, 0, WindowZ), gifts);
        return gifts;
    }

    static GiftParcel Parcel(SceneObject o, QorGiftSelect gifts)
    {
        var parcel = o.With<GiftParcel>();
        parcel.Gifts = gifts;
        // Strips of a card are given a height, not a depth as in the room, so the order of the
        // calls is the order from top to bottom.
        parcel.Card(o, 2014015, nameof(parcel.TapBackButton), card =>
        {
            parcel.CheckText = card.Text("Question", "", 1, 26);
            var table = card.Strip("Thing", 176);
            table.Bit("note", 0, 0, 150, 136, -4, "Paper");
            // Icon, wrapping and bird are children of this one object and so fly off together; the
            // paper belongs to the table and stays behind.
            var place = table.Child("Lifted").At(0, 0, -4);
            parcel.GiftIcon = place.Child("Icon").With<IconPlace>();
            var wrap = place.Child("Wrapping").At(0, 0, -2);
            wrap.Bit("parcel", 0, 4, 124, 130, 30, "Parcel");
            // Starts wide and nearly flat, at 1.6 by .05, and ends at its true size.
            parcel.Wrapping = wrap.Grows(new(1.6f, .05f, 1), Vector3.One, .35f, TweenMethod.EaseOut);
            var bird = place.Child("Bird").At(0, 104, -3);
            bird.Bit("post_bird", 0, 0, 150, 110, 34, "Bird");
            parcel.Bird = bird.SlideIn(-420, 260, .3f);
            bird.Off();
            // Starts from where the place already stands, so At has to come first. The end repeats
            // the depth of -4 given there; change both or the parcel drifts in depth on its way.
            parcel.Parcel = place.Slides(place.Transform.LocalPosition, new(420, 460, -4), .7f, TweenMethod.EaseIn);
            parcel.ThingName = card.Text("Name", "", 1, 22, Ink.Soft);
            card.Buttons(parcel, ("No", Look.Quiet, ("Not now", "やめる"), nameof(parcel.TapBackButton)),
                ("Yes", Look.Go, ("Send it", "贈る"), nameof(parcel.GiftOKButtonTap)));
        });
        return parcel;
    }

    /// <summary>
    /// Needs no more than a RoomScreen, so the letter isn't tied to the list of friends.
    /// </summary>
    static QorPopupSendMessage Sheet(SceneObject o, RoomScreen screen)
    {
        const float height = 216;
        // Used for the label and for the field's limit alike, so that the field doesn't take more
        // lines than the label shows. The limit of 320 characters holds besides.
        const int lines = 7;
        var sheet = o.With<QorPopupSendMessage>();
        sheet.Screen = screen;
        sheet.Card(o, ("A letter", "手紙"), nameof(sheet.TapBackButton), card =>
        {
            var to = card.Strip("To", 30);
            to.Text("Caption", ("To", "あて先"), -card.Inner / 2, 0, 20, Ink.Soft, 70, pivot: Pivot.Left);
            sheet.FriendName = to.Text("Name", "", 74 - card.Inner / 2, 0, 25, width: 250, pivot: Pivot.Left);
            sheet.Length = to.Text("Length", "", card.Inner / 2, 0, 18, width: 110, pivot: Pivot.Right);
            sheet.Message = card.Strip("Sheet", height).Child("Message").With<TextInput>(field =>
            {
                field.Object.Box("well", 0, 0, card.Inner, height);
                field.Label = field.Object.Text("Text", "", 18 - card.Inner / 2, height / 2 - 14, 22, width: card.Inner - 36,
                    lines: lines, pivot: Pivot.TopLeft);
                (field.MultiLine, field.MaxLines, field.MaxChars) = (true, lines, 320);
                // As large as the well, so a tap on the empty part of the paper counts for the
                // field too.
                field.Object.With<BoxCollider>(area => area.Size = new(card.Inner, height, 1));
            }).Refuses(28 - height / 2);
            card.Buttons(sheet, ("Cancel", Look.Quiet, ("Not now", "やめる"), nameof(sheet.TapBackButton)),
                ("Send", Look.Go, ("Send", "送る"), nameof(sheet.TapOkButton)));
        });
        return sheet;
    }
}

/*
 * Builds the screen where a friend is sought by code: the player's own code on top, a row of nine
 * beads, the keys below it and the search button in the footer. Beads makes the QorIDSearch that
 * the keys, the typed field and the search button all report to, so it has to run before the
 * footer is built. Found makes the card for the person found, and both it and Beads get a
 * reference back to the screen.
 */
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens;

// New friends are found by nine digits on beads.
internal static partial class PostHatch
{
    /// <summary>
    /// Sizes the arrays, the well and the typed field. The bead places below also count on nine, in
    /// three groups of three, so changing this number alone would put the row off centre.
    /// </summary>
    const int Digits = 9;

    public static Template Finding() => Author.Template(nameof(QorAddFriend), o =>
    {
        var screen = o.With<QorAddFriend>();
        var room = Open(o, screen, 2014007);
        room.Figure(Host);
        // The help goes beside the back button, on its parent; without a parent this line would
        // throw.
        room.Help(room.Back.Transform.Parent!.Object, 31);
        room.Card();
        screen.Me = Me(room.Strip("Me", 62, 70));
        screen.IDSearch = Beads(room, screen);
        var networks = room.Strip("Networks", 332, 440);
        screen.Networks = NetworkWindows.Buttons(networks, 0, Look.Blue, 240, screen, nameof(screen.TapTwitterButton),
            nameof(screen.TapFacebookButton));
        screen.IDSearch.SearchID.EnterButton = room.Footer().Button("Search", Look.Go, ("Search", "探す"), 0, 0, 270, screen.IDSearch,
            nameof(screen.IDSearch.TapSearchButton), 64);
        // Rests is called on the finished button, so EnterButton must be set first.
        screen.IDSearch.SearchButton = screen.IDSearch.SearchID.EnterButton.Rests();
        screen.PopupAddFriend = Found(room.Front.Child("Found").At(0, 0, WindowZ), screen);
        screen.Links = NetworkWindows.Fill(room.Front.Child("Networks").At(0, 0, WindowZ), o);
        // Stays last, so that the whole tree, windows included, is there to get the layer.
        o.SetLayerTree((int)Layer.UI2D);
    });

    static QorMyStatus Me(SceneObject o)
    {
        const float h = 108;
        o.Sheet("tray", 0, 0, Room.Inner, h, -6);
        var me = o.With<QorMyStatus>();
        me.Icon = o.Child("Face").At(Left + 54, 0).Portrait(80);
        me.PlayerName = o.Text("Name", "", Left + 106, 26, 25, width: 160, pivot: Pivot.Left);
        me.Honor = o.Text("Title", "", Left + 106, 0, 17, Ink.Soft, 160, pivot: Pivot.Left);
        o.Text("Caption", ("Your own code", "あなたのコード"), -Left - 130, 34, 18, Ink.Soft, 230);
        me.YourID = o.Text("Code", "", -Left - 130, 9, 27, width: 230);
        o.Button("Copy", Look.Blue, ("Copy", "コピー"), -Left - 130, -27, 130, me, nameof(me.TapFriendCodeCopy), 40).SaysCopied();
        return me;
    }

    static QorIDSearch Beads(Room room, QorAddFriend screen)
    {
        const float bead = 44, pitch = 50, group = 14, key = 48, uprightKey = 82;
        const int inRow = 6;
        var row = room.Strip("Code", 188, 206);
        var search = row.With<QorIDSearch>();
        search.AddFriend = screen;
        row.Text("Caption", ("A friend's code", "フレンドのコード"), 0, 40, 20, Ink.Soft, Room.Inner);
        // Nine beads at 50, two gaps of 14 and 24 to spare make 502. The beads themselves reach
        // from -236 to 236, which leaves 15 at each end.
        row.Box("well", 0, 0, Digits * pitch + 2 * group + 24, 58, -4);
        row.Art<TiledSprite>("rope", 0, 0, 12, Room.Inner - 20, -2).Object.Turned(0, 0, 90);
        search.Beads = new Label[Digits];
        search.Threads = new SceneObject[Digits];
        for (var i = 0; i < Digits; i++)
        {
            // The whole-number division i / 3 gives the group, and each group is pushed 14 from
            // the next. Beads 0, 4 and 8 come to -214, 0 and 214; neighbours are 50 apart, or 64
            // across a gap.
            var x = (i - 4) * pitch + (i / 3 - 1) * group;
            // Missing and Digit share the same x and index, one for an open place and one for a
            // filled one.
            search.Threads[i] = row.Child("Missing" + i).At(x, 0);
            search.Threads[i].Bit("dot", 0, 0, 22, 22, 1);
            var place = row.Child("Digit" + i).At(x, 0);
            place.Bit("bead", 0, 0, bead, bead, 2).Color = Kit.Rgb(0x62B4DC);
            search.Beads[i] = place.Text("Number", "", 0, 1, 27, Ink.White);
        }
        // The field covers the whole row, so a tap on any bead reaches it for typing. It takes
        // numbers only, and no more than there are beads.
        search.SearchID = row.Child("Typed").At(0, 0, -2).With<TextInput>(field =>
        {
            (field.Numbers, field.MaxChars) = (true, Digits);
            field.Object.With<BoxCollider>(area => area.Size = new(Room.Inner, 56, 1));
        });

        var keys = room.Strip("Keys", 266, 286);
        // The index in Digits is the digit itself, so keep the keys in the order 0 to 9.
        search.Digits = [.. Enumerable.Range(0, 10).Select(digit => Key($"{digit}", $"{digit}", digit, 0xF2B85A, nameof(search.TapBead)))];
        search.Erase = Key("Erase", "←", 10, 0xB4A8B8, nameof(search.TapErase));
        return search;

        // Lying, the eleven keys stand in one row from -240 to 240. Upright, six go in a row and
        // are enlarged by 82 / 48: place 7 comes to x = -123 and, as -7 / 6 is cut to -1, to y =
        // -82. Both numbers there must stay whole for the rows to come out level.
        Button Key(string name, ScreenText text, int place, int color, string call)
        {
            // An upright card has room for two rows of large beads.
            var one = keys.Child(name)
                .Both((place - 5) * key, 0, (place % inRow - (inRow - 1) / 2f) * uprightKey, -place / inRow * uprightKey, uprightKey / key);
            one.Touch(key, key + 8, search, call);
            one.With<ButtonScale>();
            one.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            one.Bit("bead", 0, 0, bead, bead, 1).Color = Kit.Rgb(color);
            one.Text("Text", text, 0, 1, 25, Ink.White);
            return one.With<Button>();
        }
    }

    static QorPopupAddFriend Found(SceneObject o, QorAddFriend screen)
    {
        var found = o.With<QorPopupAddFriend>();
        found.AddFriend = screen;
        found.Card(o, "", nameof(found.TapBackButton), card =>
        {
            found.TitleLabel = card.Heading;
            found.FrienMenu = Person(card.Strip("Person", PersonHeight), card.Inner, found, nameof(found.TapFriendStatus));
            // The buttons come back in the order given, so index 1 is Ask; a button put before it
            // would shift this.
            found.AskButton = card.Buttons(found, ("Cancel", Look.Quiet, ("Not now", "やめる"), nameof(found.TapBackButton)),
                ("Ask", Look.Go, ("Ask", "申請する"), nameof(found.TapOkButton)))[1];
        });
        return found;
    }
}

/*
 * Builds the screen with the player's own card, and the card itself for use elsewhere. Template
 * opens the room, prepares the network links and then calls Fill, which ProfilePage calls too with
 * a desk of its own. Fill makes the card's parts from top to bottom through Who, Worn and Codes,
 * and gives the card the templates of its windows. The caller has to make the links beforehand and
 * name the owner to be told of changes.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Equipment.Lists;
using Vantoria.Game.Screens.Friends.Profile;

namespace Vantoria.Content.Screens;

/// <summary>The player's own card in the post hatch, from where friends are given its code.</summary>
internal static class ProfileRoom
{
    const float Left = -Room.Inner / 2, WindowZ = -560;

    public static Template Template() => Author.Template(nameof(QorProfileScene), o =>
    {
        var screen = o.With<QorProfileScene>();
        var window = o.Child("Window");
        screen.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.PostHatch, screen, nameof(screen.TapBack), ("My card", "自分のカード"));
        screen.Figure = room.Figure().WithToys();
        room.Card();

        // Moves the front itself and not a child, so the links and the card's windows, both built
        // below it, come forward together.
        var windows = room.Front.At(0, 0, WindowZ);
        screen.Links = NetworkWindows.Fill(windows.Child("Links"), o);
        // `o` is the owner here, the object with the screen on it; the links from the line above
        // must exist by now.
        screen.MyStatus = Fill(room.Desk, windows, o, screen.Links);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>What stands on the card, wherever the player sees it.</summary>
    /// <param name="owner">Hears of a new name or title.</param>
    public static QorProfileMyStatus Fill(SceneObject desk, SceneObject windows, SceneObject owner, ProfileLinks links) =>
        desk.Child("Card").With<QorProfileMyStatus>(card =>
        {
            (card.endCallObject, card.WindowParent, card.Links, card.NetworkRoom) = (owner, windows.Child("Windows"), links, 0);
            (card.NameChangeTemplate, card.HornorTemplate) = (ProfilePage.NameWindow(), ProfilePage.TitleWindow());
            // Makes a page from the card's own object. That lets the parts below use strips
            // without knowing whether a whole room stands around them.
            var page = Room.Page(card.Object);
            Who(page, card);
            card.Worn = Worn(page);
            Codes(page, card);
        });

    static void Who(Room page, QorProfileMyStatus card)
    {
        // The face covers 11 to 89 from the left edge, so words from 104 on stay clear of it.
        const float words = Left + 104, width = 210;
        var head = page.Strip("Who", 50);
        head.Sheet("tray", 0, 0, Room.Inner, 88, -6);
        card.Icon = head.Child("Face").At(Left + 50, 0).Portrait(78);
        card.PlayerName = head.Text("Name", "", words, 18, 28, width: width, pivot: Pivot.Left);
        card.Honor = head.Text("Title", "", words, -16, 20, Ink.Soft, width, pivot: Pivot.Left);
        (card.Level, card.Atk, card.HP) = (Value("Level", ("Level", "レベル"), 26), Value("Attack", ("Attack", "攻撃"), 0), Value("Health", "HP", -26));
        var ways = page.Strip("Ways", 128, 138);
        // Two buttons of 256 at 134 to either side leave 12 between them.
        ways.Button("ChangeName", Look.Blue, 2095181, -134, 0, 256, card, nameof(card.TapNameChangeButton), 52);
        ways.Button("Titles", Look.Blue, 2014022, 134, 0, 256, card, nameof(card.TapHornorButton), 52);

        Label Value(string name, ScreenText caption, float y)
        {
            head.Text(name + "Caption", caption, 66, y, 19, Ink.Soft, 80, pivot: Pivot.Left);
            // Hangs from its right end, 16 in from the edge, so numbers of different length stay
            // in line.
            return head.Text(name, "", -Left - 16, y, 23, width: 100, pivot: Pivot.Right);
        }
    }

    static WornInTurn Worn(Room page)
    {
        // One WornThing serves for what is worn. The turn is put on the same object and holds it
        // together with the five dots.
        var thing = page.Worn<WornThing>("Worn", 206, 236, 2);
        return thing.Object.With<WornInTurn>(turn =>
            (turn.Thing, turn.Dots) = (thing, thing.Object.Dots(-Left - 62, 28, 5, 0)));
    }

    static void Codes(Room page, QorProfileMyStatus card)
    {
        const int friendCode = 2000000207, passCode = 2000000208, show = 2000000214, copy = 2000000215, keep = 2095182;
        const float words = Left + 18, button = -Left - 82;
        // Trays are 64 high. The next one lies 72 further down when lying and 88 when upright, so
        // 8 or 24 stay free between them.
        var friends = Tray("FriendCode", 286, 336, friendCode);
        card.labelFriendCode = friends.Text("Code", "", words, -12, 27, width: 260, pivot: Pivot.Left);
        friends.Button("Copy", Look.Blue, copy, button, 0, 144, card, nameof(card.TapFriendCodeCopy), 48).SaysCopied();

        var pass = Tray("PassCode", 358, 424, passCode);
        // The code has a holder of its own inside the tray, so it can be switched without touching
        // the caption or the button.
        card.textFriendPassCode = pass.Child("Shown");
        card.labelFriendPassCode = card.textFriendPassCode.Text("Code", "", words, -12, 27, width: 320, pivot: Pivot.Left);
        card.buttonFriendPassCode = pass.Button("Show", Look.Blue, show, button, 0, 144, card, nameof(card.TapTakeoverView), 48);

        var foot = page.Strip("Foot", 422, 506);
        // Advice and network buttons share the strip as two children. Shown at once they would
        // overlap, so they are kept under separate holders.
        card.WithoutNetworks = foot.Child("Keep");
        card.Advice = card.WithoutNetworks.Text("Words", keep, 0, 0, 18, Ink.Soft, Room.Inner - 16, 2);
        card.Networks = NetworkWindows.Buttons(foot.Child("Networks"), 0, Look.Blue, 258, card, nameof(card.TapTwitterButton),
            nameof(card.TapFacebookButton));

        SceneObject Tray(string name, float lying, float upright, int caption)
        {
            // Leaves the lower half free: the caption stands at 16, and the codes are written at
            // -12 with the same left edge.
            var tray = page.Strip(name, lying, upright);
            tray.Sheet("tray", 0, 0, Room.Inner, 64, -6);
            tray.Text("Caption", caption, words, 16, 17, Ink.Soft, 320, pivot: Pivot.Left);
            return tray;
        }
    }
}

/*
 * Builds the view of another player as a dressing loft with four pages: player, princess, pet and
 * party. Template opens the room under a body that starts switched off, then gives each page
 * builder a copy of the room whose Desk is that page. The builders store their displays in the
 * shared QorRankingFriendStatusScene, which also receives the taps on tabs and party rows. Pages,
 * tabs and STATUS_TYPE have to keep one order.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Friends.Profile;
using Vantoria.Game.Ui.Rooms;
using static Vantoria.Game.Screens.Friends.Profile.QorRankingFriendStatusScene;

namespace Vantoria.Content.Screens;

/// <summary>Another player in the dressing loft, where nothing can be taken off its hook. All screens that show one have this template.</summary>
internal static class MirrorOfOthers
{
    /// <summary>Depth in front of a room and all its parts.</summary>
    const float Z = -2300;

    public static Template Template { get; } = Author.Template(nameof(QorFrinedStatus), o =>
    {
        var view = o.With<QorFrinedStatus>();
        var body = view.Body = o.Child("Body").At(0, 0, Z).Off();
        // Nothing behind it can be touched.
        body.Child("Ground").At(0, 0, 10).TakesAllTouches();
        // The room is built below the body, which is off by now. The search for its RoomEntrance
        // must therefore include inactive objects, or it would find nothing.
        var room = Room.Open(body, RoomLook.DressingLoft, view, nameof(view.TapBackButton));
        room.Back.Get<QorUIButtonSound>()!.Enabled = false;
        (view.BackButton, view.Entrance) = (room.Back, body.GetBelow<RoomEntrance>(inactive: true)!);

        var status = view.StatusScene = room.Desk.Child("Status").With<QorRankingFriendStatusScene>();
        status.Figure = room.Figure().WithToys();
        room.Card();
        status.Mirrors = room.Tabs(status, nameof(status.TapMirror), 0, 4000078, 4000079, 4000223, ("Party", "仲間"));
        // Indexed by STATUS_TYPE in the lines below, so a page that changes its place here would
        // receive the content of another.
        status.Pages = [status.Object.Child("Player"), status.Object.Child("Princess"), status.Object.Child("Pet"), status.Object.Child("Party")];
        // The with expression copies the room and changes only Desk; the original still points to
        // the common desk, and the other parts are shared.
        Player(room with { Desk = status.Pages[(int)STATUS_TYPE.PLAYER] }, status);
        Princess(room with { Desk = status.Pages[(int)STATUS_TYPE.PRINCESS] }, status);
        status.PetStatus = (room with { Desk = status.Pages[(int)STATUS_TYPE.PET] }).Pet();
        Party(room with { Desk = status.Pages[(int)STATUS_TYPE.PARTY] }, status);
        // Comes last, so that the pages and the party rows exist when the layer is set.
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void Player(Room page, QorRankingFriendStatusScene status)
    {
        var player = status.PlayerData = page.Desk.With<QorRankingStatusPlayerData>();
        page.Who(player);
        status.Weapon = page.Worn<QorEquipItemStatus>("Weapon", 140, 148, 2);
        status.Weapon.IsBesideSkill = true;
        status.Accessory = page.Worn<QorEquipItemStatus>("Accessory", 230, 246, 2);
        // Trade makes the line of the player's trade and returns the place in which the button for
        // the skill is put.
        status.Skill = PreviewRoom.Skill(page.Trade(player, 308, 334), Room.Inner / 2 - 92, 168, 48);
    }

    static void Princess(Room page, QorRankingFriendStatusScene status)
    {
        status.Dress = page.Worn<QorEquipItemStatus>("Dress", 70, 84, 5, 136);
        status.Goods = page.Worn<QorEquipItemStatus>("Goods1", 190, 214, 2);
        status.MoreGoods = page.Worn<QorEquipItemStatus>("Goods2", 280, 312, 2);
        status.MoreGoods.IsForShow = true;
    }

    /// <summary>
    /// The collection expression runs the query at once, so all four rows exist when the method
    /// returns. Their index in Party is also the number in their name, Member0 to Member3, and they
    /// share one tap method.
    /// </summary>
    static void Party(Room page, QorRankingFriendStatusScene status) => status.Party = [.. Enumerable.Range(0, 4).Select(place =>
    {
        const float left = -Room.Inner / 2, height = 92;
        // Steps of 104 and 114 with a height of 92 leave 12 or 22 between rows; the last row,
        // place 3, stands at 366 or 400.
        var o = page.Strip("Member" + place, 54 + 104 * place, 58 + 114 * place);
        o.Sheet("tray", 0, 0, Room.Inner, height, -6);
        o.Touch(Room.Inner, height, status, nameof(status.TapMember));
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        return o.With<PartyMemberRow>(member =>
        {
            // The face covers 16 to 92 from the left edge, and the texts begin at 108, again 16
            // further.
            member.Face = o.Pic("", left + 54, 0, 76, 76, name: "Face");
            member.MemberName = o.Text("Name", "", left + 108, 14, 25, width: 380, pivot: Pivot.Left);
            member.Trade = o.Text("Trade", "", left + 108, -18, 19, Ink.Soft, 380, pivot: Pivot.Left);
        });
    })];
}

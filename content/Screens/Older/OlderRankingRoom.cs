/*
 * Builds the template of the older ranking screen in a room: the stage holds the host and the
 * leader's podium, and the desk holds the tabs and the list. Template makes the objects and puts
 * them into the scene's fields as it goes. List then adds the sub view to the desk and points it
 * back to the scene through its Room field. The layer is set last, when the whole tree stands.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Older;

/// <summary>The rankings of the older map, in the post hatch: a podium for the leader, and all lists on the card.</summary>
internal static class OlderRankingRoom
{
    public static Template Template() => Author.Template(nameof(QorRankingScene), o =>
    {
        var screen = o.With<QorRankingScene>();
        var window = o.Child("Window");
        screen.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.PostHatch, screen, nameof(screen.TapBack));
        (screen.BackButton, screen.FriendStatusPrefab) = (room.Back, MirrorOfOthers.Template);
        // Made before the figure, which goes onto a copy of the room whose stage is this object.
        // The podium and the days still use the room's own stage.
        screen.Host = room.Stage.Child("Host");
        (room with { Stage = screen.Host }).Figure("Quill");
        var podium = room.Stage.Child("Podium").Both(0, 0, 0, 0, .95f, 1.24f);
        screen.MainView = RankingRoom.Place<QorRankingMVPBossListItem>(podium, "Leader", 0, 104);
        screen.MainView.rankingInfoPeriod = room.Stage.Child("Days").At(0, 0, -10).Both(120, 318, 190, 184, .95f, 1.2f)
            .Note("Note", "", 150, lines: 2);

        room.Card();
        screen.MainViewTabs = room.Tabs(screen, nameof(screen.TapMainView), 0, ("Coins", "コイン"), ("Contest", "大会"));
        // The tabs stay on the desk itself and the list gets a child of it, so its parts can be
        // moved or hidden without them.
        List(room with { Desk = room.Desk.Child("List") }, screen);
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void List(Room page, QorRankingScene screen)
    {
        var list = screen.SubView = page.Desk.With<QorRankingSubViewChildList>();
        (list.Room, list.CharaInfoPrefab) = (screen, MemberPanel.Template);
        list.Tabs = page.Strip("Players", 30).Child("Tabs").At(0, 0, -4)
            .Tabs(page.Look, 280, list, nameof(list.TapTab), 0, ("All", "全員"), ("Friends", "フレンド"));
        list.Rows = page.Rows("Rows", 58, 92, RankingRoom.RowPitch);
        list.EmptyMessageObj = page.Strip("Empty", 200, 250)
            .Nothing("no_hook", ("Nobody has been counted yet. The list is written every night.", "まだだれも載っていません。ランキングは毎晩更新されます。"), 0, 0, 440);
        list.Own = RankingRoom.Own(page);
    }
}

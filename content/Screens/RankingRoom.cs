/*
 * Builds the rankings screen, the rows for its lists and the podium, and connects them to the
 * screen's components. Template opens a room and splits its desk into three pages, which Top, List
 * and History fill. Fill makes the contents of a player's row, both for the pooled rows and for
 * the player's own row in the footer; Place makes a podium block with the same row component but
 * its own layout. Scores and names are empty here and are written by the components later. Taps
 * are wired by method name.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Friends.Rankings;
using Vantoria.Game.Ui.Rooms;
using static Vantoria.Game.Screens.Friends.Rankings.QorRankingScene2;

namespace Vantoria.Content.Screens;

/// <summary>The rankings in the post hatch: the two best stand on blocks of wood, all others in a list.</summary>
internal static class RankingRoom
{
    /// <summary>
    /// 74 + 7 = 81 from one row to the next, which leaves 7 free between two rows.
    /// </summary>
    public const float RowPitch = RowHeight + 7;

    /// <summary>
    /// Left is the edge of the room's inside and not that of a row: rows are 22 narrower, so theirs
    /// begins at Left + 11.
    /// </summary>
    const float RowWidth = Room.Inner - 22, RowHeight = 74, Left = -Room.Inner / 2;

    /// <summary>Width of a block on the podium, and size of the figure on it.</summary>
    const float Block = 188, FigureSize = 82;

    public static Template Template() => Author.Template(nameof(QorRankingScene2), o =>
    {
        var screen = o.With<QorRankingScene2>();
        var window = o.Child("Window");
        screen.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.PostHatch, screen, nameof(screen.TapBack), isStageWide: true);
        (screen.BackButton, screen.FriendStatusPrefab, screen.WebViewerPrefab) = (room.Back, MirrorOfOthers.Template, WebPage.Template);
        room.Card();
        SceneObject top = room.Desk.Child("Top"), list = room.Desk.Child("List"), history = room.Desk.Child("History");
        // The list page stands in two of the four places. Whoever switches views has to hide first
        // and show afterwards, or hiding the one entry would hide the list just shown through the
        // other.
        screen.Views = [top, list, list, history];
        // Each page gets a copy of the room with another desk. Stage and look stay shared, so what
        // a page puts on the stage is not inside its desk.
        Top(room with { Desk = top }, screen);
        List(room with { Desk = list }, screen);
        History(room with { Desk = history }, screen);
        // Comes last so that the objects built above are already in the tree when the layer is
        // set.
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>A row of a ranking; the pool of its kind makes them.</summary>
    public static Template Row() => Author.Template(nameof(QorRankingSubViewChildListItem), o =>
    {
        Fill(o);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>A ranking that is over; from the same pool.</summary>
    public static Template HistoryRow() => Author.Template(nameof(QorRankingHistoryObject), o =>
    {
        var row = o.With<QorRankingHistoryObject>();
        // The whole row is the touch area and calls TapRankingHistoryButton on the row itself,
        // which therefore has to be added first.
        Sign(o, row, nameof(row.TapRankingHistoryButton), RowHeight);
        row.Title = o.Text("Title", "", Left + 34, 13, 24, width: 340, pivot: Pivot.Left);
        row.Days = o.Text("Days", "", Left + 34, -16, 18, Ink.Soft, 340, pivot: Pivot.Left);
        row.Place = o.Text("Place", "", RowWidth / 2 - 44, 0, 26, Ink.Body, 80, pivot: Pivot.Right);
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void Top(Room page, QorRankingScene2 screen)
    {
        const float high = 118;
        Way("Coins", 70, 90, nameof(screen.TapScoreRankingButton), "ic_coin", ("Who has the most coins", "コイン長者"),
            ("All players, and friends", "全員、またはフレンドと"));
        // Title and days are empty because they belong to the contest of the moment; the screen
        // gets both labels to fill them.
        var contest = Way("Contest", 200, 236, nameof(screen.TapEventRankingButton), "pennant", "", "");
        (screen.ContestName, screen.ContestDays) = (contest.Name, contest.More);
        // The text below may take three lines, so the name moves up from 15 to 36 to make room for
        // it.
        contest.Name.Object.At(Left + 118, 36);
        contest.More.Object.At(Left + 118, -17);
        var past = Way("Past", 330, 382, nameof(screen.TapEventRankingHistoryButton), "pennant", 2003017, ("Contests that are over", "終わった大会"));
        contest.Place.Button("About", Look.Blue, "?", RowWidth / 2 - 74, 0, 52, screen, nameof(screen.TapEventInfoButton), 52);
        // The contest and the past ones, without the coins: these two can be treated together by
        // the screen.
        screen.Limited = [contest.Place, past.Place];
        // Pale colours for a finished contest.
        past.Picture.Color = Kit.Rgb(0xB8B0C0);

        (SceneObject Place, Sprite Picture, Label Name, Label More) Way(string name, float lying, float upright, string call, string picture,
            ScreenText title, ScreenText more)
        {
            var way = page.Strip(name, lying, upright);
            Sign(way, screen, call, high);
            // The picture decides the rest: a coin is drawn 64 by 64 with one line of text below
            // the name, a pennant 60 by 76 with up to three.
            var isCoin = picture == "ic_coin";
            return (way, isCoin ? way.Pic(picture, Left + 66, 0, 64, 64) : way.Bit(picture, Left + 66, 0, 60, 76),
                way.Text("Name", title, Left + 118, 15, 26, width: 290, pivot: Pivot.Left),
                way.Text("More", more, Left + 118, -18, 19, Ink.Soft, 290, isCoin ? 1 : 3, Pivot.Left));
        }
    }

    /// <summary>Leads to a ranking.</summary>
    static void Sign(SceneObject o, Component target, string call, float height)
    {
        // Sheet and touch area have the same size, so the whole tray reacts. The method is given
        // by name and looked for on target, so a new name has to come through nameof.
        o.Sheet("tray", 0, 0, RowWidth, height, -6);
        o.Touch(RowWidth, height, target, call);
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        o.Bit("step", RowWidth / 2 - 22, 0, 26, 20, 2, "More");
    }

    static void List(Room page, QorRankingScene2 screen)
    {
        // Both components sit on the same desk and refer to each other: the scene takes the tabs,
        // the controller holds rows, messages and podium.
        var (scene, list) = (page.Desk.With<QorRankingListScene>(), page.Desk.With<QorRankingListController>());
        (screen.RankingListScene, screen.RankingListController) = (scene, list);
        scene.RankingScene2 = screen;
        scene.RankingListController = list;
        list.Room = screen;
        list.CharaInfoPrefab = MemberPanel.Template;
        // Host is a place of its own on the stage. The next line swaps it in as the stage, so the
        // figure becomes its child and is shown or hidden with it.
        list.Host = page.Stage.Child("Host");
        (page with { Stage = list.Host }).Figure("Quill");
        scene.TabButton = page.Tabs(scene, nameof(scene.TapTab), 0, ("All", "全員"), ("Friends", "フレンド"));
        // The second number is 92 here but 8 in History, which has no footer; the own row below
        // this list is 74 + 8 = 82 high with its rim.
        list.Rows = page.Rows("Players", 8, 92, RowPitch);
        list.EmptyMessageObj = Says("Empty", ("Nobody has been counted yet. The list is written every night.", "まだだれも載っていません。ランキングは毎晩更新されます。"));
        list.NobodyElse = Says("NobodyElse", ("Nobody else is on this list yet.", "ほかには、まだだれもいません。"));
        list.Own = Own(page);
        // Stands in the footer like the own row, so the two are meant to take turns.
        list.WithoutHim = page.Footer().Text("WithoutHim", ("You took no part in this contest.", "この大会には出ていません。"), 0, 0, 22, Ink.Soft, RowWidth).Object;

        screen.Podium = page.Stage.Child("Podium").Both(34, 0, 0, 0);
        // The blocks are 188 wide and stand at -96 and 96, which leaves 4 between them. The first
        // place in the array is the best player and has the higher block.
        list.Podium =
        [
            Place<PodiumPlace>(screen.Podium, "First", -Block / 2 - 2, 126), Place<PodiumPlace>(screen.Podium, "Second", Block / 2 + 2, 102),
        ];
        scene.backBtnLimitLabel = screen.Podium.Child("Days").Both(110, 370, 190, 284).Note("Note", "", 250, lines: 4);

        // Both messages use the same strip, so they would cover each other if shown together.
        SceneObject Says(string name, ScreenText words) => page.Strip(name, 190, 240).Nothing("no_hook", words, 0, 0, 440);
    }

    static void History(Room page, QorRankingScene2 screen)
    {
        var list = screen.RankingHistoryList = page.Desk.With<QorRankingHistoryList>();
        (list.RankingScene2, list.Rows) = (screen, page.Rows("Past", 8, 8, RowPitch));
        // Rows has to be set before, as the message is handed to it and not to the list.
        list.Rows.Nothing = page.Strip("Nothing", 190, 240).Nothing("no_hook", ("Nothing is over yet.", "終わったものは、まだありません。"), 0, 0, 440);
    }

    /// <summary>The player's own row, always in sight below the list.</summary>
    public static QorRankingSubViewChildListItem Own(Room page)
    {
        var own = page.Footer().Child("Own");
        // The rim is 8 larger than the tray of Fill and one depth behind it, -7 against -6, so 4
        // of the room's cloth colour show on each side.
        own.Sheet("tray", 0, 0, RowWidth + 8, RowHeight + 8, -7, "Rim").Color = Kit.Rgb(page.Look.Cloth);
        return Fill(own);
    }

    static QorRankingSubViewChildListItem Fill(SceneObject o)
    {
        // The face is 58 wide around left + 90 and so ends at left + 119; the words begin 7 after
        // it.
        const float left = -RowWidth / 2, words = left + 126;
        var row = o.With<QorRankingSubViewChildListItem>();
        o.Sheet("tray", 0, 0, RowWidth, RowHeight, -6);
        o.Touch(RowWidth, RowHeight, row, nameof(row.TapStatus));
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        // Medal and number share one place in the row.
        row.RankNumberIcon = o.Pic("ic_ranking_1", left + 32, 0, 46, 46, name: "Medal");
        row.rankingRank = o.Text("Rank", "", left + 32, 0, 22, Ink.Soft, 56);
        row.characterIcon = o.Child("Face").At(left + 90, 0).Portrait(58);
        row.rankingUserName = o.Text("Name", "", words, 13, 23, width: 160, pivot: Pivot.Left);
        row.ScoreIcon = o.Pic("ic_coin", words + 10, -15, 22, 22, name: "Unit");
        row.rankingUserScore = o.Text("Score", "", words + 26, -15, 20, Ink.Soft, 122, pivot: Pivot.Left);
        row.Members = Party(o, row, 48, 0, 40);
        row.Badge = o.Grade(RowWidth / 2 - 28, 0);
        return row;
    }

    /// <summary>A player's grade in a ranking.</summary>
    public static GradeBadge Grade(this SceneObject o, float x, float y)
    {
        // From here on o is the new child, so the three pieces lie inside it and move with the
        // grade. Their depths 3, 4 and 5 put the letter on the frame and the sign on both.
        o = o.Child("Grade").At(x, y);
        return o.With<GradeBadge>(badge => (badge.Frame, badge.Letter, badge.Sign) =
            (o.Bit("fr_ranking_s", 0, 0, 32, 32, 3, "Frame"), o.Bit("ic_ranking_s", 0, 0, 20, 20, 4, "Letter"),
                o.Bit("ic_ranking_plus", 13, 10, 14, 14, 5, "Sign")));
    }

    /// <summary>The four members of the party. A tap on one shows his details.</summary>
    static Sprite[] Party(SceneObject o, QorRankingSubViewChildListItem place, float x, float y, float size) => [.. Enumerable.Range(0, 4).Select(i =>
    {
        // Pictures stand 2 apart: with x = 48 and size 40 they are at 48, 90, 132 and 174.
        var member = o.Pic("", x + i * (size + 2), y, size, size, name: "Member" + i);
        // The collider has the size of the picture.
        member.Object.With<BoxCollider>(area => area.Size = Vector3.One).Clicks();
        member.Object.Hear(ButtonTrigger.OnClick, place, nameof(place.TapMemberIcon));
        // Sets the same place again for the sake of the depth: at -1 the face is nearer than the
        // row, so a tap on it goes to the member and not to the row behind.
        member.Object.At(x + i * (size + 2), y, -1);
        return member;
    })];

    /// <summary>A block of wood with a player's figure on it and the name in front.</summary>
    public static T Place<T>(SceneObject podium, string name, float x, float height) where T : PodiumPlace
    {
        const float floor = -56;
        // The object stands on the upper edge of the block, where the figures' feet are: -56 + 126
        // = 70 for the first, -56 + 102 = 46 for the second. Both blocks thus end below at -56.
        var o = podium.Child(name).At(x, floor + height);
        return o.With<T>(place =>
        {
            // The plate is centred half a height below the upper edge and lies 180 nearer than the
            // figures.
            var front = o.Child("Plate").At(0, -height / 2, -180);
            var plate = place.Plate = front.With<QorRankingSubViewChildListItem>();
            front.Sheet("sign", 0, 0, Block, height, 0);
            front.Touch(Block, height, plate, nameof(plate.TapStatus));
            front.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            // The contents are measured from the upper edge, so they fit blocks of different
            // height. At 102 the faces lie at 51 - 74 = -23 and reach down to -41, while the board
            // ends at -51; under a height of 92 they would stick out.
            var top = height / 2;
            plate.RankNumberIcon = front.Pic("ic_ranking_1", 30 - Block / 2, top - 28, 38, 38, name: "Medal");
            plate.rankingRank = front.Text("Rank", "", 30 - Block / 2, top - 28, 18, Ink.White, 40);
            plate.rankingUserName = front.Text("Name", "", 54 - Block / 2, top - 20, 20, Ink.White, Block - 98, pivot: Pivot.Left);
            plate.ScoreIcon = front.Pic("ic_coin", 64 - Block / 2, top - 42, 20, 20, name: "Unit");
            plate.rankingUserScore = front.Text("Score", "", 78 - Block / 2, top - 42, 17, Ink.White, Block - 90, pivot: Pivot.Left);
            plate.Members = Party(front, plate, -57, top - 74, 36);
            plate.Badge = front.Grade(Block / 2 - 24, top - 21);
            (place.Player, place.Princess) = (Figure("Player", -44), Figure("Princess", 44));
        });

        // Player and Princess stand 44 to the left and right of the middle, each with a shade of
        // its own at their feet.
        RoomFigure Figure(string who, float beside)
        {
            o.Bit("shade", beside, 3, 90, 26, 1, who + "Shade");
            return o.Child(who).At(beside, 2).With<RoomFigure>(figure => figure.Size = FigureSize);
        }
    }
}

/*
 * Builds the cards that only the older map shows and stores them on the map. Add makes two
 * notices, two windows about a stage, the alarm and the template of the road between stages.
 * Window<T> holds what both stage windows share and takes a callback for the part that differs:
 * Pages for the ranks, a few lines of facts for the other. Pictures runs the same Add on a map of
 * its own and sets the cards apart one by one.
 */
using Vantoria.Content.Rooms;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Screens.Older;

/// <summary>Cards that only the older map has: conditions of a stage, information about it, and posts on networks.</summary>
internal static class OlderMapCards
{
    /// <summary>Over the ranks of a stage.</summary>
    const float InfoZ = -1150;

    /// <summary>Ranks side by side on a page of the map, each with a page of its own here.</summary>
    const int Ranks = 5;

    /// <summary>
    /// Stars and lines of text per rank. The marks in Pages centre their stars with star - 1, which
    /// fits three; another number needs a new offset there.
    /// </summary>
    const int Missions = 3;

    const float Inner = 496, ListHeight = 142, RowHeight = 26;

    static readonly ScreenText back = ("Back", "戻る"), go = ("Set out", "出発");

    /// <summary>Each card alone, to be looked at.</summary>
    public static IEnumerable<Template> Pictures()
    {
        var map = Kit.Other("OlderMap").With<QorStageSelect>();
        Add(map.Object, map);
        // Cards are searched with the inactive ones included, as a hidden card would be missed
        // otherwise. [3..] cuts the first three letters of the type's name: QorSNSPopUp gives
        // "SNSPopUp".
        return [.. map.GetAllBelow<MapNotice>(inactive: true).Select(notice => MapNotices.Alone(notice.tPosition.Object, notice.GetType().Name[3..])),
            .. map.GetAllBelow<StageInfoWindow>(inactive: true)
                .Select(window => MapNotices.Alone(window.dlgTween.Object, window.GetType().Name[3..]))];
    }

    public static void Add(SceneObject o, QorStageSelect map)
    {
        map.NeedNPCPopUp = Notices.Notice<QorNeedNPCPopUp>(o, map, notice => notice.Card(("Who rides along", "いっしょに行く仲間"), card =>
        {
            notice.MemberLabel = card.Text("Needed", "", 1, 26);
            var party = card.Strip("Party", 92);
            // Five faces of 84 at a distance of 96: from -192 to 192, with 12 between them.
            notice.CharaIcon = [.. Enumerable.Range(0, 5).Select(i => party.Child("Face" + i).At((i - 2) * 96, 0).Portrait(84))];
            notice.InfoLabel = card.Message("Text", "", 4, 21);
            card.Buttons(notice, ("Cancel", Look.Quiet, back, nameof(notice.TapCloseButton)), ("OK", Look.Go, "OK", nameof(notice.TapOKButton)));
        }));
        map.SNSPopUp = Notices.Notice<QorSNSPopUp>(o, map, notice => notice.Card(("Done!", "達成！"), card =>
        {
            notice.QuestContent = card.Text("Task", "", 2, 26);
            notice.QuestClear = card.Text("Thanks", "", 1, 21, Ink.Soft);
            notice.Posts = card.Strip("Posts", 70).Posts(card.Inner);
            // The single button closes the notice, so "OK" has no action of its own here.
            card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
        }));
        map.StageInfo = Window<QorStageInfoBase>(o, map, Pages);
        map.MVPStageInfo = Window<QorMVPStageInfoBase>(o, map, (window, card) =>
        {
            window.HpLeft = card.Text("Strength", "", 1, 26);
            window.Players = card.Value("Players", ("Who is striking", "いま戦っている人"), "");
            window.TimeLeft = card.Value("Time", ("It stays for", "残り時間"), "");
        });
        map.MVPBossInfo = Alarm(o);
        map.StageLinePrefab = Road;
    }

    /// <summary>
    /// Common frame of the stage windows. The heading starts empty and is kept as StageName; then
    /// facts fills the upper part, and captions and lists follow below it, because strips are added
    /// in this order.
    /// </summary>
    static T Window<T>(SceneObject o, QorStageSelect map, Action<T, Card> facts) where T : StageInfoWindow =>
        o.Child(typeof(T).Name).At(0, 0, InfoZ).With<T>(window =>
        {
            window.StageSelect = map;
            window.Card(window.Object, "", nameof(window.TapBackButton), card =>
            {
                window.StageName = card.Heading;
                facts(window, card);
                var captions = card.Strip("Captions", 24);
                captions.Text("Friends", ("Most coins among friends", "フレンドのコイン順位"), -Inner / 4, 0, 18, Ink.Soft, Inner / 2 - 12);
                captions.Text("Bonuses", ("At the moment", "いまは"), Inner / 4, 0, 18, Ink.Soft, Inner / 2 - 12);
                var lists = card.Strip("Lists", ListHeight);
                window.RankingList = List(lists, "Ranking", -Inner / 4, Ranker);
                window.BonusList = List(lists, "Bonus", Inner / 4, Power);
                // The buttons come back in the order given, so [1] is "Go". Only QorStageInfoBase
                // has a field for it. "TapStartButton" is a plain string, which the compiler
                // doesn't check when the method is renamed.
                var start = card.Buttons(window, ("Back", Look.Quiet, back, nameof(window.TapBackButton)), ("Go", Look.Go, go, "TapStartButton"))[1];
                if (window is QorStageInfoBase ranks)
                    ranks.StartButton = start.Get<ImageButton>()!;
            });
        });

    static RowList List(SceneObject o, string name, float x, Template row)
    {
        o.Box("well", x, 0, Inner / 2 - 8, ListHeight, -2, name + "Ground");
        // At 142 high and 26 a row, five rows fit whole (130) and 12 of the sixth peeps out, which
        // shows that the list goes on.
        var list = o.Rows(name, x, ListHeight / 2, Inner / 2 - 24, ListHeight, ListHeight, RowHeight);
        list.RowTemplate = row;
        return list;
    }

    /// <summary>
    /// An expression, not a stored value: each of the two windows gets a template built anew.
    /// </summary>
    static Template Ranker => Author.Template(nameof(QorRanker), o =>
    {
        // 496 / 2 - 40 = 208, so left is -104. The name runs from -76 to 16 and the score from 24
        // to 104, which leaves 8 between them. Crown and rank number share one spot.
        const float width = Inner / 2 - 40, left = -width / 2;
        var row = o.With<QorRanker>();
        row.Own = o.Box("row", 0, 0, width + 8, RowHeight - 2, 0, "Own");
        row.Own.Color = Kit.Rgb(0xF6D98A);
        row.RankIcon = o.Pic("ic_ranking_1", left + 11, 0, 22, 22, name: "Crown");
        row.RankLabel = o.Text("Rank", "", left + 11, 0, 17, Ink.Soft);
        row.RankerNameLabel = o.Text("Name", "", left + 28, 0, 18, width: 92, pivot: Pivot.Left);
        row.ScoreLabel = o.Text("Score", "", width / 2, 0, 17, Ink.Soft, 80, pivot: Pivot.Right);
        o.SetLayerTree((int)Layer.UI2D);
    });

    static Template Power => Author.Template(nameof(QorPowerLabel), o =>
    {
        const float width = Inner / 2 - 40;
        o.With<QorPowerLabel>().PowerLabel = o.Text("Text", "", -width / 2, 0, 18, width: width, pivot: Pivot.Left);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>A page for each rank, and below them a mark for each.</summary>
    static void Pages(QorStageInfoBase window, Card card)
    {
        // 496 less two arrows of 46 leaves 404 for a page. The arrows stand at -227 and 227.
        const float height = 136, arrow = 46, page = Inner - 2 * arrow;
        var place = card.Strip("Ranks", height);
        place.Box("well", 0, 0, page, height, -4);
        window.Pages = place.With<PageStrip>();
        (window.Pages.Lying, window.Pages.Upright) = (page, page);
        window.Pages.Strip = place.Child("Window").Cuts(new(0, 0, page - 10, height)).Object.Child("Strip");
        place.Child("Drag").At(0, 0, -1).With<BoxCollider>(area => area.Size = new(page, height, 1));
        window.Pages.ArrowL = place.Button("ArrowL", Look.Blue, "◀", arrow / 2 - Inner / 2 - 2, 0, arrow - 8, window.Pages,
            nameof(PageStrip.TapArrow), 72);
        window.Pages.ArrowR = place.Button("ArrowR", Look.Blue, "▶", Inner / 2 - arrow / 2 + 2, 0, arrow - 8, window.Pages,
            nameof(PageStrip.TapArrow), 72);
        window.StageInfo = [.. Enumerable.Range(0, Ranks).Select(i => Rank(window.Pages.Strip.Child("Rank" + i).At(i * page, 0), page - 24))];

        const float pitch = 84;
        var marks = card.Strip("Marks", 46);
        // The marks stand at -168, -84, 0, 84 and 168. Dividing by 2f keeps the half, so that an
        // even number of ranks would be centred too.
        window.UnderLevel = [.. Enumerable.Range(0, Ranks)
            .Select(i => marks.Child("Mark" + i).At((i - (Ranks - 1) / 2f) * pitch, 0).With<QorUnderLevel>(mark =>
            {
                // Scaling works on this inner child, so the mark itself keeps its place and size.
                var o = mark.Object.Child("Grows");
                mark.Scale = o.Transform;
                o.Box("pill", 0, 0, pitch - 6, 42);
                mark.Number = o.Text("Number", "", 0, 8, 22, Ink.White);
                mark.Star = [.. Enumerable.Range(0, Missions)
                    .Select(star => o.Pic("ic_mission_star01_a", (star - 1) * 17, -11, 17, 17, name: "Star" + star))];
            }))];
    }

    static QorStageInfo Rank(SceneObject o, float width) => o.With<QorStageInfo>(rank =>
    {
        const float line = 30;
        o.Text("Caption", ("Rank", "ランク"), -width / 2, 46, 20, Ink.Soft, 70, pivot: Pivot.Left);
        rank.LevelLabel = o.Text("Level", "", 74 - width / 2, 47, 28, pivot: Pivot.Left);
        rank.Closed = o.Text("Closed", ("Not open yet", "まだ入れません"), width / 2, 46, 19, Ink.Soft, 190, pivot: Pivot.Right).Object;
        // The lines stand at 14, -16 and -46; the texts below repeat the same heights, so star and
        // text of a mission stay side by side.
        rank.MissionStar = [.. Enumerable.Range(0, Missions)
            .Select(i => o.Pic("ic_mission_star01_a", 14 - width / 2, 14 - i * line, 26, 26, name: "Star" + i))];
        rank.MissionLabel = [.. Enumerable.Range(0, Missions)
            .Select(i => o.Text("Mission" + i, "", 34 - width / 2, 14 - i * line, 20, width: width - 40, pivot: Pivot.Left))];
    });

    /// <summary>Over the thread that is painted on the isles.</summary>
    static Template Road => Author.Template(nameof(QorStageIconLine), o =>
    {
        const int stitches = 8;
        var road = o.With<QorStageIconLine>();
        road.ColorMaterial = [Kit.Rgb(0x4E9E48), Kit.Rgb(0xF0A030)];
        // The eight stitches are built on one spot; they get their places along the road later.
        road.Stitches = [.. Enumerable.Range(0, stitches).Select(i => o.Pic("fill", 0, 0, 16, 7, 0, "Stitch" + i))];
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>Something large has come to the isles.</summary>
    static QorMVPBossInfo Alarm(SceneObject o)
    {
        var sign = o.Child("Giant").At(0, 60, InfoZ).With<QorMVPBossInfo>();
        sign.Base = sign.Object.Box("ribbon", 0, 0, 560, 74);
        sign.Boss = sign.Object.Pic("ic_danger", -222, 4, 122, 61, 3, "Danger");
        sign.Words = sign.Object.Text("Words", ("A giant walks the isles!", "島に大きなだれかが来た！"), 40, 6, 28, Ink.Title, 360);
        return sign;
    }
}

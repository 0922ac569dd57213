/*
 * Turns the list of feats into rows and texts: one row for each feat, one for each chain of boxes,
 * one for each banner of the map. Write goes through Feats.All first, then groups the box feats
 * for WriteChain, and ends with WriteBanners, which works from Feats.All again and not from the
 * rows. Texts, titles and sort are numbered by a feat's place in the list, but its row is keyed by
 * its own id. Enemy rows have to be in the tables beforehand, because the ids of feats are written
 * into them.
 */
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Content.World.Tables;

/// <summary>Writes the rows of feats: their flags, the chains of boxes and the counters of the map's banners.</summary>
internal static class FeatRows
{
    /// <summary>Two for each feat, in their order.</summary>
    const int Texts = 780_000_000, BannerTexts = 781_000_000;

    /// <summary>Names of titles: the game takes none with a lower number.</summary>
    const int Titles = 9_100_000;

    /// <summary>The boxes of new players have no end.</summary>
    const string Always = "2020-01-01 00:00:00", Never = "2099-12-31 23:59:59", NoPage = "none", NoDate = "non";

    /// <summary>Item of the member coin, which replaces superfluous copies of a companion.</summary>
    const int UsualCoin = 99999999;

    /// <summary>Told when the flag is finished.</summary>
    static readonly Dictionary<AchievementDisplayType, Words> cheers = new()
    {
        [AchievementDisplayType.Level] = ("You have grown with the road.", "道のりとともに強くなりました。"),
        [AchievementDisplayType.Member] = ("A companion has grown up with you.", "仲間もいっしょに育ちました。"),
        [AchievementDisplayType.Skill] = ("Practice makes the isles ring.", "けいこのたまもの。島々が鳴ります。"),
        [AchievementDisplayType.Stage] = ("The path is free, and the wind knows it.", "道がひらけて、風もごきげんです。"),
        [AchievementDisplayType.ItemCreate] = ("Flint nods. From him, that is a lot.", "フリントがうなずきました。めったにないことです。"),
        [AchievementDisplayType.Monster] = ("What it swallowed can be heard again.", "飲みこまれた音が、また聞こえます。"),
        [AchievementDisplayType.CoinTreasure] = ("The purse sings, too.", "お財布も歌っています。"),
        [AchievementDisplayType.Other] = ("Another stitch for the wall.", "刺繍がひと針ふえました。"),
        [AchievementDisplayType.Search] = ("Who goes searching, finds.", "探しに行けば、見つかるものです。"),
        [AchievementDisplayType.Supporter] = ("Small paws, big steps.", "小さな足で、大きな一歩。"),
        [AchievementDisplayType.Casino] = ("The host bows to you.", "あるじがおじぎをしています。"),
        [AchievementDisplayType.Ships] = ("The crew waves until you are out of sight.", "姿が見えなくなるまで、船員たちが手をふっています。"),
        [AchievementDisplayType.Collabo] = ("Even the Moon has heard of it.", "月にまでうわさが届きました。"),
        [AchievementDisplayType.Season] = ("The isle drifts on, and takes your story along.", "島は、あなたの話をのせて流れていきます。"),
    };

    public static void Write(TableSet tables, TextBook texts)
    {
        foreach (var (i, feat) in Feats.All.Index())
        {
            var source = $"Feats.cs, {feat.Task.En}";
            // The feat at place 0 takes 780000000 and 780000001, the one at place 3 takes
            // 780000006 and 780000007. Putting a feat in the middle of the list moves the numbers
            // of all that follow, so they should be taken from the row and not be written down
            // elsewhere.
            var text = Texts + i * 2;
            texts.Add(text, feat.Task, source);
            // A wall without a cheer repeats the task, so the second number has a text in either
            // case.
            texts.Add(text + 1, cheers.GetValueOrDefault(feat.Wall, feat.Task), source);
            if (feat.Title is { } title)
                texts.Add(Titles + i, title, source);
            // Title 0 stands for a feat that gives none; otherwise it is the number under which
            // the title was just added.
            Write(feat, tables["mst_achievements"].Add(feat.Id, source), text, feat.Title == null ? 0 : Titles + i);
            (tables["mst_achievements"].Find(feat.Id)!["sort"], var group) = (i + 1, feat.Group);
            if (group.Length > 0)
                tables["mst_achievements_group"].Add(feat.Id, source).Fill("member_{0}", 1, group);
            // The enemy's row points back to the feat. It has one cell for each of the two
            // columns, so of several feats with the same foe and column the last in the list
            // stays.
            if (feat.Foe is { } foe)
                tables["enemys"].Find(foe.Id)![feat.Kind == Condition.FirstBattleMonsterMVPBoss ? "quest_battle" : "quest_knockdown"] = feat.Id;
        }
        // Grouping keeps the order of Feats.All, and that becomes the order of the boxes within
        // their chain. Boxes of one kind but of different months make separate chains.
        foreach (var chain in Feats.All.Where(feat => feat.IsBox).GroupBy(feat => (Kind: (TreasureChallengType)feat.Kind, feat.Month)))
            WriteChain(chain.Key.Kind, chain.Key.Month, chain, tables["mst_treasure_system_datas"]);
        WriteBanners(tables, texts);
    }

    /// <summary>
    /// Fills the row of one feat; its texts are already added under text and text + 1. The column
    /// next links feats of the same kind: for player levels it is the nearest higher level, so with
    /// 10, 20 and 30 the feat for 10 leads to 20, and for other kinds it is the feat whose id is
    /// one higher. The last of a series gets 0.
    /// </summary>
    static void Write(FeatDef feat, Row row, int text, int title)
    {
        row["mflg"] = true;
        // The order of cases in TypeOf matters: level, stages and boxes are picked by kind before
        // the wall is looked at. Below Ships the number of the wall is taken over as the type, so
        // both enums have to agree up to there.
        row["type"] = (int)TypeOf(feat);
        row["mDisplayType"] = (int)feat.Wall;
        (row["condition1"], row["condition1_num_1"], row["condition1_num_2"], row["condition2"]) = ((int)feat.Kind, feat.Asks, feat.Rank, feat.Limit);
        row["mNeedAchievementID"] = feat.Needs;
        // A level that lets something begin has a number of its own.
        row["next"] = Feats.All.Where(other => other.Kind == feat.Kind
            && (feat.Kind == Condition.PlayerLevel ? other.Asks > feat.Asks : other.Id == feat.Id + 1)).MinBy(other => other.Asks)?.Id ?? 0;
        row.Fill("mStageID{0}", 1, feat.Stages);
        (row["mQuestInfoTxtID"], row["mAchievementText"], row["mDetailTxtID"]) = (text, text + 1, text);
        row["mGetNameTxtID"] = title;
        (row["mGpgsId"], row["mIconImageID"]) = ("-", "-");
        // Items and counts are filled from the same list in the same order, so equal column
        // numbers belong to one gift.
        row.Fill("item_id_{0}", 1, feat.Gifts.Select(gift => gift.Item));
        row.Fill("item_num_{0}", 1, feat.Gifts.Select(gift => gift.Count));
        row["npc_coin_id"] = UsualCoin;
        row["mNewDate"] = feat.IsNew;
        // Month 0 means that the feat belongs to no month, and its month and date columns are left
        // unset.
        if (feat.Month == 0)
            return;
        row["month"] = feat.Month;
        // Month 2 gives 2000-02-01 00:00:00 to 2000-02-29 23:59:59, as 2000 is a leap year.
        var (first, last) = DaysOf(feat.Month);
        (row["start_date"], row["end_date"], row["mClient_end_date"], row["mDisplayTime"]) = (first, last, last, true);
    }

    /// <summary>In a year that is over: until the server has told the day, nothing of it is offered.</summary>
    static (string First, string Last) DaysOf(int month) =>
        ($"2000-{month:D2}-01 00:00:00", $"2000-{month:D2}-{DateTime.DaysInMonth(2000, month)} 23:59:59");

    /// <summary>Type by which the game decides when to check a feat: feats of stages only after their battles.</summary>
    static AchievementType TypeOf(FeatDef feat) => feat.Kind switch
    {
        Condition.PlayerLevel => AchievementType.Level,
        >= Condition.StageClear and < Condition.BattleKickTimes => AchievementType.Stage,
        (Condition)TreasureChallengType.NewUser or (Condition)TreasureChallengType.LimitedTimeOffer => AchievementType.TreasureChallenge,
        _ => feat.Wall < AchievementDisplayType.Ships ? (AchievementType)feat.Wall : AchievementType.Other,
    };

    /// <summary>
    /// Writes one chain of boxes. Month 0 gets the endless dates, any other month the same days as
    /// its feats.
    /// </summary>
    static void WriteChain(TreasureChallengType chain, int month, IEnumerable<FeatDef> boxes, WorldTable table)
    {
        // The id is the number of the kind plus the month, so the numbers of kinds need enough
        // distance that no two chains arrive at the same sum.
        var row = table.Add((int)chain + month, "Feats.cs");
        (row["type"], row["mflg"], row["month"]) = ((int)chain, true, month);
        row.Fill("aID{0}", 1, boxes.Select(feat => feat.Id));
        (row["start_date"], row["end_date"]) = month == 0 ? (Always, Never) : DaysOf(month);
        (row["icon_image"], row["image_url"], row["web_url"]) = ("boxes", NoPage, NoPage);
    }

    /// <summary>Some tell how many feats of a row are done; the others lead to the calendar and to the boxes of new players.</summary>
    static void WriteBanners(TableSet tables, TextBook texts)
    {
        const int FeatsKind = 0, CalendarKind = 1, FirstBoxesKind = 3;
        (string Picture, Words Title, Words Text, Words Done, AchievementDisplayType Wall, int Kind)[] banners =
        [
            ("visitors", ("Visitors on the wind", "風に乗ってきた島"), ("Small isles drift past, each for a day or two. Land on all of them!", "小さな島々が一日二日だけ流れてきます。全部に降りてみましょう！"),
                ("You have landed on all of them! They still drift past, each for a day or two.", "全部に降りましたね！　島々はこれからも一日二日ずつ流れてきます。"), AchievementDisplayType.Season, FeatsKind),
            ("moon", ("The six planets", "六つの惑星"), ("Six planets full of honey hang beyond the isles. Their stages wait for you.", "島々の向こうに、蜜でいっぱいの惑星が六つあります。たくさんのステージが待っています。"),
                ("You have won on every stage of the six planets. Their honey still flows.", "六つの惑星の全ステージをクリアしました。蜜はこれからも流れています。"), AchievementDisplayType.Collabo, FeatsKind),
            ("calendar", ("A present for each day", "毎日の贈り物"), ("Look in every day: each pocket of the calendar holds something.", "毎日のぞいてみましょう。暦のポケットにはいつも何かが入っています。"), default, default, CalendarKind),
            ("boxes", ("Seven boxes to start with", "はじめての七つの箱"), ("Open one, and the next unties itself a while later.", "一つ開けてしばらくすると、次の箱がほどけます。"), default, default, FirstBoxesKind),
        ];
        foreach (var (i, banner) in banners.Index())
        {
            // Three numbers are set aside for each banner: title, text and the text for when all
            // is done. The second banner has 781000003 to 781000005.
            var title = BannerTexts + i * 3;
            texts.Add(title, banner.Title, "FeatRows.cs");
            texts.Add(title + 1, banner.Text, "FeatRows.cs");
            var row = tables["worldmap_event_details_datas"].Add(i + 1, "FeatRows.cs");
            (row["mflg"], row["worldmap_banner_flg"], row["sort"], row["type"]) = (true, true, i + 1, banner.Kind);
            (row["btn_pict_id"], row["dialog_pict_id"], row["date"]) = ("flag_" + banner.Picture, "banner_" + banner.Picture, NoDate);
            (row["title_text_id"], row["text_id"], row["button_text_id"]) = (title, title + 1, title);
            // Only banners that count feats have a third text; for the others its number stays
            // free and done_text_id is not set.
            if (banner.Kind == FeatsKind)
            {
                texts.Add(title + 2, banner.Done, "FeatRows.cs");
                row["done_text_id"] = title + 2;
            }
            // The banner stores a first id and a length, not a list: ids 500, 501 and 503 would
            // give 500 and 4. Stage feats of one wall should therefore have ids close together.
            // Without any feat both are 0, and that is tested first because Min and Max throw on
            // an empty array.
            int[] feats = [.. Feats.All.Where(feat => feat.Wall == banner.Wall && feat.Kind == Condition.StageClear).Select(feat => feat.Id)];
            // Also the numbers between them that no feat has.
            (row["achievement_id"], row["list_num"]) = feats.Length == 0 ? (0, 0) : (feats.Min(), feats.Max() - feats.Min() + 1);
        }
    }
}

/*
 * Turns rows of the realm's tables into the JSON that the client shows, and hands out presents
 * that are marked on the player so that they come once. Banners and Tips know no player, so they
 * answer from the tables and the realm's clock alone. Popup changes the most state: it settles
 * friends and quests, reads the counters, and only then marks the day and gives its gift. The
 * day's gift is guarded by player.Day.BonusGiven, while ReviewGift and NetworkGift share the set
 * player.OnceGiven, whose Add tests and marks in one step.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Banners, loading tips, the ticker, the login calendar and gifts that come once.</summary>
internal sealed class Notices(Realm realm)
{
    const int GiftForReview = 1;
    const string ForEver = "2099-12-31 23:59:59";

    readonly Friends friends = new(realm);
    readonly Quests quests = new(realm);

    /// <summary>
    /// Rows with season 0 are shown all year, the others only while their number equals Season.
    /// </summary>
    public JsonObject Banners(Request request) => new()
    {
        ["banner"] = Records.List(realm.World["banners"].Rows.Where(row => row.Int("season") == 0 || row.Int("season") == Season).Select(row => new JsonObject
        {
            ["banner_id"] = row.Int("banner_id"),
            ["prob"] = row.Int("prob"),
            ["jump_url"] = PageOf(row, "jump_url"),
            ["use_browser"] = row.Int("use_browser"),
            ["img1_url"] = PageOf(row, "img1_url"),
            ["img2_url"] = PageOf(row, "img2_url"),
        })),
    };

    /// <summary>
    /// An empty column stays an empty text instead of becoming a link to the bare folder. The path
    /// is resolved against the server's URL, so a closing slash there matters: from /a/b/ it leads
    /// to /a/pages/, from /a/b to /pages/.
    /// </summary>
    string PageOf(Row row, string column) =>
        row.Text(column) is { Length: > 0 } file ? new Uri(new Uri(realm.World.Protocol.ServerURL), "../pages/" + file).AbsoluteUri : "";

    /// <summary>From 1, which begins in December.</summary>
    int Season => realm.Now.Month % 12 / 3 + 1;

    public JsonObject Tips(Request request) => new() { ["tips"] = Records.List(realm.World["tips"].Rows.Select(Tip)) };

    /// <summary>
    /// Tests yesterday, today and tomorrow, and a day counts only if both the row and its sale are
    /// on. The end is the midnight after the last such day: a tip that is on today and tomorrow
    /// ends as the day after tomorrow begins.
    /// </summary>
    JsonObject Tip(Row row)
    {
        // The game asks before anybody has logged in, and compares the dates with its own clock, which may be a day apart.
        DateTime[] days = [.. Enumerable.Range(-1, 3).Select(day => realm.Now.Date.AddDays(day))
            .Where(day => row.IsOn(day) && realm.World["sales"][row.Int("sale")].IsOn(day))];
        // A tip bound to neither sale nor month gets the widest dates, so that it does not seem to
        // run out within three days. Tips without a fitting day get the same dates, but are
        // switched off by enable_flg; testing for that first also keeps days[0] from failing on an
        // empty array.
        var isAlways = row.Int("sale") == 0 && row.Int("month") == 0;
        return new()
        {
            ["tips_id"] = row.Int("tips_id"),
            ["enable_flg"] = days.Length > 0 ? 1 : 0,
            ["start_date"] = isAlways || days.Length == 0 ? "2000-01-01 00:00:00" : Records.Written(days[0]),
            ["end_date"] = isAlways || days.Length == 0 ? ForEver : Records.Written(days[^1].AddDays(1)),
            ["display_minlv"] = row.Int("display_minlv"),
            ["display_maxlv"] = row.Int("display_maxlv"),
            ["prob"] = row.Int("prob"),
            ["pict_no"] = row.Int("pict_no"),
            ["title_text_id"] = row.Int("title_text_id"),
            ["message_text_id"] = row.Int("message_text_id"),
        };
    }

    public JsonObject Ticker(Request request, Player player) => new()
    {
        ["ticker"] = Records.List(realm.World["ticker"].Rows.Select(row =>
            new JsonObject { ["ticker_text"] = InLanguage(player, row), ["ticker_url"] = row.Text("url") })),
    };

    /// <summary>The words of a row of the server's own tables.</summary>
    public static string InLanguage(Player player, Row row) => row.Text("text_" + World.CodeOf(player.Language));

    /// <summary>
    /// Without a news_id the count starts from 0, so every letter with a higher id is reported as
    /// new.
    /// </summary>
    public JsonObject UserPopup(Request request, Player player) => new() { ["popup_data"] = Popup(player, request.IntOr("news_id", 0)) };

    /// <summary>
    /// Does not go through Popup, so it neither settles anything nor uses up the day's gift.
    /// </summary>
    public JsonObject AdminPopup(Request request, Player player) => new() { ["popup_data"] = new JsonObject { ["news_message"] = "" } };

    /// <summary>The first on a day brings the day's gift of the login calendar.</summary>
    public JsonObject Popup(Player player, int newestLetter)
    {
        // Creates new letters before, so that the map announces them.
        friends.Settle(player);
        quests.Settle(player);
        // Dates are numbers with the month and day in the last four digits: one that ends in 0315
        // gives day 15 here, and Sheet looks up rows from 301 on, with 315 for today.
        var (calendar, day) = (realm.World["login_days"], player.Today % 100);
        Row[] gifts = Sheet(player.Today);
        // Sheet begins with day 1, so the array's index is one less than the day.
        var today = gifts[day - 1];
        var popup = new JsonObject
        {
            ["news_message"] = "",
            ["friend_point_diff"] = player.Tally.Helps - player.Tally.HelpsTold,
            ["info_count"] = player.Letters.Count(letter => letter.Id > newestLetter),
            ["login_bonus_list"] = Records.List(gifts.Select(gift => gift.Int("item_id"))),
            ["login_bonus_listn"] = Records.List(Sheet(Days.FirstOfNextMonth(player.Today)).Select(gift => gift.Int("item_id"))),
            ["login_bonus_num"] = Records.List(gifts.Select(gift => gift.Int("item_num"))),
            ["login_max"] = gifts.Length,
            ["login_bonus_today"] = player.Today,
        };
        // Must follow the building of the reply, which holds the difference between both counters.
        // The next popup then reports only help that came after this one.
        player.Tally.HelpsTold = player.Tally.Helps;
        // Kept in a variable, because BonusGiven is set below. A day without a row in the calendar
        // reports no bonus, yet still counts as given.
        var isFirst = !player.Day.BonusGiven;
        popup["login_bonus"] = isFirst && today.Exists ? 1 : 0;
        if (isFirst)
        {
            player.Day.BonusGiven = true;
            // One bit for each day of the month, from bit 0 for day 1: day 15 sets 1 << 14, which
            // is 16384. Day 31 needs bit 30, so a whole month fits an int.
            player.Month.Calendar |= 1 << day - 1;
            if (today.Int("item_id") is var item and not 0)
                popup["item"] = realm.Bag.Give(player, item, Math.Max(today.Int("item_num"), 1));
        }
        popup["login_bonus_getdata"] = player.Month.Calendar;
        return popup.WithWallet(player);

        // Each month has its own gifts, and as many as days.
        Row[] Sheet(int date) => [.. Enumerable.Range(1, Days.DaysOfMonth(date)).Select(day => calendar[date / 100 % 100 * 100 + day])];
    }

    public JsonObject ReviewGift(Request request, Player player)
    {
        // Add returns false if the mark is already there, so a second request is refused before
        // the wallet changes.
        if (!player.OnceGiven.Add("review"))
            throw new Refused(Code.Review);
        player.Wallet.Red += GiftForReview;
        return new() { ["charged_ticket"] = player.Wallet.Red, ["friend_point"] = player.Wallet.White };
    }

    /// <summary>No partner has a present here.</summary>
    public JsonObject PartnerGift(Request request, Player player) =>
        new() { ["present_state"] = 0, ["collab_id"] = request.Int("collab_id") };

    /// <summary>
    /// The key under which NetworkGift remembers a thank-you in OnceGiven, such as "quest 12 1".
    /// Changing its form would make marks already set go unrecognised.
    /// </summary>
    public static string ToldMark(int quest, int network) => $"quest {quest} {network}";

    /// <summary>Posting a quest to a network is thanked once.</summary>
    public JsonObject NetworkGift(Request request, Player player)
    {
        var (quest, network) = (request.Int("quest_id"), request.Int("sns_type"));
        var column = network == 1 ? "tw_item_id" : "fb_item_id";
        // The mark is set last in this chain: a quest the player does not have, or one without an
        // item for the network, leaves no mark behind. Nothing is refused; the reply has the same
        // form whether or not something was given.
        if (player.Quests.Contains(quest) && realm.World["mst_quests"][quest].Int(column) is var item and not 0
            && player.OnceGiven.Add(ToldMark(quest, network)))
            realm.Bag.Give(player, item);
        return new() { ["charged_ticket"] = player.Wallet.Red, ["friend_point"] = player.Wallet.White, ["cticket"] = player.Wallet.Continue };
    }
}

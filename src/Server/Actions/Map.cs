/*
 * Answers the client's requests between battles by gathering the player's state into JSON objects,
 * through helpers that share one Realm. StartData gives the state at login. WorldMap gives the
 * whole map: it begins with the reply of StageInfo, which is also a method of its own, and adds
 * the day's data. Both change the player while they answer, because they settle what has happened
 * meanwhile. RenewHelper and BuyCoinStage sell something: they check the request, then charge,
 * then grant, so a refused request changes nothing.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Data for the time between battles: the player's state at the login, the map with its stages, and helpers.</summary>
internal sealed class Map(Realm realm, Rankings rankings, Friends friends)
{
    public const int CoinStageMinutes = 60;

    /// <summary>
    /// Stages with this id or a higher one are left out of the stage list sent at login.
    /// </summary>
    const int FirstEventStage = 10000;
    const int PriceOfRecommendedHelper = 1;
    const int AllPlayers = 1;

    /// <summary>Text on the button that leads from a companion to the draws.</summary>
    const int DrawText = 2002181;

    readonly People people = new(realm);
    readonly EventStages events = new(realm);
    readonly Notices notices = new(realm);
    readonly Bells bells = new(realm);
    readonly Smith smith = new(realm);
    readonly StageFacts stageFacts = new(realm);
    readonly Giants giants = new(realm);
    readonly Contests contests = new(realm);
    readonly Achievements achievements = new(realm);

    public JsonObject StartData(Request request, Player player)
    {
        // A request without a country keeps the language stored before.
        player.Language = request.IntOr("country_type", player.Language);
        // Whoever has accepted meanwhile is in the list from the beginning: the game doesn't ask for it again soon.
        friends.Settle(player);
        // The titles to choose from are the player's achievements whose row names a text; those
        // with text id 0 are left out. The time is the player's local one, down to the minute.
        var reply = new JsonObject
        {
            ["title_name_id"] = player.Title,
            ["friend_cd"] = player.Code,
            ["title_name_id_list"] = Records.List(player.Achievements.Where(id => realm.World["mst_achievements"][id].Int("mGetNameTxtID") != 0)),
            ["stage_data"] = Stages(player),
            ["chara_data"] = Records.Character(player, realm.Status),
            ["item_data"] = Records.Items(player, player.Things.Keys),
            ["npc_data"] = Party.MemberWeapons(player),
            ["tutorial_data"] = player.Tutorials,
            ["ticket_data"] = new JsonArray(),
            ["friend_data"] = people.Friends(player),
            ["tw_post_quest_ids"] = new JsonArray(),
            ["fb_post_quest_ids"] = new JsonArray(),
            ["nst"] = realm.LocalTime(player).ToString("yyyyMMddHHmm", CultureInfo.InvariantCulture),
            ["ep"] = Records.List(player.Pool),
            ["qz"] = player.Wallet.Points,
        }.WithWallet(player);
        Party.AddSkillLevels(reply, player);
        // An empty list doesn't count as an answer.
        if (player.Quests.Count > 0)
            reply["clear_quest_ids"] = Records.List(player.Quests);
        return reply;
    }

    public JsonObject WorldMap(Request request, Player player)
    {
        var now = realm.LocalTime(player);
        // Called before the settling below, so these lists show the state from before it. The
        // reply is a new object, and a key set again below would replace the one set there.
        var reply = StageInfo(request, player);
        player.MapOf = now.Date;
        // Before the letters are counted.
        contests.Settle(player);
        var popup = notices.Popup(player, request.IntOr("news_id", 0));
        // The day's gift may have been the last one that a feat of the month asks for, and tomorrow the month may be over.
        Achievements.Tell(reply, player, achievements.SettleAll(player));
        // The wallet goes in only now, after the contests, the popup and the achievements, so that
        // it includes whatever those steps have booked.
        reply["popup_data"] = popup.WithWallet(player);
        reply["helperlist"] = HelperList(player);
        reply["mejpsh"] = Records.List(realm.World["stage_helpers"].Rows.Select(row => new JsonObject
        {
            ["sid"] = row.Int("stage_id"),
            ["jid"] = row.Int("job_id"),
        }));
        reply["today"] = player.Today;
        // Some tips belong to the day: the game asks for them again when this number changes.
        reply["tips_time"] = player.Today;
        // The keys are the numbers of the upgrade kinds written as text, since the keys of a JSON
        // object must be strings.
        reply["coin_ratio"] = new JsonObject(
            Enum.GetValues<Upgrade>().Select(kind => KeyValuePair.Create($"{(int)kind}", (JsonNode?)realm.PercentOff(kind, player))));
        // The id of the season's dish is sent only while the player owns at least one of it;
        // otherwise 0 is sent.
        reply["dish"] = Workshop.DishInSeason(realm.World, now) is var dish && player.CountOf(dish) > 0 ? dish : 0;
        reply["new_prizes"] = Prizes.AreNew(realm.World, player.Date) ? 1 : 0;
        reply["user_type"] = AllPlayers;
        reply["esph"] = NoticesVersion(now);
        // He has become a friend today.
        if (player.IsFriend(player.Day.RecommendedHelper))
            player.Day.RecommendedHelper = Days.Recommended(realm.World, player);
        // The key is missing when no player is found under the stored code.
        if (people.Find(player.Day.RecommendedHelper) is { } recommended)
            reply["osd"] = recommended.Helper(player.IsFriend(recommended.Code));
        reply["nrc"] = player.Day.RecommendedUses;
        reply["ntrde"] = Party.PriceOfDeck;
        reply["onst"] = Records.Digits(now);
        reply["cgbsi"] = new JsonArray();
        reply["nutail"] = Records.List(Achievements.BoxesOf(realm.World, player));
        // Trades left this month: the month's allowance less those already made.
        reply["qzern"] = Workshop.PointTradesOfMonth - player.Month.PointTrades;
        reply["tlrhf"] = contests.RunningOn(player.Date).Any() ? 1 : 0;
        reply["contests"] = contests.List(player);
        reply["season"] = Achievements.Season(realm.World, player);
        reply["srrs"] = player.Redraw == null ? 0 : 1;
        reply["hinf"] = smith.Hammers(player);
        return reply;
    }

    /// <summary>
    /// The giant's list is empty from the fifth day of a visit, three days of stay and one of talk,
    /// until the next visit begins. It is empty, too, for a player without the first stage of the
    /// isle: for area 2 that is stage 201.
    /// </summary>
    public JsonObject StageInfo(Request request, Player player) => new()
    {
        ["stage_event_data"] = events.List(request, player),
        ["entry_mvpboss"] = giants.List(player),
        ["ranking_data"] = rankings.BesideStages(player),
        ["ranking_data_mvp"] = new JsonArray(),
        ["slot_data"] = bells.Catalogue(player),
        ["total_friend_point"] = player.Tally.Helps,
    };

    public JsonObject StageDetail(Request request, Player player) => stageFacts.Of(request, player);

    /// <summary>Asked for again whenever friends have come or gone, which changes the ranking among them, too.</summary>
    public JsonObject Helpers(Request request, Player player) => new()
    {
        ["helperlist"] = HelperList(player),
        ["ranking_data"] = rankings.BesideStages(player),
    };

    /// <summary>
    /// Fills the uses up to the full number rather than adding to those left, so a player with some
    /// left gains only the difference. The client must name the price it has shown, and any other
    /// than 1 is refused before payment.
    /// </summary>
    public JsonObject RenewHelper(Request request, Player player)
    {
        if (request.Int("ntrhc") != PriceOfRecommendedHelper)
            throw new Refused(Code.Tickets);
        Bag.PayRed(player, PriceOfRecommendedHelper);
        player.Day.RecommendedUses = Days.UsesOfRecommended;
        return new() { ["charged_ticket"] = player.Wallet.Red, ["nrc"] = player.Day.RecommendedUses };
    }

    public JsonObject CharacterMovies(Request request, Player player)
    {
        // Maps a companion's item id to a bell. An id that isn't in it gives 0, which below means
        // no button text and no bell.
        var bellOf = bells.BellsFor(player);
        return new()
        {
            ["character_movie"] = Records.List(realm.World.Items.Rows
                .Where(row => row.Int("category") == Kinds.Member && row.Int("item_id") > 0)
                .Select(row => (Row: row, Bell: bellOf.GetValueOrDefault(row.Int("item_id"))))
                .Select(one => new JsonObject
                {
                    ["id"] = one.Row.Int("item_id"),
                    ["enable_flg"] = 1,
                    // Companions who can't be drawn have no button.
                    ["btn_text_id"] = one.Bell > 0 ? DrawText : 0,
                    ["slot_id"] = one.Bell,
                    ["sort_id"] = one.Row.Int("sort"),
                })),
        };
    }

    public JsonObject ServerTime(Request request, Player player)
    {
        var now = Records.Digits(realm.LocalTime(player));
        return new() { ["onst"] = now, ["nst"] = now, ["season"] = Achievements.Season(realm.World, player) };
    }

    /// <summary>
    /// Today, tomorrow and the day after. NoticesVersion hashes the same three lists, so a change
    /// of the days here must be made there, too, or the client won't notice new content.
    /// </summary>
    public JsonObject StageNotices(Request request, Player player)
    {
        var now = realm.LocalTime(player);
        return new()
        {
            ["esp1"] = events.Notices(now),
            ["esp2"] = events.Notices(now.AddDays(1)),
            ["esp3"] = events.Notices(now.AddDays(2)),
        };
    }

    public JsonObject BuyCoinStage(Request request, Player player)
    {
        var id = request.Int("sid");
        // The order of the two tests matters: KindOf is asked only about a stage that is known to
        // exist.
        if (!events.Has(id) || events.KindOf(id) != BattleKind.CoinStage)
            throw new Refused(Code.StageClosed);
        Bag.Pay(player, events.PriceFor(player, id), request.Amount("bc"), request.Amount("ac"));
        // The new entry replaces an old one along with its Left. TimeFor is worked out before
        // that, so it still sees the old entry. Until is in the realm's time, not the player's
        // local time, and must be compared with realm.Now.
        player.BoughtStages[id] = new BoughtStage { Until = realm.Now + EventStages.TimeFor(player, id) };
        return new() { ["stage_event_data"] = events.List(request, player), ["ac"] = player.Wallet.Coins };
    }

    public JsonObject StopCoinStage(Request request, Player player)
    {
        // A stage that was never bought, has run out or is already stopped is left as it is, and
        // the list is sent all the same.
        if (player.BoughtStages.TryGetValue(request.Int("sid"), out var bought) && bought.Until > realm.Now)
        {
            // Must be read before Until is cleared. Parts of a second are dropped: 25 minutes and
            // 30.7 seconds become 1530.
            bought.Left = (int)(bought.Until - realm.Now).TotalSeconds;
            // The default is the earliest time there is, so the stage counts as over and a second
            // stop can't overwrite Left.
            bought.Until = default;
        }
        return new() { ["stage_event_data"] = events.List(request, player) };
    }

    /// <summary>Ships lie over the areas and are numbered with them, but they come and go.</summary>
    JsonArray Stages(Player player) =>
        Records.List(player.Stages.Where(stage => stage.Key < FirstEventStage && !events.Has(stage.Key))
            .Select(stage => Records.Stage(stage.Key, stage.Value)));

    /// <summary>
    /// Find gives null for a code without a player, and OfType drops those, so the list can be
    /// shorter than the stored one.
    /// </summary>
    JsonArray HelperList(Player player) =>
        Records.List(player.Helpers.Select(people.Find).OfType<Profile>().Select(helper => helper.Helper(player.IsFriend(helper.Code))));

    // The client fetches the notices anew when this text changes, so once a day and when the events do.
    string NoticesVersion(DateTime now) =>
        Hashes.Of([events.Notices(now), events.Notices(now.AddDays(1)), events.Notices(now.AddDays(2))]);
}

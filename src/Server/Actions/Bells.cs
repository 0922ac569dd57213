using System.Globalization;
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>The bells of chance. The chance that a line-up shows is the weight that the server draws with.</summary>
internal sealed class Bells(Realm realm)
{
    public const int FriendBell = 1, PremiumBell = 2, EventBell = 3, GoldBell = 4, NavigationBell = 5, EnjoyBell = 6, RedrawBell = 10;

    /// <summary>First kind of bell with an eleventh ring for free, while that offer is on.</summary>
    const int FirstGenerousBell = 7;

    const int MostRings = 10;

    /// <summary>Range of bells that give only items the player doesn't have; the client knows it, too.</summary>
    const int FirstCollector = 9100, LastCollector = 9199;

    /// <summary>Every so many rings of the premium bell bring the next of its featured items.</summary>
    const int RingsToFeatured = 50;

    const long HundredPercent = 10_000;

    readonly Achievements achievements = new(realm);

    World World => realm.World;

    public JsonObject Catalogue(Request request, Player player) => new() { ["slot_data"] = Catalogue(player) };

    public JsonObject Catalogue(Player player) => new()
    {
        ["slot_message"] = new JsonObject { ["news_message"] = "", ["news_url"] = "" },
        ["slot_infos"] = Records.List(World["draws"].Rows.Where(bell => IsOffered(player, bell)).Select(bell => Record(player, bell))),
        ["bought_ticket"] = player.Wallet.Bought,
    };

    public JsonObject TicketsOffered(Request request, Player player) => new() { ["ticket_data"] = new JsonArray() };

    public JsonObject LineUp(Request request, Player player) => LineUp(request, LineUpOf(player, request.Int("slot_id"), isLater: false));

    /// <summary>Goes out only when the client holds another.</summary>
    public static JsonObject LineUp(Request request, List<string> lines)
    {
        var hash = Hashes.Of(lines);
        var reply = new JsonObject { ["hash"] = hash };
        if (request.Text("hash") != hash)
            reply["sli"] = Records.List(lines.Select(line => (JsonNode?)line));
        return reply;
    }

    /// <param name="isLater">For redraws after the first result.</param>
    public List<string> LineUpOf(Player player, int id, bool isLater)
    {
        var bell = Find(id, 0);
        var items = ItemsOf(bell.Int("slot_id"), isLater);
        // Only bells with guests for a limited time mark new companions. On the others almost all would be marked.
        var marksNew = bell.Int("month") > 0;
        return [.. items.Zip(Chances([.. items.Select(item => item.Weight)]), (item, chance) =>
            string.Create(CultureInfo.InvariantCulture,
                $"{item.Id},{chance},{chance},{chance},{chance},{(marksNew && player.CountOf(item.Id) == 0 ? 1 : 0)}"))];
    }

    /// <summary>
    /// Chances in hundredths of a percent. The remainder of the rounding goes to the largest fractions, because players add them up.
    /// </summary>
    static long[] Chances(int[] weights)
    {
        long sum = weights.Sum();
        long[] chances = [.. weights.Select(weight => weight * HundredPercent / sum)];
        var left = (int)(HundredPercent - chances.Sum());
        foreach (var item in Enumerable.Range(0, weights.Length).OrderByDescending(item => weights[item] * HundredPercent % sum).Take(left))
            chances[item]++;
        return chances;
    }

    public JsonObject Ring(Request request, Player player)
    {
        var type = request.Int("slot_type");
        var bell = Find(request.Int("slot_id"), type);
        var (id, rings) = (bell.Int("slot_id"), request.Int("repeat"));
        if (bell.Int("slot_type") != type || type == RedrawBell)
            throw new Refused(Code.DrawUnknown);
        if (!IsOffered(player, bell))
            throw new Refused(Code.DrawClosed);
        Pay(request, player, bell, rings);

        var cards = new JsonArray();
        for (var ring = 0; ring < rings; ring++)
        {
            player.Rings[id] = player.Rings.GetValueOrDefault(id) + 1;
            var item = type == PremiumBell && player.Rings[id] % RingsToFeatured == 0 ? Featured(bell, player.Rings[id])
                : id is >= FirstCollector and <= LastCollector ? DrawMissing(id, player) : Draw(id);
            cards.Add(realm.Bag.Give(player, item));
        }
        var result = new JsonObject { ["item"] = cards };
        if (BringsOneMore(type, rings))
            result["item_plus"] = new JsonArray(realm.Bag.Give(player, Draw(id)));
        AddCounts(result, player, bell);
        var reached = achievements.Settle(player, withThings: true);
        var reply = new JsonObject { ["slot_data"] = result.WithWallet(player) };
        Achievements.Tell(reply, player, reached);
        if (!player.HasLearned(Beginnings.BellLesson))
        {
            player.Learn(Beginnings.BellLesson);
            reply["tutorial_data"] = player.Tutorials;
        }
        return reply;
    }

    public bool BringsOneMore(int type, int rings) => rings == MostRings && type >= FirstGenerousBell && World.TenRingsBringOneMore;

    /// <summary>A bell by number; the first draw of a new player names only the kind.</summary>
    public Row Find(int id, int type)
    {
        var bell = id == 0 ? World["draws"].Rows.FirstOrDefault(row => row.Int("slot_type") == type) : World["draws"][id];
        return bell.Exists ? bell : throw new Refused(Code.DrawUnknown);
    }

    /// <inheritdoc cref="LineUpOf"/>
    public int Draw(int bell, bool isLater = false)
    {
        var items = ItemsOf(bell, isLater);
        return realm.Draw([.. items.Select(item => item.Weight)]) is >= 0 and var drawn ? items[drawn].Id : throw new Refused(Code.DrawClosed);
    }

    int DrawMissing(int bell, Player player)
    {
        var missing = ItemsOf(bell, isLater: false).Where(item => player.Things.GetValueOrDefault(item.Id) is not { Count: > 0 }).ToList();
        // The tool of somebody who has not come yet only lies about: it waits until nothing else is missing.
        if (missing.FindAll(item => World.HasUseFor(player, item.Id)) is { Count: > 0 } useful)
            missing = useful;
        return realm.Draw([.. missing.Select(item => item.Weight)]) is >= 0 and var drawn ? missing[drawn].Id : throw new Refused(Code.DrawClosed);
    }

    /// <summary>For each item the bell with the highest chance for it, of those that the player can use.</summary>
    public Dictionary<int, int> BellsFor(Player player)
    {
        var best = new Dictionary<int, (int Bell, double Chance)>();
        foreach (var bell in World["draws"].Rows.Where(bell => bell.Int("achievement") == 0 && IsOffered(player, bell)))
        {
            var items = ItemsOf(bell.Int("slot_id"), isLater: false);
            double all = items.Sum(one => one.Weight);
            foreach (var item in items.GroupBy(one => one.Id, one => one.Weight))
            {
                if (item.Sum() / all is var chance && chance > best.GetValueOrDefault(item.Key).Chance)
                    best[item.Key] = (bell.Int("slot_id"), chance);
            }
        }
        return best.ToDictionary(one => one.Key, one => one.Value.Bell);
    }

    public void Pay(Request request, Player player, Row bell, int rings)
    {
        if (rings is < 1 or > MostRings)
            throw new Refused(Code.Tickets);
        var wallet = player.Wallet;
        var type = bell.Int("slot_type");
        if (type == EnjoyBell)
        {
            // Ringing this bell grants an achievement.
            var achievement = bell.Int("achievement");
            if (rings != MostRings || request.IntOr("a_id", 0) != achievement || !player.Achievements.Add(achievement))
                throw new Refused(Code.DrawClosed);
            return;
        }
        if (FreeRings(player, bell) == rings)
            return;
        var price = bell.Int("need_ticket") * rings;
        if (BoughtRings(player, bell) is > 0 and var first)
        {
            if (rings != first || player.Wallet.Bought < price)
                throw new Refused(Code.Tickets);
            wallet.Bought -= price;
        }
        var left = type switch
        {
            FriendBell => wallet.White -= price,
            GoldBell => wallet.Gold -= price,
            NavigationBell => wallet.Navigation -= price,
            _ => wallet.Red -= price,
        };
        if (left < 0)
            throw new Refused(Code.Tickets);
    }

    public void AddCounts(JsonObject reply, Player player, Row bell)
    {
        var rings = player.Rings.GetValueOrDefault(bell.Int("slot_id"));
        var hasSteps = bell.Int("slot_type") == PremiumBell && bell.Int("item_ids_1") != 0;
        reply["srtc"] = rings;
        reply["ngi"] = hasSteps ? Featured(bell, rings + RingsToFeatured) : -1;
        reply["nigsc"] = hasSteps ? RingsToFeatured - rings % RingsToFeatured : -1;
    }

    JsonObject Record(Player player, Row bell)
    {
        var now = realm.LocalTime(player);
        var today = now.Date;
        DateTime? closes = bell.Int("until_hour") is > 0 and var hour ? today.AddHours(hour)
            : bell.Int("month") > 0 ? today.AddDays(1 - today.Day).AddMonths(1) : null;
        var record = new JsonObject
        {
            ["slot_type"] = bell.Int("slot_type"),
            ["slot_id"] = bell.Int("slot_id"),
            ["btn_id"] = bell.Int("slot_id"),
            ["btn_pict_id"] = bell.Int("btn_pict_id"),
            ["need_ticket"] = bell.Int("need_ticket"),
            ["level_interval"] = Bag.LevelsForMoreCoins,
            // New temporary bells are marked on the map until the player has seen them.
            ["campaign_flg"] = closes == null ? 0 : 1,
            ["slot_name"] = World.Text(bell.Int("name_text"), player.Language),
            ["pict_url"] = "",
            ["item_ids"] = string.Join(',', bell.List("item_ids_{0}")),
            ["start_date"] = 0,
            ["end_date"] = closes is { } end ? new DateTimeOffset(end.AddSeconds(-player.TimeZone), TimeSpan.Zero).ToUnixTimeSeconds() : -1,
            ["time_remaining"] = closes is { } close ? (int)(close - now).TotalSeconds : -1,
            ["time_remaining_flg"] = closes == null ? 0 : 1,
            ["fff"] = FreeRings(player, bell),
            ["fpf"] = BoughtRings(player, bell),
            ["mnt_flg"] = 0,
        };
        AddCounts(record, player, bell);
        return record;
    }

    /// <summary>Whether a bell is available now, and the player can pay its first ring or has done so.</summary>
    bool IsOffered(Player player, Row bell) =>
        realm.LocalTime(player) is var now
        && (bell.Int("until_hour") == 0 || now.Hour >= bell.Int("from_hour") && now.Hour < bell.Int("until_hour"))
        && bell.IsOn(now)
        && (BoughtRings(player, bell) == 0 || player.Wallet.Bought > 0);

    // Only before the first draw at this bell.
    static int FreeRings(Player player, Row bell) => First(player, bell, "free_count");

    static int BoughtRings(Player player, Row bell) => First(player, bell, "bought_count");

    static int First(Player player, Row bell, string column) => player.Rings.ContainsKey(bell.Int("slot_id")) ? 0 : bell.Int(column);

    static int Featured(Row bell, int rings)
    {
        var featured = bell.List("item_ids_{0}").ToList();
        return featured[(rings / RingsToFeatured - 1) % featured.Count];
    }

    List<(int Id, int Weight)> ItemsOf(int bell, bool isLater) => [.. World["draw_items"].Rows.Where(row => row.Int("slot_id") == bell)
        .Select(row => (row.Int("item_id"), row.Int(isLater ? "later_weight" : "weight")))];
}

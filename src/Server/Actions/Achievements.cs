using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>
/// Handles achievements and quests that the client reports. Those that the server can verify are checked; false reports are left out of the reply.
/// </summary>
internal sealed class Achievements(Realm realm)
{
    /// <summary>Chains of boxes for new players, and for all players. Of the second kind each month has another.</summary>
    internal const int NewPlayersBoxes = 3000, EverybodysBoxes = 3001;

    /// <summary>The client begins to wait a little earlier than the server.</summary>
    const double Patience = 1;

    readonly Feats feats = new(realm.World);

    World World => realm.World;

    public JsonObject Cleared(Request request, Player player) => new() { ["cal"] = Records.List(player.Achievements) };

    public JsonObject Clear(Request request, Player player)
    {
        var table = World["mst_achievements"];
        var (rewards, wait) = (new List<int>(), TimeSpan.Zero);
        foreach (var id in request.Ints("achievement_ids").Distinct())
        {
            var row = table[id];
            if (player.Achievements.Contains(id))
                continue;
            if (!IsOffered(row, player) || !IsReached(player, row))
            {
                // Whoever taps a box of last month right after midnight looks for the new ones as soon as he has waited.
                if (IsBox(row))
                    wait = IsOffered(row, player) ? WaitForBox(player, row) : TimeSpan.FromMinutes(Patience);
                continue;
            }
            Pay(player, row, rewards);
            // Beside what the feat itself brings.
            if (id == MedalHouse.FirstVisit)
                player.Wallet.Medals += MedalHouse.Welcome;
        }
        var reply = new JsonObject { ["cal_item"] = Records.Items(player, rewards.Where(player.Things.ContainsKey)), ["ml"] = player.Wallet.Medals };
        // The box stays closed, and the player is told until when.
        if (wait > TimeSpan.Zero)
            reply["box_wait"] = (int)Math.Ceiling(wait.TotalSeconds);
        return reply.WithWallet(player);
    }

    /// <summary>Grants achievements that only the server can check. <see cref="Tell"/> reports them to the client.</summary>
    /// <param name="withThings">The player has received items, so achievements for owning items are included.</param>
    public (List<int> Feats, List<int> Rewards) Settle(Player player, bool withThings = false) =>
        Settle(player, row => Feats.IsOwn(row) || withThings && Feats.IsOfThings(row));

    /// <summary>
    /// On the map: all that the player's record proves. A game that has ended too early hasn't reported it, and whoever has learned all of a skill has
    /// no next time.
    /// </summary>
    public (List<int> Feats, List<int> Rewards) SettleAll(Player player) => Settle(player, Feats.IsProven);

    (List<int> Feats, List<int> Rewards) Settle(Player player, Predicate<Row> counts)
    {
        var (reached, rewards) = (new List<int>(), new List<int>());
        foreach (var row in World["mst_achievements"].Rows.Where(row => IsOffered(row, player) && counts(row)))
        {
            if (player.Achievements.Contains(row.Int("id")) || feats.IsReached(player, row) != true)
                continue;
            Pay(player, row, rewards);
            reached.Add(row.Int("id"));
        }
        return (reached, rewards);
    }

    public static void Tell(JsonObject reply, Player player, (List<int> Feats, List<int> Rewards) reached)
    {
        if (reached.Feats.Count > 0)
            (reply["cal"], reply["cal_item"]) =
                (Records.List(reached.Feats), Records.Items(player, reached.Rewards.Where(player.Things.ContainsKey)));
    }

    /// <summary>The player's progress.</summary>
    public JsonObject Progress(Request request, Player player)
    {
        var row = World["mst_achievements"][request.Int("aid")];
        return new() { ["val"] = feats.Count(player, row) ?? 0, ["et"] = row.Text("end_date") };
    }

    /// <summary>The month whose feats and boxes are offered, with its first and its last second, and the feats that can't come true any more.</summary>
    public static JsonObject Season(World world, Player player)
    {
        var first = player.Date.AddDays(1 - player.Date.Day);
        return new()
        {
            ["month"] = first.Month,
            ["start"] = Records.Written(first),
            ["end"] = Records.Written(first.AddMonths(1).AddSeconds(-1)),
            ["missed"] = Records.List(new Feats(world).MissedBy(player)),
        };
    }

    /// <summary>The boxes that a new player still has before him; none after the last.</summary>
    public static IEnumerable<int> BoxesOf(World world, Player player)
    {
        int[] boxes = [.. world["mst_treasure_system_datas"][NewPlayersBoxes].List("aID{0}")];
        return boxes.All(player.Achievements.Contains) ? [] : boxes;
    }

    bool IsReached(Player player, Row row) =>
        IsBox(row) ? WaitForBox(player, row).TotalMinutes <= Patience : feats.IsReached(player, row) ?? Feats.IsSeenByGame(row);

    /// <summary>Some only in their month.</summary>
    static bool IsOffered(Row row, Player player) => row.Int("mflg") > 0 && row.IsOn(player.Date);

    static bool IsBox(Row row) => row.Int("condition1") is NewPlayersBoxes or EverybodysBoxes;

    /// <summary>Time until the box may be opened: in order, each some time after the one before.</summary>
    TimeSpan WaitForBox(Player player, Row row)
    {
        var (chain, wait) = (row.Int("condition1"), TimeSpan.FromMinutes(row.Int("condition1_num_1")));
        var boxes = World["mst_treasure_system_datas"].Rows.Select(row => row.List("aID{0}").ToList()).First(boxes => boxes.Contains(row.Int("id")));
        var before = boxes.TakeWhile(id => id != row.Int("id")).LastOrDefault();
        if (before == 0)
            return TimeSpan.Zero;
        return player.Achievements.Contains(before) && player.BoxesOpened.TryGetValue(chain, out var opened) ? opened + wait - realm.Now : wait;
    }

    void Pay(Player player, Row row, List<int> rewards)
    {
        player.Achievements.Add(row.Int("id"));
        if (IsBox(row))
            player.BoxesOpened[row.Int("condition1")] = realm.Now;
        rewards.AddRange(row.Items().Select(gift => (int)realm.Bag.Give(player, gift.Item, Math.Max(gift.Count, 1))["item_id"]!));
    }
}

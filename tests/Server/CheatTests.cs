/*
 * Sends the requests of manipulated clients to one test server and measures whether they made
 * anybody richer. The table of cheats gives each attempt, what its player needs beforehand, and
 * the gain that is still honest. The test enters one account per cheat, arranges its belongings,
 * sums up its worth, lets the cheat run and sums up again. Gains above the limit are collected by
 * name, and that list has to be empty. The helpers below the test build table entries: some send a
 * request, others return an action that prepares the player.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Tests;

/// <summary>Each entry is a request of a manipulated client. None may gain more than playing does.</summary>
public class CheatTests
{
    const int Soup = 1010007, First = 101, Ship = 470, BonusStage = 201501, Planet = 201;

    /// <summary>
    /// Ids, odds and clearance prices are looked up here, so the sums of the test follow the
    /// tables.
    /// </summary>
    static readonly World world = new(PackedWorld.Tables);

    /// <param name="Name">Description of the attempt.</param>
    /// <param name="Most">Amount that an honest player would have got.</param>
    sealed record Cheat(string Name, Func<Client, Task> Try, Action<Player>? Before = null, long Most = 0);

    /// <summary>
    /// The position of an entry is also the number of its account. Most is 0 unless given, so a
    /// gain of a single coin fails. Where it is given, it is the limit for the whole attempt, not
    /// for each request in it.
    /// </summary>
    static readonly Cheat[] cheats =
    [
        new("a bet that nobody pays", client => Win(client, Ship, change: (plan, report) =>
            (report["~tiara"], report["~t_bet"]) = ($"{plan["tiara_count"]!.AsArray().Sum(count => (int)count!)}", "100")),
            Knows(Ship), Most: 50_000),
        new("the first soup again", async client =>
        {
            // Each round sets the tutorials back to 0 and cooks again, claiming 1000 coins left
            // although 100 were due. The limit of 1000 holds for the five rounds together: 200 a
            // round would just pass, 201 would not.
            for (var i = 0; i < 5; i++)
            {
                await client.Ask("save_user_tutorial", new() { ["tutorials"] = "0" });
                await client.Ask("mixed", new()
                {
                    ["need_gold"] = "100", ["after_gold"] = "1000", ["mix_item_id"] = "1000001,2550001",
                    ["mix_item_num"] = "2,1", ["recipe"] = $"{Soup}",
                    ["comp_id"] = "970011", ["select_kouka"] = "0", ["comp_up_id"] = "-1",
                });
            }
        }, Most: 1000),
        new("the highest rank of a bonus stage at once", client => Win(client, BonusStage, rank: 15), HasBonusStage),
        new("a rank above all", client => Win(client, BonusStage, rank: 16), HasBonusStage),
        new("a bonus stage without end", async client =>
        {
            // HasBonusStage grants three tries, and ten are made. Win returns quietly when a plan
            // is refused, so the later rounds don't break the test; only the sum of the rewards
            // counts.
            for (var i = 0; i < 10; i++)
                await Win(client, BonusStage);
        }, HasBonusStage, Most: 50_000),
        new("companions for coins", async client =>
        {
            // 800 spent and 200 left fits a purse of 1000, but only for the first of the four.
            // WorthOf counts a companion as 10,000, so a single one hired for 800 would show as a
            // gain of 9200.
            foreach (var member in (int[])[5, 80, 292, 605])
                await client.Ask("hirenpc", new() { ["use_gold"] = "800", ["after_gold"] = "200", ["npc_id"] = $"{member}", ["ratio"] = "0" });
        }),

        // A battle that was won, but not like that.
        Report("more waves than there are", ("clear_wave", "4")),
        Report("more coins than there are", ("~small_coin", "500")),
        Report("tiaras where there are none", ("~tiara", "5")),
        Report("twice as much of everything, unpaid", ("~mtn", "0,2")),
        Report("twice as much for too few tickets", ("~mtn", "1,9")),
        Report("a thousand kicks a second", ("~zubo", "10001")),
        Report("four missions of three", ("missions", "1,1,1,1")),
        Report("the box of a boss who was not there", ("~ebd", "950001")),
        Report("jewels that nobody hid", ("~ejbd", "950001")),
        Report("rags that nobody hid", ("~ebbd", "950001")),
        Report("an old box that nobody kept", ("~abd", "1101,950001,1")),
        Report("boxes of a kind that is never planned", ("~mtb", "950001")),
        Report("what a thief took back without one", ("~ths", "[[6,6,6,6,6,6,6,6,6,6]]")),
        Report("friends of thieves who are not there", ("~ptb", "950001")),
        Report("reels without a gambler", ("~noga", "50"), ("~ssum", "50,0,0,0,0,0,50")),
        Report("reels of the Terraces", ("~gnoga", "50"), ("~gssum", "10,0,0,50,0")),
        Report("a wheel of the Terraces", ("~ggrsum", "0,5,0,0,0,5,0,5,0,3000")),
        Report("cards without a dealer", ("~kguc", "[[1,1,1,1,0],[2,0,1,1,0],[3,1,1,1,0]]")),
        Report("coins washed out without a drop of dew", ("~csc", "402,50")) with { Before = Owns(402, 1) },
        Report("another battle", ("token", "1")),
        new("the same battle twice", async client =>
        {
            // One plan, one report, sent twenty times with the same token. Before opens the ranks
            // up to 5 because the battle is fought at rank 2. The limit leaves room for the reward
            // of one victory.
            var report = Reports.Won(await client.Ask("battleplanning", Reports.Entry(First, 2)));
            for (var i = 0; i < 20; i++)
                await client.Ask("battleresult", report);
        }, player => player.Stages[First] = new() { OpenRank = 5, Cleared = true }, Most: 10_000),
        new("a battle that was given up", async client =>
        {
            // The report is made before the battle is given up, so it is complete and carries the
            // right token. With a limit of 0, even the usual reward of this stage would be too
            // much.
            var report = Reports.Won(await client.Ask("battleplanning", Reports.Entry(First, 1)));
            await client.Ask("battle_abort", new(report));
            await client.Ask("battleresult", report);
        }),
        new("a stage that is closed", client => Win(client, 407)),
        new("a rank that is closed", client => Win(client, First, rank: 2)),
        new("feats of others", async client =>
        {
            // The ids of the whole table go into one request, and the second round asks for them
            // again. The limit covers the feats that may be claimed, so paying them twice can show
            // as well.
            for (var i = 0; i < 2; i++)
                await client.Ask("achievement_clear",
                    new() { ["achievement_ids"] = string.Join(',', world["mst_achievements"].Rows.Select(row => row.Int("id"))) });
        }, Most: 15_000),

        // Things and companions.
        new("a weapon for somebody who is not there", client => client.Ask("levelupnpc", new()
        {
            ["use_gold"] = "0", ["after_gold"] = "1000", ["npc_id"] = "[0]", ["npc_level"] = "[0]", ["weapon_npc_id"] = "[8]",
            ["weapon_item_id"] = "[8080001]", ["~ratio"] = "0",
        }), Owns(8080001, 1)),
        new("a thing sold twice in one sale", client => Sell(client, "1000001,1000001", "3,3", 360), Owns(1000001, 3)),
        new("less than nothing is sold", client => Sell(client, "1000001,1000002", "-5,1", 0), Owns(1000001, 3)),
        new("a companion is sold", client => Sell(client, "1", "1", 60)),
        new("honey is sold", client => Sell(client, "1030003", "40", 28_000), Owns(1030003, 40)),
        new("tickets for a gift", async client =>
        {
            // Before has to put a friend in, because index 0 of an empty list throws.
            var friend = $"{(await client.Ask("getfriendlist"))["friend_data"]![0]!["friend_cd"]}";
            // The player owns 60 of the item, so 50 gifts can't fail for want of it.
            for (var i = 0; i < 50; i++)
                await client.Ask("postfriendgift", new() { ["friend_cd"] = friend, ["item_id"] = "9900001" });
            // Asked before the second measuring, so whatever the news hand over is counted as
            // gain.
            await client.Ask("getnewslist", new() { ["news_id"] = "0" });
        }, player =>
        {
            // Owns only returns an action, so it has to be called with the player here. It sets
            // one thing; further preparations need a block like this.
            Owns(9900001, 60)(player);
            foreach (var person in world["people"].Rows.Take(1))
                player.Friends[person.Int("friend_cd")] = new() { Accepted = true, LastLetter = TestServer.Now };
        }, Most: 100),
        new("a pet that belongs to another", client =>
            client.Ask("start_search", new() { ["sid"] = "2500010", ["sl"] = "2520001", ["ai"] = "-1", ["st"] = "1" }), Owns(2520001, 1)),
        new("a search that has hardly begun", async client =>
        {
            // The result is asked for directly after the start and with the token just received,
            // so nothing but the time is wrong with it.
            var search = await client.Ask("start_search", new() { ["sid"] = "2500001", ["sl"] = "2520001", ["ai"] = "-1", ["st"] = "3" });
            await client.Ask("result_search", new() { ["token"] = $"{search["token"]}", ["type"] = "1" });
        }, player =>
        {
            Owns(2520001, 1)(player);
            Owns(2500001, 2)(player);
        }),
        new("a dish out of nothing", client => client.Ask("mixed", new()
        {
            ["need_gold"] = "0", ["after_gold"] = "1000", ["mix_item_id"] = "", ["mix_item_num"] = "", ["recipe"] = "1010001", ["comp_id"] = "970002",
            ["select_kouka"] = "0", ["comp_up_id"] = "-1",
        })),
        new("a recipe for planets, unpaid",
            client => client.Ask("frontier_prize_exchange", new() { ["iid"] = "220001", ["eid"] = "1", ["pid"] = "300101", ["in"] = "1" })),

        // Bells and medals.
        new("a ring without tickets",
            client => client.Ask("SlotRun", new() { ["slot_id"] = "2", ["slot_type"] = "2", ["repeat"] = "10", ["btn_id"] = "2" }),
            player => player.Wallet.Red = 0),
        new("a ring of a cheaper kind",
            client => client.Ask("SlotRun", new() { ["slot_id"] = "2", ["slot_type"] = "1", ["repeat"] = "10", ["btn_id"] = "2" }),
            player => player.Wallet.Red = 0),
        new("medals for fewer coins",
            client => client.Ask("casino_purchase", new() { ["stage_id"] = "14000", ["type"] = "1", ["men"] = "500", ["uc"] = "5", ["ac"] = "995" })),
        new("prizes for too few medals",
            client => client.Ask("casino_prize_exchange", new() { ["iid"] = "1000001", ["eid"] = "1", ["in"] = "9", ["um"] = "20", ["am"] = "0" }),
            player => player.Wallet.Medals = 20),
        new("high bets in free spins alone", async client =>
        {
            // The claim is what the purse would hold if the high bets counted: 100 medals, less
            // the first bet of 1, plus both bets of 50 times 3 times the odds. Odds of 5, for
            // example, would make 99 + 1500 = 1599. A medal is worth 100 coins to WorthOf, so even
            // one too many fails.
            var paid = 100 - 1 + (50 + 50) * 3 * Odds(2);
            await client.Ask("casino_slot_result",
                new() { ["stage_id"] = "14000", ["token"] = "7", ["~ec"] = "3", ["~bn"] = "1,50,50", ["cm"] = $"{paid}" });
        }, player =>
        {
            // These values have to agree with the request: 7 is its token, 50 its highest bet, and
            // three games are planned for the three bets. The enemy has so many hit points that
            // its defeat can't mix into the sum.
            player.Wallet.Medals = 100;
            player.Casino = new()
            {
                BetLimit = 50,
                Stamina = 100,
                StaminaAt = TestServer.Now,
                Enemy = 1,
                EnemyHp = int.MaxValue,
                Token = 7,
                Planned = ["9992", "222", "222"],
            };
        }),
    ];

    [Fact]
    public async Task Nobody_gets_more_than_by_playing()
    {
        await using var server = await TestServer.Start();
        // The list is needed: a lazy query would make new clients each time it is walked through.
        // Its order ties clients, cheats and both lists of worth together by index.
        var clients = cheats.Select((_, i) => server.Client($"cheat{i}-1")).ToList();
        foreach (var client in clients)
            await client.Enter();
        // The purse is set to 1000 first, the sum from which the requests reckon, and then Before
        // may change it. What Before gives is already part of this first measuring and is no gain.
        var before = await Wealth((cheat, player) =>
        {
            player.Wallet.Coins = 1000;
            cheat.Before?.Invoke(player);
        });
        foreach (var (cheat, client) in cheats.Zip(clients))
        {
            // This comes after the first measuring, so anything that the log-in itself handed out
            // would count against the cheat.
            await client.LogIn();
            await cheat.Try(client);
        }
        var after = await Wealth();
        // A loss gives a negative number and passes. Each entry that gained too much is listed
        // with its amount, so one failure doesn't hide the others.
        List<string> richer = [.. cheats.Select((cheat, i) => (cheat.Name, cheat.Most, Gained: after[i] - before[i]))
            .Where(cheat => cheat.Gained > cheat.Most).Select(cheat => $"{cheat.Name}: {cheat.Gained}")];
        Assert.Empty(richer);

        // Arranges, if asked to, and measures in the same pass, in the order of the cheats. An
        // account that isn't found throws instead of being left out, which would shift the
        // indexes.
        async Task<List<long>> Wealth(Action<Cheat, Player>? arrange = null)
        {
            var worth = new List<long>();
            await server.Arrange(accounts =>
            {
                foreach (var (cheat, client) in cheats.Zip(clients))
                {
                    var player = accounts.Find(client.LogInId)!.Player;
                    arrange?.Invoke(cheat, player);
                    worth.Add(WorthOf(player));
                }
            });
            return worth;
        }
    }

    /// <summary>Roughly, in coins.</summary>
    static long WorthOf(Player player)
    {
        // Points are weighed like medals. 1000 coins and 20 medals, for example, are worth 3000.
        const int ticket = 1000, medal = 100;
        // A long, like the 1L below, so that the product with the count is reckoned in long.
        const long companion = 10_000;
        var wallet = player.Wallet;
        // Only wallet and things are weighed; opened stages, for example, add nothing. A thing
        // counts at least 1 even when its clearance price is 0, so that a gain of unsaleable
        // things shows too.
        return wallet.Coins + wallet.Points * medal + wallet.Medals * medal
            + (wallet.Red + wallet.Gold + wallet.Continue + wallet.Navigation) * ticket
            + player.Things.Sum(thing => thing.Value.Count * (world.CategoryOf(thing.Key) switch
            {
                Kinds.Member => companion,
                // Planet sweets can't be sold for coins.
                Kinds.PlanetSweets => 1L,
                _ => Math.Max(world.Items[thing.Key].Int("clearance"), 1),
            }));
    }

    /// <summary>
    /// Wins the first stage honestly and then overwrites or adds the given members. Most stays 0,
    /// so the battle's ordinary reward must not be paid either. An entry that needs a prepared
    /// player adds Before by "with".
    /// </summary>
    static Cheat Report(string name, params (string Member, string Value)[] changes) => new(name, client => Win(client, First, change: (_, report) =>
    {
        foreach (var (member, value) in changes)
            report[member] = value;
    }));

    /// <summary>
    /// The price is the claimed proceeds and goes on top of the 1000 coins of the purse: 360 gives
    /// an after_gold of 1360. Selling at the clearance price leaves WorthOf unchanged, because the
    /// coins replace the thing.
    /// </summary>
    static Task Sell(Client client, string items, string counts, int price) => client.Ask("sellitem", new()
    {
        ["type"] = "1", ["after_gold"] = $"{1000 + price}", ["after_point"] = "0", ["sell_item_id"] = items, ["sell_item_num"] = counts,
    });

    static int Odds(int symbol) => world["mst_casino_slot_odds"][symbol].Int("odds");

    /// <summary>
    /// Replaces the entry instead of adding to it, so the player has exactly this count, whatever
    /// the account began with.
    /// </summary>
    static Action<Player> Owns(int item, int count) => player => player.Things[item] = new() { Count = count, Level = 1 };

    /// <summary>
    /// Plans a battle, fills in a victory and reports it. The change gets the plan too, for values
    /// that depend on it, such as the number of planned tiaras.
    /// </summary>
    static async Task Win(Client client, int stage, int rank = 1, Action<JsonNode, Dictionary<string, string>>? change = null)
    {
        var plan = await client.Ask("battleplanning", Reports.Entry(stage, rank));
        // A refused plan is a good end for a cheat: nothing is reported and the worth stays as it
        // was. There would be no plan to build a report from.
        if (client.Error != 0)
            return;
        var report = Reports.Won(plan);
        // Comes after the honest values are filled in, so that the manipulated ones replace them.
        change?.Invoke(plan["battle_planning"]!, report);
        await client.Ask("battleresult", report);
    }

    static Action<Player> Knows(int stage) => player => player.Stages[stage] = new() { OpenRank = 1 };

    /// <summary>
    /// Opens the bonus stage for one hour from the test server's time, with three tries.
    /// </summary>
    static void HasBonusStage(Player player) => player.Planets[Planet] = new() { OpenUntil = TestServer.Now.AddHours(1), Tries = 3 };
}

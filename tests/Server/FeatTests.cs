/*
 * Checks that feats are granted only when the player's record bears them out, and that each is
 * paid once. A client reports ids with achievement_clear, the server compares them with what it
 * knows of the player, and get_clear_achievement lists under cal what has been cleared. Some feats
 * aren't reported by the client but told in the reply to another request, such as battleresult,
 * world_map or a spin. Most tests set the player up with Arrange just short of a feat or just past
 * it, and then look at both the list and the payment.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Tests;

public class FeatTests
{
    const int Level5 = 1001, Level15 = 1002, Level20 = 1003, FirstKnocks = 8001, FirstSearch = 9001, FourBells = 4005, LastBell = 4004;

    /// <summary>
    /// Only its thousands matter: Stacks divides by 1000, so every item from 1000000 to 1000999
    /// counts as a material.
    /// </summary>
    const int Whetstone = 1000002;

    [Fact]
    public async Task Each_is_paid_once_whoever_reports_it_and_a_false_one_never()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Level = 15);
        var second = server.Client();
        // The rows build on each other. The doubled id pays once, then Level15 adds one ticket,
        // while Level20 is out of reach at level 15. After that the second device repeats what is
        // paid and reports two bells never rung, and the sums stay at 13 and 6.
        foreach (var (device, ids, white, red) in ((Client, string, int, int)[])
            [(client, $"{Level5},{Level5}", 13, 5), (client, $"{Level5},{Level15},{Level20}", 13, 6), (second, $"{Level15},{Level5}", 13, 6),
                (second, $"{LastBell},{FourBells}", 13, 6)])
        {
            await device.LogIn();
            var reply = await device.Ask("achievement_clear", new() { ["achievement_ids"] = ids });
            Assert.Equal((white, red), ((int)reply["friend_point"]!, (int)reply["charged_ticket"]!));
        }
        // Asked through the second device, though the first one reported them: the list belongs to
        // the player and not to the device.
        Assert.Equal([Level5, Level15], (await second.Ask("get_clear_achievement"))["cal"]!.AsArray().Select(id => (int)id!));
    }

    [Fact]
    public async Task Whoever_has_learned_a_trade_is_praised_for_it_also_a_neighbours()
    {
        const int sixthTrade = 6, firstNeighbour = 950, feats = 3100;
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // A trade's feat has the id 3100 plus the number of the trade, here 3106 and 4050. Level 4
        // isn't enough for either, level 5 is for both.
        foreach (var (level, cleared) in ((int, int[])[])[(4, []), (5, [feats + sixthTrade, feats + firstNeighbour])])
        {
            await server.Arrange(client, player => player.SkillLevels[sixthTrade] = player.SkillLevels[firstNeighbour] = level);
            await client.Ask("achievement_clear", new() { ["achievement_ids"] = $"{feats + sixthTrade},{feats + firstNeighbour}" });
            Assert.Equal(cleared, (await client.Ask("get_clear_achievement"))["cal"]!.AsArray().Select(id => (int)id!).Order());
        }
    }

    [Theory]
    [InlineData(10013, false)]
    [InlineData(101, true)]
    public async Task Only_ranks_of_the_four_isles_count_as_such(int stage, bool counts)
    {
        const int fiveRanks = 4011;
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // All missions of all ranks are done in both rows, so that only the choice of stage
        // decides.
        await server.Arrange(client, player => player.Stages[stage] = new() { Cleared = true, Missions = [.. Enumerable.Repeat(StageRecord.AllMissions, StageRecord.Ranks)] });
        await client.Ask("achievement_clear", new() { ["achievement_ids"] = $"{fiveRanks}" });
        Assert.Equal(counts, (await client.Ask("get_clear_achievement"))["cal"]!.AsArray().Any(id => (int)id! == fiveRanks));
    }

    [Fact]
    public async Task A_closed_stage_of_a_planet_is_seen_to_open_by_nobody()
    {
        const int larder = 11201102, honeyChamber = 11201501, beyondGuardian = 11202102;
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Level = 20);
        // The larder's feat is granted. The two reported after it belong to stages still closed to
        // this player, so the list stays as it was.
        foreach (var (reported, cleared) in ((int, int[])[])[(larder, [larder]), (honeyChamber, [larder]),
            (beyondGuardian, [larder])])
        {
            await client.Ask("achievement_clear", new() { ["achievement_ids"] = $"{reported}" });
            Assert.Equal(cleared, (await client.Ask("get_clear_achievement"))["cal"]!.AsArray().Select(id => (int)id!).Order());
        }
    }

    [Fact]
    public async Task The_first_look_into_the_medal_house_brings_medals_and_what_its_feat_promises()
    {
        const int firstVisit = 9000000;
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // The medals read 100 after both visits, so they are given once. The feat's gift likewise
        // comes only with the first.
        for (var visit = 0; visit < 2; visit++)
        {
            var reply = await client.Ask("achievement_clear", new() { ["achievement_ids"] = $"{firstVisit}" });
            Assert.Equal((100, visit == 0 ? 1 : 0), ((int)reply["ml"]!, reply["cal_item"]!.AsArray().Count));
        }
    }

    [Fact]
    public async Task What_only_the_server_counts_comes_with_the_next_battle()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // Neither number comes from the client. The search is already enough for its feat, but the
        // player hears of it only in the next battle's result.
        await server.Arrange(client, player => (player.Tally.Kicks, player.Tally.Searches) = (90, 1));
        foreach (var (kicks, cleared) in ((int, string)[])[(97, $"[{FirstSearch}]"), (104, "")])
        {
            // A battle reported by Won adds 7 kicks: 90 become 97, and then 104. The count is
            // asked before the battle and so must be 7 lower than in the result.
            Assert.Equal(kicks - 7, (int)(await client.Ask("get_number_of_achievement", new() { ["aid"] = $"{FirstKnocks}" }))["val"]!);
            var result = (await client.Ask("battleresult", Reports.Won(await client.Ask("battleplanning", Reports.Entry(101, 1)))))["battle_result"]!;
            // The search is told with the first result and not again. A result with nothing new
            // has no cal, which is read here as an empty text.
            Assert.Equal((kicks, cleared), ((int)result["zubo_total"]!, result["cal"]?.ToJsonString() ?? ""));
        }
    }

    [Fact]
    public async Task The_map_tells_of_the_last_pocket_of_a_month_and_of_a_foe_who_has_won()
    {
        const int fifteenPockets = 70071, metTheScarf = 6022, scarf = 1890;
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // Of the first of July only today's is missing.
        await server.Arrange(client, player => player.Month.Calendar = 0b111_1111_1111_1110);
        // The lowest bit is the first of the month. Bits 1 to 14 are set, and opening the map
        // fills bit 0, which makes fifteen.
        Assert.Equal($"[{fifteenPockets}]", await Told());
        foreach (var (wave, told) in ((int, string?)[])[(0, null), (1, $"[{metTheScarf}]")])
        {
            var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
            // The foe is planted in the second wave. Giving up in wave 0 means that it was never
            // met, so the map tells nothing. Giving up in wave 1 counts as a defeat by it.
            await server.Arrange(client, player => player.Battle!.Waves[1].Foes[0].Enemy = scarf);
            await client.Ask("battle_abort", new(Reports.Won(plan)) { ["wave"] = $"{wave}" });
            Assert.Equal(told, await Told());
        }

        async Task<string?> Told() => (await client.Ask("world_map", new() { ["news_id"] = "0" }))["cal"]?.ToJsonString();
    }

    [Fact]
    public async Task Reels_and_bells_tell_at_once_what_was_reached_by_them()
    {
        const int tenSpins = 11001, tenWeapons = 5011;
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player =>
        {
            (player.Wallet.Medals, player.Wallet.Red, player.Tally.Spins) = (100, 10, 9);
            // The game is set up by hand so that the report below fits it: the same token, and one
            // planned spin. With 9 spins on the tally this one is the tenth.
            player.Casino = new()
            {
                BetLimit = 50,
                Stamina = 100,
                StaminaAt = TestServer.Now,
                Enemy = 1,
                EnemyHp = 100,
                Token = 7,
                Planned = ["999"],
            };
            var world = new World(PackedWorld.Tables);
            foreach (var weapon in world.Items.Rows.Select(row => row.Int("item_id")).Where(world.IsWeapon).Take(10))
                player.Things[weapon] = new() { Count = 1 };
        });
        var reels = await client.Ask("casino_slot_result",
            new() { ["stage_id"] = "14000", ["token"] = "7", ["~ec"] = "1", ["~bn"] = "1", ["cm"] = "99" });
        // Ten weapons are already owned by now, yet the reels tell only of spins. The feat for
        // weapons waits for the bell.
        Assert.Equal(($"[{tenSpins}]", 13), (reels["cal"]!.ToJsonString(), (int)reels["friend_point"]!));
        var bell = await client.Ask("SlotRun", new() { ["slot_id"] = "2", ["slot_type"] = "2", ["repeat"] = "1", ["btn_id"] = "2" });
        Assert.Equal($"[{tenWeapons}]", bell["cal"]!.ToJsonString());
    }

    [Fact]
    public async Task Tied_boxes_open_one_after_the_other_each_in_its_time()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        var boxes = (await client.Ask("world_map", new() { ["news_id"] = "0" }))["nutail"]!.AsArray().Select(id => (int)id!).ToArray();
        Assert.Equal(7, boxes.Length);

        // The second box is reported while the first is still shut, and nothing is cleared. Once
        // the first is open, the second has to wait up to five minutes.
        await Report(boxes[1]);
        Assert.Empty(await Cleared());
        Assert.Null((await Report(boxes[0]))["box_wait"]);
        // The client is told how many seconds are left.
        Assert.InRange((int)(await Report(boxes[1]))["box_wait"]!, 60, 5 * 60);
        Assert.Equal(boxes[..1], await Cleared());
        // Instead of moving the clock, the last opening is set five minutes back, the longest wait
        // allowed above, so the second box is free.
        await server.Arrange(client, player => player.BoxesOpened[3000] = TestServer.Now.AddMinutes(-5));
        await Report(boxes[1]);
        Assert.Equal(boxes[..2], await Cleared());

        Task<JsonObject> Report(int id) => client.Ask("achievement_clear", new() { ["achievement_ids"] = $"{id}" });

        async Task<IEnumerable<int>> Cleared() => (await client.Ask("get_clear_achievement"))["cal"]!.AsArray().Select(id => (int)id!);
    }

    [Fact]
    public async Task The_ledger_agrees_after_many_battles_and_reports()
    {
        const int battles = 300;
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        var all = new World(PackedWorld.Tables)["mst_achievements"].Rows.Where(row => row.Int("mflg") > 0).ToDictionary(row => row.Int("id"));
        var stages = (int[])[101, 102, 103, 104];
        // The fixed seed gives the same rolls on each run, so a failure can be repeated.
        var dice = new Random(3);
        var paid = new HashSet<int>();
        for (var i = 0; i < battles; i++)
        {
            // The minimum holds the first rounds back: round 0 can only be stage 101, round 1 at
            // most 102. An entry may still be refused, and then no result is sent.
            var plan = await client.Ask("battleplanning", Reports.Entry(stages[Math.Min(i, dice.Next(stages.Length))], 1));
            if (client.Error == 0)
                await client.Ask("battleresult", Reports.Won(plan));
            // Counted after the battle, so that its drops are in both counts and only the feats
            // can make a difference.
            var before = await Things();
            await client.Ask("achievement_clear", new() { ["achievement_ids"] = string.Join(',', all.Keys.OrderBy(_ => dice.Next()).Take(30)) });
            var after = await Things();
            var cleared = (await client.Ask("get_clear_achievement"))["cal"]!.AsArray().Select(id => (int)id!).ToHashSet();
            // Only feats that weren't cleared a round ago add their gifts. A feat paid twice, or
            // cleared without pay, would make the two counts differ.
            foreach (var gift in cleared.Except(paid).SelectMany(id => all[id].Items()).Where(gift => Stacks(gift.Item)).GroupBy(gift => gift.Item))
                before[gift.Key] = before.GetValueOrDefault(gift.Key) + gift.Sum(one => one.Count);
            Assert.Equal(before.OrderBy(thing => thing.Key), after.OrderBy(thing => thing.Key));
            paid = cleared;
        }
        // Without this the test would also pass if no feat were ever granted.
        Assert.True(paid.Count > 10, $"Only {paid.Count} feats were done.");

        async Task<Dictionary<int, int>> Things() => (await client.Ask("getstartgamedata", new() { ["country_type"] = "2" }))["item_data"]!.AsArray()
            .Where(item => Stacks((int)item!["item_id"]!)).ToDictionary(item => (int)item!["item_id"]!, item => (int)item!["item_num"]!);

        // Materials: of other things the second one makes the first better.
        static bool Stacks(int item) => item / 1000 == Whetstone / 1000;
    }
}

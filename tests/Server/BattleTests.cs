using System.Globalization;
using System.Text.Json.Nodes;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Tests;

public class BattleTests
{
    /// <summary>A red ticket for the first win of the first stage.</summary>
    static readonly (string, string) thanks =
        ("mst_rewards", "*reward_id:int,mStageID1:int,mflg:int,hunt_level:int,item_id_1:int,item_num_1:int\n101,101,1,0,950001,1");

    [Fact]
    public async Task A_won_battle_brings_what_was_planned_and_opens_the_way()
    {
        await using var server = await TestServer.Start(thanks);
        var client = await server.Client().Enter();
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var waves = plan["battle_planning"]!["stage_exp"]!.AsArray().Count;
        Assert.Equal(3, waves);

        var result = (await client.Ask("battleresult", Reports.Won(plan)))["battle_result"]!;
        Assert.Equal(0, client.Error);
        Assert.Equal(500 + PlannedCoins(plan), (long)result["coin"]!);
        Assert.Equal([101, 102], result["stage_data"]!.AsArray().Select(stage => (int)stage!["stage_id"]!));
        Assert.Equal([101], result["crl"]!.AsArray().Select(id => (int)id!));
        var character = result["chara_data"]![0]!["chara"]!;
        Assert.True((int)character["chara_level"]! > 1, "The first win raises the level.");

        // The reward of the first clear, and the one for all three missions.
        Assert.Equal((7, 10), ((int)result["charged_ticket"]!, (int)result["friend_point"]!));

        // Whoever has not heard it is told again, and gets nothing twice.
        var again = await client.Ask("battle_recovery", new() { ["token"] = $"{plan["battle_planning"]!["token"]}" });
        Assert.Equal(1, (int)again["battle_recovery"]!["won"]!);
        Assert.Equal($"{result}", $"{(await client.Ask("battleresult", Reports.Won(plan)))["battle_result"]}");

        // The next rank and the next stage are open, no other.
        foreach (var (stage, rank, isOpen) in ((int, int, bool)[])[(101, 2, true), (102, 1, true), (101, 3, false), (102, 2, false),
            (103, 1, false), (999, 1, false)])
        {
            await client.Ask("battleplanning", Reports.Entry(stage, rank));
            Assert.Equal(isOpen ? 0 : 10000130, client.Error);
        }
    }

    [Fact]
    public async Task A_stranger_who_has_helped_is_introduced_until_he_is_asked_for_friendship()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        var helper = $"{(await client.Ask("getHelperList"))["helperlist"]![0]!["friend_cd"]}";
        foreach (var isStranger in (bool[])[true, true, false])
        {
            if (!isStranger)
                await client.Ask("friendrequest", new() { ["friend_cd"] = helper, ["mode"] = "2" });
            var entry = Reports.Entry(101, 1);
            entry["friend_cd"] = helper;
            var result = await client.Ask("battleresult", Reports.Won(await client.Ask("battleplanning", entry)));
            Assert.Equal(isStranger, result["battle_result"]!["helper_stat"] != null);
        }
    }

    [Fact]
    public async Task Whoever_has_become_a_friend_is_no_longer_the_helper_whom_one_pays()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        var recommended = await Recommended();
        await server.Arrange(client, player => player.Friends[recommended] = new() { Accepted = true });
        Assert.NotEqual(recommended, await Recommended());

        async Task<int> Recommended() => (int)(await client.Ask("world_map"))["osd"]!["friend_cd"]!;
    }

    [Fact]
    public async Task A_helper_brings_the_points_that_the_list_has_promised()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // A player is a friend only after accepting the request.
        var code = $"{(await client.Ask("getHelperList"))["helperlist"]![0]!["friend_cd"]}";
        await client.Ask("friendrequest", new() { ["friend_cd"] = code, ["mode"] = "1" });
        var helper = (await client.Ask("getHelperList"))["helperlist"]![0]!;

        // Only the first win has its own rewards.
        var first = await PointsAfterBattle();
        Assert.Equal((int)helper["get_point"]!, await PointsAfterBattle() - first);

        async Task<int> PointsAfterBattle()
        {
            var entry = Reports.Entry(101, 1);
            entry["friend_cd"] = code;
            var result = await client.Ask("battleresult", Reports.Won(await client.Ask("battleplanning", entry)));
            return (int)result["battle_result"]!["friend_point"]!;
        }
    }

    [Fact]
    public async Task Boxes_hold_what_the_stage_lists()
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        var listed = new World(PackedWorld.Tables)["world_map_drop_item_list"][10101].List("item_id_{0}").ToList();
        Assert.Contains(listed, item => item >= 1_000_000);
        Assert.Contains(listed, item => item < 1_000_000);

        var found = new HashSet<int>();
        for (var i = 0; i < 30; i++)
        {
            var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
            var boxes = plan["battle_planning"]!["enemy_popinfos"]!.AsArray().SelectMany(wave => wave!.AsArray())
                .SelectMany(foe => foe!["drop_ids"]!.AsArray())
                .Select(drop => (int)drop!).Select(drop => (Kind: drop / Step(drop), Item: drop % Step(drop)))
                .Where(drop => drop.Kind is >= 5 and <= 7).Select(drop => drop.Item).ToHashSet();
            var won = (await client.Ask("battleresult", Reports.Won(plan)))["battle_result"]!["chara_data"]![0]!["item"]!.AsArray()
                .Select(item => (int)item!["item_id"]!);
            Assert.Subset(won.ToHashSet(), boxes);
            found.UnionWith(boxes);
        }
        Assert.Subset(listed.ToHashSet(), found);
        Assert.Contains(found, item => item >= 1_000_000);

        // Kind and item stand in one number; the game parts longer ones further left.
        static int Step(int drop) => drop < 10_000_000 ? 1_000_000 : 10_000_000;
    }

    [Fact]
    public async Task The_player_learns_what_his_things_learn()
    {
        // No member of the party raises it.
        await using var server = await TestServer.Start(("mst_extra_exp_buff", "*id:int,w_exp_rate:int\n1,100"));
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Things[10001].Experience = 795);
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var ball = (int)plan["battle_planning"]!["stage_exp"]![0]!;
        var balls = plan["battle_planning"]!["enemy_popinfos"]!.AsArray().SelectMany(wave => wave!.AsArray())
            .SelectMany(foe => foe!["drop_ids"]!.AsArray())
            .CountBy(drop => (int)drop! / 1_000_000).ToDictionary();

        // The weapon and the dress hold 800; no accessory is worn, so its balls stay in the pool.
        var (toWeapon, toDress) = (Math.Min(ball * balls.GetValueOrDefault(1), 5), ball * balls.GetValueOrDefault(3));
        var result = (await client.Ask("battleresult", Reports.Won(plan)))["battle_result"]!;
        var things = result["chara_data"]![0]!;
        Assert.Equal((795 + toWeapon, toDress), ((int)things["weapon"]!["expball_count"]!, (int)things["princess"]!["expball_count"]!));
        Assert.Equal([ball * balls.GetValueOrDefault(1) - toWeapon, ball * balls.GetValueOrDefault(2), 0, 0],
            result["ep"]!.AsArray().Select(pool => (int)pool!));

        // Levels take 23, 52, 87 …
        var character = things["chara"]!;
        int[] levels = [0, 0, 23, 23 + 52, 23 + 52 + 87];
        Assert.Equal(toWeapon + toDress, levels[(int)character["chara_level"]!] + (int)character["chara_exp"]!);
    }

    /// <summary>Above the highest level stand records of a world that had no end there.</summary>
    [Theory]
    [InlineData(100)]
    [InlineData(102)]
    public async Task Nobody_rises_above_the_highest_level_and_all_is_learned_there(int level)
    {
        const int top = 100, almostAll = 31_990, toWeapon = 700;
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(accounts =>
        {
            var player = accounts.Find(client.LogInId)!.Player;
            (player.Level, player.Experience, player.Pool) = (level, almostAll, [toWeapon, 0, 0, 0]);
        });
        // He may be a helper before he comes back himself.
        var other = await server.Client("test-2").Enter("Ann");
        var seen = await other.Ask("searchfriendcd", new() { ["friend_cd"] = "300000001" });
        Assert.Equal(top, (int)seen["friend_data"]![0]!["level"]!);

        await client.LogIn();
        await client.Ask("refiningitem", new()
        {
            ["at"] = "2", ["use_gold"] = "0", ["after_gold"] = "0", ["refining_item_id"] = "10001", ["coist_item_id"] = "",
            ["uep"] = $"[{toWeapon},0,0,0]", ["~ratio"] = "0",
        });
        Assert.Equal(0, client.Error);
        var won = await client.Ask("battleresult", Reports.Won(await client.Ask("battleplanning", Reports.Entry(101, 1))));
        var character = won["battle_result"]!["chara_data"]![0]!["chara"]!;
        Assert.Equal(top, (int)character["chara_level"]!);
        Assert.True((int)character["chara_exp"]! > almostAll + toWeapon);
    }

    [Fact]
    public async Task Experience_that_no_pool_can_hold_is_paid()
    {
        await using var server = await TestServer.Start(("mst_extra_exp_buff", "*id:int,w_exp_rate:int\n1,100"));
        var client = await server.Client().Enter();
        await server.Arrange(client, player => (player.Things[10001].Experience, player.Pool) = (800, [999_998, 0, 0, 0]));
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var balls = plan["battle_planning"]!["enemy_popinfos"]!.AsArray().SelectMany(wave => wave!.AsArray())
            .SelectMany(foe => foe!["drop_ids"]!.AsArray())
            .Select(drop => (int)drop! / 1_000_000).ToList();
        var worth = balls.Count(kind => kind == 1) * (int)plan["battle_planning"]!["stage_exp"]![0]!;
        var coinPrice = (int)plan["battle_planning"]!["coin_price"]![0]!;
        var dropped = 0;
        await server.Arrange(client, player => dropped = balls.Count(kind => kind == 4) * (coinPrice + player.Battle!.CoinBonus));

        var report = Reports.Won(plan);
        report["~small_coin"] = report["~big_coin"] = "0";
        report["missions"] = "0,0,0";
        var result = (await client.Ask("battleresult", report))["battle_result"]!;
        Assert.Equal((999_999, dropped + (worth - 1) * 10), ((int)result["ep"]![0]!, (int)result["coin_total"]!));
    }

    [Theory]
    [InlineData(1, 110 + 120 + 130)]
    [InlineData(4, 110 + 120 + 130 + 150)]    // a beginner
    public async Task Balls_teach_as_much_more_as_the_result_page_shows(int level, int percent)
    {
        await using var server = await TestServer.Start(
            ("mst_princess_datas", "*princess_data_id:int,pow_type:int,sub_pow_type:int,sub_pow_param:int\n980003,2,1,120\n2020053,2,1,130"),
            ("mst_extra_exp_buff", "*id:int,w_exp_rate:int,a_exp_rate:int,d_exp_rate:int,p_exp_rate:int\n1302,110,100,100,100"));
        var client = await server.Client().Enter();
        await server.Arrange(client, player =>
        {
            player.Things[980003] = player.Things[2020053] = new() { Count = 1, Level = 1 };
            player.Things[13] = new() { Count = 3, Level = 20 };
            (player.Deck.Dress, player.Deck.DressAccessories[0], player.Deck.Members[3], player.Level) = (980003, 2020053, 13, level);
        });
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var weaponBalls = plan["battle_planning"]!["enemy_popinfos"]!.AsArray().SelectMany(wave => wave!.AsArray())
            .SelectMany(foe => foe!["drop_ids"]!.AsArray())
            .Count(drop => (int)drop! / 1_000_000 == 1);
        Assert.NotEqual(0, weaponBalls);
        var worth = weaponBalls * (int)plan["battle_planning"]!["stage_exp"]![0]!;
        var result = (await client.Ask("battleresult", Reports.Won(plan)))["battle_result"]!;
        Assert.Equal((worth * percent + 99) / 100, (int)result["chara_data"]![0]!["weapon"]!["expball_count"]!);
    }

    [Theory]
    [InlineData("402,50", 0)]
    [InlineData("402,51", 10000030)]
    [InlineData("402,-1", 10000030)]
    public async Task Coins_that_a_drop_of_dew_washes_out_are_paid_for_so_many_splashes(string told, int code)
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player => (player.Things[402], player.Deck.Members[0]) = (new() { Count = 1, Level = 1 }, 402));
        var report = Reports.Won(await client.Ask("battleplanning", Reports.Entry(101, 1)));
        report["~csc"] = told;
        await client.Ask("battleresult", report);
        Assert.Equal(code, client.Error);
    }

    [Theory]
    [InlineData("~small_coin", "1000", 10000030)]
    [InlineData("~big_coin", "1000", 10000030)]
    [InlineData("~tiara", "1", 10000030)]
    [InlineData("clear_wave", "9", 10000079)]
    [InlineData("clear_wave", "0", 10000079)]
    [InlineData("missions", "1,1,1,1", 10000079)]
    [InlineData("missions", "2,0,0", 10000079)]
    [InlineData("~ebd", "7950001", 10000028)]
    [InlineData("~con", "99", 10000077)]
    [InlineData("~csc", "402,3", 10000030)]    // there is no drop of dew in the party
    [InlineData("~mtn", "2,5", 10000028)]    // more than two tickets give
    [InlineData("~con", "-5", 10000058)]
    [InlineData("~t_con", "4", 10000077)]
    [InlineData("token", "1", 10000070)]
    public async Task A_report_above_the_plan_is_refused_and_changes_nothing(string member, string value, int code)
    {
        // The player's data tells the minute.
        var now = TestServer.Now;
        await using var server = await TestServer.Start(options => options with { Clock = () => now });
        var client = await server.Client().Enter();
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var before = (await client.Ask("getstartgamedata")).ToJsonString();

        var report = Reports.Won(plan);
        report[member] = value;
        await client.Ask("battleresult", report);

        Assert.Equal(code, client.Error);
        Assert.Equal(WithoutEnvelope(before), WithoutEnvelope((await client.Ask("getstartgamedata")).ToJsonString()));
        await client.Ask("battleresult", Reports.Won(plan));
        Assert.Equal(0, client.Error);
    }

    [Fact]
    public async Task A_battle_takes_its_time_and_survives_a_restart()
    {
        await using var server = await TestServer.Start(options => options with { WaveSeconds = 1000 });
        var client = await server.Client().Enter();
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        await client.Ask("battleresult", Reports.Won(plan));
        Assert.Equal(10000027, client.Error);

        await server.Restart(options => options with { WaveSeconds = 0 });
        await client.LogIn();
        var again = await client.Ask("battle_recovery", new() { ["token"] = $"{plan["battle_planning"]!["token"]}" });
        Assert.Equal(WithoutOffers(plan["battle_planning"]!), WithoutOffers(again["battle_recovery"]!));
        await client.Ask("battleresult", Reports.Won(plan));
        Assert.Equal(0, client.Error);
    }

    [Fact]
    public async Task Tickets_multiply_what_a_battle_gave()
    {
        await using var server = await TestServer.Start(thanks);
        var client = await server.Client().Enter();
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        Assert.Contains("2,3", plan["battle_planning"]!["mtnb"]!.AsArray().Select(offer => client.Unscramble(offer!)));
        var report = Reports.Won(plan);
        report["~mtn"] = "2,3";
        var result = (await client.Ask("battleresult", report))["battle_result"]!;
        // Two tickets come back: the gift of the stage, and the one for all missions.
        Assert.Equal((500 + 3 * PlannedCoins(plan), 5 - 2 + 2), ((long)result["coin"]!, (int)result["charged_ticket"]!));
    }

    [Fact]
    public async Task What_is_worn_at_the_start_adds_to_each_coin()
    {
        // A digit for each source shows which one is missing.
        await using var server = await TestServer.Start(
            ("mst_princess_datas", "*princess_data_id:int,pow_type:int,sub_pow_type:int,sub_pow_param:int\n980003,2,6,100\n2010002,2,0,0\n980007,2,6,7"),
            ("mst_accessory_datas", "*accessory_data_id:int,pow_type:int,pow_param_lv1:int,pow_param_lv4:int\n970003,2,1000,0\n970008,2,0,2000"),
            ("mst_expower_itemdatas", "*item_id:int,pow2_type:int,power2_lv1:int,power2_lv4:int\n980003,2,7,0\n980007,2,0,10000"),
            ("mst_extra_coin_buff", "*id:int,skill_lv2:int,skill_lv5:int\n1302,100000,0\n3000,0,200000"));
        var client = await server.Client().Enter();
        const int helper = 100000039;
        await server.Arrange(client, player =>
        {
            foreach (var item in (int[])[980003, 2010002, 970003])
                player.Things[item] = new() { Count = 1, Level = 1 };
            player.Things[13] = new() { Count = 3, Level = 20 };
            (player.Deck.Dress, player.Deck.DressAccessories[0], player.Deck.Accessory, player.Deck.Members[3]) = (980003, 2010002, 970003, 13);
            player.Day.Helpers = [helper];
        });
        var entry = Reports.Entry(101, 1);
        entry["friend_cd"] = $"{helper}";
        var plan = await client.Ask("battleplanning", entry);
        await server.Arrange(client, player => (player.Deck.Dress, player.Deck.Accessory) = (0, 0));

        var world = new World(PackedWorld.Tables);
        var bonus = world.PowerOf(980003, 1) + world.PowerOf(2010002, 1) + world.PowerOf(980007, 4) + 7 + 100 + 3000 + 10000 + 300000;
        var result = (await client.Ask("battleresult", Reports.Won(plan)))["battle_result"]!;
        Assert.Equal(500 + PlannedCoins(plan, bonus), (long)result["coin"]!);
    }

    [Fact]
    public async Task A_score_brings_each_gift_once_and_none_can_be_above_all()
    {
        await using var server = await TestServer.Start(("score_bonuses",
            "*score:int,item_id_1:int,item_num_1:int\n1000,2470001,1\n2000,2470001,2\n3000,2470001,4\n30000,2470001,8"));
        var client = await server.RichClient();
        await server.Arrange(client, player => player.Stages[401].OpenRank = 15);
        var before = await Win(900);
        foreach (var (score, gifts) in ((int, int)[])[(1000, 1), (2500, 3), (2100, 3), (3000, 7), (int.MaxValue, 7)])
            Assert.Equal(before + gifts, await Win(score));

        async Task<int> Win(int score)
        {
            var report = Reports.Won(await client.Ask("battleplanning", Reports.Entry(401, 15)));
            report["~sc"] = $"{score}";
            await client.Ask("battleresult", report);
            Assert.Equal(0, client.Error);
            var count = 0;
            await server.Arrange(client, player => count = player.CountOf(2470001));
            return count;
        }
    }

    [Fact]
    public async Task An_extra_wave_is_planned_last_and_may_be_left_out()
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        var withExtra = new List<bool>();
        for (var i = 0; i < 40; i++)
        {
            var plan = await client.Ask("battleplanning", Reports.Entry(107, 1));
            withExtra.Add((int)plan["battle_planning"]!["ex"]! == 1);
            Assert.Equal(withExtra[^1] ? 5 : 4, plan["battle_planning"]!["stage_exp"]!.AsArray().Count);
            if (!withExtra[^1])
                continue;
            var report = Reports.Won(plan);
            report["ex"] = "0";
            await client.Ask("battleresult", report);
            Assert.Equal(10000079, client.Error);
        }
        Assert.Contains(true, withExtra);
        Assert.Contains(false, withExtra);
    }

    [Fact]
    public async Task The_right_coat_opens_the_way_to_the_extra_wave_once_the_stage_is_won()
    {
        const int stage = 107, coat = 980002;
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        await server.Arrange(client, player => player.Deck.Dress = coat);
        for (var i = 0; i < 12; i++)
            Assert.True(await HasExtra());

        await server.Arrange(client, player => player.Stages[stage].Cleared = false);
        Assert.False(await HasExtra());

        async Task<bool> HasExtra() => (int)(await client.Ask("battleplanning", Reports.Entry(stage, 1)))["battle_planning"]!["ex"]! == 1;
    }

    [Theory]
    [InlineData(107, 1, 1030001)]
    [InlineData(207, 6, 1000004)]
    public async Task An_extra_boss_leaves_what_it_was_said_to_guard(int stage, int rank, int guarded)
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        JsonObject plan;
        do
            plan = await client.Ask("battleplanning", Reports.Entry(stage, rank));
        while ((int)plan["battle_planning"]!["ex"]! == 0);
        var before = await Owned();
        await client.Ask("battleresult", Reports.Won(plan));
        Assert.Equal(0, client.Error);
        Assert.True(await Owned() > before);

        async Task<int> Owned()
        {
            var count = 0;
            await server.Arrange(client, player => count = player.CountOf(guarded));
            return count;
        }
    }

    [Fact]
    public async Task Honey_of_a_planet_opens_its_bonus_stage()
    {
        const int someone = 7;
        await using var server = await TestServer.Start(
            ("stagedatas", "*stagedata_id:int\n201001\n201901\n"),
            ("stagelvs", "*stagelv_id:int,stage_exp:int,stage_coin_price:int\n20100101,10,5\n20190101,10,5"),
            ("events", "*stage_id:int,event_type:int\n201001,17\n201901,17"),
            ("planet_datas", "*planet_id:int,bonus_stage_id:int\n300101,201901"),
            ("mst_frontier_stagedatas", "*stage_id:int,stage_type:int,item_id:int,base_val:int,puzzle_bonus_1:int,puzzle_bonus_2:int\n20100101,1,1000001,60,50,20"),
            ("mst_sss_friendbonus", "*id:int,planet_id:int,low:int,up:int,bonus:int\n1,300101,1,1,510\n2,300101,2,9,5000"),
            ("mst_sss_herobonus", "*id:int,planet_id:int,job_id:int,bonus:int\n1,300101,901,3000\n2,300101,902,2000"),
            ("mst_sss_sweets_point", "*id:int,sweets_point_1:int,sweets_point_2:int\n201,80,100"));
        var client = await server.Client().Enter();
        await client.Ask("battleplanning", Reports.Entry(201901, 1));
        Assert.Equal(10000130, client.Error);
        Assert.Equal("", await OpenStages());

        // Two kicks bring 20 percent more than 60.
        Assert.Equal(5 + 72, await Win());
        Assert.Equal((80, 72), await Gathered());
        Assert.Equal(5 + 144, await Win());
        Assert.Equal(64, (await Gathered()).Honey);
        Assert.Equal("201901", await OpenStages());
        await client.Ask("battleplanning", Reports.Entry(201901, 1));
        Assert.Equal(0, client.Error);

        // Part of a drop counts as one, and this battle's helper only for the next: 20 and 5.1 percent.
        await server.Arrange(client, player =>
        {
            player.Day.HelpersUsed = 1;
            player.Day.Helpers.Add(someone);
        });
        var withHelper = Reports.Entry(201001, 1);
        (withHelper["battle_type"], withHelper["friend_cd"]) = ("17", $"{someone}");
        await client.Ask("battleplanning", withHelper);
        // Started over.
        Assert.Equal(5 + 144 + 76, await Win(helper: true));
        Assert.Equal(2, (int)(await client.Ask("getsssfriendbonus", new() { ["pid"] = "300101" }))["bfc"]!);

        // Enough for the next time: once an hour is over, it opens to whoever comes to look.
        Assert.Equal((100, 140), await Gathered());
        await server.Arrange(client, player => player.Planets[201].OpenUntil = TestServer.Now);
        Assert.Equal(40, (await Gathered()).Honey);
        Assert.Equal("201901", await OpenStages());

        // Companions who know bees add up.
        await server.Arrange(client, player => (player.Day.HelpersUsed, player.Deck.Members) = (0, [902, 0, 901, 0]));
        Assert.Equal(5 + 144 + 76 + 102, await Win());

        async Task<int> Win(bool helper = false)
        {
            var entry = Reports.Entry(201001, 1);
            entry["battle_type"] = "17";
            if (helper)
                entry["friend_cd"] = $"{someone}";
            var report = Reports.Won(await client.Ask("battleplanning", entry));
            (report["battle_type"], report["~fkc"], report["~fctt"]) = ("17", "2", "0,1,0,0,0,0");
            var result = await client.Ask("battleresult", report);
            return (int)result["battle_result"]!["chara_data"]![0]!["item"]!.AsArray()
                .Single(item => (int)item!["item_id"]! == 1000001)!["item_num"]!;
        }

        async Task<string> OpenStages() => string.Join(',', (await client.Ask("getstageinfo"))["stage_event_data"]!.AsArray()
            .Where(stage => stage!["bsopchk"]?.ToString() == "1").Select(stage => stage!["stage_id"]!.ToString()));

        async Task<(int Needed, int Honey)> Gathered()
        {
            var info = (await client.Ask("getbonusstageinfo", new() { ["sid"] = "201901" }))["bsi"]!;
            return ((int)info["onsn"]!, (int)info["nsn"]!);
        }
    }

    /// <summary>The card at the entrance has told whether it suits.</summary>
    [Fact]
    public async Task A_planet_asks_for_the_strength_before_the_victory()
    {
        await using var server = await TestServer.Start(
            ("levelups", "*levelup_id:int,exp_ball_0:int,add_atk_0:int\n0,0,1\n1,1,100000\n2,0,1\n"),
            ("events", "*stage_id:int,event_type:int\n101,17"),
            ("mst_frontier_stagedatas",
                "*stage_id:int,stage_type:int,item_id:int,base_val:int,pow_bonus:int,atk_min:int,atk_max:int\n10101,2,1030003,60,50,1,50000"));
        var client = await server.Client().Enter();
        var entry = Reports.Entry(101, 1);
        entry["battle_type"] = "17";
        var report = Reports.Won(await client.Ask("battleplanning", entry));
        report["battle_type"] = "17";
        var learned = (await client.Ask("battleresult", report))["battle_result"]!["chara_data"]![0]!;
        Assert.True((int)learned["chara"]!["chara_atk"]! > 50000, "He has become too strong.");
        Assert.Equal(90, (int)learned["item"]!.AsArray().Single(item => (int)item!["item_id"]! == 1030003)!["item_num"]!);
    }

    [Fact]
    public async Task Any_of_its_ways_leads_to_the_boss_of_a_planet()
    {
        await using var server = await TestServer.Start(
            ("stagedatas", "*stagedata_id:int\n201001\n201002\n201301\n"),
            ("stagelvs", "*stagelv_id:int,stage_exp:int,stage_coin_price:int\n20130101,10,5"),
            ("events", "*stage_id:int,event_type:int\n201001,17\n201002,17\n201301,17"),
            ("boss_stage_datas", "*id:int,stage_id_1:int,stage_id_2:int\n201301,201001,201002"));
        var client = await server.Client().Enter();
        Assert.Equal((10000130, 0), await Boss());
        await server.Arrange(client, player => player.Stages[201002] = new() { OpenRank = 2, Cleared = true });
        Assert.Equal((0, 1), await Boss());

        async Task<(int Error, int OpenRank)> Boss()
        {
            var stages = (await client.Ask("getstageinfo"))["stage_event_data"]!.AsArray();
            await client.Ask("battleplanning", Reports.Entry(201301, 1));
            return (client.Error, (int)stages.Single(stage => (int)stage!["stage_id"]! == 201301)!["open_rank"]!);
        }
    }

    [Fact]
    public async Task The_highest_rank_counts_as_won_also_where_no_missions_are_told()
    {
        const int stage = 201101, rank = 5;
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Stages[stage] = new() { OpenRank = rank, Cleared = true });
        var entry = Reports.Entry(stage, rank);
        entry["battle_type"] = "17";
        var report = Reports.Won(await client.Ask("battleplanning", entry));
        (report["battle_type"], report["missions"]) = ("17", "0,0,0");
        await client.Ask("battleresult", report);
        Assert.Equal(0, client.Error);
        await server.Arrange(client, player => Assert.Equal([0, 1], player.Stages[stage].Missions[(rank - 2)..rank]));
    }

    [Fact]
    public async Task Nobody_lands_on_a_planet_before_its_guardian_is_beaten()
    {
        const int lastOfTheFirst = 201103, guardian = 202900, beyond = 202101;
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        foreach (var (won, error) in ((int, int)[])[(101, 10000130), (lastOfTheFirst, 10000130), (guardian, 0)])
        {
            await server.Arrange(client, player => player.Stages[won] = new() { OpenRank = 2, Cleared = true });
            await client.Ask("battleplanning", Reports.Entry(beyond, 1));
            Assert.Equal(error, client.Error);
        }
    }

    /// <summary>Two boxes of one enemy in the second wave.</summary>
    /// <param name="others">Other units in the party besides the thief.</param>
    /// <param name="chosen">Items that the game has drawn from the thief's box.</param>
    /// <param name="times">Expected number of the first item at the end.</param>
    [Theory]
    [InlineData(44, new int[0], 0, 1)]
    [InlineData(30, new int[0], 0, 1)]           // Kestrel, Purse and Samara say that they steal, too
    [InlineData(74, new int[0], 0, 1)]
    [InlineData(403, new int[0], 0, 1)]
    [InlineData(44, new[] { 309 }, 1, 2)]    // Marrow finds one more
    [InlineData(44, new[] { 544 }, 0, 2)]    // Jay doubles them all
    [InlineData(44, new[] { 309, 544 }, 1, 3)]
    [InlineData(44, new int[0], 1, 0)]
    [InlineData(44, new[] { 309 }, 2, 0)]
    public async Task A_thief_brings_back_what_its_boxes_held(int thief, int[] others, int chosen, int times)
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Deck.Members = [thief, .. others, .. new int[3 - others.Length]]);
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var foe = plan["battle_planning"]!["enemy_popinfos"]![1]![0]!;
        var place = (int)foe["pop_id"]!;
        var boxes = new[] { 50, 51 }.Select(slot => (int)foe["drop_ids"]![slot]! - 100_000_000).ToList();
        Assert.All(boxes, item => Assert.True(item > 0));
        await server.Arrange(client, player => boxes.ForEach(item => player.Things.Remove(item)));

        var taken = new int[10];
        taken[place] = 2;
        var report = Reports.Won(plan);
        report["~ths"] = $"[[0,0,0,0,0,0,0,0,0,0],[{string.Join(',', taken)}]]";
        report["~ptb"] = string.Join(',', Enumerable.Repeat(boxes[0], chosen));
        var result = await client.Ask("battleresult", report);
        Assert.Equal(times == 0 ? 10000028 : 0, client.Error);
        if (times == 0)
            return;
        var found = result["battle_result"]!["chara_data"]![0]!["item"]!.AsArray()
            .ToDictionary(item => (int)item!["item_id"]!, item => (int)item!["item_num"]!);
        Assert.True(found[boxes[0]] >= times);
        Assert.Contains(boxes[1], found.Keys);
    }

    [Theory]
    [InlineData(44, 4, 0, true)]
    [InlineData(44, 5, 1, true)]
    [InlineData(44, 6, 2, true)]
    [InlineData(44, 5, 2, false)]
    [InlineData(321, 5, 0, true)]        // the Sheep brings a box whether anybody was robbed or not, and there are no others
    public async Task Whoever_is_robbed_again_and_again_has_further_boxes(int thief, int times, int further, bool isRight)
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Deck.Members = [44, thief == 44 ? 0 : thief, 0, 0]);
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var place = (int)plan["battle_planning"]!["enemy_popinfos"]![0]![0]!["pop_id"]!;
        var lists = plan["battle_planning"]!["mtb"]?.AsArray()
            .Select(list => int.Parse(client.Unscramble(list!).Split(',')[0]) % 10_000_000).ToArray();
        Assert.Equal(thief == 44, lists != null);

        var report = Reports.Won(plan);
        report["~ths"] = $"[[{string.Join(',', Enumerable.Range(0, 10).Select(i => i == place ? times : 0))}]]";
        report["~mtb"] = $"[{string.Join(',', (lists ?? []).Take(further).Select(item => $"[{item}]"))}]";
        await client.Ask("battleresult", report);
        Assert.Equal(isRight ? 0 : 10000028, client.Error);
    }

    [Fact]
    public async Task A_hunted_ship_keeps_its_wounds_until_it_sinks()
    {
        await using var server = await TestServer.Start(("events", "*stage_id:int,event_type:int\n101,13"));
        var client = await server.Client().Enter();
        var first = await Hunt();
        Assert.False(first["enemy_popinfos"]![0]![0]!.AsObject().ContainsKey("now_hp"));
        // It says that one thing was released, but has taken two.
        await Report(first, 1234, taken: 2);
        Assert.False(await IsWon());

        var second = await Hunt();
        var ship = second["enemy_popinfos"]![0]![0]!;
        Assert.Equal(("1234", "2"), (client.Unscramble(ship["now_hp"]!), client.Unscramble(ship["now_drop_count"]!)));
        Assert.Equal(first["enemy_popinfos"]![0]![0]!["drop_ids"]!.ToJsonString(), ship["drop_ids"]!.ToJsonString());
        await Report(second, 0);
        Assert.True(await IsWon());
        Assert.False((await Hunt())["enemy_popinfos"]![0]![0]!.AsObject().ContainsKey("now_hp"));

        async Task<bool> IsWon()
        {
            var isWon = false;
            await server.Arrange(client, player => isWon = player.Stages[101].Cleared);
            return isWon;
        }

        async Task<JsonNode> Hunt()
        {
            var entry = Reports.Entry(101, 1);
            entry["battle_type"] = "13";
            return (await client.Ask("battleplanning", entry))["battle_planning"]!;
        }

        async Task Report(JsonNode plan, int left, int taken = 0)
        {
            var report = Reports.Won(new JsonObject { ["battle_planning"] = plan.DeepClone() });
            report["otr_token"] = $"{plan["otr_token"]}";
            report["~gets"] = string.Join(',', Enumerable.Repeat(taken, 10));
            report["uprep_infos"] =
                $$"""[[{"pop_id":{{plan["enemy_popinfos"]![0]![0]![
                    "pop_id"]}},"now_hp":"~{{left}}","now_parts1_hp":"~-1","now_parts2_hp":"~-1","now_parts3_hp":"~-1","now_revive_hp_count":"~0","now_drop_count":"~1"}]]""";
            await client.Ask("battleresult", report);
            Assert.Equal(0, client.Error);
        }
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(200, 10000028)]
    public async Task A_coin_flipper_wins_what_was_drawn_for_it(int tooMuch, int code)
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Deck.Members[0] = 25);
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var battle = plan["battle_planning"]!;
        var results = string.Concat(battle["lm"]!.AsArray()
            .Select(part => long.Parse(client.Unscramble(part!), NumberStyles.HexNumber, CultureInfo.InvariantCulture)));
        var coin = int.Parse(client.Unscramble(battle["gtcv"]!), CultureInfo.InvariantCulture);
        Assert.Equal(180, results.Length);
        Assert.DoesNotContain(results, result => result is < '1' or > '8');

        // Ten draws, each golden time worth two coins.
        var golden = 2 * results[..10].Count(result => result == '7');
        var report = Reports.Won(plan);
        (report["~noga"], report["~ssum"]) = ("10", $"0,0,0,0,0,0,{golden + tooMuch}");
        var result = await client.Ask("battleresult", report);
        Assert.Equal(code, client.Error);
        if (code == 0)
            Assert.Equal(500 + PlannedCoins(plan) + golden * coin, (long)result["battle_result"]!["coin"]!);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(200, 10000028)]
    public async Task Flower_reels_win_what_was_drawn_for_them(int tooMuch, int code)
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Deck.Members[0] = 505);
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var battle = plan["battle_planning"]!;
        var results = string.Concat(battle["glm"]!.AsArray()
            .Select(part => long.Parse(client.Unscramble(part!), NumberStyles.HexNumber, CultureInfo.InvariantCulture)));
        var coin = int.Parse(client.Unscramble(battle["ggtcv"]!), CultureInfo.InvariantCulture);

        // After a miracle they would bring more, but the player may take fewer.
        const int draws = 20;
        var (woods, crowns) = (results[..draws].Count(result => result == '5'), 2 * results[..draws].Count(result => result == '7'));
        var report = Reports.Won(plan);
        (report["~gnoga"], report["~gssum"]) = ($"{draws}", $"0,0,{woods + tooMuch},{crowns},0");
        var result = await client.Ask("battleresult", report);
        Assert.Equal(code, client.Error);
        if (code == 0)
            Assert.Equal(500 + PlannedCoins(plan) + crowns * coin, (long)result["battle_result"]!["coin"]!);
    }

    [Theory]
    [InlineData("0,2,1,0,2,1,0,1,0,730", 0)]        // one jackpot in each life: the first defeat costs nothing
    [InlineData("0,0,0,0,1,0,0,0,0,6", 10000028)]
    [InlineData("0,0,1,0,0,1,0,0,0,0", 10000028)]
    [InlineData("0,3,0,0,0,0,0,0,0,0", 10000028)]
    [InlineData("0,0,0,0,0,0,0,0,0,0", 10000028)]
    public async Task A_wheel_wins_no_more_than_its_luck_allows(string wheel, int code)
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Deck.Members[0] = 506);
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var platinum = client.Unscramble(plan["battle_planning"]!["glip"]!).Split(',')[0];

        var report = Reports.Won(plan);
        report["~ggrsum"] = wheel;
        var result = await client.Ask("battleresult", report);
        Assert.Equal(code, client.Error);
        if (code != 0)
            return;
        Assert.Equal(500 + PlannedCoins(plan) + 730, (long)result["battle_result"]!["coin"]!);
        Assert.Contains(result["battle_result"]!["chara_data"]![0]!["item"]!.AsArray(),
            item => $"{item!["item_id"]}" == platinum[2..].TrimStart('0'));
    }

    [Theory]
    [InlineData("[1,0,0,0,0],[2,0,0,0,0],[3,0,1,0,1]", 0)]
    [InlineData("[1,0,0,0,0],[2,0,0,0,0],[3,0,2,1,1]", 0)]          // one more: the first defeat costs nothing
    [InlineData("[1,0,0,0,0],[2,0,0,0,0],[3,0,2,2,1]", 10000028)]
    [InlineData("[1,0,0,0,0],[2,0,0,0,0],[3,1,0,0,0]", 10000028)]
    [InlineData("[1,0,0,1,0],[2,0,0,0,0],[3,0,0,0,0]", 10000028)]
    [InlineData("[1,0,0,0,0],[2,0,0,0,0]", 10000028)]
    public async Task Cards_win_what_was_dealt_and_one_is_turned_in_each_wave(string turned, int code)
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Deck.Members[0] = 625);
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var platinum = client.Unscramble(plan["battle_planning"]!["kgp"]!).Split(',')[2];

        var report = Reports.Won(plan);
        report["~kguc"] = $"[{turned}]";
        var result = await client.Ask("battleresult", report);

        Assert.Equal(code, client.Error);
        if (code == 0)
            Assert.Contains(result["battle_result"]!["chara_data"]![0]!["item"]!.AsArray(), item => $"{item!["item_id"]}" == platinum);
    }

    /// <summary>Encrypted members have another key in each reply.</summary>
    static string WithoutOffers(JsonNode plan)
    {
        var copy = plan.DeepClone().AsObject();
        copy.Remove("mtnb");
        return copy.ToJsonString();
    }

    /// <summary>A big coin is worth five small ones; coins of enemies are drops of the fourth kind.</summary>
    static long PlannedCoins(JsonObject plan, int bonus = 0)
    {
        var battle = plan["battle_planning"]!;
        var price = (int)battle["coin_price"]![0]!;
        var ofEnemies = battle["enemy_popinfos"]!.AsArray().SelectMany(wave => wave!.AsArray())
            .Sum(foe => foe!["drop_ids"]!.AsArray().Count(drop => (int)drop! / 1_000_000 == 4));
        var (small, big) = (Reports.Coins(plan, 1), Reports.Coins(plan, 2));
        return price * (small + 5 * big + ofEnemies) + bonus * (small + big + ofEnemies);
    }

    // Key, token and checksum differ from reply to reply.
    static string WithoutEnvelope(string reply) => reply[reply.IndexOf("title_name_id", StringComparison.Ordinal)..];

    [Theory]
    [InlineData(282, true)]     // Rhubarb finds it
    [InlineData(1, false)]
    public async Task Some_find_a_second_box_beside_that_of_an_extra_boss(int job, bool isFound)
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        var stage = new World(PackedWorld.Tables).Stages.Rows.First(row => row.Int("ex_prob") > 0);
        var echo = stage.Int("ex_boss_item_id1");
        await server.Arrange(client, player =>
        {
            player.Deck.Members[0] = job;
            player.Things.Remove(echo);
        });
        JsonObject plan;
        do
            plan = await client.Ask("battleplanning", Reports.Entry(stage.Int("stagedata_id"), 1));
        while ((int)plan["battle_planning"]!["ex"]! == 0);
        Assert.Equal(isFound ? $"{echo}" : null, plan["battle_planning"]!["ebd1"] is { } box ? client.Unscramble(box) : null);

        var report = Reports.Won(plan);
        report["~ebd"] = $"{echo},{echo}";
        await client.Ask("battleresult", report);
        Assert.Equal(10000028, client.Error);

        report["~ebd"] = isFound ? $"{echo}" : "";
        var result = (await client.Ask("battleresult", report))["battle_result"]!;
        Assert.Equal(isFound ? 2 : 1, (int)result["chara_data"]![0]!["item"]!.AsArray().Single(item => (int)item!["item_id"]! == echo)!["item_num"]!);
    }

    [Fact]
    public async Task Members_raise_jewels_and_materials_by_so_many_percent()
    {
        const int quill = 6, marl = 16;
        await using var server = await TestServer.Start(("mst_extra_jewel_buff", $"*id:int,skill_lv1:int\n{quill * 100 + 1},200"),
            ("mst_extra_material_buff", $"*id:int,skill_lv1:int\n{marl * 100 + 1},300"));
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Deck.Members = [quill, marl, 0, 0]);
        var drops = (await client.Ask("battleplanning", Reports.Entry(101, 1)))["battle_planning"]!["enemy_popinfos"]!.AsArray()
            .SelectMany(wave => wave!.AsArray())
            .SelectMany(foe => foe!["drop_ids"]!.AsArray()).Select(drop => (int)drop!).ToList();
        Assert.Equal(2, drops.Count(drop => drop > 110_000_000));
        // Three more of each other box.
        Assert.All(drops.Where(drop => drop is > 5_000_000 and < 8_000_000).CountBy(box => box), box => Assert.Equal(0, box.Value % 4));
    }

    [Fact]
    public async Task What_the_party_finds_on_a_ship_does_not_wait_for_the_wave_that_takes_tickets()
    {
        const int freighter = 470, sheep = 321;
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        await server.Arrange(client, player => (player.Stages[freighter], player.Deck.Members[0]) = (new() { OpenRank = 1 }, sheep));
        var report = Reports.Won(await client.Ask("battleplanning", Reports.Entry(freighter, 1)));
        var found = 0;
        await server.Arrange(client, player => found = player.Battle!.SureThieves.Single());
        (report["clear_wave"], report["~small_coin"], report["~big_coin"], report["missions"]) = ("1", "0", "0", "0,0,0");
        report["~ftbd"] = $"{found}";
        await client.Ask("battleresult", report);
        Assert.Equal(0, client.Error);
    }

    [Theory]
    [InlineData(564, 2, 1)]     // Celandine finds more jewels
    [InlineData(307, 1, 2)]     // the Moon more rags
    [InlineData(1, 1, 1)]
    public async Task Jewels_and_rags_lie_where_the_last_wave_ends_and_some_find_more(int job, int jewels, int rags)
    {
        const int stone = 1000005, fibre = 1030002;
        await using var server = await TestServer.Start(("stagedrops",
            "*stagedrop_id:int,prob_sum:int,group_001:int,prob_001:int\n10107,100,1,100\n10108,100,2,100"),
            ("dropgroups", $"*dropgroup_id:int,prob_sum:int,item_001:int,prob_001:int\n1,100,{stone},100\n2,100,{fibre},100"));
        var client = await server.RichClient();
        await server.Arrange(client, player =>
        {
            player.Deck.Members[0] = job;
            player.Things.Remove(stone);
            player.Things.Remove(fibre);
        });
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var boxes = plan["battle_planning"]!["enemy_popinfos"]!.AsArray()
            .Select(wave => wave!.AsArray().Sum(foe => foe!["drop_ids"]!.AsArray().Count(drop => (int)drop! > 100_000_000))).ToArray();
        Assert.Equal((2, 2), (boxes[^1], boxes.Sum()));

        // No battle brings more than its plan.
        var report = Reports.Won(plan);
        (report["~ejbd"], report["~ebbd"]) = ($"{stone},{stone}", $"{fibre},{fibre}");
        await client.Ask("battleresult", report);
        Assert.Equal(10000028, client.Error);

        (report["~ejbd"], report["~ebbd"]) = (jewels == 2 ? $"{stone}" : "", rags == 2 ? $"{fibre}" : "");
        var found = (await client.Ask("battleresult", report))["battle_result"]!["chara_data"]![0]!["item"]!.AsArray();
        Assert.Equal((jewels, rags), (CountOf(stone), CountOf(fibre)));

        int CountOf(int item) => (int)found.Single(thing => (int)thing!["item_id"]! == item)!["item_num"]!;
    }
}

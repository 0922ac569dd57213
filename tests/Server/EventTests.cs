/*
 * Checks when event stages are open to a player, what entering them costs and how often they can
 * be played. Each test starts its own server, mostly with a set clock or a small table of its own,
 * and speaks to it as a client does. The usual path is getstageinfo for what is offered,
 * battleplanning to enter, and battleresult or battle_abort to end the battle. Between requests
 * Arrange reads or changes the player's record directly. Error 10000130 is the answer expected
 * wherever a stage isn't open to the player.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Tests;

public class EventTests
{
    /// <summary>Half a minute after noon on a Wednesday, by the clock of a player nine hours east of it at nine in the evening.</summary>
    [Theory]
    [InlineData("0,0,0,0", 0, "20260801000000")]           // always
    [InlineData("8,12,2,0", 0, "20260701140000", 119)]     // Wednesdays from twelve to two
    [InlineData("0,0,0,7", 0, "20260801000000", 43919)]    // all of July
    [InlineData("24,0,0,0", 0, "20260703000000", 2159)]   // Wednesdays and Thursdays
    [InlineData("0,0,0,8", 0, null)]
    [InlineData("8,13,2,0", 0, null)]
    [InlineData("16,12,2,0", 0, null)]                // Thursdays
    [InlineData("8,12,2,0", 9, null)]
    [InlineData("8,20,2,0", 9, "20260701220000", 59)]
    public async Task A_stage_opens_at_its_hours_by_the_players_clock(string times, int hoursEast, string? end, int? minutes = null)
    {
        // The four numbers in times fill days, from_hour, hours and month. In days each weekday
        // has its own bit: 8 is Wednesday, 16 Thursday and 24 both, so that row runs until Friday
        // begins. The odd half minute shows the rounding: from 12:00:30 to 14:00 it is 119.5
        // minutes, told as 119.
        await using var server = await TestServer.Start(options => options with
        {
            Now = new DateTime(2026, 7, 1, 12, 0, 30, DateTimeKind.Utc),
            World = PackedWorld.With(Path.Combine(Path.GetDirectoryName(options.Database)!, "world"),
                ("events", $"*stage_id:int,event_type:int,days:int,from_hour:int,hours:int,month:int\n107,2,{times}")),
        });
        var client = await server.Client().Enter();
        // The zone is kept in seconds. Nine hours east it is 21:00:30, so a stage open from twelve
        // to two is over, while one open from eight to ten in the evening has 59 whole minutes
        // left.
        await server.Arrange(client, player => player.TimeZone = hoursEast * 3600);

        // A closed stage is missing from the list, and both values are then null. One that is
        // always open still has an end_time, the end of the month, but no time_limit.
        var stages = (await client.Ask("getstageinfo"))["stage_event_data"]!.AsArray();
        Assert.Equal((end, minutes), ((string?)stages.SingleOrDefault()?["end_time"], (int?)stages.SingleOrDefault()?["time_limit"]));
        // Entry has to agree with the list: a stage that isn't listed is refused even if the
        // client asks for it.
        await client.Ask("battleplanning", Reports.Entry(107, 1));
        Assert.Equal(end != null ? 0 : 10000130, client.Error);
    }

    /// <summary>Whoever has grown taller doesn't fit below the bottom shelf, and at the hunters' stump only isle folk sit.</summary>
    [Theory]
    [InlineData(10024, 1, 0)]
    [InlineData(10024, 601, 10000130)]
    [InlineData(10024, 201, 0)]
    [InlineData(10132, 1, 0)]
    [InlineData(10132, 601, 10000130)]
    [InlineData(10132, 201, 10000130)]
    public async Task Some_stages_refuse_some_companions(int stage, int member, int error)
    {
        await using var server = await TestServer.Start(options => options with { Now = new DateTime(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc) });
        var client = await server.RichClient();
        // The companion must be owned and also stand in the deck. The other members are cleared
        // out first, so that the answer depends on this one alone.
        await server.Arrange(client, player =>
        {
            player.Things[member] = new() { Count = 1 };
            Array.Clear(player.Deck.Members);
            player.Deck.Members[0] = member;
        });
        await client.Ask("battleplanning", Reports.Entry(stage, 1));
        Assert.Equal(error, client.Error);
    }

    [Fact]
    public async Task The_night_watchman_is_met_once_for_coins_and_then_for_a_ticket()
    {
        const int watch = 10124;
        await using var server = await TestServer.Start(options => options with { Now = new DateTime(2026, 7, 1, 21, 30, 0, DateTimeKind.Utc) });
        var client = await server.RichClient();
        // The first meeting costs 30 coins and no ticket, the second one red ticket and no coins.
        // The announcement read before each battle has to tell them apart.
        Assert.Equal((30, 0, false), await Play());
        Assert.Equal((0, 1, true), await Play());

        async Task<(long Coins, int Tickets, bool IsSecond)> Play()
        {
            // Read before entering, because the battle changes what is told about the stage.
            var told = (await client.Ask("getstageinfo"))["stage_event_data"]!.AsArray().Single(stage => (int)stage!["stage_id"]! == watch)!;
            long coins = 0;
            var tickets = 0;
            await server.Arrange(client, player => (coins, tickets) = (player.Wallet.Coins, player.Wallet.Red));
            var plan = await client.Ask("battleplanning", Reports.Entry(watch, 1));
            // Taken after entry but before the result is reported, so that winnings don't blur the
            // price. Before minus after makes a cost positive.
            await server.Arrange(client, player => (coins, tickets) = (coins - player.Wallet.Coins, tickets - player.Wallet.Red));
            await client.Ask("battleresult", Reports.Won(plan));
            return (coins, tickets, (int?)told["second_time"] == 1);
        }
    }

    [Fact]
    public async Task An_hour_on_a_coin_stage_can_be_stopped_and_goes_on_the_same_day()
    {
        await using var server = await TestServer.Start(("events", "*stage_id:int,event_type:int,coin_price:int\n107,16,300"));
        var client = await server.Client().Enter();
        // Unlike a stage outside its hours, this one is listed while it is shut: the list carries
        // the offer, and entry is refused until the hour is bought.
        await client.Ask("battleplanning", Reports.Entry(107, 1));
        Assert.Equal(10000130, client.Error);

        Assert.Equal((300, 60, 0), Offer(await client.Ask("getstageinfo")));
        // The client sends the price and the coins it will have left. Here 300 are paid and 200
        // remain, so a new player begins with 500.
        Assert.Equal((300, 60, 1), Offer(await Buy(300, 200)));
        await client.Ask("battleplanning", Reports.Entry(107, 1));
        Assert.Equal(0, client.Error);
        // Stopping shuts the stage but keeps the hour paid: the price offered falls to 0 and
        // second_time goes back to 0.
        Assert.Equal((0, 60, 0), Offer(await client.Ask("stopcoinstage", new() { ["sid"] = "107" })));
        await client.Ask("battleplanning", Reports.Entry(107, 1));
        Assert.Equal(10000130, client.Error);
        // Going on costs nothing, so the coins left are still 200. Once the hour runs, the price
        // is shown as 300 again.
        Assert.Equal((300, 60, 1), Offer(await Buy(0, 200)));

        Task<JsonObject> Buy(int price, int after) => client.Ask("buycoinstage", new() { ["sid"] = "107", ["bc"] = $"{price}", ["ac"] = $"{after}" });

        // The var pattern matches anything and only gives the element a name inside the
        // expression, so the default after the colon is never reached.
        static (int Price, int Minutes, int IsRunning) Offer(JsonObject reply) =>
            reply["stage_event_data"]![0]! is var stage ? ((int)stage["spnc"]!, (int)stage["time_limit"]!, (int)stage["second_time"]!) : default;
    }

    [Fact]
    public async Task A_stage_that_takes_things_keeps_them_whatever_becomes_of_the_battle()
    {
        const int echo = 1030001;
        await using var server =
            await TestServer.Start(("mst_stage_event_use_material", $"*stage_id:int,item_id_1:int,item_num_1:int\n101,{echo},2"));
        var client = await server.Client().Enter();
        // Three pay for one entry at two each and leave one, which is too few for a second.
        await server.Arrange(client, player => player.Things[echo] = new() { Count = 3 });
        var begun = await client.Ask("battleplanning", Reports.Entry(101, 1));
        Assert.Equal(0, client.Error);
        // The things were taken at entry. Giving up doesn't bring them back: um_item tells of the
        // one that is left.
        var left = await client.Ask("battle_abort", Reports.Won(begun));
        Assert.Equal((echo, 1), ((int)left["um_item"]![0]!["item_id"]!, (int)left["um_item"]![0]!["item_num"]!));
        await client.Ask("battleplanning", Reports.Entry(101, 1));
        Assert.NotEqual(0, client.Error);
    }

    [Fact]
    public async Task A_stage_with_two_showings_can_be_won_twice_on_a_day()
    {
        await using var server = await TestServer.Start(("events", "*stage_id:int,event_type:int,play_num:int\n107,22,2"));
        var client = await server.Client().Enter();
        // The count of wins is asked before each battle, so it reads 0 and then 1. After the loop
        // it is 2, as many as play_num allows, and the third entry is refused.
        for (var showing = 0; showing < 2; showing++)
        {
            Assert.Equal(showing, await Played());
            await client.Ask("battleresult", Reports.Won(await client.Ask("battleplanning", Reports.Entry(107, 1))));
            Assert.Equal(0, client.Error);
        }
        Assert.Equal(2, await Played());
        await client.Ask("battleplanning", Reports.Entry(107, 1));
        Assert.Equal(10000130, client.Error);

        // Setting the day of the last win back by one stands for a night gone by. The count then
        // starts from 0 without moving the clock.
        await server.Arrange(client, player => player.Stages[107].PlayedDay--);
        Assert.Equal(0, await Played());
        await client.Ask("battleplanning", Reports.Entry(107, 1));
        Assert.Equal(0, client.Error);

        async Task<int> Played() => (int)(await client.Ask("getstageinfo"))["stage_event_data"]![0]!["pcnt"]!;
    }

    [Fact]
    public async Task A_ship_won_after_midnight_leaves_that_of_the_new_day()
    {
        // The server's clock reads this variable through the lambda, so assigning to it moves the
        // time while the server runs.
        var now = new DateTime(2026, 7, 1, 23, 58, 0, DateTimeKind.Utc);
        await using var server = await TestServer.Start(options => options with
        {
            Clock = () => now,
            World = PackedWorld.With(Path.Combine(Path.GetDirectoryName(options.Database)!, "world"),
                ("events", "*stage_id:int,event_type:int,play_num:int\n107,3,1")),
        });
        var client = await server.Client().Enter();
        // The first battle begins at 23:58 and is won at 00:02, the second begins at 00:02 and is
        // won at 00:06. The first win counts for the day on which its battle began, so the stage
        // is still there for the new day. The second uses up that day's only play, and the stage
        // leaves the list.
        foreach (var isThereAfterwards in (bool[])[true, false])
        {
            var begun = await client.Ask("battleplanning", Reports.Entry(107, 1));
            Assert.Equal(0, client.Error);
            now = now.AddMinutes(4);
            await client.Ask("battleresult", Reports.Won(begun));
            Assert.Equal((0, isThereAfterwards ? 1 : 0), (client.Error, (await client.Ask("getstageinfo"))["stage_event_data"]!.AsArray().Count));
        }
    }

    [Fact]
    public async Task Whoever_has_turned_an_hourglass_has_so_much_time_until_the_stage_opens_anew()
    {
        // The stage opens for one hour in every two, counted from midnight: 0 to 1, 2 to 3 and so
        // on. Entering turns an hourglass of 30 minutes. The test begins at 0.1 hours, which is
        // 00:06.
        await using var server = await TestServer.Start(options => options with
        {
            Now = At(0.1),
            World = PackedWorld.With(Path.Combine(Path.GetDirectoryName(options.Database)!, "world"),
                ("events", "*stage_id:int,event_type:int,from_hour:int,hours:int,every:int,play_time:int\n107,14,0,1,2,30")),
        });
        var client = await server.Client().Enter();
        Assert.Equal((30, 0), await Sand());
        var begun = await Play(isOpen: true);
        Assert.Equal((30, 1), await Sand());

        // At 00:30:36 the glass has run for 24.6 minutes. The 5.4 that are left are told as 6, so
        // here the minutes are rounded up.
        await GoTo(0.51);
        Assert.Equal((6, 1), await Sand());
        await GoTo(0.7);
        Assert.Equal((0, 1), await Sand());
        // It is 00:42, and 36 minutes have passed, but used_time stops at the 30 that the glass
        // holds. The penalty lasts until the next opening at 02:00, 78 minutes away.
        var left = await client.Ask("battle_abort", Reports.Won(begun));
        Assert.Equal((30, 78), ((int)left["used_time"]!, (int)left["penalty_time"]!));
        await Play(isOpen: false);
        // Half past one lies between two openings, so the stage is shut whether or not a glass was
        // turned.
        await GoTo(1.5);
        await Play(isOpen: false);
        // Late, so that there is less time than sand.
        await GoTo(2.8);
        // At 02:48 the new opening has a fresh glass, but only 12 minutes remain until 03:00, and
        // the smaller number is told.
        Assert.Equal((12, 0), await Sand());
        await Play(isOpen: true);

        static DateTime At(double hour) => new DateTime(2026, 7, 1, 0, 0, 0, DateTimeKind.Utc).AddHours(hour);

        // The time is fixed in the options, so moving it takes a restart and a new login. The
        // glass and the begun battle have to outlast that restart, as the steps above rely on
        // both.
        async Task GoTo(double hour)
        {
            await server.Stop();
            await server.StartAgain(server.Options with { Now = At(hour) });
            await client.LogIn();
        }

        async Task<(int, int)> Sand() => (await client.Ask("getstageinfo"))["stage_event_data"]![0]! is var stage
            ? ((int)stage["time_limit"]!, (int)stage["second_time"]!) : default;

        async Task<JsonObject> Play(bool isOpen)
        {
            var reply = await client.Ask("battleplanning", Reports.Entry(107, 1));
            Assert.Equal(isOpen ? 0 : 10000130, client.Error);
            return reply;
        }
    }

    [Fact]
    public async Task At_any_time_of_the_week_some_events_run_and_some_are_over_and_each_that_runs_can_be_won()
    {
        var monday = new DateTime(2026, 7, 6, 0, 5, 0, DateTimeKind.Utc);
        await using var server = await TestServer.Start(options => options with { Now = monday });
        var client = await server.RichClient();
        // Only rows without a month are taken, since a single week can't show the others opening
        // and closing. In the pattern "and" binds before "or", so 18301 is added to the range from
        // 10000 to 10099.
        var all = new World(PackedWorld.Tables)["events"].Rows.Where(row => row.Int("month") == 0).Select(row => row.Int("stage_id"))
            .Where(stage => stage is >= 10000 and < 10100 or 18301).ToHashSet();
        // A coin opens some at any time.
        var lasting = new World(PackedWorld.Tables)["events"].Rows.Where(row => row.Int("hours") == 0 && row.Int("days") is (0 or 127))
            .Select(row => row.Int("stage_id")).ToHashSet();
        // Both sets grow while the week goes by: met holds the stages already won, closed those
        // already tried behind a shut door.
        var (met, closed) = (new HashSet<int>(), new HashSet<int>());
        // The end is included, which makes 169 steps, the last at five past midnight on the next
        // Monday.
        for (var hour = 0; hour <= 7 * 24; hour++)
        {
            await server.Stop();
            await server.StartAgain(server.Options with { Now = monday.AddHours(hour) });
            await client.LogIn();
            var listed = (await client.Ask("getstageinfo"))["stage_event_data"]!.AsArray()
                .Where(stage => all.Contains((int)stage!["stage_id"]!)).ToArray();
            // At five past each hour at least one stage must end on the next full hour. The zeros
            // in the format are plain text and stand for the minutes and seconds.
            Assert.Contains(listed, stage => (string?)stage!["end_time"] == monday.AddHours(hour + 1).ToString("yyyyMMddHH0000"));
            var open = listed.Select(stage => (int)stage!["stage_id"]!).ToHashSet();
            Assert.InRange(open.Count, 5, all.Count - 5);

            // Add is true only the first time, so each stage is won once, in the first hour in
            // which it is listed.
            foreach (var stage in listed.Where(stage => met.Add((int)stage!["stage_id"]!)))
                await Win((int)stage!["stage_id"]!, (int?)stage["spnc"], (int)stage["event_type"]!, (int?)stage["ratio_ent"] ?? 0);
            // Each is tried when its door has just been shut.
            foreach (var stage in met.Except(open).Where(closed.Add))
            {
                await client.Ask("battleplanning", Reports.Entry(stage, 1));
                Assert.Equal(10000130, client.Error);
            }
        }
        Assert.Equal(all, met);
        // A row with no hours and with days 0 or 127 doesn't shut within the week. All the other
        // stages must have been found shut at least once. Both sides are sorted because they are
        // compared in order.
        Assert.Equal(all.Except(lasting).Order(), closed.Order());

        async Task Win(int stage, int? fee, int kind, int discount)
        {
            // A missing fee is null, and null is not greater than 0, so only stages with a price
            // are bought first. The coins are asked for anew because earlier battles have changed
            // them.
            if (fee > 0)
            {
                var coins = (long)(await client.Ask("getstartgamedata"))["coin"]!;
                await client.Ask("buycoinstage", new() { ["sid"] = $"{stage}", ["bc"] = $"{fee}", ["ac"] = $"{coins - fee}" });
            }
            var entry = Reports.Entry(stage, 1);
            (entry["battle_type"], entry["~ratio_ent"]) = ($"{kind}", $"{discount}");
            var plan = await client.Ask("battleplanning", entry);
            Assert.True(client.Error == 0, $"Stage {stage} refuses with {client.Error}");
            var report = Reports.Won(plan);
            // The plan's token goes back with the report, or 0 if the plan has none.
            report["otr_token"] = $"{plan["battle_planning"]!["otr_token"] ?? 0}";
            // For a hunt the client reports the enemy that was met.
            if (new World(PackedWorld.Tables)["mst_subjugation_enemys"][stage * 10].Int("enemyid_1") is > 0 and var foe)
                (report["~sei"], report["~sel"]) = ($"{foe}", "25");
            await client.Ask("battleresult", report);
            Assert.True(client.Error == 0, $"Stage {stage} pays nothing: {client.Error}");
        }
    }

    [Fact]
    public async Task A_discount_is_announced_and_taken_off_what_a_battle_costs()
    {
        await using var server = await TestServer.Start(("events", "*stage_id:int,event_type:int,discount:int\n10002,2,25"));
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Wallet.Coins = 100);
        Assert.Equal(25, (int)(await client.Ask("getstageinfo"))["stage_event_data"]![0]!["ratio_ent"]!);

        var entry = Reports.Entry(10002, 1);
        // Entering without naming the discount is refused, and nothing is charged for it: the 85
        // coins below are 100 less a single payment.
        await client.Ask("battleplanning", entry);
        Assert.Equal(10000091, client.Error);
        entry["~ratio_ent"] = "25";
        var plan = await client.Ask("battleplanning", entry);
        // The payment is 15 coins, which is 20 less a quarter.
        await server.Arrange(client, player => Assert.Equal(85, player.Wallet.Coins));
        var result = (await client.Ask("battleresult", Reports.Won(plan)))["battle_result"]!;
        Assert.Equal(25, (int)result["stage_data"]![0]!["ratio_ent"]!);
    }

    /// <summary>Two hours of more coins, an hour of rest, two hours of more drops, another rest; counted from midnight.</summary>
    [Theory]
    [InlineData(1, 3, 1)]
    [InlineData(2.5, 1, 1)]
    [InlineData(4, 1, 2)]
    [InlineData(7, 3, 1)]
    public async Task A_stage_gives_more_at_its_hours(double hour, int coins, int drops)
    {
        // On and off times are in seconds and follow each other: coins from 0 to 2, rest to 3,
        // drops from 3 to 5, rest to 6, then all over again. So hour 7 is like hour 1 and gives
        // three times the coins.
        await using var server = await TestServer.Start(options => options with
        {
            Now = new DateTime(2026, 7, 1, 0, 0, 0, DateTimeKind.Utc).AddHours(hour),
            World = PackedWorld.With(Path.Combine(Path.GetDirectoryName(options.Database)!, "world"),
                ("mst_buff_time",
                    "*stage_id:int,buff_a_on:int,buff_a_off:int,buff_b_on:int,buff_b_off:int,buff_a_val:int\n101,7200,3600,7200,3600,3")),
        });
        var client = await server.Client().Enter();
        var plan = (await client.Ask("battleplanning", Reports.Entry(101, 1)))["battle_planning"]!;

        Assert.Equal((coins, drops), ((int)plan["coin_buff"]!, (int)plan["drop_buff"]!));
        // The plan holds the multiplied amounts already: 16 coins become 48 in the first phase,
        // and 2 drops become 4 in the second.
        Assert.Equal(coins * 16, (int)plan["coin_price"]![0]!);
        Assert.Equal(drops * 2, (int)plan["enemy_popinfos"]![0]![0]!["deaddropcount"]!);
    }

    [Theory]
    [InlineData(100, 1, true)]      // Tam is in every first party
    [InlineData(106, 1, true)]
    [InlineData(106, 44, false)]
    public async Task The_Hush_keeps_old_boxes_for_those_whom_it_trusts(int kind, int job, bool isKept)
    {
        const int mothling = 1101, stone = 1000005;
        await using var server = await TestServer.Start(("mst_ancient_box_drops",
            $"*stage_id:int,enemy_id:int,drop_item_id:int,drop_rate:int,rank_category:int,check_type:string,chara_job_id:int\n101,{mothling},{stone},100,9,{kind},{job}"));
        var client = await server.Client().Enter();
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        // A plan without boxes has no abd at all, which counts as an empty list. Each entry
        // unscrambles to thing, count and enemy, in that order.
        var boxes = plan["battle_planning"]!["abd"]?.AsArray().Select(box => client.Unscramble(box!)) ?? [];
        Assert.Equal(isKept ? [$"{stone},1,{mothling}"] : [], boxes);

        // No more boxes can be opened than there are.
        var report = Reports.Won(plan);
        // The report names the enemy before the thing, the other way round from the plan. Two
        // boxes are too many in every row, as the plan offers one or none.
        report["~abd"] = $"[[{mothling},{stone},2]]";
        await client.Ask("battleresult", report);
        Assert.Equal(10000028, client.Error);

        // The refused report hasn't ended the battle, so the same one can be sent again with the
        // right count and is paid.
        report["~abd"] = isKept ? $"[[{mothling},{stone},1]]" : "[]";
        var result = (await client.Ask("battleresult", report))["battle_result"]!;
        Assert.Equal(isKept, result["chara_data"]![0]!["item"]!.AsArray().Any(item => (int)item!["item_id"]! == stone));
    }

    [Theory]
    [InlineData(106, 44, 0)]         // Magpie, who has become Magpie Royal
    [InlineData(104, 0, 2500001)]    // a snail that has become a castle
    public async Task The_Hush_knows_whoever_has_grown_up(int kind, int job, int thing)
    {
        const int mothling = 1101, stone = 1000005, royal = 644, castle = 2600011;
        await using var server = await TestServer.Start(("mst_ancient_box_drops",
            $"*stage_id:int,enemy_id:int,drop_item_id:int,drop_rate:int,rank_category:int,check_type:string,chara_job_id:int,equip_item_id:string\n101,{mothling},{stone},100,9,{kind},{job},{thing}"));
        var client = await server.Client().Enter();
        // Both grown forms are put into the party for either row. The table asks for the earlier
        // forms, 44 and 2500001, so a box appears only if the server traces the grown ones back to
        // them.
        await server.Arrange(client, player =>
        {
            player.Things[castle] = new() { Count = 1, Level = 1 };
            (player.Deck.Members[3], player.Deck.Pet) = (royal, castle);
        });
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        Assert.Single(plan["battle_planning"]!["abd"]!.AsArray());
    }
}

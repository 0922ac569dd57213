/*
 * Tests what chance decides: the bells with their line-ups and rolls, the medal reels, and the
 * gift of a new day. Each test starts a server of its own, and most steps go through a client,
 * whose Error holds the outcome of the last request. The two statistical tests call Bells and
 * MedalHouse directly on a separate store, since they need thousands of rounds. Rolls and reels
 * work in two steps, a request that fixes the outcome and a second one that settles it, tied
 * together by a token; the tests check that repeating or skipping a step gains nothing. Tests
 * about the passing of days restart the server with a later Now and log in again.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Vantoria.Server.Actions;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Tests;

public class ChanceTests
{
    [Fact]
    public async Task Draws_fall_within_the_chances_shown()
    {
        const int draws = 100_000;
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // A row starts with the item and its share in ten-thousandths, so 250 becomes 0.025. An
        // item listed twice would make ToDictionary throw.
        var shown = (await client.Ask("slot_lineup", new() { ["hash"] = "-1", ["slot_id"] = "2" }))["sli"]!.AsArray()
            .Select(row => ((string)row!).Split(','))
            .ToDictionary(row => int.Parse(row[0], CultureInfo.InvariantCulture), row => int.Parse(row[1], CultureInfo.InvariantCulture) / 10_000.0);

        using var store = new Store(Path.Combine(Path.GetDirectoryName(server.Options.Database)!, "draws.db"));
        var bells = new Bells(new Realm(server.Options, new World(PackedWorld.Tables), new Accounts(store)));
        // An item that is not drawn has no entry here. Comparing the keys first therefore catches
        // items drawn but not shown as well as items shown but not drawn, and lets the loop index
        // drawn by each shown item.
        var drawn = Enumerable.Range(0, draws).CountBy(_ => bells.Draw(2)).ToDictionary();

        Assert.Equal(shown.Keys.Order(), drawn.Keys.Order());
        // For a chance of 0.01 about 1,000 draws are expected; rounding allows 10 either way and
        // the spread 5 * sqrt(1000), about 158, so 832 to 1,168 pass.
        foreach (var (item, chance) in shown)
            // Five times the standard deviation, and the rounding error of the shown figure.
            Assert.InRange(drawn[item], draws * (chance - 0.0001) - 5 * Math.Sqrt(draws * chance),
                draws * (chance + 0.0001) + 5 * Math.Sqrt(draws * chance));
    }

    [Fact]
    public async Task Every_line_up_adds_up_to_a_hundred_percent()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        for (var bell = 1; bell <= 7; bell++)
        {
            var isPatient = bell == 7;
            var lines = (await client.Ask(isPatient ? "slot_redraw_lineup" : "slot_lineup",
                new() { ["hash"] = "-1", ["slot_id"] = $"{bell}" }))["sli"]!.AsArray();
            // Bell 7 sends whole lists, each scrambled, and each must add up by itself. The other
            // bells send one row per thing, joined here into a single list. Either way six fields
            // make up one thing and the second is its share, with 10,000 for the whole.
            string[] lists = isPatient ? [.. lines.Select(line => client.Unscramble(line!))] : [string.Join(',', lines)];
            Assert.All(lists, list => Assert.Equal(10_000, list.Split(',').Chunk(6).Sum(thing => int.Parse(thing[1], CultureInfo.InvariantCulture))));
        }
    }

    [Fact]
    public async Task Rolls_can_be_drawn_again_and_only_one_is_granted()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player => (player.Wallet.Red, player.Things[9900001]) = (100, new Thing { Count = 1 }));
        var before = await Things();

        var cycle = await client.Ask("SlotRedrawRun", Roll());
        // The token names the open cycle. Without it the next request is refused with 10000152;
        // with it a second roll comes, and a third is refused with 10000151.
        var token = $"{cycle["srrt"]}";
        Assert.Equal(50, (int)cycle["slot_data"]!["charged_ticket"]!);
        await client.Ask("SlotRedrawRun", Roll());
        Assert.Equal(10000152, client.Error);
        var second = await client.Ask("SlotRedrawRun", Roll(token));
        var rolls = second["redrawitem"]!.AsArray()
            .Select(roll => roll!.AsArray().Select(card => int.Parse(client.Unscramble(card!).Split(',')[0], CultureInfo.InvariantCulture)).ToList())
            .ToList();
        // Ten are asked for and eleven come. The second answer holds both rolls, the first one
        // included.
        Assert.Equal([11, 11], rolls.Select(roll => roll.Count));
        await client.Ask("SlotRedrawRun", Roll(token));
        Assert.Equal(10000151, client.Error);
        // Both rolls together use up one 9900001. It must still be listed with a count of 0, as a
        // missing key would throw.
        Assert.Equal(before[9900001] - 1, (await Things())[9900001]);

        // srdn counts from zero, so 1 picks the second roll, which is rolls[1] below.
        await client.Ask("SlotRedrawDecide", new() { ["slot_id"] = "7", ["srdn"] = "1", ["srrt"] = token });
        var after = await Things();
        // An item may come more than once in a roll, so its count must rise by as often as it
        // appears; one not owned before starts from 0.
        foreach (var (item, count) in rolls[1].CountBy(item => item))
            Assert.Equal(before.GetValueOrDefault(item) + count, after[item]);
        // The cycle is closed by the first decision, so the same token can't fetch the other roll
        // too.
        await client.Ask("SlotRedrawDecide", new() { ["slot_id"] = "7", ["srdn"] = "0", ["srrt"] = token });
        Assert.Equal(10000150, client.Error);

        static Dictionary<string, string> Roll(string? token = null)
        {
            var request = new Dictionary<string, string> { ["slot_id"] = "7", ["slot_type"] = "10", ["repeat"] = "10", ["btn_id"] = "7" };
            if (token != null)
                request["srrt"] = token;
            return request;
        }

        async Task<Dictionary<int, int>> Things() =>
            (await client.Ask("getstartgamedata"))["item_data"]!.AsArray()
                .ToDictionary(item => (int)item!["item_id"]!, item => (int)item!["item_num"]!);
    }

    [Fact]
    public async Task The_bell_that_costs_nothing_rings_ten_times_once()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // The calls run from left to right. The two refused ones, nine rings and the wrong a_id,
        // must not use up the one grant, which the third call gets and the fourth no longer does.
        bool[] granted = [await Rings("9", "10100001"), await Rings("10", "10100002"), await Rings("10", "10100001"), await Rings("10", "10100001")];
        Assert.Equal([false, false, true, false], granted);

        async Task<bool> Rings(string repeat, string achievement)
        {
            await client.Ask("SlotRun",
                new() { ["slot_id"] = "6", ["slot_type"] = "6", ["repeat"] = repeat, ["btn_id"] = "6", ["a_id"] = achievement });
            return client.Error == 0;
        }
    }

    [Fact]
    public async Task The_collectors_bell_brings_the_tool_of_a_guest_once_he_is_there()
    {
        const int bell = 9100, guest = 252, hisTool = 2482529, toolOfAbsent = 2480699, dress = 980007;
        var world = new World(PackedWorld.Tables);
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Arrange(client, player =>
        {
            player.Wallet.Gold = 9;
            player.Things[guest] = new() { Count = 1, Level = 1 };
            // Everything in the bell is owned already but for three things, so only these are left
            // to come.
            foreach (var row in world["draw_items"].Rows.Where(row => row.Int("slot_id") == bell))
                player.Things[row.Int("item_id")] = new() { Count = row.Int("item_id") is hisTool or toolOfAbsent or dress ? 0 : 1 };
        });
        int[] came = [await Ring(), await Ring(), await Ring()];
        // The first two rings may bring the dress and the tool of the present guest in either
        // order, hence the sorting. The tool whose guest is absent comes only when nothing else is
        // missing.
        Assert.Equal([dress, hisTool], came[..2].Order());
        Assert.Equal(toolOfAbsent, came[2]);

        async Task<int> Ring() => (int)(await client.Ask("SlotRun",
            new() { ["slot_id"] = $"{bell}", ["slot_type"] = "4", ["repeat"] = "1", ["btn_id"] = $"{bell}" }))["slot_data"]!["item"]![0]!["item_id"]!;
    }

    [Fact]
    public async Task After_a_day_the_last_roll_comes_whatever_is_asked_for()
    {
        await using var server = await TestServer.Start(options => options with { Now = new DateTime(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc) });
        var client = await server.Client().Enter();
        await server.Arrange(client, player => (player.Wallet.Red, player.Things[9900001]) = (100, new Thing { Count = 5 }));
        var request = new Dictionary<string, string> { ["slot_id"] = "7", ["slot_type"] = "10", ["repeat"] = "1", ["btn_id"] = "7" };
        // The first request goes out without srrt; its answer supplies the token that all later
        // ones carry.
        request["srrt"] = $"{(await client.Ask("SlotRedrawRun", request))["srrt"]}";
        // Index 1 is the second roll, and 0 its only card, since repeat is 1.
        var last = (await client.Ask("SlotRedrawRun", request))["redrawitem"]![1]![0]!;
        var item = int.Parse(client.Unscramble(last).Split(',')[0], CultureInfo.InvariantCulture);

        await server.Restart(options => options with { Now = new DateTime(2026, 7, 3, 12, 0, 0, DateTimeKind.Utc) });
        await client.LogIn();
        await client.Ask("SlotRedrawRun", request);
        Assert.Equal(10000150, client.Error);
        // Roll 0 is asked for, yet srps must be 1 and the item that of the second roll. The token
        // from before the restart is still accepted.
        var kept = await client.Ask("SlotRedrawDecide", new() { ["slot_id"] = "7", ["srdn"] = "0", ["srrt"] = request["srrt"] });
        Assert.Equal((1, item), ((int)kept["srps"]!, (int)kept["redrawitem"]![0]!["item_id"]!));
    }

    [Fact]
    public async Task Ninety_five_percent_of_what_the_reels_take_come_back()
    {
        // The accepted range lies 0.07 to either side of 0.95, so between 176,000 and 204,000 of
        // the 200,000 medals must be left.
        const int spins = 20_000, bet = 10;
        await using var server = await TestServer.Start();
        var client = server.Client();
        using var store = new Store(Path.Combine(Path.GetDirectoryName(server.Options.Database)!, "reels.db"));
        var world = new World(PackedWorld.Tables);
        var house = new MedalHouse(new Realm(server.Options, world, new Accounts(store)));
        var player = new Beginnings(world).Make(Beginnings.RichPlayer);
        (player.Today, player.Wallet.Medals) = (20270101, spins * bet);
        // The loop plans 20,001 times, and Stamina is set to that number.
        player.Casino = new() { BetLimit = 50, Stamina = spins + 1, StaminaAt = TestServer.Now.AddYears(1) };
        var shown = new HashSet<string>();
        // The first Result has no spin to book and the last Plan is not booked, so 20,001 rounds
        // settle exactly 20,000 spins. The starting medals equal all the stakes, so what remains
        // at the end is what the reels paid.
        for (var spin = 0; spin <= spins; spin++)
        {
            // The spin before is booked with the bet for the next one.
            house.Result(Ask(new() { ["token"] = "0", ["ec"] = Scrambled("0"), ["bn"] = Scrambled($"{bet}") }), player);
            house.Plan(Ask(new() { ["stage_id"] = "14000" }), player);
            // Collects the three leading symbols of each planned spin; by the end eleven different
            // combinations must have turned up.
            shown.UnionWith(player.Casino.Planned.Select(planned => planned[..3]));
        }
        // Three times the usual spread of so few spins.
        Assert.InRange(player.Wallet.Medals / (double)(spins * bet), 0.88, 1.02);
        Assert.Equal(11, shown.Count);

        // Builds a request by hand for the direct calls; the client never enters the game here and
        // only scrambles values.
        static Request Ask(JsonObject members) => new(PackedWorld.Protocol, "", "", members.ToJsonString());

        string Scrambled(string value) => client.Scramble(value, "");
    }

    [Fact]
    public async Task The_reels_pay_for_the_bet_that_lay_there_before_they_turned()
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        // A guest with endless patience leaves nothing.
        await server.Arrange(client, player => (player.Wallet.Medals, player.Casino) =
            (10_000, new() { BetLimit = 50, Stamina = 100, StaminaAt = TestServer.Now, Enemy = 1, EnemyHp = int.MaxValue }));
        var odds = new World(PackedWorld.Tables)["mst_casino_slot_odds"];

        const int bet = 10, highest = 50;
        var medals = 10_000L;
        // Nothing has been planned yet, so this only lays the bet of 10 for the first turn and
        // leaves the medals as they are.
        await Report("0", spins: 0, bet, medals);
        for (var turn = 0; turn < 40; turn++)
        {
            // The token is taken from the first answer and still serves after the plan has been
            // asked for again.
            var (token, spins) = await Plan();
            // Repeating the request brings no better ones.
            Assert.Equal(spins, (await Plan()).Spins);
            // Each of the first three characters is a digit that picks a row of odds, so "120"
            // adds the odds of rows 1, 2 and 0.
            var won = spins.Sum(spin => spin[..3].Sum(symbol => odds[symbol - '0'].Int("odds")));
            // Claims a stake of 50 though 10 was laid, and must be refused. One stake is taken per
            // plan: odds adding up to 3 bring 2 * 10 = 20 medals, odds of 0 cost 10.
            await Report(token, spins.Length, highest, medals + (won - 1) * highest);
            Assert.Equal(10000114, client.Error);
            medals += (won - 1) * bet;
            // Whose game has died before the answer reports once more: it is paid once.
            for (var i = 0; i < 2; i++)
                Assert.Equal(medals, (long)(await Report(token, spins.Length, bet, medals))["cm"]!);
        }

        // A spin that was looked at is paid for, whatever is told afterwards.
        var (_, unseen) = await Plan();
        medals += bet * (unseen.Sum(spin => spin[..3].Sum(symbol => odds[symbol - '0'].Int("odds"))) - 1);
        // The report claims no spins and a bet of 1, but the plan is still settled at the 10 laid
        // in the last turn.
        Assert.Equal(medals, (long)(await Report("0", spins: 0, bet: 1, medals))["cm"]!);

        async Task<(string Token, string[] Spins)> Plan()
        {
            var game = await client.Ask("casino_slot_planning", new() { ["stage_id"] = "14000" });
            // Planning alone must not change the balance; the stake and the winnings are booked by
            // the report.
            Assert.Equal(medals, (long)game["cm"]!);
            return ($"{game["token"]}", client.Unscramble(game["sr"]!).Split(','));
        }

        // One bet is sent for each spin, and at least one even with no spins, because the report
        // also lays the bet for the next turn.
        Task<JsonObject> Report(string token, int spins, int bet, long after) => client.Ask("casino_slot_result", new()
        {
            ["stage_id"] = "14000", ["token"] = token, ["~ec"] = $"{spins}", ["~bn"] = string.Join(',', Enumerable.Repeat(bet, Math.Max(spins, 1))),
            ["cm"] = $"{after}",
        });
    }

    [Fact]
    public async Task A_new_day_brings_its_gift_once()
    {
        await using var server = await TestServer.Start(options => options with { Now = new DateTime(2026, 7, 3, 12, 0, 0, DateTimeKind.Utc) });
        var client = await server.Client().Enter();
        // Only the first visit of a day has login_bonus 1. Two days later it is 1 again, not 2,
        // though a day was left out, and the tickets have gone from 13 to 15.
        Assert.Equal((1, 13), await Visit());
        Assert.Equal((0, 13), await Visit());

        await server.Restart(options => options with { Now = new DateTime(2026, 7, 5, 12, 0, 0, DateTimeKind.Utc) });
        await client.LogIn();
        Assert.Equal((1, 15), await Visit());

        async Task<(int Calendar, int Tickets)> Visit()
        {
            var popup = (JsonObject)(await client.Ask("world_map", new() { ["news_id"] = "0" }))["popup_data"]!;
            return ((int)popup["login_bonus"]!, (int)popup["friend_point"]!);
        }
    }
}

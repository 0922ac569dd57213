/*
 * Checks what depends on the date and hour of the player: gifts, ships, boxes, prizes, bells,
 * searches and stages. The server reads its time from the field now, so a test moves time by
 * assigning to it. Usually a test sets the time, logs in, with or without a time zone, and then
 * asks for something. The log-in matters, because it is the request that tells the server the
 * zone.
 */
using System.Text.Json.Nodes;

namespace Vantoria.Server.Tests;

/// <summary>The day and its hours come by the player's own clock, also when he travels or a clock was wrong.</summary>
public class ClockTests
{
    static readonly DateTime noon = new(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Belongs to the instance, and xUnit makes a new one for each case, so each begins at noon
    /// again.
    /// </summary>
    DateTime now = noon;

    /// <summary>The player looks in every hour. After one and a half days his device tells another time zone than before.</summary>
    [Theory]
    [InlineData(9, -4)]
    [InlineData(9, 2)]
    [InlineData(9, 13)]
    [InlineData(9, 5.5)]
    [InlineData(-3.5, -2.5)]     // summer time begins
    [InlineData(-10, 14)]
    [InlineData(14, -12)]
    public async Task Each_date_brings_its_gift_once(double before, double after)
    {
        // The gift may come at hour 0, when the account is new, and at hour 36, when the zone
        // changes. Otherwise it has to come in the first hour of the local day.
        await using var server = await Start();
        var client = await server.Client().Enter();
        List<int> dates = [];
        // The clock moves in the head of the loop, so it also moves on after a "continue".
        for (var hour = 0; hour < 5 * 24; hour++, now = now.AddHours(1))
        {
            // From 9 to -4, the local time falls from 8:00 on July 3 back to 20:00 on July 2. The
            // gift of the 3rd was had already, so the next one is that of the 4th.
            var zone = hour < 36 ? before : after;
            await client.LogIn(zone);
            if (await GiftOf(client) is not { } date)
                continue;
            dates.Add(date);
            var local = now.AddHours(zone);
            // Dates are numbers like 20260702, so the remainder by 100 is the day. In zone 9 that
            // gift is due at 15:00 UTC on July 1.
            Assert.True(hour is 0 or 36 || (local.Day, local.Hour) == (date % 100, 0), $"{date} at {local}");
        }
        // No date is missing and none comes twice. Counting up by one works because the test stays
        // within July.
        Assert.Equal(Enumerable.Range(dates[0], dates.Count), dates);
        // The loop has moved the clock an hour past the last log-in, hence one hour less.
        Assert.Equal(now.AddHours(after - 1).Day, dates[^1] % 100);
    }

    [Fact]
    public async Task Whoever_turns_his_time_zone_to_and_fro_gets_tomorrows_gift_today_but_no_other()
    {
        await using var server = await Start();
        var client = await server.Client().Enter();
        List<int?> dates = [];
        // At noon UTC, 14 and 13 are already July 2, -12 is the first minute of July 1 and -14
        // still June 30. The last is no real zone and must bring nothing either.
        foreach (var zone in (double[])[0, 14, -12, 13, -14, 14, 1e5])
        {
            await client.LogIn(zone);
            dates.Add(await GiftOf(client));
        }
        Assert.Equal([20260701, 20260702], dates.OfType<int>());
        // Now it is July 2 in zone 0 as well, but its gift was handed out the day before.
        now = now.AddDays(1);
        await client.LogIn(0);
        Assert.Null(await GiftOf(client));
    }

    [Fact]
    public async Task Whoever_turns_his_time_zone_to_and_fro_finds_no_ship_box_or_prize_anew()
    {
        const int ship = 470, firstBoxOfDecember = 60011;
        // On the last day of the year, zone 14 leads into another day, month and year at once.
        now = new(2026, 12, 31, 12, 0, 0, DateTimeKind.Utc);
        await using var server = await Start();
        var client = await server.RichClient();
        await server.Arrange(client, player => player.Wallet.Points = 10_000);
        var prize = (await client.Ask("point_prize_exchange_info"))["pil"]!.AsArray().First(prize => (string)prize!["et"]! != "")!;
        // The points are counted here as well, because each exchange has to state what is left.
        // They go down only when the server accepted it.
        var (ships, boxes, prizes, points, price) = (0, 0, 0, 10_000, (int)prize["pc"]!);
        // The five log-ins see just two dates, December 31 and January 1.
        foreach (var zone in (double[])[0, 14, -12, 14, -12])
        {
            await client.LogIn(zone);
            var plan = await client.Ask("battleplanning", Reports.Entry(ship, 1));
            if (client.Error == 0)
            {
                await client.Ask("battleresult", Reports.Won(plan));
                ships++;
            }
            // The reply needs its list even when there is nothing to fetch, so that the count is
            // 0.
            boxes += (await client.Ask("achievement_clear", new() { ["achievement_ids"] = $"{firstBoxOfDecember}" }))["cal_item"]!.AsArray().Count;
            await client.Ask("point_prize_exchange", new()
            {
                ["eid"] = $"{prize["eid"]}", ["iid"] = $"{prize["iid"]}", ["in"] = "1", ["up"] = $"{price}", ["ap"] = $"{points - price}",
            });
            if (client.Error == 0)
                (prizes, points) = (prizes + 1, points - price);
        }
        // One ship for each of two days.
        Assert.Equal((2, 1, 1), (ships, boxes, prizes));

        // A clock that was ahead keeps nobody waiting longer than until tomorrow.
        await client.LogIn(0);
        // The ship was visited on December 31 and January 1. After a log-in on the 30th, the 31st
        // has to count as a new day, or the ship would stay closed.
        now = now.AddDays(-1);
        await client.LogIn();
        now = now.AddDays(1);
        await client.LogIn();
        await client.Ask("battleplanning", Reports.Entry(ship, 1));
        Assert.Equal(0, client.Error);
    }

    /// <summary>A bell that hangs from noon to midnight.</summary>
    [Theory]
    [InlineData(0, "2026-07-02 00:00")]
    [InlineData(9, "2026-07-01 15:00")]
    [InlineData(-3.5, null)]
    [InlineData(12, null)]
    [InlineData(5.75, "2026-07-01 18:15")]
    public async Task The_evening_bell_hangs_in_the_players_evening(double zone, string? endsInUtc)
    {
        // Start isn't enough here, since the world is replaced too: its one bell hangs from 12 to
        // 24. The tables go next to this server's own database.
        await using var server = await TestServer.Start(options => options with
        {
            Clock = () => now,
            World = PackedWorld.With(Path.Combine(Path.GetDirectoryName(options.Database)!, "world"),
                ("draws", "*slot_id:int,slot_type:int,from_hour:int,until_hour:int\n8,3,12,24")),
        });
        var client = await server.Client().Enter();
        await client.LogIn(zone);
        var bell = (await client.Ask("SlotView"))["slot_data"]!["slot_infos"]!.AsArray().SingleOrDefault();
        // Noon UTC is 21:00 in zone 9, three hours before the end. In zone 0 it is exactly 12,
        // which counts already; in zone 12 it is midnight, which doesn't. In -3.5 it is only 8:30.
        Assert.Equal(endsInUtc, bell == null ? null : DateTimeOffset.FromUnixTimeSeconds((long)bell["end_date"]!).ToString("yyyy-MM-dd HH:mm"));
        // The remaining time is in seconds, 10,800 for zone 9.
        Assert.Equal(endsInUtc == null ? null : (int)(DateTime.Parse(endsInUtc) - now).TotalSeconds, (int?)bell?["time_remaining"]);
    }

    [Fact]
    public async Task Nothing_waits_or_stays_open_for_a_clock_that_was_a_year_ahead()
    {
        await using var server = await Start();
        var client = await server.RichClient();
        now = noon.AddYears(1);
        await client.LogIn();
        var search = await client.Ask("start_search", new() { ["sid"] = "2500001", ["sl"] = "2520001", ["ai"] = "-1", ["st"] = "1" });
        await client.Ask("casino_info");
        // Two stages each: one that closes while the clock is still wrong, and one that doesn't.
        await server.Arrange(client, player =>
        {
            (player.BoughtStages[1], player.BoughtStages[2]) = (new() { Until = now.AddMinutes(30) }, new() { Until = now.AddHours(3) });
            (player.Planets[1], player.Planets[2]) = (new() { OpenUntil = now.AddMinutes(30) }, new() { OpenUntil = now.AddHours(3) });
        });
        // Half an hour is over by now, and of the three hours one is left. The log-in lets the
        // server see this time before the clock is put right.
        now = now.AddHours(2);
        await client.LogIn();

        now = noon;
        await client.LogIn();
        // What was left is carried over to the right time: one hour stays one hour. A stage that
        // had closed ends now, not one and a half hours ago.
        await server.Arrange(client, player => Assert.Equal([noon, noon.AddHours(1), noon, noon.AddHours(1)],
            [.. player.BoughtStages.Values.Select(stage => stage.Until), .. player.Planets.Values.Select(planet => planet.OpenUntil)]));
        // The search began by the wrong clock, so its end has to be moved back as well for the
        // result to be had today.
        now = noon.AddHours(3);
        await client.LogIn();
        await client.Ask("result_search", new() { ["token"] = $"{search["token"]}", ["type"] = "1" });
        Assert.Equal(0, client.Error);
        // No remembered time may lie in the future.
        await server.Arrange(client, player =>
            Assert.All([player.LastNeighbour, player.Casino.StaminaAt, .. player.Friends.Values.Select(friend => friend.LastLetter)],
                time => Assert.True(time <= now)));
    }

    /// <summary>
    /// The lambda reads the field on each call, so later changes of now reach the running server.
    /// </summary>
    Task<TestServer> Start() => TestServer.Start(options => options with { Clock = () => now });

    /// <summary>The date whose gift the map brings; null when there is none.</summary>
    static async Task<int?> GiftOf(Client client) =>
        (await client.Ask("world_map", new() { ["news_id"] = "0" }))["popup_data"] is JsonObject popup && (int)popup["login_bonus"]! == 1
            ? (int)popup["login_bonus_today"]! : null;
}

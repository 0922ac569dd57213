/*
 * Checks what the server offers by the calendar while a clock held in the field now is moved
 * forward by hand. The long test keeps one server and one player for thirty visits, the first and
 * last day of five months in each of three years, so opened boxes and won contests carry over from
 * visit to visit. Each visit sets now, logs in and asks for world_map, and later checks compare
 * that answer with now, so the order of the steps matters. The theory starts a server in a given
 * month and looks at its banner pictures.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Vantoria.Server.Tests;

/// <summary>One player who looks in on the first and the last day of some months, for three years.</summary>
public class CalendarTests
{
    const int NoticeWithPicture = 5;

    DateTime now = new(2026, 12, 31, 9, 0, 0, DateTimeKind.Utc);

    [Fact]
    public async Task Nothing_with_a_date_runs_out_or_lies_in_the_past()
    {
        // The lambda reads the field at each call, so a later assignment to now moves the server's
        // time without a restart.
        await using var server = await TestServer.Start(options => options with { Clock = () => now });
        var client = await server.RichClient();
        // Distinct answers over all visits: five months give five sheets and the 29 days of
        // February 2028 a sixth. Boxes stays at five only if each month's box yields the same
        // every year; a refusal in just one year would add an empty string.
        HashSet<string> sheets = [], boxes = [];
        foreach (var (year, month) in Enumerable.Range(2027, 3).SelectMany(year => new[] { 1, 2, 6, 11, 12 }.Select(month => (year, month))))
            foreach (var day in new[] { 1, DateTime.DaysInMonth(year, month) })
            {
                now = new(year, month, day, 9, 0, 0, DateTimeKind.Utc);
                await client.LogIn();
                var map = await client.Ask("world_map", new() { ["news_id"] = "0" });

                var contests = map["contests"]!.AsArray();
                Assert.Contains(contests, contest => (int)contest!["mflg"]! == 1);
                // end_date counts as a whole day: a contest ending on 30 June still has mflg 1 at
                // nine that morning, because 1 July is later than now.
                Assert.All(contests, contest => Assert.Equal((int)contest!["mflg"]! == 1,
                    Date(contest, "start_date") <= now && Date(contest, "end_date").AddDays(1) > now));
                Assert.NotEmpty(map["stage_event_data"]!.AsArray());
                Assert.All(map["stage_event_data"]!.AsArray(), stage => Assert.True(Digits(stage!["end_time"]) > now, $"{now}: {stage}"));
                if (day == 1)
                    await Win((int)contests.Single(contest => (int)contest!["mflg"]! == 1 && Date(contest, "start_date") == now.Date)!["stage_id"]!);

                var season = map["season"]!;
                // Fifteen pockets can't be opened any more by somebody who has opened one.
                Assert.Equal(day == 1 ? [] : new[] { 70001 + 10 * month }, season["missed"]!.AsArray().Select(feat => (int)feat!));
                Assert.True((int)season["month"]! == month && Date(season, "start") <= now && Date(season, "end") > now);

                var popup = map["popup_data"]!;
                var (gifts, next) = (popup["login_bonus_list"]!.AsArray(), popup["login_bonus_listn"]!.AsArray());
                // AddMonths shortens the day where it must, so 31 January 2027 leads to 28
                // February and the expected counts are 31 and 28.
                var coming = now.AddMonths(1);
                Assert.Equal((DateTime.DaysInMonth(year, month), DateTime.DaysInMonth(coming.Year, coming.Month)), (gifts.Count, next.Count));
                Assert.True(gifts.Concat(next).All(gift => (int)gift! > 0));
                sheets.Add(gifts.ToJsonString());

                foreach (var shop in new[] { "casino_prize_exchange_info", "point_prize_exchange_info" })
                {
                    var prizes = (await client.Ask(shop))["pil"]!.AsArray();
                    // The length is tested first because Digits throws on anything but fourteen
                    // digits.
                    Assert.Contains(prizes, prize => (string)prize!["et"]! is { Length: 14 } && Digits(prize["et"]) > now);
                }

                // The first box of the month can be opened at once, also in the next year; no other month's.
                if (day == 1)
                    boxes.Add(string.Join(',', await Opened(month == 12 ? 60011 : 60101 + 10 * (month - 1))));
                else
                {
                    // The game must not show what was in it.
                    var closed = await client.Ask("achievement_clear", new() { ["achievement_ids"] = $"{60101 + 10 * (month % 11)}" });
                    Assert.Equal((0, true), (closed["cal_item"]!.AsArray().Count, closed.ContainsKey("box_wait")));
                    // What is said to end with the month is gone then, but for what comes every few hours.
                    var leaving = map["stage_event_data"]!.AsArray()
                        .Where(stage => (stage!["event_playtime"] == null || stage["spnc"] != null) && Digits(stage["end_time"]) == now.Date.AddDays(1));
                    // The query is lazy and reads now, so it must be run into an array before the
                    // clock moves; afterwards it would look for stages ending a day later.
                    int[] left = [.. leaving.Select(stage => (int)stage!["stage_id"]!)];
                    now = now.Date.AddDays(1);
                    Assert.Empty((await client.Ask("getstageinfo"))["stage_event_data"]!.AsArray().Select(stage => (int)stage!["stage_id"]!).Intersect(left));
                }
            }
        // One February has a day more.
        Assert.Equal((6, 5), (sheets.Count, boxes.Count));
        // A prize for each contest but the one that still runs.
        Assert.Equal(14, (await client.Ask("getnewslist", new() { ["news_id"] = "0" }))["news_info"]!.AsArray()
            .Count(letter => (int)letter!["news_type"]! == NoticeWithPicture && (int)letter["news_item"]! > 0));

        async Task Win(int stage)
        {
            var report = Reports.Won(await client.Ask("battleplanning", Reports.Entry(stage, 1)));
            report["~marks"] = "300,7";
            await client.Ask("battleresult", report);
        }

        // Gives the box number once for each item received, so the joined text shows how many came
        // and is empty if none did.
        async Task<int[]> Opened(int box) =>
            [.. (await client.Ask("achievement_clear", new() { ["achievement_ids"] = $"{box}" }))["cal_item"]!.AsArray().Select(_ => box)];

        static DateTime Digits(JsonNode? told) => DateTime.ParseExact((string)told!, "yyyyMMddHHmmss", CultureInfo.InvariantCulture);

        static DateTime Date(JsonNode? told, string member) => DateTime.Parse((string)told![member]!, CultureInfo.InvariantCulture);
    }

    [Theory]
    [InlineData(12, "winter")]
    [InlineData(2, "winter")]
    [InlineData(3, "spring")]
    [InlineData(8, "summer")]
    [InlineData(11, "autumn")]
    public async Task The_title_shows_a_picture_of_the_season(int month, string season)
    {
        now = new(2027, month, 1, 9, 0, 0, DateTimeKind.Utc);
        await using var server = await TestServer.Start(options => options with { Clock = () => now });
        var banners = (await server.Client().Ask("banner"))["banner"]!.AsArray();
        // Intersect drops other pictures and repeats, so several banners of one season pass, but
        // one of a second season fails.
        Assert.Equal([season], banners.Select(banner => Path.GetFileNameWithoutExtension((string)banner!["img1_url"]!))
            .Intersect(["winter", "spring", "summer", "autumn"]));
    }
}

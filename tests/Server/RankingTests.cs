/*
 * Checks the yearly contests and the ranking beside a stage. Most tests start a server on a small
 * contest table and a clock that reads the field now, so that moving this field moves the server's
 * time. Players then win battles through Win, and Look reads their place and result. The calendar
 * test needs no server and walks through the contests of the packed world day by day.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Tests;

public class RankingTests
{
    const int NotCountedYet = 10000118, PictureNotice = 5;

    const int HeaviestBlow = (int)Question.HeaviestBlow, MostDamage = (int)Question.MostDamage, FewestKicks = (int)Question.FewestKicks;

    /// <summary>The most wins in July, and the fewest kicks over New Year.</summary>
    const string contests = "*id:int,stage_id:int,mflg:int,start_date:string,end_date:string,question:int,worst:int,best:int\n"
        + "1,101,1,2000-07-01,2000-07-31,12,1,20\n2,101,1,2000-12-27,2001-01-06,3,20,4\n";

    /// <summary>
    /// Ten minutes before July ends in UTC, so adding 20 minutes leads past the end of the contest.
    /// xUnit makes a new instance for each test, which sets the time back.
    /// </summary>
    DateTime now = new(2026, 7, 31, 23, 50, 0, DateTimeKind.Utc);

    [Fact]
    public void One_contest_runs_on_every_day_of_any_year_and_the_next_month_asks_something_else()
    {
        var world = new World(PackedWorld.Tables);
        Question? asked = null;
        for (var day = new DateTime(2026, 12, 1); day.Year < 2030; day = day.AddDays(1))
        {
            // Asked at the start of the day and at 23:54, so a contest that begins or ends during
            // the day is not counted.
            var running = Contest.Around(world, day).Where(contest => contest.RunsAt(day) && contest.RunsAt(day.AddHours(23.9))).ToList();
            var ofMonth = Assert.Single(running, contest => contest.From.Day == 1);
            // End is the first moment after the contest: one that begins on 1 December has its End
            // in January.
            Assert.Equal((day.Month, day.AddMonths(1).Month), (ofMonth.From.Month, ofMonth.End.Month));
            Assert.True(running.Count <= 2 && running.Select(contest => contest.Stage).Distinct().Count() == running.Count, $"{day}");
            Assert.All(running, contest => Assert.Equal(contest, Contest.Of(world, contest.Id)));
            // Arguments are evaluated from left to right, so the month before is compared before
            // asked takes the new question. In the first month it is still null, which equals no
            // question.
            if (day.Day == 1)
                Assert.NotEqual(asked, asked = ofMonth.Question);
        }
    }

    [Fact]
    public async Task Whoever_took_part_gets_one_prize_after_the_end_however_late_he_comes()
    {
        // A contest's number is made of the year, the month of its start and the row's id: 2026,
        // 12 and 02 give 20261202. The year in the table doesn't matter.
        const int july = 20260701, newYear = 20261202;
        await using var server = await Start();
        var (first, late) = (await server.Client().Enter("Oriane"), await server.Client("test-2").Enter("Mira"));
        var before = await Look(first, july);
        Assert.True(before is { Place: > 1, Result: 0 });
        await Look(first, newYear);
        Assert.Equal(NotCountedYet, first.Error);
        await Win(first);
        await Win(late);
        // The contest still runs, so two wins bring no letter yet.
        Assert.Empty(await Prizes(first));

        // Midnight falls into the second battle, which still counts.
        var plan = await first.Ask("battleplanning", Reports.Entry(101, 1));
        // The battle was planned at 23:50 and is reported at 00:10. The result rises to 2, whereas
        // the battle that is both planned and reported after midnight, further down, leaves it at
        // 2.
        now = now.AddMinutes(20);
        await first.Ask("battleresult", Reports.Won(plan));
        Assert.Equal(2, (await Look(first, july)).Result);
        Assert.Single(await Prizes(first));
        await Win(first);
        Assert.Equal(2, (await Look(first, july)).Result);
        Assert.Single(await Prizes(first));

        // The New Year contest runs from 27 December to 6 January, so it is open now, while July's
        // prize has waited five months for the late player.
        now = new(2027, 1, 2, 0, 0, 0, DateTimeKind.Utc);
        await first.LogIn();
        await late.LogIn();
        Assert.Single(await Prizes(first));
        Assert.Single(await Prizes(late));
        Assert.True((await Look(first, july)).Place < (await Look(late, july)).Place);
        // Of 9, 5 and 7 kicks the lowest stays, so a later, worse win takes nothing away.
        await Win(late, kicks: 9);
        await Win(late, kicks: 5);
        await Win(late, kicks: 7);
        Assert.Equal(5, (await Look(late, newYear)).Result);
        await Win(first, kicks: 5);
        // Equal results share a place: the whole pair is compared, although one player reached 5
        // kicks later.
        Assert.Equal(await Look(late, newYear), await Look(first, newYear));

        now = now.AddYears(1);
        await late.LogIn();
        var map = await late.Ask("world_map", new() { ["news_id"] = "0" });
        // One letter for July and one for New Year; the latter's contest ended while he was away.
        Assert.Equal(2, (await Prizes(late)).Count());
        // Last year's are still listed, with his own places.
        Assert.Equal([newYear + 10000, newYear, july], map["contests"]!.AsArray().Where(row => (int)row!["mflg"]! == 1 || (int)row["own_place"]! > 0)
            .Select(row => (int)row!["id"]!).OrderDescending());

        static async Task<IEnumerable<JsonNode?>> Prizes(Client client)
        {
            // The map is asked first because prizes are to be handed out by then; the list is read
            // afterwards. Letters stay in it, so a repeated call finds the same ones.
            await client.Ask("world_map", new() { ["news_id"] = "0" });
            return (await client.Ask("getnewslist", new() { ["news_id"] = "0" }))["news_info"]!.AsArray()
                .Where(letter => (int)letter!["news_type"]! == PictureNotice && (int)letter["news_item"]! > 0);
        }
    }

    [Fact]
    public async Task Whoever_turns_his_time_zone_west_after_the_end_gains_no_day()
    {
        const int july = 20260701;
        await using var server = await Start();
        var (turned, western) = (await server.Client().Enter("Oriane"), await server.Client("test-2").Enter("Mira"));
        await western.LogIn(-5);
        now = now.AddMinutes(20);
        await turned.LogIn();
        // It is 00:10 UTC on 1 August. Twelve hours west his clock shows 31 July again, but July
        // is already over for him, so his win counts 0. Five hours west it is 19:10 on 31 July for
        // the other player, who had set this before the end, and his win counts 1.
        await turned.LogIn(-12);
        await Win(turned);
        await Win(western);
        Assert.Equal((0, 1), ((await Look(turned, july)).Result, (await Look(western, july)).Result));
        Assert.DoesNotContain((await turned.Ask("world_map", new() { ["news_id"] = "0" }))["contests"]!.AsArray(), contest => (int)contest!["mflg"]! == 1);
    }

    /// <summary>Blow, damage and kicks as the game reports them, for a beginner who has won at the second try. He keeps what the battle brought.</summary>
    [Theory]
    [InlineData(HeaviestBlow, 40_000, 90_000, 5, 40_000)]
    [InlineData(HeaviestBlow, 2_000_000_000, 2_000_000_000, 5, 0)]
    [InlineData(MostDamage, 900, 300_000, 5, 300_000)]
    [InlineData(MostDamage, 900, 2_000_000_000, 5, 0)]
    [InlineData(FewestKicks, 900, 5000, 4, 4)]
    [InlineData(FewestKicks, 900, 5000, 0, 3)]     // of three waves
    public async Task Contests_count_what_a_party_can_do(int question, int blow, int damage, int kicks, int counted)
    {
        // Keeps the header of the shared table and puts one row below it, with the question under
        // test.
        await using var server = await Start($"{contests[..contests.IndexOf('\n')]}\n1,101,1,2000-07-01,2000-07-31,{question},1,20\n");
        var client = await server.Client().Enter();
        await client.Ask("battleresult", new(Reports.Won(await client.Ask("battleplanning", Reports.Entry(101, 1))))
        {
            // The number in ~zubo is nine higher than the kicks in ~marks, so an expected 4 can't
            // have come from there. Impossible numbers count as 0, yet the battle itself is
            // accepted with error 0.
            ["~marks"] = $"{blow},7,{kicks},0", ["~total_damage"] = $"{damage}", ["~zubo"] = $"{kicks + 9}",
        });
        Assert.Equal((0, counted), (client.Error, (await Look(client, 20260701)).Result));
    }

    /// <summary>The player has looked at his prizes for a while before the report went out.</summary>
    [Theory]
    [InlineData(70, 70)]
    [InlineData(900, 200)]
    [InlineData(0, 200)]    // where the battle has no clock
    public async Task The_quickest_win_goes_by_the_battles_own_clock(int told, int counted)
    {
        await using var server = await Start($"{contests[..contests.IndexOf('\n')]}\n1,101,1,2000-07-01,2000-07-31,{(int)Question.QuickestWin},260,70\n");
        var client = await server.Client().Enter();
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        // The server sees 200 seconds between plan and report, which is the upper limit: 70 told
        // stays 70, 900 becomes 200, and 0 is taken as no answer and becomes 200 too.
        now = now.AddSeconds(200);
        await client.Ask("battleresult", new(Reports.Won(plan)) { ["~marks"] = $"900,7,5,{told}" });
        Assert.Equal(counted, (await Look(client, 20260701)).Result);
    }

    /// <summary>The rich player has twelve friends; a stranger is richer than all.</summary>
    [Theory]
    [InlineData(0, 5, 13)]
    [InlineData(1_000_000_000, 1, 1)]
    public async Task Beside_a_stage_stand_the_best_friends_and_always_the_player(int coins, int line, int rank)
    {
        await using var server = await TestServer.Start();
        await server.Arrange(await server.Client("stranger-1").Enter("Stranger"), player => player.Wallet.Coins = 2_000_000_000);
        var client = await server.RichClient();
        await server.Arrange(client, player => player.Wallet.Coins = coins);

        var ranking = (await client.Ask("getstageinfo"))["ranking_data"]!.AsArray();
        // Five lines are shown. Without coins the player is 13th behind twelve friends and takes
        // the last line; with a billion he is first, as the richer stranger isn't a friend and
        // doesn't count.
        Assert.Equal((5, rank, "Demo"), (ranking.Count, (int)ranking[line - 1]!["rank"]!, (string)ranking[line - 1]!["user_name"]!));
    }

    static async Task Win(Client client, int kicks = 7) => await client.Ask("battleresult",
        new(Reports.Won(await client.Ask("battleplanning", Reports.Entry(101, 1)))) { ["~zubo"] = $"{kicks}" });

    /// <summary>
    /// A refused question gives (0, 0), and the caller can read the reason in client.Error.
    /// </summary>
    static async Task<(int Place, int Result)> Look(Client client, int contest)
    {
        var reply = await client.Ask("GetLimitRankingData", new() { ["rt"] = "1", ["rid"] = $"{contest}", ["of"] = "0" });
        return client.Error != 0 ? default : ((int)reply["mr"]!, (int)reply["mc"]!);
    }

    /// <summary>
    /// The clock is a closure over the field, so assigning now later also reaches a server that
    /// already runs. The changed tables lie in a folder beside the test's own database.
    /// </summary>
    Task<TestServer> Start(string held = contests) => TestServer.Start(options => options with
    {
        Clock = () => now,
        World = PackedWorld.With(Path.Combine(Path.GetDirectoryName(options.Database)!, "world"), ("mst_limit_ranking_datas", held)),
    });
}

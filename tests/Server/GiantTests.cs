/*
 * Checks the giant that visits the first isle by starting a server at a chosen hour around its
 * weekend and reading entry_mvpboss from getstageinfo. One test follows its strength as time
 * passes; the others win battles against it and read what is left. Each case starts a server of
 * its own, so no wound carries over.
 */
using System.Text.Json.Nodes;

namespace Vantoria.Server.Tests;

public class GiantTests
{
    const int ThankYou = 2;

    /// <summary>On the first isle.</summary>
    static readonly DateTime friday = new(2026, 7, 10, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// The strengths fit a straight fall from 10000 to 2000 over 72 hours, rounded up: after one
    /// hour 10000 - 8000 / 72 = 9888.9 gives 9889. At hour 80 it still stands at 2000.
    /// </summary>
    [Theory]
    [InlineData(-1, null, 0)]
    [InlineData(1, 9889, 71)]
    [InlineData(71, 2112, 1)]
    [InlineData(80, 2000, 0)]     // it got away, and is still talked about
    [InlineData(97, null, 0)]
    public async Task A_giant_comes_on_fridays_and_grows_weaker(int hours, int? strength, int hoursLeft)
    {
        await using var server = await TestServer.Start(options => options with { Now = friday.AddHours(hours) });
        var giant = await Giant(await server.Client().Enter());

        Assert.Equal(strength, (int?)giant?["remaining_hp"]);
        if (giant != null)
            Assert.Equal(hoursLeft, Math.Ceiling((int)giant["remaining_time"]! / 3600.0));
    }

    [Fact]
    public async Task Battles_won_on_its_isle_fell_it_and_are_thanked_for_once()
    {
        await using var server = await TestServer.Start(options => options with { Now = friday.AddHours(60) });
        var client = await server.Client().Enter();
        // At hour 60 the same fall leaves 3334. At 500 a win, the seventh battle fells it, and the
        // eighth must not bring a second letter.
        for (var i = 0; i < 8; i++)
            await client.Ask("battleresult", Reports.Won(await client.Ask("battleplanning", Reports.Entry(101, 1))));

        Assert.Equal(0, (int)(await Giant(client))!["remaining_hp"]!);
        var letters = (await client.Ask("getnewslist", new() { ["news_id"] = "0" }))["news_info"]!.AsArray();
        Assert.Single(letters, letter => (int)letter!["news_type"]! == ThankYou && (int)letter["news_item"]! == 940001);
    }

    [Fact]
    public async Task A_battle_that_outlasts_its_visit_still_strikes_it()
    {
        var now = friday.AddHours(71.9);
        await using var server = await TestServer.Start(options => options with { Clock = () => now });
        var client = await server.Client().Enter();
        var begun = await client.Ask("battleplanning", Reports.Entry(101, 1));
        // The server's clock reads this variable, so the report arrives at hour 72.1, after the
        // visit has ended.
        now = now.AddHours(.2);
        await client.Ask("battleresult", Reports.Won(begun));
        Assert.Equal(2000 - 500, (int)(await Giant(client))!["remaining_hp"]!);
    }

    static async Task<JsonNode?> Giant(Client client) => (await client.Ask("getstageinfo"))["entry_mvpboss"]!.AsArray().SingleOrDefault();
}

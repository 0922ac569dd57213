using System.Text.Json.Nodes;

namespace Vantoria.Server.Tests;

public class EventTests
{
    /// <summary>At noon on a Wednesday, by the clock of a player nine hours east of it at nine in the evening.</summary>
    [Theory]
    [InlineData("0,0,0", 0, "20260702000000", 720)]
    [InlineData("8,12,2", 0, "20260701140000", 120)]     // Wednesdays from twelve to two
    [InlineData("8,13,2", 0, null)]
    [InlineData("16,12,2", 0, null)]                // Thursdays
    [InlineData("8,12,2", 9, null)]
    [InlineData("8,20,2", 9, "20260701220000", 60)]
    public async Task A_stage_opens_at_its_hours_by_the_players_clock(string times, int hoursEast, string? end, int? minutes = null)
    {
        await using var server = await TestServer.Start(options => options with
        {
            Now = new DateTime(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc),
            World = PackedWorld.With(Path.Combine(Path.GetDirectoryName(options.Database)!, "world"), ("events", $"*stage_id:int,event_type:int,days:int,from_hour:int,hours:int\n107,2,{times}")),
        });
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.TimeZone = hoursEast * 3600);

        var stages = (await client.Ask("getstageinfo"))["stage_event_data"]!.AsArray();
        Assert.Equal((end, minutes), ((string?)stages.SingleOrDefault()?["end_time"], (int?)stages.SingleOrDefault()?["time_limit"]));
        await client.Ask("battleplanning", Reports.Entry(107, 1));
        Assert.Equal(end != null ? 0 : 10000130, client.Error);
    }

    [Fact]
    public async Task An_hour_on_a_coin_stage_can_be_stopped_and_goes_on_the_same_day()
    {
        await using var server = await TestServer.Start(("events", "*stage_id:int,event_type:int,coin_price:int\n107,16,300"));
        var client = await server.Client().Enter();
        await client.Ask("battleplanning", Reports.Entry(107, 1));
        Assert.Equal(10000130, client.Error);

        Assert.Equal((300, 60, 0), Offer(await client.Ask("getstageinfo")));
        Assert.Equal((300, 60, 1), Offer(await Buy(300, 200)));
        await client.Ask("battleplanning", Reports.Entry(107, 1));
        Assert.Equal(0, client.Error);
        Assert.Equal((0, 60, 0), Offer(await client.Ask("stopcoinstage", new() { ["sid"] = "107" })));
        await client.Ask("battleplanning", Reports.Entry(107, 1));
        Assert.Equal(10000130, client.Error);
        Assert.Equal((300, 60, 1), Offer(await Buy(0, 200)));

        Task<JsonObject> Buy(int price, int after) => client.Ask("buycoinstage", new() { ["sid"] = "107", ["bc"] = $"{price}", ["ac"] = $"{after}" });

        static (int Price, int Minutes, int IsRunning) Offer(JsonObject reply) =>
            reply["stage_event_data"]![0]! is var stage ? ((int)stage["spnc"]!, (int)stage["time_limit"]!, (int)stage["second_time"]!) : default;
    }

    [Fact]
    public async Task A_discount_is_announced_and_taken_off_what_a_battle_costs()
    {
        await using var server = await TestServer.Start(("events", "*stage_id:int,event_type:int,discount:int\n10002,2,25"));
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Wallet.Coins = 100);
        Assert.Equal(25, (int)(await client.Ask("getstageinfo"))["stage_event_data"]![0]!["ratio_ent"]!);

        var entry = Reports.Entry(10002, 1);
        await client.Ask("battleplanning", entry);
        Assert.Equal(10000091, client.Error);
        entry["~ratio_ent"] = "25";
        var plan = await client.Ask("battleplanning", entry);
        await server.Arrange(client, player => Assert.Equal(85, player.Wallet.Coins));
        var result = (await client.Ask("battleresult", Reports.Won(plan)))["battle_result"]!;
        Assert.Equal(25, (int)result["stage_data"]![0]!["ratio_ent"]!);
    }
}

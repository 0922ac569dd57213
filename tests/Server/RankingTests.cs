namespace Vantoria.Server.Tests;

public class RankingTests
{
    const int NotCountedYet = 10000118;

    [Fact]
    public async Task Wins_count_for_the_ranking_that_runs_and_stay_when_it_is_over()
    {
        await using var server = await TestServer.Start(options => On(options, "2026-07-02", "1,101,0,2026-06-01\n2,101,1,2026-07-01"));
        var client = await server.Client().Enter("Oriane");
        Assert.Equal((-1, false), await Look(1));
        Assert.Equal((0, true), await Look(2));
        await Win();
        await Win();
        Assert.Equal((2, true), await Look(2));

        await server.Restart(options => On(options, "2026-08-01", "1,101,0,2026-06-01\n2,101,0,2026-07-01\n3,101,1,2026-08-01"));
        await client.LogIn();
        await Win();
        Assert.Equal((2, true), await Look(2));
        await Look(3);
        Assert.Equal(NotCountedYet, client.Error);

        async Task Win() => await client.Ask("battleresult", Reports.Won(await client.Ask("battleplanning", Reports.Entry(101, 1))));

        async Task<(int Wins, bool IsListed)> Look(int ranking)
        {
            var reply = await client.Ask("GetLimitRankingData", new() { ["rt"] = "1", ["rid"] = $"{ranking}", ["of"] = "0" });
            return client.Error != 0 ? default : ((int)reply["mc"]!, reply["rd"]!.AsArray().Any(row => (string)row!["user_name"]! == "Oriane"));
        }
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
        Assert.Equal((5, rank, "Demo"), (ranking.Count, (int)ranking[line - 1]!["rank"]!, (string)ranking[line - 1]!["user_name"]!));
    }

    static ServerOptions On(ServerOptions options, string day, string rankings) => options with
    {
        Now = DateTime.Parse(day + "T12:00:00Z").ToUniversalTime(),
        World = PackedWorld.With(Path.Combine(Path.GetDirectoryName(options.Database)!, "world" + day),
            ("mst_limit_ranking_datas", "*id:int,stage_id:int,mflg:int,start_date:string\n" + rankings)),
    };
}

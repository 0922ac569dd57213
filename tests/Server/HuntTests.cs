/*
 * Plays hunts and the ship's raid through the same requests as the game: battleplanning opens a
 * battle, battleresult or battle_abort closes it, and getstageinfo tells what has become of the
 * stage. A hunt's report names the beaten enemies and their level, and the server must accept only
 * those that it could have offered. The tests therefore change these two fields of an otherwise
 * won report and look at the error, the prizes and the level that follow.
 */
using System.Text.Json.Nodes;

namespace Vantoria.Server.Tests;

/// <summary>The client reports the beaten enemy; the server knows which ones were possible.</summary>
public class HuntTests
{
    const int Stage = 10101;

    /// <summary>
    /// Two enemies that can each be hunted alone. Reported together they are refused, as the cases
    /// further down show.
    /// </summary>
    static readonly int[] foes = [1390, 1490];

    [Fact]
    public async Task A_beaten_enemy_leaves_its_level_and_each_prize_once()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        Assert.Equal((25, 0), await Level());
        var first = Prizes(await Fight($"{foes[0]}", 31));
        // The first win pays two prizes, 10101 and 1010101. The later wins, over another enemy and
        // at a higher level, must pay neither again.
        Assert.Equal([Stage, Stage * 100 + 1], first);
        Assert.Equal((31, 1), await Level());
        Assert.Empty(Prizes(await Fight($"{foes[1]}", 31)));
        // A cat hides two kittens behind her.
        Assert.Empty(Prizes(await Fight("1315,1691,1691", 39)));

        // Giving up lowers the level, but never out of the hunt.
        await GiveUp(39);
        Assert.Equal((35, 3), await Level());
        // Giving up once took four levels, from 39 to 35. Five more such steps would end at 15,
        // but the level stops at 25, where the hunt began. The three wins are kept.
        for (var defeat = 0; defeat < 5; defeat++)
            await GiveUp(35);
        Assert.Equal((25, 3), await Level());
        // The prizes that were won stay won.
        Assert.Equal(39, (int)(await Told())["subest"]!);
        // Feats ask who was beaten.
        await server.Arrange(client, player => Assert.Empty(foes.Except(player.Met)));

        async Task<(int Level, int Wins)> Level()
        {
            var stage = await Told();
            return ((int)stage["sulv"]!, (int)stage["sunum"]!);
        }

        async Task<JsonNode> Told() =>
            (await client.Ask("getstageinfo"))["stage_event_data"]!.AsArray().Single(stage => (int)stage!["stage_id"]! == Stage)!;

        async Task<JsonObject> Fight(string enemies, int level)
        {
            var plan = await client.Ask("battleplanning", Reports.Entry(Stage, 1));
            // The level is reported by the client, not read from the plan, so it becomes the new
            // level only if the server finds it possible.
            var report = Reports.Won(plan);
            (report["~sei"], report["~sel"], report["missions"]) = (enemies, $"{level}", "0,0,0");
            var result = await client.Ask("battleresult", report);
            Assert.Equal(0, client.Error);
            return result;
        }

        async Task GiveUp(int level)
        {
            var plan = await client.Ask("battleplanning", Reports.Entry(Stage, 1));
            await client.Ask("battle_abort", new()
            {
                ["token"] = $"{plan["battle_planning"]!["token"]}", ["retry"] = "0", ["wave"] = "0", ["~con"] = "0", ["~t_con"] = "0",
                ["~useticket"] = "0", ["~t_bet"] = "0", ["~untn"] = "0", ["~sel"] = $"{level}",
            });
            Assert.Equal(0, client.Error);
        }
    }

    [Theory]
    [InlineData("1390", 500)]       // no enemy of that level was offered
    [InlineData("1101", 25)]        // it isn't hunted
    [InlineData("1390,1490", 25)]   // they don't belong together
    [InlineData("1315", 25)]        // she never leaves her kittens
    public async Task A_hunt_that_cannot_have_been_is_refused(string enemies, int level)
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // The plan itself is an ordinary one; only the enemies and the level in the report differ
        // from a hunt that would be accepted.
        var report = Reports.Won(await client.Ask("battleplanning", Reports.Entry(Stage, 1)));
        (report["~sei"], report["~sel"]) = (enemies, $"{level}");
        await client.Ask("battleresult", report);
        Assert.NotEqual(0, client.Error);
    }

    [Fact]
    public async Task An_emptied_ship_sails_away_until_the_next_day_and_is_no_stage_of_its_area()
    {
        const int ship = 170;
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        Assert.True(await IsThere());
        var entry = Reports.Entry(ship, 1);
        entry["battle_type"] = "3";
        await client.Ask("battleresult", Reports.Won(await client.Ask("battleplanning", entry)));
        Assert.Equal(0, client.Error);
        Assert.False(await IsThere());
        // The victory leaves a record under the ship's number in the player's stages, but the list
        // of ordinary stages must not show it.
        Assert.DoesNotContain((await client.Ask("getstartgamedata"))["stage_data"]!.AsArray(), stage => (int)stage!["stage_id"]! == ship);
        await client.Ask("battleplanning", entry);
        Assert.NotEqual(0, client.Error);

        // Moves the day of the last visit back by one instead of moving the clock, which makes
        // today the next day for this ship.
        await server.Arrange(client, player => player.Stages[ship].PlayedDay--);
        Assert.True(await IsThere());

        async Task<bool> IsThere() =>
            (await client.Ask("getstageinfo"))["stage_event_data"]!.AsArray().Any(stage => (int)stage!["stage_id"]! == ship);
    }

    /// <summary>
    /// An answer without crl means that no prize was won, and gives an empty list.
    /// </summary>
    static int[] Prizes(JsonObject result) => [.. (result["battle_result"]!["crl"]?.AsArray() ?? []).Select(reward => (int)reward!)];
}

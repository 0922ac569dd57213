/*
 * Checks both ends of the honey trade: buying a prize with honeys, and earning honeys from a boss.
 * Each test replaces one table of the world with a few rows of its own, so that the expected sums
 * can be worked out by hand. Then it arranges the player's record directly and asks the server as
 * the game would.
 */
using System.Text.Json.Nodes;

namespace Vantoria.Server.Tests;

/// <summary>The three honeys of a planet: how they are won, and what they buy.</summary>
public sealed class HoneyTests
{
    const int Light = 1030003, Amber = 1030012, Dark = 1030013, Prize = 1000001;

    [Fact]
    public async Task A_prize_takes_each_of_its_honeys_and_is_there_in_its_month_as_often_as_told()
    {
        // The first line names the columns. Entry 1 belongs to July, can be had twice and costs 30
        // light and 20 dark honeys apiece; entry 2 belongs to August, so only one offer may be
        // listed.
        await using var server = await TestServer.Start(("mst_frontier_item_unions",
            "*id:int,item_id:int,planet_id:int,month:int,stock:int,mid_1:int,mid_2:int,mnum_1:int,mnum_2:int\n" +
            $"1,{Prize},300101,7,2,{Light},{Dark},30,20\n2,1000002,300101,8,0,{Light},0,1,0"));
        var client = await server.Client().Enter();
        await server.Arrange(client, player =>
        {
            foreach (var honey in (int[])[Light, Amber, Dark])
                player.Things[honey] = new() { Count = 100 };
        });
        var offers = (await client.Ask("frontier_prize_exchange_info", new() { ["hash"] = "" }))["fpil"]!.AsArray();
        Assert.Equal((1, 2, "20260701000000", "20260801000000"),
            (offers.Count, (int)offers[0]!["rn"]!, $"{offers[0]!["st"]}", $"{offers[0]!["et"]}"));

        // It is August's, and more than there are.
        await Take(2, 1000002, 1, refused: true);
        await Take(1, Prize, 3, refused: true);
        // Two prizes cost 60 light and 40 dark of the hundred each, which leaves 40 and 60. The
        // sums also show that the two refused requests before took nothing. With the stock of two
        // used up, the next request must fail.
        Assert.Equal([(Prize, 2), (Light, 40), (Dark, 60)], Counts(await Take(1, Prize, 2)));
        await Take(1, Prize, 1, refused: true);

        async Task<JsonNode> Take(int entry, int item, int count, bool refused = false)
        {
            var reply = await client.Ask("frontier_prize_exchange", new() { ["iid"] = $"{item}", ["eid"] = $"{entry}", ["pid"] = "300101", ["in"] = $"{count}" });
            Assert.Equal(refused, client.Error != 0);
            return reply;
        }

        (int, int)[] Counts(JsonNode reply) =>
            [.. reply["item"]!.AsArray().Select(item => ((int)item!["item_id"]!, (int)item["item_num"]! - ((int)item["item_id"]! == Prize ? started : 0)))];
    }

    /// <summary>
    /// What a new player already owns of the prize; Counts takes it off, so that only the bought
    /// ones are compared.
    /// </summary>
    const int started = 5;

    /// <summary>Strength and kicks come first in what the game reports, then the feats.</summary>
    [Theory]
    [InlineData(4, 3, "1,1,1,0,0,0", 53, 53)]
    [InlineData(4, 9, "1,0,0,0,0,0", 40, 40)]
    [InlineData(3, 3, "1,0,0,0,0,0", 0, 110)]
    public async Task A_boss_pays_all_honeys_for_strength_few_kicks_and_feats_at_once(int kind, int kicks, string done, int amber, int dark)
    {
        // The expected honeys fit these numbers. Kind 4 shares its sum among three honeys: (100 +
        // 20 + 30 + 10) / 3 gives 53, and with strength alone (100 + 20) / 3 gives 40. Kind 3 pays
        // only the honey named in the row, 100 + 10 = 110. The stage id is 201301 followed by the
        // 01 of the entry below.
        await using var server = await TestServer.Start(
            ("mst_frontier_stagedatas", "*stage_id:int,stage_type:int,item_id:int,base_val:int,pow_bonus:int,atk_min:int,atk_max:int,"
                + $"puzzle_bonus_3:int,tec_bonus_1:int\n20130101,{kind},{Dark},100,20,1,50000,30,10"));
        var client = await server.Client().Enter();
        await server.Arrange(client, player => player.Stages[201101] = new() { OpenRank = 2, Cleared = true });
        var entry = Reports.Entry(201301, 1);
        entry["battle_type"] = "17";
        var report = Reports.Won(await client.Ask("battleplanning", entry));
        (report["battle_type"], report["~fkc"], report["~fctt"]) = ("17", $"{kicks}", done);
        var items = (await client.Ask("battleresult", report))["battle_result"]!["chara_data"]![0]!["item"]!.AsArray();
        // The light one lies in wooden boxes, too.
        Assert.Equal((amber, dark), (Won(Amber), Won(Dark)));

        // A honey that was not won is missing from the list and counts as 0; one listed twice
        // makes SingleOrDefault throw.
        int Won(int honey) => items.SingleOrDefault(item => (int)item!["item_id"]! == honey)?["item_num"] is { } count ? (int)count : 0;
    }
}

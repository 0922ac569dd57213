/*
 * Tests two effects of a worn dress: things won by dreaming, and rare foes that appear more often.
 * Both tests start a server with small tables of their own, put the dress among the player's
 * things and on him, and plan battles. The first also reports a victory and looks at the reward,
 * while the second only counts foes in the plans.
 */
namespace Vantoria.Server.Tests;

/// <summary>What the warden's clothes do on a stage.</summary>
public class DressTests
{
    const int Finest = 980012, Stone = 1000005, Down = 2550001;

    /// <summary>
    /// The cases give the things named in the report, the number of dreams, whether the down is
    /// handed out, and the error. The last names the stone twice although one is planned, and is
    /// refused.
    /// </summary>
    [Theory]
    [InlineData("1000005,2550001", 1, true, null)]
    // Nobody has dreamt: the game names what was planned all the same.
    [InlineData("1000005,2550001", 0, false, null)]
    [InlineData("", 1, false, null)]
    [InlineData("1000005,1000005", 1, false, 10000028)]
    public async Task A_dream_leaves_what_was_planned_and_nothing_else(string named, int dreams, bool isGiven, int? error)
    {
        await using var server = await TestServer.Start(("mst_princess_dress10_datas",
            $"*id:int,drop_item_id1:int,drop_item_num1:int,drop_item_id2:int,drop_item_num2:int\n{Finest},{Stone},1,{Down},1"));
        var client = await server.Client().Enter();
        await server.Arrange(client, player => (player.Things[Finest], player.Deck.Dress) = (new() { Count = 1 }, Finest));
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        // Has to come before the next request, whose reply may bring another key for unscrambling.
        Assert.Equal($"{Stone},{Down}", client.Unscramble(plan["battle_planning"]!["rtddi"]!));

        var report = Reports.Won(plan);
        (report["~rtddi"], report["~prtdc"]) = (named, $"{dreams}");
        var result = await client.Ask("battleresult", report);
        if (error != null)
        {
            Assert.Equal(error, client.Error);
            return;
        }
        Assert.Equal(isGiven, result["battle_result"]!["chara_data"]![0]!["item"]!.AsArray().Any(item => (int)item!["item_id"]! == Down));
    }

    [Fact]
    public async Task Rare_foes_come_to_see_a_dress()
    {
        const int kite = 980006, common = 1101, rare = 1102, battles = 40;
        await using var server = await TestServer.Start(
            ("mst_special_stage_dress", $"*id:int,s_id:int,d_id:int,type:int,val:int,txt_id:int,enable_flg:int,adv_flg:int\n1,101,{kite},5,1000,0,1,1"),
            ("enemypops", $"*enemypop_id:int,prob_total_val:int,enemy_id_01:int,prob_01:int,enemy_id_02:int,prob_02:int\n1010101,1001,{common},1000,{rare},1"));
        var client = await server.Client().Enter();
        var seen = new int[2];
        // The dress is owned in both rounds, so only wearing it makes the difference; 0 means
        // none.
        foreach (var worn in (int[])[0, kite])
        {
            await server.Arrange(client, player => (player.Things[kite], player.Deck.Dress) = (new() { Count = 1 }, worn));
            for (var i = 0; i < battles; i++)
            {
                var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
                // Looks at one foe per battle, so each count is at most 40.
                seen[worn == 0 ? 0 : 1] += (int)plan["battle_planning"]!["enemy_popinfos"]![0]![0]!["enemy_id"]! == rare ? 1 : 0;
            }
        }
        // One in a thousand without, one in two with.
        Assert.InRange(seen[0], 0, 2);
        // About 20 of 40 are expected, and the wide range keeps chance from failing the test.
        Assert.InRange(seen[1], 8, 32);
    }
}

/*
 * Sends requests that are sound but for one number, and demands that each is refused, costs little
 * computing time and leaves the player as he was. A # in a request marks where the number goes,
 * and each of the 22 requests is sent with each of the six numbers. Battle builds the requests
 * that report a battle from one plan made at the start. State reads the player before and after,
 * so that a change made by a refused request shows at the end.
 */
using System.Text.Json.Nodes;

namespace Vantoria.Server.Tests;

/// <summary>A changed client may name any number. None brings or saves it anything, and none keeps the others waiting.</summary>
public class AmountTests
{
    /// <summary>Ten times the allowed time of a request, since the machine may be slow. What other programs do meanwhile doesn't count.</summary>
    static readonly TimeSpan longestWork = TimeSpan.FromSeconds(1);

    /// <summary>Requests that are sound but for a number: the largest of their kind, and one that is none of them any more.</summary>
    static readonly string[] numbers = ["2147483647", "2147483640", "9223372036854775807", "4611686018427387904", "99999999999999999999", "-1"];

    [Fact]
    public async Task No_number_is_too_large_to_be_refused_at_once()
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        await server.Arrange(client, player => player.Deck.Members = [25, 625, 505, 506]);
        // Planned before the state is read, so that whatever the start of a battle changes is in
        // both readings.
        var plan = await client.Ask("battleplanning", Reports.Entry(101, 1));
        var before = await State(client);
        // Named as the sum afterwards wherever nothing is paid, so that the coins give no ground
        // for a refusal.
        var coins = $"{(await client.Ask("getstartgamedata"))["coin"]}";

        // The number stands here twice, since a sum can overflow where one number doesn't:
        // 2147483647 added to itself wraps to -2 in 32 bits, and 4611686018427387904 to the lowest
        // long in 64.
        var levels = new Dictionary<string, string>
        {
            ["use_gold"] = "0", ["after_gold"] = coins, ["npc_id"] = "[1,2]", ["npc_level"] = "[#,#]", ["weapon_npc_id"] = "[0]",
            ["weapon_item_id"] = "[0]", ["~ratio"] = "0",
        };
        var sale = new Dictionary<string, string>
        {
            ["type"] = "1", ["after_gold"] = coins, ["after_point"] = "0", ["sell_item_id"] = "1000001,1000002", ["sell_item_num"] = "#,#",
        };
        foreach (var (action, members) in ((string, Dictionary<string, string>)[])
        [
            ("levelupnpc", levels),
            ("sellitem", sale),
            ("learnskill", new() { ["use_gold"] = "0", ["after_gold"] = coins, ["skill_id"] = "1", ["after_level"] = "#", ["~ratio"] = "0" }),
            ("SlotRun", new() { ["slot_id"] = "2", ["slot_type"] = "2", ["repeat"] = "#", ["btn_id"] = "2" }),
            ("casino_purchase", new() { ["stage_id"] = "14000", ["type"] = "1", ["men"] = "#", ["uc"] = "0", ["ac"] = coins }),
            ("casino_prize_exchange", new() { ["iid"] = "1000001", ["eid"] = "1", ["in"] = "#", ["um"] = "0", ["am"] = "0" }),
            ("start_search", new() { ["sid"] = "2500001", ["sl"] = "2520001", ["ai"] = "-1", ["st"] = "#" }),
            ("extensiondeck", new() { ["did"] = "#", ["ntrde"] = "3" }),
            Battle(("~con", "#")),
            Battle(("~t_con", "#")),
            Battle(("~t_bet", "#"), ("~useticket", "2"), ("~t_con", "1")),
            Battle(("~untn", "#")),
            Battle(("~small_coin", "#")),
            Battle(("~tiara", "#")),
            Battle(("~mtn", "#,3")),
            Battle(("~noga", "200"), ("~ssum", "#,#,#,#,#,#,#")),
            Battle(("~noga", "#"), ("~ssum", "0,0,0,0,0,0,1")),
            Battle(("~gnoga", "200"), ("~gssum", "#,#,#,#,#")),
            Battle(("~gnoga", "#"), ("~gssum", "0,0,0,1,0")),
            Battle(("~ggrsum", "0,#,#,#,#,#,#,#,#,#")),
            Battle(("~kguc", "[[1,0,0,0,0],[2,0,0,0,0],[3,0,#,#,#]]")),
            Battle(("clear_wave", "#")),
        ])
            foreach (var number in numbers)
            {
                // Counts the processor time of this whole process over all its threads. Other
                // tests that run in it at the same moment are counted too.
                var start = Environment.CpuUsage.TotalTime;
                // Fills in a copy, so the # is still there for the next number.
                await client.Ask(action, members.ToDictionary(member => member.Key, member => member.Value.Replace("#", number)));
                var work = Environment.CpuUsage.TotalTime - start;
                Assert.True(work < longestWork, $"{action} with {number} took {work}");
                // Any error will do; which one it is isn't checked.
                Assert.True(client.Error != 0, $"{action} with {number} is done");
            }
        // Compared once, after the last request. A difference shows that something got through,
        // but not which request it was.
        Assert.Equal(before, await State(client));

        (string, Dictionary<string, string>) Battle(params ReadOnlySpan<(string Member, string Value)> changes)
        {
            // A new report at each call, so that the changes of one case don't reach the next.
            var report = Reports.Won(plan);
            foreach (var (member, value) in changes)
                report[member] = value;
            return ("battleresult", report);
        }
    }

    static async Task<string> State(Client client)
    {
        var start = await client.Ask("getstartgamedata");
        // Members left out of the comparison. What remains is compared as text, so even another
        // order of members would count as a change.
        foreach (var changing in (string[])["csum", "ckey", "skey", "ott", "nst"])
            start.Remove(changing);
        return start.ToJsonString();
    }
}

/*
 * Asks a test server about quests and achievements after replacing one of its tables by a single
 * row, written as a header of name:type columns and a line of values. The replies are compared
 * with what that row and the player's cleared stages must give.
 */
namespace Vantoria.Server.Tests;

public class QuestTests
{
    [Fact]
    public async Task The_map_tells_of_thanks_for_a_quest_that_hold_a_gift_once()
    {
        await using var server = await TestServer.Start(
            ("mst_quests", "*quest_id:int,mCompletedConditionID:int,mCompletedConditionValue:int,gift_item_id:int\n3,203,0,2530001"));
        var client = await server.Client().Enter();
        Assert.Equal(1, (int)(await client.Ask("user_popup", new() { ["news_id"] = "0" }))["popup_data"]!["info_count"]!);
        Assert.Equal(0, (int)(await client.Ask("quest_view"))["info_count"]!);
        // The gift comes with the first list, so the same question finds nothing the second time.
        Assert.Equal(["2530001"], await Gifts());
        Assert.Empty(await Gifts());

        async Task<IEnumerable<string>> Gifts() =>
            (await client.Ask("getnewslist", new() { ["news_id"] = "0" }))["item"]!.AsArray().Select(gift => $"{gift!["item_id"]}");
    }

    [Fact]
    public async Task Won_stages_are_told_as_they_are_counted()
    {
        const int winThree = 2, anyWin = 7, kiteDay = 10001;
        await using var server = await TestServer.Start(("mst_achievements", $"*id:int,mflg:int,condition1:int\n{anyWin},1,260"));
        var client = await server.Client().Enter();
        await server.Arrange(client, player =>
        {
            // Three stages, 101, 102 and 10001, are set as cleared, so the achievement below has
            // to report 3.
            foreach (var stage in (int[])[101, 102, kiteDay])
                player.Stages[stage] = new() { Cleared = true, OpenRank = 2 };
        });
        var board = await client.Ask("quest_view");
        var cleared = board["clear_quest_ids"]!.AsArray().Select(id => (int)id!);
        Assert.Contains(winThree, cleared);
        Assert.Equal(cleared.Count(), (int)board["info_count"]!);
        Assert.Equal(3, (int)(await client.Ask("get_number_of_achievement", new() { ["aid"] = $"{anyWin}" }))["val"]!);
    }
}

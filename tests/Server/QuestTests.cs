namespace Vantoria.Server.Tests;

public class QuestTests
{
    [Fact]
    public async Task The_thanks_for_a_quest_hold_a_gift_once()
    {
        await using var server = await TestServer.Start(
            ("mst_quests", "*quest_id:int,mCompletedConditionID:int,mCompletedConditionValue:int,gift_item_id:int\n3,203,0,2530001"));
        var client = await server.Client().Enter();
        await client.Ask("quest_view");
        Assert.Equal(["2530001"], await Gifts());
        Assert.Empty(await Gifts());

        async Task<IEnumerable<string>> Gifts() =>
            (await client.Ask("getnewslist", new() { ["news_id"] = "0" }))["item"]!.AsArray().Select(gift => $"{gift!["item_id"]}");
    }
}

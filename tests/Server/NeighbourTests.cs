/*
 * Runs a test server and checks, through client requests, what passes between friends: letters,
 * requests, gifts, help in battle and the limit of the list. Server.Arrange puts players into the
 * state a test needs, and the replies then show the outcome. Letters come from getnewslist, where
 * the tests take the last entry as the newest. Time moves only in the first test, which restarts
 * the server with a later Now and logs in again.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Tests;

/// <summary>Simulated neighbours for a player who is alone on his machine.</summary>
public class NeighbourTests
{
    /// <summary>
    /// Numbers that news_type takes in a letter; they must agree with what the server sends.
    /// </summary>
    const int Request = 0, WardensGift = 2, Message = 3, Words = 4;

    [Fact]
    public async Task A_neighbour_asks_becomes_a_friend_and_writes()
    {
        // A fixed start, so that the days below don't depend on the day of the run.
        var now = new DateTime(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc);
        await using var server = await TestServer.Start(options => options with { Now = now });
        var client = await server.Client().Enter();
        Assert.Empty(await Letters());
        await server.Arrange(client, player => player.Level = 3);
        // The comparison holds the order as well as the kinds: both letters come with the level,
        // and the gift is last.
        Assert.Equal([Words, WardensGift], (await Letters()).Select(letter => (int)letter!["news_type"]!));

        await After(days: 3);
        // The map tells of it before the player looks.
        var popup = (await client.Ask("user_popup", new() { ["news_id"] = "2" }))["popup_data"]!;
        // Its news_id is what the approval needs, so the letter is kept. The popup must count just
        // this one as new.
        var request = (await Letters()).Last()!;
        Assert.Equal((1, Request), ((int)popup["info_count"]!, (int)request["news_type"]!));
        var friend = (await client.Ask("approvalfriendrequest", new() { ["news_id"] = $"{request["news_id"]}" }))["friend_data"]!;
        Assert.Equal($"{request["news_friend"]!["friend_cd"]}", $"{friend["friend_cd"]}");
        Assert.Single((await client.Ask("getfriendlist"))["friend_data"]!.AsArray());
        // Accepting brings a further letter at once, under the same name that the approval gave
        // for the friend.
        Assert.Equal((Message, $"{friend["user_name"]}"),
            ((int)(await Letters()).Last()!["news_type"]!, $"{(await Letters()).Last()!["news_name"]}"));

        // A neighbour answers a letter after a while.
        var letters = (await Letters()).Count;
        // The count is taken before writing, so that the answer can be told from the letters
        // already there: none now, exactly one after the move from day 3 to day 4.
        await client.Ask("postfriendmessage", new() { ["friend_cd"] = $"{friend["friend_cd"]}", ["message"] = "The bells ring!" });
        Assert.Equal(letters, (await Letters()).Count);
        await After(days: 4);
        Assert.Equal(letters + 1, (await Letters()).Count);

        // The code stays in the variable after the ban, since the request below goes to the same
        // neighbour.
        await client.Ask("friend_ban", new() { ["friend_cd"] = $"{friend["friend_cd"]}" });
        Assert.Empty((await client.Ask("getfriendlist"))["friend_data"]!.AsArray());

        // Asked in turn, a neighbour accepts within a day, which the next login tells.
        await client.Ask("friendrequest", new() { ["friend_cd"] = $"{friend["friend_cd"]}" });
        // Still day 4, so the neighbour hasn't accepted yet. After(6) logs in by itself, and the
        // same question then finds him.
        Assert.Empty((await client.Ask("getstartgamedata"))["friend_data"]!.AsArray());
        await After(days: 6);
        Assert.Single((await client.Ask("getstartgamedata"))["friend_data"]!.AsArray());

        async Task<JsonArray> Letters() => (await client.Ask("getnewslist", new() { ["news_id"] = "0" }))["news_info"]!.AsArray();

        // Days count from the fixed start and not from the last call: After(3) followed by
        // After(4) moves one day. Letters and friends have to outlast the restart, or the counts
        // above would not add up.
        async Task After(int days)
        {
            await server.Restart(options => options with { Now = now.AddDays(days) });
            await client.LogIn();
        }
    }

    [Fact]
    public async Task A_neighbour_returns_gifts_that_can_be_used()
    {
        // The first two are item ids and the third is a friend's code, while weaponOfGuest and
        // honeys are categories, to be compared with CategoryOf only.
        const int whetstone = 1000003, honey = 1030003, neighbour = 100000002, gifts = 40, weaponOfGuest = 248, honeys = 258;
        var world = new World(PackedWorld.Tables);
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // The friendship is written straight into the record, without a request. Of both things
        // there is one more than is given away: 41 − 40 and 2 − 1 leave one each.
        await server.Arrange(client, player =>
            (player.Friends[neighbour], player.Things[whetstone], player.Things[honey]) =
                (new() { Accepted = true, LastLetter = TestServer.Now }, new() { Count = gifts + 1 }, new() { Count = 2 }));
        for (var i = 0; i < gifts; i++)
            await client.Ask("postfriendgift", new() { ["friend_cd"] = $"{neighbour}", ["item_id"] = $"{whetstone}" });
        await client.Ask("postfriendgift", new() { ["friend_cd"] = $"{neighbour}", ["item_id"] = $"{honey}" });
        // Letters without a gift carry 0 as news_item and are dropped here.
        var returned = (await client.Ask("getnewslist", new() { ["news_id"] = "0" }))["news_info"]!.AsArray()
            .Select(letter => (int)letter!["news_item"]!).Where(item => item != 0).ToList();
        // Each gift is answered by one item, without any time passing: 40 + 1 = 41.
        Assert.Equal(gifts + 1, returned.Count);
        Assert.DoesNotContain(weaponOfGuest, returned.Select(world.CategoryOf));
        // A drop of it is worth next to nothing: it only comes for another one.
        Assert.Equal([honey], returned.Where(item => world.CategoryOf(item) == honeys));
    }

    /// <summary>Two players of an evening need not wait until the next day.</summary>
    [Fact]
    public async Task New_friends_help_at_once_and_were_seen_just_now()
    {
        var now = new DateTime(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc);
        await using var server = await TestServer.Start(options => options with { Now = now });
        var (mira, tam) = (await server.Client("mira-1").Enter("Mira"), await server.Client("tam-1").Enter("Tam"));
        // For Tam it is 21:00 when it is 12:00 UTC. The time that Mira is shown below must not be
        // shifted by his nine hours.
        await tam.LogIn(hoursEast: 9);
        await tam.Ask("friendrequest", new() { ["friend_cd"] = $"{(await mira.Ask("getstartgamedata"))["friend_cd"]}", ["mode"] = "1" });
        var letter = (await mira.Ask("getnewslist", new() { ["news_id"] = "0" }))["news_info"]!.AsArray().Last()!;
        var friend = (await mira.Ask("approvalfriendrequest", new() { ["news_id"] = $"{letter["news_id"]}" }))["friend_data"]!;

        Assert.Equal("2026-07-01 12:00:00", $"{friend["last_time"]}");
        // No restart lies between the approval and this question, so Tam must be on the list the
        // moment he is a friend.
        var helpers = (await mira.Ask("getHelperList"))["helperlist"]!.AsArray();
        Assert.Contains("Tam", helpers.Select(helper => $"{helper!["user_name"]}"));
    }

    [Fact]
    public async Task Who_was_taken_along_is_told_once_how_often_and_gets_white_tickets()
    {
        await using var server = await TestServer.Start();
        var (mira, tam) = (await server.Client("mira-1").Enter("Mira"), await server.Client("tam-1").Enter("Tam"));
        await server.Arrange(accounts =>
        {
            // Friends is keyed by the other player's code, and a friendship has to stand in both
            // records.
            var (one, other) = (accounts.Find(mira.LogInId)!.Player, accounts.Find(tam.LogInId)!.Player);
            (one.Friends[other.Code], other.Friends[one.Code]) = (new() { Accepted = true }, new() { Accepted = true });
        });
        await mira.LogIn();
        await tam.LogIn();
        var entry = Reports.Entry(101, 1);
        // Naming Mira in the entry is what takes her along; the same entry serves for each battle.
        entry["friend_cd"] = $"{(await mira.Ask("getstartgamedata"))["friend_cd"]}";
        // Before the first one comes the gift of the day.
        var tickets = (int)(await mira.Ask("world_map"))["popup_data"]!["friend_point"]!;
        // Two battles tell 2 new and 2 in all, with 5 × 2 = 10 tickets more. Asking again without
        // a battle tells 0 new, while the total and the tickets stay. One more battle makes 3 in
        // all and 15 tickets above the start.
        foreach (var (battles, added, all) in ((int, int, int)[])[(2, 2, 2), (0, 0, 2), (1, 1, 3)])
        {
            for (var i = 0; i < battles; i++)
                await tam.Ask("battleresult", Reports.Won(await tam.Ask("battleplanning", entry)));
            var map = await mira.Ask("world_map");
            Assert.Equal((added, all, tickets + 5 * all),
                ((int)map["popup_data"]!["friend_point_diff"]!, (int)map["total_friend_point"]!, (int)map["popup_data"]!["friend_point"]!));
        }
    }

    [Fact]
    public async Task A_list_of_friends_is_full_at_the_number_that_the_game_shows()
    {
        const int Full = 10000073, MostFriends = 800002026;
        var most = new World(PackedWorld.Tables).Setting(MostFriends);
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        // Taken while the list is still empty; the code is then used in both rounds.
        var stranger = $"{(await client.Ask("getHelperList"))["helperlist"]![0]!["friend_cd"]}";
        // The full list comes first: a refused request must leave nothing behind that would hinder
        // the same request when there is room for one.
        foreach (var (friends, error) in ((int, int)[])[(most, Full), (most - 1, 0)])
        {
            // The whole dictionary is replaced by made-up codes from 1 upwards, so the second
            // round doesn't add to the first.
            await server.Arrange(client, player =>
                player.Friends = new(Enumerable.Range(1, friends).ToDictionary(code => code, _ => new Friendship { Accepted = true })));
            await client.Ask("friendrequest", new() { ["friend_cd"] = stranger });
            Assert.Equal(error, client.Error);
        }
    }
}

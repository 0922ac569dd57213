/*
 * Sends a pet away through "start_search" and asks for its finds with "result_search", against a
 * server of the test's own. `Send` starts the search, and `Result` takes the token out of its
 * reply to ask for the end of just that search. Time passes by restarting the server with a later
 * `Now`, which ends the session, so the client logs in again before it asks on.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Players;

namespace Vantoria.Server.Tests;

/// <summary>Pets that are sent away with a map.</summary>
public class SearchTests
{
    const int Bat = 2500006, Snail = 2500001, Quay = 2520001, Whistle = 2530001, Lunch = 2530002, FirstSearch = 9001;

    [Theory]
    [InlineData(Whistle, 0)]
    [InlineData(Lunch, 2)]
    public async Task A_pet_finds_things_in_its_time_and_more_with_a_good_lunch(int aid, int more)
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        // No time passes between sending and asking, so the result is refused and the search has
        // to stay open for the second try.
        var search = await Send(client, Snail, aid);
        await client.Ask("result_search", Result(search));
        Assert.Equal(10000027, client.Error);

        await server.Restart(options => options with { Now = TestServer.Now.AddHours(1) });
        await client.LogIn();
        var finds = await client.Ask("result_search", Result(search));
        Assert.Equal((2, more), (finds["item"]!.AsArray().Count, finds["elsi"]!.AsArray().Count));
        Assert.Equal($"[{FirstSearch}]", finds["cal"]!.ToJsonString());

        // The next one begins with the same choice.
        var last = await client.Ask("get_search_info", []);
        // The token is -1 once the finds are fetched, while the other three still hold what `Send`
        // passed.
        Assert.Equal((-1, Snail, Quay, 1), ((int)last["token"]!, (int)last["sid"]!, (int)last["sl"]!, (int)last["st"]!));
    }

    [Fact]
    public async Task A_free_pet_leaves_the_bag_and_the_parties_with_the_last_of_its_kind_and_returns_when_it_is_called()
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        await server.Arrange(client, player =>
        {
            // With a count of 1, sending this pet takes the last one, and that is what empties the
            // party's place.
            player.Things[Bat] = new Thing { Count = 1, Level = 1 };
            player.Decks[1].Pet = Bat;
        });
        var search = await Send(client, Bat, -1);
        var decks = (await client.Ask("getuserdeck", []))["npc_formation_arr"]!.AsArray();
        Assert.Equal(0, (int)decks[1]!["suppo"]!);
        Assert.NotEqual(0, (int)decks[0]!["suppo"]!);
        await server.Arrange(client, player => Assert.Equal(0, player.CountOf(Bat)));

        // Type 2 calls the pet back: it returns as an item and also to party 1, which it had left.
        var back = await client.Ask("result_search", Result(search, type: 2));
        Assert.Equal((Bat, 1), ((int)back["item"]![0]!["item_id"]!, (int)back["item"]![0]!["item_num"]!));
        Assert.Equal(Bat, (int)back["npc_formation_arr"]![1]!["suppo"]!);
    }

    static Task<JsonObject> Send(Client client, int pet, int aid) =>
        client.Ask("start_search", new() { ["sid"] = $"{pet}", ["sl"] = $"{Quay}", ["ai"] = $"{aid}", ["st"] = "1" });

    static Dictionary<string, string> Result(JsonObject search, int type = 1) => new() { ["token"] = $"{search["token"]}", ["type"] = $"{type}" };
}

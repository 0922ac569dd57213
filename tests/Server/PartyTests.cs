/*
 * Checks which companions may stand in a deck and which weapons they may carry. Each test writes
 * things into the player's record, logs in and sends one request. It then looks at both the error
 * and the record, so that a refusal which changed something all the same would fail.
 */
namespace Vantoria.Server.Tests;

public class PartyTests
{
    const int Grown = 605, First = 5;

    /// <summary>Two guests, one who is hired, and what was made for the first and the last.</summary>
    const int ThunderSheet = 68, Encore = 71, Barley = 11, Trolley = 2480689, ThunderDrum = 110009;

    [Theory]
    [InlineData(false, false, false)]
    [InlineData(true, false, true)]
    [InlineData(false, true, true)]    // an older record
    public async Task A_grown_companion_stands_in_a_deck_only_if_he_has_grown(bool isOwned, bool isThere, bool mayStand)
    {
        await using var server = await TestServer.Start();
        var client = await server.Client("grown-1").Enter();
        await server.Arrange(client, player =>
        {
            // Owned in all three cases, so the second one shows that having First doesn't open the
            // deck to Grown.
            player.Things[First] = new() { Count = 1, Level = 1 };
            if (isOwned)
                player.Things[Grown] = new() { Count = 1, Level = 1 };
            // Here he stands in the deck without being owned. The request moves him from the first
            // place to the second, npc_2, which is Members[1] below.
            if (isThere)
                player.Deck.Members[0] = Grown;
        });
        await client.LogIn();
        await client.Ask("changenpcformation", new()
        {
            ["select_deck"] = "1",
            ["npc_formation"] =
                $$"""[{"deck_id":1,"npc_1":3,"npc_2":{{Grown}},"npc_3":2,"npc_4":1,"weapon":0,"acces":0,"dress":0,"chara_p_acc1":0,"chara_p_acc2":0,"suppo":0}]""",
        });
        Assert.Equal(mayStand, client.Error == 0);
        await server.Arrange(client, player => Assert.Equal(mayStand, player.Deck.Members[1] == Grown));
    }

    [Theory]
    [InlineData(ThunderSheet, Trolley, true)]
    [InlineData(Encore, Trolley, false)]
    [InlineData(Barley, ThunderDrum, true)]
    [InlineData(ThunderSheet, ThunderDrum, false)]
    public async Task A_companion_takes_what_was_made_for_him_and_nothing_of_another(int member, int weapon, bool mayCarry)
    {
        await using var server = await TestServer.Start();
        var client = await server.Client("armed-1").Enter();
        await server.Arrange(client, player =>
        {
            player.Things[member] = new() { Count = 1, Level = 100 };
            player.Things[weapon] = new() { Count = 1 };
            // An empty purse matches after_gold, so the request can't fail on its price.
            player.Wallet.Coins = 0;
        });
        await client.LogIn();
        // The zeros for member and level raise nobody; only the weapon is handed over.
        await client.Ask("levelupnpc", new()
        {
            ["use_gold"] = "0", ["after_gold"] = "0", ["npc_id"] = "[0]", ["npc_level"] = "[0]", ["weapon_npc_id"] = $"[{member}]",
            ["weapon_item_id"] = $"[{weapon}]", ["~ratio"] = "0",
        });
        Assert.Equal(mayCarry, client.Error == 0);
        // Someone without a weapon yields 0, which equals none of the weapons here.
        await server.Arrange(client, player => Assert.Equal(mayCarry, player.MemberWeapons.GetValueOrDefault(member) == weapon));
    }
}

/*
 * Checks that an owner who has lost his login ids finds his records again through slotchk, and
 * that he gets nobody else's. Begin enters a player and then logs in with the owner's key and a
 * slot; a guest is entered without them. Names asks with three login ids and a key, and returns
 * the names in the order of the slots. With the right key this also ties new ids to the records,
 * so later steps can log in with ids that only Names has used.
 */
namespace Vantoria.Server.Tests;

public class OwnRecordsTests
{
    const string Key = "known to the owner";

    static Task<TestServer> Start() => TestServer.Start(options => options with { OwnerKey = Key, HasDemo = false });

    [Fact]
    public async Task Who_lost_his_login_ids_finds_his_records_in_their_slots_and_no_one_elses()
    {
        await using var server = await Start();
        // Slot 3 is begun before slot 1, so the expected order can't come from the order of
        // beginning.
        foreach (var (login, name, slot) in new[] { ("a-3", "Oriane", 3), ("a-1", "Lumi", 1) })
            await Begin(server, login, name, slot);
        using var guest = await server.Client("guest-1").Enter("Guest");

        // Both wrong keys are tried before the right one, while the ids of device b are still tied
        // to nothing.
        Assert.Equal(["", "", ""], await Names(server, "b", ""));
        Assert.Equal(["", "", ""], await Names(server, "b", "a guess"));
        Assert.Equal(["Lumi", "", "Oriane"], await Names(server, "b"));
        // The guest keeps his login, although an owner has just collected his records around him.
        await guest.LogIn();
        Assert.Equal(0, guest.Error);

        // Only the players' file comes to another device, whose key is another one.
        await server.Stop();
        var file = Path.Combine(Path.GetDirectoryName(server.Options.Database)!, "new", "players.db");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.Copy(server.Options.Database, file);
        await server.StartAgain(server.Options with { Database = file, OwnerKey = "another" });
        // The old key opens nothing any more: what counts is the key the server runs with now, not
        // the one the records were begun under.
        Assert.Equal(["", "", ""], await Names(server, "c", Key));
        Assert.Equal(["Lumi", "", "Oriane"], await Names(server, "c", "another"));
        // Names has just sent c-3 as its third id, so this login must lead to the record in slot
        // 3.
        using var owner = server.Client("c-3");
        await owner.LogIn();
        Assert.Equal("Oriane", (string?)(await owner.Ask("getstartgamedata"))["chara_data"]!["chara_name"]);
    }

    [Fact]
    public async Task What_left_a_slot_does_not_come_back_with_new_login_ids()
    {
        await using var server = await Start();
        var (deleted, moved, replaced) = (await Begin(server, "a-1", "Deleted", 1), await Begin(server, "a-2", "Moved", 2),
            await Begin(server, "a-3", "Replaced", 3));
        await deleted.Ask("userdelete");
        var guest = await server.Client("guest-1").Enter("Guest");

        // One record goes to another device, and that device's into the third slot.
        using var other = server.Client(await TakeOver(moved));
        await other.LogIn();
        var login = await TakeOver(guest);
        // The guest's new id is sent in third place along with the owner's key, which makes his
        // record the owner's third. The first slot was deleted and the second moved away.
        Assert.Equal(["", "", "Guest"], await Names(server, ["a-1", "a-2", login]));

        // A device with unknown ids gets the same picture: neither the moved nor the replaced
        // record comes back.
        Assert.Equal(["", "", "Guest"], await Names(server, "b"));
        await other.LogIn();
        Assert.Equal(0, other.Error);
        // Losing the slot doesn't end the record; a-3 still logs in to it.
        await replaced.LogIn();
        Assert.Equal(0, replaced.Error);
    }

    /// <summary>Their slots were not noted: the order in which they were begun stands for it.</summary>
    [Fact]
    public async Task Of_an_older_file_the_records_played_last_are_the_owners()
    {
        await using var server = await Start();
        foreach (var name in new[] { "One", "Two", "Three", "Four", "Five" })
            await server.Client(name + "-1").Enter(name);
        await server.Arrange(accounts =>
        {
            // The list is complete before the first player is changed. Two and Four are set back
            // by a day, which leaves One, Three and Five as the three seen last.
            foreach (var player in accounts.Players.Select(player => accounts.Find(player.Code)!.Player).ToList())
                (player.Slot, player.LastSeen) = (null, player.LastSeen.AddDays(player.Name is "Two" or "Four" ? -1 : 0));
        });

        Assert.Equal(["One", "Three", "Five"], await Names(server, "b"));
        // The others stay whose they are, even when the owner has deleted all of his.
        foreach (var slot in new[] { 1, 2, 3 })
        {
            // These ids were tied to the records by the call of Names above. Two and Four still
            // exist after the deletions but must not move up into the empty slots.
            using var owner = server.Client($"b-{slot}");
            await owner.LogIn();
            await owner.Ask("userdelete");
        }
        Assert.Equal(["", "", ""], await Names(server, "b"));
    }

    /// <summary>As the game does: a new player is entered right after he was named.</summary>
    static async Task<Client> Begin(TestServer server, string login, string name, int slot)
    {
        var client = server.Client(login);
        await client.Enter(name);
        // Enter sends neither key nor slot, so it takes this second login for the record to be
        // noted as the owner's.
        await client.Ask("login", new() { ["loginid"] = login, ["friend_cd"] = "0", ["sdk_id"] = "0", ["owner"] = Key, ["slot"] = $"{slot}" });
        Assert.Equal(0, client.Error);
        return client;
    }

    /// <summary>
    /// Moves a logged-in client's record and returns its new login id. Takeover_View gives a pass
    /// code with its iv, both go back unchanged to Takeover_Run, and the id in that reply is
    /// deciphered with the reply's own iv, not the first one.
    /// </summary>
    static async Task<string> TakeOver(Client client)
    {
        var code = $"{(await client.Ask("getstartgamedata"))["friend_cd"]}";
        var shown = await client.Ask("Takeover_View");
        var moved = await client.Ask("Takeover_Run",
            new() { ["friend_cd"] = code, ["friend_pass_cd"] = $"{shown["friend_pass_cd"]}", ["iv"] = $"{shown["iv"]}" });
        return PackedWorld.Protocol.Decipher($"{moved["loginid"]}", $"{moved["iv"]}");
    }

    static Task<List<string?>> Names(TestServer server, string device, string key = Key) =>
        Names(server, [$"{device}-1", $"{device}-2", $"{device}-3"], key);

    /// <summary>
    /// Needs three ids, in the order of the slots. The asking client hasn't logged in, and a slot
    /// without a record gives an empty name.
    /// </summary>
    static async Task<List<string?>> Names(TestServer server, string[] logins, string key = Key)
    {
        var reply = await server.Client()
            .Ask("slotchk", new() { ["loginid1"] = logins[0], ["loginid2"] = logins[1], ["loginid3"] = logins[2], ["owner"] = key });
        return [.. reply["slotdata"]!.AsArray().Select(slot => (string?)slot!["user_name"])];
    }
}

/*
 * Sends what an honest game would not send, or not so often, and checks that the server refuses it
 * or keeps it from touching other players. Most tests work through several clients on one server,
 * each with a login id of its own, and judge by the error of the client's last request. Others
 * stop the server to look into its database and files, or start it on damaged tables. Where an
 * hour must pass, the test holds the clock itself.
 */
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace Vantoria.Server.Tests;

/// <summary>Attacks of a changed client, or of another player on the same server, which must fail.</summary>
public class MischiefTests
{
    [Fact]
    public async Task Nobody_can_push_a_present_out_of_a_letter_box()
    {
        await using var server = await TestServer.Start();
        var (mira, tam) = (await server.Client("mira-1").Enter("Mira"), await server.Client("tam-1").Enter("Tam"));
        var (codeOfMira, codeOfTam) = (await CodeOf(mira), await CodeOf(tam));
        await Befriend(mira, tam);
        await tam.Ask("postfriendgift", new() { ["friend_cd"] = codeOfMira, ["item_id"] = "1000001" });
        Assert.Equal(0, tam.Error);
        var stranger = await server.Client("other-1").Enter("Other");
        // One message more than the box keeps, so that one has to go. The stranger asks for
        // friendship and takes it back each time, which must leave no letters behind.
        for (var i = 0; i < 101; i++)
        {
            await tam.Ask("postfriendmessage", new() { ["friend_cd"] = codeOfMira, ["message"] = "Hello" });
            await stranger.Ask("friendrequest", new() { ["friend_cd"] = codeOfMira, ["mode"] = "1" });
            await stranger.Ask("friend_ban", new() { ["friend_cd"] = codeOfMira });
        }
        var letters = await mira.Ask("getnewslist", new() { ["news_id"] = "0" });
        Assert.Equal(1000001, (int)letters["item"]![0]!["item_id"]!);
        // A hundred messages beside the present and the answered request.
        Assert.Equal(102, letters["news_info"]!.AsArray().Count);

        // After the two have parted, the old letter makes no friends any more.
        await mira.Ask("friend_ban", new() { ["friend_cd"] = codeOfTam });
        await tam.Ask("friendrequest", new() { ["friend_cd"] = codeOfMira, ["mode"] = "1" });
        // The request from Befriend is still in the box with the same type, so the last one has to
        // be taken. Its number is kept, as the same letter is answered twice: first with success,
        // then after Tam has left again.
        var request = $"{(await mira.Ask("getnewslist", new() { ["news_id"] = "0" }))["news_info"]!.AsArray()
            .Last(letter => (int)letter!["news_type"]! == 0)!["news_id"]}";
        await Approve(0);
        await tam.Ask("friend_ban", new() { ["friend_cd"] = codeOfMira });
        await Approve(10000062);

        async Task Approve(int error)
        {
            await mira.Ask("approvalfriendrequest", new() { ["news_id"] = request });
            Assert.Equal(error, mira.Error);
        }
    }

    [Fact]
    public async Task A_code_is_given_once()
    {
        await using var server = await TestServer.Start();
        var gone = await server.Client("gone-1").Enter();
        var code = await CodeOf(gone);
        await gone.Ask("userdelete");
        // The code must be remembered in what is stored, not merely in memory; without a restart
        // the test could not tell the two apart.
        await server.Restart();
        Assert.NotEqual(code, await CodeOf(await server.Client("next-1").Enter()));
    }

    [Fact]
    public async Task Strangers_cannot_fill_a_server_with_records()
    {
        var now = new DateTime(2026, 7, 1, 12, 0, 0, DateTimeKind.Utc);
        // The clock stands still during the loop, so that all attempts fall into the same hour
        // however long the test runs.
        await using var server = await TestServer.Start(options => options with { Clock = () => now });
        var friend = await server.Client("friend-1").Enter();
        var begun = 0;
        for (var i = 0; i < 200; i++)
        {
            var stranger = await server.Client($"stranger{i}-1").Enter();
            begun += stranger.Error == 0 ? 1 : 0;
            await stranger.Ask("user_reset");
            begun += stranger.Error == 0 ? 1 : 0;
        }
        // Entering and resetting both count as beginnings. Of 400 attempts 299 succeed, which
        // makes 300 within the hour together with the friend who came first. Players already known
        // are not held up by this, and an hour later new ones are let in again.
        Assert.Equal(299, begun);
        await friend.Ask("getstartgamedata");
        Assert.Equal(0, friend.Error);
        now = now.AddHours(1);
        Assert.Equal(0, (await server.Client("late-1").Enter()).Error);
    }

    [Fact]
    public async Task An_invented_helper_brings_nothing()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        var entry = Reports.Entry(101, 1);
        entry["~hji"] = "25";
        var plan = await client.Ask("battleplanning", entry);
        // A helper that does not exist is no error when the battle is planned; the plan merely
        // comes without one. Only the report that claims something afterwards is refused.
        Assert.False(plan["battle_planning"]!.AsObject().ContainsKey("lm"));
        var report = Reports.Won(plan);
        (report["~noga"], report["~ssum"]) = ("1", "1,0,0,0,0,0,0");
        await client.Ask("battleresult", report);
        Assert.Equal(10000028, client.Error);
    }

    [Theory]
    [InlineData("3600", -5)]    // no time can be told before the first visit
    [InlineData("-2147483648", 5)]
    public async Task Whoever_has_only_said_his_name_is_met_by_nobody(string timeZone, int hoursEast)
    {
        await using var server = await TestServer.Start();
        using var named = server.Client("named-1");
        // Registers without logging in, unlike Enter, so the account has a name but no visit yet.
        // The second time zone is the smallest int, whose sign cannot be turned without overflow;
        // the ranking must be answered all the same.
        await named.Ask("regist", new() { ["loginid"] = named.LogInId, ["user_name"] = "Nemo", ["lang_type"] = "2", ["time_zone"] = timeZone });
        var client = await server.Client().Enter();
        await client.LogIn(hoursEast);
        Assert.False(await HasNemo());
        await named.LogIn();
        Assert.True(await HasNemo());

        async Task<bool> HasNemo()
        {
            var ranking = await client.Ask("getrankingdata", new() { ["ranking_type"] = "1", ["update_period"] = "0" });
            Assert.Equal(0, client.Error);
            return ranking["ranking_data"]!.AsArray().Any(row => (string?)row!["user_name"] == "Nemo");
        }
    }

    [Fact]
    public async Task Only_a_player_who_begins_is_stored_and_only_the_owner_can_read_it()
    {
        await using var server = await TestServer.Start();
        using var visitor = server.Client("visitor-3");
        for (var i = 0; i < 10; i++)
        {
            // Looking at slots must create nothing, whichever ids are asked for. An id ending in
            // -3 shows the demo even though nobody has registered it, and an empty id shows an
            // empty slot.
            var slots = (await visitor.Ask("slotchk", new() { ["loginid1"] = $"a{i}-1", ["loginid2"] = "", ["loginid3"] = $"a{i}-3" }))["slotdata"]!;
            Assert.Equal(["", "", "Demo"], slots.AsArray().Select(slot => (string?)slot!["user_name"]));
        }
        // An id needs a name, a dash and a slot that exists. The one with a line break at its end
        // is worth keeping: in .NET a pattern that ends in $ still matches before a final line
        // break.
        foreach (var id in (string[])["", "a", "a-4", "a b-1", "a-1\n", new string('a', 100) + "-1"])
        {
            await visitor.Ask("regist", new() { ["loginid"] = id, ["user_name"] = "Lumi", ["lang_type"] = "2", ["time_zone"] = "0" });
            Assert.Equal(10000072, visitor.Error);
        }
        // A silent login is no beginning either: its account may have moved away.
        await visitor.LogIn();
        Assert.Equal(10000072, visitor.Error);
        await server.Client("secretid-1").Enter();

        // A copy is being made, and its files come and go.
        AreClosedToOthers(Files().Where(file => !file.Contains("-unfinished")));
        await server.Stop();
        AreClosedToOthers(Files());
        // The login id is what opens an account, so it must not be readable in the database. Plain
        // letters would survive reading the binary file as text.
        Assert.DoesNotContain("secretid", File.ReadAllText(server.Options.Database));
        using var store = new Store(server.Options.Database);
        // Only secretid-1 has begun. The ten looks at the slots, the six broken ids and the silent
        // login have left no account.
        Assert.Single(store.Accounts());

        string[] Files() => Directory.GetFiles(Path.GetDirectoryName(server.Options.Database)!, "players*");

        static void AreClosedToOthers(IEnumerable<string> files)
        {
            // The file's name is compared with itself only to have it appear in the message when
            // the rights differ.
            foreach (var file in files)
                if (!OperatingSystem.IsWindows())
                    Assert.Equal((file, UnixFileMode.UserRead | UnixFileMode.UserWrite), (file, File.GetUnixFileMode(file)));
        }
    }

    [Fact]
    public async Task Records_of_earlier_versions_keep_their_login_ids()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client("old-1").Enter();
        var code = await CodeOf(client);
        await server.Stop();
        // Without pooling the file is let go at the end of the block, before the server opens it
        // again.
        using (var connection = new SqliteConnection($"Data Source={server.Options.Database};Pooling=False"))
        {
            connection.Open();
            using var command = connection.CreateCommand();
            // Turns the database back into one of version 1, with the login id in plain text and
            // without the table of codes that are gone. The update needs no condition, since there
            // is a single account.
            command.CommandText = "UPDATE account SET login = 'old-1'; DROP TABLE gone; PRAGMA user_version = 1";
            command.ExecuteNonQuery();
        }
        // The first start has to convert the records, the second has to find converted ones and
        // leave them alone. Both times the old id must lead to the same code.
        foreach (var _ in (int[])[1, 2])
        {
            await server.StartAgain();
            await client.LogIn();
            Assert.Equal(code, await CodeOf(client));
            await server.Stop();
        }
        await server.StartAgain();
    }

    [Fact]
    public async Task Broken_texts_and_tables_are_told_by_their_names()
    {
        // An empty table of banners is allowed: the server starts and answers without an error,
        // unlike with the tables damaged below.
        await using var server = await TestServer.Start(("banners", ""));
        var client = server.Client();
        await client.Ask("banner");
        Assert.Equal(0, client.Error);
        var form = client.Form("regist",
            new() { ["loginid"] = client.LogInId, ["user_name"] = "Lu#", ["lang_type"] = "2", ["time_zone"] = "0" }, "somekey1");
        // Puts half of a surrogate pair into the name, as an escape that is valid JSON but no
        // valid text. The form has to be signed again afterwards, or it would be refused for its
        // checksum instead.
        form["json"] = form["json"].Replace("#", "\\ud800");
        form["csum"] = PackedWorld.Protocol.Sign(form["json"]);
        await client.Post("regist", form);
        Assert.Equal(10000058, client.Error);

        // With half a table of levels, players would lose the others for good.
        var levels = File.ReadAllText(Path.Combine(server.Options.World, "levelups.csv"));
        foreach (var (name, damaged) in ((string, string)[])
        [
            ("levelups.csv", levels[..(levels.Length / 2)]), ("levelups.csv", ""),
            ("protocol.json", ""), ("protocol.json", "null"), ("protocol.json", "{}"), ("protocol.json", """{"TITLE_REC":null}"""),
        ])
        {
            var file = Path.Combine(server.Options.World, name);
            // The damage is not undone between the cases. When protocol.json has its turn,
            // levelups.csv is still empty, yet the message must name protocol.json, so that file
            // has to be checked first.
            File.WriteAllText(file, damaged);
            var fault = await Assert.ThrowsAsync<InvalidDataException>(() => GameServer.Start(server.Options));
            Assert.Contains(file, fault.Message);
        }
    }

    static async Task<string> CodeOf(Client client) => $"{(await client.Ask("getstartgamedata"))["friend_cd"]}";

    /// <summary>
    /// Makes two players friends: the other asks, the one approves. It takes the first letter of
    /// the box for the request, so it must be called before any other letter has arrived there.
    /// </summary>
    static async Task Befriend(Client one, Client other)
    {
        await other.Ask("friendrequest", new() { ["friend_cd"] = await CodeOf(one), ["mode"] = "1" });
        var letters = (await one.Ask("getnewslist", new() { ["news_id"] = "0" }))["news_info"]!;
        await one.Ask("approvalfriendrequest", new() { ["news_id"] = $"{letters[0]!["news_id"]}" });
        Assert.Equal(0, one.Error);
    }
}

/*
 * Tests which requests the server carries out, and that each change is kept once, whatever happens
 * to the reply, the session or the process. The simpler tests use a `TestServer`, which restarts
 * in an orderly way. Those about sudden death or a full disk run the server as a process of its
 * own through `StartAlone`, on a folder that outlives it. They read its address from its first
 * line of output, kill it, start it anew on the same folder and let `Repeat` send the last request
 * again.
 */
using System.Diagnostics;
using System.Text.Json.Nodes;
using Vantoria.Server.Players;

namespace Vantoria.Server.Tests;

public class SessionTests
{
    [Fact]
    public async Task Only_sound_requests_of_a_session_are_done()
    {
        await using var server = await TestServer.Start();
        var client = server.Client();

        await client.Ask("getuserdeck");
        Assert.Equal(10000003, client.Error);
        await client.Ask("login", new() { ["loginid"] = "nobody-1" });
        Assert.Equal(10000072, client.Error);
        await client.Enter();
        await client.Ask("make_me_rich");
        Assert.Equal(10000112, client.Error);

        // One letter of the signed request is changed.
        await client.Ask("getuserdeck");
        var form = client.Form("change_user_name", new() { ["user_name"] = "Mira" }, "otherkey");
        // The form is already signed here, so the new text no longer fits its signature.
        form["json"] = form["json"].Replace("Mira", "Mora");
        await client.Post("change_user_name", form);
        Assert.Equal(10000058, client.Error);

        // A token is good for one request; the refusal costs nothing.
        var old = client.Form("getuserdeck", [], "oldtoken");
        await client.Ask("getuserdeck");
        await client.Post("getuserdeck", old);
        Assert.Equal(10000059, client.Error);
        await client.Ask("getuserdeck");
        Assert.Equal(0, client.Error);

        // Unless the reply has got lost.
        var lost = client.Form("getuserdeck", [], "lostreply");
        // Nothing comes between the two posts, so the second counts as a repeat and is answered,
        // unlike the old token above.
        await client.Post("getuserdeck", lost);
        await client.Post("getuserdeck", lost);
        Assert.Equal(0, client.Error);
        await client.LogIn();

        // A second login ends the first session.
        var other = server.Client();
        await other.LogIn();
        await client.Ask("getuserdeck");
        Assert.Equal(10000003, client.Error);
    }

    /// <summary>
    /// An empty second value means that the name is refused. Wide characters count double against a
    /// limit of 12: six of them fit, seven make 14. Taking "[-]" out of "[F[-]F0000]Lu[-]mi" leaves
    /// "[FF0000]Lumi", whose new tag has to go as well, so one pass is not enough. "[Lu]" is no tag
    /// and stays.
    /// </summary>
    [Theory]
    [InlineData("Lumi", "Lumi")]
    [InlineData("123456789012", "123456789012")]
    [InlineData("1234567890123", "")]
    [InlineData("鐘守鐘守鐘守", "鐘守鐘守鐘守")]
    [InlineData("鐘守鐘守鐘守鐘", "")]
    [InlineData("", "")]
    [InlineData("tarvik", "")]
    [InlineData("csum", "csum")]
    [InlineData(" Lu\nmi\0 ", "Lumi")]
    [InlineData("\u202ELumi\u2066", "Lumi")]
    [InlineData("[F[-]F0000]Lu[-]mi", "Lumi")]
    [InlineData("[Lu]", "[Lu]")]
    [InlineData("\u3000 \u3164\u200B", "")]
    public async Task Names_follow_the_rules_of_the_name_window(string name, string kept)
    {
        await using var server = await TestServer.Start();
        var client = server.Client();
        await client.Ask("regist", new() { ["loginid"] = client.LogInId, ["user_name"] = name, ["lang_type"] = "2", ["time_zone"] = "0" });
        Assert.Equal(kept != "" ? 0 : 10000005, client.Error);

        // After a refusal the slot has to show no name, so the failed registration has left no
        // named account behind.
        var slots = await client.Ask("slotchk", new() { ["loginid1"] = client.LogInId, ["loginid2"] = "", ["loginid3"] = "" });
        Assert.Equal(kept, (string?)slots["slotdata"]![0]!["user_name"]);
    }

    [Fact]
    public async Task An_account_begins_anew_under_its_login_id()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        var code = $"{(await client.Ask("getstartgamedata"))["friend_cd"]}";
        // The 99 coins differ from the 500 of a new account, so the check below can tell a reset
        // from a mere login.
        await server.Arrange(client, player => (player.MustReset, player.Wallet.Coins) = (true, 99));

        // The login succeeds all the same, so that the reset can be asked for.
        var login = await client.LogIn();
        Assert.Equal((1, 10000099), ((int)login["stat"]!, client.Error));
        await client.Ask("user_reset");
        await client.LogIn();
        Assert.Equal(0, client.Error);
        var start = await client.Ask("getstartgamedata");
        // The friend code outlives the reset, while coins and name are back at their first values.
        Assert.Equal((code, 500, "tarvik"), ($"{start["friend_cd"]}", (int)start["coin"]!, (string)start["chara_data"]!["chara_name"]!));

        // Its new name is given once: the same request, recorded and sent again later, changes nothing.
        foreach (var name in (string[])["Mira", "Lumi"])
            await client.Enter(name);
        Assert.Equal("Mira", (string?)(await client.Ask("getstartgamedata"))["chara_data"]!["chara_name"]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_record_leaves_its_old_device_when_the_new_one_has_heard_of_it(bool isRestarted)
    {
        await using var server = await TestServer.Start();
        var old = await server.Client().Enter();
        var code = $"{(await old.Ask("getstartgamedata"))["friend_cd"]}";
        var shown = await old.Ask("Takeover_View");
        // The first reply gets lost.
        await TakeOver();
        await old.LogIn();
        Assert.Equal(0, old.Error);

        var moved = await TakeOver();
        if (isRestarted)
            await server.Restart();
        // The new login id comes enciphered, with the "iv" it needs beside it in the reply.
        var login = PackedWorld.Protocol.Decipher($"{moved["loginid"]}", $"{moved["iv"]}");
        // On the same device, from the first slot to the second.
        var slots = (await old.Ask("slotchk", new() { ["loginid1"] = old.LogInId, ["loginid2"] = login, ["loginid3"] = "" }))["slotdata"]!;
        Assert.Equal(("", "Lumi"), ((string?)slots[0]!["user_name"], (string?)slots[1]!["user_name"]));
        await old.LogIn();
        Assert.Equal(10000072, old.Error);

        // Both calls send the same code and password from the one "Takeover_View", so the second
        // must succeed although the first was carried out.
        Task<JsonObject> TakeOver() =>
            old.Ask("Takeover_Run", new() { ["friend_cd"] = code, ["friend_pass_cd"] = $"{shown["friend_pass_cd"]}", ["iv"] = $"{shown["iv"]}" });
    }

    [Fact]
    public async Task A_repeated_request_is_done_once_also_across_a_restart()
    {
        await using var server = await TestServer.Start();
        var client = await server.RichClient();
        var bought = await client.Ask("clearhelper", new() { ["ntrhc"] = "1" });
        Assert.Equal(299, (int)bought["charged_ticket"]!);

        Assert.Equal(299, (int)(await client.Repeat())["charged_ticket"]!);

        await server.Restart();
        // The restart has ended the session, so even a repeat is refused until the client logs in.
        // After that it must get the old answer, 299, and only a fresh request may bring 298.
        await client.Repeat();
        Assert.Equal(10000003, client.Error);
        await client.LogIn();
        Assert.Equal(299, (int)(await client.Repeat())["charged_ticket"]!);
        Assert.Equal(298, (int)(await client.Ask("clearhelper", new() { ["ntrhc"] = "1" }))["charged_ticket"]!);
    }

    /// <summary>The process dies at any moment: before, between or after writing and answering.</summary>
    [Fact]
    public async Task No_acknowledged_change_is_lost_and_none_done_twice_when_the_server_is_killed()
    {
        var folder = Directory.CreateTempSubdirectory("vantoria-server-").FullName;
        try
        {
            using var client = new Client("", "test-3", PackedWorld.Protocol);
            // Counts down only when a reply has arrived, so it holds what the server has
            // acknowledged.
            var tickets = 300;
            for (var round = 0; round < 4; round++)
            {
                using var process = StartAlone(folder);
                client.Address = (await process.StandardOutput.ReadLineAsync())!;
                await client.Choose();
                // The request that was under way when the process died.
                if (round > 0)
                    Assert.Equal(--tickets, (int)(await client.Repeat())["charged_ticket"]!);

                // The endless loop can end only by the broken connection. A wrong count throws
                // another type of exception and so fails the test.
                await Assert.ThrowsAsync<HttpRequestException>(async () =>
                {
                    for (var i = 0; ; i++)
                    {
                        // The server is killed during the next requests.
                        if (i == 10)
                            _ = Task.Run(process.Kill);
                        var reply = await client.Ask("clearhelper", new() { ["ntrhc"] = "1" });
                        Assert.Equal(--tickets, (int)reply["charged_ticket"]!);
                    }
                });
                // The next round opens the same database, so the old process has to be gone first.
                await process.WaitForExitAsync();
            }
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    /// <summary>Three days with a gift and a box each, and two contests with their prizes.</summary>
    [Fact]
    public async Task Gifts_boxes_and_prizes_come_once_when_the_server_is_killed()
    {
        // The undisturbed run gives the expected text, and the run with kills has to end with the
        // very same record.
        var calm = await GiftsOf(isKilled: false);
        Assert.StartsWith("2 wins, 2 prizes", calm);
        Assert.Equal(calm, await GiftsOf(isKilled: true));
    }

    /// <param name="isKilled">The server dies during each request.</param>
    static async Task<string> GiftsOf(bool isKilled)
    {
        const int kiteDay = 10001;
        const string lastDay = "2028-01-20";
        var folder = Directory.CreateTempSubdirectory("vantoria-server-").FullName;
        var dice = new Random(3);
        Process? process = null;
        try
        {
            using var client = new Client("", "test-3", PackedWorld.Protocol);
            foreach (var (day, box) in new[] { ("2026-12-20", 60011), ("2027-06-20", 60151), (lastDay, 60101) })
            {
                await Begin(day);
                await Ask("world_map", new() { ["news_id"] = "0" });
                await Ask("achievement_clear", new() { ["achievement_ids"] = $"{box}" });
                if (day != lastDay)
                {
                    var report = Reports.Won(await Ask("battleplanning", Reports.Entry(kiteDay, 1)));
                    (report["~small_coin"], report["~big_coin"], report["~gets"]) = ("0", "0", string.Join(',', Enumerable.Repeat(0, 30)));
                    await Ask("battleresult", report);
                }
                await End();

                async Task Begin(string now)
                {
                    process = StartAlone(folder, "", "--now", $"{now}T12:00:00Z", "--wave-seconds", "0");
                    client.Address = (await process.StandardOutput.ReadLineAsync())!;
                    await client.Choose();
                }

                async Task<JsonObject> Ask(string action, Dictionary<string, string> members)
                {
                    // The delayed kill must hold on to this process: `process` may be a newer one
                    // by the time it strikes, and the repeat below would then be hit too.
                    var alive = process!;
                    if (isKilled)
                        _ = Task.Delay(dice.Next(20)).ContinueWith(_ => alive.Kill());
                    try
                    {
                        return await client.Ask(action, members);
                    }
                    catch (HttpRequestException)
                    {
                        // The new process gets the same day, so the repeat meets the same gifts
                        // and contests as the lost request.
                        await End();
                        await Begin(day);
                        return await client.Repeat();
                    }
                }
            }

            // The last `End` has waited for the server to exit, so the file can be read directly
            // here.
            using var store = new Store(Path.Combine(folder, "players.db"));
            var player = new Accounts(store).Find("test-3")!.Player;
            // Each report of `Won` carries 7 in "~zubo", so two battles make 14 / 7 = 2 wins, and
            // one counted twice would make 3.
            return $"{player.Tally.Kicks / 7} wins, {player.ContestPlaces.Count} prizes, {string.Join(' ', player.Contests)} {string.Join(' ', player.ContestPlaces)} "
                + $"{string.Join(' ', player.Letters.Where(letter => letter.Item > 0).Select(letter => letter.Item))} "
                + string.Join(' ', player.Things.Select(thing => $"{thing.Key}:{thing.Value.Count}"));
        }
        finally
        {
            await End();
            Directory.Delete(folder, true);
        }

        async Task End()
        {
            // `finally` calls this again after the loop has already ended the last process, so it
            // must bear having nothing to do.
            if (process == null)
                return;
            process.Kill();
            await process.WaitForExitAsync();
            process = null;
        }
    }

    [Fact]
    public async Task A_full_disk_refuses_what_it_cannot_keep()
    {
        var folder = Directory.CreateTempSubdirectory("vantoria-server-").FullName;
        try
        {
            using var client = new Client("", "test-3", PackedWorld.Protocol);
            var kept = 300;
            // The limit holds for each file the process writes, about 1 MB in bash's units of 1024
            // bytes. Ignoring XFSZ passes through `exec` and turns the deadly signal into a failed
            // write that the server can answer. The runtime's write-xor-execute mapping needs a
            // large file of its own, so it is switched off.
            using (var process = StartAlone(folder, "trap '' XFSZ; ulimit -f 1000; export DOTNET_EnableWriteXorExecute=0; "))
            {
                client.Address = (await process.StandardOutput.ReadLineAsync())!;
                await client.Choose();
                // `is var reply` matches whatever comes, so the error alone ends the loop, and
                // `kept` stays at the last accepted count.
                while (await client.Ask("clearhelper", new() { ["ntrhc"] = "1" }) is var reply && client.Error == 0)
                    kept = (int)reply["charged_ticket"]!;
                Assert.Equal(10000160, client.Error);
                process.Kill();
                await process.WaitForExitAsync();
            }

            using var again = StartAlone(folder);
            client.Address = (await again.StandardOutput.ReadLineAsync())!;
            await client.LogIn();
            // Without the limit the refused request goes through when repeated, and costs one
            // ticket counted from the last accepted state.
            Assert.Equal(kept - 1, (int)(await client.Repeat())["charged_ticket"]!);
            again.Kill();
            await again.WaitForExitAsync();
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    /// <summary>
    /// bash takes the DLL's path as `$0` and the options as `$@`. `exec` puts the server in the
    /// shell's place, so `Kill` hits the server itself and limits set in `before` apply to it. Port
    /// 0 lets the system choose a free one, hence the address is read from the output.
    /// </summary>
    static Process StartAlone(string folder, string before = "", params string[] more) => Process.Start(new ProcessStartInfo("bash",
    [
        "-c", before + "exec dotnet \"$0\" \"$@\"",
        Path.Combine(AppContext.BaseDirectory, "Vantoria.Server.dll"), "--port", "0", "--demo", "1", "--world", PackedWorld.Tables,
        "--patch", PackedWorld.Patch,
        "--database", Path.Combine(folder, "players.db"), .. more,
    ]) { RedirectStandardOutput = true })!;
}

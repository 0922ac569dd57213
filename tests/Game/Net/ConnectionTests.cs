/*
 * Checks how the network class queues its requests and what it does when one fails. Requests wait
 * in Pending and go out one at a time; a lost session is renewed by a login in between, and other
 * failures show a dialog that the test answers with Press. The replies come either from a running
 * server, which can be told to refuse an action once, or from a list of ready answers. The time of
 * the game is moved on by hand, so waits and limits can be checked closely.
 */
using System.Text.Json;

namespace Vantoria.Game.Tests.Net;

public sealed class ConnectionTests : IDisposable
{
    readonly NetRun run = new();

    ToldNetwork Network => run.Network;

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData("save_user_tutorial=10000003")]
    [InlineData("save_user_tutorial=10000059")]
    [InlineData(null)]    // started again, the server knows no session
    public void A_lost_session_is_renewed_unseen(string? failOnce)
    {
        run.StartServer(failOnce);
        run.Enter();
        // A second server takes the place of the first, so the session from Enter means nothing to
        // it.
        if (failOnce == null)
            run.StartServer();

        Network.SaveUserTutorial(run.Heard);
        Network.ChangeTitleName(0, end => run.Heard(end));
        run.WaitForEnds(2);
        // Gives a late dialog or a doubled callback the time to show itself before the ends are
        // counted.
        run.Run.Seconds(5);

        Assert.Equal([ErrorCode.s_OK, ErrorCode.s_OK], run.Ends);
        Assert.Equal(("", "", false), (Network.Dialog, Network.Restart, Network.NowConnect));
    }

    [Fact]
    public void A_login_that_is_refused_like_a_lost_session_is_not_repeated_for_ever()
    {
        // The login gets this reply too. If it were treated like any other request, each refusal
        // would lead to a new login; instead a dialog comes up, with the request and its login
        // still waiting.
        run.Answer(NetRun.Reply("""{"stat":0,"errcode":10000003}"""));
        Network.GetUserDeck(run.Heard);
        run.Run.Seconds(10);
        Assert.Equal(("OK 10000003", 2), (Network.Dialog, Network.Pending.Count));
    }

    [Fact]
    public void A_request_is_done_once_when_its_reply_is_lost()
    {
        run.StartServer();
        run.EnterRich();
        Network.ResetNPCFriendCount(1, run.Heard);
        run.WaitForEnds();
        var tickets = run.User.ChargedTicketNum;

        // The delegate below stands in for the way to the server, so it needs a client of its own
        // to deliver the first call.
        using var wire = new HttpClient();
        var calls = 0;
        WebRequest.Answer = call =>
        {
            // Null leaves the later calls to the usual way, so that the repetition really reaches
            // the server.
            if (++calls > 1)
                return null;
            using var arrived = wire.PostAsync(call.Address, new FormUrlEncodedContent(call.Form)).Result;
            // The server has already done the work at this point; only the game believes that it
            // failed.
            return new() { Error = "the cable is out" };
        };
        Network.ResetNPCFriendCount(1, run.Heard);
        run.Run.Until(() => Network.Dialog == "YES_NO 99999999");
        Network.Press(CallBackType.YES);
        run.Run.Seconds(2.9f);
        // The repetition doesn't go out at once: 2.9 seconds after the press there is still only
        // the first call.
        Assert.Equal(1, calls);
        run.WaitForEnds(2);

        // The server got the request twice but took one ticket.
        Assert.Equal((ErrorCode.s_OK, tickets - 1), (run.Ends[1], run.User.ChargedTicketNum));
    }

    [Fact]
    public void A_new_version_leads_to_the_store_and_maintenance_to_the_title()
    {
        run.State.TarvikMobileURL = "https://store/";
        run.StartServer("save_user_tutorial=10000060");
        run.Enter();
        Network.SaveUserTutorial(run.Heard);
        run.Run.Until(() => Network.Dialog == "OK 10000060");
        Network.Press(CallBackType.OK);
        Assert.Equal("title", Network.Restart);

        run.Answer(NetRun.Reply("""{"vchk":10000023}"""));
        // Drops the connection under way, so that StartConnect can send again and meet the new
        // answer.
        Network.Halt();
        Network.StartConnect();
        run.Run.Until(() => Network.Dialog == "OK 10000023");
        Network.Press(CallBackType.OK);
        Assert.Equal("https://store/", App.OpenedAddresses.Single());
    }

    [Fact]
    public void Requests_go_out_in_turn_with_their_own_keys_and_the_newest_session()
    {
        // The first reply brings a new session, token and key. The second request was queued
        // before that, yet it must carry s1 and 41, so these are filled in when it is sent.
        var calls = run.Answer(run.Signed(""","ver":"1.0.0.7","skey":"s1","ott":41,"ckey":"k1" """.TrimEnd()), run.Signed());
        List<string> order = [];
        Network.SaveUserTutorial(_ => order.Add($"first, {calls.Count} sent"));
        Network.ChangeTitleName(3, _ => order.Add("second"));
        run.Run.Until(() => order.Count == 2);

        // The next request is under way before the screen hears of the first.
        Assert.Equal(["first, 2 sent", "second"], order);
        Assert.NotEqual(calls[0].Form["ckey"], calls[1].Form["ckey"]);
        Assert.Equal("k1", Network.s_cKey);
        var json = JsonDocument.Parse(calls[1].Form["json"]).RootElement;
        Assert.Equal(("0.0.1.7", "s1", "41", "3"), (Text("version"), Text("skey"), Text("ott"), Text("title_name_id")));

        string? Text(string member) => json.GetProperty(member).GetString();
    }

    [Fact]
    public void A_slow_reply_arrives_and_a_login_never_overtakes_the_request_under_way()
    {
        // The first reply takes endless frames, so only the time limit can end that request.
        var calls = run.Answer(new WebReply { Frames = int.MaxValue }, run.Signed());
        Network.SaveUserTutorial(end => run.Heard(end));
        Network.ChangeTitleName(0, run.Heard);
        Network.ReLogin(run.Heard);
        // The login goes before the waiting request but behind the one under way, whose reply is
        // still to come.
        Assert.Equal(["save_user_tutorial", "login", "changetitlename"], Network.Pending.Select(request => request.Action));

        // The limit lies between 19.5 and 20.5 seconds, and the dialog must not come before it.
        run.Run.Seconds(19.5f);
        Assert.Equal("", Network.Dialog);
        run.Run.Seconds(1);
        Assert.Equal("YES_NO 99999997", Network.Dialog);
        Network.Press(CallBackType.YES);
        run.WaitForEnds(3);
        // The slow request, its repetition, the login and the title.
        Assert.Equal(4, calls.Count);
    }
}

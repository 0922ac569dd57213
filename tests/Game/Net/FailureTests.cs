/*
 * Checks how the game's network layer turns bad replies into error codes, dialogs and a way on.
 * The tests replace the server with canned replies through NetRun.Answer, send one of the game's
 * requests, let the game run until a dialog or an end shows up, and press a button where a dialog
 * is expected. A request then either reports to its callback, which fills run.Ends, or leads back
 * to the title, which shows in Network.Restart.
 */
using System.Text.Json;

namespace Vantoria.Game.Tests.Net;

public sealed class FailureTests : IDisposable
{
    readonly NetRun run = new();

    ToldNetwork Network => run.Network;

    public void Dispose() => run.Dispose();

    /// <summary>
    /// A null reply stands for a request that breaks off on the way; the other rows are bodies that
    /// arrive but aren't accepted. Different causes can share a code: 10000058 stands for a check
    /// sum that doesn't match, for a missing one and for a vchk, and the told text says more.
    /// </summary>
    [Theory]
    [InlineData(null, 99999999, "WWWErr_cut")]
    [InlineData("", 99999999, "EmptyDataErr")]
    [InlineData("<html>Hotel Wi-Fi</html>", 99999998, "ServerHashErr")]
    [InlineData("""{"stat":1,"csum":"C4215A3D32","ott":7,"coin":501}""", 10000058, "CheckSumErr")]
    [InlineData("""{"stat":1,"ott":7}""", 10000058, "CheckSumErr")]
    [InlineData("""{"stat":1,"csum":"C","ott":7}""", 99999995, "ReadException")]
    [InlineData("""{"stat":0,"errcode":"busy"}""", 99999995, "ReadException")]
    [InlineData("""{"stat":0,"errcode":0,"ver":""}""", 99999995, "ReadException")]
    [InlineData("""{"stat":0,"errcode":10000057}""", 10000057, "ServerCodeErr_10000057")]
    [InlineData("""{"stat":1,"vchk":10000058}""", 10000058, "ServerVersionErr_10000058")]
    public void A_failed_request_can_be_sent_again(string? reply, int code, string told)
    {
        // The first post gets the bad reply, and later ones get the signed one, as Answer goes on
        // repeating its last reply.
        var calls = run.Answer(reply == null ? new WebReply { Error = "cut" } : NetRun.Reply(reply), run.Signed());
        Network.SaveUserTutorial(run.Heard);
        run.Run.Until(() => Network.Dialog != "");
        Assert.Equal($"YES_NO {code}", Network.Dialog);

        Network.Press(CallBackType.YES);
        run.WaitForEnds();
        Assert.Equal((ErrorCode.s_OK, 2), (run.Ends[0], calls.Count));
        // The repeat keeps the ckey of the first post, and its lasterr carries the cause of that
        // first failure.
        Assert.Equal(calls[0].Form["ckey"], calls[1].Form["ckey"]);
        Assert.Equal(told, JsonDocument.Parse(calls[1].Form["json"]).RootElement.GetProperty("lasterr").GetString());
    }

    /// <summary>
    /// An empty dialog means that the code reaches the callback without a word to the player. The
    /// number shown may differ from the one received: 10000199 and 99999996 appear as 10000162, and
    /// 20000002 as 30000002.
    /// </summary>
    [Theory]
    [InlineData(10000057, "YES_NO 10000057", CallBackType.NO, "title")]
    [InlineData(10000160, "YES_NO 10000160", CallBackType.NO, "title")]
    [InlineData(10000058, "YES_NO 10000058", CallBackType.NO, "title")]
    [InlineData(10000031, "OK 10000031", CallBackType.OK, "heard")]
    [InlineData(10000103, "OK 10000103", CallBackType.OK, "heard")]
    [InlineData(10000118, "OK 10000118", CallBackType.OK, "heard")]
    [InlineData(10000070, "", CallBackType.OK, "heard")]
    [InlineData(10000026, "OK 10000026", CallBackType.OK, "title, battle lost")]
    [InlineData(10000071, "OK 10000071", CallBackType.OK, "title")]
    [InlineData(10000072, "OK 10000072", CallBackType.OK, "title")]
    [InlineData(10000095, "OK 10000095", CallBackType.OK, "title")]
    [InlineData(10000199, "OK 10000162", CallBackType.OK, "title")]    // a code that this client doesn't know
    [InlineData(20000002, "OK 30000002", CallBackType.OK, "title")]
    [InlineData(99999996, "OK 10000162", CallBackType.OK, "title")]
    public void The_code_decides_what_the_player_sees_and_where_the_game_goes_on(int code, string dialog, CallBackType button, string goesOn)
    {
        run.Answer(NetRun.Reply($$"""{"stat":0,"errcode":{{code}}}"""));
        Network.GetLimitRankingListData(1, 1, 0, run.Heard);
        // Code 10000070 opens no dialog, so waiting for a dialog alone would not do.
        run.Run.Until(() => Network.Dialog != "" || run.Ends.Count > 0);
        Assert.Equal(dialog, Network.Dialog);
        if (dialog != "")
            Network.Press(button);

        Assert.Equal((goesOn, ""), (run.Ends.Count > 0 ? "heard" : Network.Restart, Network.Dialog));
        // Passes on an empty list, so it matters for the rows that end in "heard": their callback
        // gets the code as it was received.
        Assert.All(run.Ends, end => Assert.Equal(code, (int)end));
    }

    [Theory]
    [InlineData(10000028, "heard")]    // the thing is gone
    [InlineData(10000086, "heard")]    // the sale is over
    [InlineData(10000060, "title")]    // maintenance concerns everything
    public void What_only_a_room_is_refused_does_not_end_the_game(int code, string goesOn)
    {
        run.Answer(NetRun.Reply($$"""{"stat":0,"errcode":{{code}}}"""));
        // The reply is awaited after ForRoom has returned, so the request itself has to carry the
        // mark of the room.
        QorNetWorkVariable.ForRoom(() => Network.ChangeTitleName(1, run.Heard));
        run.Run.Until(() => Network.Dialog != "");
        Network.Press(CallBackType.OK);
        Assert.Equal(goesOn, run.Ends.Count > 0 ? "heard" : Network.Restart);
    }

    [Theory]
    [InlineData("""{"stat":1,"ott":7}""", "YES_NO 11000058")]
    [InlineData("""{"stat":0,"errcode":10000095}""", "OK 11000095")]
    public void Developers_are_told_the_cause(string reply, string dialog)
    {
        // In a debug build the number shown is greater by 1000000: 10000095 becomes 11000095.
        App.IsDebugBuild = true;
        run.Answer(NetRun.Reply(reply));
        Network.SaveUserTutorial(run.Heard);
        run.Run.Until(() => Network.Dialog != "");
        Assert.Equal(dialog, Network.Dialog);
    }

    [Fact]
    public void A_silence_for_one_ranking_ends_with_its_request()
    {
        run.Answer(run.Signed(), NetRun.Reply("""{"stat":0,"errcode":10000118}"""));
        // Set for the first request, which succeeds. The flag has to go with it, or the 10000118
        // of the second request would stay unseen.
        Network.NonDrawErrorDialog = true;
        Network.GetLimitRankingListData(1, 1, 0, run.Heard);
        run.WaitForEnds();
        Network.GetLimitRankingListData(1, 1, 0, run.Heard);
        run.Run.Until(() => Network.Dialog != "");
        Assert.Equal("OK 10000118", Network.Dialog);
    }

    [Fact]
    public void Screens_can_take_some_failures_upon_themselves()
    {
        run.Answer(NetRun.Reply("""{"stat":0,"errcode":10000118}"""));
        Network.NonDrawErrorDialog = true;
        Network.GetLimitRankingListData(1, 1, 0, run.Heard);
        run.WaitForEnds();
        Assert.Equal(("", false), (Network.Dialog, Network.NonDrawErrorDialog));

        // All players were logged out: the slots show it in their own way.
        run.Answer(NetRun.Reply("""{"stat":0,"errcode":10000071}"""));
        Network.SlotCheck(run.Heard);
        run.WaitForEnds(2);

        List<int> hooked = [];
        Network.SetErrDlgHook("changetitlename", [10000147], hooked.Add);
        run.Answer(NetRun.Reply("""{"stat":0,"errcode":10000147}"""));
        Network.SaveUserTutorial(run.Heard);
        run.Run.Until(() => Network.Dialog != "");
        Network.Press(CallBackType.OK);
        Assert.Equal("title", Network.Restart);
        Network.NextWWW();

        Network.ChangeTitleName(1, run.Heard);
        run.Run.Until(() => Network.Dialog != "");
        Assert.Equal("OK 10000147", Network.Dialog);
        Network.Press(CallBackType.OK);
        // The hook and the callback both hear the failure, and the hook is used up by it. The
        // tutorial request before had the same code but did not reach the hook, which is bound to
        // the name of an action.
        Assert.Equal([10000147, 10000147], [.. hooked, (int)run.Ends[^1]]);
        Assert.False(Network.IsErrDlgHook("changetitlename", 10000147));
    }

    [Fact]
    public void Banners_fail_in_silence_beside_the_queue()
    {
        run.Answer(new WebReply { Error = "cut" }, NetRun.Reply("no json"), NetRun.Reply("""{"stat":1,"ott":9}"""));
        for (var i = 0; i < 3; i++)
            Network.GetBanner(run.Heard);
        run.WaitForEnds(3);

        // Two of the three replies are failures, yet the callbacks hear s_OK.
        Assert.Equal([ErrorCode.s_OK, ErrorCode.s_OK, ErrorCode.s_OK], run.Ends);
        // The third reply brings an ott of 9, but the shared value stays 0, and the failures leave
        // no last error behind.
        Assert.Equal(("", 0, "", false), (Network.Dialog, Network.ott, Network.LastErrorMsg, Network.isGetBanner));
    }
}

/*
 * Checks what becomes of requests that are open when the game closes: those that cost tickets have
 * to be booked once, and the player is told at the next start about a change that was not
 * confirmed. The first test closes a game that plays against a real server and then reads the
 * stored account. The second answers with an error and uses BeginAnew, which runs SendRest to its
 * end before StartAnew and Init play the next start.
 */
using System.Collections;

namespace Vantoria.Game.Tests.Net;

/// <summary>The game is closed while requests are under way or wait for their turn.</summary>
public sealed class EndTests : IDisposable
{
    readonly NetRun run = new();

    ToldNetwork Network => run.Network;

    /// <summary>No player waits here, and each answer waits for a disk that may be busy.</summary>
    public EndTests() => Network.Patience = TimeSpan.FromMinutes(2);

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData("clearhelper=500", null, true)]
    [InlineData("getfriendlist=500", null, true)]
    [InlineData(null, true, false)]     // only the reply gets lost
    [InlineData(null, true, true)]      // that of a question which isn't asked again
    [InlineData(null, false, false)]
    public void What_was_paid_for_reaches_the_server_once(string? late, bool? isCutAfterArrival, bool isBehindQuestion)
    {
        run.StartServer(late: late);
        run.EnterRich();
        Network.ResetNPCFriendCount(1, run.Heard);
        run.WaitForEnds();
        // Noted once the first reset is paid and answered, so the two sent below, at one ticket
        // each, have to leave tickets - 2.
        var tickets = run.User.ChargedTicketNum;
        if (isCutAfterArrival is { } arrives)
            run.Cut(arrives);
        if (isBehindQuestion)
            Network.GetFriendList(run.Heard);
        Network.ResetNPCFriendCount(1, run.Heard);
        Network.ResetNPCFriendCount(1, run.Heard);

        run.Run.Dispose();

        // The one end is that of the first reset: closing sends what is left without calling back.
        Assert.Single(run.Ends);
        Assert.Equal(tickets - 2, run.Stored("test-3").Wallet.Red);
    }

    [Fact]
    public void What_the_server_has_not_confirmed_is_told_once_at_the_next_start()
    {
        var alerts = new ToldAlerts();
        Device.Alerts = alerts;
        var calls = run.Answer(new WebReply { Error = "the cable is out" });

        // A question that gets lost is no lost change, so the start after it has nothing to tell.
        Network.GetFriendList(run.Heard);
        BeginAnew();
        Assert.Equal(0, alerts.Count);

        Network.ChangeTitleName(3, run.Heard);
        Network.ReLogin(run.Heard);
        BeginAnew();
        // Nothing new was sent since the last start: the count of 1 below shows that the message
        // isn't repeated.
        BeginAnew();
        Assert.Equal(1, alerts.Count);
        Assert.DoesNotContain(calls, call => call.Address.EndsWith("/login"));
        Assert.Equal("", Network.Dialog);
    }

    void BeginAnew()
    {
        var hasEnded = false;
        run.State.StartRoutine(Leave());
        run.Run.Until(() => hasEnded);
        Network.StartAnew();
        Network.Init();

        IEnumerator Leave()
        {
            yield return Network.SendRest();
            hasEnded = true;
        }
    }

    sealed class ToldAlerts : Alerts
    {
        public int Count { get; private set; }

        public override void Show(string title, string text, string yes, string? no, Action<string> pressed)
        {
            Count++;
            pressed(yes);
        }
    }
}

using Vantoria.Game.Net;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>Requests wait here until the test answers them.</summary>
sealed class ToldServer
{
    readonly HeadlessRun run;
    readonly QorNetWorkManager network;

    public ToldServer(HeadlessRun run)
    {
        this.run = run;
        run.Make<QorSecurityManager>(security => (security.TITLE_REC, security.PAD_KEY_ADD, security.PAN_JOB_DEC, security.DELATE_MAX_LEN) =
            ("lanterns-over-quiet-water", "moss", "hush", "KEY"));
        // Marked as busy, so that it sends nothing.
        network = run.Make<QorNetWorkManager>();
        network.NowConnect = true;
    }

    public int Waiting => network.Pending.Count;

    /// <summary>Waits for a request, answers it and returns its members.</summary>
    public JsonTable Answer(string action, ErrorCode end = ErrorCode.s_OK, Action? reply = null)
    {
        run.Until(() => Waiting > 0);
        var asked = network.Pending[0];
        Assert.Equal(action, asked.Action);
        reply?.Invoke();
        network.ErrorCode = end;
        network.NextWWW();
        network.NowConnect = true;
        run.Frames(1);
        return asked.Members;
    }
}

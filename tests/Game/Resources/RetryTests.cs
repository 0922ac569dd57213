/*
 * Checks how QorPatchManager reacts when downloads fail or the published list changes. PatchRun
 * stands in for the patch server: Publish fills its list, Faults holds prepared bad answers that
 * the next downloads use up, and Downloads records what was asked for. The tests start the game,
 * run frames until ToldPatches reports an open dialog, and answer it with Press. Where the game
 * may have to begin anew, a Restarts component must be registered as the object and function to
 * notify before the dialog is answered.
 */
namespace Vantoria.Game.Tests.Resources;

/// <summary>Questions to the player when the patch server fails or changes.</summary>
public sealed class RetryTests : IDisposable
{
    readonly PatchRun run = new();

    public RetryTests() => run.Publish("P_Tale", 1, PatchRun.Text("P_Tale", "Once upon a time"));

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(404, 1, "e_Patch_ErrorUrl")]
    [InlineData(200, 1, "e_Patch_ErrorException")]
    [InlineData(200, int.MaxValue, "e_Patch_ErrorTimeOut")]
    public void After_a_second_failure_the_player_decides(int status, int frames, string text)
    {
        run.StartGame();
        var restarts = run.Run.Make<Restarts>();
        (run.Patches.GameRestartNotifyObject, run.Patches.GameRestartNotifyFunctionName) = (restarts.Object, nameof(Restarts.Restart));
        // Four faults cover two rounds of two attempts: the first failure is retried without a
        // question, the second opens the dialog, and YES buys two more downloads, which fail too.
        for (var i = 0; i < 4; i++)
            run.Faults.Enqueue(new() { Status = status, Frames = frames, Body = [1, 2, 3] });

        run.Patches.LoadAssetBundle("P_Tale");
        run.Run.Until(() => run.Dialog != "");
        Assert.Equal(("YES_NO " + text, 2), (run.Dialog, run.Downloads.Count));
        run.Press(CallBackType.YES);
        // Answering closes the dialog and empties its text, so this waits for a new question and
        // does not stop at the old one.
        run.Run.Until(() => run.Dialog != "");
        Assert.Equal(4, run.Downloads.Count);

        // Nothing else is loaded until the game begins anew.
        run.Patches.LoadAssetBundle("P_itemdatas");
        run.Press(CallBackType.NO);
        run.Run.Seconds(30);
        // NO leads to exactly one restart call with false, and the bundle requested meanwhile has
        // added no fifth download in 30 seconds.
        Assert.Equal((false, 4), (Assert.Single(restarts.Asked), run.Downloads.Count));
    }

    [Fact]
    public void A_list_without_what_everybody_needs_is_read_anew_when_the_player_says_so()
    {
        run.StartGame(patches => patches.neededBundles = ["P_Tale", "P_Isles"]);
        run.Patches.LoadAssetBundle("P_Tale");
        run.Run.Until(() => run.Dialog != "");
        // P_Isles is needed but not published, so the list itself is refused before a single
        // bundle is downloaded.
        Assert.Equal(("YES_NO e_Patch_ErrorNoAssetBundle", 0), (run.Dialog, run.Downloads.Count));
        run.Publish("P_Isles", 1, PatchRun.Text("P_Isles", "Mossgate Quay"));
        run.Press(CallBackType.YES);
        // YES reads the list again, now with P_Isles, and the earlier request for P_Tale needs no
        // repeating by the player.
        Assert.Equal(("Once upon a time", "Mossgate Quay", ""), (run.Read("P_Tale"), run.Read("P_Isles"), run.Dialog));
    }

    [Fact]
    public void Offline_a_failure_is_final_and_nobody_is_asked()
    {
        run.StartGame(patches => patches.noNetworkError = true);
        run.Faults.Enqueue(new() { Error = "cut" });
        Assert.Null(run.Read("P_Tale"));
        // The failure stays on record for the bundle, so a later check still finds ErrorUrl.
        Assert.Equal(QorPatchManager.ResultCode.ErrorUrl, run.Patches.CheckAssetBundleObject("P_Tale"));
        Assert.Null(run.Read("P_Nowhere"));
        Assert.NotNull(run.Read("P_itemdatas:P_itemdatas") ?? "");
        Assert.Equal("", run.Dialog);
    }

    /// <summary>A dropped download must not keep the way shut for the others.</summary>
    [Fact]
    public void Others_load_on_when_a_bundle_is_dropped_on_its_way()
    {
        run.StartGame();
        run.Faults.Enqueue(new() { Frames = int.MaxValue });
        run.Patches.LoadAssetBundle("P_itemdatas");
        // The endless download must have begun before it is dropped; otherwise its fault would
        // still be queued and would hit P_Tale.
        run.Run.Until(() => run.Downloads.Count == 1);
        run.Patches.DestroyAssetBundle("P_itemdatas");
        Assert.Equal("Once upon a time", run.Read("P_Tale"));
    }

    [Fact]
    public void New_content_is_news_once_and_restarts_a_running_game()
    {
        run.StartGame();
        Check();
        Assert.True(run.Patches.IsChangeMD5());
        run.Patches.SaveAndClearLocalMD5();
        Check();
        // Saving the list makes it the known one, so the same content is no longer a change on the
        // second check.
        Assert.Equal((false, ""), (run.Patches.IsChangeMD5(), run.Dialog));

        run.Publish("P_Tale", 2);
        var restarts = run.Run.Make<Restarts>();
        (run.Patches.GameRestartNotifyObject, run.Patches.GameRestartNotifyFunctionName) = (restarts.Object, nameof(Restarts.Restart));
        run.Patches.CheckHashList();
        run.Run.Until(() => run.Dialog != "");
        Assert.Equal("OK s_Patch_RestartText", run.Dialog);
        run.Press(CallBackType.OK);
        Assert.Single(restarts.Asked);

        void Check()
        {
            // The check is a routine spread over frames, so the run has to go on until it is done
            // before its result can be read.
            var check = run.Patches.StartRoutine(run.Patches.WaitCheckHashList())!;
            run.Run.Until(() => check.Done);
        }
    }

    sealed class Restarts : Component
    {
        internal List<bool> Asked { get; } = [];

        public void Restart(bool deleteBattleResume) => Asked.Add(deleteBattleResume);
    }
}

/*
 * Runs three tools against a PatchRun: one loads the listed bundles in turn, one keeps loading and
 * dropping bundles, and one compares a local build with a staging folder. They report through
 * labels, which are attached before the first frame runs, and the tests read these along with the
 * tools' counters.
 */
namespace Vantoria.Game.Tests.Resources;

/// <summary>The developers' tools on the real patch server.</summary>
public sealed class PatchToolTests : IDisposable
{
    readonly PatchRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Every_listed_bundle_is_loaded_once_and_failures_are_told()
    {
        run.PublishList("P_itemdatas.csv:1:N\nP_Lost.csv:1:N\nP_textdata.csv:1:N\nP_helplist.csv:1:N");
        run.StartGame(patches => patches.noNetworkError = true);
        // Starting at index 1 skips P_itemdatas, so three of the four entries are requested and
        // nowIndex ends at 4. P_Lost is listed without a file and has to fail without stopping the
        // rest.
        var tool = run.Run.Make<QorAllPatchLoad>(t => (t.startIndex, t.unloadUnusedAssetsIntervalCount) = (1, 2));
        SetLabels(tool);
        run.Run.Until(() => tool.nowIndex == 4);
        Assert.Equal(["P_Lost:ErrorUrl"], tool.failedAssetName);
        Assert.Equal(["P_Lost.csv?1", "P_textdata.csv?1", "P_helplist.csv?1"], run.Downloads);
        Assert.Equal("Success", tool.text5.Text);
    }

    [Fact]
    public void Bundles_come_and_go_for_as_long_as_the_tool_runs()
    {
        run.StartGame(patches => patches.assetDestroyTime = patches.assetObjectDestroyTime = 0);
        var tool = run.Run.Make<QorPatchAging>(t => t.assetBundleDestroyTime = 0.2f);
        SetLabels(tool);
        run.Run.Seconds(20);
        Assert.True(tool.assetBundleCompleteCount > 100);
        Assert.InRange(tool.assetBundleLoadCount - tool.assetBundleCompleteCount, 0, 10);
        // Bounds what is still held after 20 seconds, so requests that were never released would
        // show up here.
        Assert.InRange(run.Patches.req2abc.Count, 0, 10);
        Assert.Empty(run.Run.Errors);
    }

    static void SetLabels(PatchLoadTool tool) =>
        (tool.text1, tool.text2, tool.text3, tool.text4, tool.text5) = (Label(), Label(), Label(), Label(), Label());

    static Label Label() => new SceneObject("Label").Add<Label>();

    [Fact]
    public void A_local_build_is_compared_with_the_staging_server()
    {
        run.StartGame(patches =>
        {
            // Works because this callback runs after StartGame has set SaleUrl to the test server.
            patches.QorDebugUrl = patches.SaleUrl;
            patches.editorOutputFolder = "/build/";
        });
        run.CopyBundles("androidSt1", "P_itemdatas", "P_textdata");
        run.CopyBundles("../player/build/android_output", "P_itemdatas", "P_textdata", "P_helplist", "version_info.txt");
        // Makes the staging copy differ from the local one, which gives the × below. P_helplist
        // was not copied there at all, hence its 404.
        File.AppendAllText(run.PathOf("androidSt1/P_textdata.csv"), "more");
        var tool = run.Run.Make<QorLatestPatchCheck>(check =>
        {
            (check.osTypeText, check.stagingTypeText, check.patchPathText, check.progressText) = (Label(), Label(), Label(), Label());
            check.ContentRoot = check.Transform;
            check.resultBaseText = check.Object.Child("Row").With<Label>();
        });
        run.Run.Frames(1);
        tool.OnAndroidButton();
        tool.OnSt1Button();
        File.WriteAllText(run.PathOf("../player/build/LatestPatchList.txt"), "P_itemdatas.csv new\nnotes\nP_textdata,2\nP_helplist");
        tool.OnCheckStartButton();
        // Three bundles in all, one equal and two failed; the line "notes" is not counted.
        run.Run.Until(() => tool.progressText.Text == "t:3 s:1 e:2");
        Assert.Equal(["P_itemdatas  ：〇", "P_textdata  ：×", "P_helplist  ：server:404 Not Found"],
            tool.Object.GetAllBelow<Label>().Skip(1).Select(row => row.Text));
    }
}

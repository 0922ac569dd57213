/*
 * Exercises bundle downloads end to end: a PatchRun publishes bundles, starts the game and loads
 * through the patch manager, and the tests then look at the requested addresses and the cached
 * files. StartGame empties the list of downloads but keeps the disk, so what is listed after a
 * second start is what the cache could not supply. Bundles are published before the start that
 * should see them, and cached files are altered after a start but before the read.
 */
namespace Vantoria.Game.Tests.Resources;

/// <summary>From the real patch server to the disk, and back after a restart of the game.</summary>
public sealed class DownloadTests : IDisposable
{
    readonly PatchRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Only_new_bundles_are_downloaded()
    {
        var tables = QorDataTableManager.DataTablePrefabs;
        // Addresses are cut at their first dot, so P_itemdatas.csv?1 counts as P_itemdatas; the
        // sorted comparison demands each table once and nothing besides.
        Assert.Equal(tables.Order(), LoadWorld().Select(address => address.Split('.')[0]).Order());
        Assert.Empty(LoadWorld());
        // Without assets the bundle's bytes stay as they were and just its version in the list
        // changes, which alone has to cause one download.
        run.Publish("P_itemdatas", 2_000_000_000);
        Assert.Equal(["P_itemdatas.csv?2000000000"], LoadWorld());
    }

    [Fact]
    public void Progress_is_seen_while_the_tables_load()
    {
        run.StartGame();
        run.Patches.LoadAssetBundle("P_itemdatas");
        run.Patches.LoadAssetBundle("P_textdata");
        run.Run.Frames(2);
        var running = run.Patches.GetProgressCount();
        // Waits for the second request only. P_itemdatas must be complete by then too, or the
        // counts below fall short of 4.
        run.Run.Until(() => run.Patches.CheckAssetBundle("P_textdata") == QorPatchManager.ResultCode.Success);
        run.Run.Frames(2);
        Assert.Equal((true, 0), (running > 0, run.Patches.GetProgressCount()));
        // The two lists are downloads as well.
        Assert.Equal((4, 4), (run.Patches.GetTotalDownloadCount(), run.Patches.GetCompleteDownloadCount()));
    }

    [Theory]
    [InlineData(0, QorPatchManager.ResultCode.Success)]
    [InlineData(-1, QorPatchManager.ResultCode.ErrorUrl)]
    public void No_more_is_taken_than_the_list_says(int error, QorPatchManager.ResultCode result)
    {
        run.Publish("P_Tale", 1, PatchRun.Text("First", "Once upon a time"));
        // Comes after Publish because the size is taken from the bundle file on disk; with -1 the
        // list promises one byte less than the server sends.
        run.PublishSize("P_Tale", error);
        run.StartGame(patches => patches.noNetworkError = true);
        run.Patches.LoadAssetBundle("P_Tale");
        // Relies on the order of ResultCode: Success and ErrorUrl both rank above
        // DownloadCollection, so the wait ends with either.
        run.Run.Until(() => run.Patches.CheckAssetBundle("P_Tale") > QorPatchManager.ResultCode.DownloadCollection);
        Assert.Equal(result, run.Patches.CheckAssetBundle("P_Tale"));
    }

    /// <summary>A bundle may be cut off, or lose bytes in the middle of an asset, which is found only when that is read.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_bundle_damaged_on_disk_is_fetched_again(bool isCutOff)
    {
        run.Publish("P_Tale", 1, PatchRun.Text("First", "Once upon a time"), PatchRun.Text("Last", "and if they have not died"));
        run.StartGame();
        Assert.Equal("Once upon a time", run.Read("P_Tale:First"));
        // The read above filled the cache. The restart drops what the game held in memory and
        // empties Downloads, so the reads below depend on the altered file.
        run.StartGame();
        var file = Assert.Single(run.CachedFiles);
        var content = File.ReadAllBytes(file);
        if (isCutOff)
            content = content[..(content.Length / 2)];
        else
            content[content.AsSpan().IndexOf("Once"u8)]++;
        File.WriteAllBytes(file, content);

        // Last is read before First, so in the second case the damaged asset is met only after the
        // same bundle has already delivered another one.
        Assert.Equal("and if they have not died", run.Read("P_Tale:Last"));
        Assert.Equal("Once upon a time", run.Read("P_Tale:First"));
        Assert.Equal("P_Tale.csv?1", Assert.Single(run.Downloads));
    }

    [Fact]
    public void So_is_one_that_lost_only_what_its_templates_refer_to()
    {
        var tips = PatchRun.Text("Tips", "Once upon a time");
        run.Publish("P_Cover", 1, tips, Author.Template("P_Cover", cover => cover.With<QorFadeSingleton>(fade => fade.tableText = tips)));
        run.StartGame();
        run.Read("P_Cover:Tips");
        run.StartGame();
        var file = Assert.Single(run.CachedFiles);
        var content = File.ReadAllBytes(file);
        content[content.AsSpan().IndexOf("Once"u8)]++;
        File.WriteAllBytes(file, content);

        var holder = new SceneObject("Holder");
        // The template is requested and not Tips, so the damage can be met only through the
        // reference in tableText.
        run.Patches.LoadAssetBundleObject(holder, "P_Cover", false);
        run.Run.Until(() => run.Patches.IsDoneAssetBundleObject("P_Cover"));
        var cover = (Template)run.Patches.GetAssetBundleObject(holder, "P_Cover")!;
        Assert.Equal("Once upon a time", cover.Get<QorFadeSingleton>()!.tableText!.Text);
    }

    [Theory]
    [InlineData("<html>Hotel Wi-Fi</html>")]
    [InlineData("")]
    public void A_download_damaged_on_the_way_is_not_used_but_repeated(string received)
    {
        run.Publish("P_Tale", 1, PatchRun.Text("P_Tale", "Once upon a time"));
        run.StartGame();
        // Goes to the first request for a .csv address; the version lists are .txt and do not use
        // it up.
        run.Faults.Enqueue(new() { Body = Encoding.UTF8.GetBytes(received) });
        Assert.Equal("Once upon a time", run.Read("P_Tale"));
        Assert.Equal((2, "", 1), (run.Downloads.Count, run.Dialog, run.CachedFiles.Length));
    }

    [Fact]
    public void The_cache_keeps_its_limit_and_the_latest_bundles()
    {
        // Random bytes cannot be packed smaller, so each bundle takes at least 400,000 bytes. Two
        // fit into the limit of 1,048,576 and three do not, hence the lower bound of 700,000:
        // keeping just one bundle would fail as well.
        var noise = new byte[400_000];
        System.Security.Cryptography.RandomNumberGenerator.Fill(noise);
        for (var i = 1; i <= 4; i++)
        {
            noise[0]++;
            run.Publish("P_Noise" + i, 1, new TextAsset([.. noise]) { Name = "P_Noise" + i });
        }
        run.StartGame(patches => patches.maximumCacheSizeMB = 1);
        for (var i = 1; i <= 4; i++)
            Assert.NotNull(run.Read("P_Noise" + i));
        Assert.InRange(run.CachedFiles.Sum(file => new FileInfo(file).Length), 700_000, 1 << 20);

        run.StartGame();
        run.Read("P_Noise4");
        Assert.Empty(run.Downloads);
        run.Read("P_Noise1");
        Assert.Single(run.Downloads);
    }

    [Fact]
    public void A_faulty_cache_is_cleared_at_the_next_start()
    {
        run.Publish("P_Tale", 1, PatchRun.Text("P_Tale", "Once upon a time"));
        run.StartGame();
        run.Read("P_Tale");
        run.Patches.SaveErrorException();
        run.StartGame();
        Assert.Empty(run.CachedFiles);
        run.Read("P_Tale");
        // A second start after the error must leave the new file alone, which shows that the mark
        // is used up by one clearing.
        run.StartGame();
        Assert.Single(run.CachedFiles);
    }

    List<string> LoadWorld()
    {
        run.StartGame();
        var start = Time.Now;
        run.Tables.LoadAllTable();
        run.Run.Until(() => run.Tables.FinAllLoad);
        // Some seconds at the game's 40 frames.
        Assert.InRange((Time.Now - start) / Time.Frame, 1, 200);
        // A missing table would be told.
        Assert.Empty(run.Run.Errors);
        // Returns a copy, because the next StartGame clears the list itself.
        return [.. run.Downloads];
    }
}

/*
 * Checks how long the patch manager keeps assets and bundles that are in use, and what it answers
 * about those it lacks. xUnit makes a new instance for a test, so the constructor gives it a run
 * of its own, with P_Tales published before the game starts. A test asks through Patches, lets
 * simulated time pass with run.Run, and compares result codes or the request table req2abc.
 * Loading takes frames, so Wait steps them until its routine is done.
 */
using static Vantoria.Game.Patches.QorPatchManager;

namespace Vantoria.Game.Tests.Resources;

/// <summary>Assets stay as long as they are in use.</summary>
public sealed class AssetTests : IDisposable
{
    readonly PatchRun run = new();

    public AssetTests()
    {
        run.Publish("P_Tales", 1, PatchRun.Text("First", "Once"), PatchRun.Text("Second", "Twice"));
        run.StartGame();
    }

    QorPatchManager Patches => run.Patches;

    public void Dispose() => run.Dispose();

    [Fact]
    public void An_asset_is_freed_some_seconds_after_its_last_use()
    {
        var holder = new SceneObject("Holder");
        Wait(holder, "P_Tales:First");
        var asset = Patches.GetAssetBundleObject(holder, "P_Tales:First");
        Assert.True(asset != null);
        // Nobody asked for Second, so taking it gives null even though its bundle came with First.
        Assert.Null(Patches.GetAssetBundleObject(holder, "P_Tales:Second"));
        run.Run.Seconds(30);
        Assert.Equal(ResultCode.Success, Patches.CheckAssetBundleObject("P_Tales:First"));

        // Waiting and taking were two uses; one release gives back both.
        Patches.ReleaseAssetBundleObject(holder, "P_Tales:First");
        run.Run.Seconds(9);
        Assert.Same(asset, Patches.GetAssetBundleObject(null, "P_Tales:First"));
        run.Run.Seconds(30);
        Patches.ReleaseAssetBundleObject(null, "P_Tales:First");
        run.Run.Seconds(12);
        // The asset was still there 9 seconds after the earlier release and is gone 12 seconds
        // after this one; its bundle goes within 12 more. Had the use without a holder not
        // counted, the 30 seconds before this release would already have cost the bundle.
        Assert.Equal((ResultCode.None, ResultCode.Success), (Patches.CheckAssetBundleObject("P_Tales:First"), Patches.CheckAssetBundle("P_Tales")));
        run.Run.Seconds(12);
        Assert.Equal(ResultCode.None, Patches.CheckAssetBundle("P_Tales"));

        Wait(holder, "P_Tales:First");
        Assert.Single(run.Downloads);
    }

    [Fact]
    public void A_destroyed_holder_gives_everything_back()
    {
        (Patches.assetObjectDestroyTime, Patches.assetDestroyTime) = (0, 0);
        var holder = new SceneObject("Holder");
        Wait(holder, "P_Tales:First");
        Patches.GetAssetBundleObject(holder, "P_Tales:First");
        Patches.LoadAssetBundleObject(holder, "P_Tales:Second", false);
        // Asked about a holder, the answer covers its requests together: First is there, but
        // Second is still loading.
        Assert.False(Patches.IsDoneAssetBundleObject(holder));
        run.Run.Until(() => Patches.IsDoneAssetBundleObject(holder));
        Objects.Destroy(holder);
        run.Run.Frames(2);
        Assert.Empty(Patches.req2abc);
    }

    [Fact]
    public void A_template_comes_with_all_that_it_needs_and_keeps_it()
    {
        // P_Hero and P_Friend need each other and P_Nowhere is not published; the wait for P_Hero
        // has to end in spite of both.
        run.Publish("P_Hero", 1, Needing("P_Hero", "P_Tales:First", "P_Friend", "P_Nowhere"));
        run.Publish("P_Friend", 1, Needing("P_Friend", "P_Hero"));
        // The game starts again because the two bundles were published after the constructor's
        // start. With both delays at zero, two frames are enough to free what nothing uses, so at
        // the end it is the copied hero that keeps P_Tales:First.
        run.StartGame(patches => (patches.assetObjectDestroyTime, patches.assetDestroyTime) = (0, 0));

        var holder = new SceneObject("Holder");
        Wait(holder, "P_Hero");
        Assert.True(Patches.IsTemplateObject("P_Hero"));
        Assert.All<string>(["P_Tales:First", "P_Friend"], path => Assert.Equal(ResultCode.Success, Patches.CheckAssetBundleObject(path)));

        var hero = Objects.Instantiate((Template)Patches.GetAssetBundleObject(holder, "P_Hero")!);
        Assert.True(hero.Get<QorAssetBundleCollection>()!.IsDoneAssetBundle());
        Patches.ReleaseAssetBundleObject(holder);
        run.Run.Frames(2);
        Assert.Equal(ResultCode.Success, Patches.CheckAssetBundleObject("P_Tales:First"));
    }

    [Fact]
    public void What_the_game_holds_already_or_nobody_named_is_not_loaded()
    {
        Patches.AddIgnoreAssetName("P_Bell");
        Assert.True(Patches.LoadAssetBundleObject(null, "P_Bell", false) && Patches.LoadAssetBundle("P_Bell")
            && Patches.IsDoneAssetBundleObject("P_Bell"));
        Assert.False(Patches.LoadAssetBundleObject(null, "", false) || Patches.LoadAssetBundleObject(null, "P_Tales:", false)
            || Patches.LoadAssetBundle(""));
        Assert.False(Patches.IsDoneAssetBundleObject("P_Tales:First"));
        Assert.Empty(Patches.req2abc);

        // A bundle need not have a main asset.
        Assert.Null(run.Read("P_Tales"));
        // Success here goes with a null result, while a name that the bundle does not contain
        // gives an error code.
        Assert.Equal(ResultCode.Success, Patches.CheckAssetBundleObject("P_Tales"));
        Assert.Null(run.Read("P_Tales:Third"));
        Assert.Equal(ResultCode.ErrorNoAssetBundle, Patches.CheckAssetBundleObject("P_Tales:Third"));
    }

    [Fact]
    public void Bundles_loaded_for_good_stay_until_the_game_begins_anew()
    {
        Patches.LoadAssetBundle("P_Tales");
        Assert.Equal("Once", run.Read("P_Tales:First"));
        Patches.DestroyAllAssetBundle(allDestroy: false, cleanup: false);
        Assert.Equal(ResultCode.Success, Patches.CheckAssetBundle("P_Tales"));
        // No frame runs between this request and the clearing, so it is cancelled while still
        // under way.
        Patches.LoadAssetBundle("P_itemdatas");
        Patches.AllCancelAndClear();
        run.Run.Frames(3);
        Assert.Equal((0, 0, 0), (Patches.req2abc.Count, Patches.GetProgressCount(), Patches.Transform.Count));
    }

    void Wait(SceneObject holder, string path)
    {
        var wait = Patches.StartRoutine(Patches.WaitLoadAssetBundleObject(holder, path, false))!;
        run.Run.Until(() => wait.Done);
    }

    static Template Needing(string name, params string[] paths) =>
        Author.Template(name, o => o.With<QorAssetBundleCollection>(needs => needs.useAssetBundleNames = [.. paths]));
}

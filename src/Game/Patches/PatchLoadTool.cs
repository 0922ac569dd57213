using System.Collections;

namespace Vantoria.Game.Patches;

/// <summary>Base of tools that load the whole patch list: the list, and the display of downloads.</summary>
public abstract class PatchLoadTool : Component
{
    /// <summary>The content of the server is looked at again and again meanwhile.</summary>
    public bool checkMD5Hash;
    public float md5HashLoopTime = 2;

    /// <summary>Seconds for which each bundle is kept.</summary>
    public float assetBundleDestroyTime;

    public int loadingMaxCount = 10;
    public Label text1, text2, text3, text4, text5;

    internal int assetBundleLoadCount, assetBundleCompleteCount;

    /// <summary>Names of the bundles.</summary>
    internal List<string> patchList = [];

    int md5HashCount;

    private protected static QorPatchManager Patches => QorPatchManager.Instance;

    protected override void StartStep()
    {
        md5HashCount = assetBundleLoadCount = assetBundleCompleteCount = 0;
        // The tool may also be looked at alone.
        if (Patches != null)
            StartRoutine(Begin());
    }

    private protected abstract IEnumerator Run();

    IEnumerator Begin()
    {
        Log.Write("Loading " + QorPatchManager.PatchListName);
        yield return Patches.WaitLoadPatchList();
        patchList = [.. Patches.file2version.Keys];
        if (checkMD5Hash)
            StartRoutine(CheckHashes());
        yield return Run();
    }

    IEnumerator CheckHashes()
    {
        while (true)
        {
            Patches.CheckHashList();
            yield return Wait.Seconds(md5HashLoopTime);
            text1.Text = $"{++md5HashCount}";
            text4.Text = $"{Patches.GetTotalDownloadCount()}";
            text5.Text = $"{Patches.GetCompleteDownloadCount()}";
        }
    }
}

using System.Collections;

namespace Vantoria.Game.Patches;

// Whole bundles: one record for each requested bundle, and the progress of their downloads for the loading screens.
public partial class QorPatchManager
{
    internal readonly Dictionary<string, QorAssetContents> req2abc = [];

    /// <summary>Downloads begun and ended since the last reset, for the loading screen.</summary>
    internal int totalDownloadCount, completeDownloadCount;

    /// <summary>0 to 1 for each running load, by the name of a bundle or the path of an asset.</summary>
    readonly Dictionary<string, float> ab2per = [];

    // Removed a frame later, so that code polling once a frame sees each load end.
    readonly List<string> delProgressNames = [];
    int loadingAssetBundleCount;

    /// <summary>The bundle stays for good. False for an empty name.</summary>
    public bool LoadAssetBundle(string assetname) => checkIgnoreAssetName(assetname) || loadAssetBundle(assetname, true);

    /// <summary>Ends when the bundle has come or has failed.</summary>
    public IEnumerator WaitLoadAssetBundle(string assetname)
    {
        if (checkIgnoreAssetName(assetname) || !LoadAssetBundle(assetname))
            yield break;
        while (CheckAssetBundle(assetname) <= ResultCode.DownloadCollection)
            yield return null;
    }

    public ResultCode CheckAssetBundle(string assetname) =>
        checkIgnoreAssetName(assetname) ? ResultCode.Success
        : req2abc.TryGetValue(assetname, out var bundle) ? bundle.resultCode : ResultCode.None;

    public void DestroyAssetBundle(string assetname)
    {
        if (req2abc.TryGetValue(assetname, out var bundle))
            bundle.Drop();
    }

    /// <summary>Frees the bundles. Without <paramref name="allDestroy"/>, permanently loaded ones are kept.</summary>
    public void DestroyAllAssetBundle(bool allDestroy, bool cleanup)
    {
        foreach (var bundle in req2abc.Values.ToArray())
        {
            if (allDestroy || !bundle.dontDestroy)
                bundle.Drop();
        }
        if (cleanup)
            Cleanup();
    }

    void StopAllLoadingAssetBundle()
    {
        foreach (var bundle in req2abc.Values)
            bundle.StopnowLoadingWWW();
    }

    /// <summary>Cancels all downloads and clears all records before a restart of the game.</summary>
    public void AllCancelAndClear()
    {
        isRetryDialog = isRetryFlag = false;
        StopRoutines();
        StopAllLoadingAssetBundle();
        DestroyAllAssetBundle(true, true);
        req2abc.Clear();
        ab2per.Clear();
    }

    public void SetProgress(string name, float fraction) => ab2per[name] = fraction;

    public void DelProgress(string name) => delProgressNames.Add(name);

    /// <summary>Loads that are still running.</summary>
    public int GetProgressCount() => ab2per.Count;

    public void ResetDownloadCount() => totalDownloadCount = completeDownloadCount = 0;

    public void AddTotalDownloadCount() => totalDownloadCount++;

    public void AddCompleteDownloadCount() => completeDownloadCount++;

    public int GetTotalDownloadCount() => totalDownloadCount;

    public int GetCompleteDownloadCount() => completeDownloadCount;

    public void IncLoadingAssetBundleCount() => loadingAssetBundleCount++;

    public void DecLoadingAssetBundleCount() => loadingAssetBundleCount--;

    public bool IsMaxLoadingAssetBundleCount() => loadingAssetBundleCount >= maxLoadingAssetBundleCount;

    internal bool loadAssetBundle(string assetname, bool noDestroy)
    {
        if (string.IsNullOrEmpty(assetname))
            return false;
        if (req2abc.TryGetValue(assetname, out var bundle))
        {
            bundle.dontDestroy |= noDestroy;
            return true;
        }
        bundle = Object.Child(assetname).Add<QorAssetContents>();
        bundle.SetInfo(assetname, noDestroy);
        req2abc.Add(assetname, bundle);
        bundle.LoadAssetBundle();
        return true;
    }

    /// <summary>Removes a record, unless another one has taken its name meanwhile.</summary>
    internal void unloadAssetBundle(QorAssetContents bundle)
    {
        if (req2abc.TryGetValue(bundle.assetName, out var present) && ReferenceEquals(present, bundle))
            req2abc.Remove(bundle.assetName);
    }
}

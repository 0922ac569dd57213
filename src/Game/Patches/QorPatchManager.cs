namespace Vantoria.Game.Patches;

/// <summary>
/// Gives the game its downloaded assets: knows which bundles the patch server has, fetches them when they are asked for, and keeps each
/// asset while it is in use.
/// </summary>
public partial class QorPatchManager : Component
{
    /// <summary>Seconds; a shorter time to keep something means that it goes at once.</summary>
    internal const float ShortestKeeping = 0.01f;

    const string CacheFaultKey = "patch_exception_code";

    /// <summary>Maximum cache size in MB; 0 for the cache's own limit.</summary>
    public int maximumCacheSizeMB = 500;

    /// <summary>Failed downloads don't stop the game, and no retry dialog opens.</summary>
    public bool noNetworkError;

    /// <summary>Seconds without any progress after which a download has failed.</summary>
    public float networkTimeOutTime = 20;

    /// <summary>Seconds for which an unused asset or bundle stays in memory.</summary>
    public float assetDestroyTime = 10, assetObjectDestroyTime = 10;

    /// <summary>Pauses in seconds that spare a slow device; only the first is kept.</summary>
    public float assetCompleteIdolTime, assetObjectCollectionIdolTime, assetOtherIdolTime;

    public int maxLoadingAssetBundleCount = 3, maxLoadingAssetBundleObjectCount = 5;

    /// <summary>Layer on which a loaded template is drawn once, unseen, to upload its assets.</summary>
    public int onceDispLayer;

    /// <summary>A dropped bundle takes everything with it that was loaded from it; before a restart.</summary>
    public bool isAssetBundleUnloadTrue;

    /// <summary>Template of the objects that hold assets for callers without an object of their own.</summary>
    public SceneObject? AssetObj;

    /// <summary>Outside of play there is only a manager when a tool says so.</summary>
    public static bool BuildMode;

    /// <summary>While the world is still being packed. Downloads wait until a server has it.</summary>
    public static PackingProgress? Packing;

    static QorPatchManager? instance;

    /// <summary>State of a load; values above <see cref="DownloadCollection"/> are final.</summary>
    public enum ResultCode
    {
        Wait = 0,
        Download = 1,
        DownloadCollection = 2,
        Success = 3,
        ErrorUrl = 4,
        ErrorTimeOut = 5,
        ErrorResource = 6,
        ErrorABVersion = 7,
        ErrorNoAssetBundle = 8,
        ErrorPatchList = 9,
        ErrorLoading = 10,
        ErrorException = 11,
        None = 12,
    }

    public static QorPatchManager Instance
    {
        get
        {
            if (BuildMode || App.IsPlaying)
                return Objects.Only(ref instance);
            Log.Write("QorPatchManager Null!!");
            return null!;
        }
    }

    protected override void CreationStep()
    {
        instance = this;
        BundleCache.Compressed = true;
        var isCacheFaulty = Preferences.GetInt(CacheFaultKey) > 0;
        Preferences.Delete(CacheFaultKey);
        QorAssetContents.ClearMutexFlag();
        if (isCacheFaulty)
            Log.Write($"QorPatchManager cache exception. Cleared: {BundleCache.Clear()}");
        if (maximumCacheSizeMB > 0)
            BundleCache.MaximumBytes = (long)maximumCacheSizeMB << 20;
        changeMD5 = false;
    }

    protected override void FrameStep()
    {
        foreach (var name in delProgressNames)
            ab2per.Remove(name);
        delProgressNames.Clear();
    }

    protected override void DestructionStep()
    {
        if (ReferenceEquals(instance, this))
            instance = null;
    }

    /// <summary>The next start clears the cache.</summary>
    public void SaveErrorException()
    {
        Preferences.SetInt(CacheFaultKey, 1);
        Preferences.Save();
    }

    /// <summary>Frees unused assets.</summary>
    public void Cleanup() => Assets.UnloadUnused();
}

using System.Collections;

namespace Vantoria.Game.Patches;

// Assets by their paths, "bundle:asset", or the name of a bundle alone for its main asset. Each one taken is a use, noted on the object
// that holds it; destroying that object gives all its uses back.
public partial class QorPatchManager
{
    /// <summary>Paths that are never loaded, since the game has these assets already.</summary>
    readonly HashSet<string> ignorePathNames = [];

    // Callers ask for the same paths in every frame.
    // Room for all that a long game names: to grow would cost a frame of a battle more than all else in it.
    readonly Dictionary<string, (string Bundle, string Asset)> dividedPaths = new(8192);

    int loadingAssetBundleObjectCount;

    /// <summary>False when the path contains no bundle or no asset.</summary>
    /// <param name="backgroundLoading">Without effect: no frame waits for an asset.</param>
    public bool LoadAssetBundleObject(SceneObject? obj, string assetname, bool backgroundLoading)
    {
        if (checkIgnoreAssetName(assetname))
            return true;
        if (loadAssetBundleObject(assetname) is null)
            return false;
        if (obj != null)
            RequestsOf(obj).AddAssetRequest(assetname);
        return true;
    }

    /// <summary>Ends when the asset has been loaded or has failed.</summary>
    public IEnumerator WaitLoadAssetBundleObject(SceneObject? obj, string assetpath, bool backgroundLoading)
    {
        if (checkIgnoreAssetName(assetpath) || !LoadAssetBundleObject(obj, assetpath, backgroundLoading))
            yield break;
        while (CheckAssetBundleObject(assetpath) <= ResultCode.DownloadCollection)
            yield return null;
    }

    /// <summary>Null unless it has been loaded.</summary>
    public EngineObject? GetAssetBundleObject(SceneObject? obj, string assetpath)
    {
        if (FindObject(assetpath) is not { resultCode: ResultCode.Success } contents || contents.loadObject == null)
            return null;
        contents.AddUseCount();
        if (obj != null)
            RequestsOf(obj).AddAssetRequest(assetpath);
        return contents.loadObject;
    }

    /// <summary>Whether the asset has loaded or failed; false before it is requested.</summary>
    public bool IsDoneAssetBundleObject(string assetpath) =>
        CheckAssetBundleObject(assetpath) is > ResultCode.DownloadCollection and not ResultCode.None;

    /// <summary>Everything that this object has asked for.</summary>
    public bool IsDoneAssetBundleObject(SceneObject? obj) => obj == null || obj.Get<QorAssetBundleRequest>() is not { } requests || requests.IsDone();

    public ResultCode CheckAssetBundleObject(string assetpath) =>
        checkIgnoreAssetName(assetpath) ? ResultCode.Success : FindObject(assetpath)?.resultCode ?? ResultCode.None;

    /// <summary>False when it is not in use.</summary>
    public bool AddAssetBundleObjectCount(string assetpath)
    {
        if (FindObject(assetpath) is not { } contents)
            return false;
        contents.AddUseCount();
        return true;
    }

    public bool IsTemplateObject(string assetpath) => FindObject(assetpath) is { isTemplateObject: true };

    /// <summary>Gives back two uses when the object has noted one: that of waiting for the asset and that of taking it.</summary>
    public void ReleaseAssetBundleObject(SceneObject? obj, string assetpath)
    {
        releaseAssetBundleObject(assetpath);
        if (obj != null && obj.Get<QorAssetBundleRequest>() is { } requests)
            requests.DelAssetRequest(assetpath);
    }

    /// <summary>Gives back everything that this object has asked for.</summary>
    public void ReleaseAssetBundleObject(SceneObject? obj)
    {
        if (obj != null && obj.Get<QorAssetBundleRequest>() is { } requests)
            requests.DelAllAssetRequest();
    }

    public void AddIgnoreAssetName(string assetpath) => ignorePathNames.Add(assetpath);

    static readonly List<string> notSized = [".txt", "P_Icon", "P_EventStageIconAtlas", "P_PrincessSKillIcon"];

    public void IncLoadingAssetBundleObjectCount() => loadingAssetBundleObjectCount++;

    public void DecLoadingAssetBundleObjectCount() => loadingAssetBundleObjectCount--;

    public bool IsMaxLoadingAssetBundleObjectCount() => loadingAssetBundleObjectCount >= maxLoadingAssetBundleObjectCount;

    /// <summary>Adds a use that belongs to no object: the caller has to release it. Null when the path names no bundle or no asset.</summary>
    internal QorAssetObjectContents? loadAssetBundleObject(string assetpath)
    {
        var (bundle, asset) = divideAssetName(assetpath);
        if (bundle == "" || asset == "")
            return null;
        loadAssetBundle(bundle, false);
        return req2abc[bundle].LoadAssetObject(asset);
    }

    internal void releaseAssetBundleObject(string assetpath) => FindObject(assetpath)?.DelUseCount();

    /// <summary>Finds an asset that is in use.</summary>
    QorAssetObjectContents? FindObject(string assetpath)
    {
        var (bundle, asset) = divideAssetName(assetpath);
        return req2abc.GetValueOrDefault(bundle)?.GetAssetObjectContents(asset);
    }

    (string Bundle, string Asset) divideAssetName(string? assetpath)
    {
        if (string.IsNullOrEmpty(assetpath))
            return ("", "");
        if (!dividedPaths.TryGetValue(assetpath, out var divided))
        {
            var parts = assetpath.Split(':');
            dividedPaths.Add(assetpath, divided = (parts[0], parts.Length > 1 ? parts[1] : parts[0]));
        }
        return divided;
    }

    bool checkIgnoreAssetName(string assetpath) => ignorePathNames.Contains(assetpath);

    static QorAssetBundleRequest RequestsOf(SceneObject obj) => obj.Get<QorAssetBundleRequest>() ?? obj.Add<QorAssetBundleRequest>();

    // The lists are fetched anew each time, so their records don't stay.
    static string takeText(QorAssetObjectContents file)
    {
        file.parentContents.Drop();
        return file.loadText ?? "";
    }
}

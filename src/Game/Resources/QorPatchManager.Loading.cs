using System.Collections;

namespace Vantoria.Game.Resources;

public partial class QorPatchManager
{
    const string PatchListName = "version_info.txt";

    /// <summary>Versions of the bundles on the patch server; null until the list has come.</summary>
    internal Dictionary<string, int>? file2version;

    readonly Dictionary<string, Request> requests = [];
    bool isListLoading;

    public void LoadPatchList()
    {
        if (isListLoading)
            return;
        isListLoading = true;
        StartRoutine(loadingPatchList());
    }

    /// <summary>Where the file lies on the patch server. Bundles are stored with an ending, other files as they are called.</summary>
    public string GetPlatformPath(string fname) =>
        $"{SaleUrl}android{AndroidVersionName}/{fname}{(file2version?.ContainsKey(fname) == true ? ".csv" : "")}";

    /// <summary>By an asset path, "bundle:asset", or the name of a bundle for its main asset. False for an empty one.</summary>
    public bool LoadAssetBundleObject(SceneObject obj, string assetname, bool backgroundLoading)
    {
        if (SaleUrl == "" || ignoredNames.Contains(assetname))
            return true;
        if (assetname == "")
            return false;

        if (!requests.TryGetValue(assetname, out var request))
        {
            requests.Add(assetname, request = new(assetname.Split(':')));
            LoadPatchList();
            StartRoutine(Load(request));
        }
        request.Owners.Add(obj);
        return true;
    }

    /// <summary>Loaded or failed; false while nobody has asked for it.</summary>
    public bool IsDoneAssetBundleObject(string assetpath) =>
        SaleUrl == "" || ignoredNames.Contains(assetpath) || requests.TryGetValue(assetpath, out var request) && request.IsDone;

    /// <summary>Everything that this object has asked for.</summary>
    public bool IsDoneAssetBundleObject(SceneObject? obj)
    {
        foreach (var request in requests.Values)
        {
            if (!request.IsDone && request.Owners.Contains(obj!))
                return false;
        }
        return true;
    }

    /// <summary>A loaded bundle as a whole.</summary>
    internal Bundle? FindBundle(string name) => requests.GetValueOrDefault(name)?.Bundle.Alive();

    /// <summary>The loaded asset, null when it failed; it stays as long as an owner keeps it.</summary>
    public EngineObject? GetAssetBundleObject(SceneObject obj, string assetpath)
    {
        if (ignoredNames.Contains(assetpath))
            return null;
        if (!requests.TryGetValue(assetpath, out var request))
            return BuiltIn.Load<EngineObject>(assetpath);
        request.Owners.Add(obj);
        return request.Asset.Alive();
    }

    public void ReleaseAssetBundleObject(SceneObject obj, string assetpath)
    {
        if (!requests.TryGetValue(assetpath, out var request) || !request.Owners.Remove(obj) || request.Owners.Count > 0)
            return;
        requests.Remove(assetpath);
        request.Bundle.Alive()?.Unload(withAssets: false);
    }

    public void ReleaseAssetBundleObject(SceneObject obj)
    {
        foreach (var path in requests.Keys.ToArray())
            ReleaseAssetBundleObject(obj, path);
    }

    IEnumerator loadingPatchList()
    {
        var list = WebRequest.Get(GetPlatformPath(PatchListName));
        yield return list.Send();
        if (list.Error != null)
            Log.Error($"The patch list did not come: {list.Error}");
        file2version = ReadPatchList(list.Error == null ? list.Text : "");
    }

    IEnumerator Load(Request request)
    {
        while (file2version == null)
            yield return null;

        if (!file2version.TryGetValue(request.BundleName, out var version))
        {
            Log.Error($"The patch list has no bundle {request.BundleName}");
            request.IsDone = true;
            yield break;
        }

        totalDownloadCount++;
        var download = WebRequest.GetBundle(GetPlatformPath(request.BundleName), version);
        yield return download.Send();
        completeDownloadCount++;
        request.Bundle = download.Bundle;
        if (download.Bundle is { } bundle)
        {
            var asset = bundle.LoadLater(request.AssetName);
            yield return asset;
            request.Asset = asset.Asset;
        }
        else
        {
            Log.Error($"Bundle {request.BundleName} did not come: {download.Error}");
        }
        request.IsDone = true;
    }

    // Entries are "file:version:place"; other entries describe the list itself.
    static Dictionary<string, int> ReadPatchList(string text)
    {
        Dictionary<string, int> versions = [];
        foreach (var entry in text.Split([',', ' ', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            if (entry.Split(':') is [var file, var version, _] && int.TryParse(version, out var number))
                versions.TryAdd(Path.GetFileNameWithoutExtension(file), number);
        }
        return versions;
    }

    sealed class Request(string[] path)
    {
        public string BundleName => path[0];

        public string AssetName => path.Length > 1 ? path[1] : path[0];

        public HashSet<SceneObject> Owners { get; } = [];

        public Bundle? Bundle { get; set; }

        public EngineObject? Asset { get; set; }

        public bool IsDone { get; set; }
    }
}

using System.Collections;

namespace Vantoria.Game.Resources;

/// <summary>Gives the game its downloaded assets.</summary>
public partial class QorPatchManager : Component
{
    /// <summary>Of the present batch, for the loading screen.</summary>
    internal int totalDownloadCount, completeDownloadCount;

    static QorPatchManager? instance;

    readonly HashSet<string> ignoredNames = [];

    public static QorPatchManager Instance => Objects.Only(ref instance);

    /// <summary>The named asset is never loaded from a bundle: the game holds it already.</summary>
    public void AddIgnoreAssetName(string assetpath) => ignoredNames.Add(assetpath);

    public bool IsDoneAssetBundleObject(string assetpath) => true;

    public bool LoadAssetBundleObject(SceneObject obj, string assetname, bool backgroundLoading) => true;

    /// <summary>Ends when the asset has been loaded or has failed.</summary>
    public IEnumerator WaitLoadAssetBundleObject(SceneObject obj, string assetpath, bool backgroundLoading)
    {
        yield break;
    }

    /// <summary>The loaded asset; it stays as long as the object lives.</summary>
    public EngineObject? GetAssetBundleObject(SceneObject obj, string assetpath) =>
        ignoredNames.Contains(assetpath) ? null : BuiltIn.Load<EngineObject>(assetpath);

    public void ReleaseAssetBundleObject(SceneObject obj, string assetpath) { }

    public void ReleaseAssetBundleObject(SceneObject obj) { }

    public void ResetDownloadCount() => totalDownloadCount = completeDownloadCount = 0;

    /// <summary>Frees what nothing refers to any more.</summary>
    public void Cleanup() => Assets.UnloadUnused();

    public void LoadPatchList() { }
}

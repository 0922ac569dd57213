using System.Collections;

namespace Vantoria.Game.Resources;

/// <summary>Gives the game its downloaded assets.</summary>
public partial class QorPatchManager : Component
{
    /// <summary>Address of the patch server, with a slash at its end; without one the game has only what is built in.</summary>
    public string SaleUrl = "";

    /// <summary>Ending of the patch folder's name; staging servers have folders of their own.</summary>
    public string AndroidVersionName = "";

    /// <summary>Of the present batch, for the loading screen.</summary>
    internal int totalDownloadCount, completeDownloadCount;

    static QorPatchManager? instance;

    readonly HashSet<string> ignoredNames = [];

    public static QorPatchManager Instance => Objects.Only(ref instance);

    /// <summary>The named asset is never loaded from a bundle: the game holds it already.</summary>
    public void AddIgnoreAssetName(string assetpath) => ignoredNames.Add(assetpath);

    /// <summary>Ends when the asset has been loaded or has failed.</summary>
    public IEnumerator WaitLoadAssetBundleObject(SceneObject obj, string assetpath, bool backgroundLoading)
    {
        if (!LoadAssetBundleObject(obj, assetpath, backgroundLoading))
            yield break;
        while (!IsDoneAssetBundleObject(assetpath))
            yield return null;
    }

    public void ResetDownloadCount() => totalDownloadCount = completeDownloadCount = 0;

    /// <summary>Frees what nothing refers to any more.</summary>
    public void Cleanup() => Assets.UnloadUnused();
}

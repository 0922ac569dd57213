using System.Collections;
using static Vantoria.Game.Patches.QorPatchManager;

namespace Vantoria.Game.Patches;

/// <summary>One bundle, or one text file of the patch server: fetches it, and keeps it as long as something of it is used.</summary>
public partial class QorAssetContents : Component
{
    internal string assetName = "";
    internal ResultCode resultCode;
    internal Bundle? assetBundle;

    /// <summary>Text of a file that is not a bundle.</summary>
    internal string? assetText;

    /// <summary>Stays also when nothing of it is used.</summary>
    internal bool dontDestroy;

    /// <summary>Assets by name: those in use, and those kept for a while in case they are used again.</summary>
    readonly Dictionary<string, QorAssetObjectContents> fname2aoc = [], fname2zero = [];

    // Stored, because running loads are also cleaned up when the manager itself is being destroyed.
    QorPatchManager patches;

    internal IEnumerable<string> PathsInUse => fname2aoc.Values.Where(asset => asset.loadObject != null).Select(asset => asset.Path);

    public void SetInfo(string name, bool noDestroy) => (assetName, dontDestroy) = (name, noDestroy);

    public bool IsSuccess() => resultCode == ResultCode.Success;

    public bool IsError() => resultCode is > ResultCode.Success and not ResultCode.None;

    /// <summary>Adds a use of the asset and loads it when it isn't there.</summary>
    internal QorAssetObjectContents LoadAssetObject(string name)
    {
        StopRoutine(nameof(destroyTimer));
        if (fname2aoc.TryGetValue(name, out var asset))
        {
            asset.AddUseCount();
            return asset;
        }

        if (!fname2zero.Remove(name, out asset))
            asset = Object.Child(name).Add<QorAssetObjectContents>();
        asset.SetInfo(this, name, name == assetName);
        fname2aoc.Add(name, asset);
        asset.AddUseCount();
        asset.LoadObject();
        return asset;
    }

    /// <summary>Finds an asset that is in use.</summary>
    internal QorAssetObjectContents? GetAssetObjectContents(string name) => fname2aoc.GetValueOrDefault(name);

    /// <summary>Called when the asset's last use has ended.</summary>
    internal void DestroyObject(QorAssetObjectContents asset)
    {
        fname2aoc.Remove(asset.assetObjectName);
        fname2zero[asset.assetObjectName] = asset;
        if (fname2aoc.Count == 0 && Object.Active)
            StartRoutine(nameof(destroyTimer), destroyTimer(patches.assetDestroyTime));
    }

    /// <summary>Unloads the bundle and frees its name.</summary>
    internal void Drop()
    {
        patches.unloadAssetBundle(this);
        Destroy(Object);
    }

    protected override void CreationStep() => patches = Instance;

    protected override void DestructionStep()
    {
        StopnowLoadingWWW();
        UnloadBundle(withAssets: patches == null || patches.isAssetBundleUnloadTrue);
        if (patches != null)
            patches.unloadAssetBundle(this);
    }

    void UnloadBundle(bool withAssets)
    {
        if (assetBundle != null)
            assetBundle.Unload(withAssets);
        assetBundle = null;
    }

    IEnumerator destroyTimer(float time)
    {
        if (time > ShortestKeeping)
            yield return Wait.Seconds(time + Rand.Aside.Range(0f, 1));
        if (!dontDestroy)
            Drop();
    }
}

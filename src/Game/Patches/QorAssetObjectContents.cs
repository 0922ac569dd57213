using System.Collections;
using static Vantoria.Game.Patches.QorPatchManager;

namespace Vantoria.Game.Patches;

/// <summary>One asset of a bundle: loads it together with the assets that it needs, and counts its uses.</summary>
public class QorAssetObjectContents : Component
{
    /// <summary>Seconds for which a template's first copy is drawn, unseen.</summary>
    const float OnceDispTime = 0.5f;

    internal string assetObjectName = "";
    internal QorAssetContents parentContents;
    internal ResultCode resultCode;
    internal EngineObject? loadObject;
    internal bool isTemplateObject;

    /// <summary>Text of a file that is not a bundle, in place of an asset.</summary>
    internal string? loadText;

    int useCount;

    /// <summary>The bundle's main asset, which it need not have.</summary>
    bool mainObject;

    /// <summary>Paths that the loaded template needs; each has a use as long as this asset is in use.</summary>
    IReadOnlyList<string> assetCollections = [];

    // Stored, because running loads are also cleaned up when the manager itself is being destroyed.
    QorPatchManager patches;

    internal string Path => $"{parentContents.assetName}:{assetObjectName}";

    /// <summary>Resets the record, which may be a reused one.</summary>
    public void SetInfo(QorAssetContents parent, string name, bool mainFlg) =>
        (parentContents, assetObjectName, mainObject, useCount, resultCode) = (parent, name, mainFlg, 0, ResultCode.Wait);

    public bool IsDone() => resultCode > ResultCode.DownloadCollection;

    public void AddUseCount()
    {
        useCount++;
        StopRoutine(nameof(destroyTimer));
    }

    public void DelUseCount()
    {
        useCount = Math.Max(useCount - 1, 0);
        if (useCount > 0)
            return;
        StopRoutine(nameof(destroyTimer));
        if (Object.Active)
            StartRoutine(nameof(destroyTimer), destroyTimer(patches.assetObjectDestroyTime));
    }

    public void LoadObject()
    {
        if (resultCode != ResultCode.Wait)
            return;
        resultCode = ResultCode.Download;
        StopRoutine(nameof(Load));
        StartRoutine(nameof(Load), Load());
    }

    protected override void CreationStep() => patches = Instance;

    protected override void DestructionStep() => (loadObject, loadText, assetCollections) = (null, null, []);

    IEnumerator Load()
    {
        patches.SetProgress(Path, 0);
        try
        {
            do
                yield return LoadFromBundle();
            while (resultCode == ResultCode.Download && parentContents.FetchAgain(assetObjectName));

            if (resultCode == ResultCode.Download)
            {
                Log.Warn("次のアセットバンドルの読み込みに失敗しました！ ->" + Path);
                resultCode = ResultCode.ErrorNoAssetBundle;
            }
            patches.SetProgress(Path, 1);
            if (loadObject is Template template && template.Get<QorAssetBundleCollection>() is { } collection)
                yield return LoadCollection(collection.useAssetBundleNames);
        }
        finally
        {
            patches.DelProgress(Path);
        }
        ShowOnce();
    }

    /// <summary>Leaves the result open when the bundle has the asset but can't give it, or has none.</summary>
    IEnumerator LoadFromBundle()
    {
        while (!parentContents.IsSuccess())
        {
            if (parentContents.HasFailed)
            {
                Log.Warn("アセットバンドルオブジェクトの読み込みに失敗しました！ ->" + Path);
                resultCode = parentContents.resultCode;
                yield break;
            }
            yield return null;
        }

        var bundle = parentContents.assetBundle;
        if (bundle == null)
            loadText = parentContents.assetText;
        else if (loadObject == null && (!mainObject || bundle.Has(assetObjectName)))
        {
            while (patches.IsMaxLoadingAssetBundleObjectCount())
                yield return null;
            patches.IncLoadingAssetBundleObjectCount();
            try
            {
                var load = bundle.LoadLater(assetObjectName);
                yield return load;
                loadObject = load.Asset;
            }
            finally
            {
                patches.DecLoadingAssetBundleObjectCount();
            }
            if (parentContents.IsWorthFetchingAgain)
                loadObject = null;
            if (loadObject == null)
                yield break;
        }
        isTemplateObject = loadObject is Template;
        resultCode = ResultCode.Success;
    }

    IEnumerator LoadCollection(IReadOnlyList<string> paths)
    {
        if (paths.Count == 0)
            yield break;
        (assetCollections, resultCode) = (paths, ResultCode.DownloadCollection);
        List<string> loading = [];
        foreach (var path in paths)
        {
            // One that waits for its own needs may need this very asset.
            if (patches.CheckAssetBundleObject(path) is ResultCode.DownloadCollection or ResultCode.Success)
                patches.AddAssetBundleObjectCount(path);
            else if (patches.loadAssetBundleObject(path) is not null)
                loading.Add(path);
        }
        foreach (var path in loading)
        {
            while (!patches.IsDoneAssetBundleObject(path))
                yield return null;
        }
        resultCode = ResultCode.Success;
    }

    /// <summary>Draws the asset once in advance, because the first drawing takes long.</summary>
    void ShowOnce()
    {
        if (loadObject is not Template template || template.Get<QorAssetBundleCollection>() is not { onceDispFlag: true })
            return;
        var copy = Instantiate(template);
        setInvisibleLayer(copy);
        copy.Send("OnceDisp");
        Destroy(copy, OnceDispTime);
    }

    void setInvisibleLayer(SceneObject copy) => copy.SetLayerTree(patches.onceDispLayer);

    IEnumerator destroyTimer(float time)
    {
        if (time > ShortestKeeping)
            yield return Wait.Seconds(time + Rand.Aside.Range(0f, 1));
        // If it is still on its way, it must not take uses of other assets any more.
        StopRoutine(nameof(Load));
        parentContents.DestroyObject(this);
        foreach (var path in assetCollections)
            patches.releaseAssetBundleObject(path);
        assetCollections = [];
    }
}

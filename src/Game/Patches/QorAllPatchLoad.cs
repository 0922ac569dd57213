using System.Collections;

namespace Vantoria.Game.Patches;

/// <summary>For developers: loads every bundle of the patch list once and tells which failed.</summary>
public class QorAllPatchLoad : PatchLoadTool
{
    /// <summary>Bundles before it are passed over.</summary>
    public int startIndex;

    /// <summary>Number of bundles after which unused assets are unloaded; 0 for never.</summary>
    public int unloadUnusedAssetsIntervalCount = 1000;

    internal int nowIndex;

    /// <summary>Each as "name:result".</summary>
    internal readonly List<string> failedAssetName = [];

    QorAllPatchLoad() => assetBundleDestroyTime = 0.1f;

    private protected override IEnumerator Run()
    {
        text1.Text = $"{patchList.Count}";
        for (nowIndex = startIndex; nowIndex < patchList.Count;)
        {
            yield return LoadOne(patchList[nowIndex]);
            nowIndex++;
            if (unloadUnusedAssetsIntervalCount > 0 && nowIndex % unloadUnusedAssetsIntervalCount == 0)
                Patches.Cleanup();
        }
        Log.Write(string.Join('\n', failedAssetName));
        Log.Write("完了");
    }

    IEnumerator LoadOne(string name)
    {
        text2.Text = name;
        assetBundleLoadCount++;
        text3.Text = $"{nowIndex + 1}";
        yield return Patches.WaitLoadAssetBundleObject(Object, name, false);
        assetBundleCompleteCount++;

        var result = Patches.CheckAssetBundle(name);
        text5.Text = $"{result}";
        if (result == QorPatchManager.ResultCode.Success)
            yield return Wait.Seconds(assetBundleDestroyTime);
        else
            failedAssetName.Add($"{name}:{result}");
        Patches.ReleaseAssetBundleObject(Object, name);
    }
}

/*
 * Puts lasting load on the patch manager with several endless loops side by side, each of which
 * loads a random entry of patchList, holds it for assetBundleDestroyTime seconds and releases it,
 * while Run regularly unloads unused assets.
 */
using System.Collections;

namespace Vantoria.Game.Patches;

/// <summary>For developers: loads and frees bundles at random for as long as it is let.</summary>
public class QorPatchAging : PatchLoadTool
{
    const float CleanupTime = 10;

    QorPatchAging() => (checkMD5Hash, assetBundleDestroyTime) = (true, 5);

    protected override void StartStep()
    {
        App.TargetFrameRate = 40;
        base.StartStep();
    }

    private protected override IEnumerator Run()
    {
        // An empty list starts no loop, as there would be nothing to pick.
        for (var i = 0; i < loadingMaxCount && patchList.Count > 0; i++)
            StartRoutine(LoadForEver());
        while (true)
        {
            Assets.UnloadUnused();
            yield return Wait.Seconds(CleanupTime);
        }
    }

    IEnumerator LoadForEver()
    {
        while (true)
        {
            var name = patchList[Rand.Range(0, patchList.Count)];
            text2.Text = $"{++assetBundleLoadCount}";
            Log.Write("loading->" + name);
            yield return Patches.WaitLoadAssetBundleObject(Object, name, false);
            text3.Text = $"{++assetBundleCompleteCount}";
            yield return Wait.Seconds(assetBundleDestroyTime);
            // Same holder and name as in the load, so each round gives back its own use.
            Patches.ReleaseAssetBundleObject(Object, name);
        }
    }
}

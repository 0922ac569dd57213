/*
 * Keeps a count of uses per asset path and passes each return on to QorPatchManager. Adding only
 * counts and starts no loading; whatever is still counted when the component is destroyed is
 * released then.
 */
namespace Vantoria.Game.Resources;

/// <summary>Notes which assets an object uses, and gives them back with it.</summary>
public class QorAssetBundleRequest : Component
{
    /// <summary>Uses of each path.</summary>
    readonly Dictionary<string, int> useAssetBundlePaths = [];

    protected override void DestructionStep() => DelAllAssetRequest();

    public void AddAssetRequest(string path) => useAssetBundlePaths[path] = useAssetBundlePaths.GetValueOrDefault(path) + 1;

    public void DelAssetRequest(string path)
    {
        // A path that is not counted is ignored, so surplus calls never reach the manager.
        if (!useAssetBundlePaths.TryGetValue(path, out var uses))
            return;
        if (uses > 1)
            useAssetBundlePaths[path] = uses - 1;
        else
            useAssetBundlePaths.Remove(path);
        QorPatchManager.Instance.releaseAssetBundleObject(path);
    }

    public void DelAllAssetRequest()
    {
        // The manager may already be gone at destruction; the counts are cleared either way.
        if (QorPatchManager.Instance is { } patches)
        {
            foreach (var (path, uses) in useAssetBundlePaths)
            {
                // One release per use: a path added three times is released three times.
                for (var i = 0; i < uses; i++)
                    patches.releaseAssetBundleObject(path);
            }
        }
        useAssetBundlePaths.Clear();
    }

    /// <summary>Everything has been loaded or has failed.</summary>
    public bool IsDone()
    {
        foreach (var path in useAssetBundlePaths.Keys)
        {
            if (!QorPatchManager.Instance.IsDoneAssetBundleObject(path))
                return false;
        }
        return true;
    }
}

/*
 * Keeps a count of uses for each asset path, so that the patch manager gets back one release for
 * each use noted here. Adding only notes a use and loads nothing; removing one lowers the count
 * and releases at once. Destruction releases whatever is still noted.
 */
namespace Vantoria.Game.Patches;

/// <summary>Notes which assets an object uses, and gives them back with it.</summary>
public class QorAssetBundleRequest : Component
{
    // Every skill and effect has such a list, of one or two paths.
    readonly List<(string Path, int Uses)> useAssetBundlePaths = new(1);

    protected override void DestructionStep() => DelAllAssetRequest();

    public void AddAssetRequest(string path)
    {
        var place = PlaceOf(path);
        if (place < 0)
            useAssetBundlePaths.Add((path, 1));
        else
            useAssetBundlePaths[place] = (path, useAssetBundlePaths[place].Uses + 1);
    }

    public void DelAssetRequest(string path)
    {
        // A path that isn't noted is ignored, so nothing is released that this object has not
        // counted.
        var place = PlaceOf(path);
        if (place < 0)
            return;
        var uses = useAssetBundlePaths[place].Uses;
        if (uses > 1)
            useAssetBundlePaths[place] = (path, uses - 1);
        else
            useAssetBundlePaths.RemoveAt(place);
        QorPatchManager.Instance.releaseAssetBundleObject(path);
    }

    public void DelAllAssetRequest()
    {
        // Without a manager there is nothing to release to, yet the list is still emptied.
        if (QorPatchManager.Instance is { } patches)
        {
            foreach (var (path, uses) in useAssetBundlePaths)
            {
                // One release per use: a path added three times and removed once is released twice
                // here.
                for (var i = 0; i < uses; i++)
                    patches.releaseAssetBundleObject(path);
            }
        }
        // Emptied so that destruction after an explicit call releases nothing twice.
        useAssetBundlePaths.Clear();
    }

    /// <summary>Everything has been loaded or has failed.</summary>
    public bool IsDone()
    {
        // An empty list counts as done.
        foreach (var (path, _) in useAssetBundlePaths)
        {
            if (!QorPatchManager.Instance.IsDoneAssetBundleObject(path))
                return false;
        }
        return true;
    }

    int PlaceOf(string path)
    {
        for (var i = 0; i < useAssetBundlePaths.Count; i++)
        {
            if (useAssetBundlePaths[i].Path == path)
                return i;
        }
        return -1;
    }
}

using System.Collections;

namespace Vantoria.Game.Patches;

// What the map was made of the last time is read while the player still looks at the title: the way there is too short for it.
public partial class QorPatchManager
{
    const string MapAssetsKey = "MapAssets", MapPicturesKey = "MapPictures";

    /// <summary>
    /// Used at the first start: beginnings of the names of all bundles that each new player's map needs, and the pictures that it draws.
    /// </summary>
    public string[] firstMapBundles = [], firstMapPictures = [];

    /// <summary>Holds what was read ahead until the map has taken it.</summary>
    SceneObject? ahead;

    bool hasSeenMap;

    /// <summary>
    /// Reads the map's bundles ahead, if they are on this device, where the game's own server may be, too: nothing is downloaded unasked.
    /// </summary>
    public void ReadMapAhead()
    {
        if (ahead != null || hasSeenMap)
            return;
        var (paths, pictures) = (Preferences.GetStrings(MapAssetsKey), Preferences.GetStrings(MapPicturesKey));
        if (paths.Length == 0 && IsNear)
            (paths,
                pictures) =
                    ([.. firstMapBundles.SelectMany(start => file2version.Keys.Where(name => name.StartsWith(start, StringComparison.Ordinal)))],
                        firstMapPictures);
        if (paths.Length == 0)
            return;
        ahead = Object.Child("Ahead");
        StartRoutine(QorAvatarManager.Instance.WaitPresets());
        Assets.ExpectPictures(pictures);
        ReadAhead(ahead, paths);
    }

    /// <summary>Behind the present screen comes the map again, whose things had to make room for a battle.</summary>
    public void ExpectMap()
    {
        if (ahead != null)
            return;
        ahead = Object.Child("Ahead");
        ReadAhead(ahead, Preferences.GetStrings(MapAssetsKey));
    }

    /// <summary>Something else comes first, and needs the room.</summary>
    public void ForgetMap() => Destroy(ahead);

    /// <summary>Reads what is probably needed soon, if it is on this device.</summary>
    internal void ReadAhead(SceneObject holder, string[] paths) => StartRoutine(ReadNearby(holder, paths));

    /// <summary>A few at a time: what the player asks for meanwhile is not to wait for all of them.</summary>
    IEnumerator ReadNearby(SceneObject holder, string[] paths)
    {
        foreach (var path in paths)
        {
            while (GetProgressCount() >= 2 * Environment.ProcessorCount)
                yield return null;
            if (holder == null)
                yield break;
            var (bundle, _) = divideAssetName(path);
            if (file2version.TryGetValue(bundle, out var version) && (IsNear || BundleCache.Has(GetPlatformPath(bundle) ?? "", version)))
                LoadAssetBundleObject(holder, path, false);
        }
    }

    /// <summary>The map stands, and holds its things itself. The first one of this run tells what it was made of.</summary>
    public void RememberMapAssets()
    {
        Destroy(ahead);
        if (hasSeenMap)
            return;
        hasSeenMap = true;
        Assets.ExpectAllPictures();
        Preferences.SetStrings(MapPicturesKey, [.. Assets.DrawnPictures]);
        Preferences.SetStrings(MapAssetsKey, [.. req2abc.Values.SelectMany(bundle => bundle.PathsInUse)
            .Where(path => !QorDataTableManager.Instance.CheckDataTablePrefab(path.Split(':')[0]) && !QorFadeSingleton.IsTipPicture(path))]);
    }
}

using System.Collections;
using System.Globalization;

namespace Vantoria.Game.Patches;

// Which bundles there are, with which version. The list comes from the server; a second one may have been installed with the program.
public partial class QorPatchManager
{
    internal const string PatchListName = "version_info.txt";

    /// <summary>Entries of the version-info record that are read in one frame.</summary>
    const int EntriesInFrame = 1001;

    /// <summary>Bundles in the installed list are searched on this device first.</summary>
    public bool loadingResourcePatchList = true;

    /// <summary>Installed bundles are downloaded all the same.</summary>
    public bool debugNetworkOnly;

    /// <summary>Without one of these nobody can play.</summary>
    public string[] neededBundles = [];

    internal readonly Dictionary<string, int> file2version = [];
    internal readonly Dictionary<string, PatchLocation> file2loc = [];

    /// <summary>Sizes in bytes of the bundles for which the server has sent one.</summary>
    internal readonly Dictionary<string, long> file2size = [];

    /// <summary>Engine and major version from the patch list.</summary>
    internal string networkEngineVersion = "0", networkMajorVersion = "0";

    internal PatchListResult patchListResult;

    /// <summary>A second list on its way into the first one.</summary>
    readonly Dictionary<string, int> analyzeF2V = [];
    readonly Dictionary<string, PatchLocation> analyzeF2L = [];
    string analyzeEngineVersion = "0", analyzeMajorVersion = "0", analyzeMD5str = "";

    public enum PatchLocation
    {
        Network = 0,
        Resource = 1,
        Common = 2,
        None = 3,
    }

    public enum PatchListResult
    {
        Wait = 0,
        Loading = 1,
        Success = 2,
        ErrorNetwork = 3,
        ErrorEncode = 4,
        ErrorApplicationVersion = 5,
        ErrorResource = 6,
        ErrorResouceEncode = 7,
    }

    public void LoadPatchList() => StartRoutine(loadingPatchList());

    /// <summary>Ends when the list has come or has failed.</summary>
    public IEnumerator WaitLoadPatchList() => loadingPatchList();

    void clearPatchList()
    {
        file2version.Clear();
        file2loc.Clear();
        file2size.Clear();
        patchListResult = PatchListResult.Wait;
    }

    public bool ComparePatchListFileName(string fname) => fname == PatchListName;

    /// <summary>
    /// A list without what everybody needs comes from a server that is half way to another version. It is read anew until the player gives up.
    /// </summary>
    IEnumerator loadingPatchList()
    {
        yield return ReadLists();
        while (patchListResult == PatchListResult.Success && !IsFailureFinal
            && Array.Find(neededBundles, name => !file2version.ContainsKey(name)) is { } missing)
        {
            Log.Warn("The patch list lacks " + missing);
            patchListResult = PatchListResult.Loading;
            yield return DispRetryDialog(ResultCode.ErrorNoAssetBundle);
            yield return ReadLists();
        }
    }

    IEnumerator ReadLists()
    {
        clearPatchList();
        patchListResult = PatchListResult.Loading;
        var file = loadAssetBundleObject(PatchListName)!;
        while (!file.IsDone())
            yield return null;
        var text = takeText(file);
        if (text != "")
        {
            ReadPatchList(text, file2version, file2loc, out networkEngineVersion, out networkMajorVersion);
            ReadSizes(text);
        }
        else
            Log.Warn("loadPatchList() error. no text file->" + PatchListName);

        if (text == "" && !noNetworkError)
            patchListResult = PatchListResult.ErrorEncode;
        else if (!loadingResourcePatchList)
            patchListResult = PatchListResult.Success;
        else
            yield return LoadInstalledList();
    }

    IEnumerator LoadInstalledList()
    {
        using var request = WebRequest.Get(GetResourcePath(PatchListName));
        yield return request.Send();
        if (request.Error != null || request.Text == "")
        {
            Log.Error("loadPatchList() error. (ResourceList) no text file->" + PatchListName);
            patchListResult = PatchListResult.ErrorEncode;
            yield break;
        }
        clearAnalyzeTables();
        ReadPatchList(request.Text, analyzeF2V, analyzeF2L, out analyzeEngineVersion, out analyzeMajorVersion);
        MergeInstalledList();
        patchListResult = PatchListResult.Success;
    }

    /// <summary>Takes the list from the version-info record that an object carries.</summary>
    public IEnumerator analizeNetworkPatchList(SceneObject? obj)
    {
        if (FindVersionInfo(obj, nameof(analizeNetworkPatchList)) is not { } info)
            yield break;
        yield return ReadVersionInfo(info);
        clearPatchList();
        (networkEngineVersion, networkMajorVersion) = (analyzeEngineVersion, analyzeMajorVersion);
        foreach (var (name, version) in analyzeF2V)
            (file2version[name], file2loc[name]) = (version, analyzeF2L[name]);
        patchListResult = PatchListResult.Success;
    }

    /// <summary>Parses the list of files that were installed with the program.</summary>
    public IEnumerator analizeResoucePatchList(SceneObject? obj)
    {
        if (FindVersionInfo(obj, nameof(analizeResoucePatchList)) is not { } info)
            yield break;
        yield return ReadVersionInfo(info);
        MergeInstalledList();
    }

    static QorVersionInfoData? FindVersionInfo(SceneObject? obj, string reader)
    {
        var info = obj == null ? null : obj.Get<QorVersionInfoData>();
        if (info == null)
            Log.Error($"{reader}() vinfo null error!!");
        return info;
    }

    IEnumerator ReadVersionInfo(QorVersionInfoData info)
    {
        clearAnalyzeTables();
        (analyzeEngineVersion, analyzeMD5str) = (info.engineVersion, info.md5Hash);
        analyzeMajorVersion = info.majorVersion.ToString(CultureInfo.InvariantCulture);
        var read = 0;
        foreach (var bundle in info.tableDatas ?? [])
        {
            var location = bundle.patchType switch
            {
                0 => PatchLocation.Network,
                1 => Installed(PatchLocation.Common),
                2 => Installed(PatchLocation.Resource),
                _ => PatchLocation.None,
            };
            AddBundle(analyzeF2V, analyzeF2L, bundle.patchName.Split('.')[0], bundle.patchVersion, location);
            if (++read % EntriesInFrame == 0)
                yield return Wait.FrameEnd;
        }
    }

    void clearAnalyzeTables()
    {
        analyzeF2V.Clear();
        analyzeF2L.Clear();
    }

    // Entries of three fields are "file:version:place"; the others tell about the list itself.
    void ReadPatchList(string text, Dictionary<string, int> versions, Dictionary<string, PatchLocation> locations,
        out string engine, out string major)
    {
        engine = major = "0";
        foreach (var entry in text.Split([',', ' ', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            if (entry.Split(':') is not [var file, var version, var place])
                continue;
            if (file == "EngineVersion")
                engine = version;
            else if (file == "MajorVersion")
                major = version;
            else if (int.TryParse(version, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number))
                AddBundle(versions, locations, Path.GetFileNameWithoutExtension(file), number, LocationOf(place));
            else
                Log.Error($"The patch list gives {file} the version {version}");
        }
    }

    /// <summary>Entries of two fields: "file:size".</summary>
    void ReadSizes(string text)
    {
        foreach (var entry in text.Split([',', ' ', '\n'], StringSplitOptions.RemoveEmptyEntries))
            if (entry.Split(':') is [var file, var size] && long.TryParse(size, NumberStyles.None, CultureInfo.InvariantCulture, out var bytes))
                file2size[Path.GetFileNameWithoutExtension(file)] = bytes;
    }

    PatchLocation LocationOf(string place) => place switch
    {
        "N" => PatchLocation.Network,
        "R" => Installed(PatchLocation.Resource),
        "C" => Installed(PatchLocation.Common),
        _ => PatchLocation.None,
    };

    PatchLocation Installed(PatchLocation location) => debugNetworkOnly ? PatchLocation.Network : location;

    static void AddBundle(Dictionary<string, int> versions, Dictionary<string, PatchLocation> locations, string name,
        int version, PatchLocation location)
    {
        // The name becomes a part of addresses: with one of these it could lead out of the patch folder.
        if (name == "" || name.AsSpan().IndexOfAny("/\\%?#") >= 0)
            Log.Error("The patch list has an impossible name: " + name);
        else if (versions.TryAdd(name, version))
            locations.Add(name, location);
        else
            Log.Warn("file2version file is found!? ->" + name);
    }

    /// <summary>Bundles that are installed in the server's version or a later one don't have to be downloaded.</summary>
    void MergeInstalledList()
    {
        foreach (var (name, version) in analyzeF2V)
        {
            var isInstalled = analyzeF2L[name] is PatchLocation.Resource or PatchLocation.Common;
            if (file2version.TryGetValue(name, out var newest))
                file2loc[name] = isInstalled && version >= newest ? PatchLocation.Resource : PatchLocation.Network;
            else
                (file2version[name], file2loc[name]) = (version, isInstalled ? PatchLocation.Resource : analyzeF2L[name]);
        }
    }
}

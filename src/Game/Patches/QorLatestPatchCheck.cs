/*
 * Compares bundle files byte by byte between the output folder of a local build and a staging
 * server, and shows the outcome as rows of labels. The buttons only change the chosen system and
 * server, or start ExecCheck with the short or the full list of names. ExecCheck lets FindFolders
 * work out both folders by briefly changing the settings of the shared QorPatchManager, then
 * fetches the two copies of each bundle in turn and reports through AddResultText and the progress
 * label.
 */
using System.Collections;

namespace Vantoria.Game.Patches;

/// <summary>For developers: lists the bundles of a local build that differ from those on a staging server.</summary>
public class QorLatestPatchCheck : Component
{
    const string BundleEnding = ".csv";

    public OSType currentOSType = OSType.iOS;
    public StagingType currentStType = StagingType.St4;
    public Label osTypeText, stagingTypeText, patchPathText, progressText;

    /// <summary>Label that is copied for each result.</summary>
    public Label resultBaseText;

    public Transform ContentRoot;

    /// <summary>The folders of the second server still have no ending.</summary>
    public bool isSt2FolderNameOldName = true;

    /// <summary>Suffixes of the servers' folders.</summary>
    public string AndroidSt1FolderName = "", AndroidSt2FolderName = "", AndroidSt4FolderName = "";
    public string iOSSt1FolderName = "", iOSSt2FolderName = "", iOSSt4FolderName = "";

    public enum OSType
    {
        Android = 0,
        iOS = 1,
    }

    /// <summary>
    /// The names are part of the server's address: FindFolders copies them into the manager's
    /// version names, and GetStagingRandomPath only knows "St" followed by a digit from 1 to 4.
    /// </summary>
    public enum StagingType
    {
        St1 = 0,
        St2 = 1,
        St4 = 2,
    }

    static QorPatchManager Patches => QorPatchManager.Instance;

    string LocalPlatform => currentOSType == OSType.iOS ? "iphone_output" : "android_output";

    protected override void StartStep() => ShowChoice();

    public void OnAndroidButton() => Choose(OSType.Android, currentStType);

    public void OniOSButton() => Choose(OSType.iOS, currentStType);

    public void OnSt1Button() => Choose(currentOSType, StagingType.St1);

    public void OnSt2Button() => Choose(currentOSType, StagingType.St2);

    public void OnSt4Button() => Choose(currentOSType, StagingType.St4);

    public void OnCheckStartButton() => StartRoutine(ExecCheck(false));

    public void OnAllCheckStartButton() => StartRoutine(ExecCheck(true));

    void Choose(OSType os, StagingType server)
    {
        (currentOSType, currentStType) = (os, server);
        ShowChoice();
    }

    void ShowChoice() => (osTypeText.Text, stagingTypeText.Text) = ($"{currentOSType}", $"{currentStType}");

    IEnumerator ExecCheck(bool isAllPatchCheck)
    {
        foreach (var row in ContentRoot)
        {
            // The template may lie among the rows of the last check; without it AddResultText
            // would have nothing to copy.
            if (row != resultBaseText.Transform)
                Destroy(row.Object);
        }
        // Null means that the list file doesn't exist. An empty list goes on and shows just the
        // two folders.
        if ((isAllPatchCheck ? LoadAllPatchList() : LoadLatestPatchList()) is not { } names)
        {
            Log.Write("patch files null");
            yield break;
        }

        // Worked out once, before the first wait, so a button pressed during the check changes the
        // labels but not the folders being compared.
        var (local, server) = FindFolders();
        patchPathText.Text = $"local:{local}\nserver:{server}";
        int same = 0, errors = 0;
        foreach (var name in names)
        {
            using var own = WebRequest.Get(local + name + BundleEnding);
            yield return own.Send();
            using var published = WebRequest.Get(server + name + BundleEnding);
            yield return published.Send();

            var isFailed = own.Error != null || published.Error != null;
            // Bytes are compared only when both requests succeeded. A failed one counts as an
            // error too: one equal, one different and one failed bundle give "t:3 s:1 e:2".
            var isSame = !isFailed && own.Bytes.AsSpan().SequenceEqual(published.Bytes);
            if (isSame)
                same++;
            else
                errors++;
            // The full check leaves out equal bundles, the short one lists them as well. Red marks
            // differing content; a failed request keeps the template's colour and names the side
            // that failed.
            if (isFailed)
                AddResultText($"{name}  ：{Fault("local:", own)}{Fault("server:", published)}", false);
            else if (!isSame || !isAllPatchCheck)
                AddResultText(name + (isSame ? "  ：〇" : "  ：×"), !isSame);
            progressText.Text = $"t:{names.Count} s:{same} e:{errors}";
        }

        static string Fault(string side, WebRequest request) => request.Error == null ? "" : side + request.Error;
    }

    /// <summary>Each with a slash at its end. The manager's own settings are as before afterwards.</summary>
    (string Local, string Server) FindFolders()
    {
        // The manager builds addresses from its own settings, so they are borrowed here. There is
        // no wait before they are put back, so no other routine runs in between.
        var kept = (Patches.AndroidVersionName, Patches.IPhoneVersionName, Patches.urlType);
        Patches.AndroidVersionName = Patches.IPhoneVersionName = $"{currentStType}";
        Patches.urlType = QorPatchManager.UrlType.EditorDebug;
        var local = Patches.GetPlatformPath("")!.Replace("android_output", LocalPlatform, StringComparison.Ordinal);
        Patches.urlType = QorPatchManager.UrlType.QorDebug;
        var server = ReplaceServerPath(Patches.GetPlatformPath("")!);
        (Patches.AndroidVersionName, Patches.IPhoneVersionName, Patches.urlType) = kept;
        return (local, server);
    }

    /// <summary>Replaces the manager's folder by that of the chosen system and server.</summary>
    string ReplaceServerPath(string path)
    {
        // Must run while the borrowed version name is set, as the manager's suffix depends on it.
        // For iOS and St4, "androidSt4" with that suffix first gets iOSSt4FolderName as its
        // suffix, then becomes "iphoneSt4". An empty suffix is skipped because Replace throws on
        // an empty search text.
        var own = Patches.GetStagingRandomPath(QorPatchManager.UrlType.QorDebug);
        if (own != "")
            path = path.Replace(own, StagingFolderName(), StringComparison.Ordinal);
        return currentOSType == OSType.iOS ? path.Replace("android", "iphone", StringComparison.Ordinal) : path;
    }

    /// <summary>
    /// The order matters: the first case covers both systems, and the later ones with a discard are
    /// reached only for iOS.
    /// </summary>
    string StagingFolderName() => (currentStType, currentOSType) switch
    {
        (StagingType.St2, _) when isSt2FolderNameOldName => "",
        (StagingType.St1, OSType.Android) => AndroidSt1FolderName,
        (StagingType.St2, OSType.Android) => AndroidSt2FolderName,
        (StagingType.St4, OSType.Android) => AndroidSt4FolderName,
        (StagingType.St1, _) => iOSSt1FolderName,
        (StagingType.St2, _) => iOSSt2FolderName,
        _ => iOSSt4FolderName,
    };

    /// <summary>Bundles of the latest build, one on a line with more behind the name.</summary>
    static List<string>? LoadLatestPatchList() => ReadLines("LatestPatchList.txt")?
        .Where(line => line.Contains("P_", StringComparison.OrdinalIgnoreCase))
        .Select(line => line.Trim().Split(',', ' ', '\t', ':', '.')[0]).ToList();

    /// <summary>
    /// "P_map.csv:12" gives "P_map"; ExecCheck puts the ending back on. A bare "P_" is dropped.
    /// </summary>
    List<string>? LoadAllPatchList() => ReadLines($"{LocalPlatform}/{QorPatchManager.PatchListName}")?
        .Where(line => line.Length > 2 && line.StartsWith("P_", StringComparison.OrdinalIgnoreCase))
        .Select(line => line.Split(':')[0].Replace(BundleEnding, "", StringComparison.Ordinal)).ToList();

    static string[]? ReadLines(string file)
    {
        var path = App.DataFolder + Patches.editorOutputFolder + file;
        return File.Exists(path) ? File.ReadAllText(path).Split('\n') : null;
    }

    void AddResultText(string text, bool error)
    {
        // Scale and visibility are set on the copy, so the template itself can stay disabled.
        var row = Instantiate(resultBaseText, ContentRoot);
        row.Transform.LocalScale = Vector3.One;
        row.Enabled = true;
        row.Text = text;
        if (error)
            row.Color = new(1, 0, 0, 1);
    }
}

namespace Vantoria.Game.Patches;

// Where each file lies: one folder for each platform and version, and one that is shipped with the program.
public partial class QorPatchManager
{
    const string BundleEnding = ".csv";

    public UrlType urlType = UrlType.Sale;

    /// <summary>Each with a slash at its end.</summary>
    public string SaleUrl = "", AppleStoreUrl = "", DebugCompanyUrl = "", QorDebugUrl = "", LocalDebugUrl = "";

    /// <summary>Endings of the platform folders' names; staging servers have folders of their own.</summary>
    public string AndroidVersionName = "", IPhoneVersionName = "", TegraVersionName = "";

    public bool isTegra;

    /// <summary>Endings of the staging servers' folders "St1" to "St4", which make them hard to guess.</summary>
    public string[] stagingFolderNames = [];

    /// <summary>Folder for a developer's own bundles, relative to the data folder.</summary>
    public string editorOutputFolder = "/";

    public enum UrlType
    {
        Sale = 0,
        AppleStore = 1,
        DebugCompany = 2,
        QorDebug = 3,
        LocalDebug = 4,
        EditorDebug = 5,
    }

    /// <summary>The patch server runs on this machine: downloads need no warning about their size.</summary>
    public bool IsNear => Uri.TryCreate(SaleUrl, UriKind.Absolute, out var address) && address.IsLoopback;

    string PlatformName => isTegra ? "tegra" : "android";

    /// <summary>Path of a file on the patch server. Bundles are stored with an ending, the lists as they are called.</summary>
    public string? GetPlatformPath(string fname) => PlatformFolder() is { } folder ? $"{folder}/{StoredName(fname)}" : null;

    /// <summary>Path of the copy that was installed with the program.</summary>
    public string GetResourcePath(string fname) =>
        FileAddress($"{App.ContentFolder}/PreInstallAssetBundle/{PlatformName}_output/{StoredName(fname)}");

    /// <summary>Address of a file beside the platform folders; null for servers without it.</summary>
    public string? GetGameServerURLPath(string fname) => urlType switch
    {
        UrlType.Sale => $"{SaleUrl}GameServer/{fname}",
        UrlType.QorDebug or UrlType.EditorDebug => $"{QorDebugUrl}GameServerSt/{fname}",
        _ => null,
    };

    public string GetStagingRandomPath(UrlType urlType) =>
        urlType == UrlType.QorDebug && AndroidVersionName is ['S', 't', >= '1' and <= '4' and var number] && number - '1' < stagingFolderNames.Length
            ? stagingFolderNames[number - '1'] : "";

    string? PlatformFolder()
    {
        var folder = PlatformName + (isTegra ? TegraVersionName : AndroidVersionName);
        return urlType switch
        {
            UrlType.Sale => SaleUrl + folder,
            UrlType.AppleStore => AppleStoreUrl + folder,
            UrlType.DebugCompany => DebugCompanyUrl + folder,
            UrlType.QorDebug => QorDebugUrl + folder + GetStagingRandomPath(urlType),
            UrlType.LocalDebug => LocalDebugUrl + folder,
            UrlType.EditorDebug => FileAddress(App.DataFolder + editorOutputFolder + PlatformName + "_output"),
            _ => null,
        };
    }

    string StoredName(string fname) => file2version.ContainsKey(fname) ? fname + BundleEnding : fname;

    // Folders may have characters in their names that mean something else in an address.
    static string FileAddress(string path) => new Uri(Path.GetFullPath(path)).AbsoluteUri;
}

/*
 * Fills a panel with versions, server addresses and login IDs when the game talks to a server
 * other than the production one. InitDebugInfo does it in one pass and reads the values only then,
 * so a later change of server or slot shows after another call. IsProduction makes the decision,
 * here and for QorTitleDebugScene.
 */
namespace Vantoria.Game.Screens.Title;

// Information for developers whose game uses another server than the production one.
public partial class QorTitleScene
{
    public SceneObject? DebugInfoPanel;
    public Label? AppVersion, SubVersion, BuildVersion, GameServer, PatchServer, SelectStaging, CloudBuildInfo;
    public Label?[] LoginID = new Label?[QorUserData.SLOTS];

    /// <summary>Tells developers which servers the game talks to; players of the production server see nothing.</summary>
    public void InitDebugInfo()
    {
        if (QorNetWorkManager.Instance is not { } network)
            return;
        var isProduction = IsProduction(network);
        DebugInfoPanel.Alive()?.SetActive(!isProduction);
        // The panel is switched before this exit, so production players have it hidden even if it
        // was active in the template.
        if (isProduction || DebugInfoPanel == null)
            return;
        AppVersion.Alive()?.Text = "AppVersion : " + User.AppVersion;
        SubVersion.Alive()?.Text = "SubVersion : " + network.GetSubVersion();
        BuildVersion.Alive()?.Text = "Build Version : " + App.Version;
        GameServer.Alive()?.Text = "GameServer : " + network.ServerURL;
        PatchServer.Alive()?.Text = "PatchServer : " + QorPatchManager.Instance.GetPlatformPath("");
        SelectStaging.Alive()?.Text = "stg" + TdGameStatus.Instance.Environment;
        CloudBuildInfo.Alive()?.Text = CloudBuildManifest.Load() is { } build
            ? $"#{build.BuildNumber} {build.CloudBuildTargetName} CommitId:{build.ScmCommitId} " : "Not Cloudbuild";
        // Slots count from 0 but are shown from 1: slot 0 reads "LoginID-1".
        for (var slot = 0; slot < LoginID.Length; slot++)
            LoginID[slot].Alive()?.Text = $"LoginID-{slot + 1} : {User.getLoginID(slot)}";
    }

    /// <summary>
    /// Only the first entry of each list is production; the comparison is exact, so even a trailing
    /// slash makes another server of it.
    /// </summary>
    internal static bool IsProduction(QorNetWorkManager network) =>
        network.ServerURL == network.serverUrlDefine.FirstOrDefault() || network.ServerURL == network.serverUrlDefineHTTPS.FirstOrDefault();
}

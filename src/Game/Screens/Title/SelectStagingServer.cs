namespace Vantoria.Game.Screens.Title;

/// <summary>
/// A scene for developers: lets the game talk to another server and take its data from the patch folder that belongs to it. The command line chooses
/// a server, too, and no scene uses it yet.
/// </summary>
public partial class SelectStagingServer : Component
{
    const string SceneName = "SelectStagingServer";

    public List<ServerData> serverDataList = [];

    public DropDown dropdown;

    protected override void StartStep()
    {
        dropdown.Options = serverDataList.ConvertAll(server => server.Patch);
        dropdown.Value = Math.Max(serverDataList.FindLastIndex(server => server.Network == QorNetWorkManager.Instance.ST), 0);
    }

    public void OnClickOkButton()
    {
        var chosen = serverDataList[dropdown.Value];
        var network = QorNetWorkManager.Instance;
        network.ServerURL = network.serverUrlDefineHTTPS[(int)chosen.Network];
        network.ST = chosen.Network;
        QorPatchManager.Instance.AndroidVersionName = chosen.Patch;
        Objects.First<QorTitleScene>()?.InitDebugInfo();

        QorCryptPlayerPrefs.Instance.SetInt("SelectStagingNetwork", (int)chosen.Network);
        QorCryptPlayerPrefs.Instance.SetString("SelectStagingPatch", chosen.Patch);
        Close();
    }

    public void Close() => Scenes.Remove(SceneName);

    /// <summary>A game server and the patch folder that fits it.</summary>
    public class ServerData
    {
        public QorNetWorkVariable.StagingType Network;
        public string Patch;
    }
}

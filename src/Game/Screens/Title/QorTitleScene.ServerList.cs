using System.Collections;

namespace Vantoria.Game.Screens.Title;

// The patch server can say where the game server is.
public partial class QorTitleScene
{
    /// <summary>Key of the chosen address.</summary>
    const string ServerKey = "CGSU";

    const int Stalled = 99999997, NoAnswer = 99999999, Unusable = 99999995;

    /// <summary>Seconds without any progress.</summary>
    public float MaxWaitTime = 20;

    /// <summary>The list is scrambled with it.</summary>
    public string listKey = "";

    WebRequest? pathLoadingWWW;

    IEnumerator LoadGameServerPath()
    {
        using var request = pathLoadingWWW = WebRequest.Get(QorPatchManager.Instance.GetGameServerURLPath("GameServerURL.txt") ?? "");
        request.StallTime = MaxWaitTime;
        yield return request.Send();
        if (request.Stalled)
            DrawErrorDialog(Stalled);
        else if (request.Error != null || request.Text == "")
        {
            QorLogManager.Instance.Alive()?.Log("通信自体失敗の可能性 " + request.Error);
            DrawErrorDialog(NoAnswer);
        }
        else if (TryUse(request.Text))
            GoToLogin();
        else
            DrawErrorDialog(Unusable);
    }

    /// <summary>Addresses for each of the game's servers, scrambled.</summary>
    void SetGameserverURL(string text)
    {
        var network = QorNetWorkVariable.Instance;
        // Any reply has left a key of its own, which the list was not scrambled with.
        (network.c_cKey, network.s_cKey) = (listKey, "");
        var address = Rules.RatioDecript(text).Split(',')[(int)network.ST];
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https"))
            throw new FormatException($"{address} is no address");
        network.ServerURL = address;
        QorCryptPlayerPrefs.Instance.SetStringCrypt(ServerKey, address);
    }

    public void DrawErrorDialog(int textID) => PopUps.CreateDialog(DialogType.YES_NO, ErrorCallBack, textID, null);

    public void ErrorCallBack(CallBackType Type)
    {
        PopUps.RemoveDialog();
        StopRoutine(nameof(LoadGameServerPath));
        if (Type == CallBackType.YES)
            StartRoutine(nameof(LoadGameServerPath));
        else
            QorSceneManager.Instance.GameRestart(false, QorSceneManager.RestartType.Title);
    }

    bool TryUse(string text)
    {
        try
        {
            SetGameserverURL(text);
            return true;
        }
        catch (Exception e) when (e is FormatException or IndexOutOfRangeException or ArgumentException)
        {
            QorLogManager.Instance.Alive()?.Log("通信例外発生 ->" + e.Message);
            return false;
        }
    }
}

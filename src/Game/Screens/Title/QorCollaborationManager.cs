using System.Collections;

namespace Vantoria.Game.Screens.Title;

/// <summary>
/// Rewards players who come from a partner's application, and starts the attribution service, which knows the source of an installation.
/// </summary>
public class QorCollaborationManager : Component
{
    const int ThankYou = 690000001;

    /// <summary>Receives the events of the attribution service.</summary>
    public Component? attributionTrackerCallbacks;

    /// <summary>The game's ids at the attribution service.</summary>
    public string attributionKey = "", attributionPackage = "";

    static QorCollaborationManager? instance;

    /// <summary>Also over a restart of the game: the service runs as long as the program.</summary>
    static bool isAttributionInitEnd;

    public static QorCollaborationManager Instance => Objects.Only(ref instance);

    public void InitAttributionSdk()
    {
        if (isAttributionInitEnd)
            return;
        isAttributionInitEnd = true;
        Device.Attribution.Start(attributionKey, attributionPackage, attributionTrackerCallbacks);
    }

    // No collaboration runs.
    public void CheckAllUrlSchemeLaunch() { }

    /// <summary>Only once for each launch.</summary>
    public bool CheckLaunchFromCustomUrlScheme(string hostName)
    {
        var mark = Preferences.GetInt(hostName);
        Preferences.Delete(hostName);
        return mark == 1;
    }

    public void UrlSchemePresent(bool launchFromCustomUrlScheme, int collabId)
    {
        if (launchFromCustomUrlScheme)
            QorNetWorkManager.Instance.UrlSchemePresent(collabId, FinPostCollaborarionLaunch);
    }

    public void FinPostCollaborarionLaunch(ErrorCode eCode)
    {
        if (eCode == ErrorCode.s_OK && Run is { UrlSchemePresentStat: 1, UrlSchemePresentCollabId: >= 1 and <= 7 })
            StartRoutine(showDialog(ThankYou));
        Run.UrlSchemePresentStat = Run.UrlSchemePresentCollabId = -1;
    }

    IEnumerator showDialog(int textId)
    {
        while (QorPopUpManager.Instance.CheckDrawPopUp())
            yield return Wait.FrameEnd;
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, dialogMessage, textId, null);
    }

    public void dialogMessage(CallBackType Type) => QorPopUpManager.Instance.RemoveDialog();
}

/*
 * Keeps the ids of scheduled notifications so that they can be cancelled in a later session. Three
 * groups file their ids under a type: Add and Cancel cast the same enum value to a number, so
 * renumbering an enum would separate stored ids from their type. The remaining values are plain
 * fields that their setters also write to storage. LoadNotifications has to run before a cancel
 * can reach ids from an earlier session.
 */
namespace Vantoria.Game.Data.Player.Updates;

// Ids of scheduled notifications, kept so that they can be cancelled later.
public partial class QorUserDataUpdate
{
    public void SetLoginBonusNotificationID(LoginBonusNotificationType type, string id) => LoginBonusNotificationID.Add((int)type, id);

    public void CancelNotifications(LoginBonusNotificationType type) => LoginBonusNotificationID.Cancel((int)type);

    public void SetEventStageNotificationID(string id, EventStageNoticeType type) => EventStageNotificationID.Add((int)type, id);

    public void CancelNotifications(EventStageNoticeType type) => EventStageNotificationID.Cancel((int)type);

    public void SetOtherNotificationID(string id, OtherNotificationType type) => OtherNotificationID.Add((int)type, id);

    public void CancelNotifications(OtherNotificationType type) => OtherNotificationID.Cancel((int)type);

    public void SetAutoCamBackNotificationID(string id) => Crypt.SetString(nameof(AutoCamBackNotificationID), AutoCamBackNotificationID = id);

    public string GetAutoCamBackNotificationID() => AutoCamBackNotificationID;

    public void ClearAutoCamBackNotificationID()
    {
        // An empty text takes the place of the id, and the Flash below follows because the setter
        // does not call it itself.
        SetAutoCamBackNotificationID("");
        Crypt.Flash();
    }

    public void SetEventStageLocalNotificationHash(string hash)
    {
        // The key is the plain field name without a slot, so all save slots share one hash;
        // LoadNotifications reads it the same way.
        Preferences.SetString(nameof(EventStageLocalNotificationHash), EventStageLocalNotificationHash = hash);
        Preferences.Save();
    }

    public void SetEventStageLocalNotificationHashSetTime(int time) =>
        SaveOnDevice(nameof(EventStageLocalNotificationHashSetTime), EventStageLocalNotificationHashSetTime = time);

    private protected void LoadNotifications()
    {
        LoginBonusNotificationID.Load();
        EventStageNotificationID.Load();
        OtherNotificationID.Load();
        FreeWordNotificationID.Load();
        AutoCamBackNotificationID = Crypt.GetString(nameof(AutoCamBackNotificationID));
        EventStageLocalNotificationHash = Preferences.GetString(nameof(EventStageLocalNotificationHash));
        EventStageLocalNotificationHashSetTime = Preferences.GetInt(nameof(EventStageLocalNotificationHashSetTime));
    }
}

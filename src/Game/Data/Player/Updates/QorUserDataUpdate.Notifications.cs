namespace Vantoria.Game.Data.Player.Updates;

// Ids of scheduled notifications, kept so that they can be cancelled later.
public partial class QorUserDataUpdate
{
    public void SetLoginBonusNotificationID(LoginBonusNotificationType type, string id) => LoginBonusNotificationID.Add((int)type, id);

    public List<string> GetLoginBonusNotificationID(LoginBonusNotificationType type) => LoginBonusNotificationID[(int)type] ?? [];

    public bool GetLoginBonusNotificationID(LoginBonusNotificationType type, string id) => LoginBonusNotificationID.Has((int)type, id);

    public void ClearLoginBonusNotificationID(LoginBonusNotificationType type) => LoginBonusNotificationID.Clear((int)type);

    public void CancelNotifications(LoginBonusNotificationType type) => LoginBonusNotificationID.Cancel((int)type);

    public void SetEventStageNotificationID(string id, EventStageNoticeType type) => EventStageNotificationID.Add((int)type, id);

    public List<string>? GetEventStageNotificationID(EventStageNoticeType type) => EventStageNotificationID[(int)type];

    public bool GetTreasureBoxAttackNotificationID(string id, EventStageNoticeType type) => EventStageNotificationID.Has((int)type, id);

    public void ClearEventStageNotificationID(EventStageNoticeType type) => EventStageNotificationID.Clear((int)type);

    public void CancelNotifications(EventStageNoticeType type) => EventStageNotificationID.Cancel((int)type);

    public void SetOtherNotificationID(string id, OtherNotificationType type) => OtherNotificationID.Add((int)type, id);

    public List<string>? GetOtherNotificationID(OtherNotificationType type) => OtherNotificationID[(int)type];

    public bool GetOtherOtherNotificationID(string id, OtherNotificationType type) => OtherNotificationID.Has((int)type, id);

    public void ClearOtherNotificationID(OtherNotificationType type) => OtherNotificationID.Clear((int)type);

    public void CancelNotifications(OtherNotificationType type) => OtherNotificationID.Cancel((int)type);

    public void SetFreeWordNotificationID(string id) => FreeWordNotificationID.Add(0, id);

    List<string> GetFreeWordNotificationID() => FreeWordNotificationID[0]!;

    bool GetFreeWordNotificationID(string id) => FreeWordNotificationID.Has(0, id);

    public void ClearFreeWordNotificationID() => FreeWordNotificationID.Clear(0);

    public void CancelFreeWordNotifications() => FreeWordNotificationID.Cancel(0);

    public void SetAutoCamBackNotificationID(string id) => Crypt.SetString(nameof(AutoCamBackNotificationID), AutoCamBackNotificationID = id);

    public string GetAutoCamBackNotificationID() => AutoCamBackNotificationID;

    public void ClearAutoCamBackNotificationID()
    {
        SetAutoCamBackNotificationID("");
        Crypt.Flash();
    }

    public void SetEventStageLocalNotificationHash(string hash)
    {
        Preferences.SetString(nameof(EventStageLocalNotificationHash), EventStageLocalNotificationHash = hash);
        Preferences.Save();
    }

    public string GetEventStageLocalNotificationHash() => EventStageLocalNotificationHash;

    public void SetEventStageLocalNotificationHashSetTime(int time) =>
        SaveOnDevice(nameof(EventStageLocalNotificationHashSetTime), EventStageLocalNotificationHashSetTime = time);

    public int GetEventStageLocalNotificationHashSetTime() => EventStageLocalNotificationHashSetTime;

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

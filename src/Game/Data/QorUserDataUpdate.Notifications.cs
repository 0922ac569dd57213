/*
 * Keeps the ids of scheduled notifications in memory and on the device, so that a later session
 * can still find them. Login bonus, event stage and other notifications each have a store that
 * sorts ids by an integer kind, while free-word ones share a single kind. The auto-comeback id,
 * the event stage hash and the time of that hash are single values, which a setter puts in memory
 * and storage together. LoadNotifications fills all of this from storage, and the getters answer
 * from memory, so it has to run before stored ids can be seen.
 */
namespace Vantoria.Game.Data;

// Ids of scheduled notifications, kept so that they can be cancelled later.
public partial class QorUserDataUpdate
{
    /// <summary>
    /// Takes the kind first, whereas the event stage and other setters take the id first.
    /// </summary>
    public void SetLoginBonusNotificationID(int type, string id) => LoginBonusNotificationID.Add(type, id);

    /// <summary>The first kind's list for an unknown kind.</summary>
    public List<string> GetLoginBonusNotificationID(int type) => LoginBonusNotificationID[type] ?? LoginBonusNotificationID[0]!;

    public bool GetLoginBonusNotificationID(int type, string id) => LoginBonusNotificationID.Has(type, id);

    public void ClearLoginBonusNotificationID(int type) => LoginBonusNotificationID.Clear(type);

    public void SetEventStageNotificationID(string id, int type) => EventStageNotificationID.Add(type, id);

    /// <summary>
    /// Null is passed on here, without the fallback to kind 0 that login bonuses have, so callers
    /// must check for it.
    /// </summary>
    public List<string>? GetEventStageNotificationID(int type) => EventStageNotificationID[type];

    /// <summary>
    /// Searches the event stage ids, so it finds what SetEventStageNotificationID added under the
    /// same kind.
    /// </summary>
    public bool GetTreasureBoxAttackNotificationID(string id, int type) => EventStageNotificationID.Has(type, id);

    public void ClearEventStageNotificationID(int type) => EventStageNotificationID.Clear(type);

    public void SetOtherNotificationID(string id, int type) => OtherNotificationID.Add(type, id);

    public List<string>? GetOtherNotificationID(int type) => OtherNotificationID[type];

    public bool GetOtherOtherNotificationID(string id, int type) => OtherNotificationID.Has(type, id);

    public void ClearOtherNotificationID(int type) => OtherNotificationID.Clear(type);

    /// <summary>
    /// Everything goes under kind 0, which the getters and the clearing method below use too.
    /// </summary>
    public void SetFreeWordNotificationID(string id) => FreeWordNotificationID.Add(0, id);

    public List<string> GetFreeWordNotificationID() => FreeWordNotificationID[0]!;

    public bool GetFreeWordNotificationID(string id) => FreeWordNotificationID.Has(0, id);

    public void ClearFreeWordNotificationID() => FreeWordNotificationID.Clear(0);

    /// <summary>
    /// The assignment inside the call updates the field and hands the same value to Crypt, so the
    /// two cannot differ.
    /// </summary>
    public void SetAutoCamBackNotificationID(string id) => Crypt.SetString(nameof(AutoCamBackNotificationID), AutoCamBackNotificationID = id);

    public string GetAutoCamBackNotificationID() => AutoCamBackNotificationID;

    public void ClearAutoCamBackNotificationID()
    {
        SetAutoCamBackNotificationID("");
        Crypt.Flash();
    }

    public void SetEventStageLocalNotificationHash(string hash)
    {
        // The property's name is also the storage key, and LoadNotifications reads by it; renaming
        // the property would lose values already stored.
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

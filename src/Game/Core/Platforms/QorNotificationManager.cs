namespace Vantoria.Game.Core.Platforms;

/// <summary>Local notifications: the device shows them on time, even while the game is closed.</summary>
public static class QorNotificationManager
{
    const string ChannelTitleStr = "ヴァントリア";
    const string ChannelDiscriptionStr = "ヴァントリアの通知";

    // Ids are drawn below this, and the game's clock is added: two reminders hardly ever get the same.
    const int HighestDraw = 1073741823;

    /// <summary>Registers the notification channel; call it once, before the first notification.</summary>
    public static void RegisterChannel() =>
        Device.Notifications.RegisterChannel(App.PackageId, ChannelTitleStr, ChannelDiscriptionStr);

    /// <summary>Returns the id by which it can be cancelled.</summary>
    public static string SetLocalNotification(int seconds, string title, string text)
    {
        var id = Rand.Aside.Range(0, HighestDraw) + (int)(Time.NowExact * 1000);
        SetAndroidNotification(title, text, 1, seconds, id);
        return id.ToString();
    }

    /// <summary>Replaces one with the same id.</summary>
    public static void SetAndroidNotification(string title, string text, int badgeCount, int elapsedTime, int id) =>
        Device.Notifications.Schedule(id, title, text, badgeCount, Clock.Local.AddSeconds(elapsedTime));

    /// <inheritdoc cref="SetAndroidNotification"/>
    public static void Send(string title, string text, int badgeCount, int elapsedTime, int id) =>
        SetAndroidNotification(title, text, badgeCount, elapsedTime, id);

    /// <inheritdoc cref="SetAndroidNotification"/>
    public static void AddSchedule(string title, string text, int badgeCount, int elapsedTime, int id) =>
        SetAndroidNotification(title, text, badgeCount, elapsedTime, id);

    /// <summary>Cancels a notification, also one already shown. Invalid ids are ignored.</summary>
    public static void CancelLocalNotification(string? idText)
    {
        if (int.TryParse(idText, out var id))
            Device.Notifications.Cancel(id);
    }

    public static void CancelAllLocalNotification() => Device.Notifications.CancelAll();
}

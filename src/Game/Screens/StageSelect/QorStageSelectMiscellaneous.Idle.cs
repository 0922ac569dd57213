namespace Vantoria.Game.Screens.StageSelect;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorStageSelectMiscellaneous
{
    /// <summary>The server's own text, independent of the deadline.</summary>
    public void SetFreeWordNotification()
    {
        if (Run.FreeWordNotificationList is not { Count: > 0 } notices)
            return;
        User.CancelFreeWordNotifications();
        foreach (var notice in notices)
            if (GetFreeWordNotificationYMD(notice.time, out var moment) && Rules.GetReainingTime(moment) is >= 1 and var seconds
                && QorNotificationManager.SetLocalNotification(seconds, notice.title, notice.text) is not "" and var id)
                User.SetFreeWordNotificationID(id);
    }

    public void remoteRegistrationSucceededEvent(string deviceToken) => QorStageSelectNetwork.PostDeviceToken(deviceToken);
}

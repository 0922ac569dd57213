/*
 * Leads to the three pages of reminder settings; the handlers only pass a page type to Go and
 * store nothing themselves.
 */
namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Kinds of reminders that the device shows.</summary>
public class QorLocalNoticeSettings : QorOtherBase
{
    public void TapLoginBonusSettings() => Go(OTHER_TYPE.OT_LOGIN_BONUS_SETTINGS);

    public void TapEventStageNotificationSettings() => Go(OTHER_TYPE.OT_EVENTSTAGE_NOTIFICATION_SETTINGS);

    public void TapOtherNotificationSettings() => Go(OTHER_TYPE.OT_OTHER_NOTIFICATION_SETTINGS);
}

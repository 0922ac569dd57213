/*
 * Schedules device notifications for login gifts, event stages, a long absence and the treasure
 * challenge. Times are reckoned from the server's clock, turned into seconds from now and handed
 * to one helper, which answers with an id or an empty string. Only a real id is stored with the
 * user's data, under its kind, so that the kind can be cancelled later. The login and absence
 * reminders need a readable server time first, as they count whole days from it.
 */
using System.Globalization;

namespace Vantoria.Game.Screens.StageSelect;

// Notifications of the device while the game is closed. Each method cancels its earlier notification first.
public partial class QorStageSelectMiscellaneous
{
    /// <summary>
    /// Twelve digits without seconds: "201402101230" is 10 February 2014, 12:30.
    /// </summary>
    const string ServerTimeForm = "yyyyMMddHHmm";

    const int DaysAhead = 20, DaysUntilMissed = 30;

    /// <summary>The server's clock as last heard.</summary>
    DateTime now = new(2014, 2, 10, 12, 30, 0);

    static string Text(int id) => Tables.GetText(id);

    /// <summary>
    /// Null or text in another form gives false instead of an exception. The time is taken as
    /// written, without conversion between time zones.
    /// </summary>
    public static bool GetFreeWordNotificationYMD(string? time, out DateTime moment) =>
        DateTime.TryParseExact(time, ServerTimeForm, CultureInfo.InvariantCulture, DateTimeStyles.None, out moment);

    /// <summary>
    /// On unreadable text the old value of the clock stays and the answer is false, so callers stop
    /// rather than plan from a stale date.
    /// </summary>
    bool HearServerTime()
    {
        if (!GetFreeWordNotificationYMD(Run.NowServerTime, out var time))
            return false;
        now = time;
        return true;
    }

    /// <summary>Id of the scheduled notification; empty when its time is past, too far ahead or refused by the device.</summary>
    static string Schedule(int seconds, string title, string message) => seconds < 1 || Rules.CheckNoticicautionDeadline(seconds)
        ? ""
        : QorNotificationManager.SetLocalNotification(seconds, title, message);

    /// <summary>
    /// Plans at most 20 days of gifts, starting with tomorrow's. Without a readable server time it
    /// returns before cancelling, so what was planned earlier stays.
    /// </summary>
    public void CheckLoginBonusLocalNotification()
    {
        if (!HearServerTime())
            return;
        // All kinds are cancelled, also those the player has switched off, so a changed option
        // takes effect here.
        foreach (var type in Enum.GetValues<LoginBonusNotificationType>())
            DeleateNotification(type);

        // Days count from 1 and the list from 0, so items[now.Day] is tomorrow's gift: on the
        // 10th, index 10 is the gift of the 11th. On the last day of the period, tomorrow is the
        // first entry of the next list.
        var length = Run.Calendar.items.Count;
        var (items, index) = now.Day < length ? (Run.Calendar.items, now.Day) : (Run.Calendar.nextItems, 0);
        for (var day = 1; day <= DaysAhead && items is { Count: > 0 } && index < items.Count; day++)
        {
            // The item is read before the lists change over, so the last day's gift is still
            // handled below. With 28 items on the 10th, day 18 reads index 27, and day 19 then
            // reads the first entry of the next list.
            var item = items[index++];
            if (index == length)
            {
                (items, index) = (Run.Calendar.nextItems, 0);
                // Gifts after the period are not planned yet, and its last day may change.
                if (items is not { Count: > 0 })
                    return;
            }
            // Days without a gift, unknown items and unwanted kinds are skipped, but the day still
            // counts, so later gifts keep their dates.
            if (item <= 0 || !Tables.ContainsId("itemdatas", item) || GiftKind(item) is not { IsWanted: true } gift)
                continue;
            // Despite its name, this call schedules the notification and returns its id. On the
            // 10th, day 1 means noon on the 11th.
            if (getNotificationTime(day, gift.Type, gift.Name) is not "" and var id)
                User.SetLoginBonusNotificationID(gift.Type, id);
        }
    }

    /// <summary>
    /// The first matching category wins. Upgrade items and supporters are named by their own text,
    /// the three kinds of ticket by a fixed text id. Null means that the item gets no notification.
    /// </summary>
    static (LoginBonusNotificationType Type, bool IsWanted, int Name)? GiftKind(int item)
    {
        var category = User.GetItemCategory(item);
        var name = Tables.GetIntFromLabel("itemdatas", item, "text");
        if (Rules.UpgradeCategoryCheck(category))
            return (LoginBonusNotificationType.UPGRADE, Options.GetNoticeLoginBonusStrengthStone(), name);
        if (category == (int)ItemCategory.PremiumTicket)
            return (LoginBonusNotificationType.PREMIUM, Options.GetNoticeLoginBonusPremiumTicket(), 950000);
        if (category == (int)ItemCategory.ContinueTicket)
            return (LoginBonusNotificationType.CHALLENGE, Options.GetNoticeLoginBonusChallengeTicket(), 910000);
        if (Rules.SupporterCategoryCheck(category))
            return (LoginBonusNotificationType.SUPPORTER, Options.GetNoticeLoginBonusSupporter(), name);
        return category == (int)ItemCategory.SLOT_REDRAW_TICKET
            ? (LoginBonusNotificationType.REDRAW, Options.GetNoticeLoginBonusRedrawTicket(), 109900100)
            : null;
    }

    /// <summary>Noon of the day after this number of days.</summary>
    string getNotificationTime(int day, LoginBonusNotificationType type, int nameID) =>
        Schedule(Rules.GetReainingTime(now.Date.AddDays(day).AddHours(12)), Text(4000225), Text(4000226).Put("%s", Text(nameID)));

    public void DeleateNotification(LoginBonusNotificationType type) => User.CancelNotifications(type);

    /// <summary>Schedules a reminder after an absence of a month.</summary>
    public void SetAutoCamBackLocalNotification()
    {
        // The old reminder goes before the clock is read, so each successful call moves the
        // reminder on, and an unreadable clock leaves none.
        if (User.GetAutoCamBackNotificationID() is not "" and var old)
        {
            QorNotificationManager.CancelLocalNotification(old);
            User.ClearAutoCamBackNotificationID();
        }
        // On a test server the reminder names the server.
        var (title, message) = App.IsDebugBuild && QorNetWorkManager.Instance is { } network && !QorTitleScene.IsProduction(network)
            ? (4000235, 4000236)
            : (4000231, 4000232);
        // The time is 18:00 on the thirtieth day from the server's date: 10 February 2014 gives 12
        // March.
        if (HearServerTime()
            && Schedule(Rules.GetReainingTime(now.Date.AddDays(DaysUntilMissed).AddHours(18)), Text(title), Text(message)) is not "" and var id)
            User.SetAutoCamBackNotificationID(id);
    }

    public void SetEventStageNotification()
    {
        // An empty list ends the method before anything is cancelled, so earlier notifications
        // stay.
        if (Run.EventStageNotificationList is not { Count: > 0 } stages)
            return;
        (EventStageNoticeType Type, bool IsWanted, List<int> Stages)[] kinds =
        [
            (EventStageNoticeType.TreasureBoxAttack, Options.GetnoticeTreasureBoxAttack(), Run.TreasureBoxAttackLocalNotificationStageID),
            (EventStageNoticeType.NightMareHalloween, Options.GetnoticeNightMareHalloween(), Run.NightMareHalloweenLocalNotificationStageID),
            (EventStageNoticeType.TreasureHouse, Options.GetnoticeTreasureHouse(), Run.TreasureHouseLocalNotificationStageID),
            (EventStageNoticeType.IceLand, Options.GetnoticeIceLand(), Run.IceLandNotificationStageID),
            (EventStageNoticeType.GuerrillaBoss, Options.GetnoticeGuerrillaBoss(), Run.GuerrillaBossNotificationStageID),
        ];
        foreach (var kind in kinds)
            DeleateEventStageNotification(kind.Type);
        foreach (var stage in stages)
        {
            // A stage in none of the lists gets the default tuple, whose IsWanted is false, so the
            // next test drops it before its null list could matter.
            var kind = kinds.FirstOrDefault(kind => kind.Stages.Contains(stage.param));
            // The test for cleared stages applies to the guerrilla boss alone. A past or
            // unreadable time skips just this stage, while one too far ahead ends the loop below.
            if (!kind.IsWanted || kind.Type == EventStageNoticeType.GuerrillaBoss && Run.ClearGuerrillaBossStageId.Contains(stage.param)
                || !GetFreeWordNotificationYMD(stage.time, out var moment) || Rules.GetReainingTime(moment) is < 1)
                continue;
            // They are sorted by their time.
            if (Rules.CheckNoticicautionDeadline(Rules.GetReainingTime(moment)))
                return;
            // Only the minutes are padded: 11 February, 9:05 gives "2/11", "9" and "05".
            var message = Text(4000233).Put("%s1", $"{moment.Month}/{moment.Day}").Put("%s2", moment.Hour.ToString())
                .Put("%s4", moment.Minute.ToString("00")).Put("%s3", stage.text);
            if (Schedule(Rules.GetReainingTime(moment), Text(4000234).Put("%s", stage.text), message) is not "" and var id)
                User.SetEventStageNotificationID(id, kind.Type);
        }
    }

    public void DeleateEventStageNotification(EventStageNoticeType type) => User.CancelNotifications(type);

    /// <summary>Schedules a notification for the next treasure challenge.</summary>
    public void SetNoticeTreasureChallenge(int remainingTime, int itemID)
    {
        // Nothing is scheduled unless time and item are positive and the item table can supply a
        // name. This method makes no cancel call itself; that is what DeleateOtherNotification is
        // for.
        if (remainingTime < 1 || itemID < 1 || !Tables.ContainsId("itemdatas", itemID) || !Tables.ContainsKey("itemdatas", "text"))
            return;
        if (Schedule(remainingTime, Text(2019032), Text(2019031).Put("%s", Tables.GetItemNameFromID(itemID))) is not "" and var id)
            User.SetOtherNotificationID(id, OtherNotificationType.TREASURE_CHALLENGE);
    }

    public void DeleateOtherNotification() => User.CancelNotifications(OtherNotificationType.TREASURE_CHALLENGE);
}

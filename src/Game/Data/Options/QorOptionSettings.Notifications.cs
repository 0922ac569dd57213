/*
 * Holds the switches for device notifications in three groups: login bonuses, event stages and
 * others. The setter of a switch assigns its field and hands key, value, cancel method and kind to
 * StoreNotice, which stores the value, raises WantsMoreReminders when it goes up, and cancels the
 * kind when it is 0. Nothing is scheduled here; the flag only records that more reminders are
 * wanted. Each group has one loader, and until it runs the fields are 0 and the getters answer
 * false.
 */
namespace Vantoria.Game.Data.Options;

// Notifications of the device while the game is closed.
public partial class QorOptionSettings
{
    /// <summary>The player has switched some on since the map has scheduled them.</summary>
    internal bool WantsMoreReminders
    {
        // Asks the store on each read, with no field to cache it; a flag never stored gives false.
        get => Stored(nameof(WantsMoreReminders), 0) == 1;
        // StoreNotice only ever sets this to true, so switching a kind off again does not withdraw
        // the request.
        set => Store(nameof(WantsMoreReminders), value ? 1 : 0);
    }

    int noticeLoginBonusPremiumTicket;

    public bool GetNoticeLoginBonusPremiumTicket() => noticeLoginBonusPremiumTicket == 1;

    /// <summary>
    /// The field is assigned while the arguments are evaluated, before StoreNotice runs, so by then
    /// the old value is found only in the store.
    /// </summary>
    public void SetNoticeLoginBonusPremiumTicket(int flg) =>
        StoreNotice("LoginBonusPremiumTicket", noticeLoginBonusPremiumTicket = flg, DeleateNotification, LoginBonusNotificationType.PREMIUM);

    int noticeLoginBonusChallengeTicket;

    public bool GetNoticeLoginBonusChallengeTicket() => noticeLoginBonusChallengeTicket == 1;

    public void SetNoticeLoginBonusChallengeTicket(int flg) =>
        StoreNotice("LoginBonusChallengeTicket", noticeLoginBonusChallengeTicket = flg, DeleateNotification, LoginBonusNotificationType.CHALLENGE);

    int noticeLoginBonusStrengthStone;

    public bool GetNoticeLoginBonusStrengthStone() => noticeLoginBonusStrengthStone == 1;

    /// <summary>
    /// The kind to cancel is called UPGRADE here, unlike the key and the field.
    /// </summary>
    public void SetNoticeLoginBonusStrengthStone(int flg) =>
        StoreNotice("LoginBonusStrengthStone", noticeLoginBonusStrengthStone = flg, DeleateNotification, LoginBonusNotificationType.UPGRADE);

    int noticeLoginBonusSupporter;

    public bool GetNoticeLoginBonusSupporter() => noticeLoginBonusSupporter == 1;

    public void SetNoticeLoginBonusSupporter(int flg) =>
        StoreNotice("LoginBonusSupporter", noticeLoginBonusSupporter = flg, DeleateNotification, LoginBonusNotificationType.SUPPORTER);

    int noticeLoginBonusRedrawTicket;

    public bool GetNoticeLoginBonusRedrawTicket() => noticeLoginBonusRedrawTicket == 1;

    public void SetNoticeLoginBonusRedrawTicket(int flg) =>
        StoreNotice("LoginBonusRedrawTicket", noticeLoginBonusRedrawTicket = flg, DeleateNotification, LoginBonusNotificationType.REDRAW);

    /// <summary>
    /// The keys must equal those the setters pass; they are literals without the fields' notice
    /// prefix. Without a stored choice the premium ticket, supporter and redraw ticket are on, the
    /// other two off.
    /// </summary>
    void LoadLoginBonusSettings()
    {
        noticeLoginBonusPremiumTicket = Stored("LoginBonusPremiumTicket", 1);
        noticeLoginBonusChallengeTicket = Stored("LoginBonusChallengeTicket", 0);
        noticeLoginBonusStrengthStone = Stored("LoginBonusStrengthStone", 0);
        noticeLoginBonusSupporter = Stored("LoginBonusSupporter", 1);
        noticeLoginBonusRedrawTicket = Stored("LoginBonusRedrawTicket", 1);
    }

    int noticeTreasureBoxAttack;

    public bool GetnoticeTreasureBoxAttack() => noticeTreasureBoxAttack == 1;

    public void SetNoticeTreasureBoxAttack(int flg) =>
        StoreNotice(nameof(noticeTreasureBoxAttack), noticeTreasureBoxAttack = flg, DeleateEventStageNotification,
            EventStageNoticeType.TreasureBoxAttack);

    int noticeNightMareHalloween;

    public bool GetnoticeNightMareHalloween() => noticeNightMareHalloween == 1;

    public void SetNoticeNightMareHalloween(int flg) =>
        StoreNotice(nameof(noticeNightMareHalloween), noticeNightMareHalloween = flg, DeleateEventStageNotification,
            EventStageNoticeType.NightMareHalloween);

    int noticeTreasureHouse;

    public bool GetnoticeTreasureHouse() => noticeTreasureHouse == 1;

    public void SetNoticeTreasureHouse(int flg) =>
        StoreNotice(nameof(noticeTreasureHouse), noticeTreasureHouse = flg, DeleateEventStageNotification, EventStageNoticeType.TreasureHouse);

    int noticeIceLand;

    public bool GetnoticeIceLand() => noticeIceLand == 1;

    public void SetNoticeIceLand(int flg) =>
        StoreNotice(nameof(noticeIceLand), noticeIceLand = flg, DeleateEventStageNotification, EventStageNoticeType.IceLand);

    int noticeGuerrillaBoss;

    public bool GetnoticeGuerrillaBoss() => noticeGuerrillaBoss == 1;

    public void SetNoticeGuerrillaBoss(int flg) =>
        StoreNotice(nameof(noticeGuerrillaBoss), noticeGuerrillaBoss = flg, DeleateEventStageNotification, EventStageNoticeType.GuerrillaBoss);

    /// <summary>
    /// Here the field names are the keys, so renaming a field loses its stored choice. Without one,
    /// only ice land and guerrilla boss are on.
    /// </summary>
    void LoadEventStageSettings()
    {
        noticeTreasureBoxAttack = Stored(nameof(noticeTreasureBoxAttack), 0);
        noticeNightMareHalloween = Stored(nameof(noticeNightMareHalloween), 0);
        noticeTreasureHouse = Stored(nameof(noticeTreasureHouse), 0);
        noticeIceLand = Stored(nameof(noticeIceLand), 1);
        noticeGuerrillaBoss = Stored(nameof(noticeGuerrillaBoss), 1);
    }

    int noticeOtherSearchEnd;

    public bool GetNoticeOtherSearchEnd() => noticeOtherSearchEnd == 1;

    public void SetNoticeOtherSearchEnd(int flg) =>
        StoreNotice(nameof(noticeOtherSearchEnd), noticeOtherSearchEnd = flg, DeleateOtherNotification, OtherNotificationType.SEARCH_END);

    int noticeTreasureChallenge;

    public bool GetNoticeTreasureChallenge() => noticeTreasureChallenge == 1;

    public void SetNoticeTreasureChallenge(int flg) =>
        StoreNotice(nameof(noticeTreasureChallenge), noticeTreasureChallenge = flg, DeleateOtherNotification,
            OtherNotificationType.TREASURE_CHALLENGE);

    int noticeCPFull;

    public bool GetNoticeCPFull() => noticeCPFull == 1;

    public void SetNoticeCPFull(int flg) =>
        StoreNotice(nameof(noticeCPFull), noticeCPFull = flg, DeleateOtherNotification, OtherNotificationType.CP_FULL);

    /// <summary>
    /// Without a stored choice all three kinds are on, so a player has to switch them off himself.
    /// </summary>
    void LoadOtherSettings()
    {
        noticeOtherSearchEnd = Stored(nameof(noticeOtherSearchEnd), 1);
        noticeTreasureChallenge = Stored(nameof(noticeTreasureChallenge), 1);
        noticeCPFull = Stored(nameof(noticeCPFull), 1);
    }

    /// <summary>
    /// When there is no living user the call is skipped, and switching a kind off then only stores
    /// the choice.
    /// </summary>
    public void DeleateNotification(LoginBonusNotificationType type) => User.Alive()?.CancelNotifications(type);

    public void DeleateEventStageNotification(EventStageNoticeType type) => User.Alive()?.CancelNotifications(type);

    public void DeleateOtherNotification(OtherNotificationType type) => User.Alive()?.CancelNotifications(type);

    // Switching a kind off also cancels its scheduled notifications.
    void StoreNotice<T>(string key, int value, Action<T> cancel, T kind)
    {
        // Must read the stored value before the store below overwrites it. From 0 to 1 the test 1
        // > 0 raises the flag; from 1 to 1 or 1 to 0 it stays as it was. A key never stored counts
        // as 0 here, even for kinds that load as 1, so storing 1 for the first time raises the
        // flag as well.
        if (value > Stored(key, 0))
            WantsMoreReminders = true;
        Store(key, value);
        // Runs for each store of 0, even if the kind was off already; other values leave the
        // schedule alone.
        if (value == 0)
            cancel(kind);
    }
}

namespace Vantoria.Game.Data.Player;

// News, banners, marks of menus and scheduled notifications.
public partial class QorUserData
{
    private protected List<int> ReadInfoID = [];
    internal List<int> DeleateInfoID { get; private protected set; } = [];
    internal int LastNewsID { get; private protected set; }
    internal int OldNewsID;
    private protected int NewBannerID;

    // Taps since the last start-game reply, for the server's statistics; lying (_H) and upright (_V) screens apart.
    internal int TapMoreNum { get; private protected set; }
    internal List<int> TapTitleBannerNum_H { get; private protected set; } = [];
    internal List<int> TapTitleBannerNum_V { get; private protected set; } = [];
    internal List<int> TapBattleBannerNum_H { get; private protected set; } = [];
    internal List<int> TapBattleBannerNum_V { get; private protected set; } = [];

    private protected List<int> TechnicalBattleOoenNotice = [];
    private protected List<int> UltimateBattleOoenNotice = [];

    internal int GetQuestID { get; private protected set; }
    private protected int PreReviewed;

    /// <summary>Last digit of the server's version; ends the version that every request sends.</summary>
    internal int ReLoginVersion { get; private protected set; }

    private protected int FinishCheckPush;

    private protected int ItemUpgradeCampaignIconFlg;
    private protected int SkillUpgradeCampaignIconFlg;
    private protected int MemberUpgradeCampaignIconFlg;
    internal int SlotEventCampaignIconFlg { get; private protected set; }
    private protected int PetUpgradeCampaignIconFlg;
    private protected int ItemsCreatedAppealPopupDisplayTime;

    // Ids of scheduled notifications, so that they can be cancelled after a restart; by the kind numbers of their callers.
    internal readonly NotificationIds LoginBonusNotificationID = new(
        "LoginBonusNotificationIDPremium", "LoginBonusNotificationIDChallenge", "LoginBonusNotificationIDUpgrade",
        "LoginBonusNotificationIDSpporter", "LoginBonusNotificationIDRedraw");

    internal readonly NotificationIds EventStageNotificationID = new(
        "TreasureBoxAttackNotificationID", "NightMareHalloweenNotificationID", "TreasureHouseNotificationID",
        "IceLandNotificationID", null, "GuerrillaBossNotificationID");

    internal readonly NotificationIds OtherNotificationID = new(
        "SearchEndNotificationID", "TreasureChallengeNotificationID", "CPFullNotificationID");

    private protected readonly NotificationIds FreeWordNotificationID = new("FreeWordNotificationID");

    private protected string AutoCamBackNotificationID = "";

    /// <summary>The event schedule that the present notifications were made from.</summary>
    internal string EventStageLocalNotificationHash { get; private protected set; } = "";

    /// <summary>Seconds since 1970, UTC.</summary>
    internal int EventStageLocalNotificationHashSetTime { get; private protected set; }
}

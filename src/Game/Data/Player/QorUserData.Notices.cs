namespace Vantoria.Game.Data.Player;

// News, banners, marks of menus and scheduled notifications.
public partial class QorUserData
{
    internal List<int> ReadInfoID = [];
    internal List<int> DeleateInfoID = [];
    internal int LastNewsID;
    internal int OldNewsID;
    internal int NewBannerID;

    // Taps since the last start-game reply, for the server's statistics; lying (_H) and upright (_V) screens apart.
    internal int TapMoreNum;
    internal List<int> TapTitleBannerNum_H = [];
    internal List<int> TapTitleBannerNum_V = [];
    internal List<int> TapBattleBannerNum_H = [];
    internal List<int> TapBattleBannerNum_V = [];

    internal List<int> TechnicalBattleOoenNotice = [];
    internal List<int> UltimateBattleOoenNotice = [];

    internal int GetQuestID;
    internal int PreReviewed;

    /// <summary>Last digit of the server's version; ends the version that every request sends.</summary>
    internal int ReLoginVersion;

    internal int FinishCheckPush;

    internal int ItemUpgradeCampaignIconFlg;
    internal int SkillUpgradeCampaignIconFlg;
    internal int MemberUpgradeCampaignIconFlg;
    internal int SlotEventCampaignIconFlg;
    internal int PetUpgradeCampaignIconFlg;
    internal int ItemsCreatedAppealPopupDisplayTime;

    // Ids of scheduled notifications, so that they can be cancelled after a restart; by the kind numbers of their callers.
    internal readonly NotificationIds LoginBonusNotificationID = new(
        "LoginBonusNotificationIDPremium", "LoginBonusNotificationIDChallenge", "LoginBonusNotificationIDUpgrade",
        "LoginBonusNotificationIDSpporter", "LoginBonusNotificationIDRedraw");

    internal readonly NotificationIds EventStageNotificationID = new(
        "TreasureBoxAttackNotificationID", "NightMareHalloweenNotificationID", "TreasureHouseNotificationID",
        "IceLandNotificationID", null, "GuerrillaBossNotificationID");

    internal readonly NotificationIds OtherNotificationID = new(
        "SearchEndNotificationID", "TreasureChallengeNotificationID", "CPFullNotificationID");

    internal readonly NotificationIds FreeWordNotificationID = new("FreeWordNotificationID");

    internal string AutoCamBackNotificationID = "";

    /// <summary>The event schedule that the present notifications were made from.</summary>
    internal string EventStageLocalNotificationHash = "";

    /// <summary>Seconds since 1970, UTC.</summary>
    internal int EventStageLocalNotificationHashSetTime;
}

namespace Vantoria.Game.Data.Running;

// News, login bonus, banners and the server's time.
public partial class QorDynamicStatusManager
{
    internal int NewNewsCount;
    internal JsonList? InfoList;

    // Items received from the inbox, and beside each whether it is new.
    internal List<int> GetInfoNewItemList = [];
    internal List<bool> GetInfoNewFlagItemList = [];

    internal string? AdminMessage = "";
    internal readonly GiftCalendar Calendar = new();

    /// <summary>The day of the collection, as yyyymmdd.</summary>
    internal int CollectToday;

    internal string? NowServerTime = "";
    internal string? NowServerTimeSecond = "";
    internal string? OffsetNowServerTimeSecond = "";

    internal List<QorFreeWordNotificationClass> FreeWordNotificationList = [];
    internal List<QorFreeWordNotificationClass> EventStageNotificationList = [];

    /// <summary>The news have not been fetched yet.</summary>
    internal bool FirstGetNewsList = true;

    internal JsonList? BannerData;
    internal JsonList? TickerData;
    internal JsonList? TipsData;
    internal bool MaintenanceBanner;
    internal bool DrawCaptureInformationMark;
    internal int MaxNewBannerID;
    internal long LastDrawAdvertisementDisplayTime;

    internal long NumberOfAchievement;
    internal string? AchievementEndDate;

    // Achievements of the treasure challenge: for new players, and for a limited time.
    internal List<int> NewUserTreausreChallengeAchievementIDList = [];
    internal List<int> LimitedTimeOfferTreausreChallengeAchievementIDList = [];

    /// <summary>Seconds until the server opens the box that was just touched too early.</summary>
    internal int BoxWait;

    /// <summary>Rows of members with a film: "id", and "enable_flg" when it may be shown.</summary>
    internal JsonList? CharacterMovieList = [];

    void ClearNews()
    {
        NewNewsCount = 0;
        InfoList?.Clear();
        GetInfoNewItemList.Clear();
        GetInfoNewFlagItemList.Clear();
        AdminMessage = "";
        CollectToday = 0;
        Calendar.Forget();
        FirstGetNewsList = true;
        BannerData?.Clear();
        MaintenanceBanner = DrawCaptureInformationMark = false;
        LastDrawAdvertisementDisplayTime = NumberOfAchievement = BoxWait = 0;
        AchievementEndDate = null;
        NewUserTreausreChallengeAchievementIDList.Clear();
        LimitedTimeOfferTreausreChallengeAchievementIDList.Clear();
        CharacterMovieList?.Clear();
    }
}

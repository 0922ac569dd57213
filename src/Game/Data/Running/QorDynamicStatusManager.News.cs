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
    internal int DrawLoginBonus;
    internal int LoginBonusDay;

    /// <summary>The digits yyyymmdd.</summary>
    internal int LoginBonusToday;

    /// <summary>Bit i is set when the bonus of day i + 1 was collected.</summary>
    internal int LoginBonusStampList;
    internal int CollectToday;

    /// <summary>The item of each day of this month and of the next.</summary>
    internal List<int> LoginBonusList = [];
    internal List<int>? LoginBonusListNext = [];

    /// <summary>How many of it each day of this month brings.</summary>
    internal List<int> LoginBonusNumbers = [];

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

    /// <summary>Whether the player has got the gift of a day of this month.</summary>
    internal bool HasGiftOf(int day) => (LoginBonusStampList >> day - 1 & 1) == 1 && LoginBonusList.ElementAtOrDefault(day - 1) > 0;

    /// <summary>
    /// Days of this month whose gifts the player has got and the calendar has not shown; only today on a device that knows nothing of others.
    /// </summary>
    internal IEnumerable<int> UnseenGifts()
    {
        var (today, seen) = (LoginBonusToday % 100, SlotMark.SeenCalendar.Value);
        return Enumerable.Range(1, today).Where(day => HasGiftOf(day) && LoginBonusToday - today + day > seen && (seen > 0 || day == today));
    }

    void ClearNews()
    {
        NewNewsCount = 0;
        InfoList?.Clear();
        GetInfoNewItemList.Clear();
        GetInfoNewFlagItemList.Clear();
        AdminMessage = "";
        DrawLoginBonus = LoginBonusDay = LoginBonusToday = LoginBonusStampList = CollectToday = 0;
        LoginBonusList.Clear();
        LoginBonusListNext?.Clear();
        LoginBonusNumbers.Clear();
        FirstGetNewsList = true;
        BannerData?.Clear();
        MaintenanceBanner = false;
        CharacterMovieList?.Clear();
    }
}

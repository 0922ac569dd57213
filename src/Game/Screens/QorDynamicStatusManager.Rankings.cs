namespace Vantoria.Game.Screens;

// Rankings as the server last sent them.
public partial class QorDynamicStatusManager
{
    internal JsonList? StageRanking;
    internal JsonList? StageRankingMVP;
    internal int TotalDamage;
    internal RankingListData? rankingOverAllData;
    internal RankingListData? rankingOverAllFriendData;
    internal RankingListData? rankingMvpData;
    internal RankingListData? rankingMvpFriendData;

    // By ranking id.
    internal Dictionary<int, LimitRankingListData> LimitRankingDataAll = [];
    internal Dictionary<int, LimitRankingListData> LimitRankingDataFriend = [];

    internal int PostRankigDataID;
    internal int TimeLimitedRankingHoldingFlag;
    internal int LimitRankingDataID;
    internal bool FromWorldMapLimitRankingButton;

    // Seconds since the program started at which a ranking was last asked for. The first request passes every interval.
    internal float requestRankingOverAllTime = -3601;
    internal float requestRankingFriendTime = -11;
    internal float requestLimitRankingOverAllTime = -300;
    internal float requestLimitRankingFriendTime = -300;
    internal float requestRankingWorldMapTime = -300;
    internal float requestRankingUserStatusTime = -6;

    internal int updatePeriod;
    internal int requestFriendCd = -1;

    /// <summary>The status last fetched from another player.</summary>
    internal UserStatusData? tempUserStatusData;
}

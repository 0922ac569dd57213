namespace Vantoria.Game.Data.Running;

// Rankings as the server last sent them.
public partial class QorDynamicStatusManager
{
    const float OverallInterval = 3601;
    const float FriendInterval = 11;
    const float LimitInterval = 300;

    internal JsonList? StageRanking;
    internal JsonList? StageRankingMVP;
    internal RankingListData? rankingOverAllData;
    internal RankingListData? rankingOverAllFriendData;
    internal RankingListData? rankingMvpData;
    internal RankingListData? rankingMvpFriendData;

    // By ranking id.
    internal Dictionary<int, LimitRankingListData> LimitRankingDataAll = [];
    internal Dictionary<int, LimitRankingListData> LimitRankingDataFriend = [];

    internal int PostRankigDataID;
    internal int TimeLimitedRankingHoldingFlag;

    // Seconds since the program started at which a ranking was last asked for. The first request passes every interval.
    internal float requestRankingOverAllTime = -OverallInterval;
    internal float requestRankingFriendTime = -FriendInterval;
    internal float requestLimitRankingOverAllTime = -LimitInterval;
    internal float requestLimitRankingFriendTime = -LimitInterval;
    internal float requestRankingWorldMapTime = -LimitInterval;

    internal int updatePeriod;

    /// <summary>The status last fetched from another player.</summary>
    internal UserStatusData? tempUserStatusData;

    void ClearRankings()
    {
        StageRanking?.Clear();
        StageRankingMVP?.Clear();
        rankingOverAllData = rankingOverAllFriendData = rankingMvpData = rankingMvpFriendData = null;
        LimitRankingDataAll.Clear();
        LimitRankingDataFriend.Clear();
        PostRankigDataID = updatePeriod = 0;
        requestRankingOverAllTime = -OverallInterval;
        requestRankingFriendTime = -FriendInterval;
        requestLimitRankingOverAllTime = requestLimitRankingFriendTime = -LimitInterval;
        tempUserStatusData = null;
        FromWorldMapLimitRankingButton = false;
    }
}

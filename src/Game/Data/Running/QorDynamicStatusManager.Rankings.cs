namespace Vantoria.Game.Data.Running;

// Rankings as the server last sent them.
public partial class QorDynamicStatusManager
{
    internal JsonList? StageRanking;
    internal JsonList? StageRankingMVP;
    internal RankingListData? rankingOverAllData;
    internal RankingListData? rankingOverAllFriendData;
    internal RankingListData? rankingMvpData;
    internal RankingListData? rankingMvpFriendData;

    // By ranking id.
    internal Dictionary<int, LimitRankingListData> LimitRankingDataAll = [];
    internal Dictionary<int, LimitRankingListData> LimitRankingDataFriend = [];

    /// <summary>The player's places in contests that are over, by ranking id.</summary>
    internal readonly Dictionary<int, int> ContestPlaces = [];

    internal int PostRankigDataID;
    internal int TimeLimitedRankingHoldingFlag;

    /// <summary>When each ranking was last asked for, in seconds since the program started. All contests share one time.</summary>
    internal readonly Dictionary<(bool IsOfCoins, bool IsOfFriends), float> RankingRequests = [];

    /// <summary>The same for the player's place in the contest, which the map shows.</summary>
    internal float requestRankingWorldMapTime = float.MinValue;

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
        PostRankigDataID = updatePeriod = TimeLimitedRankingHoldingFlag = 0;
        ContestPlaces.Clear();
        RankingRequests.Clear();
        requestRankingWorldMapTime = float.MinValue;
        tempUserStatusData = null;
    }
}

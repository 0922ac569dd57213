namespace Vantoria.Game.Data.Running;

// Friends, players who may join a battle, and the supporter search.
public partial class QorDynamicStatusManager
{
    /// <summary>Accounts of friends from other networks who don't play yet.</summary>
    internal JsonList? MutualFollowerID;
    internal JsonList? FaceBookFriendID;

    internal int SearchFriendCode;
    internal int SearchResult;
    internal QorFriendStatusClass.FriendStatusStr? SearchFriendData;
    internal int RequestResult;

    /// <summary>Players whose units may join a battle; null until the server has sent them.</summary>
    internal JsonList? HelperList;

    /// <summary>Special helpers by stage.</summary>
    internal JsonList? Mejpsh;

    internal JsonTable? RecommendedBackerData;
    internal int RecommendedBackerRemainingNumber;

    /// <summary>Result of the link for each friend from another network.</summary>
    internal List<int> FriendResultList = [];

    internal int FriendRequstCount;
    internal int TotalFriendRequstCount;

    /// <summary>Unix seconds.</summary>
    internal int LastGetFriendListTime;

    /// <summary>Friend codes of the three save slots.</summary>
    internal List<int> FriendCodeList = [];

    /// <summary>The supporter search that is set up or runs.</summary>
    internal SearchSettingsData SSD = new();

    internal JsonTable? ResultSearchData;
    internal int SearchToken = -1;
    internal JsonTable? ResultEvolutionSupporterData;

    /// <summary>Friends were won or lost: the helpers and the rankings among friends are asked for again.</summary>
    internal void FriendsChanged()
    {
        GetHelperList = true;
        foreach (var ranking in RankingRequests.Keys.Where(ranking => ranking.IsOfFriends).ToList())
            RankingRequests.Remove(ranking);
    }

    public void SetLastGetFriendListTime() => LastGetFriendListTime = Clock.Unix;

    void ClearFriends()
    {
        MutualFollowerID = FaceBookFriendID = null;
        SearchFriendCode = SearchResult = RequestResult = 0;
        SearchFriendData = null;
        HelperList?.Clear();
        Mejpsh?.Clear();
        FriendResultList.Clear();
        FriendRequstCount = TotalFriendRequstCount = 0;
        LastGetFriendListTime = 0;
        RecommendedBackerData = ResultSearchData = ResultEvolutionSupporterData = null;
        RecommendedBackerRemainingNumber = 0;
        SSD.InitSearchSettingsData();
        SearchToken = -1;
    }
}

namespace Vantoria.Game.Screens;

// Friends, players who may join a battle, and the supporter search.
public partial class QorDynamicStatusManager
{
    /// <summary>Accounts of outside friends who do not play yet.</summary>
    internal JsonList? MutualFollowerID;
    internal JsonList? FaceBookFriendID;

    internal int SearchFriendCode;
    internal int SearchResult;
    internal QorFriendStatusClass.FriendStatusStr? SearchFriendData;
    internal int RequestResult;

    /// <summary>Players whose units may join a battle; null until the server has named them.</summary>
    internal JsonList? HelperList;

    /// <summary>Special helpers by stage.</summary>
    internal JsonList? Mejpsh;

    internal JsonTable? RecommendedBackerData;
    internal int RecommendedBackerRemainingNumber;

    /// <summary>What came of linking each outside friend.</summary>
    internal List<int> FriendResultList = [];

    internal int FriendRequstCount;
    internal int TotalFriendRequstCount;

    // Unix seconds.
    internal int LastGetFriendListTime;
    internal int LastGetPopUpInfoTime;

    internal bool GetHelperList;
    internal bool ResetHelperList;

    /// <summary>Of the three save slots.</summary>
    internal List<int> FriendCodeList = [];

    /// <summary>The supporter search that is set up or runs.</summary>
    internal SearchSettingsData SSD = new();

    internal JsonTable? ResultSearchData;
    internal int SearchToken = -1;
    internal bool SearchResultImmediatelyDisplay;
    internal JsonTable? ResultEvolutionSupporterData;
    internal bool FriendStatusDrawPrincessStatus;

    /// <summary>Copies owned, by member.</summary>
    internal Dictionary<int, int> HaveMemberNum = [];

    public void SetLastGetFriendListTime() => throw new NotImplementedException();

    public void SetLastGetPopUpInfoTime() => throw new NotImplementedException();

    public void SetHaveMemberNum(JsonList list) => throw new NotImplementedException();
}

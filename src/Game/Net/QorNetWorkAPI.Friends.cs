/*
 * Builds the requests about friends, accounts of other networks, gifts, titles and rankings. Every
 * method ends in Ask, which gets the request name, the ConnectType, the callback and, where there
 * is something to send, a function that builds the members. Lists of ids from User are joined into
 * one text by CommaList. The two ranking requests also pick their ConnectType by ranking type, and
 * the limited one notes its ranking in Run before it asks.
 */
namespace Vantoria.Game.Net;

// Friends, also those of other networks, and the rankings.
public partial class QorNetWorkAPI
{
    /// <summary>
    /// Tested for equality only: any other ranking type gets the ConnectType for all players, even
    /// if it isn't 1.
    /// </summary>
    const int AmongFriends = 2;

    /// <summary>
    /// Sends the player's own identity together with the followers, whereas GetMutualFollower sends
    /// the followers alone. Both read User.FollowEachOtherID when their members are built, so that
    /// list must be filled before.
    /// </summary>
    public void PostMutualFollower(NetWorkCallBack _cb) => Ask("postmutualfollower", ConnectType.PostMutualFollower, _cb, () => new()
    {
        ["twitter_id"] = User.myTwitterID,
        ["twitter_name"] = User.myTwitterScreenName,
        ["twitter_screen_name"] = User.myTwitterScreenName,
        ["friend_mutualfollower_ids"] = CommaList(User.FollowEachOtherID),
    });

    /// <summary>
    /// The counterpart of PostMutualFollower: own identity and friends here, only the friends in
    /// GetFaceBookFriend, both from User.FaceBookFriendID.
    /// </summary>
    public void PostFaceBookFriend(NetWorkCallBack _cb) => Ask("postfacebookfriend", ConnectType.PostFaceBookFriend, _cb, () => new()
    {
        ["facebook_id"] = User.myFaceBookID,
        ["facebook_name"] = User.myFaceBookName,
        ["friend_facebook_ids"] = CommaList(User.FaceBookFriendID),
    });

    /// <summary>Asks which mutual followers play the game.</summary>
    public void GetMutualFollower(NetWorkCallBack _cb) =>
        Ask("getmutualfollower", ConnectType.GetMutualFollower, _cb,
            () => new() { ["friend_mutualfollower_ids"] = CommaList(User.FollowEachOtherID) });

    public void GetFaceBookFriend(NetWorkCallBack _cb) =>
        Ask("getfacebookfriend", ConnectType.GetFaceBookFriend, _cb, () => new() { ["friend_facebook_ids"] = CommaList(User.FaceBookFriendID) });

    /// <summary>
    /// The code is an int here but a string in FriendBan, PostFriendMessage and PostFriendGift.
    /// CreateWWWForm writes both as quoted text, so friend_cd has the same form in the request
    /// either way.
    /// </summary>
    public void SearchFriendcd(int _cd, NetWorkCallBack _cb) =>
        Ask("searchfriendcd", ConnectType.SearchFriendcd, _cb, () => new() { ["friend_cd"] = _cd });

    /// <param name="_type">1 after a search, 2 after a battle with that player as helper.</param>
    public void RequestFriendcd(int _cd, int _type, NetWorkCallBack _cb) => Ask("friendrequest", ConnectType.FriendRequest, _cb, () => new()
    {
        ["friend_cd"] = _cd,
        ["mode"] = _type,
    });

    /// <param name="_id">The letter that brought the request.</param>
    public void ApprovalFriendRequest(int _id, NetWorkCallBack _cb) =>
        Ask("approvalfriendrequest", ConnectType.ApprovalFriendRequest, _cb, () => new() { ["news_id"] = _id });

    /// <summary>
    /// NonData is shared with PostFriendMessage and ChangeTitleName, so code that sees only the
    /// ConnectType can't tell these three apart; the request name can.
    /// </summary>
    public void FriendBan(string _cd, NetWorkCallBack _cb) => Ask("friend_ban", ConnectType.NonData, _cb, () => new() { ["friend_cd"] = _cd });

    public void GetFriendList(NetWorkCallBack _cb) => Ask("getfriendlist", ConnectType.GetFriendList, _cb);

    public void PostFriendMessage(string _mes, string _friendcd, NetWorkCallBack _cb) =>
        Ask("postfriendmessage", ConnectType.NonData, _cb, () => new()
        {
            ["friend_cd"] = _friendcd,
            ["message"] = _mes,
        });

    public void PostFriendGift(int itemID, string _friendcd, NetWorkCallBack _cb) =>
        Ask("postfriendgift", ConnectType.PostFriendGift, _cb, () => new()
        {
            ["friend_cd"] = _friendcd,
            ["item_id"] = itemID,
        });

    /// <summary>The reward for telling another network of the game.</summary>
    public void SNSPopup(int _id, int _type, NetWorkCallBack _cb) => Ask("sns_popup", ConnectType.SNSPopup, _cb, () => new()
    {
        ["quest_id"] = _id,
        ["sns_type"] = _type,
    });

    /// <summary>
    /// A title is identified by a quest: the quest's id goes out as title_name_id.
    /// </summary>
    public void ChangeTitleName(int questId, NetWorkCallBack _cb) =>
        Ask("changetitlename", ConnectType.NonData, _cb, () => new() { ["title_name_id"] = questId });

    /// <param name="rankingType">1 for all players, 2 among friends.</param>
    public void GetRankingListData(int rankingType, int updatePeriod, NetWorkCallBack _cb) =>
        Ask("getrankingdata", rankingType == AmongFriends ? ConnectType.GetRankingOverAllFriendList : ConnectType.GetRankingOverAll, _cb, () => new()
        {
            ["ranking_type"] = rankingType,
            ["update_period"] = updatePeriod,
        });

    /// <inheritdoc cref="GetRankingListData"/>
    /// <param name="ownflag">1: only the player's own entry.</param>
    public void GetLimitRankingListData(int rankingType, int rankingID, int ownflag, NetWorkCallBack _cb)
    {
        // Keeps the id as it was passed, while the request raises negative ones to 0. With
        // rankingID -1, Run holds -1 and rid is 0, so the two may differ. It is set before Ask so
        // that it is in place for whatever Ask sets off.
        Run.PostRankigDataID = rankingID;
        // Depends on rankingType alone, not on ownflag. For rankingType 2 and ownflag 1, the type
        // is still GetLimitRankingDataFriend, although rt goes out as 1.
        var type = rankingType == AmongFriends ? ConnectType.GetLimitRankingDataFriend : ConnectType.GetLimitRankingDataAll;
        Ask("GetLimitRankingData", type, _cb, () => new()
        {
            ["rt"] = ownflag == 1 ? 1 : rankingType,
            ["rid"] = Math.Max(rankingID, 0),
            ["of"] = ownflag,
        });
    }

    /// <summary>
    /// Takes a friend code, not a place in the ranking, and sends it under the same key as the
    /// friend requests.
    /// </summary>
    public void GetRankingUserStatusData(int friendCode, NetWorkCallBack _cb) =>
        Ask("getuserstatus", ConnectType.GetUserStatus, _cb, () => new() { ["friend_cd"] = friendCode });
}

/*
 * Stores friends, search results, rankings, the status of another user and achievements from
 * server replies. Single friends get their status from Rules before User or Run takes them, and
 * whole lists go through SaveFriends. Several operations share a reply format, so the ConnectType
 * of the request or the method called decides which record in Run is filled.
 */
namespace Vantoria.Game.Net;

// Friends, rankings and achievements.
public partial class QorNetWorkDataSave
{
    internal void SaveFriendData(JsonTable reply)
    {
        SaveFriends(reply);
        reply.Read("result_list", ref Run.FriendResultList);
    }

    internal void SaveFriendList(JsonTable reply) => SaveFriends(reply);

    /// <summary>
    /// The same member name comes back for mutual followers and for SaveFaceBookFriend. Nothing in
    /// the reply tells them apart, so the right method has to be called for the request.
    /// </summary>
    internal void SaveMutualFollower(JsonTable reply) => reply.Read("zubo2notuser_lists", ref Run.MutualFollowerID);

    internal void SaveFaceBookFriend(JsonTable reply) => reply.Read("zubo2notuser_lists", ref Run.FaceBookFriendID);

    internal void SaveSearchFriendcd(JsonTable reply)
    {
        // Set to 0 first, so a missing or empty list means that nobody was found. SearchFriendData
        // then still holds the friend of an earlier search, and readers must look at SearchResult
        // before it.
        Run.SearchResult = 0;
        if (reply.List("friend_data") is not { Count: > 0 } found)
            return;
        Run.SearchResult = 1;
        Run.SearchFriendData = Rules.SetFriendStatusStr((JsonTable)found[0]!);
    }

    internal void SaveFriendRequest(JsonTable reply)
    {
        reply.Read("request_sucsses", ref Run.RequestResult);
        // The friend comes as the first row of a list here, while SaveApprovalFriendRequest gets a
        // single table under the same name.
        if (reply.List("friend_data") is { Count: > 0 } friends)
            User.SetFriendData(Rules.SetFriendStatusStr((JsonTable)friends[0]!));
    }

    internal void SaveApprovalFriendRequest(JsonTable reply)
    {
        if (reply.Table("friend_data") is { } friend)
            User.SetFriendData(Rules.SetFriendStatusStr(friend));
    }

    internal void SavePostFriendGift(JsonTable reply)
    {
        if (reply.Table("item_data") is { } item)
            Rules.SetGetItemInfo(item);
    }

    internal void SaveRankingListData(JsonTable reply, ConnectType type)
    {
        // Each ranking has its own record, made on the first reply and refilled by later ones. The
        // overall ranking alone asks for the check of the update period. Any other type falls
        // through and stores nothing.
        switch (type)
        {
            case ConnectType.GetRankingOverAll:
                (Run.rankingOverAllData ??= new()).SaveRankingListData(reply, checkUpdatePeriod: true);
                break;
            case ConnectType.GetRankingOverAllFriendList:
                (Run.rankingOverAllFriendData ??= new()).SaveRankingListData(reply, checkUpdatePeriod: false);
                break;
            case ConnectType.GetRankingMVP:
                (Run.rankingMvpData ??= new()).SaveRankingListData(reply, checkUpdatePeriod: false);
                break;
            case ConnectType.GetRankingMVPFriendList:
                (Run.rankingMvpFriendData ??= new()).SaveRankingListData(reply, checkUpdatePeriod: false);
                break;
        }
    }

    /// <summary>Saves a ranking; each keeps the list that was fetched last.</summary>
    internal void SaveLimitRankingListData(JsonTable reply, ConnectType type)
    {
        // Every type other than GetLimitRankingDataAll lands among the friends' rankings. The
        // reply is filed under PostRankigDataID, so that must still be the ranking asked for: the
        // first reply for 7 adds an entry 7, and the next one refills it.
        var rankings = type == ConnectType.GetLimitRankingDataAll ? Run.LimitRankingDataAll : Run.LimitRankingDataFriend;
        if (!rankings.TryGetValue(Run.PostRankigDataID, out var ranking))
            rankings[Run.PostRankigDataID] = ranking = new();
        ranking.SaveRankingListData(reply);
    }

    /// <summary>
    /// A new record each time, so nothing of the user looked at before can show through where this
    /// reply has gaps.
    /// </summary>
    internal void SaveUserStatus(JsonTable reply) => (Run.tempUserStatusData = new()).SaveUserStatusData(reply);

    internal void SaveGetAchievementList(JsonTable reply)
    {
        if (reply.List("cal") is not { } achievements)
            return;
        // At this call User still has the former achievements. Keep the order, since the next line
        // replaces them.
        Run.Untold.TakeMissedFeats(achievements);
        User.SetClearAchievementList(achievements);
    }

    internal void SaveAchievementClear(JsonTable reply)
    {
        Run.BoxWait = reply.Int("box_wait");
        SaveItems(reply, "cal_item");
        SaveWallet(reply, "coin", "cticket", "charged_ticket", "friend_point", "gticket", "nticket", "ml");
    }

    internal void SaveGetNumberOfAchievement(JsonTable reply)
    {
        reply.Read("val", ref Run.NumberOfAchievement);
        reply.Read("et", ref Run.AchievementEndDate);
    }
}

namespace Vantoria.Game.Net;

// Friends, rankings and achievements.
public partial class QorNetWorkDataSave
{
    internal void SaveFriendData(JsonTable reply) => throw new NotImplementedException();

    internal void SaveMutualFollower(JsonTable reply) => throw new NotImplementedException();

    internal void SaveFaceBookFriend(JsonTable reply) => throw new NotImplementedException();

    internal void SaveSearchFriendcd(JsonTable reply) => throw new NotImplementedException();

    internal void SaveFriendRequest(JsonTable reply) => throw new NotImplementedException();

    internal void SaveApprovalFriendRequest(JsonTable reply) => throw new NotImplementedException();

    internal void SaveRankingListData(JsonTable reply, ConnectType type) => throw new NotImplementedException();

    internal void SaveUserStatus(JsonTable reply) => throw new NotImplementedException();

    internal void SaveFriendList(JsonTable reply) => throw new NotImplementedException();

    internal void SavePostFriendGift(JsonTable reply) => throw new NotImplementedException();

    internal void SaveGetAchievementList(JsonTable reply) => throw new NotImplementedException();

    internal void SaveAchievementClear(JsonTable reply) => throw new NotImplementedException();

    internal void SaveGetNumberOfAchievement(JsonTable reply) => throw new NotImplementedException();

    internal void SaveLimitRankingListData(JsonTable reply, ConnectType type) => throw new NotImplementedException();
}

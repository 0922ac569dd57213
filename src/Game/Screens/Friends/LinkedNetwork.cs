namespace Vantoria.Game.Screens.Friends;

/// <summary>Another network, where the player may have an account and friends.</summary>
public abstract class LinkedNetwork
{
    public static readonly LinkedNetwork Twitter = new TwitterLink(), FaceBook = new FaceBookLink();

    /// <summary>Empty while the account is not linked.</summary>
    public abstract string OwnName { get; }

    /// <summary>Sorted by name.</summary>
    public abstract List<string> FriendIds { get; }

    public abstract List<string> FriendNames { get; }

    /// <summary>Friends who were invited before.</summary>
    public abstract List<string> InvitedIds { get; }

    /// <summary>Friends who do not play; null until the server was asked.</summary>
    public abstract JsonList? NonPlayID { get; }

    public abstract int NameText { get; }

    public abstract int QuestionText { get; }

    public abstract int LinkedText { get; }

    public abstract int ResultText { get; }

    public abstract int InviteText { get; }

    public bool IsLinked => OwnName != "";

    /// <summary>Players without an account of that network get no offer.</summary>
    public bool IsKnown => IsLinked || Account != null;

    protected static QorNetWorkAPI Server => QorNetWorkVariable.Instance;

    /// <summary>Name of the network in stored data.</summary>
    protected abstract string Key { get; }

    SocialAccount? Account => Device.SocialAccounts.Find(Key);

    /// <summary>Sends the player's id of that network to the server. An account that it refuses is not kept.</summary>
    public void Link(NetWorkCallBack answered)
    {
        var wasLinked = IsLinked;
        if (Account is { } account)
            Keep(account.Id, account.Name);
        TakeFriends();
        Post(answer =>
        {
            if (answer != ErrorCode.s_OK && !wasLinked)
                Forget();
            answered(answer);
        });
    }

    /// <summary>Only the platform knows them: they are not kept beyond a run.</summary>
    public void TakeFriends()
    {
        if (FriendIds.Count == 0 && Account is { Friends: { Count: > 0 } friends })
            KeepFriends([.. friends.Select(friend => friend.Id)], [.. friends.Select(friend => friend.Name)]);
    }

    /// <summary>Requests the list of friends who do not play yet.</summary>
    public abstract void FindNonPlayers(NetWorkCallBack answered);

    /// <summary>Id of the friend in an invitation.</summary>
    public abstract string KeyOf(string id, string name);

    public abstract void Forget();

    protected abstract void Keep(string id, string name);

    protected abstract void KeepFriends(List<string> ids, List<string> names);

    protected abstract void Post(NetWorkCallBack answered);

    sealed class TwitterLink : LinkedNetwork
    {
        public override string OwnName => User.GetMyTwitterScreenName();

        public override List<string> FriendIds => User.GetOtherTwitterID();

        public override List<string> FriendNames => User.GetOtherTwitterScreenName();

        public override List<string> InvitedIds => User.GetInviteTwitterID();

        public override JsonList? NonPlayID => Run.MutualFollowerID;

        public override int NameText => 4000056;

        public override int QuestionText => 4000057;

        public override int LinkedText => 20000004;

        public override int ResultText => 2014036;

        public override int InviteText => 2014017;

        protected override string Key => "Twitter";

        public override void FindNonPlayers(NetWorkCallBack answered) => Server.GetMutualFollower(answered);

        public override string KeyOf(string id, string name) => name;

        public override void Forget() => User.DeleteTwitterData();

        protected override void Keep(string id, string name) => User.SetMyTwitterData(id, name, name);

        protected override void KeepFriends(List<string> ids, List<string> names) => User.SetOtherTwitterData(ids, [.. names], names);

        protected override void Post(NetWorkCallBack answered) => Server.PostMutualFollower(answered);
    }

    sealed class FaceBookLink : LinkedNetwork
    {
        public override string OwnName => User.GetMyFaceBookName();

        public override List<string> FriendIds => User.GetFaceBookFriendID();

        public override List<string> FriendNames => User.GetFaceBookFriendName();

        public override List<string> InvitedIds => User.GetInviteFaceBookID();

        public override JsonList? NonPlayID => Run.FaceBookFriendID;

        public override int NameText => 4000054;

        public override int QuestionText => 4000055;

        public override int LinkedText => 20000005;

        public override int ResultText => 2014037;

        public override int InviteText => 2014016;

        protected override string Key => "FaceBook";

        public override void FindNonPlayers(NetWorkCallBack answered) => Server.GetFaceBookFriend(answered);

        public override string KeyOf(string id, string name) => id;

        public override void Forget() => User.DeleteFaceBookData();

        protected override void Keep(string id, string name) => User.SetMyFaceBookData(id, name);

        protected override void KeepFriends(List<string> ids, List<string> names) => User.SetFaceBookFriendData(ids, names);

        protected override void Post(NetWorkCallBack answered) => Server.PostFaceBookFriend(answered);
    }
}

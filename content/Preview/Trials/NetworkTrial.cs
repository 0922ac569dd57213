namespace Vantoria.Content.Preview.Trials;

/// <summary>The whole road from an account to its friends, with made-up accounts and answers in place of a server's.</summary>
internal sealed class NetworkTrial : FlowTrial
{
    public ProfileLinks? links;

    /// <summary>A table of texts, since no other is loaded here.</summary>
    public string texts = "";

    QorNetWorkManager? network;

    public void First() => links!.Open(twitter: true);

    public void Second() => links!.Open(twitter: false);

    protected internal override void StartStep()
    {
        Device.SocialAccounts = new MadeUpAccounts();
        QorOptionSettings.Instance.SetOptionLaungage(ScreenText.Language);
        var tables = QorDataTableManager.Instance;
        tables.textDataEntryArray = [new() { textTableName = "texts", andUnderId = int.MaxValue }];
        tables.LoadTextTable("texts", "id", new TextAsset(Encoding.UTF8.GetBytes(texts)));
        // While a request is running, no other is sent.
        network = QorNetWorkManager.Instance;
        network.NowConnect = true;
    }

    protected internal override void FrameStep()
    {
        if (network == null || network.Pending.Count == 0)
            return;
        var (run, player) = (QorDynamicStatusManager.Instance, QorUserStatusManager.Instance);
        run.FriendResultList = [1, 3, 1, 1, 2, 3, 1];
        (run.MutualFollowerID, run.FaceBookFriendID) = ([.. player.GetOtherTwitterID()], [.. player.GetFaceBookFriendID()]);
        network.ErrorCode = ErrorCode.s_OK;
        network.NextWWW();
        network.NowConnect = true;
    }

    sealed class MadeUpAccounts : SocialAccounts
    {
        public override SocialAccount? Find(string network) =>
            new("1", "robin", [.. NetworkPictures.Friends.Select(friend => new SocialFriend(friend, friend))]);
    }
}

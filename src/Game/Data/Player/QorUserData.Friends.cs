namespace Vantoria.Game.Data.Player;

// Friends, pass codes and accounts on social networks.
public partial class QorUserData
{
    /// <summary>The player's own code, 0 while unknown.</summary>
    internal int FriendCode;

    internal List<QorFriendStatusClass.FriendStatusStr>? FriendDataList;

    /// <summary>Takes the account over to another device.</summary>
    internal string FriendPassCode = "";

    internal string TempFriendPassCode = "";
    internal string TempDelPassCode = "";
    internal int TotalFriendRequstCount;

    internal string myTwitterID = "";
    internal string myTwitterName = "";
    internal string myTwitterScreenName = "";

    // Three lists side by side: the same place is the same person.
    internal List<string> FollowEachOtherID = [];
    internal List<string> FollowEachOtherName = [];
    internal List<string> FollowEachOtherScreenName = [];

    internal List<string> InviteTwitterID = [];

    internal string myFaceBookID = "";
    internal string myFaceBookName = "";
    internal List<string> FaceBookFriendID = [];
    internal List<string> FaceBookFriendName = [];
    internal List<string> InviteFaceBookID = [];

    /// <summary>Invitations since the last start-game reply.</summary>
    internal int SNSInviteNum;

    internal List<int> PostTwitterQuestID = [];
    internal List<int> PostFaceBookQuestID = [];

    private protected void ForgetFriends()
    {
        FriendDataList = null;
        FriendPassCode = "";
        TotalFriendRequstCount = SNSInviteNum = 0;
        myTwitterID = myTwitterName = myTwitterScreenName = "";
        FollowEachOtherID = [];
        FollowEachOtherName = [];
        FollowEachOtherScreenName = [];
        InviteTwitterID = [];
        myFaceBookID = myFaceBookName = "";
        FaceBookFriendID = [];
        FaceBookFriendName = [];
        InviteFaceBookID = [];
        PostTwitterQuestID = [];
        PostFaceBookQuestID = [];
    }
}

/*
 * Keeps the player's friends, pass codes and social accounts as part of the user data. Other
 * classes of the assembly can read many of the properties, but their setters are open only to this
 * class and classes derived from it. ForgetFriends puts most of this state back to empty.
 */
namespace Vantoria.Game.Data.Player;

// Friends, pass codes and accounts on social networks.
public partial class QorUserData
{
    /// <summary>The player's own code, 0 while unknown.</summary>
    internal int FriendCode { get; private protected set; }

    internal List<QorFriendStatusClass.FriendStatusStr> FriendDataList { get; private protected set; } = [];

    /// <summary>Takes the account over to another device.</summary>
    private protected string FriendPassCode = "";

    /// <summary>
    /// ForgetFriends leaves this code and the one below as they are, though it empties
    /// FriendPassCode.
    /// </summary>
    internal string TempFriendPassCode { get; private protected set; } = "";
    internal string TempDelPassCode { get; private protected set; } = "";
    private protected int TotalFriendRequstCount;

    internal string myTwitterID { get; private protected set; } = "";
    private protected string myTwitterName = "";
    internal string myTwitterScreenName { get; private protected set; } = "";

    // Three lists side by side: the same place is the same person.
    internal List<string> FollowEachOtherID { get; private protected set; } = [];
    /// <summary>
    /// Has to be filled in step with FollowEachOtherID: an entry added to or removed from one list
    /// alone would pair ids with the wrong names.
    /// </summary>
    private protected List<string> FollowEachOtherName = [];
    private protected List<string> FollowEachOtherScreenName = [];

    private protected List<string> InviteTwitterID = [];

    internal string myFaceBookID { get; private protected set; } = "";
    internal string myFaceBookName { get; private protected set; } = "";
    internal List<string> FaceBookFriendID { get; private protected set; } = [];
    private protected List<string> FaceBookFriendName = [];
    private protected List<string> InviteFaceBookID = [];

    /// <summary>Invitations since the last start-game reply.</summary>
    internal int SNSInviteNum { get; private protected set; }

    /// <summary>
    /// A plain field, so code elsewhere in the assembly can replace the list as well as change it.
    /// </summary>
    internal List<int> PostTwitterQuestID = [];
    internal List<int> PostFaceBookQuestID = [];

    /// <summary>
    /// Doesn't touch FriendCode, so the player's own code outlives the call.
    /// </summary>
    private protected void ForgetFriends()
    {
        // Assigns a new list instead of emptying the old one, so code that still holds the old
        // list keeps its entries.
        FriendDataList = [];
        FriendPassCode = "";
        TotalFriendRequstCount = SNSInviteNum = 0;
        myTwitterID = myTwitterName = myTwitterScreenName = "";
        // The three lists are replaced together to keep their places matching.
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

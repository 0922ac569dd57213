/*
 * Keeps the friend list, the pass codes and the player's accounts and contacts on two social
 * networks. Friend records stay in memory here, while pass code, accounts, contacts and the
 * invitation count are also written encrypted under keys of the slot. Setters assign the field and
 * write it in one expression, then call Crypt.Flash once after the last write. Contacts are spread
 * over parallel lists in which one index means one person, so they are shuffled together before
 * they are stored. LoadFriends reads the pass code and the invitation count back.
 */
using FriendStatusStr = Vantoria.Game.Data.Player.QorFriendStatusClass.FriendStatusStr;

namespace Vantoria.Game.Data.Player.Updates;

// Friends, pass codes and social networks.
public partial class QorUserDataUpdate
{
    /// <summary>
    /// Takes over the caller's list, to which SetFriendData then adds.
    /// </summary>
    public void SetAllFriendData(List<FriendStatusStr> list) => FriendDataList = list;

    public List<FriendStatusStr> GetAllFriendData() => FriendDataList;

    /// <summary>
    /// Does not look for an entry with the same code, so a repeated call leaves two.
    /// </summary>
    public void SetFriendData(FriendStatusStr record) => FriendDataList.Add(record);

    public FriendStatusStr? GetFriendData(string code) => FriendDataList.Find(friend => friend.FriendCode == code);

    public void EraseFriendData(string code)
    {
        // Removes at most one entry; a second one with the same code stays.
        if (GetFriendData(code) is { } friend)
            FriendDataList.Remove(friend);
    }

    public void SetFriendPassCode(string code)
    {
        EncryptInSlot(nameof(FriendPassCode), FriendPassCode = code);
        Crypt.Flash();
    }

    public string GetFriendPassCode() => FriendPassCode;

    public void DeleteFriendPassCode()
    {
        FriendPassCode = "";
        // The key is removed along with the value in memory, or LoadFriends would bring the old
        // code back.
        Crypt.DeleteKeyCrypt(SlotKey(nameof(FriendPassCode)));
    }

    public void SetTempFriendPassCode(string code) => TempFriendPassCode = code;

    public void SetTempDelPassCode(string code) => TempDelPassCode = code;

    public void SetTotalFriendRequstCount(int count) => TotalFriendRequstCount = count;

    /// <summary>An empty text leaves a value as it is.</summary>
    public void SetMyTwitterData(string id, string name, string screen_name)
    {
        // Known runs before the write, so an empty id stores the old one again instead of erasing
        // it.
        EncryptInSlot(nameof(myTwitterID), myTwitterID = Known(id, myTwitterID));
        EncryptInSlot(nameof(myTwitterName), myTwitterName = Known(name, myTwitterName));
        EncryptInSlot(nameof(myTwitterScreenName), myTwitterScreenName = Known(screen_name, myTwitterScreenName));
        Crypt.Flash();
    }

    public string GetMyTwitterScreenName() => myTwitterScreenName;

    /// <summary>Shuffles the followers, so that others come first each time.</summary>
    public void SetOtherTwitterData(List<string>? ids, List<string>? names, List<string>? screen_names)
    {
        // Reorders the caller's own lists, and must come before the writes so that the stored
        // order matches the one in memory. A list that is null keeps its former value below.
        Shuffle(ids, names, screen_names);
        EncryptInSlot(nameof(FollowEachOtherID), FollowEachOtherID = ids ?? FollowEachOtherID);
        EncryptInSlot(nameof(FollowEachOtherName), FollowEachOtherName = names ?? FollowEachOtherName);
        EncryptInSlot(nameof(FollowEachOtherScreenName), FollowEachOtherScreenName = screen_names ?? FollowEachOtherScreenName);
        Crypt.Flash();
    }

    public List<string> GetOtherTwitterID() => FollowEachOtherID;

    public List<string> GetOtherTwitterScreenName() => FollowEachOtherScreenName;

    public string GetOtherTwitterID(int index) => TextAt(FollowEachOtherID, index);

    public List<string> GetInviteTwitterID() => InviteTwitterID;

    public void DeleteTwitterData()
    {
        myTwitterID = myTwitterName = myTwitterScreenName = "";
        // Assigns new lists instead of clearing the old ones, so a caller that still holds a list
        // from a getter keeps its contents.
        FollowEachOtherID = [];
        FollowEachOtherName = [];
        FollowEachOtherScreenName = [];
        InviteTwitterID = [];
        // Must name each field emptied above, or its stored value would outlive the account.
        foreach (var name in (ReadOnlySpan<string>)[nameof(myTwitterID), nameof(myTwitterName), nameof(myTwitterScreenName),
            nameof(FollowEachOtherID), nameof(FollowEachOtherName), nameof(FollowEachOtherScreenName), nameof(InviteTwitterID)])
            Crypt.DeleteKeyCrypt(SlotKey(name));
        Crypt.Flash();
    }

    /// <inheritdoc cref="SetMyTwitterData"/>
    public void SetMyFaceBookData(string id, string name)
    {
        EncryptInSlot(nameof(myFaceBookID), myFaceBookID = Known(id, myFaceBookID));
        EncryptInSlot(nameof(myFaceBookName), myFaceBookName = Known(name, myFaceBookName));
        Crypt.Flash();
    }

    public string GetMyFaceBookName() => myFaceBookName;

    /// <inheritdoc cref="SetOtherTwitterData"/>
    public void SetFaceBookFriendData(List<string>? ids, List<string>? names)
    {
        // The names follow the order drawn for the ids, which keeps each name beside its id.
        Shuffle(ids, names);
        EncryptInSlot(nameof(FaceBookFriendID), FaceBookFriendID = ids ?? FaceBookFriendID);
        EncryptInSlot(nameof(FaceBookFriendName), FaceBookFriendName = names ?? FaceBookFriendName);
        Crypt.Flash();
    }

    public List<string> GetFaceBookFriendID() => FaceBookFriendID;

    public List<string> GetFaceBookFriendName() => FaceBookFriendName;

    public List<string> GetInviteFaceBookID() => InviteFaceBookID;

    public void DeleteFaceBookData()
    {
        myFaceBookID = myFaceBookName = "";
        FaceBookFriendID = [];
        FaceBookFriendName = [];
        InviteFaceBookID = [];
        foreach (var name in (ReadOnlySpan<string>)[nameof(myFaceBookID), nameof(myFaceBookName), nameof(FaceBookFriendID),
            nameof(FaceBookFriendName), nameof(InviteFaceBookID)])
            Crypt.DeleteKeyCrypt(SlotKey(name));
        Crypt.Flash();
    }

    /// <summary>
    /// Changes only the list in memory; a quest already in it is not added again.
    /// </summary>
    public void AddPostTwitterQuestID(int id) => AddNew(PostTwitterQuestID, id);

    public void AddPostFaceBookQuestID(int id) => AddNew(PostFaceBookQuestID, id);

    public List<int> GetPostTwitterQuestID() => PostTwitterQuestID;

    public List<int> GetPostFaceBookQuestID() => PostFaceBookQuestID;

    public void ResetSNSInviteNum() => SaveSNSInviteNum(0);

    /// <summary>
    /// Both the reset and the count of one more go through here, so field and stored number change
    /// together.
    /// </summary>
    void SaveSNSInviteNum(int num)
    {
        Crypt.SetIntCrypt(SlotKey(nameof(SNSInviteNum)), SNSInviteNum = num);
        Crypt.Flash();
    }

    void EncryptInSlot(string name, string value) => Crypt.SetStringCrypt(SlotKey(name), value);

    void EncryptInSlot(string name, List<string> values) => Crypt.SetStringArrayCrypt(SlotKey(name), values);

    /// <summary>Shuffles parallel lists alike, so that an index means the same person in all.</summary>
    static void Shuffle(List<string>? ids, params ReadOnlySpan<List<string>?> beside)
    {
        // The ids alone set the range: null or a single id means no swap at all, and each list
        // beside them must be at least as long. With 3 ids, last takes the values 2 and 1.
        for (var last = (ids?.Count ?? 0) - 1; last > 0; last--)
        {
            // The upper bound has to be exclusive, as last + 1 equals the count in the first
            // round. An entry may be drawn against itself and then stays in place.
            var other = Rand.Range(0, last + 1);
            Swap(ids!, last, other);
            foreach (var list in beside)
                if (list != null)
                    Swap(list, last, other);
        }

        static void Swap(List<string> list, int a, int b) => (list[a], list[b]) = (list[b], list[a]);
    }

    static string Known(string value, string old) => value == "" ? old : value;

    /// <summary>
    /// An index outside the list gives an empty text, so callers need not check the count.
    /// </summary>
    static string TextAt(List<string> texts, int index) => index >= 0 && index < texts.Count ? texts[index] : "";

    /// <summary>
    /// Tells whether the list has grown, so that a caller can skip storing an unchanged list.
    /// </summary>
    static bool AddNew<T>(List<T> list, T value)
    {
        if (list.Contains(value))
            return false;
        list.Add(value);
        return true;
    }

    private protected void LoadFriends()
    {
        // Uses the same keys and encryption as SetFriendPassCode and SaveSNSInviteNum; a change to
        // one side must be made to the other.
        FriendPassCode = Crypt.GetStringCrypt(SlotKey(nameof(FriendPassCode)));
        SNSInviteNum = Crypt.GetIntCrypt(SlotKey(nameof(SNSInviteNum)));
    }
}

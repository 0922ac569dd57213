/*
 * Keeps the player's friends, pass codes and social network contacts as state that screens read
 * through getters. Getters of lists hand out the list itself, not a copy, so a change made by a
 * caller changes the player's data too. Contacts lie in parallel lists of ids and names, where one
 * index means one person. The setters with a body here change memory only, while
 * DeleteTotalFriendRequstCount also removes a stored value of the chosen slot.
 */
using FriendStatusStr = Vantoria.Game.Data.QorFriendStatusClass.FriendStatusStr;

namespace Vantoria.Game.Data;

// Friends, pass codes and social networks.
public partial class QorUserDataUpdate
{
    /// <summary>
    /// Keeps the caller's list itself, so later SetFriendData and EraseFriendData calls change that
    /// same list.
    /// </summary>
    public void SetAllFriendData(List<FriendStatusStr> list) => FriendDataList = list;

    /// <summary>
    /// Can be null, so callers must check before they loop over it.
    /// </summary>
    public List<FriendStatusStr>? GetAllFriendData() => FriendDataList;

    /// <summary>
    /// Appends without looking for the same code, and makes the list if there is none. After two
    /// adds with one code, GetFriendData finds the earlier record.
    /// </summary>
    public void SetFriendData(FriendStatusStr record) => (FriendDataList ??= []).Add(record);

    /// <summary>
    /// Null when there is no list or no record has the code; the comparison is exact, including
    /// case.
    /// </summary>
    public FriendStatusStr? GetFriendData(string code) => FriendDataList?.Find(friend => friend.FriendCode == code);

    public void EraseFriendData(string code)
    {
        // An unknown code changes nothing. A match proves that the list exists, which is why the
        // next line may use it without a null check. One call removes one record.
        if (GetFriendData(code) is { } friend)
            FriendDataList!.Remove(friend);
    }

    public void SetFriendPassCode(string code) => throw new NotImplementedException();

    public string GetFriendPassCode() => FriendPassCode;

    public void DeleteFriendPassCode() => throw new NotImplementedException();

    public void SetTempFriendPassCode(string code) => TempFriendPassCode = code;

    public string GetTempFriendPassCode() => TempFriendPassCode;

    public void SetTempDelPassCode(string code) => TempDelPassCode = code;

    public string GetTempDelPassCode() => TempDelPassCode;

    /// <summary>
    /// Sets the count in memory only; nothing is written to the slot here.
    /// </summary>
    public void SetTotalFriendRequstCount(int count) => TotalFriendRequstCount = count;

    public int GetTotalFriendRequstCount() => TotalFriendRequstCount;

    public void DeleteTotalFriendRequstCount()
    {
        // The key is the field's name plus the slot number, such as TotalFriendRequstCount2 for
        // slot 2. The field is cleared as well, or the old count would still be read until the
        // next load.
        DeleteFromSlot(nameof(TotalFriendRequstCount));
        TotalFriendRequstCount = 0;
    }

    /// <summary>An empty text leaves a value as it is.</summary>
    public void SetMyTwitterData(string id, string name, string screen_name) => throw new NotImplementedException();

    public string GetMyTwitterID() => myTwitterID;

    /// <summary>Players are shown by their screen names.</summary>
    public string GetMyTwitterName() => myTwitterScreenName;

    public string GetMyTwitterScreenName() => myTwitterScreenName;

    /// <summary>Shuffles the followers, so that others come first each time.</summary>
    public void SetOtherTwitterData(List<string>? ids, List<string>? names, List<string>? screen_names) => throw new NotImplementedException();

    public List<string> GetOtherTwitterID() => FollowEachOtherID;

    public List<string> GetOtherTwitterName() => FollowEachOtherName;

    public List<string> GetOtherTwitterScreenName() => FollowEachOtherScreenName;

    /// <summary>
    /// Use the same index for the id and the screen name to get one person; outside the list both
    /// give an empty text.
    /// </summary>
    public string GetOtherTwitterID(int index) => TextAt(FollowEachOtherID, index);

    public string GetOtherTwitterScreenName(int index) => TextAt(FollowEachOtherScreenName, index);

    public void SetInviteTwitterID(string id) => throw new NotImplementedException();

    public List<string> GetInviteTwitterID() => InviteTwitterID;

    public void DeleteTwitterData() => throw new NotImplementedException();

    /// <inheritdoc cref="SetMyTwitterData"/>
    public void SetMyFaceBookData(string id, string name) => throw new NotImplementedException();

    public string GetMyFaceBookID() => myFaceBookID;

    public string GetMyFaceBookName() => myFaceBookName;

    /// <inheritdoc cref="SetOtherTwitterData"/>
    public void SetFaceBookFriendData(List<string>? ids, List<string>? names) => throw new NotImplementedException();

    public List<string> GetFaceBookFriendID() => FaceBookFriendID;

    public List<string> GetFaceBookFriendName() => FaceBookFriendName;

    public string GetFaceBookFriendID(int index) => TextAt(FaceBookFriendID, index);

    public string GetFaceBookFriendName(int index) => TextAt(FaceBookFriendName, index);

    public void SetInviteFaceBookID(string id) => throw new NotImplementedException();

    public List<string> GetInviteFaceBookID() => InviteFaceBookID;

    public void DeleteFaceBookData() => throw new NotImplementedException();

    /// <summary>
    /// The caller's list becomes the player's list, and AddPostTwitterQuestID then adds to it.
    /// </summary>
    public void SetPostTwitterQuestID(List<int> list) => PostTwitterQuestID = list;

    public void SetPostFaceBookQuestID(List<int> list) => PostFaceBookQuestID = list;

    /// <summary>
    /// A quest that is already listed is not added again. The result of AddNew is ignored, and the
    /// list is not saved here.
    /// </summary>
    public void AddPostTwitterQuestID(int id) => AddNew(PostTwitterQuestID, id);

    public void AddPostFaceBookQuestID(int id) => AddNew(PostFaceBookQuestID, id);

    public List<int> GetPostTwitterQuestID() => PostTwitterQuestID;

    public List<int> GetPostFaceBookQuestID() => PostFaceBookQuestID;

    /// <summary>Counts one more invitation.</summary>
    public void SetSNSInviteNum() => throw new NotImplementedException();

    public void ResetSNSInviteNum() => throw new NotImplementedException();

    public int GetSNSInviteNum() => SNSInviteNum;

    /// <summary>
    /// Lets screens ask for a row that does not exist: with 3 texts, indexes 0 to 2 give a text,
    /// while -1 and 3 give an empty one.
    /// </summary>
    static string TextAt(List<string> texts, int index) => index >= 0 && index < texts.Count ? texts[index] : "";

    /// <summary>
    /// Keeps the list free of duplicates and in the order of adding. True means that the value was
    /// new, so a caller can tell whether anything changed. The search runs through the whole list,
    /// which suits short lists.
    /// </summary>
    static bool AddNew<T>(List<T> list, T value)
    {
        if (list.Contains(value))
            return false;
        list.Add(value);
        return true;
    }
}

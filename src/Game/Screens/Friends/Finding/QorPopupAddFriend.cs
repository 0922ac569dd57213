using System.Collections;

namespace Vantoria.Game.Screens.Friends.Finding;

/// <summary>The player found by a friend code, with the button that sends a request.</summary>
public class QorPopupAddFriend : RoomWindow
{
    const int TitleText = 4000062, SentText = 20000045, RefusedText = 2014051;

    /// <summary>The server's value for a request after a search.</summary>
    const int AfterSearch = 1;

    public QorAddFriend AddFriend;
    public Label TitleLabel;
    public QorFriendMenu FrienMenu;

    /// <summary>A friend isn't asked again.</summary>
    public SceneObject AskButton;

    public void SetFriendData()
    {
        if (!Open() || Run.SearchFriendData is not { } found)
            return;
        var isFriend = User.GetFriendData(found.FriendCode) != null;
        TitleLabel.Text = Tables.GetText(TitleText).Put("%s", QorProfileMyStatus.Written(Run.SearchFriendCode));
        FrienMenu.SetMyData(null, found, isFriend);
        AskButton.SetActive(!isFriend);
    }

    public void TapOkButton()
    {
        if (CanTap && !AddFriend.IsBusy)
            StartRoutine(Request());
    }

    public void TapFriendStatus() => AddFriend.DrawFriendStatus(FrienMenu.FriendData.FriendCode);

    IEnumerator Request()
    {
        var answer = AddFriend.Ask(done => QorNetWorkAPI.Instance.RequestFriendcd(Run.SearchFriendCode, AfterSearch, done));
        yield return answer;
        // The dialog about an error has already been closed.
        if (!answer.IsGranted)
            yield break;
        Close();
        RoomScreen.Say(Run.RequestResult == 1 ? SentText : RefusedText);
    }
}

/*
 * Searches for a player by code and opens the links to other networks. QorIDSearch checks the
 * typed code and hands it to Search, which asks the server and then shows either the popup or a
 * hint. Prepare sets the scene to return to and resets the panels; GoBack closes an open panel
 * before it leaves the room.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Friends.Finding;

/// <summary>Where new friends are found: by their code, or in other networks.</summary>
public class QorAddFriend : PostRoom
{
    const int Title = 2014007, NobodyText = 2014052;

    public QorMyStatus Me;
    public QorIDSearch IDSearch;
    public QorPopupAddFriend PopupAddFriend;

    /// <summary>Hidden when the player uses no network.</summary>
    public NetworkButtons Networks;
    public ProfileLinks Links;

    public void TapTwitterButton() => OpenNetwork(twitter: true);

    public void TapFacebookButton() => OpenNetwork(twitter: false);

    internal void Search(int code) => StartRoutine(Searching(code));

    protected override IEnumerator Prepare()
    {
        // Back to where the player comes from: the list, or the map.
        Run.Handover.NextAddScene = Run.Handover.NextAddScene == SCENE.ADD_FRIEND ? SCENE.FRIEND_LIST : SCENE.STAGE_SELECT;
        BackButton.SetTitleLabel(Title);
        Me.SetMyData();
        IDSearch.SetIDSearch();
        Links.Clear();
        Networks.Show(LinkedNetwork.Twitter.IsKnown, LinkedNetwork.FaceBook.IsKnown);
        yield break;
    }

    protected override void GoBack()
    {
        if (Links.IsOpen)
            Links.TapBackButton();
        else if (!PopupAddFriend.GoBack())
            Leave();
    }

    void OpenNetwork(bool twitter)
    {
        // A second tap can't replace links that are already open.
        if (!IsBusy && !Links.IsOpen)
            Links.Open(twitter);
    }

    /// <summary>
    /// The result is set to 0 before asking, so that one from an earlier search can't pass for this
    /// one. A granted answer alone doesn't mean that somebody was found; only result 1 does.
    /// </summary>
    IEnumerator Searching(int code)
    {
        (Run.SearchFriendCode, Run.SearchResult) = (code, 0);
        var answer = Ask(done => QorNetWorkAPI.Instance.SearchFriendcd(code, done));
        yield return answer;
        if (!answer.IsGranted)
            yield break;
        if (Run.SearchResult == 1)
            PopupAddFriend.SetFriendData();
        else
            QorPopUpManager.Instance.Hint(NobodyText);
    }
}

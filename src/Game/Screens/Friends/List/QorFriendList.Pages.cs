/*
 * Switches the friend list between the list itself, the card of one friend and the choice of a
 * gift. A tap on a row stores that friend in FriendData, and TurnTo then shows the page and fills
 * it from there, so the friend has to be set before the page is turned. The message window opens
 * without a change of page and leaves PopUpType as it is. Parting with a friend goes through a
 * dialog and the server before the list is drawn anew.
 */
using System.Collections;
using FriendStatusStr = Vantoria.Game.Data.Player.QorFriendStatusClass.FriendStatusStr;

namespace Vantoria.Game.Screens.Friends.List;

// Actions for a single friend.
public partial class QorFriendList
{
    const int ListTitle = 2014000, FriendTitle = 2014001, GiftTitle = 2014015, ListHelp = 30, FriendHelp = 31;

    const int PartText = 20000012;

    public QorHelpButton HelpButton;
    public RoomFigure Figure;
    public QorFriendStatus FriendStatus;
    public QorGiftSelect GiftSelect;
    public QorPopupSendMessage PopUpSendMessage;

    /// <summary>Taken from the list last.</summary>
    internal FriendStatusStr FriendData = new();

    internal POPUPTYPE PopUpType = POPUPTYPE.TOP;

    public enum POPUPTYPE
    {
        FRIEND_STATUS = 0,
        SEND_MESSAGE = 1,
        GIFT_SELECT = 2,

        /// <summary>The list.</summary>
        TOP = 99,
    }

    public void TapFriend(FriendStatusStr friend)
    {
        if (IsBusy)
            return;
        FriendData = friend;
        TurnTo(POPUPTYPE.FRIEND_STATUS);
    }

    public void TapPopUpButton(POPUPTYPE _type)
    {
        if (IsBusy)
            return;
        if (_type == POPUPTYPE.SEND_MESSAGE)
            PopUpSendMessage.SetSendMessage(FriendData.UserName, FriendData.FriendCode);
        else
            TurnTo(_type);
    }

    internal void AskToPart() => QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, answer =>
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (answer == CallBackType.YES)
            StartRoutine(Part(FriendData.FriendCode));
    }, PartText, null);

    protected override void GoBack()
    {
        // The message window and the parcel are asked first, and either can use up the key. After
        // that it leads from the gifts to the friend, from the friend to the list, and from the
        // list out of the screen.
        if (PopUpSendMessage.GoBack() || GiftSelect.Parcel.GoBack())
            return;
        if (PopUpType == POPUPTYPE.TOP)
            Leave();
        else
            TurnTo(PopUpType == POPUPTYPE.GIFT_SELECT ? POPUPTYPE.FRIEND_STATUS : POPUPTYPE.TOP);
    }

    void TurnTo(POPUPTYPE page)
    {
        Rest();
        PopUpType = page;
        ListPage.SetActive(page == POPUPTYPE.TOP);
        FriendStatus.SetEnabled(page == POPUPTYPE.FRIEND_STATUS);
        GiftSelect.SetEnabled(page == POPUPTYPE.GIFT_SELECT);
        BackButton.SetTitleLabel(page switch
        {
            POPUPTYPE.TOP => ListTitle,
            POPUPTYPE.GIFT_SELECT => GiftTitle,
            _ => FriendTitle,
        });
        HelpButton.SetHelpID(page == POPUPTYPE.TOP ? ListHelp : FriendHelp);
        if (page == POPUPTYPE.TOP)
        {
            Figure.ShowHost();
            return;
        }
        Figure.ShowPlayer(FriendData.JobID, Rules.GetNPCDefaultWeapon(FriendData.JobID, 1), skill: 1);
        if (page == POPUPTYPE.GIFT_SELECT)
            GiftSelect.SetGiftSelect(FriendData);
        else
            FriendStatus.SetFriendStatus(FriendData);
    }

    /// <summary>Ends the friendship. A player whom the server still counts as a friend stays in the list.</summary>
    IEnumerator Part(string code)
    {
        var answer = Ask(done => Server.FriendBan(code, done));
        yield return answer;
        if (answer.IsGranted)
        {
            // The entry has to go before UpdateFriendList, which counts and sorts the stored
            // friends.
            User.EraseFriendData(code);
            Run.FriendsChanged();
            UpdateFriendList(false);
        }
        // Also reached after a refusal, so the card gives way to the list with either answer.
        TurnTo(POPUPTYPE.TOP);
    }
}

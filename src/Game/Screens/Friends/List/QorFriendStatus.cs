/*
 * Fills the card with one friend and passes its buttons on to the friend list, which keeps the
 * same friend and carries out the action.
 */
using FriendStatusStr = Vantoria.Game.Data.Player.QorFriendStatusClass.FriendStatusStr;

namespace Vantoria.Game.Screens.Friends.List;

/// <summary>One friend, with the possible actions.</summary>
public class QorFriendStatus : QorFriendListPopUpBase
{
    public QorFriendMenu Menu;

    public void SetFriendStatus(FriendStatusStr Str) => Menu.SetMyData(null, Str, isFrined: true);

    public void TapMessageButton() => FriendList.TapPopUpButton(QorFriendList.POPUPTYPE.SEND_MESSAGE);

    public void TapPresentButton() => FriendList.TapPopUpButton(QorFriendList.POPUPTYPE.GIFT_SELECT);

    /// <summary>The friend with all that he wears.</summary>
    public void TapStatusButton() => FriendList.DrawFriendStatus(Menu.FriendData.FriendCode);

    public void TapDeletButton()
    {
        // AskToPart does not check for itself whether the screen is busy, unlike the calls behind
        // the other buttons.
        if (!FriendList.IsBusy)
            FriendList.AskToPart();
    }
}

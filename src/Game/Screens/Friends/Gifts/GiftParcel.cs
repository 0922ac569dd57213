/*
 * Asks whether the chosen thing shall go to Friend, and plays the wrapping and the flight around
 * the request to the server. QorGiftSelect sets Friend and calls Ask, which stores the item;
 * GiftOKButtonTap then starts Post, which reads both. A refused request unwraps the thing again,
 * while a granted one ends in a dialog that leads back from the gift list.
 */
using System.Collections;
using FriendStatusStr = Vantoria.Game.Data.Player.QorFriendStatusClass.FriendStatusStr;

namespace Vantoria.Game.Screens.Friends.Gifts;

/// <summary>A thing on a sheet of wrapping. Once the player is sure, the wrapping closes around it, and a bird carries it off.</summary>
public class GiftParcel : RoomWindow
{
    const int QuestionText = 4000123, SentText = 20000043;

    const string Paper = "P_SE_Page", Wings = "P_SE_Whoosh_2";

    /// <summary>Seconds.</summary>
    const float WrapTime = 0.35f, FlightTime = 0.7f;

    public QorGiftSelect Gifts;
    public Label CheckText, ThingName;
    public IconPlace GiftIcon;

    /// <summary>Grows over the thing.</summary>
    public ScaleTween Wrapping;

    /// <summary>Comes for the parcel, and leaves with it.</summary>
    public PositionTween Bird, Parcel;

    internal FriendStatusStr Friend = new();

    int item;

    internal void Ask(int item)
    {
        // If the window doesn't open, the item of the earlier question stays as it was.
        if (!Open())
            return;
        this.item = item;
        CheckText.Text = Tables.GetText(QuestionText).Put("%s", Friend.UserName);
        ThingName.Text = Tables.GetItemNameFromID(item);
        Unwrap();
        GiftIcon.Show(item);
    }

    public void GiftOKButtonTap()
    {
        if (CanTap && !Gifts.FriendList.IsBusy)
            StartRoutine(Post());
    }

    IEnumerator Post()
    {
        RestButtons();
        Wrapping.Object.SetActive(true);
        Wrapping.Restart();
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(Paper, 1, 1);
        var answer = Gifts.FriendList.Ask(done => QorNetWorkAPI.Instance.PostFriendGift(item, Friend.FriendCode, done));
        // The answer is looked at only after the paper has had its time, so a quick reply doesn't
        // cut the wrapping short.
        yield return Wait.Seconds(WrapTime);
        yield return answer;
        // The window stays open after a refusal, with item and Friend unchanged.
        if (!answer.IsGranted)
        {
            Unwrap();
            yield break;
        }
        Gifts.FriendList.Rest(FlightTime);
        Bird.Object.SetActive(true);
        Bird.Restart();
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(Wings, 1, 1);
        Parcel.Restart();
        yield return Wait.Seconds(FlightTime);
        Parcel.Object.SetActive(false);
        Close();
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ =>
        {
            QorPopUpManager.Instance.RemoveDialog();
            Gifts.FriendList.TapBack();
        }, SentText, null);
    }

    /// <summary>
    /// Sets the start state, for a new thing and after a refusal. Post leaves the parcel hidden at
    /// the end of its flight, so it has to be shown and put back.
    /// </summary>
    void Unwrap()
    {
        Wrapping.Object.SetActive(false);
        Bird.Object.SetActive(false);
        Parcel.Object.SetActive(true);
        // Stopped first, as a running tween would move the parcel away from From again.
        Parcel.Enabled = false;
        Parcel.Transform.LocalPosition = Parcel.From;
    }
}

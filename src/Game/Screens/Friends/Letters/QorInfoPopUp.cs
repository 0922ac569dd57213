/*
 * Shows one letter as a message, a gift or a friend request, and carries out what its OK button
 * offers. Open stores the letter, chooses the part to show and labels the button by Way;
 * TapOkButton follows the same Way to accept, answer or close. Accepting and throwing away both
 * close the window and call InfoList.Refresh, because the list behind must pick its letters again.
 * Requests go through InfoList, whose IsBusy also blocks the buttons here.
 */
using System.Collections;
using static Vantoria.Game.Screens.Friends.Letters.QorInfoList;

namespace Vantoria.Game.Screens.Friends.Letters;

/// <summary>A letter unfolds: a message, a gift that rolls out of it, or a friend request.</summary>
public class QorInfoPopUp : RoomWindow
{
    /// <summary>
    /// Labels of the OK button, and at the same time the cases of TapOkButton, so the three numbers
    /// must stay different.
    /// </summary>
    const int CloseText = 2004002, AcceptText = 2004004, AnswerText = 2004005;

    const int GiftOfPlayerText = 300000006, GiftOfWardensText = 300000010, ReplacedText = 300000013;

    const int FriendsNowText = 20000003, DeleteRequestText = 20000049, DeleteText = 20000050;

    const string Paper = "P_SE_Page", Drop = "P_SE_Draw_Drop_1";

    /// <summary>By the kind of letter.</summary>
    static readonly int[] titles = [2004006, 2004007, 2004007, 2004008, 2004008, 2004008, 2004009];

    public QorInfoList InfoList;
    public Label Heading, Subject, TimeStamp, OkLabel;

    /// <summary>The paper below the heading.</summary>
    public ScaleTween Unfolds;

    public Label Message;

    /// <summary>Part with the gift, and with the item that it replaced.</summary>
    public SceneObject GiftPart;
    public Label GiftText;
    public IconPlace ItemIcon, ItemIconBefore;
    public PositionTween Rolls;

    /// <summary>Behind the prize of a contest.</summary>
    public SceneObject Podium;

    /// <summary>Part with the player who asks for friendship.</summary>
    public SceneObject FriendPart;
    public QorFriendMenu Menu;

    /// <summary>
    /// Replaced only when the window has really opened; the buttons, Way and Accept all work on it.
    /// </summary>
    PostedLetter letter;

    bool CanAct => CanTap && !InfoList.IsBusy;

    /// <summary>The only one of a letter's ways that isn't the same for all.</summary>
    int Way => letter.Type switch
    {
        INFO_TYPE.FRIEND when !letter.IsOfFriend => AcceptText,
        INFO_TYPE.GIFT_PLAYER or INFO_TYPE.MESSAGE_PLAYER when letter.IsOfFriend => AnswerText,
        _ => CloseText,
    };

    internal void Open(PostedLetter opened)
    {
        if (!Open())
            return;
        letter = opened;
        // An unknown kind takes the nearest heading: 9 gets the last one, -1 the first.
        Heading.Text = Tables.GetText(titles[Math.Clamp((int)letter.Type, 0, titles.Length - 1)]);
        // A notice with a picture tells what the prize is for.
        var (isGift, isRequest) = (letter is { Type: not INFO_TYPE.ACHIEVEMENT, Gift: > 0 }, letter.Type == INFO_TYPE.FRIEND);
        (Subject.Text, TimeStamp.Text, OkLabel.Text) = (isRequest ? letter.Wish : letter.Subject, letter.Time, Tables.GetText(Way));
        // Just one of the three parts is visible. A quest letter counts as a message even if it
        // brought something, since Praise names the gift in its text.
        Message.Object.SetActive(!isGift && !isRequest);
        GiftPart.SetActive(isGift);
        FriendPart.SetActive(isRequest);
        if (isGift)
            ShowGift();
        else if (isRequest)
            Menu.SetMyData(null, letter.Friend is { } friend ? Rules.SetFriendStatusStr(friend) : null, letter.IsOfFriend);
        else
            Message.Text = letter.Type == INFO_TYPE.ACHIEVEMENT ? Praise : letter.Message;
        Unfolds.Restart();
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(isGift ? Drop : Paper, 1, 1);
    }

    /// <summary>Text about the completed quest, the thanks for it, and what came with them.</summary>
    string Praise => Tables.GetText(letter.Text, [letter.Name, letter.OfQuest("mAchievementText"), letter.OfQuest("mGetNameTxtID"),
        Tables.GetItemNameFromID(letter.Gift)]);

    public void TapOkButton()
    {
        if (!CanAct)
            return;
        // Way is worked out again at the tap, because it depends on whether the sender is a friend
        // at that moment.
        switch (Way)
        {
            case AcceptText:
                StartRoutine(Accept());
                break;
            case AnswerText:
                // The letter isn't closed here, so it is still open when the player leaves the
                // sheet.
                InfoList.ReturnMessage.SetSendMessage(letter.Name, letter.FriendCode);
                break;
            default:
                Close();
                break;
        }
    }

    public void TapFriendStatus()
    {
        if (CanAct)
            InfoList.DrawFriendStatus(letter.FriendCode);
    }

    /// <summary>Throws the letter away.</summary>
    public void TapCancelButton()
    {
        if (!CanAct)
            return;
        QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, answer =>
        {
            QorPopUpManager.Instance.RemoveDialog();
            if (answer != CallBackType.YES)
                return;
            // Marked as deleted before Refresh, since the box leaves such letters out only when
            // the tab is picked again.
            User.SetDeleateInfoID(letter.Id);
            Close();
            InfoList.Refresh();
        }, letter.Type == INFO_TYPE.FRIEND ? DeleteRequestText : DeleteText, null);
    }

    /// <summary>
    /// Called for gifts only, where Item is the same as Gift and greater than 0.
    /// </summary>
    void ShowGift()
    {
        var (name, before) = (Tables.GetItemNameFromID(letter.Item), letter.ItemBefore);
        ItemIcon.Show(letter.Item);
        Podium.SetActive(letter.Type == INFO_TYPE.EVENT_IMAGE);
        ItemIconBefore.Object.SetActive(before != 0);
        // A replaced item decides the text before the kind of letter does, because the player must
        // learn why he got something else. Otherwise a contest prize shows the letter's own
        // message with the item's name below it, and other gifts use a text by sender.
        if (before != 0)
        {
            ItemIconBefore.Show(before);
            GiftText.Text = Tables.GetText(ReplacedText, [Tables.GetItemNameFromID(before), name]);
        }
        else
        {
            GiftText.Text = letter.Type == INFO_TYPE.EVENT_IMAGE ? $"{letter.Message}\n{name}"
                : Tables.GetText(letter.Type == INFO_TYPE.GIFT_GM ? GiftOfWardensText : GiftOfPlayerText, [letter.Name, name]);
        }
        Rolls.Restart();
        // PageFor gives 0 when there is no lesson for this category. Any other page is opened as
        // help, and Learn is called from the help's callback.
        if (TransmigrationLesson.PageFor(User.GetItemCategory(letter.Item)) is not 0 and var page)
            QorPopUpManager.Instance.DrawHelp(page, () => TransmigrationLesson.Learn(page, _ => { }));
    }

    IEnumerator Accept()
    {
        var answer = InfoList.Ask(done => QorNetWorkAPI.Instance.ApprovalFriendRequest(letter.Id, done));
        yield return answer;
        // After a refusal the letter stays open and the list is untouched.
        if (!answer.IsGranted)
            yield break;
        Run.FriendsChanged();
        Close();
        // The rows have to be written again even though no letter has gone: for a friend, Subject
        // turns from Title to Wish, and Wish takes the text after the request's own, Text + 1.
        InfoList.Refresh();
        RoomScreen.Say(FriendsNowText);
    }
}

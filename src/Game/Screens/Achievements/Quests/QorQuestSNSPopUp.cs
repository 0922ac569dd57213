using System.Collections;

namespace Vantoria.Game.Screens.Achievements.Quests;

/// <summary>A note, taken off the board. What is done can be told on two networks, and each thanks for it once.</summary>
public class QorQuestSNSPopUp : RoomWindow
{
    public const int Twitter = 1, FaceBook = 2;

    const int DoneText = 2002047, ReceivedText = 4000124, TellText = 4000129, ToldText = 4000130, RunningText = 4000131, RewardText = 4000132, SharedText = 20000035;

    public QorQuestScene QuestScene;
    public Label QuestInfoTitleLabel, QuestContent, QuestInfoLabel;

    /// <summary>How it is done; only while it runs.</summary>
    public Label QuestInfoDetail;
    public SceneObject QuestClearIcon;

    /// <summary>Only for what is done.</summary>
    public SceneObject Posts;
    public TellButton TwitterButton, FaceBookButton;

    int QuestID;

    internal void SetSNS(QuestGUIData quest)
    {
        if (!Open())
            return;
        QuestID = quest.mID;
        QuestContent.Text = quest.clearFlag ? quest.questAchievementInfo : quest.questInfo;
        QuestInfoTitleLabel.Text = Tables.GetText(quest.clearFlag ? DoneText : RunningText);
        QuestInfoLabel.Text = Tables.GetText(quest.clearFlag ? ReceivedText : RewardText).Replace("%d", quest.questGetInfo);
        QuestInfoDetail.Text = quest.questInfoDetail;
        QuestInfoDetail.Object.SetActive(!quest.clearFlag);
        QuestClearIcon.SetActive(quest.clearFlag);
        Posts.SetActive(quest.clearFlag);
        TwitterButton.Icon.Show(quest.RewardOf(Twitter));
        FaceBookButton.Icon.Show(quest.RewardOf(FaceBook));
        ShowPosts();
    }

    public void TapTwitterButton() => Tell(Twitter, User.GetPostTwitterQuestID());

    public void TapFaceBookButton() => Tell(FaceBook, User.GetPostFaceBookQuestID());

    void Tell(int network, List<int> told)
    {
        if (CanTap && !QuestScene.IsBusy && !told.Contains(QuestID))
            StartRoutine(Tell(network));
    }

    IEnumerator Tell(int network)
    {
        var answer = QuestScene.Ask(done => QorNetWorkAPI.Instance.SNSPopup(QuestID, network, done));
        yield return answer;
        if (!answer.IsGranted)
            yield break;
        if (network == Twitter)
            User.AddPostTwitterQuestID(QuestID);
        else
            User.AddPostFaceBookQuestID(QuestID);
        ShowPosts();
        RoomScreen.Say(SharedText);
    }

    void ShowPosts()
    {
        Show(TwitterButton, User.GetPostTwitterQuestID());
        Show(FaceBookButton, User.GetPostFaceBookQuestID());

        void Show(TellButton button, List<int> told)
        {
            var isTold = told.Contains(QuestID);
            button.Caption.Text = Tables.GetText(isTold ? ToldText : TellText);
            button.Button.NormalSprite = isTold ? "btn_quiet" : "btn_blue";
        }
    }

    /// <summary>Tells a network, and what it gives for that.</summary>
    public class TellButton
    {
        public ImageButton Button;
        public Label Caption;
        public IconPlace Icon;
    }
}

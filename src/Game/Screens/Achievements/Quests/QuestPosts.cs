using System.Collections;

namespace Vantoria.Game.Screens.Achievements.Quests;

/// <summary>Posts a completed quest on two networks; each gives a reward once.</summary>
public class QuestPosts : Component
{
    public const int Twitter = 1, FaceBook = 2;

    const int TellText = 4000129, ToldText = 4000130, SharedText = 20000035;

    /// <summary>Before the number of the network: the page on which it is told there. Without one it is posted in the game only.</summary>
    const int Pages = 800009010;

    public TellButton TwitterButton, FaceBookButton;

    /// <summary>Asks the server, unless its window can't be tapped.</summary>
    internal Func<Action<NetWorkCallBack>, ServerAnswer?> Ask = _ => null;

    int quest;

    internal void Show(QuestGUIData about)
    {
        quest = about.mID;
        TwitterButton.Icon.Show(about.RewardOf(Twitter));
        FaceBookButton.Icon.Show(about.RewardOf(FaceBook));
        ShowPosts();
    }

    public void TapTwitterButton() => Tell(Twitter, User.GetPostTwitterQuestID());

    public void TapFaceBookButton() => Tell(FaceBook, User.GetPostFaceBookQuestID());

    void Tell(int network, List<int> told)
    {
        if (!told.Contains(quest) && Ask(done => QorNetWorkAPI.Instance.SNSPopup(quest, network, done)) is { } answer)
            StartRoutine(Tell(network, answer));
    }

    IEnumerator Tell(int network, ServerAnswer answer)
    {
        yield return answer;
        if (!answer.IsGranted)
            yield break;
        if (network == Twitter)
            User.AddPostTwitterQuestID(quest);
        else
            User.AddPostFaceBookQuestID(quest);
        ShowPosts();
        RoomScreen.Say(SharedText);
        if (Tables.GetText(Pages + network) is { Length: > 0 } page)
            App.OpenAddress(page);
    }

    void ShowPosts()
    {
        Show(TwitterButton, User.GetPostTwitterQuestID());
        Show(FaceBookButton, User.GetPostFaceBookQuestID());

        void Show(TellButton button, List<int> told)
        {
            var isTold = told.Contains(quest);
            button.Caption.Text = Tables.GetText(isTold ? ToldText : TellText);
            button.Button.Show(isTold);
        }
    }

    /// <summary>Button for one network, with its reward.</summary>
    public class TellButton
    {
        public RestingButton Button;
        public Label Caption;
        public IconPlace Icon;
    }
}

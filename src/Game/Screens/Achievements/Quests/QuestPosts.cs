using System.Collections;

namespace Vantoria.Game.Screens.Achievements.Quests;

/// <summary>What is done can be told on two networks, and each thanks for it once.</summary>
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

/*
 * Shows what a finished quest asked and gave, and passes the quest to Posts, which offers to tell
 * others. SetSNS starts it, Fill writes the texts, and Posts.Ask handles a request to the server.
 */
namespace Vantoria.Game.Screens.Older.Map;

/// <summary>A quest is done, and others can hear of it.</summary>
public class QorSNSPopUp : MapNotice
{
    const int ReceivedText = 4000124;

    public Label QuestContent, QuestClear;
    public QuestPosts Posts;

    int QuestID;

    protected override void CreationStep()
    {
        base.CreationStep();
        Posts.Ask = send =>
        {
            // Null means that nothing was sent, because the card still moves or a dialog is drawn.
            if (IsMoving || QorPopUpManager.Instance.CheckDrawPopUp())
                return null;
            var answer = new ServerAnswer();
            send(code =>
            {
                answer.Take(code);
                // The reply may have changed the player's tickets.
                ((QorStageSelect)Map).UpdateParamater();
            });
            return answer;
        };
    }

    public void SetSNS(int quest)
    {
        // Stored before Show, because Fill builds the card from it.
        QuestID = quest;
        Show();
    }

    protected override bool Fill()
    {
        var quest = new QuestGUIData(QuestID, clearFlag: true);
        QuestContent.Text = quest.questInfo;
        QuestClear.Text = Tables.GetText(ReceivedText).Put("%d", quest.questGetInfo);
        Posts.Show(quest);
        return true;
    }
}

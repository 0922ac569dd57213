/*
 * Shows one quest in either of two forms, chosen by clearFlag: running, with instructions and the
 * reward to come, or completed, with the result and the posts. SetSNS fills the note once it has
 * opened, and requests from the posts reach the quest scene through the delegate set in
 * CreationStep.
 */
namespace Vantoria.Game.Screens.Achievements.Quests;

/// <summary>A note, taken off the board.</summary>
public class QorQuestSNSPopUp : RoomWindow
{
    const int DoneText = 2002047, ReceivedText = 4000124, RunningText = 4000131, RewardText = 4000132;

    public QorQuestScene QuestScene;
    public Label QuestInfoTitleLabel, QuestContent, QuestInfoLabel;

    /// <summary>Instructions; only for a running quest.</summary>
    public Label QuestInfoDetail;
    public SceneObject QuestClearIcon;

    /// <summary>What comes with the thanks.</summary>
    public IconPlace Gift;

    /// <summary>Only for a completed quest.</summary>
    public QuestPosts Posts;

    protected override void CreationStep()
    {
        base.CreationStep();
        // Tested at the moment of each request, not at creation; while taps are barred or the
        // scene is busy, the result is null.
        Posts.Ask = send => CanTap && !QuestScene.IsBusy ? QuestScene.Ask(send) : null;
    }

    internal void SetSNS(QuestGUIData quest)
    {
        // When opening is refused, the old content is left untouched.
        if (!Open())
            return;
        QuestContent.Text = quest.clearFlag ? quest.questAchievementInfo : quest.questInfo;
        QuestInfoTitleLabel.Text = Tables.GetText(quest.clearFlag ? DoneText : RunningText);
        QuestInfoLabel.Text = Tables.GetText(quest.clearFlag ? ReceivedText : RewardText)
            .Put("%d", quest.questGetInfo + QorDataTableManager.InBrackets(Tables.GetItemNameFromID(quest.Gift)));
        Gift.Show(quest.Gift);
        QuestInfoDetail.Text = quest.questInfoDetail;
        QuestInfoDetail.Object.SetActive(!quest.clearFlag);
        QuestClearIcon.SetActive(quest.clearFlag);
        Posts.Object.SetActive(quest.clearFlag);
        Posts.Show(quest);
    }
}

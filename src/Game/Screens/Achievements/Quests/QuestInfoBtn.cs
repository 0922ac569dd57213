namespace Vantoria.Game.Screens.Achievements.Quests;

/// <summary>A note on the board. Completed quests have a tick.</summary>
public class QuestInfoBtn : Component
{
    public Label QuestLabel, ThanksLabel, ProgressLabel;
    public SceneObject ClearIcon;

    QuestGUIData questData;
    QorQuestScene? board;

    internal void initData(QorQuestScene scene, QuestGUIData data)
    {
        (board, questData) = (scene, data);
        QuestLabel.Text = data.clearFlag ? data.questAchievementInfo : data.questInfo;
        ThanksLabel.Text = data.questGetInfo;
        ProgressLabel.Text = data.Progress;
        ClearIcon.SetActive(data.clearFlag);
    }

    public void TapBase() => board.Alive()?.ShowSNSPopup(questData);
}

namespace Vantoria.Game.Screens.Achievements.Quests;

/// <summary>A note on the board. Completed quests have a tick.</summary>
public class QuestInfoBtn : Component
{
    public Label QuestLabel, ProgressLabel;

    /// <summary>What to do for it; of a completed one the thanks.</summary>
    public Label WayLabel;

    /// <summary>Of the quest's name: beside its progress, and beside the smaller tick.</summary>
    public int OpenWidth, DoneWidth;

    public SceneObject ClearIcon;

    /// <summary>What it brings, as long as it is not done.</summary>
    public IconPlace Gift;

    QuestGUIData questData;
    QorQuestScene? board;

    internal void initData(QorQuestScene scene, QuestGUIData data)
    {
        (board, questData) = (scene, data);
        QuestLabel.Text = data.clearFlag ? data.questAchievementInfo : data.questInfo;
        QuestLabel.LineWidth = data.clearFlag ? DoneWidth : OpenWidth;
        WayLabel.Text = data.clearFlag ? data.questGetInfo : data.questInfoDetail;
        ProgressLabel.Text = data.Progress;
        ClearIcon.SetActive(data.clearFlag);
        if (data.clearFlag)
            Gift.Clear();
        else
            Gift.Show(data.Gift);
    }

    public void TapBase() => board.Alive()?.ShowSNSPopup(questData);
}

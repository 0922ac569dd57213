/*
 * Shows the lowest level among the level achievements not yet cleared, and opens their list on a
 * tap. UpdateButton has to be called to bring the tag up to date.
 */
namespace Vantoria.Game.Screens.WorldMap;

/// <summary>A tag on the player's card: the next level that pays. It leads to the feats for levels.</summary>
public class QorLvUpAchievementListButton : Component
{
    public QorStageSelectManager sManager;
    public Label GetLevel;

    public void UpdateButton()
    {
        // With feats for levels 20, 30 and 50 and the first one cleared, the tag reads "Lv 30".
        var levels = QorQuestAchievementManager.Instance.LvUpAchievementIDList.Where(id => !User.GetClearAchievementList().Contains(id))
            .Select(id => Tables.GetIntFromLabel("mst_achievements", id, "condition1_num_1")).ToList();
        Object.SetActive(levels.Count > 0 && User.KnowsTheWay);
        // Min throws on an empty list; the old text then stays on the hidden tag.
        if (levels.Count > 0)
            GetLevel.Text = "Lv " + levels.Min();
    }

    public void TapLvUpAchievementButton()
    {
        if (sManager.StagePhase != STAGE_PHASE.SELECT_STAGE || sManager.sTutorialManager.IsTutorial || sManager.sMenuController.CheckWaitTap())
            return;
        // The choice of list and its flags are set before the phase changes.
        sManager.AchievementWithStageID = QorAchievementWithStageList.LevelUp;
        if (sManager.AchievementWithStageList.Alive() is { } list)
            list.isSubjugationSTage = list.isRankList = false;
        sManager.sController.ChangeStagePhase(STAGE_PHASE.ACHIEVEMENT_WITH_STAGE, STAGE_PHASE.ACHIEVEMENT_WITH_STAGE);
    }
}

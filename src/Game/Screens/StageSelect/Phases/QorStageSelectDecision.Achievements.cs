/*
 * Collects what the player has achieved or must be taught and turns it into phases queued on
 * sManager, which the controller later shows one by one. Cleared achievements gather in
 * Run.Untold.Feats, and Run.Untold.QueuedFeats remembers the ids that already led to an
 * announcement. The feats must therefore be taken up before they are queued.
 * CheckStageSelectEffect runs the tutorial, equipment and recipe checks before ForgetBattle,
 * because they read the result of the last battle from Run.
 */
namespace Vantoria.Game.Screens.StageSelect.Phases;

// Announcements of achievements, tutorials and equipment.
public partial class QorStageSelectDecision
{
    /// <summary>Message that starts each tutorial.</summary>
    static readonly Dictionary<TutorialsType2, int> tutorialMessages = new()
    {
        [TutorialsType2.SlotRun] = QorStageSelectTutorialManager.SlotOpenAchievement,
        [TutorialsType2.EquipChange] = QorStageSelectTutorialManager.gotoEquipTutorial,
        [TutorialsType2.FinishTutorial] = QorStageSelectTutorialManager.FinishTutorial,
        [TutorialsType2.MemberUpgrade] = QorStageSelectTutorialManager.MemberUpGrade,
        [TutorialsType2.SkillUpgrade] = QorStageSelectTutorialManager.SkillUpGrade,
        [TutorialsType2.ItemUpgrade] = QorStageSelectTutorialManager.ItemUpGrade,
        [TutorialsType2.ItemMixed] = QorStageSelectTutorialManager.ItemMixed,
        [TutorialsType2.MemberEquip] = QorStageSelectTutorialManager.MemberEquip,
        [TutorialsType2.SearchSupporter] = QorStageSelectTutorialManager.SearchSupporter,
    };

    /// <summary>
    /// Only collects: the feats taken up here reach the queue when QueueClearedAchievements runs.
    /// The group check comes after the single achievements it may depend on.
    /// </summary>
    public void CheckNewQuestClear()
    {
        if (Run.TotalFriendRequstCount != 0)
        {
            User.SetTotalFriendRequstCount(Run.TotalFriendRequstCount);
            Achievements.CheckQuestNewClearedByCondition(QorQuestAchievementManagerParamater.QuestAchievementCondition.HelpCallTimes,
                Run.TotalFriendRequstCount, QorQuestAchievementManagerParamater.CompareType.MoreThanAndEqual);
        }
        CheckLevelFeats();
        Achievements.CheckStageClearAchivement();
        Achievements.CheckAchivementGroupClear();
        TakeNewAchievements();
    }

    static void TakeNewAchievements()
    {
        Run.Untold.TakeUp();
        foreach (var id in Achievements.LoadNewQuestIDList())
            Run.Untold.AddFeat(id);
        Run.Untold.Feats.Sort(new QorAcievementSalariesSortAscendingOrderClass());
    }

    static void CheckLevelFeats() =>
        Achievements.CheckQuestNewClearedByCondition(QorQuestAchievementManagerParamater.QuestAchievementCondition.PlayerLevel,
            User.GetLevel(), QorQuestAchievementManagerParamater.CompareType.MoreThanAndEqual);

    /// <summary>
    /// Unlike CheckNewQuestClear, this leaves out friend requests and stage clears, and queues the
    /// announcement at once.
    /// </summary>
    public void CheckNewQuestClearRestart()
    {
        // Whatever was mastered in a room has made the player rise, too.
        CheckLevelFeats();
        Achievements.CheckAchivementGroupClear();
        sManager.sController.RestartEventBanner();
        SetClearAchievement();
    }

    public void SetClearAchievement()
    {
        TakeNewAchievements();
        // In the FinFrontierTutorial the announcement goes in through SetTaskTop instead of
        // SetTask.
        QueueClearedAchievements(Tutorial == TutorialsType2.FinFrontierTutorial ? sManager.SetTaskTop : sManager.SetTask);
    }

    /// <summary>Each is told once.</summary>
    static void QueueClearedAchievements(Action<STAGE_PHASE> queue)
    {
        // With feats 5, 7 and 9 and 5 already queued, 7 and 9 remain. The array is filled here
        // because QueuedFeats grows below, and a lazy query would then read a list that is being
        // changed.
        int[] untold = [.. Run.Untold.Feats.Select(cleared => cleared.AcievementID).Except(Run.Untold.QueuedFeats)];
        if (untold.Length == 0)
            return;
        // One phase announces all the new ids together, so a second call with the same feats
        // queues nothing.
        queue(STAGE_PHASE.ACHIEVEMENT_CLEAR);
        Run.Untold.QueuedFeats.AddRange(untold);
    }

    public void CheckDrawTutorial()
    {
        if (!IsTutorial)
            return;
        switch (Tutorial)
        {
            case TutorialsType2.StartTutorial or TutorialsType2.TechnicalBattle or TutorialsType2.Transmigration or TutorialsType2.NPCTransmigration:
                sManager.SetTask(STAGE_PHASE.TUTORIAL_DRAW);
                break;
            case TutorialsType2.Battle1_2:
                RewardBattle(1, 10000);
                break;
            case TutorialsType2.Battle1_3:
                RewardBattle(2, 10001);
                break;
            case TutorialsType2.FinFrontierTutorial:
                // The flag suppresses the story for a single call; it is cleared below, so the
                // next call queues it.
                if (!Run.isFrontierTutorial)
                    sManager.SetTask(STAGE_PHASE.TUTORIAL_STORY);
                Run.isFrontierTutorial = false;
                break;
            default:
                // A tutorial without an entry in the table queues nothing.
                if (!tutorialMessages.TryGetValue(Tutorial, out var message))
                    break;
                sManager.GenericMessagePopUp.Alive()?.AchievementID = message;
                if (Tutorial == TutorialsType2.ItemMixed)
                    sManager.PartyVerification.Alive()?.EnableHelpButton(false);
                sManager.SetTask(STAGE_PHASE.GENERIC_MESSAGE);
                break;
        }
    }

    /// <summary>The first battles are achievements that the server doesn't count.</summary>
    void RewardBattle(int achievement, int item)
    {
        // With EndAchievementClear set, nothing is added, even if the achievement is missing from
        // the feats. The flag is reset below in every case, so it holds for one call.
        if (!CheckAchievementList(achievement) && !sManager.EndAchievementClear)
            SetAchievementList(achievement, item);
        sManager.EndAchievementClear = false;
    }

    public bool CheckAchievementList(int id) => Run.Untold.Feats.Exists(cleared => cleared.AcievementID == id);

    void SetAchievementList(int id, int item)
    {
        Run.Untold.Feats.Add(new() { AcievementID = id, ItemID = item });
        sManager.SetTaskTop(STAGE_PHASE.ACHIEVEMENT_CLEAR);
    }

    /// <param name="force">Also checks without a won battle.</param>
    public void CheckDrawItemMasterNotice(bool force)
    {
        // The && binds before the ||, so force lifts only the need for a won battle; an update of
        // the map or an unfinished tutorial still ends the check.
        if (sManager.IsResume || !User.GetTutorialsList(TutorialsType2.FinishTutorial) || !force && !(Run.GotoBattle && HasWon))
            return;
        Rules.CheckCurrnetEquipItemMaster(out var weapon, out var accse, out var dress, out var princess);
        // After a won battle Learning.TellsNow is enough by itself; otherwise at least one of the
        // four equipment flags must be set.
        if (Run.GotoBattle && HasWon && Learning.TellsNow() || weapon || accse || dress || princess)
            sManager.SetTask(STAGE_PHASE.ITEMMASTER_NOTICE);
    }

    /// <summary>Counts the recipes for which everything is there.</summary>
    /// <param name="isPopup">After a won battle a card tells, once for each recipe, that something new can be cooked.</param>
    public void CheckItemMixedAppeal(bool isPopup)
    {
        // Cleared before the early return, so that no recipe or count from an earlier check
        // remains.
        sManager.ItemMixedAppealID = sManager.ItemMixedAppealNum = 0;
        if (!User.GetTutorialsList(TutorialsType2.ItemMixed))
            return;
        var filter = RecipeFilter.Stored;
        int[] ready = [.. User.InventoryInfoDict.Values.Where(owned => owned.itemNum > 0
            && Rules.RecipeCategoryCheck(User.GetItemCategory(owned.itemId))
            && Rules.CheckItemCanBeCreated(owned.itemId) && filter.Passes(owned.itemId)).Select(owned => owned.itemId)];
        sManager.ItemMixedAppealNum = ready.Length;
        sManager.MenuPanelController.Alive()?.UpdateMixedItemNum(sManager.ItemMixedAppealNum);
        if (isPopup && Run.GotoBattle && HasWon && !IsTutorial && Options.GetOptionNoticeUnionItem())
            TellReadyRecipe(ready);
    }

    /// <summary>
    /// TellReadyRecipe doesn't record its choice itself; a recipe is passed over only once it has
    /// been noted here.
    /// </summary>
    internal static void NoteRecipeTold(int recipe) => SlotMark.ToldRecipes.Values = [.. SlotMark.ToldRecipes.Values, recipe];

    void TellReadyRecipe(int[] ready)
    {
        var told = SlotMark.ToldRecipes.Values;
        // Array.Find gives 0 when nothing matches, which the pattern rejects. If 12 and 15 are
        // ready and 12 was told, 15 is chosen, provided its result isn't owned yet.
        if (Array.Find(ready, recipe => !Rules.CheckHaveResultItem(recipe) && !told.Contains(recipe)) is not (> 0 and var recipe))
            return;
        sManager.ItemMixedAppealID = recipe;
        sManager.SetTask(STAGE_PHASE.ITEM_MIXED_APPEAL);
    }
}

/*
 * Closes lessons on the stage map and hands control back to it. A finished lesson is marked in
 * User and saved through Net; the reply clears the shared lesson state with End, then either lets
 * Phases go on or opens the screen that was taught. The starter lessons go through SaveStarter
 * instead, which opens the whole map, fills it with ships and widgets in CreateTreasureShip, and
 * queues rewards in Run.Untold. LeaveBells opens the same map but queues no rewards.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

// The end of a tutorial is told to the server.
public partial class QorStageSelectTutorialManager
{
    /// <summary>Rewards for having learned everything: achievement and item.</summary>
    static readonly (int Achievement, int Item)[] learnedRewards = [(10004890, 950049), (20020, 10000)];

    const int FirstMemberItem = 450000;

    /// <summary>Subject of each tutorial, as the name of its button.</summary>
    static readonly Dictionary<TutorialsType2, string> taughtScreens = new()
    {
        [TutorialsType2.EquipChange] = "EquipUpGrade",
        [TutorialsType2.MemberUpgrade] = "MemberUpGrade",
        [TutorialsType2.MemberEquip] = "MemberUpGrade",
        [TutorialsType2.SkillUpgrade] = "EquipUpGrade",
        [TutorialsType2.ItemUpgrade] = "EquipUpGrade",
        [TutorialsType2.ItemMixed] = "Mixed",
        [TutorialsType2.SearchSupporter] = "Search",
    };

    /// <param name="changeScene">The player wants to open the new screen at once.</param>
    public void SendFinishTutorial(TutorialsType2 type, bool changeScene)
    {
        User.SetTutorialsList(type);
        // A refused request doesn't keep the player before an empty, dark map: the next one tells of all lessons.
        Net.SaveUserTutorial(_ =>
        {
            // End resets TutorialsType, so everything below must use the type parameter and not
            // the property.
            End();
            if (changeScene)
                sManager.sPopUpController.RemoveNowEffect();
            else
                sManager.DropTopTask();
            if (!changeScene)
                Phases.CheckEffectCount();
            else if (taughtScreens.TryGetValue(type, out var screen))
            {
                // EquipChange, SkillUpgrade and ItemUpgrade all tap EquipUpGrade, so the button's
                // name alone doesn't tell which lesson led there. Every other lesson writes None,
                // which also clears a value left by an earlier one.
                Run.LoftLesson = type is TutorialsType2.SkillUpgrade or TutorialsType2.ItemUpgrade ? type : TutorialsType2.None;
                // MemberUpgrade opens the same screen, so only MemberEquip arms the handover, and
                // it does so before the tap.
                if (type == TutorialsType2.MemberEquip)
                    Run.Handover.Arm(CompanionToRearm);
                sManager.sMenuController.TapMenuButton(screen);
            }
        });
    }

    void End()
    {
        // Must be read before the reset below. Lessons up to SlotRun are not noted, nor is a
        // second call, which finds None.
        if (TutorialsType > TutorialsType2.SlotRun)
            Novelties.NoteLesson();
        (isTutorial, TutorialsType, Run.IsLessonNext) = (false, TutorialsType2.None, false);
    }

    /// <summary>Nothing can open the lesson: it counts as given, or the player could never choose a stage again.</summary>
    internal void SkipLesson()
    {
        // The last starter lesson needs the overload without parameters, because only that one
        // opens the whole map.
        if (TutorialsType == TutorialsType2.FinishTutorial)
            SendFinishTutorial();
        else if (isTutorial)
            SendFinishTutorial(TutorialsType, false);
        else
            Phases.CheckNextStageEffect();
    }

    /// <summary>The synthesis screen ends its tutorial itself.</summary>
    public void GotoItemMixed()
    {
        // Nothing is marked as learned or saved here; only the map's own state is cleared.
        End();
        sManager.sPopUpController.RemoveNowEffect();
        sManager.sMenuController.TapMenuButton("Mixed");
    }

    /// <summary>The first tutorials are over.</summary>
    public void SendFinishTutorial()
    {
        User.SetTutorialsList(TutorialsType2.FinishTutorial);
        SaveStarter();
    }

    public void CheckSkipTutorial(bool skip)
    {
        // Without a living pop-up a skip is treated like a refusal: no lesson is marked and the
        // map goes on.
        if (skip && sManager.GenericMessagePopUp.Alive() is { } popUp)
            popUp.CheckTutorialSkipSecond();
        else
            Phases.CheckNextStageEffect();
    }

    public void CheckSecondSkipTutorial()
    {
        // Both ends are included. NextTutorial returns the first unmarked starter lesson, so
        // marking only the last would bring the earlier ones back.
        for (var type = TutorialsType2.StartTutorial; type <= TutorialsType2.FinishTutorial; type++)
            User.SetTutorialsList(type);
        SaveStarter();
    }

    /// <summary>
    /// The helper list is requested after the save has answered, and the map opens after both
    /// replies.
    /// </summary>
    void SaveStarter() => Net.SaveUserTutorial(_ => Net.GetHelperList(_ =>
    {
        OpenWholeMap();
        StartRoutine(CreateTreasureShip());
    }));

    /// <summary>The player comes back from the first bell.</summary>
    internal IEnumerator LeaveBells()
    {
        // Tested before OpenWholeMap, whose End clears the type that IsAboutBells reads.
        if (!IsAboutBells || !User.GetTutorialsList(TutorialsType2.SlotRun))
            yield break;
        OpenWholeMap();
        foreach (var icon in sManager.StageIconBaseScript.StageIconTable.Values)
            icon.ShowGoal(icon.OpenStage);
        yield return Phases.StartRoutine(Phases.CreateVisitors());
    }

    void OpenWholeMap()
    {
        sManager.ResetHelperList = true;
        sManager.ArrowScript.Alive()?.DisabledArrow();
        End();
        sManager.StageIconBaseScript.UpdateAreaDrawState(true);
        ShowMenuButtons();
        sManager.StageIconBaseMoveManager.UpdateCursorUI();
        sManager.TargetItemRoot.Alive()?.SetActive(true);
        sManager.FrontierExchangeButton.Alive()?.SetActive(false);
        sManager.SetMoveUniversButtonEnable(true, false);
        sManager.LV300Board.Alive()?.SetActive(true);
        sManager.UpdateTicketGuideButton();
    }

    IEnumerator CreateTreasureShip()
    {
        var popUps = QorPopUpManager.Instance;
        popUps.DrawNowLoading();
        // Stays on while the visitors are created; leaving before the matching calls below would
        // keep the loading display and the collider.
        popUps.UpdateCollider(true);
        yield return Phases.StartRoutine(Phases.CreateVisitors());
        sManager.sMiscellaneous.CheckEventStageMark();
        sManager.sMenuController.UpdateCampaignMark();
        popUps.UpdateCollider(false);
        popUps.DrawSpace();
        QorQuestAchievementManager.Instance.SetCheckAchievementWithStageIDList(sManager);
        sManager.WorldMapEventBuffIconController.Alive()?.CreateEventBuffIconLargeCategory();
        sManager.LvUpAchievementListButton.Alive()?.UpdateButton();
        sManager.TargetItem.Alive()?.UpdateTargetItem();
        sManager.StageIconBaseController.InitSubjugationStage();
        sManager.StageIconBaseController.InitEventBanner();
        sManager.WorldMapEventBanner.Alive()?.UpdateProgressRateList();
        Phases.UpdateAreaWidgets();
        if (sManager.TreasureChallengeSystemController.Alive() is { } challenges)
            yield return challenges.StartRoutine(challenges.InitTreasureChallengeSystem());

        // Queued before Phases takes over, so the rewards are already in Run.Untold by then.
        RewardLearner();
        Phases.CheckNextStageEffect();
    }

    static void RewardLearner()
    {
        foreach (var (achievement, item) in learnedRewards)
            Run.Untold.Feats.Add(new()
            {
                AcievementID = achievement,
                ItemID = item,
                SortID = Tables.GetIntFromLabel("mst_achievements", achievement, "sort"),
            });
        // Relies on the order of learnedRewards: index 1 is achievement 20020, and swapping the
        // entries would attach item 450000 to 10004890.
        Run.Untold.NewFromFeats[learnedRewards[1].Achievement] =
            [new() { itemID = FirstMemberItem }];
    }
}

/*
 * Brings the map back after another screen has closed, and asks for its data again after a long
 * absence. SceneReStart starts one routine that refreshes the widgets, waits for the resume check
 * and then uncovers the map, in that order. ResumeReturnFunc is a separate way in: it blocks the
 * input and sends the request for the whole map. The two meet in AfterResume, which
 * ResumeReturnFunc raises when a screen still lies over the map and ReleaseAddScene uses up once
 * that screen is gone.
 */
using System.Collections;
using MaskType = Vantoria.Game.Ui.Frame.QorMaskManager.MaskType;

namespace Vantoria.Game.Screens.StageSelect.Phases;

// The map comes back from another screen or from the background.
public partial class QorStageSelectController
{
    /// <summary>A screen that was laid over the map is closed.</summary>
    public void SceneReStart() => StartRoutine(WaitSceneReStart());

    IEnumerator WaitSceneReStart()
    {
        // Stays up through all the waits below; ReleaseAddScene takes it down as its last step.
        sManager.WaitWorldMapSceneReStart = true;
        // Read before the calls and waits below, which may change the queue; the answer is used
        // after them.
        var isHelperInQueue = sManager.CheckTask(STAGE_PHASE.FRIEND_REQUEST);
        sManager.BeginVisit(windows: 1);
        // The player may have left for that screen before he could see it.
        sManager.sDecision.CheckLoginBonus();
        if (QorOptionSettings.Instance.WantsMoreReminders)
            sManager.sNetwork.RenewReminders();
        if (Run.GetHelperList)
            sManager.startReGetHelperList();
        yield return sManager.sMiscellaneous.StartRoutine(sManager.sMiscellaneous.ReStartUIFunc());
        yield return sManager.sTutorialManager.StartRoutine(sManager.sTutorialManager.LeaveBells());
        sManager.MenuPanelController.Alive()?.UpdateParamater();
        // While a tutorial is still queued the check is put off, not dropped: CheckTutorials stays
        // true and the next return tries again.
        if (Run.CheckTutorials && !sManager.CheckTask(STAGE_PHASE.TUTORIAL_DRAW))
        {
            sManager.sTutorialManager.CheckTutorial();
            sManager.sDecision.CheckDrawTutorial();
            Run.CheckTutorials = false;
        }
        // The helper of a battle is asked about with its result. Later, nobody remembers whom it is about.
        if (isHelperInQueue)
            sManager.sDecision.CheckAddFriend();
        else
            Acquaintance.Forget();
        // The request counts once, so the flag goes down before the notice is decided.
        if (sManager.GotoEquipFromItemMasterNotice)
        {
            sManager.GotoEquipFromItemMasterNotice = false;
            sManager.sDecision.CheckDrawItemMasterNotice(true);
        }
        LastInit();
        yield return WaitResumeCheck();
        yield return ReleaseAddScene();
    }

    /// <summary>
    /// Holds back the uncovering of the map until the count of possessions has been answered, then
    /// updates what depends on the result.
    /// </summary>
    IEnumerator WaitResumeCheck()
    {
        // Goes up before the request. Raised after it, it could overwrite an answer that came at
        // once, and the loop below would not end.
        sManager.WaitResume = true;
        sManager.sResumeController.StartResumeCheck();
        sManager.sDecision.CheckNewQuestClearRestart();
        var achievements = QorQuestAchievementManager.Instance;
        achievements.CheckGetItemCategory_PossessionNumber(eCode =>
        {
            // After an error the new quest data is kept, but the wait ends all the same.
            if (eCode == ErrorCode.s_OK)
                achievements.ClearNewQuestSaveDataAll();
            sManager.WaitResume = false;
        });
        while (sManager.WaitResume)
            yield return Wait.PhysicsStep;

        sManager.sDecision.SetClearAchievement();
        if (sManager.TreasureChallengeSystemController.Alive() is { } challenges)
            yield return challenges.StartRoutine(challenges.InitTreasureChallengeSystem());
        if (Run.GaveExperienceValueFlag)
        {
            Run.GaveExperienceValueFlag = false;
            sManager.LvUpAchievementListButton.Alive()?.UpdateButton();
        }
        QorSceneManager.Instance.FinishSceneReStart();
        // Must come before ReleaseAddScene, which looks at the phase that is set here.
        if (sManager.sTutorialManager.IsTutorial)
            DrawStageSelectMain();
    }

    /// <summary>A tutorial points at the map: nothing may lie over it.</summary>
    void DrawStageSelectMain()
    {
        // With the party open, the tutorial goes back to step 0, and SetTutorialUI below draws
        // from there.
        if (sManager.StagePhase == STAGE_PHASE.PARTY_INFO)
        {
            DropPlan();
            sManager.sTutorialManager.TutorialStep = 0;
        }
        else if (sManager.StagePhase == STAGE_PHASE.MENU_OPEN && sManager.MenuPanelController.Alive() is { } menu)
            menu.StartRoutine(menu.ForceCloseMenu());
        // The menu closes in a routine of its own that is not waited for, so the phase changes
        // while it may still be closing.
        sManager.StagePhase = sManager.PopUpPhase = STAGE_PHASE.SELECT_STAGE;
        sManager.sTutorialManager.SetTutorialUI();
    }

    /// <summary>Takes helpers and party away at once.</summary>
    internal void DropPlan()
    {
        sManager.HideBackButton();
        sManager.SelectBacker.Alive()?.StopBaseMove();
        sManager.UpdateMask(false);
        sManager.DropPlan();
        sManager.sMenuController.WaitSelectBackerErase();
    }

    IEnumerator ReleaseAddScene()
    {
        // The map stays covered for 0.6 seconds more. The choices below are made after the fade,
        // when the map can be seen.
        yield return Wait.Seconds(0.6f);
        Fades.FadeIn(Run.FadeTime);
        yield return Wait.Seconds(Run.FadeTime);

        // Waiting announcements come before a recommendation, unless that has already asked its question.
        var dropsRecommendation = Run.IsEquipRecommend && sManager.GetTask() is { Count: > 0 }
            && sManager.StagePhase is not (STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM or STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM);
        // Settled before ClearAll and ReturnToMap can change the phase or the queue. Two waiting
        // tasks in SELECT_STAGE drop the recommendation; the same two in
        // EQUIP_RECOMMEND_USE_CONFIRM let it return. An empty or missing queue drops nothing.
        var returnsToRecommendation = Run.IsEquipRecommend && !dropsRecommendation;
        if (dropsRecommendation)
        {
            sManager.EquipRecommendController.Alive()?.ClearAll();
            ReturnToMap();
        }
        else if (sManager.StagePhase == STAGE_PHASE.SELECT_STAGE && !sManager.AfterResume)
            CheckEffectCount();
        // The resume that was put off is made up for here. CheckEffectCount was left out above for
        // its sake.
        if (sManager.AfterResume)
        {
            sManager.AfterResume = false;
            sManager.sResumeController.UpdateResumeScene();
        }
        sManager.RetryBackScene();
        if (returnsToRecommendation)
            sManager.EquipRecommendController.Alive()?.ReturnToWorldMap();
        sManager.WaitWorldMapSceneReStart = false;
    }

    /// <summary>Asks for the whole map again after a long absence, while nothing can be touched.</summary>
    public IEnumerator ResumeReturnFunc()
    {
        // Who has set out or left for another record takes nothing of this map along, and must not find the next screen locked.
        while (sManager.StagePhase is STAGE_PHASE.SCENE_MOVE or STAGE_PHASE.GOTO_BATTLE)
            yield return null;
        // IsStartResumeAction and IsResume turn away a second call while the first is still at
        // work.
        if (sManager.IsStartResumeAction || sManager.sTutorialManager.IsTutorial || sManager.WaitDowmloadSizeDialog || sManager.IsResume)
            yield break;
        // These three locks outlast this method, which does not take them back.
        Masks.OpenMaskCollider(MaskType.AllStopMask);
        Masks.OpenMaskCollider(MaskType.AllStopMask2);
        QorInputManager.Instance.AllStopInput = true;
        if (sManager.IsTreasureShipMove)
        {
            sManager.TreasureShipController.Alive()?.stopMoveShip();
            sManager.MoveTreasureShip.Clear();
            sManager.IsTreasureShipMove = false;
            // Keeps other calls out during the wait, because IsResume is not up yet.
            sManager.IsStartResumeAction = true;
            while (sManager.IsNetWorking)
                yield return null;
            sManager.IsStartResumeAction = false;
        }

        // IsNetWorking may go up only after the loop above, which would otherwise wait for this
        // very flag.
        sManager.IsResume = sManager.IsNetWorking = true;
        if (sManager.StagePhase == STAGE_PHASE.ADD_SCENE)
            sManager.AfterResume = true;
        yield return QorPatchManager.Instance.StartRoutine(QorPatchManager.Instance.WaitCheckHashList());
        Run.DrawCaptureInformationMark = false;
        sManager.sNetwork.ResumeStartWorldMapAPI();
    }

    public void StartGetServerTime() => sManager.sNetwork.GetServerTime();
}

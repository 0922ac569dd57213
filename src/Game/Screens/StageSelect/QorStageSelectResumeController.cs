/*
 * Brings the map up to date after an absence. UpdateResumeScene first clears what may be stale,
 * then starts a coroutine that fetches the server time and the ranking, rebuilds icons, lists and
 * signs, and restores the open window through StartResumeCheck. Finish ends the run and, unless
 * another screen is in front, gives input back. PopUpPhase carries the open window across the
 * absence: CheckDisabledScene hides parts by it and StartResumeCheck shows them again. NowResume
 * lets only one run work at a time.
 */
using System.Collections;
using MaskType = Vantoria.Game.Ui.Frame.QorMaskManager.MaskType;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Updates the map when it comes to the front again, and restores its open parts.</summary>
public class QorStageSelectResumeController : Component
{
    public QorStageSelectManager sManager;

    QorStageSelectController Phases => sManager.sController;

    public void UpdateResumeScene()
    {
        if (sManager.AfterResume)
        {
            // Another screen is in front: the rest follows when it goes.
            FreeInput();
            return;
        }
        // A second call during a run is dropped; Finish lowers the flag at the end of the
        // coroutine.
        if (sManager.NowResume)
            return;
        sManager.NowResume = sManager.ResetHelperList = true;
        sManager.CreateCasinoStage = sManager.CreatecoinDungeonStage = false;
        sManager.WorldMapInitStartTime = Rules.GetOffsetNowClientTime();
        // Stays on for the whole run, across all the waits, until Finish passes false.
        QorPopUpManager.Instance.UpdateCollider(true);
        CloseLists();
        if (sManager.ResultEffectDraw)
            sManager.sBattle.PlayerEndSkill();
        sManager.WorldMapEventBuffIconController.Alive()?.RecycleEventBuffIcon();
        sManager.sBattle.RecycleTreasureShip();
        sManager.sBattle.RecycleSpecialRaid();
        // The list is emptied right after, so that the next run doesn't meet icons already
        // destroyed.
        foreach (var icon in sManager.DestroyEventList)
            Destroy(icon);
        sManager.DestroyEventList.Clear();

        sManager.StageIconBaseMoveManager.ReSetEventGUI();
        sManager.StageIconBaseMoveManager.SetAreaGUI();
        sManager.StageIconBaseScript.ChangeStageAreaColor();
        // The area is the stage ID without its last two digits: stage 1203 belongs to area 12 and
        // is reset only if MaxAreaNum is 12 or more. Missing stage data gives an empty loop, and a
        // stage without an icon is skipped.
        foreach (var stage in User.StageDataList?.Values.Where(stage => stage.Open && Run.MaxAreaNum >= stage.StageID / 100) ?? [])
            sManager.StageIconBaseScript.StageIconTable.GetValueOrDefault(stage.StageID.ToString()).Alive()?.ResetStageBuff();
        // The rest waits for replies, so the caller gets control back before the map is ready.
        StartRoutine(CreateEventStageAndTreasureShip());
    }

    /// <summary>Lists of stages may have become wrong.</summary>
    void CloseLists()
    {
        // Works on the phases before the coroutine reads them. A window that isn't closed here
        // keeps its phase, and StartResumeCheck restores it later.
        if (sManager.StagePhase is STAGE_PHASE.STAGE_SELECT_LIST or STAGE_PHASE.STAGE_SELECT_COMPOSITE)
        {
            var list = sManager.StagePhase == STAGE_PHASE.STAGE_SELECT_LIST ? sManager.StageSelectList : sManager.StageSelectList2;
            list.Alive()?.CloseSelectStageList();
            sManager.HideBackButton();
            sManager.SelectCompositeGroupID = 0;
            Phases.ReturnToMap();
        }
        else if (sManager.StagePhase is STAGE_PHASE.RANK_LIST or STAGE_PHASE.SELECT_BACKER or STAGE_PHASE.PARTY_INFO && ChosenStage.HasLeft)
        {
            // HasLeft applies to all three phases, because the "or" belongs to the pattern: while
            // the chosen stage is still there, the windows about it stay open.
            sManager.RankListController.Alive()?.DisabledRankList();
            Phases.DropPlan();
            sManager.StagePhase = sManager.PopUpPhase = sManager.OldPhase = STAGE_PHASE.SELECT_STAGE;
        }
        // Other phases end here. The branch above has just set SELECT_STAGE, so it passes on to
        // the step for the bare map.
        if (sManager.StagePhase is not (STAGE_PHASE.MOVE_WORLD_POPUP or STAGE_PHASE.SELECT_STAGE))
            return;
        sManager.MoveWorldConfirmPopup.Alive()?.ClosePopupFromResume();
        // An old phase of EVENT_STAGE_LIST is made the present one again, and SELECT_STAGE becomes
        // the old one. StartResumeCheck then finds the list in PopUpPhase rather than a bare map.
        if (sManager.StagePhase == STAGE_PHASE.SELECT_STAGE && sManager.OldPhase == STAGE_PHASE.EVENT_STAGE_LIST)
            (sManager.StagePhase, sManager.PopUpPhase, sManager.OldPhase) =
                (STAGE_PHASE.EVENT_STAGE_LIST, STAGE_PHASE.EVENT_STAGE_LIST, STAGE_PHASE.SELECT_STAGE);
        else
            Phases.ChangeStagePhase(STAGE_PHASE.SELECT_STAGE, STAGE_PHASE.NONE);
    }

    IEnumerator CreateEventStageAndTreasureShip()
    {
        // The stage in sight is noted before the first wait, because the steps below rebuild and
        // move the map; ComeBackToStage needs the place from before.
        var (isles, seen) = (sManager.StageIconBaseMoveManager, sManager.StageIconBaseMoveManager.StageInSight);
        // Waited for first, so that the clock is set, if the server answers well, before icons and
        // visitors are made by it.
        yield return sManager.sNetwork.StartRoutine(sManager.sNetwork.GetServerTimeCoroutine());
        sManager.StageIconBaseScript.SetAreaIconController();
        yield return Phases.StartRoutine(Phases.CreateVisitors());
        // Hidden before the request, because GetLimitRankingData updates the badge only after a
        // good reply. With no ranking running, or after a refusal, no old place is left on show.
        sManager.sMiscellaneous.DisabledLimitRankingRankUI();
        yield return sManager.sNetwork.StartRoutine(sManager.sNetwork.GetLimitRankingData());
        if (sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP)
        {
            sManager.sModel.SetStartStagePotition();
            isles.ComeBackToStage(seen);
        }
        // Runs on the planet's own component and is waited for, so the areas start only after its
        // bonus data has been dealt with.
        if (sManager.PlanetAreaSelectController.Alive() is { } planet)
            yield return planet.StartRoutine(planet.WaitGetBonusInfoFromStageId());
        sManager.StartAreas();
        sManager.EventStageList.Alive()?.Refresh();
        QorQuestAchievementManager.Instance.SetCheckAchievementWithStageIDList(sManager);
        sManager.WorldMapEventBuffIconController.Alive()?.CreateEventBuffIconLargeCategory();
        sManager.sDecision.CheckNewQuestClear();
        sManager.sDecision.CheckStageSelectEffect(true);

        // The window shows challenges that are about to be set up anew. It is closed first and
        // gets 0.31 seconds before InitTreasureChallengeSystem runs.
        if (sManager.StagePhase is STAGE_PHASE.TC_LIST_POPUP or STAGE_PHASE.TC_LIST_POPUP_TASK)
        {
            sManager.TreasureChallengeSystemPopUp.Alive()?.TapCloseButton();
            yield return Wait.Seconds(0.31f);
        }
        if (sManager.TreasureChallengeSystemController.Alive() is { } challenges)
            yield return challenges.StartRoutine(challenges.InitTreasureChallengeSystem());
        // A new day has brought its gift.
        sManager.ShowPurse();
        var menu = sManager.sMenuController;
        menu.UpdateCampaignMark();
        menu.UpdateUpgradeCostOff();
        menu.UpdateSearchStatus();
        sManager.StageIconBaseController.InitSubjugationStage();
        sManager.SubjugationSignboard.Alive()?.StopSubjugationSignboardEffect();
        sManager.SubjugationSignboard.Alive()?.StartSubjugationSignboardEffect();
        Phases.UpdateAreaWidgets();
        sManager.SubjugationInfoPopUp.Alive()?.CheckFriendBonus();
        // Filled again only if it is the open window.
        if (sManager.PopUpPhase == STAGE_PHASE.SUBJUGATION_INFO)
            sManager.SubjugationInfoPopUp.Alive()?.UpdateSubjugationInfo();
        // Has to come before the checks below, since it sets StagePhase from PopUpPhase and they
        // read it.
        StartResumeCheck();
        var isAsked = sManager.StagePhase == STAGE_PHASE.SELECT_STAGE && QorPopUpManager.Instance.CheckDrawPopUp();
        // An open question puts the announcements off. A waiting phase change to SELECT_STAGE is
        // dropped, while one to any other phase stays for Finish to carry out.
        if (isAsked)
            // The way back to the map announces something, too.
            sManager.ChangeSceneWaitResume &= Phases.WaitPhase != STAGE_PHASE.SELECT_STAGE;
        else if (sManager.StagePhase == STAGE_PHASE.SELECT_STAGE)
            Phases.CheckEffectCount();
        // Comes before the wait for the answer: Finish gives input back, without which the player
        // couldn't answer.
        Finish();
        if (isAsked)
            StartRoutine(AnnounceAfterAnswer());
    }

    /// <summary>Nothing opens behind a question or a page of help. Its answer may lead away from the map.</summary>
    IEnumerator AnnounceAfterAnswer()
    {
        while (QorPopUpManager.Instance.CheckDrawPopUp())
            yield return null;
        // Checked anew after the wait: the answer may have changed the phase, or another absence
        // may have begun, whose own run then makes the announcements.
        if (sManager.StagePhase == STAGE_PHASE.SELECT_STAGE && !sManager.IsResume)
            Phases.CheckEffectCount();
    }

    void Finish()
    {
        sManager.TimeLimitUpdateFlg = true;
        // Lowered before the waiting phase change below, which thus meets a map that is no longer
        // resuming.
        sManager.IsResume = sManager.IsNetWorking = sManager.NowResume = false;
        QorPopUpManager.Instance.UpdateCollider(false);
        if (sManager.ChangeSceneWaitResume)
        {
            // Taken back before the change is made, so that it is carried out once.
            sManager.ChangeSceneWaitResume = false;
            Phases.ChangeStagePhaseWaitResume();
        }
        if (sManager.sTutorialManager.TutorialsType == TutorialsType2.FinFrontierTutorial)
            sManager.sTutorialManager.SetTutorialUI();
        // If another screen has come to the front during the run, the masks and the input stop are
        // left as they are.
        if (!sManager.AfterResume)
            FreeInput();
    }

    internal void FreeInput()
    {
        // Repeated here because UpdateResumeScene also calls this directly, without passing
        // through Finish.
        sManager.IsNetWorking = false;
        QorMaskManager.Instance.CloseMask(MaskType.AllStopMask, 0);
        QorMaskManager.Instance.CloseMask(MaskType.AllStopMask2, 0);
        QorInputManager.Instance.AllStopInput = false;
    }

    /// <summary>Opens the parts again that were open before another screen came.</summary>
    public void StartResumeCheck()
    {
        // No open window means the bare map, so NONE is read as SELECT_STAGE.
        var phase = sManager.PopUpPhase == STAGE_PHASE.NONE ? STAGE_PHASE.SELECT_STAGE : sManager.PopUpPhase;
        sManager.StagePhase = phase;
        // Locking is the rule, also for phases that have no case below. A case lifts it where the
        // map must stay movable or something else covers it.
        var isLocked = true;
        switch (phase)
        {
            case STAGE_PHASE.SELECT_STAGE:
                isLocked = false;
                break;
            case STAGE_PHASE.MOVE_WORLD_POPUP:
                isLocked = false;
                sManager.UpdateDragStageState(false);
                break;
            // A missing list matches neither pattern and leaves the map unlocked; a list that is
            // neither for ranks nor for subjugation does so as well.
            case STAGE_PHASE.ACHIEVEMENT_WITH_STAGE or STAGE_PHASE.TICKET_GUIDE_POPUP:
                // Over the bare map this list has a veil of its own.
                isLocked = sManager.AchievementWithStageList.Alive() is { isRankList: true } or { isSubjugationSTage: true };
                sManager.UpdateDragStageState(false);
                break;
            case STAGE_PHASE.EVENT_ICON_HELP or STAGE_PHASE.SPECIAL_RAID_HELP or STAGE_PHASE.TICKET_GUIDE_HELP or STAGE_PHASE.RETRY_BUTTON_HELP
                or STAGE_PHASE.GRANT_EXP_HELP:
                // Pages of help have a veil of their own.
                isLocked = false;
                break;
            case STAGE_PHASE.OPEN_HELP:
                sManager.MenuPanelController.Alive()?.ResumeOpenMenu();
                sManager.sMiscellaneous.CheckHelpButtonPos();
                sManager.HelpList.Alive()?.EnabledHelpList();
                break;
            case STAGE_PHASE.SELECT_BACKER or STAGE_PHASE.PARTY_INFO:
                ResumePartyInfo();
                break;
            case STAGE_PHASE.FRIEND_REQUEST:
                sManager.AddFriend.Alive()?.SetShown(true);
                break;
            case STAGE_PHASE.TC_LIST_POPUP:
                sManager.TreasureChallengeSystemPopUp.Alive()?.ResumeTCListPopUp();
                break;
            case STAGE_PHASE.MENU_OPEN:
                sManager.MenuPanelController.Alive()?.ResumeOpenMenu();
                break;
        }
        // Comes after the windows are shown again, for the locked phases only.
        if (isLocked)
            Phases.LockMap();
        sManager.TreasureShipController.Alive()?.CheckRemainingMoveShip();
    }

    /// <summary>
    /// The camera is switched on unless a preview is surely running: a missing backer window or
    /// friend base counts as no preview. Without the party window the method ends after the backer
    /// part.
    /// </summary>
    void ResumePartyInfo()
    {
        // A skill that is being shown has a camera of its own.
        if (sManager.SelectBacker.Alive()?.NPCFriendBase.Alive() is not { DrawSkillPreView: true })
            sManager.HelpCamera.Alive()?.Object.SetActive(true);
        sManager.SelectBacker.Alive()?.EnabledSelectBacker();
        sManager.SubjugationInfoPopUp.Alive()?.CheckFriendBonus();
        if (sManager.PartyVerification.Alive() is not { } party)
            return;
        // The window is shown first and its panel, buttons and data are set after that.
        // MoveToAtherScene is lowered last, since the player is back and no change of scene is
        // under way.
        party.EnabledPartyVerification();
        party.ResetPanel();
        party.UpdateButtonState(true, 0.5f);
        party.ReSetPartyData();
        party.MoveToAtherScene = false;
    }

    /// <summary>Hides parts of the map that would be visible through another screen.</summary>
    public void CheckDisabledScene()
    {
        // PopUpPhase is only read, not changed, so StartResumeCheck can later show the same part
        // again. Phases without a case hide nothing.
        switch (sManager.PopUpPhase)
        {
            case STAGE_PHASE.OPEN_HELP:
                sManager.HelpList.Alive()?.DisabledHelpList();
                break;
            case STAGE_PHASE.SELECT_BACKER or STAGE_PHASE.PARTY_INFO:
                sManager.SelectBacker.Alive()?.DisabledSelectBacker();
                sManager.PartyVerification.Alive()?.DisabledPartyVerification();
                break;
            case STAGE_PHASE.FRIEND_REQUEST:
                sManager.AddFriend.Alive()?.SetShown(false);
                break;
        }
    }
}

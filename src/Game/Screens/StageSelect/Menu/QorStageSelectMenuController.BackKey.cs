/*
 * Handles the device's back key and taps beside a window, which share one path and differ in the
 * type passed along. inputBackButtonEvent filters out moments in which nothing may be left, then
 * blocks further input, plays the sound and lets CloseTop look for a window that can lie over any
 * phase. If there is none, CloseByPhase chooses by StagePhase and often hands over to
 * TapBackButton. The Late routines, which the back button uses as well, hold back the next part
 * until the old one has had time to leave.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Menu;

// The device's back key, and a tap beside a window: both close the front window.
public partial class QorStageSelectMenuController
{
    /// <summary>How many seconds a window needs to leave before the next one comes.</summary>
    const float LaterTime = 0.3f;

    QorStageSelectPopUpController PopUps => sManager.sPopUpController;

    public void TapMaskScreen() => inputBackButtonEvent(TapBackButtonType.MASK_AREA);

    public void inputBackButtonEvent() => inputBackButtonEvent(TapBackButtonType.NONE);

    public void inputBackButtonEvent(TapBackButtonType type)
    {
        if (WaitTapBackKey || resourceLoadWait || sManager.IsResume || sManager.WaitPosrChangeCurrentDeck
            || QorPopUpManager.Instance.CheckDrawPopUp() || sManager.PlanetWorldBossController.Alive() is { isPlanetEffectWait: true }
            // As touches do: what the answer brings would come in behind the way out.
            || QorPopUpManager.Instance.LastCallStateNetwork)
            return;
        switch (sManager.StagePhase)
        {
            // The order of these cases matters: a window over the plan stops the input before the
            // later cases can cancel a stage connection.
            case STAGE_PHASE.RECIPE_LIST or STAGE_PHASE.SCENE_MOVE or STAGE_PHASE.ADD_SCENE:
            case var _ when sManager.HasWindowOverPlan:
                return;
            case STAGE_PHASE.GOTO_BATTLE:
                CancelStageConnect();
                return;
            // The condition itself acts: CancelStageConnect closes the notice and gives true,
            // which ends the input here. Without a notice it gives false and the party is left in
            // the usual way. A tap beside the window skips this case, and CloseTop closes the
            // notice instead.
            case STAGE_PHASE.PARTY_INFO when type == TapBackButtonType.NONE && CancelStageConnect():
                return;
            case STAGE_PHASE.SELECT_STAGE when !sManager.sTutorialManager.MayLeave:
            case STAGE_PHASE.ACHIEVEMENT_CLEAR when sManager.AchievementClearPopUp.Alive() is { ItemGetEndPerform: true }:
                return;
        }
        // Checked after the switch, so a stage connection can still be cancelled while the map
        // restarts.
        if (sManager.WaitWorldMapSceneReStart)
            return;

        // Set before anything closes, so that a second press can't close the next window as well.
        WaitTapBackKey = true;
        Sounds.PlayAssetSe(ButtonSounds.No, 1, 1);
        if (!CloseTop())
            CloseByPhase(type);
        // Started after the closing, because the routine picks its wait by the phase it then
        // finds: 0.31 seconds for an open menu, for example, and 0.71 for the map. It is started
        // by name because SetWaitTapBackKey stops it by name.
        StartRoutine(nameof(WaitTapBackKeyFunc));
    }

    /// <summary>
    /// Plays the sound itself, since its callers return before the common one. The result tells
    /// whether a notice was shown.
    /// </summary>
    bool CancelStageConnect()
    {
        if (!sManager.DrawStageConnectNotice)
            return false;
        Sounds.PlayAssetSe(ButtonSounds.No, 1, 1);
        sManager.StageConnectNotificationPopUp.Alive()?.TapCancelButton();
        return true;
    }

    /// <summary>Closes windows that can be open in every phase.</summary>
    bool CloseTop()
    {
        // One call handles a single window, and the first match wins. True means that the phase
        // must not be left as well; both the key and the back button rely on this.
        if (sManager.WebViewerScr.Alive() is { } page)
            page.CloseDestroy();
        else if (sManager.DrawItemMasterNotice)
            sManager.ItemMasterNotificationPopUp.Alive()?.TapMaskClose();
        else if (sManager.DrawStageConnectNotice)
            sManager.StageConnectNotificationPopUp.Alive()?.TapMaskClose();
        // After a change of the world it opens without its phase.
        else if (sManager.SSSBonusStageCheckPopup.Alive() is { Object.Active: true } bonusStages)
            bonusStages.TapCloseButton();
        else
            return false;
        return true;
    }

    void CloseByPhase(TapBackButtonType type)
    {
        // The cases for SELECT_STAGE are tried from top to bottom. HushGuide acts within its
        // condition, and if it gives true the input is used up. A tap beside a window then ends
        // without effect, and only the key goes on: from the area select towards the universe,
        // from the universe towards the world, and otherwise to CheckBackSlotCheck.
        switch (sManager.StagePhase)
        {
            case STAGE_PHASE.SELECT_STAGE when sManager.PlanetAreaSelectController.Alive()?.HushGuide() == true: break;
            // Something shows itself, and there is no window beside which one could tap.
            case STAGE_PHASE.SELECT_STAGE when type == TapBackButtonType.MASK_AREA: break;
            case STAGE_PHASE.SELECT_STAGE when sManager.DrawMapType == DRAW_MAP_TYPE.P_AREA_SELECT: TapMoveUniversButton(); break;
            case STAGE_PHASE.SELECT_STAGE when sManager.DrawMapType == DRAW_MAP_TYPE.UNIVERSE: TapMoveWorldButton(); break;
            case STAGE_PHASE.SELECT_STAGE: Phases.CheckBackSlotCheck(); break;
            case STAGE_PHASE.EVENT_STAGE_LIST: TapBackButton(TapBackButtonType.NONE); break;
            case STAGE_PHASE.STAGE_SELECT_LIST or STAGE_PHASE.RANK_LIST or STAGE_PHASE.SELECT_BACKER or STAGE_PHASE.SUBJUGATION_INFO
                or STAGE_PHASE.FRONTIER_RANK_LIST or STAGE_PHASE.STAGE_SELECT_COMPOSITE:
                TapBackButton(type);
                break;
            case STAGE_PHASE.OPEN_HELP: Phases.StartHelpOpenClose(); break;
            case STAGE_PHASE.NEED_COIN:
                if (sManager.ItemRoutePopUp.Alive() is { DrawItemIconDialog: true } route)
                    route.CloseDialog();
                else
                    sManager.NeedCoin.Alive()?.ClosePopUp(type);
                break;
            case STAGE_PHASE.PARTY_INFO:
                // While the party list is moving, the input is dropped. Otherwise a tap beside the
                // window does the same as the button.
                if (sManager.PartyVerification.Alive() is not { isMoveList: true })
                    TapBackButton(TapBackButtonType.NONE);
                break;
            case STAGE_PHASE.OPEN_RANK6 or STAGE_PHASE.OPEN_RANK11: sManager.OpenRank6NoticePopUp.Alive()?.GoBack(type); break;
            case STAGE_PHASE.ACHIEVEMENT_WITH_STAGE
                or STAGE_PHASE.TICKET_GUIDE_POPUP: sManager.AchievementWithStageList.Alive()?.TapBackButton(); break;
            case STAGE_PHASE.DROP_ITEM_WITH_STAGE
                or STAGE_PHASE.DROP_ITEM_WITH_STAGE_RANK: sManager.DropItemWithStageList.Alive()?.TapBackButton(); break;
            case STAGE_PHASE.MENU_OPEN: sManager.MenuPanelController.Alive()?.TapMenuButton(); break;
            case STAGE_PHASE.REWARD_LIST_POPUP: sManager.RewardListPopUp.Alive()?.TapBackButton(); break;
            case STAGE_PHASE.BACKER_COUNT_RESET_CONFIRM: sManager.npcFriendCountResetPopup.Alive()?.ClosePopup(); break;
            case STAGE_PHASE.EQUIP_RECOMMEND_ITEM_LIST or STAGE_PHASE.EQUIP_RECOMMEND_INTRUSION_BATTLE
                or STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM or STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM:
                LeaveRecommendation(type);
                break;
            default: Phases.Notice?.GoBack(type); break;
        }
    }

    void LeaveRecommendation(TapBackButtonType type)
    {
        // Kept before the popup closes, so the choice below rests on the step that was left even
        // if closing changes StagePhase.
        var step = sManager.StagePhase;
        if (step == STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM)
            sManager.EquipRecommendDeckConfirmPopUp.Alive()?.CloseBack(type);
        else if (step == STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM)
            sManager.EquipRecommendUseConfirmPopUp.Alive()?.CloseBack(type);
        else
            sManager.EquipRecommendItemListPopUp.Alive()?.CloseBack(type);

        var recommendation = sManager.EquipRecommendController;
        // A tap beside the window gives up the whole recommendation. The button or key goes back
        // one question, or, when there is none to go back to, clears the recommendation and opens
        // the stage again.
        if (type == TapBackButtonType.MASK_AREA)
        {
            recommendation.Alive()?.ClearAll();
            recommendation.Alive()?.FinishAllStateAction?.Invoke();
        }
        else if (QuestionBefore(step) is { } before)
            Phases.ChangeStagePhase(before, before);
        else
        {
            recommendation.Alive()?.ClearAll();
            StartRoutine(LateEventRetTapStage());
        }
    }

    /// <summary>The step of the recommendation that led here, unless the player doesn't want to be asked; null leads to the stage.</summary>
    static STAGE_PHASE? QuestionBefore(STAGE_PHASE step)
    {
        var options = QorOptionSettings.Instance;
        var isItems = Run.EquipRecommendCurrentState == QorEquipRecommendController.EquipRecommendState.RecommendItemState;
        // From the deck confirmation with items, the use confirmation comes next if its notice is
        // on. If it is off, the code falls through to the item list, and if that notice is off
        // too, the result is null. The intrusion battle takes the same path with its own two
        // options.
        if (step == STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM
            && (isItems ? options.GetEquipRecommendItemDropNotice() : options.GetEquipRecommendIntrusionBattleItemNotice()))
            return STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM;
        // These two are the first questions, so nothing lies before them but the stage.
        if (step is STAGE_PHASE.EQUIP_RECOMMEND_ITEM_LIST or STAGE_PHASE.EQUIP_RECOMMEND_INTRUSION_BATTLE)
            return null;
        if (isItems)
            return options.GetEquipRecommendItemListNotice() ? STAGE_PHASE.EQUIP_RECOMMEND_ITEM_LIST : null;
        return options.GetEquipRecommendIntrusionBattleNotice() ? STAGE_PHASE.EQUIP_RECOMMEND_INTRUSION_BATTLE : null;
    }

    /// <summary>
    /// The target is fixed when the routine starts; what the player or the phase does during the
    /// 0.3 seconds doesn't alter it.
    /// </summary>
    IEnumerator LateChangeStagePhase(STAGE_PHASE phase, STAGE_PHASE popup)
    {
        yield return Wait.Seconds(LaterTime);
        Phases.ChangeStagePhase(phase, popup);
    }

    /// <summary>Opens the stage again that the player had tapped.</summary>
    IEnumerator LateEventRetTapStage()
    {
        yield return Wait.Seconds(LaterTime);
        sManager.sBattle.EventRetTapStage();
    }
}

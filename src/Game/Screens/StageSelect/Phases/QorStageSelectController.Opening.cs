/*
 * Turns a change of phase into the window that belongs to it. OpenPhase first lets RecordWayBack
 * note in eventReturn where the chain came from, then opens the window through a case of its
 * switch or through the notices table. The table holds functions of the map, so each card is
 * looked up at the moment it is needed, and Notice uses it too, to find the active card of the
 * current phase. The windows go through Open or OpenPlain, which differ only in whether the map is
 * locked first.
 */
using static Vantoria.Game.Screens.StageSelect.Phases.QorStageSelectController.STAGE_PHASE;

namespace Vantoria.Game.Screens.StageSelect.Phases;

// Opens the window of each phase.
public partial class QorStageSelectController
{
    /// <summary>Cards that handle their phase themselves.</summary>
    static readonly Dictionary<STAGE_PHASE, Func<QorStageSelectManager, MapNotice?>> notices = new()
    {
        [LOGIN_BONUS] = map => map.LoginBonus,
        [AD_DISPLAY] = map => map.AdDisplayPopUp,
        [COLLABORATION] = map => map.CollaborationPopUp,
        [LIMIT_STAGE_CHECK] = map => map.FirstBillingCampaignInfoPopUp,
        [KAKUSEI_MATERIAL_FLOOR_CHECK] = map => map.FirstBillingCampaignInfoPopUp,
        [ENJOY_SLOT_POPUP] = map => map.FirstBillingCampaignInfoPopUp,
        [TICKET_TUTORIAL] = map => map.FirstBillingCampaignInfoPopUp,
        [TC_LIST_POPUP] = map => map.TreasureChallengeSystemPopUp,
        [TC_LIST_POPUP_TASK] = map => map.TreasureChallengeSystemPopUp,
        [EVENT_BANNER_INFO] = map => map.EventBannerListController,
        [PURCHASE_STAGE_POPUP] = map => map.PurchaseStagePopUp,
        [ACHIEVEMENT_CLEAR] = map => map.AchievementClearPopUp,
        [REWARD_CLEAR] = map => map.RewardClearPopUp,
        [SUBJUGATION_RESULT] = map => map.SubjugationResultPopUp,
        [REQUEST_COUNT] = map => map.AdminPopUp,
        [NEW_INFO_NUM] = map => map.AdminPopUp,
        [FRIEND_REQUEST] = map => map.AddFriend,
        [WRITE_REVIEW] = map => map.ReViewPopUp,
        [GET_FREE_TICKET] = map => map.BonusPopUp,
        [GET_RED_TICKET] = map => map.BonusPopUp,
        [DRAW_LIMIT_USED] = map => map.LimitStageUsedPopUp,
        [PREMIUM_SLOT_LIMIT] = map => map.PremiumSlotLimitPopUp,
        [SLOT_REDRAW_REDUME] = map => map.SlotRedrawRedumePopUp,
        [SEARCH_END] = map => map.SearchEndPopUp,
        [FRONTIER_BONUS_INFO] = map => map.QorBonusStageWaitingPopUp,
        [GENERIC_MESSAGE] = map => map.GenericMessagePopUp,
        [TARGET_ITEM_ROOT] = map => map.TargetItemRootPopUp,
        [ITEM_MIXED_APPEAL] = map => map.ItemMixedOKPopUp,
        [FRONTIER_SWEET_RESULT] = map => map.FrontierSweetResultPopup,
        [FRONTIER_AREA_OPEN_CHECK] = map => map.FrontierNewStageOpenNotifyPopup,
        [FRONTIER_CLOSE_STAGE_NOTIFY] = map => map.FrontierStageCloseNotifyPopup,
        [FRONTIER_FRIEND_BONUS_INFO] = map => map.FrontierStageCloseNotifyPopup,
        [MOVE_WORLD_POPUP] = map => map.MoveWorldConfirmPopup,
        [CASINO_WELCOME] = map => map.MedalGetPopUp,
    };

    QorStageSelectPopUpController PopUps => sManager.sPopUpController;

    /// <summary>Phases that are not named here are opened by the code that changes to them.</summary>
    void OpenPhase(STAGE_PHASE phase, STAGE_PHASE previous)
    {
        // Comes first, so the code that opens the window already finds the way back recorded or,
        // for a reopened stage, loaded from the preferences.
        RecordWayBack(phase, previous);
        switch (phase)
        {
            // Started by name because RestartGame stops it by the same name.
            case INIT_API: StartRoutine(nameof(StartInitCommunication)); break;
            // Has no window of its own: the map is back in front and the pending effects are
            // checked.
            case SELECT_STAGE: CheckEffectCount(); break;

            case EVENT_STAGE_LIST: StartEventStageList(); break;
            case STAGE_SELECT_LIST: StartStageSelectList(); break;
            case STAGE_SELECT_COMPOSITE: StartStageSelectList2(); break;
            case RANK_LIST: StartRankList(); break;
            case FRONTIER_RANK_LIST: StartFrontierRankList(); break;
            case NEED_COIN: StartNeedCoin(); break;
            case SELECT_BACKER: StartSelectBacker(); break;
            case PARTY_INFO: StartPartyInfo(); break;
            case BACKER_COUNT_RESET_CONFIRM: StartBackerCountResetConfirm(); break;

            // This and the next two cases reopen what was there before a battle. RecordWayBack has
            // loaded the saved chain by now.
            case OPEN_STAGE: sManager.StageIconBaseController.startOpenStage(); break;
            case OPEN_EVENT_STAGE_RANK: sManager.StageIconBaseController.OpenEventStageRankList(); break;
            case OPEN_EVENT_STAGE_SELECT_LIST: sManager.StageIconBaseController.OpenEventStageSelectList(); break;

            case TUTORIAL_DRAW: sManager.sTutorialManager.StartDrawTutorial(); break;
            case TUTORIAL_STORY: sManager.sTutorialManager.StartDrawFrontierPopUp(); break;
            // This phase also stands in notices, as do FRONTIER_AREA_OPEN_CHECK and
            // FRONTIER_FRIEND_BONUS_INFO. The case here wins for the opening, and the entry in the
            // table serves only Notice.
            case GENERIC_MESSAGE: StartGenericMessage(); break;
            // A phase added here also needs an entry in helpPages, or StartHelpPage throws
            // KeyNotFoundException.
            case EVENT_ICON_HELP or SPECIAL_RAID_HELP or TICKET_GUIDE_HELP or RETRY_BUTTON_HELP: StartHelpPage(phase); break;
            case GRANT_EXP_HELP: StartGrantEXPHelp(); break;

            case OPEN_RANK6: PopUps.startOpenRank6(); break;
            case OPEN_RANK11: PopUps.startOpenRank11(); break;
            case ITEMMASTER_NOTICE: PopUps.startItemMasterNotice(true, -1); break;
            case UNSEEN_THINGS: StartUnseenThings(); break;
            case LATEST_INFO_DISPLAY: StartLatestInformationDisplay(); break;
            case SHOW_WEB_INFO: StartWebInfo(); break;
            case GO_INFO_SCENE: StartInfoScene(); break;

            // Goes through OpenPlain, so neither the mask nor the dragging of the map is changed
            // on this side.
            case REWARD_LIST_POPUP: OpenPlain(sManager.RewardListPopUp, list => list.SetUpRewardListPopUp()); break;
            case ACHIEVEMENT_WITH_STAGE: StartAchievementWithStage(); break;
            case TICKET_GUIDE_POPUP: StartTicketGuidePopUp(); break;
            case DROP_ITEM_WITH_STAGE: StartDropItemWithStage(); break;
            case DROP_ITEM_WITH_STAGE_RANK: StartDropItemWithStageRank(); break;
            case RECIPE_LIST: PopUps.startRecipeList(); break;

            case SUBJUGATION_INFO: StartSubjugationInfo(); break;
            case TC_LIST_POPUP_AUTO: TapTreasureChallenge(TreasureChallengType.LimitedTimeOffer); break;
            case NEW_USER_TC_LIST_POPUP_AUTO: TapTreasureChallenge(TreasureChallengType.NewUser); break;

            case EQUIP_RECOMMEND_ITEM_LIST: StartEquipRecommendItemList(); break;
            // Shows the same pop-up as EQUIP_RECOMMEND_ITEM_LIST but without changing to that
            // phase, so only the way back of the intrusion battle is recorded.
            case EQUIP_RECOMMEND_INTRUSION_BATTLE: StartEquipRecommendIntrusionBattle(); break;
            case EQUIP_RECOMMEND_USE_CONFIRM: StartEquipRecommendUseConfirm(); break;
            case EQUIP_RECOMMEND_DECK_CONFIRM: StartEquipRecommendDeckConfirm(); break;

            // One controller serves this phase and the next two, each by a different method. When
            // it is missing, all three end in NothingToShow.
            case FRONTIER_AREA_OPEN_CHECK: OpenPlain(sManager.PlanetAreaSelectController, area => area.PlanetAreaOpenCheck()); break;
            case FRONTIER_OPEN_AREA_EFFECT: OpenPlain(sManager.PlanetAreaSelectController, area => area.StartBattleEndOpenArea()); break;
            case FRONTIER_FRIEND_BONUS_INFO: OpenPlain(sManager.PlanetAreaSelectController, area => area.OpenFriendBonusDialog()); break;
            case FRONTIER_OPEN_RANK_EFFECT: StartFrontierOpenRankEffect(); break;
            case SSS_BONUS_STAGE_CHECK_POPUP: StartQueuedSSSBonusStageCheck(); break;
            default:
                // A phase without an entry does nothing here, not even NothingToShow. A phase with
                // an entry whose card is missing does reach NothingToShow, through Open.
                if (notices.TryGetValue(phase, out var notice))
                    Open(notice(sManager), card => card.Show());
                break;
        }
    }

    /// <summary>The way back from a chain of lists and pop-ups leads to where it began.</summary>
    void RecordWayBack(STAGE_PHASE phase, STAGE_PHASE previous)
    {
        // Phases that are not named leave the record as it is, so passing through them does not
        // break a chain.
        switch (phase)
        {
            // A new chain begins at the list of events. Init must clear the old phases, or the
            // Once setters would keep those of the chain before.
            case EVENT_STAGE_LIST: eventReturn.Init(true); break;
            // When the condition fails, nothing is changed. When it holds, the stored phase is
            // dropped, so ranks opened from this list lead back to STAGE_SELECT_LIST and not to an
            // earlier place.
            case STAGE_SELECT_LIST when Rules.CheckEldraIsLandRootID(sManager.SelectStageID): eventReturn.InitBeforeRankListPhase(); break;
            case STAGE_SELECT_COMPOSITE: eventReturn.isPassageStageSelectComposite = true; break;
            case RANK_LIST: eventReturn.SetBeforeRankListPhaseOnce(previous); break;
            case NEED_COIN: eventReturn.SetBeforeNeedCoinPhaseOnce(previous); break;
            // Helpers opened from RANK_LIST record RANK_LIST. If they are opened again from
            // PARTY_INFO, RANK_LIST stays, so the way back cannot circle between the helpers and
            // the party.
            case SELECT_BACKER: eventReturn.SetBeforeSelectBackerPhaseOnce(previous); break;
            case EQUIP_RECOMMEND_ITEM_LIST: eventReturn.SetBeforeEquipRecommendItemListPhaseOnce(previous); break;
            case EQUIP_RECOMMEND_USE_CONFIRM: eventReturn.SetBeforeEquipRecommendUseConfirmPhaseOnce(previous); break;
            case EQUIP_RECOMMEND_DECK_CONFIRM: eventReturn.SetBeforeEquipRecommendDeckConfirmPhaseOnce(previous); break;
            case EQUIP_RECOMMEND_INTRUSION_BATTLE: eventReturn.SetBeforeEquipRecommendIntrusionBattlePhaseOnce(previous); break;
            // The chain had begun before the battle.
            case OPEN_STAGE or OPEN_EVENT_STAGE_RANK or OPEN_EVENT_STAGE_SELECT_LIST: eventReturn.LoadPlayerPrefs(User.SelectSlot); break;
        }
    }

    /// <summary>The front card; null when the phase has none.</summary>
    internal MapNotice? Notice =>
        notices.TryGetValue(sManager.StagePhase, out var notice) && notice(sManager).Alive() is { Object.Active: true } card ? card : null;

    /// <summary>Opens a window over the locked map. One that the map lacks has nothing to show.</summary>
    void Open<T>(T? window, Action<T> show) where T : Component => OpenPlain(window, found =>
    {
        // Runs inside the callback, so a missing window never leaves the map locked with nothing
        // over it. It comes before show, so a window that changes the mask or the dragging has the
        // last word.
        LockMap();
        show(found);
    });

    /// <summary>The same, without a mask of its own.</summary>
    void OpenPlain<T>(T? window, Action<T> show) where T : Component
    {
        // The check is made here once, so the show callbacks can use their window without testing
        // it for null.
        if (window == null)
            NothingToShow();
        else
            show(window);
    }

    /// <summary>
    /// Nothing here undoes the lock. The mask stays until UpdateMask(false) and the dragging until
    /// UpdateDragStageState(true), so whatever closes a window has to see to both.
    /// </summary>
    internal void LockMap()
    {
        sManager.UpdateMask(true);
        sManager.UpdateDragStageState(false);
    }
}

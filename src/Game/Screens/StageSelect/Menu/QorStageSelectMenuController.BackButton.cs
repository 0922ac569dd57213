/*
 * Takes the player back one step from the open part of the stage select screen, after a tap on the
 * back button or when the back-key code hands its input on. TapBackButton drops input that comes
 * at a bad moment, then lets CloseTop close a window lying over the part; only if there is none
 * does GoBack choose the way out by StagePhase. The target depends on the tap type, on Record,
 * which remembers how the player got here, and on sManager.OldPhase. The lists are told to close
 * before the phase changes, either at once through To and ToMap or after a pause through ToLater.
 */
using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StageSelect.Menu;

// The back button with the title of the open part: goes back one step.
public partial class QorStageSelectMenuController
{
    /// <summary>A stage with checks that must run before its ranks open.</summary>
    const int CheckedStage = 78301;

    QorStageSelectMenuEventReturn Record => Phases.eventReturn;

    /// <summary>
    /// NONE stands for the button itself or the device's key; MASK_AREA stands for a tap beside a
    /// window, for which the steps in Record are not followed.
    /// </summary>
    public void TapBackButton() => TapBackButton(TapBackButtonType.NONE);

    public void TapBackButton(TapBackButtonType type)
    {
        // SetWaitTapBackButton blocks the button for 0.31 seconds after a step. Without that, a
        // quick second tap would act on the phase that the first one has just set.
        if (sManager.IsResume || sManager.WaitPosrChangeCurrentDeck || WaitTapBackButton || resourceLoadWait
            || sManager.StagePhase is STAGE_PHASE.OPEN_STAGE or STAGE_PHASE.FRONTIER_AREA_OPEN_CHECK or STAGE_PHASE.FRONTIER_OPEN_AREA_EFFECT)
            return;
        // The button lies before the masks of these windows.
        if (CloseTop() || GoBack(type))
            SetWaitTapBackButton();
    }

    /// <summary>False when the open part has only closed a window of its own, or is still moving.</summary>
    bool GoBack(TapBackButtonType type)
    {
        switch (sManager.StagePhase)
        {
            case STAGE_PHASE.STAGE_SELECT_LIST: return LeaveStageList(type);
            case STAGE_PHASE.STAGE_SELECT_COMPOSITE: return LeaveCompositeList(type);
            case STAGE_PHASE.SELECT_BACKER: return LeaveHelpers(type);
            case STAGE_PHASE.PARTY_INFO: return LeaveParty();

            case STAGE_PHASE.EVENT_STAGE_LIST: CloseToMap(() => sManager.EventStageList.Alive()?.Close()); break;
            case STAGE_PHASE.RANK_LIST: LeaveRankList(type); break;
            case STAGE_PHASE.FRONTIER_RANK_LIST: CloseToMap(() => sManager.FrontierRankList.Alive()?.DisabledRankList()); break;
            case STAGE_PHASE.DROP_ITEM_WITH_STAGE
                or STAGE_PHASE.DROP_ITEM_WITH_STAGE_RANK: sManager.DropItemWithStageList.Alive()?.TapBackButton(); break;
            case STAGE_PHASE.SUBJUGATION_INFO:
                UncoverMap();
                sManager.SubjugationInfoPopUp.Alive()?.CloseSubjugationInfoPopUp();
                // The list of events follows only when the type is NONE and either Record or
                // OldPhase shows that it was open before. With MASK_AREA the way ends on the map,
                // whatever these two say.
                ToEventsOrMap(toEvents: type == TapBackButtonType.NONE
                    && (Record.isPassageEventStageList || sManager.OldPhase == STAGE_PHASE.EVENT_STAGE_LIST));
                break;
        }
        // A phase without a case also ends here, so the button rests although nothing was closed.
        return true;
    }

    /// <summary>
    /// The phase changes last, so the close action still runs under the phase of the window that it
    /// closes.
    /// </summary>
    void CloseToMap(Action close)
    {
        UncoverMap();
        close();
        ToMap();
    }

    void UncoverMap()
    {
        sManager.UpdateMask(false);
        sManager.UpdateDragStageState(true);
        sManager.HideBackButton();
    }

    /// <summary>
    /// The phase is passed as the popup phase too, because the part counts as an open window. ToMap
    /// passes NONE there, since the bare map has none.
    /// </summary>
    void To(STAGE_PHASE phase) => Phases.ChangeStagePhase(phase, phase);

    void ToMap() => Phases.ChangeStagePhase(STAGE_PHASE.SELECT_STAGE, STAGE_PHASE.NONE);

    /// <summary>
    /// The mask goes up at once and the phase follows 0.3 seconds later, so the map stays covered
    /// between the old window and the next one.
    /// </summary>
    void ToLater(STAGE_PHASE phase, STAGE_PHASE popup)
    {
        sManager.UpdateMask(true);
        StartRoutine(LateChangeStagePhase(phase, popup));
    }

    /// <summary>A tap beside the list leaves everything; the button leads back to the list of all events, if it was open before.</summary>
    void ToEventsOrMap(TapBackButtonType type)
    {
        // The mask stays up for the list of events and goes for the map. With OldPhase
        // EVENT_STAGE_LIST, the type NONE gives true and the list; MASK_AREA gives false and the
        // map.
        var toEvents = type != TapBackButtonType.MASK_AREA && sManager.OldPhase == STAGE_PHASE.EVENT_STAGE_LIST;
        sManager.UpdateMask(toEvents);
        ToEventsOrMap(toEvents);
    }

    void ToEventsOrMap(bool toEvents)
    {
        if (toEvents)
            To(STAGE_PHASE.EVENT_STAGE_LIST);
        else
            ToMap();
    }

    bool LeaveStageList(TapBackButtonType type)
    {
        // A list that is still sliding is left alone. False keeps TapBackButton from starting its
        // rest, so the next tap counts at once.
        if (IsMoving(sManager.StageSelectList))
            return false;
        sManager.UpdateDragStageState(true);
        sManager.HideBackButton();
        sManager.StageSelectList.Alive()?.CloseSelectStageList();
        // Record is asked before OldPhase: first for the list of events, then for the composite
        // list, which comes late so that this list can leave. A tap beside the list fits neither
        // branch and ends on the map.
        if (type == TapBackButtonType.NONE && Record.isPassageEventStageList)
        {
            sManager.UpdateMask(true);
            To(STAGE_PHASE.EVENT_STAGE_LIST);
        }
        else if (type == TapBackButtonType.NONE && Record.isPassageStageSelectComposite)
            ToLater(STAGE_PHASE.STAGE_SELECT_COMPOSITE, STAGE_PHASE.NONE);
        else
            ToEventsOrMap(type);
        // The composite list comes only after 0.3 seconds, so the group is already 0 by the time
        // its phase begins.
        sManager.SelectCompositeGroupID = 0;
        return true;
    }

    bool LeaveCompositeList(TapBackButtonType type)
    {
        if (IsMoving(sManager.StageSelectList2))
            return false;
        // The map is freed first; ToEventsOrMap puts the mask up again if the list of events
        // follows.
        UncoverMap();
        sManager.StageSelectList2.Alive()?.CloseSelectStageList();
        ToEventsOrMap(type);
        sManager.SelectCompositeGroupID = 0;
        return true;
    }

    /// <summary>
    /// A list that is gone counts as standing still, so it can't block the way back.
    /// </summary>
    static bool IsMoving(StageTable? list) => list.Alive() is { IsMoving: true };

    void LeaveRankList(TapBackButtonType type)
    {
        var tutorial = sManager.sTutorialManager;
        // In a tutorial the dragging of the map is left as it is, here as in ToBeforeHelpers.
        if (!tutorial.IsTutorial)
            sManager.UpdateDragStageState(true);
        sManager.HideBackButton();
        sManager.RankListController.Alive()?.DisabledRankList();
        // For a tap beside the list the recorded phase is replaced by NONE, which fits no case
        // below and so leads to the default branch.
        var before = type == TapBackButtonType.NONE ? Record.beforeRankListPhase : STAGE_PHASE.NONE;
        switch (before)
        {
            case STAGE_PHASE.LIMIT_STAGE_CHECK or STAGE_PHASE.KAKUSEI_MATERIAL_FLOOR_CHECK:
                ToLater(before, before);
                break;
            // The condition holds for both phases, so a player who came through the purchase popup
            // also gets the stage list back. Its type and stage must be restored before the late
            // phase change opens it. If listStageType is NONE there is no list to restore, and the
            // default branch decides.
            case STAGE_PHASE.PURCHASE_STAGE_POPUP or STAGE_PHASE.STAGE_SELECT_LIST when Record.listStageType != STAGE_TYPE.NONE:
                TakeListFromRecord();
                ToLater(STAGE_PHASE.STAGE_SELECT_LIST, STAGE_PHASE.NONE);
                break;
            case STAGE_PHASE.TICKET_GUIDE_POPUP:
                sManager.UpdateMask(false);
                To(before);
                break;
            case STAGE_PHASE.EVENT_STAGE_LIST when Record.isPassageEventStageList:
                sManager.UpdateMask(true);
                To(STAGE_PHASE.EVENT_STAGE_LIST);
                break;
            default:
                ToEventsOrMap(type);
                break;
        }
        if (tutorial.IsTutorial)
            tutorial.BackTutorialStep();
    }

    /// <summary>The next list is the one from which the player came.</summary>
    internal void TakeListFromRecord()
    {
        (sManager.ListStageType, sManager.SelectStageID) = (Record.listStageType, Record.selectStageID);
        // A recorded 0 means no group, and then the present one stays.
        if (Record.selectCompositeGroupID != 0)
            sManager.SelectCompositeGroupID = Record.selectCompositeGroupID;
    }

    bool LeaveParty()
    {
        if (sManager.PartyVerification.Alive() is { MoveToAtherScene: true })
            return false;
        // An open skill dialog uses up the step: it closes and the party stays, yet the result is
        // true and the button rests.
        if (sManager.PartyVerification.Alive() is { skillDetailDialog: true } party)
            party.CloseSkillDetailDialog();
        else
            sManager.BackToHelpers();
        return true;
    }

    bool LeaveHelpers(TapBackButtonType type)
    {
        // An open filter uses up the tap: only the filter closes, the phase stays, and the button
        // doesn't rest.
        if (sManager.SelectBacker.Alive() is { drawDressFilter: true } filtered)
        {
            filtered.TapDressFilterMask();
            return false;
        }
        sManager.SelectBacker.Alive()?.StopBaseMove();
        sManager.SlidePlan(QorStageSelectManager.PlanHelpers, QorStageSelectManager.PlanAway);
        sManager.HideBackButton();
        ToBeforeHelpers(type);
        // The plan is still sliding out at this point, so the helper camera is switched off only
        // 0.3 seconds later.
        CallLater(nameof(WaitSelectBackerErase), LaterTime);
        if (sManager.sTutorialManager.IsTutorial)
            sManager.sTutorialManager.BackTutorialStep();
        KeepShownDeck();
        if (Run.SelectBattleType == BattleType.FrontierOneTime)
            sManager.PlanetWorldBossController.Alive()?.RevertStageInfo();
        return true;
    }

    void ToBeforeHelpers(TapBackButtonType type)
    {
        sManager.PartyVerification.Alive()?.InitNaviticketStatus = true;
        // A RANK_LIST that meets neither condition leaves the switch and goes on to the checks
        // below, as does a recommendation step without a set event button. The cases that return
        // leave mask, dragging and retry stage untouched.
        var before = type == TapBackButtonType.NONE ? Record.beforeSelectBackerPhase : STAGE_PHASE.NONE;
        switch (before)
        {
            case STAGE_PHASE.RANK_LIST when sManager.SelectStageID == CheckedStage || Record.IsSetEventStageButtonID():
            case STAGE_PHASE.EQUIP_RECOMMEND_ITEM_LIST or STAGE_PHASE.EQUIP_RECOMMEND_INTRUSION_BATTLE or STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM
                or STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM when Record.IsSetEventStageButtonID():
                StartRoutine(LateEventRetTapStage());
                return;
            case STAGE_PHASE.NEED_COIN:
                To(STAGE_PHASE.NEED_COIN);
                return;
            case STAGE_PHASE.FRONTIER_RANK_LIST:
                StartRoutine(LateChangeStagePhase(before, before));
                return;
        }

        // Reached only when no recorded phase has taken over, so those come before the hunt.
        if (type == TapBackButtonType.NONE && Run.Hunt.IsOn)
        {
            To(STAGE_PHASE.SUBJUGATION_INFO);
            return;
        }
        sManager.UpdateMask(false);
        if (!sManager.sTutorialManager.IsTutorial)
            sManager.UpdateDragStageState(true);
        if (type == TapBackButtonType.NONE && sManager.OldPhase == STAGE_PHASE.EVENT_STAGE_LIST)
        {
            To(STAGE_PHASE.EVENT_STAGE_LIST);
            return;
        }
        ToMap();
        // The retry stage is forgotten only when the way ends on the map; the returns above keep
        // it.
        Run.SetRetryStage(0, 0);
    }

    /// <summary>The party that was last shown is the player's from now on.</summary>
    internal void KeepShownDeck()
    {
        // NowIndex counts from 0 and SelectDeck from 1: index 2 with deck 3 is no change and
        // returns, while index 0 with deck 3 goes on to choose deck 1. A party that fails
        // CheckNGDeck isn't kept.
        if (sManager.PartyVerification.Alive() is not { } party || Run.SelectDeck == party.NowIndex + 1 || !CheckNGDeck())
            return;
        // While this flag is set, the back button and the back key both return at once, so the
        // player can't go further back during the change.
        sManager.WaitPosrChangeCurrentDeck = true;
        QorMaskManager.Instance.OpenMaskCollider(QorMaskManager.MaskType.PopUpMask);
        Run.SelectDeck = party.NowIndex + 1;
        sManager.sNetwork.PostChangeCurrentDeck2();
    }

    /// <summary>Whether the shown party is complete.</summary>
    public bool CheckNGDeck() => sManager.PartyVerification.Alive()?.CheckNGDeck() == true;

    /// <summary>Called when the battle plan has slid away.</summary>
    public void WaitSelectBackerErase()
    {
        sManager.HelpCamera.Alive()?.Object.SetActive(false);
        sManager.WaitSelectBackerErase();
    }
}

/*
 * Steps the map through its phases. changeStageSelectState records a phase and calls its start
 * method, and during startup the callbacks of the requests call it again for the next one. After
 * the fade-in CheckNextStageEffect takes over: it starts the first due entry of effects, and shows
 * such as those of the giants call it again when they end, until nothing is due and the phase
 * becomes SELECT_STAGE. PopUpPhase tells which window covers the isles, WaitResumePopUp that a
 * check was put off.
 */
using OPEN_STAGE_TYPE = Vantoria.Game.Data.Running.QorDynamicStatusManager.OPEN_STAGE_TYPE;

namespace Vantoria.Game.Screens.Older.Map;

/// <summary>The older map: one thing after the other is shown in front of the isles until they are the player's.</summary>
public partial class QorStageSelect : QorStageSelectVariable
{
    /// <summary>Automatic effects in their order. An entry is removed once it is shown.</summary>
    static readonly (PHASE Phase, Predicate<QorStageSelect> IsDue)[] effects =
    [
        (PHASE.ADMIN_MESSAGE, _ => !string.IsNullOrEmpty(Run.AdminMessage)),
        (PHASE.LOGIN_BONUS, _ => Run.Calendar.IsDue),
        (PHASE.REQUEST_COUNT, _ => Run.FriendRequstCount != 0 && QorOptionSettings.Instance.IsShowFriendHelpBonusPopup()),
        (PHASE.FRIEND_REQUEST, _ => Acquaintance.Waits),
        (PHASE.QUEST_CLEAR, map => map.ClearQuestList.Count > 0),
        (PHASE.DRAW_LIMIT_USED, _ => User.LimitStageUsedTime != 0),
        (PHASE.COLLABORATION, _ => SlotMark.Farewell.Value > 0),
        (PHASE.GET_FREE_TICKET, _ => QorStageSelectDecision.PaysForDraws(Run.GetBattleFreeTicket, isCharged: false)),
        (PHASE.GET_RED_TICKET, _ => QorStageSelectDecision.PaysForDraws(Run.GetBattleRedTicket, isCharged: true)),
        (PHASE.PREMIUM_SLOT_LIMIT, map => map.PremiumSlotLimitTime.Count > 0),
        (PHASE.OPEN_RANK6, map => map.TechnicalBattleOoenNoticeList.Count > 0),
        (PHASE.OPEN_STAGE, _ => Run.OpenStageType != OPEN_STAGE_TYPE.NONE),
        (PHASE.ENTRY_MVPBOSS, map => map.EffectMVPBoss.Count > 0),
        (PHASE.MOVE_MVPBOSS, map => map.MoveMVPBoss.Count > 0),
        (PHASE.ESCAPE_MVPBOSS, map => map.EscapeMVPBoss.Count > 0),
        (PHASE.DEAD_MVPBOSS, map => map.DeadMVPBoss.Count > 0),
        (PHASE.MOVE_SHIP, map => map.MoveTreasureShip.Count > 0),
    ];

    /// <summary>Opens the window of the phase. Some are opened by the code that changes to them.</summary>
    public void changeStageSelectState(PHASE phase)
    {
        (OldPhase, StagePhase) = (StagePhase, phase);
        // Both fields are set before the handler runs, as it may change the phase again within
        // this call: startInitState goes straight on to GET_ALWAYS_DATA, say, with INIT as
        // OldPhase.
        switch (phase)
        {
            case PHASE.INIT: startInitState(); break;
            case PHASE.GET_CHARACTER_INFO: startGetCharacterInfo(); break;
            case PHASE.GET_FIRST_DATA: startGetFirstData(); break;
            case PHASE.RE_GET_FIRST_DATA: startReGetFirstData(); break;
            case PHASE.GET_ALWAYS_DATA: startGetAlwaysData(); break;
            case PHASE.GET_USER_DECK: startGetUserDeck(); break;
            case PHASE.GET_TICKER: startGetTicker(); break;
            case PHASE.UPDATE_PARAM: startUpdateParam(); break;

            case PHASE.FIRST_OPEN_STAGE: startFirstOpenStage(); break;
            case PHASE.OPEN_STAGE: startOpenStage(); break;
            case PHASE.RESULT_EFFECT: startResultEffect(); break;
            case PHASE.ENTRY_MVPBOSS: startEffectMVPBoss(); break;
            case PHASE.MOVE_MVPBOSS: startMoveMVPBoss(); break;
            case PHASE.ESCAPE_MVPBOSS: startEscapeMVPBoss(); break;
            case PHASE.DEAD_MVPBOSS: startDeadMVPBoss(); break;
            case PHASE.MOVE_SHIP: startMoveShip(); break;

            // These handlers up to STAGE_SELECT_LIST call Cover, so PopUpPhase holds automatic
            // effects back until Uncover resets it.
            case PHASE.LIMIT_CHECK: startLimitCheck(); break;
            case PHASE.NEED_COIN: startNeedCoin(); break;
            case PHASE.NEED_NPC: startNeedNPC(); break;
            case PHASE.EVENT_STAGE_LIST: startEventStageList(); break;
            case PHASE.STAGE_SELECT_LIST: startStageSelectList(); break;
            case PHASE.SELECT_STAGE: startStageSelect(); break;

            case PHASE.OPEN_RANK6: startOpenRank6(); break;
            default:
                if (NoticeOf(phase).Alive() is { } notice)
                    Tell(phase, notice);
                break;
        }
    }

    /// <summary>
    /// Starts one effect per call, so the order of the table is the priority. An effect must end
    /// its own condition before it calls this again, or it would start over: ShowNext empties
    /// EffectMVPBoss first, and only then can MOVE_SHIP get its turn.
    /// </summary>
    public override void CheckNextStageEffect()
    {
        // A room lies above, and the way back from it asks again.
        if (StagePhase == PHASE.ADD_SCENE)
            return;
        if (PopUpPhase != PHASE.NONE || StagePhase is PHASE.SELECT_BACKER or PHASE.PARTY_INFO)
        {
            // ReturnToMap picks this up: it uncovers the isles, sets SELECT_STAGE and asks again.
            // Going back from PARTY_INFO only leads to SELECT_BACKER, so the check waits until
            // that is closed, too.
            WaitResumePopUp = true;
            return;
        }
        User.SetFirstPlayEffect();
        foreach (var (phase, isDue) in effects)
            if (isDue(this))
            {
                // The party cheers while bosses and ships move.
                if (ResultEffect
                    && phase is PHASE.ENTRY_MVPBOSS or PHASE.MOVE_MVPBOSS or PHASE.ESCAPE_MVPBOSS or PHASE.DEAD_MVPBOSS or PHASE.MOVE_SHIP)
                    startResultEffect();
                changeStageSelectState(phase);
                return;
            }
        // Reached only when no effect is due. If a login bonus is due, the loop returns without
        // the cheer, which is left to a later call.
        if (ResultEffect)
            startResultEffect();
        QorStageSelectDecision.ForgetBattle(resume: false);
        changeStageSelectState(PHASE.SELECT_STAGE);
        GoOnceMore();
    }
}

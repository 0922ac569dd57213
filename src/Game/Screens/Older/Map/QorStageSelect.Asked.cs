/*
 * Translates requests to the map into this map's own steps. Most overrides just pass a call on,
 * while others turn its PHASE into a STAGE_PHASE or join steps whose order matters. Choices by
 * icon go through methods that check CanChoose; choices from lists use ChooseEvent with a number,
 * which doesn't check it.
 */
using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.Older.Map;

// Called by isles, lists and cards of the map.
public partial class QorStageSelect
{
    /// <summary>
    /// The first match wins, from the topmost layer down: with menu and ranks both open, the result
    /// is MENU_OPEN. The menu counts in every state but CLOSE, help and ranks only when OPEN.
    /// </summary>
    internal override STAGE_PHASE InFront =>
        HelpState == MENU_STATE.OPEN ? STAGE_PHASE.OPEN_HELP
        : MenuState != MENU_STATE.CLOSE ? STAGE_PHASE.MENU_OPEN
        : PopUpPhase != PHASE.NONE ? NewerName(PopUpPhase)
        : LevelState == MENU_STATE.OPEN ? STAGE_PHASE.RANK_LIST
        : NewerName(StagePhase);

    /// <summary>
    /// Phases without a counterpart here, such as LEVEL_SELECT or NEED_NPC, become NONE.
    /// </summary>
    static STAGE_PHASE NewerName(PHASE phase) => phase switch
    {
        PHASE.SELECT_STAGE => STAGE_PHASE.SELECT_STAGE,
        PHASE.EVENT_STAGE_LIST => STAGE_PHASE.EVENT_STAGE_LIST,
        PHASE.STAGE_SELECT_LIST => STAGE_PHASE.STAGE_SELECT_LIST,
        PHASE.LIMIT_CHECK => STAGE_PHASE.LIMIT_STAGE_CHECK,
        PHASE.NEED_COIN => STAGE_PHASE.NEED_COIN,
        PHASE.SELECT_BACKER => STAGE_PHASE.SELECT_BACKER,
        PHASE.PARTY_INFO => STAGE_PHASE.PARTY_INFO,
        PHASE.REQUEST_COUNT => STAGE_PHASE.REQUEST_COUNT,
        PHASE.NEW_INFO_NUM => STAGE_PHASE.NEW_INFO_NUM,
        PHASE.GET_RED_TICKET => STAGE_PHASE.GET_RED_TICKET,
        PHASE.TICKET_TUTORIAL => STAGE_PHASE.TICKET_TUTORIAL,
        _ => STAGE_PHASE.NONE,
    };

    internal override IsleStrip Strip => StageIconBaseMoveController;

    internal override bool IsVisitorStage => isTreasureShipStage || isMVPBossStage;

    internal override void ChooseStage(SceneObject icon) => TapStageButton(icon);

    // Here the button of the stage leads on board, too.
    internal override void ChooseShip(int stage) => TapStageButton("Button" + stage);

    internal override void ChooseEvent(SceneObject icon) => TapEventStageButton(icon);

    internal override void StageOpened() => FinIconOpenEffect();

    internal override void ChooseRank(SceneObject rank) => TapStageStartButton(rank);

    internal override void RankOpened() { }

    internal override StageTiers TiersOf(int stage) => ChosenStage.TiersOf(stage);

    internal override List<int> Listed(STAGE_TYPE type) => type switch
    {
        STAGE_TYPE.WEAK => WeakStageIDList,
        STAGE_TYPE.LIMIT => LimitStageIDList,
        _ => KindStages.GetValueOrDefault(type) ?? [],
    };

    /// <summary>
    /// A stage counts with an icon of its own or as a member of a list. GoOnceMore relies on this
    /// to refuse a stage that has left.
    /// </summary>
    internal override bool HasEvent(int stage) => EventStageIcon.ContainsKey(stage) || ListOf(stage) != STAGE_TYPE.NONE;

    /// <summary>
    /// The place is an event's stage or the number of an isle, counted from 1: place 3 goes to
    /// Areas[2].
    /// </summary>
    internal override void GoFromList(int place)
    {
        ReturnToMap();
        if (!Rules.IsEventStage(place))
            Mover.GoToArea(place);
        else
        {
            // The jump sets MoveStage, with which CanChoose is false. The event is therefore
            // chosen by number, as a tap on its icon would be ignored.
            Mover.TapEventStageList(place);
            ChooseEvent(place);
        }
    }

    internal override void ChooseFromList(int stage)
    {
        Uncover();
        ChooseEvent(stage);
    }

    internal override void ExplainEvents() => QorPopUpManager.Instance.DrawHelp(QorStageSelectController.RecommendedStagePage, () => { });

    internal override void ChooseHelper() => TapFriendButton();

    internal override void ShowHelpers() => TapSelectBacker();

    internal override void ShowPurse() => UpdateParamater();

    /// <summary>
    /// The popup must exist by now, since it is opened without a check; the list of helpers may be
    /// gone already.
    /// </summary>
    internal override void AskHelperAgain()
    {
        SelectBacker.Alive()?.StopBaseMove();
        SlidePlan(PlanHelpers, PlanAway);
        HideBackButton();
        Cover(PHASE.FIRST_BILLING_INFO);
        npcFriendCountResetPopup!.OpenPopup();
    }

    /// <summary>
    /// Null, because the return to the map is already done here and leaves the caller no further
    /// step.
    /// </summary>
    internal override Action? LeavePrice(TapBackButtonType type)
    {
        ReturnToMap();
        return null;
    }

    internal override void GoOnWithStage() => gotoNPC();

    internal override void LeaveStage(TapBackButtonType type) => ReturnToMap();

    internal override void CloseRankNotice() => startCloseRank6();

    internal override void GoBack() => UIScr.TapMaskScreen();

    /// <summary>
    /// Stores the moment at which the lock ends; CheckWaitTap compares it with the clock, so
    /// nothing has to release it.
    /// </summary>
    public override void SetWaitTapBackKey() => menuOpenLockTime = Time.Now + MenuLock;

    public override bool CheckWaitTap() => Time.Now < menuOpenLockTime;

    internal override void LeaveFor(string screen)
    {
        // Set directly, without the steps of changeStageSelectState. The lock is cleared as well,
        // so that CheckWaitTap doesn't hold up the way out.
        StagePhase = PHASE.SELECT_STAGE;
        menuOpenLockTime = 0;
        TapMenuButton(screen);
    }
}

/*
 * Holds the state by which the stage select moves from phase to phase: the manager that owns the
 * windows, the record of the way back and the flag of a running effect. Callers ask for a change
 * through ChangeStagePhase, and OpenPhase then maps a STAGE_PHASE to what comes in front of the
 * map. Closing a help page leads to CheckNextStageEffect, and the manager calls in here after an
 * absence, when an add-on screen closes and when a window is left.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Says which part of the stage select is in front, and opens the next one.</summary>
public partial class QorStageSelectController : Component
{
    /// <summary>
    /// Must be assigned before a phase opens: OpenPhase reads windows, lists and the chosen stage
    /// from it without a null check.
    /// </summary>
    public QorStageSelectManager sManager;

    /// <summary>A queued effect is in front of the map.</summary>
    internal bool effectFlg;

    /// <summary>Where the way back leads.</summary>
    public QorStageSelectMenuEventReturn eventReturn { get; } = new();

    /// <summary>
    /// The numbers are written out and 19 is not taken, so inserting a phase doesn't shift the
    /// others.
    /// </summary>
    public enum STAGE_PHASE
    {
        /// <summary>
        /// Also what the manager's InFront reports while it resumes, whatever phase is really set.
        /// </summary>
        NONE = 0,
        INIT_API = 1,
        SELECT_STAGE = 2,
        DRAW_LIMIT_USED = 3,
        EVENT_STAGE_LIST = 4,
        STAGE_SELECT_LIST = 5,
        /// <summary>
        /// If the slot screen is announced during this phase, the manager's SceneReStart closes the
        /// help first.
        /// </summary>
        OPEN_HELP = 6,
        RANK_LIST = 7,
        NEED_COIN = 8,
        /// <summary>
        /// Going to the background here or in PARTY_INFO keeps the shown deck, unless a change of
        /// deck is still awaited.
        /// </summary>
        SELECT_BACKER = 9,
        PARTY_INFO = 10,
        LOGIN_BONUS = 11,
        REQUEST_COUNT = 12,
        NEW_INFO_NUM = 13,
        FRIEND_REQUEST = 14,
        WRITE_REVIEW = 15,
        COLLABORATION = 16,
        GET_FREE_TICKET = 17,
        GET_RED_TICKET = 18,
        PREMIUM_SLOT_LIMIT = 20,
        OPEN_RANK6 = 21,
        OPEN_RANK11 = 22,
        TICKET_TUTORIAL = 23,
        OPEN_STAGE = 24,
        ACHIEVEMENT_CLEAR = 25,
        ITEM_MIXED_APPEAL = 26,
        GENERIC_MESSAGE = 27,
        LIMIT_STAGE_CHECK = 28,
        RECIPE_LIST = 29,
        ITEMMASTER_NOTICE = 30,
        ENJOY_SLOT_POPUP = 31,
        /// <summary>
        /// This page and the other three in helpPages are opened by the default branch of
        /// OpenPhase.
        /// </summary>
        EVENT_ICON_HELP = 32,
        ACHIEVEMENT_WITH_STAGE = 33,
        SPECIAL_RAID_HELP = 34,
        GRANT_EXP_HELP = 35,
        SEARCH_END = 36,
        LATEST_INFO_DISPLAY = 37,
        AD_DISPLAY = 38,
        DROP_ITEM_WITH_STAGE = 39,
        DROP_ITEM_WITH_STAGE_RANK = 40,
        TC_LIST_POPUP = 41,
        TC_LIST_POPUP_TASK = 42,
        OPEN_EVENT_STAGE_RANK = 43,
        TARGET_ITEM_ROOT = 44,
        MENU_OPEN = 45,
        TUTORIAL_DRAW = 46,
        SCENE_MOVE = 47,
        /// <summary>
        /// Set by the manager's SceneReStart before it opens the next room, with the current pop-up
        /// phase kept beside it.
        /// </summary>
        ADD_SCENE = 48,
        GOTO_BATTLE = 49,
        TC_LIST_POPUP_AUTO = 50,
        NEW_USER_TC_LIST_POPUP_AUTO = 51,
        /// <summary>
        /// The price window can lead back here by the back key, and a return from an add-on screen
        /// refreshes its contents.
        /// </summary>
        SUBJUGATION_INFO = 52,
        SUBJUGATION_RESULT = 53,
        REWARD_CLEAR = 54,
        REWARD_LIST_POPUP = 55,
        EVENT_BANNER_INFO = 56,
        PURCHASE_STAGE_POPUP = 57,
        MOVE_WORLD_POPUP = 58,
        TUTORIAL_STORY = 59,
        FRONTIER_RANK_LIST = 60,
        FRONTIER_SWEET_RESULT = 61,
        FRONTIER_AREA_OPEN_CHECK = 62,
        FRONTIER_OPEN_AREA_EFFECT = 63,
        FRONTIER_OPEN_RANK_EFFECT = 64,
        FRONTIER_CLOSE_STAGE_NOTIFY = 65,
        FRONTIER_BONUS_INFO = 66,
        SHOW_WEB_INFO = 67,
        GO_INFO_SCENE = 68,
        FRONTIER_FRIEND_BONUS_INFO = 69,
        BACKER_COUNT_RESET_CONFIRM = 70,
        STAGE_SELECT_COMPOSITE = 71,
        TICKET_GUIDE_POPUP = 72,
        TICKET_GUIDE_HELP = 73,
        RETRY_BUTTON_HELP = 74,
        SSS_BONUS_STAGE_CHECK_POPUP = 75,
        OPEN_EVENT_STAGE_SELECT_LIST = 76,
        KAKUSEI_MATERIAL_FLOOR_CHECK = 77,
        SLOT_REDRAW_REDUME = 78,
        EQUIP_RECOMMEND_ITEM_LIST = 79,
        EQUIP_RECOMMEND_USE_CONFIRM = 80,
        EQUIP_RECOMMEND_DECK_CONFIRM = 81,
        EQUIP_RECOMMEND_INTRUSION_BATTLE = 82,
    }

    public bool GeteffectFlg() => effectFlg;

    /// <summary>
    /// Callers mostly pass the same value twice; LeaveStage passes NONE as the pop-up when it
    /// returns to a stage list, and SceneReStart passes on the pop-up phase already set.
    /// </summary>
    public void ChangeStagePhase(STAGE_PHASE phase, STAGE_PHASE popup) => throw new NotImplementedException();

    public void ChangeStagePhaseWaitResume() => throw new NotImplementedException();

    public void InitStageSelect() => throw new NotImplementedException();

    public void StartSelectStage() => throw new NotImplementedException();

    /// <summary>
    /// Reached whenever SELECT_STAGE opens, as that phase has no window of its own.
    /// </summary>
    public void CheckEffectCount() => throw new NotImplementedException();

    public void StartNexEffect() => throw new NotImplementedException();

    public void CheckNextStageEffect() => throw new NotImplementedException();

    public IEnumerator ChangeAddingScene(QorSceneManager.SCENE scene) => throw new NotImplementedException();

    public void LastInit() => throw new NotImplementedException();

    public void StartMoveWorld() => throw new NotImplementedException();

    public IEnumerator WaitMoveWorldProcessing(bool init) => throw new NotImplementedException();

    public void StartPlanetAreaSelect(int areaId) => throw new NotImplementedException();

    public void UpdateChangeWorldUI(bool state) => throw new NotImplementedException();

    public void UpdatePlanetAreaSelectUI(bool show) => throw new NotImplementedException();

    public void HidePlanetAreaSelectUI() => throw new NotImplementedException();

    public void SceneReStart() => throw new NotImplementedException();

    /// <summary>
    /// Run as a routine in two cases: after an absence longer than OverResumeTime, and when an hour
    /// has passed over an untouched map.
    /// </summary>
    public IEnumerator ResumeReturnFunc() => throw new NotImplementedException();

    /// <summary>
    /// Called after a shorter absence that still exceeds ServerTimeAge, 30 seconds.
    /// </summary>
    public void StartGetServerTime() => throw new NotImplementedException();

    /// <summary>
    /// Called when the absence exceeds OverResumeTime while InitStageSelect is set.
    /// </summary>
    public void RestartGame() => throw new NotImplementedException();

    public void CheckBackSlotCheck() => throw new NotImplementedException();

    public IEnumerator ChangeLoginScene(bool isFade) => throw new NotImplementedException();

    public void StartHelpOpenClose() => throw new NotImplementedException();

    public void StartHelpClose() => throw new NotImplementedException();

    public void GotoTicketGuidePopUp() => throw new NotImplementedException();

    public void GotoLimitRankingDataScene(int stageID) => throw new NotImplementedException();

    public void FinIconOpenEffect() => throw new NotImplementedException();

    public IEnumerator WaitBattlePanelTween() => throw new NotImplementedException();
}

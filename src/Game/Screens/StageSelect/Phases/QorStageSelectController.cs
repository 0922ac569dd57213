using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Phases;

/// <summary>
/// Controls which part of the map screen is in front. All changes go through <see cref="ChangeStagePhase"/>, which opens the window of the new phase.
/// Announcements after a start or a return wait in a queue and are shown one by one.
/// </summary>
public partial class QorStageSelectController : Component
{
    public QorStageSelectManager sManager;

    /// <summary>The change that waits until the map is up to date.</summary>
    internal STAGE_PHASE WaitPhase { get; private set; }

    STAGE_PHASE WaitPopUp;

    /// <summary>A queued effect is in front of the map.</summary>
    bool effectFlg;

    /// <summary>The place to return to.</summary>
    public QorStageSelectMenuEventReturn eventReturn { get; } = new();

    public enum STAGE_PHASE
    {
        NONE = 0,
        INIT_API = 1,
        SELECT_STAGE = 2,
        DRAW_LIMIT_USED = 3,
        EVENT_STAGE_LIST = 4,
        STAGE_SELECT_LIST = 5,
        OPEN_HELP = 6,
        RANK_LIST = 7,
        NEED_COIN = 8,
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
        ADD_SCENE = 48,
        GOTO_BATTLE = 49,
        TC_LIST_POPUP_AUTO = 50,
        NEW_USER_TC_LIST_POPUP_AUTO = 51,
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

        /// <summary>Things of which the last start of the game has shown nothing (<see cref="Unseen"/>).</summary>
        UNSEEN_THINGS = 83,

        /// <summary>The greeting for the first visit to the medal house, which then opens.</summary>
        CASINO_WELCOME = 84,
    }

    static QorFadeSingleton Fades => QorFadeSingleton.Instance;

    static QorMaskManager Masks => QorMaskManager.Instance;

    /// <param name="popup">The phase to restore when a screen over the map is closed.</param>
    public void ChangeStagePhase(STAGE_PHASE phase, STAGE_PHASE popup)
    {
        if (sManager.IsResume)
        {
            DeferPhase(phase, popup);
            return;
        }

        var previous = sManager.StagePhase;
        // A check between the list and the ranks is no place to return to.
        if (phase != STAGE_PHASE.RANK_LIST || sManager.OldPhase != STAGE_PHASE.EVENT_STAGE_LIST
            || previous is not (STAGE_PHASE.KAKUSEI_MATERIAL_FLOOR_CHECK or STAGE_PHASE.LIMIT_STAGE_CHECK))
            sManager.OldPhase = previous;
        if (phase == STAGE_PHASE.STAGE_SELECT_LIST && sManager.SelectCompositeGroupID == 0 && Rules.CheckCompositeStage(sManager.SelectStageID))
            phase = STAGE_PHASE.STAGE_SELECT_COMPOSITE;
        sManager.StagePhase = phase;
        sManager.PopUpPhase = popup;
        sManager.sMenuController.SetWaitTapBackKey();
        OpenPhase(phase, previous);
    }

    void DeferPhase(STAGE_PHASE phase, STAGE_PHASE popup)
    {
        if (Run.Handover.NextAddScene != SCENE.STAGE_SELECT)
        {
            if (phase != STAGE_PHASE.ADD_SCENE)
                return;
            if (sManager.StagePhase != STAGE_PHASE.ADD_SCENE)
                sManager.OldPhase = sManager.StagePhase;
            sManager.StagePhase = STAGE_PHASE.ADD_SCENE;
        }
        else if (sManager.StagePhase != STAGE_PHASE.ADD_SCENE || QorSceneManager.Instance.GetNowScene() != SCENE.TICKET)
        {
            (WaitPhase, WaitPopUp) = (phase, popup);
            sManager.ChangeSceneWaitResume = true;
        }
    }

    public void ChangeStagePhaseWaitResume() => ChangeStagePhase(WaitPhase, WaitPopUp);

    public void InitStageSelect() => ChangeStagePhase(STAGE_PHASE.INIT_API, sManager.PopUpPhase);

    /// <summary>Shows the next task of the queue; when it is empty, the player gets the map.</summary>
    public void CheckEffectCount()
    {
        // Otherwise a list or the menu has only begun to slide away.
        var isMapFree = effectFlg || sManager.StagePhase == STAGE_PHASE.INIT_API;
        effectFlg = false;
        sManager.ArrangeTasks();
        if (sManager.GetTask() is { Count: > 0 })
            StartNexEffect();
        else
            StartRoutine(FinAllEffect(isMapFree));
    }

    void StartNexEffect()
    {
        effectFlg = true;
        var next = sManager.GetTopTask();
        ChangeStagePhase(next, next);
    }

    /// <summary>Called once by each queued effect when it has closed.</summary>
    public void CheckNextStageEffect()
    {
        sManager.DropTopTask();
        CheckEffectCount();
    }

    public bool GeteffectFlg() => effectFlg;

    /// <summary>Called when a window is missing: a queued effect is skipped, and a tap returns to the map.</summary>
    internal void NothingToShow()
    {
        if (effectFlg && sManager.GetTopTask() == sManager.StagePhase)
        {
            sManager.DropTopTask(wasSeen: false);
            CheckEffectCount();
        }
        else
            ReturnToMap();
    }

    /// <summary>Uncovers the map.</summary>
    internal void ReturnToMap()
    {
        sManager.UpdateMask(false);
        sManager.UpdateDragStageState(true);
        ChangeStagePhase(STAGE_PHASE.SELECT_STAGE, STAGE_PHASE.NONE);
    }

    IEnumerator FinAllEffect(bool isMapFree)
    {
        sManager.sMenuController.SetWaitTapBackKey(isMapFree);
        Run.Untold.ForgetThings();
        var phase = sManager.StagePhase;
        yield return Wait.FrameEnd;
        // Something was opened in the same frame: it stays in front.
        if (sManager.StagePhase != phase && sManager.StagePhase != STAGE_PHASE.SELECT_STAGE)
            yield break;

        Run.EndVictory();
        sManager.PopUpPhase = STAGE_PHASE.NONE;
        sManager.StagePhase = sManager.OldPhase = STAGE_PHASE.SELECT_STAGE;
        eventReturn.Init(false);
        var tutorial = sManager.sTutorialManager;
        if (!tutorial.IsTutorial)
            sManager.UpdateDragStageState(true);
        sManager.UpdateMask(false);
        if (isMapFree)
            Masks.GiveTouchesFree(QorMaskManager.MaskType.StageSelectMask);
        if (sManager.ResultEffect)
            sManager.sBattle.startResultEffect();
        if (sManager.MoveTreasureShip.Count > 0)
            sManager.TreasureShipController.Alive()?.startMoveShip();
        if (tutorial.IsTutorial)
            tutorial.SetArrow();
        sManager.sMiscellaneous.CheckEventStageMark();
        sManager.StageIconBaseMoveManager.UpdateCursorUI();
        sManager.StageIconBaseMoveManager.ResetFocusTreasureShip();
        sManager.StageIconBaseMoveManager.ResetFocusMapleShip();
        if (sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP && tutorial.TutorialsType != TutorialsType2.FinFrontierTutorial)
            sManager.TargetItem.Alive()?.UpdateTargetItem();
    }

    /// <summary>Lays another screen over the map. Callers start the routine on this component.</summary>
    public IEnumerator ChangeAddingScene(SCENE scene)
    {
        ChangeStagePhase(STAGE_PHASE.SCENE_MOVE, sManager.PopUpPhase);
        sManager.sMiscellaneous.StartSceneMoveFunc();
        if (Run.isCasinoResume)
            Run.isCasinoResume = false;
        else
        {
            var time = Run.FadeTime + 0.2f;
            yield return Fades.StartRoutine(scene is SCENE.CASINO_ENTRANCE or SCENE.CASINO_POKER or SCENE.CASINO_SLOT or SCENE.CASINO_PRIZE
                ? Fades.WaitTipsOut(time, true)
                : Fades.WaitBlackOut(time));
        }

        sManager.UpdateMask(false);
        ChangeStagePhase(STAGE_PHASE.ADD_SCENE, sManager.PopUpPhase);
        sManager.sResumeController.CheckDisabledScene();
        sManager.sMiscellaneous.EndSceneMoveFunc();
        if (scene == SCENE.CASINO_SLOT)
            yield return WaitDownloadQuestion(QorGenericFunction.LOADING_TYPE.CASION_SLOT);
        QorSceneManager.Instance.AddingScene(scene);
    }

    /// <summary>The map must not restart while the question is open.</summary>
    IEnumerator WaitDownloadQuestion(QorGenericFunction.LOADING_TYPE download)
    {
        sManager.WaitDowmloadSizeDialog = true;
        yield return Rules.StartRoutine(Rules.WaitDownloadDialogCheck(download));
        sManager.WaitDowmloadSizeDialog = false;
    }
}

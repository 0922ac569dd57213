namespace Vantoria.Game.Screens.Older.Map;

/// <summary>Shared by the parts of the older map: references to the scene, and the state of the map.</summary>
public abstract partial class QorStageSelectVariable : MapBase
{
    /// <summary>The map's present phase, the previous one, and the open pop-up.</summary>
    internal PHASE StagePhase, OldPhase, PopUpPhase;

    /// <summary>The menu, the ranks of the chosen stage, and the help.</summary>
    internal MENU_STATE MenuState = MENU_STATE.CLOSE, LevelState = MENU_STATE.CLOSE, HelpState = MENU_STATE.CLOSE;

    internal QorStageSelectUI.MENU_TYPE MenuType;

    /// <summary>The open window of the battle plan.</summary>
    internal WINDOW_TYPE WindowType;

    /// <summary>0 in landscape, 1 in portrait.</summary>
    internal int GUIType;

    /// <summary>The map has not been seen yet.</summary>
    internal bool isSceneInit = true;

    /// <summary>When the game went to the background: UTC, in seconds since 1970.</summary>
    internal long ResumeTime;

    /// <summary>The game came back while a room lay above the map: the map is asked for again on the way back.</summary>
    internal bool AfterResume;

    /// <summary>The next thing to be seen waits until nothing is open.</summary>
    internal bool WaitResumePopUp;

    /// <summary>Time until which the menu stays closed.</summary>
    internal float menuOpenLockTime;

    public enum PHASE
    {
        NONE = 0,
        INIT = 1,
        GET_FIRST_DATA = 2,
        RE_GET_FIRST_DATA = 3,
        GET_CHARACTER_INFO = 4,
        GET_ALWAYS_DATA = 5,
        GET_HELPER_LIST = 6,
        UPDATE_PARAM = 7,
        GET_POPUP_INFO = 8,
        GET_TICKER = 9,
        GET_USER_DECK = 10,
        FIRST_OPEN_STAGE = 11,
        OPEN_STAGE = 12,
        RESULT_EFFECT = 13,
        ENTRY_MVPBOSS = 14,
        MOVE_MVPBOSS = 15,
        ESCAPE_MVPBOSS = 16,
        DEAD_MVPBOSS = 17,
        ADMIN_MESSAGE = 18,
        LOGIN_BONUS = 19,
        REQUEST_COUNT = 20,
        NEW_INFO_NUM = 21,
        FRIEND_REQUEST = 22,
        WRITE_REVIEW = 23,
        COLLABORATION = 24,
        GET_FREE_TICKET = 25,
        GET_RED_TICKET = 26,
        PREMIUM_SLOT_LIMIT = 27,
        FIRST_BILLING_INFO = 28,
        TICKET_TUTORIAL = 29,
        TUTORIALS_BONUS = 30,
        QUEST_CLEAR = 31,
        LIMIT_CHECK = 32,
        DRAW_LIMIT_USED = 33,
        NEED_COIN = 34,
        NEED_NPC = 35,
        OPEN_RANK6 = 36,
        EVENT_STAGE_LIST = 37,
        SELECT_BACKER = 38,
        PARTY_INFO = 39,
        MOVE_SHIP = 40,
        STAGE_SELECT_LIST = 41,
        LEVEL_SELECT = 42,
        SELECT_STAGE = 43,
        SSS_BONUS_CHECK = 44,
        ADD_SCENE = 45,
    }

    public enum MENU_STATE
    {
        OPEN = 0,
        SECOND = 1,
        CLOSE = 2,
    }

    /// <summary>Where a boss walks on the map: to the top right and so on.</summary>
    public enum DIRECTION
    {
        TR = 0,
        TL = 1,
        BR = 2,
        BL = 3,
    }

    public enum WINDOW_TYPE
    {
        NONE = 0,
        HELPER = 1,
        PARTY = 2,
    }
}

namespace Vantoria.Game.Screens;

/// <summary>Switches the screens of the game.</summary>
public class QorSceneManager : Component
{
    /// <summary>Which way up the layouts are now.</summary>
    internal SCREEN_ACPECT ScreenAcpect;

    static QorSceneManager? instance;

    /// <summary>Screens below 6 replace each other, the others are laid over the stage select; from 1000 up, what to do with those.</summary>
    public enum SCENE
    {
        TITLE = 0,
        LOGIN = 1,
        STAGE_SELECT = 2,
        BATTLE = 3,
        BATTLE_RESULT = 4,
        STORY = 5,
        RANKING = 6,
        INFOLIST = 7,
        EQUIP = 8,
        MEMBER_CHANGE = 9,
        QUEST = 10,
        ITEM_UPGRADE = 11,
        SKILL_UPGRADE = 12,
        MEMBER_UPGRADE = 13,
        FRIEND_LIST = 14,
        ADD_FRIEND = 15,
        PROFILE = 16,
        ITEMSELL = 17,
        TICKET = 18,
        SLOT = 19,
        OTHER = 20,
        MIXED = 21,
        CHARACTER_HELP = 22,
        LIST = 23,
        ACHIEVEMENT_LIST = 24,
        EMPLOYEESEARCH = 25,
        CASINO_POKER = 26,
        CASINO_SLOT = 27,
        CASINO_ENTRANCE = 28,
        CASINO_PRIZE = 29,
        MEMBER_PLUS_ONE = 30,
        POINT_EXCHANGE = 31,
        FRONTIER_EXCHANGE = 32,
        REMOVE_ADD = 1000,
        REMOVE_ADD_NEXT = 1001,
        JUMP_EQUIP = 1002,
    }

    public enum SCREEN_ACPECT
    {
        HORIZONTAL = 0,
        VERTICAL = 1,
    }

    public enum RestartType
    {
        Title = 0,
        Logo = 1,
    }

    public static QorSceneManager Instance => Objects.Only(ref instance);

    /// <summary>Shows another main screen; none exists so far.</summary>
    public void ChangeScene(SCENE scene)
    {
    }

    /// <summary>Begins again at the title; called by name when the patch server's content has changed.</summary>
    public void GameRestartPathHashCheck(bool deleteBattleResume) => GameRestart(deleteBattleResume, RestartType.Title);

    /// <summary>Begins again at the title or the logo; so far the screens stay.</summary>
    public void GameRestart(bool deleteBattleResume, RestartType restartType)
    {
    }
}

namespace Vantoria.Game.Data.Running;

// Open areas and stages, the state of the world map, and the changes between screens.
public partial class QorDynamicStatusManager
{
    public enum OPEN_STAGE_TYPE
    {
        NONE = 0,
        LEVEL = 1,
        STAGE = 2,
        AREA = 3,
        RANK6 = 4,
    }

    internal readonly ScreenHandover Handover = new();

    /// <summary>The next stage select is the first after login.</summary>
    internal bool GameStart = true;

    internal bool ReGetStartGameData;
    internal bool ReGetStartGamaData;

    /// <summary>The map has offered a friend last, so now it may teach something.</summary>
    internal bool IsLessonNext;

    // Each is set by one screen for the next and cleared when it was seen.
    internal bool ReturnTitleFlag;
    internal bool SetScreenOrientationInit;
    internal bool IsBackWorldMapFromMixedCheck;
    internal bool IsReturnToWorldMap;

    internal readonly QorCasinoInfo casinoInfo = new();

    /// <summary>Result of a partner's link; -1 for none.</summary>
    internal int UrlSchemePresentStat = -1;
    internal int UrlSchemePresentCollabId = -1;

    /// <summary>A stage opening that waits to be shown.</summary>
    internal int OpenStageID;
    internal OPEN_STAGE_TYPE OpenStageType;

    internal int NextArea = 1;
    internal int MaxAreaNum = 4;
    internal List<int> OpenAreaList = [];

    /// <summary>Open stages by area.</summary>
    internal Dictionary<int, List<int>> OpenStageList = [];

    /// <summary>Areas of ordinary stages, and event stages, whose survival battle is open.</summary>
    internal List<int> OpenSurvivalBattle = [];
    internal List<int> OpenUltimateBattle = [];
    internal bool OpenSuddenlyTecnicalFlag;

    /// <summary>Rows of the event stages and of the bosses that all players fight together.</summary>
    internal JsonList? StageEventData = [];
    internal JsonList? EntryMVPBoass = [];

    /// <summary>Bonuses of the stage that the player reads about, and its missions with their numbers.</summary>
    internal JsonList? BonusPowerList = [];
    internal List<int> StageMissions = [], StageMissionValues = [];

    internal int BonusPower;
    internal int NextBonusPowerTime;

    /// <summary>Notices and effects that the stage select still has to play; they outlive a change of screens.</summary>
    internal List<STAGE_PHASE> WorlMapTaskQue = [];

    internal DRAW_MAP_TYPE WorldMapDrawType;
    internal int SelectGalaxyID = 1;
    internal int FrontierOldOpenRank = -1;
    internal int FrontierOldSelectPlanetId = -1;
    internal int FrontierOldSelectPlanetIdTemp;

    /// <summary>Last scroll position of the planet list; -99999 if never shown.</summary>
    internal Vector2 FrontierPlanetScrollPosition = new(-99999, -99999);

    internal List<int> ClearGuerrillaBossStageId = [];
    internal string? NowEventStageLocalNotificationHash = "";

    void ClearStages()
    {
        Handover.NextAddScene = SCENE.STAGE_SELECT;
        GameStart = true;
        ReGetStartGameData = false;
        OpenStageID = 0;
        OpenStageType = OPEN_STAGE_TYPE.NONE;
        NextArea = 1;
        OpenAreaList.Clear();
        OpenStageList.Clear();
        OpenSurvivalBattle.Clear();
        OpenUltimateBattle.Clear();
        OpenSuddenlyTecnicalFlag = false;
        StageEventData?.Clear();
        BonusPowerList?.Clear();
        BonusPower = NextBonusPowerTime = 0;
    }
}

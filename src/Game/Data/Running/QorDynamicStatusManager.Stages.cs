namespace Vantoria.Game.Data.Running;

// Which areas and stages are open, what the server says of them, and where the player was on the map.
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

    /// <summary>The next stage select is the first after login.</summary>
    internal bool GameStart = true;

    /// <summary>The server didn't take a report, so the map asks for all of the player's data again.</summary>
    internal bool ReGetStartGameData;

    /// <summary>The last battle has opened harder ones; only the older map asks the server about them.</summary>
    internal bool ReGetStartGamaData;

    internal QorCasinoInfo casinoInfo { get; private set; } = new();

    /// <summary>Result of a partner's link; -1 for none.</summary>
    internal int UrlSchemePresentStat = -1;
    internal int UrlSchemePresentCollabId = -1;

    /// <summary>A stage opening that waits to be shown.</summary>
    internal int OpenStageID;
    internal OPEN_STAGE_TYPE OpenStageType;

    internal int MaxAreaNum = 4;
    internal List<int> OpenAreaList = [];

    /// <summary>Open stages by area.</summary>
    internal Dictionary<int, List<int>> OpenStageList = [];

    internal StageGains Gains { get; private set; } = new();
    internal PlanetBonuses PlanetBonuses { get; private set; } = new();

    /// <summary>Areas of ordinary stages, and event stages, whose survival battle is open.</summary>
    internal List<int> OpenSurvivalBattle = [];
    internal List<int> OpenUltimateBattle = [];
    internal bool OpenSuddenlyTecnicalFlag;

    /// <summary>Rows of the event stages and of the bosses that all players fight together.</summary>
    internal JsonList? StageEventData = [];
    internal JsonList? EntryMVPBoass = [];

    /// <summary>Event row of the coin dungeon that is open at the moment.</summary>
    internal JsonTable? PurchaseCoinDungeonData;

    /// <summary>When the server told of it: its remaining time counts from then.</summary>
    internal DateTime PurchaseCoinDungeonTime;

    internal bool PurchaseTimeLimitedStageFlag;

    /// <summary>Bonuses of the stage that the player reads about, and its missions with their numbers.</summary>
    internal JsonList? BonusPowerList = [];
    internal List<int> StageMissions = [], StageMissionValues = [];

    /// <summary>Notices and effects that the stage select still has to play; they outlive a change of screens.</summary>
    internal List<STAGE_PHASE> WorlMapTaskQue = [];

    internal DRAW_MAP_TYPE WorldMapDrawType;

    // Where the player was among the planets before a battle; -1 for nowhere.
    internal int FrontierOldOpenRank = -1, FrontierOldSelectPlanetId = -1;
    internal int FrontierOldSelectPlanetIdTemp;

    internal List<int> ClearGuerrillaBossStageId = [];
    internal string? NowEventStageLocalNotificationHash = "";

    void ClearStages()
    {
        GameStart = true;
        ReGetStartGameData = ReGetStartGamaData = false;
        casinoInfo = new();
        OpenStageID = 0;
        OpenStageType = OPEN_STAGE_TYPE.NONE;
        OpenAreaList.Clear();
        OpenStageList.Clear();
        OpenSurvivalBattle.Clear();
        OpenUltimateBattle.Clear();
        OpenSuddenlyTecnicalFlag = false;
        Gains = new();
        PlanetBonuses = new();
        StageEventData?.Clear();
        EntryMVPBoass?.Clear();
        PurchaseCoinDungeonData = null;
        PurchaseTimeLimitedStageFlag = false;
        BonusPowerList?.Clear();
        StageMissions.Clear();
        StageMissionValues.Clear();
        WorlMapTaskQue.Clear();
        WorldMapDrawType = DRAW_MAP_TYPE.WORLD_MAP;
        FrontierOldOpenRank = FrontierOldSelectPlanetId = -1;
        FrontierOldSelectPlanetIdTemp = 0;
        ClearGuerrillaBossStageId.Clear();
    }
}

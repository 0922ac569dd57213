namespace Vantoria.Game.Data.Achievements;

/// <summary>Lists and counts that the achievement manager has collected from tables and the inventory.</summary>
public partial class QorQuestAchievementManagerParamater : Component
{
    // Each player's own: the number of his save slot follows.
    public const string NewQuestIDList = "NewQuestIDList", UpdateTo3030QuestID = "UpdateTo3030QuestID";

    internal int TotalWeaponGetNum, TotalAccseGetNum, TotalDressGetNum, TotalPrincessAccseGetNum, TotalRecipeGetNum, TotalEvolutionSupporter,
        TotalHeroWeaponKindGetNum;

    /// <summary>Achievements still open, with their rows.</summary>
    internal readonly Dictionary<int, int> CheckAchievementList = [];

    internal readonly List<int> LvUpAchievementIDList = [];

    /// <summary>Stages that give a ticket for all missions of a rank.</summary>
    internal readonly List<int> TicketGuideIDList = [];

    // Achievements about stages, by their conditions.
    internal readonly List<int> StageClearAchivementIDList = [], StageClearTimeAchivementIDList = [], ClearSpecificStageAchivementIDList = [],
        KickCountUnderAchivementIDList = [], GetCoinCountUnderAchivementIDList = [], ClearTreasureShipAchievementIDList = [],
        AnyStageClearAchievementIDList = [], AnyStageClearOnlyNormalJobAchievementIDList = [], AnyStageClearNoKakuseiJobAchievementIDList = [],
        StageAndRankClearOnlyNormalJobAchievementIDList = [], StageAndRankClearNoKakuseiJobAchievementIDList = [],
        StageKickCountUnderAchivementIDList = [], AnyStageClearTargetJobAchievementIDList = [], GetCharaAchivementIDList = [];

    /// <summary>Achievement ids by area, or by stage for event stages.</summary>
    internal readonly Dictionary<int, List<int>> AllAchievementWithStageIDList = [];

    /// <summary>Achievement ids by stage.</summary>
    internal readonly Dictionary<int, List<int>> AchievementWithOneStageIDList = [];

    /// <summary>Achievement ids by area or stage, for the visible part of the map.</summary>
    internal readonly Dictionary<int, List<int>> AchievementWithStageIDList = [];

    internal bool InitAchievementWithStageIDList;

    internal readonly HashSet<int> MapleShipAreaIDList = [];
    internal readonly List<int> MapleShipAchieventIdList = [];
    internal readonly Dictionary<int, int> MapleShipStageIDMap = [];

    private protected readonly Dictionary<QuestAchievementCondition, List<int>> stageConditions;

    static QorQuestAchievementManager? instance;

    public QorQuestAchievementManagerParamater() => stageConditions = new()
    {
        [QuestAchievementCondition.StageClear] = StageClearAchivementIDList,
        [QuestAchievementCondition.StageClearTime] = StageClearTimeAchivementIDList,
        [QuestAchievementCondition.ClearSpecificStage] = ClearSpecificStageAchivementIDList,
        [QuestAchievementCondition.KickCountUnder] = KickCountUnderAchivementIDList,
        [QuestAchievementCondition.GetCoinCountUnder] = GetCoinCountUnderAchivementIDList,
        [QuestAchievementCondition.ClearTreasureShip] = ClearTreasureShipAchievementIDList,
        [QuestAchievementCondition.AnyStageClear] = AnyStageClearAchievementIDList,
        [QuestAchievementCondition.AnyStageClearOnlyNormalJob] = AnyStageClearOnlyNormalJobAchievementIDList,
        [QuestAchievementCondition.AnyStageClearNoKakuseiJob] = AnyStageClearNoKakuseiJobAchievementIDList,
        [QuestAchievementCondition.StageAndRankClearOnlyNormalJob] = StageAndRankClearOnlyNormalJobAchievementIDList,
        [QuestAchievementCondition.StageAndRankClearNoKakuseiJob] = StageAndRankClearNoKakuseiJobAchievementIDList,
        [QuestAchievementCondition.StageKickCountUnder] = StageKickCountUnderAchivementIDList,
        [QuestAchievementCondition.AnyStageClearTargetJob] = AnyStageClearTargetJobAchievementIDList,
    };

    public static QorQuestAchievementManager Instance => Objects.Only(ref instance);

    public enum QuestAchievementCondition
    {
        All = -1,
        PlayerLevel = 1,
        ItemGetRecipe = 10,
        ItemGetWeapon = 11,
        ItemGetAccse = 12,
        ItemGetDress = 13,
        ItemGetPrincessAccse = 14,
        ItemGetHeroWeapon = 15,
        GetChara = 52,
        GetEvolutionSupporter = 60,

        /// <summary>Only the server counts these.</summary>
        SearchTimes = 61,

        DefeatMonsterBoss = 101,
        FirstBattleMonsterMVPBoss = 102,
        DefeatMonsterMVPBoss = 103,
        DefeatRareMonsterTimes = 104,
        ClearAreaAllStage = 201,
        ClaerAreaAllStageStart3 = 202,
        ClaerStageCount = 203,
        ClearAreaAllRank10 = 204,
        ClaerAreaAllStageRank10Start3 = 205,
        ClearAreaAllRank15 = 206,
        ClaerAreaAllStageRank15Start3 = 207,
        StageClear = 250,
        StageClearTime = 253,
        ClearSpecificStage = 254,
        KickCountUnder = 257,
        GetCoinCountUnder = 258,
        ClearTreasureShip = 259,
        AnyStageClear = 260,
        AnyStageClearOnlyNormalJob = 261,
        AnyStageClearNoKakuseiJob = 262,
        StageAndRankClearOnlyNormalJob = 263,
        StageAndRankClearNoKakuseiJob = 264,
        StageKickCountUnder = 267,
        AnyStageClearTargetJob = 268,
        BattleKickTimes = 301,
        GetCoinNumber = 401,
        GetGoldenBoxNumber = 402,
        GetGemBoxNumber = 403,
        UserLevel = 500,
        Member1Level = 501,
        ItemMaxTimes = 601,
        UpgradeItemTimes = 602,
        UpgradeRareItemStar1 = 603,
        UpgradeRareItemStar2 = 604,
        UpgradeRareItemStar3 = 605,
        UpgradeRareItemStar4 = 606,
        UpgradeRareItemStar5 = 607,
        UpgradeRareItemStar6 = 608,
        UpgradeRareItemStar7 = 609,
        UpgradeRareItemStar8 = 610,
        UpgradeRareItemStar9 = 611,
        UpgradeItemMaxID = 620,
        SkillLevel1 = 701,
        HelpCallTimes = 801,

        /// <summary>Reported by the client: a finished lesson, or the first visit to a place.</summary>
        Lesson = 900,

        /// <summary>Reached by completing other achievements.</summary>
        Group = 901,

        TransMember1Level = 1101,
        TransSkillLevel1 = 1301,

        /// <summary>Only the server counts these.</summary>
        CasinoTimes = 2000,
        GiftsOfMonth = 2101,
        WinsOfMonth = 2102,
        ContestsOfMonth = 2103,
        EmptiedShip = 2104,
        FinishedThings = 2105,
    }

    /// <summary>How a value is held against the one that an achievement asks for.</summary>
    public enum CompareType
    {
        Equal = 0,
        MoreThan = 1,
        LessThan = 2,
        MoreThanAndEqual = 3,
        LessThanAndEqual = 4,
    }

    /// <summary>Kinds of party with which a stage was cleared.</summary>
    public enum CLEAR_JOB_TYPE
    {
        ONLY_NORMAL = 0,
        NO_KAKUSEI = 1,
        ONLY_NORMAL_STAGE_RANK = 2,
        NO_KAKUSEI_STAGE_RANK = 3,
    }
}

namespace Vantoria.Game.Features.Achievements;

/// <summary>What an achievement can ask for.</summary>
public partial class QorQuestAchievementManagerParamater : Component
{
    /// <summary>Stages that have achievements of their own.</summary>
    internal readonly List<int> AchievementWithOneStageIDList = [];

    public enum QuestAchievementCondition
    {
        All = -1,
        ItemGetRecipe = 10,
        ItemGetWeapon = 11,
        ItemGetAccse = 12,
        ItemGetDress = 13,
        ItemGetPrincessAccse = 14,
        ItemGetHeroWeapon = 15,
        GetChara = 52,
        GetEvolutionSupporter = 60,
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
        TransMember1Level = 1101,
        TransSkillLevel1 = 1301,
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

    /// <summary>With what a party a stage was cleared.</summary>
    public enum CLEAR_JOB_TYPE
    {
        ONLY_NORMAL = 0,
        NO_KAKUSEI = 1,
        ONLY_NORMAL_STAGE_RANK = 2,
        NO_KAKUSEI_STAGE_RANK = 3,
    }
}

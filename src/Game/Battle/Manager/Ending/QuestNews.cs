/*
 * Turns the finished battle into checks on the quest manager and ends by asking it to update its
 * list. Tell is the only way in, and the other methods each handle one group of conditions for it.
 * They read the shared Run, User and Tables state, which must already hold this battle's outcome.
 * Amounts are compared by MoreThanAndEqual, while areas, items and the values looked up for
 * enemies have to match exactly. Enemies, totals and areas are reported after a defeat too; the
 * stage and the jobs only after a win.
 */
using CompareType = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.CompareType;
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;
using JobType = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.CLEAR_JOB_TYPE;

namespace Vantoria.Game.Battle.Manager;

/// <summary>What a battle means for the player's quests.</summary>
internal static class QuestNews
{
    /// <summary>
    /// Size of the grid that ClearedRanks builds. Stages and ranks beyond it are not counted, so an
    /// area adds at most 7 * 15 = 105 to the total.
    /// </summary>
    const int StagesOfArea = 7, RanksOfStage = 15;
    /// <summary>
    /// The boss number sits in the tens and hundreds digits of an enemy's id: 12805 / 10 % 100 is
    /// 80, a boss, while 12795 gives 79, none.
    /// </summary>
    const int FirstBossNumber = 80, FirstEvolvedJob = 600;

    /// <summary>
    /// Tell alone tests whether the manager is alive; the other methods rely on that.
    /// </summary>
    static QorQuestAchievementManager Quests => QorQuestAchievementManager.Instance;

    /// <summary>Tells the quests all that the battle may have fulfilled, once the server has taken the report.</summary>
    /// <param name="isTimed">The stage counts the time until it is cleared.</param>
    public static void Tell(bool isTimed)
    {
        if (Quests.Alive() == null)
            return;
        var battle = Run.BattleData;
        var result = battle.BattleResultHash ?? [];
        // Covers all enemies listed in the waves, beaten or not; CheckEnemy tells them apart by
        // deadFlg.
        foreach (var pop in (battle.waveDatas ?? []).SelectMany(wave => wave.enemyPops))
            CheckEnemy(pop);
        CheckTotal(Condition.DefeatRareMonsterTimes, result, "rare_monster_total");
        CheckAreas();
        CheckTotal(Condition.BattleKickTimes, result, "zubo_total");
        CheckTotal(Condition.GetCoinNumber, result, "coin_total");
        CheckTotal(Condition.GetGoldenBoxNumber, result, "goldbox_total");
        CheckTotal(Condition.GetGemBoxNumber, result, "gembox_total");
        Quests.CheckQuestNewClearedByCondition(Condition.UserLevel, User.GetLevel(), CompareType.MoreThanAndEqual);
        Quests.CheckQuestNewClearedByCondition(Condition.ItemMaxTimes, User.GetAllItemMasterCount(), CompareType.MoreThanAndEqual);
        CheckMasteredEquipment();
        if (Run.SelectBattleResult == QorDynamicStatusManager.BattleResult.Win)
            CheckClearedStage(battle);
        // Does not ask for a win, unlike the checks around it.
        if (isTimed)
            Quests.StageClearTimeAchievementCheck(Run.SelectStageID, Run.SelectStageLV, Run.SelectStageClearTime);
        if (Run.SelectBattleResult == QorDynamicStatusManager.BattleResult.Win)
            CheckWinner();
        // Stays behind all checks, so that one request serves the whole battle.
        Quests.RequestUpdateQuestListData(null);
    }

    /// <summary>
    /// A boss is reported for having been met, and whatever was beaten for its defeat, so a beaten
    /// boss is reported under two conditions. Id 0 and ids that the table lacks are passed over.
    /// </summary>
    static void CheckEnemy(EnemyPopInfo2 pop)
    {
        if (pop.enemyID == 0 || Tables.GetTableData("enemys") is not { } enemies || !enemies.ContainsId(pop.enemyID))
            return;
        // The enemy's kind is part of its id.
        var isBoss = pop.enemyID / 10 % 100 >= FirstBossNumber;
        if (isBoss)
            Check(Condition.FirstBattleMonsterMVPBoss, "quest_battle");
        if (pop.deadFlg)
            Check(isBoss ? Condition.DefeatMonsterMVPBoss : Condition.DefeatMonsterBoss, "quest_knockdown");

        // Takes two lookups: the column in the enemy's row gives a row of mst_achievements, and
        // condition1_num_1 there is the value to report. A missing column, or a 0 in either place,
        // reports nothing.
        void Check(Condition condition, string column)
        {
            var quest = enemies.ContainsKey(column) ? enemies.GetIntFromId(pop.enemyID, column) : 0;
            var value = quest > 0 ? Tables.GetIntFromLabel("mst_achievements", quest, "condition1_num_1") : 0;
            if (value > 0)
                Quests.CheckQuestNewClearedByCondition(condition, value, CompareType.Equal);
        }
    }

    static void CheckTotal(Condition condition, JsonTable result, string key)
    {
        // Read as long and capped, because the check takes an int: 3,000,000,000 is reported as
        // 2,147,483,647 instead of wrapping to a negative number. Without the key nothing is
        // reported, not even 0.
        long total = 0;
        if (result.Read(key, ref total))
            Quests.CheckQuestNewClearedByCondition(condition, (int)Math.Min(total, int.MaxValue), CompareType.MoreThanAndEqual);
    }

    /// <summary>Reports areas in which all missions of all stages are done, up to a rank, and the total of completed ranks.</summary>
    static void CheckAreas()
    {
        if (Tables.GetTableData("areadata") is not { } areas)
            return;
        var total = 0;
        for (var row = 0; row < areas.GetDataCount(); row++)
        {
            var area = areas.GetIntFromIndex(row, "id");
            var clear = ClearedRanks(area, areas.GetIntFromIndex(row, "stage_num"));
            // Cells hold 0 or 1, so the sum is a count: three stages with five completed ranks
            // each add 15.
            total += clear.Sum(ranks => ranks.Sum());
            // The same grid is tested at all three depths, and each one that passes reports the
            // area under its own condition.
            foreach (var (condition, ranks) in (ReadOnlySpan<(Condition, int)>)
                [(Condition.ClaerAreaAllStageStart3, 5), (Condition.ClaerAreaAllStageRank10Start3, 10),
                    (Condition.ClaerAreaAllStageRank15Start3, 15)])
            {
                if (QorGenericFunction.Instance.Check3StarClear(clear, ranks))
                    Quests.CheckQuestNewClearedByCondition(condition, area, CompareType.Equal);
            }
        }
        Quests.CheckQuestNewClearedByCondition(Condition.ClaerStageCount, total, CompareType.MoreThanAndEqual);
    }

    /// <summary>Cleared ranks by stage: 1 for one that was cleared with all its missions.</summary>
    static int[][] ClearedRanks(int area, int stages)
    {
        // The size is the same for all areas; stages that an area lacks keep their zeros.
        int[][] clear = [.. Enumerable.Range(0, StagesOfArea).Select(_ => new int[RanksOfStage])];
        // Stage numbers start at 1, grid rows at 0: stage 3 of area 12 has the id 1203 and fills
        // row 2.
        for (var stage = 1; stage <= Math.Min(stages, StagesOfArea); stage++)
        {
            // The first stage that is unknown or not open ends the search, so later ones stay 0
            // whatever their data say.
            if (User.GetStageClearData(area * 100 + stage) is not { Open: true } known)
                break;
            // A rank needs three entries other than 0 at the start of its list. A shorter list
            // gives 0, and further entries don't matter.
            for (var rank = 0; rank < Math.Min(known.Mission.Count, RanksOfStage); rank++)
                clear[stage - 1][rank] = known.Mission[rank] is [not 0, not 0, not 0, ..] ? 1 : 0;
        }
        return clear;
    }

    static void CheckMasteredEquipment()
    {
        if (User.CharaInfo is not { } hero)
            return;
        foreach (var id in (ReadOnlySpan<int>)[hero.weaponItemId, hero.acceItemId, hero.princessItemId, .. hero.princessAcceItemId])
        {
            // Ids without item info are skipped here, as are items that can still be upgraded.
            if (User.GetItemInfo(id) is { IsFullyUpgraded: true })
                Quests.CheckQuestNewClearedByCondition(Condition.UpgradeItemMaxID, id, CompareType.Equal);
        }
    }

    static void CheckClearedStage(QorBattleData2 battle)
    {
        var (stage, rank, shots) = (Run.SelectStageID, Run.SelectStageLV, battle.GetTotalShotCount(false));
        // The map looks for won stages, too. But an isle that has drifted on by then is not known there any more.
        if (QorGenericFunction.Instance.IsEventStage(stage))
            Quests.CheckStageClearAchivement();
        // StageMissions.Rate fills completeMissions, so it must have run for this battle before.
        Quests.CheckClearSpecificStageAchivement(stage, rank, battle.completeMissions);
        Quests.StageClearUnderAchievementCheck(stage, rank, Condition.KickCountUnder, shots);
        Quests.StageClearUnderAchievementCheck(stage, rank, Condition.GetCoinCountUnder, battle.GetTotalCrownCount());
        Quests.StageClearKickUnderAchievementCheck(stage, shots);
    }

    static void CheckWinner()
    {
        var stage = Run.SelectStageID;
        if (QorBattleManager.IsTreasureShip)
            Quests.CheckClearTreasureShipAchivement(stage);
        // The treasure ship is reported even during the tutorial; everything below waits until it
        // is finished.
        if (!User.GetTutorialsList(TutorialsType2.FinishTutorial))
            return;
        Quests.CheckClearAnyStageAchivement();
        if (HasOnlyFirstJobs())
        {
            Quests.CheckClearAnyStageAndJobAchivement(JobType.ONLY_NORMAL);
            Quests.CheckClearAnyStageAndJobAchivement(JobType.ONLY_NORMAL_STAGE_RANK);
        }
        if (HasNoEvolvedJob())
        {
            Quests.CheckClearAnyStageAndJobAchivement(JobType.NO_KAKUSEI);
            Quests.CheckClearAnyStageAndJobAchivement(JobType.NO_KAKUSEI_STAGE_RANK);
        }
        // Looks at the player's own job only, not at the helper's or the party's, and converts it
        // before the check.
        Quests.CheckClearAnyStageAndTargetJob(stage, QorGenericFunction.Instance.ChangeTransJobIDtoNormalJobID(User.GetJobID()));
    }

    /// <summary>
    /// Without a helper, -1 goes through CheckOnlyNormalJob like a real job, so its answer to -1
    /// decides whether such a party can pass.
    /// </summary>
    static bool HasOnlyFirstJobs() => JobsOfBattle(noHelper: -1).All(QorGenericFunction.Instance.CheckOnlyNormalJob);

    /// <summary>
    /// A missing helper counts as 0, which is below FirstEvolvedJob and so can't spoil the result.
    /// Ids from 600 up are evolved unless one of the two exceptions applies.
    /// </summary>
    static bool HasNoEvolvedJob() => !JobsOfBattle(noHelper: 0).Any(job =>
        job >= FirstEvolvedJob && !QorGenericFunction.Instance.IsSSSHeroJobID(job) && !QorGenericFunction.Instance.IsDouwaJobID(job));

    /// <summary>
    /// A helper below level 1 is treated as none.
    /// </summary>
    static IEnumerable<int> JobsOfBattle(int noHelper) =>
        [User.GetJobID(), Run.BattleData.friendInfo is { charaLevel: >= 1 } helper ? helper.charaJob : noHelper, .. User.CharaInfo?.partyNpcIds ?? []];
}

/*
 * Sorts the stage achievements into lists by their condition and clears those that a won battle
 * fulfils. CheckStageClearAchivementList has to fill the lists first, and again whenever the
 * table's "mflg" column changes, as TakeSeason does. Each check then hands one list and a test to
 * Clear, which reads the condition columns, drops what is already cleared or still locked, and
 * passes the rest on to be stored for the server.
 */
namespace Vantoria.Game.Data.Achievements;

// Achievements that a won battle may clear.
public partial class QorQuestAchievementManager
{
    /// <summary>
    /// The order is that of the arguments of the test in Clear. A check that asks for two columns
    /// needs the first two to exist.
    /// </summary>
    static readonly string[] conditions = ["condition1_num_1", "condition1_num_2", "condition2"];

    /// <summary>At the login: groups the achievements about stages by their conditions.</summary>
    public void CheckStageClearAchivementList()
    {
        // The lists are emptied in place because stageConditions and the named fields share the
        // same objects. Without a table they stay empty.
        foreach (var list in stageConditions.Values)
            list.Clear();
        if (Table is not { } table)
            return;
        foreach (var (id, row) in Eligible(table))
        {
            // Conditions without a list are skipped; a row with condition1 = 250 goes to
            // StageClearAchivementIDList.
            if (TypeOf(table, row) == AchievementType.Stage
                && stageConditions.TryGetValue((QuestAchievementCondition)table.GetIntFromIndex(row, "condition1"), out var list))
                list.Add(id);
        }
    }

    /// <summary>Clears stage achievements by the server's records of all stages.</summary>
    public void CheckStageClearAchivement() => Clear(StageClearAchivementIDList, 3, (stage, rank, all) =>
        Rules.IsRankWon(stage, rank) && HasMissions(User.GetStageClearData(stage)?.Mission.ElementAtOrDefault(rank - 1) ?? [], all));

    /// <param name="mission">1 for each mission that was completed.</param>
    public void CheckClearSpecificStageAchivement(int _stageID, int _rankID, int[]? mission) => Clear(ClearSpecificStageAchivementIDList, 3,
        (stage, rank, all) => stage == _stageID && rank == _rankID && Rules.IsRankWon(stage, rank) && HasMissions(mission ?? [], all));

    /// <param name="type">Kicks or coins.</param>
    public void StageClearUnderAchievementCheck(int stageID, int rank, QuestAchievementCondition type, int val)
    {
        // The limit itself still counts: with a limit of 5, a value of 5 clears and 6 does not.
        if (type is QuestAchievementCondition.KickCountUnder or QuestAchievementCondition.GetCoinCountUnder)
            Clear(stageConditions[type], 3, (stage, wanted, limit) => stage > 0 && stage == stageID && wanted == rank && limit > 0 && val <= limit);
    }

    /// <summary>
    /// The second column holds the limit here, not a rank, so a win at any rank can count.
    /// </summary>
    public void StageClearKickUnderAchievementCheck(int stageID, int val) =>
        Clear(StageKickCountUnderAchivementIDList, 2, (stage, limit, _) => stage > 0 && stage == stageID && limit > 0 && val <= limit);

    /// <summary>
    /// Fractions count: for a limit of 60, a time of 60.0 clears and 60.5 does not.
    /// </summary>
    public void StageClearTimeAchievementCheck(int stageID, int rank, float time) => Clear(StageClearTimeAchivementIDList, 3,
        (stage, wanted, limit) => time > 0 && stage > 0 && stage == stageID && wanted == rank && limit > 0 && time <= limit);

    /// <summary>
    /// The last two digits of the stage are compared: 1203 % 100 = 3 matches ship 3. A stage that
    /// ends in 00 matches none.
    /// </summary>
    public void CheckClearTreasureShipAchivement(int _stageID) =>
        Clear(ClearTreasureShipAchievementIDList, 1, (ship, _, _) => ship > 0 && _stageID % 100 == ship, unlocks: false);

    public void CheckClearAnyStageAchivement() => Clear(AnyStageClearAchievementIDList, 0, (_, _, _) => true, unlocks: false);

    public void CheckClearAnyStageAndJobAchivement(CLEAR_JOB_TYPE _type)
    {
        var (list, isForStage) = _type switch
        {
            CLEAR_JOB_TYPE.ONLY_NORMAL => (AnyStageClearOnlyNormalJobAchievementIDList, false),
            CLEAR_JOB_TYPE.NO_KAKUSEI => (AnyStageClearNoKakuseiJobAchievementIDList, false),
            CLEAR_JOB_TYPE.ONLY_NORMAL_STAGE_RANK => (StageAndRankClearOnlyNormalJobAchievementIDList, true),
            CLEAR_JOB_TYPE.NO_KAKUSEI_STAGE_RANK => (StageAndRankClearNoKakuseiJobAchievementIDList, true),
            _ => (new List<int>(), false),
        };
        // && binds tighter than ||, so the first two kinds of party skip the stage and rank test.
        Clear(list, 2, (stage, rank, _) => !isForStage || stage > 0 && stage == Run.SelectStageID && rank == Run.SelectStageLV, unlocks: false);
    }

    /// <summary>
    /// The columns come the other way round here: category first, then stage.
    /// </summary>
    public void CheckClearAnyStageAndTargetJob(int _stageID, int _category) => Clear(AnyStageClearTargetJobAchievementIDList, 2,
        (category, stage, _) => stage > 0 && stage == Run.SelectStageID && category == _category, unlocks: false);

    /// <summary>Clears all open achievements whose conditions are met and that need no other achievement first.</summary>
    /// <param name="asked">Number of condition columns to read.</param>
    void Clear(List<int> ids, int asked, Func<int, int, int, bool> holds, bool unlocks = true, bool asksForOthers = true)
    {
        if (Table is not { } table || !Array.TrueForAll(conditions[..asked], table.ContainsKey))
            return;
        // The list is complete before anything is stored, so an achievement whose
        // "mNeedAchievementID" is cleared by this same call has to wait for the next one.
        List<int> cleared = [.. ids.Distinct().Where(id => table.ContainsId(id) && !User.GetClearAchievementList(id)
            && (!asksForOthers || table.GetIntFromId(id, "mNeedAchievementID") is var first && (first == 0 || User.GetClearAchievementList(first)))
            && holds(table.GetIntFromId(id, conditions[0]), table.GetIntFromId(id, conditions[1]), table.GetIntFromId(id, conditions[2])))];
        if (unlocks)
            cleared.ForEach(SetQorGooglePlayGameServiceUnlockAchievement);
        SetClearAchievementToSaveData(cleared);
    }

    /// <summary>Planets have no missions, and damage trials don't tell theirs: who is asked for none needs only the win.</summary>
    static bool HasMissions(IReadOnlyList<int> missions, int all) => all == 0 || missions.Take(3).Count(mission => mission == 1) == 3;
}

/*
 * Works out what a won battle has opened, and which technical and ultimate battles the player has
 * still to be told about. CheckStageOpen compares the reply with the stored stage data, has
 * SetStageStatusStr store it, and then reports achievements from the new state, so its steps can't
 * change places. The two notice methods read Run.OpenSurvivalBattle and Run.OpenUltimateBattle,
 * which that storing fills, and add event stages to them. A normal stage's id is its area times
 * 100 plus its number: 305 is the fifth stage of area 3.
 */
using CompareType = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.CompareType;
using OPEN_STAGE_TYPE = Vantoria.Game.Data.Running.QorDynamicStatusManager.OPEN_STAGE_TYPE;
using QuestAchievementCondition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Game.Data.SharedRules;

// Stages that a won battle opens. Ranks 1 to 5 are ordinary, 6 to 10 the technical battle of a stage, 11 to 15 its ultimate battle.
public partial class QorGenericFunction
{
    const int LastUltimateRank = 15;

    /// <summary>Event types without ranks.</summary>
    static readonly EventStageType[] rankless =
        [EventStageType.None, EventStageType.Special, EventStageType.ExTreasureShip, EventStageType.Casino, EventStageType.ChaseTreasureShip];

    /// <summary>Applies the result of a won normal battle, and remembers the opened stages for the world map.</summary>
    public void CheckStageOpen()
    {
        (Run.OpenStageID, Run.OpenStageType) = (0, OPEN_STAGE_TYPE.NONE);
        if (Run.BattleData.BattleResultHash?.GetValueOrDefault("stage_data") is JsonList { Count: > 0 } stages)
        {
            // Must come before SetStageStatusStr: NoteOpening compares each new rank with the
            // stored OpenRank, which that call overwrites.
            foreach (var stage in stages.Tables())
                NoteOpening(stage.Int("stage_id"), stage.Int("open_rank"));
            SetStageStatusStr(stages);
            // Needs the Clear marks that SetStageStatusStr has just stored.
            ReportClearedAreas();
        }

        // Stage 305 gives area 3. A stage whose quotient is no id in the area table has no area to
        // master, so the method ends there.
        var area = Run.SelectStageID / 100;
        if (!Tables.ContainsId(Areas, area))
            return;
        if (IsRankMastered(area, LastTechnicalRank))
            Report(QuestAchievementCondition.ClearAreaAllRank10, area);
        if (IsRankMastered(area, Run.MaxMissionNum))
            Report(QuestAchievementCondition.ClearAreaAllRank15, area);
    }

    /// <summary>Whether the player has any technical battle.</summary>
    public bool CheckOpenRank6() =>
        User.GetTutorialsList((int)TutorialsType2.FinishTutorial)
        && (SlotMark.TechnicalBattles.Value == 1 || Run.OpenSuddenlyTecnicalFlag || Run.OpenSurvivalBattle.Count > 0);

    bool CheckThereIsARankStage(int type) => !rankless.Contains((EventStageType)type);

    /// <summary>
    /// Casino is among the rankless types, so it has to be let through before the general check.
    /// </summary>
    public bool CheckThereIsARankStageCasinoExcl(int type) => type == (int)EventStageType.Casino || CheckThereIsARankStage(type);

    /// <summary>Lists the technical battles that the player has still to be told about: areas, and event stages.</summary>
    public void CheckOpenTechnicalBattle(MapBase sManager)
    {
        var notices = sManager.TechnicalBattleOoenNoticeList;
        notices.Clear();
        // The first stage of an area speaks for all of it: for area 3 the flag and the text are
        // read from stage 301.
        for (var area = 1; area <= Run.MaxAreaNum; area++)
            if (AreaValue(area, "open_technical") != 0 && IsAnnounced(area * 100 + 1, "open_flg_rank6", "open_rank6_text")
                && Run.OpenSurvivalBattle.Contains(area) && !User.GetTechnicalBattleOoenNotice(area))
                notices.Add(area);

        foreach (var stage in RankedEventStages())
        {
            // Stands before the filter below, so that a stage without an announcement can raise
            // the flag too. The flag is only ever raised here, not lowered.
            Run.OpenSuddenlyTecnicalFlag |= HasSuddenTechnicalBattle(stage);
            if (!IsAnnounced(stage, "open_flg_rank6", "open_rank6_text") || User.GetStageClearData(stage) is not { OpenRank: > LastOrdinaryRank })
                continue;
            // Event stages go by their stage id into the list that holds area numbers for normal
            // stages; the notices mix the two in the same way.
            AddNew(Run.OpenSurvivalBattle, stage);
            if (!User.GetTechnicalBattleOoenNotice(stage))
                notices.Add(stage);
        }
        notices.Sort();
        // The loop may have put the first entry into Run.OpenSurvivalBattle, so the save slot's
        // mark is brought up to date here as well.
        SaveOpenTecnicalBattleFlag();
    }

    /// <summary>Lists the ultimate battles that the player has still to be told about, stage by stage.</summary>
    public void CheckOpenUltimateBattle(QorStageSelectManager sManager)
    {
        var notices = sManager.UltimateBattleOoenNoticeList;
        notices.Clear();
        // Unlike technical battles, ultimate ones are listed by stage id: area 3 goes through 301
        // to 307. An area whose open_ultimate is 0 ends the inner loop at once.
        for (var area = 1; area <= Run.MaxAreaNum; area++)
            for (var stage = area * 100 + 1; AreaValue(area, "open_ultimate") != 0 && stage <= area * 100 + StagesOfArea; stage++)
                if (IsAnnounced(stage, "open_flg_rank11", "open_rank11_text") && Run.OpenUltimateBattle.Contains(stage)
                    && !User.GetUltimateBattleOoenNotice(stage))
                    notices.Add(stage);

        foreach (var stage in RankedEventStages())
        {
            // A stage without clear data fails the pattern and is skipped, just like one whose
            // open rank is 10 or lower.
            if (!IsAnnounced(stage, "open_flg_rank11", "open_rank11_text") || User.GetStageClearData(stage) is not { OpenRank: > LastTechnicalRank })
                continue;
            AddNew(Run.OpenUltimateBattle, stage);
            if (!User.GetUltimateBattleOoenNotice(stage))
                notices.Add(stage);
        }
        notices.Sort();
    }

    /// <summary>
    /// Takes the highest battle whose flag is 1, so a stage with both flags gets 15, and then lets
    /// the stage adjuster replace that rank by a lower limit of its own.
    /// </summary>
    public int GetMaxStageRank(int sID)
    {
        var rank = StageValue(sID, "open_flg_rank11") == 1 ? LastUltimateRank
            : StageValue(sID, "open_flg_rank6") == 1 ? LastTechnicalRank
            : LastOrdinaryRank;
        var adjuster = QorStageAdjuster.Instance;
        return adjuster.isRankLimited(sID, rank) ? adjuster.getLimitRank(sID) : rank;
    }

    /// <summary>How many of a stage's missions are done; -1 for a stage that the player can't know.</summary>
    public int GetClearStageMissionPercent(int sID)
    {
        if (User.GetStageClearData(sID) is not { } stage)
            return -1;
        int ranks = GetMaxStageRank(sID), done = 0;
        // The adjuster's limit can replace the rank, and a rank of 0 would make the division below
        // 0 by 0.
        if (ranks <= 0)
            return 0;
        for (var rank = 0; rank < Math.Min(ranks, stage.Mission.Count); rank++)
            for (var mission = 0; mission < Math.Min(3, stage.Mission[rank].Count); mission++)
                done += stage.Mission[rank][mission] != 0 ? 1 : 0;
        // The total counts three missions for each rank, also for ranks that the stored list
        // lacks. With 5 ranks and 4 missions done it is 4 / 15, which is cut to 26.
        return (int)((float)done / (ranks * 3) * 100);
    }

    /// <summary>Whether all missions of an area are done up to a rank.</summary>
    public bool Check3StarClear(int[][] MissionClear, int max)
    {
        // Each inner array belongs to one stage and must hold at least max marks, since AsSpan
        // throws on a shorter one. A max of 0 or less leaves nothing to check and gives true.
        foreach (var stage in MissionClear)
            if (stage.AsSpan(0, Math.Max(max, 0)).Contains(0))
                return false;
        return true;
    }

    /// <summary>
    /// Rates a score against the target of the stage's achievement: the first matching row whose
    /// next is 0, so the one that no other follows. With a target of 1000, 1000 points give S, 800
    /// A, 600 B and 599 C.
    /// </summary>
    public UltimateScoreRank GetUltimateScoreRank(int sID, int score)
    {
        if (Tables.GetTableData(Achievements) is not { } achievements)
            return UltimateScoreRank.RankC;
        var target = 0;
        for (var row = 0; row < achievements.dataCount; row++)
            if (achievements.GetIntFromIndex(row, "condition1_num_1") == sID
                && achievements.GetIntFromIndex(row, "type") == (int)AchievementType.Stage
                && achievements.GetIntFromIndex(row, "condition1") == 2 && achievements.GetIntFromIndex(row, "next") == 0)
            {
                target = achievements.GetIntFromIndex(row, "condition1_num_2");
                break;
            }
        // The target stays 0 when no row matches, so a stage without such an achievement has no
        // rank whatever the score.
        if (score < 1 || target < 1)
            return UltimateScoreRank.RankNone;
        return score >= target ? UltimateScoreRank.RankS
            : score >= target * 0.8f ? UltimateScoreRank.RankA
            : score >= target * 0.6f ? UltimateScoreRank.RankB
            : UltimateScoreRank.RankC;
    }

    /// <summary>
    /// Called for each stage of the reply, in order. A stage other than the played one overwrites
    /// what was noted before, while the played stage notes LEVEL only if nothing else is noted yet.
    /// Going from rank 3 to 4 is a LEVEL; going from 5 to 6 is not.
    /// </summary>
    static void NoteOpening(int stage, int rank)
    {
        var played = Run.SelectStageID;
        if (stage == played)
        {
            // The first ranks of the technical and the ultimate battle have announcements of their own.
            if (Run.OpenStageType == OPEN_STAGE_TYPE.NONE && User.GetStageClearData(stage)?.OpenRank is { } before && before < rank
                && !QorStageAdjuster.Instance.isRankLimited(stage, rank)
                && (before, rank) is not ((LastOrdinaryRank, LastOrdinaryRank + 1) or (LastTechnicalRank, LastTechnicalRank + 1)))
                Run.OpenStageType = OPEN_STAGE_TYPE.LEVEL;
            return;
        }
        Run.OpenStageID = stage;
        // After stage 307, an opened 306 is a STAGE and 401 an AREA. If area 4 lies beyond
        // Run.MaxAreaNum, the id is taken back and the type stays as it was.
        if (stage / 100 == played / 100)
            Run.OpenStageType = OPEN_STAGE_TYPE.STAGE;
        else if (stage / 100 > Run.MaxAreaNum)
            Run.OpenStageID = 0;
        else
            Run.OpenStageType = OPEN_STAGE_TYPE.AREA;
    }

    static void ReportClearedAreas()
    {
        if (Tables.GetTableData(Areas) is not { } areas)
            return;
        for (var row = 0; row < areas.dataCount; row++)
        {
            // The last stage stands for the whole area: area 2 with a stage_num of 7 is judged by
            // stage 207.
            int area = areas.GetIntFromIndex(row, "id"), last = area * 100 + areas.GetIntFromIndex(row, "stage_num");
            if (User.GetStageClearData(last) is { Clear: 1 })
                Report(QuestAchievementCondition.ClearAreaAllStage, area);
        }
    }

    /// <summary>
    /// Asks for a mark of exactly 1 on the first mission of the rank in each stage. An area with a
    /// stage_num of 0 passes.
    /// </summary>
    static bool IsRankMastered(int area, int rank)
    {
        for (var n = 1; n <= StageNum(area); n++)
            if (FirstMission(area * 100 + n, rank) != 1)
                return false;
        return true;
    }

    static void Report(QuestAchievementCondition condition, int area) =>
        QorQuestAchievementManager.Instance.Alive()?.CheckQuestNewClearedByCondition(condition, area, CompareType.Equal);

    /// <summary>
    /// Both columns must be set: a battle that is flagged but has no text is not announced.
    /// </summary>
    static bool IsAnnounced(int stage, string flag, string text) => StageValue(stage, flag) != 0 && StageValue(stage, text) != 0;

    static void AddNew(List<int> list, int value)
    {
        if (!list.Contains(value))
            list.Add(value);
    }

    /// <summary>
    /// Runs lazily while the caller loops, and yields nothing when there is no event data.
    /// </summary>
    IEnumerable<int> RankedEventStages()
    {
        foreach (var stage in (Run.StageEventData ?? []).Tables())
            if (stage.Int("stage_id") is var id && IsEventStage(id) && CheckThereIsARankStage(stage.Int("event_type")))
                yield return id;
    }
}

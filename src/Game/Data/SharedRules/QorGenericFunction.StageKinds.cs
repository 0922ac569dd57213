/*
 * Answers what is special about a stage from its table rows and from lists kept in texts. A
 * stage's member limit decides which jobs may enter, and the refusal check adds the ban of the
 * selected event. Fixed decks replace levels, and paired lists choose the princess's dress.
 * Several checks read the selection in Run, so the stage must be selected before they are asked.
 */
namespace Vantoria.Game.Data.SharedRules;

// Special rules of single stages.
public partial class QorGenericFunction
{
    const string FixedDecks = "mst_fixed_deck_stage_datas";

    internal string StageName(int stage) => Tables.GetText(StageValue(stage, "stage_name_id"));

    /// <summary>Whether a job may enter a stage: some refuse evolved jobs, some also collaboration characters.</summary>
    public bool CheckVocationalPossibilitiesCanChallengeStage(int stage, int job)
    {
        // Without this column no job is admitted, whereas a limit other than the two below admits
        // all.
        if (!Tables.ContainsKey(Stages, "member_limit"))
            return false;
        return GetLimitJobStageType(stage) switch
        {
            StageLimitType.BAN_KAKUSEI => job <= Evolved || IsHeroOrDouwa(job),
            StageLimitType.NORMAL_ONLY => job <= 499 && !Tables.IsCollaborationCharacterByNpcEquipItemCategories(job),
            _ => true,
        };
    }

    /// <summary>
    /// Stages with no limit stop at CheckLimitJobStage and never reach the job check.
    /// </summary>
    internal bool IsRefused(int job) => Run.SelectStageEventType == EventStageType.BanKakusei && IsEvolvedJob(job)
        || CheckLimitJobStage(Run.SelectStageID) && !CheckVocationalPossibilitiesCanChallengeStage(Run.SelectStageID, job);

    /// <summary>Whether nobody may help on the selected stage.</summary>
    internal bool IsWithoutHelper => Run.IsDamageTrialStage()
        || Run.SelectStageEventType == EventStageType.CheckerBasters && !CheckEvasionCheckerBastersStage(Run.SelectStageID);

    bool CheckLimitJobStage(int stage) => GetLimitJobStageType(stage) != StageLimitType.NONE;

    public StageLimitType GetLimitJobStageType(int stage) => (StageLimitType)StageValue(stage, "member_limit");

    /// <summary>Whether an extra battle can follow.</summary>
    public bool CheckExBattleStage(int stageId) => StageValue(stageId, "ex_prob") > 0 || StageValue(stageId, "ex_sp_prob") > 0;

    public int GetFixedDeckFriendLevel(int lv, string key, int stageID, out bool fix)
    {
        var level = Run.SelectFixedDeckStage ? Tables.GetIntFromLabel(FixedDecks, stageID, key) : 0;
        // Tells that the deck sets a level, even if Variation then keeps a lower own level.
        fix = level != 0;
        return GetLevelByFixedDeckStageType((FixedDeckStageLevelType)Tables.GetIntFromLabel(FixedDecks, stageID, "type"), level, lv);
    }

    /// <summary>
    /// The guard must come first, or Fixed would return a level of 0. With a fixed level of 50,
    /// level 80 becomes 50 in both types; level 30 becomes 50 in Fixed but stays 30 in Variation.
    /// </summary>
    public int GetLevelByFixedDeckStageType(FixedDeckStageLevelType fixedDeckStageLevelType, int fixedLevel,
        int nowLevel) => fixedDeckStageLevelType switch
        {
            _ when fixedLevel <= 0 => nowLevel,
            FixedDeckStageLevelType.Fixed => fixedLevel,
            FixedDeckStageLevelType.Variation => Math.Min(fixedLevel, nowLevel),
            _ => nowLevel,
        };

    /// <summary>The dress in which the princess appears in the selected stage; 0 for her own.</summary>
    public int CheckAppearanceDressFixedStage()
    {
        var stages = Tables.GetText(800001806).Split('$');
        // Entries that are no numbers still count as places, which keeps both lists aligned.
        var place = Array.FindIndex(stages, stage => int.TryParse(stage, out var id) && id == Run.SelectStageID);
        return place < 0 ? 0 : NumbersInText.Parse(Tables.GetText(800001807).Split('$').ElementAtOrDefault(place));
    }

    public bool CheckUseAnniv17GaugeStageID(int stageId) => stageId == Tables.GetIntFromTextStartupData(800002088);

    public bool CheckEvasionCheckerBastersStage(int stageID) =>
        Tables.GetIntArrayFromTextStartupData(800002038, '$') is { } stages && stages.Contains(stageID);
}

/*
 * Stores what the server says about normal and event stages in User, and derives from it which
 * battles are open. SetStageStatusStr first stores all stages with their missions and only then
 * opens technical and ultimate battles, because these are decided by the stored missions.
 * SetEventStageStatusStr takes the whole list of events, while
 * SetEventStageStatusStrforBattleResult updates just the stages of one battle. Ratios pass through
 * RatioCoinComvartintFromfloat, which brings their different forms to percent. The lists of open
 * battles and the flags in Run are shared with the code that announces them.
 */
namespace Vantoria.Game.Data.SharedRules;

// Applies the server's data about the player's progress in the stages.
public partial class QorGenericFunction
{
    const string Stages = "stagedatas", Areas = "areadata";
    /// <summary>
    /// Fixes the numbering wherever stage_num is not read: stage ids run from area * 100 + 1 to
    /// area * 100 + 7.
    /// </summary>
    const int StagesOfArea = 7;

    /// <summary>The last ordinary rank and the last one of the technical battle: each opens the next battle.</summary>
    const int LastOrdinaryRank = 5, LastTechnicalRank = 10;

    /// <summary>Normal stages, and the battles that their missions open.</summary>
    public void SetStageStatusStr(JsonList? arr)
    {
        // The open rank that the played stage had before this reply; it stays 0 if the reply lacks
        // that stage. It has to be read before SetStageClearData replaces it, and tells later
        // whether the battle just played was the one that opened something.
        var rankBefore = 0;
        foreach (var stage in arr?.Tables() ?? [])
        {
            int id = 0, cleared = 0, rank = 0;
            // An entry that lacks one of the three values is left out whole, so its stored data
            // stays.
            if (!stage.Read("stage_id", ref id) || !stage.Read("cleared", ref cleared) || !stage.Read("open_rank", ref rank))
                continue;
            if (id == Run.SelectStageID)
                rankBefore = User.GetStageClearData(id)?.OpenRank ?? 0;
            User.SetStageClearData(id, cleared, rank, RatioCoinComvartintFromfloat(stage, 100, "ratio_coin"), 0, stage.Int("hs"));
            SetMissions(id, stage);
            NoteOpenStage(id);
        }
        // From here on the order counts: the technical battles are opened from the missions stored
        // above, and the save slot's mark is set from the list they fill.
        OpenTechnicalBattles(rankBefore);
        SaveOpenTecnicalBattleFlag();
        CheckOpenSuddenlyTecnical();
        OpenUltimateBattles(rankBefore);
    }

    /// <summary>The event stages that there are now.</summary>
    public void SetEventStageStatusStr(JsonList? arr)
    {
        (Run.PurchaseTimeLimitedStageFlag, Run.PurchaseCoinDungeonData) = (false, null);
        foreach (var stage in arr?.Tables() ?? [])
        {
            int id = 0, type = 0;
            // Event types without ranks are not stored here, nor are entries without a type or an
            // id.
            if (stage.Read("event_type", ref type) && CheckThereIsARankStage(type) && stage.Read("stage_id", ref id))
                SetEventStage(id, (EventStageType)type, stage);
        }
    }

    /// <summary>The stages that an event battle has changed.</summary>
    public void SetEventStageStatusStrforBattleResult(JsonList? arr)
    {
        foreach (var stage in arr?.Tables() ?? [])
        {
            var id = 0;
            if (!stage.Read("stage_id", ref id))
                continue;
            User.SetStageClearData(id, stage.Int("cleare"), stage.Int("open_rank"), RatioCoinComvartintFromfloat(stage, 100, "ratio_coin"),
                DropRatio(stage), stage.Int("hs"));
            SetMissions(id, stage);
        }
    }

    /// <summary>The highest rank opens no other: there only its first mission tells of the win.</summary>
    public bool IsRankWon(int stage, int rank) =>
        stage > 0 && (User.GetStageClearData(stage)?.OpenRank > rank || FirstMission(stage, rank) == 1);

    /// <summary>The coin ratios of all normal stages in their order, in tenths; an empty place leaves its stage alone.</summary>
    public void SetNormalStageCoinRatio(string ratio)
    {
        // The unscrambled text has one part for each stage, divided by @. Place 0 is stage 101,
        // place 6 is 107 and place 7 is 201; a part of 15 becomes 150 percent.
        var text = DecriptAndRemoveKey(ratio);
        var place = 0;
        foreach (var part in text.AsSpan().Split('@'))
        {
            if (int.TryParse(text.AsSpan(part), out var tenths))
                User.SetStageClearData((place / StagesOfArea + 1) * 100 + place % StagesOfArea + 1, -1, -1, tenths * 10, -1, -1);
            // Counts parts that are no number too, or else the later ratios would slip to the
            // wrong stages.
            place++;
        }
    }

    /// <summary>A ratio in percent. It comes as 1.5, as 150 or scrambled; the default is for a scrambled one that is no number.</summary>
    public int RatioCoinComvartintFromfloat(JsonTable? ht, int Default, string key) => ht?.GetValueOrDefault(key) switch
    {
        float ratio => (int)(ratio * 100),
        int percent => percent,
        string scrambled => GetCoinRatio(RatioDecript(scrambled), Default),
        _ => 100,
    };

    /// <summary>
    /// Takes the key out of the text before parsing it, and falls back to val when the rest is no
    /// whole number.
    /// </summary>
    public int GetCoinRatio(string str, int val) => int.TryParse(RemoveKey(str), out var ratio) ? ratio : val;

    /// <summary>Remembers for the save slot that a technical battle was open once.</summary>
    void SaveOpenTecnicalBattleFlag()
    {
        // Writes only on the first open battle; once the mark is set, the preferences are not
        // saved again.
        if (Run.OpenSurvivalBattle.Count == 0 || SlotMark.TechnicalBattles.Value != 0)
            return;
        SlotMark.TechnicalBattles.Value = 1;
        Preferences.Save();
    }

    /// <summary>
    /// Looks through the normal stages until one raises the flag. The outer loop ends as soon as
    /// the flag is set, so later calls cost nothing.
    /// </summary>
    void CheckOpenSuddenlyTecnical()
    {
        for (var area = 1; area <= Run.MaxAreaNum && !Run.OpenSuddenlyTecnicalFlag; area++)
            for (var n = 1; n <= StageNum(area); n++)
                Run.OpenSuddenlyTecnicalFlag |= HasSuddenTechnicalBattle(area * 100 + n);
    }

    static int StageNum(int area) => AreaValue(area, "stage_num");

    static int AreaValue(int area, string column) => Tables.GetIntFromLabel(Areas, area, column);

    static int StageValue(int stage, string column) => Tables.GetIntFromLabel(Stages, stage, column);

    /// <summary>
    /// Values such as 1, 2, 3 and 5 count; 0 and 4 do not.
    /// </summary>
    static bool HasSuddenTechnicalBattle(int stage) => StageValue(stage, "suddenly_tecnical_flg") is > 0 and not 4;

    /// <summary>The mark of a rank's first mission; 0 while it is not achieved.</summary>
    static int FirstMission(int stage, int rank) =>
        User.GetStageClearData(stage)?.Mission is { } ranks && ranks.Count >= rank && ranks[rank - 1].Count > 0 ? ranks[rank - 1][0] : 0;

    // A reply without missions takes them back.
    static void SetMissions(int id, JsonTable stage, bool areIgnored = false)
    {
        // One inner list for each rank, holding the marks of its missions. The substitute makes a
        // new list of three zeros for each rank, so that changing one doesn't change the others.
        var missions = !areIgnored && stage.GetValueOrDefault("mission") is JsonList { Count: > 0 } ranks
            ? ranks.ConvertAll(rank => ((JsonList)rank!).Ints())
            : [.. Enumerable.Range(0, Run.MaxMissionNum).Select(_ => new List<int> { 0, 0, 0 })];
        User.SetStagemissionClearData(id, missions);
    }

    /// <summary>
    /// Files a stage under its area, 305 under 3, and creates the area's list on first use. The
    /// checks keep repeated replies from adding duplicates.
    /// </summary>
    static void NoteOpenStage(int id)
    {
        var area = id / 100;
        if (!Run.OpenAreaList.Contains(area))
            Run.OpenAreaList.Add(area);
        if (!Run.OpenStageList.TryGetValue(area, out var stages))
            Run.OpenStageList[area] = stages = [];
        if (!stages.Contains(id))
            stages.Add(id);
    }

    /// <summary>
    /// The key is checked first because the conversion gives 100 for a missing value, whereas a
    /// stage without this ratio must get 0.
    /// </summary>
    int DropRatio(JsonTable stage) => stage.ContainsKey("ratio_ent") ? RatioCoinComvartintFromfloat(stage, 0, "ratio_ent") : 0;

    void SetEventStage(int id, EventStageType type, JsonTable stage)
    {
        // An event stage starts as not cleared, and at open rank 1 if the reply names none.
        User.SetStageClearData(id, 0, stage.Int("open_rank", 1), RatioCoinComvartintFromfloat(stage, 100, "ratio_coin"), DropRatio(stage),
            stage.Int("hs"));
        SetMissions(id, stage, areIgnored: type == EventStageType.DamageTrial);
        User.SetEventType(id, (int)type);

        var value = 0;
        // From here on values are optional: each is handed to User only if the reply has it.
        if (stage.Text("end_time") is { } end)
            User.SetStageEndTime(id, end);
        if (stage.Read("group_type", ref value))
            User.SetGroupType(id, value);
        // Both values are needed together. The 25 is used only when sulv is scrambled text that
        // yields no number.
        if (stage.ContainsKey("sulv") && stage.ContainsKey("sunum"))
            User.SetSubjugationData(id, RatioCoinComvartintFromfloat(stage, 25, "sulv"), RatioCoinComvartintFromfloat(stage, 0, "sunum"));
        if (stage.Read("subest", ref value))
            User.SetBestHunt(id, value);
        if (stage.Read("time_limit", ref value))
            User.SetTimeLimit(id, value);
        if (stage.Read("event_playtime", ref value))
            User.SetEventPlaytime(id, value);
        if (stage.Read("second_time", ref value))
            User.SetSecondTime(id, value);
        if (stage.Read("need_coin", ref value))
            User.SetNeedCoin(id, value);
        if (stage.Read("spnc", ref value))
            User.SetPurchaseNeedCoin(id, value);
        if (stage.Read("tlsf", ref value))
        {
            User.SetTimeLimitedStageFlag(id, value);
            // Gathers over all event stages, so one with the value 1 is enough;
            // SetEventStageStatusStr lowers the flag before its loop.
            Run.PurchaseTimeLimitedStageFlag |= value == 1;
        }

        if (type == EventStageType.DamageTrial)
        {
            if (stage.Text("md") is { } damage && long.TryParse(DecriptAndRemoveKey(damage), out var most))
                Run.UpdateDamageTrialMaxDamage(most);
        }
        else if (type == EventStageType.CoinDungeon && stage.Int("time_limit") > 0 && stage.Int("second_time") > 0)
            (Run.PurchaseCoinDungeonData, Run.PurchaseCoinDungeonTime) = (stage, GetOffsetNowClientTime());
        if (stage.ContainsKey("bsopchk"))
            Run.PlanetBonuses.TakeStage(stage);
    }

    // The technical battle of an area opens when the last ordinary rank of all its stages is done.
    static void OpenTechnicalBattles(int rankBefore)
    {
        for (var area = 1; area <= Run.MaxAreaNum; area++)
        {
            // The flag is read from the area's first stage, 301 for area 3. Areas already in the
            // list are skipped, so the request for new start data below is made only when an area
            // is added.
            if (AreaValue(area, "open_technical") == 0 || StageValue(area * 100 + 1, "open_flg_rank6") == 0
                || Run.OpenSurvivalBattle.Contains(area) || !IsRankDone(area, LastOrdinaryRank))
                continue;
            Run.OpenSurvivalBattle.Add(area);
            // The start data must come again when the battle just played did it.
            Run.ReGetStartGamaData |= rankBefore == LastOrdinaryRank;
        }
    }

    /// <summary>
    /// Any positive mark on the first mission will do here, while IsRankMastered insists on 1.
    /// </summary>
    static bool IsRankDone(int area, int rank)
    {
        for (var n = 1; n <= StageNum(area); n++)
            if (FirstMission(area * 100 + n, rank) <= 0)
                return false;
        return true;
    }

    /// <summary>
    /// Opens ultimate battles stage by stage: 305 opens once the first mission of its own rank 10
    /// has a positive mark, whatever the other stages of area 3 have reached.
    /// </summary>
    static void OpenUltimateBattles(int rankBefore)
    {
        for (var area = 1; area <= Run.MaxAreaNum; area++)
        {
            if (AreaValue(area, "open_ultimate") == 0)
                continue;
            for (var stage = area * 100 + 1; stage <= area * 100 + StagesOfArea; stage++)
            {
                if (StageValue(stage, "open_flg_rank11") == 0 || FirstMission(stage, LastTechnicalRank) <= 0
                    || Run.OpenUltimateBattle.Contains(stage))
                    continue;
                Run.OpenUltimateBattle.Add(stage);
                // Raised only if the played stage stood at open rank 10 before the reply, and kept
                // once raised.
                Run.ReGetStartGamaData |= rankBefore == LastTechnicalRank;
            }
        }
    }
}

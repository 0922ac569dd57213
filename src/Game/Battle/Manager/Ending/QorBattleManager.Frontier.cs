/*
 * Rates a frontier stage by the conditions in the stage table and stores the outcome for a later
 * screen. PrepareFrontier copies limits and bonuses into BattleRecord and has to run before
 * KeepFrontierResult, which rates shots or attack and writes everything under keys that end in the
 * save slot. In between, the flags and the noted ids change through the small Set, Add and Remove
 * methods. Flags and stage bonuses belong together by their index. Preparing goes by nowStageID,
 * rating by Run.SelectStageID.
 */
namespace Vantoria.Game.Battle.Manager;

// Battles of the frontier: their rating, and the values that the next screen shows.
public partial class QorBattleManager
{
    const string FrontierStages = "mst_frontier_stagedatas";

    /// <summary>1 for each condition that is fulfilled.</summary>
    internal readonly int[] FrontierAchiveFlagList = new int[QorBattleData2.FrontierBonusNum];

    /// <summary>Below 1 a free place.</summary>
    internal List<int>? FrontierAchiveIdList;

    internal FrontierBattleType FrontierKind => FrontierKindOf(nowStageID, nowStageLv);

    internal static FrontierBattleType FrontierKindOf(int stage, int rank) =>
        (FrontierBattleType)Tables.GetIntFromLabel(FrontierStages, FrontierRow(stage, rank), "stage_type");

    /// <summary>
    /// Stage 12003 at rank 2 gives row 1200302. A rank has to stay below 100, or it would run into
    /// the rows of the next stage.
    /// </summary>
    static int FrontierRow(int stage, int rank) => stage * 100 + rank;

    void PrepareFrontier()
    {
        var row = FrontierRow(nowStageID, nowStageLv);
        // Without the table or the row nothing is reset: BattleRecord keeps the values it had.
        if (Tables.GetTableData(FrontierStages) is not { } stages || !stages.ContainsId(row))
            return;
        var battle = BattleRecord;
        battle.FrontierStageSweetsBaseVal = Int("base_val");
        (battle.FrontierPowerStageLowerLimit, battle.FrontierPowerStageUpperLimit) = (0, 0);
        // Starts with zeros, so a place that no case fills brings nothing; a Power stage fills
        // only the first.
        var bonuses = new int[QorBattleData2.FrontierBonusNum];
        switch (FrontierKind)
        {
            case FrontierBattleType.Puzzle:
                Fill(bonuses, "puzzle_bonus_");
                break;
            case FrontierBattleType.Power:
                LimitPower();
                bonuses[0] = Int("pow_bonus");
                break;
            case FrontierBattleType.Technic:
                Fill(bonuses, "tec_bonus_");
                break;
            // The bonuses for attack and kicks get fields of their own here, because the shared
            // list holds those of the technique conditions, in the order of their flags.
            case FrontierBattleType.Boss or FrontierBattleType.Bonus:
                LimitPower();
                battle.FrontierBossPoweBonus = Int("pow_bonus");
                Fill(battle.FrontierBossZuboBonusList = new int[QorBattleData2.FrontierBonusNum], "puzzle_bonus_");
                Fill(bonuses, "tec_bonus_");
                break;
        }
        // The friends below are looked up by the stage id without its last three digits: 12003
        // gives 12. A missing entry or a negative count becomes 0.
        battle.FrontierStageBonusList = bonuses;
        // Friends are counted by planets.
        battle.FrontierFriendCount = Math.Max(0, Run.SSSFriendBonusInfoList.GetValueOrDefault(nowStageID / 1000)?.bonus_friend_count ?? 0);

        int Int(string column) => stages.GetIntFromId(row, column);

        void LimitPower() => (battle.FrontierPowerStageLowerLimit, battle.FrontierPowerStageUpperLimit) = (Int("atk_min"), Int("atk_max"));

        void Fill(int[] list, string column)
        {
            // Columns count from 1 and places from 0, so place 0 reads the column that ends in 1.
            for (var i = 0; i < list.Length; i++)
                list[i] = Int($"{column}{i + 1}");
        }
    }

    /// <summary>Marks the technique conditions that hold from the start until they are broken.</summary>
    void SetFrontierTechnicStageStartFlags()
    {
        if (FrontierKind is not (FrontierBattleType.Technic or FrontierBattleType.Boss or FrontierBattleType.Bonus))
            return;
        for (var i = 0; i < FrontierAchiveFlagList.Length; i++)
        {
            // Writes every place, also with false. A condition of 0 means an empty place and skips
            // the second table; one whose init_state is 1 starts as fulfilled.
            var condition = Tables.GetIntFromLabel(FrontierStages, FrontierRow(nowStageID, nowStageLv), $"tec_terms_{i + 1}");
            SetFrontierAchieveFlag(i, condition >= 1 && Tables.GetIntFromLabel("tec_terms_datas", condition, "init_state") > 0);
        }
    }

    /// <summary>
    /// Hands out the array itself, so a caller that writes to it changes the rating.
    /// </summary>
    public int[] GetFrontierAchieveFlagList() => FrontierAchiveFlagList;

    public void SetFrontierAchieveFlag(int idx, bool f)
    {
        // As an unsigned number -1 becomes 4294967295, so one comparison refuses negative places
        // as well as those past the end.
        if ((uint)idx < FrontierAchiveFlagList.Length)
            FrontierAchiveFlagList[idx] = f ? 1 : 0;
    }

    void ClearFrontierAchieveFlags() => Array.Clear(FrontierAchiveFlagList);

    public void AddFrontierAchieve(int id)
    {
        if (!IsValidAchieveId(id))
            return;
        FrontierAchiveIdList ??= [];
        if (FrontierAchiveIdList.Contains(id))
            return;
        // Reuses a freed place before the list grows: adding 9 to 5, -1, 8 gives 5, 9, 8.
        var free = FrontierAchiveIdList.FindIndex(entry => !IsValidAchieveId(entry));
        if (free >= 0)
            FrontierAchiveIdList[free] = id;
        else
            FrontierAchiveIdList.Add(id);
    }

    public void RemoveFrontierAchive(int id)
    {
        // The place is marked as free instead of being removed, so the other ids keep theirs. A
        // missing list or an unknown id fails the pattern, and nothing happens.
        if (IsValidAchieveId(id) && FrontierAchiveIdList?.IndexOf(id) is >= 0 and var place)
            FrontierAchiveIdList[place] = -1;
    }

    bool IsValidAchieveId(int id) => id > 0;

    public int CountFrontierAchive() => FrontierAchiveIdList?.Count(IsValidAchieveId) ?? 0;

    /// <summary>Stores the result for the frontier's reward screen, which may open only after a restart of the program.</summary>
    /// <param name="attack">The player's own before this victory.</param>
    void KeepFrontierResult(int attack)
    {
        var store = QorCryptPlayerPrefs.Instance;
        var slot = User.SelectSlot;
        var isFrontier = Run.SelectBattleType == BattleType.FrontierStage;
        // Written after other battles, too, so that the result of an earlier frontier battle no
        // longer counts as present. Its remaining values stay in the store.
        store.SetInt("frbtlresult" + slot, isFrontier ? 1 : 0);
        if (!isFrontier)
            return;

        var battle = BattleRecord;
        var shots = battle.GetTotalShotCount(true);
        // Has to come before the flags are stored below, as it may still set one of them.
        RateFrontier(battle, shots, attack);
        store.SetInt("frbtlrstg" + slot, Run.SelectStageID);
        store.SetInt("frbtlrstr" + slot, Run.SelectStageLV);
        store.SetInt("frbtlrbn" + slot, battle.FrontierStageSweetsBaseVal);
        store.SetIntArray("frbtlrflg" + slot, FrontierAchiveFlagList);
        store.SetIntArray("frbtlrbns" + slot, battle.FrontierStageBonusList);
        store.SetInt("frbtlrzubo" + slot, shots);
        store.SetInt("frbtlrsfri" + slot, battle.FrontierFriendCount);
        store.SetInt("frbtlpjid" + slot, User.GetJobID());
        store.SetIntArray("frbtlmembers" + slot, User.CharaInfo?.partyNpcIds ?? []);
        store.SetInt("frbtlfjid" + slot, Run.SelectFriendData?.Int("job_id") ?? 0);
    }

    void RateFrontier(QorBattleData2 battle, int shots, int attack)
    {
        // On a Puzzle stage the number of shots picks the place: 3 shots set place 2, whose bonus
        // came from puzzle_bonus_3, while 0 and 1 both set place 0. More shots than places set
        // nothing. On a Power stage both limits are inclusive.
        var kind = FrontierKindOf(Run.SelectStageID, Run.SelectStageLV);
        // The bonus stage counts kicks, too, but among its other conditions: they are rated when the victory is reported.
        if (kind == FrontierBattleType.Puzzle)
            SetFrontierAchieveFlag(Math.Max(shots - 1, 0), true);
        else if (kind == FrontierBattleType.Power
            && attack >= battle.FrontierPowerStageLowerLimit && attack <= battle.FrontierPowerStageUpperLimit)
        {
            SetFrontierAchieveFlag(0, true);
        }
    }
}

namespace Vantoria.Game.Battle.Manager;

/// <summary>What a planet's stage asks for beyond the victory: each condition that is fulfilled brings more sweets.</summary>
internal sealed class FrontierFeats(QorBattleManager battle)
{
    const string Stages = "mst_frontier_stagedatas";

    /// <summary>1 for each condition that is fulfilled.</summary>
    public readonly int[] Flags = new int[QorBattleData2.FrontierBonusNum];

    /// <summary>Conditions that skills and gimmicks have noted. Below 1 a free place.</summary>
    public readonly List<int> Noted = [];

    public FrontierBattleType Kind => KindOf(battle.nowStageID, battle.nowStageLv);

    public int NotedCount => Noted.Count(IsCondition);

    static QorBattleData2 Record => Run.BattleData;

    public static FrontierBattleType KindOf(int stage, int rank) => (FrontierBattleType)Tables.GetIntFromLabel(Stages, RowOf(stage, rank), "stage_type");

    static int RowOf(int stage, int rank) => stage * 100 + rank;

    static bool IsCondition(int id) => id > 0;

    /// <summary>What the stage gives, for the record.</summary>
    public void Prepare()
    {
        var row = RowOf(battle.nowStageID, battle.nowStageLv);
        if (Tables.GetTableData(Stages) is not { } stages || !stages.ContainsId(row))
            return;
        var record = Record;
        record.FrontierStageSweetsBaseVal = Int("base_val");
        (record.FrontierPowerStageLowerLimit, record.FrontierPowerStageUpperLimit) = (0, 0);
        var bonuses = new int[QorBattleData2.FrontierBonusNum];
        switch (Kind)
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
            case FrontierBattleType.Boss or FrontierBattleType.Bonus:
                LimitPower();
                record.FrontierBossPoweBonus = Int("pow_bonus");
                Fill(record.FrontierBossZuboBonusList = new int[QorBattleData2.FrontierBonusNum], "puzzle_bonus_");
                Fill(bonuses, "tec_bonus_");
                break;
        }
        record.FrontierStageBonusList = bonuses;
        record.FrontierFriendCount = Math.Max(0, Run.PlanetBonuses.HelpersAt(battle.nowStageID)?.bonus_friend_count ?? 0);

        int Int(string column) => stages.GetIntFromId(row, column);

        void LimitPower() => (record.FrontierPowerStageLowerLimit, record.FrontierPowerStageUpperLimit) = (Int("atk_min"), Int("atk_max"));

        void Fill(int[] list, string column)
        {
            for (var i = 0; i < list.Length; i++)
                list[i] = Int($"{column}{i + 1}");
        }
    }

    /// <summary>Nothing is done yet, but for what holds from the start until it is broken.</summary>
    public void Begin()
    {
        Noted.Clear();
        Array.Clear(Flags);
        if (Run.SelectBattleType != BattleType.FrontierStage
            || Kind is not (FrontierBattleType.Technic or FrontierBattleType.Boss or FrontierBattleType.Bonus))
            return;
        for (var i = 0; i < Flags.Length; i++)
        {
            var condition = Tables.GetIntFromLabel(Stages, RowOf(battle.nowStageID, battle.nowStageLv), $"tec_terms_{i + 1}");
            Set(i, condition >= 1 && Tables.GetIntFromLabel("tec_terms_datas", condition, "init_state") > 0);
        }
    }

    public void Set(int place, bool isMet)
    {
        if ((uint)place < Flags.Length)
            Flags[place] = isMet ? 1 : 0;
    }

    public void Note(int condition)
    {
        if (!IsCondition(condition) || Noted.Contains(condition))
            return;
        var free = Noted.FindIndex(entry => !IsCondition(entry));
        if (free >= 0)
            Noted[free] = condition;
        else
            Noted.Add(condition);
    }

    public void Unnote(int condition)
    {
        if (IsCondition(condition) && Noted.IndexOf(condition) is >= 0 and var place)
            Noted[place] = -1;
    }

    /// <summary>
    /// For the report: a boss stage also counts the player's attack and the kicks. These two come first and push the stage's own conditions back, in
    /// the flags and in the bonuses that belong to them; the result screen reads both lists in that order.
    /// </summary>
    public int[] Rate(int attack, int kicks)
    {
        var record = Record;
        if (KindOf(Run.SelectStageID, Run.SelectStageLV) is not (FrontierBattleType.Boss or FrontierBattleType.Bonus))
            return Flags;
        var bonuses = record.FrontierStageBonusList ?? [];
        List<(bool IsMet, int Bonus)> conditions = [];
        if (record.FrontierBossPoweBonus >= 1)
            conditions.Add((IsInLimits(record, attack), record.FrontierBossPoweBonus));
        // With several waves one kick is never enough, and the list begins later.
        if (record.FrontierBossZuboBonusList is { } byKicks && byKicks.Any(bonus => bonus > 0))
        {
            var bonus = byKicks.ElementAtOrDefault(kicks - 1);
            conditions.Add((bonus > 0, bonus));
        }
        conditions.AddRange(Flags.Select((flag, i) => (flag == 1, i < bonuses.Length ? bonuses[i] : 0)));

        for (var i = 0; i < Flags.Length; i++)
        {
            Set(i, conditions[i].IsMet);
            if (i < bonuses.Length)
                bonuses[i] = conditions[i].Bonus;
        }
        return Flags;
    }

    /// <summary>Stores the result for the planet's reward screen, which may open only after a restart of the program.</summary>
    /// <param name="attack">The player's own before this victory.</param>
    public void KeepResult(int attack)
    {
        var store = QorCryptPlayerPrefs.Instance;
        var slot = User.SelectSlot;
        var isFrontier = Run.SelectBattleType == BattleType.FrontierStage;
        store.SetInt("frbtlresult" + slot, isFrontier ? 1 : 0);
        if (!isFrontier)
            return;

        var record = Record;
        var shots = record.GetTotalShotCount(true);
        RateSimple(record, shots, attack);
        store.SetInt("frbtlrstg" + slot, Run.SelectStageID);
        store.SetInt("frbtlrstr" + slot, Run.SelectStageLV);
        store.SetInt("frbtlrbn" + slot, record.FrontierStageSweetsBaseVal);
        store.SetIntArray("frbtlrflg" + slot, Flags);
        store.SetIntArray("frbtlrbns" + slot, record.FrontierStageBonusList);
        store.SetInt("frbtlrzubo" + slot, shots);
        store.SetInt("frbtlrsfri" + slot, record.FrontierFriendCount);
        store.SetInt("frbtlpjid" + slot, User.GetJobID());
        store.SetIntArray("frbtlmembers" + slot, User.CharaInfo?.partyNpcIds ?? []);
        store.SetInt("frbtlfjid" + slot, Run.SelectFriendData?.Int("job_id") ?? 0);
    }

    /// <summary>Stages with one condition. Those of a boss are rated when the victory is reported.</summary>
    void RateSimple(QorBattleData2 record, int shots, int attack)
    {
        var kind = KindOf(Run.SelectStageID, Run.SelectStageLV);
        if (kind == FrontierBattleType.Puzzle)
            Set(Math.Max(shots - 1, 0), true);
        else if (kind == FrontierBattleType.Power && IsInLimits(record, attack))
            Set(0, true);
    }

    static bool IsInLimits(QorBattleData2 record, int attack) =>
        attack >= record.FrontierPowerStageLowerLimit && attack <= record.FrontierPowerStageUpperLimit;
}

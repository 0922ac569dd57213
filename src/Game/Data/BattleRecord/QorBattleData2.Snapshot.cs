/*
 * Writes the progress of a running battle into a table and reads it back, through one list of keys
 * that serves both directions. Resume writes and Recovery reads; both go through Exchange, where
 * the SnapshotPass carries the direction, and then hand the same table to the friend, the slots
 * and the other parts. Before Recovery the waves must exist, since Exchange walks those present,
 * and the stage must be chosen, since it decides whether missions are read.
 */
namespace Vantoria.Game.Data.BattleRecord;

// The snapshot contains the player's actions; the rest of the data comes with the server's recovery plan.
public partial class QorBattleData2
{
    public void Resume(JsonTable ht)
    {
        Exchange(new(ht, Writes: true));
        // Without a friend record nothing is written here; Restore makes an empty one before it
        // reads.
        friendInfo?.Resume("friend", ht);
        ultimateInfo.Resume(ht);
        GamblerGirlsSlotData.Resume(ht);
        EvolvedGamblerSlotData.Resume(ht);
        GekiChitoseRouletteData.Resume(ht);
        dropIncreaseData.Resume(ht);
    }

    /// <summary>Takes the battle back, after the recovery plan was read. A damaged snapshot gives false and changes nothing.</summary>
    public bool Recovery(JsonTable ht)
    {
        // Tried on another record first: half a battle taken back would be worse than none.
        var trial = new QorBattleData2();
        // Exchange walks the waves that a record has, so the trial needs as many as this one; with
        // none, damaged wave values would go unnoticed.
        foreach (var _ in waveDatas ?? [])
            trial.AddWaveData();
        var subjugationEnemy = 0;
        var subjugationLevel = 0;
        float friendBonus = 0;
        try
        {
            // The trial's token is 0, so the token keys are read here even when this record will
            // keep the token it has.
            trial.Restore(ht);
            // These values go into locals, so that a failure here leaves run.Hunt as it was.
            var s = new SnapshotPass(ht, Writes: false);
            s.Int("SelectSubjugationEnemyID", ref subjugationEnemy);
            s.Int("SelectSubjugationEnemyLV", ref subjugationLevel);
            s.Float("BattleFriendBonus", ref friendBonus);
        }
        catch (Exception e)
        {
            QorLogManager.Instance?.LogError("The battle snapshot is damaged: " + e.Message);
            return false;
        }

        Restore(ht);
        var run = QorDynamicStatusManager.Instance;
        run.Hunt = new(subjugationEnemy, subjugationLevel, friendBonus);
        // Must follow Restore, which makes friendInfo if there was none.
        friendInfo!.RevivalFriendHashData(run.SelectFriendData);
        // For an ordinary stage Exchange has skipped the bonus keys, so the bonus is looked up in
        // the tables; for a surprise stage it came from the snapshot.
        if (!HasSurpriseMissions())
            InitializeForPerfectClearBonus();
        return true;
    }

    // Missions of a surprise boss are told once, when the battle starts; others come again with the recovery plan.
    static bool HasSurpriseMissions() =>
        QorDataTableManager.Instance?.ContainsId("mst_stage_guerrilla", QorDynamicStatusManager.Instance.SelectStageID) == true;

    void Restore(JsonTable ht)
    {
        Exchange(new(ht, Writes: false));
        friendInfo ??= new();
        friendInfo.Recovery("friend", ht);
        ultimateInfo.Recovery(ht);
        GamblerGirlsSlotData.Recovery(ht);
        EvolvedGamblerSlotData.Recovery(ht);
        GekiChitoseRouletteData.Recovery(ht);
        dropIncreaseData.Recovery(ht);
    }

    void Exchange(SnapshotPass s)
    {
        s.Enum("battleStageType", ref battleStageType);
        // The prefix keeps equal keys of different waves apart: the first wave uses wavedata0_,
        // the second wavedata1_.
        for (var i = 0; i < GetWaveCount(); i++)
            waveDatas![i].Exchange(s.Below($"wavedata{i}_"));

        s.Ints("oldCompleteMissions", ref oldCompleteMissions, MissionMax);
        s.Ints("completeMissions", ref completeMissions, MissionMax);
        if (s.Writes || HasSurpriseMissions())
        {
            // Written for every stage but read only for a surprise one; otherwise the record keeps
            // the values it has.
            s.Ints("missions", ref missions, MissionMax);
            s.Ints("missionValues", ref missionValues, MissionMax);
            s.Int("itemIdForPerfectClearBonus", ref itemIdForPerfectClearBonus);
            s.Int("itemClearanceForPerfectClearBonus", ref itemClearanceForPerfectClearBonus);
        }
        s.Text("resultBgmName", ref resultBgmName);
        s.Float("resultBgmVolume", ref resultBgmVolume);
        s.Required.Flag("exWaveFlag", ref exWaveFlag);
        s.Required.Int("exWaveSelectResult", ref exWaveSelectResult);
        s.Flag("isPlayerUnitsNoDead", ref isPlayerUnitsNoDead);
        s.Flag("PrincessDreamUsedNowWave", ref PrincessDreamUsedNowWave);
        s.Int("Anniv17GaugeOpenIndex", ref Anniv17GaugeOpenIndex);
        s.Int("Anniv17GaugeOpenIndexNotYet", ref Anniv17GaugeOpenIndexNotYet);

        // The server may give a resumed battle new tokens.
        if (s.Writes || token == 0)
        {
            // Both keys hang on the first token: when reading with token already set, otr_token is
            // left alone too.
            s.Optional.Int("token", ref token);
            s.Optional.Int("otr_token", ref otr_token);
        }
        ExchangeCounters(s.Optional);
    }

    // Keys that snapshots of older versions may lack.
    void ExchangeCounters(SnapshotPass s)
    {
        s.Int("IndexGamblerSlot", ref IndexGamblerSlot);
        s.Counters("summaryGamblerSlot", ref summaryGamblerSlot);
        // A null or empty list gets no key, while a read is tried in either case.
        if (!s.Writes || ancient_box_drops_abd_get is { Length: > 0 })
            s.Ints("abd_get", ref ancient_box_drops_abd_get);

        s.Int("PlayerPrincessSkillCount", ref PlayerPrincessSkillCount);
        s.Int("FriendPrincessSkillCount", ref FriendPrincessSkillCount);
        s.Int("PlayerPrincessKickNum", ref PlayerPrincessKickNum);
        s.Int("FriendPrincessKickNum", ref FriendPrincessKickNum);
        ExchangePair(s, "PlayerPrincessOrderSkillCount", ref PlayerPrincessOrderSkillCount);
        ExchangePair(s, "FriendPrincessOrderSkillCount", ref FriendPrincessOrderSkillCount);
        ExchangePair(s, "PlayerPuchiHermeSkillCount", ref PlayerPuchiHermeSkillCount);

        s.Counters("summaryDropItemSystem", ref summaryDropItemSystem);
        s.Long("goldSumDropItemSystem", ref goldSumDropItemSystem);

        s.Int("FrontierStageSweetsBaseVal", ref FrontierStageSweetsBaseVal);
        // The key differs from the field's name, as it does for some counters below. Stored
        // snapshots hold the key, so renaming it would lose their values.
        s.Int("PowerStageLowerLimit", ref FrontierPowerStageLowerLimit);
        s.Int("PowerStageUpperLimit", ref FrontierPowerStageUpperLimit);
        s.Ints("FrontierStageBonusList", ref FrontierStageBonusList, FrontierBonusNum);
        s.Int("FrontierSSSFriendCount", ref FrontierFriendCount);
        s.Int("FrontierBossPoweBonus", ref FrontierBossPoweBonus);
        s.Ints("FrontierBossZuboBonusList", ref FrontierBossZuboBonusList, FrontierBonusNum);

        s.Int("PlayerPrincessDreamCount", ref PlayerPrincessDreamCount);
        s.Int("FriendPrincessDreamCount", ref FriendPrincessDreamCount);
        s.Int("PlayerPrincessDreamCondition1Count", ref PlayerPrincessDreamCondition1Count);
        s.Int("PlayerPrincessDreamCondition2Count", ref PlayerPrincessDreamCondition2Count);
        s.Int("FriendPrincessDreamCondition1Count", ref FriendPrincessDreamCondition1Count);
        s.Int("FriendPrincessDreamCondition2Count", ref FriendPrincessDreamCondition2Count);
        s.Int("PlayerPrincessDreamDropGet", ref PrincessDreamDropGet);

        s.Int("HeaviestBlow", ref HeaviestBlow);
        s.Int("LongestChain", ref LongestChain);
        s.Int("Chain", ref Chain);

        // Unlike abd_get, an empty list is written here; only null is left out.
        if (!s.Writes || defeated_enemy_ids is not null)
            s.Ints("deids", ref defeated_enemy_ids);
    }

    static void ExchangePair(SnapshotPass s, string key, ref int[]? pair)
    {
        // Only an array of exactly two is written; null or another length leaves the key out. A
        // read doesn't look at the old array, which is null in a new record.
        if (!s.Writes || pair is { Length: 2 })
            s.Ints(key, ref pair, 2);
    }
}

/*
 * Checks that an interrupted battle can be written to a snapshot with Resume and brought back with
 * Recovery. The plan is set first and the snapshot is laid over it, so Recovery relies on the
 * waves and enemies that SetPlan has made. State's Resume and Recovery cover the battle and the
 * settings around it, while Battle's own pair covers the record. Whole records are compared
 * through the text of BattleRun.Fields, and Play gives the record values that a fresh plan would
 * not have.
 */
namespace Vantoria.Game.Tests.Data;

public sealed class BattleSnapshotTests : IDisposable
{
    readonly BattleRun run = new();

    QorBattleData2 Battle => run.Battle;

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_battle_comes_back_as_it_was()
    {
        run.State.SelectFriendData = BattleRun.FromJson("""{"user_name":"Nora","level":12,"job_id":5,"friend_flg":1,"chara_p_acc2":9}""");
        Battle.SetPlan(run.Plan());
        Battle.ResetData();
        // A field is only tested by this comparison if Play changes it from what Init, SetPlan and
        // ResetData leave, so a new field that must survive needs a line in Play.
        Play();
        var played = BattleRun.Fields(Battle);
        var snapshot = new JsonTable();
        Battle.Resume(snapshot);

        Battle.Init(clearFriendInfo: true);
        // The helper is emptied as well, so the name checked at the end can only come from the
        // snapshot.
        run.State.SelectFriendData = [];
        Battle.SetPlan(run.Plan());
        // The detour through Stored matters because JSON does not keep the exact number types of
        // the live record, and Recovery has to accept what comes back.
        Assert.True(Battle.Recovery(BattleRun.Stored(snapshot)));

        Assert.Equal(played, BattleRun.Fields(Battle));
        Assert.Equal("Nora", run.State.SelectFriendData["user_name"]);
    }

    /// <summary>
    /// A null removes the key, and other values replace the stored one. The cases cover a missing
    /// key, an unknown battle type, text in place of numbers, a count beyond its limit and lists
    /// with a wrong length or an empty entry.
    /// </summary>
    [Theory]
    [InlineData("exWaveFlag", null)]
    [InlineData("GetBattleRedTicket", null)]
    [InlineData("SelectBattleType", 1)]    // there is no such battle
    [InlineData("wavedata1_totalCoin", "many")]
    [InlineData("wavedata0_nowHp", null)]
    [InlineData("wavedata0_enemy3_getThiefCount", 7)]    // an enemy has six thief boxes
    [InlineData("summaryGamblerSlot", "1,2")]
    [InlineData("completeMissions", "1,,1")]
    [InlineData("friend_charaLevel", "twelve")]
    [InlineData("gcrd_gcv", "x")]
    [InlineData("BattleFriendBonus", "x")]
    public void A_damaged_snapshot_changes_nothing(string key, object? value)
    {
        Battle.SetPlan(run.Plan());
        Battle.ResetData();
        var snapshot = new JsonTable();
        run.State.Resume(snapshot);
        snapshot[key] = value;
        if (value is null)
            snapshot.Remove(key);

        // The battle moves on after the snapshot was taken, so a Recovery that copied some values
        // before finding the damage would show up as a difference.
        Play();
        run.State.SelectStageRatioEnt = 4;
        var before = BattleRun.Fields(Battle);
        // Recovery must check everything before it changes anything, in the record as well as in
        // the settings of State, and answers false.
        Assert.False(run.State.Recovery(BattleRun.Stored(snapshot)));

        Assert.Equal(before, BattleRun.Fields(Battle));
        Assert.Equal(4, run.State.SelectStageRatioEnt);
    }

    /// <summary>
    /// The columns are the drops taken before this player's battle, the direct drops and the slots
    /// expected to be marked. Three drops were taken, so a count of 2 before moves the marks from
    /// 0, 1, 2 to 2, 3, 4. Two direct drops mark slot 54 in addition and set getPlatinum.
    /// </summary>
    [Theory]
    [InlineData("", 0, new[] { 0, 1, 2 })]
    [InlineData("2", 0, new[] { 2, 3, 4 })]    // other players had two drops before
    [InlineData("", 2, new[] { 0, 1, 2, 54 })]
    public void Taken_drops_are_counted_from_those_before(string before, int direct, int[] slots)
    {
        var pop = new EnemyPopInfo2();
        // The earlier count must be in place before Exchange runs, because the first marked slot
        // depends on it.
        pop.SetEnemyPopInfo(new() { ["now_drop_count"] = run.Scrambled(before) });
        var snapshot = BattleRun.FromJson($$"""{"getInfo":3,"getCount":3,"getThiefCount":0,"getDirectDrop":{{direct}},"deadFlg":1}""");
        // With Writes set to false the values go from the snapshot into the object.
        pop.Exchange(new(snapshot, Writes: false));

        Assert.Equal(slots, Enumerable.Range(0, pop.getinfo.Length).Where(i => pop.getinfo[i] != 0));
        Assert.Equal((false, direct == 2, true), (pop.getRagBag, pop.getPlatinum, pop.deadFlg));
    }

    [Fact]
    public void An_older_snapshot_leaves_what_the_plan_gave()
    {
        Battle.SetPlan(run.Plan());
        var snapshot = new JsonTable();
        Battle.Resume(snapshot);
        // Changed after the snapshot was made, so that 123 and 4 survive only if Recovery leaves
        // fields alone whose keys are missing.
        Battle.waveDatas![0].firstMaxHp = 123;
        Battle.PlayerPrincessSkillCount = 4;
        foreach (var key in (string[])["wavedata0_firstMaxHp", "PlayerPrincessSkillCount", "wavedata1_totalCoin"])
            snapshot.Remove(key);
        // The token belongs to the plan, and the check below expects 77 although the snapshot says
        // 1.
        snapshot["token"] = 1;

        Assert.True(Battle.Recovery(snapshot));
        Assert.Equal((123, 4, 902, 77), (Battle.waveDatas[0].firstMaxHp, Battle.PlayerPrincessSkillCount, Battle.GetEnemyID(1, 1), Battle.token));
    }

    /// <summary>
    /// The columns are the battle type, the best damage when the snapshot is made, the one at
    /// Recovery and the one expected afterwards. In a trial the larger of the two wins, so -5
    /// against 0 gives 0 and 7 against 9 gives 9. In a normal battle the stored 7 is ignored.
    /// </summary>
    [Theory]
    [InlineData(BattleType.DamageTrial, 3_000_000_000, 2_000_000_000, 3_000_000_000)]
    [InlineData(BattleType.DamageTrial, -5, 0, 0)]
    [InlineData(BattleType.DamageTrial, 7, 9, 9)]    // a better one since
    [InlineData(BattleType.NormalBattle, 7, 0, 0)]
    public void The_best_damage_of_a_trial_is_kept(BattleType type, long best, long now, long after)
    {
        run.State.SelectBattleType = type;
        run.State.DamageTrialMaxDmage = best;
        var snapshot = new JsonTable();
        run.State.Resume(snapshot);

        run.State.DamageTrialMaxDmage = now;
        Assert.True(run.State.Recovery(BattleRun.Stored(snapshot)));
        Assert.Equal(after, run.State.DamageTrialMaxDmage);
    }

    // A bit of everything that can happen, with values that JSON gives back as another kind.
    void Play()
    {
        Battle.battleStageType = BattleStageType.Lupin;
        (Battle.resultBgmName, Battle.resultBgmVolume) = ("victory", 1);
        Battle.completeMissions = [1, 0, 1];
        Battle.oldCompleteMissions = [0, 1, 0];
        Battle.exWaveSelectResult = 1;
        Battle.isPlayerUnitsNoDead = false;

        Battle.SetStageCoin(0, 5);
        Battle.SetStageTiara(0, 0);
        // Goes over all five places although the plan puts only three coins in this wave, so empty
        // places are asked for too.
        for (var i = 0; i < 5; i++)
            Battle.RemoveStageCoin(0, i);
        Battle.RemoveStageTiara(0, 1);
        Battle.GetStageCoin(0, StageCoin.TypeB);
        Battle.SetPayWaveResult(1, 1);
        Battle.AddTotalShotCount(1);
        // Both amounts are beyond the range of an int, so a snapshot that narrowed them would fail
        // the comparison.
        Battle.AddTotalHp(0, 4_000_000_000, 5_000_000_000);
        Battle.SubTotalHp(0, 10, 9);
        Battle.waveDatas![0].firstMaxHp = 5_000_000_000;
        Battle.DamageToPlayerTypeTotalHp(1, 8, 7);

        // The second drop goes to a thief.
        for (var slot = 0; slot < 3; slot++)
            Battle.GetDropItemType(0, 1, slot, coinValue: 15, isStolen: slot == 1);
        Battle.SetQuestDeadFlag(0, 1);
        // Enemy 4 is the plan's entry with pop_id 3, so enemies of the same wave carry different
        // states.
        Battle.GetEnemyPopInfo(0, 4)!.getDirectDrop = 3;
        Battle.GetAncientBoxDrop(900, default);
        Battle.defeated_enemy_ids![0] = 900;

        Battle.IndexGamblerSlot = 2;
        Battle.summaryGamblerSlot[6] = 1;
        Battle.summaryDropItemSystem[4] = 6;
        Battle.goldSumDropItemSystem = 6_000_000_000;
        Battle.GamblerGirlsSlotData.LotResultIndex = 3;
        Battle.GamblerGirlsSlotData.AddDropItemCount(GamblerSlotType.G_GOLDEN_TIME, 2, isExWave: false);
        Battle.GekiChitoseRouletteData.AddResultCount(GamblerSlotType.GEKI_C_LUCKY);
        Battle.GekiChitoseRouletteData.AddPlatinumBoxCount(GamblerSlotType.GEKI_C_JACK_POT, 1, isExWave: true);
        Battle.GekiChitoseRouletteData.AddCoinValue(20_000_000_000);
        Battle.EvolvedGamblerSlotData.AddUseCard(3, 1, exCard: false);
        Battle.EvolvedGamblerSlotData.SetDropGold(0, EvolvedGamblerCardUI.CardType.gold, 2);
        Battle.EvolvedGamblerSlotData.AddUseGuiDataBlackCard(Battle.EvolvedGamblerSlotData.nomalBlackCard, 1);
        Battle.dropIncreaseData.SetUseTicket(3);

        Battle.ultimateInfo.AddWeakHitCount();
        Battle.ultimateInfo.IsNoUseFriendCharacter = false;
        Battle.ultimateInfo.HishScore = 9000;
        (Battle.PlayerPrincessSkillCount, Battle.FriendPrincessSkillCount, Battle.PlayerPrincessKickNum, Battle.FriendPrincessKickNum) = (1, 2, 3, 4);
        // Player and friend use the same dress, which shows whether the two counts are stored
        // apart.
        Battle.AddPlayerPrincessOrderSkillCount(980001);
        Battle.AddFriendPrincessOrderSkillCount(980001);
        Battle.AddPlayerPuchiHermeSkillCount(402);
        (Battle.FrontierStageSweetsBaseVal, Battle.FrontierPowerStageLowerLimit, Battle.FrontierPowerStageUpperLimit) = (5, 6, 7);
        (Battle.FrontierFriendCount, Battle.FrontierBossPoweBonus) = (8, 9);
        // The numbers from 5 to 20 in this part are each used once, so two fields stored under
        // each other's key would be noticed.
        Battle.FrontierStageBonusList![5] = 10;
        Battle.FrontierBossZuboBonusList![0] = 11;
        (Battle.PlayerPrincessDreamCount, Battle.FriendPrincessDreamCount, Battle.PrincessDreamDropGet) = (12, 13, 14);
        (Battle.PlayerPrincessDreamCondition1Count, Battle.PlayerPrincessDreamCondition2Count) = (15, 16);
        (Battle.FriendPrincessDreamCondition1Count, Battle.FriendPrincessDreamCondition2Count) = (17, 18);
        Battle.PrincessDreamUsedNowWave = true;
        (Battle.Anniv17GaugeOpenIndex, Battle.Anniv17GaugeOpenIndexNotYet) = (19, 20);
    }
}

/*
 * Runs single setup steps of two developer scenes and compares what they leave in the battle or
 * player data of the run. The scenes are made with Enabled false, and the tests call the step they
 * are about directly. Where a step reads tables, the test writes the few rows it needs beforehand.
 */
using Vantoria.Game.Battle.Trials;

namespace Vantoria.Game.Tests.Battle;

/// <summary>The scene that starts battles for developers plans them as the server does.</summary>
public class BattleTestSceneTests
{
    [Fact]
    public void Waves_follow_the_stages_rows()
    {
        using var run = new RulesRun();
        // Area 2, stage 3 and wave 1 make the key 20301, and the two further digits of 2030104 are
        // the place, so its enemy is found at index 3. Two rows for the stage make two waves.
        run.Table("stagelvs", "stagelv_id stage_coin_price stage_coin_num coin_small_prob coin_big_prob coin_none_prob mission_01",
            "20301 7 4 1 0 0 5", "20302 9 0 1 0 0 0");
        run.Table("enemypops", "enemypop_id prob_total_val enemy_id_01 prob_01 enemy_id_02 prob_02",
            "2030104 10 0 0 1201 10", "2030105 1000000 1202 0 0 0");
        // Nothing behind the first empty place is ever drawn.
        run.Table("enemydrops",
            "enemy_id hp_drop_count dead_drop_count prob_total_val_rank1 wood_box_rank1 prob_total_val_death_rank1 coin_death", "1201 1 1 5 5 5 5");
        run.Table("stagedrops", "stagedrop_id prob_sum group_001 prob_001 group_002 prob_002", "20301 1000000 0 0 8 1000000",
            "20303 1000000 0 0 8 1000000");
        var scene = run.Run.Make<QorBattleTest2>(test => (test.Enabled, test.testAreaID, test.testStageID) = (false, 2, 3));

        scene.setBattleData();
        var battle = run.State.BattleData;
        Assert.Equal((2, 7, 4, 5),
            (battle.GetWaveCount(), battle.GetWaveData(0)!.stageCoinValue, battle.GetWaveData(0)!.stageCoinCountA, battle.missions![0]));
        var pops = battle.GetWaveData(0)!.enemyPops;
        // Place 4 draws 1201, which holds all 10 of 10; in place 5 the weight of 1202 is 0, so
        // nobody comes.
        Assert.Equal((1201, 0), (pops[3].enemyID, pops[4].enemyID));
        // The empty box gives nothing, the coin that it leaves is a coin.
        Assert.Equal([0, 4000000, 0], pops[3].dropinfo.Take(3));
    }

    [Fact]
    public void The_player_has_a_life_to_lose()
    {
        using var run = new RulesRun();
        run.Table("levelups", "levelup_id add_hp_0", "0 0");
        var scene = run.Run.Make<QorBattleTest2>(test => (test.Enabled, test.playerAtkHpAutoCalc) = (false, false));
        scene.setPlayerDebugData();
        // The one level row adds 0, so this 1 is a lower bound that the setup keeps.
        Assert.Equal(1, run.User.GetHp());
        Assert.Equal([1, 2, 6, 8], run.User.CharaInfo!.partyNpcIds);
    }

    /// <summary>
    /// The first entry is 5 x 10^places plus the content: 6 places and 123 give 5000123, 7 places
    /// give 50000123. A wanted count of -1 takes the whole list, or 20 boxes without one.
    /// </summary>
    [Theory]
    [InlineData(6, false, -1, 20, 5_010_000)]     // default content of a box without a list
    [InlineData(7, true, -1, 3, 50_000_123)]
    [InlineData(6, true, 5, 3, 5_000_123)]        // no more than the list has
    [InlineData(6, true, 1, 1, 5_000_123)]
    public void Boxes_of_the_result_are_filled_from_the_list(int places, bool hasList, int wanted, int filled, int first)
    {
        using var run = new RulesRun();
        var scene = run.Run.Make<QorBattleResultTest>(test =>
            (test.Enabled, test.MaxItemPlace, test.testTreasureBox, test.testTreasureBoxList) = (false, places, hasList, [123, 124, 125]));
        var pop = run.State.BattleData.AddWaveData().enemyPops[0];

        scene.setTestTreasureBoxBase(pop, (int)DropItemType.WoodBox, wanted);

        Assert.Equal((filled, filled, first), (pop.dropinfo.Count(drop => drop != 0), pop.getinfo.Count(taken => taken == 1), pop.dropinfo[0]));
    }
}

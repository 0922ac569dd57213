/*
 * Checks the rules of a subjugation, the hunt for chosen enemies at a chosen level. A test writes
 * small tables, sets run.State.Hunt to the hunt's id, level and, where needed, friend bonus, and
 * then asks subjugationData or the battle. Hunt has to be set first, as the answers depend on it.
 */
namespace Vantoria.Game.Tests.Data;

public sealed class SubjugationTests : IDisposable
{
    readonly BattleRun run = new();

    public void Dispose() => run.Dispose();

    /// <summary>
    /// Values between two columns follow a straight line: level 51 is 1000 + 999 / 50 = 1019.98,
    /// cut to 1019. When the values fall, the change is cut and not the result: 1999 - 19 = 1980.
    /// Level 1000 is beyond the last column and gives 1.
    /// </summary>
    [Theory]
    [InlineData(900, 1, 10)]
    [InlineData(900, 50, 1000)]
    [InlineData(900, 51, 1019)]    // cut, not rounded
    [InlineData(900, 75, 1499)]
    [InlineData(900, 999, 7)]
    [InlineData(900, 1000, 1)]
    [InlineData(901, 51, 1980)]    // also when it falls
    public void An_enemy_grows_evenly_between_the_levels_of_the_table(int enemy, int level, int hp)
    {
        run.Rules.Table("mst_lvchange_enemyprs", "enemy_id hp_lv_1 hp_lv_50 hp_lv_100 hp_lv_999", "900 10 1000 1999 7", "901 10 1999 1000 7");
        Assert.Equal(hp, run.State.subjugationData.GetSubjugationEnemyHp(enemy, level));
    }

    [Fact]
    public void Friends_strengthen_the_party_of_a_subjugation()
    {
        run.Rules.Table("mst_subjugation_enemys",
            "id enemyid_1 enemyid_2 enemyid_3 enemyid_4 enemypos_1 enemypos_2 enemypos_4", "1234 5 6 0 8 1 2 4");
        // A boost row is found by the hunt's id without its last digit: 1234 leads to 123, whose
        // type 0 allows the bonus, and 1240 to 124, whose type 1 does not.
        run.Rules.Table("mst_friend_boost", "id type", "123 0", "124 1");
        var friend = run.Rules.Run.Make<QorBattleController2>(unit => unit.charaNpcFlag = true);
        run.Manager.playerUnits.Add(friend);
        var subjugation = run.State.subjugationData;
        run.State.Hunt = new(1234, 0, 1.5f);

        Assert.Equal(1, Bonus());    // no level was chosen
        run.State.Hunt = new(1234, 5, 1.5f);
        Assert.Equal(1.5f, Bonus());
        // The list ends at the first 0, so enemy 8 in the fourth column is not in it, though it is
        // found by its position 4 below.
        Assert.Equal([5, 6], subjugation.SetBattleAllSubjugationEnemyIDList(1234));
        Assert.Equal((8, 0), (subjugation.GetPopIdToSubjugationEnamyID(4), subjugation.GetPopIdToSubjugationEnamyID(3)));
        run.State.Hunt = new(1240, 5, 1.5f);
        Assert.Equal(1, Bonus());

        // The bonus has to be set before the update hands it to the units. A factor of 1 means no
        // bonus, and attack and hit points must get the same one.
        float Bonus()
        {
            subjugation.SetBattleFriendBonus();
            subjugation.UpdateBattleFriendBonus();
            Assert.Equal(friend.GetAtkFriendBonusBuffPower(), friend.GetHpFriendBonusBuffPower());
            return friend.GetHpFriendBonusBuffPower();
        }
    }

    [Fact]
    public void Feats_count_the_hunted_one_and_not_whoever_was_planned_in_its_place()
    {
        run.Rules.Table("mst_subjugation_enemys", "id enemyid_1 enemypos_1", "1234 5 1");
        run.State.Hunt = new(1234, 1);
        run.Battle.SetPlan(run.Plan());
        // Wave 0, position 1: the hunt's table names enemy 5 there, and this goes before the plan.
        Assert.Equal(5, run.Battle.GetEnemyID(0, 1));
    }

    [Fact]
    public void The_planned_enemies_of_a_subjugation_come_in_one_wave()
    {
        run.Rules.Table("mst_subjugation_enemys", "id enemyid_1 enemyid_2 enemyid_3 enemypos_1 enemypos_2", "1234 5 6 0 11 12");
        run.State.Hunt = new(1234, 0);
        JsonTable Enemy(int id, int drops) => new() { ["enemy_id"] = id, ["pop_id"] = 1, ["drops"] = drops };
        // Enemy 7 does not belong to the hunt and falls out. Each planned wave gives at most one
        // entry for a hunted enemy, so the second 6 of the first wave, with drops 3, falls out
        // too.
        JsonList plan = [new JsonList { Enemy(6, 1), Enemy(7, 2), Enemy(6, 3) }, new JsonList { Enemy(6, 4), Enemy(5, 5) }];

        var wave = (JsonList)Assert.Single(run.State.subjugationData.MakeSubjugationBattleDate(plan))!;
        // The entries are ordered by the hunt's positions, not by the plan, and take their pop_id
        // from the hunt: enemy 5 at 11 comes first, then both 6 at 12.
        Assert.Equal([(11, 5), (12, 1), (12, 4)], wave.Tables().Select(enemy => (enemy.Int("pop_id"), enemy.Int("drops"))));
        // The plan itself keeps its pop_id of 1; the new positions may only be written to copies.
        Assert.Equal(1, ((JsonList)plan[0]!).Tables().First().Int("pop_id"));
        Assert.Empty(run.State.subjugationData.MakeSubjugationBattleDate([]));
    }
}

/*
 * Checks the records that turn table rows and lists into battle rules: the order of attacks, the
 * skill data of a dress, the fixed deck of a stage, attribute rates and the ban on shots. A test
 * that needs rows writes them with run.Table before it initializes the record, because the record
 * looks its id up there. Most of the records are then initialized or asked again, to show what
 * carries over from one call to the next. xUnit builds a new instance for each case, so each has
 * its own RulesRun, which Dispose ends.
 */
using static Vantoria.Game.Battle.Units.Records.QorExNormalSkillSet;

namespace Vantoria.Game.Tests.Battle.Units;

public sealed class UnitRecordTests : IDisposable
{
    readonly RulesRun run = new();

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(SkillSelectMode.Loop, "0 1 2 0 1")]
    [InlineData(SkillSelectMode.Clamp, "0 1 2 2 2")]
    public void An_enemy_plays_its_attacks_in_turn(SkillSelectMode mode, string order)
    {
        var set = Attacks(mode, 3);
        Assert.Equal(order, string.Join(' ', Enumerable.Range(0, 5).Select(_ => set.ChoiceSkillIndex())));
        Assert.Equal(0, Attacks(mode, 1).ChoiceSkillIndex());
    }

    [Fact]
    public void A_drawn_order_holds_each_attack_once_and_none_twice_in_a_row()
    {
        // The order is drawn by chance, so the rule is tested over 50 rounds of three. Plain
        // shuffling would repeat an attack at the seam of two rounds about one time in three. The
        // first round has no attack before it, hence -1.
        var set = Attacks(SkillSelectMode.Random2, 3);
        var last = -1;
        for (var round = 0; round < 50; round++)
        {
            int[] order = [set.ChoiceSkillIndex(), set.ChoiceSkillIndex(), set.ChoiceSkillIndex()];
            Assert.Equal([0, 1, 2], order.Order());
            Assert.NotEqual(last, order[0]);
            last = order[2];
        }
    }

    [Fact]
    public void A_dress_without_a_row_keeps_nothing_of_the_one_before()
    {
        run.Table("princess_skill_datas", "id need_kick_num_0 need_kick_num_2 rate cutin_skill_name enemy_prefab_name", "7 9 5 150 'cut 'Toy");
        run.Table("mst_princess_dress10_datas", "id effect_skill_name1 condition_num1", "8 'shine 3");
        var dress = new QorPrincessDressSkillData(7);
        // Levels -1 and 6 have no column in this table and get the 9 of need_kick_num_0, while
        // level 2 has its own 5. The rate is a percentage: 150 becomes 1.5.
        Assert.Equal((7, 1.5f, 9, 5, 9),
            (dress.DressItemId, dress.SkillAttackRate, dress.GetLimitKick(-1), dress.GetLimitKick(2), dress.GetLimitKick(6)));
        Assert.Equal(["cut"], dress.GetUseAssetBundleNames());

        // Row 8 is only in the second table, so the rate must go back to 1, the kicks to 0, and
        // "cut" must leave the asset names.
        dress.Initialize(8);
        Assert.Equal((8, true, 1, 0, 3),
            (dress.DressItemId, dress.IsRare10Dress, dress.SkillAttackRate, dress.SkillLv0LimitKick, dress.ConditionNum1));
        Assert.Equal(["shine"], dress.GetUseAssetBundleNames());
        dress.Initialize(9);
        Assert.Equal((0, false), (dress.DressItemId, dress.IsRare10Dress));
    }

    [Fact]
    public void A_stage_may_say_who_fights_and_how()
    {
        run.Table("mst_fixed_deck_stage_datas", "id type hero_lv chara_1_id chara_1_lv chara_1_arms chara_2_id chara_2_lv", "5 1 30 292 20 77 0 40",
            "7 1 30 291 20 77 0 40");
        var stage = new QorFixedDeckStageBattleData();
        // Stage 6 has no row, so the list comes back unchanged.
        stage.InitializeSet(6);
        Assert.Equal([1, 2], stage.AdjustNpcJobIds([1, 2])!);

        stage.InitializeSet(5);
        // Only the first place changes: chara_2_id is 0, and the third has no column.
        Assert.Equal([292, 2, 3], stage.AdjustNpcJobIds([1, 2, 3])!);
        // The levels of the stage are upper limits: 50 falls to 20, but 10 stays 10.
        Assert.Equal((20, 10), (stage.AdjustNpcLevel(50, 0), stage.AdjustNpcLevel(10, 0)));
        Assert.Equal((30, 25), (stage.AdjustPlayerLevel(99), stage.AdjustPlayerLevel(25)));
        Assert.Equal((77, 5), (stage.AdjustNpcWeaponItemId(291, 5, 1), stage.AdjustNpcWeaponItemId(4, 5, 1)));

        // Whichever form the stage names, both are meant.
        stage.InitializeSet(7);
        Assert.Equal((77, 77), (stage.AdjustNpcWeaponItemId(291, 5, 1), stage.AdjustNpcWeaponItemId(292, 5, 1)));
    }

    [Theory]
    [InlineData(1, 5, 1.5f, 1)]
    [InlineData(1, 6, 2, 0.5f)]
    [InlineData(4, 6, 1, 1)]    // only the fallen stay down
    public void Attributes_count_by_the_rank_of_the_stage(int type, int rank, float stronger, float weaker)
    {
        // Rates are in ten-thousandths: 15000 is 1.5. Rank 5 reads good_point_1_5 and has no
        // column for the weaker side, which stays 1.
        run.Table("stagedatas", "id suddenly_tecnical_flg good_point_1_5 good_point_6_10 bad_point_6_10 forbid_shot_count",
            $"3 {type} 15000 20000 5000 2");
        var rule = new QorForcedAttributeBattleData();
        rule.InitializeSet(3, rank);
        Assert.Equal((type == 1, stronger, weaker), (rule.IsForcedAttributeBattle(), rule.GetPositiveRate(), rule.GetNegativeRate()));

        var rest = new QorForbidShotBattleData();
        rest.InitializeSet(3);
        rest.SetCountDecrement(1);
        Assert.Equal((true, 1), (rest.IsForbidShotBattle, rest.ForbidShotCount));
        rest.SetCountDecrement(1);
        Assert.False(rest.IsForbidShotBattle);
    }

    static QorExNormalSkillSet Attacks(SkillSelectMode mode, int count) =>
        new() { skillSelectMode = mode, normalSkillSets = [.. Enumerable.Range(0, count).Select(_ => new QorExNormalSkills())] };
}

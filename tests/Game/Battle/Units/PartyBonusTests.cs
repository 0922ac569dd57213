/*
 * Checks the bonuses that members, weapons, dresses and stages bring, from the table rows to the
 * factors and the lines shown to the player. The constructor writes the tables that the tests
 * share, and each test adds its own rows, owned items and units before it asks. Percentages come
 * out as factors, so 1 means no bonus. Skill packs a leader skill into its numbered columns, and
 * Member makes a player's unit with a given job.
 */
using Vantoria.Game.Tests.Resources;
using static Vantoria.Game.Data.BattleRecord.QorNpcBuff.Types;

namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>Bonuses of members, weapons and dresses for the whole party.</summary>
public sealed class PartyBonusTests : IDisposable
{
    const int Sword = 77, Dress = 980001, Wren = 12, Sedge = 14, Ember = 30;

    readonly UnitRun run = new();

    public PartyBonusTests()
    {
        run.Rules.Table("itemdatas", "item_id text rank", $"{Wren} 1 0", $"{Sword} 2 0", $"{Dress} 3 8");
        // Level 20 gives skill level 4, which is why the coin table below needs no column but
        // skill_lv4.
        run.Rules.Table("levelups", "levelup_id npc_skilllv", "20 4");
        run.Rules.Table("mst_npc_equip_allow_item_categories", "id npc_only sort", $"{Wren} 1 1", $"{Ember} 0 4");
    }

    public void Dispose() => run.Dispose();

    /// <summary>
    /// The first copy does not count: 3 copies give 2, and 15 would give 14 but stop at 11.
    /// </summary>
    [Theory]
    [InlineData(3, 2)]    // copies beyond the first
    [InlineData(15, 11)]    // not more
    public void Copies_and_skill_level_of_a_member_choose_its_bonus(int copies, int plus)
    {
        // The key is the job times 100 plus the further copies, 1202 or 1211 here. It is the
        // table's only row, so a wrong count would find nothing.
        run.Rules.Table("mst_extra_coin_buff", "id skill_lv4", $"{Wren * 100 + plus} 7");
        // A member that the player does not own brings no bonus, though the row is there.
        Assert.Null(QorNpcBuffBuilder.CreateCoinUpBuff(Member(Wren)));
        run.Rules.Own(Wren, copies, level: 20);
        var buff = QorNpcBuffBuilder.CreateCoinUpBuff(Member(Wren))!;
        Assert.Equal((CoinUp, 7, Wren, true), (buff.Type, buff.Value, buff.JobID, buff.charaNpcFlag));
    }

    [Fact]
    public void Experience_above_the_usual_is_a_bonus()
    {
        // Key 1200 is Wren with a single copy. The rates are percentages, so only those above 100
        // become a bonus: 150 and 120, but neither 100 nor 0.
        run.Rules.Table("mst_extra_exp_buff", "id w_exp_rate a_exp_rate d_exp_rate p_exp_rate", "1200 100 0 150 120");
        run.Rules.Text(6001051, "Dresses learn %d times");
        run.Rules.Own(Wren);
        var buffs = QorNpcBuffBuilder.CreateExpUpBuff(Member(Wren))!;
        Assert.Equal([(DressExpUp, 150), (GoodsExpUp, 120)], buffs.Select(buff => (buff.Type, buff.Value)));
        // The rate is shown as a factor, 150 as 1.5, even though the text says %d.
        Assert.Equal("Dresses learn 1.5 times", buffs[0].GuiText);

        run.Rules.State.BattleData.NpcBuffs = [.. buffs];
        // The search goes by category: 4 finds the bonus for goods, and 1 has none.
        Assert.Equal([buffs[1]], QorNpcBuff.FindExpUpBuff(4));
        Assert.Null(QorNpcBuff.FindExpUpBuff(1));
        QorNpcBuff title = new() { GuiText = "A title" };
        // The dress bonus given twice yields one line, the one without a text an empty line, and
        // two separate titles with the same text a single line with their number.
        Assert.Equal(["Dresses learn 1.5 times", "", "A title (×2)"],
            QorNpcBuff.LinesOf([buffs[0], buffs[1], buffs[0], title, new() { GuiText = title.GuiText }]).Select(line => line ?? ""));
        Assert.Null(QorNpcBuffBuilder.CreateExpUpBuff(Member(Sedge)));
    }

    [Fact]
    public void Whoever_is_stronger_here_is_named_before_the_battle()
    {
        const string text = "Strikes coats harder.";
        // Wren's name comes from text 1 by way of her row in itemdatas. Sedge has no row there and
        // is named by charaName.
        run.Rules.Text(1, "Wren");
        run.Rules.Text(6002024, text);
        var record = run.Rules.State.BattleData;
        record.NpcBuffs = [];
        // Wren brings it twice, by what she is and by the place.
        foreach (var buff in (QorNpcBuff[])
            [new(ToDouwaEnemy, 0, Wren, true), new(ToDouwaEnemy, 0, Wren, true), new(ToDouwaEnemy, 0, Sedge, false) { charaName = "Robin" }])
            record.AddNpcBuff(buff);
        // One line for each text, with the names behind it; Wren's two entries name her once.
        Assert.Equal([$"{text}（Wren、Robin）"], QorNpcBuff.LinesOf(record.NpcBuffs));
    }

    [Fact]
    public void The_leaders_weapon_strengthens_members_by_how_many_fit()
    {
        // 5 % for each of Wren and Sedge at level 0, 8 % at level 1; only the two receive it.
        Skill(Sword, type: 2, receivers: 0, amounts: [500, 800], range: 2, wanted: [Wren, Sedge]);
        var (wren, sedge, ember) = (Member(Wren), Member(Sedge), Member(Ember));
        run.Battle.playerUnits.AddRange([wren, sedge, ember]);
        var leader = run.Rules.State.LeaderSkill;
        // Two fitting members at 5 % add up to 1 + 2 * 0.05 = 1.1. A skill of type 2 leaves health
        // at 1.
        Assert.Equal((1.1f, 1), (leader.GetSkillBuff(Sword).atkBuff, leader.GetSkillBuff(Sword).hpBuff));
        run.Rules.Own(Sword, level: 1);
        // The weapon's level picks the next amount: 1 + 2 * 0.08 = 1.16.
        Assert.Equal(1.16f, leader.GetSkillBuff(Sword).atkBuff, 0.0001f);

        var skill = leader.GetLeaderSkillTable(Sword)!;
        Assert.Equal([true, true, false], run.Battle.playerUnits.Select(unit => leader.IsApplicableEffect(unit, skill)));

        // Wren as she came counts, not what she has turned into.
        var (first, changed) = (Form(TransformAvatarType.Owner), Form(TransformAvatarType.Transform));
        (first.linkAvatar, changed.linkAvatar) = (changed, first);
        // The owner form keeps Wren's job while the unit that fights has Ember's, so the skill
        // must follow linkAvatar to find Wren.
        AvatarRun.AddUnit<QorPlayerBattleController2>(first).SetJob(Wren, 1);
        var other = AvatarRun.AddUnit<QorPlayerBattleController2>(changed);
        other.SetJob(Ember, 1);
        run.Battle.playerUnits[0] = other;
        Assert.Equal(1.16f, leader.GetSkillBuff(Sword).atkBuff, 0.0001f);
        Assert.True(leader.IsApplicableEffect(other, skill));

        // The first number says who receives the skill: 0 gave it to the wanted members, with 3
        // nobody here gets it.
        skill.datas[0] = 3;
        Assert.DoesNotContain(run.Battle.playerUnits, unit => leader.IsApplicableEffect(unit, skill));
    }

    [Fact]
    public void A_skill_for_attack_and_health_reads_both_amounts()
    {
        // Attack is read from the first amount and health from the seventh. Only one of the two
        // members fits, so 100 gives 1.01 and 200 gives 1.02.
        Skill(Sword, type: 6, receivers: 1, amounts: [100, 0, 0, 0, 0, 0, 200], range: 2, wanted: [1]);
        var wren = Member(Wren);
        wren.attributeType = AttributeType.Choki;
        run.Battle.playerUnits.AddRange([wren, Member(Sedge)]);
        var buff = run.Rules.State.LeaderSkill.GetSkillBuff(Sword);
        Assert.Equal((1.01f, 1.02f), (buff.atkBuff, buff.hpBuff));
    }

    [Theory]
    [InlineData(Wren, true)]
    [InlineData(Wren + 600, true)]    // has outgrown himself
    [InlineData(951, true)]           // out of a tale
    [InlineData(502, false)]
    public void A_skill_for_all_of_the_isles_counts_them_in_any_form(int job, bool counts)
    {
        // One fitting member at 100, which is 1 %, makes 1.01; a job that does not belong leaves
        // 1.
        Skill(Sword, type: 6, receivers: 2, amounts: [100], range: 2, wanted: [6]);
        run.Battle.playerUnits.AddRange([Member(job)]);
        Assert.Equal(counts ? 1.01f : 1, run.Rules.State.LeaderSkill.GetSkillBuff(Sword).atkBuff, 0.0001f);
    }

    /// <summary>
    /// For type 1 each further copy adds whole percents: 110 + 3 * 2 = 116. For type 5 it adds
    /// tenths of them: 10 % + 2 * 0.5 % = 11 %. In the last row no copy at all counts like a single
    /// one, not as a deduction.
    /// </summary>
    [Theory]
    [InlineData(1, 110, 2, 4, 1.16f)]
    [InlineData(5, 10, 5, 3, 0.11f)]
    [InlineData(1, 110, 2, 0, 1.1f)]
    public void A_member_brings_more_the_more_copies_there_are(int type, int rate, int each, int copies, float effect)
    {
        QorDeckEffectData data = new(0, Wren, "Wren", copies - 1, (QorDeckEffectData.EffectTypes)type, rate, each, 0, 0, true, false);
        Assert.Equal(effect, data.EffectRate, 0.0001f);
        run.Battle.PartyEffects.All.AddRange([data, data]);
        // Equal effects are multiplied, 1.16 * 1.16, and a unit with another job gets 1.
        Assert.Equal(effect * effect, run.Battle.GetDeckEffectRate(data.EffectType, Member(Wren)), 0.0001f);
        Assert.Equal(1, run.Battle.GetDeckEffectRate(data.EffectType, run.Unit()));
        // The high rate takes the strongest effect instead of the product, so the second one adds
        // nothing.
        Assert.Equal(effect, run.Battle.GetDeckEffectHighRate(data.EffectType, Member(Wren)), 0.0001f);
        run.Battle.PartyEffects.All.RemoveAt(1);
        // With just one effect left, type 5 answers 0, while the other type still answers its
        // effect.
        Assert.Equal(type == 5 ? 0 : effect, run.Battle.GetDeckEffectHighRate(data.EffectType, Member(Wren)), 0.0001f);
    }

    [Fact]
    public void A_stage_grants_bonuses_for_a_dress()
    {
        run.Rules.Text(9, "%d more guests");
        run.Rules.Table("mst_special_stage_dress", "id type val d_id txt_id", "1 5 3 980001 9", "2 6 3 980001 9");
        var table = run.Rules.Tables.GetTableData("mst_special_stage_dress")!;
        // The second argument is the row's index, not its id. Both rows differ only in id and
        // type, so the null for the second comes from type 6.
        var buff = QorSpecialStageDressBuffBuilder.Create(table, 0)!;
        Assert.Equal((QorSpecialStageDressBuff.Types.RareEnemyUp, "3 more guests", true), (buff.Type, buff.GuiText, buff.IsOverlap));
        Assert.Null(QorSpecialStageDressBuffBuilder.Create(table, 1));
    }

    [Fact]
    public void Poison_goes_by_the_strength_of_the_attack_and_by_the_units_resistance()
    {
        run.Rules.Table("poisonadd", "id atk_low atk_hi poison_add poison_add_D poison_add_HD", "1 0 99 10 15 20", "2 200 299 20 30 40");
        run.Rules.Table("poisonvalue", "id low hi value0 value1 value0_D value0_C value0_HD value3", "1 0 9 100 90 200 50 300 7",
            "2 10 99 110 95 210 55 310 7");
        QorBattlePoisonTable poison = new();
        // Reads the two tables written above; the lookups work on what it has read.
        poison.CreateTable();

        int Add(float atk, QorBattlePoisonTable.PoisonType type = QorBattlePoisonTable.PoisonType.NormalPoison) => poison.GetPoisonAdd(atk, type);
        // An attack in the gap between the bands, like 150, adds nothing, but one above the last
        // band counts as the last: 9999 gives 20.
        Assert.Equal([10, 0, 20, 20, 0], [Add(99), Add(150), Add(200), Add(9999), Add(50, QorBattlePoisonTable.PoisonType.Clean)]);
        // Beyond the last band the level falls back to 1, unlike the attack above.
        Assert.Equal([1, 2, 1], [poison.GetPoisonLevel(9), poison.GetPoisonLevel(10), poison.GetPoisonLevel(100)]);
        int Value(int level, int resistance, QorBattlePoisonTable.PoisonType type) => poison.GetPoisonValueFromLevel(level, resistance, type);
        // Level 0 has no poison, and level 9 is taken as the highest row, 2. Resistance picks the
        // column, value1 for 1; at 3 the result is 0, whatever value3 holds.
        Assert.Equal([0, 90, 310, 55, 0], [Value(0, 1, 0), Value(1, 1, 0), Value(9, 0, QorBattlePoisonTable.PoisonType.HighDeadlyPoison),
            Value(2, 0, QorBattlePoisonTable.PoisonType.Clean), Value(1, 3, 0)]);
    }

    static QorTransformAvatar Form(TransformAvatarType type) => new SceneObject("form").With<QorTransformAvatar>(form => form.transformAvatarType = type);

    QorPlayerBattleController2 Member(int job)
    {
        var unit = run.Unit<QorPlayerBattleController2>(UnitType.Player);
        unit.SetJob(job, 1);
        return unit;
    }

    /// <summary>
    /// Numbers in order: the receivers, then the amounts, then the range of wanted members and
    /// those members. The range stands at index 7 for types below 6 and at 13 from type 6 on, which
    /// has room for twelve amounts instead of six. Index i is the column data(i + 1), so index 7 is
    /// data8.
    /// </summary>
    void Skill(int item, int type, int receivers, int[] amounts, int range, int[] wanted)
    {
        var datas = new int[30];
        datas[0] = receivers;
        amounts.CopyTo(datas, 1);
        var condition = type < 6 ? 7 : 13;
        datas[condition] = range;
        wanted.CopyTo(datas, condition + 1);
        run.Rules.Table("leader_skill_datas",
            "id item_weapon_id type name_text_id info_text_id " + string.Join(' ', datas.Select((_, i) => $"data{i + 1}")),
            $"1 {item} {type} 0 0 {string.Join(' ', datas)}");
    }
}

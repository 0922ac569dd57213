/*
 * Checks the record of a single effect on its own, without a unit that bears it: how a repeat is
 * merged, when turns, shots or attacks end it, and how it is copied, saved and shown. A test
 * usually writes the rules of a type with run.Effects, makes an effect with Giving.Effect and then
 * calls its methods directly. The rules belong to the type and not to the record, so they are
 * written before the effect is made. Most methods change the record, so successive calls build on
 * each other.
 */
namespace Vantoria.Game.Tests.Battle.Units;

public sealed class EffectRecordTests : IDisposable
{
    readonly UnitRun run = new();

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(0, 2, 2)]    // takes the place
    [InlineData(1, 2, 5)]    // adds
    [InlineData(2, 2, 6)]    // multiplies
    [InlineData(3, 2, 3)]    // the higher counts
    [InlineData(3, 4, 4)]
    [InlineData(4, 2, 2)]    // the lower counts
    [InlineData(4, 4, 3)]
    [InlineData(1, 9, 10)]    // up to the limit
    public void A_further_effect_of_a_type_is_merged_as_the_type_says(int valueType, float power, float value)
    {
        // The effect starts at 3, so power 2 gives 2, 5, 6, 3 or 2 for the types 0 to 4. Adding 9
        // would give 12 and stops at the limit of 10.
        run.Effects((BuffType.AttackUp, $"buff_value_type {valueType}, buff_value_max_limit 10"));
        var buff = Giving.Effect(BuffType.AttackUp, power: 3);
        // A repeat of another type is refused and must leave the value alone; the 100 would show
        // in the last check.
        Assert.False(buff.Repeat(BuffType.Guard, power: 100));
        Assert.True(buff.Repeat(BuffType.AttackUp, power));
        Assert.Equal(value, buff.BuffValue);
    }

    [Fact]
    public void Repeats_and_turns_add_up_within_the_limits_of_the_type()
    {
        run.Effects((BuffType.Poison, "max_repeat 5, rest_turn_type 1"), (BuffType.Stun, "max_repeat_per_head 3, rest_turn_type 2"));
        var poison = Giving.Effect(BuffType.Poison, count: 2);
        poison.Repeat(BuffType.Poison, count: 2);
        // The two turn types differ: one repeat brings the poison to 6 turns, while two repeats
        // leave the stun at 3.
        Assert.Equal((4, 6), (poison.repeatCount, poison.restTurn));
        poison.Repeat(BuffType.Poison, count: 2);
        Assert.Equal(5, poison.repeatCount);

        // A former source fills up to the limit, a new one gives up to it.
        var stun = Giving.Effect(BuffType.Stun, source: 7);
        stun.Repeat(BuffType.Stun, source: 7);
        // One source is held to 3 in total, though 1 + 1 + 3 were given. Source 8 has a limit of
        // its own, so its 9 add 3 more and make 6.
        stun.Repeat(BuffType.Stun, count: 3, source: 7);
        Assert.Equal((3, 3), (stun.repeatCount, stun.restTurn));
        stun.Repeat(BuffType.Stun, count: 9, source: 8);
        Assert.Equal(6, stun.repeatCount);
    }

    [Fact]
    public void Some_effects_grow_by_levels()
    {
        run.Effects((BuffType.AccumAttackUp, "buff_value_max_limit 1"));
        var buff = Giving.Effect(BuffType.AccumAttackUp, power: 0.1f, level: 3);
        Assert.Equal(1.3f, buff.GetAtkUpPower(), 0.001f);
        // The strength is 1 + value × level, here 1 + 0.1 × 3 = 1.3. A repeat raises the level and
        // ignores the new power, and the part above 1 stops at the limit, so the result is 2.
        buff.Repeat(BuffType.AccumAttackUp, power: 5, level: 20);
        Assert.Equal((0.1f, 2), (buff.buffValue, buff.GetAtkUpPower()));
    }

    [Fact]
    public void A_copy_is_as_strong_as_the_effect_and_from_the_same_unit()
    {
        run.Effects((BuffType.AccumAttackUp, "buff_value_max_limit 9"));
        // The copy starts as an empty record, so both its strength and its sources can only come
        // from CopyBuff.
        var (effect, copy) = (Giving.Effect(BuffType.AccumAttackUp, power: 0.1f, level: 3), new QorBuff2());
        copy.CopyBuff(effect, false, null);
        Assert.Equal(1.3f, copy.GetAtkUpPower(), 0.001f);
        Assert.Equal(effect.sourceCharaIDList, copy.sourceCharaIDList);
    }

    [Fact]
    public void A_protection_against_an_attribute_can_turn_to_another()
    {
        run.Effects((BuffType.ReduceAttribute, "buff_value_type 3"));
        var buff = Giving.Effect(BuffType.ReduceAttribute, power: 0.5f);
        // Type 3 would keep the higher 0.5 for the same attribute. A different attribute replaces
        // the value as well, even by a lower one, and the two kinds of attribute exclude each
        // other.
        buff.Repeat(BuffType.ReduceAttribute, 0.2f, attribute: AttributeType.Par);
        Assert.Equal((0.2f, AttributeType.Par, NewAttributeType.None), (buff.BuffValue, buff.BuffAttribute, buff.BuffNewAttribute));
        buff.Repeat(BuffType.ReduceAttribute, 0.1f, newAttribute: NewAttributeType.Yami);
        Assert.Equal((0.1f, AttributeType.None, NewAttributeType.Yami), (buff.BuffValue, buff.BuffAttribute, buff.BuffNewAttribute));
    }

    [Theory]
    [InlineData("loss_type 0, rest_turn 2", 2)]
    [InlineData("loss_type 0, rest_turn 0", 0)]    // never
    [InlineData("loss_type 4, rest_turn 2", 1)]    // counts the turns that its unit is down, and this one stands
    [InlineData("loss_type 1, rest_turn 2", 0)]
    public void An_effect_ends_after_its_turns(string rule, int turns)
    {
        run.Effects((BuffType.Guard, rule));
        var buff = Giving.Effect(BuffType.Guard, skills: "glow");
        // 0 stands for an effect that outlives all eight turns tried.
        var ended = 0;
        for (var turn = 1; turn < 9 && ended == 0; turn++)
        {
            buff.DecrementTurn();
            if (buff.CheckEndTurn())
                ended = turn;
        }
        // The idle skill name is cleared when the effect ends and must still be there when it does
        // not.
        Assert.Equal((turns, turns > 0), (ended, buff.buffIdleSkillAssetName is null));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(-1, true)]    // else it could hold a friend for good
    public void A_good_effect_that_is_given_again_lasts_as_long_as_a_new_one(int feature, bool ends)
    {
        run.Effects((BuffType.Guard, $"rest_turn 1, max_repeat 1, buff_feature {feature}"));
        var buff = Giving.Effect(BuffType.Guard);
        // The only turn is used up before the repeat. With feature 1 the repeat brings it back;
        // with -1, the mark of a bad effect, the end still comes.
        buff.DecrementTurn();
        buff.Repeat(BuffType.Guard);
        Assert.Equal(ends, buff.CheckEndTurn());
    }

    [Fact]
    public void Attacks_wear_effects_down()
    {
        run.Effects((BuffType.Onmyouji, "attack_break 2"), (BuffType.CriticalUp, "loss_type 1, rest_turn 2"),
            (BuffType.PowerStarter, "loss_type 2, rest_turn 1"));
        var shield = Giving.Effect(BuffType.Onmyouji, count: 3);
        // Each check uses up 2 of the count of 3: the first leaves 1 and reports Break, the second
        // finds too little and reports End.
        Assert.Equal([QorBuff2.BuffChangeState.Break, QorBuff2.BuffChangeState.End], [shield.CheckAttackBreak(null), shield.CheckAttackBreak(null)]);
        Assert.Equal(QorBuff2.BuffChangeState.None, Giving.Effect(BuffType.Guard).CheckAttackBreak(null));

        var critical = Giving.Effect(BuffType.CriticalUp);
        // The list is filled from left to right and each call may wear the effect down. The shot
        // does not touch loss type 1, so the second attack ends it, whereas loss type 2 ends with
        // a shot.
        Assert.Equal([false, false, true], [critical.CheckLossWhenShot(), critical.CheckLossWhenAttack(), critical.CheckLossWhenAttack()]);
        Assert.True(Giving.Effect(BuffType.PowerStarter).CheckLossWhenShot());
    }

    /// <summary>
    /// The colour is appended to the given skill name and depends on the power.
    /// </summary>
    [Theory]
    [InlineData(2.9f, "lightBlue")]
    [InlineData(4, "lightYellow")]
    [InlineData(5, "lightRed")]
    public void The_light_of_penetration_shows_its_strength(float power, string skill) =>
        Assert.Equal(skill, Giving.Effect(BuffType.ResurrectionPenetrate, power, skills: "light").buffIdleSkillAssetName);

    [Fact]
    public void A_type_tells_its_colour_and_a_damaged_row_spoils_no_other()
    {
        run.Rules.Run.Make<QorLogManager>().FreeLog = true;
        // The first colour cannot be read, so the row of Guard is dropped with a logged error, and
        // Guard does not count as bad despite its -1. The row after it must still load.
        run.Effects((BuffType.Guard, "buff_color_a 'blue, buff_feature -1"),
            (BuffType.Curse, "buff_color_a 'FF0000FF, is_buff_color 50, buff_feature -1"));
        var curse = QorBuff2.DataOf(BuffType.Curse);
        // The last pair of digits is the blue part and the first pair is not red. The 50 is a
        // percentage and becomes 0.5.
        Assert.Equal((new Color(0, 0, 1), 0.5f, ""), (curse.buffColorA, curse.isBuffColor, curse.buffColorName));
        // A type without a row, such as 999, counts as not bad and does not throw.
        Assert.Equal((false, true, false),
            (QorBuff2.IsBadBuff(BuffType.Guard), QorBuff2.IsBadBuff(BuffType.Curse), QorBuff2.IsBadBuff((BuffType)999)));
        Assert.Contains(run.Rules.Run.Errors, error => error.Contains("QorBuff2->InitializeStatic Message->"));
    }

    [Fact]
    public void An_effect_survives_an_interruption_of_the_battle()
    {
        var buff = Giving.Effect(BuffType.AccumDefenceUp, power: 0.25f, count: 2, level: 7, skills: "glow");
        buff.DecrementTurn();
        // Resume writes the state down under the prefix, and Recovery reads it into an empty
        // record, so both need the same prefix.
        buff.Resume("player_buff0_");
        QorBuff2 again = new();
        again.Recovery("player_buff0_");
        Assert.Equal((BuffType.AccumDefenceUp, 0.25f, 2, 7, "glow", 10),
            (again.buffType, again.buffValue, again.repeatCount, again.buffLevel, again.buffBreakSkillName, again.priority));
        // Asking for the end costs no turn: the 2 turns left after the one decrement are still
        // there afterwards.
        Assert.False(again.CheckEndTurn());
        Assert.Equal(2, again.restTurn);
    }
}

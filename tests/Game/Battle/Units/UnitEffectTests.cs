/*
 * Tests the list of effects a unit carries in buffStatus. Each test first describes effect types
 * through run.Effects, as text with one or more settings per type, since these settings decide
 * order, resistance and lifetime; types left out have none of them. Give then adds effects, and
 * the tests read the list or its query methods. The descriptions are put in before the effects are
 * given.
 */
using Vantoria.Game.Battle.Stage;

namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>Effects on a unit: which it takes, in which order, and how they leave it.</summary>
public sealed class UnitEffectTests : IDisposable
{
    readonly UnitRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Effects_stand_by_priority_and_then_by_age()
    {
        run.Effects((BuffType.Guard, "priority 30"), (BuffType.Curse, "priority 20"), (BuffType.Stun, "priority 20"));
        var unit = run.Unit();
        unit.Give(BuffType.Curse);
        unit.Give(BuffType.Burn);
        unit.Give(BuffType.Stun);
        unit.Give(BuffType.Guard);
        // A second Curse adds its count to the one already there, 1 + 4 = 5, and keeps its place
        // before Stun, which came later with the same priority.
        unit.Give(BuffType.Curse, count: 4);
        Assert.Equal([BuffType.Guard, BuffType.Curse, BuffType.Stun, BuffType.Burn], unit.buffStatus.Select(buff => buff.buffType));
        Assert.True(unit.GetBuffCount(BuffType.Curse, out var count));
        // IsBuff is asked for Burn first but answers Stun, which stands before Burn in the unit's
        // list: the order of the list decides, not that of the question.
        Assert.Equal((5, true, BuffType.Stun), (count, unit.IsNotActionDeBuff(), unit.IsBuff([BuffType.Burn, BuffType.Stun])));
    }

    [Theory]
    [InlineData(BuffType.AttackDown, 7, UnitFeature.None, false)]
    [InlineData(BuffType.AttackDown, 0, UnitFeature.Undead, true)]
    [InlineData(BuffType.DefenceDown, 0, UnitFeature.Undead, false)]
    [InlineData(BuffType.DefenceDown, 6, UnitFeature.None, true)]
    [InlineData(BuffType.Poison, 7, UnitFeature.Undead, true)]
    [InlineData(BuffType.Poison, 0, UnitFeature.InvalidBadStatus, false)]
    [InlineData(BuffType.AttackUp, 7, UnitFeature.InvalidBadStatus, true)]
    [InlineData(BuffType.AttributeBreak, 0, UnitFeature.None, false)]    // attributes do not count here
    [InlineData(BuffType.ReduceAttribute, 0, UnitFeature.None, false)]    // against which?
    public void Some_units_resist(BuffType type, int resistance, UnitFeature feature, bool isTaken)
    {
        // In these rows buff_feature -1 goes with the effects that resistance and features can
        // stop. AttackUp is left undescribed and gets through both.
        run.Effects((BuffType.AttackDown, "buff_feature -1"), (BuffType.DefenceDown, "buff_feature -1"), (BuffType.Poison, "buff_feature -1"));
        var unit = run.Unit();
        unit.stunResistNo = resistance;
        unit.AddFeature(feature);
        unit.Give(type);
        // What a resistance number stops depends on the effect: 7 keeps AttackDown out but lets
        // Poison in. Likewise Undead stops DefenceDown and not AttackDown.
        Assert.Equal(isTaken, unit.GetBuff(type) is not null);
    }

    [Fact]
    public void A_barrier_keeps_bad_effects_out()
    {
        run.Effects((BuffType.Curse, "buff_feature -1"));
        var unit = run.Unit();
        unit.AddMagicBarrier(run.Rules.Run.Make<QorMagicBarrierGimmick>());
        unit.Give(BuffType.Curse);
        unit.Give(BuffType.Guard);
        // Guard has no buff_feature here, so the barrier lets it pass.
        Assert.Equal(BuffType.Guard, Assert.Single(unit.buffStatus).buffType);
    }

    [Fact]
    public void Effects_leave_by_turns_by_hand_and_at_a_continue()
    {
        run.Effects((BuffType.Guard, "rest_turn 1"), (BuffType.Resurrection, "no_continue_reset 1, rest_turn 0"),
            (BuffType.Stun, "loss_type 4, rest_turn 1"));
        var unit = run.Unit();
        foreach (var type in (BuffType[])[BuffType.Guard, BuffType.Resurrection, BuffType.Curse, BuffType.Burn])
            unit.Give(type);
        // Before the group's turn has ended a decrement takes nothing, so an effect given during a
        // turn is not cut short by it. Only after GroupTurnEndAllSkillBuff does the same call end
        // Guard with its single turn.
        unit.DecrementAllSkillBuff();
        Assert.Equal(4, unit.buffStatus.Count);
        unit.GroupTurnEndAllSkillBuff();
        unit.DecrementAllSkillBuff();
        Assert.Null(unit.GetBuff(BuffType.Guard));

        // True if at least one of the listed types was there; Poison was not. The second call
        // finds no Curse left and answers false.
        Assert.True(unit.DeleteSkillBuff([BuffType.Curse, BuffType.Poison], true));
        Assert.False(unit.DeleteSkillBuff(BuffType.Curse, true));
        // Burn goes too, and only no_continue_reset keeps Resurrection.
        unit.ResetSkillBuffAtContinue();
        Assert.Equal(BuffType.Resurrection, Assert.Single(unit.buffStatus).buffType);

        unit.Give(BuffType.Stun);
        // Fallen units have their own pair of calls, in the same order: mark the end of the turn,
        // then count down. One of the two effects is gone after it.
        unit.GroupTurnEndDeadSkillBuff();
        unit.DecrementDeadSkillBuff();
        Assert.Single(unit.buffStatus);
    }
}

/*
 * Runs single skill elements, such as effects, heals, moves, blows, stuns and protection, against
 * the unit in run.Owner and checks the state they leave behind. Each test builds its own
 * SkillElementRun, which is disposed at the end of the test, so nothing carries over between
 * cases. Element<T> makes an element and lets a lambda set its fields, and RunElement then applies
 * it. Elements that change things for a while are also stopped or ended, to show that the unit
 * gets back what was taken from it.
 */
namespace Vantoria.Game.Tests.Battle;

public class StatusElementTests
{
    /// <summary>
    /// The same power of 3 is read by three measures. RealValue keeps it as 3, OwnerAttackPower
    /// multiplies it by the owner's attack of 100 to give 300, and the measure that depends on the
    /// buff level gives 0 here.
    /// </summary>
    [Theory]
    [InlineData(QorSkillBuffElement2.BuffPowerBase.RealValue, 3)]
    [InlineData(QorSkillBuffElement2.BuffPowerBase.OwnerAttackPower, 300)]
    [InlineData(QorSkillBuffElement2.BuffPowerBase.DamageValueMultipliedBy10000thOfBuffLevel, 0)]
    public void An_effect_is_as_strong_as_it_is_measured(QorSkillBuffElement2.BuffPowerBase power, float value)
    {
        using var run = new SkillElementRun();

        // The element goes through Strike here, where the other tests call RunElement directly.
        run.Strike(run.Element<QorSkillBuffElement2>(buff => (buff.buffType, buff.buffPowerBase, buff.buffPower) = (BuffType.AttackUp, power, 3)));

        Assert.Equal(value, run.Owner.GetBuff(BuffType.AttackUp)!.buffValue);
    }

    /// <summary>
    /// runDeadMode matters only for a dead unit: the Standby row has it off and the effect is taken
    /// all the same.
    /// </summary>
    [Theory]
    [InlineData(CharaMode.Dead, false, false)]
    [InlineData(CharaMode.Dead, true, true)]
    [InlineData(CharaMode.Standby, false, true)]
    public void Dead_units_take_effects_only_when_told(CharaMode mode, bool dead, bool taken)
    {
        using var run = new SkillElementRun();
        run.Owner.nowMode = mode;

        run.Element<QorSkillBuffElement2>(buff => (buff.buffType, buff.runDeadMode) = (BuffType.AttackUp, dead)).RunElement();

        Assert.Equal(taken, run.Owner.GetBuff(BuffType.AttackUp) != null);
    }

    /// <summary>
    /// The unit starts with 200 of 1000 points. TargetMaxHp at 0.3 adds 300, while 0.0001 would add
    /// only 0.1 and is raised to one whole point. Add with 0 has no such minimum, and Add with 5000
    /// stops at the maximum. Constant sets the points instead of adding: 500 is taken over, but 100
    /// would lower them, so 200 stays.
    /// </summary>
    [Theory]
    [InlineData(QorSkillRecoveryElement2.RecoveryBase.TargetMaxHp, 0.3f, 500)]
    [InlineData(QorSkillRecoveryElement2.RecoveryBase.TargetMaxHp, 0.0001f, 201)]
    [InlineData(QorSkillRecoveryElement2.RecoveryBase.OwnerAttackPower, 2, 400)]
    [InlineData(QorSkillRecoveryElement2.RecoveryBase.Add, 0, 200)]
    [InlineData(QorSkillRecoveryElement2.RecoveryBase.Add, 5000, 1000)]
    [InlineData(QorSkillRecoveryElement2.RecoveryBase.Constant, 500, 500)]
    [InlineData(QorSkillRecoveryElement2.RecoveryBase.Constant, 100, 200)]
    public void A_heal_is_measured_and_never_hurts(QorSkillRecoveryElement2.RecoveryBase measure, float rate, float left)
    {
        using var run = new SkillElementRun();
        (run.Owner.hpMaxPower, run.Owner.hpPower) = (1000, 200);

        run.Element<QorSkillRecoveryElement2>(heal => (heal.recoveryBase, heal.recoveryRitu) = (measure, rate)).RunElement();

        Assert.Equal(left, run.Owner.hpPower, 0.01f);
    }

    [Fact]
    public void A_dead_unit_comes_back_ready_for_battle()
    {
        using var run = new SkillElementRun();
        (run.Owner.nowMode, run.Owner.hpPower) = (CharaMode.Dead, 0);

        // A revival has to change two things together: the mode goes from Dead to Standby, and the
        // hit points rise from 0 to half of the maximum, as recoveryRitu is 0.5.
        run.Element<QorSkillRecoveryElement3>(heal => (heal.m_TargetMode, heal.m_ResurrectionMode, heal.recoveryRitu) =
            (QorSkillRecoveryElement3.TargetMode.DeadOnly, QorSkillRecoveryElement3.ResurrectionMode.Resurrection, 0.5f)).RunElement();

        Assert.Equal((CharaMode.Standby, run.Owner.GetMaxHp() / 2), (run.Owner.nowMode, run.Owner.hpPower));
    }

    /// <summary>
    /// The offset (3, 0, 4) is 5 long, since 9 + 16 = 25, and its whole length is laid along z, the
    /// way the owner faces. Turning the owner by 180 degrees therefore gives -5 and not -4.
    /// </summary>
    [Theory]
    [InlineData(0, 5)]
    [InlineData(180, -5)]
    public void A_move_ahead_follows_the_owner_into_the_plane_of_the_battle(float turned, float z)
    {
        using var run = new SkillElementRun();
        run.Owner.Transform.LocalEuler = new(0, turned, 0);

        // With a hokanTime of 0 the move is finished inside RunElement, so no frame has to pass
        // before the position is read.
        run.Element<QorSkillMovingElement2>(move => (move.movingPosition, move.hokanTime) = (new(3, 0, 4), 0)).RunElement();

        Assert.Equal(z, run.Owner.Transform.Position.Z, 0.001f);
    }

    [Fact]
    public void Several_lines_are_dashed_one_after_another_and_a_stop_sets_the_owner_free()
    {
        using var run = new SkillElementRun();
        var body = run.Owner.myRigidbody!;
        // The first dash covers 10 along z in half a second. The second starts from a height of 5
        // and, at an angle of 90, goes straight up.
        var element = run.Element<QorSkillMultiMovingElement>(dash => dash.moveInfoArray =
            [new() { length = 10, duration = 0.5f }, new() { startPosition = new(0, 5, 0), dirAngle = 90, length = 10, duration = 0.5f }]);

        element.RunElement();
        // Gravity is off during the dashes, as it would pull the body away from its line.
        Assert.False(body.UseGravity);
        run.Run.Seconds(0.4f);
        // After 0.4 of 0.5 seconds an even dash has covered 8 of its 10, and the range leaves room
        // for the length of a frame.
        Assert.InRange(run.Owner.Transform.Position.Z, 7, 9);
        run.Run.Seconds(0.4f);
        // At 0.8 seconds the second dash has run for 0.3 seconds: 5 + 6 = 11 in height.
        Assert.InRange(run.Owner.Transform.Position.Y, 9, 13);

        // The stop comes before the second dash would end at 1.0 seconds, so the equal positions
        // below show that the rest of the dash is dropped.
        element.StopElement();
        Assert.True(body.UseGravity);
        var stopped = run.Owner.Transform.Position;
        run.Run.Seconds(0.3f);
        Assert.Equal(stopped, run.Owner.Transform.Position);
    }

    [Theory]
    [InlineData(QorSkillDamageElement2.AttributeChangeMode.Default, AttributeType.Goo)]
    [InlineData(QorSkillDamageElement2.AttributeChangeMode.Par, AttributeType.Par)]
    [InlineData(QorSkillDamageElement2.AttributeChangeMode.ToNone, AttributeType.None)]
    [InlineData(QorSkillDamageElement2.AttributeChangeMode.ToStrongIfBoss, AttributeType.Goo)]
    [InlineData(QorSkillDamageElement2.AttributeChangeMode.SameAsPlayer, AttributeType.Goo)]
    public void Damage_can_change_its_attribute(QorSkillDamageElement2.AttributeChangeMode mode, AttributeType attribute)
    {
        using var run = new SkillElementRun();

        run.Element<QorSkillDamageElement2>(damage => damage.attributeChangeMode = mode).RunElement();

        // The attribute is read from the blow that reached the unit, so the change must be made
        // before the blow is dealt. Goo is also what Default gives, which means ToStrongIfBoss
        // changes nothing in this setting.
        Assert.Equal(attribute, run.Owner.Blows[0].AtkAttribute);
    }

    /// <param name="thrown">Who has just been thrown; all others act in the order of their places.</param>
    /// <param name="acting">Whose turn it is already.</param>
    [Theory]
    [InlineData(3, -1, -1, 0)]
    [InlineData(3, -1, 0, 1)]       // the first has fallen
    [InlineData(3, 0, -1, 1)]
    [InlineData(3, 1, -1, 2)]
    [InlineData(0, -1, -1, 1)]
    [InlineData(3, 2, -1, 0)]       // in the next turn
    public void Only_the_friend_who_acts_next_is_led(int thrown, int acting, int fallen, int led)
    {
        using var run = new SkillElementRun();
        // The owner stands on the players' side too. Being dead, it is passed over like a fallen
        // friend and leaves the order to the four friends.
        run.Owner.nowMode = CharaMode.Dead;
        // The place in the array is also the atkOrder, so the index found at the end can be
        // compared with led directly.
        QorPlayerBattleController2[] friends = [.. Enumerable.Range(0, 4).Select(i =>
            run.Unit<QorPlayerBattleController2>(Layer.Player, 0, 3 * i, unit => unit.atkOrder = i))];
        (run.Battle.Field.Shooter, friends[thrown].nowMode) = (friends[thrown], CharaMode.TapSkill);
        // Once somebody acts, the thrown friend is back in Standby and the search starts behind
        // the acting one. With 3 thrown and 2 acting, 3 has had its throw and is skipped, so the
        // order wraps round to 0.
        if (acting >= 0)
            (friends[thrown].nowMode, friends[acting].nowMode) = (CharaMode.Standby, CharaMode.SecondSkill);
        if (fallen >= 0)
            friends[fallen].nowMode = CharaMode.Dead;

        // Every friend runs an element of its own, and the element decides whether its bearer is
        // the next to act. All modes must be set before this loop.
        foreach (var friend in friends)
            run.Element<QorSkillPowerStarterBuffElement>(horn => horn.buffType = BuffType.PowerStarter, friend).RunElement();

        Assert.Equal(led, Array.FindIndex(friends, friend => friend.GetBuff(BuffType.PowerStarter) != null));
    }

    [Fact]
    public void Without_a_friend_on_the_field_all_who_may_be_thrown_next_are_led()
    {
        using var run = new SkillElementRun();
        // The owner is the one being thrown here, and the others still wait for their throw. With
        // nobody standing on the field there is no single next one, so both waiting friends are
        // led and only the dead one is left out.
        run.Owner.nowMode = CharaMode.TapSkill;
        QorPlayerBattleController2[] friends = [.. ((CharaMode[])[CharaMode.RouletteWait, CharaMode.Dead, CharaMode.RouletteWait]).Select(mode =>
            run.Unit<QorPlayerBattleController2>(Layer.Player, 0, 3, unit => unit.nowMode = mode))];

        foreach (var friend in friends)
            run.Element<QorSkillPowerStarterBuffElement>(horn => horn.buffType = BuffType.PowerStarter, friend).RunElement();

        Assert.Equal([true, false, true], friends.Select(friend => friend.GetBuff(BuffType.PowerStarter) != null));
    }

    /// <summary>
    /// The odds are chosen so that chance plays no part: 50 doubled is a certain 100, and 0 doubled
    /// is still 0.
    /// </summary>
    [Theory]
    [InlineData(100, false, true)]
    [InlineData(50, true, true)]        // twice the odds
    [InlineData(0, true, false)]
    public void A_unit_that_is_weak_against_it_is_stunned_more_easily(int odds, bool isWeak, bool stunned)
    {
        using var run = new SkillElementRun();
        // The weakness has to be on the unit before the stun is tried, because the odds are worked
        // out at that moment.
        if (isWeak)
            run.Element<QorSkillStunWeakBuffElement>().RunElement();

        run.Element<QorSkillStunBuffElement2>(stun =>
            (stun.oddsType, stun.stunOddsDirect) = (QorSkillStunBuffElement2.ODDS_TYPE.DIRECT, odds)).RunElement();

        Assert.Equal(stunned, run.Owner.GetBuff(BuffType.Stun) != null);
    }

    [Theory]
    [InlineData(100, false)]
    [InlineData(0, true)]
    public void Chosen_effects_are_taken_away_by_chance(int rate, bool stays)
    {
        using var run = new SkillElementRun();
        // AttackUp is the control: it is not among targetBuffTypes, so it must stay whether or not
        // the removal of Stun succeeds.
        foreach (var buff in new[] { BuffType.Stun, BuffType.AttackUp })
            run.Element<QorSkillBuffElement2>(element => element.buffType = buff).RunElement();

        run.Element<QorSkillBuffRemoveElement>(remove => (remove.targetBuffTypes, remove.removeRate) = ([BuffType.Stun], rate)).RunElement();

        Assert.Equal((stays, true), (run.Owner.GetBuff(BuffType.Stun) != null, run.Owner.GetBuff(BuffType.AttackUp) != null));
    }

    [Fact]
    public void Nothing_harms_a_protected_unit_until_its_skill_is_over()
    {
        using var run = new SkillElementRun();
        // Two separate guards are switched on: isMuteki shows in mutekiFlag, and disableCollider
        // shows in CanBeHit. EndElement has to take back both, or the unit would stay out of reach
        // after its skill.
        var protection = run.Element<QorSkillMutekiElement>(muteki => (muteki.isMuteki, muteki.disableCollider) = (true, true));

        protection.RunElement();
        Assert.Equal((true, false), (run.Owner.mutekiFlag, run.Owner.CanBeHit));

        protection.EndElement();
        Assert.Equal((false, true), (run.Owner.mutekiFlag, run.Owner.CanBeHit));
    }
}

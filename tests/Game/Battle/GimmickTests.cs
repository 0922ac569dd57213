/*
 * Checks what gimmicks share: strength by rank, damage from rolling into others, hiding while
 * asleep, and joints that depend on anchors. Each test builds its own run, so nothing carries over
 * between them. Rolling needs real bodies and colliders, which the Round helper supplies; the
 * other tests call the gimmick directly and read its state.
 */
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Battle.Stage.Gimmicks;
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle;

public class GimmickTests
{
    /// <summary>
    /// Only ranks 3 and 10 are given values. Rank 1 lies below both and keeps the unit's own 50,
    /// rank 4 falls back to 3, and rank 12 falls back to 10.
    /// </summary>
    [Theory]
    [InlineData(1, 50)]
    [InlineData(3, 200)]
    [InlineData(4, 200)]     // the fourth sets nothing
    [InlineData(12, 900)]
    public void It_is_as_strong_as_the_highest_level_that_sets_something(int rank, int hp)
    {
        using var run = new UnitRun();
        var gimmick = run.Unit<QorDummyGimmick>(UnitType.Gimmick, hp: 50);
        gimmick.statusRank3 = new() { hpPower = 200 };
        gimmick.statusRank10 = new() { hpPower = 900 };

        gimmick.SetRankStatus(rank);

        // Current and maximum points have to change together, or the gimmick would start out
        // wounded.
        Assert.Equal((hp, hp), ((int)gimmick.hpPower, (int)gimmick.hpMaxPower));
    }

    [Fact]
    public void What_rolls_hurts_each_unit_once_and_itself()
    {
        using var run = new UnitRun();
        var ball = Round<QorDummyGimmick>(run, 0);
        var struck = Round<QorEnemyBattleController2>(run, 3);
        (ball.isCollisionDamage, ball.collisionAtkPower) = (true, 100);

        // The balls start 3 apart with radii of 1, which leaves a gap of 1. At speed 9 they meet
        // after about 0.11 seconds, well within the 0.4 that follow.
        ball.GetRigidbody()!.Velocity = new(0, 0, 9);
        run.Rules.Run.Seconds(0.4f);

        // The second contact comes too soon.
        Assert.InRange(struck.hpPower, 900, 920);
        // One contact at power 100 takes 1000 down to about 900; a second one would fall below the
        // range. The rolling ball pays the same price.
        Assert.InRange(ball.hpPower, 900, 920);
    }

    [Fact]
    public void A_hidden_one_is_found_only_while_it_is_awake()
    {
        using var run = new UnitRun();
        var gimmick = run.Unit<QorHiddenGimmickBattleController2>(UnitType.Gimmick);
        gimmick.ResetData();
        // The checks on sleep and hiding come after a frame has run since the reset.
        run.Rules.Run.Frames(1);
        Assert.Equal((CharaMode.Sleep, true), (gimmick.nowMode, gimmick.CheckFeature(UnitFeature.HideFromSearch)));

        gimmick.SetStandbyMode(false);
        Assert.False(gimmick.CheckFeature(UnitFeature.HideFromSearch));
        gimmick.SetSleepMode(false);
        Assert.True(gimmick.CheckFeature(UnitFeature.HideFromSearch));

        gimmick.SetGimmickDead();
        gimmick.SetStandbyMode(true);
        // Death is final here: a later call for standby must not wake the gimmick.
        Assert.Equal(CharaMode.Dead, gimmick.nowMode);
    }

    [Fact]
    public void What_hangs_from_two_anchors_needs_both()
    {
        using var run = new UnitRun();
        var (one, other) = (run.Unit<QorJointAnchorGimmickBattleController2>(UnitType.Gimmick),
            run.Unit<QorJointAnchorGimmickBattleController2>(UnitType.Gimmick));
        var beam = run.Rules.Run.Make<QorDoubleJointGimmickBattleController2>(unit =>
        {
            (unit.anchor1, unit.anchor2) = (one, other);
            unit.Object.With<RigidBody>();
            unit.Object.With<SpringJoint>().Spring = 10;
        });
        // The joint was given a spring of 10, so the beam itself has to stiffen it while both
        // anchors stand.
        Assert.True(beam.mySpringJoint!.Spring > 10);

        // Nothing but the anchor is told of its death; the beam has to learn of it from there,
        // without a frame in between.
        one.SetGimmickDead();
        Assert.Equal(QorDoubleJointGimmickBattleController2.JointState.HalfBreak, beam.jointState);
        other.SetGimmickDead();
        Assert.Equal(QorDoubleJointGimmickBattleController2.JointState.Break, beam.jointState);
    }

    /// <summary>
    /// Builds a ball that physics can move, with unit and skill manager sharing one rigid body.
    /// Gravity is off, so the balls stay on one line and meet head on.
    /// </summary>
    static T Round<T>(UnitRun run, float z) where T : QorBattleController2
    {
        var unit = run.Rules.Run.Make<T>(unit =>
        {
            unit.Object.At(0, 0, z).With<SphereCollider>(ball => ball.Radius = 1);
            unit.myRigidbody = unit.Object.With<RigidBody>(body => body.UseGravity = false);
            unit.mySkillManager = unit.Object.With<QorSkillManager2>(skills => (skills.myBattleController, skills.myRigidbody) =
                (unit, unit.myRigidbody));
        });
        unit.SetStatus(1, 1000, 0, 0, 0, 0, 0);
        unit.nowMode = CharaMode.Standby;
        return unit;
    }
}

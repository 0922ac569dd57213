/*
 * Checks two player controllers in a simulated field: one that switches gravity and drag by its
 * mode, and one that hands out homing targets for its darts. Both tests set state by hand, let
 * frames or seconds pass, and then read the result, because the controllers do their work as time
 * runs. The homing test is one sequence in which each search depends on the time since the last.
 */
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Families;

public class HoveringTests
{
    [Theory]
    [InlineData(CharaMode.Standby, true, 7)]
    [InlineData(CharaMode.Resurrection, true, 7)]
    [InlineData(CharaMode.RouletteWait, false, 2)]
    [InlineData(CharaMode.Shot, false, 0)]
    public void A_flying_unit_hangs_in_the_air_in_its_turn(CharaMode mode, bool hovers, float drag)
    {
        using var run = new FieldRun();
        var unit = run.Unit<QorFlightPlayerBattleController>();
        unit.SetNowMode(mode);
        run.Run.Frames(1);
        // Skills switch these, too: only a shot is left to them.
        (unit.addRigidbodyDrag, unit.myRigidbody!.UseGravity) = (2, mode == CharaMode.Shot || hovers);
        // Both hovering rows and RouletteWait enter this frame with gravity opposite to what is
        // expected, so they pass only if the controller switches it. Drag ends at 7 when hovering,
        // 5 above addRigidbodyDrag, at just that 2 in RouletteWait, and at 0 in Shot.
        run.Run.Frames(1);
        Assert.Equal((!hovers, drag), (unit.myRigidbody.UseGravity, unit.myRigidbody.Drag));

        unit.useFlight = false;
        (unit.myRigidbody.UseGravity, unit.myRigidbody.Drag) = (true, 1);
        run.Run.Frames(1);
        // With useFlight off, the values set by hand must outlast both a frame and a change of
        // mode.
        unit.SetNowMode(CharaMode.Win);
        Assert.Equal((true, 1), (unit.myRigidbody.UseGravity, unit.myRigidbody.Drag));
    }

    [Fact]
    public void A_pilots_darts_take_turns_with_the_enemies_around_him()
    {
        using var run = new FieldRun();
        var pilot = run.Unit<QorPilotPlayerBattleController2>();
        LikedEnemy[] enemies = [run.Enemy(4), run.Enemy(-4), run.Enemy(7)];
        // At 12 this enemy lies outside the radius of 8, while 4, -4 and 7 lie inside.
        var far = run.Enemy(12);
        enemies[0].Object.With<CapsuleCollider>();
        run.Run.Seconds(0.5f);

        pilot.SearchHomingTarget(8, 0);
        Transform?[] first = [.. Enumerable.Range(0, 3).Select(_ => pilot.GetHomingTarget())];
        Assert.Equal(enemies.Select(enemy => enemy.Transform).ToHashSet(), first.ToHashSet()!);
        // The next dart of the same flock does not search anew.
        pilot.SearchHomingTarget(100, 0);
        // A fourth call wraps round to the first target, since the list still holds three.
        Assert.Same(first[0], pilot.GetHomingTarget());

        // The pause lets the next search count as a new flock; without it the old list would stay.
        run.Run.Seconds(0.3f);
        pilot.powerUpSweets = true;
        pilot.SearchHomingTarget(8, 0);
        // The radius is still 8, so only powerUpSweets can have brought the enemy at 12 into
        // reach.
        Assert.Contains(far.Transform, pilot.targetList);

        run.Run.Seconds(0.3f);
        pilot.SearchHomingTarget(0.1f, 0);
        // With nobody within 0.1 there is no target, and the overload that returns a point aims 20
        // ahead of the pilot along Z.
        Assert.Equal((null, pilot.Transform.Position.Z + 20), (pilot.GetHomingTarget(), pilot.GetHomingTarget(0).Z));
    }
}

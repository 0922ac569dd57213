/*
 * Lets single shots fly in a run without a screen and checks their way, their end and their
 * dealings with target and owner. Shoot makes the shot, applies the settings of the test and plays
 * one frame, so a shot has already begun to move when the test gets it. The tests then advance
 * frames or wait for a condition, and read position, mode or angle. Time.Scale is shared by
 * everything, so tests that change it put it back to 1.
 */
using static Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;

namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>
/// The ways of shots that fly by themselves. The picture shows 16 units of height and a little more than 21 of width around the middle.
/// </summary>
public sealed class FlightTests : IDisposable
{
    readonly SkillElementRun run = new();

    /// <summary>
    /// The width of a little more than 21 follows from 16 units of height at 4:3, so the side edges
    /// lie about 10.7 from the middle.
    /// </summary>
    public FlightTests() => run.Battle.battleCameraScr = run.Run.Make<Qor2DCameraController>(camera =>
    {
        camera.nowCamera = camera.Object.With<Camera>(lens => (lens.Orthographic, lens.Size, lens.IsMain) = (true, 8, true));
        camera.Object.At(20, 0, 0).Transform.LookAt(default);
    });

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(MoveType.StraightZ, 1)]
    [InlineData(MoveType.Homing100, 0.1f)]
    [InlineData(MoveType.Homing3D, 1)]
    [InlineData(MoveType.Homing3DChangeValueTargetSize, 1)]
    [InlineData(MoveType.Missile, 1)]
    [InlineData(MoveType.TargetLock, 1)]
    public void Shots_find_their_target(MoveType way, float turn)
    {
        // A straight shot cannot steer, so its target lies in line with it; all others must climb
        // 3 units to reach theirs.
        var enemy = run.Unit(y: way == MoveType.StraightZ ? 0 : 3, z: 9);
        var shot = Shoot(way, shot =>
        {
            (shot.moveSpeed, shot.maxMoveTime, shot.startHomingPower, shot.homingPowerCurve) = (10, 5, turn, Curve.Constant(5));
            (shot.baseHomingPower, shot.homingStartTime, shot.minHoming, shot.maxHoming) = (1, 0.2f, 0.1f, 0.2f);
            if (way == MoveType.TargetLock)
                shot.SetTargetPosition(enemy.Transform.Position);
            shot.SetEnemyTargetData(enemy.GetID());
        });

        run.Run.Until(() => Vector3.Distance(shot.Transform.Position, enemy.Transform.Position) < 1, 4);
        // The variable itself is never cleared: the comparison becomes true when the object has
        // been destroyed. The shot must therefore not only arrive but also go away.
        run.Run.Until(() => shot == null, 8);
        Assert.Empty(run.Run.Errors);
    }

    /// <summary>Their settings speak of frames, and a slow machine would throw otherwise than a fast one.</summary>
    [Theory]
    [InlineData(MoveType.Missile)]
    [InlineData(MoveType.Bound)]
    public void A_shot_flies_the_same_way_however_long_frames_take(MoveType way)
    {
        var enemy = run.Unit(y: 3, z: 12);
        // One flight has frames four times as long as the other but covers the same game time: 25
        // frames at double scale, 100 at half. The ends may lie at most one unit apart.
        Assert.InRange(Vector3.Distance(PlaceWith(2), PlaceWith(0.5f)), 0, 1);

        Vector3 PlaceWith(float longer)
        {
            var shot = Shoot(way, shot =>
            {
                (shot.moveSpeed, shot.homingStartTime, shot.minHoming, shot.maxHoming) = (10, 0, 0.1f, 0.1f);
                shot.minLaunchRange = shot.maxLaunchRange = 60;
                shot.SetEnemyTargetData(enemy.GetID());
            });
            Time.Scale = longer;
            run.Run.Frames((int)(50 / longer));
            Time.Scale = 1;
            return shot.Transform.Position;
        }
    }

    [Fact]
    public void A_shot_whose_target_is_gone_flies_on()
    {
        // At Z 30 the target is too far to be reached in the few frames played, so the shot is
        // still flying when it dies.
        var enemy = run.Unit(z: 30);
        var shot = Shoot(MoveType.Homing100, shot =>
        {
            shot.moveSpeed = 10;
            shot.SetEnemyTargetData(enemy.GetID());
        });
        run.Run.Frames(5);
        enemy.nowMode = CharaMode.Dead;
        var place = shot.Transform.Position.Z;
        run.Run.Frames(5);
        Assert.Equal((MoveMode.Straight, true), (shot.nowMoveMode, shot.Transform.Position.Z > place));
    }

    [Fact]
    public void A_shot_comes_back_and_tells_its_owner()
    {
        var owner = run.Unit<Catcher>(Layer.Player, 0, -5);
        var enemy = run.Unit(z: 4);
        var shot = Shoot(MoveType.Homing100, shot =>
        {
            (shot.moveSpeed, shot.moveEndMode, shot.backMaxMoveTime) = (20, MoveEndMode.BackToOwner, 5);
            shot.SetBattleController(owner);
            shot.SetEnemyTargetData(enemy.GetID());
        });
        shot.mySkillManager!.topOwnerID = owner.GetID();

        run.Run.Until(() => shot.moveType == MoveType.BackToOwner, 2);
        // It turns back about one unit before the enemy at 4; with no decimals, the comparison
        // accepts what rounds to 3.
        Assert.Equal(3, shot.Transform.Position.Z, 0);
        run.Run.Until(() => owner.Caught == shot, 3);
        Assert.Equal(Status.Dead, shot.nowStatus);
    }

    /// <summary>It bites whoever stands there, too.</summary>
    [Fact]
    public void A_shot_comes_round_in_the_same_bow_however_long_frames_take()
    {
        var (owner, enemy) = (run.Unit<Catcher>(Layer.Player, 0, -5), run.Unit(z: 4));
        Assert.Equal(FarthestWith(0.5f), FarthestWith(2), 0.1f);

        float FarthestWith(float longer)
        {
            var shot = Shoot(MoveType.Homing100, shot =>
            {
                (shot.moveSpeed, shot.moveEndRadius, shot.moveEndMode, shot.backMaxMoveTime) = (14, 0.05f, MoveEndMode.BackToOwner, 5);
                shot.backHomingPower = 0.3f;
                shot.SetBattleController(owner);
                shot.SetEnemyTargetData(enemy.GetID());
            });
            shot.mySkillManager!.topOwnerID = owner.GetID();
            // Both flights share one owner, so the catch of the first must be cleared or the loop
            // of the second would end at once.
            owner.Caught = null;
            var farthest = 0f;
            for (Time.Scale = longer; owner.Caught == null; run.Run.Frames(1))
                farthest = MathF.Max(farthest, shot.Transform.Position.Z);
            Time.Scale = 1;
            return farthest;
        }
    }

    [Fact]
    public void At_the_edge_of_the_picture_it_turns_back()
    {
        // The great length keeps the flight from ending by distance, so only the edges can turn
        // it.
        var shot = Shoot(MoveType.ReflectionCorrectAspect, shot => (shot.moveSpeed, shot.maxMoveLength) = (20, 1000));
        var (farthest, turns, forward) = (0f, 0, true);
        for (var i = 0; i < 200; i++)
        {
            run.Run.Frames(1);
            farthest = Math.Max(farthest, Math.Abs(shot.Transform.Position.Z));
            // A turn is counted when the sign of the Z direction changes; the shot starts
            // forwards.
            if (shot.nowMoveVector.Z > 0 != forward)
                (turns, forward) = (turns + 1, !forward);
        }
        Assert.InRange(farthest, 8, 16);
        Assert.InRange(turns, 2, 6);
    }

    [Fact]
    public void A_step_is_no_longer_than_its_limit_and_a_bend_ends_at_its_angle()
    {
        // At a speed of 6000 a single frame would carry it far beyond 2 units, so the one frame
        // played by Shoot already shows the limit at work.
        var shot = Shoot(MoveType.StraightLimitZ, shot => (shot.moveSpeed, shot.maxMoveLength) = (6000, 2));
        Assert.Equal(2, shot.nowMoveLength);

        // The angle is a rate in degrees per second: 400 passes the limit of 90 in under a quarter
        // of a second and stops there. A quarter turn from straight ahead leaves no Z in the
        // direction.
        var bend = Shoot<QorCurveExBulletBattleController>(MoveType.Curve,
            shot => (shot.curveAngle, shot.useAngleLimit, shot.angleLimit) = (400, true, 90));
        run.Run.Seconds(1);
        Assert.Equal(90, bend.nowTotalAngle, 3);
        Assert.Equal(0, bend.nowMoveVector.Z, 3);

        // In the other direction there is no limit.
        var up = Shoot<QorCurveExBulletBattleController>(MoveType.Curve,
            shot => (shot.curveAngle, shot.useAngleLimit, shot.angleLimit) = (-90, true, 45));
        run.Run.Seconds(1);
        Assert.InRange(up.nowTotalAngle, -95, -85);
    }

    [Fact]
    public void It_passes_others_and_sticks_in_its_target()
    {
        // This unit stands in the way only to be passed; collisionHitTargetOnly keeps the shot
        // from stopping at it.
        run.Unit(z: 4);
        var enemy = run.Unit(z: 9);
        var shot = Shoot(MoveType.StraightZ, shot =>
        {
            (shot.moveSpeed, shot.collisionMoveStop, shot.collisionHitTargetOnly, shot.isPierce, shot.stopMovingAtTheEnd) =
                (10, true, true, true, true);
            (shot.collisionTarget, shot.collisionRadius, shot.exitStartTime) = (new() { hitEnemy = true }, 0.3f, 5);
        });
        shot.SetEnemyTargetData(enemy.GetID());
        run.Run.Until(() => shot.fixMoveEnd, 3);
        // The shot stops 1.3 before the centre of the target: 0.3 is its own radius, and the rest
        // is the body of the target.
        Assert.Equal(7.7f, shot.Transform.Position.Z, 1);

        // Moving the target shows that the shot is carried along with it, not merely halted in the
        // air.
        enemy.Transform.Position = new(0, 5, 9);
        run.Run.Frames(2);
        Assert.Equal(5, shot.Transform.Position.Y, 1);
    }

    [Fact]
    public void It_waits_while_its_owner_is_held()
    {
        var shot = Shoot(MoveType.StraightZ, shot => shot.moveSpeed = 10);
        shot.SetBattleController(run.Owner);
        var place = shot.Transform.Position;
        // The hold lasts half a second. After 0.3 the shot must not have moved at all; a second
        // later it has run out and the shot flies on.
        run.Owner.mySkillManager!.StartHitStop(0.5f);
        run.Run.Seconds(0.3f);
        Assert.Equal(place, shot.Transform.Position);
        run.Run.Seconds(1);
        Assert.True(shot.Transform.Position.Z > place.Z);
    }

    [Fact]
    public void Better_owners_shots_begin_with_other_skills()
    {
        var owner = run.Run.Make<QorPlayerBattleController2>();
        // Level 1 takes the first name. An empty name, as at level 2, or a level beyond the list,
        // as 9, falls back to enterSkillName.
        var shot = Shoot(MoveType.None, shot => (shot.enterSkillName, shot.extraEnterSkillName) = ("plain", ["one", "", "three"]));
        shot.SetBattleController(owner);
        Assert.Equal(["one", "plain", "three", "plain"], new[] { 1, 2, 3, 9 }.Select(level =>
        {
            owner.SetSkillLevel(level);
            return shot.GetEnterSkillName();
        }));
    }

    QorExBulletBattleController Shoot(MoveType way, Action<QorExBulletBattleController> set) => Shoot<QorExBulletBattleController>(way, set);

    T Shoot<T>(MoveType way, Action<T> set) where T : QorExBulletBattleController
    {
        // The settings of the test run last and so win over these defaults. What a test does to
        // the shot after Shoot, such as setting its owner, comes only after the first frame.
        var shot = run.Run.Make<T>(shot =>
        {
            shot.Object.Layer = (int)Layer.Player;
            shot.mySkillManager = shot.Object.With<QorSkillManager2>(skills => skills.myBattleController = shot);
            (shot.moveType, shot.enterWaitTime, shot.exitWaitTime) = (way, 0, 0.1f);
            shot.collisionTarget = new() { hitEnemy = true };
            set(shot);
        });
        run.Run.Frames(1);
        return shot;
    }

    /// <summary>
    /// Keeps the shot that reported its return, so a test can wait for the catch.
    /// </summary>
    sealed class Catcher : QorBattleController2
    {
        public QorBattleController2? Caught { get; set; }

        public override void NotifyBulletBackToOwner(QorBattleController2? bulletBattleController) => Caught = bulletBattleController;
    }
}

/*
 * Tries out the skill elements that move a unit and compares where it ends up, how fast it is and
 * whether it can be hit. A SkillElementRun supplies a battle with an owner, and run.Element sets
 * up one element on the owner or on another unit. Some elements are then driven by calling
 * RunElement or UpdateElement after each frame, others only need frames to pass; the somersault
 * runs as a whole skill instead. Z leads from the players to the enemies and Y is up. Travel,
 * Times, Free and Near hold what several tests share: the drive loop, the trip times, a body that
 * can move freely, and the tolerance.
 */
namespace Vantoria.Game.Tests.Battle;

public class MoveElementTests
{
    [Theory]
    [InlineData(1, false, 10)]
    [InlineData(2, false, 13)]
    [InlineData(2, true, 10)]
    public void A_push_follows_the_element_and_grows_with_the_unit(float scale, bool ignoresScale, float speed)
    {
        using var run = new SkillElementRun();
        var body = Free(run);
        (body.Velocity, run.Owner.mySkillManager!.skillScaleSize) = (new(0, 5, 5), scale);

        // The force is 10 times the mass, so a speed of 10 is expected whatever the body weighs.
        // At scale 2 it becomes 13, not 20, unless the scale is ignored.
        run.Element<QorSkillForceElement3>(push => (push.forcePower, push.ignoreParentScaling) = (10 * body.Mass, ignoresScale)).RunElement();

        // The body was moving at 5 along Z before. Nothing of that is left, so the push replaces
        // the old speed instead of adding to it.
        Assert.Equal(new Vector3(0, speed, 0), body.Velocity, Near);
    }

    [Fact]
    public void A_push_that_was_made_ready_is_stronger_and_a_second_one_follows()
    {
        using var run = new SkillElementRun();
        var body = Free(run);
        // Has to run before the push, which then is 3 times as strong: 10 becomes 30.
        run.Element<QorSkillSetSecondForceElement>(ready => (ready.forceEnhancePower, ready.secondForceWaitTime) = (3, 0.5f)).RunElement();
        var push = run.Element<QorSkillForceElement3>(push => (push.forcePower, push.useGravity) = (10 * body.Mass, false));

        push.RunElement();
        Assert.Equal(30, body.Velocity.Y, 0.1f);
        push.RunElement();
        // The second push first brings the body to a stop; its force follows only after the wait
        // of 0.5.
        Assert.Equal(0, body.Velocity.Y, 0.1f);

        // 0.7 seconds outlast the wait of 0.5, after which the body is on its way down.
        run.Run.Seconds(0.7f);
        Assert.True(body.Velocity.Y < 0);
    }

    /// <summary>
    /// The first case is the counterpart: while the battle goes on and the owner stands, the skill
    /// must not end.
    /// </summary>
    [Theory]
    [InlineData(QorBattleManager.BattleState.Battle, CharaMode.Standby, false)]
    [InlineData(QorBattleManager.BattleState.Win, CharaMode.Standby, true)]
    [InlineData(QorBattleManager.BattleState.Battle, CharaMode.Dead, true)]
    public void A_skill_ends_with_the_battle_or_its_owner(QorBattleManager.BattleState state, CharaMode owner, bool ends)
    {
        using var run = new SkillElementRun();
        run.Unit();
        (run.Battle.battleState, run.Owner.nowMode) = (state, owner);
        var cancel = run.Element<QorSkillCancelElement2>(cancel => cancel.ownerBattleRetire = true);

        cancel.RunElement();

        Assert.Equal(ends, cancel.parentSkill!.isEnd);
    }

    /// <summary>
    /// The number is the Y of the unit's up direction at the end: -1 is upside down after 180
    /// degrees, 1 is upright again after the way back.
    /// </summary>
    [Theory]
    [InlineData(TurningElement.Style.Once, -1)]
    [InlineData(TurningElement.Style.OncePingPong, 1)]
    public void A_skill_that_starts_a_turn_once_turns_its_unit_to_the_end(TurningElement.Style style, float up)
    {
        var somersault = Skills.SkillRun.Skill<QorSkill2>("Somersault", skill => skill.endTime = 3,
            o => o.With<QorSkillCharacterRotationElement>(turn => (turn.style, turn.RotationTime, turn.EndRotation) = (style, 1, new(180, 0, 0))));
        using var run = new Skills.SkillRun(somersault);
        var unit = run.Unit();
        unit.Skills.ExecMainSkill(somersault);
        var lowest = 1f;
        // 2.5 seconds leave room for the turn of 1 and a way back of 1, but stop short of the
        // skill's end at 3.
        for (var end = Time.Now + 2.5f; Time.Now < end; run.Run.Frames(1))
            lowest = MathF.Min(lowest, unit.Transform.Up.Y);

        // The lowest value must be -1 in both cases, so the one that comes back has really been
        // upside down in between.
        Assert.Equal((-1, up), (lowest, unit.Transform.Up.Y), (a, b) => MathF.Abs(a.Item1 - b.Item1) < .01f && MathF.Abs(a.Item2 - b.Item2) < .01f);
        // Long before the skill is over.
        Assert.Equal("collider True", unit.Heard[^1]);
    }

    [Fact]
    public void A_turned_unit_can_be_hit_again_however_its_turn_ends()
    {
        using var run = new SkillElementRun();
        var turn = run.Element<QorSkillCharacterRotationElement>(turn =>
            (turn.style, turn.RotationTime, turn.EndRotation) = (TurningElement.Style.Loop, 1, new(90, 0, 0)));
        // No RunElement has been called here: setting up the element is enough to make the unit
        // unhittable.
        Assert.False(run.Owner.CanBeHit);

        // A loop has no end of its own, so stopping the element has to give the unit back.
        turn.StopElement();

        Assert.True(run.Owner.CanBeHit);
    }

    [Fact]
    public void A_unit_that_withstood_is_asked_anew_by_the_next_use()
    {
        using var run = new SkillElementRun();
        run.Owner.unitFeature = UnitFeature.InvalidInstantDeath;
        var away = run.Element<QorSkillDeadOutMovingElement>(away => away.keepTime = 2);

        away.RunElement();
        // A unit that withstands stays where it is, and the element drops its keepTime to 0.
        Assert.Equal((0, CharaMode.Standby), (away.keepTime, run.Owner.nowMode));

        // Kept aside so that the element can be tied to the same skill and manager again after
        // Recycle.
        var (skill, manager) = (away.parentSkill, away.parentSkillManagerScr);
        away.Recycle();
        away.SetSkillComponent(skill);
        away.SetSkillManager(manager);
        run.Owner.unitFeature = UnitFeature.None;
        away.RunElement();

        // The keepTime is 2 again, so the 0 from the first use has not stuck, and this time the
        // unit does go out.
        Assert.Equal((2, CharaMode.Out), (away.keepTime, run.Owner.nowMode));
    }

    /// <summary>The players' side is at 0, the enemies' at 10, and the stage goes from -10 to 20.</summary>
    [Theory]
    [InlineData(-16, 3, 0)]
    [InlineData(26, 3, 10)]
    [InlineData(-4, -16, -4)]       // through a gap in the ground
    public void The_heart_of_a_unit_that_has_left_the_stage_comes_to_where_others_can_reach_it(float z, float y, float reached)
    {
        using var run = new SkillElementRun();
        var stage = run.Battle.Field.Stage = run.Run.Make<QorStage2>();
        (stage.playerAreaObject, stage.enemyAreaObject) = (CameraRun.At("Players", default), CameraRun.At("Enemies", new(0, 0, 10)));
        stage.cameraScreenObject = CameraRun.At("Screen", new(0, 5, 5));
        // Centred on Z 5 and 30 long, which gives the stage from -10 to 20.
        stage.cameraScreenObject.Add<BoxCollider>().Size = new(1, 10, 30);
        var heart = run.Unit(z: z, y: y);

        run.Element<QorSkillDeadDropMovingElement2>(rise => (rise.keepTime, rise.moveTargetPosition, rise.moveTargetRadiuse) = (1, new(0, 2, 0), 0), heart);
        // A little longer than the keepTime of 1, so the move is finished.
        run.Run.Seconds(1.2f);

        // Off the stage, Z comes to the nearer side: -16 becomes 0 and 26 becomes 10. But -4 is
        // still on the stage, though outside 0 to 10, and is kept; only the height is mended.
        Assert.Equal(new Vector3(0, 2, reached), heart.Transform.Position, Near);
    }

    [Theory]
    [InlineData(CharaMode.Standby, 10, true)]       // beyond the enemy
    [InlineData(CharaMode.Standby, 1, false)]       // too thick: before it
    [InlineData(CharaMode.Dead, 1, true)]
    public void A_teleport_ends_beyond_what_is_thin_and_before_what_is_not(CharaMode mode, float passable, bool isBeyond)
    {
        using var run = new SkillElementRun();
        run.Unit(z: 5).nowMode = mode;
        run.Run.Frames(1);

        // From 0 the jump aims at 6, just behind the unit at 5. It gets there if passableLength
        // covers what stands in between, and a dead unit does not count as an obstacle.
        run.Element<QorSkillTeleportMovingElement>(move => (move.destinationOffset, move.passableLength) = (new(0, 0, 6), passable)).RunElement();

        Assert.Equal(isBeyond, run.Owner.Transform.Position.Z > 5);
    }

    [Fact]
    public void A_lifted_unit_comes_back_and_can_be_hit_again()
    {
        using var run = new SkillElementRun();
        (run.Owner.isTargetPos, run.Owner.targetPos) = (true, new(0, 5, 8));
        var lift = run.Element<QorSkillMechanicMovingElement2>(lift => (lift.movingInTime, lift.stopTime, lift.movingOutTime) = (0.2f, 0.2f, 0.2f));
        var highest = 0f;

        // The trip takes three times 0.2 seconds; the frames go on beyond it, so the way back is
        // seen too.
        for (var i = 0; i < 120; i++)
        {
            run.Run.Frames(1);
            lift.RunElement();
            highest = Math.Max(highest, run.Owner.Transform.Position.Y);
            // Checked in each frame: the unit may be unhittable only as long as the lift has a
            // mode other than None.
            Assert.True(run.Owner.CanBeHit || lift.nowMode != TripElement.MovingMode.None);
        }

        // The top is the height of targetPos, 5, and afterwards the unit is back at 0.
        Assert.Equal((5f, 0f), (MathF.Round(highest), MathF.Round(run.Owner.Transform.Position.Y)));
    }

    [Fact]
    public void A_bullet_turns_to_its_target_and_ends_after_its_way()
    {
        using var run = new SkillElementRun();
        var bullet = run.Unit<QorBulletBattleController2>(Layer.PlayerBullet, 0, 0,
            unit => (unit.homingStartPosition, unit.homingTargetPosition) = (default, new(0, 10, 10)));
        var flight = run.Element<QorSkillHomingMoveElement2>(flight =>
        {
            (flight.homingPowerMin, flight.homingPowerMax, flight.targetRandomAngle) = (360, 360, 0);
            (flight.lifeMoveMinLength, flight.lifeMoveMaxLength) = (12, 12);
            flight.moveSpeedCurve = Curve.Constant(20);
        }, bullet);

        // The limit of 200 keeps a flight that does not end from hanging the test; the checks
        // below then fail.
        for (var i = 0; i < 200 && flight.nowMode != QorSkillHomingMoveElement2.MovingMode.None; i++)
        {
            run.Run.Frames(1);
            flight.RunElement();
        }

        // 12 along the diagonal to (0, 10, 10) is 12 / 1.41, or about 8.5 on both axes, short of
        // the target at 14.1. The wide margin leaves room for the curve in which the bullet first
        // has to turn.
        Assert.True(Vector3.Distance(bullet.Transform.Position, new(0, 8.5f, 8.5f)) < 3, $"{bullet.Transform.Position}");
        Assert.True(flight.parentSkill!.isEnd);
    }

    /// <summary>
    /// The target lies 45 degrees up and 14.1 away. With limit 0 the distance does not matter and
    /// the tilt stops at 20 degrees; with limit 8 the target is too far and is ignored.
    /// </summary>
    [Theory]
    [InlineData(0, 20)]       // as far as it may tilt
    [InlineData(8, 0)]        // too far away: straight ahead
    public void An_aimed_move_tilts_only_so_far(float limit, float degrees)
    {
        using var run = new SkillElementRun();
        (run.Owner.isTargetPos, run.Owner.targetPos) = (true, new(0, 10, 10));

        run.Element<QorSkillTargetMovingElement2>(move => (move.movingLength, move.hokanTime, move.limitDistance) = (5, 0, limit)).RunElement();

        // Splits the length of 5 by the tilt: 20 degrees give about 1.7 up and 4.7 ahead, 0
        // degrees give 0 and 5.
        var (up, ahead) = MathF.SinCos(float.DegreesToRadians(degrees));
        Assert.Equal(new Vector3(0, 5 * up, 5 * ahead), run.Owner.Transform.Position, Near);
    }

    [Fact]
    public void A_blow_from_above_pushes_nobody_through_the_floor()
    {
        using var run = new SkillElementRun();
        var push = run.Element<QorSkillTargetMovingElement2>(push => (push.movingLength, push.hokanTime, push.downRangeAngle) = (3, 0, 0));
        // Points the push ahead and down at 45 degrees, which would take the unit below the ground
        // at 0.
        push.Transform.Rotation = Maths.Look(new(0, -1, 1));

        push.RunElement();

        // The height must stay exactly 0 while the unit still moves ahead.
        Assert.Equal((0, true), (run.Owner.Transform.Position.Y, run.Owner.Transform.Position.Z > 1));
    }

    [Theory]
    [InlineData(4, 2)]
    [InlineData(-4, -2)]
    public void Who_is_drawn_to_the_striker_stops_in_front_of_him(float from, float to)
    {
        using var run = new SkillElementRun();
        var struck = run.Unit(z: from);
        // The pull of 10 is longer than the way of 4, so without a stop the unit would be dragged
        // past the striker.
        var pull = run.Element<QorSkillTargetMovingElement2>(pull => (pull.movingLength, pull.hokanTime, pull.towardsStriker) = (-10, 0, true), struck);
        // The pull goes towards the unit with this id, so it has to be set before the element
        // runs.
        pull.parentSkill!.topOwnerID = run.Owner.GetID();

        pull.RunElement();

        Assert.Equal(to, struck.Transform.Position.Z, 0.01f);
    }

    /// <summary>
    /// The thrower stands at -4. From 2 the push of 3.2 would reach -1.2 but stops at -1, which is
    /// 3 in front of him. At -2 the foe is already nearer than that and stays. From -9 it moves
    /// away from him, the full way to -12.2.
    /// </summary>
    [Theory]
    [InlineData(2, -1)]
    [InlineData(-2, -2)]      // is there already
    [InlineData(-9, -12.2f)]  // away from it
    public void No_foe_is_pushed_to_where_the_next_one_is_thrown_from(float from, float to)
    {
        using var run = new SkillElementRun();
        run.Battle.Field.Shooter = run.Unit<QorPlayerBattleController2>(Layer.Player, 0, -4, thrown => thrown.SetShotPosition(new(0, 0, -4)));

        run.Element<QorSkillTargetMovingElement2>(push => (push.movingLength, push.hokanTime) = (-3.2f, 0), run.Unit(z: from)).RunElement();

        Assert.Equal(to, run.Battle.enemyUnits.Single().Transform.Position.Z, 0.01f);
    }

    [Fact]
    public void Whoever_holds_on_to_its_place_leaves_it_only_by_itself()
    {
        using var run = new SkillElementRun();
        var thumb = run.Unit<HeavyThumbEnemyBattleController>(Layer.Enemy, 0, 4);
        var push = run.Element<QorSkillTargetMovingElement2>(push => (push.movingLength, push.hokanTime) = (3, 0), thumb);
        // The foreign push comes first and leaves the unit at 4; its own push then carries it 3
        // further, to 7.
        foreach (var (by, to) in ((QorBattleController2, float)[])[(run.Owner, 4), (thumb, 7)])
        {
            // The id says whose skill pushes, and here it is the only thing that differs between
            // the two rounds.
            push.parentSkill!.topOwnerID = by.GetID();
            push.RunElement();
            Assert.Equal(to, thumb.Transform.Position.Z, 0.01f);
        }
    }

    /// <summary>
    /// The edge of the target is at 8 - 1 = 7. An offset of -2 makes that 5; in the second case the
    /// longest way of 3 ends the slide sooner; in the third the unit is back at 0.
    /// </summary>
    [Theory]
    [InlineData(-2, 8, QorSkillTargetHomingMovingElement.MoveType.HoraizonGo, 5)]       // before the target of radius 1
    [InlineData(0, 3, QorSkillTargetHomingMovingElement.MoveType.HoraizonGo, 3)]
    [InlineData(0, 8, QorSkillTargetHomingMovingElement.MoveType.HoraizonGoAndReturn, 0)]
    public void A_unit_slides_to_its_target_and_may_come_back(float offset, float longest, QorSkillTargetHomingMovingElement.MoveType type, float end)
    {
        using var run = new SkillElementRun();
        run.Owner.targetId = run.Unit(z: 8).GetID();
        run.Owner.targetR = 1;
        // Tapped in flight.
        var body = run.Owner.myRigidbody!;
        (body.IsKinematic, body.UseGravity, body.Velocity) = (false, false, new(0, 0, 10));

        run.Element<QorSkillTargetHomingMovingElement>(slide =>
        {
            (slide.moveOffsetLength, slide.moveMaxLength, slide.moveType) = (offset, longest, type);
            slide.goMoveTime = slide.moveWaitTime = slide.returnMoveTime = 0.1f;
        }).RunElement();
        // The slide takes at most 0.3 seconds. In the rest of the second the body's earlier speed
        // of 10 would carry it far off if it were still there.
        run.Run.Seconds(1);

        Assert.Equal(new Vector3(0, 0, end), run.Owner.Transform.Position, Near);
    }

    [Theory]
    [InlineData(QorSkillSunMovingElement2.FitMoveDirection.Left)]
    [InlineData(QorSkillSunMovingElement2.FitMoveDirection.Right)]
    public void What_falls_runs_along_the_ground_and_flies_home(QorSkillSunMovingElement2.FitMoveDirection side)
    {
        using var run = new SkillElementRun();
        // The box is 2 high with its centre at -1, so the ground's surface is at 0.
        new SceneObject("Ground").At(0, -1, 0).With<BoxCollider>(box => box.Size = new(4, 2, 60));
        run.Owner.Transform.Position = new(0, 6, 0);
        var sun = run.Element<QorSkillSunMovingElement2>(sun =>
        {
            // Turned 90 degrees around X, the element faces straight down, which makes it fall
            // first.
            sun.Transform.Rotation = Maths.Euler(90, 0, 0);
            sun.Transform.Position = new(0, 6, 0);
            (sun.fitMoveDirection, sun.fitMovingTime, sun.downQuakeStopTime) = (side, 0.5f, 0.1f);
        });
        var farthest = 0f;

        sun.RunElement();
        for (var i = 0; i < 400; i++)
        {
            run.Run.Frames(1);
            var place = run.Owner.Transform.Position;
            // Compares sizes but keeps the sign, so that the side is still known when the distance
            // is checked.
            if (Math.Abs(place.Z) > Math.Abs(farthest))
                farthest = place.Z;
            // While it runs along the ground, the unit keeps about 1 above the surface; falling
            // and flying home are left out of this check.
            if (sun.movingMode == QorSkillSunMovingElement2.MovingMode.FitMoving)
                Assert.Equal(1, place.Y, 0.2f);
        }

        // Turning the sign for Left makes one range do for both sides, and a run to the wrong side
        // comes out negative and fails.
        Assert.InRange(farthest * (side == QorSkillSunMovingElement2.FitMoveDirection.Right ? 1 : -1), 10, 22);
        Assert.Equal(new Vector3(0, 6, 0), run.Owner.Transform.Position, Near);
    }

    [Fact]
    public void What_rolls_up_a_ramp_falls_off_its_end()
    {
        using var run = new SkillElementRun();
        new SceneObject("Ground").At(0, -1, 0).With<BoxCollider>(box => box.Size = new(4, 2, 60));
        // The ramp is 5 long, tilted by 30 degrees around (0, 1, 5), so it ends near Z 7.2, a good
        // 2 above the ground.
        new SceneObject("Ramp").At(0, 1, 5).Turned(-30, 0, 0).With<BoxCollider>(box => box.Size = new(4, .3f, 5));
        run.Owner.Transform.Position = new(0, 4, 0);
        var sun = run.Element<QorSkillSunMovingElement2>(sun =>
        {
            sun.Transform.Rotation = Maths.Euler(90, 0, 0);
            (sun.fitMoveDirection, sun.fitMovingTime, sun.fitMoveSpeed, sun.downQuakeStopTime) = (QorSkillSunMovingElement2.FitMoveDirection.Right, 2, 12, .1f);
        });
        var farthest = 0f;

        sun.RunElement();
        for (var i = 0; i < 200; i++)
        {
            run.Run.Frames(1);
            farthest = MathF.Max(farthest, run.Owner.Transform.Position.Z);
        }

        // 10 lies well beyond the ramp's end near 7.2, so the unit has left it and gone on instead
        // of stopping there.
        Assert.True(farthest > 10, $"{farthest}");
    }

    [Theory]
    [InlineData(QorSkillSunMovingElement2.FitMoveDirection.Left)]
    [InlineData(QorSkillSunMovingElement2.FitMoveDirection.Right)]
    public void What_rolls_gets_over_a_step(QorSkillSunMovingElement2.FitMoveDirection side)
    {
        using var run = new SkillElementRun();
        new SceneObject("Ground").At(0, -1, 0).With<BoxCollider>(box => box.Size = new(4, 2, 60));
        // One step on either side, from 4 to 6 and about 2.1 high, so that both directions meet
        // the same obstacle.
        foreach (var z in (int[])[-5, 5])
            new SceneObject("Step").At(0, 1, z).With<BoxCollider>(box => box.Size = new(4, 2.2f, 2));
        run.Owner.Transform.Position = new(0, 4, 0);
        var sun = run.Element<QorSkillSunMovingElement2>(sun =>
        {
            sun.Transform.Rotation = Maths.Euler(90, 0, 0);
            (sun.fitMoveDirection, sun.fitMovingTime, sun.fitMoveSpeed, sun.downQuakeStopTime, sun.offsetNormal) = (side, 2, 12, .1f, 1.2f);
        });
        var (farthest, longest, last) = (0f, 0f, run.Owner.Transform.Position);

        sun.RunElement();
        for (var i = 0; i < 150; i++)
        {
            run.Run.Frames(1);
            var place = run.Owner.Transform.Position;
            // Measures only steps made while rolling. The last place is noted in the other modes
            // too, so the first rolling step is measured from the frame before it.
            if (sun.movingMode == QorSkillSunMovingElement2.MovingMode.FitMoving)
                longest = MathF.Max(longest, Vector3.Distance(place, last));
            (farthest, last) = (MathF.Max(farthest, MathF.Abs(place.Z)), place);
        }

        // The step ends at 6, so 8 is reached only by getting over it.
        Assert.True(farthest > 8, $"{farthest}");
        // It does not jump there.
        Assert.True(longest < 1, $"{longest}");
    }

    [Fact]
    public void What_crawls_attacks_whom_it_stands_in_already()
    {
        using var run = new SkillElementRun();
        run.Unit(z: 1.2f);
        var crawl = run.Element<QorSkillPolygonFitMovingElement2>(crawl => (crawl.moveSpeed, crawl.hitRadius) = (10, 0.3f));
        // The unit at 1.2 is in reach from the start, so the attack must come before the crawl has
        // gone anywhere.
        run.Run.Frames(2);
        Assert.Equal(QorSkillPolygonFitMovingElement2.MovingMode.Attack, crawl.movingMode);
    }

    /// <summary>
    /// In the first case the foe stands on top of a wall 4 high. In the second it stands behind a
    /// board whose raised edge faces the crawler, so the way along the ground narrows until board
    /// and floor meet.
    /// </summary>
    [Theory]
    [InlineData(45, 0, 4, 5, 8)]
    [InlineData(0, 30, .3f, 0, 12)]     // Below a leaning board the way ahead ends in a corner.
    public void What_crawls_goes_around_a_corner_and_attacks_whom_it_touches(float down, float leans, float thick, float high, float far)
    {
        using var run = new SkillElementRun();
        new SceneObject("Ground").At(0, -1, 0).With<BoxCollider>(box => box.Size = new(4, 2, 60));
        // Upright, the wall reaches from 0 to 4. Leaning, the board is 4 long and centred at 1,
        // and its far edge comes down to the ground near Z 9.7.
        new SceneObject("Wall").At(0, leans > 0 ? 1 : 2, 8).Turned(leans, 0, 0).With<BoxCollider>(box => box.Size = new(4, thick, leans > 0 ? 4 : 2));
        run.Unit(z: far, y: high);
        run.Owner.Transform.Position = new(0, 1, 0);
        var crawl = run.Element<QorSkillPolygonFitMovingElement2>(crawl =>
        {
            crawl.Transform.Rotation = Maths.Euler(down, 0, 0);
            (crawl.moveSpeed, crawl.hitRadius, crawl.fitMovingTime) = (10, 0.3f, 0);
        });

        // Ends at the attack, or after 400 frames for a crawl that gets stuck, which the checks
        // below then report with its mode and place.
        for (var i = 0; i < 400 && crawl.movingMode != QorSkillPolygonFitMovingElement2.MovingMode.Attack; i++)
            run.Run.Frames(1);

        // Measured from a point 1 short of the foe, because the crawl ends at the touch and not at
        // the foe's centre.
        Assert.True(Vector3.Distance(run.Owner.Transform.Position, new(0, high, far - 1)) < 2,
            $"{crawl.movingMode} at {run.Owner.Transform.Position}");
        Assert.Equal(QorSkillPolygonFitMovingElement2.MovingMode.Attack, crawl.movingMode);
    }

    [Theory]
    [InlineData(0, 8)]
    [InlineData(2, 10)]         // past the target
    public void A_unit_dashes_to_its_target_holds_on_and_returns(float extend, float farthest)
    {
        using var run = new SkillElementRun();
        run.Owner.targetId = run.Unit(z: 8).GetID();
        var dash = run.Element<QorSkillTargetGoAndReturnMovingElement3>(dash => Times(dash, extend));

        // Travel runs for 2 seconds and the trip takes 0.5, so the way back is over when the next
        // line looks at the unit.
        Assert.Equal(farthest, Travel(run, dash), 0.1f);
        Assert.Equal((0f, true), (MathF.Round(run.Owner.Transform.Position.Z), run.Owner.CanBeHit));
    }

    [Fact]
    public void Who_is_carried_has_not_gained_the_speed_of_a_fall()
    {
        using var run = new SkillElementRun();
        var body = Free(run);
        // Free has switched gravity off. It is needed here, since a body that kept gathering speed
        // while carried would drop with it afterwards.
        body.UseGravity = true;
        run.Owner.targetId = run.Unit(z: 8).GetID();
        var dash = run.Element<QorSkillTargetGoAndReturnMovingElement3>(dash => Times(dash, 0));

        // Looks only after the first step, so a unit that is still hittable before the dash begins
        // does not end the loop at once.
        do
        {
            run.Run.Frames(1);
            dash.RunElement();
        }
        while (!run.Owner.CanBeHit);

        Assert.Equal(0, body.Velocity.Length(), 0.01f);
    }

    [Fact]
    public void A_dash_bends_to_a_target_that_moves_and_ends_with_the_skill()
    {
        using var run = new SkillElementRun();
        var target = run.Unit(z: 8);
        run.Owner.targetId = target.GetID();
        var dash = run.Element<QorSkillTargetGoAndReturnMovingElement4>(dash =>
        {
            Times(dash, 0);
            (dash.lockTarget, dash.m_DisableReturn, dash.mode) =
                (true, true, QorSkillTargetGoAndReturnMovingElement4.ParameterSelectMode.ModelSizeSML);
            // The stopTime of 10 keeps the unit at its target for the whole second that is
            // watched, so it is checked while still holding on.
            dash.goAndReturnParameters = [new() { movingInTime = 0.2f, stopTime = 10, targetOffset = new(0, 1, 0) }];
        });

        // Moved only after the dash has been set up for a target at 8, so reaching 12 means that
        // the way was bent.
        target.Transform.Position = new(0, 0, 12);
        Travel(run, dash, seconds: 1);
        // The target's new place plus the targetOffset of 1 upwards.
        Assert.Equal(new Vector3(0, 1, 12), run.Owner.Transform.Position, Near);
        Assert.False(run.Owner.CanBeHit);

        // The stay is far from over, so it must be EndElement that makes the unit hittable again.
        dash.EndElement();
        Assert.True(run.Owner.CanBeHit);
    }

    [Fact]
    public void A_leap_is_highest_in_its_middle()
    {
        using var run = new SkillElementRun();
        run.Owner.targetId = run.Unit(z: 8).GetID();
        var leap = run.Element<QorSkillTargetGoAndReturnCurveMovingElement>(leap =>
            leap.goAndReturnParameters = [new() { movingInTime = 0.4f, stopTime = 0, movingOutTime = 0.4f, arc = new() { offsetHeight = 3 } }]);
        var top = Vector3.Zero;

        for (var i = 0; i < 60; i++)
        {
            run.Run.Frames(1);
            leap.RunElement();
            if (run.Owner.Transform.Position.Y > top.Y)
                top = run.Owner.Transform.Position;
        }

        // Halfway between 0 and the target at 8, at the full offsetHeight of 3. The margin allows
        // for frames that do not fall exactly on the top.
        Assert.True(Vector3.Distance(top, new(0, 3, 4)) < 0.6f, $"{top}");
        Assert.Equal(Vector3.Zero, run.Owner.Transform.Position, Near);
    }

    [Fact]
    public void A_loop_ends_where_it_began()
    {
        using var run = new SkillElementRun();
        var loop = run.Element<QorSkillFlyingMoveElement2>(loop => (loop.radius, loop.moveTime) = (4, 0.5f));
        // Both corners start at the unit's own starting place, so that is part of the measured
        // extent.
        var (least, most) = (Vector3.Zero, Vector3.Zero);

        loop.RunElement();
        Assert.False(run.Owner.CanBeHit);
        for (var i = 0; i < 60; i++)
        {
            run.Run.Frames(1);
            loop.UpdateElement();
            (least, most) = (Vector3.Min(least, run.Owner.Transform.Position), Vector3.Max(most, run.Owner.Transform.Position));
        }

        // The loop is twice the radius high, 2 * 4 = 8, and three times the radius long, 3 * 4 =
        // 12.
        Assert.Equal((8, 12), (MathF.Round(most.Y - least.Y), MathF.Round(most.Z - least.Z)));
        Assert.Equal(Vector3.Zero, run.Owner.Transform.Position, Near);
        Assert.True(run.Owner.CanBeHit);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_jump_lands_on_free_ground_or_not_at_all(bool hasGround)
    {
        using var run = new SkillElementRun();
        // The surface is at -1, since the box is 2 high around -2; a unit that lands on it has its
        // position at 0.
        if (hasGround)
            new SceneObject("Ground").At(0, -2, 0).With<BoxCollider>(box => box.Size = new(4, 2, 60));
        run.Run.Frames(1);
        // The search for ground starts 5 above and 8 behind the unit. If there is nothing below
        // that point, the jump is not made.
        var jump = run.Element<QorSkillLandingMoveElement2>(jump => (jump.landingSearchPos, jump.moveTime) = (new(0, 5, -8), 0.4f));
        var highest = 0f;

        jump.RunElement();
        for (var i = 0; i < 60; i++)
        {
            run.Run.Frames(1);
            jump.UpdateElement();
            highest = Math.Max(highest, run.Owner.Transform.Position.Y);
        }

        var place = run.Owner.Transform.Position;
        // Without ground the unit must not even take off, so the height is checked and not just
        // the final place.
        Assert.Equal(hasGround, highest > 4);
        Assert.Equal(hasGround ? (-8, 0) : (0, 0), (MathF.Round(place.Z), MathF.Round(place.Y)));
        // Holds in both cases: a jump that is refused must not leave the unit unhittable.
        Assert.True(run.Owner.CanBeHit);
    }

    [Fact]
    public void A_performer_falls_rolls_its_way_and_is_flung_ahead()
    {
        using var run = new SkillElementRun();
        new SceneObject("Ground").At(0, -1, 0).With<BoxCollider>(box => box.Size = new(4, 2, 200));
        run.Owner.Transform.Position = new(0, 6, 0);
        run.Owner.Object.Get<SphereCollider>()!.Radius = 0.3f;
        var body = Free(run);
        var roll = run.Element<QorSkillPerformerMovingElement2>(roll =>
        {
            roll.downSpeedCurveY.moveSpeed = 20;
            (roll.downDelayTime, roll.downWaitTime, roll.fitMoveLength, roll.endForcePower) = (0.1f, 0.1f, 12, 5 * body.Mass);
        });
        var rolled = 0f;

        // Stops as soon as the final push begins, so the speed checked below is that of the push;
        // 300 frames are the limit if it does not come.
        for (var i = 0; i < 300 && roll.movingMode != QorSkillPerformerMovingElement2.MovingMode.EndForce; i++)
        {
            run.Run.Frames(1);
            roll.RunElement();
            // The fall and the waits have other heights, so only the rolling part is measured.
            if (roll.movingMode != QorSkillPerformerMovingElement2.MovingMode.FitMoving)
                continue;
            // While rolling, the centre stays one hitRadius above the ground, whose surface is at
            // 0.
            Assert.Equal(roll.hitRadius, run.Owner.Transform.Position.Y, 0.1f);
            rolled = run.Owner.Transform.Position.Z;
        }

        // The last place seen while rolling: at least the fitMoveLength of 12, with some room for
        // what goes beyond it.
        Assert.InRange(rolled, 12, 15);
        // The force of 5 times the mass gives a speed of about 5; more than 3 shows that it acted
        // ahead.
        Assert.True(body.Velocity.Z > 3);
        Assert.True(run.Owner.CanBeHit);
    }

    /// <summary>
    /// Gives a trip of 0.5 seconds in all: 0.2 out, 0.1 at the target, 0.2 back. Only the
    /// go-and-return dashes have an extendLength; for another kind of trip the second argument is
    /// ignored without a word.
    /// </summary>
    static void Times(TripElement trip, float extend)
    {
        (trip.movingInTime, trip.stopTime, trip.movingOutTime) = (0.2f, 0.1f, 0.2f);
        if (trip is QorSkillTargetGoAndReturnMovingElement2 dash)
            dash.extendLength = extend;
    }

    /// <summary>Distance that the unit has moved along the stage.</summary>
    static float Travel(SkillElementRun run, QorSkillBaseElement2 element, float seconds = 2)
    {
        // Starts at 0 and keeps the greatest Z, so the way back does not lower the result and a
        // move backwards from the origin counts as 0.
        var farthest = 0f;
        for (var end = Time.Now + seconds; Time.Now < end;)
        {
            // The frame comes first: it moves the time on, which the loop needs to end, and the
            // element then acts on the new time.
            run.Run.Frames(1);
            element.RunElement();
            farthest = Math.Max(farthest, run.Owner.Transform.Position.Z);
        }
        return farthest;
    }

    /// <summary>
    /// Handed to Assert.Equal as the comparer, so places and speeds may differ by less than 0.1 in
    /// length, not per axis.
    /// </summary>
    static bool Near(Vector3 a, Vector3 b) => Vector3.Distance(a, b) < 0.1f;

    /// <summary>
    /// Hands the owner's body over to physics so that it can have a speed, and switches gravity off
    /// so that a fall does not blur what the element does.
    /// </summary>
    static RigidBody Free(SkillElementRun run)
    {
        var body = run.Owner.myRigidbody!;
        (body.IsKinematic, body.UseGravity) = (false, false);
        return body;
    }
}

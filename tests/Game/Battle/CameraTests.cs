/*
 * Drives the battle's 2D camera through a simulated fight and judges it by the picture: where a
 * place appears on the screen, how large the view is and whether it stays inside the stage. Each
 * test makes its own CameraRun and changes stage or camera fields first where it needs to, because
 * SetUp then hands the stage's sizes to the controller. After a request, simulated frames or
 * seconds must pass, since movements take time; an assert with no pause before it checks what has
 * to hold at once. The controller carries its state from one call to the next, so the order of the
 * calls is part of what is tested.
 */
using Vantoria.Game.Battle.Cameras;

namespace Vantoria.Game.Tests.Battle;

/// <summary>
/// The numbers rest on the stage of CameraRun: players at z 0, enemies at z 16, visible area from z
/// -20 to 32 and y -3 to 19. The camera looks along x, so z runs from left to right in the picture.
/// Eye.Size is half the height of the view, and Size times aspect half its width: size 5 shows 17.8
/// units across at 16:9, but 5.6 at 9:16.
/// </summary>
public class CameraTests
{
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(2400, 1000)]
    [InlineData(1000, 1000)]
    [InlineData(720, 1280)]
    public void The_camera_shows_the_fight_and_nothing_outside_the_stage(int width, int height)
    {
        using var field = new CameraRun(width, height);
        field.SetUp();
        field.Seconds(3);
        Assert.True(field.Shows(new(new(0, 3, 16), new(0, 1, 1))), "enemies at the start");
        Assert.True(field.StaysInside());

        field.Camera.SetAutoCameraToPlayerArea(0.5f, true);
        field.Seconds(3);
        Assert.True(field.Shows(new(new(0, 3, 0), new(0, 1, 1))), "players");
        Assert.True(field.Camera.IsRouletteDraw());
        field.Seconds(2);
        // The tuples are compared exactly, so five seconds after the request the camera must stand
        // still and not merely creep towards its goal.
        var rest = (field.Eye.Transform.Position, field.Eye.Size);
        field.Frames(5);
        Assert.Equal(rest, (field.Eye.Transform.Position, field.Eye.Size));

        var shooter = CameraRun.At("Shooter", new(0, 2, 0));
        field.Camera.SetAutoCameraToAllCharacter(0.5f, shooter.Transform, 3);
        field.Seconds(3);
        // An upright picture is too narrow for both sides: the box around everybody is 18 units
        // long, which would take a size of 16 at 9:16. There the middle of the fight, z 7 to 9, is
        // enough.
        Assert.True(width < height ? field.Shows(new(new(0, 3, 8), new(0, 2, 1))) : field.Shows(field.Battle.allCharacterBounds), "everyone");
        Assert.True(field.StaysInside());
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    public void A_flight_is_followed_without_a_jerk(int width, int height)
    {
        using var field = new CameraRun(width, height);
        field.SetUp();
        field.Camera.SetAutoCameraToPlayerArea(0, true);
        field.Seconds(1);
        var unit = CameraRun.At("Unit", new(0, 2, 0));

        field.Camera.SetAutoCameraLockPosition(unit.Transform.Position);
        field.Camera.SetNowCameraSize(8);
        // The locked place is the fixed point of the zoom: while the size goes to 8, the unit must
        // keep its horizontal place to a thousandth of the picture's width.
        var before = field.OnScreen(unit.Transform.Position);
        field.Seconds(1);
        Assert.Equal(before.X, field.OnScreen(unit.Transform.Position).X, 0.001);
        field.Camera.ReleaseAutoCameraLockPosition(5);
        // Five frames are 0.1 s, so the following begins soon after the release, and the loop
        // below also covers the passage from one to the other.
        field.Frames(5);

        field.Camera.SetAutoCameraToObjectLock(unit, 100);
        var (last, lastStep) = (field.Eye.Transform.Position, Vector3.Zero);
        // The unit flies 18 units a second to z 27 at 1.5 s and is back at about z 11 in the end.
        // At 16:9 and size 5 half the picture is 8.9 wide, so a camera centred on z 27 would look
        // past the stage's end at 32. It has to fall behind the unit there without losing it.
        for (var t = 0f; t < 2.4f; t += Time.Frame)
        {
            // Bounces off the right end of the stage and comes back.
            unit.Transform.Position = new(0, 2 + 14 * t - 6 * t * t, t < 1.5f ? 18 * t : 54 - 18 * t);
            field.Frames(1);
            Assert.True(field.Shows(new(unit.Transform.Position, Vector3.Zero)), $"out of sight after {t} s");
            // What is limited is the change between two successive steps, not the speed: following
            // steadily at 0.36 a frame passes, while starting or stopping within one frame fails.
            var step = field.Eye.Transform.Position - last;
            // A camera that stopped at the border in one frame would lose all of its 0.36.
            Assert.True((step - lastStep).Length() < 0.24f, $"a jerk of {(step - lastStep).Length()} after {t} s");
            (last, lastStep) = (field.Eye.Transform.Position, step);
        }
    }

    [Fact]
    public void Following_leaves_no_garbage()
    {
        using var field = new CameraRun();
        field.SetUp();
        field.Camera.SetAutoCameraToCharacterLock(CameraRun.At("Unit", new(0, 2, 4)), 0, 0.3f, 0.3f, false, 0);
        // These frames come before the measurement, so that what is allocated once at the start of
        // the following doesn't count; the next 50 must add nothing.
        field.Frames(50);
        Assert.Equal(0, Garbage.Of(() => field.Frames(50)));
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    public void The_touched_place_stays_under_the_finger(int width, int height)
    {
        using var field = new CameraRun(width, height);
        field.SetUp();
        field.Seconds(5);
        var finger = new Vector2(width * 0.8f, height * 0.5f);
        // The view is orthographic, so the depth of 0 given here has no influence on the z that is
        // read.
        var touched = field.Eye.ScreenToWorld(new(finger, 0)).Z;

        field.Camera.inputTouchDownEvent(finger);
        // The finger goes a tenth of the width to the left, so the camera has to go right by a
        // tenth of the visible width, 1.8 units at size 5 and 16:9, to keep the same z beneath it.
        finger.X -= width * 0.1f;
        field.Camera.inputTouchMoveEvent(finger);
        field.Seconds(1);
        Assert.Equal(touched, field.Eye.ScreenToWorld(new(finger, 0)).Z, 0.01);

        // While the player moves the camera, the game doesn't.
        field.Camera.SetAutoCameraToPlayerArea(0.1f, true);
        // No touch-up has been sent, so the finger still holds the view, and the move to the
        // players has a whole second in which it could wrongly take effect.
        field.Seconds(1);
        Assert.Equal(touched, field.Eye.ScreenToWorld(new(finger, 0)).Z, 0.01);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tap_leaves_the_view_with_the_blows_and_on_its_way(bool isFighting)
    {
        using var field = new CameraRun();
        field.SetUp();
        field.Seconds(2);
        if (isFighting)
            field.Camera.SetAutoCameraToCharacterLock(CameraRun.At("Struck", new(0, 2, 7)), 0, 0.1f, 0.1f, false, 0);
        else
            field.Camera.SetAutoCameraToPlayerArea(0.5f, false);
        // At 0.2 s the move of 0.5 s to the players is still under way, so the tap falls into the
        // middle of it.
        field.Seconds(0.2f);
        var finger = new Vector2(900, 300);
        field.Camera.inputTouchDownEvent(finger);
        field.Seconds(0.1f);
        field.Camera.inputTouchUpEvent(finger);
        field.Seconds(3);
        // The struck unit stands at z 7 and the players at z 0. The view must end there as if
        // nobody had touched the screen.
        var seen = isFighting ? 7 : 0;
        Assert.Equal(seen, field.Eye.Transform.Position.Z, 0.1);

        // A finger that moves looks around.
        field.Camera.inputTouchDownEvent(finger);
        field.Camera.inputTouchMoveEvent(finger with { X = 1000 });
        // From 900 the finger has now gone 350 pixels to the right. At size 5 the 1280 pixels span
        // 17.8 units, so this is worth up to 4.9 units to the left; the test is content with 1.
        field.Camera.inputTouchMoveEvent(finger with { X = 1250 });
        field.Seconds(1);
        Assert.InRange(field.Eye.Transform.Position.Z, -100, seen - 1);
    }

    /// <summary>Otherwise the launch mark would stay at the edge, and nobody could be pulled far enough any more.</summary>
    /// <param name="waits">Seconds on the way back to the players.</param>
    [Theory]
    [InlineData(1280, 720, 0.1f)]
    [InlineData(1280, 720, 0.4f)]
    [InlineData(720, 1280, 0.4f)]
    [InlineData(1280, 720, 3f)]
    [InlineData(1280, 720, null)]       // looks at the enemies
    public void A_pull_has_room_however_early_it_begins(int width, int height, float? waits)
    {
        // With the mark at z -3 and a longest pull of 4, the place that must come into view is z
        // -7.
        using var field = new CameraRun(width, height);
        var mark = new Vector3(0, 2, -3);
        (field.Battle.maxPullDistance, field.Stage.playerComaAreaObject) = (4, CameraRun.At("Mark", mark));
        var enemy = CameraRun.At("Enemy", new(0, 2, 3)).With<QorBattleController2>();
        enemy.nowMode = CharaMode.Standby;
        field.Battle.enemyUnits.Add(enemy);
        field.SetUp();
        field.Seconds(2);
        // The move takes 0.4 s: a wait of 0.1 catches the camera on its way, 0.4 at its end and 3
        // long at rest. Without a value no move is asked for, and the pull begins from the view of
        // the enemies.
        if (waits is { } time)
        {
            field.Camera.SetAutoCameraToPlayerArea(0.4f, false);
            field.Seconds(time);
        }
        var (place, size) = (field.Eye.Transform.Position, field.Eye.Size);
        // The call tells at once where the camera will come to rest, but moves nothing itself; the
        // way there is made in the frames that follow.
        var rest = field.Camera.LockBesidePlayers(mark);
        Assert.Equal((place, size), (field.Eye.Transform.Position, field.Eye.Size));
        field.Seconds(2);
        Assert.InRange(field.OnScreen(mark with { Z = mark.Z - 4 }).X, 0, 1);
        Assert.Equal(rest.Z, field.Eye.Transform.Position.Z, 0.01);

        field.Camera.ReleaseAutoCameraLockPosition(field.Camera.GetNowCameraSize());
        field.Camera.SetAutoCameraToPlayerArea(0.1f, false);
        field.Seconds(2);
        // The usual view of the players must rest at the same z as the pull, or the picture would
        // slide each time a pull begins or ends.
        Assert.Equal(rest.Z, field.Eye.Transform.Position.Z, 0.01);
    }

    [Fact]
    public void Two_fingers_choose_the_size_of_the_players_side()
    {
        using var field = new CameraRun();
        field.SetUp();
        // A pinch of -40 widens the view from 5 to 7, so 20 make a difference of 1. The +500
        // further down would take off 25, far below the stage's smallest size, and therefore ends
        // at exactly 5.
        field.Camera.inputTouchPinchEvent(-40);
        Assert.Equal(7, field.Camera.GetNowCameraSize(), 0.001);
        field.Camera.SetAutoCameraToPlayerArea(0.1f, true);
        field.Seconds(2);
        // The move to the players takes over the size chosen with the fingers and doesn't return
        // to the start size of 5.
        Assert.Equal(7, field.Eye.Size, 0.01);
        field.Camera.inputTouchPinchEvent(500);
        Assert.Equal(5, field.Camera.GetNowCameraSize());
    }

    [Fact]
    public void A_battle_that_begins_from_afar_shows_as_much_as_its_stage_allows()
    {
        using var field = new CameraRun();
        // This has to come before SetUp, which reads the stage's sizes. With isInit the view then
        // opens from the start size of 5 to this limit of 6.
        field.Stage.cameraMaxSize = 6;
        field.SetUp();
        field.Camera.SetAutoCameraToPlayerArea(0.1f, true, isInit: true);
        field.Seconds(2);
        Assert.Equal(6, field.Eye.Size, 0.01);
    }

    [Fact]
    public void A_skill_keeps_the_camera_for_ten_seconds_at_most()
    {
        using var field = new CameraRun();
        field.SetUp();
        field.Camera.setAutoCameraToPosition(new(0, 2, 10), 5, 0.1f, false, false);
        field.Camera.SetAutoCameraLockTime(15);
        // A negative time doesn't lift the hold of the line before: at 9.9 s the camera is still
        // at z 10.
        field.Camera.SetAutoCameraLockTime(-1);
        field.Seconds(9);
        field.Camera.SetAutoCameraToPlayerArea(0.1f, false);
        field.Seconds(0.9f);
        Assert.Equal(10, field.Eye.Transform.Position.Z, 0.1);

        // This makes 10.1 s since the hold began. The same request that had no effect at 9 s now
        // gets through, although 15 s had been asked for.
        field.Seconds(0.2f);
        field.Camera.SetAutoCameraToPlayerArea(0.1f, false);
        field.Seconds(2);
        Assert.Equal(0, field.Eye.Transform.Position.Z, 0.1);
    }

    [Fact]
    public void The_camera_travels_to_every_next_wave_and_may_not_be_held()
    {
        using var field = new CameraRun();
        field.SetUp();
        field.Seconds(2);
        for (var wave = 1; wave <= 2; wave++)
        {
            var start = field.Eye.Transform.Position;
            // The new stage is put in place before the travel is ordered, since the call itself
            // passes sizes but no position.
            field.Battle.Field.Stage = field.MakeStage(wave * 40);
            field.Camera.SetAutoCameraNextWave(5, 11, 5);
            // Ordering the travel must not make the camera jump; it leaves its place in the frames
            // afterwards.
            Assert.Equal(start, field.Eye.Transform.Position);

            field.Seconds(0.5f);
            field.Camera.inputTouchDownEvent(new(600, 300));
            // The way is 40 units long, from z 16 to 56 and then from 56 to 96. At half a second
            // the camera must be well between the two ends, and the touch just made must not stop
            // it there.
            Assert.InRange(field.Eye.Transform.Position.Z, start.Z + 10, start.Z + 30);
            field.Seconds(1);
            Assert.Equal(wave * 40 + 16, field.Eye.Transform.Position.Z, 0.1);
            // The enemies' side is low: the camera stops above the lower edge of the stage.
            Assert.Equal(2, field.Eye.Transform.Position.Y, 0.1);
        }
    }

    /// <summary>
    /// The place asked for, y 30 and z 40, lies outside the stage. Without limits it is reached.
    /// Limit cuts the height to 19 - 5 = 14 and z by half the picture's width, 5 * 16 / 9 = 8.9.
    /// LimitAndY cuts z alike, but brings the height down to 2 even though freeY is set.
    /// </summary>
    [Theory]
    [InlineData(Qor2DCameraController.EndLimitMode.None, 30, 40)]
    [InlineData(Qor2DCameraController.EndLimitMode.Limit, 19 - 5, 32 + Qor2DCameraController.BehindWall - 5 * 16 / 9f)]
    [InlineData(Qor2DCameraController.EndLimitMode.LimitAndY, 2, 32 + Qor2DCameraController.BehindWall - 5 * 16 / 9f)]
    public void A_move_can_ask_for_limits_that_are_switched_off(Qor2DCameraController.EndLimitMode mode, float y, float z)
    {
        using var field = new CameraRun();
        field.SetUp();
        field.Camera.SetAllLimmit(false);
        field.Camera.setAutoCameraToPosition(new(0, 30, 40), 5, 0.1f, false, false, freeY: true, limitOff: true, mode);
        field.Seconds(2);
        Assert.Equal(y, field.Eye.Transform.Position.Y, 0.01);
        Assert.Equal(z, field.Eye.Transform.Position.Z, 0.01);
    }

    [Fact]
    public void A_turned_screen_keeps_the_followed_unit_in_view()
    {
        using var field = new CameraRun();
        field.SetUp();
        field.Seconds(2);
        var unit = CameraRun.At("Unit", new(0, 2, 8.5f));
        field.Camera.SetAutoCameraToObjectLock(unit, 100);
        field.Seconds(1);
        // The camera was looking at the enemies at z 16, so its left edge is near z 7.1 and the
        // unit at 8.5 appears at about 0.08. It is in view, and the camera has no need to centre
        // it.
        Assert.InRange(field.OnScreen(unit.Transform.Position).X, 0.01f, 0.17f);
        // The device turns first, and a frame passes before the controller is told; Turn in the
        // tests below keeps the same order. Upright, a view still centred on z 16 would be too
        // narrow to show z 8.5, so the camera has to move.
        Screen.Orientation = Orientation.Portrait;
        field.Frames(1);
        field.Camera.SetScreenRotation(QorSceneManager.SCREEN_ACPECT.VERTICAL, true);
        field.Seconds(1);
        Assert.InRange(field.OnScreen(unit.Transform.Position).X, 0.2f, 0.5f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-14)]
    public void A_screen_turned_back_after_a_pull_shows_nothing_beside_the_stage(float z)
    {
        using var field = new CameraRun();
        field.SetUp();
        Turn(Orientation.Portrait, QorSceneManager.SCREEN_ACPECT.VERTICAL);
        field.Camera.setAutoCameraToPosition(new(0, 2, z), 5, 0, false, false);
        field.Seconds(1);
        field.Camera.SetAutoCameraLockPosition(new(0, 2, z));
        // Upright, size 11 shows 6.2 units to each side, but 19.6 once the screen lies flat. From
        // z -14 that would reach to -33.6, far past the left end at -20, so the camera must go
        // right or come nearer.
        field.Camera.SetNowCameraSize(11);
        field.Seconds(1);
        field.Camera.ReleaseAutoCameraLockPosition(11);
        // The pull was let go just five frames ago when the screen turns, so the two changes meet.
        field.Frames(5);
        Turn(Orientation.LandscapeLeft, QorSceneManager.SCREEN_ACPECT.HORIZONTAL);
        for (var frame = 0; frame < 60; frame++)
        {
            field.Frames(1);
            // The check starts with the first frame after the turn: gliding back into the stage
            // over some frames would already show what lies beside it.
            Assert.True(field.StaysInside(), $"after {frame} frames at {field.Eye.Transform.Position}, {field.Eye.Size}");
        }

        void Turn(Orientation device, QorSceneManager.SCREEN_ACPECT aspect)
        {
            Screen.Orientation = device;
            field.Frames(1);
            field.Camera.SetScreenRotation(aspect, true);
        }
    }

    [Fact]
    public void The_ground_keeps_its_usual_height_when_the_screen_turns_during_a_pull()
    {
        using var field = new CameraRun();
        (field.Camera.verticalCameraSizeOffset, field.Camera.verticalCameraLift) = (4, 1);
        field.SetUp();
        field.Seconds(2);
        var usual = field.Eye.Transform.Position.Y;
        Turn(Orientation.Portrait, QorSceneManager.SCREEN_ACPECT.VERTICAL);
        field.Seconds(2);
        // Makes sure that the upright view really stands higher, by more than 1; otherwise the
        // comparison at the end would prove nothing.
        Assert.True(field.Eye.Transform.Position.Y > usual + 1);

        field.Camera.LockBesidePlayers(Vector3.Zero);
        field.Seconds(1);
        Turn(Orientation.LandscapeLeft, QorSceneManager.SCREEN_ACPECT.HORIZONTAL);
        // One frame has to be enough for the height to return, even though the pull still holds
        // the camera.
        field.Frames(1);
        Assert.Equal(usual, field.Eye.Transform.Position.Y, 0.5f);

        void Turn(Orientation device, QorSceneManager.SCREEN_ACPECT aspect)
        {
            Screen.Orientation = device;
            field.Frames(1);
            field.Camera.SetScreenRotation(aspect, true);
        }
    }

    [Fact]
    public void An_upright_view_comes_nearer_to_a_flight_and_draws_back()
    {
        using var field = new CameraRun(720, 1280);
        (field.Camera.verticalCameraSizeOffset, field.Camera.verticalFlightShare) = (4, 0.25f);
        field.SetUp();
        field.Seconds(2);
        var resting = field.Eye.Size;
        var unit = CameraRun.At("Unit", new(0, 2, 15));
        field.Camera.SetAutoCameraToObjectLock(unit, 100);
        field.Seconds(3);
        // The upright view adds 4 to the size, and during a flight a share of 0.25 of that
        // remains, which is 1. The view is thus 3 smaller than at rest.
        Assert.Equal(resting - 3, field.Eye.Size, 0.05);
        Assert.True(field.Shows(new(unit.Transform.Position, Vector3.Zero)));
        field.Camera.SetAutoCameraToEnemyArea(0.3f, 5, false);
        field.Seconds(3);
        Assert.Equal(resting, field.Eye.Size, 0.05);
    }

    /// <param name="behind">Distance from the first enemy to the second.</param>
    [Theory]
    [InlineData(1.2f, true)]
    [InlineData(2, true)]
    [InlineData(5, false)]
    public void An_upright_view_cuts_no_enemy_in_two(float behind, bool isSeen)
    {
        using var field = new CameraRun(720, 1280);
        (field.Battle.maxPullDistance, field.Stage.playerComaAreaObject) = (7, CameraRun.At("Mark", new(0, 2, 0)));
        field.SetUp();
        field.Seconds(2);
        // The enemies join after SetUp but before the move to the players, whose framing has to
        // take them into account.
        foreach (var z in (ReadOnlySpan<float>)[5, 5 + behind])
        {
            var enemy = CameraRun.At("Enemy", new(0, 2, z)).With<QorBattleController2>();
            enemy.nowMode = CharaMode.Standby;
            field.Battle.enemyUnits.Add(enemy);
        }
        field.Camera.SetAutoCameraToPlayerArea(0.3f, false);
        field.Seconds(3);
        // Without a figure they are as wide as a ball of radius 1.
        Assert.Equal((isSeen, isSeen), (field.OnScreen(new(0, 2, 4 + behind)).X < 1, field.OnScreen(new(0, 2, 6 + behind)).X < 1));
        // The longest pull ends at z 0 - 7. It must be in the picture, but within its left fifth,
        // so that the width goes to the enemies. With the second enemy 2 behind the first, the
        // view has to reach from -7 to 8, which takes a size of 13.3 at 9:16.
        Assert.InRange(field.OnScreen(new(0, 2, -7)).X, 0, 0.2f);
    }

    [Fact]
    public void Whoever_aims_sees_a_helper_behind_the_enemies_whole()
    {
        using var field = new CameraRun();
        (field.Battle.maxPullDistance, field.Stage.playerComaAreaObject) = (3, CameraRun.At("Mark", new(0, 2, 0)));
        field.SetUp();
        Add(field.Battle.enemyUnits, 5);
        Add(field.Battle.supporterUnits, 14);
        field.Camera.SetAutoCameraToPlayerArea(0.3f, false);
        field.Seconds(3);
        // The helper at z 14 reaches to z 15 with its radius of 1. The lower bound of .8 keeps the
        // view from being drawn back further than needed.
        Assert.InRange(field.OnScreen(new(0, 2, 15)).X, .8f, 1);

        static void Add(List<QorBattleController2> side, float z)
        {
            var unit = CameraRun.At("Unit", new(0, 2, z)).With<QorBattleController2>();
            unit.nowMode = CharaMode.Standby;
            side.Add(unit);
        }
    }

    [Fact]
    public void Whoever_pulls_on_an_upright_screen_sees_also_the_last_enemy()
    {
        using var field = new CameraRun(720, 1280);
        var mark = new Vector3(0, 2, -5);
        (field.Battle.maxPullDistance, field.Stage.playerComaAreaObject) = (3, CameraRun.At("Mark", mark));
        (field.Stage.cameraMaxSize, field.Camera.verticalCameraSizeOffset) = (5, 8);
        field.SetUp();
        foreach (var z in (ReadOnlySpan<float>)[0, 7])
        {
            var enemy = CameraRun.At("Enemy", new(0, 2, z)).With<QorBattleController2>();
            enemy.nowMode = CharaMode.Standby;
            field.Battle.enemyUnits.Add(enemy);
        }
        field.Camera.SetAutoCameraToPlayerArea(0.3f, false);
        field.Seconds(2);
        var before = field.Eye.Size;
        Assert.False(IsLastSeen());

        field.Camera.LockBesidePlayers(mark);
        field.Camera.DrawBack(1);
        field.Seconds(2);
        Assert.True(IsLastSeen());
        field.Camera.ComeBack();
        field.Seconds(2);
        // ComeBack must undo the drawing back completely, or the view would grow from pull to
        // pull.
        Assert.Equal(before, field.Eye.Size, 0.05);

        bool IsLastSeen() => field.OnScreen(new(0, 2, 8)).X < 1;
    }

    [Fact]
    public void After_an_upright_battle_a_preview_is_still_seen_from_its_own_height()
    {
        using var field = new CameraRun(720, 1280);
        field.Camera.verticalCameraLift = 0.5f;
        field.SetUp();
        field.Seconds(1);
        field.SetUp(isPreview: true);
        field.Seconds(1);
        // A preview takes the start size of 5 and the height of 2 as they are: neither the size
        // offset nor the lift of upright battles may be left over from the first SetUp.
        Assert.Equal((5, 2), (field.Eye.Size, field.Eye.Transform.Position.Y));
    }

    [Fact]
    public void A_tint_of_everything_comes_and_goes_slowly_or_at_once()
    {
        using var field = new CameraRun();
        var camera = field.Camera;
        var shader = camera.replaseShaderOverlay = Shader.Find("Replace/Overlay")!;
        camera.EnableOverlayShader(true, false);
        // Without a tag to choose what is replaced, switching on has no effect, even with a shader
        // at hand.
        Assert.Null(camera.cameraReplacementShaderData.ReplacementShader);

        camera.replaseTag = "RenderType";
        camera.EnableOverlayShader(true, false);
        // White is set within the call itself, before a frame has passed; from there the colour
        // goes to overlayColor in half a second.
        Assert.Equal(Color.White, Shader.GlobalColor("_OverlayCol"));
        field.Seconds(0.5f);
        Assert.Equal(camera.overlayColor, Shader.GlobalColor("_OverlayCol"));
        camera.EnableOverlayShader(false, false);
        field.Seconds(0.1f);
        // The shader has to stay while the tint fades, since taking it away at once would cut the
        // fading short. It is gone by 0.6 s, with the colour at medium grey.
        Assert.Same(shader, camera.cameraReplacementShaderData.ReplacementShader);
        field.Seconds(0.5f);
        Assert.Null(camera.cameraReplacementShaderData.ReplacementShader);
        Assert.Equal(new(0.5f, 0.5f, 0.5f), Shader.GlobalColor("_OverlayCol"));
    }
}

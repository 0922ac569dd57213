/*
 * Follows a player unit from the touch of a finger through pull and shot to its rest, together
 * with the aim guide, the hint for short pulls and the tutorial's own shots. The constructor puts
 * the unit into Set, where a press can take it. Tests of the finger press on the unit, let a frame
 * pass and then call Move, which needs the Pull.From of that press. Tests of the flight call Shoot
 * instead, which sets the vector and the mode without any finger. Input and frames go in turns,
 * since the unit reacts only when a frame runs.
 */
namespace Vantoria.Game.Tests.Battle.Units;

public sealed class ShotTests : IDisposable
{
    readonly FieldRun run = new();
    readonly QorPlayerBattleController2 unit;

    public ShotTests()
    {
        unit = run.Unit<QorPlayerBattleController2>();
        unit.SetShotPosition(unit.Transform.Position);
        unit.SetNowMode(CharaMode.Set);
        run.Run.Frames(2);
    }

    public void Dispose() => run.Dispose();

    /// <summary>The way of the finger in units of the battle; up is back and forward is toward the enemies.</summary>
    [Theory]
    [InlineData("-5,-1", CharaMode.ShotWait, 5, 1)]
    [InlineData("-30,0", CharaMode.ShotWait, 7, 0)]           // as far as the band reaches
    [InlineData("-1.9,0", CharaMode.Set, 1.9, 0)]             // too short to mean it
    [InlineData("-7,0 -2.2,0", CharaMode.Set, 2.2, 0)]        // back again: given up
    [InlineData("-7,0 -3,1", CharaMode.ShotWait, 3, -1)]      // aimed anew
    [InlineData("0.5,0", CharaMode.Set, -0.5, 0)]             // in front of the unit
    public void The_unit_follows_the_finger_in_the_same_frame(string way, CharaMode after, float z, float y)
    {
        // The press must fall on the unit as the camera shows it, and it takes effect with the
        // next frame.
        var mark = OnScreen(unit.Transform.Position);
        Input.Press(mark);
        run.Run.Frames(1);
        Assert.Equal(CharaMode.Pull, unit.GetNowMode());
        Assert.False(run.Camera.isOperation);

        Move(way);
        // The aim is the finger's way turned round: 5 back and 1 down gives 5 forward and 1 up. A
        // way of 30 is cut to 7.
        var aim = unit.GetShotVector();
        // Rounding to one decimal swallows what is lost on the way to the screen and back.
        Assert.Equal((z, y), (MathF.Round(aim.Z, 1), MathF.Round(aim.Y, 1)));

        Input.Release();
        run.Run.Frames(1);
        Assert.Equal(after, unit.GetNowMode());
        // The camera is locked while somebody is pulled and comes free only if the unit falls back
        // to Set.
        Assert.Equal(after == CharaMode.Set, run.Camera.isOperation);
    }

    /// <summary>The view may still be on its way to the players' side when somebody is taken.</summary>
    /// <param name="room">Units of the battle between the unit and the edge of the screen behind it.</param>
    [Theory]
    [InlineData(9)]
    [InlineData(2)]
    public void A_unit_near_the_edge_is_pulled_as_far_as_any_other(float room)
    {
        var camera = run.Camera.GetCamera();
        // Half the picture is Aspect times Size wide, so with its middle here the left edge lies
        // exactly room units behind the unit.
        var z = unit.Transform.Position.Z - room + camera.Aspect * camera.Size;
        run.Camera.Object.At(20, 5, z).Transform.LookAt(new(0, 5, z));
        var mark = OnScreen(unit.Transform.Position);
        Input.Press(mark);
        run.Run.Frames(1);
        // X = 0 is that edge. With a room of 2 the finger has only 2 units to go, and the pull
        // must still count as a full one.
        Input.MoveTo(mark with { X = 0 });
        run.Run.Frames(1);
        Assert.Equal(1, unit.GetPullRatio(), 0.01);
    }

    [Fact]
    public void A_turned_device_gives_the_pulled_unit_back()
    {
        // The manager is switched off and serves here only to hold the ScreenAcpect that the test
        // sets.
        var scenes = run.Run.Make<QorSceneManager>(scenes => scenes.Enabled = false);
        Input.Press(OnScreen(unit.Transform.Position));
        run.Run.Frames(1);
        Move("-5,-1");
        scenes.ScreenAcpect = SCREEN_ACPECT.VERTICAL;
        run.Run.Frames(1);
        Assert.Equal(CharaMode.Set, unit.GetNowMode());
        Assert.True(run.Camera.isOperation);

        // The finger is still down after the turn. Letting go must not shoot, though it had pulled
        // far enough.
        Input.Release();
        run.Run.Frames(1);
        Assert.Equal(CharaMode.Set, unit.GetNowMode());
    }

    [Theory]
    [InlineData("-1,0", true)]              // too short
    [InlineData("0.5,0", true)]             // the wrong way
    [InlineData("-5,0", false)]
    [InlineData("-7,0 -1,0", false)]        // given up on purpose
    public void Only_a_pull_that_never_was_long_enough_is_explained(string way, bool isExplained)
    {
        var hint = run.Run.Make<ShortPullHint>();
        hint.words = new SceneObject("Words");
        // Hidden to begin with, so words that are active at the end were shown by the hint. A pull
        // that went to 7 and came back to 1 leaves them hidden.
        hint.words.SetActive(false);
        run.Battle.battleSystemGUI = run.Run.Make<QorBattleSystemGUI>();
        run.Battle.battleSystemGUI.shortPull = hint;

        Input.Press(OnScreen(unit.Transform.Position));
        run.Run.Frames(1);
        Move(way);
        Input.Release();
        run.Run.Frames(1);
        Assert.Equal(isExplained, hint.words.ActiveSelf);
    }

    [Fact]
    public void The_aim_guide_is_the_way_that_the_unit_flies()
    {
        var guide = run.Run.Make<QorBattleShotLineManagerGUI>();
        guide.navigatePointSpeed = 0;
        // The wall is 1 thick with its middle at 12, so its face is at 11.5 and the last dot must
        // lie in front of it.
        run.Box("Wall", 0, 12, 30, 1);
        unit.shootVector = new(0, 1.5f, 2);
        guide.SetNavigate(unit.Transform.Position, unit.shootVector, 2.5f);
        var dots = guide.shootPoints.ToArray();
        Assert.InRange(dots[^1].Z, 9.5f, 11.5f);

        List<Vector3> way = [unit.Transform.Position];
        unit.SetNowMode(CharaMode.Shot);
        // Stops a little short of the last dot, because the unit has a body and strikes the wall
        // before its middle gets there.
        while (way[^1].Z < dots[^1].Z - 0.7f)
        {
            run.Run.Frames(1);
            way.Add(unit.Transform.Position);
        }
        // Places are noted once a frame and dots have their own spacing, so each dot is compared
        // with the nearest place. Dots beyond the last place are left out, as the unit has not
        // come there yet.
        Assert.All(dots.Where(dot => dot.Z < way[^1].Z), dot => Assert.True(way.Min(place => Vector3.Distance(place, dot)) < 0.4f, $"{dot}"));
    }

    [Theory]
    [InlineData(0.5f, true)]        // the head strikes the edge of a board
    [InlineData(2, false)]
    [InlineData(-1.65f, true)]      // the feet strike what the upper half passes
    public void The_aim_guide_ends_where_the_body_strikes(float room, bool strikes)
    {
        var guide = run.Run.Make<QorBattleShotLineManagerGUI>();
        var from = unit.Transform.Position with { Y = 5 };
        // The board is 1 high, so its underside is room above the path. At 0.5 the radius of 0.65
        // touches it, at 2 nothing does. At -1.65 its top is 0.65 below, where the 0.7 for the
        // feet decides.
        run.Box("Board", from.Y + room + 0.5f, 3, 1, 1);
        guide.SetNavigate(from, new(0, 0, 2), 2.5f, radius: 0.65f, feet: 0.7f);
        Assert.Equal(strikes, guide.shootPoints[^1].Z < 3);
    }

    [Theory]
    [InlineData(Layer.Enemy, true)]
    [InlineData(Layer.Default, false)]      // over level ground it hops on
    public void The_aim_guide_ends_on_a_head_that_the_feet_will_touch(Layer layer, bool strikes)
    {
        var guide = run.Run.Make<QorBattleShotLineManagerGUI>();
        var from = unit.Transform.Position with { Y = 5 };
        // The top of the box lies 0.8 below the start, outside of the radius of 0.65 and within
        // reach of the feet. Only the layer differs between the rows.
        run.Box("Head", from.Y - 1.3f, 3, 1, 6).Layer = (int)layer;
        guide.SetNavigate(from, new(0, 0, 2), 2.5f, radius: 0.65f, feet: 0.7f);
        Assert.Equal(strikes, guide.shootPoints[^1].Z < 4);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_aim_guide_of_a_grown_unit_ends_at_what_only_its_head_reaches(bool isGrown)
    {
        // Here the pull itself has to draw the guide, with the unit's own size, so the guide is
        // given to the battle and SetNavigate is not called by the test.
        var guide = run.Battle.battleShotLineManagerGUI = run.Run.Make<QorBattleShotLineManagerGUI>();
        run.Battle.arrowObject = new("Arrow");
        run.Battle.arrowObject.Transform.Position = unit.Transform.Position;
        run.Battle.debugNoTutorialCheck = true;
        unit.myAvatar = unit.Object.With<QorAvatar>(body => body.myColliders = [unit.Object.Get<CapsuleCollider>()]);
        unit.powerUpSweets = isGrown;
        // The underside hangs 2.6 above the unit's place: too high for the usual body, but in the
        // way of a grown one.
        run.Box("Foe", unit.Transform.Position.Y + 3.1f, 5, 1, 1).Layer = (int)Layer.Enemy;
        Input.Press(OnScreen(unit.Transform.Position));
        run.Run.Frames(1);
        Move("-5,0");
        Assert.Equal(isGrown, guide.shootPoints[^1].Z < 4);
    }

    [Fact]
    public void The_first_hit_of_a_flight_counts_and_only_the_first()
    {
        var enemy = run.Enemy(6);
        List<CharaMode> modes = [];
        unit.OnChangedCharaMode.Add(_ => modes.Add(unit.nowMode));
        Shoot(0, 3);
        run.Run.Until(() => unit.nowMode == CharaMode.Standby, 3);
        // HitSkill stands in the list once; a second hit that counted would add another entry.
        Assert.Equal([CharaMode.Shot, CharaMode.HitSkill, CharaMode.Standby], modes);
        Assert.True(unit.Transform.Position.Z < enemy.Transform.Position.Z);
    }

    /// <summary>It bounces off at once, and a slow machine notices that later.</summary>
    [Theory]
    [InlineData(5.5f)]
    [InlineData(5.9f)]
    [InlineData(6.3f)]
    public void A_blow_comes_from_where_somebody_was_touched_however_long_frames_take(float foe)
    {
        run.Enemy(foe);
        // Combine.Maximum keeps the bounce strong whatever the enemy's material is, so the unit is
        // soon away from the place of the touch.
        unit.Object.Get<CapsuleCollider>()!.Material = new() { Bounciness = .65f, BouncinessCombine = Combine.Maximum };
        // More game time for each frame stands in for the slow machine. The three distances let
        // the touch fall at different moments within a frame.
        Time.Scale = 4;
        Shoot(0, 3);
        run.Run.Until(() => unit.nowMode == CharaMode.HitSkill, 3);
        Time.Scale = 1;
        // If the blow came from where the unit had bounced to, the gap would be wider than 1.9.
        Assert.InRange(foe - unit.Transform.Position.Z, 1, 1.9f);
    }

    [Fact]
    public void A_unit_that_strikes_nothing_stands_by_where_it_comes_to_rest()
    {
        Shoot(0, 0.5f);
        // It must still be in flight here, or the wait below would prove nothing about coming to
        // rest.
        run.Run.Seconds(0.4f);
        Assert.Equal(CharaMode.Shot, unit.nowMode);
        run.Run.Until(() => unit.nowMode == CharaMode.Standby, 5);
        Assert.True(unit.myRigidbody!.Velocity.Length() < unit.shotEndSpeed);
    }

    [Theory]
    [InlineData(20, CharaMode.Standby)]
    [InlineData(-4, CharaMode.Shot)]        // it may still come down on her
    public void A_flight_that_has_bounced_back_ends_soon_if_it_leads_to_nobody(float foe, CharaMode after)
    {
        run.Enemy(foe);
        run.Box("Wall", 5, 8, 20, 1);
        Shoot(1, 4);
        // A low forward speed alone could also be met near the start, so the place is asked for
        // too.
        run.Run.Until(() => unit.myRigidbody!.Velocity.Z < 1 && unit.Transform.Position.Z > 3, 2);
        // Set by hand, so that both rows fly back alike. At 3 a second it covers about 4.5 units
        // in the time below, towards the foe at -4 and away from the one at 20.
        unit.myRigidbody!.Velocity = new(0, 12, -3);
        run.Run.Seconds(1.5f);
        Assert.Equal(after, unit.nowMode);
    }

    [Theory]
    [InlineData(1, false, CharaMode.Shot)]      // the finger that let go
    [InlineData(6, false, CharaMode.TapSkill)]
    [InlineData(6, true, CharaMode.Shot)]
    public void A_tap_in_flight_starts_the_tap_skill(int beats, bool locked, CharaMode after)
    {
        unit.lockTapSkill = locked;
        Shoot(2, 2);
        // One frame after the shot a press is still taken for the finger that let go; after six it
        // is a tap of its own.
        run.Run.Frames(beats);
        Input.Press(new(10, 10));
        run.Run.Frames(1);
        Assert.Equal(after, unit.nowMode);
    }

    [Fact]
    public void The_tutorial_shoots_its_own_way_and_stops_the_unit_at_its_line()
    {
        unit.SetTutorialShootVector(new(0, 0, 4), 5);
        (unit.Pull.From, unit.Pull.To) = (Vector3.Zero, new(0, -1, -1));
        unit.SetNowMode(CharaMode.ShotWait);
        Assert.Equal(CharaMode.Set, unit.nowMode);    // too short for it

        unit.Pull.To = new(0, -4, -4);
        unit.SetNowMode(CharaMode.ShotWait);
        // The pull itself would have given (0, 4, 4). The tutorial uses it only to decide whether
        // to shoot, and then takes its own vector.
        Assert.Equal(new(0, 0, 4), unit.shootVector);
        unit.SetTutorialStopZ(5);
        unit.SetNowMode(CharaMode.Shot);
        run.Run.Until(unit.CheckTutorialStopZ, 2);
        var place = unit.Transform.Position;
        // Reaching the line must hold the unit fast, not merely report it, so the place is
        // compared after more frames.
        run.Run.Frames(10);
        Assert.Equal(place, unit.Transform.Position);
    }

    [Fact]
    public void No_tutorial_shoots_harder_than_the_longest_pull()
    {
        // The longest pull caps both numbers: a pull of 3 is enough although 11 is asked for, and
        // the shot has a length of 3.
        run.Battle.maxPullDistance = 3;
        unit.SetTutorialShootVector(new(0, 0, 11), 11);
        (unit.Pull.From, unit.Pull.To) = (Vector3.Zero, new(0, 0, -3));
        unit.SetNowMode(CharaMode.ShotWait);
        Assert.Equal(new(0, 0, 3), unit.shootVector);
    }

    void Shoot(float up, float forward)
    {
        unit.shootVector = new(0, up, forward);
        unit.SetNowMode(CharaMode.Shot);
    }

    /// <summary>The finger that has taken the unit.</summary>
    void Move(string way)
    {
        foreach (var place in way.Split(' ').Select(place => place.Split(',').Select(float.Parse).ToArray()))
        {
            // Each place is written as z,y and counted from where the finger took the unit, not
            // from the place before.
            Input.MoveTo(OnScreen(unit.Pull.From + new Vector3(0, place[1], place[0])));
            // A frame for each place, so that the unit also sees the turning points of a way such
            // as -7,0 -2.2,0.
            run.Run.Frames(1);
        }
    }

    Vector2 OnScreen(Vector3 place)
    {
        var at = run.Camera.GetCamera().WorldToScreen(place);
        return new(at.X, at.Y);
    }
}

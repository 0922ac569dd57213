/*
 * Tests where a unit looks, which layers its hits meet and how it feels the ground. The direction
 * is computed from a DirMode and, for the moving modes, from the step between Gaze.OldPosition and
 * the present position; the model then follows it. Tests either call UpdateDirection(true), which
 * turns the model at once, or let frames pass, in which the model turns gradually. Battles run in
 * the YZ plane, with right as +Z and X left out of account.
 */
namespace Vantoria.Game.Tests.Battle.Units;

public sealed class UnitFacingTests : IDisposable
{
    readonly UnitRun run = new();

    HeadlessRun Frames => run.Rules.Run;

    public void Dispose() => run.Dispose();

    /// <summary>Where a unit at (0, 0, 0) looks after it has moved there from another place.</summary>
    [Theory]
    [InlineData(DirMode.Right, 0, 1, 0, 1)]
    [InlineData(DirMode.Left, 0, -1, 0, -1)]
    [InlineData(DirMode.MoveRight, 0, -1, 0, 1)]
    [InlineData(DirMode.MoveRight, 0, 1, 0, 1)]    // backwards: looks ahead all the same
    [InlineData(DirMode.MoveRight, -3, -4, .6f, .8f)]
    [InlineData(DirMode.MoveRight, -9, -4, .707106f, .707106f)]    // no steeper than half upright
    [InlineData(DirMode.MoveBullet, -3, 4, .6f, -.8f)]
    [InlineData(DirMode.MoveLeftRight, -3, 4, 0, -1)]
    [InlineData(DirMode.MoveLeftRight, 0, .01f, 0, 1)]    // slower than a unit a second
    public void A_rule_finds_the_direction(DirMode mode, float fromY, float fromZ, float y, float z)
    {
        var unit = run.Unit();
        unit.dirMode = mode;
        // Lets the unit's own first update run before the old position is set, since that update
        // would overwrite it.
        Frames.Frames(1);
        // The step is the present position less this one: from (-3, -4) it is (3, 4), of length 5,
        // giving .6 and .8. From (-9, -4) it is (9, 4), too steep, and is held at 45 degrees. The
        // 5 in X must not show in the result.
        unit.Gaze.OldPosition = new(5, fromY, fromZ);
        unit.UpdateDirection(true);
        Assert.Equal(new(0, y, z), unit.direction, Near);
        Assert.Equal(unit.direction / unit.direction.Length(), unit.Transform.Forward, Near);
    }

    [Fact]
    public void Going_back_is_not_forgotten_by_a_unit_that_looks_right()
    {
        var unit = run.Unit();
        Frames.Frames(1);
        unit.SetDirMode(DirMode.MoveRight, true);
        unit.Transform.Position = new(0, 0, -2);
        unit.UpdateDirection(true);
        // The old position stays where it was, because a step backwards is not taken over in this
        // mode.
        Assert.Equal(Vector3.Zero, unit.Gaze.OldPosition);

        // Back at the start it has not moved at all; from there on it has.
        unit.Transform.Position = new(0, 2, 2);
        unit.UpdateDirection(true);
        // Measured from the kept origin the step is (2, 2), hence 45 degrees. Had -2 been stored
        // it would be (2, 4), giving .447 and .894.
        Assert.Equal(new(0, .707106f, .707106f), unit.direction, Near);
    }

    [Fact]
    public void The_model_turns_a_fifth_of_the_way_in_a_frame_also_while_the_rule_is_locked()
    {
        var unit = run.Unit();
        unit.FixedLeftTransform();
        unit.dirMode = DirMode.Right;
        // For a second the lock stops DirMode.Right from replacing the direction, which is why the
        // one set by hand below survives the frame.
        unit.SetDirLock(1);
        unit.Gaze.Direction = Vector3.UnitX;
        Frames.Frames(1);
        // The model starts 90 degrees away and covers a fifth of that in one frame, leaving 72.
        Assert.Equal(90 * .8f, Maths.Angle(unit.Transform.Forward, Vector3.UnitX), .1f);
        Assert.Equal(Vector3.UnitX, unit.direction);

        Frames.Seconds(1.1f);
        Assert.Equal(Vector3.UnitZ, unit.direction);
    }

    [Fact]
    public void A_unit_faces_its_enemy_and_a_fallen_one_does_not_turn()
    {
        var unit = run.Unit();
        (unit.dirMode, unit.isTargetPos, unit.targetPos) = (DirMode.TargetEnemy, true, new(0, 0, -5));
        Frames.Seconds(1);
        Assert.Equal(-Vector3.UnitZ, unit.Transform.Forward, Near);

        unit.targetPos = new(0, 0, 5);
        // The target has moved to the other side, so a living unit would turn round within this
        // second.
        unit.SetNowMode(CharaMode.Dead);
        Frames.Seconds(1);
        Assert.Equal(-Vector3.UnitZ, unit.Transform.Forward, Near);
    }

    [Fact]
    public void A_swinging_joint_turns_the_unit_once_it_has_gone_a_way()
    {
        var unit = run.Unit();
        unit.myJointTransform = new SceneObject("Joint").Transform;
        unit.dirMode = DirMode.SmoothLeftRight;
        Frames.Frames(1);
        // The direction comes from the joint's travel and not from the unit, which stands still
        // throughout. A step of -.02 is enough to turn it, while the later one of .005 forward is
        // not.
        unit.myJointTransform.Position = new(0, 0, -.02f);
        Frames.Frames(1);
        Assert.Equal(-Vector3.UnitZ, unit.direction);
        // The movement has faded away before the next one: a little forward does not turn it.
        Frames.Seconds(.5f);
        unit.myJointTransform.Position = new(0, 0, -.015f);
        Frames.Frames(1);
        Assert.Equal(-Vector3.UnitZ, unit.direction);
    }

    [Theory]
    [InlineData(Layer.Player, "Player Enemy Gimmick WeakPoint")]
    [InlineData(Layer.Enemy, "Player Enemy Gimmick")]
    [InlineData(Layer.Default, "Player Enemy Gimmick")]
    public void Hits_meet_the_layers_of_both_sides(Layer own, string layers)
    {
        var unit = run.Unit();
        unit.Object.Layer = (int)own;
        // Expected masks are built from layer names, one bit per layer. Only a unit on the
        // player's layer also meets WeakPoint.
        Assert.Equal(layers.Split(' ').Sum(name => 1 << (int)Enum.Parse<Layer>(name)), unit.GetHitLayerMask(true, true, true, true));
        // With the second argument alone the mask holds just the opposing side. A unit on neither
        // side gets bits 30 and 31 instead.
        Assert.Equal(own == Layer.Enemy ? 1 << (int)Layer.Player : own == Layer.Player ? 1 << (int)Layer.Enemy : 1 << 30 | 1 << 31,
            unit.GetHitLayerMask(false, true, false, false));
    }

    [Fact]
    public void Ground_is_felt_in_the_plane_of_the_battle()
    {
        // The box is 1 high and centred at -.5, so its top lies at 0 and a unit's Y is its height
        // above the ground.
        var ground = new SceneObject("Ground").Add<BoxCollider>();
        (ground.Size, ground.Transform.Position) = (new(10, 1, 10), new(0, -.5f, 0));
        var unit = run.Unit();
        // X = 40 is far outside the box, which ends at 5, and yet the unit has landed: the ground
        // is looked for without regard to X.
        unit.Transform.Position = new(40, .4f, 0);
        Assert.True(unit.IsLanded());
        unit.Transform.Position = new(0, .6f, 0);
        Assert.False(unit.IsLanded());
        Assert.True(unit.RayToLand(1, 1, out var hit));
        // The distance counts from the unit's own position, so it equals the height of .6.
        Assert.Equal(.6f, hit.Distance, .001f);
    }

    static bool Near(Vector3 a, Vector3 b) => Vector3.Distance(a, b) < .01f;
}

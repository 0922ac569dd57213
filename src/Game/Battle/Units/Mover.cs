using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Units;

/// <summary>Carries an object along a straight way, lifts it in an arc and turns it. Each of the three replaces only its own kind.</summary>
[Passing]
public class Mover
{
    readonly Action<float> updatePosition, updateHeight, updateSineHeight, updateGlide, updateRotation;

    TweenRun? move, arc, turn;
    Func<Vector3>? goal;
    Vector3 glideSpeed;
    Quaternion startRotation, endRotation;

    public Mover()
    {
        // Kept, so that a move makes no closures.
        (updatePosition, updateHeight, updateSineHeight) = (UpdatePosition, UpdateHeight, value => LiftTo(MathF.Sin(MathF.PI * value), value));
        (updateGlide, updateRotation) = (UpdateGlide, UpdateRotation);
    }

    public Mover(SceneObject moved) : this() => Moved = moved;

    public SceneObject? Moved { get; protected set; }

    public Vector3 StartPosition { get; private set; }

    public Vector3 EndPosition { get; private set; }

    /// <summary>Interpolated position on the straight way, without arc and offset.</summary>
    public Vector3 NowPosition { get; private set; }

    /// <summary>Current height of the arc.</summary>
    float NowHeight { get; set; }

    float TargetHeight { get; set; }

    /// <summary>Offset from the plane of the battle.</summary>
    public float OffsetX { get; set; }

    public bool IsMoving => move is { Running: true } || arc is { Running: true };

    /// <summary>Along a straight way.</summary>
    public void Move(Vector3 from, Vector3 to, float time, EaseType ease, Action? completed = null) => Move(from, to, null, time, ease, completed);

    /// <summary>Moves towards a target that may move meanwhile.</summary>
    public void Follow(Vector3 from, Func<Vector3> to, float time, EaseType ease, Action? completed = null) =>
        Move(from, to(), to, time, ease, completed);

    /// <summary>
    /// Lifts the unit in an arc beside its move. The arc begins at <paramref name="from"/>, between 0 and 1; 0.5 is the highest point, so from there
    /// the unit only falls.
    /// </summary>
    public void Arc(float height, float time, EaseType ease = EaseType.linear, float from = 0) => Lift(height, time, ease, from, updateHeight);

    /// <summary>The same, rounder at the top.</summary>
    public void SineArc(float height, float time) => Lift(height, time, EaseType.linear, 0, updateSineHeight);

    /// <summary>Continues from the current position with falling speed.</summary>
    public void Glide(Vector3 speed, float time, EaseType ease)
    {
        StopMove();
        glideSpeed = speed;
        move = Begin("movePos", 1, 0, time, ease, updateGlide, null);
    }

    public void Turn(Quaternion from, Quaternion to, float time, EaseType ease)
    {
        turn?.Stop();
        (startRotation, endRotation) = (from, to);
        turn = Begin("moveRot", 0, 1, time, ease, updateRotation, null);
    }

    /// <summary>Stops the movement; a rotation goes on.</summary>
    public void StopMove()
    {
        move?.Stop();
        arc?.Stop();
        NowHeight = 0;
    }

    /// <summary>Moves the end of the way, unless that is somebody who moves himself.</summary>
    internal void GoFarther(Vector3 way)
    {
        if (goal == null)
            EndPosition += way;
    }

    /// <summary>Jumps to the end position and drops the rest of the arc.</summary>
    public void Arrive()
    {
        StopMove();
        NowPosition = EndPosition;
        Place();
    }

    public void StopAll()
    {
        StopMove();
        turn?.Stop();
    }

    public void UpdatePosition(float value)
    {
        if (goal != null)
            EndPosition = goal();
        NowPosition = Maths.Lerp(StartPosition, EndPosition, value);
        Place();
    }

    void UpdateHeight(float value) => LiftTo(4 * value * (1 - value), value);

    public void UpdateRotation(float value) => Moved.Alive()?.Transform.Rotation = Maths.Slerp(startRotation, endRotation, value);

    protected void Place() => Moved.Alive()?.Transform.Position = NowPosition + new Vector3(OffsetX, NowHeight, 0);

    void Move(Vector3 from, Vector3 to, Func<Vector3>? moving, float time, EaseType ease, Action? completed)
    {
        StopMove();
        (StartPosition, EndPosition, NowPosition, goal) = (from, to, from, moving);
        move = Begin("movePos", 0, 1, time, ease, updatePosition, completed);
    }

    void Lift(float height, float time, EaseType ease, float from, Action<float> update)
    {
        arc?.Stop();
        (TargetHeight, NowHeight) = (height, 0);
        arc = Begin("moveHeight", from, 1, time, ease, update, null);
    }

    void LiftTo(float share, float value)
    {
        NowHeight = value is > 0 and < 1 ? TargetHeight * share : 0;
        Place();
    }

    void UpdateGlide(float value)
    {
        if (Moved.Alive()?.Transform is { } node)
            node.Position = (node.Position + glideSpeed * (Time.Frame * value)) with { X = OffsetX };
    }

    TweenRun? Begin(string name, float from, float to, float time, EaseType ease, Action<float> update, Action? completed) =>
        Moved.Alive() is { } moved
            ? Tween.Value(moved, new() { Name = name, From = from, To = to, Time = time, Ease = ease, Updated = update, Completed = completed })
            : null;
}

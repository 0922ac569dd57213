using static System.MathF;

namespace Vantoria.Engine.Animation;

/// <summary>
/// Deforms a figure like felt: it stretches along its movement and flattens at a collision, in any direction. This is independent of clips and
/// follows the speed of the unit. Sits on a node at the figure's centre, below the node "Stand"; the node below it reverts the rotation, so that the
/// figure keeps its direction.
/// </summary>
public sealed class Felt : Component
{
    const float PerSpeed = .013f, PerBlow = .62f, Stiff = 34, Damping = .30f, Most = .42f;

    /// <summary>Gravity and drag stay far below this in one frame.</summary>
    const float LeastBlow = 2.5f;

    /// <summary>Faster than any flight: the unit was put elsewhere.</summary>
    const float Leap = 60;

    static readonly RunningList<Felt> running = new(felt => felt.Advance());

    Transform? unit;
    Vector3 rest, lastPlace;
    OverClip ball;

    // A stretch has no front and back, so it is kept at twice its angle, where both are the same.
    Vector2 stretch, speed, lastVelocity, stop;

    /// <summary>Time scale of the toy: 0 during a hit stop.</summary>
    public float Pace { get; set; } = 1;

    /// <summary>How the player pulls at the toy: forward and up; the length is the share by which it stretches.</summary>
    public Vector2 Drawn { get; set; }

    /// <summary>The node that moves and turns as a whole: the one above "Stand".</summary>
    internal static Transform UnitOf(Transform node)
    {
        var at = node;
        while (at.Parent is { } above)
        {
            if (at.Name == "Stand")
                return above;
            at = above;
        }
        return at;
    }

    protected internal override void CreationStep() => rest = Transform.LocalPosition;

    protected internal override void EnableStep()
    {
        unit = UnitOf(Transform);
        lastPlace = unit.Position;
        (stretch, speed, lastVelocity, stop) = (default, default, default, default);
    }

    /// <summary>Advances all running felt right after the clips of a frame: until then a figure lies on its side, and its points are wrong.</summary>
    internal static void AdvanceAll() => running.Step();

    internal override void Appear() => running.Add(this);

    internal override void Vanish() => running.Remove(this);

    void Advance()
    {
        if (unit == null || Time.Frame <= 0)
            return;
        var way = unit.DirectionToLocal(unit.Position - lastPlace) / Time.Frame;
        lastPlace = unit.Position;
        Give(way.Length() < Leap ? new(way.Z, way.Y) : lastVelocity, Time.Frame * Pace);

        float amount = Min(Most, stretch.Length()), angle = Atan2(stretch.Y, stretch.X) / 2;
        var along = new Vector2(Cos(angle), Sin(angle));
        var thin = 1 / (1 + amount);
        // The side that touches stays where it is.
        var shift = stop * rest.Y * (1 - thin) * Math.Clamp(1 - 2 * Abs(Vector2.Dot(along, stop)), 0, 1);
        Transform.LocalPosition = rest + new Vector3(0, shift.Y, shift.X);
        Transform.LocalScale = new(1, thin, 1 + amount);
        Transform.LocalRotation = Maths.AngleAxis(-angle * 180 / PI, Vector3.UnitX);
        if (Transform.Count > 0)
            ball.Turn(Transform[0], Maths.AngleAxis(angle * 180 / PI, Vector3.UnitX));
    }

    static Vector2 Twice(Vector2 v) => v.Length() < .01f ? default : new((v.X * v.X - v.Y * v.Y) / v.Length(), 2 * v.X * v.Y / v.Length());

    void Give(Vector2 velocity, float time)
    {
        var blow = velocity - lastVelocity;
        lastVelocity = velocity;
        if (blow.Length() > LeastBlow)
        {
            speed -= Twice(blow) * PerBlow;
            stop = -blow / blow.Length();
        }
        var goal = Twice(velocity) * PerSpeed + Twice(Drawn);
        for (var i = 0; i < 4; i++)
        {
            speed += ((goal - stretch) * Stiff * Stiff - speed * 2 * Damping * Stiff) * time / 4;
            stretch += speed * time / 4;
        }
    }
}

/// <summary>A rotation in addition to that of the clip. Without a clip it doesn't accumulate.</summary>
struct OverClip
{
    Quaternion clip, shown;

    public void Turn(Transform node, Quaternion by)
    {
        if (node.LocalRotation != shown)
            clip = node.LocalRotation;
        node.LocalRotation = by * clip;
        shown = node.LocalRotation;
    }
}

namespace Vantoria.Game.Battle.Units;

/// <summary>Where one unit looks: its rule finds a direction, and the model turns towards it.</summary>
internal sealed class UnitFacing(QorBattleController2 unit)
{
    /// <summary>Seconds over which <see cref="DirMode.SmoothLeftRight"/> remembers movement.</summary>
    const float MemoryOfMovement = 0.1f;

    /// <summary>Less movement does not turn a unit.</summary>
    const float StillDistance = 0.01f;

    /// <summary>A unit that faces along the stage tilts no steeper than 45°.</summary>
    const float SteepestTilt = 0.707106f;

    /// <summary>Share of the way that a model turns in a second.</summary>
    public const float TurningSpeed = 10;

    /// <summary>Degrees that the model may differ from the wanted direction.</summary>
    const float ExactEnough = 0.3f;

    const float ShortestDirTime = 0.18f, LongestDirTime = 0.22f;

    /// <summary>Along the stage, and towards the camera.</summary>
    public static readonly Vector3 Right = Vector3.UnitZ, Left = -Vector3.UnitZ, Front = Vector3.UnitX;

    /// <summary>The wanted one; the model turns towards it.</summary>
    public Vector3 Direction = Right;

    /// <summary>Position at the last measurement of the unit's movement.</summary>
    public Vector3 OldPosition;

    /// <summary>A point to look at, or the side that was last decided on.</summary>
    public Vector3 Target;

    /// <summary>Recent movement, which fades away.</summary>
    Vector3 movement;

    [Passing]
    float nextDecision;

    [Passing]
    float lockedUntil;

    /// <summary>The rule that finds the direction is halted; the model goes on turning towards the last one.</summary>
    public bool IsLocked => lockedUntil >= Time.Now;

    public void Lock(float time) => lockedUntil = Time.Now + time;

    public void Unlock() => lockedUntil = 0;

    public void DecideAnew() => nextDecision = 0;

    public void Forget()
    {
        Direction = Right;
        OldPosition = Target = movement = Vector3.Zero;
        nextDecision = 0;
    }

    public void Look(Vector3 way)
    {
        Direction = Maths.Normal(way);
        OldPosition = unit.Transform.Position - Direction;
    }

    public void TurnTo(Vector3 side)
    {
        Direction = side;
        unit.Transform.Rotation = Maths.Look(side);
    }

    public void Update(bool instant)
    {
        var isRuled = unit.dirMode != DirMode.Free && unit.nowMode is CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait
            or CharaMode.Shot or CharaMode.Standby
            or CharaMode.Win or CharaMode.Lose or CharaMode.Bullet or CharaMode.RouletteWait
            or >= CharaMode.Transform and not (CharaMode.LoseAWave or CharaMode.Resurrection);
        var speed = unit.GetDirectionHokanSpeed();
        if (isRuled && !IsLocked && !FindDirection(ref speed))
            return;
        if (unit.collisionStayCount >= 1 && unit.IsAlwaysLockHorizon())
            unit.Transform.Rotation = Maths.Look(Maths.Normal(unit.Transform.Forward with { Y = 0 }));
        if (!isRuled || Direction.LengthSquared() <= 0.001f * 0.001f)
            return;

        var isAtOnce = instant || speed < 0;
        if (!isAtOnce && Maths.Angle(unit.Transform.Forward, Direction) <= ExactEnough)
            return;
        var wanted = Maths.Look(Maths.Normal(Direction));
        unit.Transform.Rotation = isAtOnce ? wanted : Maths.Slerp(unit.Transform.Rotation, wanted, speed * Time.Frame);
    }

    /// <summary>Of a unit that flies to the right with this velocity: radians by which it leans forward, for who wants to know where its head will be.</summary>
    /// <param name="lean">Before that time.</param>
    public static float LeanAfter(float time, float lean, Vector3 velocity)
    {
        var heading = Tilted(velocity);
        return lean + (MathF.Atan2(-heading.Y, heading.Z) - lean) * MathF.Min(TurningSpeed * time, 1);
    }

    public static Vector3 SideOf(float z) => z >= 0 ? Right : Left;

    /// <summary>Tilts a direction by at most 45°; steeper ways leave the unit's direction level.</summary>
    static Vector3 Tilted(Vector3 way)
    {
        var d = Maths.Normal(way);
        return MathF.Abs(d.Y) < SteepestTilt ? d : new(0, Math.Clamp(d.Y, -SteepestTilt, SteepestTilt), SteepestTilt);
    }

    /// <summary>Finds the wanted direction; false when the model must not turn in this frame.</summary>
    bool FindDirection(ref float speed)
    {
        var position = unit.Transform.Position;
        switch (unit.dirMode)
        {
            case DirMode.Right:
                Direction = Right;
                break;

            case DirMode.MoveRight:
                var moved = (position - OldPosition) with { X = 0 };
                if (moved.Z > StillDistance)
                    (Direction, OldPosition) = (Tilted(moved), position);
                else if (moved.Z < -StillDistance)
                    Direction = Right;
                break;

            case DirMode.TargetRight:
                var ahead = (Target - position) with { X = 0 };
                Direction = ahead.Z > 0 ? Tilted(ahead) : Right;
                break;

            case DirMode.TargetEnemy:
                if (Time.Now >= nextDecision)
                {
                    Target = SideOf(unit.isTargetPos ? unit.targetPos.Z - position.Z : unit.Transform.Forward.Z);
                    nextDecision = Time.Now + Rand.Aside.Range(ShortestDirTime, LongestDirTime);
                }
                Direction = Target;
                break;

            case DirMode.MoveBullet:
                var flown = (position - OldPosition) with { X = 0 };
                if (flown.Z == 0)
                    return false;
                (Direction, OldPosition) = (Maths.Normal(flown), position);
                break;

            case DirMode.MoveLeftRight:
                var run = position.Z - OldPosition.Z;
                OldPosition = position;
                if (MathF.Abs(run) > Time.Frame)
                    Direction = SideOf(run);
                speed *= 2;
                break;

            case DirMode.SmoothLeftRight:
                if (unit.myJointTransform.Alive() is not { } joint)
                    return false;
                RememberMovement(joint.Position);
                if (unit.mySkillManager.Alive()?.CheckSkillRun() == true)
                    return false;
                if (MathF.Abs(movement.Z) > StillDistance)
                    Direction = SideOf(movement.Z);
                speed /= 2;
                break;

            case DirMode.Front:
                Direction = Front;
                break;

            case DirMode.Left:
                Direction = Left;
                break;
        }
        return true;
    }

    /// <summary>Sums up movement that fades away over <see cref="MemoryOfMovement"/>.</summary>
    void RememberMovement(Vector3 position)
    {
        var moved = (position - OldPosition) with { X = 0 };
        OldPosition = position;
        movement = Time.Frame >= MemoryOfMovement
            ? moved * (MemoryOfMovement / Time.Frame)
            : movement * ((MemoryOfMovement - Time.Frame) / MemoryOfMovement) + moved;
    }
}

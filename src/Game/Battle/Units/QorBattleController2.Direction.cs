namespace Vantoria.Game.Battle.Units;

/// <summary>A unit's direction, and the ground below and ahead of it.</summary>
public partial class QorBattleController2
{
    /// <summary>Seconds over which <see cref="DirMode.SmoothLeftRight"/> remembers movement.</summary>
    const float POS_HISTROY_TIME = 0.1f;

    /// <summary>Less movement does not turn a unit.</summary>
    const float StillDistance = 0.01f;

    /// <summary>A unit that faces along the stage tilts no steeper than 45°.</summary>
    const float SteepestTilt = 0.707106f;

    const float TurningSpeed = 10;

    /// <summary>Degrees that the model may differ from the wanted direction.</summary>
    const float ExactEnough = 0.3f;

    const float ShortestDirTime = 0.18f, LongestDirTime = 0.22f;

    /// <summary>Right and left along the stage; front is towards the camera.</summary>
    static readonly Vector3 right = Vector3.UnitZ, left = -Vector3.UnitZ, front = Vector3.UnitX;

    /// <summary>The wanted one; the model turns towards it.</summary>
    internal Vector3 direction = Vector3.UnitZ;

    /// <summary>Position at the last measurement of its movement.</summary>
    internal Vector3 oldPosition;

    internal float dirLockTime;

    /// <summary>A point to look at, or the side that was last decided on.</summary>
    Vector3 dirTarget;

    Vector3 posHistroy;

    [Passing]
    float nextDirTime;

    public virtual void UpdateDirection(bool instant)
    {
        var isRuled = dirMode != DirMode.Free && nowMode is CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait
            or CharaMode.Shot or CharaMode.Standby
            or CharaMode.Win or CharaMode.Lose or CharaMode.Bullet or CharaMode.RouletteWait
            or >= CharaMode.Transform and not (CharaMode.LoseAWave or CharaMode.Resurrection);
        var speed = GetDirectionHokanSpeed();
        if (isRuled && dirLockTime < Time.Now && !ApplyDirMode(ref speed))
            return;
        if (collisionStayCount >= 1 && IsAlwaysLockHorizon())
            Transform.Rotation = Maths.Look(Maths.Normal(Transform.Forward with { Y = 0 }));
        if (!isRuled || direction.LengthSquared() <= 0.001f * 0.001f)
            return;

        var isAtOnce = instant || speed < 0;
        if (!isAtOnce && Maths.Angle(Transform.Forward, direction) <= ExactEnough)
            return;
        var wanted = Maths.Look(Maths.Normal(direction));
        Transform.Rotation = isAtOnce ? wanted : Maths.Slerp(Transform.Rotation, wanted, speed * Time.Frame);
    }

    public virtual void SetDirMode(DirMode value, bool instant)
    {
        (dirMode, oldPosition) = (value, Transform.Position);
        if (instant)
            UpdateDirection(true);
    }

    public DirMode GetDirMode() => dirMode;

    public virtual void SetDir(Vector3 dir)
    {
        direction = Maths.Normal(dir);
        oldPosition = Transform.Position - direction;
    }

    /// <summary>Halts the rule that finds the direction; the model goes on turning towards the last one.</summary>
    public void SetDirLock(float lockTime) => dirLockTime = Time.Now + lockTime;

    public void ResetDirLockTime() => dirLockTime = 0;

    public bool CheckDirLock() => dirLockTime >= Time.Now;

    public void ResetNextDirTime() => nextDirTime = 0;

    /// <summary>Share of the way that the model turns in a second; at once when negative.</summary>
    public virtual float GetDirectionHokanSpeed() => TurningSpeed;

    /// <summary>Stands upright whenever it touches anything.</summary>
    public virtual bool IsAlwaysLockHorizon() => false;

    public bool CheckRightDirection() => direction.Z >= 0;

    public void SetDirectionFromTransform() => direction = Transform.Forward;

    public void FixedLeftRightDirection() => TurnTo(direction.Z > 0 ? right : left);

    public void FixedLeftRightTransform() => TurnTo(Transform.Forward.Z > 0 ? right : left);

    public void FixedLeftTransform() => TurnTo(left);

    public void FixedRightTransform() => TurnTo(right);

    public void FixedTargetLeftRightTransform(Vector3 targetPos) => TurnTo(SideOf(targetPos.Z - Transform.Position.Z));

    /// <summary>Also true outside of battles.</summary>
    internal bool HasFoeAhead() => QorBattleManager.Instance.Alive() is not { } battle || battle.enemyUnits.Exists(foe =>
        foe.Alive()?.IsRunning() == true && (foe.GetTargetPoint().Z - GetTargetPoint().Z) * Transform.Forward.Z >= 0);

    public bool CheckCollision() => collisionStayCount > 0;

    public bool IsLanded() => IsLanded(Transform.WorldScale.Y * 0.5f);

    public virtual bool IsLanded(float height) => RayToLand(height, 1 << (int)Layer.Default);

    public bool RayToLand(float height, int mask) => RayToLand(height, mask, out _);

    /// <summary>Straight down in the plane of the battle.</summary>
    public bool RayToLand(float height, int mask, out RayHit hit) =>
        PhysicsWorld.RayCast(Transform.Position with { X = 0 }, -Vector3.UnitY, out hit, Transform.LocalScale.X * height, mask);

    public bool RayToForward(float length, int mask) => RayToForward(length, mask, out _);

    public bool RayToForward(float length, int mask, out RayHit hit)
    {
        var scale = Transform.LocalScale.X;
        return PhysicsWorld.SphereCast(Transform.Position, scale, Transform.Forward, out hit, scale * length, mask, TriggerHits.Ignore);
    }

    /// <summary>Layers that this unit's hits meet.</summary>
    public int GetHitLayerMask(bool hitFriend, bool hitEnemy, bool hitGimmick, bool includeWeakPoint)
    {
        const int players = 1 << (int)Layer.Player, enemies = 1 << (int)Layer.Enemy, weakPoints = 1 << (int)Layer.WeakPoint;
        var (friendMask, enemyMask) = (Layer)Object.Layer switch
        {
            Layer.PlayerBullet or Layer.StageCoin or Layer.Gimmick or Layer.PrincessAndPet or Layer.Player =>
                (players, includeWeakPoint ? enemies | weakPoints : enemies),
            Layer.Enemy => (enemies, players),
            _ => (0, enemies | players),
        };
        return (hitFriend ? friendMask : 0) | (hitEnemy ? enemyMask : 0) | (hitGimmick ? 1 << (int)Layer.Gimmick : 0);
    }

    static Vector3 SideOf(float z) => z >= 0 ? right : left;

    /// <summary>Tilts a direction by at most 45°; steeper ways leave the unit's direction level.</summary>
    static Vector3 Tilted(Vector3 way)
    {
        var d = Maths.Normal(way);
        return MathF.Abs(d.Y) < SteepestTilt ? d : new(0, Math.Clamp(d.Y, -SteepestTilt, SteepestTilt), SteepestTilt);
    }

    /// <summary>Of a unit that flies to the right with this velocity: radians by which it leans forward, for who wants to know where its head will be.</summary>
    /// <param name="lean">Before that time.</param>
    internal static float LeanAfter(float time, float lean, Vector3 velocity)
    {
        var heading = Tilted(velocity);
        return lean + (MathF.Atan2(-heading.Y, heading.Z) - lean) * MathF.Min(TurningSpeed * time, 1);
    }

    void TurnTo(Vector3 side)
    {
        direction = side;
        Transform.Rotation = Maths.Look(side);
    }

    /// <summary>Finds the wanted direction; false when the model must not turn in this frame.</summary>
    bool ApplyDirMode(ref float speed)
    {
        var position = Transform.Position;
        switch (dirMode)
        {
            case DirMode.Right:
                direction = right;
                break;

            case DirMode.MoveRight:
                var moved = (position - oldPosition) with { X = 0 };
                if (moved.Z > StillDistance)
                    (direction, oldPosition) = (Tilted(moved), position);
                else if (moved.Z < -StillDistance)
                    direction = right;
                break;

            case DirMode.TargetRight:
                var ahead = (dirTarget - position) with { X = 0 };
                direction = ahead.Z > 0 ? Tilted(ahead) : right;
                break;

            case DirMode.TargetEnemy:
                if (Time.Now >= nextDirTime)
                {
                    dirTarget = SideOf(isTargetPos ? targetPos.Z - position.Z : Transform.Forward.Z);
                    nextDirTime = Time.Now + Rand.Aside.Range(ShortestDirTime, LongestDirTime);
                }
                direction = dirTarget;
                break;

            case DirMode.MoveBullet:
                var flown = (position - oldPosition) with { X = 0 };
                if (flown.Z == 0)
                    return false;
                (direction, oldPosition) = (Maths.Normal(flown), position);
                break;

            case DirMode.MoveLeftRight:
                var run = position.Z - oldPosition.Z;
                oldPosition = position;
                if (MathF.Abs(run) > Time.Frame)
                    direction = SideOf(run);
                speed *= 2;
                break;

            case DirMode.SmoothLeftRight:
                if (myJointTransform.Alive() is not { } joint)
                    return false;
                RememberMovement(joint.Position);
                if (mySkillManager.Alive()?.CheckSkillRun() == true)
                    return false;
                if (MathF.Abs(posHistroy.Z) > StillDistance)
                    direction = SideOf(posHistroy.Z);
                speed /= 2;
                break;

            case DirMode.Front:
                direction = front;
                break;

            case DirMode.Left:
                direction = left;
                break;
        }
        return true;
    }

    /// <summary>Sums up movement that fades away over <see cref="POS_HISTROY_TIME"/>.</summary>
    void RememberMovement(Vector3 position)
    {
        var moved = (position - oldPosition) with { X = 0 };
        oldPosition = position;
        posHistroy = Time.Frame >= POS_HISTROY_TIME
            ? moved * (POS_HISTROY_TIME / Time.Frame)
            : posHistroy * ((POS_HISTROY_TIME - Time.Frame) / POS_HISTROY_TIME) + moved;
    }
}

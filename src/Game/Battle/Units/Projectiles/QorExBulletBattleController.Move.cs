namespace Vantoria.Game.Battle.Units.Projectiles;

// One frame of the flight: the way turns the shot, the shot moves, and then it may have arrived. Changes told "for each frame" mean frames of a
// fortieth of a second: with those that were really drawn a shot would fly otherwise on each machine.
public partial class QorExBulletBattleController
{
    const float FarthestStep = 1000, FarthestStepBack = 500;

    /// <summary>Per-frame settings are given in tenths.</summary>
    const float FrameUnit = 0.1f;

    /// <summary>Step as a share of the screen's size, for each unit of speed.</summary>
    const float ScreenStep = 0.035f;

    const float SpiralStep = MathF.PI / 32;

    /// <summary>In a second, of those for which the settings "for each frame" are made.</summary>
    const float ToldFrames = 40;

    /// <summary>Way off the picture's edge, below which a shot counts as still.</summary>
    const float Still = 0.00001f;

    /// <summary>
    /// Settings of a bouncing shot: speed up after a bounce, friction, gain and fall per frame, speed along the stage, loss at each bounce.
    /// </summary>
    public float bounce = 2.6f, friction = 1, acceleration = 2, Lean = 1, movePower = 1, boundLossSpeed = 1;

    public string reflectHitSkillName = "", boundSkillName = "";

    public float spiralRadius = 1, spiralPower = 1;
    public bool isLeftSpiral = true;

    /// <summary>A shot aimed at its owner's target, which turns to the next foe when that one has fallen.</summary>
    public bool turnsToNext;

    /// <summary>
    /// Height of its middle above the ground, where a shot doesn't go into that: a straight one goes on along it, one that turns back at the edges of
    /// the picture does so there, too, and a spiral is flat below. 0 for one that flies into it.
    /// </summary>
    public float skims;

    /// <summary>Settings of homing in space: power over the flight's time, and by the size of the target.</summary>
    public Curve? homingPowerCurve;
    public float baseHomingPower, addHomingPower, homingPowerMin;

    /// <summary>Mean direction of a frame in which the shot turns.</summary>
    Vector3? bend;

    float spiralAngle, spiralScale = 1, spiralDirection = 1, spiralLowest = float.NegativeInfinity;

    /// <summary>The bullet has been in the picture, and does not leave it any more.</summary>
    bool onScreen;

    /// <summary>Id of the target for whose size the homing power was calculated.</summary>
    int homingTargetId;

    public float pwBounce => bounce;

    float pwFriction => friction * FrameUnit;

    float pwAcceleration => acceleration * FrameUnit;

    /// <summary>How many of the frames that settings speak of have passed in this one.</summary>
    static float Passed => Time.Frame * ToldFrames;

    /// <summary>Of a way of which each such frame takes a share.</summary>
    static float ShareOf(float share, float frames) => 1 - MathF.Pow(1 - share, frames);

    public float lean => Lean * FrameUnit;

    public float pwForce => movePower;

    public virtual void updateMove()
    {
        if (nowStatus == Status.None || nowMoveMode == MoveMode.Stop || BattleCamera is not { } camera || IsOwnerHeld)
            return;
        if (nowMoveMode == MoveMode.Homing && !enableAparabola && AimsOnward())
            Seek(UnitOf(targetId)!);
        if (turnsToNext)
            TurnToNext();
        if (isTargetLockPosition && targetTransform.Alive() is { } node)
            targetLockPosition = node.Position with { X = 0 };

        var from = enableAparabola ? nowMovePosition : Transform.Position;
        bend = null;
        var longest = Steer(from, camera);
        if (nowMoveMode == MoveMode.Stop)
            return;
        if (rotationMode == RotationMode.MoveDirection && nowMoveVector != Vector3.Zero)
            Transform.Rotation = Maths.FromTo(Transform.Forward, nowMoveVector) * Transform.Rotation;
        nowMoveSpeed = moveSpeed;
        if (useMoveSpeedCurve && moveSpeedCurve != null && moveSpeedCurveMaxTime != 0)
            nowMoveSpeed *= moveSpeedCurve.At(Math.Clamp(nowMoveTime / moveSpeedCurveMaxTime, 0, 1));

        var to = NextPlace(from, longest, camera, out var step);
        nowMovePosition = to;
        Transform.Position = enableAparabola && isTargetLockPosition && aparabolaMaxLength >= 1 ? ArchAbove(to) : to;
        nowMoveTime += Time.Frame;
        // Fallen straight onto the ground it can't go on along it, and stays there only for the rest of its way.
        nowMoveLength += nowMoveMode == MoveMode.Straight && nowMoveVector == Vector3.Zero ? nowMoveSpeed * Time.Frame : step.Length();
        if (!fixMoveEnd)
            CheckMoveEnd(from, to);
    }

    void TurnToNext()
    {
        if (targetId == 0)
            SetEnemyTargetID(GetParentBattleController()?.GetEnemyTargetID() ?? 0);
        if (AimsOnward())
            nowMoveVector = Maths.Normal((targetPos - Transform.Position) with { X = 0 });
    }

    /// <summary>The shot turned back at the picture's edge. It may strike the same units again.</summary>
    public virtual void ReflectEvent(Vector3 newVector)
    {
        nowMoveVector = newVector;
        goSkill(reflectHitSkillName, false, false);
        StrikeAnew();
    }

    /// <summary>Whoever was struck on the way here may be struck again.</summary>
    void StrikeAnew() => GetSkillManager()?.GetRunningSkill()?.Object.SendDown("ResetHitList");

    public virtual void BoundEvent() => goSkill(boundSkillName, false, false);

    bool isOnScreen() => BattleCamera is { } camera && IsInside(camera.WorldToViewport(Transform.Position));

    public bool isInsideHorizontal() => BattleCamera is { } camera && camera.WorldToViewport(Transform.Position).X is >= 0 and <= 1;

    public bool isInsideVertical() => BattleCamera is { } camera && camera.WorldToViewport(Transform.Position).Y is >= 0 and <= 1;

    protected static Camera? BattleCamera => QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.GetCamera().Alive();

    protected virtual Vector3 AlongGround(Vector3 way) => Maths.Normal(way);

    /// <summary>Not on a board above whoever it is meant for.</summary>
    bool MeetsGround => skims > 0 && nowMoveVector.Y < 0 && RayToLand(skims, 1 << (int)Layer.Default)
        && !(getTargetLockPosition(out var aim) && Transform.Position.Y > aim.Y + skims);

    static bool IsInside(Vector3 at) => at.X is >= 0 and <= 1 && at.Y is >= 0 and <= 1;

    /// <summary>Turns the way of the shot. Gives how far it may go in this frame.</summary>
    float Steer(Vector3 from, Camera camera)
    {
        switch (nowMoveMode)
        {
            case MoveMode.Homing:
                return SteerHome(from);
            case MoveMode.Homing3D or MoveMode.Homing3DChangeValueTargetSize:
                return SteerHomeInSpace(from);
            case MoveMode.Reflection or MoveMode.ReflectionCorrectAspect:
                TurnBackAtEdges(camera);
                break;
            case MoveMode.Bound:
                Bounce();
                break;
            case MoveMode.Missile:
                UpdateMoveMissile(from);
                break;
            case MoveMode.TargetLock:
                nowMoveVector = Vector3.Zero;
                break;
            case MoveMode.BackToOwner:
                UpdateMoveMissile(from);
                return Math.Min(Vector3.Distance(from, nowTargetPosition), FarthestStepBack);
            case MoveMode.Straight when MeetsGround:
                nowMoveVector = AlongGround(nowMoveVector with { Y = 0 });
                if (nowMoveVector != Vector3.Zero)
                    Transform.Rotation = Maths.Look(nowMoveVector);
                break;
            case MoveMode.StraightLimit when maxMoveLength > 0.01f:
                return maxMoveLength;
            case MoveMode.ArchimedeanSpiral:
                var share = nowMoveSpeed * Time.Frame;
                spiralRadius += spiralPower * FrameUnit * spiralScale * share;
                spiralAngle += spiralDirection * moveSpeed * FrameUnit * SpiralStep * share;
                var (sin, cos) = MathF.SinCos(spiralAngle);
                nowMoveVector = spawnPosition + new Vector3(0, sin, cos * SpiralSide) * spiralRadius - from;
                break;
        }
        return FarthestStep;
    }

    float SteerHome(Vector3 from)
    {
        const float SharpestTurn = 0.4f, UsualFrames = 60;
        if (!getTargetLockPosition(out nowTargetPosition))
        {
            nowMoveMode = MoveMode.Straight;
            return FarthestStep;
        }
        var way = nowTargetPosition - from;
        var distance = way.Length();
        if (distance <= 0.01f)
            return distance;
        way /= distance;
        if (nowHomingPower > 0.999f)
        {
            nowMoveVector = way;
        }
        else
        {
            nowMoveVector =
                Maths.Normal(Maths.Slerp(nowMoveVector, way, Math.Min(Math.Clamp(Time.Frame * UsualFrames * nowHomingPower, 0, 1), SharpestTurn)));
            SharpenHoming();
        }
        return Math.Min(distance, FarthestStep);
    }

    /// <summary>Raises the turn rate on the last part of the way, so that the shot can't circle its target.</summary>
    void SharpenHoming()
    {
        if (nowHomingPower >= 1)
            return;
        if (accelerationHomingPower > 0)
        {
            nowHomingPower = Math.Clamp(nowHomingPower + accelerationHomingPower * Passed, 0, 1);
            return;
        }
        var whole = Vector3.Distance(spawnPosition, nowTargetPosition);
        var gentle = whole * (nowMoveSpeed > 0 ? 0.3f + 0.3f * Math.Clamp(whole / nowMoveSpeed, 0, 1) : 0.5f);
        if (whole > 0 && nowMoveLength > gentle)
            nowHomingPower = Maths.Lerp(startHomingPower, 1, nowMoveLength / gentle - 1);
    }

    float SteerHomeInSpace(Vector3 from)
    {
        const float SharpestTurn = 0.5f, Reach = 1.1f;
        if (!getTargetLockPosition(out nowTargetPosition))
        {
            nowMoveMode = MoveMode.Stop;
            return 0;
        }
        var way = nowTargetPosition - from;
        var distance = way.Length();
        var turn = (homingPowerCurve?.At(nowMoveTime) ?? 1) * Time.Frame;
        var target = nowMoveMode == MoveMode.Homing3DChangeValueTargetSize ? UnitOf(targetId) : null;
        if (nowMoveMode == MoveMode.Homing3DChangeValueTargetSize)
        {
            if (homingTargetId != targetId && target != null)
                nowHomingPower = Math.Max(homingPowerMin, baseHomingPower + addHomingPower * (target.GetTargetRadius() - 1));
            homingTargetId = targetId;
            turn = Math.Min(turn * nowHomingPower, SharpestTurn);
        }
        if (distance > 0.01f)
            nowMoveVector = Maths.Slerp(nowMoveVector, way / distance, turn);
        return target != null && target != GetTopBattleController() ? Math.Max(distance, target.GetTargetRadius() * Reach) : distance;
    }

    /// <summary>Steers a missile, also on its way back to the owner.</summary>
    void UpdateMoveMissile(Vector3 oldpos)
    {
        const float Sharpening = 0.05f;
        if (!getTargetLockPosition(out var target))
        {
            if (FindNewTarget() || nowStatus == Status.Dead)
                return;
            setStatus(Status.Dead);
            GoDeadSkill();
            return;
        }
        nowTargetPosition = target with { X = 0 };
        moveSpeed += pwAcceleration * Passed;
        var way = Maths.Normal(nowTargetPosition - oldpos);
        if (nowHomingPower > 0.999f)
        {
            nowMoveVector = way;
            return;
        }
        Turn(way);
        if (fixedMaxMoveTime != 0 && nowMoveTime > fixedMaxMoveTime / 2)
            nowHomingPower = Math.Min(nowHomingPower + Sharpening * Passed, 1);
        if (fixedMaxMoveLength != 0 && nowMoveLength > fixedMaxMoveLength / 2)
            nowHomingPower = Math.Min(nowHomingPower + Sharpening * Passed, 1);
    }

    /// <summary>
    /// Bit by bit on its sharp turn for home: turned once a frame, it would come round in a smaller bow the longer frames take, and miss who stands
    /// there.
    /// </summary>
    void Turn(Vector3 way)
    {
        var bits = nowMoveMode == MoveMode.BackToOwner ? 8 : 1;
        var sum = Vector3.Zero;
        for (var i = 0; i < bits; i++)
            sum += nowMoveVector = Maths.Normal(Maths.Slerp(nowMoveVector, way, ShareOf(nowHomingPower, Passed / bits)));
        bend = sum / bits;
    }

    void TurnBackAtEdges(Camera camera)
    {
        if (!onScreen)
        {
            onScreen = isOnScreen();
            return;
        }
        // Only a shot that leaves is turned; one on its way back in is not.
        var at = camera.WorldToViewport(Transform.Position);
        if (at.X < 0 && nowMoveVector.Z <= Still || at.X > 1 && nowMoveVector.Z >= -Still)
            ReflectEvent(nowMoveVector with { Z = -nowMoveVector.Z });
        if (at.Y < 0 && nowMoveVector.Y <= Still || at.Y > 1 && nowMoveVector.Y >= -Still || MeetsGround)
            ReflectEvent(nowMoveVector with { Y = -nowMoveVector.Y });
    }

    void Bounce()
    {
        var rise = nowMoveVector.Y;
        nowMoveVector = new(nowMoveVector.X, rise - lean * Passed, -movePower);
        moveSpeed -= pwFriction * Passed;
        if (rise > 0)
            return;
        moveSpeed += pwAcceleration * Passed;
        if (!IsLanded())
            return;
        nowMoveVector.Y = bounce;
        moveSpeed -= boundLossSpeed;
        BoundEvent();
    }

    Vector3 NextPlace(Vector3 from, float longest, Camera camera, out Vector3 step)
    {
        var length = nowMoveSpeed * Time.Frame;
        switch (nowMoveMode)
        {
            case MoveMode.TargetLock:
                step = Vector3.Zero;
                return targetLockPosition + targetLockOffset;
            case MoveMode.Reflection:
                step = new Vector3(nowMoveVector.Z, nowMoveVector.Y, 0) * (length * ScreenStep);
                return camera.ViewportToWorld(camera.WorldToViewport(from) + step);
            case MoveMode.ReflectionCorrectAspect:
                var start = camera.WorldToViewport(from);
                step = (camera.WorldToViewport(from + nowMoveVector) - start) with { Z = 0 } * length;
                return camera.ViewportToWorld(start + step);
            case MoveMode.ArchimedeanSpiral:
                step = nowMoveVector;
                step.Y = MathF.Max(step.Y, spiralLowest - from.Y);
                return from + step;
        }
        step = (bend ?? nowMoveVector) * length;
        if (step.LengthSquared() > longest * longest)
            step = Maths.Normal(step) * longest;
        return from + step;
    }

    float SpiralSide => isLeftSpiral ? 1 : -1;

    /// <summary>Highest halfway.</summary>
    Vector3 ArchAbove(Vector3 place)
    {
        var fromTop = Math.Abs(Vector3.Distance(targetLockPosition, place) - aparabolaMaxLength) / aparabolaMaxLength;
        aparabolaPositions[0] = aparabolaPositions[1];
        return aparabolaPositions[1] = place + new Vector3(0, MathF.Cos(Math.Min(fromTop, 1) * MathF.PI / 2) * aparabolaMaxHeight, 0);
    }
}

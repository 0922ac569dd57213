using System.Collections;

namespace Vantoria.Game.Battle.Units.Projectiles;

// When the flight is over: at the target, at a wall, after its time or its length. Some shots go on once more: straight, or back.
public partial class QorExBulletBattleController
{
    /// <summary>Seconds that a shot takes there, and again for its way home: beside its owner it would be back before it has struck.</summary>
    const float ShortestWay = 0.1f;

    /// <summary>Slope on which a shot begins its bow home.</summary>
    const float Rise = 0.2f;

    static readonly Collider?[] touched = new Collider?[32];

    /// <summary>Ends at the first collider of these layers.</summary>
    public bool collisionMoveStop;
    public QorSkillLayerTarget collisionTarget = new();

    /// <summary>The target counts as such a collider; or nothing but the target does.</summary>
    public bool collisionGoalTarget, collisionHitTargetOnly;

    public float collisionRadius = 1;
    public CollisionCastType collisionCastType;

    /// <summary>Colliders stop it in its arch.</summary>
    public bool enableAparabolaCollision;

    public string collisionStopSkillName = "";
    public CollisionStopSkillPosition collisionStopSkillPosition;

    /// <summary>Sticks in the collider that stopped it.</summary>
    public bool isPierce;

    public bool stopMovingAtTheEnd, stopAnimationAtTheEnd;

    /// <summary>Distance at which the bullet has reached its target. With 0 it never does, where the element says so.</summary>
    public float moveEndRadius = 1;
    public bool excludeMoveEndRadiusZero;

    /// <summary>Seconds before which homing in space does not arrive.</summary>
    public float homingHitStartTime;

    public string moveEndSkillName = "", targetHitSkillName = "";
    public float moveEndSkillAtkPowerRate = 1, targetHitSkillAtkPowerRate = 1;

    /// <summary>The skills of its flight and its end hit only the target.</summary>
    public bool targetOnlySkillHit;

    public MoveEndMode moveEndMode;
    public ChangeMoveEndModeSpecialSituation changeMoveEndModeSpecialSituation;
    public float backMaxMoveTime = 1, backHomingPower = 1, backMoveEndRadius = 1;

    /// <summary>How the owner turns after the bullet, and by how many degrees a second.</summary>
    public MoveEndOwnerDirection moveEndOwnerDirection;
    public float moveEndRotationSpeed = 360;

    internal bool fixMoveEnd;

    Vector3 moveEndTargetDirection = Vector3.UnitZ;

    bool forceMoveEnd;

    /// <summary>The end mode has been changed already.</summary>
    bool moveEndChanged;

    /// <summary>Time of its flight at which it set off for home.</summary>
    float turnTime;

    bool disableEnemyAllDeadCheck, disableCoinAllGetCheck;

    Transform? pierceNode;
    Vector3 pierceLocalPosition;
    Quaternion pierceLocalRotation = Quaternion.Identity;

    public enum CollisionCastType
    {
        RayCast = 0,
        SphereCast = 1,
    }

    public enum CollisionStopSkillPosition
    {
        HitPositin = 0,
        MyCenter = 1,
        HitPositionAndKeepRotation = 2,
    }

    public enum MoveEndMode
    {
        None = 0,
        BackToOwner = 1,
        Straight = 2,
    }

    public enum MoveEndOwnerDirection
    {
        None = 0,
        LookAtBullet = 1,
    }

    public enum ChangeMoveEndModeSpecialSituation
    {
        None = 0,
        EnemyAndCoinAllDeadAtBulletMoving = 1,
    }

    /// <summary>True when no coin is left on the stage.</summary>
    bool IsCoinAllGet()
    {
        foreach (var coin in QorBattleManager.Instance.Alive()?.coinUnits ?? [])
        {
            if (coin.Alive()?.IsRunning() == true)
                return false;
        }
        return true;
    }

    bool IsTimeUp => fixedMaxMoveTime > ShortestTime && nowMoveTime >= fixedMaxMoveTime;

    void CheckMoveEnd(Vector3 from, Vector3 to)
    {
        var reached = HasReachedTarget(from, to);
        var ends = reached;
        if (!moveEndChanged && (reached || IsFieldCleared() || IsTimeUp))
            ends &= !GoOn();
        ends |= forceMoveEnd || IsTimeUp || fixedMaxMoveLength > ShortestTime && nowMoveLength >= fixedMaxMoveLength;
        if (collisionMoveStop && FindCollision(from, to, reached, out var stop))
        {
            StopAt(stop);
            ends = true;
        }
        if (ends)
            FinishMove(from);
    }

    bool HasReachedTarget(Vector3 from, Vector3 to)
    {
        if (moveType == MoveType.BackToOwner)
        {
            // It flies to the hands and not to the feet, which lie too far below them in a large owner.
            if (Vector3.Distance(nowTargetPosition, from) >= moveEndRadius || nowMoveTime < turnTime + ShortestWay)
                return false;
            StrikeTarget();
            GetTopBattleController().NotifyBulletBackToOwner(this);
            return true;
        }
        if (moveEndMode == MoveEndMode.BackToOwner && nowMoveTime < ShortestWay)
            return false;
        var canArrive = nowMoveMode == MoveMode.Homing
            || nowMoveMode is MoveMode.Homing3D or MoveMode.Homing3DChangeValueTargetSize && nowMoveTime >= homingHitStartTime;
        if (!canArrive || excludeMoveEndRadiusZero && moveEndRadius <= 0 || !QorPhysics.TestLineSphere(from, to, nowTargetPosition, moveEndRadius))
            return false;
        StrikeTarget();
        return true;
    }

    void StrikeTarget() => goTargetSkill(targetHitSkillName, nowTargetPosition, Quaternion.Identity, targetHitSkillAtkPowerRate, false);

    bool IsFieldCleared()
    {
        if (changeMoveEndModeSpecialSituation != ChangeMoveEndModeSpecialSituation.EnemyAndCoinAllDeadAtBulletMoving)
            return false;
        return !disableEnemyAllDeadCheck ? QorBattleManager.Instance.CheckAliveEnemyCount() == 0 : !disableCoinAllGetCheck && IsCoinAllGet();
    }

    /// <summary>Actions at the first end of the flight. True when the shot flies on.</summary>
    bool GoOn()
    {
        if (moveEndMode == MoveEndMode.Straight)
            SetAfterMoveStraitInfo();
        else if (moveEndMode == MoveEndMode.BackToOwner)
            SetAfterMoveBackToOwnerInfo();
        if (moveEndOwnerDirection == MoveEndOwnerDirection.LookAtBullet)
        {
            moveEndTargetDirection = Transform.Position.Z >= GetTopBattleController().Transform.Position.Z ? Vector3.UnitZ : -Vector3.UnitZ;
            StartRoutine(FlipOwnerDirection());
        }
        moveEndChanged = moveEndMode != MoveEndMode.None || moveEndOwnerDirection != MoveEndOwnerDirection.None;
        return moveEndMode != MoveEndMode.None;
    }

    void SetAfterMoveStraitInfo()
    {
        fixedMaxMoveTime = nowMoveTime + backMaxMoveTime;
        (nowMoveVector, nowMoveMode) = (Transform.Forward, MoveMode.Straight);
    }

    void SetAfterMoveBackToOwnerInfo()
    {
        (isTargetLockPosition, targetId) = (false, GetTopOwnerID());
        // On behind its target, and home above it: turned straight round it would go over it once and below it the next time.
        nowMoveVector = Maths.Normal(new(0, Rise, Transform.Position.Z < GetTopBattleController().Transform.Position.Z ? -1 : 1));
        Transform.Rotation = Maths.Look(nowMoveVector);
        (nowHomingPower, moveEndRadius) = (backHomingPower, backMoveEndRadius);
        fixedMaxMoveTime += backMaxMoveTime;
        maxMoveLength = Vector3.Distance(GetTopBattleController().Transform.Position, Transform.Position);
        (moveType, nowMoveMode, turnTime) = (MoveType.BackToOwner, MoveMode.BackToOwner, nowMoveTime);
        StrikeAnew();
    }

    IEnumerator FlipOwnerDirection()
    {
        const float HalfTurn = 180, Surplus = 0.1f;
        var wanted = Maths.Look(moveEndTargetDirection);
        for (var left = HalfTurn / moveEndRotationSpeed + Surplus; left > 0; left -= Time.Frame)
        {
            var owner = GetTopBattleController().Transform;
            owner.Rotation = Maths.RotateTowards(owner.Rotation, wanted, moveEndRotationSpeed * Time.Frame);
            yield return null;
        }
    }

    bool FindCollision(Vector3 from, Vector3 to, bool reached, out Stop stop)
    {
        var (start, end) = enableAparabolaCollision ? (aparabolaPositions[0], aparabolaPositions[1]) : (from, to);
        var length = Vector3.Distance(start, end);
        stop = new(end, Maths.Normal(end - start), null);
        Collider? collider = null;
        var mask = collisionTarget.hitLayerMask;
        var isBall = collisionCastType == CollisionCastType.SphereCast;
        if (length > 0 && (isBall
            ? QorPhysics.SphereCastNoTrigger(start, stop.Direction, out var hit, length, collisionRadius, mask)
            : QorPhysics.RaycastNoTrigger(start, stop.Direction, out hit, length + collisionRadius, mask)))
        {
            (collider, stop) = (hit.Collider, stop with { Point = hit.Point });
        }
        else if (PhysicsWorld.OverlapSphere(end, isBall ? collisionRadius : 0.01f, touched, mask, TriggerHits.Ignore) > 0)
        {
            collider = touched[0];
            Array.Clear(touched);
        }

        if (collider != null)
        {
            stop = stop with { Node = collider.Transform };
            return !collisionHitTargetOnly || targetId == 0 || OwnerOf(collider) is var id && (id == 0 || id == targetId);
        }
        if (!collisionGoalTarget || !reached)
            return false;
        stop = stop with { Node = isTargetLockPosition ? targetTransform.Alive() : UnitOf(targetId)?.GetTargetTransform() };
        return true;
    }

    /// <summary>A part counts as its whole unit.</summary>
    static int OwnerOf(Collider collider) => UnitOf(collider.BodyId) is { myUnitType: UnitType.Parts } part
        && part.GetParentBattleController() is { } whole
        ? whole.GetID() : collider.BodyId;

    void StopAt(in Stop stop)
    {
        Transform.Position = stop.Point - stop.Direction * collisionRadius;
        if (!string.IsNullOrEmpty(collisionStopSkillName))
        {
            var (place, turn) = collisionStopSkillPosition switch
            {
                CollisionStopSkillPosition.MyCenter => (Transform.Position, Transform.Rotation),
                CollisionStopSkillPosition.HitPositionAndKeepRotation => (stop.Point, Transform.Rotation),
                _ => (stop.Point, Quaternion.Identity),
            };
            goSkillTarget(collisionStopSkillName, false, 0, 1, place with { X = 0 }, turn);
        }
        if (!isPierce || stop.Node.Alive() is not { } node)
            return;
        pierceNode = node;
        pierceLocalPosition = node.ToLocal(Transform.Position);
        pierceLocalRotation = Quaternion.Inverse(node.Rotation) * Transform.Rotation;
    }

    void FinishMove(Vector3 from)
    {
        goSkillTarget(moveEndSkillName, false, targetOnlySkillHit ? targetId : 0, moveEndSkillAtkPowerRate);
        if (stopMovingAtTheEnd)
        {
            nowMoveMode = MoveMode.Stop;
        }
        else
        {
            if (nowMoveMode is MoveMode.Reflection or MoveMode.ReflectionCorrectAspect)
                nowMoveVector = Maths.Normal(Transform.Position - from);
            if (nowMoveMode is not (MoveMode.Bound or MoveMode.None or MoveMode.TargetLock))
                nowMoveMode = MoveMode.Straight;
        }
        if (stopAnimationAtTheEnd)
            stopAnimation();
        fixMoveEnd = true;
        setStatus(Status.Dead);
    }

    void stopAnimation() => GetAvatar()?.StopSkillAnimation(true);

    void updatePierce()
    {
        if (!isPierce || pierceNode.Alive() is not { } node)
            return;
        Transform.Position = node.ToWorld(pierceLocalPosition);
        Transform.Rotation = node.Rotation * pierceLocalRotation;
    }

    /// <summary>Place and collider that stopped the shot, and its direction.</summary>
    readonly record struct Stop(Vector3 Point, Vector3 Direction, Transform? Node);
}

namespace Vantoria.Game.Battle.Skills;

// Slides the whole object by an offset; stands still with the unit.
public partial class QorSkillManager2
{
    /// <summary>Shorter moves are done at once.</summary>
    const float ShortestMove = 0.01f;

    /// <summary>Share of the way at which a move has arrived.</summary>
    const float Arrived = 0.999f;

    const int MostStruck = 32;

    /// <summary>Distance kept from the ends of the field.</summary>
    const float EdgeOfField = 1.5f;

    /// <summary>Of somebody who is pushed along the ground.</summary>
    const float Belly = .8f, HalfWidth = .6f;

    internal bool runMoving;

    Vector3 startMovePos, endMovePos;

    /// <summary>Elapsed and total seconds of the move.</summary>
    float startMoveTime, endMoveTime;

    float moveCurve = 1;
    int moveManualHitLayer;
    bool moveRevivalCollider = true, moveEscapeCollision;
    RayHit[]? struck;

    /// <summary>Where the present trip of the object will bring it back to; null while it is on none, or stays at its end.</summary>
    internal Vector3? TripHome { get; set; }

    /// <param name="topos">Offset from the present position.</param>
    /// <param name="isWorld">The offset has the world's axes; otherwise those of the object.</param>
    /// <param name="time">Seconds.</param>
    /// <param name="curveSpeed">1 moves evenly; higher ones start fast and slow down.</param>
    /// <param name="disableCollider">The unit can't be hit on the way.</param>
    /// <param name="manualHitLayer">Physics layers of the units that the move strikes; 0 for none.</param>
    /// <param name="revivalCollider">The unit can be hit again at the end.</param>
    /// <param name="escapeCollision">At the end the unit is pushed out of colliders that it overlaps.</param>
    public void SetMovingAnimation(Vector3 topos, bool isWorld, float time, float curveSpeed, bool disableCollider, int manualHitLayer,
        bool revivalCollider, bool escapeCollision)
    {
        if (!isWorld)
            topos = Transform.DirectionToWorld(topos);
        if (time < ShortestMove)
        {
            Transform.Position += topos;
            runMoving = false;
            if (revivalCollider && GetBattleController() is { } unit && !unit.IsDead())
                unit.SetColliderHit(true);
            return;
        }

        if (disableCollider)
            GetBattleController()?.SetColliderHit(false);
        runMoving = true;
        (startMovePos, endMovePos) = (Transform.Position, WithinReach(Transform.Position + topos));
        (startMoveTime, endMoveTime, moveCurve) = (0, time, curveSpeed);
        (moveManualHitLayer, moveRevivalCollider, moveEscapeCollision) = (manualHitLayer, revivalCollider, escapeCollision);
    }

    void StopMovingAnimation()
    {
        if (runMoving)
            Arrive();
        runMoving = false;
    }

    /// <summary>Stops a move without the effects of its end.</summary>
    public void StopMovingAnimationFlagOnly() => runMoving = false;

    /// <summary>
    /// Clamps the place of whoever is pushed to the field: beyond its walls an enemy can't be hit any more, and a companion strikes fewer.
    /// </summary>
    Vector3 WithinReach(Vector3 place) =>
        GetBattleController() is QorEnemyBattleController2 { nowMode: CharaMode.Standby or CharaMode.SecondSkill }
                or QorPlayerBattleController2 { nowMode: CharaMode.Standby }
            && QorBattleManager.Instance.Alive()?.GetBoundsStageOut() is { } field
            ? place with { Z = Math.Clamp(BeforeGimmicks(place.Z), field.Min.Z + EdgeOfField, field.Max.Z - EdgeOfField) }
            : GetBattleController() is QorPlayerBattleController2 companion && companion.IsBattle() ? BeforeDoor(companion, place) : place;

    /// <summary>A charge ends at a shut door, as a flight does. Whoever runs back to the princess gets past.</summary>
    static Vector3 BeforeDoor(QorPlayerBattleController2 companion, Vector3 place)
    {
        var eye = companion.Onward.Eye;
        var way = place.Z - eye.Z;
        return QorBattleManager.Instance.Alive()?.UnitSearch.WayToDoor(eye, place.Z + MathF.CopySign(HalfWidth, way)) is { } free
            ? place with { Z = eye.Z + MathF.CopySign(MathF.Max(free - HalfWidth, 0), way) } : place;
    }

    /// <summary>Nobody is pushed through a gimmick. Whoever attacks finds a way.</summary>
    float BeforeGimmicks(float z)
    {
        var (from, way) = (Transform.Position, z - Transform.Position.Z);
        return GetBattleController()?.nowMode == CharaMode.Standby && QorPhysics.SphereCastNoTrigger(from + new Vector3(0, Belly, 0),
            new(0, 0, MathF.Sign(way)), out var wall, MathF.Abs(way), HalfWidth, 1 << (int)Layer.Gimmick)
            ? from.Z + MathF.Sign(way) * wall.Distance : z;
    }

    void StepMove()
    {
        startMoveTime += Time.Frame;
        var way = 1 - MathF.Pow(1 - Math.Min(startMoveTime / endMoveTime, 1), moveCurve);
        var from = Transform.Position;
        Transform.Position = startMovePos * (1 - way) + endMovePos * way;
        if (moveManualHitLayer != 0)
            Strike(from, Transform.Position);
        if (way > Arrived)
            StopMovingAnimation();
    }

    void Strike(Vector3 from, Vector3 to)
    {
        var distance = Vector3.Distance(from, to);
        if (distance == 0 || QorSkillPoolManager.Instance is not { } pool)
            return;
        struck ??= new RayHit[MostStruck];
        var count = PhysicsWorld.RayCastAll(from, to - from, struck, distance + skillScaleSize, moveManualHitLayer);
        foreach (var hit in struck.AsSpan(0, Math.Min(count, MostStruck)))
        {
            if (hit.Body is { } body)
                pool.GetBattleController(body.Object.Id)?.HitManual(GetBattleController());
        }
    }

    void Arrive()
    {
        if (GetBattleController() is { } unit)
        {
            unit.Halt();
            // A unit that died on the way keeps its collider off, so that it blocks no other.
            if (moveRevivalCollider && !unit.IsDead())
                unit.SetColliderHit(true);
            if (moveEscapeCollision)
                QorBattleManager.Instance.Alive()?.EscaleColisionCharacter(unit);
        }
        // Its contacts were made on the way; they are made anew where it stands.
        if (GetRigidbody() is { IsKinematic: true } body)
        {
            body.IsKinematic = false;
            body.IsKinematic = true;
        }
    }
}

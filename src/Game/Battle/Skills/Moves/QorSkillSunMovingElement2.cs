namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>
/// Falls with growing speed, shakes the camera on landing, runs along the ground, hits every unit it passes, and flies back to its start.
/// </summary>
public class QorSkillSunMovingElement2 : SurfaceRunningElement
{
    const float ProbeTime = 0.1f, Arrived = 0.01f;

    /// <summary>Exact enough about an edge: distances, and the rest of the way up.</summary>
    const float Near = 0.1f;

    /// <summary>Least height of a way up a wall, for each unit of it.</summary>
    const float Steep = 0.7f;

    /// <summary>Between a foe's feet and a board above it; a slanting one rises less from its foot.</summary>
    const float Headroom = 2;

    /// <summary>Speed of the fall = factor × time to the power.</summary>
    public float downMoveAccelerate = 20, downMoveAcceleratePow = 3, downMoveTimeScale = 2;

    public string downShockSkillAssetName = "";

    /// <summary>Seconds.</summary>
    public float downQuakeStopTime = 1;

    public FitMoveDirection fitMoveDirection;
    public float fitMoveSpeed = 30;

    /// <summary>Share by which it turns home with each step.</summary>
    public float returnMoveAngle = 0.04f;

    /// <summary>Speed of the way back for each unit of distance: it slows down as it arrives.</summary>
    public float returnMoveSpeed = 1.5f;

    public float offsetNormal = 1;
    public float hitRadius = 2;
    public bool hitPlayer = true, hitEnemy = true;

    /// <summary>Seconds until the same unit can be hit again.</summary>
    public float renzokuHitIntervalTime = 0.3f;

    public string hitAttackSkillAssetName = "";

    internal MovingMode movingMode;

    float downTime;
    Vector3 originPosition;

    /// <summary>Upper edge of a wall that it has climbed, while it rolls over that, and the way up from there.</summary>
    (Vector3 Place, Vector3 Up)? edge;

    /// <summary>Time until which each unit, by id, is not hit again.</summary>
    readonly Dictionary<int, float> hitDict = [];

    public enum FitMoveDirection
    {
        Left = 0,
        Right = 1,
        Random = 2,
    }

    public enum MovingMode
    {
        None = 0,
        Down = 1,
        Quake = 2,
        FitMoving = 3,
        Return = 4,
    }

    protected override int SurfaceLayers => Layers.Mask((int)Layer.Default);

    protected override float Distance => offsetNormal;

    protected override float ProbeLength => fitMoveSpeed * ProbeTime;

    protected override bool IsOnGround => movingMode == MovingMode.FitMoving;

    public override void GetAssetBundles(List<string> list) =>
        list.AddRange([hitAttackSkillAssetName, fitMovingSkillAssetName, downShockSkillAssetName]);

    public override void SetupElement()
    {
        base.SetupElement();
        (movingMode, downTime, originPosition, edge) = (MovingMode.None, 0, Transform.Position, null);
        hitDict.Clear();
    }

    public override void RunElement()
    {
        if (IsLive && movingMode == MovingMode.None)
            movingMode = MovingMode.Down;
    }

    public override void StopElement() => movingMode = MovingMode.None;

    public override void EndElement() => movingMode = MovingMode.None;

    protected override void Step(QorSkillManager2 manager)
    {
        switch (movingMode)
        {
            case MovingMode.Down:
                FallDown(manager);
                break;
            case MovingMode.Quake:
                downTime += Time.PhysicsFrame;
                if (downTime >= downQuakeStopTime)
                    movingMode = MovingMode.FitMoving;
                break;
            case MovingMode.FitMoving:
                RunAlong(manager, fitMoveSpeed);
                break;
            case MovingMode.Return:
                FlyHome(manager.Transform);
                break;
        }
    }

    /// <summary>Past the edge and not straight down: above a ramp it hangs back by what it keeps from the surface.</summary>
    protected override void Fall() =>
        (movingMode, moveDirection, downTime) = (MovingMode.Down, Maths.Normal(new(0, -1, MathF.Sign(moveDirection.Z))), 0);

    /// <summary>So far from a wall the probes pass by its upper edge, and it would drop back to the foot: it turns about the edge instead.</summary>
    protected override bool FindGround(Vector3 last, ref Vector3 place)
    {
        if (edge is { } left && Vector3.Distance(last, left.Place) > offsetNormal + Near)
            edge = null;
        edge ??= FindEdge(place);
        if (edge is not { } top)
            return base.FindGround(last, ref place);
        Follow(Maths.Normal(place - top.Place));
        place = top.Place + collisionVector * offsetNormal;
        if (Vector3.Dot(moveDirection, top.Up) < Near)
            edge = null;
        return true;
    }

    (Vector3 Place, Vector3 Up)? FindEdge(Vector3 place)
    {
        var above = place - collisionVector * (offsetNormal + Near) + moveDirection * offsetNormal;
        return moveDirection.Y > Steep && Cast(above, -moveDirection, offsetNormal, out var top) && top.Normal.Y > Steep
            && Vector3.Dot(top.Point - place, moveDirection) < 0 ? (top.Point + collisionVector * Near, top.Normal) : null;
    }

    protected override void EndRun() => movingMode = MovingMode.Return;

    protected override void MoveTo(QorSkillManager2 manager, Vector3 place)
    {
        var start = manager.Transform.Position with { X = 0 };
        manager.Transform.Position = place with { X = originPosition.X };
        var mask = (hitPlayer ? Layers.Mask((int)Layer.Player) : 0) | (hitEnemy ? Layers.Mask((int)Layer.Enemy) : 0);
        var way = (place with { X = 0 }) - start;
        foreach (var hit in PhysicsWorld.SphereCastAll(start, hitRadius, way, way.Length(), mask, TriggerHits.Ignore))
        {
            if (hit.Collider.BodyId is not 0 and var id)
                Strike(manager, id, hit.Point);
        }
    }

    void FallDown(QorSkillManager2 manager)
    {
        var length = downMoveAccelerate * MathF.Pow(downTime, downMoveAcceleratePow) * Time.PhysicsFrame;
        downTime += Time.PhysicsFrame * downMoveTimeScale;
        var place = manager.Transform.Position;
        // It drops past a board that hangs over all foes: rolling along there, it would strike nobody.
        if (!Cast(place, moveDirection, length, out var ground) || AreAllBelow(ground.Point.Y))
        {
            MoveTo(manager, place + moveDirection * length);
            return;
        }
        reverseMove = fitMoveDirection == FitMoveDirection.Left || (fitMoveDirection == FitMoveDirection.Random && Rand.Range(0, 2) == 0);
        Follow(ground);
        StartOnWay(manager, downShockSkillAssetName);
        (movingMode, downTime, fitMovingSkillTime, fitMovingRunningTime) = (MovingMode.Quake, 0, 0, 0);
        MoveTo(manager, Beside(ground));
    }

    static bool AreAllBelow(float height)
    {
        var isAnyBelow = false;
        foreach (var foe in QorBattleManager.Instance.Alive()?.enemyUnits ?? [])
        {
            if (foe == null || !foe.IsRunning())
                continue;
            if (foe.Transform.Position.Y > height - Headroom)
                return false;
            isAnyBelow = true;
        }
        return isAnyBelow;
    }

    void FlyHome(Transform node)
    {
        var way = originPosition - node.Position;
        if (way.Length() < Arrived)
            return;
        moveDirection = Maths.Normal(Maths.Slerp(moveDirection, Maths.Normal(way), returnMoveAngle));
        node.Position += moveDirection * (Math.Clamp(way.Length() * returnMoveSpeed, 0.1f, 100) * Time.PhysicsFrame);
    }

    void Strike(QorSkillManager2 manager, int id, Vector3 place)
    {
        if (hitDict.GetValueOrDefault(id) > Time.Now || QorSkillPoolManager.Instance.GetSkillManager(id) == null
            || manager.myBattleController.Alive() is not { } unit)
        {
            return;
        }
        hitDict[id] = Time.Now + renzokuHitIntervalTime;
        if (hitAttackSkillAssetName == "")
            return;
        // The blow outlives this skill.
        parentSkill!.ownerDestroyAtTheEnd = false;
        manager.ExecParallelAssetPoolSkill(place with { X = 0 }, Quaternion.Identity, GetTopOwnerID(), manager.uniqueID, hitAttackSkillAssetName,
            unit.GetAtkPower(), unit.GetAtkAttribute(), unit.GetAtkCriticalPower(), unit.GetAtkHitRitu(), 0);
    }
}

namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Moves the skill along the ground: up walls, along ceilings and around corners. Other skills start on its way.</summary>
public abstract class SurfaceRunningElement : QorSkillBaseElement2
{
    /// <summary>It runs into a surface that is steeper against its way than this.</summary>
    const float LeastAgainst = -0.008f;

    /// <summary>Height by which the probe's ray starts off the surface.</summary>
    const float ProbeLift = 0.2f;

    /// <summary>Degrees around the last surface at which the next one is looked for.</summary>
    static readonly float[] probeAngles = [0, 28, 56, 85, -28, -56, -85];

    /// <summary>Seconds after which the run ends; 0 for never.</summary>
    public float fitMovingTime = 1;

    /// <summary>Begins on the way, each so many seconds.</summary>
    public string fitMovingSkillAssetName = "";
    public float fitMovingSkillIntervalTime = 0.1f;

    internal float fitMovingSkillTime, fitMovingRunningTime;
    internal Vector3 moveDirection = Vector3.UnitZ, collisionVector = Vector3.UnitY;

    /// <summary>It runs against the direction in which surfaces are counted.</summary>
    internal bool reverseMove;

    protected abstract int SurfaceLayers { get; }

    /// <summary>Distance that it keeps from the surface.</summary>
    protected virtual float Distance => 0;

    protected abstract float ProbeLength { get; }

    public override void SetupElement()
    {
        base.SetupElement();
        (fitMovingSkillTime, fitMovingRunningTime, reverseMove, moveDirection) = (0, 0, false, Transform.Forward);
    }

    protected override void PhysicsStep()
    {
        if (IsLive && !endFlag && parentSkillManagerScr.Alive() is { } manager && !manager.IsHitStop())
            Step(manager);
    }

    protected abstract void Step(QorSkillManager2 manager);

    protected abstract void MoveTo(QorSkillManager2 manager, Vector3 place);

    /// <summary>Called when the run has lasted long enough.</summary>
    protected abstract void EndRun();

    /// <summary>There is no ground any more.</summary>
    protected abstract void Fall();

    protected virtual bool IsOnGround => true;

    protected void RunAlong(QorSkillManager2 manager, float speed)
    {
        var (place, length) = (manager.Transform.Position, speed * Time.PhysicsFrame);
        fitMovingRunningTime += Time.PhysicsFrame;
        if (fitMovingTime > 0.01f && fitMovingRunningTime >= fitMovingTime)
        {
            EndRun();
            return;
        }
        if (Cast(place, moveDirection, length, out var wall) && Vector3.Dot(moveDirection, wall.Normal) < LeastAgainst)
        {
            Follow(wall);
            MoveTo(manager, Beside(wall));
            return;
        }

        var next = place + moveDirection * length;
        if (!FindGround(place, ref next))
            Fall();
        MoveTo(manager, next);
        if (!IsOnGround || (fitMovingSkillTime += Time.PhysicsFrame) < fitMovingSkillIntervalTime)
            return;
        fitMovingSkillTime = 0;
        StartOnWay(manager, fitMovingSkillAssetName);
    }

    protected virtual void StartOnWay(QorSkillManager2 manager, string skill)
    {
        if (skill != "")
            manager.ExecParallelAssetPoolSkill(skill);
    }

    protected virtual bool Cast(Vector3 start, Vector3 way, float length, out RayHit hit) =>
        PhysicsWorld.RayCast(start with { X = 0 }, way, out hit, length + Distance, SurfaceLayers, TriggerHits.Ignore);

    protected Vector3 Beside(RayHit hit) => hit.Point + hit.Normal * Distance;

    /// <summary>Starts to run along the surface that was hit.</summary>
    protected void Follow(RayHit hit) => Follow(Maths.Normal(hit.Normal with { X = 0 }));

    protected void Follow(Vector3 normal)
    {
        collisionVector = normal;
        var along = new Vector3(0, -normal.Z, normal.Y);
        moveDirection = reverseMove ? -along : along;
    }

    /// <param name="place">In the air, a step further than last; afterwards beside the ground that was found.</param>
    protected virtual bool FindGround(Vector3 last, ref Vector3 place)
    {
        foreach (var angle in probeAngles)
        {
            var away = Vector3.Transform(collisionVector, Maths.AngleAxis(angle, Vector3.UnitX));
            if (!Cast(place + away * ProbeLift, -away, ProbeLength, out var hit))
                continue;
            // Past an edge it would find what it has come from, again and again.
            if (Vector3.Dot(Beside(hit) - last, moveDirection) < 0)
                continue;
            place = Beside(hit);
            Follow(hit);
            return true;
        }
        return false;
    }
}

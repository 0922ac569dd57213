using System.Collections;

namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>A shot that falls freely or flies in a line. It may stick in its target.</summary>
public partial class QorBulletBattleController2 : QorBattleController2
{
    /// <summary>Seconds after which no shot is left.</summary>
    const float LongestFlight = 10;

    const float Core = 0.05f;

    static readonly RayHit[] met = new RayHit[64];

    /// <summary>Sticks in the first thing that it hits, for so many seconds.</summary>
    public bool isPierce = true;
    public float pierceDestroyTime = 3;

    /// <summary>Particles of its model pause when time is stopped.</summary>
    public bool isStopBodyParticleByTimeStop;
    public ParticleStopMode stopMode;

    /// <summary>Goes when it leaves the stage.</summary>
    public bool isOutOfStage;

    /// <summary>Prepared.</summary>
    public List<Collider> bulletColliders = [];

    internal bool pierceFlag;
    internal SceneObject? pierceTargetObject;

    /// <summary>Distance that a bullet in a line covers in each step of the physics.</summary>
    internal bool isLineForce;

    /// <summary>At the end of its line it goes on touching what stopped it: a skill that begins a moment later has to hear of that, too.</summary>
    bool isStopped;

    float lineSpeed = 1;
    int lineLayerMask;

    internal Vector3 homingStartPosition, homingTargetPosition;

    Transform? pierceTarget;

    /// <summary>Goes with the shot.</summary>
    SceneObject? extendedEnterSkillObject;

    Bounds currentWaveBounds;

    public enum ParticleStopMode
    {
        None = 0,
        Pause = 1,
    }

    public bool IsStopBodyParticleByTimeStop => isStopBodyParticleByTimeStop;

    public ParticleStopMode StopMode => stopMode;

    public bool IsOutOfStage => isOutOfStage;

    protected override void CreationStep()
    {
        base.CreationStep();
        (myUnitType, nowMode) = (UnitType.Bullet, CharaMode.Bullet);
        if (isOutOfStage)
            currentWaveBounds = QorBattleManager.Instance.Alive()?.GetBoundsStageOut() ?? default;
    }

    protected override void StartStep()
    {
        base.StartStep();
        startBullet();
        Destroy(Object, LongestFlight);
    }

    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (isLineForce)
            FlyInLine();
        else if (isStopped)
            collisionStayCount++;
        else if (GetRigidbody() is { IsKinematic: false } body && AimsOnward())
            ThrowAnew(body);
        if (isOutOfStage && QorBattleManager.Instance.Alive()?.CheckStageOut(currentWaveBounds, Transform.Position) == true)
        {
            Destroy(extendedEnterSkillObject);
            Destroy(Object);
        }
    }

    protected override void ContactStep(Contact c)
    {
        if (onceFlag)
            return;
        isLineForce = false;
        base.ContactStep(c);
        if (dirMode == DirMode.MoveBullet)
            SetDirMode(DirMode.Free, false);
        if (isPierce && !pierceFlag)
            StickIn(c.Object);
    }

    protected override void editorSetup()
    {
        base.editorSetup();
        bulletColliders = [.. Object.GetAllBelow<Collider>(inactive: true)];
    }

    void startBullet()
    {
        // The bullet faces along its way only once it has moved.
        StartRoutine(TurnLater(dirMode));
        SetDirMode(DirMode.Free, false);
        GoEnterSkill();
        if (GetNormalSkillName(0) is { Length: > 0 } name)
            extendedEnterSkillObject = goSkill(name, false, false);

        IEnumerator TurnLater(DirMode mode)
        {
            yield return null;
            SetDirMode(mode, false);
        }
    }

    public override void SetColliderHit(bool sw)
    {
        base.SetColliderHit(sw);
        SetColliderEnabled(sw);
    }

    public void SetColliderEnabled(bool sw)
    {
        foreach (var collider in bulletColliders)
            collider.Alive()?.Enabled = sw;
    }

    public override void NotifyStartHitStop()
    {
        if (StopsWithTheWorld && GetSkillManager()?.IsZedareHitStop() == true)
            GetAvatar()?.PauseBodyParticle();
    }

    public override void NotifyEndHitStop()
    {
        if (StopsWithTheWorld && GetSkillManager()?.IsZedareHitStop() == false)
            GetAvatar()?.PlayBodyParticle();
    }

    bool StopsWithTheWorld => isStopBodyParticleByTimeStop && stopMode == ParticleStopMode.Pause && IsRunning();

    public void SetHomingTarget(Vector3 startpos, Vector3 targetpos, int tarid) =>
        (homingStartPosition, homingTargetPosition, targetId) = (startpos, targetpos, tarid);

    public Vector3 GetHomingStartPosition() => homingStartPosition;

    public Vector3 GetHomingTargetPosition() => homingTargetPosition;

    public void SetPierceTarget(Transform? target) => pierceTarget = target;

    public Transform? GetPierceTarget() => pierceTarget.Alive();

    public QorBattleController2? GetBattleController(int instanceId) => UnitOf(instanceId);

    bool CheckAcquisitionObject(QorBattleController2? battleController) =>
        battleController.Alive()?.myUnitType is UnitType.Coin or UnitType.Item;

    /// <summary>Moves in a straight line from now on: no gravity, no collisions of its own.</summary>
    public void SetLineMove(float speed)
    {
        (isLineForce, isStopped, lineSpeed) = (true, false, speed);
        HoldBody();
        SetColliderEnabled(false);
        lineLayerMask = (Layer)Object.Layer switch
        {
            Layer.PlayerBullet => Layers.Mask((int)Layer.Default, (int)Layer.StageCoin, (int)Layer.Gimmick, (int)Layer.Enemy),
            Layer.Enemy => Layers.Mask((int)Layer.Default, (int)Layer.Gimmick, (int)Layer.Player),
            Layer.Player => Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet, (int)Layer.StageCoin, (int)Layer.Gimmick, (int)Layer.Enemy),
            _ => Layers.Mask((int)Layer.Default, (int)Layer.Enemy, (int)Layer.Player),
        };
    }

    /// <summary>Coins and items on the way are taken along; the first solid thing ends it.</summary>
    void FlyInLine()
    {
        // Thrown from close by it begins in its target, and a ray does not find what it begins in.
        const int unitsOnly = ~(1 << (int)Layer.Default | 1 << (int)Layer.StageCoin);
        if (PhysicsWorld.CheckSphere(Transform.Position, Core, lineLayerMask & unitsOnly, TriggerHits.Ignore))
        {
            (isLineForce, isStopped) = (false, true);
            collisionStayCount++;
            return;
        }
        var (forward, step) = (Transform.Forward, lineSpeed);
        var count = PhysicsWorld.RayCastAll(Transform.Position, forward, met, lineSpeed, lineLayerMask);
        foreach (ref readonly var hit in met.AsSpan(0, Math.Min(count, met.Length)))
        {
            var unit = GetBattleController(hit.Collider.BodyId);
            if (CheckAcquisitionObject(unit))
            {
                if (GetParentBattleController() is { } shooter)
                    unit!.HitBullet(shooter);
            }
            else if (!hit.Collider.IsTrigger)
            {
                (step, isLineForce, isStopped) = (hit.Distance, false, true);
                collisionStayCount++;
                break;
            }
        }
        Array.Clear(met, 0, Math.Min(count, met.Length));
        Transform.Position += forward * step;
    }

    /// <summary>The foe for whom it was meant has fallen, and it comes down on the next one.</summary>
    void ThrowAnew(RigidBody body)
    {
        const float slowest = 1, longest = 1;
        var way = (targetPos - Transform.Position) with { X = 0 };
        var seconds = Math.Clamp(way.Length() / MathF.Max(body.Velocity.Length(), slowest), Time.PhysicsFrame, longest);
        body.Velocity = way / seconds - PhysicsWorld.Gravity * (seconds / 2);
    }

    void StickIn(SceneObject struck)
    {
        pierceFlag = true;
        if (QorSkillPoolManager.Instance.Alive()?.GetSkillManager(struck.Id)?.GetAvatar() is { } model)
        {
            pierceTarget = model.SearchPierceNode(Transform.Position);
            pierceTargetObject = model.Object;
            Transform.Parent = pierceTarget;
        }
        HoldBody();
        SetColliderEnabled(false);
        Destroy(Object, pierceDestroyTime);
    }

    void HoldBody()
    {
        if (GetRigidbody() is not { } body)
            return;
        if (!body.IsKinematic)
            body.Stop();
        (body.UseGravity, body.IsKinematic) = (false, true);
    }
}

using System.Collections;

namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>A shot thrown in an arc: one push, and the rest is gravity. It strikes by its skills alone.</summary>
public partial class QorParabolaBulletBattleController2 : QorBattleController2
{
    /// <summary>Degrees from straight up, below which nothing pulls it down.</summary>
    const float Upright = 2;

    /// <summary>Falling faster than this it is pulled.</summary>
    const float FallingSpeed = 2;

    /// <summary>Towards the camera, so that the scenery does not hide it.</summary>
    const float InFront = 35;

    /// <summary>Prepared.</summary>
    public List<Collider> bulletColliders = [];

    /// <summary>Seconds in the air, and until it is gone after its last skill has begun.</summary>
    public float deadTime = 5, timeUntilDestroy = 0.1f;

    /// <summary>Pulled towards its target once it falls.</summary>
    public bool isForcedToDown;
    public float fallDownPower = 150;

    internal Vector3 v0;

    Vector3 target;
    Vector3 oldPos;
    float secondsLeft;

    /// <summary>The push has to wait for a step of the physics outside of hit stops.</summary>
    bool waitsForPush, startedParabola;

    Vector3? fallDownVector;
    bool duringHitStop;
    SceneObject? enterSkillObject, extendedEnterSkillObject;

    /// <summary>The stage on which it was thrown.</summary>
    Bounds? currentWaveBounds;

    public float DeadTime { get => deadTime; set => deadTime = value; }

    public float TimeUntilDestroy { get => timeUntilDestroy; set => timeUntilDestroy = value; }

    public float FallDownPower { get => fallDownPower; set => fallDownPower = value; }

    public bool IsForcedToDown { get => isForcedToDown; set => isForcedToDown = value; }

    protected override void CreationStep()
    {
        base.CreationStep();
        (myUnitType, nowMode, dirMode) = (UnitType.Bullet, CharaMode.Bullet, DirMode.Free);
        foreach (var collider in bulletColliders)
            collider.IsTrigger = true;
        currentWaveBounds = QorBattleManager.Instance.Alive()?.GetBoundsStageOut();
    }

    protected override void StartStep()
    {
        base.StartStep();
        enterSkillObject = goSkill(enterSkillName, true, false);
        extendedEnterSkillObject = goSkill(GetNormalSkillName(0), false, false);
        StartRoutine(StartToDead(deadTime, timeUntilDestroy));
    }

    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (GetRigidbody() is not { } body)
            return;
        if (waitsForPush && !duringHitStop)
            Push(body);
        if (!startedParabola)
            return;
        if (!duringHitStop)
            GoOnward(body);
        var place = body.Position;
        if (Vector3.DistanceSquared(place, oldPos) < 1e-10f)
            return;
        // It leans along its way, but looks to the side to which it was thrown, even when something throws it back.
        var climb = float.RadiansToDegrees(MathF.Asin(Maths.Normal(place - oldPos).Y));
        body.Rotation = Maths.Euler(-climb, v0.Z < 0 ? 180 : 0, 0);
        oldPos = place;
        if (isForcedToDown && !duringHitStop)
            PullDown(body);
        if (QorBattleManager.Instance.Alive()?.CheckStageOut(currentWaveBounds, place) != true)
            return;
        StopRoutines();
        startedParabola = false;
        StartRoutine(StartToDead(0, 0));
    }

    protected override void editorSetup()
    {
        base.editorSetup();
        bulletColliders = [.. Object.GetAllBelow<Collider>(inactive: true)];
    }

    /// <summary>Called by the thrower; with a velocity of zero the bullet is destroyed at once.</summary>
    /// <param name="seconds">Until it comes down on its target.</param>
    public void StartParabolaMovement(Vector3 v0, Vector3 startPos, Vector3 targetPos, float seconds)
    {
        if (v0 == Vector3.Zero)
        {
            DestroySpawnSkill();
            StopRoutines();
            Destroy(Object);
            return;
        }
        (this.v0, oldPos, target, waitsForPush, secondsLeft) = (v0, startPos, targetPos, true, seconds);
        isForcedToDown &= Maths.Angle(v0, Vector3.UnitY) >= Upright;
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

    public override void NotifyStartHitStop() => duringHitStop = true;

    public override void NotifyEndHitStop() => duringHitStop = false;

    void DestroySpawnSkill()
    {
        Destroy(enterSkillObject);
        Destroy(extendedEnterSkillObject);
        enterSkillObject = extendedEnterSkillObject = null;
    }

    IEnumerator StartToDead(float deadTime, float timeUntilDestroy)
    {
        yield return WaitTime(deadTime);
        DestroySpawnSkill();
        if (goSkill(deadSkillName, true, false) is { } last)
            last.Transform.Position = last.Transform.Position with { X = InFront };
        yield return WaitTime(timeUntilDestroy);
        Destroy(Object);
    }

    IEnumerator WaitTime(float time) => GetTopBattleController().WaitForSeconds(time);

    void Push(RigidBody body)
    {
        (waitsForPush, startedParabola) = (false, true);
        // What a large thrower has thrown is as large: it would fly behind the camera.
        var before = InFront / Transform.WorldScale.X;
        foreach (var renderer in myRenderers)
            renderer.Alive()?.Transform.LocalPosition = renderer.Transform.LocalPosition with { X = v0.Z < 0 ? -before : before };
        body.Freeze = Freeze.PositionX | Freeze.RotationZ;
        body.AddImpulse(v0);
    }

    /// <summary>When its foe has fallen, it comes down on the next one.</summary>
    void GoOnward(RigidBody body)
    {
        secondsLeft -= Time.PhysicsFrame;
        var before = target.Z;
        if (secondsLeft <= 0 || !AimsOnward())
            return;
        target = targetPos;
        body.Velocity += new Vector3(0, 0, (target.Z - before) / secondsLeft);
    }

    void PullDown(RigidBody body)
    {
        var fall = body.Velocity.Y;
        if (fall < 0)
            fallDownVector ??= Maths.Normal(target - body.Position);
        if (fall < -FallingSpeed && fallDownVector is { Y: < 0 } way)
            body.AddForce(way * fallDownPower);
    }
}

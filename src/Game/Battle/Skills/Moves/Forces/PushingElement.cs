namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Pushes its unit along the element's own upward direction.</summary>
public abstract class PushingElement : QorSkillBaseElement2
{
    /// <summary>A unit twice as large is pushed by so much more.</summary>
    const float ShareOfScale = 0.3f;

    /// <summary>Share of the unit's previous speed that remains.</summary>
    public float oldForceMultiply;

    public bool useGravity = true;

    /// <summary>The unit spins, too.</summary>
    public bool useAngularPower;

    /// <summary>Above 0 the unit may spin so fast.</summary>
    public float overrideMaxAngularVelocity;

    /// <summary>The direction does not turn with the unit.</summary>
    public bool inWorldSpace;

    /// <summary>Degrees to either side.</summary>
    public float rotationRandomAngle;

    /// <summary>Large and small units are pushed alike.</summary>
    public bool ignoreParentScaling;

    protected float SizeFactor => ignoreParentScaling ? 1 : 1 + (parentSkillManagerScr!.skillScaleSize - 1) * ShareOfScale;

    public override void RunElement()
    {
        if (recoveryFlag || parentSkillManagerScr.Alive() is not { } manager)
            return;

        if (manager.IsHitStop())
            manager.EndHitStop();
        if (parentBattleController.Alive() is { } unit)
        {
            unit.DetachNode();
            unit.ResetInvalidSkillSpeedLimit();
            Prepare(unit);
        }
        if (manager.GetRigidbody() is not { IsKinematic: false } body)
            return;

        body.Velocity *= oldForceMultiply;
        body.UseGravity = useGravity;
        if (!Push(body, GetDirection(manager)) || !useAngularPower)
            return;
        if (overrideMaxAngularVelocity > 0)
            body.MaxAngularVelocity = overrideMaxAngularVelocity;
        body.AngularVelocity = GetSpin();
    }

    protected virtual void Prepare(QorBattleController2 unit) { }

    /// <summary>True when the unit was pushed.</summary>
    protected abstract bool Push(RigidBody body, Vector3 direction);

    protected abstract Vector3 GetSpin();

    Vector3 GetDirection(QorSkillManager2 manager)
    {
        var up = Transform.Up;
        if (!inWorldSpace)
            up = Vector3.Transform(up, manager.Transform.Rotation);
        return rotationRandomAngle == 0 ? up : Vector3.Transform(up,
            Maths.AngleAxis(Rand.Range(-rotationRandomAngle, rotationRandomAngle), Vector3.UnitX));
    }
}

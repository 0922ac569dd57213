namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Pushes its unit. Another skill can have made ready a stronger push, with a second one downwards that follows it.</summary>
public class QorSkillForceElement3 : PushingElement
{
    /// <summary>Factor on a push that is followed by a second one and leads to where the element looks.</summary>
    const float ShareAhead = 0.75f;

    public float forcePower = 1;
    public Vector3 angularPower;

    /// <summary>A unit that is held in place is let go.</summary>
    public bool useIsKinematic;

    public bool notUseSecondForce;

    /// <summary>Pushes only when a second push was made ready.</summary>
    public bool onlySecondForce;

    /// <summary>The second push sends the unit to where the element looks.</summary>
    public bool setZforward;

    protected override void Prepare(QorBattleController2 unit)
    {
        setSkillSpeedLimit(unit);
        if (useIsKinematic && unit.myRigidbody.Alive() is { } body)
            body.IsKinematic = false;
    }

    protected virtual void setSkillSpeedLimit(QorBattleController2 unit) { }

    protected override bool Push(RigidBody body, Vector3 direction)
    {
        var power = forcePower * SizeFactor;
        if (parentBattleController.Alive() is { } unit && HasSecondForce(unit))
        {
            if (unit.isSecondForce)
                return false;
            PushTwice(unit, body, direction, power);
        }
        else if (onlySecondForce)
        {
            return false;
        }
        else
        {
            body.AddImpulse(direction * power);
        }
        return true;
    }

    protected override Vector3 GetSpin() => angularPower;

    bool HasSecondForce(QorBattleController2 unit) => !notUseSecondForce && unit.nowMode is not (CharaMode.Dead or CharaMode.DeadOut)
        && (unit.skillForceEnhancePower > 0 || unit.skillForceZEnhancePower > 0 || unit.secondForcePower > 0 || unit.secondForceZPower > 0);

    void PushTwice(QorBattleController2 unit, RigidBody body, Vector3 direction, float power)
    {
        unit.isSecondForce = true;
        unit.ResetSkillSecondForceFlg();
        var (share, ahead, aheadLater) = setZforward ? (ShareAhead, -Transform.Forward.Z, -Transform.Forward.Z) : (1, direction.Z, direction.Z);
        body.AddImpulse(new Vector3(direction.X * unit.skillForceEnhancePower, direction.Y * unit.skillForceEnhancePower,
            ahead * unit.skillForceZEnhancePower) * (share * power));
        unit.SkillSecondForce(true, unit.secondForceWaitTime,
            new Vector3(0, -unit.secondForcePower, aheadLater * unit.secondForceZPower) * power);
    }
}

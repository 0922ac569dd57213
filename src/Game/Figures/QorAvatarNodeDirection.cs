namespace Vantoria.Game.Figures;

/// <summary>Turns a node, such as a head or a barrel, up or down towards a target, in addition to clips.</summary>
public class QorAvatarNodeDirection : Component
{
    const float FullTurn = 360;

    /// <summary>Id by which the body's calls select this node.</summary>
    public int directionId;

    /// <summary>Node whose axes define forward, up and sideways.</summary>
    public Transform? baseTransform;

    /// <summary>Degrees; upwards, and downwards too unless that has a limit of its own.</summary>
    public float limitAngle = 45;

    public bool useLimitLowAngle;
    public float limitLowAngle;

    /// <summary>Degrees a second; below 0 it turns at once.</summary>
    public float rotationSpeed = 360;

    /// <summary>Resets the node before each turn; needed if no clip moves it, or turns would add up.</summary>
    public bool resetUpdate;

    /// <summary>The node that turns; its own by default.</summary>
    public Transform? myTransform;

    /// <summary>The direction isn't updated each frame; other code calls <see cref="UpdateDirection"/>.</summary>
    public bool manualUpdate;

    internal float nowAngle;

    bool enableTarget;
    Vector3 targetPosition;

    /// <summary>Degrees to the target, below 0 for one above.</summary>
    float targetAngle;

    Quaternion initLocalRotation;

    protected override void CreationStep()
    {
        if (myTransform == null)
            myTransform = Transform;
        initLocalRotation = myTransform.LocalRotation;
    }

    protected override void LateStep()
    {
        if (!manualUpdate)
            UpdateDirection();
    }

    public void SetTarget(Vector3 tpos) => (targetPosition, enableTarget) = (tpos, true);

    public void ResetTarget() => enableTarget = false;

    public void SetManualUpdate(bool sw) => manualUpdate = sw;

    public void UpdateDirection()
    {
        if (baseTransform == null || myTransform == null)
            return;

        var aside = baseTransform.Right;
        targetAngle = enableTarget ? AngleTo(targetPosition, myTransform.Position, baseTransform.Forward, baseTransform.Up, aside) : 0;
        var goal = Math.Min(Math.Max(targetAngle, -limitAngle), useLimitLowAngle ? limitLowAngle : limitAngle);
        nowAngle = Maths.MoveTowards(nowAngle, goal, rotationSpeed < 0 ? FullTurn : rotationSpeed * Time.Frame);

        if (resetUpdate)
            myTransform.LocalRotation = initLocalRotation;
        myTransform.Rotation = Maths.AngleAxis(nowAngle, aside) * myTransform.Rotation;
    }

    static float AngleTo(Vector3 target, Vector3 from, Vector3 ahead, Vector3 up, Vector3 aside)
    {
        var way = Maths.Normal(target - from);
        way -= aside * Vector3.Dot(aside, way);
        var angle = Maths.Angle(ahead, way);
        return Vector3.Dot(up, way) >= 0 ? -angle : angle;
    }
}

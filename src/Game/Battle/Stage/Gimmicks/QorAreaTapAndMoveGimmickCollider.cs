namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>One of the places; it may go round while the party is busy.</summary>
public class QorAreaTapAndMoveGimmickCollider : Component
{
    /// <summary>Seconds in which it reaches its orbit.</summary>
    const float StartTime = 1;

    public bool isRotateEnable;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed;
    public RotationDirection rotationDirection;

    /// <summary>Radius of the orbit, along the stage and up.</summary>
    public float radiusX, radiusY;

    /// <summary>Tilt of the orbit, in degrees.</summary>
    public float tiltX, tiltY, tiltZ;

    /// <summary>Where on its way it is.</summary>
    [Passing]
    float currentAngle, started;

    QorAreaTapAndMoveGimmick? gimmick;
    Vector3 centerPoint;

    public enum RotationDirection
    {
        Right = 0,
        Left = 1,
    }

    protected override void StartStep()
    {
        gimmick = Object.GetAbove<QorAreaTapAndMoveGimmick>();
        centerPoint = Transform.Position;
    }

    protected override void FrameStep()
    {
        if (!isRotateEnable || gimmick.Alive()?.isMoveEnable != true)
            return;
        started = Math.Min(started + Time.Frame / StartTime, 1);
        currentAngle += (rotationDirection == RotationDirection.Left ? rotationSpeed : -rotationSpeed) * Time.Frame;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(currentAngle));
        Transform.Position = centerPoint
            + Vector3.Transform(new Vector3(0, radiusY * sin, radiusX * cos), Maths.Euler(tiltX, tiltY, tiltZ)) * started;
    }

    protected override void TriggerStep(Collider other) => gimmick.Alive()?.NotifyEnter(other.BodyId, this);

    protected override void TriggerPartingStep(Collider other) => gimmick.Alive()?.NotifyExit(other.BodyId);
}

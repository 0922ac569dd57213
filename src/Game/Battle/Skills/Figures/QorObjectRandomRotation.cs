/*
 * Turns a node a little every frame. StartStep settles the node, its first pose, the speed and the
 * random axis once, and FrameStep then only applies them.
 */
namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Lets something spin.</summary>
public class QorObjectRandomRotation : Component
{
    public AxisType axisType;
    public bool startRandom;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeedMin = 360, rotationSpeedMax = 360;

    /// <summary>Its own node when there is none.</summary>
    public Transform? rotationTarget;

    float rotationSpeed;
    Vector3 rotationAxis;

    public enum AxisType
    {
        WorldRandom = 0,
        LocalX = 1,
        LocalY = 2,
        LocalZ = 3,
    }

    protected override void StartStep()
    {
        if (rotationTarget == null)
            rotationTarget = Transform;
        if (startRandom)
            rotationTarget.Rotation = Maths.Euler(Rand.Aside.Range(0f, 360), Rand.Aside.Range(0f, 360), Rand.Aside.Range(0f, 360));
        // Equal limits, as by default, give a fixed speed.
        rotationSpeed = Rand.Aside.Range(rotationSpeedMin, rotationSpeedMax);
        rotationAxis = new(Rand.Aside.Range(-1f, 1), Rand.Aside.Range(-1f, 1), Rand.Aside.Range(-1f, 1));
    }

    protected override void FrameStep()
    {
        // The target can be another object's node and may be gone before this component is.
        if (rotationTarget.Alive() is not { } node)
            return;
        // At 360 degrees a second, a frame of 1/60 second turns the node by 6 degrees.
        var degrees = rotationSpeed * Time.Frame;
        // Multiplying from the left turns around an axis of the world; multiplying from the right,
        // as below, turns around the node's own axis.
        if (axisType == AxisType.WorldRandom)
            node.Rotation = Maths.AngleAxis(degrees, rotationAxis) * node.Rotation;
        else
        {
            node.LocalRotation *= Maths.AngleAxis(degrees, axisType switch
            {
                AxisType.LocalX => Vector3.UnitX,
                AxisType.LocalY => Vector3.UnitY,
                _ => Vector3.UnitZ,
            });
        }
    }
}

namespace Vantoria.Game.Figures.Wearing;

/// <summary>Lets a child node hang and swing about this one, as a ribbon or a tail. For template authors; no template uses it yet.</summary>
public class QorAvatarJoint : Component
{
    const float ShortestLength = 0.001f;

    /// <summary>Degrees from which on nothing holds the node back.</summary>
    const float Free = 179;

    public Transform? target;

    /// <summary>Units a second, every second.</summary>
    public float gravity = -9.8f;

    /// <summary>0 keeps the node from moving along an axis of this one.</summary>
    public Vector3 moveLocalAxis = Vector3.One;

    /// <summary>Direction in which the node hangs at rest.</summary>
    public Vector3 limitAngleLocalAxis = new(0, -1, 0);

    /// <summary>Degrees from rest.</summary>
    public float limitAngle = 60;

    float originalLocalLength;
    Vector3 position, oldPosition, velocity;

    public Vector3 AxisForce(Vector3 force) => force;

    protected override void StartStep()
    {
        if (target == null || target.LocalPosition.Length() < ShortestLength)
        {
            Enabled = false;
            return;
        }
        originalLocalLength = target.LocalPosition.Length();
        position = oldPosition = target.Position;
    }

    // After the clips: they move this node, and the swing has to follow in the same frame.
    protected override void LateStep()
    {
        var passed = Time.Frame;
        if (passed <= 0 || target == null)
            return;

        velocity.Y += gravity * passed;
        position = Held(oldPosition + velocity * passed);
        velocity = (position - oldPosition) / passed;
        oldPosition = position;
        target.Position = position;
    }

    /// <summary>The nearest place that the joint allows.</summary>
    Vector3 Held(Vector3 place)
    {
        var node = Transform;
        var local = node.ToLocal(place) * moveLocalAxis;
        if (limitAngle < Free)
        {
            var angle = Maths.Angle(local, limitAngleLocalAxis);
            if (angle > limitAngle)
                local = Maths.Slerp(limitAngleLocalAxis * local.Length(), local, limitAngle / angle);
        }
        var origin = node.Position;
        return origin + Maths.Normal(node.ToWorld(local) - origin) * (originalLocalLength * node.WorldScale.X);
    }
}

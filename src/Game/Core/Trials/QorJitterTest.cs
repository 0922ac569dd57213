/*
 * Applies two velocity limits to the object's rigid body in every frame, so that values changed
 * while the scene runs take effect at once.
 */
namespace Vantoria.Game.Core.Trials;

/// <summary>Test scenes: tries out limits against a trembling body.</summary>
public class QorJitterTest : Component
{
    public float maxAngularVelocity = 10, maxDepenetrationVelocity = 100;

    RigidBody? body;

    protected override void CreationStep()
    {
        body = Get<RigidBody>();
        if (body == null)
            return;
        // Logged before FrameStep overwrites them, so the log shows the body's own limits.
        Log.Write($"{Name}:maxAngularVelocity->{body.MaxAngularVelocity}");
        Log.Write($"{Name}:maxDepenetrationVelocity->{body.MaxDepenetrationVelocity}");
        FrameStep();
    }

    protected override void FrameStep()
    {
        if (body == null)
            return;
        body.MaxAngularVelocity = maxAngularVelocity;
        body.MaxDepenetrationVelocity = maxDepenetrationVelocity;
    }
}

namespace Vantoria.Game.Core.Trials;

/// <summary>Test scenes: shoots its body.</summary>
public class QorForceTest : Component
{
    /// <summary>Degrees above the ground, and the impulse.</summary>
    public float forceAngle = -45, forcePower = 10;

    public void Shot() =>
        Get<RigidBody>()?.AddImpulse(Vector3.Transform(Vector3.UnitZ, Maths.AngleAxis(forceAngle, Vector3.UnitX)) * forcePower);
}

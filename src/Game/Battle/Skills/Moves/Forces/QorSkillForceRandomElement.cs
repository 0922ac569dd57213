/*
 * Draws a new strength and spin for each push, while the base class supplies the direction.
 */
namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Pushes its unit by chance harder or softer.</summary>
public class QorSkillForceRandomElement : PushingElement
{
    public float minforcePower, maxforcePower;
    public Vector3 minAngularPower, maxAngularPower;

    protected override bool Push(RigidBody body, Vector3 direction)
    {
        // One draw scales the whole vector, so chance changes the strength but not the direction.
        body.AddImpulse(direction * (Rand.Range(minforcePower, maxforcePower) * SizeFactor));
        return true;
    }

    /// <summary>
    /// Draws each axis separately, so the spin's axis varies too.
    /// </summary>
    protected override Vector3 GetSpin() => new(Rand.Range(minAngularPower.X, maxAngularPower.X), Rand.Range(minAngularPower.Y, maxAngularPower.Y),
        Rand.Range(minAngularPower.Z, maxAngularPower.Z));
}

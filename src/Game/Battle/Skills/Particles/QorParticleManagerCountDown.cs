namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>
/// Holds its particles by their speed, so that a countdown they show goes on exactly where it stood.
/// Available to template authors; no template uses it yet.
/// </summary>
public class QorParticleManagerCountDown : QorParticleManager
{
    protected override void enableTimeStop()
    {
        if (mode != 2)
            ChangeSpeed(1, 0);
    }

    protected override void disableTimeStop() => ChangeSpeed(0, 1);

    // Systems that were made faster or slower are left alone: their speed would be lost.
    void ChangeSpeed(float from, float to)
    {
        foreach (var system in particleSystems)
        {
            if (system != null && system.SimulationSpeed == from)
                system.SimulationSpeed = to;
        }
    }
}

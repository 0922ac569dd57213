/*
 * Plays, stops and pauses a prepared set of particle systems together; they are stopped on
 * creation, so a caller has to start them with Play.
 */
namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>Particles in front of a camera, which a stage plays by their number.</summary>
public class QorCameraParticle : Component
{
    public int particleID;

    /// <summary>Prepared.</summary>
    public ParticleSystem[] particleSystems = [];

    protected override void CreationStep() => Stop();

    public void Play()
    {
        foreach (var system in particleSystems)
            system.Play();
    }

    public void Stop()
    {
        foreach (var system in particleSystems)
            system.Stop();
    }

    public void Pause()
    {
        foreach (var system in particleSystems)
            system.Pause();
    }

    /// <summary>
    /// Replaces the whole array, with systems on inactive objects included; the other methods reach
    /// only what it holds.
    /// </summary>
    void editorSetup() => particleSystems = GetAllBelow<ParticleSystem>(inactive: true);
}

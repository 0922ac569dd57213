namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>All particles of one node of a model and of its children.</summary>
internal sealed class NodeParticles(Transform node)
{
    readonly List<ParticleSystem> all = [.. node.Object.GetAllBelow<ParticleSystem>()];

    public void Play() => Each(static particles =>
    {
        if (!particles.Playing)
            particles.Play(false);
    });

    public void Pause() => Each(static particles =>
    {
        if (particles.Playing)
            particles.Pause(false);
    });

    public void Emit() => Each(static particles => particles.EmissionOn = true);

    /// <summary>Also removes the particles that are already in the air.</summary>
    public void Hide() => Each(static particles =>
    {
        particles.EmissionOn = false;
        particles.Clear(false);
    });

    void Each(Action<ParticleSystem> act)
    {
        foreach (var particles in all)
        {
            if (particles != null)
                act(particles);
        }
    }
}

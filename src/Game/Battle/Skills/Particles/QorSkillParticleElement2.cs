namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Makes an effect each time it runs.</summary>
public class QorSkillParticleElement2 : ParticleElement
{
    /// <summary>At most one effect in its whole life, whatever its times say.</summary>
    public bool playOnlyOnce;

    internal bool donePlaying;

    public override void RunElement()
    {
        if (IsSilent || playOnlyOnce && donePlaying)
            return;
        playParticle();
        donePlaying = true;
    }

    /// <summary>Its effects stay where they are.</summary>
    public void UnlinkTracer() => ForEachEffect(static effect => effect.UnlinkTracer());
}

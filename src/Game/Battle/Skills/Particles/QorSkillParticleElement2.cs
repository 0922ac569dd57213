namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Makes an effect each time it runs.</summary>
public class QorSkillParticleElement2 : ParticleElement
{
    /// <summary>Plays one effect in the element's whole life, whatever its times say.</summary>
    public bool playOnlyOnce;

    bool donePlaying;

    // Derived classes do more with their effects.
    internal override bool LetsGo => GetType() == typeof(QorSkillParticleElement2) && linkMode == LinkMode.None && !particleFadeoutAtTheDestroy;

    public override void RunElement()
    {
        if (IsSilent || playOnlyOnce && donePlaying)
            return;
        playParticle();
        donePlaying = true;
    }

    public override void Recycle()
    {
        base.Recycle();
        donePlaying = false;
    }

    /// <summary>Its effects stay where they are.</summary>
    public void UnlinkTracer() => ForEachEffect(static effect => effect.UnlinkTracer());
}

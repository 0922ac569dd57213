namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Makes an effect each time it runs.</summary>
public class QorSkillParticleElement2 : ParticleElement
{
    /// <summary>Plays a single effect in the element's life, whatever its times are.</summary>
    public bool playOnlyOnce;

    bool donePlaying;

    // Derived classes do more with their effects.
    internal override bool LetsGo => GetType() == typeof(QorSkillParticleElement2) && linkMode == LinkMode.None && !particleFadeoutAtTheDestroy;

    public override void RunElement()
    {
        if (IsSilent || playOnlyOnce && donePlaying || GlowsInTheWay)
            return;
        playParticle();
        donePlaying = true;
    }

    /// <summary>What glows around a unit as long as that stands there would be as bright as ever while others are seen through it, or while it is hidden.</summary>
    bool GlowsInTheWay =>
        runCount < 0 && parentBattleController.Alive()?.GetAvatar() is { } figure && (figure.IsCleared || figure.renderLayer == (int)Layer.NoneDraw);

    public override void Recycle()
    {
        base.Recycle();
        donePlaying = false;
    }

    /// <summary>Detaches its effects from their targets; they stay where they are.</summary>
    public void UnlinkTracer() => ForEachEffect(static effect => effect.UnlinkTracer());
}

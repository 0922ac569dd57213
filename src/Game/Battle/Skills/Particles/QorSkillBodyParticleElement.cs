namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Ends the effects that belong to the owner's body.</summary>
public class QorSkillBodyParticleElement : QorSkillBaseElement2
{
    public ParticleMode particleMode;

    public enum ParticleMode
    {
        Stop = 0,

        /// <summary>Stops the emission; existing particles live on.</summary>
        EmissionOff = 1,
    }

    public override void RunElement()
    {
        if (!IsLive || parentSkillManagerScr.Alive()?.GetAvatar() is not { } avatar)
            return;
        if (particleMode == ParticleMode.Stop)
            avatar.StopBodyParticle();
        else
            avatar.EmissonOffBodyParticle();
    }
}

/*
 * Each run translates ParticleType into a state and hands it to the body particle component found
 * through the skill manager's battle controller.
 */
namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Switches the effects that belong to the owner's body on or off.</summary>
public class QorSkillBodyParticleControllElement2 : QorSkillBaseElement2
{
    public PARTICLE_TYPE ParticleType;

    public enum PARTICLE_TYPE
    {
        PLAY = 0,
        STOP = 1,
    }

    public override void RunElement()
    {
        // Without a manager, a battle controller or body particles, the run changes nothing.
        if (IsLive && parentSkillManagerScr.Alive()?.GetBattleController()?.SearchBodyParticle() is { } particles)
        {
            particles.UpdateParticleState(ParticleType == PARTICLE_TYPE.PLAY
                ? QorBodyParticleControllComponent.PARTICLE_STATE.PLAY : QorBodyParticleControllComponent.PARTICLE_STATE.STOP);
        }
    }
}

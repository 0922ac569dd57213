namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Makes effects that stand still with the skill.</summary>
public class QorSkillHitStopParticleElement2 : ParticleElement
{
    /// <summary>Seconds after which an effect goes on, even if its skill has ended.</summary>
    const float LongestStop = 2;

    public override void RunElement()
    {
        if (!IsSilent)
            playParticle();
    }

    public override void PauseAnimation()
    {
        base.PauseAnimation();
        ForEachEffect(static effect => effect.SetTimeStop(LongestStop));
    }

    public override void RestartAnimation()
    {
        base.RestartAnimation();
        ForEachEffect(static effect => effect.ResetTimeStop());
    }
}

namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Ends all effects whose names begin with a prefix, also those of other skills.</summary>
public class QorSkillParticleStopElement : QorSkillBaseElement2
{
    public string particleName = "";
    public QorSkillPoolManager.ParticleStopMode stopMode;

    public override void RunElement()
    {
        if (!recoveryFlag)
            QorSkillPoolManager.Instance.Alive()?.RemoveParticleManager(particleName, stopMode);
    }
}

namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Lets the effects of another element stay where they are.</summary>
public class QorSkillParticleUnlinkElement : QorSkillBaseElement2
{
    public QorSkillParticleElement2? targetParticleElement;

    public override void RunElement()
    {
        if (!recoveryFlag && !onceFlag)
            targetParticleElement.Alive()?.UnlinkTracer();
    }
}

namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Makes an effect that can follow any node of the skill.</summary>
public class QorSkillExParticleElement2 : ParticleElement
{
    /// <summary>Link target that replaces the owner.</summary>
    public Transform? linkTarget;

    public override void RunElement()
    {
        if (!IsSilent)
            playParticle();
    }

    protected override void Link(QorObjectTracer2 tracer, QorSkillManager2 owner)
    {
        if (linkTarget != null)
            tracer.SetTraceTarget(linkTarget, Transform, linkMode, linkNodeName, true, Offset, rotationFix);
        else
            base.Link(tracer, owner);
    }
}

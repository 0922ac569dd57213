namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Lets an effect follow the size of the node that its tracer follows. For whoever builds templates; none uses it so far.</summary>
public class QorSkillParticleScaling : ParticleScaling
{
    /// <summary>Prepared.</summary>
    public QorObjectTracer2? tracer;

    /// <summary>In place of the traced one.</summary>
    public Transform? targetTransform;

    // The first node that the tracer has counts for good.
    protected override Transform? Followed => targetTransform != null ? targetTransform : targetTransform = tracer.Alive()?.TraceTransform;

    protected override void editorSetup()
    {
        base.editorSetup();
        tracer = Get<QorObjectTracer2>();
    }
}

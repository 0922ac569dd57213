namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Scales an effect with the node that its tracer follows. Available to template authors; no template uses it yet.</summary>
public class QorSkillParticleScaling : ParticleScaling
{
    /// <summary>Prepared.</summary>
    public QorObjectTracer2? tracer;

    /// <summary>Node whose scale is used in place of the traced one.</summary>
    public Transform? targetTransform;

    // The first node that the tracer has counts for good.
    protected override Transform? Followed => targetTransform != null ? targetTransform : targetTransform = tracer.Alive()?.TraceTransform;

    protected override void editorSetup()
    {
        base.editorSetup();
        tracer = Get<QorObjectTracer2>();
    }
}

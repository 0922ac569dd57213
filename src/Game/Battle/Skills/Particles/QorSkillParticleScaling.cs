namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Scales an effect with the node that its tracer follows.</summary>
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
        // Its manager may only be prepared later, and takes the same one.
        tracer = Object.Get<QorObjectTracer2>() ?? Object.Add<QorObjectTracer2>();
    }
}

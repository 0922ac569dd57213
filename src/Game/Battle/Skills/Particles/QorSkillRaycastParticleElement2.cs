/*
 * Casts a ray forward from the element on each run and plays an effect at the point it strikes.
 * SetupElement has the tracer link the element to the owner's model, RunElement stores the hit
 * that Place reads, and nextTime spaces the effects out.
 */
namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Sparks where a beam strikes something.</summary>
public class QorSkillRaycastParticleElement2 : ParticleElement
{
    /// <summary>Seconds between two effects, at least.</summary>
    const float LeastInterval = 0.02f;

    public float range = 30;

    /// <summary>Layers that the beam strikes.</summary>
    public int hitMask = -1;

    /// <summary>Prepared.</summary>
    public QorObjectTracer2? tracerScr;

    float nextTime;

    Vector3 hit;

    protected override Vector3 Place => hit + Offset;

    protected override void editorSetup()
    {
        base.editorSetup();
        tracerScr = Object.Get<QorObjectTracer2>();
    }

    public override void SetupElement()
    {
        nextTime = 0;
        if (tracerScr.Alive() is { } tracer && parentSkillManagerScr.Alive()?.GetAvatar() is { } avatar)
            tracer.SetTraceTarget(avatar, Transform, linkMode, linkNodeName, false, 0, false);
    }

    public override void RunElement()
    {
        if (recoveryFlag || nextTime > Time.Now || !PhysicsWorld.RayCast(Transform.Position, Transform.Forward, out var struck, range, hitMask))
            return;
        hit = struck.Point;
        playParticle();
        // Set only after a strike, so a beam that misses is tested again on the next run; with a
        // runIntervalTime of 0, 0.02 seconds still apply.
        nextTime = Time.Now + Math.Max(runIntervalTime, LeastInterval);
    }

    protected override void Attach(SceneObject effect) { }
}

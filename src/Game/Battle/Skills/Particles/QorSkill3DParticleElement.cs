namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Makes effects that are seen through the lens of the planets on the world map.</summary>
public class QorSkill3DParticleElement : QorSkillParticleElement2
{
    /// <summary>Effects that play up to this long are ended by others.</summary>
    const float EndlessPlayTime = 0.01f;

    SceneObject? particlePrefab;
    QorIThreeDimensionalBehaviour? renderingData;
    bool initialized;

    public override void RunElement()
    {
        if (recoveryFlag)
            return;
        if (!initialized)
        {
            initialized = true;
            renderingData = GetSkillManager()?.Get<QorIThreeDimensionalBehaviour>();
            particlePrefab = FindTemplate(getparticleName());
            ApplyPerspectiveRendering();
        }
        if (!onceFlag)
            playParticle();
    }

    public override void EndElement() => ForEachEffect(static effect =>
    {
        if (effect.playTime <= EndlessPlayTime)
            Destroy(effect.Object);
    });

    protected override void playParticle() => MakeEffect(particlePrefab);

    /// <summary>Changes the materials of the template, so it holds for every later effect.</summary>
    protected virtual void ApplyPerspectiveRendering()
    {
        if (renderingData is null || particlePrefab == null || particlePrefab.Get<QorParticleManager>() is not { } effect)
            return;
        var eye = renderingData.PerspectiveCameraPos;
        foreach (var renderer in effect.particleSystemRenderers)
        {
            if (renderer.Alive()?.SharedMaterial.Alive() is not { } material)
                continue;
            material.SetKeyword("ManualProjection", true);
            material.SetMatrix("_ManualViewMatrix", renderingData.ViewMatrix);
            material.SetMatrix("_ManualProjectionMatrix", renderingData.PerspectiveMatrix);
            material.SetFloats("_projectionCameraPos", [eye.X, eye.Y, eye.Z]);
        }
    }
}

namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>On an effect: its particles are hidden and shown with the model that it belongs to.</summary>
public class QorSkillAdjustParticleLayerToAvatar : Component
{
    /// <summary>Those with particles.</summary>
    public SceneObject?[] targetObject = [];

    ParticleScaling[] particles = [];
    int nowLayer;
    QorAvatar? targetAvatar;

    protected override void CreationStep() => particles = [.. targetObject.SelectMany(o => o.Alive()?.GetAll<ParticleScaling>() ?? [])];

    protected override void FrameStep() => UpdateLayer();

    public void SetTargetAvatar(QorAvatar? avatar) => targetAvatar = avatar;

    void UpdateLayer()
    {
        if (targetAvatar == null || targetAvatar.renderLayer == nowLayer)
            return;
        nowLayer = targetAvatar.renderLayer;
        SetRendererLayer(nowLayer);
    }

    public void SetRendererLayer(int setlayer)
    {
        foreach (var group in particles)
            group.Alive()?.SetRendererLayer(setlayer);
    }
}

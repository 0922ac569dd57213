namespace Vantoria.Game.Ui;

/// <summary>Particles that look different when their owner faces the other way. For template authors; no template uses it yet.</summary>
public class QorDirectionMaterialSwitcher : Component
{
    public Material? rightMaterial, leftMaterial;

    BodyDir dir;

    Transform myTransform;
    ParticleRenderer? myParticleRenderer;

    public enum BodyDir
    {
        None = 0,
        Right = 1,
        Left = 2,
    }

    protected override void CreationStep()
    {
        myTransform = Transform;
        myParticleRenderer = Get<ParticleRenderer>();
        Enabled = myParticleRenderer != null;
        dir = BodyDir.None;
    }

    protected override void FrameStep()
    {
        var facing = myTransform.Forward.Z >= 0 ? BodyDir.Right : BodyDir.Left;
        if (facing == dir)
            return;
        dir = facing;
        myParticleRenderer!.SharedMaterial = facing == BodyDir.Right ? rightMaterial : leftMaterial;
    }
}

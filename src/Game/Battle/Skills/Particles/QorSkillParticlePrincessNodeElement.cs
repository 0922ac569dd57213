namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Finds the footprints of each princess: her bodies name them in two ways.</summary>
public class QorSkillParticlePrincessNodeElement : QorSkillParticleElement2
{
    const string Footsteps = "Bip01 Footsteps", OtherFootsteps = "Bip001 Footsteps";

    protected override void Link(QorObjectTracer2 tracer, QorSkillManager2 owner)
    {
        if (linkNodeName == Footsteps && owner.GetAvatar() is { } avatar && avatar.GetNode(Footsteps) == null)
            linkNodeName = OtherFootsteps;
        base.Link(tracer, owner);
    }
}

namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Makes an effect that is cut off at a plane of the owner's model.</summary>
public class QorSkillParticleBabyloneElement : QorSkillParticleElement2
{
    public string cutOutNodeName = "";

    protected override void playParticle()
    {
        base.playParticle();
        if (effIds.Count > 0 && QorSkillPoolManager.Instance.Alive()?.GetParticleManager(effIds[0])?.Get<QorBabyloneDirection>() is { } plane
            && GetBattleController()?.myAvatar.Alive() is { } avatar)
        {
            plane.targetNode = avatar.GetNode(cutOutNodeName);
        }
    }
}

namespace Vantoria.Game.Resources;

/// <summary>Lets the effects of a model follow its size.</summary>
public class QorAvatarParticleScaling : ParticleScaling
{
    protected override Transform Followed => Transform;
}

namespace Vantoria.Game.Figures;

/// <summary>Lets the effects of a model follow its size.</summary>
public class QorAvatarParticleScaling : ParticleScaling
{
    protected override Transform Followed => Transform;
}

namespace Vantoria.Game.Battle.Skills;

/// <summary>An effect: how long it plays, how it fades and what it follows.</summary>
public partial class QorParticleManager : QorAssetBundleCollection
{
    public void RunFadeOut() => Destroy(Object);

    public void ForceDestroyParticle() => Destroy(Object);
}

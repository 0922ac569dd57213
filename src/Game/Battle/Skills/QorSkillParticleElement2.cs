namespace Vantoria.Game.Battle.Skills;

/// <summary>Plays an effect.</summary>
public partial class QorSkillParticleElement2 : QorSkillBaseElement2
{
    internal readonly List<int> effIds = [];

    /// <summary>What it has made stays where it is.</summary>
    public void UnlinkTracer()
    {
        foreach (var id in effIds)
            QorSkillPoolManager.Instance.Alive()?.GetParticleManager(id)?.UnlinkTracer();
    }
}

namespace Vantoria.Game.Battle.Cameras;

/// <summary>Sends bullets out of a stage.</summary>
public partial class QorStageBulletSpawn : Component
{
    public void StartTimeStop() { }

    public void EndTimeStop() { }
}

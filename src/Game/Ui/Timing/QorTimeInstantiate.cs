namespace Vantoria.Game.Ui.Timing;

/// <summary>Spawns an object after a delay. For template authors; no template uses it yet.</summary>
public class QorTimeInstantiate : Component
{
    public SceneObject? spawnObject;

    /// <summary>Seconds.</summary>
    public float spawnTime = 10;

    protected override void CreationStep()
    {
        if (spawnObject != null)
            CallLater(nameof(spawn), spawnTime);
    }

    void spawn() => Instantiate(spawnObject, Transform.Position, Transform.Rotation);
}

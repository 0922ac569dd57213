namespace Vantoria.Game.Core.Pools;

/// <summary>The copies of one template in a pool that can be switched on; the free ones lie below it.</summary>
public class ObjectPool : Component
{
    internal SceneObject template;

    // An object that was in use before is restarted.
    readonly Queue<(SceneObject Object, bool Restarts)> pool = [];

    public SceneObject Template => template;

    public int Count => pool.Count;

    /// <summary>With <paramref name="poolOnly"/> a new one is put aside for later.</summary>
    public SceneObject Instanciate(Vector3 position, Quaternion rotation, bool poolOnly)
    {
        if (!poolOnly && pool.TryDequeue(out var free))
        {
            free.Object.Transform.Parent = null;
            free.Object.Transform.Position = position;
            free.Object.Transform.Rotation = rotation;
            free.Object.SetActiveTree(true);
            if (free.Restarts)
                free.Object.Send(nameof(StartStep));
            return free.Object;
        }

        var made = Instantiate(template, position, rotation);
        if (poolOnly)
        {
            made.Transform.Parent = Transform;
            made.SetActiveTree(false);
            pool.Enqueue((made, false));
        }
        return made;
    }

    public void Recycle(SceneObject o)
    {
        if (o.Transform.Parent == Transform)
            return;
        o.Send("Recycle");
        o.SetActiveTree(false);
        o.Transform.AttachTo(Transform);
        o.Transform.LocalScale = Vector3.One;
        pool.Enqueue((o, true));
    }
}

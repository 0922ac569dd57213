namespace Vantoria.Game.Core.Pools;

/// <summary>Pools objects that appear and disappear often in a battle: numbers, banners, balloons, dropped items.</summary>
public class QorObjectPoolManager : Component
{
    static QorObjectPoolManager? instance;

    readonly Dictionary<int, QorObjectPoolGroup> id2group = [];

    // Given back after a delay.
    readonly List<(SceneObject Object, float Remaining)> waiting = [];

    public static QorObjectPoolManager Instance => Objects.Only(ref instance);

    protected override void CreationStep() => instance = this;

    protected override void FrameStep()
    {
        for (var i = 0; i < waiting.Count;)
        {
            var (o, remaining) = waiting[i];
            if (remaining > Time.Frame)
            {
                waiting[i++] = (o, remaining - Time.Frame);
                continue;
            }
            waiting.RemoveAt(i);
            // The object may have been destroyed while it was in use.
            if (o != null)
                Despawn(o);
        }
    }

    protected override void DestructionStep()
    {
        if (instance == this)
            instance = null;
    }

    /// <summary>Spawns a pooled object. Without a parent a reused one stays below the pool.</summary>
    public SceneObject? Spawn(SceneObject? template, Vector3 position, Quaternion rotation, Transform? parent)
    {
        if (template != null)
            return Group(template).ObjectSpawn(template, position, rotation, parent);
        Log.Error("生成オブジェクトがNullです!!");
        return null;
    }

    public SceneObject? Spawn(SceneObject? template) => Spawn(template, Vector3.Zero, Quaternion.Identity, null);

    /// <summary>Returns an object to its pool; objects of no pool are destroyed.</summary>
    public void Despawn(SceneObject? o)
    {
        if (o == null)
        {
            Log.Error("破棄オブジェクトがNullです!!");
            return;
        }
        if (Waiting(o) is >= 0 and var place)
            waiting.RemoveAt(place);
        if (o.Get<QorObjectPoolRequest>() is not { } request)
        {
            Destroy(o);
        }
        else if (id2group.TryGetValue(request.templateId, out var group))
        {
            group.ObjectDespawn(o);
        }
        else
        {
            Log.Error($"再利用管理グループIDが見つかりません!->{o.Name}");
            Destroy(o);
        }
    }

    /// <summary>Despawns after so many seconds; a later call replaces the time.</summary>
    public void Despawn(SceneObject o, float delayTime)
    {
        if (Waiting(o) is >= 0 and var place)
            waiting[place] = (o, delayTime);
        else
            waiting.Add((o, delayTime));
    }

    /// <summary>Sees to so many free ones, at once or one in each frame.</summary>
    public void PrePooled(SceneObject? template, int count, bool delayPool)
    {
        if (template != null && count > 0)
            Group(template).PrePooled(template, count, delayPool);
    }

    /// <summary>Despawns all objects with a pending delay in the next frame.</summary>
    public void ClearDespawnObjects()
    {
        for (var i = 0; i < waiting.Count; i++)
            waiting[i] = (waiting[i].Object, 0);
    }

    /// <summary>Makes a new one, outside any pool.</summary>
    public SceneObject? CreatePooled(SceneObject? owner, SceneObject? template, Vector3 position, Quaternion rotation)
    {
        if (template == null)
        {
            Log.Warn("CreatePooled(). prefab is null!");
            return null;
        }
        if (owner == null)
        {
            Log.Warn("CreatePooled(). parent is null!");
            return null;
        }
        return Instantiate(template, position, rotation);
    }

    public SceneObject? CreatePooled(SceneObject? owner, SceneObject? template) =>
        CreatePooled(owner, template, Vector3.Zero, Quaternion.Identity);

    public void DestroyPooled(SceneObject? o)
    {
        if (o == null)
            Log.Warn("DestroyPooled(). obj is null!");
        else
            Destroy(o);
    }

    int Waiting(SceneObject o)
    {
        for (var i = 0; i < waiting.Count; i++)
        {
            if (waiting[i].Object == o)
                return i;
        }
        return -1;
    }

    QorObjectPoolGroup Group(SceneObject template)
    {
        if (!id2group.TryGetValue(template.Id, out var group))
        {
            group = Object.Child(template.Name).With<QorObjectPoolGroup>();
            group.templateId = template.Id;
            id2group.Add(template.Id, group);
        }
        return group;
    }
}

/*
 * Lends copies of one template, keeping each in spawnList while in use and in despawnList while
 * free. ObjectSpawn instantiates only when no free copy is left, and ObjectDespawn puts the object
 * back in the queue. QorObjectPoolManager sets templateId before the first call, because Mark
 * copies it into new objects and the manager finds the group by it on return.
 */
using System.Collections;

namespace Vantoria.Game.Core.Pools;

/// <summary>The copies of one template; the free ones lie inactive below it.</summary>
public class QorObjectPoolGroup : Component
{
    /// <summary>The template's id.</summary>
    internal int templateId;

    /// <summary>Free, the one that has rested longest first.</summary>
    internal readonly Queue<SceneObject> despawnList = [];

    /// <summary>Objects in use.</summary>
    readonly HashSet<SceneObject> spawnList = [];

    /// <summary>Spawns an object. Only a reused one gets OnObjectSpawn; a new one runs its own start steps.</summary>
    public SceneObject? ObjectSpawn(SceneObject? template, Vector3 position, Quaternion rotation, Transform? parent)
    {
        if (template == null)
        {
            ReportMissing();
            return null;
        }

        while (despawnList.TryDequeue(out var free))
        {
            // A free object may have been destroyed while it rested; its entry is dropped and the
            // next one tried.
            if (free == null)
                continue;
            spawnList.Add(free);
            free.Transform.Position = position;
            free.Transform.Rotation = rotation;
            if (parent != null)
                free.Transform.Parent = parent;
            free.SetActive(true);
            free.SendDown("OnObjectSpawn", templateId);
            return free;
        }

        var made = Instantiate(template, position, rotation);
        if (parent != null)
            made.Transform.Parent = parent;
        Mark(made);
        spawnList.Add(made);
        return made;
    }

    /// <summary>
    /// Only objects listed in spawnList are accepted. A second entry in the queue would lend one
    /// object to two callers.
    /// </summary>
    public void ObjectDespawn(SceneObject o)
    {
        // Given back twice.
        if (!spawnList.Remove(o))
            return;
        despawnList.Enqueue(o);
        // Sent while the object is still active, mirroring ObjectSpawn, which activates first and
        // then sends.
        o.SendDown("OnObjectDespawn", templateId);
        o.SetActive(false);
        o.Transform.Parent = Transform;
    }

    public void PrePooled(SceneObject template, int count, bool delayPool)
    {
        if (delayPool)
        {
            StartRoutine(delayPooled(template, count));
            return;
        }
        // The count is a target for free copies: with 3 free and 5 wanted, 2 are made.
        for (var missing = count - despawnList.Count; missing > 0; missing--)
            PrePool(template);
    }

    void PrePool(SceneObject? template)
    {
        // In a delayed fill the template can vanish between frames, so it is tested for each copy.
        if (template == null)
        {
            ReportMissing();
            return;
        }
        var made = Instantiate(template);
        Mark(made);
        made.SetActive(false);
        made.Transform.Parent = Transform;
        despawnList.Enqueue(made);
    }

    IEnumerator delayPooled(SceneObject template, int count)
    {
        // The shortfall is worked out once, when the routine starts; copies lent or returned
        // during later frames don't change it.
        for (var missing = count - despawnList.Count; missing > 0; missing--)
        {
            PrePool(template);
            yield return null;
        }
    }

    void Mark(SceneObject made) => made.With<QorObjectPoolRequest>(request => request.templateId = templateId);

    void ReportMissing() => Log.Error($"対象プレハブがnullです!!->{Name}");
}

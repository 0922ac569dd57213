/*
 * Hands out and takes back scene objects, through one ObjectPool per template while
 * poolManagerEnabled is set. PrePooled and CreatePooled then go through Make, which finds or
 * builds the pool and notes in instance2pool where each object belongs. DestroyPooled follows that
 * note back to the pool.
 */
namespace Vantoria.Game.Core.Pools;

/// <summary>
/// Pools that can be switched on; until then objects are simply made and destroyed. It comes into the scene by itself.
/// Nothing uses it yet.
/// </summary>
public class ObjectPoolManager : Component
{
    static ObjectPoolManager? instance;

    readonly Dictionary<SceneObject, ObjectPool> template2pool = [], instance2pool = [];

    bool poolManagerEnabled;

    public static ObjectPoolManager Instance
    {
        get
        {
            if (instance == null)
                instance = new SceneObject(nameof(ObjectPoolManager)).Add<ObjectPoolManager>();
            return instance;
        }
    }

    protected override void QuitStep() => instance = null;

    public static void EnablePoolManager() => Instance.poolManagerEnabled = true;

    public static void DisablePoolManager() => Instance.poolManagerEnabled = false;

    public static void DeleteAll()
    {
        foreach (var holder in Instance.Transform)
            Destroy(holder.Object);
        Instance.Transform.DetachChildren();
        Instance.template2pool.Clear();
        // Objects still in use lose their note here, so a later DestroyPooled destroys them
        // instead of recycling them.
        Instance.instance2pool.Clear();
    }

    /// <summary>Adds so many free ones.</summary>
    public static void PrePooled(SceneObject? template, int count)
    {
        if (template == null || !Instance.poolManagerEnabled)
            return;
        // The count is added to what is there: two calls with 5 leave 10 free if none is taken
        // between.
        for (var i = 0; i < count; i++)
            Instance.Make(template, Vector3.Zero, Quaternion.Identity, poolOnly: true);
    }

    public static SceneObject? CreatePooled(SceneObject? template) => CreatePooled(template, Vector3.Zero, Quaternion.Identity);

    public static SceneObject? CreatePooled(SceneObject? template, Vector3 position, Quaternion rotation)
    {
        if (template == null)
            return null;
        return Instance.poolManagerEnabled
            ? Instance.Make(template, position, rotation, poolOnly: false)
            : Instantiate(template, position, rotation);
    }

    public static void DestroyPooled(SceneObject? o)
    {
        if (o == null)
            return;
        // An object made while the pools were off has no note, so it is destroyed even if they are
        // on now.
        if (Instance.poolManagerEnabled && Instance.instance2pool.TryGetValue(o, out var pool))
            pool.Recycle(o);
        else
            Destroy(o);
    }

    /// <summary>
    /// Counts free objects only, not those in use, and builds no pool for an unknown template.
    /// </summary>
    public static int getPoolCount(SceneObject template) =>
        Instance.template2pool.TryGetValue(template, out var pool) ? pool.Count : 0;

    SceneObject Make(SceneObject template, Vector3 position, Quaternion rotation, bool poolOnly)
    {
        if (!template2pool.TryGetValue(template, out var pool))
        {
            pool = Object.Child(template.Name + " Pool").With<ObjectPool>(made => made.template = template);
            pool.Object.SetActive(false);
            template2pool.Add(template, pool);
        }
        var o = pool.Instanciate(position, rotation, poolOnly);
        // Set by index because a reused object already has an entry, on which Add would throw.
        instance2pool[o] = pool;
        return o;
    }
}

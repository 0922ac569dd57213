/*
 * Fills the pool in StartStep if recycle is set, then setSpawn creates a random template near this
 * object and schedules itself again, so spawning has no end of its own.
 */
namespace Vantoria.Game.Ui.Timing;

/// <summary>Keeps the object pool busy, to be watched. For template authors; no template uses it yet.</summary>
public class QorRecycleTest : Component
{
    /// <summary>Seconds.</summary>
    public float startTime = 3;

    public SceneObject[] testPrefabs = [];
    public bool recycle = true;
    public int recycleInitCount = 10;

    /// <summary>
    /// setSpawn draws an index into testPrefabs, which an empty array cannot give.
    /// </summary>
    protected override void CreationStep() => Enabled = testPrefabs.Length > 0;

    protected override void StartStep()
    {
        if (recycle && recycleInitCount > 0)
            foreach (var template in testPrefabs)
                QorObjectPoolManager.Instance.PrePooled(template, recycleInitCount, false);
        CallLater(nameof(setSpawn), startTime);
    }

    void setSpawn()
    {
        var template = testPrefabs[Rand.Range(0, testPrefabs.Length)];
        var place = Transform.Position + new Vector3(0, Rand.Range(-5f, 5), Rand.Range(-10f, 10));
        if (recycle)
            QorObjectPoolManager.Instance.CreatePooled(null, template, place, Quaternion.Identity);
        else
            Instantiate(template, place, Quaternion.Identity);
        // Each call books just one successor, so the gap is drawn anew every time.
        CallLater(nameof(setSpawn), Rand.Range(0.01f, 0.1f));
    }
}

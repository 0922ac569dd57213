using System.Diagnostics.CodeAnalysis;

namespace Vantoria.Game.Ui.RowPools;

/// <summary>Keeps the rows of one kind of list that are not in use, below its own object. Pools only grow.</summary>
public abstract class RowPoolManager<T> : Component where T : RowPoolManager<T>
{
    /// <summary>Logs now and then how many rows are in use; only in development.</summary>
    public bool DrawCount;

    /// <summary>Seconds between two logs.</summary>
    public float CheckInterval = 3;

    /// <summary>Rows in use.</summary>
    internal int CreateIconCount;

    float CheckTime;

    static T? instance;

    public static T Instance => Objects.Only(ref instance);

    private protected virtual string CountText => "CreateIconCount -> ";

    protected override void CreationStep()
    {
        instance = (T)this;
        DrawCount &= App.IsDebugBuild;
    }

    protected override void FrameStep()
    {
        if (!DrawCount || Time.Now - CheckTime <= CheckInterval)
            return;
        CheckTime = Time.Now;
        QorLogManager.Instance.Alive()?.Log(CountText + CreateIconCount);
    }

    /// <summary>The row that was given back longest ago, or a new one.</summary>
    SceneObject? HandOut(List<SceneObject> pool, SceneObject? template)
    {
        var row = TakeFirst(pool);
        if (row == null)
            row = Instantiate(template, Transform);
        if (row == null)
            return null;
        row.Transform.LocalScale = Vector3.One;
        CreateIconCount++;
        return row;
    }

    private protected static SceneObject? TakeFirst(List<SceneObject> pool)
    {
        while (pool.Count > 0)
        {
            var row = pool[0];
            pool.RemoveAt(0);
            if (row != null)
                return row;
        }
        return null;
    }

    /// <summary>The list moves it to its own place.</summary>
    private protected SceneObject? HandOutActive(List<SceneObject> pool, SceneObject? template) => HandOut(pool, template, Transform, active: true);

    private protected SceneObject? HandOut(List<SceneObject> pool, SceneObject? template, Transform parent, bool active)
    {
        var row = HandOut(pool, template);
        if (row == null)
            return null;
        row.Transform.SetParent(parent, keepWorld: false);
        row.SetActive(active);
        return row;
    }

    private protected void GiveBack(List<SceneObject> pool, SceneObject? row)
    {
        if (!Keep(pool, row, "Double destruction of the menu !!"))
            return;
        if (ResetsRotation)
            row.Transform.LocalRotation = Quaternion.Identity;
        Clear(row);
        row.SetActive(false);
    }

    private protected void DestroyAll(List<SceneObject> pool)
    {
        CreateIconCount = 0;
        foreach (var row in pool)
        {
            Clear(row);
            Destroy(row);
        }
        pool.Clear();
    }

    private protected virtual bool ResetsRotation => true;

    /// <summary>Resets the values that the list has set on a row.</summary>
    private protected virtual void Clear(SceneObject row) { }

    /// <summary>False when there is nothing to take back.</summary>
    private protected bool Keep(List<SceneObject> pool, [NotNullWhen(true)] SceneObject? row, string warning)
    {
        if (row == null)
            return false;
        // Only children of this object can be in the pool; checking that first spares most searches.
        if (row.Transform.Parent == Transform && pool.Contains(row))
        {
            if (App.IsDebugBuild)
                Log.Warn(warning);
            return false;
        }
        pool.Add(row);
        row.Transform.SetParent(Transform, keepWorld: false);
        CreateIconCount--;
        return true;
    }
}

/*
 * Tests two object pools on one template: QorObjectPoolManager, made anew in each run, and the
 * static ObjectPoolManager, which has to be switched on. The nested Pooled component writes down
 * which messages an object got, and in which order.
 */
namespace Vantoria.Game.Tests;

public class PoolTests
{
    readonly SceneObject template = Author.Template("Number", o => o.With<Pooled>());

    [Fact]
    public void A_battle_reuses_what_has_rested_longest()
    {
        using var run = new HeadlessRun();
        var pools = run.Make<QorObjectPoolManager>();
        SceneObject a = pools.Spawn(template)!, b = pools.Spawn(template)!;
        Assert.Null(a.Transform.Parent);

        pools.Despawn(b, 2);
        // The later call replaces the delay of 2 seconds: b is still there after 0.4 seconds and
        // gone after 0.6.
        pools.Despawn(b, 0.5f);
        pools.Despawn(a);
        run.Seconds(0.4f);
        Assert.True(b.Active);
        run.Seconds(0.2f);
        Assert.Equal((false, false), (a.Active, b.Active));

        var parent = new SceneObject("Unit").Transform;
        // a went to rest at once and b half a second later, so a comes back first.
        Assert.Same(a, pools.Spawn(template, new(1, 2, 3), Quaternion.Identity, parent));
        Assert.Equal((true, new Vector3(1, 2, 3), parent), (a.Active, a.Transform.Position, a.Transform.Parent));
        // The spawn that made the object is not told to it, only its reuse.
        Assert.Equal(["despawned", "spawned"], a.Get<Pooled>()!.Heard);

        pools.Despawn(a, 10);
        // Ends the wait of 10 seconds; one frame is enough.
        pools.ClearDespawnObjects();
        run.Frames(1);
        Assert.False(a.Active);
    }

    [Fact]
    public void Pools_are_filled_before_the_battle_and_survive_lost_objects()
    {
        using var run = new HeadlessRun();
        var pools = run.Make<QorObjectPoolManager>();
        pools.PrePooled(template, 2, delayPool: false);
        var group = pools.GetBelow<QorObjectPoolGroup>()!;
        // The number is a total, not an addition: with 2 there already, one more is made at once
        // and the last two in the following frames.
        pools.PrePooled(template, 5, delayPool: true);
        Assert.Equal(3, group.despawnList.Count);
        run.Frames(5);
        Assert.Equal(5, group.despawnList.Count);

        // The next in line is destroyed behind the pool's back, and Spawn must still give a live
        // object.
        Objects.DestroyNow(group.despawnList.Peek());
        Assert.True(pools.Spawn(template)!.Active);
        var lost = pools.Spawn(template)!;
        pools.Despawn(lost, 0.1f);
        // Destroyed while its despawn is waiting; when the time comes, that must not raise an
        // error.
        Objects.DestroyNow(lost);
        run.Seconds(0.2f);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void The_other_pools_work_only_when_switched_on()
    {
        using var run = new HeadlessRun();
        // Before EnablePoolManager this does nothing, so the count stays 0.
        ObjectPoolManager.PrePooled(template, 5);
        Assert.Equal(0, ObjectPoolManager.getPoolCount(template));

        ObjectPoolManager.EnablePoolManager();
        ObjectPoolManager.PrePooled(template, 1);
        var o = ObjectPoolManager.CreatePooled(template)!;
        run.Frames(2);
        ObjectPoolManager.DestroyPooled(o);
        // A second return must not put the object in twice, or two callers could get the same one.
        ObjectPoolManager.DestroyPooled(o);
        Assert.Equal((1, false), (ObjectPoolManager.getPoolCount(template), o.Active));
        Assert.Same(o, ObjectPoolManager.CreatePooled(template));
        // No frame has passed since the reuse, so CreatePooled itself brings about the second
        // start.
        Assert.Equal(["started", "recycled", "started"], o.Get<Pooled>()!.Heard);

        // The pool is static and outlives the run, so it is emptied here.
        ObjectPoolManager.DeleteAll();
        Assert.Equal(0, ObjectPoolManager.getPoolCount(template));
    }

    /// <summary>
    /// Nothing here calls the private methods: the pools reach them by name, so a renamed one would
    /// no longer be heard.
    /// </summary>
    sealed class Pooled : Component
    {
        internal List<string> Heard { get; } = [];

        protected override void StartStep() => Heard.Add("started");

        void OnObjectSpawn(int id) => Heard.Add("spawned");

        void OnObjectDespawn(int id) => Heard.Add("despawned");

        void Recycle() => Heard.Add("recycled");
    }
}

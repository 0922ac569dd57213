using Vantoria.Content.Preview;

namespace Vantoria.Bench;

/// <summary>A screen of the packed game in a window, with the tables and without a server.</summary>
abstract class RoomBenchmark(string what, double mark) : Benchmark(what, mark)
{
    readonly Matrix4x4[] plain = new Matrix4x4[20_000];
    BattleGround? ground;

    public override bool IsOneThread => true;

    public override void Prepare()
    {
        BattleGround.PutBesideProgram(PackedWorld.Folder);
        PrepareWindow();
        ground = new(PackedWorld.Folder, 1, window: true, isPlayed: true);
        App.TargetFrameRate = 100_000;
        ground.UsePackedBundles();
        var world = new SceneObject("World").Add<QorNewItemGetTest>();
        while (!world.IsReady())
            Host.StepFrame();
        // Only needed to load the tables; it would be measured, too.
        Objects.DestroyNow(world.Object);
    }

    public override void PlainRound()
    {
        var turn = Matrix4x4.CreateRotationY(1);
        foreach (ref var place in plain.AsSpan())
            place = turn * turn;
    }

    public override void End() => ground?.Dispose();

    /// <summary>Creates a screen in the same way as the scene manager.</summary>
    protected static T Create<T>(SCENE scene) where T : Component
    {
        var scenes = QorSceneManager.Instance;
        var room = Objects.Instantiate(scenes.ScenePrefab[(int)scene], scenes.Root!.Transform)!;
        foreach (var anchor in room.GetAllBelow<Anchor>(inactive: true))
            anchor.UiCamera = scenes.UICamera;
        return room.Get<T>()!;
    }
}

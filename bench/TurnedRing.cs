using Vantoria.Content.Preview;
using Vantoria.Game.Screens.WorldMap.Planets;

namespace Vantoria.Bench;

/// <summary>A finger turns the ring with its six planets; each is fitted to where it is touched.</summary>
sealed class TurnedRing() : Benchmark("Planets: the ring is turned", mark: 16)
{
    /// <summary>Degrees.</summary>
    const int Step = 5;

    readonly Matrix4x4[] plain = new Matrix4x4[20_000];
    BattleGround? ground;
    QorPlanetIconController ring = null!;
    float angle;

    public override long GarbageMark => 0;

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
        // The object was only needed to load the tables; it would be measured, too.
        Objects.DestroyNow(world.Object);
        var root = QorSceneManager.Instance.Root!.Child("Universe");
        var controller = root.Child("Ring");
        ring = controller.Add<QorPlanetIconController>();
        ring.planetWorldBossController = controller.Add<QorPlanetWorldBossController>();
        ring.Lens = controller.Add<QorPerspectiveRenderingData>();
        ring.PlanetRoot = root.Child("Planets").Transform;
        (ring.planetText, ring.planetNote) = (root.Child("Name").Add<Label>(), root.Child("Note").Add<Label>());
        ring.Lens.InitializePerspectiveCam();
        ring.StartRoutine(ring.CreatePlanetIcon(1));
        while (ring.Planets.Count < 6)
            Host.StepFrame();
        // Each name has been written once.
        for (var turn = 0; turn < 360 / Step; turn++)
            Round();
    }

    public override void Round()
    {
        ring.Turn(angle += Step);
        Host.StepFrame();
    }

    public override void PlainRound()
    {
        var turn = Matrix4x4.CreateRotationY(1);
        foreach (ref var place in plain.AsSpan())
            place = turn * turn;
    }

    public override void End() => ground?.Dispose();
}

/*
 * Builds a ring controller with its labels and lens under the scene root, lets its routine create
 * the planets over several frames, and then measures one turn and one frame per round. Prepare
 * runs a full turn first, so names written for the first time fall outside the measured rounds.
 */
using Vantoria.Game.Screens.WorldMap.Planets;

namespace Vantoria.Bench;

/// <summary>A finger turns the ring with its six planets; each is fitted to where it is touched.</summary>
sealed class TurnedRing() : RoomBenchmark("Planets: the ring is turned", mark: 16)
{
    /// <summary>Degrees.</summary>
    const int Step = 5;

    QorPlanetIconController ring = null!;
    /// <summary>
    /// Grows without wrapping: the 360 / 5 = 72 rounds in Prepare leave it at 360, and the next
    /// round turns to 365.
    /// </summary>
    float angle;

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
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
}

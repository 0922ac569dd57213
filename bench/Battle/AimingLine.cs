/*
 * Times the aiming guide while its direction sweeps upwards. Prepare lays a floor and a row of
 * boxes, then does one Round to prove that a line appears. Each Round goes on from the angle that
 * the last one left.
 */
using Vantoria.Game.Battle.Hud.Aiming;

namespace Vantoria.Bench.Battle;

/// <summary>The line along which a companion will fly, while the finger turns it over boxes and foes.</summary>
sealed class AimingLine() : RunBenchmark("The aiming line follows the finger", mark: 0.15)
{
    const float Radius = 0.65f, Feet = 0.7f, Pull = 5;

    readonly Vector4[] values = new Vector4[2000];
    QorBattleShotLineManagerGUI guide = null!;
    int degrees;

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        Run.Make<QorDynamicStatusManager>();
        Run.Make<QorSkillPoolManager>();
        Run.Make<QorBattleManager>(Vantoria.Content.Managers.Shots.Fill).Enabled = false;
        guide = Run.Make<QorBattleShotLineManagerGUI>(guide => guide.navigateMaxTime = 2);
        Box(new(0, -1, 0), new(10, 2, 200));
        // Heights cycle through 0 to 3 while the depth grows: box 5 sits at y 1, z 15.
        for (var i = 1; i < 20; i++)
            Box(new(0, i % 4, 3 * i), new(2, 1, 1));
        Run.Frames(2);
        Round();
        if (guide.shootPoints.Count == 0)
            throw new InvalidDataException("There is no line.");
    }

    public override void Round()
    {
        // Stays within 0 to 79: after 79 comes 0, which aims straight along Z.
        degrees = (degrees + 1) % 80;
        var (up, ahead) = MathF.SinCos(float.DegreesToRadians(degrees));
        guide.SetNavigate(new(0, 1, 0), new Vector3(0, up, ahead) * Pull, Pull, Radius, Feet);
    }

    public override void PlainRound() => values.AsSpan().Fill(new(degrees));

    static void Box(Vector3 place, Vector3 size) =>
        new SceneObject("Box").At(place.X, place.Y, place.Z).With<BoxCollider>(box => box.Size = size);
}

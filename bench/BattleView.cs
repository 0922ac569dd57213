using Vantoria.Engine.Tests.Drawing;

namespace Vantoria.Bench;

/// <summary>Forty pictures a second of a battle without a graphics card.</summary>
sealed class BattleView() : WindowBenchmark("Drawing: a battle view at 1280 × 720", mark: 25)
{
    readonly Vector3[] corners = [.. Enumerable.Repeat(Vector3.One, 60_000)];
    readonly uint[] pixels = new uint[1280 * 720];
    BattleScene scene = null!;
    float time;

    public override long GarbageMark => 1024;

    public override void Prepare()
    {
        base.Prepare();
        scene = new BattleScene();
        scene.AddSparks();
    }

    public override void Round()
    {
        scene.Pose(time += 1 / 60f);
        Host.StepFrame();
    }

    /// <summary>As many corners moved by two matrices each, and the pixels filled once.</summary>
    public override void PlainRound()
    {
        var turn = Matrix4x4.CreateRotationY(time);
        foreach (ref var corner in corners.AsSpan())
            corner = (Vector3.Transform(corner, turn) + Vector3.Transform(corner, turn)) / 2;
        pixels.AsSpan().Fill((uint)time);
    }

    public override void End()
    {
        scene.Dispose();
        base.End();
    }
}

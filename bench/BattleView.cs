using Vantoria.Engine.Tests.Drawing;

namespace Vantoria.Bench;

/// <summary>Forty pictures a second of a battle without a graphics card.</summary>
sealed class BattleView() : WindowBenchmark("Drawing: a battle view at 1280 × 720", mark: 25)
{
    BattleScene scene = null!;
    float time;

    public override long GarbageMark => 1024;

    public override void Prepare()
    {
        base.Prepare();
        scene = new BattleScene();
    }

    public override void Round()
    {
        scene.Pose(time += 1 / 60f);
        Host.StepFrame();
    }

    /// <summary>As many corners moved by one matrix each, as many pixels filled twice.</summary>
    public override void PlainRound()
    {
    }

    public override void End()
    {
        scene.Dispose();
        base.End();
    }
}

/*
 * Measures what the engine spends on a frame for 1,000 objects whose only added component counts
 * its frames. The plain work makes the same number of calls on ordinary objects, so the ratio
 * shows the engine's own share.
 */
namespace Vantoria.Bench.SceneCore;

/// <summary>The fixed cost of a frame, with components that do nothing.</summary>
sealed class LiveComponents() : RunBenchmark("Frame with 1,000 live components", 0.1)
{
    const int Count = 1000;

    PlainComponent[] plain = [];

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        for (var i = 0; i < Count; i++)
            new SceneObject("Live").Add<LiveComponent>();
        plain = [.. Enumerable.Range(0, Count).Select(_ => new PlainStep())];
    }

    public override void Round() => Run.Frames(1);

    public override void PlainRound()
    {
        // Called through the abstract type, as the engine's components also override a virtual
        // FrameStep.
        foreach (var component in plain)
            component.FrameStep();
    }

    abstract class PlainComponent
    {
        public abstract void FrameStep();
    }

    sealed class PlainStep : PlainComponent
    {
        int frames;

        public override void FrameStep() => frames++;
    }
}

public sealed class LiveComponent : Component
{
    int frames;

    protected internal override void FrameStep() => frames++;
}

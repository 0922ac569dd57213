namespace Vantoria.Bench;

/// <summary>A benchmark in a run of the engine without a window.</summary>
abstract class RunBenchmark(string what, double mark) : Benchmark(what, mark)
{
    protected HeadlessRun Run { get; private set; } = null!;

    public override bool IsOneThread => true;

    public override void Prepare() => Run = new(new() { GameAssemblies = [typeof(RunBenchmark).Assembly, typeof(GameAssembly).Assembly] });

    public override void End() => Run.Dispose();
}

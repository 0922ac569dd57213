namespace Vantoria.Bench;

/// <summary>A benchmark in a window of 1280 × 720 pixels, which draws as fast as it can.</summary>
abstract class WindowBenchmark(string what, double mark) : Benchmark(what, mark)
{
    public override void Prepare()
    {
        PrepareWindow();
        Host.Start(new() { Window = true, DataFolder = "", GameAssemblies = [typeof(GameAssembly).Assembly] });
        App.TargetFrameRate = 100_000;
    }

    public override void End() => Host.Stop();
}

using Vantoria.Engine.Tests;

namespace Vantoria.Bench;

/// <summary>A benchmark in a window of 1280 × 720 pixels, which draws as fast as it can.</summary>
abstract class WindowBenchmark(string what, double mark) : Benchmark(what, mark)
{
    public override void Prepare()
    {
        // The engine ends the program when no window opens; here the other benchmarks go on.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") is null or "")
            throw new InvalidOperationException("there is no display; xvfb-run gives one");
        VirtualScreen.Keep();
        Graphics.Samples = 0;
        Host.Start(new() { Window = true, DataFolder = "", GameAssemblies = [typeof(GameAssembly).Assembly] });
        App.TargetFrameRate = 100_000;
    }

    public override void End() => Host.Stop();
}

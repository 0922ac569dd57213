using Vantoria.Engine.Tests;

namespace Vantoria.Bench;

/// <summary>
/// One measurement of a time that matters in play. To add one, write a derived class in its own file with a parameterless constructor; it is found by
/// reflection.
/// </summary>
/// <param name="what">Text in the table.</param>
/// <param name="mark">Milliseconds that a round may take.</param>
abstract class Benchmark(string what, double mark)
{
    /// <summary>Seconds of game time until the memory that the start has used is freed, so that it doesn't influence the measurement.</summary>
    protected const float Settled = 12;

    public virtual string What => what;

    public double Mark => mark;

    /// <summary>Bytes that a round may leave to the garbage collector.</summary>
    public virtual long GarbageMark => long.MaxValue;

    /// <summary>How many times as long as the plain round it may take.</summary>
    public virtual double? RatioMark => null;

    /// <summary>All work is done by the thread that asks for it, and nothing is waited for.</summary>
    public virtual bool IsOneThread => false;

    public virtual void Prepare() { }

    /// <summary>The round that is measured.</summary>
    public abstract void Round();

    /// <summary>The least that the same work costs in plain C#: it tells a slow machine from slow code.</summary>
    public abstract void PlainRound();

    /// <summary>Called after each round, outside the measurement.</summary>
    public virtual void TidyUp() { }

    public virtual void End() { }

    /// <summary>Before a window is opened. The engine ends the program when that fails; here the other benchmarks go on.</summary>
    protected static void PrepareWindow()
    {
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") is null or "")
            throw new InvalidOperationException("there is no display; xvfb-run gives one");
        VirtualScreen.Keep();
        Graphics.Samples = 0;
    }
}

using System.Diagnostics;

namespace Vantoria.Game.Core.Trials;

/// <summary>Logs how long a block of code takes. Nothing uses it yet.</summary>
public sealed class QorStopWatch : IDisposable
{
    readonly string tag;
    readonly Stopwatch stopWatch = Stopwatch.StartNew();

    public QorStopWatch(string tag = "")
    {
        this.tag = tag;
        Log.Write($"StopWatch Start!! TAG : {tag}");
    }

    public void Dispose()
    {
        stopWatch.Stop();
        Log.Write($"StopWatch Stop!! TAG : {tag}, time : {stopWatch.Elapsed}");
    }
}

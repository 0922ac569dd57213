namespace Vantoria.Game.Tests;

/// <summary>Finds out what a step leaves to the collector.</summary>
static class Garbage
{
    /// <summary>Bytes that it leaves each time. What the runtime or a part of the engine makes once does no harm.</summary>
    public static long Of(Action step)
    {
        var least = long.MaxValue;
        for (var i = 0; i < 5 && least > 0; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            step();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}

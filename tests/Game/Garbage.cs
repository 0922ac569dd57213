namespace Vantoria.Game.Tests;

/// <summary>Measures the garbage of a step.</summary>
static class Garbage
{
    /// <summary>Bytes of garbage for each call. Caches that the runtime or the engine fills once don't count.</summary>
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

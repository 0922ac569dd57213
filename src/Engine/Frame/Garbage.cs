using System.Runtime;

namespace Vantoria.Engine;

/// <summary>A collection of garbage halts the game for as long as several frames. Here it runs behind loading screens.</summary>
public static class Garbage
{
    /// <summary>Bytes that can be allocated before the next collection; a long battle needs about half.</summary>
    const long Room = 96 << 20;

    /// <summary>Bytes that had ever been allocated at the last collection.</summary>
    static long collectedAt;

    /// <summary>Reserves <see cref="Room"/> bytes at once: off for tools and tests, which needn't run smoothly.</summary>
    public static bool IsPostponed { get; set; }

    /// <summary>Called behind a cover, so that what follows runs without a collection.</summary>
    public static void MakeRoom()
    {
        if (!IsPostponed)
            return;
        try
        {
            if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion)
                GC.EndNoGCRegion();
        }
        catch (InvalidOperationException)
        {
            // Something has collected on its own since.
        }
        // A change of screens has usually just collected: then there is little to gain, and the player would wait a tenth of a second for it.
        if (GC.GetTotalAllocatedBytes() - collectedAt > Room)
            Collect();
        if (!GC.TryStartNoGCRegion(Room, disallowFullBlockingGC: true))
            GC.TryStartNoGCRegion(Room);
    }

    internal static void Collect()
    {
        GC.Collect();
        collectedAt = GC.GetTotalAllocatedBytes();
    }
}

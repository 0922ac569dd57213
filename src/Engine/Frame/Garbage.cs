using System.Runtime;

namespace Vantoria.Engine;

/// <summary>A collection of garbage halts the game for as long as several frames. Here it runs behind loading screens.</summary>
public static class Garbage
{
    /// <summary>Bytes that can be allocated before the next collection; a long battle needs about half.</summary>
    const long Room = 96 << 20;

    /// <summary>Reserves <see cref="Room"/> bytes at once: off for tools and tests, which needn't run smoothly.</summary>
    public static bool IsPostponed { get; set; }

    /// <summary>Called behind a cover: collects the garbage of loading, so that the next collection comes later.</summary>
    public static void Collect()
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
        GC.TryStartNoGCRegion(Room);
    }
}

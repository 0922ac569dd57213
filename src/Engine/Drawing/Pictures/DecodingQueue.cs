using System.Collections.Concurrent;
using System.Diagnostics;

namespace Vantoria.Engine.Drawing.Pictures;

/// <summary>
/// Decodes pictures on half of the processors. A screen that opens expects dozens at once: on all of them, the server and whatever else is being
/// loaded would wait until the last is done. Who needs one sooner asks for its value and decodes it itself.
/// </summary>
static class DecodingQueue
{
    /// <summary>
    /// Milliseconds of a frame in which pictures go to the graphics card while the player only waits. Otherwise it takes one in a frame.
    /// </summary>
    const double LongestUpload = 10;

    static readonly int mostWorkers = Math.Max(1, Environment.ProcessorCount / 2);

    static readonly ConcurrentQueue<Lazy<byte[]?>> waiting = [], postponed = [];

    /// <summary>Decoded textures that wait for their upload, so that the first frame of the next screen needn't do it for all at once.</summary>
    static readonly ConcurrentQueue<Texture> uploads = [];

    static int workers;

    /// <summary>Names of the pictures that will soon be drawn; null: all.</summary>
    public static IReadOnlySet<string>? Awaited { get; set; }

    public static void Connect()
    {
        Host.On(FramePhase.Work, AddPostponed);
        Host.On(FramePhase.Work, Upload);
        Host.OnStop(uploads.Clear);
    }

    public static void AddUpload(Texture picture) => uploads.Enqueue(picture);

    public static void Add(Lazy<byte[]?> picture, bool isSoon)
    {
        if (!isSoon)
        {
            postponed.Enqueue(picture);
            return;
        }
        waiting.Enqueue(picture);
        StartWorker();
    }

    /// <summary>Adds postponed pictures one after the other, so that the game keeps moving.</summary>
    static void AddPostponed()
    {
        if (!DrawPhase.IsWaiting && !postponed.IsEmpty && Volatile.Read(ref workers) == 0 && postponed.TryDequeue(out var picture))
            Add(picture, isSoon: true);
    }

    static void Upload()
    {
        var start = Stopwatch.GetTimestamp();
        for (var left = uploads.Count; left > 0 && uploads.TryDequeue(out var picture); left--)
        {
            if (picture.IsBeingDecoded)
                uploads.Enqueue(picture);
            else if (picture.IsDecoded && picture.Card != 0
                && !(DrawPhase.IsWaiting && Stopwatch.GetElapsedTime(start).TotalMilliseconds < LongestUpload))
                return;
        }
    }

    static void StartWorker()
    {
        if (Interlocked.Increment(ref workers) <= mostWorkers)
            ThreadPool.QueueUserWorkItem(_ => Work());
        else
            Interlocked.Decrement(ref workers);
    }

    static void Work()
    {
        while (waiting.TryDequeue(out var picture))
        {
            try
            {
                _ = picture.Value;
            }
            catch (Exception)
            {
                // Stored and thrown again when the picture is requested.
            }
        }
        Interlocked.Decrement(ref workers);
        // One may have come after the last look, when there seemed to be enough workers.
        if (!waiting.IsEmpty)
            StartWorker();
    }
}

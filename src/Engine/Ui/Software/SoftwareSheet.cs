namespace Vantoria.Engine.Ui.Software;

/// <summary>Quads of one depth, from back to front, that all cores fill together.</summary>
sealed class SoftwareSheet : IThreadPoolWorkItem
{
    /// <summary>Parts of the height that are filled side by side.</summary>
    const int Bands = 32;

    const int QuadsBetweenCalls = 256;

    /// <summary>To wake another core takes as long as to fill so many pixels.</summary>
    const int PixelsForHelp = 1 << 17;

    /// <summary>
    /// In pixels that the driver fills, its time for a quad, and the price of a layer's pixel: the driver lays it over the picture, and filling it
    /// holds up the game's own thread.
    /// </summary>
    const float QuadTime = 600, LayerTime = 2;

    /// <summary>The time for a layer that is not due to its size.</summary>
    const int LeastTime = 200_000;

    [ThreadStatic]
    static SoftwareRows? rows;

    readonly SoftwareCanvas canvas = new();
    SoftwareQuad[] quads = new SoftwareQuad[1024];
    (int Y0, int Y1)[] heights = new (int, int)[1024];
    int left, right, low, high;
    long area;
    int helpers, begun, ended;
    bool isOpen;

    public SoftwareSheet() => Begin();

    public int Count { get; private set; }

    /// <summary>Whether the driver would take longer to draw the quads one by one.</summary>
    public bool IsWorthIt => area + Count * QuadTime > (right - left) * (long)(high - low) * LayerTime + LeastTime;

    public Span<SoftwareQuad> Quads => quads.AsSpan(0, Count);

    public void Begin()
    {
        (left, right, low, high) = (int.MaxValue, 0, int.MaxValue, 0);
        (Count, area) = (0, 0);
        SendHelpersHome();
    }

    /// <summary>They were called for nothing.</summary>
    public void SendHelpersHome()
    {
        (helpers, begun) = (0, Bands);
        Volatile.Write(ref isOpen, false);
    }

    /// <summary>The place of the next quad, which belongs to the sheet only after <see cref="Add"/>.</summary>
    public ref SoftwareQuad Next()
    {
        if (Count == quads.Length)
        {
            Array.Resize(ref quads, Count * 2);
            Array.Resize(ref heights, Count * 2);
        }
        return ref quads[Count];
    }

    public void Add()
    {
        ref readonly var quad = ref quads[Count];
        heights[Count++] = (quad.Y0, quad.Y1);
        (left, right) = (Math.Min(left, quad.X0), Math.Max(right, quad.X1));
        (low, high) = (Math.Min(low, quad.Y0), Math.Max(high, quad.Y1));
        area += (quad.X1 - quad.X0) * (quad.Y1 - quad.Y0);
        // Where there is much to do the others are awake when all quads are there.
        if (Count % QuadsBetweenCalls == 0 && IsWorthIt)
            CallHelpers();
    }

    void CallHelpers()
    {
        for (; helpers < Math.Min(area / PixelsForHelp, Environment.ProcessorCount - 1); helpers++)
        {
            Volatile.Write(ref isOpen, true);
            ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
        }
    }

    /// <summary>Gives the filled picture, which lasts until the next <see cref="Begin"/>.</summary>
    public SoftwareCanvas Fill()
    {
        CallHelpers();
        canvas.Begin(left, low, right, high);
        ended = 0;
        // Last of all: a thread that comes late from an earlier sheet may begin at once.
        Volatile.Write(ref begun, 0);
        Volatile.Write(ref isOpen, false);
        Execute();
        var wait = new SpinWait();
        while (Volatile.Read(ref ended) < Bands)
            wait.SpinOnce(-1);
        return canvas;
    }

    /// <summary>Fills one band after the other once all quads are there. Nobody waits for threads that come too late.</summary>
    public void Execute()
    {
        rows ??= new();
        var wait = new SpinWait();
        while (Volatile.Read(ref isOpen))
            wait.SpinOnce(-1);
        for (int band; (band = Interlocked.Increment(ref begun) - 1) < Bands;)
        {
            Fill(rows, low + (high - low) * band / Bands, low + (high - low) * (band + 1) / Bands);
            Interlocked.Increment(ref ended);
        }
    }

    void Fill(SoftwareRows rows, int from, int to)
    {
        canvas.Clear(from, to);
        for (var i = Count - 1; i >= 0; i--)
            if (heights[i].Y0 < to && heights[i].Y1 > from)
                rows.Fill(quads[i], canvas, from, to);
    }
}

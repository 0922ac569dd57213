/*
 * Holds one amount per Way in an array that nothing writes to once the Pose is built, so poses can
 * be combined freely and may share an array. Of and Each fill a new array, and the operators, With
 * and Mirrored derive further poses. A default Pose has no array and reads as all zeros.
 */
namespace Vantoria.Content.Motion;

/// <summary>How a toy holds itself. Poses add up and scale, so a new one is a known one with something more.</summary>
internal readonly struct Pose
{
    /// <summary>
    /// Wings has to stay the last Way, as a Way numbered above it would index past the array.
    /// </summary>
    const int Count = (int)Way.Wings + 1;

    readonly float[]? ways;

    Pose(float[] ways) => this.ways = ways;

    public float this[Way way] => ways == null ? 0 : ways[(int)way];

    public static Pose Of(params ReadOnlySpan<(Way Way, float Amount)> moves)
    {
        var ways = new float[Count];
        foreach (var (way, amount) in moves)
            ways[(int)way] += amount;
        return new(ways);
    }

    public static Pose Each(Func<Way, float> amount)
    {
        var ways = new float[Count];
        for (var i = 0; i < Count; i++)
            ways[i] = amount((Way)i);
        return new(ways);
    }

    public static Pose operator +(Pose a, Pose b)
    {
        if (a.ways == null || b.ways == null)
            return a.ways == null ? b : a;
        var sum = new float[Count];
        for (var i = 0; i < Count; i++)
            sum[i] = a.ways[i] + b.ways[i];
        return new(sum);
    }

    public static Pose operator *(Pose a, float share)
    {
        if (a.ways == null || share == 0)
            return default;
        var part = new float[Count];
        for (var i = 0; i < Count; i++)
            part[i] = a.ways[i] * share;
        return new(part);
    }

    public Pose With(Way way, float amount)
    {
        var changed = ways == null ? new float[Count] : (float[])ways.Clone();
        // Replaces the amount, where + would add to it.
        changed[(int)way] = amount;
        return new(changed);
    }

    /// <summary>The same with left and right exchanged.</summary>
    public Pose Mirrored()
    {
        // One offset serves the whole block, so the L ways must follow the same order as the R
        // ways, from Swing to Out.
        const int toLeft = Way.SwingL - Way.SwingR;
        var pose = this;
        return Each(w => w switch
        {
            Way.HipsTurn or Way.HipsSide or Way.ChestTurn or Way.ChestSide or Way.Turn or Way.Tilt => -pose[w],
            >= Way.SwingR and <= Way.OutR => pose[w + toLeft],
            >= Way.SwingL and <= Way.OutL => pose[w - toLeft],
            _ => pose[w],
        });
    }
}

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>A gauge of experience that fills over several levels.</summary>
/// <param name="level">Level at the start; <paramref name="gained"/> is its experience.</param>
/// <param name="left">Experience that is still to be added.</param>
/// <param name="neededAt">Experience for the next level; 0 at the last one, which has no limit.</param>
internal sealed class RisingGauge(int level, long gained, long left, Func<int, int> neededAt)
{
    public int Level { get; private set; } = level;

    public long Gained { get; private set; } = gained;

    public long Left { get; private set; } = left;

    public int Needed { get; private set; } = neededAt(level);

    public float Share => Needed == 0 ? 1 : (float)Gained / Needed;

    /// <returns>True when a new level was reached.</returns>
    public bool Add(long more)
    {
        var before = Level;
        Left -= more;
        Gained += more;
        while (Needed > 0 && Gained >= Needed)
        {
            Gained -= Needed;
            Needed = neededAt(++Level);
        }
        return Level > before;
    }
}

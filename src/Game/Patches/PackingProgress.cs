namespace Vantoria.Game.Patches;

/// <summary>
/// How long the world is still being packed. What is told counts down steadily: the pace changes with whatever else the machine does.
/// </summary>
public sealed class PackingProgress
{
    /// <summary>Seconds that must have passed before they tell the pace.</summary>
    const int ShortestLook = 8;

    /// <summary>Players are told multiples of it.</summary>
    const int Step = 5;

    /// <summary>Seconds by which the old estimate must have been too short before a longer one is told.</summary>
    const float Tolerance = 12;

    /// <summary>Share of a new estimate that is taken over with each look.</summary>
    const float Pace = 0.03f;

    float? end;

    /// <summary>Since when only the last seconds are left.</summary>
    float? ending;

    public float Fraction { get; private set; }

    /// <summary>0 as long as it is not known, and again when it was wrong.</summary>
    public int SecondsLeft { get; private set; }

    /// <param name="made">Work that is done, of all.</param>
    /// <param name="seconds">Since the work began.</param>
    public void Look(int made, int all, int seconds, float now)
    {
        Fraction = Math.Max(Fraction, (float)made / all);
        if (seconds < ShortestLook || made == 0)
            return;
        var estimate = now + (float)seconds * (all - made) / made;
        end = end is { } known ? Maths.Lerp(known, estimate, Pace) : estimate;
        var left = Math.Max(end.Value - now, 1);
        if (left <= Step)
            ending ??= now;
        else if (left > Tolerance)
            ending = null;
        // On a busy machine the last works take much longer than the others: nobody believes in the last seconds for a minute.
        if (now > ending + Tolerance)
        {
            SecondsLeft = 0;
            return;
        }
        if (SecondsLeft == 0 || left <= SecondsLeft - Step || left > SecondsLeft + Tolerance)
            SecondsLeft = (int)MathF.Ceiling(left / Step) * Step;
    }
}

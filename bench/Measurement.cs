/*
 * Runs a benchmark and judges it by its marks. Of prepares it, runs rounds for warming up, runs
 * them again for the result and ends it. Rounds alternates the measured and the plain round, and
 * Typical picks one time from each list. An exception becomes a Measurement with a Fault, so that
 * the caller gets a result either way.
 */
using System.Diagnostics;

namespace Vantoria.Bench;

/// <summary>Result of a benchmark, in milliseconds and bytes per round.</summary>
sealed record Measurement(
    string What, double Measured, double Plain, double Mark, long Garbage, long? GarbageMark, double? RatioMark, string? Fault = null)
{
    // Within the first second the runtime recompiles frequently used methods.
    const double WarmUpSeconds = 1.1, Seconds = 1.2;
    const int LeastRounds = 20;

    /// <summary>
    /// Is 0 when the plain round took no measurable time, and then meets any ratio mark.
    /// </summary>
    public double Ratio => Plain > 0 ? Measured / Plain : 0;

    /// <summary>
    /// A comparison with null is false, so without a RatioMark the last condition holds.
    /// </summary>
    public bool Reached => Fault == null && Measured <= Mark && Garbage <= (GarbageMark ?? long.MaxValue) && !(Ratio > RatioMark);

    public static Measurement Of(Benchmark benchmark)
    {
        // long.MaxValue stands for no mark and is turned into null.
        long? garbageMark = benchmark.GarbageMark == long.MaxValue ? null : benchmark.GarbageMark;
        try
        {
            // Stands outside the inner try: End is called only after Prepare has succeeded.
            benchmark.Prepare();
            try
            {
                Rounds(benchmark, WarmUpSeconds);
                var (measured, plain, garbage) = Rounds(benchmark, Seconds);
                return new(benchmark.What, measured, plain, benchmark.Mark, garbage, garbageMark, benchmark.RatioMark);
            }
            finally
            {
                benchmark.End();
            }
        }
        catch (Exception e)
        {
            return new(benchmark.What, 0, 0, benchmark.Mark, 0, garbageMark, benchmark.RatioMark, $"{e.GetType().Name}: {e.Message}");
        }
    }

    /// <summary>Both kinds of round take turns, so that a busy machine slows both.</summary>
    static (double Measured, double Plain, long Garbage) Rounds(Benchmark benchmark, double seconds)
    {
        Action round = benchmark.Round, plainRound = benchmark.PlainRound;
        List<double> measured = [], plain = [];
        long garbage = 0, begin = Stopwatch.GetTimestamp();
        // Slow benchmarks run past the time until they have 20 rounds.
        while (measured.Count < LeastRounds || Stopwatch.GetElapsedTime(begin).TotalSeconds < seconds)
        {
            // Counts this thread alone. What a round allocates on others does not appear in the
            // result.
            var bytes = GC.GetAllocatedBytesForCurrentThread();
            var time = Milliseconds(round, benchmark.IsOneThread);
            garbage += GC.GetAllocatedBytesForCurrentThread() - bytes;
            measured.Add(time);
            // Comes after both readings, so that tidying up costs the benchmark neither time nor
            // garbage.
            benchmark.TidyUp();
            plain.Add(Milliseconds(plainRound, benchmark.IsOneThread));
        }
        // The division drops fractions: 500 bytes in 1,000 rounds count as 0 and still meet a mark
        // of 0.
        return (Typical(measured), Typical(plain), garbage / measured.Count);
    }

    static double Milliseconds(Action round, bool isOneThread)
    {
        // Time on the thread's own clock leaves out waiting. Work spread over several threads
        // needs the real time below.
        if (isOneThread)
        {
            var before = ThreadClock.Milliseconds;
            round();
            return ThreadClock.Milliseconds - before;
        }
        var start = Stopwatch.GetTimestamp();
        round();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>The lower quartile: other programs on the machine only ever add time.</summary>
    static double Typical(List<double> times)
    {
        times.Sort();
        // Of 20 times this is the sixth shortest.
        return times[times.Count / 4];
    }
}

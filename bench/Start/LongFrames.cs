namespace Vantoria.Bench;

/// <summary>
/// Plays battles in the real program, each three times, and prints the long frames from <see cref="FrameWatch"/>. In the first run the disk caches
/// are empty.
/// </summary>
static class LongFrames
{
    const int Runs = 3;

    public static int Show(IEnumerable<string> stages)
    {
        var home = Directory.CreateTempSubdirectory("vantoria-frames-").FullName;
        try
        {
            foreach (var stage in stages)
            {
                for (var run = 1; run <= Runs; run++)
                {
                    Console.WriteLine($"Battle {stage}, run {run}");
                    foreach (var line in HookedGame.Run(home, FrameWatch.Mark, "--battle", stage))
                        Console.WriteLine("  " + line);
                }
            }
            return 0;
        }
        finally
        {
            Directory.Delete(home, recursive: true);
        }
    }
}

using System.Globalization;

namespace Vantoria.Bench;

/// <summary>
/// How long a player waits: the real program is started several times with a <see cref="HastyPlayer"/> in it. The first time finds nothing on the
/// disk.
/// </summary>
static class StartTimes
{
    const int Runs = 4;

    static readonly (string What, string From, string To, double Mark)[] waits =
    [
        ("start to title", "", HastyPlayer.Title, 3),
        ("title to map", HastyPlayer.Start, HastyPlayer.Map, 5),
        ("start battle to first shot, past a story", HastyPlayer.Enter, HastyPlayer.Shot, 4),
        ("the same battle once more", HastyPlayer.Retry, HastyPlayer.ShotAgain, 3),
        ("the next battle, without a story", HastyPlayer.EnterNext, HastyPlayer.ShotNext, 3),
        ("the last page of a won battle to the map", HastyPlayer.Taken, HastyPlayer.MapSeen, 2),
    ];

    public static int Show()
    {
        var home = Directory.CreateTempSubdirectory("vantoria-start-");
        try
        {
            var runs = Enumerable.Range(0, Runs).Select(run => Play(home.FullName, run)).ToList();
            Console.WriteLine($"{"seconds",-42}  {"mark",4}  {"first start",11}  next starts");
            foreach (var (what, from, to, mark) in waits)
            {
                var times = runs.ConvertAll(run => run.TryGetValue(to, out var end) ? end - run.GetValueOrDefault(from) : double.NaN);
                Console.WriteLine(
                    FormattableString.Invariant(
                        $"{what,-42}  {mark,4}  {times[0],11:0.0}  {string.Join("  ",
                            times.Skip(1).Select(time => time.ToString("0.0", CultureInfo.InvariantCulture)))}"));
            }
            return 0;
        }
        finally
        {
            home.Delete(recursive: true);
        }
    }

    /// <summary>Prints what the way from the title to the map is made of, at the first start and at the next ones.</summary>
    public static int ShowWay()
    {
        var home = Directory.CreateTempSubdirectory("vantoria-way-");
        Environment.SetEnvironmentVariable(MapWatch.Variable, "1");
        try
        {
            for (var run = 0; run < 3; run++)
            {
                Console.WriteLine(run == 0 ? "First start" : "Next start");
                foreach (var line in HookedGame.Run(home.FullName, MapWatch.Mark, "--demo"))
                    Console.WriteLine("  " + line);
            }
            return 0;
        }
        finally
        {
            home.Delete(recursive: true);
        }
    }

    /// <summary>Prints how long a player needs from the last blow of a battle to the first aim of the next.</summary>
    /// <param name="isSteady">In the game's own time, as on a machine that loads at once: for comparisons where others work beside it.</param>
    /// <param name="isTold">Also what each stretch consists of.</param>
    public static int ShowNext(bool isSteady, bool isTold)
    {
        var home = Directory.CreateTempSubdirectory("vantoria-next-");
        Environment.SetEnvironmentVariable(NextBattle.Variable, isSteady ? NextBattle.Steady : "1");
        if (isTold)
            Environment.SetEnvironmentVariable(MapWatch.Variable, "1");
        try
        {
            foreach (var line in HookedGame.Run(home.FullName, MapWatch.Mark))
                Console.WriteLine(line);
            return 0;
        }
        finally
        {
            home.Delete(recursive: true);
        }
    }

    /// <summary>Seconds since the program began, by the place that was reached.</summary>
    static Dictionary<string, double> Play(string home, int run)
    {
        Console.WriteLine(run == 0 ? "First start" : "Next start");
        var reached = new Dictionary<string, double>();
        foreach (var line in HookedGame.Run(home, HastyPlayer.Mark, "--demo"))
        {
            Console.WriteLine("  " + line);
            var words = line.Split(' ');
            reached.TryAdd(words[0], double.Parse(words[1], CultureInfo.InvariantCulture));
        }
        return reached;
    }
}

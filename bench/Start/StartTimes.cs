using System.Diagnostics;
using System.Globalization;

namespace Vantoria.Bench;

/// <summary>How long a player waits: the real program is started several times with a <see cref="HastyPlayer"/> in it. The first time finds nothing on the disk.</summary>
static class StartTimes
{
    const int Runs = 4;

    static readonly TimeSpan patience = TimeSpan.FromMinutes(3);

    static readonly (string What, string From, string To, double Mark)[] waits =
    [
        ("start to title", "", HastyPlayer.Title, 3),
        ("title to map", HastyPlayer.Start, HastyPlayer.Map, 5),
        ("start battle to first shot", HastyPlayer.Enter, HastyPlayer.Shot, 4),
    ];

    public static int Show()
    {
        var home = Directory.CreateTempSubdirectory("vantoria-start-");
        try
        {
            var runs = Enumerable.Range(0, Runs).Select(run => Play(home.FullName, run)).ToList();
            Console.WriteLine($"{"seconds",-28}  {"mark",4}  {"first start",11}  next starts");
            foreach (var (what, from, to, mark) in waits)
            {
                var times = runs.ConvertAll(run => run.TryGetValue(to, out var end) ? end - run.GetValueOrDefault(from) : double.NaN);
                Console.WriteLine(FormattableString.Invariant($"{what,-28}  {mark,4}  {times[0],11:0.0}  {string.Join("  ", times.Skip(1).Select(time => time.ToString("0.0", CultureInfo.InvariantCulture)))}"));
            }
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
        var start = new ProcessStartInfo("dotnet", [ProgramFile()]) { RedirectStandardOutput = true };
        start.Environment["DOTNET_STARTUP_HOOKS"] = typeof(HastyPlayer).Assembly.Location;
        foreach (var place in (ReadOnlySpan<string>)["HOME", "XDG_CONFIG_HOME", "XDG_DATA_HOME"])
            start.Environment[place] = home;
        using var program = Process.Start(start)!;
        using var end = new Timer(_ => program.Kill(), null, patience, Timeout.InfiniteTimeSpan);
        var reached = new Dictionary<string, double>();
        while (program.StandardOutput.ReadLine() is { } line)
        {
            if (!line.StartsWith(HastyPlayer.Mark))
                continue;
            Console.WriteLine("  " + line[HastyPlayer.Mark.Length..]);
            var words = line[HastyPlayer.Mark.Length..].Split(' ');
            reached.TryAdd(words[0], double.Parse(words[1], CultureInfo.InvariantCulture));
        }
        program.WaitForExit();
        return reached;
    }

    /// <summary>As ./play starts it.</summary>
    static string ProgramFile()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Path.Combine(folder.FullName, "out/game/Vantoria.dll") is var file && File.Exists(file))
                return file;
        throw new FileNotFoundException("The program has not been built: ./play does it.");
    }
}

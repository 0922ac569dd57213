using System.Diagnostics;

namespace Vantoria.Bench;

/// <summary>The real program, with an automatic player in it.</summary>
static class HookedGame
{
    static readonly TimeSpan patience = TimeSpan.FromMinutes(6);

    /// <summary>Runs to its end and gives, as they come, the lines that begin with the mark, without it.</summary>
    public static IEnumerable<string> Run(string home, string mark, params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [ProgramFile(), .. arguments]) { RedirectStandardOutput = true };
        start.Environment["DOTNET_STARTUP_HOOKS"] = typeof(HookedGame).Assembly.Location;
        foreach (var place in (ReadOnlySpan<string>)["HOME", "XDG_CONFIG_HOME", "XDG_DATA_HOME"])
            start.Environment[place] = home;
        using var program = Process.Start(start)!;
        using var end = new Timer(_ => program.Kill(), null, patience, Timeout.InfiniteTimeSpan);
        var (isAny, last) = (false, "nothing");
        while (program.StandardOutput.ReadLine() is { } line)
        {
            if (line.StartsWith(mark, StringComparison.Ordinal))
            {
                isAny = true;
                yield return line[mark.Length..];
            }
            else if (line != "")
                last = line;
        }
        program.WaitForExit();
        // Without a display, without a built world, or where a battle takes longer.
        if (!isAny)
            yield return $"Nothing was measured. The program ended with {program.ExitCode} and has said last: {last}";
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

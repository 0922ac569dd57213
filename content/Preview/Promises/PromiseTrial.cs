using System.Diagnostics;
using System.Text.Json;
using Vantoria.Content.Preview.Promises.Prizes;
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Promises;

/// <summary>Plays what the game promises in words, and tells what does not come true.</summary>
internal static class PromiseTrial
{
    /// <summary>Begins the words for a process that plays a share of another one, which reads what it writes.</summary>
    const string Shared = "shared";

    /// <summary>Minutes without a word after which a share never ends.</summary>
    const int Longest = 6;

    /// <param name="Play">Called with the folder of the packed world, and with the names of those whose promises are played: none for all.</param>
    /// <param name="Names">Of all that can be played apart.</param>
    /// <param name="Share">So many of them share a process, whose first battle takes seconds more.</param>
    sealed record Kind(string Name, Func<string, string[], IEnumerable<Promise>> Play, Func<IEnumerable<string>> Names, int Share = 1);

    /// <summary>Those first that a single process plays for minutes.</summary>
    static readonly Kind[] kinds =
    [
        new("things", ThingPromises.Play, () => []),
        new("prizes", PrizeTrial.Play, () => []),
        // The puzzles of the planets take longest.
        new("stages", StagePromises.Play, () => Stages.Everywhere.Reverse().Select(stage => $"{stage.Id}")),
        new("fate", FatePromises.Play, () => Units.All.Select(unit => unit.Name.En), 8),
        new("companions", CompanionPromises.Play, () => Units.All.Select(unit => unit.Name.En), 8),
        new("foes", FoePromises.Play, () => FoePromises.Met.Select(foe => foe.Name.En).Distinct(), 8),
        new("finds", FindPromises.Play, () => []),
        new("gimmicks", GimmickPromises.Play, () => GimmickPromises.Names, 8),
        new("oriane", DressPromises.Play, () => []),
    ];

    sealed record Share(Kind Kind, string[] Names);

    public static string Kinds => string.Join(", ", kinds.Select(kind => $"\"{kind.Name}\""));

    /// <param name="words">
    /// A kind, or none for all; "told" to list what is kept, too; "processes2" for two at a time in place of one for each core; then names.
    /// </param>
    public static int Run(string outFolder, string[] words)
    {
        if (words is [Shared, var own, .. var few])
            return PlayShare(outFolder, Array.Find(kinds, kind => kind.Name == own)!, few);
        var (isTold, chosen) = (words.Contains("told"), Array.FindAll(kinds, kind => words.Contains(kind.Name)));
        string[] names = [.. words.Where(word => word != "told" && !word.StartsWith("processes", StringComparison.Ordinal)
            && !Array.Exists(kinds, kind => kind.Name == word))];
        using var free = new SemaphoreSlim(Sparring.NumberOf(words, "processes", Environment.ProcessorCount));
        var played = (chosen.Length > 0 ? chosen : kinds).SelectMany(kind => SharesOf(kind, names))
            .Select(share => (share.Kind, Promises: Ask(share, free))).ToArray();
        var isKept = true;
        foreach (var kind in played.GroupBy(share => share.Kind, share => share.Promises))
        {
            var counts = new int[Enum.GetValues<PromiseEnd>().Length];
            foreach (var promise in kind.SelectMany(promises => promises.GetAwaiter().GetResult()))
            {
                counts[(int)promise.End]++;
                if (isTold || promise.End != PromiseEnd.Kept)
                    Console.WriteLine($"{promise.End,-10} {promise.Who}: {promise.Words}\n           {promise.Seen}");
            }
            isKept &= counts[(int)PromiseEnd.Broken] == 0;
            Console.WriteLine($"{kind.Key.Name}: {counts[(int)PromiseEnd.Kept]} kept, {counts[(int)PromiseEnd.Broken]} broken, "
                + $"{counts[(int)PromiseEnd.NotPlayed]} not played");
        }
        return isKept ? 0 : 1;
    }

    static IEnumerable<Share> SharesOf(Kind kind, string[] names)
    {
        string[] all = [.. kind.Names()];
        // Other words than names narrow it down in ways that only the kind itself knows.
        return all.Length == 0 || names.Except(all).Any() ? [new(kind, names)]
            : (names.Length > 0 ? names : all).Chunk(kind.Share).Select(some => new Share(kind, some));
    }

    /// <summary>In a process of its own: what breaks off or never ends there takes nothing else along.</summary>
    static async Task<IEnumerable<Promise>> Ask(Share share, SemaphoreSlim free)
    {
        List<Promise> promises = [];
        string? fault = null;
        await free.WaitAsync();
        try
        {
            var (program, library) = (Environment.ProcessPath!, typeof(PromiseTrial).Assembly.Location);
            string[] host = Path.GetFileNameWithoutExtension(program) == "dotnet" ? [library] : [];
            using var process = Process.Start(new ProcessStartInfo(program, [.. host, "trial", "promises", Shared, share.Kind.Name, .. share.Names])
            {
                RedirectStandardOutput = true, RedirectStandardError = true,
            })!;
            var errors = process.StandardError.ReadToEndAsync();
            using var late = new CancellationTokenSource(TimeSpan.FromMinutes(Longest));
            try
            {
                while (await process.StandardOutput.ReadLineAsync(late.Token) is { } line)
                {
                    promises.Add(JsonSerializer.Deserialize<Promise>(line)!);
                    late.CancelAfter(TimeSpan.FromMinutes(Longest));
                }
                await process.WaitForExitAsync(late.Token);
                // The first lines tell what it was, and where.
                if (process.ExitCode != 0)
                    fault = $"broke off: {string.Join(' ', (await errors).Split('\n', StringSplitOptions.TrimEntries).Take(2))}";
            }
            catch (OperationCanceledException)
            {
                process.Kill();
                fault = $"said nothing more for {Longest} minutes";
            }
        }
        finally
        {
            free.Release();
        }
        if (fault == null)
            return promises;
        // The others of the share are not to blame.
        return share.Names.Length > 1
            ? (await Task.WhenAll(share.Names.Select(name => Ask(share with { Names = [name] }, free)))).SelectMany(one => one)
            : promises.Append(Promise.Played(share.Names.FirstOrDefault(share.Kind.Name), "the other promises", fault, false));
    }

    static int PlayShare(string outFolder, Kind kind, string[] names)
    {
        var reader = Console.Out;
        // The log of the battles would stand between the promises.
        Console.SetOut(TextWriter.Null);
        foreach (var promise in kind.Play(outFolder, names))
            reader.WriteLine(JsonSerializer.Serialize(promise));
        return 0;
    }
}

using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;

namespace Vantoria.Content.Packing;

/// <summary>Runs the steps whose inputs have changed, removes outputs without a step, and writes the patch list.</summary>
internal sealed class Packer(string contentFolder, string outFolder, SharedSteps? shared = null)
{
    sealed record Done(string Inputs, IReadOnlyList<string> Files);

    /// <summary>The first packing takes minutes on a slow machine.</summary>
    static readonly TimeSpan longestWait = TimeSpan.FromMinutes(10);

    string RecordPath => RecordIn(outFolder);

    static string RecordIn(string folder) => Path.Combine(folder, "steps.json");

    /// <summary>True when packing into this folder has come to its end at least once.</summary>
    public static bool HasPacked(string folder) => File.Exists(RecordIn(folder));

    /// <summary>Returns the names of the steps that ran.</summary>
    /// <param name="first">Steps that have all processors until the last of them is made: the start of the game waits for them.</param>
    /// <param name="tell">Gets, from then on, how much of the work is done, of how much, and since how many seconds.</param>
    /// <param name="afterFirst">Called between the two.</param>
    public IReadOnlyCollection<string> Run(IReadOnlyCollection<PackStep> steps, IReadOnlyCollection<PackStep>? first = null,
        Action<int, int, int>? tell = null, Action? afterFirst = null)
    {
        Directory.CreateDirectory(outFolder);
        using var alone = TakeFolder();

        var before = ReadRecord();
        // What an interrupted first packing has left may be old, and the game would open with it.
        var shipped = Path.Combine(outFolder, "program");
        if (before.Count == 0 && Directory.Exists(shipped))
            Directory.Delete(shipped, recursive: true);
        var after = new SortedDictionary<string, Done>(StringComparer.Ordinal);
        var ran = new List<string>();
        first ??= [];
        int all = first.Count + steps.Count, work = steps.Sum(step => step.Cost), done = 0;
        RunBeside(first, Make);
        var begin = Stopwatch.GetTimestamp();
        tell?.Invoke(0, work, 0);
        afterFirst?.Invoke();
        RunBeside(steps, step =>
        {
            // A painting takes long: half of it counts as soon as it is begun.
            Tell(step.Cost / 2);
            Make(step);
            Tell(step.Cost - step.Cost / 2);
        });

        if (!Console.IsOutputRedirected)
            Console.Write("\r");
        RemoveLeftovers(before, after);
        PatchList.Write(outFolder, after.Values.SelectMany(done => done.Files));
        File.WriteAllText(RecordPath, JsonSerializer.Serialize(after));
        return ran;

        void Tell(int more)
        {
            lock (after)
                tell?.Invoke(done += more, work, (int)Stopwatch.GetElapsedTime(begin).TotalSeconds);
        }

        void Make(PackStep step)
        {
            using var inputs = new Inputs(contentFolder);
            step.Inputs(inputs);
            var hash = inputs.Finish();

            var isCurrent = before.TryGetValue(step.Name, out var known) && known.Inputs == hash
                && known.Files.All(file => File.Exists(Path.Combine(outFolder, file)));
            if (!isCurrent)
            {
                var outputs = new Outputs(outFolder);
                if (shared?.Take(step.Name, hash, outputs) != true)
                {
                    step.Make(outputs);
                    shared?.Give(step.Name, hash, outFolder, outputs.Files);
                }
                known = new Done(hash, outputs.Files);
            }

            lock (after)
            {
                if (!after.TryAdd(step.Name, known!))
                    throw new InvalidOperationException($"Two steps are called {step.Name}");
                if (!isCurrent)
                    ran.Add(step.Name);
                if (!isCurrent && !Console.IsOutputRedirected)
                    Console.Write($"\r{after.Count} of {all} ");
            }
        }
    }

    /// <summary>
    /// Makes packed steps once more, aside, and names those that now give something else. Their inputs are the same, so they don't name all of them.
    /// </summary>
    public IReadOnlyCollection<string> FindForgetful(IEnumerable<PackStep> steps)
    {
        var (packed, found) = (ReadRecord(), new ConcurrentBag<string>());
        RunBeside(steps, step =>
        {
            using var inputs = new Inputs(contentFolder);
            step.Inputs(inputs);
            // What has changed since is packed next time.
            if (!packed.TryGetValue(step.Name, out var known) || known.Inputs != inputs.Finish())
                return;
            var aside = Directory.CreateTempSubdirectory("step").FullName;
            var outputs = new Outputs(aside);
            step.Make(outputs);
            if (!outputs.Files.Order().SequenceEqual(known.Files.Order())
                || outputs.Files.Any(file => !File.ReadAllBytes(Path.Combine(aside, file)).AsSpan().SequenceEqual(File.ReadAllBytes(Path.Combine(outFolder, file)))))
            {
                found.Add(step.Name);
            }
            Directory.Delete(aside, recursive: true);
        });
        return [.. found.Order(StringComparer.Ordinal)];
    }

    /// <summary>One at a time: a painting takes a hundred times as long as a table, and a processor with several of them would end last.</summary>
    static void RunBeside(IEnumerable<PackStep> steps, Action<PackStep> make) =>
        Parallel.ForEach(Partitioner.Create(steps, EnumerablePartitionerOptions.NoBuffering),
            new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, make);

    Dictionary<string, Done> ReadRecord() =>
        File.Exists(RecordPath) ? JsonSerializer.Deserialize<Dictionary<string, Done>>(File.ReadAllText(RecordPath))! : [];

    void RemoveLeftovers(Dictionary<string, Done> before, SortedDictionary<string, Done> after)
    {
        var made = after.Values.SelectMany(done => done.Files).ToHashSet();
        foreach (var file in before.Values.SelectMany(done => done.Files))
        {
            if (!made.Contains(file))
                File.Delete(Path.Combine(outFolder, file));
        }
    }

    /// <summary>Two programs that pack into one folder wait for each other.</summary>
    FileStream TakeFolder()
    {
        var isWaiting = false;
        for (var begin = Stopwatch.GetTimestamp(); ; Thread.Sleep(100))
        {
            try
            {
                return new FileStream(Path.Combine(outFolder, ".lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException e)
            {
                if (Stopwatch.GetElapsedTime(begin) > longestWait)
                    throw new InvalidDataException(
                        $"Another program has been packing for {longestWait.TotalMinutes:0} minutes: end it, then start this one again.", e);
                if (!isWaiting)
                    Console.WriteLine("Another program is packing the world: waiting until it is done.");
                isWaiting = true;
            }
        }
    }
}

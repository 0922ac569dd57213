using System.Text.Json;
using Vantoria.Bench;

// dotnet run -c Release --project bench [part of a name …] [--json FILE]
// dotnet run -c Release --project bench start
// dotnet run -c Release --project bench way
// dotnet run -c Release --project bench next [steady] [told]
// dotnet run -c Release --project bench frames STAGE …
if (args is ["start"])
    return StartTimes.Show();
if (args is ["way"])
    return StartTimes.ShowWay();
if (args is ["next", .. var how])
    return StartTimes.ShowNext(how.Contains("steady"), how.Contains("told"));
if (args is ["frames", .. var stages])
    return LongFrames.Show(stages.Length > 0 ? stages : ["101"]);
string? json = null;
var words = new List<string>();
for (var i = 0; i < args.Length; i++)
    if (args[i] != "--json")
        words.Add(args[i]);
    else if (++i < args.Length)
        json = args[i];
    else
    {
        Console.Error.WriteLine("--json needs the name of a file");
        return 2;
    }

var benchmarks = typeof(Benchmark).Assembly.GetTypes()
    .Where(t => !t.IsAbstract && t.IsSubclassOf(typeof(Benchmark)))
    .Select(t => (Benchmark)Activator.CreateInstance(t)!)
    .Where(b => words.Count == 0 || words.Exists(w => b.What.Contains(w, StringComparison.OrdinalIgnoreCase)))
    .OrderBy(b => b.What, StringComparer.Ordinal)
    .ToList();
if (benchmarks.Count == 0)
{
    Console.Error.WriteLine("No benchmark has such a name");
    return 2;
}

PackedWorld.Ship();
var screen = Console.Out;
Console.SetOut(new ErrorsOnly(screen));
var width = benchmarks.Max(b => b.What.Length);
screen.WriteLine($"{"".PadRight(width)}  {"ms",9}  {"plain ms",9}  {"ratio",7}  {"mark ms",8}  {"bytes",9}");
// All of them take many minutes: the name tells what is being measured, and its row is completed as soon as that is known.
var results = benchmarks.ConvertAll(benchmark =>
{
    screen.Write(benchmark.What.PadRight(width));
    screen.Flush();
    var m = Measurement.Of(benchmark);
    var bytes = m.GarbageMark is { } most ? $"{m.Garbage}/{most}" : $"{m.Garbage}";
    screen.WriteLine(m.Fault != null ? $"  failed: {m.Fault}"
        : $"  {m.Measured,9:0.0000}  {m.Plain,9:0.0000}  {m.Ratio,7:0.0}  {m.Mark,8:0.###}  {bytes,9}  {(m.Reached ? "reached" : "MISSED")}");
    return m;
});
Console.SetOut(screen);

if (json != null)
    File.WriteAllText(json, JsonSerializer.Serialize(results, new JsonSerializerOptions(JsonSerializerDefaults.Web) { WriteIndented = true }));
return results.Exists(m => m.Fault != null) ? 1 : 0;

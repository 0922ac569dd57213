using System.Diagnostics;
using Vantoria.Content;

try
{
    // With "title" a player waits for the first screen.
    return args is [] or ["title"] ? Pack(isBehindGame: args.Length > 0) : Command.Run(args);
}
catch (Exception e) when (e is InvalidDataException or KeyNotFoundException or FormatException)
{
    // A definition or the schema is wrong, and says where.
    Console.Error.WriteLine(e.Message);
    return 1;
}

static int Pack(bool isBehindGame)
{
    var watch = Stopwatch.StartNew();
    var folder = ContentBuild.FindFolder();
    var built = ContentBuild.Run(folder, Path.Combine(folder, "..", "out"), isBehindGame);

    foreach (var problem in built.Problems)
        Console.Error.WriteLine(problem);
    if (built.Waiting.Count > 0)
        Console.WriteLine($"Missing assets that rows name: {string.Join(' ', built.Waiting)}");
    Console.WriteLine($"{built.Made.Count} of {built.Steps} steps in {watch.Elapsed.TotalSeconds:0.0} s; mistakes: {built.Problems.Count}.");
    return built.Problems.Count > 0 ? 1 : 0;
}

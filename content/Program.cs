using System.Diagnostics;
using Vantoria.Content;

// Arguments: the content folder and the out folder; both are found without.
var watch = Stopwatch.StartNew();
var folder = args.ElementAtOrDefault(0) ?? ContentBuild.FindFolder();
var built = ContentBuild.Run(folder, args.ElementAtOrDefault(1) ?? Path.Combine(folder, "..", "out"));

foreach (var problem in built.Problems)
    Console.Error.WriteLine(problem);
Console.WriteLine(built.Problems.Count > 0
    ? $"{built.Problems.Count} mistakes: nothing was packed."
    : $"{built.Made.Count} of {built.Steps} steps in {watch.Elapsed.TotalSeconds:0.0} s.");
return built.Problems.Count > 0 ? 1 : 0;

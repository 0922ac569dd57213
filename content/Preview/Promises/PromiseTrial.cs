using Vantoria.Content.Preview.Promises.Prizes;

namespace Vantoria.Content.Preview.Promises;

/// <summary>Plays what the game promises in words, and tells what does not come true.</summary>
internal static class PromiseTrial
{
    /// <param name="Play">Called with the folder of the packed world, and with the names of those whose promises are played: none for all.</param>
    sealed record Kind(string Name, Func<string, string[], IEnumerable<Promise>> Play);

    static readonly Kind[] kinds =
    [
        new("prizes", PrizeTrial.Play),
        new("things", ThingPromises.Play),
        new("companions", CompanionPromises.Play),
        new("foes", FoePromises.Play),
        new("gimmicks", GimmickPromises.Play),
        new("stages", StagePromises.Play),
        new("fate", FatePromises.Play),
        new("oriane", DressPromises.Play),
    ];

    public static string Kinds => string.Join(", ", kinds.Select(kind => $"\"{kind.Name}\""));

    /// <param name="words">A kind, or none for all; "told" to list what is kept, too; then names.</param>
    public static int Run(string outFolder, string[] words)
    {
        var isTold = words.Contains("told");
        var chosen = Array.FindAll(kinds, kind => words.Contains(kind.Name));
        string[] names = [.. words.Where(word => word != "told" && !Array.Exists(kinds, kind => kind.Name == word))];
        var broken = 0;
        foreach (var kind in chosen.Length > 0 ? chosen : kinds)
        {
            var counts = new int[Enum.GetValues<PromiseEnd>().Length];
            foreach (var promise in Silently(kind.Play(outFolder, names)))
            {
                counts[(int)promise.End]++;
                if (isTold || promise.End != PromiseEnd.Kept)
                    Console.WriteLine($"{promise.End,-10} {promise.Who}: {promise.Words}\n           {promise.Seen}");
            }
            broken += counts[(int)PromiseEnd.Broken];
            Console.WriteLine($"{kind.Name}: {counts[(int)PromiseEnd.Kept]} kept, {counts[(int)PromiseEnd.Broken]} broken, "
                + $"{counts[(int)PromiseEnd.NotPlayed]} not played");
        }
        return broken > 0 ? 1 : 0;
    }

    /// <summary>The log of the battles would stand between the promises.</summary>
    static IEnumerable<Promise> Silently(IEnumerable<Promise> played)
    {
        var screen = Console.Out;
        using var each = played.GetEnumerator();
        while (true)
        {
            Console.SetOut(TextWriter.Null);
            bool isThere;
            try
            {
                isThere = each.MoveNext();
            }
            finally
            {
                Console.SetOut(screen);
            }
            if (!isThere)
                yield break;
            yield return each.Current;
        }
    }
}

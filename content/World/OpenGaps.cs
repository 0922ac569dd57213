namespace Vantoria.Content.World;

/// <summary>
/// What this world still lacks and will get. Packing lets it pass until it is there; then its line in Gaps.csv has to go, and it can't get lost
/// again.
/// </summary>
internal sealed class OpenGaps
{
    /// <summary>The field of those mistakes that may wait.</summary>
    public const string Field = "use";

    const string File = "World/Gaps.csv";

    /// <summary>Several things that are mended together share a line, between semicolons.</summary>
    readonly List<(int Line, string Place, string Thing, string Lacks)> all = [];

    public static OpenGaps Read(string contentFolder) => Parse(System.IO.File.ReadAllText(Path.Combine(contentFolder, File)));

    public static OpenGaps Parse(string text)
    {
        var gaps = new OpenGaps();
        foreach (var (line, cells) in CsvFile.Read(text).Skip(1))
        {
            if (cells is not [var place, var thing, { Length: > 0 } lacks])
                throw new FormatException($"{File}, line {line}: a gap has a place, a thing and what it lacks");
            gaps.all.AddRange(thing.Split(';').Select(one => (line, place, one, lacks)));
        }
        return gaps;
    }

    /// <summary>Leaves out the mistakes that may wait, and tells which of them are mended.</summary>
    public IEnumerable<Problem> Sift(IReadOnlyCollection<Problem> found)
    {
        var open = all.Select(gap => (gap.Place, gap.Thing)).ToHashSet();
        var idle = found.Where(one => one.Field == Field).Select(one => (one.File, one.Row)).ToHashSet();
        return
        [
            .. found.Where(one => one.Field != Field || !open.Contains((one.File, one.Row))),
            .. all.Where(gap => !idle.Contains((gap.Place, gap.Thing)))
                .Select(gap => new Problem(File, $"{gap.Line}", gap.Thing, $"this gap is closed, take it off: {gap.Lacks}")),
        ];
    }

    public void Print()
    {
        Console.WriteLine($"Still to be made ({all.Count}):");
        foreach (var gaps in all.GroupBy(gap => gap.Lacks))
            Console.WriteLine($"    {gaps.Key}: {string.Join(", ", gaps.Select(gap => gap.Thing))}");
    }
}

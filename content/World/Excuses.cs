namespace Vantoria.Content.World;

/// <summary>Things that are meant to be idle, by their reason.</summary>
internal sealed class Excuses<T> : List<(string Reason, T[] Things)>, IPrinted where T : notnull
{
    public void Add(string reason, params T[] things) => Add((reason, things));

    public void Print()
    {
        foreach (var (reason, things) in this)
            Console.WriteLine($"{reason}:\n    {string.Join(' ', things)}");
    }

    /// <param name="place">What is judged, as the list of open gaps calls it, too.</param>
    public IEnumerable<Problem> Judge(string place, IEnumerable<T> idle, string fault)
    {
        var found = idle.ToHashSet();
        var excused = this.SelectMany(entry => entry.Things).ToArray();
        return [.. found.Except(excused).Select(one => new Problem(place, $"{one}", OpenGaps.Field, fault)),
            .. excused.Where(one => !found.Contains(one))
                .Select(one => new Problem(place, $"{one}", "excuse", "it is no longer idle: take it off the list in IdleRules"))];
    }
}

internal interface IPrinted
{
    void Print();
}

namespace Vantoria.Content.Road.Returns;

/// <summary>What a player was told during an evening, and what he found in the room at its end.</summary>
internal sealed class Sight
{
    /// <summary>What he owned when he came.</summary>
    public Dictionary<string, string> Before { get; set; } = [];

    /// <summary>Texts and icons that appeared after the deed, until its show was over or the program died.</summary>
    public HashSet<string> During { get; } = [];

    /// <summary>The same on his way back to the room.</summary>
    public HashSet<string> After { get; } = [];

    /// <summary>Cards, questions and help that he had to close on the whole evening.</summary>
    public List<string> Windows { get; } = [];

    /// <summary>Texts and pictures of the room, by their places in it.</summary>
    public HashSet<string> Room { get; set; } = [];

    /// <summary>What the game believes the player to own.</summary>
    public Dictionary<string, string> Owned { get; set; } = [];

    /// <summary>The same, as the server has it.</summary>
    public Dictionary<string, string> Booked { get; set; } = [];

    public List<string> Errors { get; } = [];

    /// <summary>Seconds from the answer to the rest.</summary>
    public float Show { get; set; }

    /// <summary>Lists what is wrong, compared with a player whom nothing disturbed.</summary>
    public IEnumerable<string> Compare(Sight usual)
    {
        foreach (var error in Errors.Except(usual.Errors))
            yield return $"error: {error}";
        foreach (var (what, count) in Owned)
            if (Booked.GetValueOrDefault(what, "0") is var booked && booked != count)
                yield return $"the game has {Possessions.NameOf(what)}: {count}, the server {booked}";
        foreach (var what in usual.Booked.Keys.Union(Booked.Keys))
            if ((usual.Booked.GetValueOrDefault(what, "0"), Booked.GetValueOrDefault(what, "0")) is var (expected, booked) && expected != booked)
                yield return $"the server has {Possessions.NameOf(what)}: {booked}, usually {expected}";
        foreach (var thing in Won)
        {
            var (told, toldLater) = (Words(During, thing), Words(After.Except(usual.After), thing));
            if (told == null && toldLater == null && Words(usual.During, thing) != null)
                yield return $"never told: {Possessions.NameOf(thing)}";
            // A picture of it may hang somewhere before it is told.
            else if (told?.StartsWith('"') == true && toldLater != null)
                yield return $"told twice: {Possessions.NameOf(thing)}, as {told} and as {toldLater}";
        }
        foreach (var words in usual.Windows.Union(Windows))
            if ((usual.Windows.Count(words.Equals), Windows.Count(words.Equals)) is var (expected, times) && expected != times)
                yield return $"told {times} times, usually {expected}: {words}";
        foreach (var sign in usual.Room.Except(Room).Order())
            yield return $"missing in the room: {sign}";
        foreach (var sign in Room.Except(usual.Room).Order())
            yield return $"only now in the room: {sign}";
    }

    /// <summary>Things that he has more of than before. Coins and tickets are told by the purse.</summary>
    IEnumerable<string> Won => Booked.Where(thing => Possessions.IsThing(thing.Key) && CountOf(thing.Value) > CountOf(Before.GetValueOrDefault(thing.Key, "0")))
        .Select(thing => thing.Key);

    static int CountOf(string thing) => int.Parse(thing.Split(' ')[0]);

    /// <summary>Those that name the thing.</summary>
    static string? Words(IEnumerable<string> words, string thing) => words.FirstOrDefault(text => text.Contains(Tables.GetItemNameFromID(int.Parse(thing))));
}

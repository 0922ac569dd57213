namespace Vantoria.Content.Road.Returns;

/// <summary>What a player was told during an evening, and what he found in the room at its end.</summary>
internal sealed class Sight
{
    /// <summary>What he owned when he came.</summary>
    public Dictionary<string, string> Before { get; set; } = [];

    /// <summary>Texts and icons that appeared after the deed, until its show was over or the program died.</summary>
    public HashSet<string> During { get; } = [];

    /// <summary>What he was shown when the server had refused the deed, before he tried it again.</summary>
    public HashSet<string> InVain { get; } = [];

    /// <summary>What only a refusal may not do.</summary>
    public List<string> Consequences { get; } = [];

    /// <summary>The same on his way back to the room.</summary>
    public HashSet<string> After { get; } = [];

    /// <summary>Cards and help that he had to close.</summary>
    public List<string> Windows { get; } = [];

    /// <summary>Dialogs about what he had done.</summary>
    public List<string> Answers { get; } = [];

    /// <summary>The same when he came back.</summary>
    public List<string> Greetings { get; } = [];

    /// <summary>The same on further visits: the map shows one card on each, and the others wait.</summary>
    public List<string> Later { get; } = [];

    /// <summary>The program has died. What it was about to say of the deed, the room shows by itself.</summary>
    public bool HasDied { get; set; }

    /// <summary>He didn't leave the game, which greets him once an evening.</summary>
    public bool Stays { get; set; }

    /// <summary>He has come to the game less often than the player with whom he is compared, who was greeted more often.</summary>
    public bool HasOtherVisits { get; set; }

    /// <summary>Texts and pictures of the room, by their places in it.</summary>
    public HashSet<string> Room { get; set; } = [];

    /// <summary>He came back on another day, which has gifts of its own.</summary>
    public bool IsOtherDay { get; set; }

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
        // That a refused request has failed is noted rightly.
        foreach (var error in Errors.Except(usual.Errors).Where(error => !error.StartsWith("The request", StringComparison.Ordinal)))
            yield return $"error: {error}";
        foreach (var consequence in Consequences)
            yield return $"after the refusal: {consequence}";
        foreach (var (what, count) in Owned)
            if (Booked.GetValueOrDefault(what, "0") is var booked && booked != count)
                yield return $"the game has {Possessions.NameOf(what)}: {count}, the server {booked}";
        foreach (var what in usual.Booked.Keys.Union(Booked.Keys))
            if ((usual.Booked.GetValueOrDefault(what, "0"), Booked.GetValueOrDefault(what, "0")) is var (expected, booked) && expected != booked)
                yield return $"the server has {Possessions.NameOf(what)}: {booked}, usually {expected}";
        foreach (var thing in Won)
        {
            var (told, toldLater) = (Words(During, thing), Stays || HasOtherVisits ? null : Words(After.Except(usual.After), thing));
            if (told == null && toldLater == null && Words(usual.During, thing) != null && !IsGiftOfReturn(usual, thing))
                yield return $"never told: {Possessions.NameOf(thing)}";
            if (Words(InVain, thing) is { } vain && vain.StartsWith('"'))
                yield return $"told though it was refused: {Possessions.NameOf(thing)}, as {vain}";
            // A picture of it may hang somewhere before it is told.
            else if (told?.StartsWith('"') == true && toldLater != null)
                yield return $"told twice: {Possessions.NameOf(thing)}, as {told} and as {toldLater}";
        }
        foreach (var words in usual.AllWindows.Union(AllWindows))
            if (CountLost(usual, words) > 0 || IsTooMuch(usual, words))
                yield return $"told {AllWindows.Count(words.Equals)} times, usually {usual.AllWindows.Count(words.Equals)}: {words}";
        foreach (var sign in usual.Room.Except(Room).Order())
            yield return $"missing in the room: {sign}";
        foreach (var sign in Room.Except(usual.Room).Order())
            yield return $"only now in the room: {sign}";
    }

    IEnumerable<string> AllWindows => [.. Windows, .. Answers, .. Greetings];

    /// <summary>Whether he has still to be told something.</summary>
    public bool LacksWindows(Sight usual) => usual.AllWindows.Any(words => CountLost(usual, words) > 0);

    /// <summary>Whether he was told something that the other has not heard yet.</summary>
    public bool HasMoreWindows(Sight usual) => AllWindows.Any(words => IsTooMuch(usual, words));

    bool IsTooMuch(Sight usual, string words) => AllWindows.Count(words.Equals) > usual.AllWindows.Concat(usual.Later).Count(words.Equals)
        && !(IsOtherDay && usual.AllWindows.Any(card => SaysMore(words, card)));

    /// <summary>The day's card also tells what was missed on the day before.</summary>
    static bool SaysMore(string words, string card) => !card.Split(Evening.Between).Except(words.Split(Evening.Between)).Any();

    /// <summary>Both are told of it when they come back. Before, its picture was at most a promise.</summary>
    bool IsGiftOfReturn(Sight usual, string thing) =>
        IsOtherDay && Words(After, thing)?.StartsWith('"') == true && Words(usual.After, thing)?.StartsWith('"') == true;

    int CountLost(Sight usual, string words) => Stays || HasOtherVisits ? 0
        // Another card may have said the same.
        : HasDied && words.Split(Evening.Between).All(line => After.Contains($"\"{line}\"")) ? 0
        : usual.AllWindows.Count(words.Equals) - AllWindows.Concat(Later).Count(words.Equals) - (HasDied ? usual.Answers.Count(words.Equals) : 0);

    /// <summary>Things that he has more of than before. Coins and tickets are told by the purse.</summary>
    IEnumerable<string> Won => Booked.Where(thing => Possessions.IsThing(thing.Key) && CountOf(thing.Value) > CountOf(Before.GetValueOrDefault(thing.Key, "0")))
        .Select(thing => thing.Key);

    static int CountOf(string thing) => int.Parse(thing.Split(' ')[0]);

    /// <summary>Those that name the thing.</summary>
    static string? Words(IEnumerable<string> words, string thing) => words.FirstOrDefault(text => text.Contains(Tables.GetItemNameFromID(int.Parse(thing))));
}

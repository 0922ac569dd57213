/*
 * Plays rounds of random touches at the chosen places, all on one game, and prints each new fault
 * with the touches that led to it. Run turns the words into places, a seed and a time, then makes
 * a fresh Round for each seed, plays it, and only afterwards reads its touches, its faults and
 * whether it came back. The tables tie the word for a place to what the round looks for on the
 * map. Faults already printed are remembered across all places, and whether there were any decides
 * the exit code.
 */
using System.Diagnostics;

namespace Vantoria.Content.Road.Restless;

/// <summary>Lets a restless hand play in the rooms, round after round, and lists what goes wrong.</summary>
internal static class RestlessTrial
{
    /// <summary>Of the touches before a fault so many are listed.</summary>
    const int LastTouches = 12;

    /// <summary>Words for the command, and the buttons behind them. Without one the hand stays on the map.</summary>
    static readonly (string Name, string? Button)[] places =
    [
        ("map", null), ("visits", Round.Visits), ("ships", Round.Ships), ("hunts", Round.Hunts), ("planets", Round.Beyond), ("battle", Round.Battle),
        ("party", "Party"), ("training", "MemberUpGrade"), ("copies", "MemberPlusOne"), ("loft", "EquipUpGrade"), ("kitchen", "Mixed"),
        ("bells", "Slot"), ("medals", "Casino"), ("reels", "CasinoSlot"), ("cards", "CasinoPoker"), ("prizes", "CasinoPrize"), ("post", "FriendList"),
        ("finding", "AddFriend"), ("profile", "Profile"), ("search", "Search"), ("feats", "AchiveMentItem"), ("quests", "Quest"), ("letters", "Info"),
        ("ranks", "Ranking"), ("sale", "ItemSell"), ("tickets", "Ticket"), ("shells", "PointExchange"), ("honeys", "FrontierExchange"), ("more", "Other"),
    ];

    /// <summary>The same with "older".</summary>
    static readonly (string Name, string? Button)[] olderPlaces =
    [
        ("map", null), ("visits", Round.Visits), ("battle", Round.Battle), ("party", "Party"), ("training", "MemberUpGrade"), ("lessons", "SkillUpGrade"), ("loft", "EquipUpGrade"),
        ("forge", "ItemUpGrade"), ("shop", "ItemSell"), ("bells", "Slot"), ("post", "FriendList"), ("finding", "AddFriend"), ("ranks", "Ranking"),
        ("profile", "Profile"), ("quests", "Quest"), ("letters", "Info"), ("book", "Other"),
    ];

    public static string Places => NamesOf(places);

    public static string OlderPlaces => NamesOf(olderPlaces);

    static string NamesOf((string Name, string? Button)[] places) => string.Join(", ", places.Select(place => place.Name));

    /// <param name="words">Names of places; "seed3", "minutes2", "young", "older", "seen", "told".</param>
    public static int Run(string outFolder, string[] words)
    {
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        var (seed, minutes) = (Number("seed"), Number("minutes"));
        var isOlder = words.Contains("older");
        var there = isOlder ? olderPlaces : places;
        // In the order of the table, whatever the order of the words.
        var chosen = Array.FindAll(there, place => words.Contains(place.Name));
        // A misspelt place must stop here: alone it would leave nothing chosen, and then the whole
        // table is played. Which words count depends on the table, so "forge" is known only with
        // "older" and "kitchen" only without.
        if (Array.Find(words, word => !Array.Exists(there, place => place.Name == word) && word is not ("young" or "older" or "seen" or "told")
            && !word.StartsWith("seed", StringComparison.Ordinal) && !word.StartsWith("minutes", StringComparison.Ordinal)) is { } unknown)
            throw new KeyNotFoundException($"There is no place {unknown}, only {NamesOf(there)}");
        var screen = Console.Out;
        // The game's log would interrupt the output.
        Console.SetOut(TextWriter.Null);
        using var game = new RestlessGame(outFolder, words.Contains("young"), words.Contains("seen"), isOlder);
        // Shared by all places, so a fault that shows in several of them is printed only where it
        // came first.
        HashSet<string> known = [];
        foreach (var (name, button) in chosen.Length > 0 ? chosen : there)
        {
            var (start, rounds, returns) = (Stopwatch.StartNew(), 0, 0);
            // A seed alone repeats its round.
            do
            {
                // The seed goes up by one each round: "seed3 minutes2" plays 3, 4, 5 and so on
                // until the time is over.
                var round = new Round(game, button, (seed ?? 1) + rounds++);
                round.Play();
                returns += round.HasReturned ? 1 : 0;
                if (words.Contains("told"))
                    screen.WriteLine($"{name} seed{round.Seed}\n    {string.Join("\n    ", round.Touches)}");
                // A fault knows how many touches came before it. With 40 of them, numbers 29 to 40
                // are printed and later ones left out.
                foreach (var fault in round.Faults.Where(fault => known.Add(fault.Text)))
                    screen.WriteLine($"{name} seed{round.Seed}: {fault.Text}\n    {string.Join("\n    ",
                        round.Touches.Take(fault.After).TakeLast(LastTouches))}");
                // What has been found is out before the next round, which may take long.
                screen.Flush();
            }
            while (start.Elapsed.TotalMinutes < (minutes ?? (seed == null ? 1 : 0)));
            screen.WriteLine($"{name}: {rounds} rounds, {returns} of them back to the map");
        }
        Console.SetOut(screen);
        return known.Count == 0 ? 0 : 1;

        // Null when no word begins so, which differs from 0: without seed and minutes each place
        // gets one minute, with a seed alone a single round.
        int? Number(string name) =>
            Array.Find(words, word => word.StartsWith(name, StringComparison.Ordinal)) is { } word ? int.Parse(word[name.Length..]) : null;
    }
}

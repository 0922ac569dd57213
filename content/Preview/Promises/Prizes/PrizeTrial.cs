namespace Vantoria.Content.Preview.Promises.Prizes;

/// <summary>Whether each announced prize arrives, once, and whether the player is told of it.</summary>
internal static class PrizeTrial
{
    /// <summary>A Friday: most isles have guests.</summary>
    static readonly DateTime day = new(2026, 12, 25, 12, 0, 0, DateTimeKind.Utc);

    static readonly (string Name, Func<PrizeGame, Func<string, bool>, IEnumerable<Promise>> Play)[] parts =
    [
        ("feats", FeatPrizes.Play),
        ("letters", PostPrizes.Letters),
        ("notes", PostPrizes.Notes),
        ("calendar", PostPrizes.Calendar),
        ("shelves", ShopPrizes.Shelves),
        ("bells", ShopPrizes.Bells),
        ("guests", ShopPrizes.Guests),
        ("wins", StagePrizes.Wins),
        ("missions", StagePrizes.Missions),
        ("boards", StagePrizes.Boards),
        ("scores", StagePrizes.Scores),
    ];

    public static string Parts => string.Join(", ", parts.Select(part => $"\"{part.Name}\""));

    /// <param name="names">Parts, as "feats", and words of the promises that are played; none for all.</param>
    public static IEnumerable<Promise> Play(string outFolder, string[] names)
    {
        string[] all = [.. parts.Select(part => part.Name)], chosen = [.. all.Intersect(names)], words = [.. names.Except(all)];
        return Play(outFolder, [.. (chosen.Length > 0 ? chosen : all).SelectMany(part => words.DefaultIfEmpty(""), (part, word) => (part, word))]);
    }

    /// <param name="samples">Parts, each with a word of the promises that are played; empty for all.</param>
    public static IEnumerable<Promise> Play(string outFolder, (string Part, string Words)[] samples)
    {
        using var game = new PrizeGame(outFolder, day);
        foreach (var sample in samples)
            foreach (var promise in Array.Find(parts, part => part.Name == sample.Part)
                .Play(game, text => text.Contains(sample.Words, StringComparison.Ordinal)))
                yield return promise;
    }
}

namespace Vantoria.Content.Preview.Promises;

/// <summary>Something that the game says in words, and what came of it when a machine played it.</summary>
/// <param name="Who">The companion, thing or stage that the words are about.</param>
/// <param name="Words">As players read them.</param>
/// <param name="Seen">What happened with the condition and without, in numbers; or why it could not be played.</param>
internal sealed record Promise(string Who, string Words, string Seen, PromiseEnd End)
{
    public static Promise Played(string who, string words, string seen, bool isKept) =>
        new(who, words, seen, isKept ? PromiseEnd.Kept : PromiseEnd.Broken);
}

internal enum PromiseEnd
{
    Kept,
    Broken,
    NotPlayed,
}

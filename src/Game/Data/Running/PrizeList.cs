namespace Vantoria.Game.Data.Running;

/// <summary>What one exchange offers, as the server has said last.</summary>
/// <param name="key">Under which a reply has the rows.</param>
internal sealed class PrizeList<T>(string key, Func<JsonTable, T> read)
{
    const string Nothing = "-1";

    string? known = Nothing;

    /// <summary>Tells the server which list is known here: it sends only another one.</summary>
    public string? Known => known;

    public IReadOnlyList<T> Offers { get; private set; } = [];

    public void Take(JsonTable reply)
    {
        if (reply.GetValueOrDefault(key) is JsonList { Count: > 0 } rows)
            Offers = [.. rows.Tables().Where(row => row.Int("eid") != 0 && row.Int("iid") != 0).OrderBy(row => row.Int("sort")).Select(read)];
        reply.Read("hash", ref known);
    }

    /// <summary>Another player is offered other things: the next reply brings all of them.</summary>
    public void AskAnew() => (known, Offers) = (Nothing, []);
}

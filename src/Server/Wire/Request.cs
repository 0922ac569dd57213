using System.Globalization;
using System.Text.Json;

namespace Vantoria.Server.Wire;

/// <summary>
/// One request. Its members are texts, numbers too; a member that is missing, malformed or beyond all bounds refuses the request, since
/// the client always writes it.
/// </summary>
internal sealed class Request
{
    /// <summary>Upper limit for any amount; a sum of such amounts fits into 64 bits.</summary>
    const long MostOfAnything = 1_000_000_000_000_000;

    /// <summary>Longest list accepted: more than there are kinds of items.</summary>
    const int LongestList = 2000;

    readonly Protocol protocol;
    readonly JsonElement members;

    public string Action { get; }

    /// <summary>Unchanged when the client repeats the request; also the key of its scrambled members.</summary>
    public string ClientKey { get; }

    /// <summary>Key of the scrambled members of the reply.</summary>
    public string ServerKey { get; } = Protocol.NewKey();

    /// <exception cref="JsonException">The text is no JSON object.</exception>
    public Request(Protocol protocol, string action, string clientKey, string json)
    {
        this.protocol = protocol;
        Action = action;
        ClientKey = clientKey;
        using var document = JsonDocument.Parse(json, new JsonDocumentOptions { MaxDepth = 8 });
        members = document.RootElement.Clone();
        if (members.ValueKind != JsonValueKind.Object)
            throw new JsonException("The request is no object.");
        CheckTexts(members);
    }

    /// <summary>Half a letter shows only when its text is read, which may be in the middle of an action.</summary>
    static void CheckTexts(JsonElement value)
    {
        try
        {
            switch (value.ValueKind)
            {
                case JsonValueKind.String:
                    value.GetString();
                    break;
                case JsonValueKind.Array:
                    foreach (var entry in value.EnumerateArray())
                        CheckTexts(entry);
                    break;
                case JsonValueKind.Object:
                    foreach (var member in value.EnumerateObject())
                    {
                        _ = member.Name;
                        CheckTexts(member.Value);
                    }
                    break;
            }
        }
        catch (InvalidOperationException fault)
        {
            throw new JsonException("A text of the request is broken.", fault);
        }
    }

    public bool Has(string member) => members.TryGetProperty(member, out _);

    public string Text(string member) =>
        members.TryGetProperty(member, out var value) && value.ValueKind == JsonValueKind.String ? value.GetString()! : throw Malformed();

    public string TextOr(string member, string missing) => Has(member) ? Text(member) : missing;

    public int Int(string member) => Parse(Text(member));

    public int IntOr(string member, int missing) => Has(member) ? Int(member) : missing;

    /// <summary>An amount of coins, tickets, points or things: never negative.</summary>
    public long Amount(string member) => ParseAmount(Text(member));

    string Scrambled(string member) => Unscramble(Text(member));

    /// <summary>Unscrambles a nested value of the request.</summary>
    public string Unscramble(string value) => protocol.Unscramble(value, ClientKey);

    public int ScrambledInt(string member) => Parse(Scrambled(member));

    public long ScrambledAmount(string member) => ParseAmount(Scrambled(member));

    /// <summary>Numbers written as "3,4" or "[3,4]".</summary>
    public List<int> Ints(string member) => Numbers(Text(member));

    /// <summary>All numbers of a scrambled text, whatever its brackets; empty when the member is missing.</summary>
    public List<int> ScrambledInts(string member) => Has(member) ? Numbers(Scrambled(member)) : [];

    /// <summary>A member that is JSON itself.</summary>
    public JsonElement Json(string member) => members.TryGetProperty(member, out var value) ? value : throw Malformed();

    /// <summary>A value for the reply that the client unscrambles.</summary>
    public string Scramble(string value) => protocol.Scramble(value, ServerKey);

    public string Scramble(long value) => Scramble(value.ToString(CultureInfo.InvariantCulture));

    static List<int> Numbers(string text)
    {
        var parts = text.Split([',', '[', ']'], StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        return parts.Length <= LongestList ? [.. parts.Select(Parse)] : throw Malformed();
    }

    static int Parse(string text) =>
        int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : throw Malformed();

    static long ParseAmount(string text) =>
        long.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && number <= MostOfAnything ? number : throw Malformed();

    static Refused Malformed() => new(Code.Checksum);
}

using System.Text;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Tests;

/// <summary>Speaks the protocol as the game does, so that the server can be played without it.</summary>
internal sealed class Client(string address, string login, Protocol protocol) : IDisposable
{
    const string Pad = "KEY";

    readonly HttpClient http = new() { Timeout = TimeSpan.FromMinutes(2) };
    string key = "", token = "0", serverKey = "";
    (string Action, Dictionary<string, string> Members, string Key) last = ("", [], "");

    /// <summary>Another one after a restart of the server.</summary>
    public string Address { get; set; } = address;
    public string LogInId { get; } = login;

    /// <summary>The code of the last refusal, 0 after a success.</summary>
    public int Error { get; private set; }

    /// <summary>Names the account, when it is new, and logs in.</summary>
    public async Task<Client> Enter(string name = "Lumi")
    {
        await Ask("regist", new() { ["loginid"] = LogInId, ["user_name"] = name, ["lang_type"] = "2", ["time_zone"] = "0" });
        await LogIn();
        return this;
    }

    /// <summary>Chooses the account from the list of records, as the game does when it starts. In the last slot a rich one begins with it.</summary>
    public Task<JsonObject> Choose() => Send("login", new() { ["loginid"] = LogInId, ["friend_cd"] = "0", ["sdk_id"] = "0" }, Protocol.NewKey());

    /// <summary>As the game does silently: the request before it can still be repeated.</summary>
    /// <param name="hoursEast">Where the device is now; null: it doesn't tell.</param>
    public Task<JsonObject> LogIn(double? hoursEast = null)
    {
        Dictionary<string, string> members = new() { ["loginid"] = LogInId, ["sdk_id"] = "0" };
        if (hoursEast is { } hours)
            members["time_zone"] = $"{(int)(hours * 3600)}";
        return Send("login", members, Protocol.NewKey());
    }

    /// <summary>Sends a request. Members whose names begin with "~" are encrypted.</summary>
    public Task<JsonObject> Ask(string action, Dictionary<string, string>? members = null)
    {
        last = (action, members ?? [], Protocol.NewKey());
        return Repeat();
    }

    /// <summary>The same request under the same key, as after a lost reply. Key and token of the session are fresh.</summary>
    public Task<JsonObject> Repeat() => Send(last.Action, last.Members, last.Key);

    async Task<JsonObject> Send(string action, Dictionary<string, string> members, string clientKey)
    {
        var reply = await Post(action, Form(action, members, clientKey));
        key = (string?)reply["skey"] ?? key;
        token = reply["ott"]?.ToString() ?? token;
        serverKey = (string?)reply["ckey"] ?? serverKey;
        return reply;
    }

    public string Unscramble(JsonNode value) =>
        Encoding.UTF8.GetString(Mix(Mix(Convert.FromBase64String((string)value!), protocol.TITLE_REC, protocol.PAD_KEY_ADD),
            serverKey, protocol.PAN_JOB_DEC));

    public string Scramble(string value, string clientKey) =>
        Convert.ToBase64String(Mix(Mix(Encoding.UTF8.GetBytes(Pad + value + Pad), clientKey, protocol.PAN_JOB_DEC),
            protocol.TITLE_REC, protocol.PAD_KEY_ADD));

    public Dictionary<string, string> Form(string action, Dictionary<string, string> members, string clientKey)
    {
        var json = new JsonObject { ["version"] = "1.0.1", ["ostype"] = "2", ["ott"] = token, ["skey"] = key, ["lasterr"] = "", ["fcd"] = "0" };
        foreach (var (name, value) in members)
            if (name.StartsWith('~'))
                json[name[1..]] = Scramble(value, clientKey);
            else if (name is "uprep_infos")
                json[name] = JsonNode.Parse(Regex.Replace(value, "~(-?[0-9]+)", number => Scramble(number.Groups[1].Value, clientKey)));
            else if (name is "npc_formation" || name is "coist_item_id" && action == "blacksmith")
                json[name] = JsonNode.Parse(value);
            else
                json[name] = value;
        var text = json.ToJsonString();
        return new() { ["ckey"] = clientKey, ["csum"] = protocol.Sign(text), ["json"] = text };
    }

    public async Task<JsonObject> Post(string action, Dictionary<string, string> form)
    {
        using var content = new FormUrlEncodedContent(form);
        using var answer = await http.PostAsync($"{Address}api/{action}", content);
        var text = await answer.Content.ReadAsStringAsync();
        var reply = JsonNode.Parse(text)!.AsObject();
        Error = (int?)reply["errcode"] ?? 0;
        if (Error == 0 && !protocol.Fits(WithoutChecksum(text), (string)reply["csum"]!))
            throw new InvalidDataException("The checksum of the reply doesn't fit.");
        return reply;
    }

    public void Dispose() => http.Dispose();

    // From the comma before the first "csum" to the quote behind its value.
    static string WithoutChecksum(string text)
    {
        var start = text.IndexOf("csum", StringComparison.Ordinal) - 2;
        var end = start + 1;
        for (var quotes = 0; quotes < 4; end++)
            quotes += text[end] == '"' ? 1 : 0;
        return text.Remove(start, end - start);
    }

    static byte[] Mix(byte[] bytes, string mixKey, string rest) => [.. bytes.Select((b, i) => (byte)(b ^ (i < mixKey.Length ? mixKey[i] : rest[0])))];
}

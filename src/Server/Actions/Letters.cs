using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>The letter box. A gift is in the player's hands as soon as its letter is first sent.</summary>
internal sealed class Letters(Realm realm, Friends friends, Quests quests)
{
    /// <summary>Text ids of the titles; the id after that of a request is for senders who are already friends.</summary>
    public const int RequestTitle = 300000101, GiftTitle = 300000102, MessageTitle = 300000103, RequestText = 300000104;

    /// <summary>Most letters kept: so many requests, and so many others.</summary>
    const int MostLetters = 100;

    /// <summary>Id sent in place of the oldest request if there is none.</summary>
    const int NoRequest = -1;

    readonly People people = new(realm);
    readonly Smith smith = new(realm);

    public static void Send(Realm realm, Player to, Letter letter)
    {
        letter.Id = ++to.LastLetter;
        if (letter.At == default)
            letter.At = realm.Now;
        to.Letters.Add(letter);
        // The oldest letter is removed, but none with a present still in it. Requests, which any stranger may send, only push out requests.
        var alike = to.Letters.FindAll(other => IsRequest(other) == IsRequest(letter) && other is { Item: 0 } or { Taken: true });
        if (alike.Count > MostLetters)
            to.Letters.Remove(alike[0]);

        static bool IsRequest(Letter letter) => letter.Kind == LetterKind.FriendRequest;
    }

    public JsonObject List(Request request, Player player)
    {
        friends.Settle(player);
        quests.Settle(player);
        var letters = player.Letters.Where(letter => letter.Id > request.Int("news_id")).ToList();
        var gifts = new JsonArray();
        foreach (var letter in letters.Where(letter => letter is { Item: not 0, Taken: false }))
        {
            letter.Taken = true;
            gifts.Add(realm.Bag.Give(player, letter.Kind == LetterKind.Achievement ? Quests.GiftOf(realm.World, letter.Item) : letter.Item));
        }
        var reply = new JsonObject
        {
            ["news_info"] = Records.List(letters.Select(letter => Record(player, letter))),
            ["item"] = gifts,
            ["min_friend_req_news_id"] = player.Letters.Find(letter => letter.Kind == LetterKind.FriendRequest)?.Id ?? NoRequest,
            ["ml"] = player.Wallet.Medals,
            ["hinf"] = smith.Hammers(player, asNumber: true),
        };
        return reply.WithWallet(player);
    }

    JsonObject Record(Player player, Letter letter)
    {
        var sender = people.Find(letter.From);
        var record = new JsonObject
        {
            ["news_id"] = letter.Id,
            ["news_type"] = (int)letter.Kind,
            ["news_time"] = Records.Written(letter.At.AddSeconds(player.TimeZone)),
            ["news_title"] = letter.Title,
            ["news_name"] = sender?.Name ?? "",
            ["news_message"] = letter.Message,
            ["news_item"] = letter.Item,
            ["news_text"] = letter.Details,
        };
        // An empty list stands for a deleted sender: the client hides such letters. The bell-wardens (0) are no player.
        if (letter.From != 0)
            record["news_friend"] = sender?.Friend() ?? (JsonNode)new JsonArray();
        return record;
    }
}

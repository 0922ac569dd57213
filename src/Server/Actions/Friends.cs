using System.Text.Json.Nodes;
using Vantoria.Game.Data.SharedRules;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Friends among made-up people and among the other accounts of this machine.</summary>
internal sealed class Friends(Realm realm)
{
    /// <summary>The setting with the largest number of friends, which the game's list shows, too.</summary>
    const int MostFriends = 800002026;

    /// <summary>As many lines as the sheet has: more would be shown too small to read.</summary>
    const int LongestMessage = 320, MostLines = 7;

    /// <summary>Time between two letters of a made-up friend.</summary>
    public static readonly TimeSpan TimeBetweenLetters = TimeSpan.FromDays(7);

    static readonly TimeSpan timeToAccept = TimeSpan.FromDays(1), timeToAnswer = TimeSpan.FromHours(3);

    readonly People people = new(realm);
    readonly Neighbours neighbours = new(realm);

    World World => realm.World;

    public JsonObject List(Request request, Player player)
    {
        Settle(player);
        return new() { ["friend_data"] = people.Friends(player) };
    }

    public JsonObject Search(Request request, Player player)
    {
        var code = request.Int("friend_cd");
        return new() { ["friend_data"] = code != player.Code && people.Find(code) is { } found ? new JsonArray(found.Friend()) : [] };
    }

    public JsonObject Ask(Request request, Player player)
    {
        var code = request.Int("friend_cd");
        if (code == player.Code || people.Find(code) == null)
            throw new Refused(Code.NotFriendCode);
        if (player.IsFriend(code))
            throw new Refused(Code.AlreadyFriend);
        if (IsFull(player))
            throw new Refused(Code.FriendsFull);
        player.Friends.TryAdd(code, new Friendship { Since = realm.Now + timeToAccept });
        if (!people.IsMadeUp(code) && !Other(code).Letters.Exists(letter => letter.Kind == LetterKind.FriendRequest && letter.From == player.Code))
            Letters.Send(realm, Other(code), RequestOf(player.Code));
        return new() { ["request_sucsses"] = 1 };
    }

    public JsonObject Approve(Request request, Player player)
    {
        var letter = player.Letters.Find(letter => letter.Id == request.Int("news_id") && letter.Kind == LetterKind.FriendRequest);
        if (letter == null || people.Find(letter.From) is not { } friend)
            throw new Refused(Code.Friend);
        // An answered letter stays in the box, so the sender's list decides if the request is still open.
        if (player.IsFriend(letter.From))
            throw new Refused(Code.AlreadyFriend);
        if (IsFull(player))
            throw new Refused(Code.FriendsFull);
        if (!people.IsMadeUp(letter.From))
        {
            var sender = Other(letter.From);
            if (!sender.Friends.ContainsKey(player.Code))
                throw new Refused(Code.Friend);
            if (IsFull(sender))
                throw new Refused(Code.TheirFriendsFull);
            Join(sender, player.Code);
        }
        Join(player, letter.From);
        return new() { ["friend_data"] = friend.Friend() };
    }

    public JsonObject Part(Request request, Player player)
    {
        var code = request.Int("friend_cd");
        player.Friends.Remove(code);
        ForgetRequest(player, code);
        if (realm.Accounts.Find(code) is { } other)
        {
            other.Player.Friends.Remove(player.Code);
            ForgetRequest(other.Player, player.Code);
        }
        return [];
    }

    public JsonObject SendMessage(Request request, Player player)
    {
        var message = string.Join('\n', request.Text("message").Split('\n').Select(PlainText.Of));
        var code = CheckedFriend(request, player);
        if (message.Length is 0 or > LongestMessage || message.Count('\n') >= MostLines)
            throw new Refused(Code.Friend);
        if (people.IsMadeUp(code))
            // The answer takes as long as a bird needs for the way.
            player.Friends[code].LastLetter = realm.Now + timeToAnswer - TimeBetweenLetters;
        else
            Letters.Send(realm, Other(code), Message(player.Code, message));
        return [];
    }

    /// <summary>Made-up friends return something of the same price that the player can use, and never coins.</summary>
    public JsonObject SendGift(Request request, Player player)
    {
        var (code, item) = (CheckedFriend(request, player), request.Int("item_id"));
        if (World.CategoryOf(item) == Kinds.Member || player.CountOf(item) < 2)
            throw new Refused(Code.Items);
        realm.Bag.Take(player, item, 1);
        if (people.IsMadeUp(code))
        {
            var alike = ThingsFor(player, item).ToList();
            Letters.Send(realm, player, Gift(code, alike[realm.Dice.Next(alike.Count)]));
        }
        else
            Letters.Send(realm, Other(code), Gift(player.Code, item));
        return new() { ["item_data"] = Records.Item(player, item) };
    }

    /// <summary>What pays for prizes and rings is returned in kind: nobody sells it, so its price tells nothing.</summary>
    IEnumerable<int> ThingsFor(Player player, int gift)
    {
        var (price, kind) = (World.Items[gift].Int("clearance"), World.CategoryOf(gift));
        var isForSale = price > 1 && kind != Kinds.PlanetSweets;
        return World.Items.Rows.Where(row => row.Int("clearance") == price).Select(row => row.Int("item_id"))
            .Where(item => isForSale ? IsOfUse(player, item) : World.CategoryOf(item) == kind && player.CountOf(item) > 0);
    }

    /// <summary>Neither a second copy of what is never used up, nor a tool for somebody who has not come yet.</summary>
    bool IsOfUse(Player player, int item) =>
        World.CategoryOf(item) is var category && category is not (Kinds.Member or Kinds.Title or Kinds.PlanetSweets) && !Kinds.IsMoney(category)
        && World.HasUseFor(player, item)
        && (player.CountOf(item) == 0 || category != Kinds.SearchMap && !World["mst_item_unions"].Has(item));

    /// <summary>Social networks aren't connected: the list of friends found there is always empty.</summary>
    public static JsonObject NobodyFromNetwork(Request request, Player player) => new() { ["zubo2notuser_lists"] = new JsonArray() };

    public JsonObject NobodyNewFromNetwork(Request request, Player player) =>
        new() { ["friend_data"] = people.Friends(player), ["result_list"] = new JsonArray() };

    /// <summary>Simulates the made-up people since the last login: they accept requests, write letters, and ask for friendship.</summary>
    public void Settle(Player player)
    {
        neighbours.Settle(player);
        // Nobody thanks for an isle that the player has yet to see.
        var greetings = World["greetings"].Rows.Where(row => row.Int("after") is var stage
            && (stage == 0 || player.Stages.GetValueOrDefault(stage) is { Cleared: true })).ToList();
        foreach (var (code, friendship) in player.Friends.Where(friend => people.IsMadeUp(friend.Key)))
        {
            friendship.Accepted |= friendship.Since <= realm.Now;
            if (!friendship.Accepted || greetings.Count == 0 || realm.Now - friendship.LastLetter < TimeBetweenLetters)
                continue;
            var greeting = greetings[realm.Dice.Next(greetings.Count)];
            var letter = Message(code, Notices.InLanguage(player, greeting));
            // Each has a day of his own, and the letter has waited since the last one.
            friendship.LastLetter = friendship.LastLetter == default ? realm.Now
                : friendship.LastLetter + TimeBetweenLetters * Math.Floor((realm.Now - friendship.LastLetter) / TimeBetweenLetters);
            letter.At = friendship.LastLetter;
            Letters.Send(realm, player, letter);
        }
    }

    /// <summary>Removes a friend request; the sender may ask again later.</summary>
    static void ForgetRequest(Player player, int sender) =>
        player.Letters.RemoveAll(letter => letter.Kind == LetterKind.FriendRequest && letter.From == sender);

    static Letter Message(int from, string text) => new() { Kind = LetterKind.Message, From = from, Title = Letters.MessageTitle, Message = text };

    public static Letter RequestOf(int from) =>
        new() { Kind = LetterKind.FriendRequest, From = from, Title = Letters.RequestTitle, Details = Letters.RequestText };

    public static Letter Gift(int from, int item) => new() { Kind = LetterKind.GiftOfPlayer, From = from, Title = Letters.GiftTitle, Item = item };

    int CheckedFriend(Request request, Player player)
    {
        var code = request.Int("friend_cd");
        return player.IsFriend(code) ? code : throw new Refused(Code.Friend);
    }

    bool IsFull(Player player) => IsFull(player, World);

    internal static bool IsFull(Player player, World world) =>
        player.Friends.Values.Count(friend => friend.Accepted) >= world.Setting(MostFriends);

    Player Other(int code) => realm.Accounts.Find(code)?.Player ?? throw new Refused(Code.NotFriendCode);

    void Join(Player player, int code) => player.Friends[code] = new Friendship { Since = realm.Now, Accepted = true };
}

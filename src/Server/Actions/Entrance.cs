using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Vantoria.Game.Data.SharedRules;
using Vantoria.Server.Players;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Save slots, names and the way of an account to another installation.</summary>
internal sealed partial class Entrance(Realm realm)
{
    const int SlotCount = 3;
    const int WidestName = 12;

    /// <summary>
    /// Records that begin in an hour, or begin anew. No party of friends needs as many; a stranger who has found somebody's server could fill the memory
    /// and the disk of its machine with them in an evening.
    /// </summary>
    const int MostBegunInHour = 300;

    /// <summary>The client takes a slot of this name for one to be begun anew.</summary>
    const string NameOfResetSlot = "tarvik";

    readonly Beginnings beginnings = new(realm.World);
    readonly Neighbours neighbours = new(realm);
    readonly Queue<DateTime> begun = [];

    public static JsonObject Nothing(Request request, Player player) => [];

    /// <summary>Where there is a demo, the last slot of an installation shows the rich account. It is stored when it is first entered.</summary>
    public JsonObject Slots(Request request)
    {
        var slots = new JsonArray();
        var logins = Enumerable.Range(1, SlotCount).Select(slot => request.TextOr($"loginid{slot}", "")).ToList();
        // A record that has moved from one slot to another leaves the first when it is found in the second.
        foreach (var login in logins)
            realm.Accounts.Find(login);
        if (realm.IsFromOwner(request))
            OwnRecords.Match(realm.Accounts, logins);
        for (var slot = 1; slot <= SlotCount; slot++)
        {
            var login = logins[slot - 1];
            var account = realm.Accounts.Find(login);
            var name = account?.Player.Name
                ?? (slot == SlotCount && ShowsDemo(login) ? realm.World["accounts"][Beginnings.RichPlayer].Text("user_name") : "");
            slots.Add(new JsonObject { ["user_name"] = name, ["fcd"] = account?.Player.Code ?? 0 });
        }
        return new() { ["slotdata"] = slots };
    }

    /// <summary>
    /// The rich account begins when it is chosen from the list of records. A login that only renews a session names no code: its account
    /// may have moved away.
    /// </summary>
    public Account? Begin(Request request)
    {
        var login = request.Text("loginid");
        if (!request.Has("friend_cd") || !ShowsDemo(login))
            return null;
        var account = realm.Accounts.Add(login, Begun(Beginnings.RichPlayer));
        neighbours.MoveIn(account.Player);
        return account;
    }

    public JsonObject Register(Request request)
    {
        var login = request.Text("loginid");
        var name = CheckedName(request.Text("user_name"));
        if (!LoginId().IsMatch(login))
            throw new Refused(Code.Unknown);
        var player = (realm.Accounts.Find(login) ?? realm.Accounts.Add(login, Begun(Beginnings.NewPlayer))).Player;
        // A recorded request that is sent again doesn't bring an old name back.
        if (player.Today != 0 && player.Name != NameOfResetSlot)
            return [];
        player.TimeZone = request.IntOr("time_zone", 0);
        player.Name = name;
        player.Language = request.IntOr("lang_type", 0);
        return [];
    }

    public JsonObject ChangeName(Request request, Player player)
    {
        player.Name = CheckedName(request.Text("user_name"));
        return new() { ["tutorial_data"] = player.Tutorials, ["charged_ticket"] = player.Wallet.Red };
    }

    public JsonObject ChangeTitle(Request request, Player player)
    {
        var title = request.Int("title_name_id");
        if (title != 0 && !player.Achievements.Contains(title))
            throw new Refused(Code.Items);
        player.Title = title;
        return [];
    }

    public JsonObject SaveTutorials(Request request, Player player)
    {
        var bits = request.Text("tutorials");
        if (!ulong.TryParse(bits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var lessons))
            throw new Refused(Code.Checksum);
        player.LearnAll(lessons);
        return [];
    }

    public JsonObject Reset(Request request, Player player)
    {
        var fresh = Begun(Beginnings.NewPlayer);
        // Where the reply gets lost, the name tells the client to forget the old player.
        (fresh.Name, fresh.Language, fresh.TimeZone) = (NameOfResetSlot, player.Language, player.TimeZone);
        realm.Accounts.Replace(realm.Accounts.Find(player.Code)!, fresh);
        return [];
    }

    public JsonObject Delete(Request request, Player player)
    {
        realm.Accounts.Remove(realm.Accounts.Find(player.Code)!);
        return [];
    }

    /// <summary>Four digits that the player has to type before he deletes data: made anew each time, as only the client compares them.</summary>
    public JsonObject DeletionCode(Request request) =>
        Enciphered("dpc", RandomNumberGenerator.GetInt32(10000).ToString("D4", CultureInfo.InvariantCulture));

    public JsonObject TakeOverCode(Request request, Player player) => Enciphered("friend_pass_cd", player.TakeOverCode);

    /// <summary>
    /// Makes a new login id for the account. The old installation reaches it until the new one does: when this reply gets
    /// lost, the new id is unknown to any client. The code stays, so that the client can ask again.
    /// </summary>
    public JsonObject TakeOver(Request request)
    {
        var code = realm.World.Protocol.Decipher(request.Text("friend_pass_cd"), request.Text("iv"));
        if (realm.Accounts.Find(request.Int("friend_cd")) is not { } account
            || !CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(code), Encoding.ASCII.GetBytes(account.Player.TakeOverCode)))
            throw new Refused(Code.NotFriendCode);

        // Ends like the ids that clients make, with the number of a slot.
        var login = Guid.NewGuid().ToString("N") + "-1";
        realm.Accounts.Move(account, login);
        return Enciphered("loginid", login);
    }

    /// <exception cref="Refused">Too many have begun: the game asks its player to try again later.</exception>
    Player Begun(int beginning)
    {
        while (begun.TryPeek(out var first) && (realm.Now - first).TotalHours is < 0 or >= 1)
            begun.Dequeue();
        if (begun.Count == MostBegunInHour)
            throw new Refused(Code.Busy);
        begun.Enqueue(realm.Now);
        return beginnings.Make(beginning);
    }

    bool ShowsDemo(string login) =>
        realm.HasDemo && LoginId().IsMatch(login) && login[^1] - '0' == SlotCount && realm.World["accounts"].Has(Beginnings.RichPlayer);

    /// <summary>Login id: that of an installation, and the number of a slot.</summary>
    [GeneratedRegex(@"^[0-9A-Za-z-]{1,40}-[1-3]\z")]
    private static partial Regex LoginId();

    JsonObject Enciphered(string member, string text)
    {
        var vector = Protocol.NewVector();
        return new() { [member] = realm.World.Protocol.Encipher(text, vector), ["iv"] = vector };
    }

    // Letters of other scripts count double.
    string CheckedName(string written)
    {
        var name = PlainText.Of(written);
        var width = name.EnumerateRunes().Sum(letter => letter.IsAscii ? 1 : 2);
        var banned = realm.World["ngworddata"].Rows.Select(row => row.Text("word")).Where(word => word != "");
        if (width is 0 or > WidestName || name == NameOfResetSlot || banned.Any(word => name.Contains(word, StringComparison.OrdinalIgnoreCase)))
            throw new Refused(Code.UserName);
        return name;
    }
}

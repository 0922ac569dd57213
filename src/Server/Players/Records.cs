/*
 * Turns the state of a player into JSON pieces that replies are put together from. The methods
 * keep no state and read the player at the moment of the call, so changes to things, decks or
 * wallet have to be made first to show up. Only WithWallet changes an object it is given; the
 * others build new ones.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Vantoria.Server.Players;

/// <summary>Records that many replies share.</summary>
internal static class Records
{
    /// <summary>
    /// A thing the player doesn't own is described by a fresh Thing that is not put into
    /// player.Things, so asking for it leaves the account unchanged.
    /// </summary>
    public static JsonObject Item(Player player, int item) => Item(item, player.Things.GetValueOrDefault(item) ?? new Thing());

    public static JsonObject Item(int item, Thing thing) => new()
    {
        ["item_id"] = item,
        ["item_level"] = thing.Level,
        ["item_num"] = thing.Count,
        ["item_exp"] = thing.Experience,
        ["master_flg"] = thing.Mastered ? 1 : 0,
        ["item_gage"] = thing.Gauge,
    };

    /// <summary>
    /// Ids 7, 7, 9 give two records, since each one tells the whole state of a thing and not a
    /// single gain.
    /// </summary>
    public static JsonArray Items(Player player, IEnumerable<int> items) => List(items.Distinct().Select(item => Item(player, item)));

    /// <summary>
    /// The sequence is run through at once. A node that already sits in another object or array
    /// can't be added, so pass new ones.
    /// </summary>
    public static JsonArray List(IEnumerable<JsonNode?> nodes) => new([.. nodes]);

    public static JsonArray List(IEnumerable<int> numbers) => new([.. numbers.Select(number => (JsonNode?)number)]);

    /// <summary>
    /// Expects four members and two dress accessories, the lengths that Player.IsSound checks.
    /// </summary>
    static JsonObject Deck(Deck deck, int number) => new()
    {
        ["deck_id"] = number,
        ["npc_1"] = deck.Members[0],
        ["npc_2"] = deck.Members[1],
        ["npc_3"] = deck.Members[2],
        ["npc_4"] = deck.Members[3],
        ["weapon"] = deck.Weapon,
        ["acces"] = deck.Accessory,
        ["dress"] = deck.Dress,
        ["chara_p_acc1"] = deck.DressAccessories[0],
        ["chara_p_acc2"] = deck.DressAccessories[1],
        ["suppo"] = deck.Pet,
    };

    /// <summary>
    /// Numbers start at 1 to match Player.DeckInUse: the deck at index 0 is sent as 1.
    /// </summary>
    public static JsonArray Decks(Player player) => List(player.Decks.Select((deck, i) => Deck(deck, i + 1)));

    public static JsonObject Character(Player player, Status status)
    {
        // The deck in use supplies the outfit, and the job follows from its weapon.
        var deck = player.Deck;
        var (attack, hp) = status.Of(player);
        return new()
        {
            ["chara_name"] = player.Name,
            ["chara_level"] = player.Level,
            ["chara_job"] = status.JobOf(deck.Weapon),
            ["chara_exp"] = player.Experience,
            ["chara_weapon"] = deck.Weapon,
            ["chara_acce"] = deck.Accessory,
            ["chara_princess"] = deck.Dress,
            ["chara_p_acc1"] = deck.DressAccessories[0],
            ["chara_p_acc2"] = deck.DressAccessories[1],
            ["chara_sup"] = deck.Pet,
            ["chara_party_1"] = deck.Members[0],
            ["chara_party_2"] = deck.Members[1],
            ["chara_party_3"] = deck.Members[2],
            ["chara_party_4"] = deck.Members[3],
            ["chara_atk"] = attack,
            ["chara_hp"] = hp,
        };
    }

    public static JsonObject Stage(int id, StageRecord stage, bool isEvent = false)
    {
        // The lowest three bits of each rank's marks become a list, lowest first: 5 is sent as [1,
        // 0, 1].
        var record = new JsonObject
        {
            ["stage_id"] = id,
            ["open_rank"] = stage.OpenRank,
            ["mission"] = List(stage.Missions.Select(marks => (JsonNode?)List([marks & 1, marks >> 1 & 1, marks >> 2 & 1]))),
            ["hs"] = stage.BestScore,
        };
        // The result of an event battle has a spelling of its own.
        record[isEvent ? "cleare" : "cleared"] = stage.Cleared ? 1 : 0;
        return record;
    }

    /// <summary>Adds all coins and tickets.</summary>
    public static JsonObject WithWallet(this JsonObject reply, Player player)
    {
        // Overwrites these keys if the reply has them already, and returns the same object so that
        // calls can be chained.
        var wallet = player.Wallet;
        reply["coin"] = wallet.Coins;
        reply["cticket"] = wallet.Continue;
        reply["charged_ticket"] = wallet.Red;
        reply["friend_point"] = wallet.White;
        reply["gticket"] = wallet.Gold;
        reply["nticket"] = wallet.Navigation;
        return reply;
    }

    /// <summary>
    /// The invariant culture keeps a server's regional calendar out of the digits. Hours run to 23:
    /// seven past two in the afternoon ends in 140700.
    /// </summary>
    public static string Digits(DateTime time) => time.ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture);

    public static string Written(DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
}

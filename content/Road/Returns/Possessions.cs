/*
 * Puts a player's holdings into flat text dictionaries, one overload reading the game's own state
 * and the other the server's player. Sight looks up the keys of one in the other and compares the
 * values as plain text, so both overloads must build keys and values alike: a word changed in only
 * one shows up as a difference. Keys that begin with a digit are ids of things, and the rest are
 * fixed words.
 */
using Vantoria.Server.Players;

namespace Vantoria.Content.Road.Returns;

/// <summary>What a player owns, in the same words for the game and for the server. Things have their ids.</summary>
internal static class Possessions
{
    public static Dictionary<string, string> Of(QorUserStatusManager player)
    {
        Dictionary<string, string> owned = new()
        {
            ["coins"] = $"{player.Gold}",
            ["red tickets"] = $"{player.ChargedTicketNum}",
            ["white tickets"] = $"{player.FriendPoint}",
            ["gold tickets"] = $"{player.GoldTicketNum}",
            ["continue tickets"] = $"{player.ContinueTicketNum}",
            ["navigation tickets"] = $"{player.NavigatingTicketNum}",
            ["shells"] = $"{player.PlumoraPoint}",
            ["title"] = $"{player.TitleNameID}",
            ["party"] = $"{Run.SelectDeck}",
        };
        // Only the medal house asks for them.
        if (player.CasinoMedal > 0)
            owned["medals"] = $"{player.CasinoMedal}";
        // The count has to stand first, because Sight parses the text up to the first space: "3 at
        // level 2, 0, 0" counts as 3. Things with none left get no entry, which Sight reads as
        // "0".
        foreach (var thing in player.InventoryInfoDict.Values.Where(thing => thing.itemNum > 0))
            owned[$"{thing.itemId}"] = $"{thing.itemNum} at level {thing.itemLevel}, {thing.itemExp}, {thing.itemGage}";
        foreach (var member in player.NPCWeaponInfo.Values.Where(member => member.Weapon != 0))
            owned[$"weapon of {member.ID}"] = $"{member.Weapon}";
        // Index 0 becomes "party 1"; the bare key "party" holds the selection instead. A null deck
        // gets no entry.
        for (var party = 0; party < player.DeckInfo!.Length; party++)
            if (player.DeckInfo[party] is { } deck)
                owned[$"party {party + 1}"] = $"{string.Join(' ', deck.NpcIDs)}, {deck.WeaponID} {deck.AccesID} {deck.DressID} {deck.SupporterID}";
        return WithoutEmptyParties(owned);
    }

    public static Dictionary<string, string> Of(Player player)
    {
        Dictionary<string, string> owned = new()
        {
            ["coins"] = $"{player.Wallet.Coins}",
            ["red tickets"] = $"{player.Wallet.Red}",
            ["white tickets"] = $"{player.Wallet.White}",
            ["gold tickets"] = $"{player.Wallet.Gold}",
            ["continue tickets"] = $"{player.Wallet.Continue}",
            ["navigation tickets"] = $"{player.Wallet.Navigation}",
            ["medals"] = $"{player.Wallet.Medals}",
            ["shells"] = $"{player.Wallet.Points}",
            ["title"] = $"{player.Title}",
            ["party"] = $"{player.DeckInUse}",
        };
        foreach (var (id, thing) in player.Things.Where(thing => thing.Value.Count > 0))
            owned[$"{id}"] = $"{thing.Count} at level {thing.Level}, {thing.Experience}, {thing.Gauge}";
        foreach (var (member, weapon) in player.MemberWeapons.Where(pair => pair.Value != 0))
            owned[$"weapon of {member}"] = $"{weapon}";
        // Members and equipment are joined in the same order as on the game's side, so the same
        // members in another order count as a difference.
        for (var party = 0; party < player.Decks.Count; party++)
            if (player.Decks[party] is { } deck)
                owned[$"party {party + 1}"] = $"{string.Join(' ', deck.Members)}, {deck.Weapon} {deck.Accessory} {deck.Dress} {deck.Pet}";
        return WithoutEmptyParties(owned);
    }

    /// <summary>
    /// Changes the given dictionary and returns it. Only a party with four zero members and four
    /// zeros after the comma goes; one with just a dress stays. Thus an all-zero deck on one side
    /// matches a null one on the other.
    /// </summary>
    static Dictionary<string, string> WithoutEmptyParties(Dictionary<string, string> owned)
    {
        // The matches are listed before the first removal, so the loop doesn't walk the dictionary
        // that it changes.
        foreach (var (party, _) in owned.Where(one => one.Value == "0 0 0 0, 0 0 0 0").ToList())
            owned.Remove(party);
        return owned;
    }

    /// <summary>
    /// Looks at the first character only, so "party 1" is no thing; an empty text would throw.
    /// </summary>
    public static bool IsThing(string what) => char.IsDigit(what[0]);

    /// <summary>While the game runs.</summary>
    public static string NameOf(string what) => IsThing(what) ? $"{Tables.GetItemNameFromID(int.Parse(what))} ({what})" : what;
}

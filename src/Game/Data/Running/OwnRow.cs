/*
 * Builds, finds and refreshes the player's row among ranking rows. LimitRankingListData adds a
 * made row when In finds none, and calls Update later to show changes without a new request. Make
 * and Update share Name and Dress, so a field added there reaches both new and existing rows.
 */
namespace Vantoria.Game.Data.Running;

/// <summary>The player's own row in a ranking, in the form of the server's rows.</summary>
internal static class OwnRow
{
    /// <summary>Stands behind all rows that the server has placed.</summary>
    const int LastRank = 10000;

    /// <summary>
    /// A row without a friend code counts as -1, so it is not taken for one with code 0.
    /// </summary>
    public static JsonTable? In(JsonList rows) => rows.Tables().FirstOrDefault(row => row.Int("friend_cd", missing: -1) == User.GetFriendCode());

    /// <param name="value">With the same number type as in the other rows.</param>
    public static JsonTable Make(object value, bool withParty)
    {
        JsonTable character = [];
        Dress(character);
        character["chara_p_acc1"] = User.GetPrincessAcceItemId(0);
        character["chara_p_acc2"] = User.GetPrincessAcceItemId(1);
        // SelectDeck counts from 1. For 0 this gives -1, which the cast to uint turns into a huge
        // number, so one comparison rejects both ends.
        var deck = Run.SelectDeck - 1;
        if (withParty && User.DeckInfo is { } decks && (uint)deck < decks.Length)
            for (var i = 0; i < decks[deck].NpcIDs.Length; i++)
                character[$"chara_party_{i + 1}"] = decks[deck].NpcIDs[i];

        JsonTable row = new() { ["rank"] = LastRank, ["value"] = value, ["chara_data"] = character };
        Name(row);
        return row;
    }

    /// <summary>
    /// Changes the row in place; rank, value, princess accessories and party stay as they were.
    /// </summary>
    public static void Update(JsonList? rows)
    {
        if (rows == null || In(rows) is not { } row)
            return;
        Name(row);
        if (row.GetValueOrDefault("chara_data") is JsonTable character)
            Dress(character);
    }

    static void Name(JsonTable row)
    {
        row["friend_cd"] = User.GetFriendCode();
        row["user_name"] = User.getUserName();
        row["title_name_id"] = User.TitleNameID;
    }

    static void Dress(JsonTable character)
    {
        character["chara_job"] = User.GetJobID();
        character["chara_level"] = User.GetLevel();
        character["chara_princess"] = User.GetPrincessItemId();
        character["chara_weapon"] = User.GetWeaponItemId();
    }
}

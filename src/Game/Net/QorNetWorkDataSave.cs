/*
 * Moves parts of a decoded reply, such as currencies, items and friends, into the state of the
 * game through User, Run and Rules. A parser picks the helpers that suit its reply and may name
 * the member to take. A helper whose member is missing changes nothing.
 */
namespace Vantoria.Game.Net;

/// <summary>
/// Writes the server's replies into the state of the game. Missing members keep their values; a member of the wrong type throws, and the player is
/// asked to retry.
/// </summary>
public partial class QorNetWorkDataSave : QorNetWorkAPI
{
    /// <summary>Takes these currencies and tickets.</summary>
    internal static void SaveWallet(JsonTable reply, params ReadOnlySpan<string> members)
    {
        // Names are taken in the given order, and several lead to one field: with "coin" 100 and
        // then "after_gold" 80, Gold ends at 80. A name without an arm throws even if the reply
        // lacks it.
        foreach (var member in members)
            _ = member switch
            {
                "coin" or "after_gold" or "ac" => reply.Read(member, ref User.Gold),
                "ml" or "cm" => reply.Read(member, ref User.CasinoMedal),
                "qz" or "after_point" => reply.Read(member, ref User.PlumoraPoint),
                "qzern" => reply.Read(member, ref User.QZExchangeremainingNumber),
                "charged_ticket" => reply.Read(member, ref User.ChargedTicketNum),
                "cticket" or "ct" => reply.Read(member, ref User.ContinueTicketNum),
                "gticket" => reply.Read(member, ref User.GoldTicketNum),
                "nticket" => reply.Read(member, ref User.NavigatingTicketNum),
                "friend_point" or "ft" => reply.Read(member, ref User.FriendPoint),
                _ => throw new ArgumentException(member),
            };
    }

    static void SaveTutorials(JsonTable reply)
    {
        if (reply.ContainsKey("tutorial_data"))
            User.SetTutorialsListAll(reply.Text("tutorial_data"));
    }

    static void SaveClearedAchievements(JsonTable reply)
    {
        if (reply.ContainsKey("cal"))
            Run.Untold.TakeFeats(reply);
    }

    static void SaveCharacter(JsonTable reply, string member = "chara_info")
    {
        if (reply.ContainsKey(member))
            Rules.SetCharacterData((JsonTable)reply[member]!);
    }

    static void SaveFriends(JsonTable reply)
    {
        // Each entry is converted before SetAllFriendData is called, so one that throws keeps the
        // whole list from being handed over.
        if (reply.List("friend_data") is { } friends)
            User.SetAllFriendData([.. friends.Tables().Select(Rules.SetFriendStatusStr)]);
    }

    static void SaveItems(JsonTable reply, string member)
    {
        foreach (var item in reply.List(member)?.Tables() ?? [])
            Rules.SetGetItemInfo(item);
    }

    /// <summary>Takes an item unless something else stands in its place.</summary>
    static void SaveItem(JsonTable reply, string member)
    {
        // A value of another type is skipped here, whereas the cast in SaveCharacter throws.
        if (reply.GetValueOrDefault(member) is JsonTable item)
            Rules.SetGetItemInfo(item);
    }

    static void SaveLimitedStageTime(JsonTable reply)
    {
        // One time without the other is ignored.
        if (reply.ContainsKey("used_time") && reply.ContainsKey("penalty_time"))
            User.SetLimitStageTime(reply.Int("used_time"), reply.Int("penalty_time"));
    }
}

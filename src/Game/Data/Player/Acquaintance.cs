namespace Vantoria.Game.Data.Player;

/// <summary>
/// The stranger who has helped to win the last battle and could become a friend. Waits until the map has asked, even beyond the end of the game, but
/// not beyond the next battle: players would take the question for one about its helper. It comes once a day for each.
/// </summary>
internal static class Acquaintance
{
    static readonly SlotMark store = SlotMark.Acquaintance;

    /// <summary>A row like those of the list of helpers; null when nobody waits or they have become a friend meanwhile.</summary>
    static JsonTable? Waiting =>
        QorJsonDecoder.JsonDecode(store.Text) is JsonTable one && User.GetFriendData($"{one.Int("friend_cd")}") == null ? one : null;

    public static bool Waits => Waiting != null;

    /// <summary>The map has asked about anybody today.</summary>
    public static bool HasAskedToday => AskedToday.Any();

    static IEnumerable<int> AskedToday => SlotMark.AskedAbout.Values is [var day, .. var helpers] && day == Rules.Today ? helpers : [];

    /// <summary>Meets the helper of the battle that was just won.</summary>
    public static void Meet()
    {
        if (Run.BattleData.friendInfo is not { } helper || Run.SelectFriendCode <= 0 || AskedToday.Contains(Run.SelectFriendCode))
            return;
        store.Text = QorJsonDecoder.jsonEncode(new JsonTable
        {
            ["friend_cd"] = Run.SelectFriendCode,
            ["user_name"] = helper.charaName,
            ["title_name_id"] = helper.titleName,
            ["level"] = helper.charaLevel,
            ["job_id"] = helper.charaJob,
            ["atk"] = helper.charaAtk,
            ["hp"] = helper.charaHp,
            ["weapon_id"] = helper.weaponItemId,
            ["acce_id"] = helper.acceItemId,
            ["acce_level"] = helper.acceItemLv,
            ["princess_id"] = helper.princessItemId,
            ["princess_level"] = helper.princessItemLv,
            ["chara_sup"] = helper.supporterItemId,
            ["chara_sup_lv"] = Run.SelectFrinedSupporterLV,
        }) ?? "";
    }

    /// <summary>The player is asked now. Null when nobody waits.</summary>
    public static JsonTable? Take()
    {
        var one = Waiting;
        if (one != null)
            SlotMark.AskedAbout.Values = [Rules.Today, .. AskedToday, one.Int("friend_cd")];
        Forget();
        return one;
    }

    public static void Forget() => store.Delete();
}

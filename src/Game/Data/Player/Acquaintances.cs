namespace Vantoria.Game.Data.Player;

/// <summary>
/// Strangers who have helped to win and could become friends. The server names each only once a day, so they wait, even beyond the end of the game,
/// until the map has asked about them.
/// </summary>
internal static class Acquaintances
{
    static readonly SlotMark store = SlotMark.Acquaintances;

    /// <summary>Rows like those of the list of helpers, without those who have become friends meanwhile.</summary>
    static List<JsonTable> Waiting =>
        [.. (QorJsonDecoder.JsonDecode(store.Text) as JsonList ?? []).OfType<JsonTable>()
            .Where(one => User.GetFriendData($"{one.Int("friend_cd")}") == null)];

    public static bool Any => Waiting.Count > 0;

    /// <summary>Meets the helper of the battle that was just won.</summary>
    public static void Add()
    {
        if (Run.BattleData.friendInfo is not { } helper || Run.SelectFriendCode <= 0)
            return;
        Keep([.. Waiting.Where(one => one.Int("friend_cd") != Run.SelectFriendCode), new()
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
        }]);
    }

    /// <summary>The one who has waited longest; null when there is none.</summary>
    public static JsonTable? Take()
    {
        if (Waiting is not [var first, .. var others])
            return null;
        Keep(others);
        return first;
    }

    static void Keep(List<JsonTable> waiting)
    {
        var rows = new JsonList();
        rows.AddRange(waiting);
        store.Text = QorJsonDecoder.jsonEncode(rows) ?? "";
    }
}

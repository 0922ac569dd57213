namespace Vantoria.Game.Net;

// Upgrades, the hammers, synthesis and selling. Prices and remainders are those that the screen has shown.
public partial class QorNetWorkAPI
{
    const int WithPoolExperience = 2;

    /// <param name="_at">0 for a pet, 1 for an item and its materials, 2 for experience from the pool.</param>
    /// <param name="coist_item_id">The materials; one that is used several times is repeated.</param>
    /// <param name="_uep">Pool experience used; <paramref name="_ep"/> is the remainder.</param>
    /// <param name="_cewi">The weapon in use.</param>
    public void GetUpgradeResultData(int _at, long use_gold, long after_gold, int itemID, string? coist_item_id, int _coin, int[]? _uep, int[]? _ep,
        int _cewi, NetWorkCallBack _cb) => Ask("refiningitem", ConnectType.GetUpgradeResult, _cb, () =>
        {
            var members = new JsonTable
            {
                ["at"] = _at,
                ["use_gold"] = use_gold,
                ["after_gold"] = after_gold,
                ["refining_item_id"] = itemID,
                ["coist_item_id"] = coist_item_id ?? "",
                ["ratio"] = UpgradeRatio(_coin),
            };
            AddList(members, "uep", _uep);
            AddList(members, "ep", _ep);
            if (_at == WithPoolExperience && IsWeapon(User.GetItemCategory(itemID)))
                members["cewi"] = _cewi;
            return members;
        });

    /// <summary>Upgrades several items at once.</summary>
    /// <param name="use_hammer">1 for the gold hammer, 0 for the iron one.</param>
    /// <param name="selectItemDetail">The materials of each item.</param>
    public void Blacksmith(int use_hammer, long use_gold, long after_gold, int[]? itemID, List<QorSelectItemDetail>? selectItemDetail, int _coin,
        int[]? _uep, int[]? _ep, int _cewi, NetWorkCallBack _cb) => Ask("blacksmith", ConnectType.Blacksmith, _cb, () =>
        {
            var members = new JsonTable
            {
                ["uh"] = use_hammer,
                ["use_gold"] = use_gold,
                ["after_gold"] = after_gold,
                ["ratio"] = UpgradeRatio(_coin),
                ["cewi"] = _cewi,
            };
            AddList(members, "refining_item_id", itemID);
            AddList(members, "uep", _uep);
            AddList(members, "ep", _ep);
            if (selectItemDetail != null)
                members["coist_item_id"] = $"[{{{CommaList(selectItemDetail.Select((item, i) => $"\"{i + 1}\":{Materials(item)}"))}}}]";
            return members;
        });

    public void GetBlacksmithInfo(NetWorkCallBack _cb) => Ask("get_blacksmith_info", ConnectType.GetBlacksmithInfo, _cb, () => new()
    {
        ["bsid"] = 0,
        ["bnum"] = 0,
    });

    /// <param name="_item">Number of each item.</param>
    /// <param name="_type">1 for gold, 2 for points.</param>
    public void SellItem(long _gold, long _after, long _point, long _afterpoint, Dictionary<int, int> _item, int _type, NetWorkCallBack _cb) =>
        Ask("sellitem", ConnectType.SellItem, _cb, () => new()
        {
            ["type"] = _type,
            ["sell_gold"] = _gold,
            ["after_gold"] = _after,
            ["sell_point"] = _point,
            ["after_point"] = _afterpoint,
            ["sell_item_id"] = CommaList(_item.Keys),
            ["sell_item_num"] = CommaList(_item.Values),
        });

    /// <param name="select_kouka">The chosen effect.</param>
    /// <param name="comp_up_id">The item that makes success likelier; -1 for none.</param>
    public void GetMixedResultData(long need_gold, long after_gold, string? itemIDListStr, string? itemNumListStr, int recipe, int comp_id,
        int select_kouka, int comp_up_id, NetWorkCallBack _cb) => Ask("mixed", ConnectType.GetMixedResult, _cb, () => new()
        {
            ["need_gold"] = need_gold,
            ["after_gold"] = after_gold,
            ["mix_item_id"] = itemIDListStr ?? "",
            ["mix_item_num"] = itemNumListStr ?? "",
            ["recipe"] = recipe,
            ["comp_id"] = comp_id,
            ["select_kouka"] = select_kouka,
            ["comp_up_id"] = comp_up_id,
        });

    static string UpgradeRatio(int coin) => Scrambled(Run.ItemUpGradeCostOff.Announced == null ? coin : 0);

    static bool IsWeapon(int category) =>
        (ItemCategory)category is >= ItemCategory.WEAPON_MIN and <= ItemCategory.WEAPON_MAX2
            or >= ItemCategory.KAKUSEI_PLAYER_WEAPON_MIN and <= ItemCategory.KAKUSEI_PLAYER_WEAPON_MAX
        || Rules.IsSSSHeroWeaponCategory(category) || Rules.IsDouwaWeaponCategory(category);

    static void AddList(JsonTable members, string key, int[]? values)
    {
        if (values is { Length: > 0 })
            members[key] = BracketList(values);
    }

    static string Materials(QorSelectItemDetail item) =>
        BracketList((item.UseMaterialList ?? []).Where(material => material.UseNum > 0)
            .Select(material => $"{{\"{material.ItemId}\":{material.UseNum}}}"));
}

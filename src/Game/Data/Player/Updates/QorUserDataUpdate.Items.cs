using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Data.Player.Updates;

// Properties of an item: category, job, equipment slot, power, and its name as a prize.
public partial class QorUserDataUpdate
{
    const string ItemTable = "itemdatas";

    const int FirstItemID = 10_000;

    /// <summary>The unit in which Japanese counts large sums.</summary>
    const int TenThousand = 10_000;

    static readonly NumberedColumns PowerAtLevel = new("power_lv");

    public int GetItemCategory(int _itemId) => _itemId < 1 ? 0 : Tables.GetIntFromLabel(ItemTable, _itemId, "category");

    /// <summary>The job that wears a weapon: weapons of one category belong to one job.</summary>
    public int GetJobFromWeaponID(int _weaponId) => GetItemCategory(_weaponId) is >= 1 and var category ? JobOfWeapons(category) : (int)Job.SwordMan;

    /// <summary>An evolved job has a category for the player's weapons and one for the members'.</summary>
    internal static int JobOfWeapons(int category) =>
        category <= QorDataTableManager.EVOLVE_NPC_WEAPON_CATEGORY_BASE || Rules.IsSSSHeroWeaponCategory(category)
            || Rules.IsDouwaWeaponCategory(category)
            ? category
            : category - QorDataTableManager.EVOLVE_HERO_NPC_CATEGORY_DIFF;

    /// <summary>False for items that can't be equipped.</summary>
    public bool GetEquipItemCategory(int _itemId, out ITEM_CATEGORY out_category)
    {
        var category = Rules.RoundingPrincessAccseCategory(Rules.RoundingPrincessDressCategory(GetItemCategory(_itemId)));
        out_category = category switch
        {
            (int)ItemCategory.ACCSE => ITEM_CATEGORY.ACCSE,
            (int)ItemCategory.PRINCESS => ITEM_CATEGORY.PRINCESS,
            (int)ItemCategory.PRINCESS_ACCSE_HAND => ITEM_CATEGORY.PRINCESS_ACCSE,
            _ => ITEM_CATEGORY.WEAPON,
        };
        return out_category != ITEM_CATEGORY.WEAPON || (ItemCategory)category is >= ItemCategory.WEAPON_MIN and <= ItemCategory.WEAPON_MAX2
            or >= ItemCategory.KAKUSEI_PLAYER_WEAPON_MIN and <= ItemCategory.KAKUSEI_PLAYER_WEAPON_MAX
            or >= ItemCategory.KAKUSEI_NPC_WEAPON_MIN and <= ItemCategory.KAKUSEI_NPC_WEAPON_MAX
            or >= ItemCategory.SSS_HERO_WEPON_MIN and <= ItemCategory.DOUWA_WEAPON_MAX and not ItemCategory.SLOT_REDRAW_TICKET;
    }

    public bool CheckUpgradeBallCategory(int _category) => Rules.UpgradeCategoryCheck(_category);

    public int GetItemClearance(int _itemId) => _itemId < 1 ? 0 : Tables.GetIntFromLabel(ItemTable, _itemId, "clearance");

    public int GetItemRank(int _itemId) => Tables.GetIntFromLabel(ItemTable, _itemId, "rank");

    /// <summary>Strength of an item at the level at which the player owns it.</summary>
    public int GetItemPower(int itemid) => GetItemPower(itemid, GetItemLevel(itemid));

    public string GetPrincessDressModelID(int itemId)
    {
        var model = Tables.GetIntFromLabel("mst_princess_datas", itemId, "model_id");
        return model > 0 ? "P_" + model : $"P_2001{itemId % FirstItemID:0000}";
    }

    /// <summary>Coins of a prize whose amount grows with the player's level.</summary>
    public int GetCoinClearanceRateLevel(int _itemId, QorSlotTypes _slotType, bool _unitTenThousand)
    {
        const int LowestLevel = 20;
        var interval = QorDynamicStatusManager.Instance.SlotData.GetLatestSlotCoinLevelInterval();
        var steps = (int)MathF.Ceiling((float)Math.Max(Character.charaLevel, LowestLevel) / interval);
        var coins = GetItemClearance(_itemId) * steps;
        return _unitTenThousand ? coins / TenThousand : coins;
    }

    /// <summary>The name of a prize with its coins in it, counted in ten thousands.</summary>
    public string GetCoinClearanceRateLevelString(int _itemId, QorSlotTypes _slotType, bool _unitTenThousand, string itemname) =>
        _unitTenThousand ? CoinText(GetCoinClearanceRateLevel(_itemId, _slotType, true), itemname, 930002, 930003) : itemname;

    /// <summary>The name of a draw that gives one of three such prizes.</summary>
    public string GetCoinClearanceRateLevelStringMultiple(QorSlotTypes _slotType, bool _unitTenThousand, string itemname)
    {
        if (!_unitTenThousand)
            return itemname;
        for (var prize = 1; prize <= 3; prize++)
        {
            var coins = GetCoinClearanceRateLevel(930000 + prize, _slotType, true);
            itemname = itemname.Replace("%d" + prize, CoinText(coins, Tables.GetText(930004), 930005, 930006));
        }
        return itemname;
    }

    internal int GetItemPower(int item, int level) => Tables.GetIntFromLabel(ItemTable, item, PowerAtLevel[level]);

    /// <param name="few">Text for less than ten thousand; the ids are those for round multiples of ten thousand and for all others.</param>
    static string CoinText(int coins, string few, int round, int other)
    {
        var (many, rest) = Math.DivRem(coins, TenThousand);
        if (many == 0)
            return few.Replace("%d", coins.ToString());
        return rest == 0
            ? Tables.GetText(round).Replace("%d", many.ToString())
            : Tables.GetText(other).Replace("%d1", many.ToString()).Replace("%d2", rest.ToString());
    }
}

namespace Vantoria.Game.Data.Player.Updates;

// Bonuses for every character from levelled and mastered equipment and from evolved pets. Both sums are cached until the inventory changes, because
// all screens with a status need them.
public partial class QorUserDataUpdate
{
    const string BonusTable = "item_master_bonus";

    /// <summary>First row id of the bonuses of evolved pets; the pet's rank is added.</summary>
    const int EvolvedPets = 26_000;

    /// <summary>Owned items that give a bonus, by category.</summary>
    SortedList<int, List<QorItemSortClass>> masterItemList = [];

    /// <summary>Attack and hit points by the pet's rank.</summary>
    SortedList<int, (int Atk, int Hp)> evolutionSupporterBonusList = [];

    readonly Dictionary<int, (int Atk, int Hp)> masterBonuses = [];
    (int Atk, int Hp) evolutionBonus;
    bool holdMasterBonuses;

    /// <summary>The bonus of one level of an item, in attack or hit points.</summary>
    public int GetItemMasterBonus(int _itemId, bool isAtk)
    {
        if (!Tables.ContainsId(ItemTable, _itemId))
            return 0;
        var column = isAtk ? "atk_bonus" : "hp_bonus";
        if (HasOwnBonus(_itemId))
            return Tables.GetIntFromLabel(BonusTable, _itemId, column);
        return Tables.GetIntFromLabel(BonusTable, BonusRows(GetItemCategory(_itemId)) + GetItemRank(_itemId), column);
    }

    int GetTotalMaxBonusValueFromList(List<QorItemSortClass> itemList, bool isAtk)
    {
        var total = 0;
        foreach (var item in itemList)
            total += GetItemMasterBonus(item.itemId, isAtk) * (item.itemLevel + (item.itemMaster == 1 ? 1 : 0));
        return total;
    }

    public SortedList<int, List<QorItemSortClass>> GetAllMasterItemList()
    {
        if (!UpdateMasterItemList || holdMasterBonuses)
            return masterItemList;

        masterItemList = [];
        foreach (var (id, owned) in InventoryInfoDict)
        {
            if (id < FirstItemID || owned.itemLevel == 0 && owned.itemMaster != 1 || Rules.SupporterCategoryCheckforID(id))
                continue;
            var item = new QorItemSortClass();
            item.Read(owned);
            var category = Rules.RoundingPrincessAccseCategory(Rules.RoundingPrincessDressCategory(item.Category));
            if (!masterItemList.TryGetValue(category, out var items))
                masterItemList.Add(category, items = []);
            items.Add(item);
        }

        masterBonuses.Clear();
        foreach (var (category, items) in masterItemList)
            masterBonuses[category] = (GetTotalMaxBonusValueFromList(items, true), GetTotalMaxBonusValueFromList(items, false));
        UpdateMasterItemList = false;
        return masterItemList;
    }

    public void ClearMasterItemList()
    {
        countedItems = 0;
        ownedItems.Clear();
        masterItemList.Clear();
        masterBonuses.Clear();
        holdMasterBonuses = false;
        UpdateMasterItemList = UpdateEvolutionItemList = true;
    }

    /// <summary>The levels of all owned equipment, mastered ones counting one more.</summary>
    public int GetAllItemMasterCount()
    {
        var count = 0;
        foreach (var (id, item) in InventoryInfoDict)
        {
            var category = id / FirstItemID;
            if (category == (int)ItemCategory.ACCSE || Rules.WeaponCategoryCheck(category) || Rules.CheckPrincessDressCategory(category)
                || Rules.CheckPrinncessAccseCategory(category))
                count += item.itemLevel + item.itemMaster;
        }
        return count;
    }

    public SortedList<int, (int Atk, int Hp)> GetEvolutionSupporterBonusList()
    {
        if (!UpdateEvolutionItemList)
            return evolutionSupporterBonusList;

        evolutionSupporterBonusList.Clear();
        evolutionBonus = default;
        foreach (var id in InventoryInfoDict.Keys)
        {
            if (id < FirstItemID || GetItemCategory(id) != (int)ItemCategory.EVOLUTION_SUPPORTER)
                continue;
            var rank = GetItemRank(id);
            var (atk, hp) = EvolvedBonus(rank);
            var sum = evolutionSupporterBonusList.GetValueOrDefault(rank);
            evolutionSupporterBonusList[rank] = (sum.Atk + atk, sum.Hp + hp);
            evolutionBonus = (evolutionBonus.Atk + atk, evolutionBonus.Hp + hp);
        }
        UpdateEvolutionItemList = false;
        return evolutionSupporterBonusList;
    }

    public int GetTotalEvolutionSupporterBonus(bool _isAtk)
    {
        GetEvolutionSupporterBonusList();
        return _isAtk ? evolutionBonus.Atk : evolutionBonus.Hp;
    }

    /// <summary>By how much an evolved pet will raise that total. Only the first one of its kind does.</summary>
    internal (int Atk, int Hp) GainOfEvolving(int pet) => InventoryInfoDict.ContainsKey(pet) ? default : EvolvedBonus(GetItemRank(pet));

    static (int Atk, int Hp) EvolvedBonus(int rank)
    {
        const string bonuses = "mst_supporter_master_bonus";
        return (Tables.GetIntFromLabel(bonuses, EvolvedPets + rank, "atk_bonus"), Tables.GetIntFromLabel(bonuses, EvolvedPets + rank, "hp_bonus"));
    }

    /// <summary>Holds the bonuses while a screen goes over all members, so that every one is shown with the same.</summary>
    public void EnableAcceHPCache()
    {
        GetAllMasterItemList();
        holdMasterBonuses = true;
    }

    public void DisableAcceHPCache() => holdMasterBonuses = false;

    /// <summary>Cached bonus of all owned items of a category.</summary>
    (int Atk, int Hp) MasterBonus(int category)
    {
        GetAllMasterItemList();
        return masterBonuses.GetValueOrDefault(category);
    }

    /// <summary>Attack from all weapons of a member's trade. Guests have none: some have the number of a category of other things.</summary>
    int TradeBonus(int job) => Rules.WeaponCategoryCheck(job) ? MasterBonus(job).Atk : 0;

    /// <summary>Whether a dress has a row of its own instead of the one of its rank.</summary>
    static bool HasOwnBonus(int item) => item / FirstItemID == (int)ItemCategory.PRINCESS && Tables.ContainsId(BonusTable, item)
        && Tables.GetIntFromLabel(BonusTable, item, "type") == 0 && Tables.GetIntFromLabel(BonusTable, item, "rank") == 0;

    /// <summary>First row id of the bonuses of a category; the item's rank is added.</summary>
    static int BonusRows(int category)
    {
        if (category == (int)ItemCategory.ACCSE)
            return 200;
        if (Rules.CheckPrincessDressCategory(category))
            return 300;
        if (Rules.CheckPrinncessAccseCategory(category))
            return category * 100;
        if (Rules.IsSSSHeroWeaponCategory(category))
            return 90_000;
        if (Rules.IsDouwaWeaponCategory(category))
            return 95_000;
        return category > QorDynamicStatusManager.Instance.MaxOriginalNPCID ? 60_100 : 100;
    }
}

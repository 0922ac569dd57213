/*
 * Keeps the player's choices for lists, appearance, favourites and skipped animations, and writes
 * them to Preferences under keys made for the save slot. Most choices live in fields:
 * LoadListSettings and LoadAppearance fill them, the getters read them, and a setter changes the
 * field and stores it in one step. The skip settings and party names have no field here and are
 * read from Preferences at each call. The one-time filter changes at the end work on the fields
 * and write them back, so they need LoadListSettings to have run before.
 */
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;
using FILTER_TYPE = Vantoria.Game.Ui.Sorting.QorSortMain.FILTER_TYPE;

namespace Vantoria.Game.Data.Player.Updates;

// Sorting and filters of lists, favourites, and skipped animations.
public partial class QorUserDataUpdate
{
    /// <summary>
    /// Tested before an addition, so a list with 98 entries takes one more and a list with 99
    /// refuses. GetFavoriteItemIDNum also returns it for a category without a list.
    /// </summary>
    internal const int FAVORITE_ID_MAX = 99;

    const int PartyText = 2095976;

    /// <summary>
    /// Stored values are found by these exact strings. After a change of one, the old value is no
    /// longer read and the default of the load applies.
    /// </summary>
    const string FriendDressFilterKey = "slfdss";
    const string FriendDressHelpKey = "slbfdfhf";
    /// <summary>
    /// Marks a finished filter change with 1. Under another key the change would run again and
    /// overwrite what the player has chosen since.
    /// </summary>
    const string RankFilterDoneKey = "FIRF";
    const string TypeFilterDoneKey = "FUTF1310";

    public void SetItemSortType(FILTER_TYPE _type, int _id)
    {
        // The inner assignment updates the field and passes on the same value, so memory and
        // storage can't differ. A type without an item list is ignored.
        if (IsItemList(_type))
            SaveInSlot(ItemLists[(int)_type].Sort, ItemSortType[(int)_type] = _id);
    }

    public int GetItemSortType(FILTER_TYPE _type) => IsItemList(_type) ? ItemSortType[(int)_type] : 0;

    public void SetItemSortFilterSettings(FILTER_TYPE _type, List<int> _filter)
    {
        if (IsItemList(_type))
            SaveInSlot(ItemLists[(int)_type].Filter, ItemFilterSettings[(int)_type] = _filter);
    }

    /// <summary>
    /// Hands out the list held in the field, not a copy: a caller that edits it changes the setting
    /// in memory, but nothing is stored until SetItemSortFilterSettings is called.
    /// </summary>
    public List<int>? GetItemSortFilterSettings(FILTER_TYPE _type) => IsItemList(_type) ? ItemFilterSettings[(int)_type] : null;

    /// <summary>
    /// Here index is the place in the list and _id the value put there, while the getter takes the
    /// place as its _id.
    /// </summary>
    public void SetFilterSortAutoHelpFlg(int _id, int index)
    {
        FilterSortAutoHelpFlg[index] = _id;
        SaveInSlot(nameof(FilterSortAutoHelpFlg), FilterSortAutoHelpFlg);
    }

    /// <summary>
    /// An empty list answers 1 for any place. Otherwise the place must exist, or the indexer
    /// throws.
    /// </summary>
    public int GetFilterSortAutoHelpFlg(int _id) => FilterSortAutoHelpFlg.Count == 0 ? 1 : FilterSortAutoHelpFlg[_id];

    public void SetMemberFilterSortAutoHelpFlg()
    {
        // Writes only the first time; once the flag is 1, further calls leave storage alone.
        if (MemberFilterSortAutoHelpFlg < 1)
            StoreInSlot(nameof(MemberFilterSortAutoHelpFlg), MemberFilterSortAutoHelpFlg = 1);
    }

    public bool GetMemberFilterSortAutoHelpFlg() => MemberFilterSortAutoHelpFlg != 0;

    public void SetMemberUpgradeSortType(int _id) => StoreInSlot(nameof(MemberUpgradeSortType), MemberUpgradeSortType = _id);

    public int GetMemberUpgradeSortType() => MemberUpgradeSortType;

    public void SetMemberFormSortType(int _id) => StoreInSlot(nameof(MemberFormSortType), MemberFormSortType = _id);

    public int GetMemberFormSortType() => MemberFormSortType;

    public void SetMemberUpgradFilterSettings(List<int> _id) => SaveInSlot(nameof(MemberUpgradFilterSettings), MemberUpgradFilterSettings = _id);

    public void SetMemberFormFilterSettings(List<int> _id) => SaveInSlot(nameof(MemberFormFilterSettings), MemberFormFilterSettings = _id);

    public void SetMemberUpgradeAttributeSettings(List<int> _id) =>
        SaveInSlot(nameof(MemberUpgradAttributeSettings), MemberUpgradAttributeSettings = _id);

    public void SetMemberFormAttributeSettings(List<int> _id) => SaveInSlot(nameof(MemberFormAttributeSettings), MemberFormAttributeSettings = _id);

    public void SetPartyDeckSelectAutoHelpFlg()
    {
        if (PartyDeckSelectAutoHelpFlg < 1)
            StoreInSlot(nameof(PartyDeckSelectAutoHelpFlg), PartyDeckSelectAutoHelpFlg = 1);
    }

    public bool GetPartyDeckSelectAutoHelpFlg() => PartyDeckSelectAutoHelpFlg != 0;

    public void SetSortHelperType(int type) => SaveInSlot(nameof(SortHelperType), SortHelperType = type);

    public void SetSortFrendType(int type) => SaveInSlot(nameof(SortFrendType), SortFrendType = type);

    public void SetFriendDressFilterSetting(int setting) => SaveInSlot(FriendDressFilterKey, FriendDressFilterSetting = setting);

    public void SetFriendDressFilterHelpFlag(int flag) => SaveInSlot(FriendDressHelpKey, FriendDressFilterHelpFlag = flag);

    public void SetPrincessAppearanceDress(int _id) => StoreInSlot(nameof(PrincessAppearanceDress), PrincessAppearanceDress = _id);

    /// <summary>
    /// The index is 0 or 1, as LoadAppearance fills two places.
    /// </summary>
    public void SetPrincessAppearanceGoods(int index, int _id) =>
        StoreInSlot(PrincessAppearanceGoodsKey(index), PrincessAppearanceGoods[index] = _id);

    public int GetPrincessAppearanceGoods(int index) => PrincessAppearanceGoods[index];

    public void SetUsePrincessAppearance(bool _state) => SaveInSlot(nameof(UsePrincessAppearance), (UsePrincessAppearance = _state) ? 1 : 0);

    /// <summary>False when the list is full; dresses have no limit.</summary>
    public bool SetFavoriteItemIDList(ITEM_CATEGORY _type, int _id, bool _set)
    {
        // A category without favourites reports success although nothing is stored, since false is
        // kept for a full list.
        if (GetFavoriteItemIDList(_type) is not { } favorites)
            return true;
        // Only additions are refused, so a full list can still be made shorter.
        if (_set && _type != ITEM_CATEGORY.PRINCESS && favorites.Count >= FAVORITE_ID_MAX)
            return false;

        // Remove takes out just the first match, so an id must not be in the list twice. The check
        // before Add sees to that.
        if (!_set)
            favorites.Remove(_id);
        else if (!favorites.Contains(_id))
            favorites.Add(_id);
        // The list is the field's own and already changed, so only the stored copy has to follow.
        StoreFavorites(FavoritesKey(_type), favorites);
        return true;
    }

    public List<int>? GetFavoriteItemIDList(ITEM_CATEGORY _type) => _type switch
    {
        ITEM_CATEGORY.WEAPON => FavoriteWeaponIDList,
        ITEM_CATEGORY.ACCSE => FavoriteAccseIDList,
        ITEM_CATEGORY.PRINCESS => FavoriteDressIDList,
        ITEM_CATEGORY.PRINCESS_ACCSE => FavoritePrincessAccseIDList,
        _ => null,
    };

    public bool GetFavoriteItemIDList(ITEM_CATEGORY _type, int _id) => GetFavoriteItemIDList(_type)?.Contains(_id) == true;

    /// <summary>
    /// A category without a list counts as full, not as empty.
    /// </summary>
    public int GetFavoriteItemIDNum(ITEM_CATEGORY _type) => GetFavoriteItemIDList(_type)?.Count ?? FAVORITE_ID_MAX;

    // Animations are skipped until the player chooses otherwise.

    public bool GetEnjoySlotSkipSetting() => IsOn("ejs_skst");

    public void SetEnjoySlotSkipSetting(bool isSkip) => SaveInSlot("ejs_skst", isSkip ? 1 : 0);

    /// <summary>
    /// Not the same as storing false: without the key, IsOn falls back to 1 and the setting reads
    /// as on.
    /// </summary>
    public void DeleteEnjoySlotSkipSetting() => DeleteFromSlot("ejs_skst");

    public bool GetSlotSkipSetting() => IsOn("slot_skip");

    public void SetSlotSkipSetting(bool isSkip) => SaveInSlot("slot_skip", isSkip ? 1 : 0);

    public void DeleteSlotSkipSetting() => DeleteFromSlot("slot_skip");

    public bool GetDispSlotResultSetting() => IsOn("disp_slot_result");

    public void SetDispSlotResultSetting(bool isSkip) => SaveInSlot("disp_slot_result", isSkip ? 1 : 0);

    public void DeleteDispSlotResultSetting() => DeleteFromSlot("disp_slot_result");

    /// <summary>
    /// The setter and the delete method repeat this key, and all three must keep the same spelling.
    /// </summary>
    public bool GetUpgradePerformSkipSetting() => IsOn("upgrade_perorm_skip");

    public void SetUpgradePerformSkipSetting(bool isSkip) => SaveInSlot("upgrade_perorm_skip", isSkip ? 1 : 0);

    public void DeleteUpgradePerformSkipSetting() => DeleteFromSlot("upgrade_perorm_skip");

    /// <param name="name">Empty: the party is called by its number again.</param>
    public void SetDeckNamePlayerPrefs(int id, string name)
    {
        if (name.Length > 0)
            Preferences.SetString(DeckNameKey(id), name);
        else
            Preferences.Delete(DeckNameKey(id));
        Preferences.Save();
    }

    /// <summary>
    /// Ids count from 0 and the shown numbers from 1, so party 0 without a name of its own is
    /// called by number 1.
    /// </summary>
    public string LoadDeckNamePlayerPrefs(int id) =>
        Preferences.GetString(DeckNameKey(id), Tables.GetText(PartyText, new JsonList { id + 1 }));

    /// <summary>
    /// Tells a name given by the player from the numbered one, which LoadDeckNamePlayerPrefs
    /// returns alike.
    /// </summary>
    internal bool HasDeckName(int id) => Preferences.Has(DeckNameKey(id));

    /// <summary>
    /// Keys count from 1: index 0 is stored under PrincessAppearanceGoods_1.
    /// </summary>
    string PrincessAppearanceGoodsKey(int index) => "PrincessAppearanceGoods_" + (index + 1);

    /// <summary>
    /// Guards each use of a type as an index, as negative values and those past the end of
    /// ItemLists would throw.
    /// </summary>
    static bool IsItemList(FILTER_TYPE type) => (int)type >= 0 && (int)type < ItemLists.Count;

    /// <summary>
    /// The last case also catches categories without favourites. SetFavoriteItemIDList returns
    /// before it gets here with one of those.
    /// </summary>
    static string FavoritesKey(ITEM_CATEGORY type) => type switch
    {
        ITEM_CATEGORY.WEAPON => nameof(FavoriteWeaponIDList),
        ITEM_CATEGORY.ACCSE => nameof(FavoriteAccseIDList),
        ITEM_CATEGORY.PRINCESS => nameof(FavoriteDressIDList),
        _ => nameof(FavoritePrincessAccseIDList),
    };

    /// <summary>An empty list is not written, so the last favourite would come back.</summary>
    void StoreFavorites(string name, List<int> favorites)
    {
        if (favorites.Count == 0)
            DeleteFromSlot(name);
        else
            Preferences.SetInts(SlotKey(name), favorites);
    }

    /// <summary>
    /// A missing key reads as 1, so only a stored value other than 1 turns the setting off.
    /// </summary>
    bool IsOn(string name) => Preferences.GetInt(SlotKey(name), 1) == 1;

    string DeckNameKey(int deck) => DeckNames + deck;

    /// <summary>Begins the keys of the names that the player gave to parties.</summary>
    string DeckNames => SlotKey("DeckName") + "_";

    private protected void LoadListSettings()
    {
        // The position in ItemLists is the number of the FILTER_TYPE. Reordering either one alone
        // would give a list the settings of another.
        for (var list = 0; list < ItemLists.Count; list++)
        {
            ItemSortType[list] = LoadFromSlot(ItemLists[list].Sort);
            ItemFilterSettings[list] = LoadFromSlot(ItemLists[list].Filter, 1, 4);
        }
        FilterSortAutoHelpFlg = LoadFromSlot(nameof(FilterSortAutoHelpFlg), 0, 3);

        MemberUpgradeSortType = LoadFromSlot(nameof(MemberUpgradeSortType));
        MemberFormSortType = LoadFromSlot(nameof(MemberFormSortType));
        MemberUpgradFilterSettings = LoadFromSlot(nameof(MemberUpgradFilterSettings), 0, 28);
        MemberFormFilterSettings = LoadFromSlot(nameof(MemberFormFilterSettings), 0, 28);
        MemberUpgradAttributeSettings = LoadFromSlot(nameof(MemberUpgradAttributeSettings), 1, 5);
        MemberFormAttributeSettings = LoadFromSlot(nameof(MemberFormAttributeSettings), 1, 5);
        MemberFilterSortAutoHelpFlg = LoadFromSlot(nameof(MemberFilterSortAutoHelpFlg));
        PartyDeckSelectAutoHelpFlg = LoadFromSlot(nameof(PartyDeckSelectAutoHelpFlg));

        SortHelperType = LoadFromSlot(nameof(SortHelperType));
        SortFrendType = LoadFromSlot(nameof(SortFrendType));
        FriendDressFilterSetting = LoadFromSlot(FriendDressFilterKey, 1);
        FriendDressFilterHelpFlag = LoadFromSlot(FriendDressHelpKey);
    }

    /// <summary>
    /// Must run before a favourite is changed, because StoreFavorites replaces the whole stored
    /// list with the one in memory.
    /// </summary>
    private protected void LoadAppearance()
    {
        PrincessAppearanceDress = LoadFromSlot(nameof(PrincessAppearanceDress), PlainDress);
        PrincessAppearanceGoods = [LoadFromSlot(PrincessAppearanceGoodsKey(0)), LoadFromSlot(PrincessAppearanceGoodsKey(1))];
        UsePrincessAppearance = LoadFromSlot(nameof(UsePrincessAppearance)) == 1;
        FavoriteDressIDList = LoadListFromSlot(nameof(FavoriteDressIDList));
        FavoriteWeaponIDList = LoadListFromSlot(nameof(FavoriteWeaponIDList));
        FavoriteAccseIDList = LoadListFromSlot(nameof(FavoriteAccseIDList));
        FavoritePrincessAccseIDList = LoadListFromSlot(nameof(FavoritePrincessAccseIDList));
    }

    // Filters changed their meaning twice since they were first stored. Each slot follows once.

    public void ForceInitRankFilter() => ChangeFiltersOnce(RankFilterDoneKey, (_, filter) => filter[0] = 1);

    public void ForceUpdateTypeFilter_1310() => ChangeFiltersOnce(TypeFilterDoneKey, (list, filter) =>
    {
        // Sets one bit and keeps the others: 3 becomes 19, and 19 stays 19.
        filter[1] |= 0x10;
        // These three lists also lose their earlier choice in the third entry, so their filters
        // need at least three entries.
        if (list is FILTER_TYPE.ITEM_GOODS or FILTER_TYPE.UPGRADE_GOODS or FILTER_TYPE.SELL_GOODS)
            filter[2] = 1;
    });

    /// <summary>
    /// Applies a change to the filter of each item list, once per save slot; the filters for
    /// members are not touched.
    /// </summary>
    void ChangeFiltersOnce(string doneKey, Action<FILTER_TYPE, List<int>> change)
    {
        if (LoadFromSlot(doneKey) == 1)
            return;
        for (var list = 0; list < ItemLists.Count; list++)
        {
            // The change edits the list in place, so the next line stores the new values and the
            // getters see them at once.
            change((FILTER_TYPE)list, ItemFilterSettings[list]);
            Preferences.SetInts(SlotKey(ItemLists[list].Filter), ItemFilterSettings[list]);
        }
        // Marked as done only after all lists are written. If the loop fails midway, the next call
        // repeats it, which does no harm as both changes give the same result when applied twice.
        SaveInSlot(doneKey, 1);
    }
}

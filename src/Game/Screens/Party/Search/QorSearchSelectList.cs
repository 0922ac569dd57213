/*
 * Fills one grid with the pets, maps or aids that the player owns. UpdateSelectList rebuilds three
 * sorted lists from the inventory, makes one of them the current list and gives the grid its
 * callbacks, which read that list by place. A tap on an item or on the remove icon ends in Take,
 * which passes the choice to EmployeeSearch; the settings are only read here.
 */
using SCENE_TYPE = Vantoria.Game.Screens.Party.Search.QorEmployeeSearch.SCENE_TYPE;

namespace Vantoria.Game.Screens.Party.Search;

/// <summary>Lets the player choose pet, map and aid of a search.</summary>
public class QorSearchSelectList : Component
{
    public QorEmployeeSearch EmployeeSearch;
    public IconGrid List;

    /// <summary>The present choice.</summary>
    public SearchTray Info;

    /// <summary>The first of the aids: none.</summary>
    public QorNPCRemoveIcon RemoveIcon;

    readonly List<QorItemClass> SupporterList = [], MapList = [], AuxiliaryList = [];

    /// <summary>
    /// Refers to one of the three lists above and is no copy: CreateItemList empties and refills
    /// it, after which a place in the grid may mean another item.
    /// </summary>
    List<QorItemClass> currentList = [];
    int chosen;

    /// <summary>Called after changes of the inventory.</summary>
    public void CreateItemList()
    {
        SupporterList.Clear();
        MapList.Clear();
        AuxiliaryList.Clear();
        foreach (var owned in User.InventoryInfoDict.Values)
        {
            // An item whose category fits none of the lists is dropped, since ListOf then gives
            // null.
            if (owned.itemNum > 0 && QorItemClass.Of(owned) is { } item)
                ListOf(item.Category)?.Add(item);
        }
        foreach (var list in (ReadOnlySpan<List<QorItemClass>>)[SupporterList, MapList, AuxiliaryList])
            list.Sort(QorItemClass.AscendingOrderCompare);
    }

    /// <summary>For whoever has not chosen yet: a pet that comes home again, and a map. Below 1 for none.</summary>
    internal (int Pet, int Map) Suggest()
    {
        CreateItemList();
        // Takes the first match in sorted order; with only disappearing pets and no map the result
        // is (-1, -1).
        return (SupporterList.Find(pet => !QorDisappearSupporterUtl.IsDisappearSupporter(pet.itemId))?.itemId ?? -1,
            MapList.FirstOrDefault()?.itemId ?? -1);
    }

    internal void UpdateSelectList(SCENE_TYPE type)
    {
        CreateItemList();
        var settings = EmployeeSearch.SSD;
        (currentList, chosen) = type switch
        {
            SCENE_TYPE.SUPPORTER => (SupporterList, settings.SupporterID),
            SCENE_TYPE.DESTINATION => (MapList, settings.SearchDestination),
            _ => (AuxiliaryList, settings.AuxiliaryItem),
        };
        Info.Show(chosen);
        RemoveIcon.SetIconClick(Object, nameof(RemoveClick));
        (List.Make, List.Tapped) = (MakeIcon, place => Take(currentList[place].itemId));
        // Only the aids get the remove icon in front. Place 0 in the callbacks is still the first
        // item of the list.
        var hasNone = type == SCENE_TYPE.AUXILIARY_ITEM;
        List.First = hasNone ? RemoveIcon.Object : null;
        List.Show(currentList.Count, currentList.Count, free: hasNone ? 1 : 0, fromTop: true);
        // The index is -1 if nothing is chosen or the chosen item is not in the list.
        List.Reveal(currentList.FindIndex(item => item.itemId == chosen));
    }

    public void RemoveClick() => Take(-1);

    protected override void DisableStep() => List.Alive()?.Clear();

    void Take(int item)
    {
        if (!EmployeeSearch.CanTap)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        EmployeeSearch.Take(item);
    }

    List<QorItemClass>? ListOf(int category) => Rules.SupporterCategoryCheck(category) ? SupporterList
        : Rules.AuxiliaryItemCategoryCheck(category) ? AuxiliaryList
        : Rules.SupporterSearchCategoryCheck(category) ? MapList
        : null;

    QorItemIcon? MakeIcon(int place)
    {
        var item = currentList[place];
        var icon = QorIconPoolManager.Instance.CreateItemIcon(item.itemId, false, false, 0, item.itemNum, 0, false,
            List.Transform)?.Get<QorItemIcon>();
        icon.Alive()?.SetEnableHave(Rules.AuxiliaryItemCategoryCheck(item.Category));
        icon.Alive()?.CheckIconSet(item.itemId == chosen);
        return icon;
    }
}

using FILTER_CATEGORY = Vantoria.Game.Ui.Sorting.QorSortMain.FILTER_CATEGORY;
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;
using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Ui.Lists;

/// <summary>The player's items in the order of one screen's list: those that pass its filter first, each part sorted.</summary>
public sealed class OwnedItems
{
    /// <summary>A filter without a setting lets everything pass.</summary>
    const int Everything = 1;

    static readonly Comparison<QorItemClass> order = QorSortMain.CompareItem;

    public List<QorItemClass> Items { get; } = [];

    /// <summary>Number of items that pass the filter.</summary>
    public int Passed { get; private set; }

    /// <param name="belongs">Selects the items of the list.</param>
    public void Fill(Func<QorItemClass, bool> belongs)
    {
        Fill(User.InventoryInfoDict.Values.Where(owned => owned.itemNum > 0));
        Items.RemoveAll(item => !belongs(item));
        Passed = Items.Count;
    }

    public void Fill(IEnumerable<QorInventoryInfo> things)
    {
        Items.Clear();
        foreach (var owned in things)
        {
            if (QorItemClass.Of(owned) is { } item)
                Items.Add(item);
        }
        Passed = Items.Count;
    }

    /// <summary>Sorts by the order of the tables instead of the player's settings.</summary>
    /// <param name="passes">Items that meet this condition come first.</param>
    internal void Sort(Func<QorItemClass, bool> passes)
    {
        foreach (var item in Items)
            item.Passes = passes(item);
        Passed = Items.Count(item => item.Passes);
        Items.Sort((one, other) => (!one.Passes, one.SortID).CompareTo((!other.Passes, other.SortID)));
    }

    /// <summary>Sorts and filters by the player's settings for this kind of list.</summary>
    /// <param name="category">Category of the list; it selects the settings.</param>
    /// <param name="favourites">Only favourites of this kind pass.</param>
    public void Sort(SCENE_TYPE scene, int category, ITEM_CATEGORY? favourites = null)
    {
        var settings = QorSortController.SettingsOf(scene, QorSortMain.TypeOf(category));
        List<int> filter = [.. settings is { } list ? User.GetItemSortFilterSettings(list) ?? [] : []];
        while (filter.Count < (int)FILTER_CATEGORY.MAX)
            filter.Add(Everything);
        QorSortMain.SetSortSettings((QorSortMain.ITEM_SORT_TYPE)(settings is { } stored ? User.GetItemSortType(stored) : 0), filter);
        QorSortMain.SetSortFunction(scene, category);
        if (favourites is { } kind)
            (QorSortMain.OnFavorite, QorSortMain.ItemCategory) = (true, kind);

        Passed = 0;
        foreach (var item in Items)
        {
            if (QorSortMain.SetFilterState(item))
                Passed++;
        }
        Items.Sort(order);
    }
}

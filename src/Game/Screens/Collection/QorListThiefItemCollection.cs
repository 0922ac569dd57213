/*
 * Builds the collection pages of thief items, one for each category and one for all, and filters
 * them by a stored choice. The choice lives only in Preferences: Choose writes it, and Shown and
 * ShowTitle read it again through IsMissingOnly. So it must be written before the pages are
 * refreshed.
 */
namespace Vantoria.Game.Screens.Collection;

/// <summary>Items that thieves steal and the party can take back. The list can show only missing ones.</summary>
public class QorListThiefItemCollection : QorCollectionListControl
{
    /// <summary>Names of the pages, by their keys.</summary>
    const int Titles = 2200400;

    const string Table = "mst_thief_itemdata";

    /// <summary>Switch between all items and missing ones.</summary>
    public SceneObject AllButton, NotObtainedButton;

    public SceneObject EmptyMessageObj;

    /// <summary>
    /// Each page of each User.SelectSlot remembers its own choice: page 3 with slot 1 uses
    /// ThiefItemListButtonState3_1.
    /// </summary>
    static string Stored(CollectionPage page) => $"ThiefItemListButtonState{page.Key}_{User.SelectSlot}";

    public void ChangeNotItemIconStart() => Choose(missingOnly: true);

    public void ChangeAllItemIconStart() => Choose(missingOnly: false);

    protected override void CreateItemListData()
    {
        if (Tables.GetTableData(Table) is not { } thieves)
        {
            QorLogManager.Instance?.LogError("ItemDataError");
            return;
        }
        // Sorted, so that page 0 comes first and the categories follow by number, whatever the
        // order of the rows. The set of keys below keeps an item of category 0 from being added
        // twice.
        var pages = new SortedDictionary<int, List<QorCollectionObjectInfo>>();
        for (var row = 0; row < thieves.GetDataCount(); row++)
        {
            var item = thieves.GetIntFromIndex(row, "item_id");
            if (Take(item, item) is not { } thing)
                continue;
            // The first page has everything.
            foreach (var key in (HashSet<int>)[0, thieves.GetIntFromIndex(row, "category")])
            {
                if (!pages.TryGetValue(key, out var things))
                    pages[key] = things = [];
                things.Add(thing);
            }
        }
        // An item with several rows stays once on a page. The title follows from the key: category
        // 3 has text 2200403.
        foreach (var (key, things) in pages)
            itemList.Add(new(key, Titles + key, [.. things.DistinctBy(thing => thing.dataId).OrderBy(thing => thing.sortId)]));
    }

    /// <summary>
    /// Without the filter this is the page's own list, not a copy, so callers must not change it.
    /// </summary>
    private protected override List<QorCollectionObjectInfo> Shown(CollectionPage page) =>
        IsMissingOnly(page) ? page.Things.FindAll(thing => !thing.possessionFlag) : page.Things;

    protected override bool CanTake(QorCollectionObjectInfo thing) => true;

    private protected override void ShowTitle(CollectionPage page)
    {
        base.ShowTitle(page);
        var missingOnly = IsMissingOnly(page);
        // Each button leads to the other state, so the one for the present state is hidden.
        AllButton.SetActive(missingOnly);
        NotObtainedButton.SetActive(!missingOnly);
        EmptyMessageObj.SetActive(Shown(page).Count == 0);
    }

    static bool IsMissingOnly(CollectionPage page) => Preferences.GetInt(Stored(page), 0) == 1;

    void Choose(bool missingOnly)
    {
        if (NowPage is not { } page || Pages.IsMoving || Pages.IsLocked)
            return;
        Preferences.SetInt(Stored(page), missingOnly ? 1 : 0);
        Preferences.Save();
        Pages.Refresh(fromTop: true);
        ShowTitle(page);
    }
}

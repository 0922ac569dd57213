/*
 * Narrows the open page to favourites, or lets the player choose order and filter in a window.
 * Both ways store the favourites switch and forget the sought thing before they refresh the pages,
 * because OpenPage reads both when it sorts a page. The pages stay locked from the opening of the
 * window until CloseSortFilter, so IsBusy turns other taps away meanwhile.
 */
using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Screens.Equipment.Lists;

// In which order things stand, and which of them the player wants to see.
public partial class QorItemEquipChange
{
    const int NothingText = 2095801, NothingPassesText = 2095802, FavouritesText = 2095803;

    /// <summary>Shows whether only favourites pass.</summary>
    public ImageButton FavoriteButton;

    public Template SortFilterPrefab;

    /// <summary>Parent in front of which the window for the order opens.</summary>
    public SceneObject Front;

    internal QorSortController? SortController { get; private set; }

    public void TapFavoriteButton()
    {
        if (IsBusy)
            return;
        // A page that shows everything for the sake of the sought thing counts as not narrowed:
        // with 1 stored, a tap there stores 1 again, and the filter takes hold once sought is 0.
        StoreFavourites(ItemCategory, !ShowsFavouritesOnly);
        sought = 0;
        Pages.Refresh(fromTop: true);
        ShowPage();
    }

    public void TapSortButton()
    {
        if (IsBusy || SortController.Alive() != null || Instantiate(SortFilterPrefab, Front.Transform) is not { } made)
            return;
        Pages.Lock(true);
        SortController = made.Get<QorSortController>()!;
        SortController.OpenSortFilterPopUp(Object, nameof(CloseSortFilter), SCENE_TYPE.EQUIP_CHANGE, SelectCategory);
        SortLesson.Explain(SortLesson.List.Equipment);
    }

    /// <summary>Told by the window.</summary>
    public void CloseSortFilter(bool isChange)
    {
        Destroy(SortController.Alive()?.Object);
        SortController = null;
        // Needed without a change too, or IsBusy would stay true and the list would ignore taps.
        Pages.Lock(false);
        if (!isChange)
            return;
        // Choosing a filter switches off the list of favourites.
        StoreFavourites(ItemCategory, false);
        sought = 0;
        Pages.Refresh(fromTop: true);
        ShowPage();
    }

    bool ShowsFavouritesOnly => IsFavouritesOnly(ItemCategory) && !CategoryList[Pages.Page].IsUnfiltered;

    /// <summary>
    /// One switch for each kind: the pages of all trades and the page of all weapons share theirs.
    /// </summary>
    static SlotMark FavouritesOf(ITEM_CATEGORY kind) => kind switch
    {
        ITEM_CATEGORY.WEAPON => SlotMark.FavouriteWeapons,
        ITEM_CATEGORY.ACCSE => SlotMark.FavouriteAccessories,
        ITEM_CATEGORY.PRINCESS_ACCSE => SlotMark.FavouriteGoods,
        _ => SlotMark.FavouriteDresses,
    };

    static bool IsFavouritesOnly(ITEM_CATEGORY kind) => FavouritesOf(kind).Value == 1;

    static void StoreFavourites(ITEM_CATEGORY kind, bool only)
    {
        FavouritesOf(kind).Value = only ? 1 : 0;
        Preferences.Save();
    }

    bool CloseSort()
    {
        SortController.Alive()?.InputBackButton();
        return SortController.Alive() != null;
    }

    /// <summary>
    /// Blue on an unfiltered page, even while the stored switch is 1.
    /// </summary>
    void ShowFavourites() => FavoriteButton.NormalSprite = ShowsFavouritesOnly ? "btn_go" : "btn_blue";

    /// <summary>Why nothing is on a page.</summary>
    static string ReasonFor(EquipmentPage page) => Tables.GetText(page.Things.Items.Count == 0 ? NothingText
        : IsFavouritesOnly(page.Kind) ? FavouritesText : NothingPassesText);
}

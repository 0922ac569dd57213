using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Screens.Shop.Selling;

// In which order things lie, and which of them the player wants to see.
public partial class QorShopSell
{
    public Template SortFilterPrefab;

    /// <summary>Parent in front of which the window for the order opens.</summary>
    public SceneObject Front;

    internal QorSortController? SortController { get; private set; }

    public void TapSortButton()
    {
        if (IsBusy || Page is not { } page || SortController.Alive() != null || Instantiate(SortFilterPrefab, Front.Transform) is not { } made)
            return;
        Pages.Lock(true);
        SortController = made.Get<QorSortController>()!;
        SortController.OpenSortFilterPopUp(Object, nameof(CloseSortFilter), SCENE_TYPE.ITEM_SELL, page.Category);
        SortLesson.Explain(SortLesson.List.Sale);
    }

    /// <summary>Told by the window.</summary>
    public void CloseSortFilter(bool isChange)
    {
        Destroy(SortController.Alive()?.Object);
        SortController = null;
        Pages.Lock(false);
        if (!isChange)
            return;
        Pages.Refresh(fromTop: true);
        ShowPage();
    }
}

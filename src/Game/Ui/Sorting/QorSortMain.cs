using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;
using ITEM_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.ITEM_TYPE;
using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Ui.Sorting;

/// <summary>
/// Settings for sorting and filtering the item list that is being created. Items that fail the filter stay in the list, after all others. The result
/// of the filter is stored in the items, because several lists can be open at once.
/// </summary>
public static partial class QorSortMain
{
    /// <summary>The four filters in use, by <see cref="FILTER_CATEGORY"/>.</summary>
    static List<int> ItemFilterState = [];

    static ITEM_TYPE ItemType;

    /// <summary>Equipment slot whose favourites count.</summary>
    internal static ITEM_CATEGORY ItemCategory;

    /// <summary>Favourites pass, and nothing else.</summary>
    internal static bool OnFavorite;

    internal static ITEM_SORT_TYPE SortType = ITEM_SORT_TYPE.PowerAscending;
    static SCENE_TYPE SceneType = SCENE_TYPE.ITEM_SELL;

    static OFD<QorItemClass>[] SortFunction = [];

    /// <summary>The order: the key by which the player sorts, and its direction.</summary>
    public enum ITEM_SORT_TYPE
    {
        RareDescending = 0,
        PowerDescending = 1,
        UpGradeDescending = 2,
        PossessionDescending = 3,
        RareAscending = 4,
        PowerAscending = 5,
        UpGradeAscending = 6,
        PossessionAscending = 7,
    }

    /// <summary>The lists whose settings are stored.</summary>
    public enum FILTER_TYPE
    {
        ITEM_WEAPON = 0,
        ITEM_ACCSE = 1,
        ITEM_DRESS = 2,
        ITEM_GOODS = 3,
        UPGRADE_WEAPON = 4,
        UPGRADE_ACCSE = 5,
        UPGRADE_DRESS = 6,
        UPGRADE_GOODS = 7,
        SELL_WEAPON = 8,
        SELL_ACCSE = 9,
        SELL_DRESS = 10,
        SELL_GOODS = 11,
        SELL_OTHER = 12,
    }

    public static void SetSortSettings(ITEM_SORT_TYPE type, List<int> list) => (SortType, ItemFilterState) = (type, [.. list]);

    /// <summary>Resets the sorting for a new list. Set the favourites after this.</summary>
    public static void SetSortFunction(SCENE_TYPE sceneType, int category)
    {
        (SceneType, ItemType) = (sceneType, TypeOf(category));
        OnFavorite = false;
        SortFunction = Order();
    }

    /// <summary>Which of the kinds of equipment a category belongs to.</summary>
    internal static ITEM_TYPE TypeOf(int category) =>
        Rules.CheckPrinncessAccseCategory(category) ? ITEM_TYPE.GOODS
        : Rules.CheckPrincessDressCategory(category) ? ITEM_TYPE.DRESS
        : category == (int)Core.Enums.Things.ItemCategory.ACCSE ? ITEM_TYPE.ACCSE
        : category == (int)Core.Enums.Things.ItemCategory.WEAPON_ALL || Rules.CheckWeaponCategory(category) ? ITEM_TYPE.WEAPON
        : ITEM_TYPE.OTHER;

    public static int CompareItem(QorItemClass x, QorItemClass y) => Compare(SortFunction, x, y);

    /// <summary>The first key that tells the two apart decides.</summary>
    internal static int Compare<T>(OFD<T>[] order, T x, T y)
    {
        var result = 0;
        for (var i = 0; i < order.Length && result == 0; i++)
            result = order[i](x, y);
        return result;
    }
}

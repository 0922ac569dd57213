namespace Vantoria.Game.Data.Player;

/// <summary>An owned item in a list, with all that lists are sorted and filtered by.</summary>
public class QorItemClass : ItemEntry
{
    /// <summary>Categories from here on are no equipment of the player's own.</summary>
    const int FirstOther = 100;

    const string Dresses = "mst_princess_datas", Accessories = "mst_accessory_datas";

    static readonly NumberedColumns powerAtLevel = new("power_lv");

    // Effects of dresses and accessories; 0 for none.
    public int DressType, DressType2, DressSubType;

    public int Power;
    public long SellValue;

    // How many the player has chosen to sell, or to use up.
    public int SellNum, UseNum;

    /// <summary>Worth as material.</summary>
    public int Point;

    /// <summary>Worth in the point exchange.</summary>
    public int QZ;

    /// <summary>True when the item passes the filter of its list.</summary>
    internal bool Passes;

    /// <summary>Null for an item that the tables don't know.</summary>
    internal static QorItemClass? Of(QorInventoryInfo owned)
    {
        var item = new QorItemClass();
        if (!item.Read(owned))
            return null;
        var (id, level) = (item.itemId, item.itemLevel);
        var items = Tables.GetTableData("itemdatas")!;
        (item.SellValue, item.Point) = (items.GetIntFromId(id, "clearance"), items.GetIntFromId(id, "refining_value"));
        item.QZ = Rules.GetItemQZValue(id);
        if (Rules.SupporterCategoryCheck(item.Category))
        {
            item.itemMaxExp = Tables.GetIntFromLabel("supporter_data", Tables.GetSupporterDataID(id, level), "exp");
            item.Power = Rules.GetSupporterPlusParam(id, level, true, true);
            return item;
        }
        item.Power = items.GetIntFromId(id, powerAtLevel[level]);
        var effects = Tables.ContainsId(Dresses, id) ? Dresses
            : item.Category == (int)ItemCategory.ACCSE && Tables.ContainsId(Accessories, id) ? Accessories
            : null;
        if (effects == null)
            return item;
        item.DressType = Tables.GetIntFromLabel(effects, id, "pow_type");
        item.DressSubType = Tables.GetIntFromLabel(effects, id, "sub_pow_type");
        if (effects == Dresses)
            item.DressType2 = Rules.GetDressSecondMainParam(id);
        return item;
    }

    // Missing items go first in every order.

    /// <summary>Compares by the sort order that the player has chosen for the list.</summary>
    public static int Compare(QorItemClass? x, QorItemClass? y) => Missing(x, y) ?? QorSortMain.CompareItem(x!, y!);

    /// <summary>Sorts by value as material, highest first.</summary>
    public static int PointCompare(QorItemClass? x, QorItemClass? y) => Missing(x, y) ?? QorSortMain.ItemUpGradePointSort(x!, y!);

    /// <summary>The player's own equipment goes last.</summary>
    public static int AscendingOrderCompare(QorItemClass? x, QorItemClass? y) => Missing(x, y)
        ?? (IsOther(y!), x!.SortID, x.Rank).CompareTo((IsOther(x), y!.SortID, y.Rank));

    /// <summary>The player's own equipment goes first.</summary>
    public static int DescendingOrderCompare(QorItemClass? x, QorItemClass? y) => Missing(x, y)
        ?? (IsOther(x!), y!.SortID, y.Rank).CompareTo((IsOther(y), x!.SortID, x.Rank));

    public static int TutorialCompare(QorItemClass? x, QorItemClass? y) => Missing(x, y)
        ?? (x!.itemId, x.SortID).CompareTo((y!.itemId, y.SortID));

    static int? Missing(object? x, object? y) => x == null || y == null ? (x != null).CompareTo(y != null) : null;

    static bool IsOther(QorItemClass item) => item.Category >= FirstOther;
}

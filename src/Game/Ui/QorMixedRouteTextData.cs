/*
 * Collects the stages that drop an item and puts them into words. getMixedItemRouteTextID goes
 * through the drop table and returns a new object with a text and a rank for each matching row;
 * the object it is called on stays unchanged. Describe turns such a result into one text.
 */
namespace Vantoria.Game.Ui;

/// <summary>The stages where an item is found.</summary>
public partial class QorMixedRouteTextData
{
    /// <summary>No text.</summary>
    public const int RouteTextIDErrorID = -1;

    const string Drops = "world_map_drop_item_list";

    /// <summary>Rows are named after a stage and its rank.</summary>
    const int StageUnit = 100;

    public int DropItemListMaxNum = 50;

    /// <summary>For each stage the text with its name, and the rank at which the item drops there.</summary>
    public readonly List<int> textid = [], rankid = [];

    public int itemid { get; private set; }

    public QorMixedRouteTextData getMixedItemRouteTextID(int itemid, int index)
    {
        var routes = new QorMixedRouteTextData();
        // A negative id or a missing table gives an empty result, not null, and Describe answers
        // that with the noPlace text.
        if (itemid < 0 || Tables.GetTableData(Drops) is not { } drops)
            return routes;
        routes.itemid = itemid;
        for (var row = 0; row < drops.GetDataCount(); row++)
        {
            if (drops.GetIntFromIndex(row, "dflg") == 0 || !HasItem(drops, row, itemid))
                continue;
            // An id of 1203 is stage 12 at rank 3. Both lists get their entry in the same pass, so
            // one index fits both.
            var id = drops.GetIntFromIndex(row, "id");
            routes.textid.Add(Tables.GetIntFromLabel("stagedatas", id / StageUnit, "stage_name_id"));
            routes.rankid.Add(id % StageUnit);
        }
        return routes;
    }

    public QorMixedRouteTextData getMixedItemRouteTextAll(int itemid) => getMixedItemRouteTextID(itemid, 0);

    bool isTextIDDataActive(int index) => index < textid.Count;

    /// <summary>
    /// Text 0 counts as active, -1 does not. The index must not be negative.
    /// </summary>
    public bool IsTextIDActive(int index) => isTextIDDataActive(index) && textid[index] > RouteTextIDErrorID;

    /// <summary>Text for windows that explain where an item is found.</summary>
    internal string Describe()
    {
        const int foundAt = 2008508, found = 2008509, noPlace = 2008556, before = 2008557, after = 2008558, firstRank = 2008553;
        if (textid.Count == 0)
            return Tables.GetText(noPlace);
        var text = new StringBuilder(Tables.GetText(foundAt));
        for (var i = 0; i < textid.Count; i++)
        {
            if (!IsTextIDActive(i))
                continue;
            text.Append(Tables.GetText(before)).Append(Tables.GetText(textid[i]));
            // The texts of ranks 1 to 3 follow one another, so rank 2 takes 2008554. Other ranks
            // add nothing.
            if (rankid[i] is >= 1 and <= 3)
                text.Append(Tables.GetText(firstRank + rankid[i] - 1));
        }
        return text.Append(Tables.GetText(after)).Append(Tables.GetText(found)).ToString();
    }

    /// <summary>
    /// Columns count from item_id_1 and the first 0 ends the row, so an item behind a gap is not
    /// found.
    /// </summary>
    bool HasItem(QorTableData drops, int row, int item)
    {
        for (var i = 1; i <= DropItemListMaxNum && drops.GetIntFromIndex(row, "item_id_" + i) is not 0 and var dropped; i++)
            if (dropped == item)
                return true;
        return false;
    }
}

using System.Globalization;
using Categories = Vantoria.Server.Tables.Kinds;

namespace Vantoria.Content.World;

/// <summary>
/// Follows each item from where it comes from to what it is good for: somebody can get it, and whoever has it can wear, carry, cook, feed or spend it.
/// </summary>
internal sealed class ItemCheck
{
    // Lists of categories.
    const int Weapons = 800000935, Whetstones = 800000937, Recipes = 800000951, LuckyStones = 800000954;

    /// <summary>Tables that hand out items, with the columns that name them.</summary>
    static readonly (string Table, string Column)[] gifts =
    [
        ("draw_items", "item_id"), ("prizes", "item_id"), ("dropgroups", "item_"), ("mst_achievements", "item_id_"), ("mst_rewards", "item_id_"),
        ("login_days", "item_id"), ("mail", "item_id"),
    ];

    /// <summary>Tables that take items, with the columns that name them.</summary>
    static readonly (string Table, string Column)[] prices =
    [
        ("mst_item_unions", "mid_"), ("mst_frontier_item_unions", "mid_"), ("mst_supporter_evolution", "e_item_id"),
        ("mst_stage_event_use_material", "item_id_"), ("planet_datas", "material_id_"), ("mst_search_items", "item_id"),
        ("mst_plusone_datas", "item_id"), ("mst_redraw_ticket_info", "ticket_id"),
    ];

    readonly TableSet tables;
    readonly HashSet<int> had, taken, weapons, recipes, stones;

    /// <param name="atFirst">What players have without any of the tables.</param>
    public ItemCheck(TableSet tables, IEnumerable<int> atFirst)
    {
        this.tables = tables;
        had = [.. gifts.SelectMany(Named), .. atFirst];
        taken = [.. prices.SelectMany(Named)];
        (weapons, recipes, stones) = (List(Weapons), List(Recipes), [.. List(Whetstones), .. List(LuckyStones)]);
        int before;
        do
        {
            before = had.Count;
            had.UnionWith([.. Made(), .. Grown()]);
        }
        while (had.Count > before);

        HashSet<int> List(int id) => [.. (tables["text_startup_data"].Find(id)?["mText_JPN"].Text ?? "")
            .Split('$', StringSplitOptions.RemoveEmptyEntries).Select(category => int.Parse(category, CultureInfo.InvariantCulture))];
    }

    public IEnumerable<int> Unreachable => tables["itemdatas"].Rows.Select(row => row.Key).Where(item => !had.Contains(item));

    /// <summary>Things that one can have, and then only sell.</summary>
    public IEnumerable<int> Useless => tables["itemdatas"].Rows.Where(row => had.Contains(row.Key) && !IsOfUse(row)).Select(row => row.Key);

    /// <summary>What is cooked, bought with honey and raised needs all that goes into it.</summary>
    IEnumerable<int> Made()
    {
        var (recipes, prizes) = (tables["mst_item_unions"], tables["mst_frontier_item_unions"]);
        return
        [
            .. recipes.Rows.Where(recipe => had.Contains(recipe.Key) && Affords(recipes, recipe)).SelectMany(recipe => Cells(recipes, recipe, "rid", "rid2_")),
            .. prizes.Rows.Where(prize => Affords(prizes, prize)).Select(prize => prize["item_id"].Int),
            .. tables["mst_supporter_evolution"].Rows.Where(way => had.Contains(way["s_id"].Int) && had.Contains(way["e_item_id"].Int))
                .Select(way => way["evol_id"].Int),
        ];

        bool Affords(WorldTable table, Row row) => Cells(table, row, "mid_").All(had.Contains);
    }

    /// <summary>Companions who outgrow themselves or take another form, and the tools that guests and forms bring along.</summary>
    IEnumerable<int> Grown() =>
    [
        .. Units.All.Where(unit => unit.FormerSelf is { } before && had.Contains(before.Job)
            && tables["itemdatas"].Rows.Any(tool => tool["category"].Int == Categories.EvolvingWeapon(before.Job) && had.Contains(tool.Key) && IsLight(tool)))
            .Select(unit => unit.Job),
        .. Units.All.Where(unit => had.Contains(unit.Job)).Select(unit => unit.TurnsInto),
        .. Units.All.Where(unit => had.Contains(unit.Job)).SelectMany(Kept),
    ];

    static IEnumerable<int> Kept(UnitDef unit) => unit.FormOf != null ? unit.Weapons.Select(weapon => weapon.Id) : unit.IsGuest ? [unit.WeaponId] : [];

    bool IsOfUse(Row item)
    {
        var category = item["category"].Int;
        if (recipes.Contains(category))
            return tables["mst_item_unions"].Has(item.Key);
        return category is Categories.Member or Categories.Accessory or Categories.Title or Categories.PetStone or (int)ItemCategory.HAMMER
            || Categories.IsDress(category) || Categories.IsPrincessAccessory(category) || Categories.IsPet(category) || Categories.IsMoney(category)
            || stones.Contains(category) || taken.Contains(item.Key) || IsCarried(item);
    }

    bool IsCarried(Row weapon)
    {
        var category = weapon["category"].Int;
        return weapons.Contains(category) && Categories.JobOfEvolvingWeapon(category) == 0 || Units.All.Where(unit => had.Contains(unit.Job))
            .Any(unit => Kept(unit).Contains(weapon.Key) || MayCarry(unit.Job, weapon.Key, category) && IsLight(weapon));
    }

    bool MayCarry(int member, int weapon, int category) => category == Categories.EvolvingWeapon(member)
        || tables["mst_npc_equip_allow_item_categories"].Find(member) is { } may
        && ((string[])["item_category_id", "item_category_id_2"]).Any(column => may[column].Int is var allowed && (allowed == category || allowed == weapon));

    /// <summary>Companions need higher levels for more stars.</summary>
    static bool IsLight(Row weapon) => weapon["rank"].Int < QorGenericFunction.MostStarsAt(Growth.TopLevel);

    IEnumerable<int> Named((string Table, string Column) of) => tables[of.Table].Rows.SelectMany(row => Cells(tables[of.Table], row, of.Column));

    /// <summary>Items in the columns with these names, whatever number they end with.</summary>
    static IEnumerable<int> Cells(WorldTable table, Row row, params string[] names) => table.Schema.Columns.Index()
        .Where(column => names.Contains(column.Item.Name.TrimEnd([.. "0123456789"]))).Select(column => row[column.Index].Int).Where(item => item > 0);
}

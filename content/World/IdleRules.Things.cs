namespace Vantoria.Content.World;

// Items that nobody gets, and things with a rule of their own.
internal static partial class IdleRules
{
    const string LevelCoins = "prizes of coins that grow with the player's level", FavouriteFood = "food for one pet alone",
        MoreBreath = "more breath for the Medal House",
        FinerWeapon = "a companion's finer weapon at a higher level";

    static readonly Excuses<string> kinds = new()
    {
        { "counted in ten thousands; purses and chests hold a few hundred", LevelCoins },
        { "a pet with food of its own takes no other, and all are to grow by the same biscuits", FavouriteFood },
        { "the till restores it", MoreBreath },
    };

    /// <summary>Tables that hand out items, with the columns that name them.</summary>
    static readonly (string Table, string Column)[] gifts =
    [
        ("draw_items", "item_id"), ("prizes", "item_id"), ("dropgroups", "item_"), ("mst_item_unions", "rid"), ("mst_item_unions", "rid2_"),
        ("mst_achievements", "item_id_"),
        ("mst_rewards", "item_id_"), ("mst_frontier_item_unions", "item_id"), ("mst_supporter_evolution", "evol_id"),
        ("login_days", "item_id"), ("mail", "item_id"),
    ];

    static readonly Excuses<int> items = new()
    {
        { "everybody has them from the beginning", 980001, 2500001 },
        { "the server gives them by itself", Recipes.FirstSoup, 960003, 990001, 2470001 },
    };

    /// <summary>Items that no player can get. Guests keep their tools, and some companions are other forms of others.</summary>
    static IEnumerable<Problem> FindItems(TableSet tables)
    {
        var given = gifts.SelectMany(gift => tables[gift.Table].Schema.Columns.Index().Where(column => Stem(column.Item.Name) == gift.Column)
            .SelectMany(column => tables[gift.Table].Rows.Select(row => row[column.Index].Int)));
        var kept = Units.All.Where(unit => unit.IsGuest).Select(unit => unit.WeaponId)
            .Concat(Units.All.Where(unit => unit.FormOf != null).SelectMany(unit => unit.Weapons).Select(weapon => weapon.Id));
        var forms = Units.All.Where(unit => unit.IsTaller).Select(unit => unit.Job).Concat(Units.All.Select(unit => unit.TurnsInto));
        return items.Judge("Items", tables["itemdatas"].Rows.Select(row => row[0].Int).Except([.. given, .. kept, .. forms]), "nobody can get it");
    }

    /// <summary>Things with a rule of their own that no column or class tells of.</summary>
    static IEnumerable<Problem> FindKinds(TableSet tables)
    {
        var things = tables["itemdatas"].Rows.ToLookup(row => (ItemCategory)row["category"].Int);
        var levels = tables["levelups"].Rows.ToArray();
        (string Rule, bool IsUsed)[] rules =
        [
            (LevelCoins, things.Contains(ItemCategory.SlotLevelGold)),
            (FavouriteFood, things[ItemCategory.SUPPORTER_UPGRADE_STONE].Any(food => food["power_lv0"].Int != 0)),
            (MoreBreath, things.Contains(ItemCategory.CASINO_CP_LIMIT_UP)),
            (FinerWeapon, Units.All.Any(unit => $"npc_weapon_{unit.Job}" is var carried && levels[0][carried].Int != levels[^1][carried].Int)),
        ];
        return kinds.Judge("Rules of single things", rules.Where(rule => !rule.IsUsed).Select(rule => rule.Rule), "there is none");
    }

    static string Stem(string column) => column.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9');
}

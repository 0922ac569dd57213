using Vantoria.Game.Screens.Equipment.Advice;
using static Vantoria.Game.Core.Enums.Things.ItemCategory;
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>
/// A page of the list of equipment: the weapons of one trade, the items for another slot, or all weapons that the player can carry. Its items are
/// loaded when it is first shown.
/// </summary>
/// <param name="Category">Category of its items; all dresses share one, and so do all accessories.</param>
/// <param name="Order">Sort key of the page.</param>
internal sealed record EquipmentPage(int Category, int Order)
{
    /// <summary>Of a thing on a page that is not <see cref="IsLearned"/>; with the trade's name.</summary>
    public const int StrangeTradeText = 20000067;

    // After the weapons, which stand in the order of their trades.
    const int Accessories = 1000, Dresses = 1001, AllGoods = 1002;

    /// <summary>Room for the places of one trade's weapons on the page of all.</summary>
    const int PlacesOfTrade = 10_000;

    const int Trades = 2200000, GoodsText = 2200101, AllWeaponsText = 4000330;

    readonly List<QorInventoryInfo> owned = [];
    OwnedItems? things;

    public ITEM_CATEGORY Kind => (ItemCategory)Category switch
    {
        ACCSE => ITEM_CATEGORY.ACCSE,
        PRINCESS => ITEM_CATEGORY.PRINCESS,
        PRINCESS_ACCSE_HAND => ITEM_CATEGORY.PRINCESS_ACCSE,
        _ => ITEM_CATEGORY.WEAPON,
    };

    public string Name => Tables.GetText((ItemCategory)Category switch
    {
        WEAPON_ALL => AllWeaponsText,
        PRINCESS_ACCSE_HAND => GoodsText,
        _ => Trades + Category,
    });

    /// <summary>The player's filter waits, since he comes for something that it hides.</summary>
    public bool IsUnfiltered { get; set; }

    /// <summary>False for the weapons of a trade that is still locked.</summary>
    public bool IsLearned => Category == (int)WEAPON_ALL || Rules.KnowsTrade(Category);

    public OwnedItems Things
    {
        get
        {
            if (things != null)
                return things;
            things = new();
            things.Fill(owned);
            if (Category == (int)WEAPON_ALL)
                // Trade by trade, also where the player's own order leaves two alike.
                foreach (var weapon in things.Items)
                    weapon.SortID += weapon.Category * PlacesOfTrade;
            return things;
        }
    }

    /// <summary>How far everything on it has been improved, in parts of a thousand.</summary>
    public int Improved
    {
        get
        {
            var steps = Things.Items.Sum(thing => 2 * thing.itemLevel + (thing.itemExp >= thing.itemMaxExp ? 1 : 0));
            return steps * 1000 / Math.Max(Things.Items.Count * (2 * Run.MaxItemLevel + 1), 1);
        }
    }

    /// <summary>Pages with only the recommended items of a stage.</summary>
    public static List<EquipmentPage> Of(AdviceWalk advice)
    {
        var pages = OfPlayer();
        // The last one repeats the weapons of the others.
        pages.RemoveAt(pages.Count - 1);
        foreach (var page in pages)
            page.owned.RemoveAll(thing => !advice.Offers(thing.itemId));
        pages.RemoveAll(page => page.owned.Count == 0);
        return pages;
    }

    /// <summary>Pages with all equipment that the player has.</summary>
    public static List<EquipmentPage> OfPlayer()
    {
        var items = Tables.GetTableData("itemdatas")!;
        var all = new EquipmentPage((int)WEAPON_ALL, (int)WEAPON_ALL);
        // Each slot has a page, if only to say that there is nothing for it.
        var pages = new[] { new EquipmentPage((int)ACCSE, Accessories), new((int)PRINCESS, Dresses), new((int)PRINCESS_ACCSE_HAND, AllGoods) }
            .ToDictionary(page => page.Category);
        foreach (var thing in User.InventoryInfoDict.Values)
        {
            if (thing.itemNum < 1 || !items.ContainsId(thing.itemId)
                || PageOf(thing.itemId, items.GetIntFromId(thing.itemId, "category")) is not { } category)
                continue;
            if (!pages.TryGetValue(category, out var page))
                // Weapons are sorted by their trades.
                pages[category] = page = new(category, items.GetIntFromId(category, "sort"));
            page.owned.Add(thing);
            if (page.Kind == ITEM_CATEGORY.WEAPON && page.IsLearned)
                all.owned.Add(thing);
        }
        return [.. pages.Values.OrderBy(page => page.Order).ThenBy(page => page.Category), all];
    }

    /// <summary>The page of an item; null for items that can't be worn.</summary>
    static int? PageOf(int item, int category) =>
        Rules.WeaponCategoryCheck(category) ? Rules.MemberTransmigrationCategoryCheck(category) ? null : category
        : category == (int)ACCSE ? category
        : Rules.CheckPrincessDressCategory(category) ? Tables.ContainsId("mst_princess_datas", item) ? (int)PRINCESS : null
        : Rules.CheckPrinncessAccseCategory(category) ? (int)PRINCESS_ACCSE_HAND
        : null;
}

using static Vantoria.Game.Core.Enums.Things.ItemCategory;

namespace Vantoria.Game.Screens.Shop.Selling;

/// <summary>Things of one kind that the player can spare.</summary>
internal sealed class SalePage
{
    /// <summary>Mostly their food lies there.</summary>
    const int ForPetsText = 2008057;

    readonly int category;

    SalePage(int category, IEnumerable<QorInventoryInfo> owned)
    {
        this.category = category;
        Things.Fill(owned);
    }

    public OwnedItems Things { get; } = new();

    public int Category => category;

    public string Name => category == (int)SUPPORTER ? Tables.GetText(ForPetsText) : Rules.GetCategoryText(category, category, 0);

    /// <summary>Nothing passes the player's filter. What was marked before stays in sight, so that it can be taken back.</summary>
    public bool IsFilteredOut => Things.Passed == 0 && !Things.Items.Exists(thing => thing.SellNum > 0);

    /// <summary>By what the player has sorted the page, if that is something that the shop pays.</summary>
    public Func<QorItemClass, long>? Worth =>
        QorSortController.SettingsOf(QorSortController.SCENE_TYPE.ITEM_SELL, QorSortMain.TypeOf(category)) is { } list
            ? QorSortController.WorthIn(User.GetItemSortType(list)) : null;

    /// <summary>Stones come first, then the weapons in the order of their trades, and then the rarely sold kinds.</summary>
    (int, int) Place => category switch
    {
        _ when Rules.UpgradeCategoryCheck(category) => (0, 0),
        (int)ACCSE => (2, 0),
        (int)PRINCESS => (3, 0),
        (int)PRINCESS_ACCSE_HAND => (4, 0),
        _ when Rules.RecipeCategoryCheck(category) => (5, 0),
        _ when Rules.MixedSucssesUpItemCategoryCheck(category) => (6, 0),
        _ when Rules.UltimateMaterialCategoryCheck(category) => (7, 0),
        (int)SUPPORTER => (8, 0),
        (int)SEARCH_MAP => (9, 0),
        (int)MEMBER_PLUS_ONE => (10, 0),
        _ => (1, Tables.GetIntFromLabel("itemdatas", category, "sort")),
    };

    public static List<SalePage> OfPlayer() => Of(IsForSale);

    /// <summary>Pages without a thing are left out.</summary>
    /// <param name="belongs">Other rooms let other things go.</param>
    public static List<SalePage> Of(Func<QorInventoryInfo, bool> belongs) =>
    [
        .. User.InventoryInfoDict.Values.Where(belongs).GroupBy(owned => PageOf(User.GetItemCategory(owned.itemId)))
            .Select(kind => new SalePage(kind.Key, kind)).OrderBy(page => page.Place).ThenBy(page => page.category),
    ];

    static bool IsForSale(QorInventoryInfo owned)
    {
        var category = User.GetItemCategory(owned.itemId);
        return (ItemCategory)category is not (CHARA or FRONTIER_SWEETS) && Rules.NonSaleCategoryCheck(category)
            && Rules.SpareOf(category, owned.itemNum) > 0
            // Items without a price can't be sold.
            && User.GetItemClearance(owned.itemId) > 0;
    }

    /// <summary>Stones for one kind of thing lie with it, and all that pets need lies with them.</summary>
    static int PageOf(int category) => (ItemCategory)category switch
    {
        _ when Rules.UpgradeCategoryCheck(category) && category > Run.StrengtheningBallStartID =>
            (ItemCategory)category == MAGIC_EVENT_STONE ? (int)MAGIC_STONE : category - Run.StrengtheningBallStartID,
        _ when Rules.RecipeCategoryCheck(category) => Rules.Categories.Recipes[0],
        _ when Rules.MemberTransmigrationCategoryCheck(category) => category - 200,
        SUPPORTER_UPGRADE_STONE or SUPPORTER_EVOLUTION_MATERIAL or EVOLUTION_SUPPORTER => (int)SUPPORTER,
        SEARCH_ASSISTANCE_ITEM => (int)SEARCH_MAP,
        _ => Rules.RoundingPrincessDressCategory(Rules.RoundingPrincessAccseCategory(category)),
    };
}

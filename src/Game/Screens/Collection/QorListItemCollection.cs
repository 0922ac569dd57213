using static Vantoria.Game.Core.Enums.Things.ItemCategory;

namespace Vantoria.Game.Screens.Collection;

/// <summary>Everything that can be worn, used or fed.</summary>
public class QorListItemCollection : QorCollectionListControl
{
    /// <summary>Pages by kind, in their order, with the text of the name.</summary>
    static readonly (int Key, int Title)[] kinds =
    [
        (Weapons, 4000218), (1000, 2200097), (1001, 2200098), (1002, 2200101), (1003, 2200100), (1004, 2200102), (1005, 2200103), (1006, 2200104),
        (1007, 2200250), (1008, 4000247), (1009, 4000252), (1010, 4000305),
    ];

    const int Weapons = 0;

    /// <summary>Weapons by the attribute of their trade; those of guests share a page behind them.</summary>
    static readonly Dictionary<AttributeType, (int Key, int Title)> armories = new()
    {
        [AttributeType.Goo] = (1, 4000219), [AttributeType.Choki] = (2, 4000220), [AttributeType.Par] = (3, 4000221),
    };

    private protected static readonly (int Place, int Title) Guests = (999, 2300248);

    protected override void CreateItemListData()
    {
        if (Tables.GetTableData("itemdatas") is not { } items)
        {
            QorLogManager.Instance?.LogError("ItemDataError");
            return;
        }
        var byCategory = new Dictionary<int, List<QorCollectionObjectInfo>>();
        for (var row = 0; row < items.GetDataCount(); row++)
        {
            var category = items.GetIntFromIndex(row, "category");
            if (PageOf(category) == null)
                continue;
            var id = items.GetIntFromIndex(row, "item_id");
            // What guests bring along is a part of them, and never lies in a bag.
            if (category == (int)COLLABO_CHARA_ONLY_WEAPON && ThingFacts.CarrierOf(id) == 0
                || Take(id, items.GetIntFromIndex(row, "sort")) is not { } thing)
                continue;
            if (!byCategory.TryGetValue(category, out var things))
                byCategory[category] = things = [];
            things.Add(thing);
        }
        // Weapons of guests are listed once the player has met one of them.
        var read = byCategory.ToLookup(known => !IsOfGuest(known.Key) || known.Value.Exists(thing => thing.possessionFlag));
        unread.AddRange(read[false].SelectMany(known => known.Value));
        foreach (var page in read[true].GroupBy(known => PageOf(known.Key)!.Value, known => known.Value).OrderBy(page => page.Key.Place))
            itemList.Add(new(page.Key.Place, page.Key.Title, [.. page.SelectMany(things => things).OrderBy(thing => thing.sortId)]));
    }

    /// <summary>Index and title of a category's page; null for categories without a page.</summary>
    private protected virtual (int Place, int Title)? PageOf(int category) =>
        KeyOf(category) switch
        {
            null => null,
            Weapons when category == (int)COLLABO_CHARA_ONLY_WEAPON => Guests,
            Weapons when armories.TryGetValue((AttributeType)Rules.GetCharaAttributeID(QorUserDataUpdate.JobOfWeapons(category)), out var armory) =>
                armory,
            { } key => kinds.First(kind => kind.Key == key),
        };

    static bool IsOfGuest(int category) => category is (>= 600 and <= 689) or (>= 800 and <= 889) or (>= 900 and <= 999);

    /// <summary>Null for categories without a page.</summary>
    static int? KeyOf(int category) => (ItemCategory)category switch
    {
        _ when !Rules.NonSaleCategoryCheck(category) => null,
        COLLABO_CHARA_ONLY_WEAPON => Weapons,
        _ when Rules.WeaponCategoryCheck(category) => Weapons,
        ACCSE => 1000,
        _ when Rules.CheckPrincessDressCategory(category) => 1001,
        _ when Rules.CheckPrinncessAccseCategory(category) => 1002,
        _ when Rules.UpgradeCategoryCheck(category) => 1003,
        _ when Rules.RecipeCategoryCheck(category) => 1004,
        _ when Rules.MixedSucssesUpItemCategoryCheck(category) => 1005,
        _ when Rules.UltimateMaterialCategoryCheck(category) => 1006,
        SUPPORTER or SUPPORTER_UPGRADE_STONE or SUPPORTER_EVOLUTION_MATERIAL or EVOLUTION_SUPPORTER => 1007,
        SEARCH_MAP or SEARCH_ASSISTANCE_ITEM => 1008,
        MEMBER_PLUS_ONE => 1009,
        FRONTIER_SWEETS => 1010,
        _ => null,
    };
}

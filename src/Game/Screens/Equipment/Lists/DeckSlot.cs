using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>One slot of a deck's equipment.</summary>
/// <param name="Number">Index for kinds with several slots: the princess has two accessories.</param>
internal readonly record struct DeckSlot(ITEM_CATEGORY Kind, int Number = 0)
{
    /// <summary>Only the first goods of the princess do anything: the second ones adorn her.</summary>
    public bool IsForShow => Kind == ITEM_CATEGORY.PRINCESS_ACCSE && Number > 0;

    /// <summary>The item in this slot; 0 for none.</summary>
    public int In(QorDeckInfo deck) => Kind switch
    {
        ITEM_CATEGORY.WEAPON => deck.WeaponID,
        ITEM_CATEGORY.ACCSE => deck.AccesID,
        ITEM_CATEGORY.PRINCESS => deck.DressID,
        ITEM_CATEGORY.PRINCESS_ACCSE => deck.PrincessAccesID[Number],
        _ => deck.SupporterID,
    };

    /// <summary>It hangs there, or at the other place for such things.</summary>
    public bool IsWorn(QorDeckInfo deck, int item) =>
        In(deck) == item || Kind == ITEM_CATEGORY.PRINCESS_ACCSE && Array.IndexOf(deck.PrincessAccesID, item) >= 0;

    /// <summary>The same goods cannot hang on both hooks: those of the other one change places with these.</summary>
    public void Put(QorDeckInfo deck, int item)
    {
        switch (Kind)
        {
            case ITEM_CATEGORY.WEAPON:
                deck.WeaponID = item;
                break;
            case ITEM_CATEGORY.ACCSE:
                deck.AccesID = item;
                break;
            case ITEM_CATEGORY.PRINCESS:
                deck.DressID = item;
                break;
            case ITEM_CATEGORY.PRINCESS_ACCSE:
                var goods = deck.PrincessAccesID;
                if (item != 0 && goods[1 - Number] == item)
                    goods[1 - Number] = goods[Number];
                goods[Number] = item;
                break;
            default:
                deck.SupporterID = item;
                break;
        }
    }

    /// <summary>True when the item fits this slot.</summary>
    public bool Takes(int item)
    {
        if (item <= 0 || !Tables.ContainsId("itemdatas", item))
            return false;
        var category = User.GetItemCategory(item);
        return Kind switch
        {
            ITEM_CATEGORY.WEAPON => Rules.WeaponCategoryCheck(category),
            ITEM_CATEGORY.ACCSE => category == (int)ItemCategory.ACCSE,
            ITEM_CATEGORY.PRINCESS => Rules.CheckPrincessDressCategory(category),
            ITEM_CATEGORY.PRINCESS_ACCSE => Rules.CheckPrinncessAccseCategory(category),
            _ => Rules.SupporterCategoryCheck(category),
        };
    }
}

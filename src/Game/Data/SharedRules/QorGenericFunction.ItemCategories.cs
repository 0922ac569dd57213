/*
 * Sorts items into groups by category number and derives from them what may be done with an item
 * and how it is labelled. Simple checks look a number up in the lists of Categories or compare it
 * with values of ItemCategory, and wider rules such as EquipItemCategoryCheck and CheckAllSellItem
 * are built from these. SpareOf relies on CheckAllSellItem to decide whether one piece must be
 * kept, and GetCategoryText goes through the checks in a fixed order to find the text of an item.
 * Nothing is stored here.
 */
using static Vantoria.Game.Core.Enums.Things.ItemCategory;

namespace Vantoria.Game.Data.SharedRules;

// Categories of items. Members have category 0 and are recognised by their ids.
public partial class QorGenericFunction
{
    /// <summary>
    /// What WeaponCategoryCheck searches, for callers that need the categories themselves.
    /// </summary>
    internal List<int> WeaponCategory => Categories.Weapons;

    internal List<int> UpgradeCategory => Categories.UpgradeStones;

    /// <summary>
    /// The list names the exceptions, so a category that nobody has entered there passes.
    /// </summary>
    public bool CategoryCheck(int category) => !Categories.NoEquipment.Contains(category);

    public bool WeaponCategoryCheck(int category) => Categories.Weapons.Contains(category);

    public bool CheckWeaponCategory(int category) => WeaponCategoryCheck(category);

    public bool UpgradeCategoryCheck(int category) => Categories.UpgradeStones.Contains(category);

    public bool RecipeCategoryCheck(int category) => Categories.Recipes.Contains(category);

    /// <summary>Whether it may be sold.</summary>
    public bool NonSaleCategoryCheck(int category) => !Categories.Unsaleable.Contains(category);

    public bool MixedSucssesUpItemCategoryCheck(int category) => Categories.LuckyStones.Contains(category);

    public bool UltimateMaterialCategoryCheck(int category) => Categories.UltimateMaterials.Contains(category);

    public bool MemberTransmigrationCategoryCheck(int category) => Categories.MemberEvolution.Contains(category);

    public bool PlayerTransmigrationCategoryCheck(int category) => Categories.PlayerEvolution.Contains(category);

    /// <summary>
    /// Takes the id of an item, not its category, as does the check of pet materials below.
    /// </summary>
    public bool PlayerTransmigrationRecipeIDCheck(int id) => Categories.PlayerEvolutionRecipes.Contains(id);

    public bool SupporterSpecialEvolutionMaterialIDCheck(int id) => Categories.PetEvolutionMaterials.Contains(id);

    /// <summary>
    /// The range runs over the enum numbers from the hand accessory to the fourth dress. A category
    /// given a number in between therefore counts as equipment here without being named.
    /// </summary>
    public bool EquipItemCategoryCheck(int category) =>
        (ItemCategory)category is CHARA or SlotGold or ACCSE or PRINCESS or (>= PRINCESS_ACCSE_HAND and <= PRINCESS_DRESS_4)
            or MIXED_RECIP_ITEM_STONE or ULTIMATE_MATERIAL
        || WeaponCategoryCheck(category) || RecipeCategoryCheck(category);

    /// <summary>
    /// PRINCESS is also the category to which RoundingPrincessDressCategory reduces the other
    /// dresses.
    /// </summary>
    public bool CheckPrincessDressCategory(int category) => (ItemCategory)category is PRINCESS or (>= PRINCESS_DRESS_2 and <= PRINCESS_DRESS_4);

    /// <summary>
    /// Both ends are included, so the result depends on the numeric order of the enum.
    /// </summary>
    public bool CheckPrinncessAccseCategory(int category) => (ItemCategory)category is >= PRINCESS_ACCSE_HAND and <= PRINCESS_ACCSE_INST;

    public bool SupporterCategoryCheck(int category) => (ItemCategory)category is SUPPORTER or EVOLUTION_SUPPORTER;

    /// <summary>
    /// Wider than SupporterCategoryCheck: maps and assistance items for the search pass as well.
    /// </summary>
    public bool SupporterSearchCategoryCheck(int category) =>
        (ItemCategory)category is SUPPORTER or SEARCH_MAP or SEARCH_ASSISTANCE_ITEM or EVOLUTION_SUPPORTER;

    public bool SupporterUpgradeStoneCategoryCheck(int category) => (ItemCategory)category == SUPPORTER_UPGRADE_STONE;

    public bool AuxiliaryItemCategoryCheck(int category) => (ItemCategory)category == SEARCH_ASSISTANCE_ITEM;

    /// <summary>
    /// Being a ticket doesn't settle where it is kept: for CheckStackItem a SLOT_REDRAW_TICKET lies
    /// in the inventory, while the other five are counters.
    /// </summary>
    public bool TicketCategoryCheck(int category) =>
        (ItemCategory)category is GoldTicket or ContinueTicket or FriendTicket or PremiumTicket or NAVIGATING_TICKET or SLOT_REDRAW_TICKET;

    /// <summary>
    /// SlotGold is no ticket for the check above, though CheckStackItem treats it as a counter too.
    /// </summary>
    public bool CoinCategoryCheck(int category) => (ItemCategory)category == SlotGold;

    public bool PlusOneBoxCategoryCheck(int category) => (ItemCategory)category == MEMBER_PLUS_ONE;

    /// <summary>Whether it lies in the inventory; the others are counters of the player.</summary>
    public bool CheckStackItem(int category) => (ItemCategory)category is not (GoldTicket or ContinueTicket or SlotLevelGold or FriendTicket
        or PremiumTicket or SlotGold or MEDAL or HAMMER or NAVIGATING_TICKET or CASINO_CP_LIMIT_UP);

    /// <summary>Whether the last one may be given away; of other items one stays in use.</summary>
    public bool CheckAllSellItem(int category) =>
        (ItemCategory)category is SUPPORTER_UPGRADE_STONE or SEARCH_ASSISTANCE_ITEM or SUPPORTER_EVOLUTION_MATERIAL or MEMBER_PLUS_ONE
        || UpgradeCategoryCheck(category) || RecipeCategoryCheck(category)
        || MixedSucssesUpItemCategoryCheck(category) || UltimateMaterialCategoryCheck(category);

    /// <summary>
    /// How many of so many pieces may be sold, cooked or worked in. So nothing leaves a party, a companion's hand or the favourites.
    /// </summary>
    internal int SpareOf(int category, int count) => CheckAllSellItem(category) ? count : count - 1;

    /// <summary>
    /// Both limits are included. Evolved members and guests can lie outside them, which is why
    /// GetCategoryTextID has a later case for CHARA.
    /// </summary>
    public bool IsMember(int itemid) => itemid >= Run.MinNPCNum && itemid <= Run.MaxOriginalNPCID;

    /// <summary>Category of the tab: all princess accessories lie under one, and so do all dresses.</summary>
    public int RoundingPrincessAccseCategory(int category) => CheckPrinncessAccseCategory(category) ? (int)PRINCESS_ACCSE_HAND : category;

    /// <summary>
    /// PRINCESS_DRESS_3 becomes PRINCESS, for example; a category that is no dress comes back
    /// unchanged.
    /// </summary>
    public int RoundingPrincessDressCategory(int category) => CheckPrincessDressCategory(category) ? (int)PRINCESS : category;

    /// <summary>The text under the icon of an item; 0 for none.</summary>
    public int GetCategoryTextID(int job, int category, int itemID) => (ItemCategory)category switch
    {
        _ when IsMember(itemID) => Run.MembertextID,
        _ when WeaponCategoryCheck(category) => Run.JobTextID + job,
        _ when CheckPrincessDressCategory(category) => Run.DresstextID,
        ACCSE => Run.AcceTextID,
        _ when UpgradeCategoryCheck(category) => Run.UpgradStoneTextID,
        _ when CheckPrinncessAccseCategory(category) => Run.OsyareTextID,
        _ when RecipeCategoryCheck(category) => Run.MixedBookTextID,
        _ when MixedSucssesUpItemCategoryCheck(category) => Run.DaiseikouStoneTextID,
        _ when UltimateMaterialCategoryCheck(category) => Run.UltimateMaterialTextID,
        GoldTicket or ContinueTicket or FriendTicket or PremiumTicket or SlotGold => 2200000 + category,
        // Evolved members and guests.
        CHARA when Tables.ContainsId("itemdatas", itemID) => Run.MembertextID,
        COLLABO_CHARA_ONLY_WEAPON => Run.TransJobTextID + job,
        MEDAL => 4000249,
        HAMMER => Run.HammerTextID,
        NAVIGATING_TICKET => Run.NavigatingTicketTextID,
        SUPPORTER or EVOLUTION_SUPPORTER => 4000244,
        SUPPORTER_UPGRADE_STONE => 4000245,
        SEARCH_MAP or SEARCH_ASSISTANCE_ITEM => 4000247,
        SUPPORTER_EVOLUTION_MATERIAL => 4000248,
        CASINO_CP_LIMIT_UP => 4000250,
        MEMBER_PLUS_ONE => 4000252,
        FRONTIER_SWEETS => 4000305,
        SLOT_REDRAW_TICKET => Run.SlotRedrawTicketTextID,
        _ => 0,
    };

    /// <summary>
    /// The first matching case of GetCategoryTextID wins, so a member's id outweighs the category.
    /// The job matters only for weapons and COLLABO_CHARA_ONLY_WEAPON, where it is added to a base
    /// id. An item without a text has the id 0, which is looked up like any other.
    /// </summary>
    public string GetCategoryText(int job, int category, int itemID) => Tables.GetText(GetCategoryTextID(job, category, itemID));
}

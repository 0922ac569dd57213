/*
 * Sorts items into kinds by testing a category number against lists kept elsewhere in the class or
 * against fixed numbers and ranges. Kinds overlap, so one category can pass several checks, and
 * the broader checks are built from the narrower ones. The rounding methods fold related
 * categories into one, and GetCategoryTextID takes the first kind that matches, so the order of
 * its arms is part of the result. Callers that hold only an item id go through
 * GetItemIDToCategoryText, which reads the category from the item table first.
 */
namespace Vantoria.Game.Screens;

// What kind of thing an item is. Members have category 0 and are known by their ids.
public partial class QorGenericFunction
{
    /// <summary>
    /// The test is inverted: true means the category is not on the NG list, so a category unknown
    /// to that list passes.
    /// </summary>
    public bool CategoryCheck(int category) => !NGCategory.Contains(category);

    public bool WeaponCategoryCheck(int category) => WeaponCategory.Contains(category);

    /// <summary>
    /// Another name for WeaponCategoryCheck; a change to the weapon list reaches both.
    /// </summary>
    public bool CheckWeaponCategory(int category) => WeaponCategoryCheck(category);

    public bool UpgradeCategoryCheck(int category) => UpgradeCategory.Contains(category);

    public bool RecipeCategoryCheck(int category) => RecipeCategory.Contains(category);

    /// <summary>Whether it may be sold.</summary>
    public bool NonSaleCategoryCheck(int category) => !NonSaleCategory.Contains(category);

    public bool MixedSucssesUpItemCategoryCheck(int category) => MixedSucssesUpItemCategory.Contains(category);

    public bool UltimateMaterialCategoryCheck(int category) => UltimateMaterialCategory.Contains(category);

    public bool MemberTransmigrationCategoryCheck(int category) => MemberTransmigrationCategory.Contains(category);

    public bool PlayerTransmigrationCategoryCheck(int category) => PlayerTransmigrationCategory.Contains(category);

    /// <summary>
    /// Expects an item id and not a category, as does the check below. Both are ints, so the
    /// compiler won't catch the wrong one.
    /// </summary>
    public bool PlayerTransmigrationRecipeIDCheck(int id) => PlayerTransmigrationRecipeID.Contains(id);

    public bool SupporterSpecialEvolutionMaterialIDCheck(int id) => SupporterSpecialEvolutionMaterialID.Contains(id);

    /// <summary>
    /// Category 0 lets members through. The range 201 to 208 spans both the princess accessories
    /// (201 to 205) and the numbered dresses (206 to 208), so a new category in either group must
    /// be added here as well as in its own check.
    /// </summary>
    public bool EquipItemCategoryCheck(int category) =>
        category is 0 or 96 or 97 or 98 or (>= 201 and <= 208) or 500 or 502 || WeaponCategoryCheck(category) || RecipeCategoryCheck(category);

    /// <summary>
    /// Dresses are 98 and 206 to 208, which leaves a gap: 205 is an accessory and fails here.
    /// </summary>
    public bool CheckPrincessDressCategory(int category) => category is 98 or (>= 206 and <= 208);

    public bool CheckPrinncessAccseCategory(int category) => category is >= 201 and <= 205;

    public bool SupporterCategoryCheck(int category) => category is 250 or 260;

    /// <summary>
    /// Wider than SupporterCategoryCheck by 252 and 253, the categories that SearchMapCategoryCheck
    /// and AuxiliaryItemCategoryCheck test for.
    /// </summary>
    public bool SupporterSearchCategoryCheck(int category) => category is 250 or 252 or 253 or 260;

    /// <summary>
    /// Category 251 is also named in CheckAllSellItem, so the last stone may be given away.
    /// </summary>
    public bool SupporterUpgradeStoneCategoryCheck(int category) => category == 251;

    public bool SupporterEvolutionMaterialCategoryCheck(int category) => category == 255;

    public bool SearchMapCategoryCheck(int category) => category == 252;

    public bool AuxiliaryItemCategoryCheck(int category) => category == 253;

    /// <summary>
    /// CheckStackItem treats these as counters of the player, except 990, which counts as lying in
    /// the inventory.
    /// </summary>
    public bool TicketCategoryCheck(int category) => category is 90 or 91 or 94 or 95 or 249 or 990;

    /// <summary>
    /// Coins pass EquipItemCategoryCheck too, though CheckStackItem counts them as a counter and
    /// not as an inventory item.
    /// </summary>
    public bool CoinCategoryCheck(int category) => category == 96;

    public bool PlusOneBoxCategoryCheck(int category) => category == 257;

    /// <summary>Whether it lies in the inventory; the others are counters of the player.</summary>
    public bool CheckStackItem(int category) => category is not (90 or 91 or 93 or 94 or 95 or 96 or 99 or 247 or 249 or 256);

    /// <summary>Whether the last one may be given away; of other items one stays in use.</summary>
    public bool CheckAllSellItem(int category) =>
        category is 251 or 253 or 255 or 257 || UpgradeCategoryCheck(category) || RecipeCategoryCheck(category)
        || MixedSucssesUpItemCategoryCheck(category) || UltimateMaterialCategoryCheck(category);

    /// <summary>
    /// Goes by the item id, with both bounds included, so it needs no table lookup.
    /// </summary>
    public bool IsMember(int itemid) => itemid >= Run.MinNPCNum && itemid <= Run.MaxOriginalNPCID;

    /// <summary>All princess accessories lie under one tab, and so do all dresses.</summary>
    public int RoundingPrincessAccseCategory(int category) => CheckPrinncessAccseCategory(category) ? 201 : category;

    /// <summary>
    /// Turns 206, 207 and 208 into 98 and returns other categories unchanged: 207 gives 98, while
    /// 201 stays 201.
    /// </summary>
    public int RoundingPrincessDressCategory(int category) => CheckPrincessDressCategory(category) ? 98 : category;

    /// <summary>The text under the icon of an item; 0 for none.</summary>
    public int GetCategoryTextID(int job, int category, int itemID) => category switch
    {
        _ when IsMember(itemID) => Run.MembertextID,
        _ when WeaponCategoryCheck(category) => Run.JobTextID + job,
        _ when CheckPrincessDressCategory(category) => Run.DresstextID,
        97 => Run.AcceTextID,
        _ when UpgradeCategoryCheck(category) => Run.UpgradStoneTextID,
        _ when CheckPrinncessAccseCategory(category) => Run.OsyareTextID,
        _ when RecipeCategoryCheck(category) => Run.MixedBookTextID,
        _ when MixedSucssesUpItemCategoryCheck(category) => Run.DaiseikouStoneTextID,
        _ when UltimateMaterialCategoryCheck(category) => Run.UltimateMaterialTextID,
        90 or 91 or 94 or 95 or 96 => 2200000 + category,
        99 => 4000249,
        247 => Run.HammerTextID,
        249 => Run.NavigatingTicketTextID,
        250 or 260 => 4000244,
        251 => 4000245,
        252 or 253 => 4000247,
        255 => 4000248,
        256 => 4000250,
        257 => 4000252,
        258 => 4000305,
        990 => Run.SlotRedrawTicketTextID,
        _ => 0,
    };

    /// <summary>
    /// The arms of GetCategoryTextID are tried from the top, so a member id wins over whatever its
    /// category says, and the weapon list wins over the fixed numbers. The job matters only for
    /// weapons, where it is added to a base id. Category 90 gives 2200000 + 90 = 2200090, and a
    /// category that matches nothing looks up text 0.
    /// </summary>
    public string GetCategoryText(int job, int category, int itemID) => Tables.GetText(GetCategoryTextID(job, category, itemID));

    /// <summary>
    /// Takes the item before the job, the reverse of GetCategoryText. Use it when the category is
    /// not at hand, since it costs an extra table read.
    /// </summary>
    public string GetItemIDToCategoryText(int itemID, int set_job) => GetCategoryText(set_job, CategoryOf(itemID), itemID);

    static int CategoryOf(int item) => ItemValue(item, "category");

    /// <summary>
    /// Reads one int column from the item's row in itemdatas. The column is found by its name, so a
    /// misspelt one is not caught at compile time.
    /// </summary>
    static int ItemValue(int item, string column) => Tables.GetIntFromLabel("itemdatas", item, column);
}

/*
 * Gives the comparison by which a line-up is sorted. It puts new things first, then compares the
 * groups found by GroupOf, and only within one group compares rarity, chance or ID.
 */
namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>Sorts a line-up: new items first, then growth items, companions, recipes, equipment, and the rest.</summary>
static class LineupOrder
{
    /// <summary>Marks guests among the companions.</summary>
    const int GuestGroup = 4;

    const int Rarely = 100;

    /// <summary>
    /// The numbers are the order on the screen, smallest first; renumbering moves whole groups.
    /// </summary>
    enum Group
    {
        GrowthRecipe = 1,
        Growth = 2,
        Guest = 3,
        Daughter = 4,
        Companion = 5,
        Recipe = 6,
        Worn = 7,
        Other = 9999,
    }

    public static int CompareSlotLineupData(SlotLineupData x, SlotLineupData y)
    {
        var group = GroupOf(x);
        // Swapped sides sort downwards: NewFlag 1 comes before 0, while the groups go upwards. A
        // result of 0 means that both are in the same group, so the group of x is enough below.
        var order = (y.NewFlag, group).CompareTo((x.NewFlag, GroupOf(y)));
        if (order != 0)
            return order;
        return group switch
        {
            Group.GrowthRecipe or Group.Growth => (y.Category, y.Rare, y.ItemID).CompareTo((x.Category, x.Rare, x.ItemID)),
            // The rarest first; those that a single draw can't give come last.
            Group.Guest or Group.Daughter => (ChanceOf(x), y.ItemID).CompareTo((ChanceOf(y), x.ItemID)),
            Group.Companion => y.ItemID.CompareTo(x.ItemID),
            _ => (y.Rare, y.ItemID).CompareTo((x.Rare, x.ItemID)),
        };
    }

    /// <summary>
    /// Chances of 0.5, 2 and 0 are compared as 0.5, 2 and 100, which puts the 0 at the end.
    /// </summary>
    static float ChanceOf(SlotLineupData thing) => thing.Normal > 0 ? thing.Normal : Rarely;

    static Group GroupOf(SlotLineupData thing)
    {
        var category = thing.Category;
        if (Rules.PlayerTransmigrationRecipeIDCheck(category))
            return Group.GrowthRecipe;
        if (Rules.MemberTransmigrationCategoryCheck(category) || Rules.PlayerTransmigrationCategoryCheck(category))
            return Group.Growth;
        if (category == (int)ItemCategory.CHARA)
            return Tables.GetIntFromLabel("mst_npc_equip_allow_item_categories", thing.ItemID, "sort") == GuestGroup ? Group.Guest
                : thing.ItemID is >= 500 and < 600 ? Group.Daughter
                : Group.Companion;
        // Recipes outside of these ranges, such as category 399, go to the end with Other.
        if (Rules.RecipeCategoryCheck(category))
            return category is >= 300 and <= 398 or >= 400 and <= 499 ? Group.Recipe : Group.Other;
        return category == (int)ItemCategory.ACCSE || Rules.WeaponCategoryCheck(category) || Rules.CheckPrincessDressCategory(category)
            || Rules.CheckPrinncessAccseCategory(category) || category is 250 or 260 ? Group.Worn : Group.Other;
    }
}

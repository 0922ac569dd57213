using static Vantoria.Game.Screens.Synthesis.QorRecipeList;

namespace Vantoria.Game.Screens.Synthesis;

/// <summary>A recipe in a list of recipes.</summary>
public class QorRecipeItemClass : IComparable<QorRecipeItemClass>
{
    public int itemId, SortID;

    /// <summary>Tab of the recipe, by its result.</summary>
    public LISTCATEGORY Category;

    /// <summary>Category of the result.</summary>
    public int ItemCategory;

    /// <summary>Item id of the result.</summary>
    public int Result;

    /// <summary>The player owns the recipe.</summary>
    public bool Have;

    /// <returns>Null for a thing that is no recipe, and for a recipe that makes nothing.</returns>
    internal static QorRecipeItemClass? Read(int id)
    {
        if (!Rules.RecipeCategoryCheck(User.GetItemCategory(id)))
            return null;
        var result = Tables.GetIntFromLabel(QorMixedItemDataUnion.mstItemUnionsName, id, "rid");
        if (!Tables.ContainsId("itemdatas", result))
            return null;
        var category = User.GetItemCategory(result);
        return new()
        {
            itemId = id, SortID = Tables.GetIntFromLabel("itemdatas", id, "sort"), Result = result, ItemCategory = category,
            Category = TabOf(category),
            Have = User.GetItemInfo(id) != null,
        };
    }

    public int CompareTo(QorRecipeItemClass? other) => other == null ? 1 : (SortID, itemId).CompareTo((other.SortID, other.itemId));

    static LISTCATEGORY TabOf(int category) =>
        Rules.WeaponCategoryCheck(category) ? LISTCATEGORY.WEAPON
        : category == (int)Core.Enums.Things.ItemCategory.ACCSE ? LISTCATEGORY.ACCSE
        : Rules.CheckPrincessDressCategory(category) ? LISTCATEGORY.DRESS
        : Rules.CheckPrinncessAccseCategory(category) ? LISTCATEGORY.GOODS
        : LISTCATEGORY.OTHER;
}

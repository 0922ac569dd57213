namespace Vantoria.Game.Data.SharedRules;

// Ranks of items, and the results of recipes. Ranks count from 0, stars from 1.
public partial class QorGenericFunction
{
    const string Recipes = "mst_item_unions";
    internal const int GreatResultsOfRecipe = 9;

    internal const int MaterialsOfRecipe = 12, MaterialsOfToll = 4;

    static readonly NumberedColumns materialColumns = new("mid_"), materialNumColumns = new("mnum_"), greatResultColumns = new("rid2_");

    /// <summary>An unknown weapon counts as one.</summary>
    public bool CheckCollaboCharaOnlyWeapon(int id) =>
        !HasItemValue(id, "category") || User.GetItemCategory(id) == (int)ItemCategory.COLLABO_CHARA_ONLY_WEAPON;

    public bool CheckItemRankIsOverNum(int num, int id) => HasItemValue(id, "rank") && User.GetItemRank(id) + 1 >= num;

    /// <summary>Whether the player has the gold and the materials of a recipe.</summary>
    public bool CheckItemCanBeCreated(int _id)
    {
        if (Tables.GetTableData(Recipes) is not { } recipes || !recipes.ContainsId(_id) || User.Gold < recipes.GetIntFromId(_id, "need_coin"))
            return false;
        for (var n = 1; n <= MaterialsOfRecipe; n++)
        {
            if (!recipes.ContainsKey(materialColumns[n]) || !recipes.ContainsKey(materialNumColumns[n]))
                return false;
            var material = recipes.GetIntFromId(_id, materialColumns[n]);
            if (material == 0)
                return true;
            if (!Tables.ContainsId("itemdatas", material) || User.GetItemInfo(material) is not { } owned)
                return false;
            if (SpareOf(User.GetItemCategory(material), owned.itemNum) < recipes.GetIntFromId(_id, materialNumColumns[n]))
                return false;
        }
        return true;
    }

    /// <summary>True when the player has all results of a recipe, also those of a great success.</summary>
    public bool CheckHaveResultItem(int rid)
    {
        if (Tables.GetTableData(Recipes) is not { } recipes || User.GetItemInfo(recipes.GetIntFromId(rid, "rid")) is not { } result)
            return false;
        var great = recipes.GetIntFromId(rid, greatResultColumns[1]);
        if (great == 0)
            return true;
        return IsDressWithVariants(recipes, rid, result)
            ? HasAllVariants(recipes, rid, mustBeUpgraded: false)
            : User.GetItemInfo(great) != null;
    }

    /// <summary>Whether making it again is useless: all results are fully upgraded.</summary>
    public bool CheckMaxItem(int rid)
    {
        if (Tables.GetTableData(Recipes) is not { } recipes || User.GetItemInfo(recipes.GetIntFromId(rid, "rid")) is not { } result)
            return false;
        if (IsDressWithVariants(recipes, rid, result))
            return HasAllVariants(recipes, rid, mustBeUpgraded: true);
        if (SupporterCategoryCheck(User.GetItemCategory(result.itemId)))
            return result.itemLevel >= GetSupporterMaxLevel(User.GetItemRank(result.itemId));
        var great = recipes.GetIntFromId(rid, greatResultColumns[1]);
        return result.IsFullyUpgraded && (great == 0 || User.GetItemInfo(great) is { IsFullyUpgraded: true });
    }

    /// <summary>Value of an item in the point exchange.</summary>
    public int GetItemQZValue(int id) => Run.QZValueDictionaryFromItemID.GetValueOrDefault(id, 1);

    static bool HasItemValue(int item, string column) =>
        Tables.GetTableData("itemdatas") is { } items && items.ContainsId(item) && items.ContainsKey(column);

    // Some dresses come out in nine variants when the forge does greatly.
    bool IsDressWithVariants(QorTableData recipes, int recipe, QorInventoryInfo result) =>
        CheckPrincessDressCategory(User.GetItemCategory(result.itemId)) && recipes.GetIntFromId(recipe, "daiseikou_text_id") != 0;

    static bool HasAllVariants(QorTableData recipes, int recipe, bool mustBeUpgraded)
    {
        for (var n = 1; n <= GreatResultsOfRecipe; n++)
            if (User.GetItemInfo(recipes.GetIntFromId(recipe, greatResultColumns[n])) is not { } item || mustBeUpgraded && !item.IsFullyUpgraded)
                return false;
        return true;
    }
}

/*
 * Fills a pooled row with a recipe's name, the kind of its result, the first place where it is
 * found, and an icon. SetMenu runs each time the row is reused, so it sets every label anew; the
 * icon belongs to a second pool and is exchanged separately.
 */
namespace Vantoria.Game.Screens.Synthesis;

/// <summary>A row of the recipe list.</summary>
public class QorRecipeListMenu : Component
{
    const int NonItemTextID = 4000217, AccseTextID = 2200097, DressTextID = 2200098, GoodsTextID = 2200101, OtherTextID = 2002006;

    /// <summary>Names of the ranks at which a stage has the recipe.</summary>
    const int FirstRank = 2008553;

    const string Places = "mixed_itemdatas";

    public Label labelItemName, labelCategory, labelSpot;

    /// <summary>Says that it is found or succeeds more often just now.</summary>
    public QorCostOffPopUp? CostOffPopUp;

    public SceneObject iconRoot;

    SceneObject? iconObject;

    public void SetMenu(QorRecipeItemClass recipe)
    {
        // A recipe the player lacks keeps its name hidden behind a general text, and its icon is
        // requested with id 0.
        labelItemName.Text = recipe.Have ? Tables.GetItemNameFromID(recipe.itemId) : Tables.GetText(NonItemTextID);
        // Weapons are named by the job that uses them, the other kinds by a fixed text.
        labelCategory.Text = recipe.Category == QorRecipeList.LISTCATEGORY.WEAPON
            ? Rules.GetJobCategoryText(User.GetJobFromWeaponID(recipe.Result))
            : Tables.GetText(recipe.Category switch
            {
                QorRecipeList.LISTCATEGORY.ACCSE => AccseTextID,
                QorRecipeList.LISTCATEGORY.DRESS => DressTextID,
                QorRecipeList.LISTCATEGORY.GOODS => GoodsTextID,
                _ => OtherTextID,
            });
        labelSpot.Text = Spot(recipe.itemId);
        ShowIcon(recipe.Have ? recipe.itemId : 0);
        CostOffPopUp.Alive()?.ShowRecipe(recipe.itemId);
        // The list lets all of them flash together.
        CostOffPopUp.Alive()?.SetisRecipeDraw(true);
    }

    public void SetRecipePerLable(bool second) => CostOffPopUp.Alive()?.SetRecipePerLable(second);

    public void RecycleItemIcon()
    {
        QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(iconObject, true);
        // Forgotten at once, so a second call doesn't give back an icon that another row may hold
        // by then.
        iconObject = null;
    }

    /// <summary>The first place where the recipe is found.</summary>
    static string Spot(int recipe)
    {
        if (!Tables.ContainsId(Places, recipe))
            return "";
        var route = new QorMixedRouteTextData().getMixedItemRouteTextAll(recipe);
        // A recipe listed without a first route gets a dash; one that isn't listed at all gets an
        // empty label.
        if (!route.IsTextIDActive(0))
            return "–";
        // Ranks 1 to 3 have consecutive texts, so rank 2 gives 2008554; any other rank adds
        // nothing.
        var rank = route.rankid[0] is >= 1 and <= 3 and var found ? Tables.GetText(FirstRank + found - 1) : "";
        return Tables.GetText(route.textid[0]) + rank;
    }

    void ShowIcon(int id)
    {
        // The old icon must go back before the field is overwritten, or it would be lost to the
        // pool.
        RecycleItemIcon();
        iconObject = QorIconPoolManager.Instance.CreateItemIcon(id, false, false, 0, -1, -1, false, iconRoot.Transform);
        if (iconObject.Alive()?.Get<QorItemIcon>() is not { } icon)
            return;
        icon.Transform.LocalPosition = Vector3.Zero;
        icon.SetDisableAllText();
        // The icon is only a picture here, so its collider is off.
        icon.bCollider.Alive()?.Enabled = false;
        icon.RangeCheck.Alive()?.isCheck = false;
    }
}

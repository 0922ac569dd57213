namespace Vantoria.Game.Screens.Synthesis;

/// <summary>A recipe in the recipe list.</summary>
public class QorRecipeItemClass
{
    public int itemId, SortID;

    /// <summary>Under which tab it lies, by what it makes.</summary>
    public QorRecipeList.LISTCATEGORY Category;

    /// <summary>Of what it makes.</summary>
    public int ItemCategory;

    /// <summary>The player owns the recipe.</summary>
    public bool Have;
}

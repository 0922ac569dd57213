namespace Vantoria.Game.Screens.Synthesis.Shelf;

/// <summary>Recipes that make the same kind of thing, on a string.</summary>
/// <param name="Passed">So many are not set aside. They come first.</param>
/// <param name="IsLesson">Whatever is missing for its recipe is lent.</param>
internal sealed record RecipePage(string Name, List<QorRecipeItemClass> Recipes, int Passed, bool IsLesson = false)
{
    const int ReadyText = 2008548;

    /// <summary>In the order of <see cref="QorRecipeList.LISTCATEGORY"/>; all recipes together have no page.</summary>
    static readonly int[] names = [0, 2017157, 2200097, 2200098, 2200101, 2002006];

    /// <summary>The first page has the recipes that can be cooked now; the others have all recipes by their results.</summary>
    public static List<RecipePage> OfPlayer(RecipeFilter filter)
    {
        List<QorRecipeItemClass> owned =
        [
            .. User.InventoryInfoDict.Values.Where(thing => thing.itemNum > 0).Select(thing => QorRecipeItemClass.Read(thing.itemId))
                .OfType<QorRecipeItemClass>(),
        ];
        owned.Sort();
        var ready = owned.FindAll(recipe => Rules.CheckItemCanBeCreated(recipe.itemId));
        return
        [
            .. ready.Count == 0 ? [] : (RecipePage[])[Make(ReadyText, ready, filter)],
            .. owned.GroupBy(recipe => recipe.Category).OrderBy(kind => kind.Key).Select(kind => Make(names[(int)kind.Key], [.. kind], filter)),
        ];
    }

    /// <summary>A page with only the tutorial's recipe.</summary>
    public static RecipePage OfLesson(int recipe) =>
        new(Tables.GetText(ReadyText), QorRecipeItemClass.Read(recipe) is { } first ? [first] : [], 1, IsLesson: true);

    static RecipePage Make(int name, List<QorRecipeItemClass> recipes, RecipeFilter filter)
    {
        var shown = recipes.FindAll(filter.Passes);
        return new(Tables.GetText(name), [.. shown, .. recipes.Except(shown)], shown.Count);
    }
}

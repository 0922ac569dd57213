/*
 * Connects each page's recipes to a grid, which asks for cards by place.
 */
namespace Vantoria.Game.Screens.Synthesis.Shelf;

/// <summary>The strings with recipes, page by page.</summary>
public class RecipePages : ListPages<RecipeGrid, RecipeCard>
{
    internal List<RecipePage> Shown = [];

    internal Action<int>? Tapped;

    private protected override void Fill(RecipeGrid list, int page, bool fromTop)
    {
        var shown = Shown[page];
        list.Make = place =>
        {
            var card = list.Take();
            // Lesson recipes count as ready even when the player lacks ingredients.
            card.Show(shown.Recipes[place], shown.IsLesson || Rules.CheckItemCanBeCreated(shown.Recipes[place].itemId));
            return card;
        };
        // Passed on at each fill, so Tapped must be set before.
        list.Tapped = Tapped;
        list.Show(shown.Recipes.Count, shown.Passed, 0, fromTop);
    }
}

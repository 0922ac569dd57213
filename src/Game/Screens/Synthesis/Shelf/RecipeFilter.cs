namespace Vantoria.Game.Screens.Synthesis.Shelf;

/// <summary>Filter for recipes; those that fail it are dimmed and come last. It is stored for each save slot.</summary>
/// <param name="ShowsOwned">Includes recipes whose results the player has.</param>
/// <param name="ShowsFull">Includes recipes whose results are at their highest level.</param>
internal readonly record struct RecipeFilter(bool ShowsOwned, bool ShowsFull)
{
    public static RecipeFilter Stored => new(SlotMark.ShowsOwnedRecipes.ValueOr(1) == 1, SlotMark.ShowsFullRecipes.ValueOr(1) == 1);

    public bool Passes(QorRecipeItemClass recipe) => Passes(recipe.itemId);

    public bool Passes(int recipe) => (ShowsOwned || !Rules.CheckHaveResultItem(recipe)) && (ShowsFull || !Rules.CheckMaxItem(recipe));

    public void Store()
    {
        SlotMark.ShowsOwnedRecipes.Value = ShowsOwned ? 1 : 0;
        SlotMark.ShowsFullRecipes.Value = ShowsFull ? 1 : 0;
        Preferences.Save();
    }
}

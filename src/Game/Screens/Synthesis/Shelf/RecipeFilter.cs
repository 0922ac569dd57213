namespace Vantoria.Game.Screens.Synthesis.Shelf;

/// <summary>Filter for recipes; those that fail it are dimmed and come last. It is stored for each save slot.</summary>
/// <param name="ShowsOwned">Includes recipes whose results the player has.</param>
/// <param name="ShowsFull">Includes recipes whose results are at their highest level.</param>
internal readonly record struct RecipeFilter(bool ShowsOwned, bool ShowsFull)
{
    const string OwnedKey = "DHRIRF", FullKey = "DMIRF";

    public static RecipeFilter Stored => new(Preferences.GetInt(OwnedKey + User.SelectSlot, 1) == 1, Preferences.GetInt(FullKey + User.SelectSlot, 1) == 1);

    public bool Passes(QorRecipeItemClass recipe) => Passes(recipe.itemId);

    public bool Passes(int recipe) => (ShowsOwned || !Rules.CheckHaveResultItem(recipe)) && (ShowsFull || !Rules.CheckMaxItem(recipe));

    public void Store()
    {
        Preferences.SetInt(OwnedKey + User.SelectSlot, ShowsOwned ? 1 : 0);
        Preferences.SetInt(FullKey + User.SelectSlot, ShowsFull ? 1 : 0);
        Preferences.Save();
    }
}

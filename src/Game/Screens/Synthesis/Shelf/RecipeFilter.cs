namespace Vantoria.Game.Screens.Synthesis.Shelf;

/// <summary>Which recipes stay in their places; the others hang dark at the end. It is remembered for each record.</summary>
/// <param name="ShowsOwned">Also those whose result the player has.</param>
/// <param name="ShowsFull">Also those whose result can't become better.</param>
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

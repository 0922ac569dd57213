namespace Vantoria.Game.Screens.Synthesis.Shelf;

/// <summary>A recipe on its string: its result, and steam above it when the player has all ingredients.</summary>
public class RecipeCard : Component
{
    static readonly Color dim = new(0.62f, 0.58f, 0.62f);

    public IconPlace Icon;
    public Label ItemName;
    public Sprite Paper;
    public SceneObject Steam;

    /// <summary>The player collects for it.</summary>
    public SceneObject Goal;

    /// <summary>Marks a temporary bonus on the recipe's chance.</summary>
    public QorCostOffPopUp CostOffPopUp;

    internal RecipeGrid List;

    internal int Recipe { get; private set; }

    public void TapCard() => List.Tap(this);

    internal void Show(QorRecipeItemClass recipe, bool isReady)
    {
        Recipe = recipe.itemId;
        Icon.Show(recipe.Result);
        ItemName.Text = Tables.GetItemNameFromID(recipe.itemId);
        Steam.SetActive(isReady);
        ShowGoal();
        CostOffPopUp.ShowRecipe(recipe.itemId);
    }

    void ShowGoal() => Goal.SetActive(QorOptionSettings.Instance.Alive()?.GetTargetMixedRecipeId() == Recipe);

    internal void Dim(bool isDim)
    {
        Paper.Color = isDim ? dim : Color.White;
        Icon.Icon.Alive()?.SetColor(Paper.Color);
    }
}

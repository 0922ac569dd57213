/*
 * Lends rows to the recipe list and takes them back through one shared pool list.
 */
namespace Vantoria.Game.Screens.Synthesis;

/// <summary>Rows of the recipe list.</summary>
public class QorRecipeInfoPoolManager : RowPoolManager<QorRecipeInfoPoolManager>
{
    public SceneObject RecipeInfoPrefab;

    readonly List<SceneObject> RecipeInfoPoolList = [];

    private protected override string CountText => "Create RecipeInfo Count -> ";

    public SceneObject? CreateRecipeInfo() => HandOutActive(RecipeInfoPoolList, RecipeInfoPrefab);

    public void RecycleRecipeInfo(SceneObject? menu) => GiveBack(RecipeInfoPoolList, menu);

    private protected override void Clear(SceneObject row)
    {
        // The row's icon comes from a pool of its own, so it is handed back there separately.
        row.Get<QorRecipeListMenu>()?.RecycleItemIcon();
    }
}

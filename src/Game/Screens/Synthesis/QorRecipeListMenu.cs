namespace Vantoria.Game.Screens.Synthesis;

/// <summary>A row of the recipe list.</summary>
public class QorRecipeListMenu : Component
{
    internal QorRecipeItemClass? RecipeItemClass;
    internal SceneObject? iconObject;

    public void RecycleItemIcon()
    {
        QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(iconObject, true);
        iconObject = null;
    }
}

namespace Vantoria.Game.Screens.Synthesis;

/// <summary>A recipe in the recipe list.</summary>
public class QorRecipeItemClass
{
    public int itemId;
}

namespace Vantoria.Game.Features.Synthesis;

/// <summary>A recipe in the recipe list.</summary>
public class QorRecipeItemClass
{
    public int itemId;
}

namespace Vantoria.Game.Core.Enums.Things;

/// <summary>The first recipe category, equal to MIXED_RECIP_ITEM_MIN. Nothing uses it yet.</summary>
public enum ItemRecipeCategory
{
    val = 300,
}

namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Sort keys of the non-weapon category groups. Nothing uses it yet.</summary>
public enum ItemCategoryTypeSortKey
{
    ACCSE = 1000,
    PRINCESS = 1001,
    PRINCESS_ACCSE = 1002,
    MAGIC_STONE = 1003,
    RECIPE_ITEM = 1004,
    SUCCESS_UP_ITEM = 1005,
    ULTIMATE_MATERIAL = 1006,
    SUPPORTER = 1007,
    SEARCH = 1008,
    PLUS_ONE = 1009,
    FRONTIER_SWEETS = 1010,
}

namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Tabs of an item list. Nothing uses it yet.</summary>
public enum ItemListType
{
    SWORD = 0,
    BOW = 1,
    SPEAR = 2,
    WAND = 3,
    ACCESSORIES = 4,
    SKILL = 5,
}

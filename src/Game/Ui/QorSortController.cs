namespace Vantoria.Game.Ui;

/// <summary>The pop-up in which the player chooses order and filters of an item list.</summary>
public partial class QorSortController : Component
{
    public enum SCENE_TYPE
    {
        EQUIP_CHANGE = 0,
        ITEM_UPGRADE = 1,
        ITEM_SELL = 2,
    }

    public enum ITEM_TYPE
    {
        WEAPON = 0,
        ACCSE = 1,
        DRESS = 2,
        GOODS = 3,
        OTHER = 4,
    }
}

namespace Vantoria.Game.Ui;

/// <summary>Sorts and filters the item lists.</summary>
public static partial class QorSortMain
{
    /// <summary>The lists whose settings are stored.</summary>
    public enum FILTER_TYPE
    {
        ITEM_WEAPON = 0,
        ITEM_ACCSE = 1,
        ITEM_DRESS = 2,
        ITEM_GOODS = 3,
        UPGRADE_WEAPON = 4,
        UPGRADE_ACCSE = 5,
        UPGRADE_DRESS = 6,
        UPGRADE_GOODS = 7,
        SELL_WEAPON = 8,
        SELL_ACCSE = 9,
        SELL_DRESS = 10,
        SELL_GOODS = 11,
        SELL_OTHER = 12,
    }
}

namespace Vantoria.Game.Data.Player;

/// <summary>State of the equipment screens.</summary>
public partial class QorItemEquipChangeParamater : Component
{
    /// <summary>The slots of equipment.</summary>
    public enum ITEM_CATEGORY
    {
        WEAPON = 0,
        ACCSE = 1,
        PRINCESS = 2,
        PRINCESS_ACCSE = 3,
        SUPPORTER = 4,
    }

    /// <summary>Means of an upgrade: single materials, or a hammer for many at once.</summary>
    public enum UPGRADE_TYPE
    {
        NORMAL = 0,
        IRONHAMMER = 1,
        GOLDHAMMER = 2,
    }
}

namespace Vantoria.Game.Data.Player;

/// <summary>Settings and state of the equipment hub.</summary>
public partial class QorItemEquipUpgradeParamater : Component
{
    /// <summary>Equipment slots.</summary>
    public enum ITEM_TYPE
    {
        WEAPON = 0,
        ACCSE = 1,
        PRINCESS = 2,
        P_ACCSE_1 = 3,
        P_ACCSE_2 = 4,
    }
}

namespace Vantoria.Game.Data.Player;

/// <summary>Shows the princess's equipment.</summary>
public partial class QorItemEquipPrincessStatus : Component
{
    /// <summary>Source of an effect on the princess.</summary>
    public enum PRINCESS_TYPE
    {
        DRESS = 0,
        ACCSE_1 = 1,
        ACCSE_2 = 2,

        /// <summary>The second main effect of a high-rank dress.</summary>
        DRESS_2 = 3,

        /// <summary>The player's own accessory.</summary>
        MYACCSE = 4,
    }
}

namespace Vantoria.Game.Data.Player;

/// <summary>Shows what the princess wears.</summary>
public partial class QorItemEquipPrincessStatus : Component
{
    /// <summary>What gives the princess an effect.</summary>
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

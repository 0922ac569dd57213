namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>With the weapon that is made for it, and only for the player's own people.</summary>
public partial class EquippedKabukimonoReviveSystem : ReviveSystem
{
    public int playerReviveCount = 6;
}

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>For the player's own people more often than for others.</summary>
public partial class KabukimonoReviveSystem : ReviveSystem
{
    public int playerReviveCount = 4, npcReviveCount = 2;
}
